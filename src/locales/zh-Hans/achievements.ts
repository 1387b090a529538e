/**
 * Simplified Chinese texts for achievements: screen and sheet labels, progress counts, level names
 * and the title and description of each item. Callers fill the `{{...}}` slots, so a slot's name
 * has to stay as it is when the wording around it changes. Chinese has a single plural category,
 * which is why counted texts carry just an `_other` form. Where an item's key ends in a number
 * above 1, its description repeats that number, as `duration_1500` does with "1,500小时", so the two
 * change together. The blank that opens `xpSuffix` is part of the text and separates the unit from
 * a number before it.
 */
export const achievements = {
  screen: {
    totalsAndNextUp: '累计数据与下一个目标',
    nextUp: '下一个目标',
    collections: '成就系列',
    levelCostFootnote: '每一级所需的 XP 都比上一级多。',
    xpHistory: 'XP 记录',
    historySubtitle_other: '从{{count}}个成就中获得{{xp}} XP',
  },
  levelCard: {
    aboutLevels: '关于等级',
    level: '等级',
    xpSuffix: ' XP',
    topLevel: '已达到最高等级。',
    xpToLevel: '距离等级{{level}}还差{{xp}} XP',
    medalA11y: '{{medal}}{{count}}枚，查看全部',
    earnedOfTotal: '已获得{{earned}}/{{total}}',
    xpHistory: 'XP 记录',
  },
  levelsSheet: {
    title: '等级',
    subtitle_other: '共{{count}}级 · 每一级所需的 XP 都比上一级多',
    intro: '你每获得一个成就都会增加 XP，而 XP 决定你的等级。等级只看你完成了什么，与在应用里待了多久无关。',
    start: '起点',
    xpAmount: '{{xp}} XP',
    you: '你',
    xpRemaining: '+{{xp}}',
  },
  row: {
    earned: '已获得 · +{{xp}} XP',
    notYet: '未获得 · +{{xp}} XP',
    xpGain: '+{{xp}} XP',
  },
  progress: {
    of: '{{done}}/{{goal}}',
    sessions_other: '{{done}}/{{goal}}次专注',
    days_other: '{{done}}/{{goal}}天',
    subjects_other: '{{done}}/{{goal}}个科目',
    weeks_other: '{{done}}/{{goal}}周',
    months_other: '{{done}}/{{goal}}个月',
  },
  nextUp: {
    sessionsToGo_other: '还差{{count}}次专注',
    daysToGo_other: '还差{{count}}天',
    subjectsToGo_other: '还差{{count}}个科目',
    minutesToGo_other: '还差{{count}}分钟',
    hoursToGo_other: '还差{{count}}小时',
  },
  collectionCard: {
    a11y: '{{label}}，已获得{{earned}}/{{total}}',
    allEarned_other: '{{count}}个全部获得',
    earnedOf: '{{earned}}/{{total}}',
  },
  collectionSheet: {
    subtitle: '已获得{{earned}}/{{total}} · {{blurb}}',
  },
  totals: {
    sessions: '专注次数',
    hours_other: '小时',
    minutes_other: '分钟',
    currentStreak: '当前连续打卡',
    daySuffix_other: '天',
    activeDays: '学习天数',
  },
  collections: {
    sessions: {
      label: '专注',
      blurb: '完成的专注次数',
    },
    duration: {
      label: '时长',
      blurb: '累计专注时长',
    },
    streak: {
      label: '连续打卡',
      blurb: '连续学习的天数',
    },
    goal_met: {
      label: '目标',
      blurb: '达成的每日目标',
    },
    subjects: {
      label: '科目',
      blurb: '学过的科目',
    },
    special: {
      label: '特别',
      blurb: '别具一格的挑战',
    },
  },
  groups: {
    gettingStarted: '初来乍到',
    deepFocus: '深度专注',
    bigDays: '单日冲刺',
    daysStudied: '学习天数',
    weekends: '周末',
    subjectDepth: '科目深耕',
    earlyBird: '早起鸟',
    nightOwl: '夜猫子',
    busyDays: '充实的一天',
    perfectWeeks: '完美周',
    longevity: '细水长流',
    oneOffs: '单项成就',
  },
  medals: {
    bronze: '铜牌',
    silver: '银牌',
    gold: '金牌',
    legendary: '传奇',
  },
  medalBlurbs: {
    bronze: '铜牌阶段',
    silver: '银牌阶段',
    gold: '金牌阶段',
    legendary: '最难的阶段',
  },
  levels: {
    novice: {
      title: '新手',
      meaning: '才刚刚起步',
    },
    apprentice: {
      title: '学徒',
      meaning: '正在学习如何学习',
    },
    student: {
      title: '学子',
      meaning: '削好铅笔，准时到场',
    },
    scholar: {
      title: '学者',
      meaning: '连脚注也不放过',
    },
    adept: {
      title: '熟手',
      meaning: '清楚时间去了哪里',
    },
    specialist: {
      title: '专才',
      meaning: '你钻得深，坐得住',
    },
    expert: {
      title: '专家',
      meaning: '再难的章节也轻松',
    },
    veteran: {
      title: '老将',
      meaning: '考试季也稳如泰山',
    },
    master: {
      title: '大师',
      meaning: '学习从不用人催',
    },
    grandmaster: {
      title: '宗师',
      meaning: '思路总是领先三章',
    },
    champion: {
      title: '冠军',
      meaning: '还没开考就赢了',
    },
    luminary: {
      title: '明灯',
      meaning: '你照亮整座图书馆',
    },
    virtuoso: {
      title: '巨匠',
      meaning: '门门功课信手拈来',
    },
    sage: {
      title: '贤者',
      meaning: '用更好的问题作答',
    },
    paragon: {
      title: '典范',
      meaning: '笔记人人抢着借',
    },
    titan: {
      title: '泰坦',
      meaning: '早饭前扛下整本教材',
    },
    legend: {
      title: '传奇',
      meaning: '自习室里口耳相传',
    },
    myth: {
      title: '神话',
      meaning: '据说很享受考试周',
    },
    immortal: {
      title: '不朽',
      meaning: '熬过了每一版大纲',
    },
    transcendent: {
      title: '超凡',
      meaning: '无需证明，学无止境',
    },
  },
  items: {
    sessions_1: {
      title: '第一页',
      description: '完成第一次学习专注',
    },
    sessions_3: {
      title: '帽子戏法',
      description: '完成3次学习专注',
    },
    sessions_5: {
      title: '击个掌',
      description: '完成5次学习专注',
    },
    sessions_10: {
      title: '迈入两位数',
      description: '完成10次学习专注',
    },
    sessions_15: {
      title: '渐入佳境',
      description: '完成15次学习专注',
    },
    sessions_25: {
      title: '习惯成自然',
      description: '完成25次学习专注',
    },
    sessions_50: {
      title: '五十次出发',
      description: '完成50次学习专注',
    },
    sessions_100: {
      title: '身经百战',
      description: '完成100次学习专注',
    },
    sessions_250: {
      title: '长在书桌前',
      description: '完成250次学习专注',
    },
    sessions_500: {
      title: '开工专业户',
      description: '完成500次学习专注',
    },
    sessions_750: {
      title: '书桌想你了',
      description: '完成750次学习专注',
    },
    sessions_1000: {
      title: '一千个开始',
      description: '完成1,000次学习专注',
    },
    duration_1: {
      title: '最初1小时',
      description: '累计学习1小时',
    },
    duration_2: {
      title: '两场连映',
      description: '累计学习2小时',
    },
    duration_5: {
      title: '5小时热身',
      description: '累计学习5小时',
    },
    duration_10: {
      title: '十小时入账',
      description: '累计学习10小时',
    },
    duration_15: {
      title: '安营扎寨',
      description: '累计学习15小时',
    },
    duration_25: {
      title: '25小时老将',
      description: '累计学习25小时',
    },
    duration_50: {
      title: '50小时学者',
      description: '累计学习50小时',
    },
    duration_75: {
      title: '75小时的沉淀',
      description: '累计学习75小时',
    },
    duration_100: {
      title: '100小时传奇',
      description: '累计学习100小时',
    },
    duration_150: {
      title: '150小时熟手',
      description: '累计学习150小时',
    },
    duration_250: {
      title: '250小时大师',
      description: '累计学习250小时',
    },
    duration_350: {
      title: '350小时巨匠',
      description: '累计学习350小时',
    },
    duration_500: {
      title: '500小时贤者',
      description: '累计学习500小时',
    },
    duration_750: {
      title: '750小时泰坦',
      description: '累计学习750小时',
    },
    duration_1000: {
      title: '1,000小时不朽',
      description: '累计学习1,000小时',
    },
    duration_1500: {
      title: '1,500小时神话',
      description: '累计学习1,500小时',
    },
    streak_2: {
      title: '意犹未尽',
      description: '连续学习2天',
    },
    streak_3: {
      title: '3连胜',
      description: '连续学习3天',
    },
    streak_5: {
      title: '五天全勤',
      description: '连续学习5天',
    },
    streak_7: {
      title: '七连胜',
      description: '连续学习7天',
    },
    streak_10: {
      title: '势如破竹',
      description: '连续学习10天',
    },
    streak_14: {
      title: '两周连胜',
      description: '连续学习14天',
    },
    streak_21: {
      title: '雷打不动',
      description: '连续学习21天',
    },
    streak_30: {
      title: '写满一页月历',
      description: '连续学习30天',
    },
    streak_40: {
      title: '四十天远航',
      description: '连续学习40天',
    },
    streak_60: {
      title: '六十天泰坦',
      description: '连续学习60天',
    },
    streak_75: {
      title: '百里已行七十五',
      description: '连续学习75天',
    },
    streak_90: {
      title: '季票在手',
      description: '连续学习90天',
    },
    streak_100: {
      title: '百日燎原',
      description: '连续学习100天',
    },
    streak_150: {
      title: '势不可挡',
      description: '连续学习150天',
    },
    streak_200: {
      title: '两百次日落',
      description: '连续学习200天',
    },
    streak_300: {
      title: '终点在望',
      description: '连续学习300天',
    },
    streak_365: {
      title: '绕太阳一圈',
      description: '连续学习365天',
    },
    goal_1: {
      title: '正中靶心',
      description: '达成每日学习目标',
    },
    goal_3: {
      title: '绝非侥幸',
      description: '达成每日目标3次',
    },
    goal_5: {
      title: '五战五捷',
      description: '达成每日目标5次',
    },
    goal_10: {
      title: '十全十美',
      description: '达成每日目标10次',
    },
    goal_15: {
      title: '目标猎手',
      description: '达成每日目标15次',
    },
    goal_20: {
      title: '说到做到',
      description: '达成每日目标20次',
    },
    goal_30: {
      title: '风雨无阻',
      description: '达成每日目标30次',
    },
    goal_50: {
      title: '神射冠军',
      description: '达成每日目标50次',
    },
    goal_75: {
      title: '准如钟表',
      description: '达成每日目标75次',
    },
    goal_100: {
      title: '百发百中',
      description: '达成每日目标100次',
    },
    goal_150: {
      title: '箭无虚发',
      description: '达成每日目标150次',
    },
    goal_200: {
      title: '不朽的目标克星',
      description: '达成每日目标200次',
    },
    subjects_2: {
      title: '双线并进',
      description: '学习2个不同的科目',
    },
    subjects_3: {
      title: '三头六臂',
      description: '学习3个不同的科目',
    },
    subjects_4: {
      title: '四面开花',
      description: '学习4个不同的科目',
    },
    subjects_5: {
      title: '什锦拼盘',
      description: '学习5个不同的科目',
    },
    subjects_6: {
      title: '沉甸甸的书包',
      description: '学习6个不同的科目',
    },
    subjects_8: {
      title: '章鱼模式',
      description: '学习8个不同的科目',
    },
    subjects_10: {
      title: '行走的图书馆',
      description: '学习10个不同的科目',
    },
    subjects_12: {
      title: '万物皆好奇',
      description: '学习12个不同的科目',
    },
    power_hour: {
      title: '高能一小时',
      description: '完成1小时的单次专注',
    },
    deep_work: {
      title: '潜心钻研',
      description: '完成2小时的单次专注',
    },
    marathoner: {
      title: '马拉松选手',
      description: '完成3小时的单次专注',
    },
    ultra_focus: {
      title: '两耳不闻窗外事',
      description: '完成4小时的单次专注',
    },
    iron_focus: {
      title: '钢铁专注',
      description: '完成5小时的单次专注',
    },
    hyper_focus: {
      title: '半天班',
      description: '一天内学习4小时',
    },
    big_day_6: {
      title: '闭关一日',
      description: '一天内学习6小时',
    },
    big_day_8: {
      title: '全天班',
      description: '一天内学习8小时',
    },
    big_day_10: {
      title: '加班加点',
      description: '一天内学习10小时',
    },
    days_10: {
      title: '熟面孔',
      description: '累计学习10天',
    },
    days_25: {
      title: '常客',
      description: '累计学习25天',
    },
    days_50: {
      title: '五十个好日子',
      description: '累计学习50天',
    },
    days_100: {
      title: '光荣榜',
      description: '累计学习100天',
    },
    days_200: {
      title: '大半年都在',
      description: '累计学习200天',
    },
    days_365: {
      title: '攒满一整年',
      description: '累计学习365天',
    },
    weekend_conqueror: {
      title: '不负周末',
      description: '在一个周末学习3小时',
    },
    weekend_10: {
      title: '周一提前到',
      description: '在一个周末学习10小时',
    },
    weekend_25: {
      title: '两天一张桌',
      description: '在一个周末学习25小时',
    },
    subject_specialist: {
      title: '进阶专才',
      description: '在一个科目上投入10小时',
    },
    subject_expert: {
      title: '有问必答的专家',
      description: '在一个科目上投入25小时',
    },
    subject_authority: {
      title: '能编教材了',
      description: '在一个科目上投入50小时',
    },
    early_bird: {
      title: '早起鸟',
      description: '在早上8:00前开始一次专注',
    },
    early_bird_10: {
      title: '比闹钟还早',
      description: '在早上8:00前开始10次专注',
    },
    early_bird_50: {
      title: '叫醒太阳',
      description: '在早上8:00前开始50次专注',
    },
    night_owl: {
      title: '夜猫子',
      description: '在晚上9:00后开始一次专注',
    },
    night_owl_10: {
      title: '挑灯夜读',
      description: '在晚上9:00后开始10次专注',
    },
    night_owl_50: {
      title: '月亮都认识你',
      description: '在晚上9:00后开始50次专注',
    },
    busy_3: {
      title: '一日三餐',
      description: '一天内完成3次专注',
    },
    busy_5: {
      title: '五幕大戏',
      description: '一天内完成5次专注',
    },
    busy_8: {
      title: '返场再返场',
      description: '一天内完成8次专注',
    },
    perfect_1: {
      title: '大获全胜',
      description: '一周内每个学习日都达成目标',
    },
    perfect_4: {
      title: '无瑕之月',
      description: '累计达成4个完美周',
    },
    perfect_12: {
      title: '完美一季',
      description: '累计达成12个完美周',
    },
    months_3: {
      title: '就此扎根',
      description: '在3个不同的月份学习',
    },
    months_6: {
      title: '半年之约',
      description: '在6个不同的月份学习',
    },
    months_12: {
      title: '十二页月历',
      description: '在12个不同的月份学习',
    },
    welcome: {
      title: '欢迎加入',
      description: '首次打开 Marlevo',
    },
    midday_focus: {
      title: '精神食粮',
      description: '在中午12:00至下午2:00间学习',
    },
    weekend_warrior: {
      title: '周末战士',
      description: '同一个周末的两天都学习',
    },
  },
} as const;

/**
 * Holds the Japanese text for achievements, levels, medals and progress, with items and levels
 * keyed by identifiers that stay untranslated. Counted strings have only an "_other" form because
 * Japanese has a single plural category; done 3 and goal 5 give "3 / 5セッション". Named slots let the
 * total come before the earned count, as Japanese word order needs. Thresholds are written into
 * the descriptions, so changing one means editing its text too. Numbers in item keys vary in
 * meaning: weekend_10 is ten hours in one weekend, night_owl_10 ten late sessions. The leading
 * space in xpSuffix separates it from a preceding number.
 */
export const achievements = {
  screen: {
    totalsAndNextUp: '累計と次の目標',
    nextUp: '次の目標',
    collections: 'コレクション',
    levelCostFootnote: 'レベルが上がるほど、必要なXPが増えます。',
    xpHistory: 'XP履歴',
    historySubtitle_other: '{{count}}個の実績で{{xp}} XP',
  },
  levelCard: {
    aboutLevels: 'レベルについて',
    level: 'レベル',
    xpSuffix: ' XP',
    topLevel: '最高レベルに到達しました。',
    xpToLevel: 'レベル{{level}}まであと{{xp}} XP',
    medalA11y: '{{medal}} {{count}}個、すべて表示',
    earnedOfTotal: '{{total}}個中{{earned}}個を獲得',
    xpHistory: 'XP履歴',
  },
  levelsSheet: {
    title: 'レベル',
    subtitle_other: '全{{count}}レベル・上がるほど必要なXPが増えます',
    intro:
      '実績を獲得するたびにXPが増え、そのXPでレベルが決まります。レベルはアプリを開いていた時間ではなく、達成したことで上がります。',
    start: 'スタート',
    xpAmount: '{{xp}} XP',
    you: 'あなた',
    xpRemaining: '+{{xp}}',
  },
  row: {
    earned: '獲得済み・+{{xp}} XP',
    notYet: '未獲得・+{{xp}} XP',
    xpGain: '+{{xp}} XP',
  },
  progress: {
    of: '{{done}} / {{goal}}',
    sessions_other: '{{done}} / {{goal}}セッション',
    days_other: '{{done}} / {{goal}}日',
    subjects_other: '{{done}} / {{goal}}科目',
    weeks_other: '{{done}} / {{goal}}週',
    months_other: '{{done}} / {{goal}}か月',
  },
  nextUp: {
    sessionsToGo_other: 'あと{{count}}セッション',
    daysToGo_other: 'あと{{count}}日',
    subjectsToGo_other: 'あと{{count}}科目',
    minutesToGo_other: 'あと{{count}}分',
    hoursToGo_other: 'あと{{count}}時間',
  },
  collectionCard: {
    a11y: '{{label}}、{{total}}個中{{earned}}個を獲得',
    allEarned_other: '全{{count}}個を獲得',
    earnedOf: '{{earned}} / {{total}}',
  },
  collectionSheet: {
    subtitle: '{{total}}個中{{earned}}個を獲得・{{blurb}}',
  },
  totals: {
    sessions: 'セッション',
    hours_other: '時間',
    minutes_other: '分',
    currentStreak: '現在の連続記録',
    daySuffix_other: '日',
    activeDays: '勉強した日数',
  },
  collections: {
    sessions: {
      label: 'セッション',
      blurb: '完了したセッション',
    },
    duration: {
      label: '時間',
      blurb: '集中した時間',
    },
    streak: {
      label: '連続記録',
      blurb: '連続で勉強した日数',
    },
    goal_met: {
      label: '目標',
      blurb: '1日の目標の達成回数',
    },
    subjects: {
      label: '科目',
      blurb: '勉強した科目',
    },
    special: {
      label: 'スペシャル',
      blurb: '一度きりの偉業',
    },
  },
  groups: {
    gettingStarted: 'はじめの一歩',
    deepFocus: '深い集中',
    bigDays: 'がんばった日',
    daysStudied: '勉強した日数',
    weekends: '週末',
    subjectDepth: '科目の深掘り',
    earlyBird: '朝型',
    nightOwl: '夜型',
    busyDays: '充実した日',
    perfectWeeks: 'パーフェクトな週',
    longevity: '長期継続',
    oneOffs: '一度きり',
  },
  medals: {
    bronze: 'ブロンズ',
    silver: 'シルバー',
    gold: 'ゴールド',
    legendary: 'レジェンド',
  },
  medalBlurbs: {
    bronze: 'ブロンズの段階',
    silver: 'シルバーの段階',
    gold: 'ゴールドの段階',
    legendary: '最難関の段階',
  },
  levels: {
    novice: {
      title: 'ビギナー',
      meaning: '始めたばかり',
    },
    apprentice: {
      title: '見習い',
      meaning: '学び方を勉強中',
    },
    student: {
      title: '学生',
      meaning: '鉛筆を削って準備万端',
    },
    scholar: {
      title: '学徒',
      meaning: '脚注まで読み込む',
    },
    adept: {
      title: '熟練者',
      meaning: '時間の使い方を心得る',
    },
    specialist: {
      title: 'スペシャリスト',
      meaning: 'とことん深掘り中',
    },
    expert: {
      title: 'エキスパート',
      meaning: '難しい章も涼しい顔',
    },
    veteran: {
      title: 'ベテラン',
      meaning: '試験期間にも動じない',
    },
    master: {
      title: 'マスター',
      meaning: '言われる前に机に向かう',
    },
    grandmaster: {
      title: 'グランドマスター',
      meaning: '3章先まで読んでいる',
    },
    champion: {
      title: 'チャンピオン',
      meaning: '試験の前に勝負あり',
    },
    luminary: {
      title: '先駆者',
      meaning: '図書館じゅうを照らす光',
    },
    virtuoso: {
      title: '達人',
      meaning: 'どの科目も自由自在',
    },
    sage: {
      title: '賢者',
      meaning: 'より深い問いで答える',
    },
    paragon: {
      title: '模範',
      meaning: 'ノートはいつも貸し出し中',
    },
    titan: {
      title: 'タイタン',
      meaning: '教科書1冊は朝飯前',
    },
    legend: {
      title: 'レジェンド',
      meaning: '自習室で語り継がれる',
    },
    myth: {
      title: '神話',
      meaning: '試験が楽しみだという噂',
    },
    immortal: {
      title: '不滅',
      meaning: 'どの教育課程より長生き',
    },
    transcendent: {
      title: '超越者',
      meaning: '誇ることなく、なお学ぶ',
    },
  },
  items: {
    sessions_1: {
      title: 'はじめの一歩',
      description: '初めての勉強セッションを完了する',
    },
    sessions_3: {
      title: 'ハットトリック',
      description: '勉強セッションを3回完了する',
    },
    sessions_5: {
      title: 'ハイタッチ',
      description: '勉強セッションを5回完了する',
    },
    sessions_10: {
      title: '2桁突入',
      description: '勉強セッションを10回完了する',
    },
    sessions_15: {
      title: 'リズムに乗って',
      description: '勉強セッションを15回完了する',
    },
    sessions_25: {
      title: 'すっかり習慣',
      description: '勉強セッションを25回完了する',
    },
    sessions_50: {
      title: '50回のスタート',
      description: '勉強セッションを50回完了する',
    },
    sessions_100: {
      title: 'エリートセンチュリオン',
      description: '勉強セッションを100回完了する',
    },
    sessions_250: {
      title: 'もはや机の一部',
      description: '勉強セッションを250回完了する',
    },
    sessions_500: {
      title: '何度でも始める',
      description: '勉強セッションを500回完了する',
    },
    sessions_750: {
      title: '机が待っている',
      description: '勉強セッションを750回完了する',
    },
    sessions_1000: {
      title: '1000回クラブ',
      description: '勉強セッションを1,000回完了する',
    },
    duration_1: {
      title: '1時間クラブ',
      description: '合計1時間勉強する',
    },
    duration_2: {
      title: '2本立て',
      description: '合計2時間勉強する',
    },
    duration_5: {
      title: '温まった椅子',
      description: '合計5時間勉強する',
    },
    duration_10: {
      title: '10時間の貯金',
      description: '合計10時間勉強する',
    },
    duration_15: {
      title: '腰を据えて',
      description: '合計15時間勉強する',
    },
    duration_25: {
      title: '25時間ベテラン',
      description: '合計25時間勉強する',
    },
    duration_50: {
      title: '50時間の学徒',
      description: '合計50時間勉強する',
    },
    duration_75: {
      title: '75時間の猛者',
      description: '合計75時間勉強する',
    },
    duration_100: {
      title: '100時間レジェンド',
      description: '合計100時間勉強する',
    },
    duration_150: {
      title: '150時間の熟練者',
      description: '合計150時間勉強する',
    },
    duration_250: {
      title: '250時間マスター',
      description: '合計250時間勉強する',
    },
    duration_350: {
      title: '350時間の達人',
      description: '合計350時間勉強する',
    },
    duration_500: {
      title: '500時間の賢者',
      description: '合計500時間勉強する',
    },
    duration_750: {
      title: '750時間タイタン',
      description: '合計750時間勉強する',
    },
    duration_1000: {
      title: '1,000時間の不滅',
      description: '合計1,000時間勉強する',
    },
    duration_1500: {
      title: '1,500時間の神話',
      description: '合計1,500時間勉強する',
    },
    streak_2: {
      title: 'また来たね',
      description: '2日連続で勉強する',
    },
    streak_3: {
      title: '3日連続',
      description: '3日連続で勉強する',
    },
    streak_5: {
      title: '5日間皆勤',
      description: '5日連続で勉強する',
    },
    streak_7: {
      title: '7戦7勝',
      description: '7日連続で勉強する',
    },
    streak_10: {
      title: '波に乗る',
      description: '10日連続で勉強する',
    },
    streak_14: {
      title: '2週間の努力',
      description: '14日連続で勉強する',
    },
    streak_21: {
      title: '欠かせない日課',
      description: '21日連続で勉強する',
    },
    streak_30: {
      title: 'カレンダー1枚分',
      description: '30日連続で勉強する',
    },
    streak_40: {
      title: '40日の航海',
      description: '40日連続で勉強する',
    },
    streak_60: {
      title: '揺るがぬ60日',
      description: '60日連続で勉強する',
    },
    streak_75: {
      title: '4分の3まで来た',
      description: '75日連続で勉強する',
    },
    streak_90: {
      title: '3か月の達人',
      description: '90日連続で勉強する',
    },
    streak_100: {
      title: '100日の炎',
      description: '100日連続で勉強する',
    },
    streak_150: {
      title: 'もう止まらない',
      description: '150日連続で勉強する',
    },
    streak_200: {
      title: '200回の夕日',
      description: '200日連続で勉強する',
    },
    streak_300: {
      title: '最後の直線',
      description: '300日連続で勉強する',
    },
    streak_365: {
      title: '丸1年',
      description: '365日連続で勉強する',
    },
    goal_1: {
      title: 'ど真ん中',
      description: '1日の勉強目標を達成する',
    },
    goal_3: {
      title: '3回達成',
      description: '1日の目標を3回達成する',
    },
    goal_5: {
      title: '片手いっぱいの勝利',
      description: '1日の目標を5回達成する',
    },
    goal_10: {
      title: '10点満点',
      description: '1日の目標を10回達成する',
    },
    goal_15: {
      title: '目標ハンター',
      description: '1日の目標を15回達成する',
    },
    goal_20: {
      title: '有言実行',
      description: '1日の目標を20回達成する',
    },
    goal_30: {
      title: '雨の日も風の日も',
      description: '1日の目標を30回達成する',
    },
    goal_50: {
      title: 'ぶれない狙い',
      description: '1日の目標を50回達成する',
    },
    goal_75: {
      title: '時計のように正確',
      description: '1日の目標を75回達成する',
    },
    goal_100: {
      title: '目標100回',
      description: '1日の目標を100回達成する',
    },
    goal_150: {
      title: 'ほぼ百発百中',
      description: '1日の目標を150回達成する',
    },
    goal_200: {
      title: '目標キラー',
      description: '1日の目標を200回達成する',
    },
    subjects_2: {
      title: '二刀流',
      description: '2つの科目を勉強する',
    },
    subjects_3: {
      title: '三拍子そろう',
      description: '3つの科目を勉強する',
    },
    subjects_4: {
      title: '四方を制す',
      description: '4つの科目を勉強する',
    },
    subjects_5: {
      title: 'よりどりみどり',
      description: '5つの科目を勉強する',
    },
    subjects_6: {
      title: 'ずっしりリュック',
      description: '6つの科目を勉強する',
    },
    subjects_8: {
      title: '博学',
      description: '8つの科目を勉強する',
    },
    subjects_10: {
      title: 'ルネサンスの学者',
      description: '10の科目を勉強する',
    },
    subjects_12: {
      title: '好奇心のかたまり',
      description: '12の科目を勉強する',
    },
    power_hour: {
      title: 'パワーアワー',
      description: '1時間のセッションを1回完了する',
    },
    deep_work: {
      title: 'ディープワーク',
      description: '2時間のセッションを1回完了する',
    },
    marathoner: {
      title: 'マラソンランナー',
      description: '3時間のセッションを1回完了する',
    },
    ultra_focus: {
      title: '通知も忘れて',
      description: '4時間のセッションを1回完了する',
    },
    iron_focus: {
      title: '鉄の集中力',
      description: '5時間のセッションを1回完了する',
    },
    hyper_focus: {
      title: '半日シフト',
      description: '1日で4時間勉強する',
    },
    big_day_6: {
      title: 'おこもり勉強デー',
      description: '1日で6時間勉強する',
    },
    big_day_8: {
      title: 'フルタイム',
      description: '1日で8時間勉強する',
    },
    big_day_10: {
      title: '伝説の1日',
      description: '1日で10時間勉強する',
    },
    days_10: {
      title: '10日目',
      description: '合計10日勉強する',
    },
    days_25: {
      title: '常連さん',
      description: '合計25日勉強する',
    },
    days_50: {
      title: '実りの50日',
      description: '合計50日勉強する',
    },
    days_100: {
      title: '優等生',
      description: '合計100日勉強する',
    },
    days_200: {
      title: '1年の半分超え',
      description: '合計200日勉強する',
    },
    days_365: {
      title: '積み重ねた1年分',
      description: '合計365日勉強する',
    },
    weekend_conqueror: {
      title: '有意義な週末',
      description: '1回の週末で3時間勉強する',
    },
    weekend_10: {
      title: 'ひと足早い月曜日',
      description: '1回の週末で10時間勉強する',
    },
    weekend_25: {
      title: '机と過ごす2日間',
      description: '1回の週末で25時間勉強する',
    },
    subject_specialist: {
      title: '基礎は卒業',
      description: '1つの科目に10時間取り組む',
    },
    subject_expert: {
      title: '科目エキスパート',
      description: '1つの科目に25時間取り組む',
    },
    subject_authority: {
      title: '教科書が書けそう',
      description: '1つの科目に50時間取り組む',
    },
    early_bird: {
      title: '早起きさん',
      description: '午前8時前にセッションを始める',
    },
    early_bird_10: {
      title: '目覚ましいらず',
      description: '午前8時前にセッションを10回始める',
    },
    early_bird_50: {
      title: '太陽を起こす人',
      description: '午前8時前にセッションを50回始める',
    },
    night_owl: {
      title: '夜ふかしさん',
      description: '午後9時以降にセッションを始める',
    },
    night_owl_10: {
      title: '月明かりの勉強家',
      description: '午後9時以降にセッションを10回始める',
    },
    night_owl_50: {
      title: '月とは顔なじみ',
      description: '午後9時以降にセッションを50回始める',
    },
    busy_3: {
      title: '3品コースの1日',
      description: '1日でセッションを3回完了する',
    },
    busy_5: {
      title: '1日5回',
      description: '1日でセッションを5回完了する',
    },
    busy_8: {
      title: 'アンコールの嵐',
      description: '1日でセッションを8回完了する',
    },
    perfect_1: {
      title: '全勝ウィーク',
      description: '1週間、勉強した日すべてで目標を達成する',
    },
    perfect_4: {
      title: '黒星なしの1か月',
      description: 'パーフェクトな週を4回達成する',
    },
    perfect_12: {
      title: '完璧な3か月',
      description: 'パーフェクトな週を12回達成する',
    },
    months_3: {
      title: 'すっかり定着',
      description: '3つの異なる月に勉強する',
    },
    months_6: {
      title: '半年の歩み',
      description: '6つの異なる月に勉強する',
    },
    months_12: {
      title: '12枚の暦',
      description: '12の異なる月に勉強する',
    },
    welcome: {
      title: 'ようこそ',
      description: '初めてMarlevoを開く',
    },
    midday_focus: {
      title: '頭にもランチ',
      description: '12時から14時の間に勉強する',
    },
    weekend_warrior: {
      title: '週末の戦士',
      description: '同じ週末の土日両方で勉強する',
    },
  },
} as const;

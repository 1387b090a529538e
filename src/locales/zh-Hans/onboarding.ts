/**
 * Simplified Chinese texts for the introduction a new user steps through, from the welcome to the
 * reminder setup. The `<accent>` pairs mark the part of a title to be set apart; they sit where
 * the Chinese wording needs them, and each opening tag must keep its closing one. The values under
 * `metrics` are fixed samples such as "12天" with no slots, so nothing here is computed from the
 * user's data. Other texts are filled by the caller: `stepOf` with step 2 and total 9 reads
 * "第2步，共9步", and `presetA11y` joins a preset's label to its daily goal.
 */
export const onboarding = {
  goBack: '返回',
  stepOf: '第{{step}}步，共{{total}}步',
  fallbackSubject: '学习',
  getStarted: '开始使用',
  allowNotifications: '允许通知',
  continue: '继续',
  notNow: '暂不',
  notNowA11y: '暂不开启通知',
  welcome: {
    title: '欢迎使用<accent>Marlevo</accent>',
    subtitle: '养成专注的学习习惯，\n还能乐在其中。',
  },
  groups: {
    title: '和朋友<accent>一起学。</accent>',
    subtitle: '加入小组，冲上每周排行榜。',
    sampleGroup: '学习搭子',
    sceneA11y: '一个学习小组的每周排行榜，几位朋友正在学习',
  },
  metricsStep: {
    title: '<accent>点点滴滴</accent>都有记录。',
    subtitle: '连续打卡、时长、科目，全部自动统计。',
  },
  metrics: {
    currentStreak: {
      label: '当前连续打卡',
      value: '12天',
    },
    timeFocused: {
      label: '专注时长',
      value: '1小时40分',
    },
    bestDay: {
      label: '最佳单日',
      value: '3小时20分',
    },
    momentum: {
      label: '学习势头',
      value: '1.4倍',
    },
    longestSession: {
      label: '最长专注',
      value: '2小时15分',
    },
    goldenHours: {
      label: '黄金时段',
      value: '周三 9:00',
    },
    topSubject: {
      label: '最常学科目',
      value: '数学',
    },
    focusPunchCard: {
      label: '专注时段图',
      value: '高峰 9:00',
    },
    activeDays: {
      label: '学习天数',
      value: '30天中21天',
    },
    sessionDepth: {
      label: '专注深度',
      value: '中位数45分钟',
    },
    personalRecords: {
      label: '个人纪录',
      value: '全部时间',
    },
    subjectDeepDive: {
      label: '科目深度分析',
      value: '6个科目',
    },
    peakHour: {
      label: '高峰时段',
      value: '14:00',
    },
    activityCalendar: {
      label: '学习日历',
      value: '128次专注',
    },
    weeklyProgress: {
      label: '每周进度',
      value: '12小时30分',
    },
    subjectEvolution: {
      label: '科目变化',
      value: '+2.4小时',
    },
    goalsHit: {
      label: '达成目标',
      value: '18次',
    },
    dailyAverage: {
      label: '日均时长',
      value: '2小时16分',
    },
    averageSession: {
      label: '平均专注',
      value: '38分钟',
    },
    achievementsEarned: {
      label: '已获得成就',
      value: '104个中34个',
    },
  },
  appBlocker: {
    title: '<accent>拦截</accent>让人分心的应用。',
    subtitle: '计时结束之前，它们都会保持锁定。',
    sceneA11y: '专注计时期间，让人分心的应用会被锁定',
    focusMode: '专注模式',
  },
  subjects: {
    title: '<accent>什么</accent>都能学。',
    subtitle: '先选几个，以后随时添加。',
    addPlaceholder: '添加自己的科目',
    addA11y: '添加科目',
  },
  goal: {
    title: '从<accent>小目标</accent>开始。',
    subtitle: '每天一小步，每月一大步。',
    weekly: '每周约{{hours}}小时',
    presetEasy: '轻松起步',
    presetSteady: '稳扎稳打',
    presetFocused: '全心投入',
    presetA11y: '{{label}}，每天{{goal}}',
  },
  notifications: {
    title: '<accent>每天</accent>来打卡。',
    subtitle: '每天{{time}}提醒一次，绝不多打扰。',
    timerTitle: '⚡ 正在学习：{{subject}}',
    timerBody: '⏱️ 专注进行中',
    pause: '暂停',
    stop: '停止',
  },
} as const;

/**
 * Supplies the Japanese text for the first-run steps, from the welcome through groups, metrics,
 * app blocking, subjects and the goal to notifications. Titles wrap the words to be emphasised in
 * an accent tag pair; the pair may move within the sentence to suit Japanese word order, but its
 * name and closing half must stay intact. Values under metrics are fixed sample figures with their
 * units written in, such as "1時間40分", so they contain no placeholders and do not follow changes to
 * the time templates. Elsewhere placeholders are filled at display: step 2 of total 5 gives "ステップ
 * 2/5", and label "ゆるく" with goal "30分" reads "ゆるく、1日30分". The \n in the welcome subtitle sets
 * where its line breaks.
 */
export const onboarding = {
  goBack: '戻る',
  stepOf: 'ステップ {{step}}/{{total}}',
  fallbackSubject: '勉強',
  getStarted: 'はじめる',
  allowNotifications: '通知を許可',
  continue: '続ける',
  notNow: 'あとで',
  notNowA11y: 'あとで。通知を有効にしない',
  welcome: {
    title: '<accent>Marlevo</accent>へようこそ',
    subtitle: '楽しみながら続けられる\n集中の習慣をつくろう。',
  },
  groups: {
    title: 'みんなで<accent>勉強。</accent>',
    subtitle: 'グループに入って、週間ランキング上位を目指そう。',
    sampleGroup: '勉強仲間',
    sceneA11y: '勉強グループの週間ランキングと、いま勉強中の友だち',
  },
  metricsStep: {
    title: '<accent>すべて</accent>を記録。',
    subtitle: '連続記録も時間も科目も、すべて自動で。',
  },
  metrics: {
    currentStreak: {
      label: '現在の連続記録',
      value: '12日',
    },
    timeFocused: {
      label: '集中時間',
      value: '1時間40分',
    },
    bestDay: {
      label: '最高の日',
      value: '3時間20分',
    },
    momentum: {
      label: '勢い',
      value: '1.4倍',
    },
    longestSession: {
      label: '最長セッション',
      value: '2時間15分',
    },
    goldenHours: {
      label: 'ゴールデンタイム',
      value: '水 9時',
    },
    topSubject: {
      label: 'トップ科目',
      value: '数学',
    },
    focusPunchCard: {
      label: '集中パンチカード',
      value: 'ピーク 9時',
    },
    activeDays: {
      label: '勉強した日数',
      value: '30日中21日',
    },
    sessionDepth: {
      label: 'セッションの深さ',
      value: '中央値45分',
    },
    personalRecords: {
      label: '自己ベスト',
      value: '全期間',
    },
    subjectDeepDive: {
      label: '科目の詳細分析',
      value: '6科目',
    },
    peakHour: {
      label: 'ピーク時間帯',
      value: '14時',
    },
    activityCalendar: {
      label: 'アクティビティカレンダー',
      value: '128セッション',
    },
    weeklyProgress: {
      label: '週間の進み具合',
      value: '12時間30分',
    },
    subjectEvolution: {
      label: '科目の推移',
      value: '+2.4時間',
    },
    goalsHit: {
      label: '目標達成',
      value: '18回',
    },
    dailyAverage: {
      label: '1日の平均',
      value: '2時間16分',
    },
    averageSession: {
      label: '平均セッション',
      value: '38分',
    },
    achievementsEarned: {
      label: '獲得した実績',
      value: '104個中34個',
    },
  },
  appBlocker: {
    title: '<accent>アプリ</accent>をブロック。',
    subtitle: 'タイマーが終わるまでロックされたままです。',
    sceneA11y: 'フォーカスタイマーの作動中、気が散るアプリがロックされる様子',
    focusMode: '集中モード',
  },
  subjects: {
    title: '<accent>どんな科目</accent>でも。',
    subtitle: 'まずはいくつか選ぼう。あとからでも追加できます。',
    addPlaceholder: '自分で追加',
    addA11y: '科目を追加',
  },
  goal: {
    title: '<accent>小さく</accent>始めよう。',
    subtitle: '毎日の少しが、1か月で大きな差になります。',
    weekly: '週に約{{hours}}時間',
    presetEasy: 'ゆるく',
    presetSteady: 'コツコツ',
    presetFocused: 'しっかり',
    presetA11y: '{{label}}、1日{{goal}}',
  },
  notifications: {
    title: '<accent>毎日</accent>続けよう。',
    subtitle: '1日1回、{{time}}にお知らせ。それ以外は送りません。',
    timerTitle: '⚡ 勉強中：{{subject}}',
    timerBody: '⏱️ 勉強セッション進行中',
    pause: '一時停止',
    stop: '停止',
  },
} as const;

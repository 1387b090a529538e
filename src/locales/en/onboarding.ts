/**
 * Carries the English copy for the onboarding steps, from the welcome to the daily reminder. The
 * `<accent>` pairs mark the part of a title to be styled differently, so both tags must survive an
 * edit and whatever renders the title has to interpret them, or they show up as raw text. The
 * metric values, such as '12 days' or '34 of 104', are fixed sample text without slots and do not
 * reflect a user's data. Slots elsewhere take live values: hours 7 gives 'About 7h a week', with
 * the unit already in the text, and step 2 of total 5 gives 'Step 2 of 5'.
 */
export const onboarding = {
  goBack: 'Go back',
  stepOf: 'Step {{step}} of {{total}}',
  fallbackSubject: 'Study',
  getStarted: 'Get started',
  allowNotifications: 'Allow notifications',
  continue: 'Continue',
  notNow: 'Not now',
  notNowA11y: "Not now, don't enable notifications",
  welcome: {
    title: 'Welcome to <accent>Marlevo</accent>',
    subtitle: "Build a focused study habit\nyou'll actually enjoy.",
  },
  groups: {
    title: 'Study <accent>together.</accent>',
    subtitle: 'Join groups and climb the weekly leaderboard.',
    sampleGroup: 'Study Buddies',
    sceneA11y: "A study group's weekly leaderboard, with friends studying now",
  },
  metricsStep: {
    title: 'Track <accent>Everything.</accent>',
    subtitle: 'Streaks, hours, subjects — all automatic.',
  },
  metrics: {
    currentStreak: {
      label: 'Current Streak',
      value: '12 days',
    },
    timeFocused: {
      label: 'Time Focused',
      value: '1h 40m',
    },
    bestDay: {
      label: 'Best Day',
      value: '3h 20m',
    },
    momentum: {
      label: 'Momentum',
      value: '1.4x',
    },
    longestSession: {
      label: 'Longest Session',
      value: '2h 15m',
    },
    goldenHours: {
      label: 'Golden Hours',
      value: 'Wed 9 AM',
    },
    topSubject: {
      label: 'Top Subject',
      value: 'Mathematics',
    },
    focusPunchCard: {
      label: 'Focus Punch Card',
      value: 'Peak 9 AM',
    },
    activeDays: {
      label: 'Active Days',
      value: '21 of 30',
    },
    sessionDepth: {
      label: 'Session Depth',
      value: '45m median',
    },
    personalRecords: {
      label: 'Personal Records',
      value: 'All time',
    },
    subjectDeepDive: {
      label: 'Subject Deep Dive',
      value: '6 subjects',
    },
    peakHour: {
      label: 'Peak Hour',
      value: '2 PM',
    },
    activityCalendar: {
      label: 'Activity Calendar',
      value: '128 sessions',
    },
    weeklyProgress: {
      label: 'Weekly Progress',
      value: '12h 30m',
    },
    subjectEvolution: {
      label: 'Subject Evolution',
      value: '+2.4h',
    },
    goalsHit: {
      label: 'Goals Hit',
      value: '18 times',
    },
    dailyAverage: {
      label: 'Daily Average',
      value: '2h 16m',
    },
    averageSession: {
      label: 'Average Session',
      value: '38m',
    },
    achievementsEarned: {
      label: 'Achievements Earned',
      value: '34 of 104',
    },
  },
  appBlocker: {
    title: 'Block the <accent>apps.</accent>',
    subtitle: 'They stay locked until your timer ends.',
    sceneA11y: 'Distracting apps get locked while your focus timer runs',
    focusMode: 'Focus mode',
  },
  subjects: {
    title: 'Study <accent>anything.</accent>',
    subtitle: 'Choose a few now, add more whenever.',
    addPlaceholder: 'Add your own',
    addA11y: 'Add subject',
  },
  goal: {
    title: 'Start <accent>small.</accent>',
    subtitle: 'Small days stack into big months.',
    weekly: 'About {{hours}}h a week',
    presetEasy: 'Easy start',
    presetSteady: 'Steady',
    presetFocused: 'Focused',
    presetA11y: '{{label}}, {{goal}} a day',
  },
  notifications: {
    title: 'Show up <accent>daily.</accent>',
    subtitle: 'Once a day at {{time}}. Nothing else.',
    timerTitle: '⚡ Studying: {{subject}}',
    timerBody: '⏱️ Study session in progress',
    pause: 'Pause',
    stop: 'Stop',
  },
} as const;

export const onboarding = {
  goBack: 'ಹಿಂದೆ ಹೋಗಿ',
  stepOf: 'ಹಂತ {{step}} / {{total}}',
  fallbackSubject: 'ಓದು',
  getStarted: 'ಶುರು ಮಾಡಿ',
  allowNotifications: 'ಅಧಿಸೂಚನೆಗಳನ್ನು ಅನುಮತಿಸಿ',
  continue: 'ಮುಂದುವರಿಸಿ',
  notNow: 'ಈಗ ಬೇಡ',
  notNowA11y: 'ಈಗ ಬೇಡ, ಅಧಿಸೂಚನೆಗಳನ್ನು ಆನ್ ಮಾಡಬೇಡಿ',
  welcome: {
    title: '<accent>Marlevo</accent>ಗೆ ಸ್ವಾಗತ',
    subtitle: 'ನೀವು ನಿಜಕ್ಕೂ ಇಷ್ಟಪಡುವ\nಏಕಾಗ್ರ ಓದಿನ ಅಭ್ಯಾಸ ಬೆಳೆಸಿಕೊಳ್ಳಿ.',
  },
  groups: {
    title: 'ಜೊತೆಯಾಗಿ <accent>ಓದಿ.</accent>',
    subtitle: 'ಗುಂಪುಗಳಿಗೆ ಸೇರಿ, ವಾರದ ಲೀಡರ್\u200cಬೋರ್ಡ್\u200cನಲ್ಲಿ ಮೇಲೇರಿ.',
    sampleGroup: 'ಸ್ಟಡಿ ಬಡ್ಡೀಸ್',
    sceneA11y: 'ಸ್ಟಡಿ ಗುಂಪಿನ ವಾರದ ಲೀಡರ್\u200cಬೋರ್ಡ್, ಸ್ನೇಹಿತರು ಈಗ ಓದುತ್ತಿದ್ದಾರೆ',
  },
  metricsStep: {
    title: '<accent>ಎಲ್ಲವನ್ನೂ</accent> ಟ್ರ್ಯಾಕ್ ಮಾಡಿ.',
    subtitle: 'ಸ್ಟ್ರೀಕ್, ಗಂಟೆಗಳು, ವಿಷಯಗಳು — ಎಲ್ಲವೂ ತಾನಾಗಿಯೇ.',
  },
  metrics: {
    currentStreak: {
      label: 'ಈಗಿನ ಸ್ಟ್ರೀಕ್',
      value: '12 ದಿನ',
    },
    timeFocused: {
      label: 'ಫೋಕಸ್ ಸಮಯ',
      value: '1ಗಂ 40ನಿ',
    },
    bestDay: {
      label: 'ಅತ್ಯುತ್ತಮ ದಿನ',
      value: '3ಗಂ 20ನಿ',
    },
    momentum: {
      label: 'ಮೊಮೆಂಟಮ್',
      value: '1.4x',
    },
    longestSession: {
      label: 'ದೀರ್ಘ ಸೆಷನ್',
      value: '2ಗಂ 15ನಿ',
    },
    goldenHours: {
      label: 'ಗೋಲ್ಡನ್ ಅವರ್ಸ್',
      value: 'ಬುಧ 9 AM',
    },
    topSubject: {
      label: 'ಟಾಪ್ ವಿಷಯ',
      value: 'ಗಣಿತ',
    },
    focusPunchCard: {
      label: 'ಫೋಕಸ್ ಪಂಚ್ ಕಾರ್ಡ್',
      value: 'ಗರಿಷ್ಠ 9 AM',
    },
    activeDays: {
      label: 'ಸಕ್ರಿಯ ದಿನಗಳು',
      value: '30 ರಲ್ಲಿ 21',
    },
    sessionDepth: {
      label: 'ಸೆಷನ್ ಆಳ',
      value: '45ನಿ ಮಧ್ಯಮ',
    },
    personalRecords: {
      label: 'ವೈಯಕ್ತಿಕ ದಾಖಲೆಗಳು',
      value: 'ಸಾರ್ವಕಾಲಿಕ',
    },
    subjectDeepDive: {
      label: 'ವಿಷಯದ ಆಳ ನೋಟ',
      value: '6 ವಿಷಯಗಳು',
    },
    peakHour: {
      label: 'ಗರಿಷ್ಠ ಗಂಟೆ',
      value: '2 PM',
    },
    activityCalendar: {
      label: 'ಚಟುವಟಿಕೆ ಕ್ಯಾಲೆಂಡರ್',
      value: '128 ಸೆಷನ್\u200cಗಳು',
    },
    weeklyProgress: {
      label: 'ವಾರದ ಪ್ರಗತಿ',
      value: '12ಗಂ 30ನಿ',
    },
    subjectEvolution: {
      label: 'ವಿಷಯದ ಬೆಳವಣಿಗೆ',
      value: '+2.4ಗಂ',
    },
    goalsHit: {
      label: 'ತಲುಪಿದ ಗುರಿಗಳು',
      value: '18 ಬಾರಿ',
    },
    dailyAverage: {
      label: 'ದೈನಂದಿನ ಸರಾಸರಿ',
      value: '2ಗಂ 16ನಿ',
    },
    averageSession: {
      label: 'ಸರಾಸರಿ ಸೆಷನ್',
      value: '38ನಿ',
    },
    achievementsEarned: {
      label: 'ಗಳಿಸಿದ ಸಾಧನೆಗಳು',
      value: '104 ರಲ್ಲಿ 34',
    },
  },
  appBlocker: {
    title: '<accent>ಆ್ಯಪ್\u200cಗಳನ್ನು</accent> ಬ್ಲಾಕ್ ಮಾಡಿ.',
    subtitle: 'ಟೈಮರ್ ಮುಗಿಯುವವರೆಗೆ ಅವು ಲಾಕ್ ಆಗಿರುತ್ತವೆ.',
    sceneA11y: 'ಫೋಕಸ್ ಟೈಮರ್ ನಡೆಯುವಾಗ ಗಮನ ಕೆಡಿಸುವ ಆ್ಯಪ್\u200cಗಳು ಲಾಕ್ ಆಗುತ್ತವೆ',
    focusMode: 'ಫೋಕಸ್ ಮೋಡ್',
  },
  subjects: {
    title: '<accent>ಯಾವುದನ್ನಾದರೂ</accent> ಓದಿ.',
    subtitle: 'ಈಗ ಕೆಲವನ್ನು ಆರಿಸಿ, ಬೇಕಾದಾಗ ಇನ್ನಷ್ಟು ಸೇರಿಸಿ.',
    addPlaceholder: 'ನಿಮ್ಮದೇ ಸೇರಿಸಿ',
    addA11y: 'ವಿಷಯ ಸೇರಿಸಿ',
  },
  goal: {
    title: '<accent>ಸಣ್ಣದಾಗಿ</accent> ಶುರು ಮಾಡಿ.',
    subtitle: 'ಸಣ್ಣ ಸಣ್ಣ ದಿನಗಳೇ ಸೇರಿ ದೊಡ್ಡ ತಿಂಗಳಾಗುತ್ತವೆ.',
    weekly: 'ವಾರಕ್ಕೆ ಸುಮಾರು {{hours}}ಗಂ',
    presetEasy: 'ಸುಲಭ ಆರಂಭ',
    presetSteady: 'ಸ್ಥಿರ',
    presetFocused: 'ಫೋಕಸ್ಡ್',
    presetA11y: '{{label}}, ದಿನಕ್ಕೆ {{goal}}',
  },
  notifications: {
    title: '<accent>ಪ್ರತಿದಿನ</accent> ಬನ್ನಿ.',
    subtitle: 'ದಿನಕ್ಕೊಮ್ಮೆ {{time}}ಕ್ಕೆ. ಬೇರೇನೂ ಇಲ್ಲ.',
    timerTitle: '⚡ ಓದುತ್ತಿರುವುದು: {{subject}}',
    timerBody: '⏱\uFE0F ಓದಿನ ಸೆಷನ್ ನಡೆಯುತ್ತಿದೆ',
    pause: 'ವಿರಾಮ',
    stop: 'ನಿಲ್ಲಿಸಿ',
  },
} as const;

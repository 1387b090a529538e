export const misc = {
  close: 'ಮುಚ್ಚಿ',
  closeMenu: 'ಮೆನು ಮುಚ್ಚಿ',
  goBack: 'ಹಿಂದೆ ಹೋಗಿ',
  removeA11y: '{{label}} ತೆಗೆದುಹಾಕಿ',
  dropdownChangeA11y: '{{label}}. ಬದಲಿಸಿ',
  segments: {
    daily: 'ದೈನಂದಿನ',
    weekly: 'ವಾರದ',
    monthly: 'ಮಾಸಿಕ',
    advanced: 'ಸುಧಾರಿತ',
  },
  screens: {
    logSession: 'ಸೆಷನ್ ದಾಖಲಿಸಿ',
    feedback: 'ಪ್ರತಿಕ್ರಿಯೆ ಕಳುಹಿಸಿ',
    sessionDetail: 'ಸೆಷನ್ ವಿವರಗಳು',
    widgets: 'ವಿಜೆಟ್\u200cಗಳು',
    focusAlarm: 'ಫೋಕಸ್ ಅಲಾರಂ',
    appBlocker: 'ಆ್ಯಪ್ ಬ್ಲಾಕರ್',
    allSessions: 'ಎಲ್ಲಾ ಸೆಷನ್\u200cಗಳು',
    shareRecap: 'ನಿಮ್ಮ ಪ್ರಗತಿ ಹಂಚಿಕೊಳ್ಳಿ',
    dailyGoals: 'ಪ್ರತಿ ದಿನದ ಗುರಿ',
    rearrangeSubjects: 'ವಿಷಯಗಳನ್ನು ಮರುಜೋಡಿಸಿ',
  },
  errorBoundary: {
    title: 'ಏನೋ ತಪ್ಪಾಗಿದೆ',
    message: 'ನೀವು ಉಳಿಸಿದ ಸೆಷನ್\u200cಗಳು ಸುರಕ್ಷಿತವಾಗಿವೆ. ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ, ಪದೇ ಪದೇ ಹೀಗಾದರೆ ಆ್ಯಪ್ ಮರುಪ್ರಾರಂಭಿಸಿ.',
    tryAgain: 'ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ',
  },
  update: {
    requiredTitle: 'ಅಪ್\u200cಡೇಟ್ ಅಗತ್ಯವಿದೆ',
    requiredMessage:
      'ಮುಂದುವರಿಯಲು Marlevo ನ ಹೊಸ ಆವೃತ್ತಿ ಅಗತ್ಯವಿದೆ. ಈ ಅಪ್\u200cಡೇಟ್\u200cನಲ್ಲಿ ಎಕ್ಸ್\u200cಪೋರ್ಟ್/ಇಂಪೋರ್ಟ್, ಹಲವು ಸಾಧನಗಳಿಗೆ ಆಟೋ-ಸಿಂಕ್ ಮತ್ತು ಮುಖ್ಯ ಸುಧಾರಣೆಗಳಿವೆ.',
    requiredMessageVersion:
      'ಮುಂದುವರಿಯಲು Marlevo ನ ಹೊಸ ಆವೃತ್ತಿ ({{version}}) ಅಗತ್ಯವಿದೆ. ಈ ಅಪ್\u200cಡೇಟ್\u200cನಲ್ಲಿ ಎಕ್ಸ್\u200cಪೋರ್ಟ್/ಇಂಪೋರ್ಟ್, ಹಲವು ಸಾಧನಗಳಿಗೆ ಆಟೋ-ಸಿಂಕ್ ಮತ್ತು ಮುಖ್ಯ ಸುಧಾರಣೆಗಳಿವೆ.',
    availableTitle: 'ಅಪ್\u200cಡೇಟ್ ಲಭ್ಯವಿದೆ',
    availableMessage:
      'Marlevo ನ ಹೊಸ ಆವೃತ್ತಿ ಲಭ್ಯವಿದೆ — ಎಕ್ಸ್\u200cಪೋರ್ಟ್/ಇಂಪೋರ್ಟ್, ಹಲವು ಸಾಧನಗಳಿಗೆ ಆಟೋ-ಸಿಂಕ್ ಮತ್ತು ಇನ್ನಷ್ಟು ಸುಧಾರಣೆಗಳೊಂದಿಗೆ.',
    availableMessageVersion:
      'Marlevo ನ ಹೊಸ ಆವೃತ್ತಿ ({{version}}) ಲಭ್ಯವಿದೆ — ಎಕ್ಸ್\u200cಪೋರ್ಟ್/ಇಂಪೋರ್ಟ್, ಹಲವು ಸಾಧನಗಳಿಗೆ ಆಟೋ-ಸಿಂಕ್ ಮತ್ತು ಇನ್ನಷ್ಟು ಸುಧಾರಣೆಗಳೊಂದಿಗೆ.',
    updateNow: 'ಈಗ ಅಪ್\u200cಡೇಟ್ ಮಾಡಿ',
    later: 'ನಂತರ',
  },
  rating: {
    idleBody: 'ನಿಮಗೆ ಇನ್ನಷ್ಟು ಉತ್ತಮ ಅನುಭವ ನೀಡಲು ನಾವು ಶ್ರಮಿಸುತ್ತಿದ್ದೇವೆ.\nನೀವು ರೇಟಿಂಗ್ ನೀಡಿದರೆ ನಮಗೆ ತುಂಬಾ ಸಂತೋಷ.',
    lowTitle: 'ಅಯ್ಯೋ!',
    lowBody: 'ದಯವಿಟ್ಟು ನಿಮ್ಮ ಪ್ರತಿಕ್ರಿಯೆ ತಿಳಿಸಿ.',
    highTitle: 'ನಮಗೂ ನೀವು ಇಷ್ಟ!',
    highBody: 'ನಿಮ್ಮ ಪ್ರತಿಕ್ರಿಯೆಗೆ ಧನ್ಯವಾದಗಳು.',
    starA11y_one: '{{count}} ಸ್ಟಾರ್',
    starA11y_other: '{{count}} ಸ್ಟಾರ್\u200cಗಳು',
    bestHint: 'ನಮಗೆ ಸಿಗಬಹುದಾದ ಅತ್ಯುತ್ತಮ :)',
    rateOnPlay: 'Google Play ನಲ್ಲಿ ರೇಟ್ ಮಾಡಿ',
    rate: 'ರೇಟ್ ಮಾಡಿ',
  },
  sync: {
    failed: 'ಸಿಂಕ್ ವಿಫಲವಾಗಿದೆ. ನಾವು ಸ್ವಯಂಚಾಲಿತವಾಗಿ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸುತ್ತೇವೆ.',
    signInFailed: 'Google ಗೆ ಸೈನ್ ಇನ್ ಆಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
    signInForAutoSync: 'ಆಟೋ-ಸಿಂಕ್ ಆನ್ ಮಾಡಲು Google ಗೆ ಸೈನ್ ಇನ್ ಮಾಡಿ.',
  },
} as const;

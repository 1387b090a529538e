export const achievements = {
  screen: {
    totalsAndNextUp: 'ನಿಮ್ಮ ಒಟ್ಟು ಲೆಕ್ಕ ಮತ್ತು ಮುಂದಿನದು',
    nextUp: 'ಮುಂದಿನದು',
    collections: 'ಸಂಗ್ರಹಗಳು',
    levelCostFootnote: 'ಪ್ರತಿ ಲೆವೆಲ್\u200cಗೂ ಹಿಂದಿನದಕ್ಕಿಂತ ಹೆಚ್ಚು XP ಬೇಕು.',
    xpHistory: 'XP ಇತಿಹಾಸ',
    historySubtitle_one: '{{count}} ಸಾಧನೆಯಿಂದ {{xp}} XP',
    historySubtitle_other: '{{count}} ಸಾಧನೆಗಳಿಂದ {{xp}} XP',
  },
  levelCard: {
    aboutLevels: 'ಲೆವೆಲ್\u200cಗಳ ಕುರಿತು',
    level: 'ಲೆವೆಲ್',
    xpSuffix: ' XP',
    topLevel: 'ಅತ್ಯುನ್ನತ ಲೆವೆಲ್ ತಲುಪಿದ್ದೀರಿ.',
    xpToLevel: 'ಲೆವೆಲ್ {{level}} ಗೆ {{xp}} XP',
    medalA11y: '{{count}} {{medal}}, ಎಲ್ಲವನ್ನೂ ನೋಡಿ',
    earnedOfTotal: '{{total}} ರಲ್ಲಿ {{earned}} ಗಳಿಸಿದ್ದೀರಿ',
    xpHistory: 'XP ಇತಿಹಾಸ',
  },
  levelsSheet: {
    title: 'ಲೆವೆಲ್\u200cಗಳು',
    subtitle_one: '{{count}} ಲೆವೆಲ್ · ಪ್ರತಿಯೊಂದೂ ಹಿಂದಿನದಕ್ಕಿಂತ ಕಠಿಣ',
    subtitle_other: '{{count}} ಲೆವೆಲ್\u200cಗಳು · ಪ್ರತಿಯೊಂದೂ ಹಿಂದಿನದಕ್ಕಿಂತ ಕಠಿಣ',
    intro:
      'ನೀವು ಗಳಿಸುವ ಪ್ರತಿ ಸಾಧನೆಯೂ XP ಸೇರಿಸುತ್ತದೆ, ಆ XP ನಿಮ್ಮ ಲೆವೆಲ್ ನಿರ್ಧರಿಸುತ್ತದೆ. ಲೆವೆಲ್ ಸಿಗುವುದು ನೀವು ಪೂರ್ಣಗೊಳಿಸಿದ ಕೆಲಸದಿಂದಲೇ ಹೊರತು ಆ್ಯಪ್\u200cನಲ್ಲಿ ಕಳೆದ ಸಮಯದಿಂದಲ್ಲ.',
    start: 'ಆರಂಭ',
    xpAmount: '{{xp}} XP',
    you: 'ನೀವು',
    xpRemaining: '+{{xp}}',
  },
  row: {
    earned: 'ಗಳಿಸಿದೆ · +{{xp}} XP',
    notYet: 'ಇನ್ನೂ ಇಲ್ಲ · +{{xp}} XP',
    xpGain: '+{{xp}} XP',
  },
  progress: {
    of: '{{goal}} ರಲ್ಲಿ {{done}}',
    sessions_one: '{{goal}} ಸೆಷನ್\u200cನಲ್ಲಿ {{done}}',
    sessions_other: '{{goal}} ಸೆಷನ್\u200cಗಳಲ್ಲಿ {{done}}',
    days_one: '{{goal}} ದಿನದಲ್ಲಿ {{done}}',
    days_other: '{{goal}} ದಿನಗಳಲ್ಲಿ {{done}}',
    subjects_one: '{{goal}} ವಿಷಯದಲ್ಲಿ {{done}}',
    subjects_other: '{{goal}} ವಿಷಯಗಳಲ್ಲಿ {{done}}',
    weeks_one: '{{goal}} ವಾರದಲ್ಲಿ {{done}}',
    weeks_other: '{{goal}} ವಾರಗಳಲ್ಲಿ {{done}}',
    months_one: '{{goal}} ತಿಂಗಳಲ್ಲಿ {{done}}',
    months_other: '{{goal}} ತಿಂಗಳುಗಳಲ್ಲಿ {{done}}',
  },
  nextUp: {
    sessionsToGo_one: 'ಇನ್ನು {{count}} ಸೆಷನ್',
    sessionsToGo_other: 'ಇನ್ನು {{count}} ಸೆಷನ್\u200cಗಳು',
    daysToGo_one: 'ಇನ್ನು {{count}} ದಿನ',
    daysToGo_other: 'ಇನ್ನು {{count}} ದಿನಗಳು',
    subjectsToGo_one: 'ಇನ್ನು {{count}} ವಿಷಯ',
    subjectsToGo_other: 'ಇನ್ನು {{count}} ವಿಷಯಗಳು',
    minutesToGo_one: 'ಇನ್ನು {{count}} ನಿಮಿಷ',
    minutesToGo_other: 'ಇನ್ನು {{count}} ನಿಮಿಷ',
    hoursToGo_one: 'ಇನ್ನು {{count}} ಗಂಟೆ',
    hoursToGo_other: 'ಇನ್ನು {{count}} ಗಂಟೆಗಳು',
  },
  collectionCard: {
    a11y: '{{label}}, {{total}} ರಲ್ಲಿ {{earned}} ಗಳಿಸಿದ್ದೀರಿ',
    allEarned_one: 'ಎಲ್ಲಾ {{count}} ಗಳಿಸಿದ್ದೀರಿ',
    allEarned_other: 'ಎಲ್ಲಾ {{count}} ಗಳಿಸಿದ್ದೀರಿ',
    earnedOf: '{{total}} ರಲ್ಲಿ {{earned}}',
  },
  collectionSheet: {
    subtitle: '{{total}} ರಲ್ಲಿ {{earned}} ಗಳಿಸಿದ್ದೀರಿ · {{blurb}}',
  },
  totals: {
    sessions: 'ಸೆಷನ್\u200cಗಳು',
    hours_one: 'ಗಂಟೆ',
    hours_other: 'ಗಂಟೆಗಳು',
    minutes_one: 'ನಿಮಿಷ',
    minutes_other: 'ನಿಮಿಷಗಳು',
    currentStreak: 'ಈಗಿನ ಸ್ಟ್ರೀಕ್',
    daySuffix_one: ' ದಿನ',
    daySuffix_other: ' ದಿನಗಳು',
    activeDays: 'ಸಕ್ರಿಯ ದಿನಗಳು',
  },
  collections: {
    sessions: {
      label: 'ಸೆಷನ್\u200cಗಳು',
      blurb: 'ಪೂರ್ಣಗೊಂಡ ಸೆಷನ್\u200cಗಳು',
    },
    duration: {
      label: 'ಗಂಟೆಗಳು',
      blurb: 'ಫೋಕಸ್ ಸಮಯ',
    },
    streak: {
      label: 'ಸ್ಟ್ರೀಕ್',
      blurb: 'ಸತತ ದಿನಗಳು',
    },
    goal_met: {
      label: 'ಗುರಿಗಳು',
      blurb: 'ತಲುಪಿದ ದೈನಂದಿನ ಗುರಿಗಳು',
    },
    subjects: {
      label: 'ವಿಷಯಗಳು',
      blurb: 'ಓದಿದ ವಿಷಯಗಳು',
    },
    special: {
      label: 'ವಿಶೇಷ',
      blurb: 'ಒಮ್ಮೆಯ ಸಾಧನೆಗಳು',
    },
  },
  groups: {
    gettingStarted: 'ಶುರುವಾತು',
    deepFocus: 'ಆಳವಾದ ಫೋಕಸ್',
    bigDays: 'ದೊಡ್ಡ ದಿನಗಳು',
    daysStudied: 'ಓದಿದ ದಿನಗಳು',
    weekends: 'ವಾರಾಂತ್ಯಗಳು',
    subjectDepth: 'ವಿಷಯದ ಆಳ',
    earlyBird: 'ಬೆಳಗಿನ ಹಕ್ಕಿ',
    nightOwl: 'ರಾತ್ರಿ ಗೂಬೆ',
    busyDays: 'ಬ್ಯುಸಿ ದಿನಗಳು',
    perfectWeeks: 'ಪರಿಪೂರ್ಣ ವಾರಗಳು',
    longevity: 'ದೀರ್ಘಾವಧಿ',
    oneOffs: 'ಒಮ್ಮೆಯವು',
  },
  medals: {
    bronze: 'ಕಂಚು',
    silver: 'ಬೆಳ್ಳಿ',
    gold: 'ಚಿನ್ನ',
    legendary: 'ದಂತಕಥೆ',
  },
  medalBlurbs: {
    bronze: 'ಕಂಚಿನ ಹಂತಗಳು',
    silver: 'ಬೆಳ್ಳಿಯ ಹಂತಗಳು',
    gold: 'ಚಿನ್ನದ ಹಂತಗಳು',
    legendary: 'ಅತ್ಯಂತ ಕಠಿಣ ಹಂತಗಳು',
  },
  levels: {
    novice: {
      title: 'ಆರಂಭಿಗ',
      meaning: 'ಈಗಷ್ಟೇ ಮೊದಲ ಹೆಜ್ಜೆ',
    },
    apprentice: {
      title: 'ಶಿಷ್ಯ',
      meaning: 'ಕಲಿಯುವ ಬಗೆಯ ಕಲಿಕೆ',
    },
    student: {
      title: 'ವಿದ್ಯಾರ್ಥಿ',
      meaning: 'ಪೆನ್ಸಿಲ್ ಚೂಪು, ಹಾಜರಿ ಪಕ್ಕಾ',
    },
    scholar: {
      title: 'ವಿದ್ವಾಂಸ',
      meaning: 'ಅಡಿಟಿಪ್ಪಣಿಯನ್ನೂ ಶ್ರದ್ಧೆಯಿಂದ ಓದುತ್ತಿದ್ದೀರಿ',
    },
    adept: {
      title: 'ನಿಪುಣ',
      meaning: 'ಪ್ರತಿ ಗಂಟೆಯ ಲೆಕ್ಕವೂ ಗೊತ್ತು',
    },
    specialist: {
      title: 'ಪರಿಣತ',
      meaning: 'ಆಳಕ್ಕಿಳಿದು ಅಲ್ಲೇ ನೆಲೆ',
    },
    expert: {
      title: 'ತಜ್ಞ',
      meaning: 'ಕಠಿಣ ಪಾಠವೂ ನೀರು ಕುಡಿದಂತೆ',
    },
    veteran: {
      title: 'ಅನುಭವಿ',
      meaning: 'ಪರೀಕ್ಷೆಯ ಕಾಲದಲ್ಲೂ ಅಚಲ',
    },
    master: {
      title: 'ಮಾಸ್ಟರ್',
      meaning: 'ಯಾರೂ ಹೇಳದೆಯೇ ಓದುತ್ತೀರಿ',
    },
    grandmaster: {
      title: 'ಗ್ರ್ಯಾಂಡ್\u200cಮಾಸ್ಟರ್',
      meaning: 'ಮೂರು ಅಧ್ಯಾಯ ಮುಂದಿನ ಯೋಚನೆ',
    },
    champion: {
      title: 'ಚಾಂಪಿಯನ್',
      meaning: 'ಪರೀಕ್ಷೆಗೆ ಮುನ್ನವೇ ಗೆಲುವು',
    },
    luminary: {
      title: 'ಜ್ಯೋತಿ',
      meaning: 'ಇಡೀ ಗ್ರಂಥಾಲಯಕ್ಕೇ ಬೆಳಕು',
    },
    virtuoso: {
      title: 'ಕಲಾನಿಪುಣ',
      meaning: 'ಪ್ರತಿ ವಿಷಯವೂ ಕರತಲಾಮಲಕ',
    },
    sage: {
      title: 'ಋಷಿ',
      meaning: 'ಪ್ರಶ್ನೆಗೆ ಇನ್ನೂ ಒಳ್ಳೆಯ ಪ್ರಶ್ನೆಯೇ ಉತ್ತರ',
    },
    paragon: {
      title: 'ಆದರ್ಶ',
      meaning: 'ಎಲ್ಲರಿಗೂ ನಿಮ್ಮ ನೋಟ್ಸ್ ಬೇಕು',
    },
    titan: {
      title: 'ಮಹಾಶಕ್ತ',
      meaning: 'ತಿಂಡಿಗೂ ಮೊದಲೇ ಇಡೀ ಪಠ್ಯಪುಸ್ತಕ ಜೀರ್ಣ',
    },
    legend: {
      title: 'ದಂತಕಥೆ',
      meaning: 'ಓದುವ ಕೋಣೆಗಳಲ್ಲೆಲ್ಲ ನಿಮ್ಮದೇ ಗುಸುಗುಸು',
    },
    myth: {
      title: 'ಪುರಾಣ',
      meaning: 'ಪರೀಕ್ಷೆಯ ವಾರವೆಂದರೆ ನಿಮಗೆ ಹಬ್ಬವಂತೆ',
    },
    immortal: {
      title: 'ಅಮರ',
      meaning: 'ಪಠ್ಯಕ್ರಮಗಳು ಅಳಿದರೂ ನೀವು ಶಾಶ್ವತ',
    },
    transcendent: {
      title: 'ಅತೀತ',
      meaning: 'ಸಾಬೀತು ಮಾಡಲು ಏನಿಲ್ಲ, ಕಲಿಯಲು ಎಲ್ಲವೂ ಇದೆ',
    },
  },
  items: {
    sessions_1: {
      title: 'ಮೊದಲ ಪುಟ',
      description: 'ನಿಮ್ಮ ಮೊದಲ ಓದಿನ ಸೆಷನ್ ಪೂರ್ಣಗೊಳಿಸಿ',
    },
    sessions_3: {
      title: 'ಹ್ಯಾಟ್ರಿಕ್',
      description: '3 ಓದಿನ ಸೆಷನ್ ಪೂರ್ಣಗೊಳಿಸಿ',
    },
    sessions_5: {
      title: 'ಹೈ ಫೈವ್',
      description: '5 ಓದಿನ ಸೆಷನ್ ಪೂರ್ಣಗೊಳಿಸಿ',
    },
    sessions_10: {
      title: 'ಎರಡಂಕಿ',
      description: '10 ಓದಿನ ಸೆಷನ್ ಪೂರ್ಣಗೊಳಿಸಿ',
    },
    sessions_15: {
      title: 'ಲಯ ಸಿಕ್ಕಿತು',
      description: '15 ಓದಿನ ಸೆಷನ್ ಪೂರ್ಣಗೊಳಿಸಿ',
    },
    sessions_25: {
      title: 'ಅಭ್ಯಾಸ ಬಲ',
      description: '25 ಓದಿನ ಸೆಷನ್ ಪೂರ್ಣಗೊಳಿಸಿ',
    },
    sessions_50: {
      title: 'ಐವತ್ತು ಹೊಸ ಆರಂಭ',
      description: '50 ಓದಿನ ಸೆಷನ್ ಪೂರ್ಣಗೊಳಿಸಿ',
    },
    sessions_100: {
      title: 'ಶತಕವೀರ',
      description: '100 ಓದಿನ ಸೆಷನ್ ಪೂರ್ಣಗೊಳಿಸಿ',
    },
    sessions_250: {
      title: 'ಮೇಜಿನ ಕಾಯಂ ನಿವಾಸಿ',
      description: '250 ಓದಿನ ಸೆಷನ್ ಪೂರ್ಣಗೊಳಿಸಿ',
    },
    sessions_500: {
      title: 'ಆರಂಭಗಳ ಸರದಾರ',
      description: '500 ಓದಿನ ಸೆಷನ್ ಪೂರ್ಣಗೊಳಿಸಿ',
    },
    sessions_750: {
      title: 'ಮೇಜಿಗೂ ನಿಮ್ಮದೇ ನೆನಪು',
      description: '750 ಓದಿನ ಸೆಷನ್ ಪೂರ್ಣಗೊಳಿಸಿ',
    },
    sessions_1000: {
      title: 'ಸಾವಿರದ ಕ್ಲಬ್',
      description: '1,000 ಓದಿನ ಸೆಷನ್ ಪೂರ್ಣಗೊಳಿಸಿ',
    },
    duration_1: {
      title: 'ಮೊದಲ ಗಂಟೆ',
      description: 'ಒಟ್ಟು 1 ಗಂಟೆ ಓದಿ',
    },
    duration_2: {
      title: 'ಡಬಲ್ ಶೋ',
      description: 'ಒಟ್ಟು 2 ಗಂಟೆ ಓದಿ',
    },
    duration_5: {
      title: 'ಕುರ್ಚಿ ಬಿಸಿಯಾಯಿತು',
      description: 'ಒಟ್ಟು 5 ಗಂಟೆ ಓದಿ',
    },
    duration_10: {
      title: 'ಖಾತೆಗೆ ಹತ್ತು ಜಮೆ',
      description: 'ಒಟ್ಟು 10 ಗಂಟೆ ಓದಿ',
    },
    duration_15: {
      title: 'ಒಗ್ಗಿಹೋಯಿತು',
      description: 'ಒಟ್ಟು 15 ಗಂಟೆ ಓದಿ',
    },
    duration_25: {
      title: 'ಒಂದು ದಿನ, ಮೇಲೆ ಚಿಲ್ಲರೆ',
      description: 'ಒಟ್ಟು 25 ಗಂಟೆ ಓದಿ',
    },
    duration_50: {
      title: 'ಎರಡು ದಿನಗಳ ಆಳ',
      description: 'ಒಟ್ಟು 50 ಗಂಟೆ ಓದಿ',
    },
    duration_75: {
      title: 'ಮೂರು ದಿನಗಳ ಸಾರ',
      description: 'ಒಟ್ಟು 75 ಗಂಟೆ ಓದಿ',
    },
    duration_100: {
      title: 'ಮೂರಂಕಿ',
      description: 'ಒಟ್ಟು 100 ಗಂಟೆ ಓದಿ',
    },
    duration_150: {
      title: 'ಆರು ದಿನಗಳ ವಾರ',
      description: 'ಒಟ್ಟು 150 ಗಂಟೆ ಓದಿ',
    },
    duration_250: {
      title: 'ಹತ್ತು ದಿನಗಳ ಜಾಣ್ಮೆ',
      description: 'ಒಟ್ಟು 250 ಗಂಟೆ ಓದಿ',
    },
    duration_350: {
      title: 'ಎರಡು ವಾರಗಳ ಫೋಕಸ್',
      description: 'ಒಟ್ಟು 350 ಗಂಟೆ ಓದಿ',
    },
    duration_500: {
      title: 'ಅರ್ಧ ಸಾವಿರ',
      description: 'ಒಟ್ಟು 500 ಗಂಟೆ ಓದಿ',
    },
    duration_750: {
      title: 'ತಿಂಗಳಷ್ಟು ಗಂಟೆಗಳು',
      description: 'ಒಟ್ಟು 750 ಗಂಟೆ ಓದಿ',
    },
    duration_1000: {
      title: '1,000 ಗಂಟೆಯ ಅಮರ',
      description: 'ಒಟ್ಟು 1,000 ಗಂಟೆ ಓದಿ',
    },
    duration_1500: {
      title: 'ಕಾಲದ ಒಡೆಯ',
      description: 'ಒಟ್ಟು 1,500 ಗಂಟೆ ಓದಿ',
    },
    streak_2: {
      title: 'ಮತ್ತೆ ಹಾಜರ್',
      description: 'ಸತತ 2 ದಿನ ಓದಿ',
    },
    streak_3: {
      title: '3 ದಿನದ ಸ್ಟ್ರೀಕ್',
      description: 'ಸತತ 3 ದಿನ ಓದಿ',
    },
    streak_5: {
      title: 'ಶಾಲೆಯ ವಾರ',
      description: 'ಸತತ 5 ದಿನ ಓದಿ',
    },
    streak_7: {
      title: 'ಏಳಕ್ಕೆ ಏಳು',
      description: 'ಸತತ 7 ದಿನ ಓದಿ',
    },
    streak_10: {
      title: 'ನಾಗಾಲೋಟ',
      description: 'ಸತತ 10 ದಿನ ಓದಿ',
    },
    streak_14: {
      title: 'ಎರಡು ವಾರಗಳ ಪ್ರದಕ್ಷಿಣೆ',
      description: 'ಸತತ 14 ದಿನ ಓದಿ',
    },
    streak_21: {
      title: 'ಚಕ್ಕರ್ ಇಲ್ಲ',
      description: 'ಸತತ 21 ದಿನ ಓದಿ',
    },
    streak_30: {
      title: 'ಕ್ಯಾಲೆಂಡರ್ ಪುಟ ಭರ್ತಿ',
      description: 'ಸತತ 30 ದಿನ ಓದಿ',
    },
    streak_40: {
      title: 'ನಲವತ್ತು ದಿನಗಳ ವ್ರತ',
      description: 'ಸತತ 40 ದಿನ ಓದಿ',
    },
    streak_60: {
      title: 'ಅರವತ್ತಾದರೂ ಅಚಲ',
      description: 'ಸತತ 60 ದಿನ ಓದಿ',
    },
    streak_75: {
      title: 'ವಜ್ರದ ಸ್ಟ್ರೀಕ್',
      description: 'ಸತತ 75 ದಿನ ಓದಿ',
    },
    streak_90: {
      title: 'ಸೀಸನ್ ಪಾಸ್',
      description: 'ಸತತ 90 ದಿನ ಓದಿ',
    },
    streak_100: {
      title: 'ಶತದಿನೋತ್ಸವ',
      description: 'ಸತತ 100 ದಿನ ಓದಿ',
    },
    streak_150: {
      title: 'ತಡೆಯುವವರಿಲ್ಲ',
      description: 'ಸತತ 150 ದಿನ ಓದಿ',
    },
    streak_200: {
      title: 'ಇನ್ನೂರು ಸೂರ್ಯಾಸ್ತ',
      description: 'ಸತತ 200 ದಿನ ಓದಿ',
    },
    streak_300: {
      title: 'ಕೊನೆಯ ಸುತ್ತು',
      description: 'ಸತತ 300 ದಿನ ಓದಿ',
    },
    streak_365: {
      title: 'ಸೂರ್ಯನಿಗೊಂದು ಸುತ್ತು',
      description: 'ಸತತ 365 ದಿನ ಓದಿ',
    },
    goal_1: {
      title: 'ಗುರಿಗೆ ಬಾಣ',
      description: 'ನಿಮ್ಮ ದೈನಂದಿನ ಓದಿನ ಗುರಿ ತಲುಪಿ',
    },
    goal_3: {
      title: 'ಇದು ಆಕಸ್ಮಿಕವಲ್ಲ',
      description: 'ದೈನಂದಿನ ಗುರಿಯನ್ನು 3 ಬಾರಿ ತಲುಪಿ',
    },
    goal_5: {
      title: 'ಬೊಗಸೆ ತುಂಬ ಗೆಲುವು',
      description: 'ದೈನಂದಿನ ಗುರಿಯನ್ನು 5 ಬಾರಿ ತಲುಪಿ',
    },
    goal_10: {
      title: 'ಹತ್ತಕ್ಕೆ ಹತ್ತು',
      description: 'ದೈನಂದಿನ ಗುರಿಯನ್ನು 10 ಬಾರಿ ತಲುಪಿ',
    },
    goal_15: {
      title: 'ಗುರಿಕಾರ',
      description: 'ದೈನಂದಿನ ಗುರಿಯನ್ನು 15 ಬಾರಿ ತಲುಪಿ',
    },
    goal_20: {
      title: 'ಕೊಟ್ಟ ಮಾತು ತಪ್ಪದವರು',
      description: 'ದೈನಂದಿನ ಗುರಿಯನ್ನು 20 ಬಾರಿ ತಲುಪಿ',
    },
    goal_30: {
      title: 'ಸೂರ್ಯೋದಯದಷ್ಟೇ ಖಚಿತ',
      description: 'ದೈನಂದಿನ ಗುರಿಯನ್ನು 30 ಬಾರಿ ತಲುಪಿ',
    },
    goal_50: {
      title: 'ನೆಟ್ಟ ನೋಟ',
      description: 'ದೈನಂದಿನ ಗುರಿಯನ್ನು 50 ಬಾರಿ ತಲುಪಿ',
    },
    goal_75: {
      title: 'ಗಡಿಯಾರದ ಶಿಸ್ತು',
      description: 'ದೈನಂದಿನ ಗುರಿಯನ್ನು 75 ಬಾರಿ ತಲುಪಿ',
    },
    goal_100: {
      title: 'ನೂರು ನಿಖರ ಬಾಣ',
      description: 'ದೈನಂದಿನ ಗುರಿಯನ್ನು 100 ಬಾರಿ ತಲುಪಿ',
    },
    goal_150: {
      title: 'ತಪ್ಪುವುದೇ ಅಪರೂಪ',
      description: 'ದೈನಂದಿನ ಗುರಿಯನ್ನು 150 ಬಾರಿ ತಲುಪಿ',
    },
    goal_200: {
      title: 'ಗುರಿಗಳಿಗೇ ನಡುಕ',
      description: 'ದೈನಂದಿನ ಗುರಿಯನ್ನು 200 ಬಾರಿ ತಲುಪಿ',
    },
    subjects_2: {
      title: 'ಜೋಡಿ ಹಳಿ',
      description: '2 ಬೇರೆ ಬೇರೆ ವಿಷಯಗಳನ್ನು ಓದಿ',
    },
    subjects_3: {
      title: 'ತ್ರಿವಳಿ ಶಕ್ತಿ',
      description: '3 ಬೇರೆ ಬೇರೆ ವಿಷಯಗಳನ್ನು ಓದಿ',
    },
    subjects_4: {
      title: 'ನಾಲ್ಕು ದಿಕ್ಕು',
      description: '4 ಬೇರೆ ಬೇರೆ ವಿಷಯಗಳನ್ನು ಓದಿ',
    },
    subjects_5: {
      title: 'ಪಂಚಕಜ್ಜಾಯ',
      description: '5 ಬೇರೆ ಬೇರೆ ವಿಷಯಗಳನ್ನು ಓದಿ',
    },
    subjects_6: {
      title: 'ಮಣಭಾರದ ಚೀಲ',
      description: '6 ಬೇರೆ ಬೇರೆ ವಿಷಯಗಳನ್ನು ಓದಿ',
    },
    subjects_8: {
      title: 'ಅಷ್ಟಾವಧಾನಿ',
      description: '8 ಬೇರೆ ಬೇರೆ ವಿಷಯಗಳನ್ನು ಓದಿ',
    },
    subjects_10: {
      title: 'ಸರ್ವತೋಮುಖ ವಿದ್ವಾಂಸ',
      description: '10 ಬೇರೆ ಬೇರೆ ವಿಷಯಗಳನ್ನು ಓದಿ',
    },
    subjects_12: {
      title: 'ಎಲ್ಲದರಲ್ಲೂ ಕುತೂಹಲ',
      description: '12 ಬೇರೆ ಬೇರೆ ವಿಷಯಗಳನ್ನು ಓದಿ',
    },
    power_hour: {
      title: 'ಪವರ್ ಅವರ್',
      description: '1 ಗಂಟೆಯ ಒಂದೇ ಸೆಷನ್ ಪೂರ್ಣಗೊಳಿಸಿ',
    },
    deep_work: {
      title: 'ಆಳವಾದ ಕೆಲಸ',
      description: '2 ಗಂಟೆಯ ಒಂದೇ ಸೆಷನ್ ಪೂರ್ಣಗೊಳಿಸಿ',
    },
    marathoner: {
      title: 'ಮ್ಯಾರಥಾನ್ ಪಟು',
      description: '3 ಗಂಟೆಯ ಒಂದೇ ಸೆಷನ್ ಪೂರ್ಣಗೊಳಿಸಿ',
    },
    ultra_focus: {
      title: 'ಅಧಿಸೂಚನೆಯೇ? ಯಾವುದು?',
      description: '4 ಗಂಟೆಯ ಒಂದೇ ಸೆಷನ್ ಪೂರ್ಣಗೊಳಿಸಿ',
    },
    iron_focus: {
      title: 'ಉಕ್ಕಿನ ಫೋಕಸ್',
      description: '5 ಗಂಟೆಯ ಒಂದೇ ಸೆಷನ್ ಪೂರ್ಣಗೊಳಿಸಿ',
    },
    hyper_focus: {
      title: 'ಅರ್ಧ ಪಾಳಿ',
      description: 'ಒಂದೇ ದಿನದಲ್ಲಿ 4 ಗಂಟೆ ಓದಿ',
    },
    big_day_6: {
      title: 'ಭರ್ಜರಿ ದಿನ',
      description: 'ಒಂದೇ ದಿನದಲ್ಲಿ 6 ಗಂಟೆ ಓದಿ',
    },
    big_day_8: {
      title: 'ಪೂರ್ತಿ ಪಾಳಿ',
      description: 'ಒಂದೇ ದಿನದಲ್ಲಿ 8 ಗಂಟೆ ಓದಿ',
    },
    big_day_10: {
      title: 'ಓವರ್\u200cಟೈಮ್',
      description: 'ಒಂದೇ ದಿನದಲ್ಲಿ 10 ಗಂಟೆ ಓದಿ',
    },
    days_10: {
      title: 'ಪರಿಚಿತ ಮುಖ',
      description: '10 ಬೇರೆ ಬೇರೆ ದಿನಗಳಲ್ಲಿ ಓದಿ',
    },
    days_25: {
      title: 'ಕಾಯಂ ಸದಸ್ಯ',
      description: '25 ಬೇರೆ ಬೇರೆ ದಿನಗಳಲ್ಲಿ ಓದಿ',
    },
    days_50: {
      title: 'ಐವತ್ತು ಒಳ್ಳೆಯ ದಿನಗಳು',
      description: '50 ಬೇರೆ ಬೇರೆ ದಿನಗಳಲ್ಲಿ ಓದಿ',
    },
    days_100: {
      title: 'ಗೌರವ ಪಟ್ಟಿ',
      description: '100 ಬೇರೆ ಬೇರೆ ದಿನಗಳಲ್ಲಿ ಓದಿ',
    },
    days_200: {
      title: 'ರಜೆಗಿಂತ ಹಾಜರಿ ಹೆಚ್ಚು',
      description: '200 ಬೇರೆ ಬೇರೆ ದಿನಗಳಲ್ಲಿ ಓದಿ',
    },
    days_365: {
      title: 'ವರ್ಷದಷ್ಟು ದಿನಗಳು',
      description: '365 ಬೇರೆ ಬೇರೆ ದಿನಗಳಲ್ಲಿ ಓದಿ',
    },
    weekend_conqueror: {
      title: 'ಸಾರ್ಥಕ ವಾರಾಂತ್ಯ',
      description: 'ಒಂದು ವಾರಾಂತ್ಯದಲ್ಲಿ ಒಟ್ಟು 3 ಗಂಟೆ ಓದಿ',
    },
    weekend_10: {
      title: 'ಬೇಗ ಬಂದ ಸೋಮವಾರ',
      description: 'ಒಂದು ವಾರಾಂತ್ಯದಲ್ಲಿ ಒಟ್ಟು 10 ಗಂಟೆ ಓದಿ',
    },
    weekend_25: {
      title: 'ಎರಡು ದಿನ, ಒಂದೇ ಮೇಜು',
      description: 'ಒಂದು ವಾರಾಂತ್ಯದಲ್ಲಿ ಒಟ್ಟು 25 ಗಂಟೆ ಓದಿ',
    },
    subject_specialist: {
      title: 'ಅಡಿಪಾಯ ಭದ್ರ',
      description: 'ಒಂದೇ ವಿಷಯಕ್ಕೆ 10 ಗಂಟೆ ಕೊಡಿ',
    },
    subject_expert: {
      title: 'ಏನು ಬೇಕಾದರೂ ಕೇಳಿ',
      description: 'ಒಂದೇ ವಿಷಯಕ್ಕೆ 25 ಗಂಟೆ ಕೊಡಿ',
    },
    subject_authority: {
      title: 'ಪಠ್ಯವನ್ನೇ ಬರೆಯಬಲ್ಲಿರಿ',
      description: 'ಒಂದೇ ವಿಷಯಕ್ಕೆ 50 ಗಂಟೆ ಕೊಡಿ',
    },
    early_bird: {
      title: 'ಬೆಳಗಿನ ಹಕ್ಕಿ',
      description: 'ಬೆಳಿಗ್ಗೆ 8:00 ಕ್ಕೆ ಮೊದಲು ಸೆಷನ್ ಆರಂಭಿಸಿ',
    },
    early_bird_10: {
      title: 'ಅಲಾರಂಗಿಂತ ಮುಂಚೆ',
      description: 'ಬೆಳಿಗ್ಗೆ 8:00 ಕ್ಕೆ ಮೊದಲು 10 ಸೆಷನ್ ಆರಂಭಿಸಿ',
    },
    early_bird_50: {
      title: 'ಸೂರ್ಯನಿಗೇ ಸುಪ್ರಭಾತ',
      description: 'ಬೆಳಿಗ್ಗೆ 8:00 ಕ್ಕೆ ಮೊದಲು 50 ಸೆಷನ್ ಆರಂಭಿಸಿ',
    },
    night_owl: {
      title: 'ರಾತ್ರಿ ಗೂಬೆ',
      description: 'ರಾತ್ರಿ 9:00 ರ ನಂತರ ಸೆಷನ್ ಆರಂಭಿಸಿ',
    },
    night_owl_10: {
      title: 'ಬೆಳದಿಂಗಳ ಓದು',
      description: 'ರಾತ್ರಿ 9:00 ರ ನಂತರ 10 ಸೆಷನ್ ಆರಂಭಿಸಿ',
    },
    night_owl_50: {
      title: 'ಚಂದಿರನಿಗೂ ಪರಿಚಿತ',
      description: 'ರಾತ್ರಿ 9:00 ರ ನಂತರ 50 ಸೆಷನ್ ಆರಂಭಿಸಿ',
    },
    busy_3: {
      title: 'ಮೂರು ಹೊತ್ತಿನ ಓದು',
      description: 'ಒಂದೇ ದಿನದಲ್ಲಿ 3 ಸೆಷನ್ ಪೂರ್ಣಗೊಳಿಸಿ',
    },
    busy_5: {
      title: 'ಐದಂಕದ ನಾಟಕ',
      description: 'ಒಂದೇ ದಿನದಲ್ಲಿ 5 ಸೆಷನ್ ಪೂರ್ಣಗೊಳಿಸಿ',
    },
    busy_8: {
      title: 'ಒನ್ಸ್ ಮೋರ್! ಒನ್ಸ್ ಮೋರ್!',
      description: 'ಒಂದೇ ದಿನದಲ್ಲಿ 8 ಸೆಷನ್ ಪೂರ್ಣಗೊಳಿಸಿ',
    },
    perfect_1: {
      title: 'ಕ್ಲೀನ್ ಸ್ವೀಪ್',
      description: 'ಒಂದು ವಾರದಲ್ಲಿ ಓದಿದ ಪ್ರತಿ ದಿನವೂ ಗುರಿ ತಲುಪಿ',
    },
    perfect_4: {
      title: 'ಅಪ್ಪಟ ತಿಂಗಳು',
      description: '4 ಪರಿಪೂರ್ಣ ವಾರಗಳನ್ನು ಪಡೆಯಿರಿ',
    },
    perfect_12: {
      title: 'ದೋಷರಹಿತ ತ್ರೈಮಾಸಿಕ',
      description: '12 ಪರಿಪೂರ್ಣ ವಾರಗಳನ್ನು ಪಡೆಯಿರಿ',
    },
    months_3: {
      title: 'ಬೇರೂರಿದ್ದಾಯಿತು',
      description: '3 ಬೇರೆ ಬೇರೆ ತಿಂಗಳುಗಳಲ್ಲಿ ಓದಿ',
    },
    months_6: {
      title: 'ಅರ್ಧ ವರ್ಷದ ಪಯಣ',
      description: '6 ಬೇರೆ ಬೇರೆ ತಿಂಗಳುಗಳಲ್ಲಿ ಓದಿ',
    },
    months_12: {
      title: 'ಹನ್ನೆರಡೂ ಪುಟಗಳು',
      description: '12 ಬೇರೆ ಬೇರೆ ತಿಂಗಳುಗಳಲ್ಲಿ ಓದಿ',
    },
    welcome: {
      title: 'ಸುಸ್ವಾಗತ',
      description: 'Marlevo ಅನ್ನು ಮೊದಲ ಬಾರಿ ತೆರೆಯಿರಿ',
    },
    midday_focus: {
      title: 'ಮಧ್ಯಾಹ್ನದ ಮೊಮೆಂಟಮ್',
      description: 'ಮಧ್ಯಾಹ್ನ 12:00 ರಿಂದ 2:00 ರ ನಡುವೆ ಯಾವಾಗಲಾದರೂ ಓದಿ',
    },
    weekend_warrior: {
      title: 'ವಾರಾಂತ್ಯದ ಯೋಧ',
      description: 'ಒಂದೇ ವಾರಾಂತ್ಯದ ಎರಡೂ ದಿನ ಓದಿ',
    },
  },
} as const;

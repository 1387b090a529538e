export const focus = {
  paused: 'ವಿರಾಮದಲ್ಲಿದೆ',
  goalProgress: '{{duration}} / {{hours}}ಗಂ',
  goalRestDay: '{{duration}} · ವಿಶ್ರಾಂತಿ ದಿನ',
  showQuotes: 'ಉಲ್ಲೇಖಗಳನ್ನು ತೋರಿಸಿ',
  quotes: 'ಉಲ್ಲೇಖಗಳು',
  pauseSession: 'ಸೆಷನ್ ವಿರಾಮಗೊಳಿಸಿ',
  resumeSession: 'ಸೆಷನ್ ಮುಂದುವರಿಸಿ',
  clockStyle: 'ಗಡಿಯಾರ ಶೈಲಿ',
  quoted: '"{{quote}}"',
  clockStyles: {
    flip: 'ಫ್ಲಿಪ್',
    odometer: 'ಓಡೋಮೀಟರ್',
    minimal: 'ಮಿನಿಮಲ್',
    editorial: 'ಎಡಿಟೋರಿಯಲ್',
    outline: 'ಔಟ್\u200cಲೈನ್',
    bauhaus: 'ಬೌಹಾಸ್',
    aurora: 'ಅರೋರಾ',
    levels: 'ಲೆವೆಲ್ಸ್',
    analog: 'ಅನಲಾಗ್',
    dial: 'ಡಯಲ್',
    orbit: 'ಆರ್ಬಿಟ್',
    bloom: 'ಬ್ಲೂಮ್',
    binary: 'ಬೈನರಿ',
    matrix: 'ಮ್ಯಾಟ್ರಿಕ್ಸ್',
    retro: 'ರೆಟ್ರೋ',
    terminal: 'ಟರ್ಮಿನಲ್',
    nixie: 'ನಿಕ್ಸಿ',
    neon: 'ನಿಯಾನ್',
  },
  editorialUnits: {
    hours: 'ಗಂಟೆ',
    minutes: 'ನಿಮಿಷ',
    seconds: 'ಸೆಕೆಂಡ್',
  },
  soundButton: {
    focusSound: 'ಫೋಕಸ್ ಧ್ವನಿ',
    downloading: 'ಡೌನ್\u200cಲೋಡ್ ಆಗುತ್ತಿದೆ…',
    downloadingA11y: 'ಫೋಕಸ್ ಧ್ವನಿ ಡೌನ್\u200cಲೋಡ್ ಆಗುತ್ತಿದೆ. ಧ್ವನಿಗಳ ಪಟ್ಟಿ ತೆರೆಯುತ್ತದೆ',
    chooseA11y: 'ಸೆಷನ್ ವೇಳೆ ಕೇಳಲು ಫೋಕಸ್ ಧ್ವನಿ ಆರಿಸಿ',
    playA11y: '{{sound}} ಪ್ಲೇ ಮಾಡಿ',
    pauseA11y: '{{sound}} ವಿರಾಮಗೊಳಿಸಿ',
    changeA11y: 'ಫೋಕಸ್ ಧ್ವನಿ ಬದಲಿಸಿ',
  },
  sheet: {
    title: 'ಫೋಕಸ್ ಧ್ವನಿಗಳು',
    subtitle: 'ಸೆಷನ್ ನಡೆಯುವಾಗ ಕೇಳಿಬರುವ ಶಾಂತ ಧ್ವನಿ',
    downloading: 'ಡೌನ್\u200cಲೋಡ್ ಆಗುತ್ತಿದೆ… {{percent}}%',
    downloadFailed: 'ಡೌನ್\u200cಲೋಡ್ ಆಗಲಿಲ್ಲ. ಸಂಪರ್ಕ ಪರಿಶೀಲಿಸಿ, ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಲು ಟ್ಯಾಪ್ ಮಾಡಿ.',
    withSize: '{{description}} · {{size}}',
    megabytes: '{{value}} MB',
    stop: 'ಧ್ವನಿ ನಿಲ್ಲಿಸಿ',
    stopSubtitle: 'ಧ್ವನಿ ನಿಲ್ಲಿಸಿ, ನಿಮ್ಮ ಆಯ್ಕೆ ತೆರವುಗೊಳಿಸಿ',
  },
  soundGroups: {
    rainWater: 'ಮಳೆ ಮತ್ತು ನೀರು',
    forest: 'ಕಾಡು',
    indoors: 'ಒಳಾಂಗಣ',
    meditative: 'ಧ್ಯಾನ',
    noise: 'ನಾಯ್ಸ್ ಮತ್ತು ಫ್ರೀಕ್ವೆನ್ಸಿ',
  },
  sounds: {
    rain: {
      name: 'ಮಳೆ',
      description: 'ಉದ್ಯಾನದಲ್ಲಿ ತುಂತುರು ಮಳೆ',
    },
    stream: {
      name: 'ಹರಿಯುವ ತೊರೆ',
      description: 'ಕಲ್ಲುಗಳ ಮೇಲೆ ಜುಳುಜುಳು ಹರಿಯುವ ನೀರು',
    },
    ocean: {
      name: 'ಸಮುದ್ರದ ಅಲೆಗಳು',
      description: 'ಶಾಂತ ತೀರದಲ್ಲಿ ನಿಧಾನ ಅಲೆಗಳು',
    },
    rain_window: {
      name: 'ಕಿಟಕಿಯ ಮೇಲೆ ಮಳೆ',
      description: 'ಪಕ್ಕದ ಗಾಜಿನ ಮೇಲೆ ಒಂದೇ ಸಮನೆ ಬೀಳುವ ಮಳೆ',
    },
    thunderstorm: {
      name: 'ದೂರದ ಗುಡುಗು',
      description: 'ಜೋರು ಮಳೆ, ದೂರದಲ್ಲಿ ಗುಡುಗು',
    },
    forest: {
      name: 'ಕಾಡಿನ ಹಕ್ಕಿಗಳು',
      description: 'ಮರಗಳ ನಡುವೆ ಹಕ್ಕಿಗಳ ಚಿಲಿಪಿಲಿ',
    },
    forest_rain: {
      name: 'ಕಾಡಿನ ಮಳೆ',
      description: 'ರಾತ್ರಿ ಎಲೆಗಳ ಮೇಲೆ ಬೀಳುವ ಮಳೆ',
    },
    forest_creek: {
      name: 'ಕಾಡಿನ ಹಳ್ಳ',
      description: 'ಕಾಡಿನಲ್ಲೊಂದು ಪುಟ್ಟ ಹಳ್ಳ, ಒಂದಿಷ್ಟು ಹಕ್ಕಿಗಳು',
    },
    rainforest: {
      name: 'ಮಳೆಕಾಡು',
      description: 'ಹವಾಯಿಯ ಮಂಜು ಮುಸುಕಿದ ಬೆಟ್ಟದ ಕಾಡು',
    },
    night_forest: {
      name: 'ರಾತ್ರಿಯ ಕಾಡು',
      description: 'ಕತ್ತಲಲ್ಲಿ ಮರಗಳಡಿ ಜೀರುಂಡೆಗಳ ಸದ್ದು',
    },
    wind: {
      name: 'ಮರಗಳಲ್ಲಿ ಗಾಳಿ',
      description: 'ತಂಗಾಳಿಗೆ ಅಲುಗುವ ಎಲೆಗಳು',
    },
    library: {
      name: 'ಶಾಂತ ಗ್ರಂಥಾಲಯ',
      description: 'ಪುಟಗಳು, ಪೆನ್ನುಗಳು ಮತ್ತು ಮೌನ',
    },
    fireplace: {
      name: 'ಅಗ್ಗಿಷ್ಟಿಕೆ',
      description: 'ಬೆಚ್ಚನೆಯ ಬೆಂಕಿಯ ಮೆಲು ಚಟಪಟ',
    },
    cafe: {
      name: 'ಕೆಫೆ',
      description: 'ಪುಟ್ಟ ಕೆಫೆಯ ಮೆಲು ಗುಜುಗುಜು',
    },
    train: {
      name: 'ರೈಲು ಪ್ರಯಾಣ',
      description: 'ಚಲಿಸುವ ರೈಲಿನ ಒಂದೇ ಲಯದ ಸದ್ದು',
    },
    singing_bowl: {
      name: 'ಸಿಂಗಿಂಗ್ ಬೌಲ್',
      description: 'ಧ್ಯಾನಕ್ಕೆ ತಕ್ಕ ದೀರ್ಘ, ಸ್ಥಿರ ನಾದ',
    },
    brown_noise: {
      name: 'ಬ್ರೌನ್ ನಾಯ್ಸ್',
      description: 'ಆಳವಾದ, ಮೃದು ಮೊರೆತ',
    },
    pink_noise: {
      name: 'ಪಿಂಕ್ ನಾಯ್ಸ್',
      description: 'ಸೋನೆ ಮಳೆಯಂತಹ ಒಂದೇ ಸಮನೆಯ ಸದ್ದು',
    },
    white_noise: {
      name: 'ವೈಟ್ ನಾಯ್ಸ್',
      description: 'ಮಾತಿನ ಗದ್ದಲ ಮರೆಸುವ ಚುರುಕಾದ, ಸಮನಾದ ಸದ್ದು',
    },
    gamma_40hz: {
      name: '40 Hz ಗಾಮಾ',
      description: '40 Hz ಬೈನಾರಲ್ ಬೀಟ್ · ಹೆಡ್\u200cಫೋನ್ ಬಳಸಿ',
    },
    beta_14hz: {
      name: '14 Hz ಬೀಟಾ',
      description: '14 Hz ಬೈನಾರಲ್ ಬೀಟ್ · ಹೆಡ್\u200cಫೋನ್ ಬಳಸಿ',
    },
    alpha_10hz: {
      name: '10 Hz ಆಲ್ಫಾ',
      description: 'ನಿಧಾನದ 10 Hz ಬೈನಾರಲ್ ಬೀಟ್ · ಹೆಡ್\u200cಫೋನ್ ಬಳಸಿ',
    },
    isochronic_40hz: {
      name: '40 Hz ಪಲ್ಸ್',
      description: 'ಸೆಕೆಂಡಿಗೆ 40 ಬಾರಿ ಮಿಡಿಯುವ ಮೃದು 400 Hz ನಾದ · ಸ್ಪೀಕರ್\u200cನಲ್ಲೂ ಕೆಲಸ ಮಾಡುತ್ತದೆ',
    },
  },
} as const;

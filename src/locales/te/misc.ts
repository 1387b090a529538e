export const misc = {
  close: 'మూసివేయి',
  closeMenu: 'మెనూ మూసివేయి',
  goBack: 'వెనక్కి',
  removeA11y: '{{label}} తొలగించు',
  dropdownChangeA11y: '{{label}}. మార్చు',
  segments: {
    daily: 'రోజువారీ',
    weekly: 'వారానికి',
    monthly: 'నెలకు',
    advanced: 'అడ్వాన్స్డ్',
  },
  screens: {
    logSession: 'సెషన్ నమోదు',
    feedback: 'ఫీడ్\u200cబ్యాక్ పంపండి',
    sessionDetail: 'సెషన్ వివరాలు',
    widgets: 'విడ్జెట్\u200cలు',
    focusAlarm: 'ఫోకస్ అలారం',
    appBlocker: 'యాప్ బ్లాకర్',
    allSessions: 'అన్ని సెషన్\u200cలు',
    shareRecap: 'మీ ప్రగతిని షేర్ చేయండి',
    dailyGoals: 'ప్రతి రోజు లక్ష్యం',
    rearrangeSubjects: 'సబ్జెక్టుల క్రమం మార్చు',
  },
  errorBoundary: {
    title: 'ఏదో తప్పు జరిగింది',
    message: 'మీరు సేవ్ చేసిన సెషన్\u200cలు భద్రంగా ఉన్నాయి. మళ్ళీ ప్రయత్నించండి; ఇలాగే జరుగుతుంటే యాప్\u200cను రీస్టార్ట్ చేయండి.',
    tryAgain: 'మళ్ళీ ప్రయత్నించండి',
  },
  update: {
    requiredTitle: 'అప్\u200cడేట్ అవసరం',
    requiredMessage:
      'కొనసాగడానికి Marlevo కొత్త వెర్షన్ అవసరం. ఈ అప్\u200cడేట్\u200cలో ఎక్స్\u200cపోర్ట్/ఇంపోర్ట్, పలు డివైజ్\u200cలకు ఆటో సింక్, ముఖ్యమైన మెరుగుదలలు ఉన్నాయి.',
    requiredMessageVersion:
      'కొనసాగడానికి Marlevo కొత్త వెర్షన్ ({{version}}) అవసరం. ఈ అప్\u200cడేట్\u200cలో ఎక్స్\u200cపోర్ట్/ఇంపోర్ట్, పలు డివైజ్\u200cలకు ఆటో సింక్, ముఖ్యమైన మెరుగుదలలు ఉన్నాయి.',
    availableTitle: 'అప్\u200cడేట్ అందుబాటులో ఉంది',
    availableMessage:
      'Marlevo కొత్త వెర్షన్ వచ్చింది. ఇందులో ఎక్స్\u200cపోర్ట్/ఇంపోర్ట్, పలు డివైజ్\u200cలకు ఆటో సింక్, మరిన్ని మెరుగుదలలు ఉన్నాయి.',
    availableMessageVersion:
      'Marlevo కొత్త వెర్షన్ ({{version}}) వచ్చింది. ఇందులో ఎక్స్\u200cపోర్ట్/ఇంపోర్ట్, పలు డివైజ్\u200cలకు ఆటో సింక్, మరిన్ని మెరుగుదలలు ఉన్నాయి.',
    updateNow: 'ఇప్పుడే అప్\u200cడేట్',
    later: 'తర్వాత',
  },
  rating: {
    idleBody: 'మీకు మరింత మంచి అనుభవం ఇవ్వడానికి కృషి చేస్తున్నాం.\nమాకు రేటింగ్ ఇస్తే ఎంతో సంతోషిస్తాం.',
    lowTitle: 'అయ్యో!',
    lowBody: 'దయచేసి మీ ఫీడ్\u200cబ్యాక్ మాకు చెప్పండి.',
    highTitle: 'మీరంటే మాకూ ఇష్టమే!',
    highBody: 'మీ ఫీడ్\u200cబ్యాక్\u200cకు ధన్యవాదాలు.',
    starA11y_one: '{{count}} స్టార్',
    starA11y_other: '{{count}} స్టార్\u200cలు',
    bestHint: 'మాకు దక్కే బెస్ట్ ఇదే :)',
    rateOnPlay: 'Google Playలో రేట్ చేయండి',
    rate: 'రేట్ చేయండి',
  },
  sync: {
    failed: 'సింక్ విఫలమైంది. ఆటోమేటిక్\u200cగా మళ్ళీ ప్రయత్నిస్తాం.',
    signInFailed: 'Googleకి సైన్ ఇన్ కాలేదు. దయచేసి మళ్ళీ ప్రయత్నించండి.',
    signInForAutoSync: 'ఆటో-సింక్ ఆన్ చేయడానికి Googleకి సైన్ ఇన్ చేయండి.',
  },
} as const;

/**
 * Provides the Telugu copy for the first-run steps, from the welcome through groups, metrics, app
 * blocking, subjects and goal to notifications. Titles mark their highlighted words with <accent>
 * tags, which must stay paired; in the welcome title the case ending 'కు' sits directly after the
 * closing tag, so a space there would split the word. The metrics values are fixed sample text
 * such as '12 రోజులు', not placeholders, so they never reflect real user data. Telugu names the
 * whole before the part, so stepOf with step = 2 and total = 5 reads '5లో 2వ దశ', and '30లో 21'
 * means 21 out of 30. In the notification subtitle 'కి' attaches straight to {{time}}.
 */
export const onboarding = {
  goBack: 'వెనక్కి',
  stepOf: '{{total}}లో {{step}}వ దశ',
  fallbackSubject: 'చదువు',
  getStarted: 'మొదలుపెట్టండి',
  allowNotifications: 'నోటిఫికేషన్\u200cలు అనుమతించండి',
  continue: 'కొనసాగించండి',
  notNow: 'ఇప్పుడు వద్దు',
  notNowA11y: 'ఇప్పుడు వద్దు, నోటిఫికేషన్\u200cలు ఆన్ చేయవద్దు',
  welcome: {
    title: '<accent>Marlevo</accent>కు స్వాగతం',
    subtitle: 'మీకు నిజంగా నచ్చే\nఫోకస్డ్ స్టడీ అలవాటు పెంచుకోండి.',
  },
  groups: {
    title: 'కలిసి <accent>చదవండి.</accent>',
    subtitle: 'గ్రూప్\u200cలలో చేరి, వారపు లీడర్\u200cబోర్డ్\u200cలో పైకి ఎదగండి.',
    sampleGroup: 'స్టడీ బడ్డీస్',
    sceneA11y: 'ఇప్పుడు చదువుతున్న స్నేహితులను చూపే స్టడీ గ్రూప్ వారపు లీడర్\u200cబోర్డ్',
  },
  metricsStep: {
    title: '<accent>అన్నింటినీ</accent> ట్రాక్ చేయండి.',
    subtitle: 'స్ట్రీక్\u200cలు, గంటలు, సబ్జెక్టులు — అన్నీ ఆటోమేటిక్.',
  },
  metrics: {
    currentStreak: {
      label: 'ప్రస్తుత స్ట్రీక్',
      value: '12 రోజులు',
    },
    timeFocused: {
      label: 'ఫోకస్ సమయం',
      value: '1గం 40ని',
    },
    bestDay: {
      label: 'బెస్ట్ రోజు',
      value: '3గం 20ని',
    },
    momentum: {
      label: 'జోరు',
      value: '1.4x',
    },
    longestSession: {
      label: 'పొడవైన సెషన్',
      value: '2గం 15ని',
    },
    goldenHours: {
      label: 'గోల్డెన్ అవర్స్',
      value: 'బుధ 9 AM',
    },
    topSubject: {
      label: 'టాప్ సబ్జెక్ట్',
      value: 'గణితం',
    },
    focusPunchCard: {
      label: 'ఫోకస్ పంచ్ కార్డ్',
      value: 'పీక్ 9 AM',
    },
    activeDays: {
      label: 'యాక్టివ్ రోజులు',
      value: '30లో 21',
    },
    sessionDepth: {
      label: 'సెషన్ లోతు',
      value: 'మీడియన్ 45ని',
    },
    personalRecords: {
      label: 'వ్యక్తిగత రికార్డులు',
      value: 'ఇప్పటివరకు',
    },
    subjectDeepDive: {
      label: 'సబ్జెక్ట్ లోతు విశ్లేషణ',
      value: '6 సబ్జెక్టులు',
    },
    peakHour: {
      label: 'పీక్ అవర్',
      value: '2 PM',
    },
    activityCalendar: {
      label: 'యాక్టివిటీ క్యాలెండర్',
      value: '128 సెషన్\u200cలు',
    },
    weeklyProgress: {
      label: 'వారపు ప్రగతి',
      value: '12గం 30ని',
    },
    subjectEvolution: {
      label: 'సబ్జెక్ట్ పరిణామం',
      value: '+2.4గం',
    },
    goalsHit: {
      label: 'చేరిన లక్ష్యాలు',
      value: '18 సార్లు',
    },
    dailyAverage: {
      label: 'రోజువారీ సగటు',
      value: '2గం 16ని',
    },
    averageSession: {
      label: 'సగటు సెషన్',
      value: '38ని',
    },
    achievementsEarned: {
      label: 'సాధించిన విజయాలు',
      value: '104లో 34',
    },
  },
  appBlocker: {
    title: '<accent>యాప్\u200cలను</accent> బ్లాక్ చేయండి.',
    subtitle: 'మీ టైమర్ ముగిసే వరకు అవి లాక్ అయ్యే ఉంటాయి.',
    sceneA11y: 'మీ ఫోకస్ టైమర్ నడుస్తున్నప్పుడు దృష్టి మళ్లించే యాప్\u200cలు లాక్ అవుతాయి',
    focusMode: 'ఫోకస్ మోడ్',
  },
  subjects: {
    title: '<accent>ఏదైనా</accent> చదవండి.',
    subtitle: 'ఇప్పుడు కొన్ని ఎంచుకోండి, మిగతావి ఎప్పుడైనా జోడించవచ్చు.',
    addPlaceholder: 'మీ సొంతది జోడించండి',
    addA11y: 'సబ్జెక్ట్ జోడించు',
  },
  goal: {
    title: '<accent>చిన్నగా</accent> మొదలుపెట్టండి.',
    subtitle: 'రోజూ కొంచెం చదివితే నెలకు బోలెడంత అవుతుంది.',
    weekly: 'వారానికి సుమారు {{hours}}గం',
    presetEasy: 'సులభ ఆరంభం',
    presetSteady: 'నిలకడగా',
    presetFocused: 'ఫోకస్డ్',
    presetA11y: '{{label}}, రోజుకు {{goal}}',
  },
  notifications: {
    title: '<accent>రోజూ</accent> చదవండి.',
    subtitle: 'రోజుకు ఒక్కసారే, {{time}}కి. ఇంకేమీ పంపం.',
    timerTitle: '⚡ చదువుతున్నారు: {{subject}}',
    timerBody: '⏱️ స్టడీ సెషన్ జరుగుతోంది',
    pause: 'పాజ్',
    stop: 'ఆపు',
  },
} as const;

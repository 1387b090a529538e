export const focus = {
  paused: 'పాజ్ అయింది',
  goalProgress: '{{duration}} / {{hours}}గం',
  goalRestDay: '{{duration}} · విశ్రాంతి రోజు',
  showQuotes: 'కోట్స్ చూపించు',
  quotes: 'కోట్స్',
  pauseSession: 'సెషన్ పాజ్ చేయి',
  resumeSession: 'సెషన్ కొనసాగించు',
  clockStyle: 'క్లాక్ స్టైల్',
  quoted: '"{{quote}}"',
  clockStyles: {
    flip: 'ఫ్లిప్',
    odometer: 'ఓడోమీటర్',
    minimal: 'మినిమల్',
    editorial: 'ఎడిటోరియల్',
    outline: 'ఔట్\u200cలైన్',
    bauhaus: 'బౌహౌస్',
    aurora: 'అరోరా',
    levels: 'లెవెల్స్',
    analog: 'అనలాగ్',
    dial: 'డయల్',
    orbit: 'ఆర్బిట్',
    bloom: 'బ్లూమ్',
    binary: 'బైనరీ',
    matrix: 'మ్యాట్రిక్స్',
    retro: 'రెట్రో',
    terminal: 'టెర్మినల్',
    nixie: 'నిక్సీ',
    neon: 'నియాన్',
  },
  editorialUnits: {
    hours: 'గంటలు',
    minutes: 'నిమిషాలు',
    seconds: 'సెకన్లు',
  },
  soundButton: {
    focusSound: 'ఫోకస్ సౌండ్',
    downloading: 'డౌన్\u200cలోడ్ అవుతోంది…',
    downloadingA11y: 'ఫోకస్ సౌండ్ డౌన్\u200cలోడ్ అవుతోంది. సౌండ్ లిస్ట్ తెరుస్తుంది',
    chooseA11y: 'మీ సెషన్\u200cలో వినడానికి ఫోకస్ సౌండ్ ఎంచుకోండి',
    playA11y: '{{sound}} ప్లే చేయి',
    pauseA11y: '{{sound}} పాజ్ చేయి',
    changeA11y: 'ఫోకస్ సౌండ్ మార్చు',
  },
  sheet: {
    title: 'ఫోకస్ సౌండ్\u200cలు',
    subtitle: 'సెషన్ జరుగుతున్నంతసేపూ వినిపించే ప్రశాంతమైన సౌండ్',
    downloading: 'డౌన్\u200cలోడ్ అవుతోంది… {{percent}}%',
    downloadFailed: 'డౌన్\u200cలోడ్ కాలేదు. మీ కనెక్షన్ చూసుకుని, మళ్ళీ ప్రయత్నించడానికి నొక్కండి.',
    withSize: '{{description}} · {{size}}',
    megabytes: '{{value}} MB',
    stop: 'సౌండ్ ఆపు',
    stopSubtitle: 'సౌండ్ ఆపి, మీ ఎంపికను క్లియర్ చేస్తుంది',
  },
  soundGroups: {
    rainWater: 'వాన & నీరు',
    forest: 'అడవి',
    indoors: 'ఇంటి లోపల',
    meditative: 'ధ్యానం',
    noise: 'నాయిస్ & ఫ్రీక్వెన్సీలు',
  },
  sounds: {
    rain: {
      name: 'వాన',
      description: 'పార్కులో కురిసే సన్నని జల్లు',
    },
    stream: {
      name: 'ప్రవహించే వాగు',
      description: 'రాళ్ల మీదుగా గలగలా పారే వాగు',
    },
    ocean: {
      name: 'సముద్ర అలలు',
      description: 'ప్రశాంతమైన తీరాన్ని మెల్లగా తాకే అలలు',
    },
    rain_window: {
      name: 'కిటికీపై వాన',
      description: 'పక్కనే అద్దంపై ఆగకుండా పడే చినుకులు',
    },
    thunderstorm: {
      name: 'దూరపు ఉరుములు',
      description: 'జోరు వాన, ఎక్కడో దూరంగా ఉరుములు',
    },
    forest: {
      name: 'అడవి పక్షులు',
      description: 'చెట్ల మధ్య పక్షుల కిలకిలలు',
    },
    forest_rain: {
      name: 'అడవిలో వాన',
      description: 'రాత్రి వేళ ఆకులపై పడే వాన',
    },
    forest_creek: {
      name: 'అడవి సెలయేరు',
      description: 'అడవిలో చిన్న సెలయేరు, అక్కడక్కడా పక్షులు',
    },
    rainforest: {
      name: 'రెయిన్\u200cఫారెస్ట్',
      description: 'హవాయిలో పొగమంచు కమ్మిన అడవి',
    },
    night_forest: {
      name: 'రాత్రి అడవి',
      description: 'చీకటి పడ్డాక చెట్ల కింద కీచురాళ్లు',
    },
    wind: {
      name: 'చెట్లలో గాలి',
      description: 'పిల్లగాలికి కదిలే ఆకుల సవ్వడి',
    },
    library: {
      name: 'నిశ్శబ్ద లైబ్రరీ',
      description: 'పేజీల రెపరెపలు, కలాల చప్పుడు, నిశ్శబ్దం',
    },
    fireplace: {
      name: 'చలిమంట',
      description: 'మెల్లగా చిటపటలాడే వెచ్చని మంట',
    },
    cafe: {
      name: 'కేఫ్',
      description: 'చిన్న కేఫ్\u200cలో సన్నగా వినిపించే మాటలు',
    },
    train: {
      name: 'రైలు ప్రయాణం',
      description: 'సాగిపోయే రైలు లయబద్ధమైన చప్పుడు',
    },
    singing_bowl: {
      name: 'సింగింగ్ బౌల్',
      description: 'ధ్యానానికి తగిన సుదీర్ఘ, నిలకడైన నాదం',
    },
    brown_noise: {
      name: 'బ్రౌన్ నాయిస్',
      description: 'గంభీరంగా, మృదువుగా వినిపించే హోరు',
    },
    pink_noise: {
      name: 'పింక్ నాయిస్',
      description: 'చిరుజల్లులా ఒకే తీరుగా సాగే హిస్',
    },
    white_noise: {
      name: 'వైట్ నాయిస్',
      description: 'చుట్టూ మాటలను కప్పేసే పదునైన, నిలకడైన హిస్',
    },
    gamma_40hz: {
      name: '40 Hz గామా',
      description: '40 Hz బైనారల్ బీట్ · హెడ్\u200cఫోన్స్ వాడండి',
    },
    beta_14hz: {
      name: '14 Hz బీటా',
      description: '14 Hz బైనారల్ బీట్ · హెడ్\u200cఫోన్స్ వాడండి',
    },
    alpha_10hz: {
      name: '10 Hz ఆల్ఫా',
      description: 'నెమ్మదైన 10 Hz బైనారల్ బీట్ · హెడ్\u200cఫోన్స్ వాడండి',
    },
    isochronic_40hz: {
      name: '40 Hz పల్స్',
      description: 'సెకనుకు 40 సార్లు మోగే మృదువైన 400 Hz టోన్ · స్పీకర్\u200cలలోనూ పనిచేస్తుంది',
    },
  },
} as const;

export const achievements = {
  screen: {
    totalsAndNextUp: 'మీ మొత్తాలు & తర్వాతి లక్ష్యం',
    nextUp: 'తర్వాతి లక్ష్యం',
    collections: 'కలెక్షన్\u200cలు',
    levelCostFootnote: 'ప్రతి లెవెల్\u200cకు మునుపటి దానికంటే ఎక్కువ XP కావాలి.',
    xpHistory: 'XP చరిత్ర',
    historySubtitle_one: '{{count}} విజయం నుంచి {{xp}} XP',
    historySubtitle_other: '{{count}} విజయాల నుంచి {{xp}} XP',
  },
  levelCard: {
    aboutLevels: 'లెవెల్స్ గురించి',
    level: 'లెవెల్',
    xpSuffix: ' XP',
    topLevel: 'అత్యున్నత లెవెల్ చేరుకున్నారు.',
    xpToLevel: 'లెవెల్ {{level}}కు {{xp}} XP',
    medalA11y: '{{count}} {{medal}}, అన్నీ చూడండి',
    earnedOfTotal: '{{total}}లో {{earned}} సాధించారు',
    xpHistory: 'XP చరిత్ర',
  },
  levelsSheet: {
    title: 'లెవెల్స్',
    subtitle_one: '{{count}} లెవెల్ · పైకి వెళ్లే కొద్దీ ఎక్కువ XP కావాలి',
    subtitle_other: '{{count}} లెవెల్స్ · పైకి వెళ్లే కొద్దీ ఎక్కువ XP కావాలి',
    intro:
      'మీరు సాధించే ప్రతి విజయానికీ XP వస్తుంది, ఆ XP మీ లెవెల్\u200cను నిర్ణయిస్తుంది. లెవెల్స్ మీరు పూర్తిచేసిన వాటితో వస్తాయి, యాప్\u200cలో గడిపిన సమయంతో కాదు.',
    start: 'మొదలు',
    xpAmount: '{{xp}} XP',
    you: 'మీరు',
    xpRemaining: '+{{xp}}',
  },
  row: {
    earned: 'సాధించారు · +{{xp}} XP',
    notYet: 'ఇంకా లేదు · +{{xp}} XP',
    xpGain: '+{{xp}} XP',
  },
  progress: {
    of: '{{goal}}లో {{done}}',
    sessions_one: '{{goal}} సెషన్\u200cలో {{done}}',
    sessions_other: '{{goal}} సెషన్\u200cలలో {{done}}',
    days_one: '{{goal}} రోజులో {{done}}',
    days_other: '{{goal}} రోజులలో {{done}}',
    subjects_one: '{{goal}} సబ్జెక్ట్\u200cలో {{done}}',
    subjects_other: '{{goal}} సబ్జెక్టులలో {{done}}',
    weeks_one: '{{goal}} వారంలో {{done}}',
    weeks_other: '{{goal}} వారాలలో {{done}}',
    months_one: '{{goal}} నెలలో {{done}}',
    months_other: '{{goal}} నెలలలో {{done}}',
  },
  nextUp: {
    sessionsToGo_one: 'ఇంకా {{count}} సెషన్',
    sessionsToGo_other: 'ఇంకా {{count}} సెషన్\u200cలు',
    daysToGo_one: 'ఇంకా {{count}} రోజు',
    daysToGo_other: 'ఇంకా {{count}} రోజులు',
    subjectsToGo_one: 'ఇంకా {{count}} సబ్జెక్ట్',
    subjectsToGo_other: 'ఇంకా {{count}} సబ్జెక్టులు',
    minutesToGo_one: 'ఇంకా {{count}} ని',
    minutesToGo_other: 'ఇంకా {{count}} ని',
    hoursToGo_one: 'ఇంకా {{count}} గంట',
    hoursToGo_other: 'ఇంకా {{count}} గంటలు',
  },
  collectionCard: {
    a11y: '{{label}}, {{total}}లో {{earned}} సాధించారు',
    allEarned_one: 'అన్నీ {{count}} సాధించారు',
    allEarned_other: 'అన్నీ {{count}} సాధించారు',
    earnedOf: '{{total}}లో {{earned}}',
  },
  collectionSheet: {
    subtitle: '{{total}}లో {{earned}} సాధించారు · {{blurb}}',
  },
  totals: {
    sessions: 'సెషన్\u200cలు',
    hours_one: 'గంట',
    hours_other: 'గంటలు',
    minutes_one: 'నిమిషం',
    minutes_other: 'నిమిషాలు',
    currentStreak: 'ప్రస్తుత స్ట్రీక్',
    daySuffix_one: ' రోజు',
    daySuffix_other: ' రోజులు',
    activeDays: 'యాక్టివ్ రోజులు',
  },
  collections: {
    sessions: {
      label: 'సెషన్\u200cలు',
      blurb: 'పూర్తయిన సెషన్\u200cలు',
    },
    duration: {
      label: 'గంటలు',
      blurb: 'ఫోకస్ చేసిన సమయం',
    },
    streak: {
      label: 'స్ట్రీక్\u200cలు',
      blurb: 'వరుస రోజులు',
    },
    goal_met: {
      label: 'లక్ష్యాలు',
      blurb: 'చేరిన రోజువారీ లక్ష్యాలు',
    },
    subjects: {
      label: 'సబ్జెక్టులు',
      blurb: 'చదివిన సబ్జెక్టులు',
    },
    special: {
      label: 'ప్రత్యేకం',
      blurb: 'ఒక్కసారి సాధించేవి',
    },
  },
  groups: {
    gettingStarted: 'ఆరంభం',
    deepFocus: 'లోతైన ఫోకస్',
    bigDays: 'పెద్ద రోజులు',
    daysStudied: 'చదివిన రోజులు',
    weekends: 'వీకెండ్\u200cలు',
    subjectDepth: 'సబ్జెక్ట్ లోతు',
    earlyBird: 'తెల్లవారే చదువు',
    nightOwl: 'రాత్రి చదువు',
    busyDays: 'బిజీ రోజులు',
    perfectWeeks: 'పర్ఫెక్ట్ వారాలు',
    longevity: 'దీర్ఘకాలం',
    oneOffs: 'ఒక్కసారివి',
  },
  medals: {
    bronze: 'కాంస్యం',
    silver: 'వెండి',
    gold: 'బంగారం',
    legendary: 'లెజెండరీ',
  },
  medalBlurbs: {
    bronze: 'కాంస్య మెట్లు',
    silver: 'వెండి మెట్లు',
    gold: 'బంగారు మెట్లు',
    legendary: 'అత్యంత కఠినమైన మెట్లు',
  },
  levels: {
    novice: {
      title: 'కొత్త అభ్యాసి',
      meaning: 'ఇప్పుడే మొదలుపెట్టారు',
    },
    apprentice: {
      title: 'శిక్షణార్థి',
      meaning: 'ఎలా నేర్చుకోవాలో నేర్చుకుంటున్నారు',
    },
    student: {
      title: 'విద్యార్థి',
      meaning: 'పెన్సిల్ చెక్కుకుని మరీ హాజరవుతారు',
    },
    scholar: {
      title: 'అధ్యయనశీలి',
      meaning: 'ఫుట్\u200cనోట్స్ కూడా వదలకుండా చదువుతారు',
    },
    adept: {
      title: 'నేర్పరి',
      meaning: 'ప్రతి గంటకూ లెక్క తెలిసినవారు',
    },
    specialist: {
      title: 'స్పెషలిస్ట్',
      meaning: 'లోతుకు దిగి, అక్కడే నిలుస్తారు',
    },
    expert: {
      title: 'ఎక్స్\u200cపర్ట్',
      meaning: 'కఠినమైన పాఠాలనూ ఇట్టే చదివేస్తారు',
    },
    veteran: {
      title: 'అనుభవజ్ఞులు',
      meaning: 'పరీక్షల కాలంలోనూ తొణకరు',
    },
    master: {
      title: 'మాస్టర్',
      meaning: 'ఎవరూ చెప్పకుండానే చదువుకుంటారు',
    },
    grandmaster: {
      title: 'గ్రాండ్\u200cమాస్టర్',
      meaning: 'మూడు పాఠాలు ముందే ఆలోచిస్తారు',
    },
    champion: {
      title: 'ఛాంపియన్',
      meaning: 'పరీక్ష మొదలవకముందే గెలుస్తారు',
    },
    luminary: {
      title: 'మార్గదర్శి',
      meaning: 'లైబ్రరీ మొత్తానికీ వెలుగు మీరే',
    },
    virtuoso: {
      title: 'ప్రతిభాశాలి',
      meaning: 'ప్రతి సబ్జెక్ట్ మీకు కొట్టిన పిండి',
    },
    sage: {
      title: 'జ్ఞాని',
      meaning: 'ప్రశ్నకు మరింత మంచి ప్రశ్నతో బదులిస్తారు',
    },
    paragon: {
      title: 'ఆదర్శమూర్తి',
      meaning: 'అందరూ అడిగి తీసుకునేది మీ నోట్స్',
    },
    titan: {
      title: 'టైటాన్',
      meaning: 'టిఫిన్\u200cకు ముందే పుస్తకాలు ఔపోసన పడతారు',
    },
    legend: {
      title: 'లెజెండ్',
      meaning: 'ప్రతి స్టడీ హాల్\u200cలో మీ గురించే గుసగుసలు',
    },
    myth: {
      title: 'అద్భుతం',
      meaning: 'పరీక్షలంటే మీకు పండగని చెప్పుకుంటారు',
    },
    immortal: {
      title: 'చిరంజీవి',
      meaning: 'ఎన్ని సిలబస్\u200cలు మారినా నిలిచే ఉన్నారు',
    },
    transcendent: {
      title: 'అపరిమితం',
      meaning: 'నిరూపించాల్సింది లేదు, నేర్చుకోవాల్సింది ఎంతో',
    },
  },
  items: {
    sessions_1: {
      title: 'మొదటి అడుగు',
      description: 'మీ మొదటి స్టడీ సెషన్ పూర్తి చేయండి',
    },
    sessions_3: {
      title: 'హ్యాట్రిక్',
      description: '3 స్టడీ సెషన్\u200cలు పూర్తి చేయండి',
    },
    sessions_5: {
      title: 'హై ఫైవ్',
      description: '5 స్టడీ సెషన్\u200cలు పూర్తి చేయండి',
    },
    sessions_10: {
      title: 'రెండంకెల స్కోరు',
      description: '10 స్టడీ సెషన్\u200cలు పూర్తి చేయండి',
    },
    sessions_15: {
      title: 'గాడిలో పడ్డారు',
      description: '15 స్టడీ సెషన్\u200cలు పూర్తి చేయండి',
    },
    sessions_25: {
      title: 'అలవాటైపోయింది',
      description: '25 స్టడీ సెషన్\u200cలు పూర్తి చేయండి',
    },
    sessions_50: {
      title: 'యాభై శుభారంభాలు',
      description: '50 స్టడీ సెషన్\u200cలు పూర్తి చేయండి',
    },
    sessions_100: {
      title: 'శతక వీరులు',
      description: '100 స్టడీ సెషన్\u200cలు పూర్తి చేయండి',
    },
    sessions_250: {
      title: 'కుర్చీతో వీడని బంధం',
      description: '250 స్టడీ సెషన్\u200cలు పూర్తి చేయండి',
    },
    sessions_500: {
      title: 'ఆగని ఆరంభాలు',
      description: '500 స్టడీ సెషన్\u200cలు పూర్తి చేయండి',
    },
    sessions_750: {
      title: 'బల్లకు మీపై బెంగ',
      description: '750 స్టడీ సెషన్\u200cలు పూర్తి చేయండి',
    },
    sessions_1000: {
      title: 'వెయ్యి శ్రీకారాలు',
      description: '1,000 స్టడీ సెషన్\u200cలు పూర్తి చేయండి',
    },
    duration_1: {
      title: 'తొలి గంట',
      description: 'మొత్తం 1 గంట చదవండి',
    },
    duration_2: {
      title: 'డబుల్ ధమాకా',
      description: 'మొత్తం 2 గంటలు చదవండి',
    },
    duration_5: {
      title: 'కుర్చీ వేడెక్కింది',
      description: 'మొత్తం 5 గంటలు చదవండి',
    },
    duration_10: {
      title: 'ఖాతాలో పది',
      description: 'మొత్తం 10 గంటలు చదవండి',
    },
    duration_15: {
      title: 'కుదురుకున్నారు',
      description: 'మొత్తం 15 గంటలు చదవండి',
    },
    duration_25: {
      title: '25 గంటల అనుభవజ్ఞులు',
      description: 'మొత్తం 25 గంటలు చదవండి',
    },
    duration_50: {
      title: 'రెండు రోజుల లోతు',
      description: 'మొత్తం 50 గంటలు చదవండి',
    },
    duration_75: {
      title: 'మూడు రోజుల సారం',
      description: 'మొత్తం 75 గంటలు చదవండి',
    },
    duration_100: {
      title: 'మూడంకెల మైలురాయి',
      description: 'మొత్తం 100 గంటలు చదవండి',
    },
    duration_150: {
      title: 'ఆరు రోజుల వారం',
      description: 'మొత్తం 150 గంటలు చదవండి',
    },
    duration_250: {
      title: 'పది రోజుల పాండిత్యం',
      description: 'మొత్తం 250 గంటలు చదవండి',
    },
    duration_350: {
      title: 'పక్షం రోజుల ఫోకస్',
      description: 'మొత్తం 350 గంటలు చదవండి',
    },
    duration_500: {
      title: '500 గంటల జ్ఞాని',
      description: 'మొత్తం 500 గంటలు చదవండి',
    },
    duration_750: {
      title: 'నెలకు సరిపడా గంటలు',
      description: 'మొత్తం 750 గంటలు చదవండి',
    },
    duration_1000: {
      title: 'నాలుగంకెల మేధస్సు',
      description: 'మొత్తం 1,000 గంటలు చదవండి',
    },
    duration_1500: {
      title: '1,500 గంటల అద్భుతం',
      description: 'మొత్తం 1,500 గంటలు చదవండి',
    },
    streak_2: {
      title: 'మళ్ళీ వచ్చేశారు',
      description: 'వరుసగా 2 రోజులు చదవండి',
    },
    streak_3: {
      title: 'ముచ్చటగా మూడు',
      description: 'వరుసగా 3 రోజులు చదవండి',
    },
    streak_5: {
      title: 'బడి వారం',
      description: 'వరుసగా 5 రోజులు చదవండి',
    },
    streak_7: {
      title: 'ఏడుకు ఏడు',
      description: 'వరుసగా 7 రోజులు చదవండి',
    },
    streak_10: {
      title: 'వరుసగా పది',
      description: 'వరుసగా 10 రోజులు చదవండి',
    },
    streak_14: {
      title: 'రెండు వారాల జోరు',
      description: 'వరుసగా 14 రోజులు చదవండి',
    },
    streak_21: {
      title: 'డుమ్మా అన్నదే లేదు',
      description: 'వరుసగా 21 రోజులు చదవండి',
    },
    streak_30: {
      title: 'నిండిన క్యాలెండర్ పేజీ',
      description: 'వరుసగా 30 రోజులు చదవండి',
    },
    streak_40: {
      title: 'నలభై రోజుల బలం',
      description: 'వరుసగా 40 రోజులు చదవండి',
    },
    streak_60: {
      title: 'స్ట్రీక్\u200cకు షష్టిపూర్తి',
      description: 'వరుసగా 60 రోజులు చదవండి',
    },
    streak_75: {
      title: 'ముప్పావు శతకం',
      description: 'వరుసగా 75 రోజులు చదవండి',
    },
    streak_90: {
      title: 'సీజన్ టికెట్',
      description: 'వరుసగా 90 రోజులు చదవండి',
    },
    streak_100: {
      title: 'శతదినోత్సవం',
      description: 'వరుసగా 100 రోజులు చదవండి',
    },
    streak_150: {
      title: 'అలుపెరగని పట్టుదల',
      description: 'వరుసగా 150 రోజులు చదవండి',
    },
    streak_200: {
      title: 'రెండు వందల రోజులు',
      description: 'వరుసగా 200 రోజులు చదవండి',
    },
    streak_300: {
      title: 'గమ్యం కనుచూపు మేరలో',
      description: 'వరుసగా 300 రోజులు చదవండి',
    },
    streak_365: {
      title: 'సూర్యుడి చుట్టూ ప్రదక్షిణ',
      description: 'వరుసగా 365 రోజులు చదవండి',
    },
    goal_1: {
      title: 'గురి కుదిరింది',
      description: 'మీ రోజువారీ స్టడీ లక్ష్యాన్ని చేరుకోండి',
    },
    goal_3: {
      title: 'గాలివాటం కాదు',
      description: 'మీ రోజువారీ లక్ష్యాన్ని 3 సార్లు చేరుకోండి',
    },
    goal_5: {
      title: 'గుప్పెడు విజయాలు',
      description: 'మీ రోజువారీ లక్ష్యాన్ని 5 సార్లు చేరుకోండి',
    },
    goal_10: {
      title: 'పదికి పది',
      description: 'మీ రోజువారీ లక్ష్యాన్ని 10 సార్లు చేరుకోండి',
    },
    goal_15: {
      title: 'లక్ష్య సాధకులు',
      description: 'మీ రోజువారీ లక్ష్యాన్ని 15 సార్లు చేరుకోండి',
    },
    goal_20: {
      title: 'మాట మీద నిలబడ్డారు',
      description: 'మీ రోజువారీ లక్ష్యాన్ని 20 సార్లు చేరుకోండి',
    },
    goal_30: {
      title: 'నమ్మకానికి మారుపేరు',
      description: 'మీ రోజువారీ లక్ష్యాన్ని 30 సార్లు చేరుకోండి',
    },
    goal_50: {
      title: 'చెదరని గురి',
      description: 'మీ రోజువారీ లక్ష్యాన్ని 50 సార్లు చేరుకోండి',
    },
    goal_75: {
      title: 'గడియారంలా ఠంచనుగా',
      description: 'మీ రోజువారీ లక్ష్యాన్ని 75 సార్లు చేరుకోండి',
    },
    goal_100: {
      title: 'గురి తప్పని వంద బాణాలు',
      description: 'మీ రోజువారీ లక్ష్యాన్ని 100 సార్లు చేరుకోండి',
    },
    goal_150: {
      title: 'లక్ష్య ఛాంపియన్',
      description: 'మీ రోజువారీ లక్ష్యాన్ని 150 సార్లు చేరుకోండి',
    },
    goal_200: {
      title: 'లక్ష్యాలకే హడల్',
      description: 'మీ రోజువారీ లక్ష్యాన్ని 200 సార్లు చేరుకోండి',
    },
    subjects_2: {
      title: 'సవ్యసాచి',
      description: '2 వేర్వేరు సబ్జెక్టులు చదవండి',
    },
    subjects_3: {
      title: 'త్రివేణి సంగమం',
      description: '3 వేర్వేరు సబ్జెక్టులు చదవండి',
    },
    subjects_4: {
      title: 'నాలుగు దిక్కులు',
      description: '4 వేర్వేరు సబ్జెక్టులు చదవండి',
    },
    subjects_5: {
      title: 'పంచామృతం',
      description: '5 వేర్వేరు సబ్జెక్టులు చదవండి',
    },
    subjects_6: {
      title: 'బరువైన బడి సంచి',
      description: '6 వేర్వేరు సబ్జెక్టులు చదవండి',
    },
    subjects_8: {
      title: 'అష్టావధాని',
      description: '8 వేర్వేరు సబ్జెక్టులు చదవండి',
    },
    subjects_10: {
      title: 'నడిచే గ్రంథాలయం',
      description: '10 వేర్వేరు సబ్జెక్టులు చదవండి',
    },
    subjects_12: {
      title: 'బహుముఖ ప్రజ్ఞ',
      description: '12 వేర్వేరు సబ్జెక్టులు చదవండి',
    },
    power_hour: {
      title: 'పవర్ అవర్',
      description: 'ఒకే సెషన్\u200cలో 1 గంట చదవండి',
    },
    deep_work: {
      title: 'డీప్ వర్క్',
      description: 'ఒకే సెషన్\u200cలో 2 గంటలు చదవండి',
    },
    marathoner: {
      title: 'మారథానర్',
      description: 'ఒకే సెషన్\u200cలో 3 గంటలు చదవండి',
    },
    ultra_focus: {
      title: 'నోటిఫికేషన్\u200cల ఊసే లేదు',
      description: 'ఒకే సెషన్\u200cలో 4 గంటలు చదవండి',
    },
    iron_focus: {
      title: 'ఉక్కు ఫోకస్',
      description: 'ఒకే సెషన్\u200cలో 5 గంటలు చదవండి',
    },
    hyper_focus: {
      title: 'సగం షిఫ్ట్',
      description: 'ఒకే రోజులో 4 గంటలు చదవండి',
    },
    big_day_6: {
      title: 'చదువుల పండగ',
      description: 'ఒకే రోజులో 6 గంటలు చదవండి',
    },
    big_day_8: {
      title: 'ఫుల్ షిఫ్ట్',
      description: 'ఒకే రోజులో 8 గంటలు చదవండి',
    },
    big_day_10: {
      title: 'ఓవర్\u200cటైమ్',
      description: 'ఒకే రోజులో 10 గంటలు చదవండి',
    },
    days_10: {
      title: 'తెలిసిన ముఖం',
      description: '10 వేర్వేరు రోజుల్లో చదవండి',
    },
    days_25: {
      title: 'క్రమం తప్పని హాజరు',
      description: '25 వేర్వేరు రోజుల్లో చదవండి',
    },
    days_50: {
      title: 'యాభై మంచి రోజులు',
      description: '50 వేర్వేరు రోజుల్లో చదవండి',
    },
    days_100: {
      title: 'గౌరవ జాబితాలో చోటు',
      description: '100 వేర్వేరు రోజుల్లో చదవండి',
    },
    days_200: {
      title: 'రెండు వందల రోజుల చదువు',
      description: '200 వేర్వేరు రోజుల్లో చదవండి',
    },
    days_365: {
      title: 'ఏడాదికి సరిపడా రోజులు',
      description: '365 వేర్వేరు రోజుల్లో చదవండి',
    },
    weekend_conqueror: {
      title: 'వీకెండ్ విజేత',
      description: 'ఒక వీకెండ్\u200cలో 3 గంటలు చదవండి',
    },
    weekend_10: {
      title: 'ముందే వచ్చిన సోమవారం',
      description: 'ఒక వీకెండ్\u200cలో 10 గంటలు చదవండి',
    },
    weekend_25: {
      title: 'రెండు రోజులు, ఒకే బల్ల',
      description: 'ఒక వీకెండ్\u200cలో 25 గంటలు చదవండి',
    },
    subject_specialist: {
      title: 'ఓనమాలు దాటేశారు',
      description: 'ఒకే సబ్జెక్ట్\u200cపై 10 గంటలు వెచ్చించండి',
    },
    subject_expert: {
      title: 'సబ్జెక్ట్ ఎక్స్\u200cపర్ట్',
      description: 'ఒకే సబ్జెక్ట్\u200cపై 25 గంటలు వెచ్చించండి',
    },
    subject_authority: {
      title: 'సబ్జెక్ట్ దిట్ట',
      description: 'ఒకే సబ్జెక్ట్\u200cపై 50 గంటలు వెచ్చించండి',
    },
    early_bird: {
      title: 'ఉదయపు పక్షి',
      description: 'ఉదయం 8:00 కంటే ముందు ఒక సెషన్ మొదలుపెట్టండి',
    },
    early_bird_10: {
      title: 'అలారం కంటే ముందే',
      description: 'ఉదయం 8:00 కంటే ముందు 10 సెషన్\u200cలు మొదలుపెట్టండి',
    },
    early_bird_50: {
      title: 'సూర్యోదయ అధ్యయనశీలి',
      description: 'ఉదయం 8:00 కంటే ముందు 50 సెషన్\u200cలు మొదలుపెట్టండి',
    },
    night_owl: {
      title: 'రాత్రి గుడ్లగూబ',
      description: 'రాత్రి 9:00 తర్వాత ఒక సెషన్ మొదలుపెట్టండి',
    },
    night_owl_10: {
      title: 'వెన్నెల చదువు',
      description: 'రాత్రి 9:00 తర్వాత 10 సెషన్\u200cలు మొదలుపెట్టండి',
    },
    night_owl_50: {
      title: 'చందమామ నేస్తం',
      description: 'రాత్రి 9:00 తర్వాత 50 సెషన్\u200cలు మొదలుపెట్టండి',
    },
    busy_3: {
      title: 'మూడు పూటల చదువు',
      description: 'ఒకే రోజులో 3 సెషన్\u200cలు పూర్తి చేయండి',
    },
    busy_5: {
      title: 'ఐదంకాల నాటకం',
      description: 'ఒకే రోజులో 5 సెషన్\u200cలు పూర్తి చేయండి',
    },
    busy_8: {
      title: 'వన్స్ మోర్, వన్స్ మోర్',
      description: 'ఒకే రోజులో 8 సెషన్\u200cలు పూర్తి చేయండి',
    },
    perfect_1: {
      title: 'క్లీన్ స్వీప్',
      description: 'ఒక వారంలో చదివిన ప్రతి రోజూ మీ లక్ష్యాన్ని చేరుకోండి',
    },
    perfect_4: {
      title: 'మచ్చలేని నెల',
      description: '4 పర్ఫెక్ట్ వారాలు సాధించండి',
    },
    perfect_12: {
      title: 'తిరుగులేని సీజన్',
      description: '12 పర్ఫెక్ట్ వారాలు సాధించండి',
    },
    months_3: {
      title: 'పాతుకుపోయారు',
      description: '3 వేర్వేరు నెలల్లో చదవండి',
    },
    months_6: {
      title: 'అర్ధ సంవత్సర ప్రయాణం',
      description: '6 వేర్వేరు నెలల్లో చదవండి',
    },
    months_12: {
      title: 'పన్నెండు పేజీలూ పూర్తి',
      description: '12 వేర్వేరు నెలల్లో చదవండి',
    },
    welcome: {
      title: 'సుస్వాగతం',
      description: 'మొదటిసారి Marlevoను తెరవండి',
    },
    midday_focus: {
      title: 'మెదడుకు మేత',
      description: 'మధ్యాహ్నం 12:00 నుంచి 2:00 మధ్య ఎప్పుడైనా చదవండి',
    },
    weekend_warrior: {
      title: 'వీకెండ్ యోధులు',
      description: 'ఒక వీకెండ్\u200cలో రెండు రోజులూ చదవండి',
    },
  },
} as const;

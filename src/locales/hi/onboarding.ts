/**
 * Hindi wording for the first-run flow, from welcome to reminder. Hindi word order moves the
 * stressed word, so the accent tags sit at the start of some titles and at the end of others; keep
 * each pair closed around the words to highlight. Totals also come before parts, as in "30 में से
 * 21" for 21 out of 30, which is why these sample values are whole strings rather than numbers
 * joined in code. They are illustrations and don't reflect the user's data. At run time, hours 7
 * gives "about 7 hours a week", and the reminder subtitle takes a ready-formatted time.
 */
export const onboarding = {
  goBack: 'वापस जाएं',
  stepOf: 'स्टेप {{step}} / {{total}}',
  fallbackSubject: 'पढ़ाई',
  getStarted: 'शुरू करें',
  allowNotifications: 'सूचनाओं की अनुमति दें',
  continue: 'आगे बढ़ें',
  notNow: 'अभी नहीं',
  notNowA11y: 'अभी नहीं, सूचनाएं चालू न करें',
  welcome: {
    title: '<accent>Marlevo</accent> में आपका स्वागत है',
    subtitle: 'मन लगाकर पढ़ने की ऐसी आदत बनाएं\nजिसमें सच में मज़ा आए।',
  },
  groups: {
    title: 'साथ में <accent>पढ़ें।</accent>',
    subtitle: 'ग्रुप जॉइन करें और वीकली लीडरबोर्ड में ऊपर चढ़ें।',
    sampleGroup: 'स्टडी बडीज़',
    sceneA11y: 'एक स्टडी ग्रुप का वीकली लीडरबोर्ड, जिसमें दोस्त अभी पढ़ रहे हैं',
  },
  metricsStep: {
    title: '<accent>सब कुछ</accent> ट्रैक करें।',
    subtitle: 'स्ट्रीक, घंटे, विषय — सब अपने-आप।',
  },
  metrics: {
    currentStreak: {
      label: 'मौजूदा स्ट्रीक',
      value: '12 दिन',
    },
    timeFocused: {
      label: 'फ़ोकस का समय',
      value: '1घं 40मि',
    },
    bestDay: {
      label: 'सबसे अच्छा दिन',
      value: '3घं 20मि',
    },
    momentum: {
      label: 'मोमेंटम',
      value: '1.4x',
    },
    longestSession: {
      label: 'सबसे लंबा सेशन',
      value: '2घं 15मि',
    },
    goldenHours: {
      label: 'गोल्डन आवर्स',
      value: 'बुध 9 AM',
    },
    topSubject: {
      label: 'टॉप विषय',
      value: 'गणित',
    },
    focusPunchCard: {
      label: 'फ़ोकस पंच कार्ड',
      value: 'पीक 9 AM',
    },
    activeDays: {
      label: 'एक्टिव दिन',
      value: '30 में से 21',
    },
    sessionDepth: {
      label: 'सेशन की गहराई',
      value: '45मि मीडियन',
    },
    personalRecords: {
      label: 'पर्सनल रिकॉर्ड',
      value: 'अब तक',
    },
    subjectDeepDive: {
      label: 'विषय की गहराई से जानकारी',
      value: '6 विषय',
    },
    peakHour: {
      label: 'पीक घंटा',
      value: '2 PM',
    },
    activityCalendar: {
      label: 'एक्टिविटी कैलेंडर',
      value: '128 सेशन',
    },
    weeklyProgress: {
      label: 'हफ़्ते की प्रगति',
      value: '12घं 30मि',
    },
    subjectEvolution: {
      label: 'विषयों का बदलाव',
      value: '+2.4घं',
    },
    goalsHit: {
      label: 'पूरे हुए लक्ष्य',
      value: '18 बार',
    },
    dailyAverage: {
      label: 'रोज़ का औसत',
      value: '2घं 16मि',
    },
    averageSession: {
      label: 'औसत सेशन',
      value: '38मि',
    },
    achievementsEarned: {
      label: 'मिली उपलब्धियाँ',
      value: '104 में से 34',
    },
  },
  appBlocker: {
    title: '<accent>ऐप्स</accent> ब्लॉक करें।',
    subtitle: 'टाइमर खत्म होने तक वे लॉक रहेंगे।',
    sceneA11y: 'फ़ोकस टाइमर चलते समय ध्यान भटकाने वाले ऐप्स लॉक हो जाते हैं',
    focusMode: 'फ़ोकस मोड',
  },
  subjects: {
    title: '<accent>कुछ भी</accent> पढ़ें।',
    subtitle: 'अभी कुछ चुन लें, बाकी जब चाहें जोड़ें।',
    addPlaceholder: 'अपना विषय जोड़ें',
    addA11y: 'विषय जोड़ें',
  },
  goal: {
    title: '<accent>छोटे</accent> से शुरू करें।',
    subtitle: 'रोज़ की थोड़ी पढ़ाई महीने में बहुत हो जाती है।',
    weekly: 'हफ़्ते में लगभग {{hours}} घंटे',
    presetEasy: 'आसान शुरुआत',
    presetSteady: 'नियमित',
    presetFocused: 'फ़ोकस्ड',
    presetA11y: '{{label}}, रोज़ {{goal}}',
  },
  notifications: {
    title: '<accent>रोज़</accent> पढ़ें।',
    subtitle: 'दिन में एक बार {{time}} पर। बस इतना ही।',
    timerTitle: '⚡ पढ़ाई जारी: {{subject}}',
    timerBody: '⏱️ पढ़ाई का सेशन चल रहा है',
    pause: 'रोकें',
    stop: 'बंद करें',
  },
} as const;

/**
 * Holds the Marathi wording for the onboarding steps, from the welcome page to the notification
 * request. The <accent> tags mark the part of a title to be emphasised, so a translation may move
 * them to other words but must keep the pair intact; in groups the tag falls on the second word,
 * in subjects on the first. The values under metrics are fixed sample texts such as "104 पैकी 34",
 * with no placeholders, so they do not follow the user's own data and their units are translated
 * by hand. Other texts are filled at run time: step=2 and total=8 make stepOf read "पायरी 2 / 8".
 */
export const onboarding = {
  goBack: 'मागे जा',
  stepOf: 'पायरी {{step}} / {{total}}',
  fallbackSubject: 'अभ्यास',
  getStarted: 'सुरू करूया',
  allowNotifications: 'नोटिफिकेशन्सना परवानगी द्या',
  continue: 'पुढे',
  notNow: 'आत्ता नको',
  notNowA11y: 'आत्ता नको, नोटिफिकेशन्स सुरू करू नका',
  welcome: {
    title: '<accent>Marlevo</accent> मध्ये स्वागत आहे',
    subtitle: 'एकाग्र अभ्यासाची अशी सवय लावा,\nजी तुम्हाला खरंच आवडेल.',
  },
  groups: {
    title: 'एकत्र <accent>अभ्यास.</accent>',
    subtitle: 'ग्रुपमध्ये सामील व्हा आणि आठवड्याच्या लीडरबोर्डवर आघाडी घ्या.',
    sampleGroup: 'स्टडी बडीज',
    sceneA11y: 'स्टडी ग्रुपचा आठवड्याचा लीडरबोर्ड आणि आता अभ्यास करत असलेले मित्र',
  },
  metricsStep: {
    title: '<accent>सगळं</accent> ट्रॅक करा.',
    subtitle: 'स्ट्रीक्स, तास, विषय — सगळं आपोआप.',
  },
  metrics: {
    currentStreak: {
      label: 'सध्याची स्ट्रीक',
      value: '12 दिवस',
    },
    timeFocused: {
      label: 'फोकस वेळ',
      value: '1ता 40मि',
    },
    bestDay: {
      label: 'सर्वोत्तम दिवस',
      value: '3ता 20मि',
    },
    momentum: {
      label: 'वेग',
      value: '1.4x',
    },
    longestSession: {
      label: 'सर्वात मोठं सेशन',
      value: '2ता 15मि',
    },
    goldenHours: {
      label: 'गोल्डन तास',
      value: 'बुध 9 AM',
    },
    topSubject: {
      label: 'टॉप विषय',
      value: 'गणित',
    },
    focusPunchCard: {
      label: 'फोकस पंच कार्ड',
      value: 'पीक 9 AM',
    },
    activeDays: {
      label: 'सक्रिय दिवस',
      value: '30 पैकी 21',
    },
    sessionDepth: {
      label: 'सेशनची खोली',
      value: '45मि मीडियन',
    },
    personalRecords: {
      label: 'वैयक्तिक रेकॉर्ड्स',
      value: 'आजपर्यंतचे',
    },
    subjectDeepDive: {
      label: 'विषयांचा सखोल आढावा',
      value: '6 विषय',
    },
    peakHour: {
      label: 'पीक तास',
      value: '2 PM',
    },
    activityCalendar: {
      label: 'ॲक्टिव्हिटी कॅलेंडर',
      value: '128 सेशन्स',
    },
    weeklyProgress: {
      label: 'आठवड्याची प्रगती',
      value: '12ता 30मि',
    },
    subjectEvolution: {
      label: 'विषयांमधला बदल',
      value: '+2.4ता',
    },
    goalsHit: {
      label: 'पूर्ण केलेली लक्ष्यं',
      value: '18 वेळा',
    },
    dailyAverage: {
      label: 'रोजची सरासरी',
      value: '2ता 16मि',
    },
    averageSession: {
      label: 'सरासरी सेशन',
      value: '38मि',
    },
    achievementsEarned: {
      label: 'मिळवलेल्या अचिव्हमेंट्स',
      value: '104 पैकी 34',
    },
  },
  appBlocker: {
    title: '<accent>ॲप्स</accent> ब्लॉक करा.',
    subtitle: 'टायमर संपेपर्यंत ती लॉक राहतात.',
    sceneA11y: 'फोकस टायमर चालू असताना व्यत्यय आणणारी ॲप्स लॉक होतात',
    focusMode: 'फोकस मोड',
  },
  subjects: {
    title: '<accent>काहीही</accent> शिका.',
    subtitle: 'आत्ता काही विषय निवडा, बाकीचे कधीही जोडा.',
    addPlaceholder: 'तुमचा स्वतःचा जोडा',
    addA11y: 'विषय जोडा',
  },
  goal: {
    title: '<accent>छोट्या</accent> पावलाने सुरू करा.',
    subtitle: 'रोज थोडं थोडं केलं की महिन्यात खूप होतं.',
    weekly: 'आठवड्याला सुमारे {{hours}}ता',
    presetEasy: 'सोपी सुरुवात',
    presetSteady: 'स्थिर',
    presetFocused: 'फोकस्ड',
    presetA11y: '{{label}}, दिवसाला {{goal}}',
  },
  notifications: {
    title: '<accent>रोज</accent> अभ्यासाला बसा.',
    subtitle: 'दिवसातून एकदा, {{time}} ला. बाकी काही नाही.',
    timerTitle: '⚡ अभ्यास: {{subject}}',
    timerBody: '⏱️ अभ्यासाचं सेशन चालू आहे',
    pause: 'थांबवा',
    stop: 'बंद करा',
  },
} as const;

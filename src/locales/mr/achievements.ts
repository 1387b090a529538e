/**
 * Holds the Marathi wording for the achievements, XP and level screens. Keys ending in _one and
 * _other are i18next-style plural pairs picked by a count, so both stay even where the texts
 * match; the progress strings print only goal and done, so the count has to be supplied as well.
 * Placeholders go by name, which lets Marathi put the total first: done=3, goal=10 reads "10 पैकी
 * 3 सेशन्स". The leading space in xpSuffix and daySuffix separates the unit from the number before
 * it. Thresholds under items are plain text, so sessions_25 says 25 in both key and description,
 * and the two must change together.
 */
export const achievements = {
  screen: {
    totalsAndNextUp: 'तुमची एकूण कामगिरी आणि पुढचं',
    nextUp: 'पुढचं',
    collections: 'कलेक्शन्स',
    levelCostFootnote: 'प्रत्येक लेव्हलसाठी आधीपेक्षा जास्त XP लागतात.',
    xpHistory: 'XP इतिहास',
    historySubtitle_one: '{{count}} अचिव्हमेंटमधून {{xp}} XP',
    historySubtitle_other: '{{count}} अचिव्हमेंट्समधून {{xp}} XP',
  },
  levelCard: {
    aboutLevels: 'लेव्हल्सबद्दल',
    level: 'लेव्हल',
    xpSuffix: ' XP',
    topLevel: 'सर्वोच्च लेव्हल गाठली.',
    xpToLevel: 'लेव्हल {{level}} साठी {{xp}} XP',
    medalA11y: '{{count}} {{medal}}, सगळे पाहा',
    earnedOfTotal: '{{total}} पैकी {{earned}} मिळवले',
    xpHistory: 'XP इतिहास',
  },
  levelsSheet: {
    title: 'लेव्हल्स',
    subtitle_one: '{{count}} लेव्हल · दर वेळी आधीपेक्षा जास्त XP',
    subtitle_other: '{{count}} लेव्हल्स · दर वेळी आधीपेक्षा जास्त XP',
    intro:
      'प्रत्येक अचिव्हमेंटमधून XP मिळतात आणि त्यांवरच तुमची लेव्हल ठरते. तुम्ही काय पूर्ण करता त्यावर लेव्हल वाढते, ॲपमध्ये किती वेळ घालवता त्यावर कधीच नाही.',
    start: 'सुरुवात',
    xpAmount: '{{xp}} XP',
    you: 'तुम्ही',
    xpRemaining: '+{{xp}}',
  },
  row: {
    earned: 'मिळवले · +{{xp}} XP',
    notYet: 'अजून नाही · +{{xp}} XP',
    xpGain: '+{{xp}} XP',
  },
  progress: {
    of: '{{goal}} पैकी {{done}}',
    sessions_one: '{{goal}} पैकी {{done}} सेशन',
    sessions_other: '{{goal}} पैकी {{done}} सेशन्स',
    days_one: '{{goal}} पैकी {{done}} दिवस',
    days_other: '{{goal}} पैकी {{done}} दिवस',
    subjects_one: '{{goal}} पैकी {{done}} विषय',
    subjects_other: '{{goal}} पैकी {{done}} विषय',
    weeks_one: '{{goal}} पैकी {{done}} आठवडा',
    weeks_other: '{{goal}} पैकी {{done}} आठवडे',
    months_one: '{{goal}} पैकी {{done}} महिना',
    months_other: '{{goal}} पैकी {{done}} महिने',
  },
  nextUp: {
    sessionsToGo_one: 'अजून {{count}} सेशन',
    sessionsToGo_other: 'अजून {{count}} सेशन्स',
    daysToGo_one: 'अजून {{count}} दिवस',
    daysToGo_other: 'अजून {{count}} दिवस',
    subjectsToGo_one: 'अजून {{count}} विषय',
    subjectsToGo_other: 'अजून {{count}} विषय',
    minutesToGo_one: 'अजून {{count}} मिनिट',
    minutesToGo_other: 'अजून {{count}} मिनिटं',
    hoursToGo_one: 'अजून {{count}} तास',
    hoursToGo_other: 'अजून {{count}} तास',
  },
  collectionCard: {
    a11y: '{{label}}, {{total}} पैकी {{earned}} मिळवले',
    allEarned_one: 'सर्व {{count}} मिळवले',
    allEarned_other: 'सर्व {{count}} मिळवले',
    earnedOf: '{{total}} पैकी {{earned}}',
  },
  collectionSheet: {
    subtitle: '{{total}} पैकी {{earned}} मिळवले · {{blurb}}',
  },
  totals: {
    sessions: 'सेशन्स',
    hours_one: 'तास',
    hours_other: 'तास',
    minutes_one: 'मिनिट',
    minutes_other: 'मिनिटं',
    currentStreak: 'सध्याची स्ट्रीक',
    daySuffix_one: ' दिवस',
    daySuffix_other: ' दिवस',
    activeDays: 'सक्रिय दिवस',
  },
  collections: {
    sessions: {
      label: 'सेशन्स',
      blurb: 'पूर्ण केलेली सेशन्स',
    },
    duration: {
      label: 'तास',
      blurb: 'फोकस वेळ',
    },
    streak: {
      label: 'स्ट्रीक्स',
      blurb: 'सलग दिवस',
    },
    goal_met: {
      label: 'लक्ष्यं',
      blurb: 'गाठलेली रोजची लक्ष्यं',
    },
    subjects: {
      label: 'विषय',
      blurb: 'अभ्यासलेले विषय',
    },
    special: {
      label: 'खास',
      blurb: 'आगळेवेगळे पराक्रम',
    },
  },
  groups: {
    gettingStarted: 'सुरुवात',
    deepFocus: 'सखोल फोकस',
    bigDays: 'मोठे दिवस',
    daysStudied: 'अभ्यास केलेले दिवस',
    weekends: 'वीकेंड',
    subjectDepth: 'विषयाची खोली',
    earlyBird: 'पहाटेचा पक्षी',
    nightOwl: 'रात्रीचं घुबड',
    busyDays: 'भरगच्च दिवस',
    perfectWeeks: 'परफेक्ट आठवडे',
    longevity: 'लांबचा पल्ला',
    oneOffs: 'खास क्षण',
  },
  medals: {
    bronze: 'ब्राँझ',
    silver: 'सिल्व्हर',
    gold: 'गोल्ड',
    legendary: 'लेजेंडरी',
  },
  medalBlurbs: {
    bronze: 'ब्राँझ पायऱ्या',
    silver: 'सिल्व्हर पायऱ्या',
    gold: 'गोल्ड पायऱ्या',
    legendary: 'सर्वात कठीण पायऱ्या',
  },
  levels: {
    novice: {
      title: 'नवशिका',
      meaning: 'नुकतीच सुरुवात',
    },
    apprentice: {
      title: 'शिकाऊ',
      meaning: 'कसं शिकायचं याचे धडे',
    },
    student: {
      title: 'विद्यार्थी',
      meaning: 'पेन्सिलला टोक करून हजर',
    },
    scholar: {
      title: 'अभ्यासू',
      meaning: 'तळटिपाही सुटत नाहीत',
    },
    adept: {
      title: 'कुशल',
      meaning: 'तासातासाचा हिशेब पक्का',
    },
    specialist: {
      title: 'स्पेशालिस्ट',
      meaning: 'थेट विषयाच्या तळाशी मुक्काम',
    },
    expert: {
      title: 'एक्सपर्ट',
      meaning: 'अवघड धडेही हातचा मळ',
    },
    veteran: {
      title: 'अनुभवी',
      meaning: 'परीक्षेच्या मोसमातही शांत',
    },
    master: {
      title: 'मास्टर',
      meaning: 'कुणी न सांगता अभ्यास सुरू',
    },
    grandmaster: {
      title: 'ग्रँडमास्टर',
      meaning: 'विचार नेहमी तीन धडे पुढे',
    },
    champion: {
      title: 'चॅम्पियन',
      meaning: 'परीक्षेआधीच विजय पक्का',
    },
    luminary: {
      title: 'दीपस्तंभ',
      meaning: 'अख्खी लायब्ररी उजळणारं तेज',
    },
    virtuoso: {
      title: 'निपुण',
      meaning: 'प्रत्येक विषय तोंडपाठ',
    },
    sage: {
      title: 'ऋषी',
      meaning: 'उत्तरादाखल अधिक चांगला प्रश्न',
    },
    paragon: {
      title: 'आदर्श',
      meaning: 'ज्यांच्या नोट्स सगळे मागतात',
    },
    titan: {
      title: 'महारथी',
      meaning: 'नाश्त्याआधी अख्ख्या पुस्तकाचा फडशा',
    },
    legend: {
      title: 'लेजेंड',
      meaning: 'अभ्यासिकांमध्ये ज्यांचे किस्से रंगतात',
    },
    myth: {
      title: 'दंतकथा',
      meaning: 'म्हणे, यांना परीक्षा आवडते',
    },
    immortal: {
      title: 'अमर',
      meaning: 'प्रत्येक अभ्यासक्रमाला पुरून उरलेले',
    },
    transcendent: {
      title: 'अलौकिक',
      meaning: 'सिद्ध करायला काहीच नाही, शिकायला सारं काही',
    },
  },
  items: {
    sessions_1: {
      title: 'पहिलं पाऊल',
      description: 'तुमचं पहिलं अभ्यासाचं सेशन पूर्ण करा',
    },
    sessions_3: {
      title: 'हॅटट्रिक',
      description: 'अभ्यासाची 3 सेशन्स पूर्ण करा',
    },
    sessions_5: {
      title: 'द्या टाळी',
      description: 'अभ्यासाची 5 सेशन्स पूर्ण करा',
    },
    sessions_10: {
      title: 'दोन अंकी मजल',
      description: 'अभ्यासाची 10 सेशन्स पूर्ण करा',
    },
    sessions_15: {
      title: 'सूर गवसला',
      description: 'अभ्यासाची 15 सेशन्स पूर्ण करा',
    },
    sessions_25: {
      title: 'सवय अंगवळणी',
      description: 'अभ्यासाची 25 सेशन्स पूर्ण करा',
    },
    sessions_50: {
      title: 'अर्धशतक',
      description: 'अभ्यासाची 50 सेशन्स पूर्ण करा',
    },
    sessions_100: {
      title: 'शतकवीर',
      description: 'अभ्यासाची 100 सेशन्स पूर्ण करा',
    },
    sessions_250: {
      title: 'टेबलाशी घट्ट नातं',
      description: 'अभ्यासाची 250 सेशन्स पूर्ण करा',
    },
    sessions_500: {
      title: 'पुन्हा नव्या दमाने',
      description: 'अभ्यासाची 500 सेशन्स पूर्ण करा',
    },
    sessions_750: {
      title: 'टेबलालाही करमत नाही',
      description: 'अभ्यासाची 750 सेशन्स पूर्ण करा',
    },
    sessions_1000: {
      title: 'हजारी क्लब',
      description: 'अभ्यासाची 1,000 सेशन्स पूर्ण करा',
    },
    duration_1: {
      title: 'पहिला तास',
      description: 'एकूण 1 तास अभ्यास करा',
    },
    duration_2: {
      title: 'जोड तास',
      description: 'एकूण 2 तास अभ्यास करा',
    },
    duration_5: {
      title: 'बैठक जमली',
      description: 'एकूण 5 तास अभ्यास करा',
    },
    duration_10: {
      title: 'दहा तासांची ठेव',
      description: 'एकूण 10 तास अभ्यास करा',
    },
    duration_15: {
      title: 'बस्तान बसलं',
      description: 'एकूण 15 तास अभ्यास करा',
    },
    duration_25: {
      title: '25 तासांचे अनुभवी',
      description: 'एकूण 25 तास अभ्यास करा',
    },
    duration_50: {
      title: 'दोन दिवसांची डुबकी',
      description: 'एकूण 50 तास अभ्यास करा',
    },
    duration_75: {
      title: 'तीन दिवसांचा अर्क',
      description: 'एकूण 75 तास अभ्यास करा',
    },
    duration_100: {
      title: 'तासांचं शतक',
      description: 'एकूण 100 तास अभ्यास करा',
    },
    duration_150: {
      title: 'सहा दिवसांचा आठवडा',
      description: 'एकूण 150 तास अभ्यास करा',
    },
    duration_250: {
      title: 'दहा दिवसांचं शहाणपण',
      description: 'एकूण 250 तास अभ्यास करा',
    },
    duration_350: {
      title: 'फोकसचा पंधरवडा',
      description: 'एकूण 350 तास अभ्यास करा',
    },
    duration_500: {
      title: 'पाचशेचा पल्ला',
      description: 'एकूण 500 तास अभ्यास करा',
    },
    duration_750: {
      title: '750 तासांचे महारथी',
      description: 'एकूण 750 तास अभ्यास करा',
    },
    duration_1000: {
      title: 'चार अंकी तपश्चर्या',
      description: 'एकूण 1,000 तास अभ्यास करा',
    },
    duration_1500: {
      title: '1,500 तासांची दंतकथा',
      description: 'एकूण 1,500 तास अभ्यास करा',
    },
    streak_2: {
      title: 'पुन्हा हजर',
      description: 'सलग 2 दिवस अभ्यास करा',
    },
    streak_3: {
      title: 'सलग तीन',
      description: 'सलग 3 दिवस अभ्यास करा',
    },
    streak_5: {
      title: 'शाळेचा आठवडा',
      description: 'सलग 5 दिवस अभ्यास करा',
    },
    streak_7: {
      title: 'सातही वार',
      description: 'सलग 7 दिवस अभ्यास करा',
    },
    streak_10: {
      title: 'गाडी सुसाट',
      description: 'सलग 10 दिवस अभ्यास करा',
    },
    streak_14: {
      title: 'आठवड्याच्या दोन फेऱ्या',
      description: 'सलग 14 दिवस अभ्यास करा',
    },
    streak_21: {
      title: 'एकही दांडी नाही',
      description: 'सलग 21 दिवस अभ्यास करा',
    },
    streak_30: {
      title: 'कॅलेंडरचं अख्खं पान',
      description: 'सलग 30 दिवस अभ्यास करा',
    },
    streak_40: {
      title: 'चाळीस दिवस नाबाद',
      description: 'सलग 40 दिवस अभ्यास करा',
    },
    streak_60: {
      title: 'दमदार साठ',
      description: 'सलग 60 दिवस अभ्यास करा',
    },
    streak_75: {
      title: 'डायमंड स्ट्रीक',
      description: 'सलग 75 दिवस अभ्यास करा',
    },
    streak_90: {
      title: 'तिमाही पास',
      description: 'सलग 90 दिवस अभ्यास करा',
    },
    streak_100: {
      title: 'शंभर दिवसांची मशाल',
      description: 'सलग 100 दिवस अभ्यास करा',
    },
    streak_150: {
      title: 'सातत्याचे राजे',
      description: 'सलग 150 दिवस अभ्यास करा',
    },
    streak_200: {
      title: 'दोनशे सूर्यास्त',
      description: 'सलग 200 दिवस अभ्यास करा',
    },
    streak_300: {
      title: 'शिखर नजरेत',
      description: 'सलग 300 दिवस अभ्यास करा',
    },
    streak_365: {
      title: 'सूर्याला प्रदक्षिणा',
      description: 'सलग 365 दिवस अभ्यास करा',
    },
    goal_1: {
      title: 'अचूक नेम',
      description: 'तुमचं रोजचं अभ्यासाचं लक्ष्य गाठा',
    },
    goal_3: {
      title: 'योगायोग नव्हे',
      description: 'रोजचं लक्ष्य 3 वेळा गाठा',
    },
    goal_5: {
      title: 'मूठभर विजय',
      description: 'रोजचं लक्ष्य 5 वेळा गाठा',
    },
    goal_10: {
      title: 'दहापैकी दहा',
      description: 'रोजचं लक्ष्य 10 वेळा गाठा',
    },
    goal_15: {
      title: 'लक्ष्यवेधी',
      description: 'रोजचं लक्ष्य 15 वेळा गाठा',
    },
    goal_20: {
      title: 'शब्दाचे पक्के',
      description: 'रोजचं लक्ष्य 20 वेळा गाठा',
    },
    goal_30: {
      title: 'भरवशाचे खेळाडू',
      description: 'रोजचं लक्ष्य 30 वेळा गाठा',
    },
    goal_50: {
      title: 'अर्जुनाची नजर',
      description: 'रोजचं लक्ष्य 50 वेळा गाठा',
    },
    goal_75: {
      title: 'घड्याळाच्या काट्यावर',
      description: 'रोजचं लक्ष्य 75 वेळा गाठा',
    },
    goal_100: {
      title: 'शंभर अचूक बाण',
      description: 'रोजचं लक्ष्य 100 वेळा गाठा',
    },
    goal_150: {
      title: 'लक्ष्याचे चॅम्पियन',
      description: 'रोजचं लक्ष्य 150 वेळा गाठा',
    },
    goal_200: {
      title: 'लक्ष्यालाही धाक',
      description: 'रोजचं लक्ष्य 200 वेळा गाठा',
    },
    subjects_2: {
      title: 'दुहेरी रूळ',
      description: '2 वेगवेगळ्या विषयांचा अभ्यास करा',
    },
    subjects_3: {
      title: 'त्रिवेणी संगम',
      description: '3 वेगवेगळ्या विषयांचा अभ्यास करा',
    },
    subjects_4: {
      title: 'चौकार',
      description: '4 वेगवेगळ्या विषयांचा अभ्यास करा',
    },
    subjects_5: {
      title: 'विषयांची मिसळ',
      description: '5 वेगवेगळ्या विषयांचा अभ्यास करा',
    },
    subjects_6: {
      title: 'जड दप्तर',
      description: '6 वेगवेगळ्या विषयांचा अभ्यास करा',
    },
    subjects_8: {
      title: 'अष्टपैलू',
      description: '8 वेगवेगळ्या विषयांचा अभ्यास करा',
    },
    subjects_10: {
      title: 'चालतीबोलती लायब्ररी',
      description: '10 वेगवेगळ्या विषयांचा अभ्यास करा',
    },
    subjects_12: {
      title: 'चौफेर कुतूहल',
      description: '12 वेगवेगळ्या विषयांचा अभ्यास करा',
    },
    power_hour: {
      title: 'पॉवर अवर',
      description: '1 तासाचं एक सलग सेशन पूर्ण करा',
    },
    deep_work: {
      title: 'डीप वर्क',
      description: '2 तासांचं एक सलग सेशन पूर्ण करा',
    },
    marathoner: {
      title: 'मॅरेथॉनपटू',
      description: '3 तासांचं एक सलग सेशन पूर्ण करा',
    },
    ultra_focus: {
      title: 'अल्ट्रा फोकस',
      description: '4 तासांचं एक सलग सेशन पूर्ण करा',
    },
    iron_focus: {
      title: 'पोलादी फोकस',
      description: '5 तासांचं एक सलग सेशन पूर्ण करा',
    },
    hyper_focus: {
      title: 'हायपर फोकस',
      description: 'एकाच दिवसात 4 तास अभ्यास करा',
    },
    big_day_6: {
      title: 'दिवस सत्कारणी',
      description: 'एकाच दिवसात 6 तास अभ्यास करा',
    },
    big_day_8: {
      title: 'पूर्ण शिफ्ट',
      description: 'एकाच दिवसात 8 तास अभ्यास करा',
    },
    big_day_10: {
      title: 'ओव्हरटाइम',
      description: 'एकाच दिवसात 10 तास अभ्यास करा',
    },
    days_10: {
      title: 'ओळखीचा चेहरा',
      description: '10 वेगवेगळ्या दिवशी अभ्यास करा',
    },
    days_25: {
      title: 'नेहमीचे भिडू',
      description: '25 वेगवेगळ्या दिवशी अभ्यास करा',
    },
    days_50: {
      title: 'पन्नास छान दिवस',
      description: '50 वेगवेगळ्या दिवशी अभ्यास करा',
    },
    days_100: {
      title: 'गुणवत्ता यादी',
      description: '100 वेगवेगळ्या दिवशी अभ्यास करा',
    },
    days_200: {
      title: 'सुट्टी कमी, हजेरी जास्त',
      description: '200 वेगवेगळ्या दिवशी अभ्यास करा',
    },
    days_365: {
      title: 'वर्षभराची हजेरी',
      description: '365 वेगवेगळ्या दिवशी अभ्यास करा',
    },
    weekend_conqueror: {
      title: 'वीकेंड सार्थकी',
      description: 'एकाच वीकेंडमध्ये 3 तास अभ्यास करा',
    },
    weekend_10: {
      title: 'सोमवार लवकर उजाडला',
      description: 'एकाच वीकेंडमध्ये 10 तास अभ्यास करा',
    },
    weekend_25: {
      title: 'दोन दिवस, एक टेबल',
      description: 'एकाच वीकेंडमध्ये 25 तास अभ्यास करा',
    },
    subject_specialist: {
      title: 'पाया पक्का',
      description: 'एकाच विषयावर 10 तास घालवा',
    },
    subject_expert: {
      title: 'काहीही विचारा',
      description: 'एकाच विषयावर 25 तास घालवा',
    },
    subject_authority: {
      title: 'आता पुस्तकच लिहा',
      description: 'एकाच विषयावर 50 तास घालवा',
    },
    early_bird: {
      title: 'पहाटेचा पक्षी',
      description: 'सकाळी 8:00 च्या आधी एक सेशन सुरू करा',
    },
    early_bird_10: {
      title: 'अलार्मच्याही आधी',
      description: 'सकाळी 8:00 च्या आधी 10 सेशन्स सुरू करा',
    },
    early_bird_50: {
      title: 'सूर्याला उठवणारे',
      description: 'सकाळी 8:00 च्या आधी 50 सेशन्स सुरू करा',
    },
    night_owl: {
      title: 'रात्रीचं घुबड',
      description: 'रात्री 9:00 नंतर एक सेशन सुरू करा',
    },
    night_owl_10: {
      title: 'चांदण्यातला अभ्यास',
      description: 'रात्री 9:00 नंतर 10 सेशन्स सुरू करा',
    },
    night_owl_50: {
      title: 'चंद्राशी दोस्ती',
      description: 'रात्री 9:00 नंतर 50 सेशन्स सुरू करा',
    },
    busy_3: {
      title: 'तिन्ही त्रिकाळ',
      description: 'एकाच दिवसात 3 सेशन्स पूर्ण करा',
    },
    busy_5: {
      title: 'पाच अंकी नाटक',
      description: 'एकाच दिवसात 5 सेशन्स पूर्ण करा',
    },
    busy_8: {
      title: 'वन्स मोअर!',
      description: 'एकाच दिवसात 8 सेशन्स पूर्ण करा',
    },
    perfect_1: {
      title: 'परफेक्ट आठवडा',
      description: 'एका आठवड्यात अभ्यास केलेल्या प्रत्येक दिवशी लक्ष्य गाठा',
    },
    perfect_4: {
      title: 'बिनचूक महिना',
      description: '4 परफेक्ट आठवडे पूर्ण करा',
    },
    perfect_12: {
      title: 'अपराजित हंगाम',
      description: '12 परफेक्ट आठवडे पूर्ण करा',
    },
    months_3: {
      title: 'मुक्काम पक्का',
      description: '3 वेगवेगळ्या महिन्यांत अभ्यास करा',
    },
    months_6: {
      title: 'सहामाही पार',
      description: '6 वेगवेगळ्या महिन्यांत अभ्यास करा',
    },
    months_12: {
      title: 'बारमाही',
      description: '12 वेगवेगळ्या महिन्यांत अभ्यास करा',
    },
    welcome: {
      title: 'सुस्वागतम्',
      description: 'पहिल्यांदा Marlevo उघडा',
    },
    midday_focus: {
      title: 'डोक्याला खुराक',
      description: 'दुपारी 12:00 ते 2:00 दरम्यान कधीही अभ्यास करा',
    },
    weekend_warrior: {
      title: 'वीकेंडचे शिलेदार',
      description: 'एकाच वीकेंडच्या दोन्ही दिवशी अभ्यास करा',
    },
  },
} as const;

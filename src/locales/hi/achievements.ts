/**
 * Hindi text for achievements, levels, medals and XP. Hindi's one form also covers zero, so
 * sentences with a count print it instead of a fixed "one". Progress strings show goal and done,
 * leaving the plural choice to a separate count. Suffixes such as " XP" start with a space because
 * they follow a number directly. In numbered item families the key repeats the threshold in the
 * description: streak_30 asks for 30 days in a row, so change both together. A perfect week,
 * defined under perfect_1, needs the goal met only on days studied; perfect_4 asks for four such
 * weeks.
 */
export const achievements = {
  screen: {
    totalsAndNextUp: 'आपका कुल और अगला लक्ष्य',
    nextUp: 'अगला',
    collections: 'कलेक्शन',
    levelCostFootnote: 'हर लेवल पिछले से ज़्यादा XP मांगता है।',
    xpHistory: 'XP हिस्ट्री',
    historySubtitle_one: '{{count}} उपलब्धि से {{xp}} XP',
    historySubtitle_other: '{{count}} उपलब्धियों से {{xp}} XP',
  },
  levelCard: {
    aboutLevels: 'लेवल के बारे में',
    level: 'लेवल',
    xpSuffix: ' XP',
    topLevel: 'सबसे ऊंचा लेवल हासिल।',
    xpToLevel: 'लेवल {{level}} के लिए {{xp}} XP',
    medalA11y: '{{count}} {{medal}}, सभी देखें',
    earnedOfTotal: '{{total}} में से {{earned}} हासिल',
    xpHistory: 'XP हिस्ट्री',
  },
  levelsSheet: {
    title: 'लेवल',
    subtitle_one: '{{count}} लेवल · हर एक पिछले से ज़्यादा XP मांगता है',
    subtitle_other: '{{count}} लेवल · हर एक पिछले से ज़्यादा XP मांगता है',
    intro:
      'हर उपलब्धि से आपको XP मिलता है, और XP से ही आपका लेवल तय होता है। लेवल आपके पूरे किए काम से बढ़ता है, ऐप में बिताए समय से कभी नहीं।',
    start: 'शुरुआत',
    xpAmount: '{{xp}} XP',
    you: 'आप',
    xpRemaining: '+{{xp}}',
  },
  row: {
    earned: 'हासिल · +{{xp}} XP',
    notYet: 'अभी नहीं · +{{xp}} XP',
    xpGain: '+{{xp}} XP',
  },
  progress: {
    of: '{{goal}} में से {{done}}',
    sessions_one: '{{goal}} में से {{done}} सेशन',
    sessions_other: '{{goal}} में से {{done}} सेशन',
    days_one: '{{goal}} में से {{done}} दिन',
    days_other: '{{goal}} में से {{done}} दिन',
    subjects_one: '{{goal}} में से {{done}} विषय',
    subjects_other: '{{goal}} में से {{done}} विषय',
    weeks_one: '{{goal}} में से {{done}} हफ़्ता',
    weeks_other: '{{goal}} में से {{done}} हफ़्ते',
    months_one: '{{goal}} में से {{done}} महीना',
    months_other: '{{goal}} में से {{done}} महीने',
  },
  nextUp: {
    sessionsToGo_one: '{{count}} सेशन और',
    sessionsToGo_other: '{{count}} सेशन और',
    daysToGo_one: '{{count}} दिन और',
    daysToGo_other: '{{count}} दिन और',
    subjectsToGo_one: '{{count}} विषय और',
    subjectsToGo_other: '{{count}} विषय और',
    minutesToGo_one: '{{count}} मिनट और',
    minutesToGo_other: '{{count}} मिनट और',
    hoursToGo_one: '{{count}} घंटा और',
    hoursToGo_other: '{{count}} घंटे और',
  },
  collectionCard: {
    a11y: '{{label}}, {{total}} में से {{earned}} हासिल',
    allEarned_one: 'सभी {{count}} हासिल',
    allEarned_other: 'सभी {{count}} हासिल',
    earnedOf: '{{total}} में से {{earned}}',
  },
  collectionSheet: {
    subtitle: '{{total}} में से {{earned}} हासिल · {{blurb}}',
  },
  totals: {
    sessions: 'सेशन',
    hours_one: 'घंटा',
    hours_other: 'घंटे',
    minutes_one: 'मिनट',
    minutes_other: 'मिनट',
    currentStreak: 'मौजूदा स्ट्रीक',
    daySuffix_one: ' दिन',
    daySuffix_other: ' दिन',
    activeDays: 'एक्टिव दिन',
  },
  collections: {
    sessions: {
      label: 'सेशन',
      blurb: 'पूरे किए सेशन',
    },
    duration: {
      label: 'घंटे',
      blurb: 'फ़ोकस का समय',
    },
    streak: {
      label: 'स्ट्रीक',
      blurb: 'लगातार दिन',
    },
    goal_met: {
      label: 'लक्ष्य',
      blurb: 'पूरे हुए रोज़ के लक्ष्य',
    },
    subjects: {
      label: 'विषय',
      blurb: 'पढ़े गए विषय',
    },
    special: {
      label: 'खास',
      blurb: 'एक बार के कारनामे',
    },
  },
  groups: {
    gettingStarted: 'शुरुआत',
    deepFocus: 'गहरा फ़ोकस',
    bigDays: 'बड़े दिन',
    daysStudied: 'पढ़ाई के दिन',
    weekends: 'वीकेंड',
    subjectDepth: 'विषय में गहराई',
    earlyBird: 'सुबह के पंछी',
    nightOwl: 'रात के उल्लू',
    busyDays: 'व्यस्त दिन',
    perfectWeeks: 'परफ़ेक्ट हफ़्ते',
    longevity: 'लंबा सफ़र',
    oneOffs: 'एक बार वाले',
  },
  medals: {
    bronze: 'ब्रॉन्ज़',
    silver: 'सिल्वर',
    gold: 'गोल्ड',
    legendary: 'लेजेंडरी',
  },
  medalBlurbs: {
    bronze: 'ब्रॉन्ज़ पायदान',
    silver: 'सिल्वर पायदान',
    gold: 'गोल्ड पायदान',
    legendary: 'सबसे कठिन पायदान',
  },
  levels: {
    novice: {
      title: 'नौसिखिया',
      meaning: 'अभी-अभी शुरुआत',
    },
    apprentice: {
      title: 'शागिर्द',
      meaning: 'सीखने का तरीका सीख रहे हैं',
    },
    student: {
      title: 'स्टूडेंट',
      meaning: 'पेंसिल छीलकर रोज़ हाज़िर',
    },
    scholar: {
      title: 'विद्वान',
      meaning: 'फ़ुटनोट भी नहीं छोड़ते',
    },
    adept: {
      title: 'माहिर',
      meaning: 'हर घंटे का हिसाब पता है',
    },
    specialist: {
      title: 'स्पेशलिस्ट',
      meaning: 'गहराई में उतरकर वहीं जमे रहते हैं',
    },
    expert: {
      title: 'एक्सपर्ट',
      meaning: 'कठिन चैप्टर भी बाएं हाथ का खेल',
    },
    veteran: {
      title: 'अनुभवी',
      meaning: 'परीक्षा के मौसम में भी अडिग',
    },
    master: {
      title: 'मास्टर',
      meaning: 'पढ़ने के लिए दो बार नहीं कहना पड़ता',
    },
    grandmaster: {
      title: 'ग्रैंडमास्टर',
      meaning: 'तीन चैप्टर आगे की सोच',
    },
    champion: {
      title: 'चैंपियन',
      meaning: 'परीक्षा से पहले ही जीत पक्की',
    },
    luminary: {
      title: 'रोशन सितारा',
      meaning: 'पूरी लाइब्रेरी इन्हीं से रोशन',
    },
    virtuoso: {
      title: 'उस्ताद',
      meaning: 'हर विषय का सुर सधा हुआ',
    },
    sage: {
      title: 'ज्ञानी',
      meaning: 'जवाब में और भी बढ़िया सवाल',
    },
    paragon: {
      title: 'आदर्श',
      meaning: 'जिनके नोट्स सब मांगते हैं',
    },
    titan: {
      title: 'महारथी',
      meaning: 'नाश्ते से पहले पूरी किताब खत्म',
    },
    legend: {
      title: 'लेजेंड',
      meaning: 'हर क्लास में इन्हीं के चर्चे',
    },
    myth: {
      title: 'किंवदंती',
      meaning: 'यकीन करना मुश्किल',
    },
    immortal: {
      title: 'अमर',
      meaning: 'सिलेबस आए और गए, ये डटे रहे',
    },
    transcendent: {
      title: 'सर्वोपरि',
      meaning: 'साबित कुछ नहीं करना, सीखना सब कुछ है',
    },
  },
  items: {
    sessions_1: {
      title: 'पहला पन्ना',
      description: 'अपना पहला पढ़ाई सेशन पूरा करें',
    },
    sessions_3: {
      title: 'हैट्रिक',
      description: '3 पढ़ाई सेशन पूरे करें',
    },
    sessions_5: {
      title: 'हाई फ़ाइव',
      description: '5 पढ़ाई सेशन पूरे करें',
    },
    sessions_10: {
      title: 'दहाई का आंकड़ा',
      description: '10 पढ़ाई सेशन पूरे करें',
    },
    sessions_15: {
      title: 'लय बन गई',
      description: '15 पढ़ाई सेशन पूरे करें',
    },
    sessions_25: {
      title: 'आदत के पक्के',
      description: '25 पढ़ाई सेशन पूरे करें',
    },
    sessions_50: {
      title: 'पचास नई शुरुआतें',
      description: '50 पढ़ाई सेशन पूरे करें',
    },
    sessions_100: {
      title: 'शानदार शतक',
      description: '100 पढ़ाई सेशन पूरे करें',
    },
    sessions_250: {
      title: 'मेज़ के पक्के साथी',
      description: '250 पढ़ाई सेशन पूरे करें',
    },
    sessions_500: {
      title: 'शुरुआत पर शुरुआत',
      description: '500 पढ़ाई सेशन पूरे करें',
    },
    sessions_750: {
      title: 'आपके बिना मेज़ सूनी',
      description: '750 पढ़ाई सेशन पूरे करें',
    },
    sessions_1000: {
      title: 'हज़ार शुरुआतें',
      description: '1,000 पढ़ाई सेशन पूरे करें',
    },
    duration_1: {
      title: 'पहला घंटा',
      description: 'कुल 1 घंटा पढ़ाई करें',
    },
    duration_2: {
      title: 'डबल शो',
      description: 'कुल 2 घंटे पढ़ाई करें',
    },
    duration_5: {
      title: 'कुर्सी से दोस्ती',
      description: 'कुल 5 घंटे पढ़ाई करें',
    },
    duration_10: {
      title: 'खाते में दस',
      description: 'कुल 10 घंटे पढ़ाई करें',
    },
    duration_15: {
      title: 'पैर जम गए',
      description: 'कुल 15 घंटे पढ़ाई करें',
    },
    duration_25: {
      title: '25 घंटे के अनुभवी',
      description: 'कुल 25 घंटे पढ़ाई करें',
    },
    duration_50: {
      title: '50 घंटे के मास्टर',
      description: 'कुल 50 घंटे पढ़ाई करें',
    },
    duration_75: {
      title: '75 घंटे के दृढ़',
      description: 'कुल 75 घंटे पढ़ाई करें',
    },
    duration_100: {
      title: '100 घंटे के ग्रैंडमास्टर',
      description: 'कुल 100 घंटे पढ़ाई करें',
    },
    duration_150: {
      title: '150 घंटे के चैंपियन',
      description: 'कुल 150 घंटे पढ़ाई करें',
    },
    duration_250: {
      title: '250 घंटे के उस्ताद',
      description: 'कुल 250 घंटे पढ़ाई करें',
    },
    duration_350: {
      title: '350 घंटे के ज्ञानी',
      description: 'कुल 350 घंटे पढ़ाई करें',
    },
    duration_500: {
      title: '500 घंटे के महारथी',
      description: 'कुल 500 घंटे पढ़ाई करें',
    },
    duration_750: {
      title: '750 घंटे के लेजेंड',
      description: 'कुल 750 घंटे पढ़ाई करें',
    },
    duration_1000: {
      title: '1,000 घंटे के अमर',
      description: 'कुल 1,000 घंटे पढ़ाई करें',
    },
    duration_1500: {
      title: '1,500 घंटे की किंवदंती',
      description: 'कुल 1,500 घंटे पढ़ाई करें',
    },
    streak_2: {
      title: 'फिर हाज़िर',
      description: 'लगातार 2 दिन पढ़ाई करें',
    },
    streak_3: {
      title: 'लगातार तीन',
      description: 'लगातार 3 दिन पढ़ाई करें',
    },
    streak_5: {
      title: 'स्कूल का हफ़्ता',
      description: 'लगातार 5 दिन पढ़ाई करें',
    },
    streak_7: {
      title: 'सातों दिन',
      description: 'लगातार 7 दिन पढ़ाई करें',
    },
    streak_10: {
      title: 'लगातार दस',
      description: 'लगातार 10 दिन पढ़ाई करें',
    },
    streak_14: {
      title: 'पूरा पखवाड़ा',
      description: 'लगातार 14 दिन पढ़ाई करें',
    },
    streak_21: {
      title: 'बिना नागा',
      description: 'लगातार 21 दिन पढ़ाई करें',
    },
    streak_30: {
      title: 'कैलेंडर का पूरा पन्ना',
      description: 'लगातार 30 दिन पढ़ाई करें',
    },
    streak_40: {
      title: 'चालीस दिन की तपस्या',
      description: 'लगातार 40 दिन पढ़ाई करें',
    },
    streak_60: {
      title: 'साठ के ठाठ',
      description: 'लगातार 60 दिन पढ़ाई करें',
    },
    streak_75: {
      title: 'पचहत्तर का दम',
      description: 'लगातार 75 दिन पढ़ाई करें',
    },
    streak_90: {
      title: 'सीज़न टिकट',
      description: 'लगातार 90 दिन पढ़ाई करें',
    },
    streak_100: {
      title: 'सौ दिन की मशाल',
      description: 'लगातार 100 दिन पढ़ाई करें',
    },
    streak_150: {
      title: 'अजेय',
      description: 'लगातार 150 दिन पढ़ाई करें',
    },
    streak_200: {
      title: 'दो सौ सूर्यास्त',
      description: 'लगातार 200 दिन पढ़ाई करें',
    },
    streak_300: {
      title: 'मंज़िल करीब',
      description: 'लगातार 300 दिन पढ़ाई करें',
    },
    streak_365: {
      title: 'सूरज की परिक्रमा',
      description: 'लगातार 365 दिन पढ़ाई करें',
    },
    goal_1: {
      title: 'सटीक निशाना',
      description: 'अपना रोज़ का पढ़ाई लक्ष्य पूरा करें',
    },
    goal_3: {
      title: 'तुक्का नहीं',
      description: 'अपना रोज़ का लक्ष्य 3 बार पूरा करें',
    },
    goal_5: {
      title: 'मुट्ठी में जीत',
      description: 'अपना रोज़ का लक्ष्य 5 बार पूरा करें',
    },
    goal_10: {
      title: 'दस में से दस',
      description: 'अपना रोज़ का लक्ष्य 10 बार पूरा करें',
    },
    goal_15: {
      title: 'धुन के पक्के',
      description: 'अपना रोज़ का लक्ष्य 15 बार पूरा करें',
    },
    goal_20: {
      title: 'वादे के पक्के',
      description: 'अपना रोज़ का लक्ष्य 20 बार पूरा करें',
    },
    goal_30: {
      title: 'सूरज जैसे पाबंद',
      description: 'अपना रोज़ का लक्ष्य 30 बार पूरा करें',
    },
    goal_50: {
      title: 'सधा हुआ हाथ',
      description: 'अपना रोज़ का लक्ष्य 50 बार पूरा करें',
    },
    goal_75: {
      title: 'घड़ी की सुई जैसे',
      description: 'अपना रोज़ का लक्ष्य 75 बार पूरा करें',
    },
    goal_100: {
      title: 'सौ सटीक निशाने',
      description: 'अपना रोज़ का लक्ष्य 100 बार पूरा करें',
    },
    goal_150: {
      title: 'लगभग अचूक',
      description: 'अपना रोज़ का लक्ष्य 150 बार पूरा करें',
    },
    goal_200: {
      title: 'लक्ष्य भी थर्राएं',
      description: 'अपना रोज़ का लक्ष्य 200 बार पूरा करें',
    },
    subjects_2: {
      title: 'दो पटरी वाला दिमाग़',
      description: '2 अलग-अलग विषय पढ़ें',
    },
    subjects_3: {
      title: 'तिहरा वार',
      description: '3 अलग-अलग विषय पढ़ें',
    },
    subjects_4: {
      title: 'चारों दिशाएं',
      description: '4 अलग-अलग विषय पढ़ें',
    },
    subjects_5: {
      title: 'पंचमेल',
      description: '5 अलग-अलग विषय पढ़ें',
    },
    subjects_6: {
      title: 'भारी बस्ता',
      description: '6 अलग-अलग विषय पढ़ें',
    },
    subjects_8: {
      title: 'ऑक्टोपस मोड',
      description: '8 अलग-अलग विषय पढ़ें',
    },
    subjects_10: {
      title: 'चलती-फिरती लाइब्रेरी',
      description: '10 अलग-अलग विषय पढ़ें',
    },
    subjects_12: {
      title: 'हर बात की जिज्ञासा',
      description: '12 अलग-अलग विषय पढ़ें',
    },
    power_hour: {
      title: 'पावर आवर',
      description: '1 घंटे का एक सेशन पूरा करें',
    },
    deep_work: {
      title: 'डीप वर्क',
      description: '2 घंटे का एक सेशन पूरा करें',
    },
    marathoner: {
      title: 'मैराथन',
      description: '3 घंटे का एक सेशन पूरा करें',
    },
    ultra_focus: {
      title: 'कौन-सा नोटिफ़िकेशन?',
      description: '4 घंटे का एक सेशन पूरा करें',
    },
    iron_focus: {
      title: 'फ़ौलादी फ़ोकस',
      description: '5 घंटे का एक सेशन पूरा करें',
    },
    hyper_focus: {
      title: 'आधी शिफ़्ट',
      description: 'एक ही दिन में 4 घंटे पढ़ाई करें',
    },
    big_day_6: {
      title: 'दिन किताबों के नाम',
      description: 'एक ही दिन में 6 घंटे पढ़ाई करें',
    },
    big_day_8: {
      title: 'पूरी शिफ़्ट',
      description: 'एक ही दिन में 8 घंटे पढ़ाई करें',
    },
    big_day_10: {
      title: 'ओवरटाइम',
      description: 'एक ही दिन में 10 घंटे पढ़ाई करें',
    },
    days_10: {
      title: 'जाना-पहचाना चेहरा',
      description: '10 अलग-अलग दिन पढ़ाई करें',
    },
    days_25: {
      title: 'रोज़ आने वाले',
      description: '25 अलग-अलग दिन पढ़ाई करें',
    },
    days_50: {
      title: 'पचास बढ़िया दिन',
      description: '50 अलग-अलग दिन पढ़ाई करें',
    },
    days_100: {
      title: 'मेरिट लिस्ट',
      description: '100 अलग-अलग दिन पढ़ाई करें',
    },
    days_200: {
      title: 'दो सौ दिन',
      description: '200 अलग-अलग दिन पढ़ाई करें',
    },
    days_365: {
      title: 'साल भर के दिन',
      description: '365 अलग-अलग दिन पढ़ाई करें',
    },
    weekend_conqueror: {
      title: 'वीकेंड वसूल',
      description: 'एक वीकेंड में कुल 3 घंटे पढ़ाई करें',
    },
    weekend_10: {
      title: 'वीकेंड में ही सोमवार',
      description: 'एक वीकेंड में कुल 10 घंटे पढ़ाई करें',
    },
    weekend_25: {
      title: 'दो दिन, एक मेज़',
      description: 'एक वीकेंड में कुल 25 घंटे पढ़ाई करें',
    },
    subject_specialist: {
      title: 'बुनियाद से आगे',
      description: 'एक विषय पर 10 घंटे लगाएं',
    },
    subject_expert: {
      title: 'कुछ भी पूछ लें',
      description: 'एक विषय पर 25 घंटे लगाएं',
    },
    subject_authority: {
      title: 'चाहें तो किताब लिख दें',
      description: 'एक विषय पर 50 घंटे लगाएं',
    },
    early_bird: {
      title: 'सुबह का पंछी',
      description: 'सुबह 8:00 AM से पहले सेशन शुरू करें',
    },
    early_bird_10: {
      title: 'अलार्म से पहले',
      description: 'सुबह 8:00 AM से पहले 10 सेशन शुरू करें',
    },
    early_bird_50: {
      title: 'सूरज को जगाने वाले',
      description: 'सुबह 8:00 AM से पहले 50 सेशन शुरू करें',
    },
    night_owl: {
      title: 'रात का उल्लू',
      description: 'रात 9:00 PM के बाद सेशन शुरू करें',
    },
    night_owl_10: {
      title: 'चांदनी में पढ़ाई',
      description: 'रात 9:00 PM के बाद 10 सेशन शुरू करें',
    },
    night_owl_50: {
      title: 'चांद से जान-पहचान',
      description: 'रात 9:00 PM के बाद 50 सेशन शुरू करें',
    },
    busy_3: {
      title: 'तीन वक्त की खुराक',
      description: 'एक दिन में 3 सेशन पूरे करें',
    },
    busy_5: {
      title: 'पांच अंकों का नाटक',
      description: 'एक दिन में 5 सेशन पूरे करें',
    },
    busy_8: {
      title: 'एक बार और!',
      description: 'एक दिन में 8 सेशन पूरे करें',
    },
    perfect_1: {
      title: 'क्लीन स्वीप',
      description: 'एक हफ़्ते में जिस भी दिन पढ़ाई की, हर दिन अपना लक्ष्य पूरा करें',
    },
    perfect_4: {
      title: 'बेदाग महीना',
      description: '4 परफ़ेक्ट हफ़्ते पूरे करें',
    },
    perfect_12: {
      title: 'बेदाग तिमाही',
      description: '12 परफ़ेक्ट हफ़्ते पूरे करें',
    },
    months_3: {
      title: 'लंबी पारी',
      description: '3 अलग-अलग महीनों में पढ़ाई करें',
    },
    months_6: {
      title: 'छमाही पूरी',
      description: '6 अलग-अलग महीनों में पढ़ाई करें',
    },
    months_12: {
      title: 'बारहमासी',
      description: '12 अलग-अलग महीनों में पढ़ाई करें',
    },
    welcome: {
      title: 'स्वागत है',
      description: 'पहली बार Marlevo खोलें',
    },
    midday_focus: {
      title: 'दिमाग़ की खुराक',
      description: 'दोपहर 12:00 PM से 2:00 PM के बीच कभी भी पढ़ाई करें',
    },
    weekend_warrior: {
      title: 'वीकेंड के योद्धा',
      description: 'एक ही वीकेंड के दोनों दिन पढ़ाई करें',
    },
  },
} as const;

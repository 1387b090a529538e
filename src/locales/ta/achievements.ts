/**
 * Carries the Tamil text for the achievements screen: totals, level card and sheet, progress rows,
 * collections, medals, level names and the catalogue of individual achievements. Interface phrases
 * in the upper groups are templates filled with counts and XP at run time, while the lower groups
 * are lookup tables whose keys are identifiers for a collection, medal, level or achievement. An
 * entry in those tables pairs a short name with a sentence, so a screen can show both from one
 * key. Keys and placeholder names have to stay as they are; only the Tamil wording can change
 * freely.
 */
export const achievements = {
  screen: {
    totalsAndNextUp: 'உங்கள் மொத்தம் & அடுத்தது',
    nextUp: 'அடுத்தது',
    collections: 'தொகுப்புகள்',
    levelCostFootnote: 'ஒவ்வொரு லெவலுக்கும் முந்தையதைவிட அதிக XP தேவை.',
    xpHistory: 'XP வரலாறு',
    historySubtitle_one: '{{count}} சாதனையிலிருந்து {{xp}} XP',
    historySubtitle_other: '{{count}} சாதனைகளிலிருந்து {{xp}} XP',
  },
  levelCard: {
    aboutLevels: 'லெவல்கள் பற்றி',
    level: 'லெவல்',
    xpSuffix: ' XP',
    topLevel: 'உச்ச லெவலை எட்டிவிட்டீர்கள்.',
    xpToLevel: 'லெவல் {{level}}-க்கு {{xp}} XP',
    medalA11y: '{{count}} {{medal}}, அனைத்தையும் பார்',
    earnedOfTotal: '{{total}}-ல் {{earned}} பெற்றீர்கள்',
    xpHistory: 'XP வரலாறு',
  },
  levelsSheet: {
    title: 'லெவல்கள்',
    subtitle_one: '{{count}} லெவல் · ஒவ்வொன்றுக்கும் முந்தையதைவிட அதிக XP',
    subtitle_other: '{{count}} லெவல்கள் · ஒவ்வொன்றுக்கும் முந்தையதைவிட அதிக XP',
    intro:
      'நீங்கள் பெறும் ஒவ்வொரு சாதனையும் XP சேர்க்கும், அந்த XP-தான் உங்கள் லெவலைத் தீர்மானிக்கும். லெவல் உயர்வது நீங்கள் சாதிப்பதால்தான், ஆப்பில் செலவிடும் நேரத்தால் அல்ல.',
    start: 'தொடக்கம்',
    xpAmount: '{{xp}} XP',
    you: 'நீங்கள்',
    xpRemaining: '+{{xp}}',
  },
  row: {
    earned: 'பெற்றது · +{{xp}} XP',
    notYet: 'இன்னும் இல்லை · +{{xp}} XP',
    xpGain: '+{{xp}} XP',
  },
  progress: {
    of: '{{goal}}-ல் {{done}}',
    sessions_one: '{{goal}} செஷனில் {{done}}',
    sessions_other: '{{goal}} செஷன்களில் {{done}}',
    days_one: '{{goal}} நாளில் {{done}}',
    days_other: '{{goal}} நாட்களில் {{done}}',
    subjects_one: '{{goal}} பாடத்தில் {{done}}',
    subjects_other: '{{goal}} பாடங்களில் {{done}}',
    weeks_one: '{{goal}} வாரத்தில் {{done}}',
    weeks_other: '{{goal}} வாரங்களில் {{done}}',
    months_one: '{{goal}} மாதத்தில் {{done}}',
    months_other: '{{goal}} மாதங்களில் {{done}}',
  },
  nextUp: {
    sessionsToGo_one: 'இன்னும் {{count}} செஷன்',
    sessionsToGo_other: 'இன்னும் {{count}} செஷன்கள்',
    daysToGo_one: 'இன்னும் {{count}} நாள்',
    daysToGo_other: 'இன்னும் {{count}} நாட்கள்',
    subjectsToGo_one: 'இன்னும் {{count}} பாடம்',
    subjectsToGo_other: 'இன்னும் {{count}} பாடங்கள்',
    minutesToGo_one: 'இன்னும் {{count}} நிமி',
    minutesToGo_other: 'இன்னும் {{count}} நிமி',
    hoursToGo_one: 'இன்னும் {{count}} மணிநேரம்',
    hoursToGo_other: 'இன்னும் {{count}} மணிநேரம்',
  },
  collectionCard: {
    a11y: '{{label}}, {{total}}-ல் {{earned}} பெற்றீர்கள்',
    allEarned_one: '{{count}}-ஐயும் பெற்றீர்கள்',
    allEarned_other: '{{count}}-ஐயும் பெற்றீர்கள்',
    earnedOf: '{{total}}-ல் {{earned}}',
  },
  collectionSheet: {
    subtitle: '{{total}}-ல் {{earned}} பெற்றீர்கள் · {{blurb}}',
  },
  totals: {
    sessions: 'செஷன்கள்',
    hours_one: 'மணி',
    hours_other: 'மணிநேரம்',
    minutes_one: 'நிமிடம்',
    minutes_other: 'நிமிடங்கள்',
    currentStreak: 'தற்போதைய ஸ்ட்ரீக்',
    daySuffix_one: ' நாள்',
    daySuffix_other: ' நாட்கள்',
    activeDays: 'செயலில் நாட்கள்',
  },
  collections: {
    sessions: {
      label: 'செஷன்கள்',
      blurb: 'முடித்த செஷன்கள்',
    },
    duration: {
      label: 'மணிநேரம்',
      blurb: 'ஃபோகஸ் நேரம்',
    },
    streak: {
      label: 'ஸ்ட்ரீக்',
      blurb: 'தொடர் நாட்கள்',
    },
    goal_met: {
      label: 'இலக்குகள்',
      blurb: 'எட்டிய தினசரி இலக்குகள்',
    },
    subjects: {
      label: 'பாடங்கள்',
      blurb: 'படித்த பாடங்கள்',
    },
    special: {
      label: 'சிறப்பு',
      blurb: 'ஒருமுறை சாதனைகள்',
    },
  },
  groups: {
    gettingStarted: 'தொடக்கம்',
    deepFocus: 'ஆழ்ந்த ஃபோகஸ்',
    bigDays: 'பெரிய நாட்கள்',
    daysStudied: 'படித்த நாட்கள்',
    weekends: 'வார இறுதி',
    subjectDepth: 'பாட ஆழம்',
    earlyBird: 'அதிகாலைப் பறவை',
    nightOwl: 'இரவு ஆந்தை',
    busyDays: 'பிஸியான நாட்கள்',
    perfectWeeks: 'சரியான வாரங்கள்',
    longevity: 'நீண்ட காலம்',
    oneOffs: 'ஒருமுறை',
  },
  medals: {
    bronze: 'வெண்கலம்',
    silver: 'வெள்ளி',
    gold: 'தங்கம்',
    legendary: 'லெஜண்டரி',
  },
  medalBlurbs: {
    bronze: 'வெண்கலப் படிகள்',
    silver: 'வெள்ளிப் படிகள்',
    gold: 'தங்கப் படிகள்',
    legendary: 'மிகக் கடினமான படிகள்',
  },
  levels: {
    novice: {
      title: 'புதியவர்',
      meaning: 'இப்போதுதான் தொடங்குகிறீர்கள்',
    },
    apprentice: {
      title: 'பயிற்சி பெறுபவர்',
      meaning: 'எப்படிக் கற்பது என்று கற்கிறீர்கள்',
    },
    student: {
      title: 'மாணவர்',
      meaning: 'தவறாமல், தயாராக வந்து படிக்கிறீர்கள்',
    },
    scholar: {
      title: 'அறிஞர்',
      meaning: 'அடிக்குறிப்பையும் விடாமல் படிப்பவர்',
    },
    adept: {
      title: 'திறமைசாலி',
      meaning: 'நேரத்தின் கணக்கு அறிந்தவர்',
    },
    specialist: {
      title: 'சிறப்பு வல்லுநர்',
      meaning: 'பாடங்களில் ஆழமாக மூழ்குகிறீர்கள்',
    },
    expert: {
      title: 'நிபுணர்',
      meaning: 'கடினமான பாடத்தையும் எளிதாக்குபவர்',
    },
    veteran: {
      title: 'அனுபவசாலி',
      meaning: 'தேர்வுக் காலத்திலும் அசராதவர்',
    },
    master: {
      title: 'மாஸ்டர்',
      meaning: 'யாரும் சொல்லாமலே படிப்பவர்',
    },
    grandmaster: {
      title: 'கிராண்ட்மாஸ்டர்',
      meaning: 'மூன்று அத்தியாயம் முன்னே யோசிப்பவர்',
    },
    champion: {
      title: 'சாம்பியன்',
      meaning: 'தேர்வு தொடங்கும் முன்பே வென்றவர்',
    },
    luminary: {
      title: 'ஒளிவிளக்கு',
      meaning: 'நூலகத்துக்கே ஒளி தருபவர்',
    },
    virtuoso: {
      title: 'கலைஞர்',
      meaning: 'எல்லாப் பாடமும் கைவந்தவர்',
    },
    sage: {
      title: 'ஞானி',
      meaning: 'சிறந்த கேள்வியையே விடையாகத் தருபவர்',
    },
    paragon: {
      title: 'முன்மாதிரி',
      meaning: 'குறிப்புகளுக்காக எல்லோரும் தேடி வரும் ஒருவர்',
    },
    titan: {
      title: 'டைட்டன்',
      meaning: 'காலை உணவுக்குள் ஒரு பாடநூலையே முடிப்பவர்',
    },
    legend: {
      title: 'லெஜண்ட்',
      meaning: 'வகுப்பறைகள் வியந்து பேசும் பெயர்',
    },
    myth: {
      title: 'காவியம்',
      meaning: 'தேர்வு வாரத்தையும் ரசிப்பதாகப் பேசப்படுபவர்',
    },
    immortal: {
      title: 'அழியாதவர்',
      meaning: 'பாடத்திட்டங்கள் மாறினாலும் நிலைத்திருப்பவர்',
    },
    transcendent: {
      title: 'எல்லை கடந்தவர்',
      meaning: 'நிரூபிக்க எதுவுமில்லை, கற்க எல்லையுமில்லை',
    },
  },
  items: {
    sessions_1: {
      title: 'முதல் பக்கம்',
      description: 'உங்கள் முதல் படிப்பு செஷனை முடியுங்கள்',
    },
    sessions_3: {
      title: 'ஹாட்ரிக்',
      description: '3 படிப்பு செஷன்களை முடியுங்கள்',
    },
    sessions_5: {
      title: 'அசத்தல் ஐந்து',
      description: '5 படிப்பு செஷன்களை முடியுங்கள்',
    },
    sessions_10: {
      title: 'இரட்டை இலக்கம்',
      description: '10 படிப்பு செஷன்களை முடியுங்கள்',
    },
    sessions_15: {
      title: 'பிடிபட்ட ரிதம்',
      description: '15 படிப்பு செஷன்களை முடியுங்கள்',
    },
    sessions_25: {
      title: 'ஊறிப்போன பழக்கம்',
      description: '25 படிப்பு செஷன்களை முடியுங்கள்',
    },
    sessions_50: {
      title: 'ஐம்பது புதுத் தொடக்கங்கள்',
      description: '50 படிப்பு செஷன்களை முடியுங்கள்',
    },
    sessions_100: {
      title: 'செஞ்சூரியன்',
      description: '100 படிப்பு செஷன்களை முடியுங்கள்',
    },
    sessions_250: {
      title: 'மேசையின் உற்ற நண்பர்',
      description: '250 படிப்பு செஷன்களை முடியுங்கள்',
    },
    sessions_500: {
      title: 'ஓயாத தொடக்கம்',
      description: '500 படிப்பு செஷன்களை முடியுங்கள்',
    },
    sessions_750: {
      title: 'உங்களைத் தேடும் மேசை',
      description: '750 படிப்பு செஷன்களை முடியுங்கள்',
    },
    sessions_1000: {
      title: 'ஆயிரம் தொடக்கங்கள்',
      description: '1,000 படிப்பு செஷன்களை முடியுங்கள்',
    },
    duration_1: {
      title: 'முதல் மணிநேரம்',
      description: 'மொத்தம் 1 மணிநேரம் படியுங்கள்',
    },
    duration_2: {
      title: 'இரட்டைக் காட்சி',
      description: 'மொத்தம் 2 மணிநேரம் படியுங்கள்',
    },
    duration_5: {
      title: 'சூடுபிடித்த படிப்பு',
      description: 'மொத்தம் 5 மணிநேரம் படியுங்கள்',
    },
    duration_10: {
      title: 'பெர்ஃபெக்ட் டென்',
      description: 'மொத்தம் 10 மணிநேரம் படியுங்கள்',
    },
    duration_15: {
      title: 'பழகிய இருக்கை',
      description: 'மொத்தம் 15 மணிநேரம் படியுங்கள்',
    },
    duration_25: {
      title: 'ஒரு நாளும் சொச்சமும்',
      description: 'மொத்தம் 25 மணிநேரம் படியுங்கள்',
    },
    duration_50: {
      title: 'இரண்டு நாள் ஆழம்',
      description: 'மொத்தம் 50 மணிநேரம் படியுங்கள்',
    },
    duration_75: {
      title: 'மூன்று நாளின் சாரம்',
      description: 'மொத்தம் 75 மணிநேரம் படியுங்கள்',
    },
    duration_100: {
      title: 'மூன்று இலக்கம்',
      description: 'மொத்தம் 100 மணிநேரம் படியுங்கள்',
    },
    duration_150: {
      title: 'ஆறு நாள் வாரம்',
      description: 'மொத்தம் 150 மணிநேரம் படியுங்கள்',
    },
    duration_250: {
      title: 'பத்து நாள் ஞானம்',
      description: 'மொத்தம் 250 மணிநேரம் படியுங்கள்',
    },
    duration_350: {
      title: 'இரு வார ஃபோகஸ்',
      description: 'மொத்தம் 350 மணிநேரம் படியுங்கள்',
    },
    duration_500: {
      title: 'ஆயிரத்தில் பாதி',
      description: 'மொத்தம் 500 மணிநேரம் படியுங்கள்',
    },
    duration_750: {
      title: 'ஒரு மாதத் தவம்',
      description: 'மொத்தம் 750 மணிநேரம் படியுங்கள்',
    },
    duration_1000: {
      title: 'நான்கு இலக்க மூளை',
      description: 'மொத்தம் 1,000 மணிநேரம் படியுங்கள்',
    },
    duration_1500: {
      title: 'காலத்தின் காவலர்',
      description: 'மொத்தம் 1,500 மணிநேரம் படியுங்கள்',
    },
    streak_2: {
      title: 'மறுபடி வந்தாச்சு',
      description: 'தொடர்ந்து 2 நாட்கள் படியுங்கள்',
    },
    streak_3: {
      title: 'வரிசையாக மூன்று',
      description: 'தொடர்ந்து 3 நாட்கள் படியுங்கள்',
    },
    streak_5: {
      title: 'பள்ளி வாரம்',
      description: 'தொடர்ந்து 5 நாட்கள் படியுங்கள்',
    },
    streak_7: {
      title: 'ஏழுக்கு ஏழு',
      description: 'தொடர்ந்து 7 நாட்கள் படியுங்கள்',
    },
    streak_10: {
      title: 'வெற்றி நடை',
      description: 'தொடர்ந்து 10 நாட்கள் படியுங்கள்',
    },
    streak_14: {
      title: 'இரு வார வலம்',
      description: 'தொடர்ந்து 14 நாட்கள் படியுங்கள்',
    },
    streak_21: {
      title: 'தவறாத வருகை',
      description: 'தொடர்ந்து 21 நாட்கள் படியுங்கள்',
    },
    streak_30: {
      title: 'நிரம்பிய மாத காலண்டர்',
      description: 'தொடர்ந்து 30 நாட்கள் படியுங்கள்',
    },
    streak_40: {
      title: 'நாற்பது நாள் நீச்சல்',
      description: 'தொடர்ந்து 40 நாட்கள் படியுங்கள்',
    },
    streak_60: {
      title: 'அசராத அறுபது',
      description: 'தொடர்ந்து 60 நாட்கள் படியுங்கள்',
    },
    streak_75: {
      title: 'முக்கால் சதம்',
      description: 'தொடர்ந்து 75 நாட்கள் படியுங்கள்',
    },
    streak_90: {
      title: 'சீசன் டிக்கெட்',
      description: 'தொடர்ந்து 90 நாட்கள் படியுங்கள்',
    },
    streak_100: {
      title: 'நூறு நாள் ஜோதி',
      description: 'தொடர்ந்து 100 நாட்கள் படியுங்கள்',
    },
    streak_150: {
      title: 'நில்லா ஓட்டம்',
      description: 'தொடர்ந்து 150 நாட்கள் படியுங்கள்',
    },
    streak_200: {
      title: 'இருநூறு அந்திகள்',
      description: 'தொடர்ந்து 200 நாட்கள் படியுங்கள்',
    },
    streak_300: {
      title: 'இறுதிச் சுற்று',
      description: 'தொடர்ந்து 300 நாட்கள் படியுங்கள்',
    },
    streak_365: {
      title: 'சூரியனை ஒரு சுற்று',
      description: 'தொடர்ந்து 365 நாட்கள் படியுங்கள்',
    },
    goal_1: {
      title: 'தப்பாத குறி',
      description: 'உங்கள் தினசரி படிப்பு இலக்கை எட்டுங்கள்',
    },
    goal_3: {
      title: 'அதிர்ஷ்டமல்ல, உழைப்பு',
      description: 'உங்கள் தினசரி இலக்கை 3 முறை எட்டுங்கள்',
    },
    goal_5: {
      title: 'கைநிறைய வெற்றி',
      description: 'உங்கள் தினசரி இலக்கை 5 முறை எட்டுங்கள்',
    },
    goal_10: {
      title: 'பத்துக்குப் பத்து',
      description: 'உங்கள் தினசரி இலக்கை 10 முறை எட்டுங்கள்',
    },
    goal_15: {
      title: 'இலக்கு வேட்டை',
      description: 'உங்கள் தினசரி இலக்கை 15 முறை எட்டுங்கள்',
    },
    goal_20: {
      title: 'சொன்ன சொல் தவறாதவர்',
      description: 'உங்கள் தினசரி இலக்கை 20 முறை எட்டுங்கள்',
    },
    goal_30: {
      title: 'பொய்க்காத பருவமழை',
      description: 'உங்கள் தினசரி இலக்கை 30 முறை எட்டுங்கள்',
    },
    goal_50: {
      title: 'நிலையான குறி',
      description: 'உங்கள் தினசரி இலக்கை 50 முறை எட்டுங்கள்',
    },
    goal_75: {
      title: 'கடிகாரத் துல்லியம்',
      description: 'உங்கள் தினசரி இலக்கை 75 முறை எட்டுங்கள்',
    },
    goal_100: {
      title: 'நூறு தப்பாத அம்புகள்',
      description: 'உங்கள் தினசரி இலக்கை 100 முறை எட்டுங்கள்',
    },
    goal_150: {
      title: 'வில்லாளி',
      description: 'உங்கள் தினசரி இலக்கை 150 முறை எட்டுங்கள்',
    },
    goal_200: {
      title: 'இலக்குகளின் சிம்மசொப்பனம்',
      description: 'உங்கள் தினசரி இலக்கை 200 முறை எட்டுங்கள்',
    },
    subjects_2: {
      title: 'இரட்டைக் குதிரைச் சவாரி',
      description: '2 வெவ்வேறு பாடங்களைப் படியுங்கள்',
    },
    subjects_3: {
      title: 'முக்கனி',
      description: '3 வெவ்வேறு பாடங்களைப் படியுங்கள்',
    },
    subjects_4: {
      title: 'நான்கு திசைகள்',
      description: '4 வெவ்வேறு பாடங்களைப் படியுங்கள்',
    },
    subjects_5: {
      title: 'கதம்ப மாலை',
      description: '5 வெவ்வேறு பாடங்களைப் படியுங்கள்',
    },
    subjects_6: {
      title: 'கனமான புத்தகப் பை',
      description: '6 வெவ்வேறு பாடங்களைப் படியுங்கள்',
    },
    subjects_8: {
      title: 'அஷ்டாவதானி',
      description: '8 வெவ்வேறு பாடங்களைப் படியுங்கள்',
    },
    subjects_10: {
      title: 'நடமாடும் நூலகம்',
      description: '10 வெவ்வேறு பாடங்களைப் படியுங்கள்',
    },
    subjects_12: {
      title: 'எதிலும் ஆர்வம்',
      description: '12 வெவ்வேறு பாடங்களைப் படியுங்கள்',
    },
    power_hour: {
      title: 'பவர் ஹவர்',
      description: '1 மணிநேர செஷனை ஒரே தடவையில் முடியுங்கள்',
    },
    deep_work: {
      title: 'ஆழ்ந்த உழைப்பு',
      description: '2 மணிநேர செஷனை ஒரே தடவையில் முடியுங்கள்',
    },
    marathoner: {
      title: 'மாரத்தான் வீரர்',
      description: '3 மணிநேர செஷனை ஒரே தடவையில் முடியுங்கள்',
    },
    ultra_focus: {
      title: 'அல்ட்ரா ஃபோகஸ்',
      description: '4 மணிநேர செஷனை ஒரே தடவையில் முடியுங்கள்',
    },
    iron_focus: {
      title: 'இரும்பு ஃபோகஸ்',
      description: '5 மணிநேர செஷனை ஒரே தடவையில் முடியுங்கள்',
    },
    hyper_focus: {
      title: 'ஹைப்பர் ஃபோகஸ்',
      description: 'ஒரே நாளில் 4 மணிநேரம் படியுங்கள்',
    },
    big_day_6: {
      title: 'படிப்புத் திருநாள்',
      description: 'ஒரே நாளில் 6 மணிநேரம் படியுங்கள்',
    },
    big_day_8: {
      title: 'முழு ஷிஃப்ட்',
      description: 'ஒரே நாளில் 8 மணிநேரம் படியுங்கள்',
    },
    big_day_10: {
      title: 'சரித்திர நாள்',
      description: 'ஒரே நாளில் 10 மணிநேரம் படியுங்கள்',
    },
    days_10: {
      title: 'பழகிய முகம்',
      description: '10 வெவ்வேறு நாட்களில் படியுங்கள்',
    },
    days_25: {
      title: 'வாடிக்கையாக வருபவர்',
      description: '25 வெவ்வேறு நாட்களில் படியுங்கள்',
    },
    days_50: {
      title: 'ஐம்பது நல்ல நாட்கள்',
      description: '50 வெவ்வேறு நாட்களில் படியுங்கள்',
    },
    days_100: {
      title: 'கௌரவப் பட்டியல்',
      description: '100 வெவ்வேறு நாட்களில் படியுங்கள்',
    },
    days_200: {
      title: 'வருடத்தில் பெரும்பகுதி',
      description: '200 வெவ்வேறு நாட்களில் படியுங்கள்',
    },
    days_365: {
      title: 'ஒரு வருட உழைப்பு',
      description: '365 வெவ்வேறு நாட்களில் படியுங்கள்',
    },
    weekend_conqueror: {
      title: 'பயனுள்ள வார இறுதி',
      description: 'ஒரு வார இறுதியில் மொத்தம் 3 மணிநேரம் படியுங்கள்',
    },
    weekend_10: {
      title: 'முந்தி வந்த திங்கள்',
      description: 'ஒரு வார இறுதியில் மொத்தம் 10 மணிநேரம் படியுங்கள்',
    },
    weekend_25: {
      title: 'இரண்டு நாள், ஒரே மேசை',
      description: 'ஒரு வார இறுதியில் மொத்தம் 25 மணிநேரம் படியுங்கள்',
    },
    subject_specialist: {
      title: 'அடிப்படைக்கு அப்பால்',
      description: 'ஒரு பாடத்தில் 10 மணிநேரம் செலவிடுங்கள்',
    },
    subject_expert: {
      title: 'விரல் நுனியில் விடை',
      description: 'ஒரு பாடத்தில் 25 மணிநேரம் செலவிடுங்கள்',
    },
    subject_authority: {
      title: 'பாடநூல் எழுதும் புலமை',
      description: 'ஒரு பாடத்தில் 50 மணிநேரம் செலவிடுங்கள்',
    },
    early_bird: {
      title: 'அதிகாலைப் பறவை',
      description: 'காலை 8:00-க்கு முன் ஒரு செஷனைத் தொடங்குங்கள்',
    },
    early_bird_10: {
      title: 'அலாரத்தை முந்துபவர்',
      description: 'காலை 8:00-க்கு முன் 10 செஷன்களைத் தொடங்குங்கள்',
    },
    early_bird_50: {
      title: 'சூரியனை எழுப்புபவர்',
      description: 'காலை 8:00-க்கு முன் 50 செஷன்களைத் தொடங்குங்கள்',
    },
    night_owl: {
      title: 'இரவு ஆந்தை',
      description: 'இரவு 9:00-க்குப் பின் ஒரு செஷனைத் தொடங்குங்கள்',
    },
    night_owl_10: {
      title: 'நிலவொளிப் படிப்பு',
      description: 'இரவு 9:00-க்குப் பின் 10 செஷன்களைத் தொடங்குங்கள்',
    },
    night_owl_50: {
      title: 'நிலவின் நண்பர்',
      description: 'இரவு 9:00-க்குப் பின் 50 செஷன்களைத் தொடங்குங்கள்',
    },
    busy_3: {
      title: 'மூன்று வேளை விருந்து',
      description: 'ஒரே நாளில் 3 செஷன்களை முடியுங்கள்',
    },
    busy_5: {
      title: 'ஐந்து அங்க நாடகம்',
      description: 'ஒரே நாளில் 5 செஷன்களை முடியுங்கள்',
    },
    busy_8: {
      title: 'ஒன்ஸ்மோர் மழை',
      description: 'ஒரே நாளில் 8 செஷன்களை முடியுங்கள்',
    },
    perfect_1: {
      title: 'முழு வெற்றி',
      description: 'ஒரு வாரத்தில் படித்த ஒவ்வொரு நாளும் இலக்கை எட்டுங்கள்',
    },
    perfect_4: {
      title: 'மாசற்ற மாதம்',
      description: '4 சரியான வாரங்களைப் பெறுங்கள்',
    },
    perfect_12: {
      title: 'பிழையற்ற பருவம்',
      description: '12 சரியான வாரங்களைப் பெறுங்கள்',
    },
    months_3: {
      title: 'வேரூன்றியவர்',
      description: '3 வெவ்வேறு மாதங்களில் படியுங்கள்',
    },
    months_6: {
      title: 'அரை வருடப் பயணம்',
      description: '6 வெவ்வேறு மாதங்களில் படியுங்கள்',
    },
    months_12: {
      title: 'பன்னிரண்டு பக்கங்களும்',
      description: '12 வெவ்வேறு மாதங்களில் படியுங்கள்',
    },
    welcome: {
      title: 'வருக வருக',
      description: 'முதல் முறையாக Marlevo-ஐத் திறங்கள்',
    },
    midday_focus: {
      title: 'அறிவுக்கு விருந்து',
      description: 'மதியம் 12:00 முதல் 2:00 மணிக்குள் எப்போதாவது படியுங்கள்',
    },
    weekend_warrior: {
      title: 'வார இறுதி வீரர்',
      description: 'ஒரே வார இறுதியின் இரண்டு நாட்களிலும் படியுங்கள்',
    },
  },
} as const;

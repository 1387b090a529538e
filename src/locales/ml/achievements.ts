/**
 * Carries the Malayalam text for achievements: XP and level panels, progress lines, medals,
 * collections and one title and description per achievement. Endings _one and _other are plural
 * forms picked by count, whereas digits, as in sessions_1, belong to the achievement's id. The
 * progress pairs print goal and done but not count, so the lookup needs count as well; goal 10
 * with done 3 puts the 10 first. Item descriptions spell out their thresholds, so changing a
 * target elsewhere means editing the text here too. Leading spaces in xpSuffix and daySuffix
 * separate them from the number before them and must survive trimming.
 */
export const achievements = {
  screen: {
    totalsAndNextUp: 'ആകെ കണക്കുകളും അടുത്ത നേട്ടവും',
    nextUp: 'അടുത്തത്',
    collections: 'ശേഖരങ്ങൾ',
    levelCostFootnote: 'ഓരോ ലെവലിനും മുമ്പത്തേതിനേക്കാൾ കൂടുതൽ XP വേണം.',
    xpHistory: 'XP ചരിത്രം',
    historySubtitle_one: '{{count}} നേട്ടത്തിൽ നിന്ന് {{xp}} XP',
    historySubtitle_other: '{{count}} നേട്ടങ്ങളിൽ നിന്ന് {{xp}} XP',
  },
  levelCard: {
    aboutLevels: 'ലെവലുകളെക്കുറിച്ച്',
    level: 'ലെവൽ',
    xpSuffix: ' XP',
    topLevel: 'ഏറ്റവും ഉയർന്ന ലെവലിലെത്തി.',
    xpToLevel: 'ലെവൽ {{level}}-ലേക്ക് {{xp}} XP',
    medalA11y: '{{count}} {{medal}}, എല്ലാം കാണുക',
    earnedOfTotal: '{{total}}-ൽ {{earned}} നേടി',
    xpHistory: 'XP ചരിത്രം',
  },
  levelsSheet: {
    title: 'ലെവലുകൾ',
    subtitle_one: '{{count}} ലെവൽ · ഓരോന്നിനും മുമ്പത്തേതിലും കൂടുതൽ XP വേണം',
    subtitle_other: '{{count}} ലെവലുകൾ · ഓരോന്നിനും മുമ്പത്തേതിലും കൂടുതൽ XP വേണം',
    intro:
      'ഓരോ നേട്ടത്തിനും XP കിട്ടും; ആ XP ആണ് നിങ്ങളുടെ ലെവൽ നിശ്ചയിക്കുന്നത്. ആപ്പിൽ ചെലവിടുന്ന സമയമല്ല, പൂർത്തിയാക്കുന്ന കാര്യങ്ങളാണ് ലെവൽ ഉയർത്തുന്നത്.',
    start: 'തുടക്കം',
    xpAmount: '{{xp}} XP',
    you: 'നിങ്ങൾ',
    xpRemaining: '+{{xp}}',
  },
  row: {
    earned: 'നേടി · +{{xp}} XP',
    notYet: 'നേടിയിട്ടില്ല · +{{xp}} XP',
    xpGain: '+{{xp}} XP',
  },
  progress: {
    of: '{{goal}}-ൽ {{done}}',
    sessions_one: '{{goal}} സെഷനിൽ {{done}}',
    sessions_other: '{{goal}} സെഷനുകളിൽ {{done}}',
    days_one: '{{goal}} ദിവസത്തിൽ {{done}}',
    days_other: '{{goal}} ദിവസത്തിൽ {{done}}',
    subjects_one: '{{goal}} വിഷയത്തിൽ {{done}}',
    subjects_other: '{{goal}} വിഷയങ്ങളിൽ {{done}}',
    weeks_one: '{{goal}} ആഴ്ചയിൽ {{done}}',
    weeks_other: '{{goal}} ആഴ്ചയിൽ {{done}}',
    months_one: '{{goal}} മാസത്തിൽ {{done}}',
    months_other: '{{goal}} മാസത്തിൽ {{done}}',
  },
  nextUp: {
    sessionsToGo_one: 'ഇനി {{count}} സെഷൻ',
    sessionsToGo_other: 'ഇനി {{count}} സെഷനുകൾ',
    daysToGo_one: 'ഇനി {{count}} ദിവസം',
    daysToGo_other: 'ഇനി {{count}} ദിവസം',
    subjectsToGo_one: 'ഇനി {{count}} വിഷയം',
    subjectsToGo_other: 'ഇനി {{count}} വിഷയങ്ങൾ',
    minutesToGo_one: 'ഇനി {{count}} മിനിറ്റ്',
    minutesToGo_other: 'ഇനി {{count}} മിനിറ്റ്',
    hoursToGo_one: 'ഇനി {{count}} മണിക്കൂർ',
    hoursToGo_other: 'ഇനി {{count}} മണിക്കൂർ',
  },
  collectionCard: {
    a11y: '{{label}}, {{total}}-ൽ {{earned}} നേടി',
    allEarned_one: 'എല്ലാം നേടി ({{count}})',
    allEarned_other: 'എല്ലാം നേടി ({{count}})',
    earnedOf: '{{total}}-ൽ {{earned}}',
  },
  collectionSheet: {
    subtitle: '{{total}}-ൽ {{earned}} നേടി · {{blurb}}',
  },
  totals: {
    sessions: 'സെഷനുകൾ',
    hours_one: 'മണിക്കൂർ',
    hours_other: 'മണിക്കൂർ',
    minutes_one: 'മിനിറ്റ്',
    minutes_other: 'മിനിറ്റ്',
    currentStreak: 'നിലവിലെ സ്ട്രീക്ക്',
    daySuffix_one: ' ദിവസം',
    daySuffix_other: ' ദിവസം',
    activeDays: 'സജീവ ദിവസങ്ങൾ',
  },
  collections: {
    sessions: {
      label: 'സെഷനുകൾ',
      blurb: 'തീർത്ത സെഷനുകൾ',
    },
    duration: {
      label: 'മണിക്കൂറുകൾ',
      blurb: 'ഫോക്കസ് സമയം',
    },
    streak: {
      label: 'സ്ട്രീക്കുകൾ',
      blurb: 'മുടങ്ങാത്ത ദിനങ്ങൾ',
    },
    goal_met: {
      label: 'ലക്ഷ്യങ്ങൾ',
      blurb: 'ലക്ഷ്യം നേടിയ ദിനങ്ങൾ',
    },
    subjects: {
      label: 'വിഷയങ്ങൾ',
      blurb: 'പഠിച്ച വിഷയങ്ങൾ',
    },
    special: {
      label: 'സ്പെഷ്യൽ',
      blurb: 'വേറിട്ട നേട്ടങ്ങൾ',
    },
  },
  groups: {
    gettingStarted: 'തുടക്കം',
    deepFocus: 'ആഴത്തിലുള്ള ഫോക്കസ്',
    bigDays: 'വമ്പൻ ദിവസങ്ങൾ',
    daysStudied: 'പഠിച്ച ദിവസങ്ങൾ',
    weekends: 'വാരാന്ത്യങ്ങൾ',
    subjectDepth: 'വിഷയത്തിലെ ആഴം',
    earlyBird: 'പുലരിപ്പക്ഷി',
    nightOwl: 'രാപ്പാടി',
    busyDays: 'തിരക്കുള്ള ദിവസങ്ങൾ',
    perfectWeeks: 'പെർഫെക്റ്റ് ആഴ്ചകൾ',
    longevity: 'ദീർഘകാല പഠനം',
    oneOffs: 'ഒറ്റത്തവണ നേട്ടങ്ങൾ',
  },
  medals: {
    bronze: 'വെങ്കലം',
    silver: 'വെള്ളി',
    gold: 'സ്വർണം',
    legendary: 'ഇതിഹാസം',
  },
  medalBlurbs: {
    bronze: 'വെങ്കലപ്പടവുകൾ',
    silver: 'വെള്ളിപ്പടവുകൾ',
    gold: 'സ്വർണപ്പടവുകൾ',
    legendary: 'ഏറ്റവും കഠിനമായ പടവുകൾ',
  },
  levels: {
    novice: {
      title: 'തുടക്കക്കാരൻ',
      meaning: 'തുടങ്ങിയിട്ടേയുള്ളൂ',
    },
    apprentice: {
      title: 'ശിഷ്യൻ',
      meaning: 'പഠിക്കാൻ പഠിക്കുന്നു',
    },
    student: {
      title: 'വിദ്യാർത്ഥി',
      meaning: 'പെൻസിലും കൂർപ്പിച്ച് കൃത്യമായി ഹാജർ',
    },
    scholar: {
      title: 'പണ്ഡിതൻ',
      meaning: 'അടിക്കുറിപ്പുകൾ പോലും വായിക്കും',
    },
    adept: {
      title: 'നിപുണൻ',
      meaning: 'സമയം പോകുന്ന വഴി അറിയാം',
    },
    specialist: {
      title: 'സ്പെഷ്യലിസ്റ്റ്',
      meaning: 'ആഴത്തിലിറങ്ങും, അവിടെ തുടരും',
    },
    expert: {
      title: 'വിദഗ്ധൻ',
      meaning: 'കടുകട്ടി പാഠങ്ങളും നിസ്സാരം',
    },
    veteran: {
      title: 'വെറ്ററൻ',
      meaning: 'പരീക്ഷക്കാലത്തും കുലുങ്ങില്ല',
    },
    master: {
      title: 'മാസ്റ്റർ',
      meaning: 'പഠിക്കാൻ രണ്ടുവട്ടം പറയേണ്ട',
    },
    grandmaster: {
      title: 'ഗ്രാൻഡ്മാസ്റ്റർ',
      meaning: 'മൂന്ന് അധ്യായം മുന്നിൽക്കാണും',
    },
    champion: {
      title: 'ചാമ്പ്യൻ',
      meaning: 'പരീക്ഷ തുടങ്ങും മുമ്പേ ജയിക്കും',
    },
    luminary: {
      title: 'തേജസ്വി',
      meaning: 'വായനശാലയ്ക്കാകെ വെളിച്ചം',
    },
    virtuoso: {
      title: 'വിദ്വാൻ',
      meaning: 'ഏത് വിഷയവും വിരൽത്തുമ്പിൽ',
    },
    sage: {
      title: 'ജ്ഞാനി',
      meaning: 'മറുപടി അതിലും നല്ലൊരു ചോദ്യം',
    },
    paragon: {
      title: 'ഉത്തമൻ',
      meaning: 'എല്ലാവരും കടം വാങ്ങുന്ന നോട്ടിന്റെ ഉടമ',
    },
    titan: {
      title: 'ടൈറ്റൻ',
      meaning: 'പ്രാതലിന് മുമ്പേ പാഠപുസ്തകങ്ങൾ തീർക്കും',
    },
    legend: {
      title: 'ഇതിഹാസം',
      meaning: 'പഠനമുറികളിലെ സംസാരവിഷയം',
    },
    myth: {
      title: 'മിത്ത്',
      meaning: 'പരീക്ഷക്കാലം ഇഷ്ടമാണത്രേ',
    },
    immortal: {
      title: 'അമരൻ',
      meaning: 'എല്ലാ സിലബസിനെയും അതിജീവിച്ചു',
    },
    transcendent: {
      title: 'അതീതൻ',
      meaning: 'തെളിയിക്കാൻ ഒന്നുമില്ല, പഠിക്കാൻ ഏറെ',
    },
  },
  items: {
    sessions_1: {
      title: 'ആദ്യ താൾ',
      description: 'ആദ്യത്തെ പഠന സെഷൻ പൂർത്തിയാക്കൂ',
    },
    sessions_3: {
      title: 'ഹാട്രിക്',
      description: '3 പഠന സെഷനുകൾ പൂർത്തിയാക്കൂ',
    },
    sessions_5: {
      title: 'തുടക്കമായി',
      description: '5 പഠന സെഷനുകൾ പൂർത്തിയാക്കൂ',
    },
    sessions_10: {
      title: 'രണ്ടക്കം',
      description: '10 പഠന സെഷനുകൾ പൂർത്തിയാക്കൂ',
    },
    sessions_15: {
      title: 'താളം കിട്ടി',
      description: '15 പഠന സെഷനുകൾ പൂർത്തിയാക്കൂ',
    },
    sessions_25: {
      title: 'ശീലമായി',
      description: '25 പഠന സെഷനുകൾ പൂർത്തിയാക്കൂ',
    },
    sessions_50: {
      title: 'അമ്പത് തികച്ച പ്രോ',
      description: '50 പഠന സെഷനുകൾ പൂർത്തിയാക്കൂ',
    },
    sessions_100: {
      title: 'സെഞ്ചുറി',
      description: '100 പഠന സെഷനുകൾ പൂർത്തിയാക്കൂ',
    },
    sessions_250: {
      title: 'മേശയുടെ ഉറ്റതോഴൻ',
      description: '250 പഠന സെഷനുകൾ പൂർത്തിയാക്കൂ',
    },
    sessions_500: {
      title: 'തുടക്കങ്ങളുടെ തമ്പുരാൻ',
      description: '500 പഠന സെഷനുകൾ പൂർത്തിയാക്കൂ',
    },
    sessions_750: {
      title: 'മേശ കാത്തിരിക്കുന്നു',
      description: '750 പഠന സെഷനുകൾ പൂർത്തിയാക്കൂ',
    },
    sessions_1000: {
      title: 'ആയിരം തുടക്കങ്ങൾ',
      description: '1,000 പഠന സെഷനുകൾ പൂർത്തിയാക്കൂ',
    },
    duration_1: {
      title: 'ആദ്യ മണിക്കൂർ',
      description: 'ആകെ 1 മണിക്കൂർ പഠിക്കൂ',
    },
    duration_2: {
      title: 'സെക്കൻഡ് ഷോ',
      description: 'ആകെ 2 മണിക്കൂർ പഠിക്കൂ',
    },
    duration_5: {
      title: 'ഇരിപ്പുറച്ചു',
      description: 'ആകെ 5 മണിക്കൂർ പഠിക്കൂ',
    },
    duration_10: {
      title: 'പത്തിന്റെ സമ്പാദ്യം',
      description: 'ആകെ 10 മണിക്കൂർ പഠിക്കൂ',
    },
    duration_15: {
      title: 'വേരുറയ്ക്കുന്നു',
      description: 'ആകെ 15 മണിക്കൂർ പഠിക്കൂ',
    },
    duration_25: {
      title: '25 മണിക്കൂർ വെറ്ററൻ',
      description: 'ആകെ 25 മണിക്കൂർ പഠിക്കൂ',
    },
    duration_50: {
      title: '50 മണിക്കൂർ മിടുക്കൻ',
      description: 'ആകെ 50 മണിക്കൂർ പഠിക്കൂ',
    },
    duration_75: {
      title: '75 മണിക്കൂർ കരുത്തൻ',
      description: 'ആകെ 75 മണിക്കൂർ പഠിക്കൂ',
    },
    duration_100: {
      title: '100 മണിക്കൂർ ഇതിഹാസം',
      description: 'ആകെ 100 മണിക്കൂർ പഠിക്കൂ',
    },
    duration_150: {
      title: '150 മണിക്കൂർ സമർത്ഥൻ',
      description: 'ആകെ 150 മണിക്കൂർ പഠിക്കൂ',
    },
    duration_250: {
      title: '250 മണിക്കൂർ മാസ്റ്റർ',
      description: 'ആകെ 250 മണിക്കൂർ പഠിക്കൂ',
    },
    duration_350: {
      title: '350 മണിക്കൂർ വിദ്വാൻ',
      description: 'ആകെ 350 മണിക്കൂർ പഠിക്കൂ',
    },
    duration_500: {
      title: '500 മണിക്കൂർ ജ്ഞാനി',
      description: 'ആകെ 500 മണിക്കൂർ പഠിക്കൂ',
    },
    duration_750: {
      title: '750 മണിക്കൂർ ടൈറ്റൻ',
      description: 'ആകെ 750 മണിക്കൂർ പഠിക്കൂ',
    },
    duration_1000: {
      title: '1,000 മണിക്കൂർ അമരൻ',
      description: 'ആകെ 1,000 മണിക്കൂർ പഠിക്കൂ',
    },
    duration_1500: {
      title: '1,500 മണിക്കൂർ മിത്ത്',
      description: 'ആകെ 1,500 മണിക്കൂർ പഠിക്കൂ',
    },
    streak_2: {
      title: 'വീണ്ടും ഹാജർ',
      description: 'തുടർച്ചയായി 2 ദിവസം പഠിക്കൂ',
    },
    streak_3: {
      title: 'മുടങ്ങാതെ മൂന്ന്',
      description: 'തുടർച്ചയായി 3 ദിവസം പഠിക്കൂ',
    },
    streak_5: {
      title: 'സ്കൂൾ ആഴ്ച',
      description: 'തുടർച്ചയായി 5 ദിവസം പഠിക്കൂ',
    },
    streak_7: {
      title: 'ഏഴിൽ ഏഴ്',
      description: 'തുടർച്ചയായി 7 ദിവസം പഠിക്കൂ',
    },
    streak_10: {
      title: 'നല്ല ഫോമിൽ',
      description: 'തുടർച്ചയായി 10 ദിവസം പഠിക്കൂ',
    },
    streak_14: {
      title: 'ആഴ്ചവട്ടം രണ്ട്',
      description: 'തുടർച്ചയായി 14 ദിവസം പഠിക്കൂ',
    },
    streak_21: {
      title: 'മുടക്കമില്ല',
      description: 'തുടർച്ചയായി 21 ദിവസം പഠിക്കൂ',
    },
    streak_30: {
      title: 'നിറഞ്ഞ കലണ്ടർ താൾ',
      description: 'തുടർച്ചയായി 30 ദിവസം പഠിക്കൂ',
    },
    streak_40: {
      title: 'നാൽപ്പത് നാളത്തെ തുഴച്ചിൽ',
      description: 'തുടർച്ചയായി 40 ദിവസം പഠിക്കൂ',
    },
    streak_60: {
      title: 'അടിപതറാതെ അറുപത്',
      description: 'തുടർച്ചയായി 60 ദിവസം പഠിക്കൂ',
    },
    streak_75: {
      title: 'മുക്കാൽ വഴി',
      description: 'തുടർച്ചയായി 75 ദിവസം പഠിക്കൂ',
    },
    streak_90: {
      title: 'സീസൺ ടിക്കറ്റ്',
      description: 'തുടർച്ചയായി 90 ദിവസം പഠിക്കൂ',
    },
    streak_100: {
      title: 'നൂറ് നാളിന്റെ ജ്വാല',
      description: 'തുടർച്ചയായി 100 ദിവസം പഠിക്കൂ',
    },
    streak_150: {
      title: 'പിടിച്ചാൽ കിട്ടില്ല',
      description: 'തുടർച്ചയായി 150 ദിവസം പഠിക്കൂ',
    },
    streak_200: {
      title: 'ഇരുനൂറ് അസ്തമയങ്ങൾ',
      description: 'തുടർച്ചയായി 200 ദിവസം പഠിക്കൂ',
    },
    streak_300: {
      title: 'അവസാന ലാപ്പ്',
      description: 'തുടർച്ചയായി 300 ദിവസം പഠിക്കൂ',
    },
    streak_365: {
      title: 'സൂര്യനൊരു വലംവെപ്പ്',
      description: 'തുടർച്ചയായി 365 ദിവസം പഠിക്കൂ',
    },
    goal_1: {
      title: 'ഉന്നം കൃത്യം',
      description: 'ദിവസ പഠന ലക്ഷ്യം നേടൂ',
    },
    goal_3: {
      title: 'വെറും ഭാഗ്യമല്ല',
      description: 'ദിവസ ലക്ഷ്യം 3 തവണ നേടൂ',
    },
    goal_5: {
      title: 'ഒരുപിടി വിജയങ്ങൾ',
      description: 'ദിവസ ലക്ഷ്യം 5 തവണ നേടൂ',
    },
    goal_10: {
      title: 'പത്തിൽ പത്ത്',
      description: 'ദിവസ ലക്ഷ്യം 10 തവണ നേടൂ',
    },
    goal_15: {
      title: 'ലക്ഷ്യവേട്ടക്കാരൻ',
      description: 'ദിവസ ലക്ഷ്യം 15 തവണ നേടൂ',
    },
    goal_20: {
      title: 'വാക്ക് വാക്കാണ്',
      description: 'ദിവസ ലക്ഷ്യം 20 തവണ നേടൂ',
    },
    goal_30: {
      title: 'ഇടവപ്പാതി പോലെ ഉറപ്പ്',
      description: 'ദിവസ ലക്ഷ്യം 30 തവണ നേടൂ',
    },
    goal_50: {
      title: 'പതറാത്ത ഉന്നം',
      description: 'ദിവസ ലക്ഷ്യം 50 തവണ നേടൂ',
    },
    goal_75: {
      title: 'ഘടികാരം പോലെ',
      description: 'ദിവസ ലക്ഷ്യം 75 തവണ നേടൂ',
    },
    goal_100: {
      title: 'കുറിക്കുകൊണ്ട നൂറ് അമ്പുകൾ',
      description: 'ദിവസ ലക്ഷ്യം 100 തവണ നേടൂ',
    },
    goal_150: {
      title: 'പിഴയ്ക്കാറില്ല',
      description: 'ദിവസ ലക്ഷ്യം 150 തവണ നേടൂ',
    },
    goal_200: {
      title: 'ലക്ഷ്യങ്ങളുടെ പേടിസ്വപ്നം',
      description: 'ദിവസ ലക്ഷ്യം 200 തവണ നേടൂ',
    },
    subjects_2: {
      title: 'ഇരട്ടപ്പാത',
      description: '2 വ്യത്യസ്ത വിഷയങ്ങൾ പഠിക്കൂ',
    },
    subjects_3: {
      title: 'ഓൾറൗണ്ടർ',
      description: '3 വ്യത്യസ്ത വിഷയങ്ങൾ പഠിക്കൂ',
    },
    subjects_4: {
      title: 'നാലുകെട്ട്',
      description: '4 വ്യത്യസ്ത വിഷയങ്ങൾ പഠിക്കൂ',
    },
    subjects_5: {
      title: 'അവിയൽ',
      description: '5 വ്യത്യസ്ത വിഷയങ്ങൾ പഠിക്കൂ',
    },
    subjects_6: {
      title: 'കനമുള്ള ബാഗ്',
      description: '6 വ്യത്യസ്ത വിഷയങ്ങൾ പഠിക്കൂ',
    },
    subjects_8: {
      title: 'നീരാളി മോഡ്',
      description: '8 വ്യത്യസ്ത വിഷയങ്ങൾ പഠിക്കൂ',
    },
    subjects_10: {
      title: 'സഞ്ചരിക്കുന്ന വായനശാല',
      description: '10 വ്യത്യസ്ത വിഷയങ്ങൾ പഠിക്കൂ',
    },
    subjects_12: {
      title: 'എല്ലാത്തിലും കൗതുകം',
      description: '12 വ്യത്യസ്ത വിഷയങ്ങൾ പഠിക്കൂ',
    },
    power_hour: {
      title: 'കരുത്തിന്റെ മണിക്കൂർ',
      description: '1 മണിക്കൂർ നീണ്ട ഒറ്റ സെഷൻ പൂർത്തിയാക്കൂ',
    },
    deep_work: {
      title: 'ആഴത്തിലുള്ള പഠനം',
      description: '2 മണിക്കൂർ നീണ്ട ഒറ്റ സെഷൻ പൂർത്തിയാക്കൂ',
    },
    marathoner: {
      title: 'മാരത്തൺ ഓട്ടക്കാരൻ',
      description: '3 മണിക്കൂർ നീണ്ട ഒറ്റ സെഷൻ പൂർത്തിയാക്കൂ',
    },
    ultra_focus: {
      title: 'അറിയിപ്പോ, അതെന്താ?',
      description: '4 മണിക്കൂർ നീണ്ട ഒറ്റ സെഷൻ പൂർത്തിയാക്കൂ',
    },
    iron_focus: {
      title: 'ഉരുക്ക് ഫോക്കസ്',
      description: '5 മണിക്കൂർ നീണ്ട ഒറ്റ സെഷൻ പൂർത്തിയാക്കൂ',
    },
    hyper_focus: {
      title: 'പകുതി ഷിഫ്റ്റ്',
      description: 'ഒറ്റ ദിവസം 4 മണിക്കൂർ പഠിക്കൂ',
    },
    big_day_6: {
      title: 'വമ്പൻ ദിവസം',
      description: 'ഒറ്റ ദിവസം 6 മണിക്കൂർ പഠിക്കൂ',
    },
    big_day_8: {
      title: 'ഫുൾ ഷിഫ്റ്റ്',
      description: 'ഒറ്റ ദിവസം 8 മണിക്കൂർ പഠിക്കൂ',
    },
    big_day_10: {
      title: 'ഓവർടൈം',
      description: 'ഒറ്റ ദിവസം 10 മണിക്കൂർ പഠിക്കൂ',
    },
    days_10: {
      title: 'പരിചിത മുഖം',
      description: '10 വ്യത്യസ്ത ദിവസങ്ങളിൽ പഠിക്കൂ',
    },
    days_25: {
      title: 'പതിവുകാരൻ',
      description: '25 വ്യത്യസ്ത ദിവസങ്ങളിൽ പഠിക്കൂ',
    },
    days_50: {
      title: 'അമ്പത് നല്ല നാളുകൾ',
      description: '50 വ്യത്യസ്ത ദിവസങ്ങളിൽ പഠിക്കൂ',
    },
    days_100: {
      title: 'മെറിറ്റ് ലിസ്റ്റ്',
      description: '100 വ്യത്യസ്ത ദിവസങ്ങളിൽ പഠിക്കൂ',
    },
    days_200: {
      title: 'മിക്ക ദിവസവും ഹാജർ',
      description: '200 വ്യത്യസ്ത ദിവസങ്ങളിൽ പഠിക്കൂ',
    },
    days_365: {
      title: 'ഒരാണ്ടിന്റെ ദിനങ്ങൾ',
      description: '365 വ്യത്യസ്ത ദിവസങ്ങളിൽ പഠിക്കൂ',
    },
    weekend_conqueror: {
      title: 'പാഴാകാത്ത വാരാന്ത്യം',
      description: 'ഒരു വാരാന്ത്യത്തിൽ 3 മണിക്കൂർ പഠിക്കൂ',
    },
    weekend_10: {
      title: 'തിങ്കൾ നേരത്തേയെത്തി',
      description: 'ഒരു വാരാന്ത്യത്തിൽ 10 മണിക്കൂർ പഠിക്കൂ',
    },
    weekend_25: {
      title: 'രണ്ട് നാൾ, ഒരു മേശ',
      description: 'ഒരു വാരാന്ത്യത്തിൽ 25 മണിക്കൂർ പഠിക്കൂ',
    },
    subject_specialist: {
      title: 'ബാലപാഠം കടന്നു',
      description: 'ഒരു വിഷയത്തിൽ 10 മണിക്കൂർ ചെലവിടൂ',
    },
    subject_expert: {
      title: 'എന്തും ചോദിച്ചോളൂ',
      description: 'ഒരു വിഷയത്തിൽ 25 മണിക്കൂർ ചെലവിടൂ',
    },
    subject_authority: {
      title: 'ഇനി പാഠപുസ്തകമെഴുതാം',
      description: 'ഒരു വിഷയത്തിൽ 50 മണിക്കൂർ ചെലവിടൂ',
    },
    early_bird: {
      title: 'പുലരിപ്പക്ഷി',
      description: 'രാവിലെ 8:00-ന് മുമ്പ് ഒരു സെഷൻ തുടങ്ങൂ',
    },
    early_bird_10: {
      title: 'അലാറത്തിനും മുമ്പേ',
      description: 'രാവിലെ 8:00-ന് മുമ്പ് 10 സെഷനുകൾ തുടങ്ങൂ',
    },
    early_bird_50: {
      title: 'സൂര്യനെ ഉണർത്തുന്നവൻ',
      description: 'രാവിലെ 8:00-ന് മുമ്പ് 50 സെഷനുകൾ തുടങ്ങൂ',
    },
    night_owl: {
      title: 'രാപ്പാടി',
      description: 'രാത്രി 9:00-ന് ശേഷം ഒരു സെഷൻ തുടങ്ങൂ',
    },
    night_owl_10: {
      title: 'നിലാവിലെ പഠിതാവ്',
      description: 'രാത്രി 9:00-ന് ശേഷം 10 സെഷനുകൾ തുടങ്ങൂ',
    },
    night_owl_50: {
      title: 'അമ്പിളിയുടെ ചങ്ങാതി',
      description: 'രാത്രി 9:00-ന് ശേഷം 50 സെഷനുകൾ തുടങ്ങൂ',
    },
    busy_3: {
      title: 'മൂന്ന് നേരവും പഠനം',
      description: 'ഒരു ദിവസം 3 സെഷനുകൾ പൂർത്തിയാക്കൂ',
    },
    busy_5: {
      title: 'അഞ്ചങ്ക നാടകം',
      description: 'ഒരു ദിവസം 5 സെഷനുകൾ പൂർത്തിയാക്കൂ',
    },
    busy_8: {
      title: 'വൺസ് മോർ! വൺസ് മോർ!',
      description: 'ഒരു ദിവസം 8 സെഷനുകൾ പൂർത്തിയാക്കൂ',
    },
    perfect_1: {
      title: 'സമ്പൂർണ വിജയം',
      description: 'ഒരാഴ്ചയിൽ പഠിച്ച എല്ലാ ദിവസവും ലക്ഷ്യം നേടൂ',
    },
    perfect_4: {
      title: 'കുറ്റമറ്റ മാസം',
      description: '4 പെർഫെക്റ്റ് ആഴ്ചകൾ നേടൂ',
    },
    perfect_12: {
      title: 'പിഴവില്ലാത്ത സീസൺ',
      description: '12 പെർഫെക്റ്റ് ആഴ്ചകൾ നേടൂ',
    },
    months_3: {
      title: 'ഇവിടെത്തന്നെ കാണും',
      description: '3 വ്യത്യസ്ത മാസങ്ങളിൽ പഠിക്കൂ',
    },
    months_6: {
      title: 'അരക്കൊല്ലം പിന്നിട്ടു',
      description: '6 വ്യത്യസ്ത മാസങ്ങളിൽ പഠിക്കൂ',
    },
    months_12: {
      title: 'പന്ത്രണ്ട് താളുകളും',
      description: '12 വ്യത്യസ്ത മാസങ്ങളിൽ പഠിക്കൂ',
    },
    welcome: {
      title: 'സുസ്വാഗതം',
      description: 'ആദ്യമായി Marlevo തുറക്കൂ',
    },
    midday_focus: {
      title: 'ചിന്തയ്ക്കൊരു സദ്യ',
      description: 'ഉച്ചയ്ക്ക് 12:00-നും 2:00-നും ഇടയിൽ എപ്പോഴെങ്കിലും പഠിക്കൂ',
    },
    weekend_warrior: {
      title: 'വാരാന്ത്യ പോരാളി',
      description: 'ഒരേ വാരാന്ത്യത്തിലെ രണ്ട് ദിവസവും പഠിക്കൂ',
    },
  },
} as const;

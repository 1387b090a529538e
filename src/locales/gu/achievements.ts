/**
 * Carries the Gujarati text for achievements, levels, medals and XP. Thresholds in `items` are
 * written into the descriptions, not interpolated: `sessions_25` says 25 sessions, so a changed
 * threshold needs its text changed too. Gujarati puts the total first, so placeholders work by
 * name: earned 34 and total 104 give "104 માંથી 34". `_one` covers 0 and 1, and both forms exist
 * even where the noun doesn't change. `xpSuffix` and `daySuffix` start with a space because they
 * follow a number directly. `perfect_1` asks for the goal on each day studied that week, not on
 * all seven days.
 */
export const achievements = {
  screen: {
    totalsAndNextUp: 'તમારા કુલ આંકડા અને હવે પછી',
    nextUp: 'હવે પછી',
    collections: 'કલેક્શન',
    levelCostFootnote: 'દરેક લેવલ પાછલા કરતાં વધુ XP માંગે છે.',
    xpHistory: 'XP ઇતિહાસ',
    historySubtitle_one: '{{count}} સિદ્ધિમાંથી {{xp}} XP',
    historySubtitle_other: '{{count}} સિદ્ધિઓમાંથી {{xp}} XP',
  },
  levelCard: {
    aboutLevels: 'લેવલ વિશે',
    level: 'લેવલ',
    xpSuffix: ' XP',
    topLevel: 'સૌથી ઊંચા લેવલ પર પહોંચી ગયા.',
    xpToLevel: 'લેવલ {{level}} સુધી {{xp}} XP',
    medalA11y: '{{count}} {{medal}}, બધા જુઓ',
    earnedOfTotal: '{{total}} માંથી {{earned}} મેળવ્યા',
    xpHistory: 'XP ઇતિહાસ',
  },
  levelsSheet: {
    title: 'લેવલ',
    subtitle_one: '{{count}} લેવલ · દરેક લેવલ પાછલા કરતાં વધુ XP માંગે છે',
    subtitle_other: '{{count}} લેવલ · દરેક લેવલ પાછલા કરતાં વધુ XP માંગે છે',
    intro:
      'તમે મેળવેલી દરેક સિદ્ધિથી XP વધે છે, અને XP પરથી તમારું લેવલ નક્કી થાય છે. લેવલ તમે જે પૂરું કરો તેનાથી મળે છે, એપમાં વિતાવેલા સમયથી ક્યારેય નહીં.',
    start: 'શરૂઆત',
    xpAmount: '{{xp}} XP',
    you: 'તમે',
    xpRemaining: '+{{xp}}',
  },
  row: {
    earned: 'મેળવ્યું · +{{xp}} XP',
    notYet: 'હજુ નહીં · +{{xp}} XP',
    xpGain: '+{{xp}} XP',
  },
  progress: {
    of: '{{goal}} માંથી {{done}}',
    sessions_one: '{{goal}} માંથી {{done}} સેશન',
    sessions_other: '{{goal}} માંથી {{done}} સેશન',
    days_one: '{{goal}} માંથી {{done}} દિવસ',
    days_other: '{{goal}} માંથી {{done}} દિવસ',
    subjects_one: '{{goal}} માંથી {{done}} વિષય',
    subjects_other: '{{goal}} માંથી {{done}} વિષયો',
    weeks_one: '{{goal}} માંથી {{done}} અઠવાડિયું',
    weeks_other: '{{goal}} માંથી {{done}} અઠવાડિયાં',
    months_one: '{{goal}} માંથી {{done}} મહિનો',
    months_other: '{{goal}} માંથી {{done}} મહિના',
  },
  nextUp: {
    sessionsToGo_one: '{{count}} સેશન બાકી',
    sessionsToGo_other: '{{count}} સેશન બાકી',
    daysToGo_one: '{{count}} દિવસ બાકી',
    daysToGo_other: '{{count}} દિવસ બાકી',
    subjectsToGo_one: '{{count}} વિષય બાકી',
    subjectsToGo_other: '{{count}} વિષયો બાકી',
    minutesToGo_one: '{{count}} મિનિટ બાકી',
    minutesToGo_other: '{{count}} મિનિટ બાકી',
    hoursToGo_one: '{{count}} કલાક બાકી',
    hoursToGo_other: '{{count}} કલાક બાકી',
  },
  collectionCard: {
    a11y: '{{label}}, {{total}} માંથી {{earned}} મેળવ્યા',
    allEarned_one: 'બધા {{count}} મેળવ્યા',
    allEarned_other: 'બધા {{count}} મેળવ્યા',
    earnedOf: '{{total}} માંથી {{earned}}',
  },
  collectionSheet: {
    subtitle: '{{total}} માંથી {{earned}} મેળવ્યા · {{blurb}}',
  },
  totals: {
    sessions: 'સેશન',
    hours_one: 'કલાક',
    hours_other: 'કલાક',
    minutes_one: 'મિનિટ',
    minutes_other: 'મિનિટ',
    currentStreak: 'હાલની સ્ટ્રીક',
    daySuffix_one: ' દિવસ',
    daySuffix_other: ' દિવસ',
    activeDays: 'સક્રિય દિવસો',
  },
  collections: {
    sessions: {
      label: 'સેશન',
      blurb: 'પૂરાં કરેલાં સેશન',
    },
    duration: {
      label: 'કલાક',
      blurb: 'ફોકસ સમય',
    },
    streak: {
      label: 'સ્ટ્રીક',
      blurb: 'સતત દિવસો',
    },
    goal_met: {
      label: 'લક્ષ્ય',
      blurb: 'પૂરાં થયેલાં દૈનિક લક્ષ્ય',
    },
    subjects: {
      label: 'વિષયો',
      blurb: 'ભણેલા વિષયો',
    },
    special: {
      label: 'ખાસ',
      blurb: 'એક વારની સિદ્ધિઓ',
    },
  },
  groups: {
    gettingStarted: 'શરૂઆત',
    deepFocus: 'ઊંડું ફોકસ',
    bigDays: 'મોટા દિવસો',
    daysStudied: 'ભણેલા દિવસો',
    weekends: 'વીકએન્ડ',
    subjectDepth: 'વિષયની ઊંડાઈ',
    earlyBird: 'વહેલું પક્ષી',
    nightOwl: 'રાતનું ઘુવડ',
    busyDays: 'વ્યસ્ત દિવસો',
    perfectWeeks: 'પરફેક્ટ અઠવાડિયાં',
    longevity: 'લાંબી સફર',
    oneOffs: 'એક વારની',
  },
  medals: {
    bronze: 'બ્રોન્ઝ',
    silver: 'સિલ્વર',
    gold: 'ગોલ્ડ',
    legendary: 'લેજન્ડરી',
  },
  medalBlurbs: {
    bronze: 'બ્રોન્ઝ પગથિયાં',
    silver: 'સિલ્વર પગથિયાં',
    gold: 'ગોલ્ડ પગથિયાં',
    legendary: 'સૌથી અઘરાં પગથિયાં',
  },
  levels: {
    novice: {
      title: 'નવોદિત',
      meaning: 'હજુ તો બસ શરૂઆત',
    },
    apprentice: {
      title: 'શિખાઉ',
      meaning: 'શીખવાની રીત શીખે છે',
    },
    student: {
      title: 'વિદ્યાર્થી',
      meaning: 'પેન્સિલ છોલીને રોજ હાજર',
    },
    scholar: {
      title: 'અભ્યાસુ',
      meaning: 'દિલથી ભણે છે, ફૂટનોટ સહિત',
    },
    adept: {
      title: 'કુશળ',
      meaning: 'કલાકેકલાકનો પાકો હિસાબ',
    },
    specialist: {
      title: 'નિષ્ણાત',
      meaning: 'ઊંડે ઊતરીને ત્યાં જ મુકામ',
    },
    expert: {
      title: 'એક્સપર્ટ',
      meaning: 'અઘરાં પ્રકરણ પણ ડાબા હાથનો ખેલ',
    },
    veteran: {
      title: 'અનુભવી',
      meaning: 'પરીક્ષાની મોસમમાં પણ અડગ',
    },
    master: {
      title: 'માસ્ટર',
      meaning: 'કોઈના કહ્યા વગર ભણે છે',
    },
    grandmaster: {
      title: 'ગ્રાન્ડમાસ્ટર',
      meaning: 'ત્રણ પ્રકરણ આગળનો વિચાર',
    },
    champion: {
      title: 'ચેમ્પિયન',
      meaning: 'પરીક્ષા પહેલાં જ જીત પાકી',
    },
    luminary: {
      title: 'દીપસ્તંભ',
      meaning: 'આખી લાઇબ્રેરીનું અજવાળું',
    },
    virtuoso: {
      title: 'પારંગત',
      meaning: 'દરેક વિષય આંગળીના ટેરવે',
    },
    sage: {
      title: 'ઋષિ',
      meaning: 'જવાબમાં વધુ સારો સવાલ',
    },
    paragon: {
      title: 'આદર્શ',
      meaning: 'જેમની નોટ્સ સૌ માંગે છે',
    },
    titan: {
      title: 'મહારથી',
      meaning: 'નાસ્તા પહેલાં આખાં થોથાં હજમ',
    },
    legend: {
      title: 'દંતકથા',
      meaning: 'વાંચનાલયોમાં જેમની વાતો થાય છે',
    },
    myth: {
      title: 'મિથક',
      meaning: 'કહેવાય છે કે એમને પરીક્ષા ગમે છે',
    },
    immortal: {
      title: 'અમર',
      meaning: 'અભ્યાસક્રમો બદલાયા, પણ પોતે અડીખમ',
    },
    transcendent: {
      title: 'સર્વોપરી',
      meaning: 'સાબિત કંઈ નથી કરવું, શીખવું બધું છે',
    },
  },
  items: {
    sessions_1: {
      title: 'પહેલું પાનું',
      description: 'તમારું પહેલું સ્ટડી સેશન પૂરું કરો',
    },
    sessions_3: {
      title: 'હેટ્રિક',
      description: '3 સ્ટડી સેશન પૂરાં કરો',
    },
    sessions_5: {
      title: 'પાંચની તાળી',
      description: '5 સ્ટડી સેશન પૂરાં કરો',
    },
    sessions_10: {
      title: 'બે આંકડામાં',
      description: '10 સ્ટડી સેશન પૂરાં કરો',
    },
    sessions_15: {
      title: 'ગાડી પાટે ચડી',
      description: '15 સ્ટડી સેશન પૂરાં કરો',
    },
    sessions_25: {
      title: 'ટેવ પડી ગઈ',
      description: '25 સ્ટડી સેશન પૂરાં કરો',
    },
    sessions_50: {
      title: 'પચાસ નવી શરૂઆત',
      description: '50 સ્ટડી સેશન પૂરાં કરો',
    },
    sessions_100: {
      title: 'સદીવીર',
      description: '100 સ્ટડી સેશન પૂરાં કરો',
    },
    sessions_250: {
      title: 'ટેબલ પર કાયમી ધામા',
      description: '250 સ્ટડી સેશન પૂરાં કરો',
    },
    sessions_500: {
      title: 'શરૂઆતના ઉસ્તાદ',
      description: '500 સ્ટડી સેશન પૂરાં કરો',
    },
    sessions_750: {
      title: 'ટેબલને તમારી માયા',
      description: '750 સ્ટડી સેશન પૂરાં કરો',
    },
    sessions_1000: {
      title: 'હજાર ક્લબ',
      description: '1,000 સ્ટડી સેશન પૂરાં કરો',
    },
    duration_1: {
      title: 'પહેલો કલાક',
      description: 'કુલ 1 કલાક ભણો',
    },
    duration_2: {
      title: 'ડબલ શો',
      description: 'કુલ 2 કલાક ભણો',
    },
    duration_5: {
      title: 'બેઠક જામી',
      description: 'કુલ 5 કલાક ભણો',
    },
    duration_10: {
      title: 'ખાતામાં દસ જમા',
      description: 'કુલ 10 કલાક ભણો',
    },
    duration_15: {
      title: 'ફાવટ આવી ગઈ',
      description: 'કુલ 15 કલાક ભણો',
    },
    duration_25: {
      title: 'એક દિવસ ઉપર થોડું',
      description: 'કુલ 25 કલાક ભણો',
    },
    duration_50: {
      title: 'બે દિવસની ડૂબકી',
      description: 'કુલ 50 કલાક ભણો',
    },
    duration_75: {
      title: 'ત્રણ દિવસનો નિચોડ',
      description: 'કુલ 75 કલાક ભણો',
    },
    duration_100: {
      title: 'ત્રણ આંકડામાં',
      description: 'કુલ 100 કલાક ભણો',
    },
    duration_150: {
      title: 'છ દિવસનું અઠવાડિયું',
      description: 'કુલ 150 કલાક ભણો',
    },
    duration_250: {
      title: 'દસ દિવસનું ડહાપણ',
      description: 'કુલ 250 કલાક ભણો',
    },
    duration_350: {
      title: 'ફોકસનું પખવાડિયું',
      description: 'કુલ 350 કલાક ભણો',
    },
    duration_500: {
      title: 'અડધો હજાર',
      description: 'કુલ 500 કલાક ભણો',
    },
    duration_750: {
      title: 'મહિનાભરના કલાકો',
      description: 'કુલ 750 કલાક ભણો',
    },
    duration_1000: {
      title: '1,000 કલાકના અમર',
      description: 'કુલ 1,000 કલાક ભણો',
    },
    duration_1500: {
      title: 'સમયના રખેવાળ',
      description: 'કુલ 1,500 કલાક ભણો',
    },
    streak_2: {
      title: 'ફરી હાજર',
      description: 'સતત 2 દિવસ ભણો',
    },
    streak_3: {
      title: '3 દિવસની સ્ટ્રીક',
      description: 'સતત 3 દિવસ ભણો',
    },
    streak_5: {
      title: 'શાળાનું અઠવાડિયું',
      description: 'સતત 5 દિવસ ભણો',
    },
    streak_7: {
      title: 'સાતમાંથી સાત',
      description: 'સતત 7 દિવસ ભણો',
    },
    streak_10: {
      title: 'રંગ જામ્યો',
      description: 'સતત 10 દિવસ ભણો',
    },
    streak_14: {
      title: 'અઠવાડિયાના બે ફેરા',
      description: 'સતત 14 દિવસ ભણો',
    },
    streak_21: {
      title: 'એક પણ ખાડો નહીં',
      description: 'સતત 21 દિવસ ભણો',
    },
    streak_30: {
      title: 'કૅલેન્ડરનું આખું પાનું',
      description: 'સતત 30 દિવસ ભણો',
    },
    streak_40: {
      title: 'ચાલીસ દિવસનું તપ',
      description: 'સતત 40 દિવસ ભણો',
    },
    streak_60: {
      title: 'સાઠ દિવસ અડીખમ',
      description: 'સતત 60 દિવસ ભણો',
    },
    streak_75: {
      title: 'ડાયમંડ સ્ટ્રીક',
      description: 'સતત 75 દિવસ ભણો',
    },
    streak_90: {
      title: 'સીઝન પાસ',
      description: 'સતત 90 દિવસ ભણો',
    },
    streak_100: {
      title: 'સો દિવસની અખંડ જ્યોત',
      description: 'સતત 100 દિવસ ભણો',
    },
    streak_150: {
      title: 'રોક્યા ન રોકાય',
      description: 'સતત 150 દિવસ ભણો',
    },
    streak_200: {
      title: 'બસો સૂર્યાસ્ત',
      description: 'સતત 200 દિવસ ભણો',
    },
    streak_300: {
      title: 'મંજિલ નજર સામે',
      description: 'સતત 300 દિવસ ભણો',
    },
    streak_365: {
      title: 'સૂર્યની એક પ્રદક્ષિણા',
      description: 'સતત 365 દિવસ ભણો',
    },
    goal_1: {
      title: 'તીર નિશાન પર',
      description: 'તમારું દૈનિક અભ્યાસ લક્ષ્ય પૂરું કરો',
    },
    goal_3: {
      title: 'આ તુક્કો નથી',
      description: 'તમારું દૈનિક લક્ષ્ય 3 વાર પૂરું કરો',
    },
    goal_5: {
      title: 'મુઠ્ઠીભર જીત',
      description: 'તમારું દૈનિક લક્ષ્ય 5 વાર પૂરું કરો',
    },
    goal_10: {
      title: 'દસમાંથી દસ',
      description: 'તમારું દૈનિક લક્ષ્ય 10 વાર પૂરું કરો',
    },
    goal_15: {
      title: 'લક્ષ્યવેધી',
      description: 'તમારું દૈનિક લક્ષ્ય 15 વાર પૂરું કરો',
    },
    goal_20: {
      title: 'વચનના પાકા',
      description: 'તમારું દૈનિક લક્ષ્ય 20 વાર પૂરું કરો',
    },
    goal_30: {
      title: 'સૂરજ જેવા નિયમિત',
      description: 'તમારું દૈનિક લક્ષ્ય 30 વાર પૂરું કરો',
    },
    goal_50: {
      title: 'અચૂક નિશાન',
      description: 'તમારું દૈનિક લક્ષ્ય 50 વાર પૂરું કરો',
    },
    goal_75: {
      title: 'ઘડિયાળના કાંટે',
      description: 'તમારું દૈનિક લક્ષ્ય 75 વાર પૂરું કરો',
    },
    goal_100: {
      title: 'સો સચોટ નિશાન',
      description: 'તમારું દૈનિક લક્ષ્ય 100 વાર પૂરું કરો',
    },
    goal_150: {
      title: 'ભાગ્યે જ ચૂકે',
      description: 'તમારું દૈનિક લક્ષ્ય 150 વાર પૂરું કરો',
    },
    goal_200: {
      title: 'લક્ષ્ય તમારાથી ડરે',
      description: 'તમારું દૈનિક લક્ષ્ય 200 વાર પૂરું કરો',
    },
    subjects_2: {
      title: 'બે પાટે દોડતું મગજ',
      description: '2 અલગ-અલગ વિષયો ભણો',
    },
    subjects_3: {
      title: 'ત્રિવેણી સંગમ',
      description: '3 અલગ-અલગ વિષયો ભણો',
    },
    subjects_4: {
      title: 'ચારેય દિશા',
      description: '4 અલગ-અલગ વિષયો ભણો',
    },
    subjects_5: {
      title: 'પંચરંગી થાળી',
      description: '5 અલગ-અલગ વિષયો ભણો',
    },
    subjects_6: {
      title: 'ભારે દફતર',
      description: '6 અલગ-અલગ વિષયો ભણો',
    },
    subjects_8: {
      title: 'ઑક્ટોપસ મોડ',
      description: '8 અલગ-અલગ વિષયો ભણો',
    },
    subjects_10: {
      title: 'પુનર્જાગરણના વિદ્વાન',
      description: '10 અલગ-અલગ વિષયો ભણો',
    },
    subjects_12: {
      title: 'બધું જાણવાની તાલાવેલી',
      description: '12 અલગ-અલગ વિષયો ભણો',
    },
    power_hour: {
      title: 'પાવર અવર',
      description: '1 કલાકનું એક સેશન પૂરું કરો',
    },
    deep_work: {
      title: 'ડીપ વર્ક',
      description: '2 કલાકનું એક સેશન પૂરું કરો',
    },
    marathoner: {
      title: 'મેરેથોન દોડવીર',
      description: '3 કલાકનું એક સેશન પૂરું કરો',
    },
    ultra_focus: {
      title: 'નોટિફિકેશન? એ શું?',
      description: '4 કલાકનું એક સેશન પૂરું કરો',
    },
    iron_focus: {
      title: 'લોખંડી ફોકસ',
      description: '5 કલાકનું એક સેશન પૂરું કરો',
    },
    hyper_focus: {
      title: 'અડધી શિફ્ટ',
      description: 'એક જ દિવસમાં 4 કલાક ભણો',
    },
    big_day_6: {
      title: 'દિવસ ચોપડીઓને નામ',
      description: 'એક જ દિવસમાં 6 કલાક ભણો',
    },
    big_day_8: {
      title: 'આખી શિફ્ટ',
      description: 'એક જ દિવસમાં 8 કલાક ભણો',
    },
    big_day_10: {
      title: 'ઓવરટાઇમ',
      description: 'એક જ દિવસમાં 10 કલાક ભણો',
    },
    days_10: {
      title: 'જાણીતો ચહેરો',
      description: '10 અલગ-અલગ દિવસે ભણો',
    },
    days_25: {
      title: 'રોજના સાથી',
      description: '25 અલગ-અલગ દિવસે ભણો',
    },
    days_50: {
      title: 'પચાસ સારા દિવસ',
      description: '50 અલગ-અલગ દિવસે ભણો',
    },
    days_100: {
      title: 'મેરિટ લિસ્ટમાં નામ',
      description: '100 અલગ-અલગ દિવસે ભણો',
    },
    days_200: {
      title: 'રજા ઓછી, હાજરી વધુ',
      description: '200 અલગ-અલગ દિવસે ભણો',
    },
    days_365: {
      title: 'વરસ જેટલા દિવસ',
      description: '365 અલગ-અલગ દિવસે ભણો',
    },
    weekend_conqueror: {
      title: 'વીકએન્ડ વસૂલ',
      description: 'એક વીકએન્ડમાં કુલ 3 કલાક ભણો',
    },
    weekend_10: {
      title: 'સોમવાર વહેલો આવ્યો',
      description: 'એક વીકએન્ડમાં કુલ 10 કલાક ભણો',
    },
    weekend_25: {
      title: 'બે દિવસ, એક ટેબલ',
      description: 'એક વીકએન્ડમાં કુલ 25 કલાક ભણો',
    },
    subject_specialist: {
      title: 'પાયો પાકો',
      description: 'એક વિષય પર 10 કલાક આપો',
    },
    subject_expert: {
      title: 'કંઈ પણ પૂછો',
      description: 'એક વિષય પર 25 કલાક આપો',
    },
    subject_authority: {
      title: 'પાઠ્યપુસ્તક લખી શકે',
      description: 'એક વિષય પર 50 કલાક આપો',
    },
    early_bird: {
      title: 'વહેલું પક્ષી',
      description: 'સવારે 8:00 AM પહેલાં સેશન શરૂ કરો',
    },
    early_bird_10: {
      title: 'એલાર્મથી પણ વહેલા',
      description: 'સવારે 8:00 AM પહેલાં 10 સેશન શરૂ કરો',
    },
    early_bird_50: {
      title: 'સૂરજને જગાડનાર',
      description: 'સવારે 8:00 AM પહેલાં 50 સેશન શરૂ કરો',
    },
    night_owl: {
      title: 'રાતનું ઘુવડ',
      description: 'રાત્રે 9:00 PM પછી સેશન શરૂ કરો',
    },
    night_owl_10: {
      title: 'ચાંદનીના સાથી',
      description: 'રાત્રે 9:00 PM પછી 10 સેશન શરૂ કરો',
    },
    night_owl_50: {
      title: 'ચાંદો તમને ઓળખે છે',
      description: 'રાત્રે 9:00 PM પછી 50 સેશન શરૂ કરો',
    },
    busy_3: {
      title: 'ત્રણ ટંકનો અભ્યાસ',
      description: 'એક દિવસમાં 3 સેશન પૂરાં કરો',
    },
    busy_5: {
      title: 'પંચાંકી નાટક',
      description: 'એક દિવસમાં 5 સેશન પૂરાં કરો',
    },
    busy_8: {
      title: 'વન્સ મોર! વન્સ મોર!',
      description: 'એક દિવસમાં 8 સેશન પૂરાં કરો',
    },
    perfect_1: {
      title: 'ક્લીન સ્વીપ',
      description: 'એક અઠવાડિયામાં જેટલા દિવસ ભણો, તે દરેક દિવસે લક્ષ્ય પૂરું કરો',
    },
    perfect_4: {
      title: 'બેદાગ મહિનો',
      description: '4 પરફેક્ટ અઠવાડિયાં મેળવો',
    },
    perfect_12: {
      title: 'દોષરહિત ક્વાર્ટર',
      description: '12 પરફેક્ટ અઠવાડિયાં મેળવો',
    },
    months_3: {
      title: 'લાંબી રેસના ઘોડા',
      description: '3 અલગ-અલગ મહિનામાં ભણો',
    },
    months_6: {
      title: 'અડધું વરસ પાર',
      description: '6 અલગ-અલગ મહિનામાં ભણો',
    },
    months_12: {
      title: 'બારેય માસ',
      description: '12 અલગ-અલગ મહિનામાં ભણો',
    },
    welcome: {
      title: 'ભલે પધાર્યા',
      description: 'પહેલી વાર Marlevo ખોલો',
    },
    midday_focus: {
      title: 'બપોરની ગતિ',
      description: 'બપોરે 12:00 PM થી 2:00 PM વચ્ચે ગમે ત્યારે ભણો',
    },
    weekend_warrior: {
      title: 'વીકએન્ડના યોદ્ધા',
      description: 'એક જ વીકએન્ડના બંને દિવસે ભણો',
    },
  },
} as const;

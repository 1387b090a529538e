/**
 * Supplies the Hebrew text for achievements, levels, medals and XP. Counted strings use the
 * i18next suffixes `_one`, `_two` and `_other`, since Hebrew has a dual: `minutesToGo` spells out
 * one and two in words and prints the number only from `_other`, so 5 shows as a digit. The
 * `progress` strings show `done` and `goal`, yet their form is still chosen by a separate `count`.
 * `xpSuffix` and the `daySuffix` forms begin with a space that keeps them apart from the preceding
 * number. In `items`, a trailing number is a threshold repeated in the description, as in
 * `sessions_10`, so both change together.
 */
export const achievements = {
  screen: {
    totalsAndNextUp: 'הסיכומים שלך והבא בתור',
    nextUp: 'הבא בתור',
    collections: 'אוספים',
    levelCostFootnote: 'כל רמה דורשת יותר מקודמתה.',
    xpHistory: 'היסטוריית XP',
    historySubtitle_one: '{{xp}} XP מהישג אחד',
    historySubtitle_two: '{{xp}} XP משני הישגים',
    historySubtitle_other: '{{xp}} XP מ־{{count}} הישגים',
  },
  levelCard: {
    aboutLevels: 'מידע על הרמות',
    level: 'רמה',
    xpSuffix: ' XP',
    topLevel: 'הגעת לרמה הגבוהה ביותר.',
    xpToLevel: 'עוד {{xp}} XP לרמה {{level}}',
    medalA11y: '{{count}} בדרגת {{medal}}, הצגת הכול',
    earnedOfTotal: 'הושגו {{earned}} מתוך {{total}}',
    xpHistory: 'היסטוריית XP',
  },
  levelsSheet: {
    title: 'רמות',
    subtitle_one: 'רמה אחת · כל רמה דורשת יותר מקודמתה',
    subtitle_two: 'שתי רמות · כל רמה דורשת יותר מקודמתה',
    subtitle_other: '{{count}} רמות · כל רמה דורשת יותר מקודמתה',
    intro:
      'על כל הישג מקבלים XP, וה־XP קובע את הרמה. עולים ברמות בזכות מה שמשלימים, אף פעם לא בזכות הזמן שמבלים באפליקציה.',
    start: 'התחלה',
    xpAmount: '{{xp}} XP',
    you: 'כאן',
    xpRemaining: '+{{xp}}',
  },
  row: {
    earned: 'הושג · +{{xp}} XP',
    notYet: 'עוד לא · +{{xp}} XP',
    xpGain: '+{{xp}} XP',
  },
  progress: {
    of: '{{done}} מתוך {{goal}}',
    sessions_one: '{{done}} מתוך {{goal}} סשן',
    sessions_two: '{{done}} מתוך {{goal}} סשנים',
    sessions_other: '{{done}} מתוך {{goal}} סשנים',
    days_one: '{{done}} מתוך {{goal}} יום',
    days_two: '{{done}} מתוך {{goal}} ימים',
    days_other: '{{done}} מתוך {{goal}} ימים',
    subjects_one: '{{done}} מתוך {{goal}} מקצוע',
    subjects_two: '{{done}} מתוך {{goal}} מקצועות',
    subjects_other: '{{done}} מתוך {{goal}} מקצועות',
    weeks_one: '{{done}} מתוך {{goal}} שבוע',
    weeks_two: '{{done}} מתוך {{goal}} שבועות',
    weeks_other: '{{done}} מתוך {{goal}} שבועות',
    months_one: '{{done}} מתוך {{goal}} חודש',
    months_two: '{{done}} מתוך {{goal}} חודשים',
    months_other: '{{done}} מתוך {{goal}} חודשים',
  },
  nextUp: {
    sessionsToGo_one: 'נשאר סשן אחד',
    sessionsToGo_two: 'נשארו שני סשנים',
    sessionsToGo_other: 'נשארו {{count}} סשנים',
    daysToGo_one: 'נשאר יום אחד',
    daysToGo_two: 'נשארו יומיים',
    daysToGo_other: 'נשארו {{count}} ימים',
    subjectsToGo_one: 'נשאר מקצוע אחד',
    subjectsToGo_two: 'נשארו שני מקצועות',
    subjectsToGo_other: 'נשארו {{count}} מקצועות',
    minutesToGo_one: 'נשארה דקה אחת',
    minutesToGo_two: 'נשארו שתי דקות',
    minutesToGo_other: 'נשארו {{count}} דק׳',
    hoursToGo_one: 'נשארה שעה אחת',
    hoursToGo_two: 'נשארו שעתיים',
    hoursToGo_other: 'נשארו {{count}} שעות',
  },
  collectionCard: {
    a11y: '{{label}}, הושגו {{earned}} מתוך {{total}}',
    allEarned_one: 'הכול הושג',
    allEarned_two: 'שניהם הושגו',
    allEarned_other: 'כל ה־{{count}} הושגו',
    earnedOf: '{{earned}} מתוך {{total}}',
  },
  collectionSheet: {
    subtitle: 'הושגו {{earned}} מתוך {{total}} · {{blurb}}',
  },
  totals: {
    sessions: 'סשנים',
    hours_one: 'שעה',
    hours_two: 'שעות',
    hours_other: 'שעות',
    minutes_one: 'דקה',
    minutes_two: 'דקות',
    minutes_other: 'דקות',
    currentStreak: 'רצף נוכחי',
    daySuffix_one: ' יום',
    daySuffix_two: ' ימים',
    daySuffix_other: ' ימים',
    activeDays: 'ימים פעילים',
  },
  collections: {
    sessions: {
      label: 'סשנים',
      blurb: 'סשנים שהושלמו',
    },
    duration: {
      label: 'שעות',
      blurb: 'זמן ריכוז',
    },
    streak: {
      label: 'רצפים',
      blurb: 'ימים ברצף',
    },
    goal_met: {
      label: 'יעדים',
      blurb: 'יעדים יומיים שהושגו',
    },
    subjects: {
      label: 'מקצועות',
      blurb: 'מקצועות שנלמדו',
    },
    special: {
      label: 'מיוחדים',
      blurb: 'הישגים חד־פעמיים',
    },
  },
  groups: {
    gettingStarted: 'צעדים ראשונים',
    deepFocus: 'ריכוז עמוק',
    bigDays: 'ימים גדולים',
    daysStudied: 'ימי למידה',
    weekends: 'סופי שבוע',
    subjectDepth: 'העמקה במקצוע',
    earlyBird: 'ציפור מוקדמת',
    nightOwl: 'ינשוף לילה',
    busyDays: 'ימים עמוסים',
    perfectWeeks: 'שבועות מושלמים',
    longevity: 'לאורך זמן',
    oneOffs: 'חד־פעמיים',
  },
  medals: {
    bronze: 'ארד',
    silver: 'כסף',
    gold: 'זהב',
    legendary: 'אגדי',
  },
  medalBlurbs: {
    bronze: 'שלבי ארד',
    silver: 'שלבי כסף',
    gold: 'שלבי זהב',
    legendary: 'השלבים הקשים ביותר',
  },
  levels: {
    novice: {
      title: 'טירון',
      meaning: 'רק יוצאים לדרך',
    },
    apprentice: {
      title: 'חניך',
      meaning: 'לומדים איך ללמוד',
    },
    student: {
      title: 'תלמיד',
      meaning: 'מגיעים עם עיפרון מחודד',
    },
    scholar: {
      title: 'למדן',
      meaning: 'קורא גם את הערות השוליים',
    },
    adept: {
      title: 'מיומן',
      meaning: 'יודע לאן הולכות השעות',
    },
    specialist: {
      title: 'מומחה תחום',
      meaning: 'צוללים לעומק ונשארים שם',
    },
    expert: {
      title: 'מומחה',
      meaning: 'אצלו פרקים קשים נראים קלים',
    },
    veteran: {
      title: 'ותיק',
      meaning: 'לא נבהל מתקופת מבחנים',
    },
    master: {
      title: 'מאסטר',
      meaning: 'לומד בלי שיבקשו ממנו פעמיים',
    },
    grandmaster: {
      title: 'גרנדמאסטר',
      meaning: 'חושב שלושה פרקים קדימה',
    },
    champion: {
      title: 'אלוף',
      meaning: 'מנצח עוד לפני שהמבחן מתחיל',
    },
    luminary: {
      title: 'מאור',
      meaning: 'מאיר את כל הספרייה',
    },
    virtuoso: {
      title: 'וירטואוז',
      meaning: 'מנגן כל מקצוע בעל פה',
    },
    sage: {
      title: 'חכם',
      meaning: 'עונה בשאלה טובה יותר',
    },
    paragon: {
      title: 'מופת',
      meaning: 'הסיכומים שלו עוברים מיד ליד',
    },
    titan: {
      title: 'טיטאן',
      meaning: 'מרים ספרי לימוד לפני ארוחת הבוקר',
    },
    legend: {
      title: 'אגדה',
      meaning: 'לוחשים את השם בחדרי העיון',
    },
    myth: {
      title: 'מיתוס',
      meaning: 'לפי השמועה נהנה משבוע המבחנים',
    },
    immortal: {
      title: 'בן אלמוות',
      meaning: 'שרד כל תוכנית לימודים',
    },
    transcendent: {
      title: 'נעלה',
      meaning: 'אין מה להוכיח, יש מה ללמוד',
    },
  },
  items: {
    sessions_1: {
      title: 'עמוד ראשון',
      description: 'להשלים את סשן הלמידה הראשון',
    },
    sessions_3: {
      title: 'שלושער',
      description: 'להשלים 3 סשני למידה',
    },
    sessions_5: {
      title: 'חמסה',
      description: 'להשלים 5 סשני למידה',
    },
    sessions_10: {
      title: 'שתי ספרות',
      description: 'להשלים 10 סשני למידה',
    },
    sessions_15: {
      title: 'נכנסים לקצב',
      description: 'להשלים 15 סשני למידה',
    },
    sessions_25: {
      title: 'כוחו של הרגל',
      description: 'להשלים 25 סשני למידה',
    },
    sessions_50: {
      title: 'חמישים התחלות חדשות',
      description: 'להשלים 50 סשני למידה',
    },
    sessions_100: {
      title: 'מועדון המאה',
      description: 'להשלים 100 סשני למידה',
    },
    sessions_250: {
      title: 'חלק מהנוף',
      description: 'להשלים 250 סשני למידה',
    },
    sessions_500: {
      title: 'מתחילים סדרתיים',
      description: 'להשלים 500 סשני למידה',
    },
    sessions_750: {
      title: 'השולחן כבר מתגעגע',
      description: 'להשלים 750 סשני למידה',
    },
    sessions_1000: {
      title: 'אלף התחלות',
      description: 'להשלים 1,000 סשני למידה',
    },
    duration_1: {
      title: 'שעה טובה',
      description: 'ללמוד שעה אחת בסך הכול',
    },
    duration_2: {
      title: 'שעתיים של חסד',
      description: 'ללמוד שעתיים בסך הכול',
    },
    duration_5: {
      title: '5 שעות על הכיסא',
      description: 'ללמוד 5 שעות בסך הכול',
    },
    duration_10: {
      title: 'עשר בקופה',
      description: 'ללמוד 10 שעות בסך הכול',
    },
    duration_15: {
      title: 'מרגישים בבית',
      description: 'ללמוד 15 שעות בסך הכול',
    },
    duration_25: {
      title: 'ותיק 25 השעות',
      description: 'ללמוד 25 שעות בסך הכול',
    },
    duration_50: {
      title: 'למדן 50 השעות',
      description: 'ללמוד 50 שעות בסך הכול',
    },
    duration_75: {
      title: '75 שעות מזוקקות',
      description: 'ללמוד 75 שעות בסך הכול',
    },
    duration_100: {
      title: 'אגדת 100 השעות',
      description: 'ללמוד 100 שעות בסך הכול',
    },
    duration_150: {
      title: 'מיומן 150 השעות',
      description: 'ללמוד 150 שעות בסך הכול',
    },
    duration_250: {
      title: 'מאסטר 250 השעות',
      description: 'ללמוד 250 שעות בסך הכול',
    },
    duration_350: {
      title: 'וירטואוז 350 השעות',
      description: 'ללמוד 350 שעות בסך הכול',
    },
    duration_500: {
      title: 'חכם 500 השעות',
      description: 'ללמוד 500 שעות בסך הכול',
    },
    duration_750: {
      title: 'טיטאן 750 השעות',
      description: 'ללמוד 750 שעות בסך הכול',
    },
    duration_1000: {
      title: 'בן אלמוות של 1,000 שעות',
      description: 'ללמוד 1,000 שעות בסך הכול',
    },
    duration_1500: {
      title: 'מיתוס 1,500 השעות',
      description: 'ללמוד 1,500 שעות בסך הכול',
    },
    streak_2: {
      title: 'טעם של עוד',
      description: 'ללמוד יומיים ברצף',
    },
    streak_3: {
      title: '3 ברצף',
      description: 'ללמוד 3 ימים ברצף',
    },
    streak_5: {
      title: 'שבוע לימודים',
      description: 'ללמוד 5 ימים ברצף',
    },
    streak_7: {
      title: 'שבעה מתוך שבעה',
      description: 'ללמוד 7 ימים ברצף',
    },
    streak_10: {
      title: 'על הגל',
      description: 'ללמוד 10 ימים ברצף',
    },
    streak_14: {
      title: 'פעמיים סביב השבוע',
      description: 'ללמוד 14 ימים ברצף',
    },
    streak_21: {
      title: 'בלי הברזות',
      description: 'ללמוד 21 ימים ברצף',
    },
    streak_30: {
      title: 'דף מלא בלוח השנה',
      description: 'ללמוד 30 ימים ברצף',
    },
    streak_40: {
      title: 'ארבעים יום וארבעים לילה',
      description: 'ללמוד 40 ימים ברצף',
    },
    streak_60: {
      title: 'טיטאן ההתמדה',
      description: 'ללמוד 60 ימים ברצף',
    },
    streak_75: {
      title: 'שלושה רבעים מהדרך',
      description: 'ללמוד 75 ימים ברצף',
    },
    streak_90: {
      title: 'מינוי לכל העונה',
      description: 'ללמוד 90 ימים ברצף',
    },
    streak_100: {
      title: 'מאה ימים של אש',
      description: 'ללמוד 100 ימים ברצף',
    },
    streak_150: {
      title: 'קשה לעצור',
      description: 'ללמוד 150 ימים ברצף',
    },
    streak_200: {
      title: 'מאתיים שקיעות',
      description: 'ללמוד 200 ימים ברצף',
    },
    streak_300: {
      title: 'הישורת האחרונה',
      description: 'ללמוד 300 ימים ברצף',
    },
    streak_365: {
      title: 'סיבוב סביב השמש',
      description: 'ללמוד 365 ימים ברצף',
    },
    goal_1: {
      title: 'משיגי יעדים',
      description: 'להגיע ליעד הלמידה היומי',
    },
    goal_3: {
      title: 'זה לא מזל',
      description: 'להגיע ליעד היומי 3 פעמים',
    },
    goal_5: {
      title: 'חופן ניצחונות',
      description: 'להגיע ליעד היומי 5 פעמים',
    },
    goal_10: {
      title: 'עשר מתוך עשר',
      description: 'להגיע ליעד היומי 10 פעמים',
    },
    goal_15: {
      title: 'ציידי יעדים',
      description: 'להגיע ליעד היומי 15 פעמים',
    },
    goal_20: {
      title: 'מילה זו מילה',
      description: 'להגיע ליעד היומי 20 פעמים',
    },
    goal_30: {
      title: 'בטוח כמו הזריחה',
      description: 'להגיע ליעד היומי 30 פעמים',
    },
    goal_50: {
      title: 'אלופים בקליעה',
      description: 'להגיע ליעד היומי 50 פעמים',
    },
    goal_75: {
      title: 'כמו שעון שוויצרי',
      description: 'להגיע ליעד היומי 75 פעמים',
    },
    goal_100: {
      title: 'מאה פגיעות בול',
      description: 'להגיע ליעד היומי 100 פעמים',
    },
    goal_150: {
      title: 'כמעט בלי החטאות',
      description: 'להגיע ליעד היומי 150 פעמים',
    },
    goal_200: {
      title: 'אימת היעדים',
      description: 'להגיע ליעד היומי 200 פעמים',
    },
    subjects_2: {
      title: 'בשני מסלולים',
      description: 'ללמוד שני מקצועות שונים',
    },
    subjects_3: {
      title: 'החוט המשולש',
      description: 'ללמוד 3 מקצועות שונים',
    },
    subjects_4: {
      title: 'ארבע רוחות השמיים',
      description: 'ללמוד 4 מקצועות שונים',
    },
    subjects_5: {
      title: 'קצת מכל דבר',
      description: 'ללמוד 5 מקצועות שונים',
    },
    subjects_6: {
      title: 'ילקוט כבד',
      description: 'ללמוד 6 מקצועות שונים',
    },
    subjects_8: {
      title: 'מצב תמנון',
      description: 'ללמוד 8 מקצועות שונים',
    },
    subjects_10: {
      title: 'ספרייה מהלכת',
      description: 'ללמוד 10 מקצועות שונים',
    },
    subjects_12: {
      title: 'סקרנות בלי גבולות',
      description: 'ללמוד 12 מקצועות שונים',
    },
    power_hour: {
      title: 'שעת כושר',
      description: 'להשלים סשן אחד של שעה אחת',
    },
    deep_work: {
      title: 'עבודת עומק',
      description: 'להשלים סשן אחד של שעתיים',
    },
    marathoner: {
      title: 'רצי מרתון',
      description: 'להשלים סשן אחד של 3 שעות',
    },
    ultra_focus: {
      title: 'מי שמע על התראות',
      description: 'להשלים סשן אחד של 4 שעות',
    },
    iron_focus: {
      title: 'ריכוז של ברזל',
      description: 'להשלים סשן אחד של 5 שעות',
    },
    hyper_focus: {
      title: 'חצי משמרת',
      description: 'ללמוד 4 שעות ביום אחד',
    },
    big_day_6: {
      title: 'יום לימודים ארוך',
      description: 'ללמוד 6 שעות ביום אחד',
    },
    big_day_8: {
      title: 'משמרת מלאה',
      description: 'ללמוד 8 שעות ביום אחד',
    },
    big_day_10: {
      title: 'שעות נוספות',
      description: 'ללמוד 10 שעות ביום אחד',
    },
    days_10: {
      title: 'פרצוף מוכר',
      description: 'ללמוד ב־10 ימים שונים',
    },
    days_25: {
      title: 'מהקבועים',
      description: 'ללמוד ב־25 ימים שונים',
    },
    days_50: {
      title: 'חמישים ימים טובים',
      description: 'ללמוד ב־50 ימים שונים',
    },
    days_100: {
      title: 'רשימת המצטיינים',
      description: 'ללמוד ב־100 ימים שונים',
    },
    days_200: {
      title: 'רוב ימות השנה',
      description: 'ללמוד ב־200 ימים שונים',
    },
    days_365: {
      title: 'שנה שלמה של ימים',
      description: 'ללמוד ב־365 ימים שונים',
    },
    weekend_conqueror: {
      title: 'סוף שבוע מוצלח',
      description: 'ללמוד 3 שעות בסוף שבוע אחד',
    },
    weekend_10: {
      title: 'השבוע התחיל מוקדם',
      description: 'ללמוד 10 שעות בסוף שבוע אחד',
    },
    weekend_25: {
      title: 'יומיים ושולחן אחד',
      description: 'ללמוד 25 שעות בסוף שבוע אחד',
    },
    subject_specialist: {
      title: 'מומחה תחום',
      description: 'להשקיע 10 שעות במקצוע אחד',
    },
    subject_expert: {
      title: 'מומחה לכל שאלה',
      description: 'להשקיע 25 שעות במקצוע אחד',
    },
    subject_authority: {
      title: 'אפשר כבר לכתוב ספר',
      description: 'להשקיע 50 שעות במקצוע אחד',
    },
    early_bird: {
      title: 'ציפור מוקדמת',
      description: 'להתחיל סשן לפני 8:00',
    },
    early_bird_10: {
      title: 'לפני השעון המעורר',
      description: 'להתחיל 10 סשנים לפני 8:00',
    },
    early_bird_50: {
      title: 'מעירים את השמש',
      description: 'להתחיל 50 סשנים לפני 8:00',
    },
    night_owl: {
      title: 'ינשוף לילה',
      description: 'להתחיל סשן אחרי 21:00',
    },
    night_owl_10: {
      title: 'לאור הירח',
      description: 'להתחיל 10 סשנים אחרי 21:00',
    },
    night_owl_50: {
      title: 'החברים של הירח',
      description: 'להתחיל 50 סשנים אחרי 21:00',
    },
    busy_3: {
      title: 'יום של שלוש מנות',
      description: 'להשלים 3 סשנים ביום אחד',
    },
    busy_5: {
      title: 'מחזה בחמש מערכות',
      description: 'להשלים 5 סשנים ביום אחד',
    },
    busy_8: {
      title: 'הדרן ועוד הדרן',
      description: 'להשלים 8 סשנים ביום אחד',
    },
    perfect_1: {
      title: 'שבוע חלק',
      description: 'להגיע ליעד בכל ימי הלמידה של שבוע אחד',
    },
    perfect_4: {
      title: 'חודש ללא רבב',
      description: 'לצבור 4 שבועות מושלמים',
    },
    perfect_12: {
      title: 'עונה מושלמת',
      description: 'לצבור 12 שבועות מושלמים',
    },
    months_3: {
      title: 'כאן כדי להישאר',
      description: 'ללמוד ב־3 חודשים שונים',
    },
    months_6: {
      title: 'חצי שנה בפנים',
      description: 'ללמוד ב־6 חודשים שונים',
    },
    months_12: {
      title: 'כל דפי הלוח',
      description: 'ללמוד ב־12 חודשים שונים',
    },
    welcome: {
      title: 'ברוכים הבאים לסיפון',
      description: 'לפתוח את Marlevo בפעם הראשונה',
    },
    midday_focus: {
      title: 'מזון למחשבה',
      description: 'ללמוד מתישהו בין 12:00 ל־14:00',
    },
    weekend_warrior: {
      title: 'לוחמי סוף השבוע',
      description: 'ללמוד בשני הימים של אותו סוף שבוע',
    },
  },
} as const;

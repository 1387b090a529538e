/**
 * Holds the Hebrew wording of the first-run flow, from the welcome step to the daily reminder. The
 * accent tags mark the part of a title to be styled differently, so they must stay paired, though
 * they may move to whichever word carries the stress. The metric values are fixed sample text, not
 * computed figures, and are already written with Hebrew units, so 1 hour 40 minutes is spelled out
 * in full here. Other strings are filled at run time: step 2 and total 7 give "step 2 of 7", and
 * presetA11y joins a preset's label with its goal for screen readers.
 */
export const onboarding = {
  goBack: 'חזרה',
  stepOf: 'שלב {{step}} מתוך {{total}}',
  fallbackSubject: 'למידה',
  getStarted: 'להתחיל',
  allowNotifications: 'לאשר התראות',
  continue: 'המשך',
  notNow: 'לא עכשיו',
  notNowA11y: 'לא עכשיו, בלי להפעיל התראות',
  welcome: {
    title: 'ברוכים הבאים ל־<accent>Marlevo</accent>',
    subtitle: 'בונים הרגל של למידה מרוכזת\nשבאמת כיף להתמיד בו.',
  },
  groups: {
    title: 'לומדים <accent>ביחד.</accent>',
    subtitle: 'הצטרפו לקבוצות וטפסו במעלה הטבלה השבועית.',
    sampleGroup: 'חברים ללמידה',
    sceneA11y: 'הטבלה השבועית של קבוצת למידה, עם חברים שלומדים עכשיו',
  },
  metricsStep: {
    title: 'עוקבים אחרי <accent>הכול.</accent>',
    subtitle: 'רצפים, שעות, מקצועות — הכול אוטומטי.',
  },
  metrics: {
    currentStreak: {
      label: 'רצף נוכחי',
      value: '12 ימים',
    },
    timeFocused: {
      label: 'זמן ריכוז',
      value: '1 ש׳ 40 ד׳',
    },
    bestDay: {
      label: 'היום הכי טוב',
      value: '3 ש׳ 20 ד׳',
    },
    momentum: {
      label: 'מומנטום',
      value: '1.4x',
    },
    longestSession: {
      label: 'הסשן הכי ארוך',
      value: '2 ש׳ 15 ד׳',
    },
    goldenHours: {
      label: 'שעות הזהב',
      value: 'יום ד׳ 9:00',
    },
    topSubject: {
      label: 'מקצוע מוביל',
      value: 'מתמטיקה',
    },
    focusPunchCard: {
      label: 'כרטיסיית ריכוז',
      value: 'שיא ב־9:00',
    },
    activeDays: {
      label: 'ימים פעילים',
      value: '21 מתוך 30',
    },
    sessionDepth: {
      label: 'עומק הסשנים',
      value: 'חציון 45 ד׳',
    },
    personalRecords: {
      label: 'שיאים אישיים',
      value: 'מאז ומעולם',
    },
    subjectDeepDive: {
      label: 'ניתוח מעמיק של מקצועות',
      value: '6 מקצועות',
    },
    peakHour: {
      label: 'שעת השיא',
      value: '14:00',
    },
    activityCalendar: {
      label: 'לוח פעילות',
      value: '128 סשנים',
    },
    weeklyProgress: {
      label: 'התקדמות שבועית',
      value: '12 ש׳ 30 ד׳',
    },
    subjectEvolution: {
      label: 'התפתחות המקצועות',
      value: '+2.4 ש׳',
    },
    goalsHit: {
      label: 'יעדים שהושגו',
      value: '18 פעמים',
    },
    dailyAverage: {
      label: 'ממוצע יומי',
      value: '2 ש׳ 16 ד׳',
    },
    averageSession: {
      label: 'סשן ממוצע',
      value: '38 ד׳',
    },
    achievementsEarned: {
      label: 'הישגים שנצברו',
      value: '34 מתוך 104',
    },
  },
  appBlocker: {
    title: 'חוסמים את <accent>האפליקציות.</accent>',
    subtitle: 'הן נשארות נעולות עד שהטיימר מסתיים.',
    sceneA11y: 'אפליקציות מסיחות ננעלות בזמן שטיימר הריכוז פועל',
    focusMode: 'מצב ריכוז',
  },
  subjects: {
    title: 'לומדים <accent>כל דבר.</accent>',
    subtitle: 'בוחרים כמה עכשיו, ומוסיפים עוד מתי שרוצים.',
    addPlaceholder: 'הוספת מקצוע משלך',
    addA11y: 'הוספת מקצוע',
  },
  goal: {
    title: 'מתחילים <accent>בקטן.</accent>',
    subtitle: 'ימים קטנים מצטברים לחודשים גדולים.',
    weekly: 'בערך {{hours}} ש׳ בשבוע',
    presetEasy: 'התחלה קלה',
    presetSteady: 'יציב',
    presetFocused: 'ממוקד',
    presetA11y: '{{label}}, {{goal}} ביום',
  },
  notifications: {
    title: 'מתמידים <accent>כל יום.</accent>',
    subtitle: 'פעם ביום ב־{{time}}. וזהו.',
    timerTitle: '⚡ לומדים: {{subject}}',
    timerBody: '⏱️ סשן הלמידה בעיצומו',
    pause: 'השהיה',
    stop: 'עצירה',
  },
} as const;

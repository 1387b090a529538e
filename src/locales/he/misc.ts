/**
 * Supplies the Hebrew text for app-wide pieces such as screen titles, the error screen, update
 * prompts and the rating dialog. It holds no logic: callers look a string up by key and fill the
 * double-brace placeholders, so both must survive translation unchanged. Each update message comes
 * in two forms, and the one ending in Version needs a version value, so 2.1.0 appears in
 * parentheses after the words for "new version". The star label follows plural suffixes: one
 * spells the number out as a word, while two and other print the count. The backslash-n in
 * idleBody is a deliberate line break.
 */
export const misc = {
  close: 'סגירה',
  closeMenu: 'סגירת התפריט',
  goBack: 'חזרה',
  otherTab: {
    title: 'Marlevo פתוחה בלשונית אחרת',
    advice: 'סוגרים אותה שם, וממשיכים כאן.',
  },
  segments: {
    daily: 'יומי',
    weekly: 'שבועי',
    monthly: 'חודשי',
    advanced: 'מתקדם',
  },
  screens: {
    logSession: 'רישום סשן',
    feedback: 'שליחת משוב',
    sessionDetail: 'פרטי הסשן',
    widgets: 'ווידג׳טים',
    focusAlarm: 'התראת ריכוז',
    appBlocker: 'חוסם אפליקציות',
    allSessions: 'כל הסשנים',
    shareRecap: 'שיתוף ההתקדמות',
    dailyGoals: 'יעד לכל יום',
    rearrangeSubjects: 'סידור מקצועות',
  },
  errorBoundary: {
    title: 'משהו השתבש',
    message: 'הסשנים השמורים שלך לא נפגעו. אפשר לנסות שוב, ואם זה חוזר, להפעיל מחדש את האפליקציה.',
    tryAgain: 'לנסות שוב',
    full: 'לא נשאר מקום במכשיר הזה. אפשר לפנות קצת מקום ולנסות שוב.',
    damaged: 'הקובץ עם נתוני הלמידה שלך פגום. אם ניסיון נוסף לא עוזר, אפשר לאפס את נתוני האפליקציה.',
    resetMessage: 'הקובץ הפגום נשמר בצד וקובץ חדש מתחיל. מה שמסונכרן או מגובה ברשת יחזור.',
  },
  update: {
    requiredTitle: 'נדרש עדכון',
    requiredMessage:
      'כדי להמשיך נדרשת גרסה חדשה של Marlevo. העדכון כולל ייצוא וייבוא, סנכרון אוטומטי בין כמה מכשירים ושיפורים חשובים.',
    requiredMessageVersion:
      'כדי להמשיך נדרשת גרסה חדשה ({{version}}) של Marlevo. העדכון כולל ייצוא וייבוא, סנכרון אוטומטי בין כמה מכשירים ושיפורים חשובים.',
    availableTitle: 'יש עדכון חדש',
    availableMessage:
      'יצאה גרסה חדשה של Marlevo, עם ייצוא וייבוא, סנכרון אוטומטי בין כמה מכשירים ושיפורים נוספים.',
    availableMessageVersion:
      'יצאה גרסה חדשה ({{version}}) של Marlevo, עם ייצוא וייבוא, סנכרון אוטומטי בין כמה מכשירים ושיפורים נוספים.',
    updateNow: 'לעדכן עכשיו',
    later: 'אחר כך',
  },
  rating: {
    idleBody: 'אנחנו עובדים קשה כדי לשפר את החוויה.\nנשמח מאוד לדירוג שלך.',
    lowTitle: 'אוי, לא!',
    lowBody: 'נשמח לקבל את המשוב שלך.',
    highTitle: 'גם אנחנו אוהבים אותך!',
    highBody: 'תודה על המשוב.',
    starA11y_one: 'כוכב אחד',
    starA11y_two: '{{count}} כוכבים',
    starA11y_other: '{{count}} כוכבים',
    bestHint: 'הכי טוב שאפשר לקבל :)',
    rateOnPlay: 'לדרג ב־Google Play',
    rate: 'דירוג',
  },
} as const;

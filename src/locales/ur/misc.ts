/**
 * Holds the Urdu wording for shared controls, screen titles, the error screen, the update prompt
 * and the rating prompt. The update messages come in pairs that differ by the bracketed
 * {{version}}, so a change to one belongs in the other as well. Unlike a noun that keeps one form
 * after numbers, the star label changes: count 1 reads "1 ستارہ" and count 5 reads "5 ستارے". The
 * damaged text suggests trying again before a reset, and resetMessage then explains that the file
 * is set aside and that only synced or backed-up data returns; keep that condition when rewording.
 */
export const misc = {
  close: 'بند کریں',
  closeMenu: 'مینو بند کریں',
  goBack: 'واپس جائیں',
  segments: {
    daily: 'روزانہ',
    weekly: 'ہفتہ وار',
    monthly: 'ماہانہ',
    advanced: 'ایڈوانسڈ',
  },
  screens: {
    logSession: 'سیشن درج کریں',
    feedback: 'رائے بھیجیں',
    sessionDetail: 'سیشن کی تفصیلات',
    widgets: 'وجیٹس',
    focusAlarm: 'فوکس الارم',
    appBlocker: 'ایپ بلاکر',
    allSessions: 'تمام سیشن',
    shareRecap: 'اپنی پیش رفت شیئر کریں',
    dailyGoals: 'ہر دن کا ہدف',
    rearrangeSubjects: 'مضامین کی ترتیب بدلیں',
  },
  errorBoundary: {
    title: 'کچھ گڑبڑ ہو گئی',
    message:
      'آپ کے محفوظ کیے ہوئے سیشن سلامت ہیں۔ دوبارہ کوشش کریں، اور ایسا بار بار ہو تو ایپ ری اسٹارٹ کریں۔',
    tryAgain: 'دوبارہ کوشش کریں',
    damaged:
      'آپ کی پڑھائی کے ڈیٹا کی فائل خراب ہو گئی ہے۔ دوبارہ کوشش سے ٹھیک نہ ہو تو ایپ کا ڈیٹا ری سیٹ کریں۔',
    resetMessage:
      'خراب فائل الگ رکھ دی جائے گی اور نئی شروع ہوگی۔ جو کچھ آن لائن سنک یا بیک اپ ہے، وہ واپس آ جائے گا۔',
  },
  update: {
    requiredTitle: 'اپ ڈیٹ ضروری ہے',
    requiredMessage:
      'جاری رکھنے کے لیے Marlevo کا نیا ورژن ضروری ہے۔ اس اپ ڈیٹ میں ایکسپورٹ/امپورٹ، کئی ڈیوائسز پر آٹو سنک اور اہم بہتریاں شامل ہیں۔',
    requiredMessageVersion:
      'جاری رکھنے کے لیے Marlevo کا نیا ورژن ({{version}}) ضروری ہے۔ اس اپ ڈیٹ میں ایکسپورٹ/امپورٹ، کئی ڈیوائسز پر آٹو سنک اور اہم بہتریاں شامل ہیں۔',
    availableTitle: 'اپ ڈیٹ دستیاب ہے',
    availableMessage:
      'اب Marlevo کا نیا ورژن دستیاب ہے، جس میں ایکسپورٹ/امپورٹ، کئی ڈیوائسز پر آٹو سنک اور مزید بہتریاں ہیں۔',
    availableMessageVersion:
      'اب Marlevo کا نیا ورژن ({{version}}) دستیاب ہے، جس میں ایکسپورٹ/امپورٹ، کئی ڈیوائسز پر آٹو سنک اور مزید بہتریاں ہیں۔',
    updateNow: 'ابھی اپ ڈیٹ کریں',
    later: 'بعد میں',
  },
  rating: {
    idleBody: 'ہم آپ کا تجربہ بہتر بنانے کے لیے محنت کر رہے ہیں۔\nآپ ریٹنگ دیں تو ہم بہت شکر گزار ہوں گے۔',
    lowTitle: 'اوہو، افسوس!',
    lowBody: 'براہ کرم ہمیں اپنی رائے بتائیں۔',
    highTitle: 'ہمیں بھی آپ پسند ہیں!',
    highBody: 'آپ کی رائے کا شکریہ۔',
    starA11y_one: '{{count}} ستارہ',
    starA11y_other: '{{count}} ستارے',
    bestHint: 'اس سے بہتر کیا ہوگا :)',
    rateOnPlay: 'Google Play پر ریٹنگ دیں',
    rate: 'ریٹنگ دیں',
  },
} as const;

/**
 * Urdu text for the first-run screens, from the welcome to the notification request, plus sample
 * statistics and the wording of a running study timer. Entries under metrics pair a label with a
 * finished sample value, so figures such as 12 days are fixed text, not user data. Double-brace
 * names are slots for the caller and must keep their spelling: step 2 and total 7 turn stepOf into
 * "مرحلہ 2 از 7". Each accent pair wraps the words to emphasise, which Urdu order often puts
 * first, so move the tags with the words and keep them paired. The \n in welcome.subtitle is a
 * deliberate line break.
 */
export const onboarding = {
  goBack: 'واپس جائیں',
  stepOf: 'مرحلہ {{step}} از {{total}}',
  fallbackSubject: 'پڑھائی',
  getStarted: 'شروع کریں',
  allowNotifications: 'اطلاعات کی اجازت دیں',
  continue: 'جاری رکھیں',
  notNow: 'ابھی نہیں',
  notNowA11y: 'ابھی نہیں، اطلاعات آن نہ کریں',
  welcome: {
    title: '<accent>Marlevo</accent> میں خوش آمدید',
    subtitle: 'دل لگا کر پڑھنے کی ایسی عادت بنائیں\nجس میں واقعی مزہ آئے۔',
  },
  groups: {
    title: 'مل کر <accent>پڑھیں۔</accent>',
    subtitle: 'گروپس میں شامل ہوں اور ہفتہ وار لیڈربورڈ پر اوپر آئیں۔',
    sampleGroup: 'اسٹڈی بڈیز',
    sceneA11y: 'ایک اسٹڈی گروپ کا ہفتہ وار لیڈربورڈ، جس میں دوست اس وقت پڑھ رہے ہیں',
  },
  metricsStep: {
    title: '<accent>سب کچھ</accent> ٹریک کریں۔',
    subtitle: 'اسٹریک، گھنٹے، مضامین — سب خود بخود۔',
  },
  metrics: {
    currentStreak: {
      label: 'موجودہ اسٹریک',
      value: '12 دن',
    },
    timeFocused: {
      label: 'فوکس کا وقت',
      value: '1 گھنٹہ 40 منٹ',
    },
    bestDay: {
      label: 'بہترین دن',
      value: '3 گھنٹے 20 منٹ',
    },
    momentum: {
      label: 'رفتار',
      value: '1.4x',
    },
    longestSession: {
      label: 'سب سے لمبا سیشن',
      value: '2 گھنٹے 15 منٹ',
    },
    goldenHours: {
      label: 'سنہری اوقات',
      value: 'بدھ 9 AM',
    },
    topSubject: {
      label: 'ٹاپ مضمون',
      value: 'ریاضی',
    },
    focusPunchCard: {
      label: 'فوکس پنچ کارڈ',
      value: 'عروج 9 AM',
    },
    activeDays: {
      label: 'فعال دن',
      value: '30 میں سے 21',
    },
    sessionDepth: {
      label: 'سیشن کی گہرائی',
      value: 'میڈین 45 منٹ',
    },
    personalRecords: {
      label: 'ذاتی ریکارڈ',
      value: 'شروع سے اب تک',
    },
    subjectDeepDive: {
      label: 'مضامین کا تفصیلی جائزہ',
      value: '6 مضامین',
    },
    peakHour: {
      label: 'بہترین گھنٹہ',
      value: '2 PM',
    },
    activityCalendar: {
      label: 'سرگرمی کا کیلنڈر',
      value: '128 سیشن',
    },
    weeklyProgress: {
      label: 'ہفتہ وار پیش رفت',
      value: '12 گھنٹے 30 منٹ',
    },
    subjectEvolution: {
      label: 'مضامین کا اتار چڑھاؤ',
      value: '+2.4 گھنٹے',
    },
    goalsHit: {
      label: 'ہدف پورا کیا',
      value: '18 بار',
    },
    dailyAverage: {
      label: 'روزانہ اوسط',
      value: '2 گھنٹے 16 منٹ',
    },
    averageSession: {
      label: 'اوسط سیشن',
      value: '38 منٹ',
    },
    achievementsEarned: {
      label: 'حاصل شدہ کامیابیاں',
      value: '104 میں سے 34',
    },
  },
  appBlocker: {
    title: '<accent>ایپس</accent> بلاک کریں۔',
    subtitle: 'ٹائمر ختم ہونے تک یہ لاک رہیں گی۔',
    sceneA11y: 'فوکس ٹائمر کے دوران دھیان بٹانے والی ایپس لاک ہو جاتی ہیں',
    focusMode: 'فوکس موڈ',
  },
  subjects: {
    title: '<accent>کچھ بھی</accent> پڑھیں۔',
    subtitle: 'ابھی چند چن لیں، باقی جب چاہیں شامل کریں۔',
    addPlaceholder: 'اپنا مضمون لکھیں',
    addA11y: 'مضمون شامل کریں',
  },
  goal: {
    title: '<accent>چھوٹی</accent> شروعات کریں۔',
    subtitle: 'روز کا تھوڑا تھوڑا مہینے میں بہت ہو جاتا ہے۔',
    weekly: 'ہفتے میں تقریباً {{hours}} گھنٹے',
    presetEasy: 'آسان آغاز',
    presetSteady: 'باقاعدہ',
    presetFocused: 'بھرپور',
    presetA11y: '{{label}}، روزانہ {{goal}}',
  },
  notifications: {
    title: '<accent>روزانہ</accent> پڑھیں۔',
    subtitle: 'دن میں ایک بار، {{time}} پر۔ اور کچھ نہیں۔',
    timerTitle: '⚡ پڑھائی: {{subject}}',
    timerBody: '⏱️ پڑھائی کا سیشن جاری ہے',
    pause: 'روکیں',
    stop: 'ختم کریں',
  },
} as const;

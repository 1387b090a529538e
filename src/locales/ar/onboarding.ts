/**
 * Provides the Arabic copy for the first-run steps, from the welcome through groups, metrics, app
 * blocking, subjects and goal to notifications. Each step title wraps part of its text in an
 * accent tag, which must stay paired and keep its name so that the renderer can style that part.
 * The metric values are fixed sample text with no slots, so "12 days" or "34 of 104" reads the
 * same for every user and must be translated whole, units included. Other lines are filled at
 * lookup: step 2 and total 5 give "step 2 of 5" in Arabic.
 */
export const onboarding = {
  goBack: 'رجوع',
  stepOf: 'الخطوة {{step}} من {{total}}',
  fallbackSubject: 'الدراسة',
  getStarted: 'لنبدأ',
  allowNotifications: 'السماح بالإشعارات',
  continue: 'متابعة',
  notNow: 'ليس الآن',
  notNowA11y: 'ليس الآن، دون تفعيل الإشعارات',
  welcome: {
    title: 'مرحبًا بك في <accent>Marlevo</accent>',
    subtitle: 'ابنِ عادة دراسة مركّزة\nتستمتع بها حقًا.',
  },
  groups: {
    title: 'لندرس <accent>معًا.</accent>',
    subtitle: 'انضم إلى المجموعات وتقدّم في لوحة الصدارة الأسبوعية.',
    sampleGroup: 'رفاق الدراسة',
    sceneA11y: 'لوحة الصدارة الأسبوعية لمجموعة دراسية، وفيها أصدقاء يدرسون الآن',
  },
  metricsStep: {
    title: 'تتبّع <accent>كل شيء.</accent>',
    subtitle: 'السلاسل والساعات والمواد — كلها تلقائيًا.',
  },
  metrics: {
    currentStreak: {
      label: 'السلسلة الحالية',
      value: '12 يومًا',
    },
    timeFocused: {
      label: 'وقت التركيز',
      value: '1 س 40 د',
    },
    bestDay: {
      label: 'أفضل يوم',
      value: '3 س 20 د',
    },
    momentum: {
      label: 'الزخم',
      value: '1.4x',
    },
    longestSession: {
      label: 'أطول جلسة',
      value: '2 س 15 د',
    },
    goldenHours: {
      label: 'الساعات الذهبية',
      value: 'الأربعاء 9 ص',
    },
    topSubject: {
      label: 'المادة الأولى',
      value: 'الرياضيات',
    },
    focusPunchCard: {
      label: 'خريطة التركيز',
      value: 'الذروة 9 ص',
    },
    activeDays: {
      label: 'الأيام النشطة',
      value: '21 من 30',
    },
    sessionDepth: {
      label: 'عمق الجلسات',
      value: 'الوسيط 45 د',
    },
    personalRecords: {
      label: 'أرقامك القياسية',
      value: 'كل الأوقات',
    },
    subjectDeepDive: {
      label: 'المواد بالتفصيل',
      value: '6 مواد',
    },
    peakHour: {
      label: 'ساعة الذروة',
      value: '2 م',
    },
    activityCalendar: {
      label: 'تقويم النشاط',
      value: '128 جلسة',
    },
    weeklyProgress: {
      label: 'التقدّم الأسبوعي',
      value: '12 س 30 د',
    },
    subjectEvolution: {
      label: 'تطوّر المواد',
      value: '+2.4 س',
    },
    goalsHit: {
      label: 'الأهداف المحقّقة',
      value: '18 مرة',
    },
    dailyAverage: {
      label: 'المتوسط اليومي',
      value: '2 س 16 د',
    },
    averageSession: {
      label: 'متوسط الجلسة',
      value: '38 د',
    },
    achievementsEarned: {
      label: 'الإنجازات المحقّقة',
      value: '34 من 104',
    },
  },
  appBlocker: {
    title: 'احجب <accent>التطبيقات.</accent>',
    subtitle: 'تبقى مقفلة حتى ينتهي مؤقتك.',
    sceneA11y: 'تُقفل التطبيقات المشتّتة أثناء عمل مؤقت التركيز',
    focusMode: 'وضع التركيز',
  },
  subjects: {
    title: 'ادرس <accent>أي شيء.</accent>',
    subtitle: 'اختر بعض المواد الآن، وأضف غيرها متى شئت.',
    addPlaceholder: 'أضف مادة من عندك',
    addA11y: 'إضافة مادة',
  },
  goal: {
    title: 'ابدأ <accent>بخطوات صغيرة.</accent>',
    subtitle: 'أيام صغيرة تتراكم فتصنع أشهرًا عظيمة.',
    weekly: 'حوالي {{hours}} س في الأسبوع',
    presetEasy: 'بداية سهلة',
    presetSteady: 'منتظم',
    presetFocused: 'مركّز',
    presetA11y: '{{label}}، {{goal}} يوميًا',
  },
  notifications: {
    title: 'واظب <accent>يوميًا.</accent>',
    subtitle: 'مرة واحدة في اليوم الساعة {{time}}، لا أكثر.',
    timerTitle: '⚡ تدرس الآن: {{subject}}',
    timerBody: '⏱️ جلسة الدراسة جارية',
    pause: 'إيقاف مؤقت',
    stop: 'إيقاف',
  },
} as const;

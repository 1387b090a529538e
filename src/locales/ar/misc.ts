/**
 * Gathers Arabic text for navigation, screen titles, the crash screen, update prompts and the
 * rating dialog. The star label has six suffixed variants because Arabic has six plural
 * categories: 0 takes zero, 1 one, 2 two, 5 few, 11 many and 100 other. The one and two forms
 * spell the amount out in the noun and so carry no count slot; dropping a variant would leave some
 * counts without their proper form. Update messages come in pairs, and the variant with a version
 * slot fits only when a version number is at hand. The line break in the rating text is part of
 * the layout.
 */
export const misc = {
  close: 'إغلاق',
  closeMenu: 'إغلاق القائمة',
  goBack: 'رجوع',
  otherTab: {
    title: 'Marlevo مفتوح في علامة تبويب أخرى',
    advice: 'أغلقه هناك لتتابع هنا.',
  },
  segments: {
    daily: 'يومي',
    weekly: 'أسبوعي',
    monthly: 'شهري',
    advanced: 'متقدّم',
  },
  screens: {
    logSession: 'تسجيل جلسة',
    feedback: 'إرسال رأيك',
    sessionDetail: 'تفاصيل الجلسة',
    widgets: 'الأدوات',
    focusAlarm: 'منبّه التركيز',
    appBlocker: 'حاجب التطبيقات',
    allSessions: 'كل الجلسات',
    shareRecap: 'شارك تقدّمك',
    dailyGoals: 'هدف لكل يوم',
    rearrangeSubjects: 'إعادة ترتيب المواد',
  },
  errorBoundary: {
    title: 'حدث خطأ ما',
    message:
      'واجه التطبيق خطأً غير متوقع، لكن جلساتك المحفوظة بأمان. حاول مرة أخرى، وأعد تشغيل التطبيق إن تكرّر ذلك.',
    tryAgain: 'حاول مرة أخرى',
    full: 'لم تبقَ مساحة على هذا الجهاز. أفرغ بعض المساحة، ثم حاول مرة أخرى.',
    damaged: 'الملف الذي يحوي بيانات دراستك تالف. إذا لم تنفع المحاولة مرة أخرى، فامسح بيانات التطبيق.',
    resetMessage:
      'يُحفظ الملف التالف جانبًا ويبدأ ملف جديد. وتعود البيانات المتزامنة أو المنسوخة احتياطيًا على الإنترنت.',
  },
  update: {
    requiredTitle: 'التحديث مطلوب',
    requiredMessage:
      'يلزم إصدار جديد من Marlevo للمتابعة. يتضمّن هذا التحديث التصدير/الاستيراد، والمزامنة التلقائية بين عدة أجهزة، وتحسينات مهمة.',
    requiredMessageVersion:
      'يلزم إصدار جديد ({{version}}) من Marlevo للمتابعة. يتضمّن هذا التحديث التصدير/الاستيراد، والمزامنة التلقائية بين عدة أجهزة، وتحسينات مهمة.',
    availableTitle: 'يتوفر تحديث',
    availableMessage:
      'يتوفر إصدار جديد من Marlevo يتضمّن التصدير/الاستيراد، والمزامنة التلقائية بين عدة أجهزة، وتحسينات أخرى.',
    availableMessageVersion:
      'يتوفر إصدار جديد ({{version}}) من Marlevo يتضمّن التصدير/الاستيراد، والمزامنة التلقائية بين عدة أجهزة، وتحسينات أخرى.',
    updateNow: 'حدّث الآن',
    later: 'لاحقًا',
  },
  rating: {
    idleBody: 'نعمل بجد لنقدّم لك تجربة أفضل.\nيسعدنا كثيرًا أن تقيّمنا.',
    lowTitle: 'يا للأسف!',
    lowBody: 'أخبرنا برأيك من فضلك.',
    highTitle: 'ونحن نحبك أيضًا!',
    highBody: 'شكرًا على رأيك.',
    starA11y_zero: '{{count}} نجمة',
    starA11y_one: 'نجمة واحدة',
    starA11y_two: 'نجمتان',
    starA11y_few: '{{count}} نجوم',
    starA11y_many: '{{count}} نجمة',
    starA11y_other: '{{count}} نجمة',
    bestHint: 'أقصى ما نتمنّاه :)',
    rateOnPlay: 'قيّمنا على Google Play',
    rate: 'تقييم',
  },
} as const;

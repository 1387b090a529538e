/**
 * Holds the Arabic texts for achievements, levels and medals, as nested keys that the code looks
 * up. Texts that depend on a count come in all six Arabic plural forms: 3 days takes `_few`, 11
 * `_many` and 100 `_other`. Several `_one` and `_two` forms spell the number out and so have no
 * {{count}}. Names in double braces are filled in at run time and must stay unchanged in a
 * translation. The suffixes for XP and days begin with a space because they follow a number
 * directly. `as const` keeps keys and texts as literal types.
 */
export const achievements = {
  screen: {
    totalsAndNextUp: 'مجاميعك وإنجازك التالي',
    nextUp: 'التالي',
    collections: 'المجموعات',
    levelCostFootnote: 'كل مستوى يتطلّب أكثر من سابقه.',
    xpHistory: 'سجل XP',
    historySubtitle_zero: '{{xp}} XP من {{count}} إنجاز',
    historySubtitle_one: '{{xp}} XP من إنجاز واحد',
    historySubtitle_two: '{{xp}} XP من إنجازين',
    historySubtitle_few: '{{xp}} XP من {{count}} إنجازات',
    historySubtitle_many: '{{xp}} XP من {{count}} إنجازًا',
    historySubtitle_other: '{{xp}} XP من {{count}} إنجاز',
  },
  levelCard: {
    aboutLevels: 'عن المستويات',
    level: 'المستوى',
    xpSuffix: ' XP',
    topLevel: 'بلغت أعلى مستوى.',
    xpToLevel: '{{xp}} XP لبلوغ المستوى {{level}}',
    medalA11y: '{{count}} {{medal}}، عرض الكل',
    earnedOfTotal: 'حقّقت {{earned}} من {{total}}',
    xpHistory: 'سجل XP',
  },
  levelsSheet: {
    title: 'المستويات',
    subtitle_zero: '{{count}} مستوى · كل مستوى يتطلّب أكثر من سابقه',
    subtitle_one: 'مستوى واحد · كل مستوى يتطلّب أكثر من سابقه',
    subtitle_two: 'مستويان · كل مستوى يتطلّب أكثر من سابقه',
    subtitle_few: '{{count}} مستويات · كل مستوى يتطلّب أكثر من سابقه',
    subtitle_many: '{{count}} مستوى · كل مستوى يتطلّب أكثر من سابقه',
    subtitle_other: '{{count}} مستوى · كل مستوى يتطلّب أكثر من سابقه',
    intro:
      'كل إنجاز تحقّقه يزيد رصيدك من XP، وهذا الرصيد يحدّد مستواك. ترتقي بما تنجزه، لا بالوقت الذي تقضيه في التطبيق.',
    start: 'البداية',
    xpAmount: '{{xp}} XP',
    you: 'أنت',
    xpRemaining: '+{{xp}}',
  },
  row: {
    earned: 'تحقّق · +{{xp}} XP',
    notYet: 'ليس بعد · +{{xp}} XP',
    xpGain: '+{{xp}} XP',
  },
  progress: {
    of: '{{done}} من {{goal}}',
    sessions_zero: '{{done}} من {{goal}} جلسة',
    sessions_one: '{{done}} من {{goal}} جلسة',
    sessions_two: '{{done}} من {{goal}} جلستين',
    sessions_few: '{{done}} من {{goal}} جلسات',
    sessions_many: '{{done}} من {{goal}} جلسة',
    sessions_other: '{{done}} من {{goal}} جلسة',
    days_zero: '{{done}} من {{goal}} يوم',
    days_one: '{{done}} من {{goal}} يوم',
    days_two: '{{done}} من {{goal}} يومين',
    days_few: '{{done}} من {{goal}} أيام',
    days_many: '{{done}} من {{goal}} يومًا',
    days_other: '{{done}} من {{goal}} يوم',
    subjects_zero: '{{done}} من {{goal}} مادة',
    subjects_one: '{{done}} من {{goal}} مادة',
    subjects_two: '{{done}} من {{goal}} مادتين',
    subjects_few: '{{done}} من {{goal}} مواد',
    subjects_many: '{{done}} من {{goal}} مادة',
    subjects_other: '{{done}} من {{goal}} مادة',
    weeks_zero: '{{done}} من {{goal}} أسبوع',
    weeks_one: '{{done}} من {{goal}} أسبوع',
    weeks_two: '{{done}} من {{goal}} أسبوعين',
    weeks_few: '{{done}} من {{goal}} أسابيع',
    weeks_many: '{{done}} من {{goal}} أسبوعًا',
    weeks_other: '{{done}} من {{goal}} أسبوع',
    months_zero: '{{done}} من {{goal}} شهر',
    months_one: '{{done}} من {{goal}} شهر',
    months_two: '{{done}} من {{goal}} شهرين',
    months_few: '{{done}} من {{goal}} أشهر',
    months_many: '{{done}} من {{goal}} شهرًا',
    months_other: '{{done}} من {{goal}} شهر',
  },
  nextUp: {
    sessionsToGo_zero: 'متبقٍّ {{count}} جلسة',
    sessionsToGo_one: 'متبقٍّ جلسة واحدة',
    sessionsToGo_two: 'متبقٍّ جلستان',
    sessionsToGo_few: 'متبقٍّ {{count}} جلسات',
    sessionsToGo_many: 'متبقٍّ {{count}} جلسة',
    sessionsToGo_other: 'متبقٍّ {{count}} جلسة',
    daysToGo_zero: 'متبقٍّ {{count}} يوم',
    daysToGo_one: 'متبقٍّ يوم واحد',
    daysToGo_two: 'متبقٍّ يومان',
    daysToGo_few: 'متبقٍّ {{count}} أيام',
    daysToGo_many: 'متبقٍّ {{count}} يومًا',
    daysToGo_other: 'متبقٍّ {{count}} يوم',
    subjectsToGo_zero: 'متبقٍّ {{count}} مادة',
    subjectsToGo_one: 'متبقٍّ مادة واحدة',
    subjectsToGo_two: 'متبقٍّ مادتان',
    subjectsToGo_few: 'متبقٍّ {{count}} مواد',
    subjectsToGo_many: 'متبقٍّ {{count}} مادة',
    subjectsToGo_other: 'متبقٍّ {{count}} مادة',
    minutesToGo_zero: 'متبقٍّ {{count}} دقيقة',
    minutesToGo_one: 'متبقٍّ دقيقة واحدة',
    minutesToGo_two: 'متبقٍّ دقيقتان',
    minutesToGo_few: 'متبقٍّ {{count}} دقائق',
    minutesToGo_many: 'متبقٍّ {{count}} دقيقة',
    minutesToGo_other: 'متبقٍّ {{count}} دقيقة',
    hoursToGo_zero: 'متبقٍّ {{count}} ساعة',
    hoursToGo_one: 'متبقٍّ ساعة واحدة',
    hoursToGo_two: 'متبقٍّ ساعتان',
    hoursToGo_few: 'متبقٍّ {{count}} ساعات',
    hoursToGo_many: 'متبقٍّ {{count}} ساعة',
    hoursToGo_other: 'متبقٍّ {{count}} ساعة',
  },
  collectionCard: {
    a11y: '{{label}}، حقّقت {{earned}} من {{total}}',
    allEarned_zero: 'تم تحقيقها كلها ({{count}})',
    allEarned_one: 'تم تحقيقه',
    allEarned_two: 'تم تحقيق الاثنين',
    allEarned_few: 'تم تحقيقها كلها ({{count}})',
    allEarned_many: 'تم تحقيقها كلها ({{count}})',
    allEarned_other: 'تم تحقيقها كلها ({{count}})',
    earnedOf: '{{earned}} من {{total}}',
  },
  collectionSheet: {
    subtitle: 'حقّقت {{earned}} من {{total}} · {{blurb}}',
  },
  totals: {
    sessions: 'الجلسات',
    hours_zero: 'ساعة',
    hours_one: 'ساعة',
    hours_two: 'ساعتان',
    hours_few: 'ساعات',
    hours_many: 'ساعة',
    hours_other: 'ساعة',
    minutes_zero: 'دقيقة',
    minutes_one: 'دقيقة',
    minutes_two: 'دقيقتان',
    minutes_few: 'دقائق',
    minutes_many: 'دقيقة',
    minutes_other: 'دقيقة',
    currentStreak: 'السلسلة الحالية',
    daySuffix_zero: ' يوم',
    daySuffix_one: ' يوم',
    daySuffix_two: ' يومان',
    daySuffix_few: ' أيام',
    daySuffix_many: ' يومًا',
    daySuffix_other: ' يوم',
    activeDays: 'الأيام النشطة',
  },
  collections: {
    sessions: {
      label: 'الجلسات',
      blurb: 'الجلسات المكتملة',
    },
    duration: {
      label: 'الساعات',
      blurb: 'وقت التركيز',
    },
    streak: {
      label: 'السلاسل',
      blurb: 'الأيام المتتالية',
    },
    goal_met: {
      label: 'الأهداف',
      blurb: 'الأهداف اليومية المحقّقة',
    },
    subjects: {
      label: 'المواد',
      blurb: 'المواد المدروسة',
    },
    special: {
      label: 'مميّزة',
      blurb: 'إنجازات فريدة',
    },
  },
  groups: {
    gettingStarted: 'البداية',
    deepFocus: 'تركيز عميق',
    bigDays: 'أيام استثنائية',
    daysStudied: 'أيام الدراسة',
    weekends: 'عطلات الأسبوع',
    subjectDepth: 'التعمّق في مادة',
    earlyBird: 'طائر الفجر',
    nightOwl: 'ساهر الليل',
    busyDays: 'أيام حافلة',
    perfectWeeks: 'أسابيع مثالية',
    longevity: 'النفس الطويل',
    oneOffs: 'لمرة واحدة',
  },
  medals: {
    bronze: 'برونزية',
    silver: 'فضية',
    gold: 'ذهبية',
    legendary: 'أسطورية',
  },
  medalBlurbs: {
    bronze: 'المراتب البرونزية',
    silver: 'المراتب الفضية',
    gold: 'المراتب الذهبية',
    legendary: 'المراتب الأصعب',
  },
  levels: {
    novice: {
      title: 'مبتدئ',
      meaning: 'في أول الطريق',
    },
    apprentice: {
      title: 'متدرّب',
      meaning: 'يتعلّم كيف يتعلّم',
    },
    student: {
      title: 'طالب',
      meaning: 'حاضر وقلمه جاهز',
    },
    scholar: {
      title: 'باحث',
      meaning: 'يقرأ حتى الحواشي',
    },
    adept: {
      title: 'متمكّن',
      meaning: 'يعرف أين تذهب ساعاته',
    },
    specialist: {
      title: 'متخصّص',
      meaning: 'يغوص عميقًا ويطيل البقاء',
    },
    expert: {
      title: 'خبير',
      meaning: 'تبدو الفصول الصعبة بين يديه سهلة',
    },
    veteran: {
      title: 'مخضرم',
      meaning: 'لا يهزّه موسم الامتحانات',
    },
    master: {
      title: 'أستاذ',
      meaning: 'يدرس دون أن يذكّره أحد',
    },
    grandmaster: {
      title: 'أستاذ كبير',
      meaning: 'يسبق الدرس بثلاثة فصول',
    },
    champion: {
      title: 'بطل',
      meaning: 'يفوز قبل أن يبدأ الامتحان',
    },
    luminary: {
      title: 'منارة',
      meaning: 'يضيء المكتبة كلها',
    },
    virtuoso: {
      title: 'نابغة',
      meaning: 'يعزف كل مادة عن ظهر قلب',
    },
    sage: {
      title: 'حكيم',
      meaning: 'يجيب بسؤال أفضل',
    },
    paragon: {
      title: 'قدوة',
      meaning: 'يستعير الجميع دفاتره',
    },
    titan: {
      title: 'عملاق',
      meaning: 'يلتهم كتبًا كاملة قبل الفطور',
    },
    legend: {
      title: 'أسطورة',
      meaning: 'يتهامسون باسمه في قاعات الدراسة',
    },
    myth: {
      title: 'أعجوبة',
      meaning: 'يُشاع أنه يستمتع بأسبوع الامتحانات',
    },
    immortal: {
      title: 'خالد',
      meaning: 'تتبدّل المناهج وهو باقٍ',
    },
    transcendent: {
      title: 'فوق القمة',
      meaning: 'غنيّ عن الإثبات، ولا يشبع من التعلّم',
    },
  },
  items: {
    sessions_1: {
      title: 'الصفحة الأولى',
      description: 'أكمل أول جلسة دراسة لك',
    },
    sessions_3: {
      title: 'الثالثة ثابتة',
      description: 'أكمل 3 جلسات دراسة',
    },
    sessions_5: {
      title: 'على أصابع اليد',
      description: 'أكمل 5 جلسات دراسة',
    },
    sessions_10: {
      title: 'خانة العشرات',
      description: 'أكمل 10 جلسات دراسة',
    },
    sessions_15: {
      title: 'وجدت إيقاعك',
      description: 'أكمل 15 جلسة دراسة',
    },
    sessions_25: {
      title: 'صارت عادة',
      description: 'أكمل 25 جلسة دراسة',
    },
    sessions_50: {
      title: 'خمسون بداية جديدة',
      description: 'أكمل 50 جلسة دراسة',
    },
    sessions_100: {
      title: 'قائد المئة',
      description: 'أكمل 100 جلسة دراسة',
    },
    sessions_250: {
      title: 'من أهل الدار',
      description: 'أكمل 250 جلسة دراسة',
    },
    sessions_500: {
      title: 'محترف البدايات',
      description: 'أكمل 500 جلسة دراسة',
    },
    sessions_750: {
      title: 'المكتب يشتاق إليك',
      description: 'أكمل 750 جلسة دراسة',
    },
    sessions_1000: {
      title: 'ألف بداية وبداية',
      description: 'أكمل 1,000 جلسة دراسة',
    },
    duration_1: {
      title: 'ساعة الانطلاق',
      description: 'ادرس ما مجموعه ساعة واحدة',
    },
    duration_2: {
      title: 'ساعة تجرّ ساعة',
      description: 'ادرس ما مجموعه ساعتان',
    },
    duration_5: {
      title: 'خمس ساعات من الجدّ',
      description: 'ادرس ما مجموعه 5 ساعات',
    },
    duration_10: {
      title: 'عشر في الرصيد',
      description: 'ادرس ما مجموعه 10 ساعات',
    },
    duration_15: {
      title: 'طاب المقام',
      description: 'ادرس ما مجموعه 15 ساعة',
    },
    duration_25: {
      title: 'مخضرم الـ 25 ساعة',
      description: 'ادرس ما مجموعه 25 ساعة',
    },
    duration_50: {
      title: 'باحث الـ 50 ساعة',
      description: 'ادرس ما مجموعه 50 ساعة',
    },
    duration_75: {
      title: 'فارس الـ 75 ساعة',
      description: 'ادرس ما مجموعه 75 ساعة',
    },
    duration_100: {
      title: 'أسطورة الـ 100 ساعة',
      description: 'ادرس ما مجموعه 100 ساعة',
    },
    duration_150: {
      title: 'متمكّن الـ 150 ساعة',
      description: 'ادرس ما مجموعه 150 ساعة',
    },
    duration_250: {
      title: 'أستاذ الـ 250 ساعة',
      description: 'ادرس ما مجموعه 250 ساعة',
    },
    duration_350: {
      title: 'نابغة الـ 350 ساعة',
      description: 'ادرس ما مجموعه 350 ساعة',
    },
    duration_500: {
      title: 'حكيم الـ 500 ساعة',
      description: 'ادرس ما مجموعه 500 ساعة',
    },
    duration_750: {
      title: 'عملاق الـ 750 ساعة',
      description: 'ادرس ما مجموعه 750 ساعة',
    },
    duration_1000: {
      title: 'خالد الـ 1,000 ساعة',
      description: 'ادرس ما مجموعه 1,000 ساعة',
    },
    duration_1500: {
      title: 'أعجوبة الـ 1,500 ساعة',
      description: 'ادرس ما مجموعه 1,500 ساعة',
    },
    streak_2: {
      title: 'والعود أحمد',
      description: 'ادرس يومين متتاليين',
    },
    streak_3: {
      title: '3 على التوالي',
      description: 'ادرس 3 أيام متتالية',
    },
    streak_5: {
      title: 'أسبوع مدرسي',
      description: 'ادرس 5 أيام متتالية',
    },
    streak_7: {
      title: 'سبعة من سبعة',
      description: 'ادرس 7 أيام متتالية',
    },
    streak_10: {
      title: 'دارت العجلة',
      description: 'ادرس 10 أيام متتالية',
    },
    streak_14: {
      title: 'أسبوعان بلا انقطاع',
      description: 'ادرس 14 يومًا على التوالي',
    },
    streak_21: {
      title: 'لا غياب',
      description: 'ادرس 21 يومًا على التوالي',
    },
    streak_30: {
      title: 'صفحة تقويم كاملة',
      description: 'ادرس 30 يومًا على التوالي',
    },
    streak_40: {
      title: 'أربعون يومًا من الإبحار',
      description: 'ادرس 40 يومًا على التوالي',
    },
    streak_60: {
      title: 'ستون بثبات',
      description: 'ادرس 60 يومًا على التوالي',
    },
    streak_75: {
      title: 'ثلاثة أرباع الطريق',
      description: 'ادرس 75 يومًا على التوالي',
    },
    streak_90: {
      title: 'تذكرة الموسم',
      description: 'ادرس 90 يومًا على التوالي',
    },
    streak_100: {
      title: 'شعلة المئة يوم',
      description: 'ادرس 100 يوم على التوالي',
    },
    streak_150: {
      title: 'لا شيء يوقفك',
      description: 'ادرس 150 يومًا على التوالي',
    },
    streak_200: {
      title: 'مئتا غروب',
      description: 'ادرس 200 يوم على التوالي',
    },
    streak_300: {
      title: 'الأمتار الأخيرة',
      description: 'ادرس 300 يوم على التوالي',
    },
    streak_365: {
      title: 'دورة حول الشمس',
      description: 'ادرس 365 يومًا على التوالي',
    },
    goal_1: {
      title: 'في قلب الهدف',
      description: 'حقّق هدف دراستك اليومي',
    },
    goal_3: {
      title: 'ليست مصادفة',
      description: 'حقّق هدفك اليومي 3 مرات',
    },
    goal_5: {
      title: 'حفنة انتصارات',
      description: 'حقّق هدفك اليومي 5 مرات',
    },
    goal_10: {
      title: 'عشرة على عشرة',
      description: 'حقّق هدفك اليومي 10 مرات',
    },
    goal_15: {
      title: 'الهدّاف',
      description: 'حقّق هدفك اليومي 15 مرة',
    },
    goal_20: {
      title: 'وعد الحرّ',
      description: 'حقّق هدفك اليومي 20 مرة',
    },
    goal_30: {
      title: 'كشروق الشمس',
      description: 'حقّق هدفك اليومي 30 مرة',
    },
    goal_50: {
      title: 'يد ثابتة',
      description: 'حقّق هدفك اليومي 50 مرة',
    },
    goal_75: {
      title: 'مضبوط كالساعة',
      description: 'حقّق هدفك اليومي 75 مرة',
    },
    goal_100: {
      title: 'مئة سهم صائب',
      description: 'حقّق هدفك اليومي 100 مرة',
    },
    goal_150: {
      title: 'قلّما يخطئ',
      description: 'حقّق هدفك اليومي 150 مرة',
    },
    goal_200: {
      title: 'الأهداف تهابك',
      description: 'حقّق هدفك اليومي 200 مرة',
    },
    subjects_2: {
      title: 'عصفوران بحجر',
      description: 'ادرس مادتين مختلفتين',
    },
    subjects_3: {
      title: 'ثلاثي الأبعاد',
      description: 'ادرس 3 مواد مختلفة',
    },
    subjects_4: {
      title: 'الجهات الأربع',
      description: 'ادرس 4 مواد مختلفة',
    },
    subjects_5: {
      title: 'من كل بستان زهرة',
      description: 'ادرس 5 مواد مختلفة',
    },
    subjects_6: {
      title: 'حقيبة ثقيلة',
      description: 'ادرس 6 مواد مختلفة',
    },
    subjects_8: {
      title: 'أخطبوط المواد',
      description: 'ادرس 8 مواد مختلفة',
    },
    subjects_10: {
      title: 'مكتبة متنقّلة',
      description: 'ادرس 10 مواد مختلفة',
    },
    subjects_12: {
      title: 'فضول بلا حدود',
      description: 'ادرس 12 مادة مختلفة',
    },
    power_hour: {
      title: 'ساعة الهمّة',
      description: 'أكمل جلسة واحدة مدتها ساعة',
    },
    deep_work: {
      title: 'في الأعماق',
      description: 'أكمل جلسة واحدة مدتها ساعتان',
    },
    marathoner: {
      title: 'عدّاء المسافات',
      description: 'أكمل جلسة واحدة مدتها 3 ساعات',
    },
    ultra_focus: {
      title: 'أي إشعارات؟',
      description: 'أكمل جلسة واحدة مدتها 4 ساعات',
    },
    iron_focus: {
      title: 'تركيز حديدي',
      description: 'أكمل جلسة واحدة مدتها 5 ساعات',
    },
    hyper_focus: {
      title: 'نصف دوام',
      description: 'ادرس 4 ساعات في يوم واحد',
    },
    big_day_6: {
      title: 'يوم مشهود',
      description: 'ادرس 6 ساعات في يوم واحد',
    },
    big_day_8: {
      title: 'دوام كامل',
      description: 'ادرس 8 ساعات في يوم واحد',
    },
    big_day_10: {
      title: 'وقت إضافي',
      description: 'ادرس 10 ساعات في يوم واحد',
    },
    days_10: {
      title: 'وجه مألوف',
      description: 'ادرس في 10 أيام مختلفة',
    },
    days_25: {
      title: 'من روّاد المكان',
      description: 'ادرس في 25 يومًا مختلفًا',
    },
    days_50: {
      title: 'خمسون يومًا طيبًا',
      description: 'ادرس في 50 يومًا مختلفًا',
    },
    days_100: {
      title: 'لوحة الشرف',
      description: 'ادرس في 100 يوم مختلف',
    },
    days_200: {
      title: 'أغلب أيام السنة',
      description: 'ادرس في 200 يوم مختلف',
    },
    days_365: {
      title: 'عام من الأيام',
      description: 'ادرس في 365 يومًا مختلفًا',
    },
    weekend_conqueror: {
      title: 'عطلة مثمرة',
      description: 'ادرس 3 ساعات في عطلة أسبوع واحدة',
    },
    weekend_10: {
      title: 'بدأ الأسبوع مبكرًا',
      description: 'ادرس 10 ساعات في عطلة أسبوع واحدة',
    },
    weekend_25: {
      title: 'يومان ومكتب واحد',
      description: 'ادرس 25 ساعة في عطلة أسبوع واحدة',
    },
    subject_specialist: {
      title: 'ما بعد الأساسيات',
      description: 'اقضِ 10 ساعات في مادة واحدة',
    },
    subject_expert: {
      title: 'اسألني ما شئت',
      description: 'اقضِ 25 ساعة في مادة واحدة',
    },
    subject_authority: {
      title: 'مرجع المادة',
      description: 'اقضِ 50 ساعة في مادة واحدة',
    },
    early_bird: {
      title: 'طائر الفجر',
      description: 'ابدأ جلسة قبل 8:00 ص',
    },
    early_bird_10: {
      title: 'أسبق من المنبّه',
      description: 'ابدأ 10 جلسات قبل 8:00 ص',
    },
    early_bird_50: {
      title: 'يوقظ الشمس',
      description: 'ابدأ 50 جلسة قبل 8:00 ص',
    },
    night_owl: {
      title: 'ساهر الليل',
      description: 'ابدأ جلسة بعد 9:00 م',
    },
    night_owl_10: {
      title: 'على ضوء القمر',
      description: 'ابدأ 10 جلسات بعد 9:00 م',
    },
    night_owl_50: {
      title: 'الليل يعرفك',
      description: 'ابدأ 50 جلسة بعد 9:00 م',
    },
    busy_3: {
      title: 'فطور وغداء وعشاء',
      description: 'أكمل 3 جلسات في يوم واحد',
    },
    busy_5: {
      title: 'مسرحية من خمسة فصول',
      description: 'أكمل 5 جلسات في يوم واحد',
    },
    busy_8: {
      title: 'هل من مزيد؟',
      description: 'أكمل 8 جلسات في يوم واحد',
    },
    perfect_1: {
      title: 'العلامة الكاملة',
      description: 'حقّق هدفك في كل يوم درست فيه خلال أسبوع واحد',
    },
    perfect_4: {
      title: 'شهر بلا شائبة',
      description: 'حقّق 4 أسابيع مثالية',
    },
    perfect_12: {
      title: 'موسم بلا عثرة',
      description: 'حقّق 12 أسبوعًا مثاليًا',
    },
    months_3: {
      title: 'جئت لتبقى',
      description: 'ادرس في 3 أشهر مختلفة',
    },
    months_6: {
      title: 'نصف عام معنا',
      description: 'ادرس في 6 أشهر مختلفة',
    },
    months_12: {
      title: 'على مدار العام',
      description: 'ادرس في 12 شهرًا مختلفًا',
    },
    welcome: {
      title: 'أهلًا وسهلًا',
      description: 'افتح Marlevo لأول مرة',
    },
    midday_focus: {
      title: 'غذاء العقل',
      description: 'ادرس في أي وقت بين 12:00 م و2:00 م',
    },
    weekend_warrior: {
      title: 'محارب العطلة',
      description: 'ادرس في كلا يومي عطلة الأسبوع نفسها',
    },
  },
} as const;

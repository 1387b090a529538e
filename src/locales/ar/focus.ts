/**
 * Holds the Arabic wording for a focus session: goal progress, quotes, clock faces and background
 * sounds. Text in double braces is a slot filled at lookup, so slot names must stay unchanged in
 * translation. Fixed marks belong to the templates: a percent of 40 gives "40%" and a quote
 * already gets its «» marks, so values go in bare. Sound and clock entries are found by key, so
 * only their text may be reworded. The two-ear beat sounds tell the listener to use headphones,
 * while the 400 Hz tone pulsing 40 times a second says it works through a speaker.
 */
export const focus = {
  paused: 'متوقف مؤقتًا',
  goalProgress: '{{duration}} / {{hours}} س',
  goalRestDay: '{{duration}} · يوم راحة',
  showQuotes: 'إظهار الاقتباسات',
  quotes: 'اقتباسات',
  pauseSession: 'إيقاف الجلسة مؤقتًا',
  resumeSession: 'استئناف الجلسة',
  clockStyle: 'نمط الساعة',
  quoted: '«{{quote}}»',
  clockStyles: {
    flip: 'قلّاب',
    odometer: 'عدّاد',
    minimal: 'بسيط',
    editorial: 'صحفي',
    outline: 'مفرّغ',
    bauhaus: 'باوهاوس',
    aurora: 'شفق',
    levels: 'مستويات',
    analog: 'عقارب',
    dial: 'قرص',
    orbit: 'مدار',
    bloom: 'زهرة',
    binary: 'ثنائي',
    matrix: 'ماتريكس',
    retro: 'كلاسيكي',
    terminal: 'سطر أوامر',
    nixie: 'نيكسي',
    neon: 'نيون',
  },
  editorialUnits: {
    hours: 'ساعات',
    minutes: 'دقائق',
    seconds: 'ثوانٍ',
  },
  soundButton: {
    focusSound: 'صوت التركيز',
    downloading: 'جارٍ التنزيل…',
    downloadingA11y: 'جارٍ تنزيل صوت التركيز. يفتح قائمة الأصوات',
    chooseA11y: 'اختر صوت تركيز يرافقك أثناء الجلسة',
    playA11y: 'تشغيل {{sound}}',
    pauseA11y: 'إيقاف {{sound}} مؤقتًا',
    changeA11y: 'تغيير صوت التركيز',
  },
  sheet: {
    title: 'أصوات التركيز',
    subtitle: 'صوت هادئ يرافقك طوال الجلسة',
    downloading: 'جارٍ التنزيل… {{percent}}%',
    downloadFailed: 'تعذّر التنزيل. تحقّق من اتصالك وانقر للمحاولة مرة أخرى.',
    withSize: '{{description}} · {{size}}',
    megabytes: '{{value}} م.ب',
    stop: 'إيقاف الصوت',
    stopSubtitle: 'أسكت الصوت وامسح اختيارك',
  },
  soundGroups: {
    rainWater: 'مطر وماء',
    forest: 'الغابة',
    indoors: 'أجواء داخلية',
    meditative: 'تأمّل',
    noise: 'ضوضاء وتردّدات',
  },
  sounds: {
    rain: {
      name: 'مطر',
      description: 'مطر خفيف في حديقة',
    },
    stream: {
      name: 'جدول جارٍ',
      description: 'خرير ماء فوق الحصى',
    },
    ocean: {
      name: 'أمواج المحيط',
      description: 'أمواج متمهّلة على شاطئ هادئ',
    },
    rain_window: {
      name: 'مطر على النافذة',
      description: 'مطر قريب متواصل على الزجاج',
    },
    thunderstorm: {
      name: 'رعد بعيد',
      description: 'مطر غزير ورعد في الأفق',
    },
    forest: {
      name: 'طيور الغابة',
      description: 'تغريد بين الأشجار',
    },
    forest_rain: {
      name: 'مطر الغابة',
      description: 'مطر على أوراق الشجر ليلًا',
    },
    forest_creek: {
      name: 'جدول الغابة',
      description: 'جدول صغير بين الأشجار وبضعة طيور',
    },
    rainforest: {
      name: 'غابة مطيرة',
      description: 'غابة يلفّها الضباب في هاواي',
    },
    night_forest: {
      name: 'الغابة ليلًا',
      description: 'صراصير الليل تحت الأشجار',
    },
    wind: {
      name: 'ريح بين الأشجار',
      description: 'حفيف أوراق في نسيم عليل',
    },
    library: {
      name: 'مكتبة هادئة',
      description: 'صفحات وأقلام وسكون',
    },
    fireplace: {
      name: 'مدفأة',
      description: 'طقطقة حطب هادئة ودافئة',
    },
    cafe: {
      name: 'مقهى',
      description: 'همهمة خافتة في مقهى صغير',
    },
    train: {
      name: 'رحلة قطار',
      description: 'إيقاع منتظم لقطار يسير',
    },
    singing_bowl: {
      name: 'وعاء رنّان',
      description: 'نغمة تأمّل واحدة طويلة وثابتة',
    },
    brown_noise: {
      name: 'ضوضاء بنية',
      description: 'هدير عميق وناعم',
    },
    pink_noise: {
      name: 'ضوضاء وردية',
      description: 'وشوشة منتظمة كالمطر الخفيف',
    },
    white_noise: {
      name: 'ضوضاء بيضاء',
      description: 'وشوشة حادة منتظمة تغطي الثرثرة',
    },
    gamma_40hz: {
      name: 'غاما 40 هرتز',
      description: 'نبضات بكلتا الأذنين بتردّد 40 هرتز · استخدم سماعات الرأس',
    },
    beta_14hz: {
      name: 'بيتا 14 هرتز',
      description: 'نبضات بكلتا الأذنين بتردّد 14 هرتز · استخدم سماعات الرأس',
    },
    alpha_10hz: {
      name: 'ألفا 10 هرتز',
      description: 'نبضات بطيئة بكلتا الأذنين بتردّد 10 هرتز · استخدم سماعات الرأس',
    },
    isochronic_40hz: {
      name: 'نبض 40 هرتز',
      description: 'نغمة ناعمة بتردّد 400 هرتز تنبض 40 مرة في الثانية · تعمل عبر مكبّر الصوت',
    },
  },
} as const;

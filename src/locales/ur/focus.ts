/**
 * Supplies the Urdu texts for a running focus session: pause and goal labels, clock style names,
 * and the focus sounds with their download states. goalProgress shows time against the target,
 * while goalRestDay leaves the target out because a rest day has none to show. withSize joins a
 * description and a size with a dot, and megabytes turns 12 into "12 MB". Keys such as rain_window
 * and gamma_40hz are whole names, since their endings are not plural forms. The binaural beat
 * descriptions ask for headphones, whereas isochronic_40hz says it works on a speaker too, so keep
 * that difference when rewording.
 */
export const focus = {
  paused: 'رکا ہوا',
  goalProgress: '{{duration}} / {{hours}} گھنٹے',
  goalRestDay: '{{duration}} · آرام کا دن',
  showQuotes: 'اقوال دکھائیں',
  quotes: 'اقوال',
  pauseSession: 'سیشن روکیں',
  resumeSession: 'سیشن جاری رکھیں',
  clockStyle: 'گھڑی کا انداز',
  quoted: '"{{quote}}"',
  clockStyles: {
    flip: 'فلِپ',
    odometer: 'اوڈومیٹر',
    minimal: 'سادہ',
    editorial: 'ایڈیٹوریل',
    outline: 'آؤٹ لائن',
    bauhaus: 'باؤہاؤس',
    aurora: 'ارورا',
    levels: 'لیولز',
    analog: 'اینالاگ',
    dial: 'ڈائل',
    orbit: 'مدار',
    bloom: 'بلوم',
    binary: 'بائنری',
    matrix: 'میٹرکس',
    retro: 'ریٹرو',
    terminal: 'ٹرمینل',
    nixie: 'نکسی',
    neon: 'نیون',
  },
  editorialUnits: {
    hours: 'گھنٹے',
    minutes: 'منٹ',
    seconds: 'سیکنڈ',
  },
  soundButton: {
    focusSound: 'فوکس کی آواز',
    downloading: 'ڈاؤن لوڈ ہو رہا ہے…',
    downloadingA11y: 'فوکس کی آواز ڈاؤن لوڈ ہو رہی ہے۔ آوازوں کی فہرست کھولیں',
    chooseA11y: 'سیشن کے دوران سننے کے لیے فوکس کی آواز منتخب کریں',
    playA11y: '{{sound}} چلائیں',
    pauseA11y: '{{sound}} روکیں',
    changeA11y: 'فوکس کی آواز بدلیں',
  },
  sheet: {
    title: 'فوکس کی آوازیں',
    subtitle: 'پرسکون آواز جو سیشن کے دوران چلتی رہتی ہے',
    downloading: 'ڈاؤن لوڈ ہو رہا ہے… {{percent}}%',
    downloadFailed: 'ڈاؤن لوڈ نہیں ہو سکا۔ اپنا کنکشن چیک کریں اور دوبارہ کوشش کے لیے ٹیپ کریں۔',
    withSize: '{{description}} · {{size}}',
    megabytes: '{{value}} MB',
    stop: 'آواز بند کریں',
    stopSubtitle: 'آواز بند ہو جائے گی اور انتخاب ہٹ جائے گا',
  },
  soundGroups: {
    rainWater: 'بارش اور پانی',
    forest: 'جنگل',
    indoors: 'اندر کا ماحول',
    meditative: 'مراقبہ',
    noise: 'نوائز اور فریکوئنسیاں',
  },
  sounds: {
    rain: {
      name: 'بارش',
      description: 'پارک میں ہلکی پھوار',
    },
    stream: {
      name: 'بہتی ندی',
      description: 'پتھروں پر بہتا پانی',
    },
    ocean: {
      name: 'سمندر کی لہریں',
      description: 'پرسکون ساحل پر دھیمی لہریں',
    },
    rain_window: {
      name: 'کھڑکی پر بارش',
      description: 'پاس ہی شیشے پر لگاتار گرتی بوندیں',
    },
    thunderstorm: {
      name: 'دور کی گرج',
      description: 'تیز بارش اور دور گرجتے بادل',
    },
    forest: {
      name: 'جنگل کے پرندے',
      description: 'درختوں میں چہچہاہٹ',
    },
    forest_rain: {
      name: 'جنگل کی بارش',
      description: 'رات کو پتوں پر برستی بوندیں',
    },
    forest_creek: {
      name: 'جنگل کا چشمہ',
      description: 'درختوں کے بیچ چھوٹا سا چشمہ اور چند پرندے',
    },
    rainforest: {
      name: 'برساتی جنگل',
      description: 'جزائر ہوائی کا دھند میں لپٹا جنگل',
    },
    night_forest: {
      name: 'جنگل کی رات',
      description: 'اندھیرے میں درختوں تلے جھینگر',
    },
    wind: {
      name: 'درختوں میں ہوا',
      description: 'ہلکی ہوا میں سرسراتے پتے',
    },
    library: {
      name: 'خاموش لائبریری',
      description: 'صفحے، قلم اور خاموشی',
    },
    fireplace: {
      name: 'آتش دان',
      description: 'دھیمی آنچ میں چٹختی لکڑیاں',
    },
    cafe: {
      name: 'کیفے',
      description: 'چھوٹے سے کیفے کی دھیمی گفتگو',
    },
    train: {
      name: 'ریل کا سفر',
      description: 'چلتی ریل کی یکساں تال',
    },
    singing_bowl: {
      name: 'گونجتا پیالہ',
      description: 'مراقبے کی ایک لمبی، ٹھہری ہوئی گونج',
    },
    brown_noise: {
      name: 'براؤن نوائز',
      description: 'گہری، نرم گڑگڑاہٹ',
    },
    pink_noise: {
      name: 'پنک نوائز',
      description: 'ہلکی بارش جیسی یکساں سرسراہٹ',
    },
    white_noise: {
      name: 'وائٹ نوائز',
      description: 'تیز، یکساں سرسراہٹ جو باتوں کا شور دبا دے',
    },
    gamma_40hz: {
      name: '40 Hz گاما',
      description: '40 Hz بائنورل بیٹ · ہیڈ فون استعمال کریں',
    },
    beta_14hz: {
      name: '14 Hz بیٹا',
      description: '14 Hz بائنورل بیٹ · ہیڈ فون استعمال کریں',
    },
    alpha_10hz: {
      name: '10 Hz الفا',
      description: 'دھیمی 10 Hz بائنورل بیٹ · ہیڈ فون استعمال کریں',
    },
    isochronic_40hz: {
      name: '40 Hz دھڑکن',
      description: '400 Hz کی نرم ٹون جو سیکنڈ میں 40 بار دھڑکتی ہے · اسپیکر پر بھی کارگر',
    },
  },
} as const;

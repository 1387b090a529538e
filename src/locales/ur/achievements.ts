/**
 * Carries the Urdu texts for levels, XP, medals, collections and the achievements themselves.
 * Totals come before the part reached, so goal 10 and done 3 read "10 میں سے 3"; swapping the
 * placeholders reverses the meaning. Endings _one and _other are plural forms picked by count,
 * even where the text never shows it, while an ending like that of streak_21 is part of the key.
 * Descriptions spell out their thresholds as plain text: sessions_25 says 25, so a changed
 * threshold needs a new text too. The leading space in xpSuffix and daySuffix separates them from
 * the number before them.
 */
export const achievements = {
  screen: {
    totalsAndNextUp: 'آپ کے مجموعی اعداد اور اگلی منزل',
    nextUp: 'اگلی منزل',
    collections: 'مجموعے',
    levelCostFootnote: 'ہر لیول کے لیے پچھلے سے زیادہ XP چاہیے۔',
    xpHistory: 'XP ہسٹری',
    historySubtitle_one: '{{count}} کامیابی سے {{xp}} XP',
    historySubtitle_other: '{{count}} کامیابیوں سے {{xp}} XP',
  },
  levelCard: {
    aboutLevels: 'لیولز کے بارے میں',
    level: 'لیول',
    xpSuffix: ' XP',
    topLevel: 'آپ سب سے اونچے لیول پر ہیں۔',
    xpToLevel: 'لیول {{level}} کے لیے مزید {{xp}} XP',
    medalA11y: '{{count}} {{medal}}، تمام دیکھیں',
    earnedOfTotal: '{{total}} میں سے {{earned}} حاصل',
    xpHistory: 'XP ہسٹری',
  },
  levelsSheet: {
    title: 'لیولز',
    subtitle_one: '{{count}} لیول · ہر ایک کے لیے پچھلے سے زیادہ XP',
    subtitle_other: '{{count}} لیولز · ہر ایک کے لیے پچھلے سے زیادہ XP',
    intro:
      'ہر کامیابی پر XP ملتا ہے، اور اسی XP سے آپ کا لیول طے ہوتا ہے۔ لیول کچھ کر دکھانے سے بڑھتا ہے، ایپ میں وقت گزارنے سے نہیں۔',
    start: 'آغاز',
    xpAmount: '{{xp}} XP',
    you: 'آپ',
    xpRemaining: '+{{xp}}',
  },
  row: {
    earned: 'حاصل شدہ · +{{xp}} XP',
    notYet: 'ابھی نہیں · +{{xp}} XP',
    xpGain: '+{{xp}} XP',
  },
  progress: {
    of: '{{goal}} میں سے {{done}}',
    sessions_one: '{{goal}} میں سے {{done}} سیشن',
    sessions_other: '{{goal}} میں سے {{done}} سیشن',
    days_one: '{{goal}} میں سے {{done}} دن',
    days_other: '{{goal}} میں سے {{done}} دن',
    subjects_one: '{{goal}} میں سے {{done}} مضمون',
    subjects_other: '{{goal}} میں سے {{done}} مضامین',
    weeks_one: '{{goal}} میں سے {{done}} ہفتہ',
    weeks_other: '{{goal}} میں سے {{done}} ہفتے',
    months_one: '{{goal}} میں سے {{done}} مہینہ',
    months_other: '{{goal}} میں سے {{done}} مہینے',
  },
  nextUp: {
    sessionsToGo_one: '{{count}} سیشن باقی',
    sessionsToGo_other: '{{count}} سیشن باقی',
    daysToGo_one: '{{count}} دن باقی',
    daysToGo_other: '{{count}} دن باقی',
    subjectsToGo_one: '{{count}} مضمون باقی',
    subjectsToGo_other: '{{count}} مضامین باقی',
    minutesToGo_one: '{{count}} منٹ باقی',
    minutesToGo_other: '{{count}} منٹ باقی',
    hoursToGo_one: '{{count}} گھنٹہ باقی',
    hoursToGo_other: '{{count}} گھنٹے باقی',
  },
  collectionCard: {
    a11y: '{{label}}، {{total}} میں سے {{earned}} حاصل',
    allEarned_one: 'تمام {{count}} حاصل',
    allEarned_other: 'تمام {{count}} حاصل',
    earnedOf: '{{total}} میں سے {{earned}}',
  },
  collectionSheet: {
    subtitle: '{{total}} میں سے {{earned}} حاصل · {{blurb}}',
  },
  totals: {
    sessions: 'سیشن',
    hours_one: 'گھنٹہ',
    hours_other: 'گھنٹے',
    minutes_one: 'منٹ',
    minutes_other: 'منٹ',
    currentStreak: 'موجودہ اسٹریک',
    daySuffix_one: ' دن',
    daySuffix_other: ' دن',
    activeDays: 'فعال دن',
  },
  collections: {
    sessions: {
      label: 'سیشن',
      blurb: 'مکمل کیے گئے سیشن',
    },
    duration: {
      label: 'گھنٹے',
      blurb: 'فوکس کا وقت',
    },
    streak: {
      label: 'اسٹریک',
      blurb: 'لگاتار دن',
    },
    goal_met: {
      label: 'اہداف',
      blurb: 'پورے کیے گئے روزانہ ہدف',
    },
    subjects: {
      label: 'مضامین',
      blurb: 'پڑھے گئے مضامین',
    },
    special: {
      label: 'خاص',
      blurb: 'منفرد کارنامے',
    },
  },
  groups: {
    gettingStarted: 'آغاز',
    deepFocus: 'گہرا فوکس',
    bigDays: 'بھرپور دن',
    daysStudied: 'پڑھائی کے دن',
    weekends: 'ویک اینڈ',
    subjectDepth: 'مضمون میں گہرائی',
    earlyBird: 'سحر خیز',
    nightOwl: 'شب بیدار',
    busyDays: 'مصروف دن',
    perfectWeeks: 'پرفیکٹ ہفتے',
    longevity: 'لمبا ساتھ',
    oneOffs: 'منفرد کارنامے',
  },
  medals: {
    bronze: 'کانسی',
    silver: 'چاندی',
    gold: 'سونا',
    legendary: 'لیجنڈری',
  },
  medalBlurbs: {
    bronze: 'کانسی کے درجے',
    silver: 'چاندی کے درجے',
    gold: 'سونے کے درجے',
    legendary: 'سب سے کڑی محنت کے درجے',
  },
  levels: {
    novice: {
      title: 'نوآموز',
      meaning: 'ابھی سفر کا آغاز ہے',
    },
    apprentice: {
      title: 'شاگرد',
      meaning: 'سیکھنے کا ڈھنگ سیکھا جا رہا ہے',
    },
    student: {
      title: 'طالب علم',
      meaning: 'پنسل تراش کر روز حاضر',
    },
    scholar: {
      title: 'اسکالر',
      meaning: 'حاشیے تک نظر سے نہیں بچتے',
    },
    adept: {
      title: 'کاریگر',
      meaning: 'ہر گھنٹے کا حساب معلوم ہے',
    },
    specialist: {
      title: 'اسپیشلسٹ',
      meaning: 'بات کی تہہ میں بسیرا',
    },
    expert: {
      title: 'ماہر',
      meaning: 'مشکل باب بھی بائیں ہاتھ کا کھیل',
    },
    veteran: {
      title: 'منجھا کھلاڑی',
      meaning: 'امتحانوں کے موسم میں بھی پرسکون',
    },
    master: {
      title: 'استاد',
      meaning: 'پڑھنے کو دوسری بار کہنا نہیں پڑتا',
    },
    grandmaster: {
      title: 'گرینڈ ماسٹر',
      meaning: 'سوچ تین باب آگے',
    },
    champion: {
      title: 'چیمپئن',
      meaning: 'امتحان سے پہلے ہی جیت پکی',
    },
    luminary: {
      title: 'روشن ستارہ',
      meaning: 'جس کے دم سے پوری لائبریری روشن',
    },
    virtuoso: {
      title: 'فنکار',
      meaning: 'ہر مضمون کی دھن ازبر',
    },
    sage: {
      title: 'دانشور',
      meaning: 'ہر جواب میں ایک بہتر سوال',
    },
    paragon: {
      title: 'بے مثال',
      meaning: 'جس کے نوٹس سب مانگتے ہیں',
    },
    titan: {
      title: 'ٹائٹن',
      meaning: 'ناشتے سے پہلے پوری کتاب ختم',
    },
    legend: {
      title: 'لیجنڈ',
      meaning: 'کتب خانوں میں جس کے چرچے ہیں',
    },
    myth: {
      title: 'داستان',
      meaning: 'سنا ہے امتحان کے ہفتے میں مزہ آتا ہے',
    },
    immortal: {
      title: 'امر ہیرو',
      meaning: 'نصاب آئے اور گئے، یہ نام باقی رہا',
    },
    transcendent: {
      title: 'ماورا',
      meaning: 'ثابت کرنے کو کچھ نہیں، سیکھنے کو سب کچھ',
    },
  },
  items: {
    sessions_1: {
      title: 'پہلا صفحہ',
      description: 'پڑھائی کا اپنا پہلا سیشن مکمل کریں',
    },
    sessions_3: {
      title: 'ہیٹ ٹرک',
      description: 'پڑھائی کے 3 سیشن مکمل کریں',
    },
    sessions_5: {
      title: 'ہائی فائیو',
      description: 'پڑھائی کے 5 سیشن مکمل کریں',
    },
    sessions_10: {
      title: 'پہلی دہائی',
      description: 'پڑھائی کے 10 سیشن مکمل کریں',
    },
    sessions_15: {
      title: 'گاڑی چل پڑی',
      description: 'پڑھائی کے 15 سیشن مکمل کریں',
    },
    sessions_25: {
      title: 'عادت کے پکے',
      description: 'پڑھائی کے 25 سیشن مکمل کریں',
    },
    sessions_50: {
      title: 'نصف سنچری',
      description: 'پڑھائی کے 50 سیشن مکمل کریں',
    },
    sessions_100: {
      title: 'سنچری میکر',
      description: 'پڑھائی کے 100 سیشن مکمل کریں',
    },
    sessions_250: {
      title: 'میز کے مکین',
      description: 'پڑھائی کے 250 سیشن مکمل کریں',
    },
    sessions_500: {
      title: 'ہر دم تیار',
      description: 'پڑھائی کے 500 سیشن مکمل کریں',
    },
    sessions_750: {
      title: 'میز آپ کی منتظر',
      description: 'پڑھائی کے 750 سیشن مکمل کریں',
    },
    sessions_1000: {
      title: 'ہزار آغاز',
      description: 'پڑھائی کے 1,000 سیشن مکمل کریں',
    },
    duration_1: {
      title: '1 گھنٹہ مکمل',
      description: 'مجموعی طور پر 1 گھنٹہ پڑھیں',
    },
    duration_2: {
      title: 'ڈبل شو',
      description: 'مجموعی طور پر 2 گھنٹے پڑھیں',
    },
    duration_5: {
      title: '5 گھنٹے کی بیٹھک',
      description: 'مجموعی طور پر 5 گھنٹے پڑھیں',
    },
    duration_10: {
      title: 'کھاتے میں دس',
      description: 'مجموعی طور پر 10 گھنٹے پڑھیں',
    },
    duration_15: {
      title: 'قدم جم گئے',
      description: 'مجموعی طور پر 15 گھنٹے پڑھیں',
    },
    duration_25: {
      title: '25 گھنٹوں کا منجھا کھلاڑی',
      description: 'مجموعی طور پر 25 گھنٹے پڑھیں',
    },
    duration_50: {
      title: '50 گھنٹوں کا اسکالر',
      description: 'مجموعی طور پر 50 گھنٹے پڑھیں',
    },
    duration_75: {
      title: '75 گھنٹوں کا مسافر',
      description: 'مجموعی طور پر 75 گھنٹے پڑھیں',
    },
    duration_100: {
      title: '100 گھنٹوں کا لیجنڈ',
      description: 'مجموعی طور پر 100 گھنٹے پڑھیں',
    },
    duration_150: {
      title: '150 گھنٹوں کا کاریگر',
      description: 'مجموعی طور پر 150 گھنٹے پڑھیں',
    },
    duration_250: {
      title: '250 گھنٹوں کا شہسوار',
      description: 'مجموعی طور پر 250 گھنٹے پڑھیں',
    },
    duration_350: {
      title: '350 گھنٹوں کا فنکار',
      description: 'مجموعی طور پر 350 گھنٹے پڑھیں',
    },
    duration_500: {
      title: '500 گھنٹوں کا دانشور',
      description: 'مجموعی طور پر 500 گھنٹے پڑھیں',
    },
    duration_750: {
      title: '750 گھنٹوں کا ٹائٹن',
      description: 'مجموعی طور پر 750 گھنٹے پڑھیں',
    },
    duration_1000: {
      title: '1,000 گھنٹوں کا امر ہیرو',
      description: 'مجموعی طور پر 1,000 گھنٹے پڑھیں',
    },
    duration_1500: {
      title: '1,500 گھنٹوں کا نگہبان',
      description: 'مجموعی طور پر 1,500 گھنٹے پڑھیں',
    },
    streak_2: {
      title: 'پھر حاضر',
      description: 'لگاتار 2 دن پڑھیں',
    },
    streak_3: {
      title: 'لگاتار 3 دن',
      description: 'لگاتار 3 دن پڑھیں',
    },
    streak_5: {
      title: 'اسکول کا ہفتہ',
      description: 'لگاتار 5 دن پڑھیں',
    },
    streak_7: {
      title: 'ساتوں دن',
      description: 'لگاتار 7 دن پڑھیں',
    },
    streak_10: {
      title: 'رواں دواں',
      description: 'لگاتار 10 دن پڑھیں',
    },
    streak_14: {
      title: 'ہفتے کے دو چکر',
      description: 'لگاتار 14 دن پڑھیں',
    },
    streak_21: {
      title: 'ناغہ نامنظور',
      description: 'لگاتار 21 دن پڑھیں',
    },
    streak_30: {
      title: 'کیلنڈر کا پورا ورق',
      description: 'لگاتار 30 دن پڑھیں',
    },
    streak_40: {
      title: 'چلہ پورا',
      description: 'لگاتار 40 دن پڑھیں',
    },
    streak_60: {
      title: 'ساٹھ دن ثابت قدم',
      description: 'لگاتار 60 دن پڑھیں',
    },
    streak_75: {
      title: 'پون سنچری',
      description: 'لگاتار 75 دن پڑھیں',
    },
    streak_90: {
      title: 'پورا موسم',
      description: 'لگاتار 90 دن پڑھیں',
    },
    streak_100: {
      title: 'سو دن کا الاؤ',
      description: 'لگاتار 100 دن پڑھیں',
    },
    streak_150: {
      title: 'اب روکنا مشکل',
      description: 'لگاتار 150 دن پڑھیں',
    },
    streak_200: {
      title: 'دو سو شامیں',
      description: 'لگاتار 200 دن پڑھیں',
    },
    streak_300: {
      title: 'منزل قریب ہے',
      description: 'لگاتار 300 دن پڑھیں',
    },
    streak_365: {
      title: 'سورج کا ایک چکر',
      description: 'لگاتار 365 دن پڑھیں',
    },
    goal_1: {
      title: 'تیر نشانے پر',
      description: 'پڑھائی کا اپنا روزانہ ہدف پورا کریں',
    },
    goal_3: {
      title: 'تکا نہیں تھا',
      description: 'اپنا روزانہ ہدف 3 بار پورا کریں',
    },
    goal_5: {
      title: 'پانچوں انگلیاں گھی میں',
      description: 'اپنا روزانہ ہدف 5 بار پورا کریں',
    },
    goal_10: {
      title: 'دس میں سے دس',
      description: 'اپنا روزانہ ہدف 10 بار پورا کریں',
    },
    goal_15: {
      title: 'ہدف کے شکاری',
      description: 'اپنا روزانہ ہدف 15 بار پورا کریں',
    },
    goal_20: {
      title: 'وعدے کے پکے',
      description: 'اپنا روزانہ ہدف 20 بار پورا کریں',
    },
    goal_30: {
      title: 'ساون کی جھڑی',
      description: 'اپنا روزانہ ہدف 30 بار پورا کریں',
    },
    goal_50: {
      title: 'پکا نشانہ',
      description: 'اپنا روزانہ ہدف 50 بار پورا کریں',
    },
    goal_75: {
      title: 'گھڑی جیسی پابندی',
      description: 'اپنا روزانہ ہدف 75 بار پورا کریں',
    },
    goal_100: {
      title: 'سو تیر، سو نشانے',
      description: 'اپنا روزانہ ہدف 100 بار پورا کریں',
    },
    goal_150: {
      title: 'نشانہ کم ہی چوکے',
      description: 'اپنا روزانہ ہدف 150 بار پورا کریں',
    },
    goal_200: {
      title: 'ہدف بھی کانپیں',
      description: 'اپنا روزانہ ہدف 200 بار پورا کریں',
    },
    subjects_2: {
      title: 'دو پٹریوں کا ذہن',
      description: '2 مختلف مضامین پڑھیں',
    },
    subjects_3: {
      title: 'آل راؤنڈر',
      description: '3 مختلف مضامین پڑھیں',
    },
    subjects_4: {
      title: 'چاروں کونے',
      description: '4 مختلف مضامین پڑھیں',
    },
    subjects_5: {
      title: 'رنگا رنگ',
      description: '5 مختلف مضامین پڑھیں',
    },
    subjects_6: {
      title: 'بھاری بستہ',
      description: '6 مختلف مضامین پڑھیں',
    },
    subjects_8: {
      title: 'آکٹوپس موڈ',
      description: '8 مختلف مضامین پڑھیں',
    },
    subjects_10: {
      title: 'چلتی پھرتی لائبریری',
      description: '10 مختلف مضامین پڑھیں',
    },
    subjects_12: {
      title: 'ہر بات کی کھوج',
      description: '12 مختلف مضامین پڑھیں',
    },
    power_hour: {
      title: 'پاور آور',
      description: '1 گھنٹے کا ایک سیشن مکمل کریں',
    },
    deep_work: {
      title: 'گہرا غوطہ',
      description: '2 گھنٹے کا ایک سیشن مکمل کریں',
    },
    marathoner: {
      title: 'لمبی دوڑ کے کھلاڑی',
      description: '3 گھنٹے کا ایک سیشن مکمل کریں',
    },
    ultra_focus: {
      title: 'کون سے نوٹیفکیشن؟',
      description: '4 گھنٹے کا ایک سیشن مکمل کریں',
    },
    iron_focus: {
      title: 'فولادی فوکس',
      description: '5 گھنٹے کا ایک سیشن مکمل کریں',
    },
    hyper_focus: {
      title: 'آدھی شفٹ',
      description: 'ایک ہی دن میں 4 گھنٹے پڑھیں',
    },
    big_day_6: {
      title: 'کتابوں کے نام ایک دن',
      description: 'ایک ہی دن میں 6 گھنٹے پڑھیں',
    },
    big_day_8: {
      title: 'پوری شفٹ',
      description: 'ایک ہی دن میں 8 گھنٹے پڑھیں',
    },
    big_day_10: {
      title: 'اوور ٹائم',
      description: 'ایک ہی دن میں 10 گھنٹے پڑھیں',
    },
    days_10: {
      title: 'جانا پہچانا چہرہ',
      description: '10 مختلف دنوں میں پڑھیں',
    },
    days_25: {
      title: 'روز کا آنا جانا',
      description: '25 مختلف دنوں میں پڑھیں',
    },
    days_50: {
      title: 'پچاس اچھے دن',
      description: '50 مختلف دنوں میں پڑھیں',
    },
    days_100: {
      title: 'اعزازی فہرست',
      description: '100 مختلف دنوں میں پڑھیں',
    },
    days_200: {
      title: 'ناغے کم، حاضری زیادہ',
      description: '200 مختلف دنوں میں پڑھیں',
    },
    days_365: {
      title: 'سال بھر کے دن',
      description: '365 مختلف دنوں میں پڑھیں',
    },
    weekend_conqueror: {
      title: 'ویک اینڈ وصول',
      description: 'ایک ویک اینڈ میں 3 گھنٹے پڑھیں',
    },
    weekend_10: {
      title: 'پیر جلدی آ گیا',
      description: 'ایک ویک اینڈ میں 10 گھنٹے پڑھیں',
    },
    weekend_25: {
      title: 'دو دن، ایک میز',
      description: 'ایک ویک اینڈ میں 25 گھنٹے پڑھیں',
    },
    subject_specialist: {
      title: 'الف بے سے آگے',
      description: 'ایک مضمون کو 10 گھنٹے دیں',
    },
    subject_expert: {
      title: 'جو چاہیں پوچھیں',
      description: 'ایک مضمون کو 25 گھنٹے دیں',
    },
    subject_authority: {
      title: 'اب تو کتاب لکھ ڈالیں',
      description: 'ایک مضمون کو 50 گھنٹے دیں',
    },
    early_bird: {
      title: 'سحر خیز',
      description: 'صبح 8:00 بجے سے پہلے ایک سیشن شروع کریں',
    },
    early_bird_10: {
      title: 'الارم سے پہلے',
      description: 'صبح 8:00 بجے سے پہلے 10 سیشن شروع کریں',
    },
    early_bird_50: {
      title: 'سورج کو جگانے والے',
      description: 'صبح 8:00 بجے سے پہلے 50 سیشن شروع کریں',
    },
    night_owl: {
      title: 'شب بیدار',
      description: 'رات 9:00 بجے کے بعد ایک سیشن شروع کریں',
    },
    night_owl_10: {
      title: 'چاندنی کے ساتھی',
      description: 'رات 9:00 بجے کے بعد 10 سیشن شروع کریں',
    },
    night_owl_50: {
      title: 'چاند سے یاری',
      description: 'رات 9:00 بجے کے بعد 50 سیشن شروع کریں',
    },
    busy_3: {
      title: 'صبح، دوپہر، شام',
      description: 'ایک دن میں 3 سیشن مکمل کریں',
    },
    busy_5: {
      title: 'پانچ ایکٹ کا ڈراما',
      description: 'ایک دن میں 5 سیشن مکمل کریں',
    },
    busy_8: {
      title: 'مکرر! مکرر!',
      description: 'ایک دن میں 8 سیشن مکمل کریں',
    },
    perfect_1: {
      title: 'کلین سویپ',
      description: 'ایک ہفتے میں جس دن بھی پڑھیں، اپنا ہدف پورا کریں',
    },
    perfect_4: {
      title: 'بے داغ مہینہ',
      description: '4 پرفیکٹ ہفتے مکمل کریں',
    },
    perfect_12: {
      title: 'بے عیب موسم',
      description: '12 پرفیکٹ ہفتے مکمل کریں',
    },
    months_3: {
      title: 'ڈیرے ڈال دیے',
      description: '3 مختلف مہینوں میں پڑھیں',
    },
    months_6: {
      title: 'آدھے سال کا ساتھ',
      description: '6 مختلف مہینوں میں پڑھیں',
    },
    months_12: {
      title: 'پورے بارہ ورق',
      description: '12 مختلف مہینوں میں پڑھیں',
    },
    welcome: {
      title: 'خوش آمدید',
      description: 'پہلی بار Marlevo کھولیں',
    },
    midday_focus: {
      title: 'دماغ کی خوراک',
      description: 'دوپہر 12:00 سے 2:00 بجے کے درمیان کسی بھی وقت پڑھیں',
    },
    weekend_warrior: {
      title: 'ویک اینڈ کے سورما',
      description: 'ایک ہی ویک اینڈ کے دونوں دن پڑھیں',
    },
  },
} as const;

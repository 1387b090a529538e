/**
 * Supplies the Bengali text for achievements, levels, medals and progress. Bengali phrasing puts
 * the total before the part, so total 12 and earned 5 read "12টির মধ্যে 5টি"; slots are matched by
 * name, not position. Each _one and _other pair is identical but keeps both i18next plural keys,
 * and progress pairs show goal and done, so the form is chosen by a count that never appears.
 * Leading spaces in xpSuffix and daySuffix separate the unit from the preceding number. Numbers in
 * item descriptions are literal: sessions_25 says 25, so a changed threshold needs its text
 * changed too.
 */
export const achievements = {
  screen: {
    totalsAndNextUp: 'আপনার মোট হিসাব ও পরের লক্ষ্য',
    nextUp: 'পরের লক্ষ্য',
    collections: 'সংগ্রহ',
    levelCostFootnote: 'প্রতিটি লেভেলে আগেরটির চেয়ে বেশি XP লাগে।',
    xpHistory: 'XP-এর ইতিহাস',
    historySubtitle_one: '{{count}}টি অর্জন থেকে {{xp}} XP',
    historySubtitle_other: '{{count}}টি অর্জন থেকে {{xp}} XP',
  },
  levelCard: {
    aboutLevels: 'লেভেল সম্পর্কে',
    level: 'লেভেল',
    xpSuffix: ' XP',
    topLevel: 'সর্বোচ্চ লেভেলে পৌঁছেছেন।',
    xpToLevel: 'লেভেল {{level}}-এ যেতে {{xp}} XP',
    medalA11y: '{{count}}টি {{medal}}, সব দেখুন',
    earnedOfTotal: '{{total}}টির মধ্যে {{earned}}টি অর্জিত',
    xpHistory: 'XP-এর ইতিহাস',
  },
  levelsSheet: {
    title: 'লেভেল',
    subtitle_one: '{{count}}টি লেভেল · প্রতিটিতে আগেরটির চেয়ে বেশি XP লাগে',
    subtitle_other: '{{count}}টি লেভেল · প্রতিটিতে আগেরটির চেয়ে বেশি XP লাগে',
    intro:
      'প্রতিটি অর্জনে XP যোগ হয়, আর সেই XP-ই আপনার লেভেল ঠিক করে। লেভেল বাড়ে আপনি কী সম্পন্ন করলেন তাতে, অ্যাপে কতক্ষণ থাকলেন তাতে কখনোই নয়।',
    start: 'শুরু',
    xpAmount: '{{xp}} XP',
    you: 'আপনি',
    xpRemaining: '+{{xp}}',
  },
  row: {
    earned: 'অর্জিত · +{{xp}} XP',
    notYet: 'এখনো নয় · +{{xp}} XP',
    xpGain: '+{{xp}} XP',
  },
  progress: {
    of: '{{goal}}-এর মধ্যে {{done}}',
    sessions_one: '{{goal}}টি সেশনের মধ্যে {{done}}টি',
    sessions_other: '{{goal}}টি সেশনের মধ্যে {{done}}টি',
    days_one: '{{goal}} দিনের মধ্যে {{done}} দিন',
    days_other: '{{goal}} দিনের মধ্যে {{done}} দিন',
    subjects_one: '{{goal}}টি বিষয়ের মধ্যে {{done}}টি',
    subjects_other: '{{goal}}টি বিষয়ের মধ্যে {{done}}টি',
    weeks_one: '{{goal}} সপ্তাহের মধ্যে {{done}} সপ্তাহ',
    weeks_other: '{{goal}} সপ্তাহের মধ্যে {{done}} সপ্তাহ',
    months_one: '{{goal}} মাসের মধ্যে {{done}} মাস',
    months_other: '{{goal}} মাসের মধ্যে {{done}} মাস',
  },
  nextUp: {
    sessionsToGo_one: 'আর {{count}}টি সেশন বাকি',
    sessionsToGo_other: 'আর {{count}}টি সেশন বাকি',
    daysToGo_one: 'আর {{count}} দিন বাকি',
    daysToGo_other: 'আর {{count}} দিন বাকি',
    subjectsToGo_one: 'আর {{count}}টি বিষয় বাকি',
    subjectsToGo_other: 'আর {{count}}টি বিষয় বাকি',
    minutesToGo_one: 'আর {{count}} মিনিট বাকি',
    minutesToGo_other: 'আর {{count}} মিনিট বাকি',
    hoursToGo_one: 'আর {{count}} ঘণ্টা বাকি',
    hoursToGo_other: 'আর {{count}} ঘণ্টা বাকি',
  },
  collectionCard: {
    a11y: '{{label}}, {{total}}টির মধ্যে {{earned}}টি অর্জিত',
    allEarned_one: 'সব {{count}}টি অর্জিত',
    allEarned_other: 'সব {{count}}টি অর্জিত',
    earnedOf: '{{total}}টির মধ্যে {{earned}}টি',
  },
  collectionSheet: {
    subtitle: '{{total}}টির মধ্যে {{earned}}টি অর্জিত · {{blurb}}',
  },
  totals: {
    sessions: 'সেশন',
    hours_one: 'ঘণ্টা',
    hours_other: 'ঘণ্টা',
    minutes_one: 'মিনিট',
    minutes_other: 'মিনিট',
    currentStreak: 'বর্তমান স্ট্রিক',
    daySuffix_one: ' দিন',
    daySuffix_other: ' দিন',
    activeDays: 'সক্রিয় দিন',
  },
  collections: {
    sessions: {
      label: 'সেশন',
      blurb: 'সম্পন্ন সেশন',
    },
    duration: {
      label: 'ঘণ্টা',
      blurb: 'ফোকাসের সময়',
    },
    streak: {
      label: 'স্ট্রিক',
      blurb: 'টানা দিন',
    },
    goal_met: {
      label: 'লক্ষ্য',
      blurb: 'দৈনিক লক্ষ্য পূরণ',
    },
    subjects: {
      label: 'বিষয়',
      blurb: 'পড়া বিষয়',
    },
    special: {
      label: 'বিশেষ',
      blurb: 'একবারের কীর্তি',
    },
  },
  groups: {
    gettingStarted: 'শুরুর পথে',
    deepFocus: 'গভীর ফোকাস',
    bigDays: 'বড় দিন',
    daysStudied: 'পড়ার দিন',
    weekends: 'সাপ্তাহিক ছুটি',
    subjectDepth: 'বিষয়ের গভীরতা',
    earlyBird: 'ভোরের পাখি',
    nightOwl: 'রাতজাগা পেঁচা',
    busyDays: 'ব্যস্ত দিন',
    perfectWeeks: 'নিখুঁত সপ্তাহ',
    longevity: 'দীর্ঘমেয়াদি',
    oneOffs: 'একবারের',
  },
  medals: {
    bronze: 'ব্রোঞ্জ',
    silver: 'রুপা',
    gold: 'সোনা',
    legendary: 'কিংবদন্তি',
  },
  medalBlurbs: {
    bronze: 'ব্রোঞ্জ ধাপ',
    silver: 'রুপার ধাপ',
    gold: 'সোনার ধাপ',
    legendary: 'সবচেয়ে কঠিন ধাপ',
  },
  levels: {
    novice: {
      title: 'নবীন',
      meaning: 'সবে শুরু করেছেন',
    },
    apprentice: {
      title: 'শিক্ষানবিশ',
      meaning: 'নিয়মকানুন শিখছেন',
    },
    student: {
      title: 'শিক্ষার্থী',
      meaning: 'মন দিয়ে পড়ছেন',
    },
    scholar: {
      title: 'বিদ্যার্থী',
      meaning: 'শেখার ব্যাপারে সিরিয়াস',
    },
    adept: {
      title: 'দক্ষ',
      meaning: 'অনুশীলনে দক্ষ হয়েছেন',
    },
    specialist: {
      title: 'বিশেষজ্ঞ',
      meaning: 'বিষয়ের গভীরে যাচ্ছেন',
    },
    expert: {
      title: 'পারদর্শী',
      meaning: 'কাজটা ভেতর-বাইরে জানেন',
    },
    veteran: {
      title: 'অভিজ্ঞ',
      meaning: 'পেছনে বছরের পর বছরের অনুশীলন',
    },
    master: {
      title: 'মাস্টার',
      meaning: 'অভ্যাসের ওপর পূর্ণ দখল',
    },
    grandmaster: {
      title: 'গ্র্যান্ডমাস্টার',
      meaning: 'সেরাদের মধ্যে একজন',
    },
    champion: {
      title: 'চ্যাম্পিয়ন',
      meaning: 'শীর্ষে নিজেকে প্রমাণ করেছেন',
    },
    luminary: {
      title: 'আলোকবর্তিকা',
      meaning: 'যার কাছ থেকে অন্যরা শেখে',
    },
    virtuoso: {
      title: 'গুণী',
      meaning: 'নিখাদ দক্ষতায় অসাধারণ',
    },
    sage: {
      title: 'জ্ঞানী',
      meaning: 'দীর্ঘ সাধনায় প্রাজ্ঞ',
    },
    paragon: {
      title: 'আদর্শ',
      meaning: 'সবাই যাকে উদাহরণ হিসেবে দেখায়',
    },
    titan: {
      title: 'টাইটান',
      meaning: 'এমন মাত্রায় কাজ, যেখানে খুব কম মানুষ পৌঁছায়',
    },
    legend: {
      title: 'কিংবদন্তি',
      meaning: 'বছর পরেও যাকে নিয়ে কথা হয়',
    },
    myth: {
      title: 'মিথ',
      meaning: 'প্রায় অবিশ্বাস্য',
    },
    immortal: {
      title: 'অমর',
      meaning: 'এমন রেকর্ড যা আপনাকেও ছাড়িয়ে টিকে থাকে',
    },
    transcendent: {
      title: 'অতুলনীয়',
      meaning: 'মাপকাঠির শীর্ষও ছাড়িয়ে',
    },
  },
  items: {
    sessions_1: {
      title: 'প্রথম পাতা',
      description: 'আপনার প্রথম পড়ার সেশন সম্পন্ন করুন',
    },
    sessions_3: {
      title: 'হ্যাটট্রিক',
      description: '3টি পড়ার সেশন সম্পন্ন করুন',
    },
    sessions_5: {
      title: 'শুরুর পথে',
      description: '5টি পড়ার সেশন সম্পন্ন করুন',
    },
    sessions_10: {
      title: 'দুই অঙ্কের ঘরে',
      description: '10টি পড়ার সেশন সম্পন্ন করুন',
    },
    sessions_15: {
      title: 'ছন্দ আসছে',
      description: '15টি পড়ার সেশন সম্পন্ন করুন',
    },
    sessions_25: {
      title: 'অভ্যাসের টান',
      description: '25টি পড়ার সেশন সম্পন্ন করুন',
    },
    sessions_50: {
      title: 'পঞ্চাশবার নতুন শুরু',
      description: '50টি পড়ার সেশন সম্পন্ন করুন',
    },
    sessions_100: {
      title: 'সেঞ্চুরিয়ন',
      description: '100টি পড়ার সেশন সম্পন্ন করুন',
    },
    sessions_250: {
      title: 'টেবিলের স্থায়ী বাসিন্দা',
      description: '250টি পড়ার সেশন সম্পন্ন করুন',
    },
    sessions_500: {
      title: 'শুরু করার ওস্তাদ',
      description: '500টি পড়ার সেশন সম্পন্ন করুন',
    },
    sessions_750: {
      title: 'টেবিলের প্রাণের বন্ধু',
      description: '750টি পড়ার সেশন সম্পন্ন করুন',
    },
    sessions_1000: {
      title: 'হাজার সূচনা',
      description: '1,000টি পড়ার সেশন সম্পন্ন করুন',
    },
    duration_1: {
      title: 'প্রথম ঘণ্টা',
      description: 'মোট 1 ঘণ্টা পড়ুন',
    },
    duration_2: {
      title: 'দুই ঘণ্টা পার',
      description: 'মোট 2 ঘণ্টা পড়ুন',
    },
    duration_5: {
      title: 'চেয়ার গরম',
      description: 'মোট 5 ঘণ্টা পড়ুন',
    },
    duration_10: {
      title: 'ঝুলিতে দশ',
      description: 'মোট 10 ঘণ্টা পড়ুন',
    },
    duration_15: {
      title: 'জাঁকিয়ে বসা',
      description: 'মোট 15 ঘণ্টা পড়ুন',
    },
    duration_25: {
      title: 'একদিনেরও বেশি',
      description: 'মোট 25 ঘণ্টা পড়ুন',
    },
    duration_50: {
      title: 'দুই দিনের ডুব',
      description: 'মোট 50 ঘণ্টা পড়ুন',
    },
    duration_75: {
      title: 'তিন দিনের নির্যাস',
      description: 'মোট 75 ঘণ্টা পড়ুন',
    },
    duration_100: {
      title: 'তিন অঙ্কের ঘরে',
      description: 'মোট 100 ঘণ্টা পড়ুন',
    },
    duration_150: {
      title: 'ছয় দিনের সপ্তাহ',
      description: 'মোট 150 ঘণ্টা পড়ুন',
    },
    duration_250: {
      title: 'দশ দিনের জ্ঞান',
      description: 'মোট 250 ঘণ্টা পড়ুন',
    },
    duration_350: {
      title: 'পক্ষকালের ফোকাস',
      description: 'মোট 350 ঘণ্টা পড়ুন',
    },
    duration_500: {
      title: 'হাজারের অর্ধেক',
      description: 'মোট 500 ঘণ্টা পড়ুন',
    },
    duration_750: {
      title: 'এক মাসের সাধনা',
      description: 'মোট 750 ঘণ্টা পড়ুন',
    },
    duration_1000: {
      title: 'চার অঙ্কের মগজ',
      description: 'মোট 1,000 ঘণ্টা পড়ুন',
    },
    duration_1500: {
      title: 'সময়ের ভাণ্ডারী',
      description: 'মোট 1,500 ঘণ্টা পড়ুন',
    },
    streak_2: {
      title: 'আবার হাজির',
      description: 'টানা 2 দিন পড়ুন',
    },
    streak_3: {
      title: 'পরপর তিন',
      description: 'টানা 3 দিন পড়ুন',
    },
    streak_5: {
      title: 'স্কুলের সপ্তাহ',
      description: 'টানা 5 দিন পড়ুন',
    },
    streak_7: {
      title: 'সাতে সাত',
      description: 'টানা 7 দিন পড়ুন',
    },
    streak_10: {
      title: 'টানা দশ',
      description: 'টানা 10 দিন পড়ুন',
    },
    streak_14: {
      title: 'জোড়া সপ্তাহ',
      description: 'টানা 14 দিন পড়ুন',
    },
    streak_21: {
      title: 'কামাই নেই',
      description: 'টানা 21 দিন পড়ুন',
    },
    streak_30: {
      title: 'ভরা ক্যালেন্ডার',
      description: 'টানা 30 দিন পড়ুন',
    },
    streak_40: {
      title: 'চল্লিশ দিনের পাড়ি',
      description: 'টানা 40 দিন পড়ুন',
    },
    streak_60: {
      title: 'ষাটেও অটল',
      description: 'টানা 60 দিন পড়ুন',
    },
    streak_75: {
      title: 'পৌনে একশো',
      description: 'টানা 75 দিন পড়ুন',
    },
    streak_90: {
      title: 'সিজন টিকিট',
      description: 'টানা 90 দিন পড়ুন',
    },
    streak_100: {
      title: 'শত দিনের শিখা',
      description: 'টানা 100 দিন পড়ুন',
    },
    streak_150: {
      title: 'রুখবে কে',
      description: 'টানা 150 দিন পড়ুন',
    },
    streak_200: {
      title: 'দুইশো সূর্যাস্ত',
      description: 'টানা 200 দিন পড়ুন',
    },
    streak_300: {
      title: 'তীরের কাছাকাছি',
      description: 'টানা 300 দিন পড়ুন',
    },
    streak_365: {
      title: 'সূর্য প্রদক্ষিণ',
      description: 'টানা 365 দিন পড়ুন',
    },
    goal_1: {
      title: 'অব্যর্থ নিশানা',
      description: 'আপনার দৈনিক পড়ার লক্ষ্য পূরণ করুন',
    },
    goal_3: {
      title: 'কপালজোরে নয়',
      description: 'দৈনিক লক্ষ্য 3 বার পূরণ করুন',
    },
    goal_5: {
      title: 'একমুঠো জয়',
      description: 'দৈনিক লক্ষ্য 5 বার পূরণ করুন',
    },
    goal_10: {
      title: 'দশে দশ',
      description: 'দৈনিক লক্ষ্য 10 বার পূরণ করুন',
    },
    goal_15: {
      title: 'লক্ষ্যভেদী',
      description: 'দৈনিক লক্ষ্য 15 বার পূরণ করুন',
    },
    goal_20: {
      title: 'কথার মানুষ',
      description: 'দৈনিক লক্ষ্য 20 বার পূরণ করুন',
    },
    goal_30: {
      title: 'বর্ষার মতো নিশ্চিত',
      description: 'দৈনিক লক্ষ্য 30 বার পূরণ করুন',
    },
    goal_50: {
      title: 'স্থির নিশানা',
      description: 'দৈনিক লক্ষ্য 50 বার পূরণ করুন',
    },
    goal_75: {
      title: 'কাঁটায় কাঁটায়',
      description: 'দৈনিক লক্ষ্য 75 বার পূরণ করুন',
    },
    goal_100: {
      title: 'শত লক্ষ্যভেদ',
      description: 'দৈনিক লক্ষ্য 100 বার পূরণ করুন',
    },
    goal_150: {
      title: 'ফসকায় না',
      description: 'দৈনিক লক্ষ্য 150 বার পূরণ করুন',
    },
    goal_200: {
      title: 'লক্ষ্যের ত্রাস',
      description: 'দৈনিক লক্ষ্য 200 বার পূরণ করুন',
    },
    subjects_2: {
      title: 'সব্যসাচী',
      description: '2টি ভিন্ন বিষয় পড়ুন',
    },
    subjects_3: {
      title: 'ত্রিরত্ন',
      description: '3টি ভিন্ন বিষয় পড়ুন',
    },
    subjects_4: {
      title: 'চারদিকে চৌকস',
      description: '4টি ভিন্ন বিষয় পড়ুন',
    },
    subjects_5: {
      title: 'পাঁচমিশালি',
      description: '5টি ভিন্ন বিষয় পড়ুন',
    },
    subjects_6: {
      title: 'ভারী ব্যাগ',
      description: '6টি ভিন্ন বিষয় পড়ুন',
    },
    subjects_8: {
      title: 'অক্টোপাস মোড',
      description: '8টি ভিন্ন বিষয় পড়ুন',
    },
    subjects_10: {
      title: 'চলন্ত লাইব্রেরি',
      description: '10টি ভিন্ন বিষয় পড়ুন',
    },
    subjects_12: {
      title: 'সবেতেই কৌতূহল',
      description: '12টি ভিন্ন বিষয় পড়ুন',
    },
    power_hour: {
      title: 'পাওয়ার আওয়ার',
      description: 'একটানা 1 ঘণ্টার একটি সেশন সম্পন্ন করুন',
    },
    deep_work: {
      title: 'গভীর ডুব',
      description: 'একটানা 2 ঘণ্টার একটি সেশন সম্পন্ন করুন',
    },
    marathoner: {
      title: 'ম্যারাথনার',
      description: 'একটানা 3 ঘণ্টার একটি সেশন সম্পন্ন করুন',
    },
    ultra_focus: {
      title: 'কীসের নোটিফিকেশন?',
      description: 'একটানা 4 ঘণ্টার একটি সেশন সম্পন্ন করুন',
    },
    iron_focus: {
      title: 'ইস্পাত ফোকাস',
      description: 'একটানা 5 ঘণ্টার একটি সেশন সম্পন্ন করুন',
    },
    hyper_focus: {
      title: 'আধবেলার কাজ',
      description: 'একদিনে 4 ঘণ্টা পড়ুন',
    },
    big_day_6: {
      title: 'বড় দিন',
      description: 'একদিনে 6 ঘণ্টা পড়ুন',
    },
    big_day_8: {
      title: 'পুরো শিফট',
      description: 'একদিনে 8 ঘণ্টা পড়ুন',
    },
    big_day_10: {
      title: 'ওভারটাইম',
      description: 'একদিনে 10 ঘণ্টা পড়ুন',
    },
    days_10: {
      title: 'চেনা মুখ',
      description: '10টি ভিন্ন দিনে পড়ুন',
    },
    days_25: {
      title: 'নিয়মিতদের একজন',
      description: '25টি ভিন্ন দিনে পড়ুন',
    },
    days_50: {
      title: 'পঞ্চাশটি ভালো দিন',
      description: '50টি ভিন্ন দিনে পড়ুন',
    },
    days_100: {
      title: 'মেধাতালিকা',
      description: '100টি ভিন্ন দিনে পড়ুন',
    },
    days_200: {
      title: 'হাজিরার পাল্লা ভারী',
      description: '200টি ভিন্ন দিনে পড়ুন',
    },
    days_365: {
      title: 'দিনে দিনে বছর',
      description: '365টি ভিন্ন দিনে পড়ুন',
    },
    weekend_conqueror: {
      title: 'সার্থক সপ্তাহান্ত',
      description: 'একটি সাপ্তাহিক ছুটিতে মোট 3 ঘণ্টা পড়ুন',
    },
    weekend_10: {
      title: 'ছুটিতেও ছুটি নেই',
      description: 'একটি সাপ্তাহিক ছুটিতে মোট 10 ঘণ্টা পড়ুন',
    },
    weekend_25: {
      title: 'দুদিন, এক টেবিল',
      description: 'একটি সাপ্তাহিক ছুটিতে মোট 25 ঘণ্টা পড়ুন',
    },
    subject_specialist: {
      title: 'হাতেখড়ি পেরিয়ে',
      description: 'একটি বিষয়ে 10 ঘণ্টা দিন',
    },
    subject_expert: {
      title: 'সব নখদর্পণে',
      description: 'একটি বিষয়ে 25 ঘণ্টা দিন',
    },
    subject_authority: {
      title: 'পাঠ্যবই লেখার যোগ্য',
      description: 'একটি বিষয়ে 50 ঘণ্টা দিন',
    },
    early_bird: {
      title: 'ভোরের পাখি',
      description: 'সকাল 8:00-এর আগে একটি সেশন শুরু করুন',
    },
    early_bird_10: {
      title: 'অ্যালার্মের আগে',
      description: 'সকাল 8:00-এর আগে 10টি সেশন শুরু করুন',
    },
    early_bird_50: {
      title: 'সূর্যের ঘুমভাঙানিয়া',
      description: 'সকাল 8:00-এর আগে 50টি সেশন শুরু করুন',
    },
    night_owl: {
      title: 'রাতজাগা পেঁচা',
      description: 'রাত 9:00-এর পরে একটি সেশন শুরু করুন',
    },
    night_owl_10: {
      title: 'জোছনার পড়ুয়া',
      description: 'রাত 9:00-এর পরে 10টি সেশন শুরু করুন',
    },
    night_owl_50: {
      title: 'চাঁদের চেনা',
      description: 'রাত 9:00-এর পরে 50টি সেশন শুরু করুন',
    },
    busy_3: {
      title: 'তিন বেলার পড়া',
      description: 'একদিনে 3টি সেশন সম্পন্ন করুন',
    },
    busy_5: {
      title: 'পঞ্চাঙ্ক নাটক',
      description: 'একদিনে 5টি সেশন সম্পন্ন করুন',
    },
    busy_8: {
      title: 'আবার! আবার!',
      description: 'একদিনে 8টি সেশন সম্পন্ন করুন',
    },
    perfect_1: {
      title: 'নিখুঁত সপ্তাহ',
      description: 'এক সপ্তাহে যেসব দিন পড়বেন, প্রতিদিনই লক্ষ্য পূরণ করুন',
    },
    perfect_4: {
      title: 'নিখুঁত মাস',
      description: '4টি নিখুঁত সপ্তাহ পূর্ণ করুন',
    },
    perfect_12: {
      title: 'নিখুঁত মৌসুম',
      description: '12টি নিখুঁত সপ্তাহ পূর্ণ করুন',
    },
    months_3: {
      title: 'থাকতেই এসেছি',
      description: '3টি ভিন্ন মাসে পড়ুন',
    },
    months_6: {
      title: 'আধা বছর পার',
      description: '6টি ভিন্ন মাসে পড়ুন',
    },
    months_12: {
      title: 'বারো মাসই পড়া',
      description: '12টি ভিন্ন মাসে পড়ুন',
    },
    welcome: {
      title: 'স্বাগতম',
      description: 'প্রথমবার Marlevo খুলুন',
    },
    midday_focus: {
      title: 'মনের খোরাক',
      description: 'দুপুর 12:00 থেকে 2:00-এর মধ্যে যেকোনো সময় পড়ুন',
    },
    weekend_warrior: {
      title: 'সপ্তাহান্তের যোদ্ধা',
      description: 'একই সাপ্তাহিক ছুটির দুই দিনই পড়ুন',
    },
  },
} as const;

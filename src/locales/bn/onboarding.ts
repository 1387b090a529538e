/**
 * Supplies the Bengali texts of the introduction, from the welcome through groups, metrics, app
 * blocking, subjects and goals to notifications. The `accent` tags mark the stressed part of a
 * title and must stay paired, as the catalogue test counts an unclosed tag as a fault. The values
 * under `metrics` are fixed samples without placeholders, so units and numbers are edited right
 * here, as in 1ঘ 40মি. Real data enters only through placeholders: 3 and 7 in `stepOf` give ধাপ 3
 * / 7. The line break in the welcome subtitle is part of the text, and emoji are compared with
 * English by code point.
 */
export const onboarding = {
  goBack: 'ফিরে যান',
  stepOf: 'ধাপ {{step}} / {{total}}',
  fallbackSubject: 'পড়া',
  getStarted: 'শুরু করুন',
  allowNotifications: 'নোটিফিকেশনের অনুমতি দিন',
  continue: 'চালিয়ে যান',
  notNow: 'এখন না',
  notNowA11y: 'এখন না, নোটিফিকেশন চালু করবেন না',
  welcome: {
    title: '<accent>Marlevo</accent>-এ স্বাগতম',
    subtitle: 'মন দিয়ে পড়ার এমন অভ্যাস গড়ুন\nযা আপনি সত্যিই উপভোগ করবেন।',
  },
  groups: {
    title: 'একসাথে <accent>পড়ো।</accent>',
    subtitle: 'গ্রুপে যোগ দাও আর সাপ্তাহিক লিডারবোর্ডে এগিয়ে যাও।',
    sampleGroup: 'স্টাডি বাডিজ',
    sceneA11y: 'একটি স্টাডি গ্রুপের সাপ্তাহিক লিডারবোর্ড, যেখানে বন্ধুরা এখন পড়ছে',
  },
  metricsStep: {
    title: 'সবকিছু <accent>ট্র্যাক করুন।</accent>',
    subtitle: 'স্ট্রিক, ঘণ্টা, বিষয় — সব স্বয়ংক্রিয়।',
  },
  metrics: {
    currentStreak: {
      label: 'বর্তমান স্ট্রিক',
      value: '12 দিন',
    },
    timeFocused: {
      label: 'ফোকাসের সময়',
      value: '1ঘ 40মি',
    },
    bestDay: {
      label: 'সেরা দিন',
      value: '3ঘ 20মি',
    },
    momentum: {
      label: 'গতি',
      value: '1.4x',
    },
    longestSession: {
      label: 'দীর্ঘতম সেশন',
      value: '2ঘ 15মি',
    },
    goldenHours: {
      label: 'সোনালি সময়',
      value: 'বুধ সকাল 9টা',
    },
    topSubject: {
      label: 'শীর্ষ বিষয়',
      value: 'গণিত',
    },
    focusPunchCard: {
      label: 'ফোকাস পাঞ্চ কার্ড',
      value: 'সেরা সকাল 9টা',
    },
    activeDays: {
      label: 'সক্রিয় দিন',
      value: '30-এর মধ্যে 21',
    },
    sessionDepth: {
      label: 'সেশনের গভীরতা',
      value: 'মিডিয়ান 45মি',
    },
    personalRecords: {
      label: 'ব্যক্তিগত রেকর্ড',
      value: 'সর্বকালের',
    },
    subjectDeepDive: {
      label: 'বিষয়ের গভীর বিশ্লেষণ',
      value: '6টি বিষয়',
    },
    peakHour: {
      label: 'সেরা ঘণ্টা',
      value: 'দুপুর 2টা',
    },
    activityCalendar: {
      label: 'অ্যাক্টিভিটি ক্যালেন্ডার',
      value: '128টি সেশন',
    },
    weeklyProgress: {
      label: 'সাপ্তাহিক অগ্রগতি',
      value: '12ঘ 30মি',
    },
    subjectEvolution: {
      label: 'বিষয়ের অগ্রগতি',
      value: '+2.4ঘ',
    },
    goalsHit: {
      label: 'লক্ষ্য পূরণ',
      value: '18 বার',
    },
    dailyAverage: {
      label: 'দৈনিক গড়',
      value: '2ঘ 16মি',
    },
    averageSession: {
      label: 'গড় সেশন',
      value: '38মি',
    },
    achievementsEarned: {
      label: 'অর্জিত অর্জন',
      value: '104-এর মধ্যে 34',
    },
  },
  appBlocker: {
    title: '<accent>অ্যাপ</accent> ব্লক করুন।',
    subtitle: 'টাইমার শেষ না হওয়া পর্যন্ত এগুলো লক থাকবে।',
    sceneA11y: 'ফোকাস টাইমার চলার সময় মনোযোগ নষ্ট করা অ্যাপ লক হয়ে যায়',
    focusMode: 'ফোকাস মোড',
  },
  subjects: {
    title: 'যেকোনো <accent>বিষয়</accent> পড়ুন।',
    subtitle: 'এখন কয়েকটি বেছে নিন, পরে যখন খুশি আরও যোগ করুন।',
    addPlaceholder: 'নিজের বিষয় যোগ করুন',
    addA11y: 'বিষয় যোগ করুন',
  },
  goal: {
    title: '<accent>ছোট</accent> করে শুরু করুন।',
    subtitle: 'রোজকার অল্প অল্পই মাস শেষে অনেক।',
    weekly: 'সপ্তাহে প্রায় {{hours}} ঘণ্টা',
    presetEasy: 'সহজ শুরু',
    presetSteady: 'নিয়মিত',
    presetFocused: 'মনোযোগী',
    presetA11y: '{{label}}, দিনে {{goal}}',
  },
  notifications: {
    title: '<accent>প্রতিদিন</accent> হাজির হন।',
    subtitle: 'দিনে একবার, {{time}}-এ। এর বেশি কিছু না।',
    timerTitle: '⚡ পড়ছেন: {{subject}}',
    timerBody: '⏱️ পড়ার সেশন চলছে',
    pause: 'বিরতি',
    stop: 'থামান',
  },
} as const;

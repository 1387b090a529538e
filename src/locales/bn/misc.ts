/**
 * Gathers Bengali texts that belong to no single screen: statistics periods, screen titles, the
 * error fallback, update prompts and the rating dialog. Each update message comes in two forms,
 * and only the one ending in `Version` takes {{version}}, so the plain one suits a case where no
 * number is at hand. Both forms of `starA11y` read the same but are still needed, since Bengali
 * has the plural categories one and other. The number stays in the first as well, because Bengali
 * uses that category for 0 as well as 1.
 */
export const misc = {
  close: 'বন্ধ করুন',
  closeMenu: 'মেনু বন্ধ করুন',
  goBack: 'ফিরে যান',
  segments: {
    daily: 'দৈনিক',
    weekly: 'সাপ্তাহিক',
    monthly: 'মাসিক',
    advanced: 'অ্যাডভান্সড',
  },
  screens: {
    logSession: 'সেশন যোগ করুন',
    feedback: 'মতামত পাঠান',
    sessionDetail: 'সেশনের বিস্তারিত',
    widgets: 'উইজেট',
    focusAlarm: 'ফোকাস অ্যালার্ম',
    appBlocker: 'অ্যাপ ব্লকার',
    allSessions: 'সব সেশন',
    shareRecap: 'আপনার অগ্রগতি শেয়ার করুন',
    dailyGoals: 'প্রতিদিনের লক্ষ্য',
    rearrangeSubjects: 'বিষয়গুলো সাজান',
  },
  errorBoundary: {
    title: 'কিছু একটা সমস্যা হয়েছে',
    message: 'আপনার সেভ করা সেশনগুলো নিরাপদ আছে। আবার চেষ্টা করুন, বারবার এমন হলে অ্যাপ রিস্টার্ট করুন।',
    tryAgain: 'আবার চেষ্টা করুন',
  },
  update: {
    requiredTitle: 'আপডেট প্রয়োজন',
    requiredMessage:
      'চালিয়ে যেতে Marlevo-এর নতুন ভার্সন প্রয়োজন। এই আপডেটে আছে এক্সপোর্ট/ইমপোর্ট, একাধিক ডিভাইসে অটো সিঙ্ক ও গুরুত্বপূর্ণ কিছু উন্নতি।',
    requiredMessageVersion:
      'চালিয়ে যেতে Marlevo-এর নতুন ভার্সন ({{version}}) প্রয়োজন। এই আপডেটে আছে এক্সপোর্ট/ইমপোর্ট, একাধিক ডিভাইসে অটো সিঙ্ক ও গুরুত্বপূর্ণ কিছু উন্নতি।',
    availableTitle: 'আপডেট এসেছে',
    availableMessage:
      'Marlevo-এর নতুন ভার্সন এসেছে — এক্সপোর্ট/ইমপোর্ট, একাধিক ডিভাইসে অটো সিঙ্ক ও আরও অনেক উন্নতি নিয়ে।',
    availableMessageVersion:
      'Marlevo-এর নতুন ভার্সন ({{version}}) এসেছে — এক্সপোর্ট/ইমপোর্ট, একাধিক ডিভাইসে অটো সিঙ্ক ও আরও অনেক উন্নতি নিয়ে।',
    updateNow: 'এখনই আপডেট করুন',
    later: 'পরে',
  },
  rating: {
    idleBody: 'অ্যাপটি আরও ভালো করতে আমরা পরিশ্রম করে যাচ্ছি।\nআপনি রেটিং দিলে খুব খুশি হব।',
    lowTitle: 'ওহ, না!',
    lowBody: 'অনুগ্রহ করে আমাদের কিছু মতামত দিন।',
    highTitle: 'আমরাও আপনাকে পছন্দ করি!',
    highBody: 'আপনার মতামতের জন্য ধন্যবাদ।',
    starA11y_one: '{{count}}টি তারা',
    starA11y_other: '{{count}}টি তারা',
    bestHint: 'এর চেয়ে ভালো আর হয় না :)',
    rateOnPlay: 'Google Play-তে রেটিং দিন',
    rate: 'রেটিং দিন',
  },
} as const;

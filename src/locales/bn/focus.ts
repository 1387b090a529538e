/**
 * Holds the Bengali texts of the focus screen: session controls, clock styles and the choice of
 * background sounds. Callers fill the double-brace placeholders, while units and signs stay in the
 * text, so 45 for percent shows as 45% and a value of 12 as 12 MB. A quote is passed bare, because
 * its quotation marks are part of `quoted`. Each entry in `sounds` pairs a name with a
 * description, and keys such as `rain_window` are identifiers that must not be translated. For a
 * language in APP_LANGUAGES, the catalogue test reports a lost key or a placeholder that English
 * lacks.
 */
export const focus = {
  paused: 'বিরতিতে',
  goalProgress: '{{duration}} / {{hours}}ঘ',
  goalRestDay: '{{duration}} · বিশ্রামের দিন',
  showQuotes: 'উক্তি দেখান',
  quotes: 'উক্তি',
  pauseSession: 'সেশন থামান',
  resumeSession: 'সেশন আবার শুরু করুন',
  clockStyle: 'ঘড়ির স্টাইল',
  quoted: '“{{quote}}”',
  clockStyles: {
    flip: 'ফ্লিপ',
    odometer: 'ওডোমিটার',
    minimal: 'মিনিমাল',
    editorial: 'এডিটোরিয়াল',
    outline: 'আউটলাইন',
    bauhaus: 'বাউহাউস',
    aurora: 'অরোরা',
    levels: 'লেভেলস',
    analog: 'অ্যানালগ',
    dial: 'ডায়াল',
    orbit: 'অরবিট',
    bloom: 'ব্লুম',
    binary: 'বাইনারি',
    matrix: 'ম্যাট্রিক্স',
    retro: 'রেট্রো',
    terminal: 'টার্মিনাল',
    nixie: 'নিক্সি',
    neon: 'নিয়ন',
  },
  editorialUnits: {
    hours: 'ঘণ্টা',
    minutes: 'মিনিট',
    seconds: 'সেকেন্ড',
  },
  soundButton: {
    focusSound: 'ফোকাস সাউন্ড',
    downloading: 'ডাউনলোড হচ্ছে…',
    downloadingA11y: 'ফোকাস সাউন্ড ডাউনলোড হচ্ছে। সাউন্ডের তালিকা খোলে',
    chooseA11y: 'সেশনের সময় চালানোর জন্য একটি ফোকাস সাউন্ড বেছে নিন',
    playA11y: '{{sound}} চালান',
    pauseA11y: '{{sound}} থামান',
    changeA11y: 'ফোকাস সাউন্ড বদলান',
  },
  sheet: {
    title: 'ফোকাস সাউন্ড',
    subtitle: 'সেশন চলার সময় বাজবে শান্ত শব্দ',
    downloading: 'ডাউনলোড হচ্ছে… {{percent}}%',
    downloadFailed: 'ডাউনলোড করা যায়নি। ইন্টারনেট সংযোগ দেখে আবার চেষ্টা করতে ট্যাপ করুন।',
    withSize: '{{description}} · {{size}}',
    megabytes: '{{value}} MB',
    stop: 'সাউন্ড বন্ধ করুন',
    stopSubtitle: 'নীরব করুন ও আপনার পছন্দ মুছে দিন',
  },
  soundGroups: {
    rainWater: 'বৃষ্টি ও পানি',
    forest: 'বন',
    indoors: 'ঘরের ভেতর',
    meditative: 'ধ্যানমগ্ন',
    noise: 'নয়েজ ও ফ্রিকোয়েন্সি',
  },
  sounds: {
    rain: {
      name: 'বৃষ্টি',
      description: 'পার্কে ঝিরিঝিরি বৃষ্টি',
    },
    stream: {
      name: 'বয়ে চলা ঝর্ণা',
      description: 'নুড়ির ওপর কুলকুল স্রোত',
    },
    ocean: {
      name: 'সাগরের ঢেউ',
      description: 'শান্ত সৈকতে ধীর ঢেউ',
    },
    rain_window: {
      name: 'জানালায় বৃষ্টি',
      description: 'পাশেই কাচের গায়ে একটানা বৃষ্টি',
    },
    thunderstorm: {
      name: 'দূরের বজ্রপাত',
      description: 'ঝুম বৃষ্টি, দূরে মেঘের ডাক',
    },
    forest: {
      name: 'বনের পাখি',
      description: 'গাছে গাছে পাখির গান',
    },
    forest_rain: {
      name: 'বনে বৃষ্টি',
      description: 'রাতে পাতার ওপর বৃষ্টি',
    },
    forest_creek: {
      name: 'বনের খাল',
      description: 'বনের ভেতর ছোট্ট খাল, দু-একটা পাখি',
    },
    rainforest: {
      name: 'রেইনফরেস্ট',
      description: 'হাওয়াইয়ের মেঘ-কুয়াশায় ঢাকা বন',
    },
    night_forest: {
      name: 'রাতের বন',
      description: 'অন্ধকারে গাছতলায় ঝিঁঝির ডাক',
    },
    wind: {
      name: 'গাছে বাতাস',
      description: 'মৃদু হাওয়ায় পাতার মর্মর',
    },
    library: {
      name: 'নিরিবিলি লাইব্রেরি',
      description: 'পাতা ওল্টানো, কলম আর নীরবতা',
    },
    fireplace: {
      name: 'ফায়ারপ্লেস',
      description: 'ধিকিধিকি আগুনে কাঠ পোড়ার শব্দ',
    },
    cafe: {
      name: 'ক্যাফে',
      description: 'ছোট্ট ক্যাফের মৃদু গুঞ্জন',
    },
    train: {
      name: 'ট্রেন যাত্রা',
      description: 'চলন্ত ট্রেনের একটানা ছন্দ',
    },
    singing_bowl: {
      name: 'সিংগিং বোল',
      description: 'ধ্যানের দীর্ঘ, একটানা সুর',
    },
    brown_noise: {
      name: 'ব্রাউন নয়েজ',
      description: 'গভীর, মৃদু গুমগুম শব্দ',
    },
    pink_noise: {
      name: 'পিঙ্ক নয়েজ',
      description: 'হালকা বৃষ্টির মতো একটানা ঝিরঝির',
    },
    white_noise: {
      name: 'হোয়াইট নয়েজ',
      description: 'কথাবার্তা ঢেকে দেওয়া একটানা শোঁ শোঁ শব্দ',
    },
    gamma_40hz: {
      name: '40 Hz গামা',
      description: '40 Hz বাইনরাল বিট · হেডফোন ব্যবহার করুন',
    },
    beta_14hz: {
      name: '14 Hz বিটা',
      description: '14 Hz বাইনরাল বিট · হেডফোন ব্যবহার করুন',
    },
    alpha_10hz: {
      name: '10 Hz আলফা',
      description: 'ধীর 10 Hz বাইনরাল বিট · হেডফোন ব্যবহার করুন',
    },
    isochronic_40hz: {
      name: '40 Hz পালস',
      description: 'সেকেন্ডে 40 বার স্পন্দিত মৃদু 400 Hz সুর · স্পিকারেও কাজ করে',
    },
  },
} as const;

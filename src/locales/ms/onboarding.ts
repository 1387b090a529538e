/**
 * Provides the Malay texts for the introduction steps, from the welcome page to the notification
 * request. The accent tags in titles mark the part to be styled differently, so a translation may
 * move them but must keep them paired. The values under metrics are fixed sample figures, not
 * templates: "1j 40m" is typed out by hand, so a change to the hour or minute suffix must be
 * repeated here. Likewise "34 daripada 104" is literal, and its 104 matches the number of entries
 * in the Dutch achievement items, so adding an achievement makes it stale. In goal, presetA11y
 * joins a preset label and a daily amount into one spoken phrase.
 */
export const onboarding = {
  goBack: 'Kembali',
  stepOf: 'Langkah {{step}} daripada {{total}}',
  fallbackSubject: 'Belajar',
  getStarted: 'Jom mula',
  allowNotifications: 'Benarkan pemberitahuan',
  continue: 'Teruskan',
  notNow: 'Bukan sekarang',
  notNowA11y: 'Bukan sekarang, jangan hidupkan pemberitahuan',
  welcome: {
    title: 'Selamat datang ke <accent>Marlevo</accent>',
    subtitle: 'Bina tabiat belajar yang fokus\ndan benar-benar anda nikmati.',
  },
  groups: {
    title: 'Belajar <accent>bersama.</accent>',
    subtitle: 'Sertai kumpulan dan daki papan pendahulu mingguan.',
    sampleGroup: 'Geng Belajar',
    sceneA11y: 'Papan pendahulu mingguan sebuah kumpulan belajar, dengan rakan yang sedang belajar',
  },
  metricsStep: {
    title: 'Jejaki <accent>Semuanya.</accent>',
    subtitle: 'Streak, jam, subjek — semuanya automatik.',
  },
  metrics: {
    currentStreak: {
      label: 'Streak Semasa',
      value: '12 hari',
    },
    timeFocused: {
      label: 'Masa Fokus',
      value: '1j 40m',
    },
    bestDay: {
      label: 'Hari Terbaik',
      value: '3j 20m',
    },
    momentum: {
      label: 'Momentum',
      value: '1.4x',
    },
    longestSession: {
      label: 'Sesi Terpanjang',
      value: '2j 15m',
    },
    goldenHours: {
      label: 'Waktu Emas',
      value: 'Rab 9 PG',
    },
    topSubject: {
      label: 'Subjek Utama',
      value: 'Matematik',
    },
    focusPunchCard: {
      label: 'Kad Perakam Fokus',
      value: 'Puncak 9 PG',
    },
    activeDays: {
      label: 'Hari Aktif',
      value: '21 daripada 30',
    },
    sessionDepth: {
      label: 'Kedalaman Sesi',
      value: 'Median 45m',
    },
    personalRecords: {
      label: 'Rekod Peribadi',
      value: 'Sepanjang masa',
    },
    subjectDeepDive: {
      label: 'Analisis Subjek',
      value: '6 subjek',
    },
    peakHour: {
      label: 'Waktu Puncak',
      value: '2 PTG',
    },
    activityCalendar: {
      label: 'Kalendar Aktiviti',
      value: '128 sesi',
    },
    weeklyProgress: {
      label: 'Kemajuan Mingguan',
      value: '12j 30m',
    },
    subjectEvolution: {
      label: 'Perkembangan Subjek',
      value: '+2.4j',
    },
    goalsHit: {
      label: 'Matlamat Dicapai',
      value: '18 kali',
    },
    dailyAverage: {
      label: 'Purata Harian',
      value: '2j 16m',
    },
    averageSession: {
      label: 'Purata Sesi',
      value: '38m',
    },
    achievementsEarned: {
      label: 'Pencapaian Diraih',
      value: '34 daripada 104',
    },
  },
  appBlocker: {
    title: 'Sekat <accent>aplikasi.</accent>',
    subtitle: 'Aplikasi kekal dikunci sehingga pemasa anda tamat.',
    sceneA11y: 'Aplikasi yang mengganggu dikunci semasa pemasa fokus anda berjalan',
    focusMode: 'Mod fokus',
  },
  subjects: {
    title: 'Belajar <accent>apa sahaja.</accent>',
    subtitle: 'Pilih beberapa dahulu, tambah lagi bila-bila masa.',
    addPlaceholder: 'Tambah subjek sendiri',
    addA11y: 'Tambah subjek',
  },
  goal: {
    title: 'Mula <accent>sedikit dahulu.</accent>',
    subtitle: 'Sedikit-sedikit, lama-lama jadi bukit.',
    weekly: 'Kira-kira {{hours}}j seminggu',
    presetEasy: 'Santai',
    presetSteady: 'Konsisten',
    presetFocused: 'Fokus',
    presetA11y: '{{label}}, {{goal}} sehari',
  },
  notifications: {
    title: 'Hadir <accent>setiap hari.</accent>',
    subtitle: 'Sekali sehari pada {{time}}. Itu sahaja.',
    timerTitle: '⚡ Sedang belajar: {{subject}}',
    timerBody: '⏱️ Sesi belajar sedang berjalan',
    pause: 'Jeda',
    stop: 'Henti',
  },
} as const;

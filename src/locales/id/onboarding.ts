/**
 * Provides the Indonesian wording for the introductory steps, from the welcome to the notification
 * request. The `<accent>` pairs mark the part of a title to be emphasised; they are markup inside
 * the string, so a translation may move them but must keep both the opening and closing tag. The
 * entries under `metrics` pair a label with a fixed sample value such as "1j 40m", so those
 * figures are plain text and are not calculated from a user's sessions. Other texts do have slots:
 * step = 2 and total = 7 turn `stepOf` into "Langkah 2 dari 7", and `presetA11y` joins a preset's
 * label with its daily goal.
 */
export const onboarding = {
  goBack: 'Kembali',
  stepOf: 'Langkah {{step}} dari {{total}}',
  fallbackSubject: 'Belajar',
  getStarted: 'Mulai',
  allowNotifications: 'Izinkan notifikasi',
  continue: 'Lanjut',
  notNow: 'Nanti saja',
  notNowA11y: 'Nanti saja, jangan aktifkan notifikasi',
  welcome: {
    title: 'Selamat datang di <accent>Marlevo</accent>',
    subtitle: 'Bangun kebiasaan belajar fokus\nyang benar-benar kamu nikmati.',
  },
  groups: {
    title: 'Belajar <accent>bareng.</accent>',
    subtitle: 'Gabung grup dan naik di papan peringkat mingguan.',
    sampleGroup: 'Teman Belajar',
    sceneA11y: 'Papan peringkat mingguan sebuah grup belajar, dengan teman-teman yang sedang belajar',
  },
  metricsStep: {
    title: 'Lacak <accent>Semuanya.</accent>',
    subtitle: 'Streak, jam, mata pelajaran — semuanya otomatis.',
  },
  metrics: {
    currentStreak: {
      label: 'Streak Saat Ini',
      value: '12 hari',
    },
    timeFocused: {
      label: 'Waktu Fokus',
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
      label: 'Sesi Terlama',
      value: '2j 15m',
    },
    goldenHours: {
      label: 'Jam Emas',
      value: 'Rab 9 AM',
    },
    topSubject: {
      label: 'Mata Pelajaran Teratas',
      value: 'Matematika',
    },
    focusPunchCard: {
      label: 'Kartu Pola Fokus',
      value: 'Puncak 9 AM',
    },
    activeDays: {
      label: 'Hari Aktif',
      value: '21 dari 30',
    },
    sessionDepth: {
      label: 'Kedalaman Sesi',
      value: 'median 45m',
    },
    personalRecords: {
      label: 'Rekor Pribadi',
      value: 'Sepanjang waktu',
    },
    subjectDeepDive: {
      label: 'Analisis Mata Pelajaran',
      value: '6 mata pelajaran',
    },
    peakHour: {
      label: 'Jam Puncak',
      value: '2 PM',
    },
    activityCalendar: {
      label: 'Kalender Aktivitas',
      value: '128 sesi',
    },
    weeklyProgress: {
      label: 'Progres Mingguan',
      value: '12j 30m',
    },
    subjectEvolution: {
      label: 'Perkembangan Mata Pelajaran',
      value: '+2.4j',
    },
    goalsHit: {
      label: 'Target Tercapai',
      value: '18 kali',
    },
    dailyAverage: {
      label: 'Rata-rata Harian',
      value: '2j 16m',
    },
    averageSession: {
      label: 'Rata-rata Sesi',
      value: '38m',
    },
    achievementsEarned: {
      label: 'Pencapaian Diraih',
      value: '34 dari 104',
    },
  },
  appBlocker: {
    title: 'Blokir <accent>aplikasinya.</accent>',
    subtitle: 'Aplikasi terkunci sampai timer-mu selesai.',
    sceneA11y: 'Aplikasi pengganggu dikunci selama timer fokus berjalan',
    focusMode: 'Mode fokus',
  },
  subjects: {
    title: 'Belajar <accent>apa saja.</accent>',
    subtitle: 'Pilih beberapa dulu, tambah lagi kapan saja.',
    addPlaceholder: 'Tambah sendiri',
    addA11y: 'Tambah mata pelajaran',
  },
  goal: {
    title: 'Mulai dari yang <accent>kecil.</accent>',
    subtitle: 'Sedikit tiap hari, besar hasilnya tiap bulan.',
    weekly: 'Sekitar {{hours}} jam seminggu',
    presetEasy: 'Santai',
    presetSteady: 'Stabil',
    presetFocused: 'Fokus',
    presetA11y: '{{label}}, {{goal}} sehari',
  },
  notifications: {
    title: 'Hadir <accent>setiap hari.</accent>',
    subtitle: 'Sekali sehari pukul {{time}}. Tidak lebih.',
    timerTitle: '⚡ Belajar: {{subject}}',
    timerBody: '⏱️ Sesi belajar sedang berjalan',
    pause: 'Jeda',
    stop: 'Berhenti',
  },
} as const;

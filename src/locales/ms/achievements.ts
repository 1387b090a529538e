/**
 * Holds the Malay wording for the achievements, XP and level screens. Counted texts have only an
 * _other key because Malay has a single plural form, so a count of 1 also lands there:
 * sessionsToGo gives "1 sesi lagi". Here the achieved figure comes before the total, so done=3 and
 * goal=10 reads "3 daripada 10 sesi". Item keys are identifiers, and the limits in their
 * descriptions are typed by hand, including clock times with Malay day-part marks such as "8:00
 * PG". perfect_4 and perfect_12 count the perfect weeks that perfect_1 describes, so the term
 * "minggu sempurna" should stay the same across them and the groups label.
 */
export const achievements = {
  screen: {
    totalsAndNextUp: 'Jumlah anda & sasaran seterusnya',
    nextUp: 'Seterusnya',
    collections: 'Koleksi',
    levelCostFootnote: 'Setiap tahap memerlukan lebih banyak XP daripada sebelumnya.',
    xpHistory: 'Sejarah XP',
    historySubtitle_other: '{{xp}} XP daripada {{count}} pencapaian',
  },
  levelCard: {
    aboutLevels: 'Perihal tahap',
    level: 'Tahap',
    xpSuffix: ' XP',
    topLevel: 'Tahap tertinggi dicapai.',
    xpToLevel: '{{xp}} XP lagi ke tahap {{level}}',
    medalA11y: '{{count}} {{medal}}, lihat semua',
    earnedOfTotal: '{{earned}} daripada {{total}} diraih',
    xpHistory: 'Sejarah XP',
  },
  levelsSheet: {
    title: 'Tahap',
    subtitle_other: '{{count}} tahap · semakin tinggi, semakin banyak XP diperlukan',
    intro:
      'Setiap pencapaian yang anda raih menambah XP, dan XP itulah yang menentukan tahap anda. Tahap naik kerana apa yang anda selesaikan, bukan kerana lamanya anda membuka aplikasi.',
    start: 'Mula',
    xpAmount: '{{xp}} XP',
    you: 'Anda',
    xpRemaining: '+{{xp}}',
  },
  row: {
    earned: 'Diraih · +{{xp}} XP',
    notYet: 'Belum · +{{xp}} XP',
    xpGain: '+{{xp}} XP',
  },
  progress: {
    of: '{{done}} daripada {{goal}}',
    sessions_other: '{{done}} daripada {{goal}} sesi',
    days_other: '{{done}} daripada {{goal}} hari',
    subjects_other: '{{done}} daripada {{goal}} subjek',
    weeks_other: '{{done}} daripada {{goal}} minggu',
    months_other: '{{done}} daripada {{goal}} bulan',
  },
  nextUp: {
    sessionsToGo_other: '{{count}} sesi lagi',
    daysToGo_other: '{{count}} hari lagi',
    subjectsToGo_other: '{{count}} subjek lagi',
    minutesToGo_other: '{{count}} min lagi',
    hoursToGo_other: '{{count}} jam lagi',
  },
  collectionCard: {
    a11y: '{{label}}, {{earned}} daripada {{total}} diraih',
    allEarned_other: 'Kesemua {{count}} diraih',
    earnedOf: '{{earned}} daripada {{total}}',
  },
  collectionSheet: {
    subtitle: '{{earned}} daripada {{total}} diraih · {{blurb}}',
  },
  totals: {
    sessions: 'Sesi',
    hours_other: 'Jam',
    minutes_other: 'Minit',
    currentStreak: 'Streak semasa',
    daySuffix_other: ' hari',
    activeDays: 'Hari aktif',
  },
  collections: {
    sessions: {
      label: 'Sesi',
      blurb: 'Sesi diselesaikan',
    },
    duration: {
      label: 'Jam',
      blurb: 'Masa fokus',
    },
    streak: {
      label: 'Streak',
      blurb: 'Hari berturut-turut',
    },
    goal_met: {
      label: 'Matlamat',
      blurb: 'Matlamat harian dicapai',
    },
    subjects: {
      label: 'Subjek',
      blurb: 'Subjek dipelajari',
    },
    special: {
      label: 'Istimewa',
      blurb: 'Kejayaan unik',
    },
  },
  groups: {
    gettingStarted: 'Baru bermula',
    deepFocus: 'Fokus mendalam',
    bigDays: 'Hari hebat',
    daysStudied: 'Hari belajar',
    weekends: 'Hujung minggu',
    subjectDepth: 'Kedalaman subjek',
    earlyBird: 'Si bangun awal',
    nightOwl: 'Si burung hantu',
    busyDays: 'Hari sibuk',
    perfectWeeks: 'Minggu sempurna',
    longevity: 'Daya tahan',
    oneOffs: 'Cabaran khas',
  },
  medals: {
    bronze: 'Gangsa',
    silver: 'Perak',
    gold: 'Emas',
    legendary: 'Legenda',
  },
  medalBlurbs: {
    bronze: 'anak tangga gangsa',
    silver: 'anak tangga perak',
    gold: 'anak tangga emas',
    legendary: 'anak tangga paling sukar',
  },
  levels: {
    novice: {
      title: 'Pemula',
      meaning: 'Baru mengorak langkah',
    },
    apprentice: {
      title: 'Perantis',
      meaning: 'Belajar cara belajar',
    },
    student: {
      title: 'Pelajar',
      meaning: 'Sentiasa hadir, pensel siap diasah',
    },
    scholar: {
      title: 'Sarjana',
      meaning: 'Nota kaki pun dibaca',
    },
    adept: {
      title: 'Mahir',
      meaning: 'Tahu ke mana masa pergi',
    },
    specialist: {
      title: 'Spesialis',
      meaning: 'Menyelami ilmu hingga ke dasar',
    },
    expert: {
      title: 'Pakar',
      meaning: 'Bab sukar pun nampak mudah',
    },
    veteran: {
      title: 'Veteran',
      meaning: 'Tidak gentar musim peperiksaan',
    },
    master: {
      title: 'Guru',
      meaning: 'Belajar tanpa disuruh dua kali',
    },
    grandmaster: {
      title: 'Mahaguru',
      meaning: 'Berfikir tiga bab ke hadapan',
    },
    champion: {
      title: 'Juara',
      meaning: 'Menang sebelum peperiksaan bermula',
    },
    luminary: {
      title: 'Tokoh',
      meaning: 'Menerangi seluruh perpustakaan',
    },
    virtuoso: {
      title: 'Virtuoso',
      meaning: 'Semua subjek di hujung jari',
    },
    sage: {
      title: 'Pendeta',
      meaning: 'Menjawab dengan soalan yang lebih baik',
    },
    paragon: {
      title: 'Teladan',
      meaning: 'Notanya dipinjam semua orang',
    },
    titan: {
      title: 'Titan',
      meaning: 'Menjulang buku teks sebelum sarapan',
    },
    legend: {
      title: 'Legenda',
      meaning: 'Jadi buah mulut di bilik ulang kaji',
    },
    myth: {
      title: 'Mitos',
      meaning: 'Khabarnya suka minggu peperiksaan',
    },
    immortal: {
      title: 'Abadi',
      meaning: 'Sukatan bertukar, dia tetap ada',
    },
    transcendent: {
      title: 'Mahaunggul',
      meaning: 'Tiada yang perlu dibuktikan, banyak yang mahu dipelajari',
    },
  },
  items: {
    sessions_1: {
      title: 'Halaman Pertama',
      description: 'Selesaikan sesi belajar pertama anda',
    },
    sessions_3: {
      title: 'Hatrik',
      description: 'Selesaikan 3 sesi belajar',
    },
    sessions_5: {
      title: 'Baru Bermula',
      description: 'Selesaikan 5 sesi belajar',
    },
    sessions_10: {
      title: 'Dua Digit',
      description: 'Selesaikan 10 sesi belajar',
    },
    sessions_15: {
      title: 'Dapat Rentak',
      description: 'Selesaikan 15 sesi belajar',
    },
    sessions_25: {
      title: 'Sudah Jadi Tabiat',
      description: 'Selesaikan 25 sesi belajar',
    },
    sessions_50: {
      title: 'Pro Lima Puluh Sesi',
      description: 'Selesaikan 50 sesi belajar',
    },
    sessions_100: {
      title: 'Panglima Seratus',
      description: 'Selesaikan 100 sesi belajar',
    },
    sessions_250: {
      title: 'Sebati dengan Meja',
      description: 'Selesaikan 250 sesi belajar',
    },
    sessions_500: {
      title: 'Kaki Belajar',
      description: 'Selesaikan 500 sesi belajar',
    },
    sessions_750: {
      title: 'Dirindui Meja',
      description: 'Selesaikan 750 sesi belajar',
    },
    sessions_1000: {
      title: 'Seribu Permulaan',
      description: 'Selesaikan 1,000 sesi belajar',
    },
    duration_1: {
      title: 'Jam Pertama',
      description: 'Belajar selama 1 jam secara keseluruhan',
    },
    duration_2: {
      title: 'Tayangan Berganda',
      description: 'Belajar selama 2 jam secara keseluruhan',
    },
    duration_5: {
      title: 'Enjin Panas 5 Jam',
      description: 'Belajar selama 5 jam secara keseluruhan',
    },
    duration_10: {
      title: 'Sepuluh Dalam Tabung',
      description: 'Belajar selama 10 jam secara keseluruhan',
    },
    duration_15: {
      title: 'Semakin Serasi',
      description: 'Belajar selama 15 jam secara keseluruhan',
    },
    duration_25: {
      title: 'Veteran 25 Jam',
      description: 'Belajar selama 25 jam secara keseluruhan',
    },
    duration_50: {
      title: 'Sarjana 50 Jam',
      description: 'Belajar selama 50 jam secara keseluruhan',
    },
    duration_75: {
      title: 'Pejuang 75 Jam',
      description: 'Belajar selama 75 jam secara keseluruhan',
    },
    duration_100: {
      title: 'Legenda 100 Jam',
      description: 'Belajar selama 100 jam secara keseluruhan',
    },
    duration_150: {
      title: 'Mahir 150 Jam',
      description: 'Belajar selama 150 jam secara keseluruhan',
    },
    duration_250: {
      title: 'Guru 250 Jam',
      description: 'Belajar selama 250 jam secara keseluruhan',
    },
    duration_350: {
      title: 'Virtuoso 350 Jam',
      description: 'Belajar selama 350 jam secara keseluruhan',
    },
    duration_500: {
      title: 'Pendeta 500 Jam',
      description: 'Belajar selama 500 jam secara keseluruhan',
    },
    duration_750: {
      title: 'Titan 750 Jam',
      description: 'Belajar selama 750 jam secara keseluruhan',
    },
    duration_1000: {
      title: 'Abadi 1,000 Jam',
      description: 'Belajar selama 1,000 jam secara keseluruhan',
    },
    duration_1500: {
      title: 'Mitos 1,500 Jam',
      description: 'Belajar selama 1,500 jam secara keseluruhan',
    },
    streak_2: {
      title: 'Datang Lagi',
      description: 'Belajar 2 hari berturut-turut',
    },
    streak_3: {
      title: 'Streak Tiga Serangkai',
      description: 'Belajar 3 hari berturut-turut',
    },
    streak_5: {
      title: 'Minggu Persekolahan',
      description: 'Belajar 5 hari berturut-turut',
    },
    streak_7: {
      title: 'Tujuh Hari Penuh',
      description: 'Belajar 7 hari berturut-turut',
    },
    streak_10: {
      title: 'Semakin Rancak',
      description: 'Belajar 10 hari berturut-turut',
    },
    streak_14: {
      title: 'Dua Pusingan Minggu',
      description: 'Belajar 14 hari berturut-turut',
    },
    streak_21: {
      title: 'Pantang Ponteng',
      description: 'Belajar 21 hari berturut-turut',
    },
    streak_30: {
      title: 'Sehelai Kalendar Penuh',
      description: 'Belajar 30 hari berturut-turut',
    },
    streak_40: {
      title: 'Empat Puluh Hari Belayar',
      description: 'Belajar 40 hari berturut-turut',
    },
    streak_60: {
      title: 'Titan Enam Puluh Hari',
      description: 'Belajar 60 hari berturut-turut',
    },
    streak_75: {
      title: 'Streak Tujuh Puluh Lima',
      description: 'Belajar 75 hari berturut-turut',
    },
    streak_90: {
      title: 'Tiket Bermusim',
      description: 'Belajar 90 hari berturut-turut',
    },
    streak_100: {
      title: 'Streak Seratus Membara',
      description: 'Belajar 100 hari berturut-turut',
    },
    streak_150: {
      title: 'Sukar Dihalang',
      description: 'Belajar 150 hari berturut-turut',
    },
    streak_200: {
      title: 'Dua Ratus Senja',
      description: 'Belajar 200 hari berturut-turut',
    },
    streak_300: {
      title: 'Pecutan Akhir',
      description: 'Belajar 300 hari berturut-turut',
    },
    streak_365: {
      title: 'Sekali Keliling Matahari',
      description: 'Belajar 365 hari berturut-turut',
    },
    goal_1: {
      title: 'Tepat Sasaran',
      description: 'Capai matlamat belajar harian anda',
    },
    goal_3: {
      title: 'Bukan Nasib Semata',
      description: 'Capai matlamat harian anda 3 kali',
    },
    goal_5: {
      title: 'Segenggam Kejayaan',
      description: 'Capai matlamat harian anda 5 kali',
    },
    goal_10: {
      title: 'Sepuluh Per Sepuluh',
      description: 'Capai matlamat harian anda 10 kali',
    },
    goal_15: {
      title: 'Pemburu Matlamat',
      description: 'Capai matlamat harian anda 15 kali',
    },
    goal_20: {
      title: 'Berpegang Pada Janji',
      description: 'Capai matlamat harian anda 20 kali',
    },
    goal_30: {
      title: 'Setia Bagai Mentari',
      description: 'Capai matlamat harian anda 30 kali',
    },
    goal_50: {
      title: 'Bidikan Mantap',
      description: 'Capai matlamat harian anda 50 kali',
    },
    goal_75: {
      title: 'Tepat Seperti Jam',
      description: 'Capai matlamat harian anda 75 kali',
    },
    goal_100: {
      title: 'Seratus Bidikan Tepat',
      description: 'Capai matlamat harian anda 100 kali',
    },
    goal_150: {
      title: 'Jarang Tersasar',
      description: 'Capai matlamat harian anda 150 kali',
    },
    goal_200: {
      title: 'Matlamat Pun Gerun',
      description: 'Capai matlamat harian anda 200 kali',
    },
    subjects_2: {
      title: 'Minda Dua Landasan',
      description: 'Belajar 2 subjek berbeza',
    },
    subjects_3: {
      title: 'Serampang Tiga Mata',
      description: 'Belajar 3 subjek berbeza',
    },
    subjects_4: {
      title: 'Empat Penjuru',
      description: 'Belajar 4 subjek berbeza',
    },
    subjects_5: {
      title: 'Nasi Campur',
      description: 'Belajar 5 subjek berbeza',
    },
    subjects_6: {
      title: 'Beg Sarat',
      description: 'Belajar 6 subjek berbeza',
    },
    subjects_8: {
      title: 'Mod Kurita',
      description: 'Belajar 8 subjek berbeza',
    },
    subjects_10: {
      title: 'Perpustakaan Bergerak',
      description: 'Belajar 10 subjek berbeza',
    },
    subjects_12: {
      title: 'Serba Ingin Tahu',
      description: 'Belajar 12 subjek berbeza',
    },
    power_hour: {
      title: 'Sejam Padu',
      description: 'Selesaikan satu sesi selama 1 jam',
    },
    deep_work: {
      title: 'Tekun Mendalam',
      description: 'Selesaikan satu sesi selama 2 jam',
    },
    marathoner: {
      title: 'Pelari Maraton',
      description: 'Selesaikan satu sesi selama 3 jam',
    },
    ultra_focus: {
      title: 'Mod Senyap Ultra',
      description: 'Selesaikan satu sesi selama 4 jam',
    },
    iron_focus: {
      title: 'Fokus Waja',
      description: 'Selesaikan satu sesi selama 5 jam',
    },
    hyper_focus: {
      title: 'Separuh Syif',
      description: 'Belajar 4 jam dalam sehari',
    },
    big_day_6: {
      title: 'Sehari Berkurung',
      description: 'Belajar 6 jam dalam sehari',
    },
    big_day_8: {
      title: 'Syif Penuh',
      description: 'Belajar 8 jam dalam sehari',
    },
    big_day_10: {
      title: 'Kerja Lebih Masa',
      description: 'Belajar 10 jam dalam sehari',
    },
    days_10: {
      title: 'Wajah Dikenali',
      description: 'Belajar pada 10 hari berbeza',
    },
    days_25: {
      title: 'Pelanggan Tetap',
      description: 'Belajar pada 25 hari berbeza',
    },
    days_50: {
      title: 'Lima Puluh Hari Baik',
      description: 'Belajar pada 50 hari berbeza',
    },
    days_100: {
      title: 'Senarai Kepujian',
      description: 'Belajar pada 100 hari berbeza',
    },
    days_200: {
      title: 'Lebih Kerap Hadir',
      description: 'Belajar pada 200 hari berbeza',
    },
    days_365: {
      title: 'Genap Setahun',
      description: 'Belajar pada 365 hari berbeza',
    },
    weekend_conqueror: {
      title: 'Hujung Minggu Berfaedah',
      description: 'Belajar 3 jam dalam satu hujung minggu',
    },
    weekend_10: {
      title: 'Isnin Tiba Awal',
      description: 'Belajar 10 jam dalam satu hujung minggu',
    },
    weekend_25: {
      title: 'Dua Hari, Satu Meja',
      description: 'Belajar 25 jam dalam satu hujung minggu',
    },
    subject_specialist: {
      title: 'Melepasi Asas',
      description: 'Luangkan 10 jam untuk satu subjek',
    },
    subject_expert: {
      title: 'Tanya Apa Sahaja',
      description: 'Luangkan 25 jam untuk satu subjek',
    },
    subject_authority: {
      title: 'Layak Tulis Buku Teks',
      description: 'Luangkan 50 jam untuk satu subjek',
    },
    early_bird: {
      title: 'Si Bangun Awal',
      description: 'Mulakan sesi sebelum 8:00 PG',
    },
    early_bird_10: {
      title: 'Mendahului Penggera',
      description: 'Mulakan 10 sesi sebelum 8:00 PG',
    },
    early_bird_50: {
      title: 'Mengejutkan Matahari',
      description: 'Mulakan 50 sesi sebelum 8:00 PG',
    },
    night_owl: {
      title: 'Si Burung Hantu',
      description: 'Mulakan sesi selepas 9:00 MLM',
    },
    night_owl_10: {
      title: 'Berteman Bulan',
      description: 'Mulakan 10 sesi selepas 9:00 MLM',
    },
    night_owl_50: {
      title: 'Bulan Pun Kenal',
      description: 'Mulakan 50 sesi selepas 9:00 MLM',
    },
    busy_3: {
      title: 'Tiga Hidangan Sehari',
      description: 'Selesaikan 3 sesi dalam sehari',
    },
    busy_5: {
      title: 'Drama Lima Babak',
      description: 'Selesaikan 5 sesi dalam sehari',
    },
    busy_8: {
      title: 'Lagi! Lagi!',
      description: 'Selesaikan 8 sesi dalam sehari',
    },
    perfect_1: {
      title: 'Sapu Bersih',
      description: 'Capai matlamat pada setiap hari anda belajar dalam seminggu',
    },
    perfect_4: {
      title: 'Bulan Tanpa Cela',
      description: 'Capai 4 minggu sempurna',
    },
    perfect_12: {
      title: 'Musim Sempurna',
      description: 'Capai 12 minggu sempurna',
    },
    months_3: {
      title: 'Kekal di Sini',
      description: 'Belajar dalam 3 bulan berbeza',
    },
    months_6: {
      title: 'Sudah Setengah Tahun',
      description: 'Belajar dalam 6 bulan berbeza',
    },
    months_12: {
      title: 'Lengkap Dua Belas Helai',
      description: 'Belajar dalam 12 bulan berbeza',
    },
    welcome: {
      title: 'Selamat Datang',
      description: 'Buka Marlevo buat kali pertama',
    },
    midday_focus: {
      title: 'Momentum Tengah Hari',
      description: 'Belajar pada bila-bila masa antara 12:00 TGH dengan 2:00 PTG',
    },
    weekend_warrior: {
      title: 'Pahlawan Hujung Minggu',
      description: 'Belajar pada kedua-dua hari dalam hujung minggu yang sama',
    },
  },
} as const;

/**
 * Provides the Indonesian wording for achievements, XP, levels and medals as one nested read-only
 * constant. Indonesian has a single plural category, so counted texts carry just an `_other` form:
 * a count of 1 and a count of 5 both read "hari lagi". Names in double braces are slots and must
 * survive any rewording; done = 3 and goal = 10 make `progress.days_other` "3 dari 10 hari". In
 * `items`, a number ending a key is repeated in the description where one is spelled out, as with
 * `streak_7` and "7 hari", so the two must change together. The leading spaces in `xpSuffix` and
 * `daySuffix_other` separate them from the number before them.
 */
export const achievements = {
  screen: {
    totalsAndNextUp: 'Totalmu & berikutnya',
    nextUp: 'Berikutnya',
    collections: 'Koleksi',
    levelCostFootnote: 'Setiap level butuh lebih banyak XP dari sebelumnya.',
    xpHistory: 'Riwayat XP',
    historySubtitle_other: '{{xp}} XP dari {{count}} pencapaian',
  },
  levelCard: {
    aboutLevels: 'Tentang level',
    level: 'Level',
    xpSuffix: ' XP',
    topLevel: 'Level tertinggi tercapai.',
    xpToLevel: '{{xp}} XP lagi ke level {{level}}',
    medalA11y: '{{count}} {{medal}}, lihat semua',
    earnedOfTotal: '{{earned}} dari {{total}} diraih',
    xpHistory: 'Riwayat XP',
  },
  levelsSheet: {
    title: 'Level',
    subtitle_other: '{{count}} level · setiap level butuh lebih banyak dari sebelumnya',
    intro:
      'Setiap pencapaian yang kamu raih menambah XP, dan XP-mu menentukan levelmu. Level datang dari apa yang kamu selesaikan, bukan dari lamanya kamu membuka aplikasi.',
    start: 'Mulai',
    xpAmount: '{{xp}} XP',
    you: 'Kamu',
    xpRemaining: '+{{xp}}',
  },
  row: {
    earned: 'Diraih · +{{xp}} XP',
    notYet: 'Belum · +{{xp}} XP',
    xpGain: '+{{xp}} XP',
  },
  progress: {
    of: '{{done}} dari {{goal}}',
    sessions_other: '{{done}} dari {{goal}} sesi',
    days_other: '{{done}} dari {{goal}} hari',
    subjects_other: '{{done}} dari {{goal}} mata pelajaran',
    weeks_other: '{{done}} dari {{goal}} minggu',
    months_other: '{{done}} dari {{goal}} bulan',
  },
  nextUp: {
    sessionsToGo_other: '{{count}} sesi lagi',
    daysToGo_other: '{{count}} hari lagi',
    subjectsToGo_other: '{{count}} mata pelajaran lagi',
    minutesToGo_other: '{{count}} mnt lagi',
    hoursToGo_other: '{{count}} jam lagi',
  },
  collectionCard: {
    a11y: '{{label}}, {{earned}} dari {{total}} diraih',
    allEarned_other: 'Semua {{count}} diraih',
    earnedOf: '{{earned}} dari {{total}}',
  },
  collectionSheet: {
    subtitle: '{{earned}} dari {{total}} diraih · {{blurb}}',
  },
  totals: {
    sessions: 'Sesi',
    hours_other: 'Jam',
    minutes_other: 'Menit',
    currentStreak: 'Streak saat ini',
    daySuffix_other: ' hari',
    activeDays: 'Hari aktif',
  },
  collections: {
    sessions: {
      label: 'Sesi',
      blurb: 'Sesi yang diselesaikan',
    },
    duration: {
      label: 'Jam',
      blurb: 'Waktu fokus',
    },
    streak: {
      label: 'Streak',
      blurb: 'Hari berturut-turut',
    },
    goal_met: {
      label: 'Target',
      blurb: 'Target harian tercapai',
    },
    subjects: {
      label: 'Mata Pelajaran',
      blurb: 'Mata pelajaran yang dipelajari',
    },
    special: {
      label: 'Spesial',
      blurb: 'Prestasi sekali raih',
    },
  },
  groups: {
    gettingStarted: 'Permulaan',
    deepFocus: 'Fokus mendalam',
    bigDays: 'Hari besar',
    daysStudied: 'Hari belajar',
    weekends: 'Akhir pekan',
    subjectDepth: 'Pendalaman mata pelajaran',
    earlyBird: 'Bangun pagi',
    nightOwl: 'Burung hantu',
    busyDays: 'Hari sibuk',
    perfectWeeks: 'Minggu sempurna',
    longevity: 'Jangka panjang',
    oneOffs: 'Sekali raih',
  },
  medals: {
    bronze: 'Perunggu',
    silver: 'Perak',
    gold: 'Emas',
    legendary: 'Legendaris',
  },
  medalBlurbs: {
    bronze: 'tingkat perunggu',
    silver: 'tingkat perak',
    gold: 'tingkat emas',
    legendary: 'tingkat tersulit',
  },
  levels: {
    novice: {
      title: 'Pemula',
      meaning: 'Baru memulai',
    },
    apprentice: {
      title: 'Murid Magang',
      meaning: 'Sedang mempelajari dasar-dasarnya',
    },
    student: {
      title: 'Pelajar',
      meaning: 'Belajar dengan sungguh-sungguh',
    },
    scholar: {
      title: 'Cendekia',
      meaning: 'Serius dalam belajar',
    },
    adept: {
      title: 'Mahir',
      meaning: 'Terampil berkat latihan',
    },
    specialist: {
      title: 'Spesialis',
      meaning: 'Mendalami mata pelajaranmu',
    },
    expert: {
      title: 'Pakar',
      meaning: 'Menguasai seluk-beluknya',
    },
    veteran: {
      title: 'Veteran',
      meaning: 'Bertahun-tahun latihan di belakangmu',
    },
    master: {
      title: 'Master',
      meaning: 'Menguasai kebiasaan sepenuhnya',
    },
    grandmaster: {
      title: 'Grandmaster',
      meaning: 'Di antara yang terbaik',
    },
    champion: {
      title: 'Juara',
      meaning: 'Terbukti di puncak',
    },
    luminary: {
      title: 'Tokoh Cemerlang',
      meaning: 'Tempat orang lain belajar',
    },
    virtuoso: {
      title: 'Virtuoso',
      meaning: 'Cemerlang berkat keahlian murni',
    },
    sage: {
      title: 'Orang Bijak',
      meaning: 'Bijak dari belajar panjang',
    },
    paragon: {
      title: 'Teladan',
      meaning: 'Contoh yang ditunjuk semua orang',
    },
    titan: {
      title: 'Titan',
      meaning: 'Bekerja di skala yang jarang dicapai',
    },
    legend: {
      title: 'Legenda',
      meaning: 'Masih dibicarakan bertahun-tahun kemudian',
    },
    myth: {
      title: 'Mitos',
      meaning: 'Hampir sulit dipercaya',
    },
    immortal: {
      title: 'Abadi',
      meaning: 'Rekor yang bertahan melampaui dirimu',
    },
    transcendent: {
      title: 'Transenden',
      meaning: 'Melampaui puncak skala',
    },
  },
  items: {
    sessions_1: {
      title: 'Langkah Pertama',
      description: 'Selesaikan sesi belajar pertamamu',
    },
    sessions_3: {
      title: 'Hattrick',
      description: 'Selesaikan 3 sesi belajar',
    },
    sessions_5: {
      title: 'Mulai Melaju',
      description: 'Selesaikan 5 sesi belajar',
    },
    sessions_10: {
      title: 'Dua Digit',
      description: 'Selesaikan 10 sesi belajar',
    },
    sessions_15: {
      title: 'Menemukan Irama',
      description: 'Selesaikan 15 sesi belajar',
    },
    sessions_25: {
      title: 'Sudah Jadi Kebiasaan',
      description: 'Selesaikan 25 sesi belajar',
    },
    sessions_50: {
      title: 'Pelajar Pro',
      description: 'Selesaikan 50 sesi belajar',
    },
    sessions_100: {
      title: 'Seratus Elite',
      description: 'Selesaikan 100 sesi belajar',
    },
    sessions_250: {
      title: 'Penghuni Tetap',
      description: 'Selesaikan 250 sesi belajar',
    },
    sessions_500: {
      title: 'Tidak Ada Kapoknya',
      description: 'Selesaikan 500 sesi belajar',
    },
    sessions_750: {
      title: 'Dirindukan Meja Belajar',
      description: 'Selesaikan 750 sesi belajar',
    },
    sessions_1000: {
      title: 'Klub Seribu',
      description: 'Selesaikan 1.000 sesi belajar',
    },
    duration_1: {
      title: 'Klub 1 Jam',
      description: 'Belajar total 1 jam',
    },
    duration_2: {
      title: 'Dua Babak',
      description: 'Belajar total 2 jam',
    },
    duration_5: {
      title: 'Kursi Mulai Hangat',
      description: 'Belajar total 5 jam',
    },
    duration_10: {
      title: 'Tabungan Sepuluh Jam',
      description: 'Belajar total 10 jam',
    },
    duration_15: {
      title: 'Mulai Betah',
      description: 'Belajar total 15 jam',
    },
    duration_25: {
      title: 'Veteran 25 Jam',
      description: 'Belajar total 25 jam',
    },
    duration_50: {
      title: 'Cendekia 50 Jam',
      description: 'Belajar total 50 jam',
    },
    duration_75: {
      title: 'Si Tangguh 75 Jam',
      description: 'Belajar total 75 jam',
    },
    duration_100: {
      title: 'Legenda 100 Jam',
      description: 'Belajar total 100 jam',
    },
    duration_150: {
      title: 'Si Mahir 150 Jam',
      description: 'Belajar total 150 jam',
    },
    duration_250: {
      title: 'Master 250 Jam',
      description: 'Belajar total 250 jam',
    },
    duration_350: {
      title: 'Virtuoso 350 Jam',
      description: 'Belajar total 350 jam',
    },
    duration_500: {
      title: 'Orang Bijak 500 Jam',
      description: 'Belajar total 500 jam',
    },
    duration_750: {
      title: 'Titan 750 Jam',
      description: 'Belajar total 750 jam',
    },
    duration_1000: {
      title: 'Abadi 1.000 Jam',
      description: 'Belajar total 1.000 jam',
    },
    duration_1500: {
      title: 'Mitos 1.500 Jam',
      description: 'Belajar total 1.500 jam',
    },
    streak_2: {
      title: 'Datang Lagi',
      description: 'Belajar 2 hari berturut-turut',
    },
    streak_3: {
      title: 'Streak 3 Hari',
      description: 'Belajar 3 hari berturut-turut',
    },
    streak_5: {
      title: 'Seminggu Sekolah',
      description: 'Belajar 5 hari berturut-turut',
    },
    streak_7: {
      title: 'Tujuh Tanpa Bolong',
      description: 'Belajar 7 hari berturut-turut',
    },
    streak_10: {
      title: 'Sepuluh Berturut-turut',
      description: 'Belajar 10 hari berturut-turut',
    },
    streak_14: {
      title: 'Dua Minggu Nonstop',
      description: 'Belajar 14 hari berturut-turut',
    },
    streak_21: {
      title: 'Pantang Bolos',
      description: 'Belajar 21 hari berturut-turut',
    },
    streak_30: {
      title: 'Selembar Kalender Penuh',
      description: 'Belajar 30 hari berturut-turut',
    },
    streak_40: {
      title: 'Empat Puluh Kuat',
      description: 'Belajar 40 hari berturut-turut',
    },
    streak_60: {
      title: 'Enam Puluh Mantap',
      description: 'Belajar 60 hari berturut-turut',
    },
    streak_75: {
      title: 'Tiga Perempat Jalan',
      description: 'Belajar 75 hari berturut-turut',
    },
    streak_90: {
      title: 'Tiket Terusan',
      description: 'Belajar 90 hari berturut-turut',
    },
    streak_100: {
      title: 'Seratus Hari Membara',
      description: 'Belajar 100 hari berturut-turut',
    },
    streak_150: {
      title: 'Sulit Dibendung',
      description: 'Belajar 150 hari berturut-turut',
    },
    streak_200: {
      title: 'Dua Ratus Hari',
      description: 'Belajar 200 hari berturut-turut',
    },
    streak_300: {
      title: 'Putaran Terakhir',
      description: 'Belajar 300 hari berturut-turut',
    },
    streak_365: {
      title: 'Setahun Penuh',
      description: 'Belajar 365 hari berturut-turut',
    },
    goal_1: {
      title: 'Tepat Sasaran',
      description: 'Capai target belajar harianmu',
    },
    goal_3: {
      title: 'Bukan Kebetulan',
      description: 'Capai target harianmu 3 kali',
    },
    goal_5: {
      title: 'Segenggam Kemenangan',
      description: 'Capai target harianmu 5 kali',
    },
    goal_10: {
      title: 'Nilai Sepuluh',
      description: 'Capai target harianmu 10 kali',
    },
    goal_15: {
      title: 'Pemburu Target',
      description: 'Capai target harianmu 15 kali',
    },
    goal_20: {
      title: 'Selalu Tepat Janji',
      description: 'Capai target harianmu 20 kali',
    },
    goal_30: {
      title: 'Bisa Diandalkan',
      description: 'Capai target harianmu 30 kali',
    },
    goal_50: {
      title: 'Bidikan Mantap',
      description: 'Capai target harianmu 50 kali',
    },
    goal_75: {
      title: 'Seteratur Jarum Jam',
      description: 'Capai target harianmu 75 kali',
    },
    goal_100: {
      title: 'Seratus Bidikan Jitu',
      description: 'Capai target harianmu 100 kali',
    },
    goal_150: {
      title: 'Jarang Meleset',
      description: 'Capai target harianmu 150 kali',
    },
    goal_200: {
      title: 'Target Pun Gentar',
      description: 'Capai target harianmu 200 kali',
    },
    subjects_2: {
      title: 'Dua Jalur',
      description: 'Pelajari 2 mata pelajaran berbeda',
    },
    subjects_3: {
      title: 'Tiga Jurus',
      description: 'Pelajari 3 mata pelajaran berbeda',
    },
    subjects_4: {
      title: 'Empat Penjuru',
      description: 'Pelajari 4 mata pelajaran berbeda',
    },
    subjects_5: {
      title: 'Gado-gado Ilmu',
      description: 'Pelajari 5 mata pelajaran berbeda',
    },
    subjects_6: {
      title: 'Ransel Berat',
      description: 'Pelajari 6 mata pelajaran berbeda',
    },
    subjects_8: {
      title: 'Mode Gurita',
      description: 'Pelajari 8 mata pelajaran berbeda',
    },
    subjects_10: {
      title: 'Perpustakaan Berjalan',
      description: 'Pelajari 10 mata pelajaran berbeda',
    },
    subjects_12: {
      title: 'Serba Ingin Tahu',
      description: 'Pelajari 12 mata pelajaran berbeda',
    },
    power_hour: {
      title: 'Satu Jam Penuh',
      description: 'Selesaikan satu sesi selama 1 jam',
    },
    deep_work: {
      title: 'Menyelam Dalam',
      description: 'Selesaikan satu sesi selama 2 jam',
    },
    marathoner: {
      title: 'Pelari Maraton',
      description: 'Selesaikan satu sesi selama 3 jam',
    },
    ultra_focus: {
      title: 'Notifikasi Apa?',
      description: 'Selesaikan satu sesi selama 4 jam',
    },
    iron_focus: {
      title: 'Fokus Baja',
      description: 'Selesaikan satu sesi selama 5 jam',
    },
    hyper_focus: {
      title: 'Setengah Hari Kerja',
      description: 'Belajar 4 jam dalam satu hari',
    },
    big_day_6: {
      title: 'Hari Besar',
      description: 'Belajar 6 jam dalam satu hari',
    },
    big_day_8: {
      title: 'Sehari Kerja Penuh',
      description: 'Belajar 8 jam dalam satu hari',
    },
    big_day_10: {
      title: 'Lembur',
      description: 'Belajar 10 jam dalam satu hari',
    },
    days_10: {
      title: 'Wajah Akrab',
      description: 'Belajar di 10 hari yang berbeda',
    },
    days_25: {
      title: 'Pelanggan Setia',
      description: 'Belajar di 25 hari yang berbeda',
    },
    days_50: {
      title: 'Lima Puluh Hari Baik',
      description: 'Belajar di 50 hari yang berbeda',
    },
    days_100: {
      title: 'Daftar Kehormatan',
      description: 'Belajar di 100 hari yang berbeda',
    },
    days_200: {
      title: 'Lebih Sering Hadir',
      description: 'Belajar di 200 hari yang berbeda',
    },
    days_365: {
      title: 'Genap Setahun',
      description: 'Belajar di 365 hari yang berbeda',
    },
    weekend_conqueror: {
      title: 'Akhir Pekan Berfaedah',
      description: 'Belajar 3 jam dalam satu akhir pekan',
    },
    weekend_10: {
      title: 'Senin Datang Lebih Awal',
      description: 'Belajar 10 jam dalam satu akhir pekan',
    },
    weekend_25: {
      title: 'Dua Hari, Satu Meja',
      description: 'Belajar 25 jam dalam satu akhir pekan',
    },
    subject_specialist: {
      title: 'Lulus Tingkat Dasar',
      description: 'Habiskan 10 jam untuk satu mata pelajaran',
    },
    subject_expert: {
      title: 'Tanya Apa Saja',
      description: 'Habiskan 25 jam untuk satu mata pelajaran',
    },
    subject_authority: {
      title: 'Calon Penulis Buku Paket',
      description: 'Habiskan 50 jam untuk satu mata pelajaran',
    },
    early_bird: {
      title: 'Si Bangun Pagi',
      description: 'Mulai sesi sebelum pukul 8:00 AM',
    },
    early_bird_10: {
      title: 'Langganan Subuh',
      description: 'Mulai 10 sesi sebelum pukul 8:00 AM',
    },
    early_bird_50: {
      title: 'Membangunkan Matahari',
      description: 'Mulai 50 sesi sebelum pukul 8:00 AM',
    },
    night_owl: {
      title: 'Burung Hantu',
      description: 'Mulai sesi setelah pukul 9:00 PM',
    },
    night_owl_10: {
      title: 'Ronda Malam',
      description: 'Mulai 10 sesi setelah pukul 9:00 PM',
    },
    night_owl_50: {
      title: 'Cendekia Cahaya Bulan',
      description: 'Mulai 50 sesi setelah pukul 9:00 PM',
    },
    busy_3: {
      title: 'Tiga Kali Sehari',
      description: 'Selesaikan 3 sesi dalam satu hari',
    },
    busy_5: {
      title: 'Lakon Lima Babak',
      description: 'Selesaikan 5 sesi dalam satu hari',
    },
    busy_8: {
      title: 'Lagi! Lagi!',
      description: 'Selesaikan 8 sesi dalam satu hari',
    },
    perfect_1: {
      title: 'Sapu Bersih',
      description: 'Capai targetmu di setiap hari kamu belajar dalam satu minggu',
    },
    perfect_4: {
      title: 'Sebulan Tanpa Cela',
      description: 'Raih 4 minggu sempurna',
    },
    perfect_12: {
      title: 'Musim Sempurna',
      description: 'Raih 12 minggu sempurna',
    },
    months_3: {
      title: 'Telanjur Nyaman',
      description: 'Belajar di 3 bulan yang berbeda',
    },
    months_6: {
      title: 'Satu Semester',
      description: 'Belajar di 6 bulan yang berbeda',
    },
    months_12: {
      title: 'Dua Belas Purnama',
      description: 'Belajar di 12 bulan yang berbeda',
    },
    welcome: {
      title: 'Selamat Bergabung',
      description: 'Buka Marlevo untuk pertama kalinya',
    },
    midday_focus: {
      title: 'Santapan Otak',
      description: 'Belajar kapan saja antara pukul 12:00 PM dan 2:00 PM',
    },
    weekend_warrior: {
      title: 'Pejuang Akhir Pekan',
      description: 'Belajar di kedua hari pada akhir pekan yang sama',
    },
  },
} as const;

/**
 * Collects Malay texts that belong to no single feature: menu labels, screen titles, the error
 * screen, update prompts and the rating dialog. The update messages come in pairs, one plain and
 * one with a version slot, so a prompt still reads properly when no version number is known; edit
 * both halves together, as the rest of their wording is identical. starA11y_other has no _one
 * partner because Malay has a single plural category, so 1 and 5 give "1 bintang" and "5 bintang".
 * The newline in idleBody is a deliberate line break in the displayed text. In errorBoundary, full
 * and damaged cover separate causes, and resetMessage explains what a reset does to the broken
 * file.
 */
export const misc = {
  close: 'Tutup',
  closeMenu: 'Tutup menu',
  goBack: 'Kembali',
  otherTab: {
    title: 'Marlevo sedang dibuka di tab lain',
    advice: 'Tutup di sana untuk menyambung di sini.',
  },
  segments: {
    daily: 'Harian',
    weekly: 'Mingguan',
    monthly: 'Bulanan',
    advanced: 'Lanjutan',
  },
  screens: {
    logSession: 'Rekod Sesi',
    feedback: 'Hantar Maklum Balas',
    sessionDetail: 'Butiran Sesi',
    widgets: 'Widget',
    focusAlarm: 'Penggera Fokus',
    appBlocker: 'Penyekat Aplikasi',
    allSessions: 'Semua Sesi',
    shareRecap: 'Kongsi kemajuan anda',
    dailyGoals: 'Matlamat Setiap Hari',
    rearrangeSubjects: 'Susun semula subjek',
  },
  errorBoundary: {
    title: 'Ada sesuatu yang tidak kena',
    message:
      'Sesi yang anda simpan masih selamat. Cuba lagi, dan mulakan semula aplikasi jika masalah ini berulang.',
    tryAgain: 'Cuba lagi',
    full: 'Tiada ruang lagi pada peranti ini. Kosongkan sedikit ruang, kemudian cuba lagi.',
    damaged: 'Fail data belajar anda rosak. Jika mencuba lagi tidak membantu, tetapkan semula data aplikasi.',
    resetMessage:
      'Fail yang rosak diketepikan dan fail baharu dimulakan. Data yang disegerakkan atau disandarkan dalam talian akan kembali.',
  },
  update: {
    requiredTitle: 'Kemas kini diperlukan',
    requiredMessage:
      'Versi baharu Marlevo diperlukan untuk meneruskan. Kemas kini ini merangkumi eksport/import, segerak automatik ke beberapa peranti dan penambahbaikan penting.',
    requiredMessageVersion:
      'Versi baharu ({{version}}) Marlevo diperlukan untuk meneruskan. Kemas kini ini merangkumi eksport/import, segerak automatik ke beberapa peranti dan penambahbaikan penting.',
    availableTitle: 'Kemas kini tersedia',
    availableMessage:
      'Versi baharu Marlevo kini tersedia dengan eksport/import, segerak automatik ke beberapa peranti dan penambahbaikan lain.',
    availableMessageVersion:
      'Versi baharu ({{version}}) Marlevo kini tersedia dengan eksport/import, segerak automatik ke beberapa peranti dan penambahbaikan lain.',
    updateNow: 'Kemas kini sekarang',
    later: 'Nanti',
  },
  rating: {
    idleBody: 'Kami berusaha memberikan pengalaman yang lebih baik.\nPenilaian anda amat kami hargai.',
    lowTitle: 'Alamak!',
    lowBody: 'Sila berikan maklum balas kepada kami.',
    highTitle: 'Kami pun suka anda!',
    highBody: 'Terima kasih atas maklum balas anda.',
    starA11y_other: '{{count}} bintang',
    bestHint: 'Yang terbaik buat kami :)',
    rateOnPlay: 'Nilai di Google Play',
    rate: 'Nilai',
  },
} as const;

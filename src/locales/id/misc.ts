/**
 * Collects Indonesian wording shared across the app: screen titles, the second-tab notice, error
 * recovery, update prompts and the rating request. Each update message comes in two versions,
 * because the one ending in `Version` has a `{{version}}` slot that would leave empty parentheses
 * or a raw placeholder if no version were known; the plain one is for that case. An edit to one of
 * the pair normally belongs in the other too. The `\n` in `idleBody` is a real line break between
 * its two sentences. `starA11y_other` is the sole plural form because Indonesian does not inflect
 * for number, so 1 and 5 both give "bintang".
 */
export const misc = {
  close: 'Tutup',
  closeMenu: 'Tutup menu',
  goBack: 'Kembali',
  otherTab: {
    title: 'Marlevo sedang terbuka di tab lain',
    advice: 'Tutup di sana untuk melanjutkan di sini.',
  },
  segments: {
    daily: 'Harian',
    weekly: 'Mingguan',
    monthly: 'Bulanan',
    advanced: 'Lanjutan',
  },
  screens: {
    logSession: 'Catat Sesi',
    feedback: 'Kirim Masukan',
    sessionDetail: 'Detail Sesi',
    widgets: 'Widget',
    focusAlarm: 'Alarm Fokus',
    appBlocker: 'Pemblokir Aplikasi',
    allSessions: 'Semua Sesi',
    shareRecap: 'Bagikan progresmu',
    dailyGoals: 'Target Tiap Hari',
    rearrangeSubjects: 'Urutkan mata pelajaran',
  },
  errorBoundary: {
    title: 'Terjadi kesalahan',
    message: 'Sesi yang kamu simpan tetap aman. Coba lagi, dan mulai ulang aplikasi jika ini terus terjadi.',
    tryAgain: 'Coba Lagi',
    full: 'Tidak ada ruang tersisa di perangkat ini. Kosongkan sedikit ruang, lalu coba lagi.',
    damaged: 'File data belajarmu rusak. Jika mencoba lagi tidak membantu, reset data aplikasi.',
    resetMessage:
      'File yang rusak disisihkan dan file baru dibuat. Data yang tersinkron atau dicadangkan online akan kembali.',
  },
  update: {
    requiredTitle: 'Perlu Diperbarui',
    requiredMessage:
      'Versi baru Marlevo diperlukan untuk melanjutkan. Pembaruan ini berisi ekspor/impor, sinkronisasi otomatis ke beberapa perangkat, dan perbaikan penting.',
    requiredMessageVersion:
      'Versi baru ({{version}}) Marlevo diperlukan untuk melanjutkan. Pembaruan ini berisi ekspor/impor, sinkronisasi otomatis ke beberapa perangkat, dan perbaikan penting.',
    availableTitle: 'Pembaruan Tersedia',
    availableMessage:
      'Versi baru Marlevo sudah tersedia, dengan ekspor/impor, sinkronisasi otomatis ke beberapa perangkat, dan perbaikan lainnya.',
    availableMessageVersion:
      'Versi baru ({{version}}) Marlevo sudah tersedia, dengan ekspor/impor, sinkronisasi otomatis ke beberapa perangkat, dan perbaikan lainnya.',
    updateNow: 'Perbarui sekarang',
    later: 'Nanti',
  },
  rating: {
    idleBody:
      'Kami terus berusaha membuat pengalamanmu lebih baik.\nKami akan senang sekali kalau kamu mau memberi rating.',
    lowTitle: 'Yah, sayang sekali!',
    lowBody: 'Yuk, beri kami masukan.',
    highTitle: 'Kami juga suka kamu!',
    highBody: 'Terima kasih atas masukanmu.',
    starA11y_other: '{{count}} bintang',
    bestHint: 'Nilai terbaik untuk kami :)',
    rateOnPlay: 'Beri rating di Google Play',
    rate: 'Beri rating',
  },
} as const;

/**
 * Provides the Indonesian wording for the focus timer: session controls, clock styles and the
 * focus sound picker. Some texts are wrappers around others: value = 12 makes `megabytes` "12 MB",
 * which can fill the `size` slot of `withSize` after a sound's description. Download progress has
 * two wordings, a bare one under `soundButton` and one under `sheet` that needs `percent`, so 40
 * reads "Mengunduh… 40%". In `goalProgress` the hour unit "j" belongs to the pattern, so `hours`
 * has to be a bare number, while `duration` must arrive with its own units. Keys under `sounds`
 * are identifiers and stay untranslated; just `name` and `description` are wording.
 */
export const focus = {
  paused: 'Dijeda',
  goalProgress: '{{duration}} / {{hours}}j',
  goalRestDay: '{{duration}} · hari istirahat',
  showQuotes: 'Tampilkan kutipan',
  quotes: 'Kutipan',
  pauseSession: 'Jeda sesi',
  resumeSession: 'Lanjutkan sesi',
  clockStyle: 'Gaya jam',
  quoted: '"{{quote}}"',
  clockStyles: {
    flip: 'Flip',
    odometer: 'Odometer',
    minimal: 'Minimal',
    editorial: 'Editorial',
    outline: 'Outline',
    bauhaus: 'Bauhaus',
    aurora: 'Aurora',
    levels: 'Level',
    analog: 'Analog',
    dial: 'Dial',
    orbit: 'Orbit',
    bloom: 'Bloom',
    binary: 'Biner',
    matrix: 'Matrix',
    retro: 'Retro',
    terminal: 'Terminal',
    nixie: 'Nixie',
    neon: 'Neon',
  },
  editorialUnits: {
    hours: 'JAM',
    minutes: 'MENIT',
    seconds: 'DETIK',
  },
  soundButton: {
    focusSound: 'Suara fokus',
    downloading: 'Mengunduh…',
    downloadingA11y: 'Mengunduh suara fokus. Membuka daftar suara',
    chooseA11y: 'Pilih suara fokus untuk diputar selama sesimu',
    playA11y: 'Putar {{sound}}',
    pauseA11y: 'Jeda {{sound}}',
    changeA11y: 'Ganti suara fokus',
  },
  sheet: {
    title: 'Suara fokus',
    subtitle: 'Suara tenang yang menemani selama sesimu berjalan',
    downloading: 'Mengunduh… {{percent}}%',
    downloadFailed: 'Gagal mengunduh. Periksa koneksimu, lalu ketuk untuk coba lagi.',
    withSize: '{{description}} · {{size}}',
    megabytes: '{{value}} MB',
    stop: 'Hentikan suara',
    stopSubtitle: 'Matikan suara dan hapus pilihanmu',
  },
  soundGroups: {
    rainWater: 'Hujan & air',
    forest: 'Hutan',
    indoors: 'Dalam ruangan',
    meditative: 'Meditatif',
    noise: 'Derau & frekuensi',
  },
  sounds: {
    rain: {
      name: 'Hujan',
      description: 'Hujan rintik di taman',
    },
    stream: {
      name: 'Aliran sungai',
      description: 'Gemercik air di sela bebatuan',
    },
    ocean: {
      name: 'Ombak laut',
      description: 'Ombak pelan di pantai yang tenang',
    },
    rain_window: {
      name: 'Hujan di jendela',
      description: 'Hujan yang terus mengetuk kaca di dekatmu',
    },
    thunderstorm: {
      name: 'Guntur di kejauhan',
      description: 'Hujan deras dan gemuruh dari jauh',
    },
    forest: {
      name: 'Burung di hutan',
      description: 'Kicau burung di antara pepohonan',
    },
    forest_rain: {
      name: 'Hujan di hutan',
      description: 'Hujan di dedaunan pada malam hari',
    },
    forest_creek: {
      name: 'Sungai kecil di hutan',
      description: 'Aliran kecil di hutan, sesekali kicau burung',
    },
    rainforest: {
      name: 'Hutan hujan',
      description: 'Hutan pegunungan berkabut di Hawaii',
    },
    night_forest: {
      name: 'Hutan malam',
      description: 'Jangkrik di bawah pepohonan selepas senja',
    },
    wind: {
      name: 'Angin di pepohonan',
      description: 'Desir daun tertiup angin sepoi',
    },
    library: {
      name: 'Perpustakaan sunyi',
      description: 'Lembar buku, goresan pena, dan hening',
    },
    fireplace: {
      name: 'Perapian',
      description: 'Gemeretak api yang pelan dan hangat',
    },
    cafe: {
      name: 'Kafe',
      description: 'Obrolan sayup di kafe kecil',
    },
    train: {
      name: 'Perjalanan kereta',
      description: 'Irama teratur kereta yang melaju',
    },
    singing_bowl: {
      name: 'Singing bowl',
      description: 'Satu nada meditatif yang panjang dan stabil',
    },
    brown_noise: {
      name: 'Brown noise',
      description: 'Gemuruh yang dalam dan lembut',
    },
    pink_noise: {
      name: 'Pink noise',
      description: 'Desis yang rata dan stabil, mirip gerimis',
    },
    white_noise: {
      name: 'White noise',
      description: 'Desis tajam dan rata yang meredam obrolan',
    },
    gamma_40hz: {
      name: 'Gamma 40 Hz',
      description: 'Binaural beat 40 Hz · pakai headphone',
    },
    beta_14hz: {
      name: 'Beta 14 Hz',
      description: 'Binaural beat 14 Hz · pakai headphone',
    },
    alpha_10hz: {
      name: 'Alpha 10 Hz',
      description: 'Binaural beat 10 Hz yang pelan · pakai headphone',
    },
    isochronic_40hz: {
      name: 'Denyut 40 Hz',
      description: 'Nada lembut 400 Hz yang berdenyut 40 kali per detik · bisa lewat speaker',
    },
  },
} as const;

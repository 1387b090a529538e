/**
 * Supplies the Malay wording for the focus session screen, its clock styles and its background
 * sounds. Texts in double braces are templates whose placeholder names must survive translation,
 * since values are matched to them by name. Some templates feed others: a size of 12 turns
 * megabytes into "12 MB", which then fills the size slot of withSize after a sound's description.
 * Sound entries pair a name with a description under a snake_case key, so that key is an
 * identifier and stays untranslated. The binaural entries ask for headphones because the beat
 * arises from a different tone in either ear, while isochronic_40hz pulses one 400 Hz tone and
 * suits loudspeakers.
 */
export const focus = {
  paused: 'Dijeda',
  goalProgress: '{{duration}} / {{hours}}j',
  goalRestDay: '{{duration}} · hari rehat',
  showQuotes: 'Tunjukkan petikan',
  quotes: 'Petikan',
  pauseSession: 'Jeda sesi',
  resumeSession: 'Sambung sesi',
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
    levels: 'Aras',
    analog: 'Analog',
    dial: 'Dail',
    orbit: 'Orbit',
    bloom: 'Bloom',
    binary: 'Binari',
    matrix: 'Matrix',
    retro: 'Retro',
    terminal: 'Terminal',
    nixie: 'Nixie',
    neon: 'Neon',
  },
  editorialUnits: {
    hours: 'JAM',
    minutes: 'MINIT',
    seconds: 'SAAT',
  },
  soundButton: {
    focusSound: 'Bunyi fokus',
    downloading: 'Memuat turun…',
    downloadingA11y: 'Memuat turun bunyi fokus. Membuka senarai bunyi',
    chooseA11y: 'Pilih bunyi fokus untuk dimainkan semasa sesi anda',
    playA11y: 'Mainkan {{sound}}',
    pauseA11y: 'Jeda {{sound}}',
    changeA11y: 'Tukar bunyi fokus',
  },
  sheet: {
    title: 'Bunyi fokus',
    subtitle: 'Bunyi menenangkan yang dimainkan sepanjang sesi anda',
    downloading: 'Memuat turun… {{percent}}%',
    downloadFailed: 'Gagal memuat turun. Semak sambungan anda dan ketik untuk cuba lagi.',
    withSize: '{{description}} · {{size}}',
    megabytes: '{{value}} MB',
    stop: 'Hentikan bunyi',
    stopSubtitle: 'Senyapkan dan kosongkan pilihan anda',
  },
  soundGroups: {
    rainWater: 'Hujan & air',
    forest: 'Hutan',
    indoors: 'Dalam bangunan',
    meditative: 'Meditasi',
    noise: 'Hingar & frekuensi',
  },
  sounds: {
    rain: {
      name: 'Hujan',
      description: 'Hujan renyai di taman',
    },
    stream: {
      name: 'Aliran sungai',
      description: 'Air mengalir di celah batu',
    },
    ocean: {
      name: 'Ombak laut',
      description: 'Ombak perlahan di pantai yang tenang',
    },
    rain_window: {
      name: 'Hujan di tingkap',
      description: 'Titisan hujan yang berterusan pada kaca',
    },
    thunderstorm: {
      name: 'Guruh di kejauhan',
      description: 'Hujan lebat, guruh sayup-sayup',
    },
    forest: {
      name: 'Burung rimba',
      description: 'Kicauan burung di celah pepohon',
    },
    forest_rain: {
      name: 'Hujan di hutan',
      description: 'Hujan menimpa dedaun pada waktu malam',
    },
    forest_creek: {
      name: 'Anak sungai hutan',
      description: 'Anak sungai di hutan, sesekali burung berkicau',
    },
    rainforest: {
      name: 'Hutan hujan',
      description: 'Hutan tanah tinggi berkabus di Hawaii',
    },
    night_forest: {
      name: 'Hutan waktu malam',
      description: 'Cengkerik di bawah pokok selepas senja',
    },
    wind: {
      name: 'Angin di pepohon',
      description: 'Dedaun ditiup bayu lembut',
    },
    library: {
      name: 'Perpustakaan sunyi',
      description: 'Helaian buku, pen dan ketenangan',
    },
    fireplace: {
      name: 'Pendiangan',
      description: 'Detusan api yang perlahan dan hangat',
    },
    cafe: {
      name: 'Kafe',
      description: 'Bualan sayup di kafe kecil',
    },
    train: {
      name: 'Perjalanan kereta api',
      description: 'Rentak sekata kereta api yang bergerak',
    },
    singing_bowl: {
      name: 'Mangkuk bernyanyi',
      description: 'Satu nada meditasi yang panjang dan sekata',
    },
    brown_noise: {
      name: 'Hingar coklat',
      description: 'Deruan yang dalam dan lembut',
    },
    pink_noise: {
      name: 'Hingar merah jambu',
      description: 'Desiran sekata, seperti hujan renyai',
    },
    white_noise: {
      name: 'Hingar putih',
      description: 'Desiran nyaring dan sekata yang menenggelamkan bualan',
    },
    gamma_40hz: {
      name: 'Gamma 40 Hz',
      description: 'Rentak binaural 40 Hz · guna fon kepala',
    },
    beta_14hz: {
      name: 'Beta 14 Hz',
      description: 'Rentak binaural 14 Hz · guna fon kepala',
    },
    alpha_10hz: {
      name: 'Alfa 10 Hz',
      description: 'Rentak binaural 10 Hz yang perlahan · guna fon kepala',
    },
    isochronic_40hz: {
      name: 'Denyut 40 Hz',
      description: 'Nada lembut 400 Hz yang berdenyut 40 kali sesaat · sesuai untuk pembesar suara',
    },
  },
} as const;

/**
 * Supplies the Azerbaijani text for the focus timer, its clock styles and its background sounds.
 * Names in double braces are slots filled at display time and must keep their spelling:
 * goalProgress with duration "1 st" and hours 2 reads "1 st / 2 saat". Sound names and
 * descriptions sit under one key per sound, so a lookup by sound key breaks if that key is
 * renamed. In the sheet, withSize joins a description to a size, and megabytes turns 12 into "12
 * MB". The binaural entries ask for headphones, while the isochronic one says that it also works
 * through a speaker. The as const assertion keeps literal, readonly types without freezing the
 * object at runtime.
 */
export const focus = {
  paused: 'Fasilədə',
  goalProgress: '{{duration}} / {{hours}} saat',
  goalRestDay: '{{duration}} · istirahət günü',
  showQuotes: 'Sitatları göstər',
  quotes: 'Sitatlar',
  pauseSession: 'Sessiyaya fasilə ver',
  resumeSession: 'Sessiyanı davam etdir',
  clockStyle: 'Saat üslubu',
  quoted: '"{{quote}}"',
  clockStyles: {
    flip: 'Flip',
    odometer: 'Odometr',
    minimal: 'Minimal',
    editorial: 'Jurnal',
    outline: 'Kontur',
    bauhaus: 'Bauhaus',
    aurora: 'Aurora',
    levels: 'Səviyyələr',
    analog: 'Analoq',
    dial: 'Siferblat',
    orbit: 'Orbit',
    bloom: 'Çiçək',
    binary: 'İkilik',
    matrix: 'Matris',
    retro: 'Retro',
    terminal: 'Terminal',
    nixie: 'Nixie',
    neon: 'Neon',
  },
  editorialUnits: {
    hours: 'SAAT',
    minutes: 'DƏQİQƏ',
    seconds: 'SANİYƏ',
  },
  soundButton: {
    focusSound: 'Fokus səsi',
    downloading: 'Endirilir…',
    downloadingA11y: 'Fokus səsi endirilir. Səs siyahısını açır',
    chooseA11y: 'Sessiya zamanı səslənəcək fokus səsini seç',
    playA11y: '{{sound}} səsini başlat',
    pauseA11y: '{{sound}} səsinə fasilə ver',
    changeA11y: 'Fokus səsini dəyiş',
  },
  sheet: {
    title: 'Fokus səsləri',
    subtitle: 'Sessiya boyu eşidilən sakit səs',
    downloading: 'Endirilir… {{percent}}%',
    downloadFailed: 'Endirmək olmadı. Bağlantını yoxla və yenidən cəhd etmək üçün toxun.',
    withSize: '{{description}} · {{size}}',
    megabytes: '{{value}} MB',
    stop: 'Səsi dayandır',
    stopSubtitle: 'Səsi kəs və seçimi sıfırla',
  },
  soundGroups: {
    rainWater: 'Yağış və su',
    forest: 'Meşə',
    indoors: 'Qapalı məkan',
    meditative: 'Meditativ',
    noise: 'Küy və tezliklər',
  },
  sounds: {
    rain: {
      name: 'Yağış',
      description: 'Parkda narın yağış',
    },
    stream: {
      name: 'Axar su',
      description: 'Daşların üstü ilə axan çay',
    },
    ocean: {
      name: 'Okean dalğaları',
      description: 'Sakit sahildə asta dalğalar',
    },
    rain_window: {
      name: 'Pəncərədə yağış',
      description: 'Lap yaxında şüşəni döyən aramsız yağış',
    },
    thunderstorm: {
      name: 'Uzaqda göy gurultusu',
      description: 'Leysan yağış, uzaqdan gələn gurultu',
    },
    forest: {
      name: 'Meşə quşları',
      description: 'Ağaclar arasında quş nəğməsi',
    },
    forest_rain: {
      name: 'Meşə yağışı',
      description: 'Gecə yarpaqlara yağan yağış',
    },
    forest_creek: {
      name: 'Meşə çayı',
      description: 'Meşədə kiçik çay, tək-tük quş səsi',
    },
    rainforest: {
      name: 'Tropik meşə',
      description: 'Havayda dumanlı dağ meşəsi',
    },
    night_forest: {
      name: 'Gecə meşəsi',
      description: 'Qaranlıqda ağaclar altında cırcıramalar',
    },
    wind: {
      name: 'Ağaclarda külək',
      description: 'Həzin mehdə xışıldayan yarpaqlar',
    },
    library: {
      name: 'Sakit kitabxana',
      description: 'Səhifələr, qələmlər və sükut',
    },
    fireplace: {
      name: 'Buxarı',
      description: 'Odunların asta, isti çırtıltısı',
    },
    cafe: {
      name: 'Kafe',
      description: 'Kiçik kafenin həzin uğultusu',
    },
    train: {
      name: 'Qatar səfəri',
      description: 'Gedən qatarın müntəzəm ritmi',
    },
    singing_bowl: {
      name: 'Tibet kasası',
      description: 'Uzun, sabit meditativ səs',
    },
    brown_noise: {
      name: 'Qəhvəyi küy',
      description: 'Dərin, yumşaq uğultu',
    },
    pink_noise: {
      name: 'Çəhrayı küy',
      description: 'Narın yağış kimi bərabər, sabit xışıltı',
    },
    white_noise: {
      name: 'Ağ küy',
      description: 'Danışıq səsini batıran zil, bərabər xışıltı',
    },
    gamma_40hz: {
      name: '40 Hz qamma',
      description: '40 Hz binaural ritm · qulaqlıq tax',
    },
    beta_14hz: {
      name: '14 Hz beta',
      description: '14 Hz binaural ritm · qulaqlıq tax',
    },
    alpha_10hz: {
      name: '10 Hz alfa',
      description: 'Asta 10 Hz binaural ritm · qulaqlıq tax',
    },
    isochronic_40hz: {
      name: '40 Hz impuls',
      description: 'Saniyədə 40 dəfə döyünən yumşaq 400 Hz ton · dinamiklə də işləyir',
    },
  },
} as const;

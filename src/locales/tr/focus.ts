/**
 * Supplies the Turkish text for the focus timer and its sound picker, under the same keys as the
 * Telugu focus strings, so a key renamed in one must be renamed in the other. Turkish writes the
 * percent sign first, so percent = 45 gives '%45'. The play and pause labels put the verb before a
 * colon, as in 'Çal: Yağmur', which spares the inserted name a case ending that would vary with
 * its vowels. Editorial units are stored in capitals with the dotted İ, which uppercasing without
 * Turkish rules would lose. The binaural entries ask for headphones, while the 40 Hz pulse says it
 * also works on speakers.
 */
export const focus = {
  paused: 'Duraklatıldı',
  goalProgress: '{{duration}} / {{hours}} sa',
  goalRestDay: '{{duration}} · dinlenme günü',
  showQuotes: 'Alıntıları göster',
  quotes: 'Alıntılar',
  pauseSession: 'Oturumu duraklat',
  resumeSession: 'Oturumu sürdür',
  clockStyle: 'Saat stili',
  quoted: '"{{quote}}"',
  clockStyles: {
    flip: 'Flip',
    odometer: 'Sayaç',
    minimal: 'Minimal',
    editorial: 'Editoryal',
    outline: 'Çizgi',
    bauhaus: 'Bauhaus',
    aurora: 'Aurora',
    levels: 'Seviyeler',
    analog: 'Analog',
    dial: 'Kadran',
    orbit: 'Yörünge',
    bloom: 'Çiçek',
    binary: 'İkili',
    matrix: 'Matrix',
    retro: 'Retro',
    terminal: 'Terminal',
    nixie: 'Nixie',
    neon: 'Neon',
  },
  editorialUnits: {
    hours: 'SAAT',
    minutes: 'DAKİKA',
    seconds: 'SANİYE',
  },
  soundButton: {
    focusSound: 'Odak sesi',
    downloading: 'İndiriliyor…',
    downloadingA11y: 'Odak sesi indiriliyor. Ses listesini açar',
    chooseA11y: 'Oturumun boyunca çalacak bir odak sesi seç',
    playA11y: 'Çal: {{sound}}',
    pauseA11y: 'Duraklat: {{sound}}',
    changeA11y: 'Odak sesini değiştir',
  },
  sheet: {
    title: 'Odak sesleri',
    subtitle: 'Oturumun boyunca çalan sakin sesler',
    downloading: 'İndiriliyor… %{{percent}}',
    downloadFailed: 'İndirilemedi. Bağlantını kontrol et ve tekrar denemek için dokun.',
    withSize: '{{description}} · {{size}}',
    megabytes: '{{value}} MB',
    stop: 'Sesi durdur',
    stopSubtitle: 'Sesi kapat ve seçimini kaldır',
  },
  soundGroups: {
    rainWater: 'Yağmur ve su',
    forest: 'Orman',
    indoors: 'İç mekân',
    meditative: 'Meditatif',
    noise: 'Gürültü ve frekanslar',
  },
  sounds: {
    rain: {
      name: 'Yağmur',
      description: 'Parkta usul usul yağan yağmur',
    },
    stream: {
      name: 'Akan dere',
      description: 'Taşların üzerinden şırıldayan su',
    },
    ocean: {
      name: 'Okyanus dalgaları',
      description: 'Sakin bir kıyıya ağır ağır vuran dalgalar',
    },
    rain_window: {
      name: 'Camda yağmur',
      description: 'Yanı başındaki cama durmadan vuran yağmur',
    },
    thunderstorm: {
      name: 'Uzakta gök gürültüsü',
      description: 'Sağanak yağmur, uzaklarda gürleyen gök',
    },
    forest: {
      name: 'Orman kuşları',
      description: 'Ağaçların arasında kuş cıvıltıları',
    },
    forest_rain: {
      name: 'Ormanda yağmur',
      description: 'Gece yapraklara düşen yağmur',
    },
    forest_creek: {
      name: 'Orman deresi',
      description: 'Ormanda küçük bir dere, birkaç kuş',
    },
    rainforest: {
      name: 'Yağmur ormanı',
      description: "Hawaii'de sisli bir bulut ormanı",
    },
    night_forest: {
      name: 'Ormanda gece',
      description: 'Karanlıkta ağaçların altında cırcır böcekleri',
    },
    wind: {
      name: 'Ağaçlarda rüzgâr',
      description: 'Hafif esintide hışırdayan yapraklar',
    },
    library: {
      name: 'Sessiz kütüphane',
      description: 'Sayfalar, kalemler ve sessizlik',
    },
    fireplace: {
      name: 'Şömine',
      description: 'Ağır ağır yanan ateşin sıcak çıtırtısı',
    },
    cafe: {
      name: 'Kafe',
      description: 'Küçük bir kafenin hafif uğultusu',
    },
    train: {
      name: 'Tren yolculuğu',
      description: 'Yol alan bir trenin düzenli ritmi',
    },
    singing_bowl: {
      name: 'Tibet çanağı',
      description: 'Uzun, kesintisiz, meditatif tek bir ton',
    },
    brown_noise: {
      name: 'Kahverengi gürültü',
      description: 'Derin, yumuşak bir uğultu',
    },
    pink_noise: {
      name: 'Pembe gürültü',
      description: 'Hafif yağmuru andıran dengeli, sürekli bir hışırtı',
    },
    white_noise: {
      name: 'Beyaz gürültü',
      description: 'Konuşmaları bastıran tiz, dengeli bir hışırtı',
    },
    gamma_40hz: {
      name: '40 Hz gama',
      description: '40 Hz binaural ritim · kulaklık kullan',
    },
    beta_14hz: {
      name: '14 Hz beta',
      description: '14 Hz binaural ritim · kulaklık kullan',
    },
    alpha_10hz: {
      name: '10 Hz alfa',
      description: 'Yavaş 10 Hz binaural ritim · kulaklık kullan',
    },
    isochronic_40hz: {
      name: '40 Hz nabız',
      description: 'Saniyede 40 kez atan yumuşak bir 400 Hz tonu · hoparlörle de çalışır',
    },
  },
} as const;

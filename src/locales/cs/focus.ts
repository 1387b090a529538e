/**
 * Czech text for the focus session: clock styles, the sound button and sheet, and the sound
 * catalogue. Placeholders in double braces are filled by name, so a renamed one no longer matches
 * the value its caller passes. Units written into a template must not be passed again:
 * `goalProgress` with duration "45 min" and hours 2 gives "45 min / 2 h", so the duration brings
 * its own unit while hours is a bare number. Keys under `clockStyles`, `soundGroups` and `sounds`
 * are language-neutral identifiers; translate only their values. Keys ending in `A11y` hold fuller
 * wording than the visible labels, for screen readers.
 */
export const focus = {
  paused: 'Pozastaveno',
  goalProgress: '{{duration}} / {{hours}} h',
  goalRestDay: '{{duration}} · den volna',
  showQuotes: 'Zobrazovat citáty',
  quotes: 'Citáty',
  pauseSession: 'Pozastavit relaci',
  resumeSession: 'Pokračovat v relaci',
  clockStyle: 'Styl hodin',
  quoted: '„{{quote}}“',
  clockStyles: {
    flip: 'Překlápěcí',
    odometer: 'Počítadlo',
    minimal: 'Minimalistický',
    editorial: 'Magazín',
    outline: 'Obrys',
    bauhaus: 'Bauhaus',
    aurora: 'Aurora',
    levels: 'Úrovně',
    analog: 'Analogový',
    dial: 'Ciferník',
    orbit: 'Orbita',
    bloom: 'Květ',
    binary: 'Binární',
    matrix: 'Matrix',
    retro: 'Retro',
    terminal: 'Terminál',
    nixie: 'Nixie',
    neon: 'Neon',
  },
  editorialUnits: {
    hours: 'HODINY',
    minutes: 'MINUTY',
    seconds: 'SEKUNDY',
  },
  soundButton: {
    focusSound: 'Zvuk soustředění',
    downloading: 'Stahování…',
    downloadingA11y: 'Zvuk soustředění se stahuje. Otevře seznam zvuků',
    chooseA11y: 'Vyber zvuk soustředění, který bude hrát během relace',
    playA11y: 'Přehrát: {{sound}}',
    pauseA11y: 'Pozastavit: {{sound}}',
    changeA11y: 'Změnit zvuk soustředění',
  },
  sheet: {
    title: 'Zvuky soustředění',
    subtitle: 'Klidný zvuk, který hraje během relace',
    downloading: 'Stahování… {{percent}} %',
    downloadFailed: 'Stažení se nepovedlo. Zkontroluj připojení a klepnutím to zkus znovu.',
    withSize: '{{description}} · {{size}}',
    megabytes: '{{value}} MB',
    stop: 'Vypnout zvuk',
    stopSubtitle: 'Ztiší zvuk a zruší výběr',
  },
  soundGroups: {
    rainWater: 'Déšť a voda',
    forest: 'Les',
    indoors: 'Uvnitř',
    meditative: 'Meditace',
    noise: 'Šum a frekvence',
  },
  sounds: {
    rain: {
      name: 'Déšť',
      description: 'Jemný déšť v parku',
    },
    stream: {
      name: 'Zurčící potok',
      description: 'Potůček přes kameny',
    },
    ocean: {
      name: 'Mořské vlny',
      description: 'Pomalé vlny na klidném břehu',
    },
    rain_window: {
      name: 'Déšť na okně',
      description: 'Vytrvalý déšť bubnuje zblízka na sklo',
    },
    thunderstorm: {
      name: 'Vzdálená bouřka',
      description: 'Liják a hřmění v dálce',
    },
    forest: {
      name: 'Lesní ptáci',
      description: 'Ptačí zpěv mezi stromy',
    },
    forest_rain: {
      name: 'Déšť v lese',
      description: 'Noční déšť na listí',
    },
    forest_creek: {
      name: 'Lesní potůček',
      description: 'Malý potok v lese a pár ptáků',
    },
    rainforest: {
      name: 'Deštný prales',
      description: 'Mlžný horský les na Havaji',
    },
    night_forest: {
      name: 'Noční les',
      description: 'Cvrčci pod stromy po setmění',
    },
    wind: {
      name: 'Vítr v korunách',
      description: 'Listí v mírném vánku',
    },
    library: {
      name: 'Tichá knihovna',
      description: 'Stránky, pera a ticho',
    },
    fireplace: {
      name: 'Krb',
      description: 'Pomalé, hřejivé praskání',
    },
    cafe: {
      name: 'Kavárna',
      description: 'Tlumený šum malé kavárny',
    },
    train: {
      name: 'Cesta vlakem',
      description: 'Pravidelný rytmus jedoucího vlaku',
    },
    singing_bowl: {
      name: 'Tibetská mísa',
      description: 'Jeden dlouhý, stálý meditační tón',
    },
    brown_noise: {
      name: 'Hnědý šum',
      description: 'Hluboké, měkké hučení',
    },
    pink_noise: {
      name: 'Růžový šum',
      description: 'Rovnoměrné šumění jako drobný déšť',
    },
    white_noise: {
      name: 'Bílý šum',
      description: 'Jasné, stálé šumění, které překryje hovor',
    },
    gamma_40hz: {
      name: 'Gama 40 Hz',
      description: 'Binaurální rytmus 40 Hz · použij sluchátka',
    },
    beta_14hz: {
      name: 'Beta 14 Hz',
      description: 'Binaurální rytmus 14 Hz · použij sluchátka',
    },
    alpha_10hz: {
      name: 'Alfa 10 Hz',
      description: 'Pomalý binaurální rytmus 10 Hz · použij sluchátka',
    },
    isochronic_40hz: {
      name: 'Pulz 40 Hz',
      description: 'Jemný tón 400 Hz pulzující 40× za sekundu · funguje i z reproduktoru',
    },
  },
} as const;

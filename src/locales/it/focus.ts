/**
 * Supplies the Italian text for a focus session: the clock style names, the background sound
 * controls and the sound catalogue. Double-brace names are slots filled at lookup, so they must
 * keep their exact spelling while the words around them may move; duration "25 min" and hours 2
 * turn goalProgress into "25 min / 2 h". Each entry under sounds pairs a name with a description,
 * and withSize has a slot for such a description followed by a size. The binaural entries ask for
 * headphones, whereas the isochronic one says it works on a speaker, so these hints are not
 * interchangeable. Strings containing an apostrophe use double quotes to avoid escaping.
 */
export const focus = {
  paused: 'In pausa',
  goalProgress: '{{duration}} / {{hours}} h',
  goalRestDay: '{{duration}} · giorno di riposo',
  showQuotes: 'Mostra citazioni',
  quotes: 'Citazioni',
  pauseSession: 'Metti in pausa la sessione',
  resumeSession: 'Riprendi la sessione',
  clockStyle: 'Stile orologio',
  quoted: '«{{quote}}»',
  clockStyles: {
    flip: 'Flip',
    odometer: 'Contachilometri',
    minimal: 'Minimal',
    editorial: 'Editoriale',
    outline: 'Contorno',
    bauhaus: 'Bauhaus',
    aurora: 'Aurora',
    levels: 'Livelli',
    analog: 'Analogico',
    dial: 'Quadrante',
    orbit: 'Orbita',
    bloom: 'Fioritura',
    binary: 'Binario',
    matrix: 'Matrix',
    retro: 'Retrò',
    terminal: 'Terminale',
    nixie: 'Nixie',
    neon: 'Neon',
  },
  editorialUnits: {
    hours: 'ORE',
    minutes: 'MINUTI',
    seconds: 'SECONDI',
  },
  soundButton: {
    focusSound: 'Suono di sottofondo',
    downloading: 'Download…',
    downloadingA11y: "Download del suono di sottofondo in corso. Apre l'elenco dei suoni",
    chooseA11y: 'Scegli un suono di sottofondo da ascoltare durante la sessione',
    playA11y: 'Riproduci {{sound}}',
    pauseA11y: 'Metti in pausa {{sound}}',
    changeA11y: 'Cambia suono di sottofondo',
  },
  sheet: {
    title: 'Suoni di sottofondo',
    subtitle: 'Un suono rilassante che accompagna la tua sessione',
    downloading: 'Download… {{percent}}%',
    downloadFailed: 'Impossibile scaricare. Controlla la connessione e tocca per riprovare.',
    withSize: '{{description}} · {{size}}',
    megabytes: '{{value}} MB',
    stop: 'Ferma il suono',
    stopSubtitle: 'Spegnilo e annulla la scelta',
  },
  soundGroups: {
    rainWater: 'Pioggia e acqua',
    forest: 'Foresta',
    indoors: 'Al chiuso',
    meditative: 'Meditazione',
    noise: 'Rumori e frequenze',
  },
  sounds: {
    rain: {
      name: 'Pioggia',
      description: 'Pioggia leggera in un parco',
    },
    stream: {
      name: 'Ruscello',
      description: 'Acqua che scorre tra i sassi',
    },
    ocean: {
      name: 'Onde del mare',
      description: 'Onde lente su una riva tranquilla',
    },
    rain_window: {
      name: 'Pioggia sul vetro',
      description: 'Pioggia fitta che batte sulla finestra',
    },
    thunderstorm: {
      name: 'Tuoni lontani',
      description: 'Pioggia battente e tuoni in lontananza',
    },
    forest: {
      name: 'Uccelli nel bosco',
      description: 'Cinguettii tra gli alberi',
    },
    forest_rain: {
      name: 'Pioggia nel bosco',
      description: 'Pioggia sulle foglie, di notte',
    },
    forest_creek: {
      name: 'Torrente nel bosco',
      description: 'Un piccolo torrente tra gli alberi e qualche uccellino',
    },
    rainforest: {
      name: 'Foresta pluviale',
      description: 'Una foresta avvolta nella nebbia, alle Hawaii',
    },
    night_forest: {
      name: 'Bosco di notte',
      description: 'Grilli sotto gli alberi, al buio',
    },
    wind: {
      name: 'Vento tra gli alberi',
      description: 'Foglie mosse da una brezza leggera',
    },
    library: {
      name: 'Biblioteca silenziosa',
      description: 'Pagine, penne e silenzio',
    },
    fireplace: {
      name: 'Camino',
      description: 'Un crepitio lento e caldo',
    },
    cafe: {
      name: 'Caffè',
      description: 'Il brusio sommesso di un piccolo bar',
    },
    train: {
      name: 'Viaggio in treno',
      description: 'Il ritmo regolare di un treno in corsa',
    },
    singing_bowl: {
      name: 'Campana tibetana',
      description: "Un'unica nota meditativa, lunga e costante",
    },
    brown_noise: {
      name: 'Rumore marrone',
      description: 'Un rombo profondo e morbido',
    },
    pink_noise: {
      name: 'Rumore rosa',
      description: 'Un fruscio uniforme, come una pioggia fine',
    },
    white_noise: {
      name: 'Rumore bianco',
      description: 'Un fruscio chiaro e uniforme che copre le voci',
    },
    gamma_40hz: {
      name: 'Gamma 40 Hz',
      description: 'Un battito binaurale a 40 Hz · usa le cuffie',
    },
    beta_14hz: {
      name: 'Beta 14 Hz',
      description: 'Un battito binaurale a 14 Hz · usa le cuffie',
    },
    alpha_10hz: {
      name: 'Alfa 10 Hz',
      description: 'Un lento battito binaurale a 10 Hz · usa le cuffie',
    },
    isochronic_40hz: {
      name: 'Impulso 40 Hz',
      description: "Un tono delicato a 400 Hz che pulsa 40 volte al secondo · funziona con l'altoparlante",
    },
  },
} as const;

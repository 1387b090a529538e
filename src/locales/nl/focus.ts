/**
 * Supplies the Dutch wording for a running focus session: pause and resume, clock faces, quotes,
 * and the picker for background sounds. Names in double braces are slots filled at run time, so
 * they must survive rewording unchanged. Some templates add their own unit or marks: goalProgress
 * with duration "1u 40m" and hours 2 reads "1u 40m / 2u", so hours goes in bare, and quoted
 * already supplies the quotation marks. Sheet.withSize joins a sound's description to a size text.
 * The binaural descriptions ask for headphones because each ear needs its own tone, while the
 * pulsed tone also works through speakers. "as const" keeps every key and text as a readonly
 * literal type.
 */
export const focus = {
  paused: 'Gepauzeerd',
  goalProgress: '{{duration}} / {{hours}}u',
  goalRestDay: '{{duration}} · rustdag',
  showQuotes: 'Quotes tonen',
  quotes: 'Quotes',
  pauseSession: 'Sessie pauzeren',
  resumeSession: 'Sessie hervatten',
  clockStyle: 'Klokstijl',
  quoted: '‘{{quote}}’',
  clockStyles: {
    flip: 'Flip',
    odometer: 'Teller',
    minimal: 'Minimaal',
    editorial: 'Editorial',
    outline: 'Omlijnd',
    bauhaus: 'Bauhaus',
    aurora: 'Aurora',
    levels: 'Niveaus',
    analog: 'Analoog',
    dial: 'Wijzerplaat',
    orbit: 'Baan',
    bloom: 'Bloei',
    binary: 'Binair',
    matrix: 'Matrix',
    retro: 'Retro',
    terminal: 'Terminal',
    nixie: 'Nixie',
    neon: 'Neon',
  },
  editorialUnits: {
    hours: 'UREN',
    minutes: 'MINUTEN',
    seconds: 'SECONDEN',
  },
  soundButton: {
    focusSound: 'Focusgeluid',
    downloading: 'Downloaden…',
    downloadingA11y: 'Focusgeluid wordt gedownload. Opent de lijst met geluiden',
    chooseA11y: 'Kies een focusgeluid voor tijdens je sessie',
    playA11y: '{{sound}} afspelen',
    pauseA11y: '{{sound}} pauzeren',
    changeA11y: 'Focusgeluid wijzigen',
  },
  sheet: {
    title: 'Focusgeluiden',
    subtitle: 'Rustig geluid dat speelt zolang je sessie loopt',
    downloading: 'Downloaden… {{percent}}%',
    downloadFailed: 'Downloaden mislukt. Controleer je verbinding en tik om het opnieuw te proberen.',
    withSize: '{{description}} · {{size}}',
    megabytes: '{{value}} MB',
    stop: 'Geluid stoppen',
    stopSubtitle: 'Zet het uit en wis je keuze',
  },
  soundGroups: {
    rainWater: 'Regen & water',
    forest: 'Bos',
    indoors: 'Binnen',
    meditative: 'Meditatief',
    noise: 'Ruis & frequenties',
  },
  sounds: {
    rain: {
      name: 'Regen',
      description: 'Zachte regen in een park',
    },
    stream: {
      name: 'Stromende beek',
      description: 'Water dat over stenen kabbelt',
    },
    ocean: {
      name: 'Golven',
      description: 'Trage golven op een rustig strand',
    },
    rain_window: {
      name: 'Regen op het raam',
      description: 'Gestaag getik op het glas, vlakbij',
    },
    thunderstorm: {
      name: 'Verre donder',
      description: 'Zware regen, onweer in de verte',
    },
    forest: {
      name: 'Bosvogels',
      description: 'Vogelzang tussen de bomen',
    },
    forest_rain: {
      name: 'Regen in het bos',
      description: 'Nachtelijke regen op de bladeren',
    },
    forest_creek: {
      name: 'Bosbeekje',
      description: 'Een beekje in het bos, een paar vogels',
    },
    rainforest: {
      name: 'Regenwoud',
      description: 'Een mistig nevelwoud op Hawaï',
    },
    night_forest: {
      name: 'Bos bij nacht',
      description: 'Krekels onder de bomen in het donker',
    },
    wind: {
      name: 'Wind in de bomen',
      description: 'Bladeren in een zacht briesje',
    },
    library: {
      name: 'Stille bibliotheek',
      description: 'Bladzijden, pennen en stilte',
    },
    fireplace: {
      name: 'Openhaard',
      description: 'Traag, warm geknetter',
    },
    cafe: {
      name: 'Café',
      description: 'Zacht geroezemoes in een klein café',
    },
    train: {
      name: 'Treinreis',
      description: 'De vaste cadans van een rijdende trein',
    },
    singing_bowl: {
      name: 'Klankschaal',
      description: 'Eén lange, gelijkmatige meditatieve toon',
    },
    brown_noise: {
      name: 'Bruine ruis',
      description: 'Een diep, zacht gerommel',
    },
    pink_noise: {
      name: 'Roze ruis',
      description: 'Gelijkmatig geruis, als lichte regen',
    },
    white_noise: {
      name: 'Witte ruis',
      description: 'Helder, gelijkmatig geruis dat gepraat overstemt',
    },
    gamma_40hz: {
      name: '40 Hz gamma',
      description: 'Een binaurale beat van 40 Hz · gebruik een koptelefoon',
    },
    beta_14hz: {
      name: '14 Hz bèta',
      description: 'Een binaurale beat van 14 Hz · gebruik een koptelefoon',
    },
    alpha_10hz: {
      name: '10 Hz alfa',
      description: 'Een trage binaurale beat van 10 Hz · gebruik een koptelefoon',
    },
    isochronic_40hz: {
      name: '40 Hz puls',
      description: 'Een zachte toon van 400 Hz die 40 keer per seconde pulseert · werkt via speakers',
    },
  },
} as const;

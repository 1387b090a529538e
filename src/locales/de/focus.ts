/**
 * Holds the German text for a focus timer: session controls, names of clock styles, and a list of
 * background sounds with its download states. Double-brace slots are filled by the caller, in the
 * style of i18next, so a slot name has to match the argument passed. Units are split between
 * template and value: with duration "1 h 40 min" and hours 3, goalProgress reads "1 h 40 min / 3
 * h", so duration brings its own unit while hours must be a bare number. Likewise, megabytes adds
 * "MB" to a plain value, and withSize joins a description to an already formatted size.
 */
export const focus = {
  paused: 'Pausiert',
  goalProgress: '{{duration}} / {{hours}} h',
  goalRestDay: '{{duration}} · Ruhetag',
  showQuotes: 'Zitate anzeigen',
  quotes: 'Zitate',
  pauseSession: 'Session pausieren',
  resumeSession: 'Session fortsetzen',
  clockStyle: 'Uhr-Stil',
  quoted: '„{{quote}}“',
  clockStyles: {
    flip: 'Flip',
    odometer: 'Zählwerk',
    minimal: 'Minimal',
    editorial: 'Editorial',
    outline: 'Outline',
    bauhaus: 'Bauhaus',
    aurora: 'Aurora',
    levels: 'Levels',
    analog: 'Analog',
    dial: 'Skala',
    orbit: 'Orbit',
    bloom: 'Bloom',
    binary: 'Binär',
    matrix: 'Matrix',
    retro: 'Retro',
    terminal: 'Terminal',
    nixie: 'Nixie',
    neon: 'Neon',
  },
  editorialUnits: {
    hours: 'STUNDEN',
    minutes: 'MINUTEN',
    seconds: 'SEKUNDEN',
  },
  soundButton: {
    focusSound: 'Fokus-Sound',
    downloading: 'Lädt…',
    downloadingA11y: 'Fokus-Sound wird geladen. Öffnet die Sound-Liste',
    chooseA11y: 'Fokus-Sound für deine Session auswählen',
    playA11y: '{{sound}} abspielen',
    pauseA11y: '{{sound}} pausieren',
    changeA11y: 'Fokus-Sound ändern',
  },
  sheet: {
    title: 'Fokus-Sounds',
    subtitle: 'Ruhige Klänge, solange deine Session läuft',
    downloading: 'Lädt… {{percent}} %',
    downloadFailed: 'Download fehlgeschlagen. Prüf deine Verbindung und tippe, um es noch mal zu versuchen.',
    withSize: '{{description}} · {{size}}',
    megabytes: '{{value}} MB',
    stop: 'Sound stoppen',
    stopSubtitle: 'Schaltet ihn aus und hebt deine Auswahl auf',
  },
  soundGroups: {
    rainWater: 'Regen & Wasser',
    forest: 'Wald',
    indoors: 'Drinnen',
    meditative: 'Meditativ',
    noise: 'Rauschen & Frequenzen',
  },
  sounds: {
    rain: {
      name: 'Regen',
      description: 'Sanfter Regen im Park',
    },
    stream: {
      name: 'Fließender Bach',
      description: 'Wasser plätschert über Steine',
    },
    ocean: {
      name: 'Meereswellen',
      description: 'Langsame Wellen an ruhiger Küste',
    },
    rain_window: {
      name: 'Regen am Fenster',
      description: 'Gleichmäßiges Prasseln an der Scheibe',
    },
    thunderstorm: {
      name: 'Fernes Gewitter',
      description: 'Starker Regen, Donner in der Ferne',
    },
    forest: {
      name: 'Waldvögel',
      description: 'Gezwitscher zwischen den Bäumen',
    },
    forest_rain: {
      name: 'Waldregen',
      description: 'Nächtlicher Regen auf Blättern',
    },
    forest_creek: {
      name: 'Waldbach',
      description: 'Ein kleiner Bach im Wald, ein paar Vögel',
    },
    rainforest: {
      name: 'Regenwald',
      description: 'Ein dunstiger Nebelwald auf Hawaii',
    },
    night_forest: {
      name: 'Wald bei Nacht',
      description: 'Grillen zirpen im Dunkeln unter Bäumen',
    },
    wind: {
      name: 'Wind in Bäumen',
      description: 'Blätter in einer leichten Brise',
    },
    library: {
      name: 'Stille Bibliothek',
      description: 'Seiten, Stifte und Stille',
    },
    fireplace: {
      name: 'Kaminfeuer',
      description: 'Gemächliches, warmes Knistern',
    },
    cafe: {
      name: 'Café',
      description: 'Leises Gemurmel in einem kleinen Café',
    },
    train: {
      name: 'Zugfahrt',
      description: 'Der gleichmäßige Takt eines fahrenden Zugs',
    },
    singing_bowl: {
      name: 'Klangschale',
      description: 'Ein langer, ruhiger, meditativer Ton',
    },
    brown_noise: {
      name: 'Braunes Rauschen',
      description: 'Ein tiefes, weiches Brummen',
    },
    pink_noise: {
      name: 'Rosa Rauschen',
      description: 'Gleichmäßig wie leichter Regen',
    },
    white_noise: {
      name: 'Weißes Rauschen',
      description: 'Hell und gleichmäßig, überdeckt Stimmen',
    },
    gamma_40hz: {
      name: '40 Hz Gamma',
      description: 'Binauraler Beat mit 40 Hz · Kopfhörer nutzen',
    },
    beta_14hz: {
      name: '14 Hz Beta',
      description: 'Binauraler Beat mit 14 Hz · Kopfhörer nutzen',
    },
    alpha_10hz: {
      name: '10 Hz Alpha',
      description: 'Langsamer binauraler Beat mit 10 Hz · Kopfhörer nutzen',
    },
    isochronic_40hz: {
      name: '40 Hz Puls',
      description: 'Sanfter 400-Hz-Ton, pulsiert 40-mal pro Sekunde · geht auch über Lautsprecher',
    },
  },
} as const;

/**
 * Holds the Spanish texts around a running focus session: the timer and its quotes, the clock
 * styles, and the sounds with their button and sheet. Names in double braces are filled in at run
 * time and must stay as spelled, because catalogueFaults compares them with the English text.
 * Given the description "Lluvia suave en un parque" and the size "5 MB", withSize reads "Lluvia
 * suave en un parque · 5 MB". A binaural beat needs a different tone in each ear, so those sounds
 * ask for headphones, while isochronic_40hz pulses a single tone and works through a speaker.
 */
export const focus = {
  paused: 'En pausa',
  goalProgress: '{{duration}} / {{hours}} h',
  goalRestDay: '{{duration}} · día de descanso',
  showQuotes: 'Mostrar frases',
  quotes: 'Frases',
  pauseSession: 'Pausar sesión',
  resumeSession: 'Reanudar sesión',
  clockStyle: 'Estilo de reloj',
  quoted: '«{{quote}}»',
  clockStyles: {
    flip: 'Flip',
    odometer: 'Odómetro',
    minimal: 'Minimalista',
    editorial: 'Editorial',
    outline: 'Contorno',
    bauhaus: 'Bauhaus',
    aurora: 'Aurora',
    levels: 'Niveles',
    analog: 'Analógico',
    dial: 'Esfera',
    orbit: 'Órbita',
    bloom: 'Floración',
    binary: 'Binario',
    matrix: 'Matrix',
    retro: 'Retro',
    terminal: 'Terminal',
    nixie: 'Nixie',
    neon: 'Neón',
  },
  editorialUnits: {
    hours: 'HORAS',
    minutes: 'MINUTOS',
    seconds: 'SEGUNDOS',
  },
  soundButton: {
    focusSound: 'Sonido',
    downloading: 'Descargando…',
    downloadingA11y: 'Descargando el sonido de concentración. Abre la lista de sonidos',
    chooseA11y: 'Elegir un sonido de concentración para tu sesión',
    playA11y: 'Reproducir {{sound}}',
    pauseA11y: 'Pausar {{sound}}',
    changeA11y: 'Cambiar el sonido de concentración',
  },
  sheet: {
    title: 'Sonidos de concentración',
    subtitle: 'Un sonido tranquilo que te acompaña durante la sesión',
    downloading: 'Descargando… {{percent}} %',
    downloadFailed: 'No se pudo descargar. Revisa tu conexión y toca para reintentar.',
    withSize: '{{description}} · {{size}}',
    megabytes: '{{value}} MB',
    stop: 'Detener sonido',
    stopSubtitle: 'Silenciarlo y borrar tu elección',
  },
  soundGroups: {
    rainWater: 'Lluvia y agua',
    forest: 'Bosque',
    indoors: 'Interiores',
    meditative: 'Meditación',
    noise: 'Ruido y frecuencias',
  },
  sounds: {
    rain: {
      name: 'Lluvia',
      description: 'Lluvia suave en un parque',
    },
    stream: {
      name: 'Arroyo',
      description: 'Agua que corre entre las piedras',
    },
    ocean: {
      name: 'Olas del mar',
      description: 'Olas lentas en una orilla tranquila',
    },
    rain_window: {
      name: 'Lluvia en la ventana',
      description: 'Lluvia cercana y constante sobre el cristal',
    },
    thunderstorm: {
      name: 'Truenos lejanos',
      description: 'Lluvia intensa con truenos a lo lejos',
    },
    forest: {
      name: 'Pájaros del bosque',
      description: 'El canto de los pájaros entre los árboles',
    },
    forest_rain: {
      name: 'Lluvia en el bosque',
      description: 'Lluvia nocturna sobre las hojas',
    },
    forest_creek: {
      name: 'Riachuelo del bosque',
      description: 'Un riachuelo entre árboles y algunos pájaros',
    },
    rainforest: {
      name: 'Selva tropical',
      description: 'Un bosque nuboso de Hawái entre la bruma',
    },
    night_forest: {
      name: 'Bosque de noche',
      description: 'Grillos bajo los árboles al caer la noche',
    },
    wind: {
      name: 'Viento en los árboles',
      description: 'Hojas mecidas por una brisa suave',
    },
    library: {
      name: 'Biblioteca tranquila',
      description: 'Páginas, bolígrafos y silencio',
    },
    fireplace: {
      name: 'Chimenea',
      description: 'Un crepitar lento y cálido',
    },
    cafe: {
      name: 'Cafetería',
      description: 'El murmullo de una pequeña cafetería',
    },
    train: {
      name: 'Viaje en tren',
      description: 'El ritmo constante de un tren en marcha',
    },
    singing_bowl: {
      name: 'Cuenco tibetano',
      description: 'Un tono largo y sostenido para meditar',
    },
    brown_noise: {
      name: 'Ruido marrón',
      description: 'Un rumor grave y suave',
    },
    pink_noise: {
      name: 'Ruido rosa',
      description: 'Un siseo uniforme y constante, como de llovizna',
    },
    white_noise: {
      name: 'Ruido blanco',
      description: 'Un siseo agudo y uniforme que tapa las voces',
    },
    gamma_40hz: {
      name: 'Gamma 40 Hz',
      description: 'Un pulso binaural de 40 Hz · usa auriculares',
    },
    beta_14hz: {
      name: 'Beta 14 Hz',
      description: 'Un pulso binaural de 14 Hz · usa auriculares',
    },
    alpha_10hz: {
      name: 'Alfa 10 Hz',
      description: 'Un pulso binaural lento de 10 Hz · usa auriculares',
    },
    isochronic_40hz: {
      name: 'Pulso 40 Hz',
      description: 'Un tono suave de 400 Hz, 40 pulsos por segundo · funciona con altavoz',
    },
  },
} as const;

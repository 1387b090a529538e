/**
 * Holds the Brazilian Portuguese text for the focus timer, its clock styles and the picker of
 * focus sounds. Names in double braces are slots to be filled, and units belong to the text:
 * percent 40 gives "Baixando… 40%" and value 12 gives "12 MB", so the caller passes bare numbers.
 * The quoted entry already adds curly quotes around its slot. In withSize a sound's description is
 * joined to a size, which megabytes can format first. Binaural entries ask for headphones because
 * each ear needs its own tone, while the isochronic one pulses a single tone and so works on a
 * speaker.
 */
export const focus = {
  paused: 'Pausado',
  goalProgress: '{{duration}} / {{hours}}h',
  goalRestDay: '{{duration}} · dia de descanso',
  showQuotes: 'Mostrar frases',
  quotes: 'Frases',
  pauseSession: 'Pausar sessão',
  resumeSession: 'Retomar sessão',
  clockStyle: 'Estilo do relógio',
  quoted: '“{{quote}}”',
  clockStyles: {
    flip: 'Flip',
    odometer: 'Odômetro',
    minimal: 'Minimalista',
    editorial: 'Editorial',
    outline: 'Contorno',
    bauhaus: 'Bauhaus',
    aurora: 'Aurora',
    levels: 'Níveis',
    analog: 'Analógico',
    dial: 'Mostrador',
    orbit: 'Órbita',
    bloom: 'Florescer',
    binary: 'Binário',
    matrix: 'Matrix',
    retro: 'Retrô',
    terminal: 'Terminal',
    nixie: 'Nixie',
    neon: 'Neon',
  },
  editorialUnits: {
    hours: 'HORAS',
    minutes: 'MINUTOS',
    seconds: 'SEGUNDOS',
  },
  soundButton: {
    focusSound: 'Som de foco',
    downloading: 'Baixando…',
    downloadingA11y: 'Baixando o som de foco. Abre a lista de sons',
    chooseA11y: 'Escolher um som de foco para tocar durante a sessão',
    playA11y: 'Tocar {{sound}}',
    pauseA11y: 'Pausar {{sound}}',
    changeA11y: 'Mudar o som de foco',
  },
  sheet: {
    title: 'Sons de foco',
    subtitle: 'Um som tranquilo que toca durante a sua sessão',
    downloading: 'Baixando… {{percent}}%',
    downloadFailed: 'Não foi possível baixar. Verifique sua conexão e toque para tentar de novo.',
    withSize: '{{description}} · {{size}}',
    megabytes: '{{value}} MB',
    stop: 'Parar som',
    stopSubtitle: 'Silencia e limpa a sua escolha',
  },
  soundGroups: {
    rainWater: 'Chuva e água',
    forest: 'Floresta',
    indoors: 'Ambientes internos',
    meditative: 'Meditativo',
    noise: 'Ruídos e frequências',
  },
  sounds: {
    rain: {
      name: 'Chuva',
      description: 'Chuva suave em um parque',
    },
    stream: {
      name: 'Riacho',
      description: 'Água correndo sobre as pedras',
    },
    ocean: {
      name: 'Ondas do mar',
      description: 'Ondas lentas em uma praia calma',
    },
    rain_window: {
      name: 'Chuva na janela',
      description: 'Chuva constante no vidro, bem de perto',
    },
    thunderstorm: {
      name: 'Trovões ao longe',
      description: 'Chuva forte com trovões distantes',
    },
    forest: {
      name: 'Pássaros na floresta',
      description: 'O canto dos pássaros entre as árvores',
    },
    forest_rain: {
      name: 'Chuva na floresta',
      description: 'Chuva nas folhas à noite',
    },
    forest_creek: {
      name: 'Córrego na floresta',
      description: 'Um pequeno córrego na mata e alguns pássaros',
    },
    rainforest: {
      name: 'Floresta tropical',
      description: 'Uma floresta coberta de névoa no Havaí',
    },
    night_forest: {
      name: 'Floresta à noite',
      description: 'Grilos sob as árvores depois que escurece',
    },
    wind: {
      name: 'Vento nas árvores',
      description: 'Folhas ao sabor de uma brisa leve',
    },
    library: {
      name: 'Biblioteca silenciosa',
      description: 'Páginas, canetas e silêncio',
    },
    fireplace: {
      name: 'Lareira',
      description: 'Estalos lentos e aconchegantes',
    },
    cafe: {
      name: 'Café',
      description: 'O murmúrio baixo de um pequeno café',
    },
    train: {
      name: 'Viagem de trem',
      description: 'O ritmo constante de um trem em movimento',
    },
    singing_bowl: {
      name: 'Tigela tibetana',
      description: 'Um tom meditativo, longo e contínuo',
    },
    brown_noise: {
      name: 'Ruído marrom',
      description: 'Um ronco grave e suave',
    },
    pink_noise: {
      name: 'Ruído rosa',
      description: 'Um chiado uniforme e constante, como chuva fina',
    },
    white_noise: {
      name: 'Ruído branco',
      description: 'Um chiado agudo e uniforme que abafa conversas',
    },
    gamma_40hz: {
      name: 'Gama 40 Hz',
      description: 'Um batimento binaural de 40 Hz · use fones de ouvido',
    },
    beta_14hz: {
      name: 'Beta 14 Hz',
      description: 'Um batimento binaural de 14 Hz · use fones de ouvido',
    },
    alpha_10hz: {
      name: 'Alfa 10 Hz',
      description: 'Um batimento binaural lento de 10 Hz · use fones de ouvido',
    },
    isochronic_40hz: {
      name: 'Pulso 40 Hz',
      description: 'Um tom suave de 400 Hz pulsando 40 vezes por segundo · funciona no alto-falante',
    },
  },
} as const;

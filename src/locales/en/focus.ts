/**
 * Supplies the English text for the focus timer: its goal line, clock style names, and the sound
 * button, sheet and catalogue. Double-brace slots are filled by the caller, and units already in
 * the text must not be passed again: a duration of '1h 20m' with hours 2 gives '1h 20m / 2h', and
 * percent is a bare number because the sign follows it. Sheet strings can nest: value 3 gives '3
 * MB', which as size gives 'Gentle rain in a park · 3 MB'. `quoted` adds the quotation marks
 * itself. Each sound id pairs a name with a description, so a new sound needs both.
 */
export const focus = {
  paused: 'Paused',
  goalProgress: '{{duration}} / {{hours}}h',
  goalRestDay: '{{duration}} · rest day',
  showQuotes: 'Show quotes',
  quotes: 'Quotes',
  pauseSession: 'Pause session',
  resumeSession: 'Resume session',
  clockStyle: 'Clock style',
  quoted: '"{{quote}}"',
  clockStyles: {
    flip: 'Flip',
    odometer: 'Odometer',
    minimal: 'Minimal',
    editorial: 'Editorial',
    outline: 'Outline',
    bauhaus: 'Bauhaus',
    aurora: 'Aurora',
    levels: 'Levels',
    analog: 'Analog',
    dial: 'Dial',
    orbit: 'Orbit',
    bloom: 'Bloom',
    binary: 'Binary',
    matrix: 'Matrix',
    retro: 'Retro',
    terminal: 'Terminal',
    nixie: 'Nixie',
    neon: 'Neon',
  },
  editorialUnits: {
    hours: 'HOURS',
    minutes: 'MINUTES',
    seconds: 'SECONDS',
  },
  soundButton: {
    focusSound: 'Focus sound',
    downloading: 'Downloading…',
    downloadingA11y: 'Downloading focus sound. Opens the sound list',
    chooseA11y: 'Choose a focus sound to play during your session',
    playA11y: 'Play {{sound}}',
    pauseA11y: 'Pause {{sound}}',
    changeA11y: 'Change focus sound',
  },
  sheet: {
    title: 'Focus sounds',
    subtitle: 'Calm sound that plays while your session runs',
    downloading: 'Downloading… {{percent}}%',
    downloadFailed: "Couldn't download. Check your connection and tap to try again.",
    withSize: '{{description}} · {{size}}',
    megabytes: '{{value}} MB',
    stop: 'Stop sound',
    stopSubtitle: 'Silence it and clear your choice',
  },
  soundGroups: {
    rainWater: 'Rain & water',
    forest: 'Forest',
    indoors: 'Indoors',
    meditative: 'Meditative',
    noise: 'Noise & frequencies',
  },
  sounds: {
    rain: {
      name: 'Rain',
      description: 'Gentle rain in a park',
    },
    stream: {
      name: 'Flowing stream',
      description: 'A brook over stones',
    },
    ocean: {
      name: 'Ocean waves',
      description: 'Slow waves on a calm shore',
    },
    rain_window: {
      name: 'Rain on the window',
      description: 'Close, steady rain on glass',
    },
    thunderstorm: {
      name: 'Distant thunder',
      description: 'Heavy rain, thunder far away',
    },
    forest: {
      name: 'Forest birds',
      description: 'Birdsong among the trees',
    },
    forest_rain: {
      name: 'Forest rain',
      description: 'Rain on leaves at night',
    },
    forest_creek: {
      name: 'Forest creek',
      description: 'A small creek in the woods, a few birds',
    },
    rainforest: {
      name: 'Rainforest',
      description: 'A misty cloud forest in Hawaii',
    },
    night_forest: {
      name: 'Night forest',
      description: 'Crickets under the trees after dark',
    },
    wind: {
      name: 'Wind in trees',
      description: 'Leaves in a soft breeze',
    },
    library: {
      name: 'Quiet library',
      description: 'Pages, pens and quiet',
    },
    fireplace: {
      name: 'Fireplace',
      description: 'A slow, warm crackle',
    },
    cafe: {
      name: 'Café',
      description: 'Low murmur of a small café',
    },
    train: {
      name: 'Train journey',
      description: 'The steady rhythm of a moving train',
    },
    singing_bowl: {
      name: 'Singing bowl',
      description: 'One long, steady meditative tone',
    },
    brown_noise: {
      name: 'Brown noise',
      description: 'A deep, soft rumble',
    },
    pink_noise: {
      name: 'Pink noise',
      description: 'An even, steady hiss, like light rain',
    },
    white_noise: {
      name: 'White noise',
      description: 'A bright, even hiss that covers chatter',
    },
    gamma_40hz: {
      name: '40 Hz gamma',
      description: 'A 40 Hz binaural beat · use headphones',
    },
    beta_14hz: {
      name: '14 Hz beta',
      description: 'A 14 Hz binaural beat · use headphones',
    },
    alpha_10hz: {
      name: '10 Hz alpha',
      description: 'A slow 10 Hz binaural beat · use headphones',
    },
    isochronic_40hz: {
      name: '40 Hz pulse',
      description: 'A soft 400 Hz tone pulsing 40 times a second · works on speakers',
    },
  },
} as const;

export const focus = {
  paused: 'En pause',
  goalProgress: '{{duration}} / {{hours}}\u00a0h',
  goalRestDay: '{{duration}} · jour de repos',
  showQuotes: 'Afficher les citations',
  quotes: 'Citations',
  pauseSession: 'Mettre la session en pause',
  resumeSession: 'Reprendre la session',
  clockStyle: "Style d'horloge",
  quoted: '«\u00a0{{quote}}\u00a0»',
  clockStyles: {
    flip: 'Volets',
    odometer: 'Compteur',
    minimal: 'Minimal',
    editorial: 'Éditorial',
    outline: 'Contour',
    bauhaus: 'Bauhaus',
    aurora: 'Aurore',
    levels: 'Niveaux',
    analog: 'Analogique',
    dial: 'Cadran',
    orbit: 'Orbite',
    bloom: 'Éclosion',
    binary: 'Binaire',
    matrix: 'Matrix',
    retro: 'Rétro',
    terminal: 'Terminal',
    nixie: 'Nixie',
    neon: 'Néon',
  },
  editorialUnits: {
    hours: 'HEURES',
    minutes: 'MINUTES',
    seconds: 'SECONDES',
  },
  soundButton: {
    focusSound: "Son d'ambiance",
    downloading: 'Téléchargement…',
    downloadingA11y: "Téléchargement du son d'ambiance. Ouvre la liste des sons",
    chooseA11y: "Choisis un son d'ambiance à écouter pendant ta session",
    playA11y: 'Lire {{sound}}',
    pauseA11y: 'Mettre {{sound}} en pause',
    changeA11y: "Changer de son d'ambiance",
  },
  sheet: {
    title: "Sons d'ambiance",
    subtitle: 'Un son apaisant qui joue pendant ta session',
    downloading: 'Téléchargement… {{percent}}\u00a0%',
    downloadFailed: 'Téléchargement impossible. Vérifie ta connexion et touche pour réessayer.',
    withSize: '{{description}} · {{size}}',
    megabytes: '{{value}}\u00a0Mo',
    stop: 'Arrêter le son',
    stopSubtitle: 'Coupe le son et efface ton choix',
  },
  soundGroups: {
    rainWater: 'Pluie et eau',
    forest: 'Forêt',
    indoors: 'Intérieur',
    meditative: 'Méditation',
    noise: 'Bruits et fréquences',
  },
  sounds: {
    rain: {
      name: 'Pluie',
      description: 'Une pluie douce dans un parc',
    },
    stream: {
      name: 'Ruisseau',
      description: "Un filet d'eau sur les cailloux",
    },
    ocean: {
      name: 'Vagues',
      description: 'Des vagues lentes sur un rivage paisible',
    },
    rain_window: {
      name: 'Pluie sur la vitre',
      description: 'Une pluie régulière, tout contre le carreau',
    },
    thunderstorm: {
      name: 'Tonnerre lointain',
      description: "Une forte pluie, l'orage au loin",
    },
    forest: {
      name: 'Oiseaux de la forêt',
      description: "Des chants d'oiseaux dans les arbres",
    },
    forest_rain: {
      name: 'Pluie en forêt',
      description: 'La pluie sur les feuilles, la nuit',
    },
    forest_creek: {
      name: 'Ruisseau en forêt',
      description: 'Un petit ruisseau dans les bois, quelques oiseaux',
    },
    rainforest: {
      name: 'Forêt tropicale',
      description: "Une forêt d'altitude dans la brume, à Hawaï",
    },
    night_forest: {
      name: 'Forêt la nuit',
      description: 'Des grillons sous les arbres, à la nuit tombée',
    },
    wind: {
      name: 'Vent dans les arbres',
      description: 'Des feuilles dans une brise légère',
    },
    library: {
      name: 'Bibliothèque calme',
      description: 'Des pages, des stylos et du silence',
    },
    fireplace: {
      name: 'Feu de cheminée',
      description: 'Un crépitement lent et chaleureux',
    },
    cafe: {
      name: 'Café',
      description: "Le léger brouhaha d'un petit café",
    },
    train: {
      name: 'Voyage en train',
      description: "Le rythme régulier d'un train qui roule",
    },
    singing_bowl: {
      name: 'Bol chantant',
      description: 'Une longue note méditative et continue',
    },
    brown_noise: {
      name: 'Bruit brun',
      description: 'Un grondement doux et profond',
    },
    pink_noise: {
      name: 'Bruit rose',
      description: 'Un souffle régulier, comme une pluie fine',
    },
    white_noise: {
      name: 'Bruit blanc',
      description: 'Un souffle clair et uniforme qui couvre les bavardages',
    },
    gamma_40hz: {
      name: 'Gamma 40\u00a0Hz',
      description: 'Battement binaural à 40\u00a0Hz · utilise un casque',
    },
    beta_14hz: {
      name: 'Bêta 14\u00a0Hz',
      description: 'Battement binaural à 14\u00a0Hz · utilise un casque',
    },
    alpha_10hz: {
      name: 'Alpha 10\u00a0Hz',
      description: 'Battement binaural lent à 10\u00a0Hz · utilise un casque',
    },
    isochronic_40hz: {
      name: 'Pulsation 40\u00a0Hz',
      description: 'Un son doux à 400\u00a0Hz, pulsé 40 fois par seconde · fonctionne sur haut-parleur',
    },
  },
} as const;

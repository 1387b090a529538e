export const achievements = {
  screen: {
    totalsAndNextUp: 'Tes totaux et la suite',
    nextUp: 'Prochain objectif',
    collections: 'Collections',
    levelCostFootnote: 'Chaque niveau coûte plus que le précédent.',
    xpHistory: "Historique d'XP",
    historySubtitle_one: '{{xp}} XP grâce à {{count}} succès',
    historySubtitle_many: '{{xp}} XP grâce à {{count}} succès',
    historySubtitle_other: '{{xp}} XP grâce à {{count}} succès',
  },
  levelCard: {
    aboutLevels: 'À propos des niveaux',
    level: 'Niveau',
    xpSuffix: ' XP',
    topLevel: 'Niveau maximum atteint.',
    xpToLevel: '{{xp}} XP avant le niveau {{level}}',
    medalA11y: '{{count}} {{medal}}, tout voir',
    earnedOfTotal: '{{earned}} sur {{total}} obtenus',
    xpHistory: "Historique d'XP",
  },
  levelsSheet: {
    title: 'Niveaux',
    subtitle_one: '{{count}} niveau · chacun coûte plus que le précédent',
    subtitle_many: '{{count}} niveaux · chacun coûte plus que le précédent',
    subtitle_other: '{{count}} niveaux · chacun coûte plus que le précédent',
    intro:
      "Chaque succès obtenu te rapporte des XP, et ce sont tes XP qui déterminent ton niveau. Les niveaux récompensent ce que tu accomplis, jamais le temps passé dans l'application.",
    start: 'Départ',
    xpAmount: '{{xp}} XP',
    you: 'Toi',
    xpRemaining: '+{{xp}}',
  },
  row: {
    earned: 'Obtenu · +{{xp}} XP',
    notYet: 'Pas encore · +{{xp}} XP',
    xpGain: '+{{xp}} XP',
  },
  progress: {
    of: '{{done}} sur {{goal}}',
    sessions_one: '{{done}} sur {{goal}} session',
    sessions_many: '{{done}} sur {{goal}} sessions',
    sessions_other: '{{done}} sur {{goal}} sessions',
    days_one: '{{done}} sur {{goal}} jour',
    days_many: '{{done}} sur {{goal}} jours',
    days_other: '{{done}} sur {{goal}} jours',
    subjects_one: '{{done}} sur {{goal}} matière',
    subjects_many: '{{done}} sur {{goal}} matières',
    subjects_other: '{{done}} sur {{goal}} matières',
    weeks_one: '{{done}} sur {{goal}} semaine',
    weeks_many: '{{done}} sur {{goal}} semaines',
    weeks_other: '{{done}} sur {{goal}} semaines',
    months_one: '{{done}} sur {{goal}} mois',
    months_many: '{{done}} sur {{goal}} mois',
    months_other: '{{done}} sur {{goal}} mois',
  },
  nextUp: {
    sessionsToGo_one: 'Encore {{count}} session',
    sessionsToGo_many: 'Encore {{count}} sessions',
    sessionsToGo_other: 'Encore {{count}} sessions',
    daysToGo_one: 'Encore {{count}} jour',
    daysToGo_many: 'Encore {{count}} jours',
    daysToGo_other: 'Encore {{count}} jours',
    subjectsToGo_one: 'Encore {{count}} matière',
    subjectsToGo_many: 'Encore {{count}} matières',
    subjectsToGo_other: 'Encore {{count}} matières',
    minutesToGo_one: 'Encore {{count}}\u00a0min',
    minutesToGo_many: 'Encore {{count}}\u00a0min',
    minutesToGo_other: 'Encore {{count}}\u00a0min',
    hoursToGo_one: 'Encore {{count}} heure',
    hoursToGo_many: 'Encore {{count}} heures',
    hoursToGo_other: 'Encore {{count}} heures',
  },
  collectionCard: {
    a11y: '{{label}}, {{earned}} sur {{total}} obtenus',
    allEarned_one: 'Tout obtenu ({{count}})',
    allEarned_many: 'Tout obtenu ({{count}})',
    allEarned_other: 'Tout obtenu ({{count}})',
    earnedOf: '{{earned}} sur {{total}}',
  },
  collectionSheet: {
    subtitle: '{{earned}} sur {{total}} obtenus · {{blurb}}',
  },
  totals: {
    sessions: 'Sessions',
    hours_one: 'Heure',
    hours_many: 'Heures',
    hours_other: 'Heures',
    minutes_one: 'Minute',
    minutes_many: 'Minutes',
    minutes_other: 'Minutes',
    currentStreak: 'Série actuelle',
    daySuffix_one: ' jour',
    daySuffix_many: ' jours',
    daySuffix_other: ' jours',
    activeDays: 'Jours actifs',
  },
  collections: {
    sessions: {
      label: 'Sessions',
      blurb: 'Sessions terminées',
    },
    duration: {
      label: 'Heures',
      blurb: 'Temps de concentration',
    },
    streak: {
      label: 'Séries',
      blurb: "Jours d'affilée",
    },
    goal_met: {
      label: 'Objectifs',
      blurb: 'Objectifs quotidiens atteints',
    },
    subjects: {
      label: 'Matières',
      blurb: 'Matières étudiées',
    },
    special: {
      label: 'Spéciaux',
      blurb: 'Exploits uniques',
    },
  },
  groups: {
    gettingStarted: 'Premiers pas',
    deepFocus: 'Concentration profonde',
    bigDays: 'Grosses journées',
    daysStudied: "Jours d'étude",
    weekends: 'Week-ends',
    subjectDepth: 'Maîtrise des matières',
    earlyBird: 'Lève-tôt',
    nightOwl: 'Oiseau de nuit',
    busyDays: 'Journées chargées',
    perfectWeeks: 'Semaines parfaites',
    longevity: 'Longévité',
    oneOffs: 'Uniques',
  },
  medals: {
    bronze: 'Bronze',
    silver: 'Argent',
    gold: 'Or',
    legendary: 'Légendaire',
  },
  medalBlurbs: {
    bronze: 'échelons bronze',
    silver: 'échelons argent',
    gold: 'échelons or',
    legendary: 'les échelons les plus durs',
  },
  levels: {
    novice: {
      title: 'Novice',
      meaning: 'Tout juste au début',
    },
    apprentice: {
      title: 'Apprenti',
      meaning: "En train d'apprendre les ficelles",
    },
    student: {
      title: 'Élève',
      meaning: 'Étudie pour de bon',
    },
    scholar: {
      title: 'Érudit',
      meaning: "Prend l'apprentissage au sérieux",
    },
    adept: {
      title: 'Adepte',
      meaning: 'Doué grâce à la pratique',
    },
    specialist: {
      title: 'Spécialiste',
      meaning: 'Va au fond de ses matières',
    },
    expert: {
      title: 'Expert',
      meaning: 'Connaît le sujet sur le bout des doigts',
    },
    veteran: {
      title: 'Vétéran',
      meaning: 'Des années de pratique derrière toi',
    },
    master: {
      title: 'Maître',
      meaning: "Maîtrise totale de l'habitude",
    },
    grandmaster: {
      title: 'Grand maître',
      meaning: 'Parmi les tout meilleurs',
    },
    champion: {
      title: 'Champion',
      meaning: 'A fait ses preuves au sommet',
    },
    luminary: {
      title: 'Lumière',
      meaning: "Quelqu'un dont les autres apprennent",
    },
    virtuoso: {
      title: 'Virtuose',
      meaning: 'Brillant par pur savoir-faire',
    },
    sage: {
      title: 'Sage',
      meaning: 'Sage après de longues études',
    },
    paragon: {
      title: 'Modèle',
      meaning: "L'exemple que tout le monde cite",
    },
    titan: {
      title: 'Titan',
      meaning: 'Travaille à une échelle que peu atteignent',
    },
    legend: {
      title: 'Légende',
      meaning: 'On en parle encore des années après',
    },
    myth: {
      title: 'Mythe',
      meaning: 'Presque trop beau pour être vrai',
    },
    immortal: {
      title: 'Immortel',
      meaning: 'Un record qui te survivra',
    },
    transcendent: {
      title: 'Transcendant',
      meaning: "Au-delà du sommet de l'échelle",
    },
  },
  items: {
    sessions_1: {
      title: 'Premier pas',
      description: "Termine ta première session d'étude",
    },
    sessions_3: {
      title: 'Jamais deux sans trois',
      description: "Termine 3 sessions d'étude",
    },
    sessions_5: {
      title: 'Tope là',
      description: "Termine 5 sessions d'étude",
    },
    sessions_10: {
      title: 'Deux chiffres',
      description: "Termine 10 sessions d'étude",
    },
    sessions_15: {
      title: 'Ça prend forme',
      description: "Termine 15 sessions d'étude",
    },
    sessions_25: {
      title: "La force de l'habitude",
      description: "Termine 25 sessions d'étude",
    },
    sessions_50: {
      title: 'Cinquante nouveaux départs',
      description: "Termine 50 sessions d'étude",
    },
    sessions_100: {
      title: 'Centurion',
      description: "Termine 100 sessions d'étude",
    },
    sessions_250: {
      title: 'Tu fais partie des meubles',
      description: "Termine 250 sessions d'étude",
    },
    sessions_500: {
      title: 'Bosseur en série',
      description: "Termine 500 sessions d'étude",
    },
    sessions_750: {
      title: 'Ton bureau te réclame',
      description: "Termine 750 sessions d'étude",
    },
    sessions_1000: {
      title: 'Club des mille',
      description: "Termine 1\u00a0000 sessions d'étude",
    },
    duration_1: {
      title: 'Club de la 1re heure',
      description: 'Étudie 1 heure au total',
    },
    duration_2: {
      title: 'Double programme',
      description: 'Étudie 2 heures au total',
    },
    duration_5: {
      title: 'Club des 5 heures',
      description: 'Étudie 5 heures au total',
    },
    duration_10: {
      title: 'Dix au compteur',
      description: 'Étudie 10 heures au total',
    },
    duration_15: {
      title: 'Bien installé',
      description: 'Étudie 15 heures au total',
    },
    duration_25: {
      title: 'Vétéran des 25 heures',
      description: 'Étudie 25 heures au total',
    },
    duration_50: {
      title: 'Érudit des 50 heures',
      description: 'Étudie 50 heures au total',
    },
    duration_75: {
      title: 'Pilier des 75 heures',
      description: 'Étudie 75 heures au total',
    },
    duration_100: {
      title: 'Légende des 100 heures',
      description: 'Étudie 100 heures au total',
    },
    duration_150: {
      title: 'Adepte des 150 heures',
      description: 'Étudie 150 heures au total',
    },
    duration_250: {
      title: 'Maître des 250 heures',
      description: 'Étudie 250 heures au total',
    },
    duration_350: {
      title: 'Virtuose des 350 heures',
      description: 'Étudie 350 heures au total',
    },
    duration_500: {
      title: 'Sage des 500 heures',
      description: 'Étudie 500 heures au total',
    },
    duration_750: {
      title: 'Titan des 750 heures',
      description: 'Étudie 750 heures au total',
    },
    duration_1000: {
      title: 'Immortel des 1\u00a0000 heures',
      description: 'Étudie 1\u00a0000 heures au total',
    },
    duration_1500: {
      title: 'Mythe des 1\u00a0500 heures',
      description: 'Étudie 1\u00a0500 heures au total',
    },
    streak_2: {
      title: 'On remet ça',
      description: "Étudie 2 jours d'affilée",
    },
    streak_3: {
      title: 'Série de 3 jours',
      description: "Étudie 3 jours d'affilée",
    },
    streak_5: {
      title: 'Une semaine de cours',
      description: "Étudie 5 jours d'affilée",
    },
    streak_7: {
      title: 'Sept jours sur sept',
      description: "Étudie 7 jours d'affilée",
    },
    streak_10: {
      title: "Dix d'affilée",
      description: "Étudie 10 jours d'affilée",
    },
    streak_14: {
      title: 'Deux semaines sans lâcher',
      description: "Étudie 14 jours d'affilée",
    },
    streak_21: {
      title: 'Jamais absent',
      description: "Étudie 21 jours d'affilée",
    },
    streak_30: {
      title: 'Une page de calendrier',
      description: "Étudie 30 jours d'affilée",
    },
    streak_40: {
      title: 'Quarante jours à flot',
      description: "Étudie 40 jours d'affilée",
    },
    streak_60: {
      title: 'Soixante sans faiblir',
      description: "Étudie 60 jours d'affilée",
    },
    streak_75: {
      title: 'Aux trois quarts du chemin',
      description: "Étudie 75 jours d'affilée",
    },
    streak_90: {
      title: 'Maître du trimestre',
      description: "Étudie 90 jours d'affilée",
    },
    streak_100: {
      title: 'Cent jours de feu',
      description: "Étudie 100 jours d'affilée",
    },
    streak_150: {
      title: "Rien ne t'arrête",
      description: "Étudie 150 jours d'affilée",
    },
    streak_200: {
      title: 'Deux cents couchers de soleil',
      description: "Étudie 200 jours d'affilée",
    },
    streak_300: {
      title: 'Dernière ligne droite',
      description: "Étudie 300 jours d'affilée",
    },
    streak_365: {
      title: 'Un tour du Soleil',
      description: "Étudie 365 jours d'affilée",
    },
    goal_1: {
      title: 'Dans le mille',
      description: "Atteins ton objectif d'étude quotidien",
    },
    goal_3: {
      title: 'Pas un coup de chance',
      description: 'Atteins ton objectif quotidien 3 fois',
    },
    goal_5: {
      title: 'Une poignée de victoires',
      description: 'Atteins ton objectif quotidien 5 fois',
    },
    goal_10: {
      title: 'Dix sur dix',
      description: 'Atteins ton objectif quotidien 10 fois',
    },
    goal_15: {
      title: "Chasseur d'objectifs",
      description: 'Atteins ton objectif quotidien 15 fois',
    },
    goal_20: {
      title: 'Vingt sur vingt',
      description: 'Atteins ton objectif quotidien 20 fois',
    },
    goal_30: {
      title: 'Fidèle au poste',
      description: 'Atteins ton objectif quotidien 30 fois',
    },
    goal_50: {
      title: "Tireur d'élite",
      description: 'Atteins ton objectif quotidien 50 fois',
    },
    goal_75: {
      title: 'Réglé comme une horloge',
      description: 'Atteins ton objectif quotidien 75 fois',
    },
    goal_100: {
      title: 'Cent fois dans le mille',
      description: 'Atteins ton objectif quotidien 100 fois',
    },
    goal_150: {
      title: 'Presque infaillible',
      description: 'Atteins ton objectif quotidien 150 fois',
    },
    goal_200: {
      title: 'La terreur des objectifs',
      description: 'Atteins ton objectif quotidien 200 fois',
    },
    subjects_2: {
      title: 'Deux cordes à ton arc',
      description: 'Étudie 2 matières différentes',
    },
    subjects_3: {
      title: 'Trio gagnant',
      description: 'Étudie 3 matières différentes',
    },
    subjects_4: {
      title: "Carré d'as",
      description: 'Étudie 4 matières différentes',
    },
    subjects_5: {
      title: 'Un peu de tout',
      description: 'Étudie 5 matières différentes',
    },
    subjects_6: {
      title: 'Cartable bien rempli',
      description: 'Étudie 6 matières différentes',
    },
    subjects_8: {
      title: 'Mode pieuvre',
      description: 'Étudie 8 matières différentes',
    },
    subjects_10: {
      title: 'Bibliothèque ambulante',
      description: 'Étudie 10 matières différentes',
    },
    subjects_12: {
      title: 'Curieux de tout',
      description: 'Étudie 12 matières différentes',
    },
    power_hour: {
      title: 'Une heure à fond',
      description: "Termine une session de 1 heure d'un coup",
    },
    deep_work: {
      title: 'Travail de fond',
      description: "Termine une session de 2 heures d'un coup",
    },
    marathoner: {
      title: 'Marathonien',
      description: "Termine une session de 3 heures d'un coup",
    },
    ultra_focus: {
      title: 'Ultra-concentration',
      description: "Termine une session de 4 heures d'un coup",
    },
    iron_focus: {
      title: 'Concentration de fer',
      description: "Termine une session de 5 heures d'un coup",
    },
    hyper_focus: {
      title: 'Hyper-concentration',
      description: 'Étudie 4 heures en une seule journée',
    },
    big_day_6: {
      title: 'Grosse journée',
      description: 'Étudie 6 heures en une seule journée',
    },
    big_day_8: {
      title: 'À plein temps',
      description: 'Étudie 8 heures en une seule journée',
    },
    big_day_10: {
      title: 'Heures sup',
      description: 'Étudie 10 heures en une seule journée',
    },
    days_10: {
      title: 'Visage familier',
      description: 'Étudie sur 10 jours différents',
    },
    days_25: {
      title: 'Un habitué des lieux',
      description: 'Étudie sur 25 jours différents',
    },
    days_50: {
      title: 'Cinquante jours',
      description: 'Étudie sur 50 jours différents',
    },
    days_100: {
      title: "Tableau d'honneur",
      description: 'Étudie sur 100 jours différents',
    },
    days_200: {
      title: 'Deux cents jours',
      description: 'Étudie sur 200 jours différents',
    },
    days_365: {
      title: 'Une année, jour après jour',
      description: 'Étudie sur 365 jours différents',
    },
    weekend_conqueror: {
      title: 'Conquérant du week-end',
      description: 'Étudie 3 heures sur un même week-end',
    },
    weekend_10: {
      title: "Lundi avant l'heure",
      description: 'Étudie 10 heures sur un même week-end',
    },
    weekend_25: {
      title: 'Deux jours, un bureau',
      description: 'Étudie 25 heures sur un même week-end',
    },
    subject_specialist: {
      title: 'Au-delà des bases',
      description: 'Passe 10 heures sur une même matière',
    },
    subject_expert: {
      title: 'Incollable',
      description: 'Passe 25 heures sur une même matière',
    },
    subject_authority: {
      title: 'De quoi écrire le manuel',
      description: 'Passe 50 heures sur une même matière',
    },
    early_bird: {
      title: 'Lève-tôt',
      description: 'Lance une session avant 8\u00a0h',
    },
    early_bird_10: {
      title: "Habitué de l'aube",
      description: 'Lance 10 sessions avant 8\u00a0h',
    },
    early_bird_50: {
      title: 'Tu réveilles le soleil',
      description: 'Lance 50 sessions avant 8\u00a0h',
    },
    night_owl: {
      title: 'Oiseau de nuit',
      description: 'Lance une session après 21\u00a0h',
    },
    night_owl_10: {
      title: 'Au clair de la lune',
      description: 'Lance 10 sessions après 21\u00a0h',
    },
    night_owl_50: {
      title: 'La lune te tutoie',
      description: 'Lance 50 sessions après 21\u00a0h',
    },
    busy_3: {
      title: 'Entrée, plat, dessert',
      description: 'Termine 3 sessions en une journée',
    },
    busy_5: {
      title: 'Pièce en cinq actes',
      description: 'Termine 5 sessions en une journée',
    },
    busy_8: {
      title: 'Une autre\u00a0! Une autre\u00a0!',
      description: 'Termine 8 sessions en une journée',
    },
    perfect_1: {
      title: 'Carton plein',
      description: 'Atteins ton objectif chaque jour où tu as étudié pendant une semaine',
    },
    perfect_4: {
      title: 'Un mois sans faute',
      description: 'Réussis 4 semaines parfaites',
    },
    perfect_12: {
      title: 'Saison parfaite',
      description: 'Réussis 12 semaines parfaites',
    },
    months_3: {
      title: 'Parti pour durer',
      description: 'Étudie pendant 3 mois différents',
    },
    months_6: {
      title: 'Héros du semestre',
      description: 'Étudie pendant 6 mois différents',
    },
    months_12: {
      title: 'Tout le calendrier',
      description: 'Étudie pendant 12 mois différents',
    },
    welcome: {
      title: 'Bienvenue à bord',
      description: 'Ouvre Marlevo pour la première fois',
    },
    midday_focus: {
      title: 'Appétit de savoir',
      description: "Étudie à n'importe quel moment entre 12\u00a0h et 14\u00a0h",
    },
    weekend_warrior: {
      title: 'Guerrier du week-end',
      description: "Étudie les deux jours d'un même week-end",
    },
  },
} as const;

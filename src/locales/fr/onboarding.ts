/**
 * Provides the French text of the first-run steps, from the welcome page to the notification
 * request. Titles wrap their emphasised words in `<accent>` tags, which must stay paired and keep
 * that name for whatever renders them. The `metrics` values are fixed samples without
 * placeholders, so they carry French formatting directly, such as the decimal comma in "1,4x", and
 * never show the user's own figures. Units differ between goal strings: `weekly` appends the "h"
 * itself, so 7 gives "Environ 7 h par semaine", while `presetA11y` expects `goal` to include its
 * unit, as in "Tranquille, 1 h par jour".
 */
export const onboarding = {
  goBack: 'Retour',
  stepOf: 'Étape {{step}} sur {{total}}',
  fallbackSubject: 'Études',
  getStarted: "C'est parti",
  allowNotifications: 'Autoriser les notifications',
  continue: 'Continuer',
  notNow: 'Plus tard',
  notNowA11y: 'Plus tard, ne pas activer les notifications',
  welcome: {
    title: 'Bienvenue sur <accent>Marlevo</accent>',
    subtitle: "Prends l'habitude d'étudier concentré,\net découvre que tu aimes ça.",
  },
  groups: {
    title: 'Étudiez <accent>ensemble.</accent>',
    subtitle: 'Rejoignez des groupes et grimpez dans le classement de la semaine.',
    sampleGroup: "Potes d'études",
    sceneA11y: "Le classement de la semaine d'un groupe d'étude, avec des amis en train d'étudier",
  },
  metricsStep: {
    title: 'Suis <accent>tout.</accent>',
    subtitle: 'Séries, heures, matières — tout est automatique.',
  },
  metrics: {
    currentStreak: {
      label: 'Série actuelle',
      value: '12 jours',
    },
    timeFocused: {
      label: 'Temps concentré',
      value: '1\u00a0h 40\u00a0min',
    },
    bestDay: {
      label: 'Meilleur jour',
      value: '3\u00a0h 20\u00a0min',
    },
    momentum: {
      label: 'Élan',
      value: '1,4x',
    },
    longestSession: {
      label: 'Plus longue session',
      value: '2\u00a0h 15\u00a0min',
    },
    goldenHours: {
      label: 'Heures en or',
      value: 'Mer. 9\u00a0h',
    },
    topSubject: {
      label: 'Matière principale',
      value: 'Mathématiques',
    },
    focusPunchCard: {
      label: 'Carte de concentration',
      value: 'Pic à 9\u00a0h',
    },
    activeDays: {
      label: 'Jours actifs',
      value: '21 sur 30',
    },
    sessionDepth: {
      label: 'Durée des sessions',
      value: '45\u00a0min (médiane)',
    },
    personalRecords: {
      label: 'Records personnels',
      value: 'Depuis le début',
    },
    subjectDeepDive: {
      label: 'Zoom sur les matières',
      value: '6 matières',
    },
    peakHour: {
      label: 'Heure de pointe',
      value: '14\u00a0h',
    },
    activityCalendar: {
      label: "Calendrier d'activité",
      value: '128 sessions',
    },
    weeklyProgress: {
      label: 'Progrès de la semaine',
      value: '12\u00a0h 30\u00a0min',
    },
    subjectEvolution: {
      label: 'Évolution des matières',
      value: '+2,4\u00a0h',
    },
    goalsHit: {
      label: 'Objectifs atteints',
      value: '18 fois',
    },
    dailyAverage: {
      label: 'Moyenne par jour',
      value: '2\u00a0h 16\u00a0min',
    },
    averageSession: {
      label: 'Session moyenne',
      value: '38\u00a0min',
    },
    achievementsEarned: {
      label: 'Succès obtenus',
      value: '34 sur 104',
    },
  },
  appBlocker: {
    title: 'Bloque les <accent>applis.</accent>',
    subtitle: "Elles restent verrouillées jusqu'à la fin de ton minuteur.",
    sceneA11y:
      'Les applis qui te distraient sont verrouillées pendant que ton minuteur de concentration tourne',
    focusMode: 'Mode concentration',
  },
  subjects: {
    title: 'Étudie <accent>tout ce que tu veux.</accent>',
    subtitle: "Choisis-en quelques-unes maintenant, ajoutes-en d'autres quand tu veux.",
    addPlaceholder: 'Ajoute la tienne',
    addA11y: 'Ajouter une matière',
  },
  goal: {
    title: 'Commence <accent>petit.</accent>',
    subtitle: 'Les petites journées font les grands mois.',
    weekly: 'Environ {{hours}}\u00a0h par semaine',
    presetEasy: 'Tranquille',
    presetSteady: 'Régulier',
    presetFocused: 'Concentré',
    presetA11y: '{{label}}, {{goal}} par jour',
  },
  notifications: {
    title: 'Sois là <accent>chaque jour.</accent>',
    subtitle: 'Une fois par jour à {{time}}. Rien de plus.',
    timerTitle: "⚡ En train d'étudier\u00a0: {{subject}}",
    timerBody: "⏱️ Session d'étude en cours",
    pause: 'Pause',
    stop: 'Arrêter',
  },
} as const;

/**
 * Provides the Italian text of the introductory steps, from the welcome through groups, metrics,
 * app blocking, subjects and the daily goal to notifications. The title of each step wraps part of
 * its text in an accent tag pair; both tags must survive an edit, though the words inside may
 * change. Values under metrics are fixed sample figures without slots, already written the Italian
 * way, as in "1,4x" with a decimal comma, so they do not reflect a user's data. Other strings take
 * named slots: step 2 and total 7 turn stepOf into "Passo 2 di 7". Line breaks in the welcome
 * subtitle are deliberate parts of the string.
 */
export const onboarding = {
  goBack: 'Indietro',
  stepOf: 'Passo {{step}} di {{total}}',
  fallbackSubject: 'Studio',
  getStarted: 'Iniziamo',
  allowNotifications: 'Consenti notifiche',
  continue: 'Continua',
  notNow: 'Non ora',
  notNowA11y: 'Non ora, non attivare le notifiche',
  welcome: {
    title: 'Ti diamo il benvenuto su <accent>Marlevo</accent>',
    subtitle: 'Abituati a uno studio concentrato\nche ti piacerà davvero.',
  },
  groups: {
    title: 'Studia <accent>insieme.</accent>',
    subtitle: 'Entra nei gruppi e scala la classifica settimanale.',
    sampleGroup: 'Compagni di studio',
    sceneA11y: 'La classifica settimanale di un gruppo di studio, con amici che stanno studiando ora',
  },
  metricsStep: {
    title: 'Tieni traccia di <accent>tutto.</accent>',
    subtitle: 'Serie, ore, materie: tutto in automatico.',
  },
  metrics: {
    currentStreak: {
      label: 'Serie attuale',
      value: '12 giorni',
    },
    timeFocused: {
      label: 'Tempo concentrato',
      value: '1 h 40 min',
    },
    bestDay: {
      label: 'Giorno migliore',
      value: '3 h 20 min',
    },
    momentum: {
      label: 'Slancio',
      value: '1,4x',
    },
    longestSession: {
      label: 'Sessione più lunga',
      value: '2 h 15 min',
    },
    goldenHours: {
      label: "Ore d'oro",
      value: 'Mer 9:00',
    },
    topSubject: {
      label: 'Materia principale',
      value: 'Matematica',
    },
    focusPunchCard: {
      label: 'Mappa della concentrazione',
      value: 'Picco 9:00',
    },
    activeDays: {
      label: 'Giorni attivi',
      value: '21 su 30',
    },
    sessionDepth: {
      label: 'Profondità sessioni',
      value: '45 min mediana',
    },
    personalRecords: {
      label: 'Record personali',
      value: 'Di sempre',
    },
    subjectDeepDive: {
      label: 'Analisi per materia',
      value: '6 materie',
    },
    peakHour: {
      label: 'Ora di punta',
      value: '14:00',
    },
    activityCalendar: {
      label: 'Calendario attività',
      value: '128 sessioni',
    },
    weeklyProgress: {
      label: 'Progressi settimanali',
      value: '12 h 30 min',
    },
    subjectEvolution: {
      label: 'Evoluzione materie',
      value: '+2,4 h',
    },
    goalsHit: {
      label: 'Obiettivi raggiunti',
      value: '18 volte',
    },
    dailyAverage: {
      label: 'Media giornaliera',
      value: '2 h 16 min',
    },
    averageSession: {
      label: 'Sessione media',
      value: '38 min',
    },
    achievementsEarned: {
      label: 'Traguardi ottenuti',
      value: '34 su 104',
    },
  },
  appBlocker: {
    title: 'Blocca le <accent>app.</accent>',
    subtitle: 'Restano bloccate fino alla fine del timer.',
    sceneA11y: 'Le app che distraggono vengono bloccate mentre il timer di concentrazione è in corso',
    focusMode: 'Modalità concentrazione',
  },
  subjects: {
    title: 'Studia <accent>qualsiasi cosa.</accent>',
    subtitle: 'Scegline qualcuna ora, aggiungi le altre quando vuoi.',
    addPlaceholder: 'Aggiungi la tua',
    addA11y: 'Aggiungi materia',
  },
  goal: {
    title: 'Inizia in <accent>piccolo.</accent>',
    subtitle: 'Tante piccole giornate fanno grandi mesi.',
    weekly: 'Circa {{hours}} h a settimana',
    presetEasy: 'Inizio facile',
    presetSteady: 'Costante',
    presetFocused: 'Intenso',
    presetA11y: '{{label}}, {{goal}} al giorno',
  },
  notifications: {
    title: 'Fatti vedere <accent>ogni giorno.</accent>',
    subtitle: "Una volta al giorno alle {{time}}. Nient'altro.",
    timerTitle: '⚡ Stai studiando: {{subject}}',
    timerBody: '⏱️ Sessione di studio in corso',
    pause: 'Pausa',
    stop: 'Stop',
  },
} as const;

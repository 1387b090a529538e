/**
 * Provides the German text for an introduction that runs through steps on groups, metrics, app
 * blocking, subjects, a goal and notifications. Titles wrap one phrase in accent tags, which the
 * renderer has to turn into styling; a translation must keep each pair intact, or the markup no
 * longer matches. The values under metrics are fixed samples without slots, already written the
 * German way, such as "1,4x" with a decimal comma, so no number formatting reaches them. Elsewhere
 * slots take live values: step 2 with total 5 gives "Schritt 2 von 5". In goal.weekly the template
 * adds the "h", so hours is passed without a unit.
 */
export const onboarding = {
  goBack: 'Zurück',
  stepOf: 'Schritt {{step}} von {{total}}',
  fallbackSubject: 'Lernen',
  getStarted: "Los geht's",
  allowNotifications: 'Benachrichtigungen zulassen',
  continue: 'Weiter',
  notNow: 'Nicht jetzt',
  notNowA11y: 'Nicht jetzt, Benachrichtigungen nicht einschalten',
  welcome: {
    title: 'Willkommen bei <accent>Marlevo</accent>',
    subtitle: 'Bau dir eine fokussierte Lernroutine auf,\ndie dir wirklich Spaß macht.',
  },
  groups: {
    title: 'Lernt <accent>zusammen.</accent>',
    subtitle: 'Tritt Gruppen bei und klettere in der Wochenrangliste nach oben.',
    sampleGroup: 'Lernbuddys',
    sceneA11y: 'Die Wochenrangliste einer Lerngruppe mit Freunden, die gerade lernen',
  },
  metricsStep: {
    title: 'Behalte <accent>alles</accent> im Blick.',
    subtitle: 'Streaks, Stunden, Fächer – alles automatisch.',
  },
  metrics: {
    currentStreak: {
      label: 'Aktueller Streak',
      value: '12 Tage',
    },
    timeFocused: {
      label: 'Fokuszeit',
      value: '1 h 40 min',
    },
    bestDay: {
      label: 'Bester Tag',
      value: '3 h 20 min',
    },
    momentum: {
      label: 'Momentum',
      value: '1,4x',
    },
    longestSession: {
      label: 'Längste Session',
      value: '2 h 15 min',
    },
    goldenHours: {
      label: 'Goldene Stunden',
      value: 'Mi 9 Uhr',
    },
    topSubject: {
      label: 'Top-Fach',
      value: 'Mathe',
    },
    focusPunchCard: {
      label: 'Fokus-Stempelkarte',
      value: 'Peak 9 Uhr',
    },
    activeDays: {
      label: 'Aktive Tage',
      value: '21 von 30',
    },
    sessionDepth: {
      label: 'Session-Tiefe',
      value: 'Median 45 min',
    },
    personalRecords: {
      label: 'Persönliche Rekorde',
      value: 'Gesamt',
    },
    subjectDeepDive: {
      label: 'Fach im Detail',
      value: '6 Fächer',
    },
    peakHour: {
      label: 'Stärkste Stunde',
      value: '14 Uhr',
    },
    activityCalendar: {
      label: 'Aktivitätskalender',
      value: '128 Sessions',
    },
    weeklyProgress: {
      label: 'Wochenfortschritt',
      value: '12 h 30 min',
    },
    subjectEvolution: {
      label: 'Fächer-Entwicklung',
      value: '+2,4 h',
    },
    goalsHit: {
      label: 'Ziele erreicht',
      value: '18-mal',
    },
    dailyAverage: {
      label: 'Tagesschnitt',
      value: '2 h 16 min',
    },
    averageSession: {
      label: 'Ø Session',
      value: '38 min',
    },
    achievementsEarned: {
      label: 'Erfolge erhalten',
      value: '34 von 104',
    },
  },
  appBlocker: {
    title: 'Blockier die <accent>Apps.</accent>',
    subtitle: 'Sie bleiben gesperrt, bis dein Timer endet.',
    sceneA11y: 'Ablenkende Apps werden gesperrt, solange dein Fokus-Timer läuft',
    focusMode: 'Fokusmodus',
  },
  subjects: {
    title: 'Lern <accent>alles.</accent>',
    subtitle: 'Wähl jetzt ein paar Fächer und ergänze später mehr.',
    addPlaceholder: 'Eigenes Fach',
    addA11y: 'Fach hinzufügen',
  },
  goal: {
    title: 'Fang <accent>klein</accent> an.',
    subtitle: 'Aus kleinen Tagen werden große Monate.',
    weekly: 'Etwa {{hours}} h pro Woche',
    presetEasy: 'Locker',
    presetSteady: 'Stetig',
    presetFocused: 'Fokussiert',
    presetA11y: '{{label}}, {{goal}} pro Tag',
  },
  notifications: {
    title: 'Bleib <accent>täglich</accent> dran.',
    subtitle: 'Einmal am Tag um {{time}}. Sonst nichts.',
    timerTitle: '⚡ Lernen: {{subject}}',
    timerBody: '⏱️ Lernsession läuft',
    pause: 'Pause',
    stop: 'Stopp',
  },
} as const;

/**
 * Holds the Dutch copy for the introduction steps, from the welcome through groups, metrics, app
 * blocking, subjects and the daily goal to notifications. Headings wrap their emphasised words in
 * an accent tag, and both halves of the tag must stay paired around the translated words, even
 * when word order shifts. The values under metrics are fixed sample figures rather than templates,
 * so they are already written the Dutch way, as in "1,4x" with a decimal comma and "1u 40m" with
 * "u" for hours. Elsewhere slots are filled at run time: goal.weekly with hours 7 reads "Ongeveer
 * 7u per week", so the number goes in without a unit.
 */
export const onboarding = {
  goBack: 'Terug',
  stepOf: 'Stap {{step}} van {{total}}',
  fallbackSubject: 'Studie',
  getStarted: 'Aan de slag',
  allowNotifications: 'Meldingen toestaan',
  continue: 'Doorgaan',
  notNow: 'Niet nu',
  notNowA11y: 'Niet nu, meldingen niet aanzetten',
  welcome: {
    title: 'Welkom bij <accent>Marlevo</accent>',
    subtitle: 'Bouw een gefocuste studiegewoonte op\nwaar je echt plezier in hebt.',
  },
  groups: {
    title: 'Samen <accent>studeren.</accent>',
    subtitle: 'Word lid van groepen en klim in het weekklassement.',
    sampleGroup: 'Studiemaatjes',
    sceneA11y: 'Het weekklassement van een studiegroep, met vrienden die nu studeren',
  },
  metricsStep: {
    title: 'Meet <accent>alles.</accent>',
    subtitle: 'Reeksen, uren, vakken — allemaal automatisch.',
  },
  metrics: {
    currentStreak: {
      label: 'Huidige reeks',
      value: '12 dagen',
    },
    timeFocused: {
      label: 'Tijd gefocust',
      value: '1u 40m',
    },
    bestDay: {
      label: 'Beste dag',
      value: '3u 20m',
    },
    momentum: {
      label: 'Momentum',
      value: '1,4x',
    },
    longestSession: {
      label: 'Langste sessie',
      value: '2u 15m',
    },
    goldenHours: {
      label: 'Gouden uren',
      value: 'wo 9:00',
    },
    topSubject: {
      label: 'Topvak',
      value: 'Wiskunde',
    },
    focusPunchCard: {
      label: 'Focus-ponskaart',
      value: 'Piek 9:00',
    },
    activeDays: {
      label: 'Actieve dagen',
      value: '21 van 30',
    },
    sessionDepth: {
      label: 'Sessiediepte',
      value: '45m mediaan',
    },
    personalRecords: {
      label: 'Persoonlijke records',
      value: 'Aller tijden',
    },
    subjectDeepDive: {
      label: 'Vak in detail',
      value: '6 vakken',
    },
    peakHour: {
      label: 'Piekuur',
      value: '14:00',
    },
    activityCalendar: {
      label: 'Activiteitenkalender',
      value: '128 sessies',
    },
    weeklyProgress: {
      label: 'Weekvoortgang',
      value: '12u 30m',
    },
    subjectEvolution: {
      label: 'Vakken door de tijd',
      value: '+2,4u',
    },
    goalsHit: {
      label: 'Doelen gehaald',
      value: '18 keer',
    },
    dailyAverage: {
      label: 'Daggemiddelde',
      value: '2u 16m',
    },
    averageSession: {
      label: 'Gem. sessie',
      value: '38m',
    },
    achievementsEarned: {
      label: 'Prestaties behaald',
      value: '34 van 104',
    },
  },
  appBlocker: {
    title: 'Blokkeer de <accent>apps.</accent>',
    subtitle: 'Ze blijven op slot tot je timer afloopt.',
    sceneA11y: 'Afleidende apps gaan op slot zolang je focustimer loopt',
    focusMode: 'Focusmodus',
  },
  subjects: {
    title: 'Leer <accent>alles.</accent>',
    subtitle: 'Kies er nu een paar, meer toevoegen kan altijd.',
    addPlaceholder: 'Voeg je eigen vak toe',
    addA11y: 'Vak toevoegen',
  },
  goal: {
    title: 'Begin <accent>klein.</accent>',
    subtitle: 'Kleine dagen maken samen grote maanden.',
    weekly: 'Ongeveer {{hours}}u per week',
    presetEasy: 'Rustig begin',
    presetSteady: 'Gestaag',
    presetFocused: 'Gefocust',
    presetA11y: '{{label}}, {{goal}} per dag',
  },
  notifications: {
    title: 'Kom <accent>elke dag.</accent>',
    subtitle: 'Eén keer per dag om {{time}}. Verder niks.',
    timerTitle: '⚡ Bezig met: {{subject}}',
    timerBody: '⏱️ Studiesessie bezig',
    pause: 'Pauze',
    stop: 'Stop',
  },
} as const;

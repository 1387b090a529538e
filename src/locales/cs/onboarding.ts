/**
 * Czech text for the introductory steps, from the welcome through groups, metrics, app blocking,
 * subjects and the daily goal to notifications. Each step title wraps one phrase in `<accent>`
 * tags, which must stay paired and keep that name so the renderer can style the phrase; word order
 * around them is free. The `metrics` values are fixed sample figures rather than templates, so
 * they carry Czech formatting themselves, such as the decimal comma in "1,4×". The goal texts do
 * take values: hours 7 gives "Asi 7 h týdně", with the unit already in the string.
 */
export const onboarding = {
  goBack: 'Zpět',
  stepOf: 'Krok {{step}} z {{total}}',
  fallbackSubject: 'Učení',
  getStarted: 'Začít',
  allowNotifications: 'Povolit oznámení',
  continue: 'Pokračovat',
  notNow: 'Teď ne',
  notNowA11y: 'Teď ne, nezapínat oznámení',
  welcome: {
    title: 'Vítej v aplikaci <accent>Marlevo</accent>',
    subtitle: 'Zvykni si na soustředěné učení,\nkteré tě bude opravdu bavit.',
  },
  groups: {
    title: 'Učte se <accent>spolu.</accent>',
    subtitle: 'Přidejte se do skupin a stoupejte týdenním žebříčkem.',
    sampleGroup: 'Studijní parta',
    sceneA11y: 'Týdenní žebříček studijní skupiny s kamarády, kteří se právě učí',
  },
  metricsStep: {
    title: 'Měj přehled <accent>o všem.</accent>',
    subtitle: 'Série, hodiny, předměty — všechno automaticky.',
  },
  metrics: {
    currentStreak: {
      label: 'Aktuální série',
      value: '12 dní',
    },
    timeFocused: {
      label: 'Čas soustředění',
      value: '1 h 40 min',
    },
    bestDay: {
      label: 'Nejlepší den',
      value: '3 h 20 min',
    },
    momentum: {
      label: 'Tempo',
      value: '1,4×',
    },
    longestSession: {
      label: 'Nejdelší relace',
      value: '2 h 15 min',
    },
    goldenHours: {
      label: 'Zlaté hodiny',
      value: 'St 9:00',
    },
    topSubject: {
      label: 'Top předmět',
      value: 'Matematika',
    },
    focusPunchCard: {
      label: 'Mapa soustředění',
      value: 'Vrchol v 9:00',
    },
    activeDays: {
      label: 'Aktivní dny',
      value: '21 z 30',
    },
    sessionDepth: {
      label: 'Hloubka relací',
      value: 'Medián 45 min',
    },
    personalRecords: {
      label: 'Osobní rekordy',
      value: 'Za celou dobu',
    },
    subjectDeepDive: {
      label: 'Předměty do hloubky',
      value: '6 předmětů',
    },
    peakHour: {
      label: 'Nejsilnější hodina',
      value: '14:00',
    },
    activityCalendar: {
      label: 'Kalendář aktivity',
      value: '128 relací',
    },
    weeklyProgress: {
      label: 'Týdenní pokrok',
      value: '12 h 30 min',
    },
    subjectEvolution: {
      label: 'Vývoj předmětů',
      value: '+2,4 h',
    },
    goalsHit: {
      label: 'Splněné cíle',
      value: '18×',
    },
    dailyAverage: {
      label: 'Denní průměr',
      value: '2 h 16 min',
    },
    averageSession: {
      label: 'Průměrná relace',
      value: '38 min',
    },
    achievementsEarned: {
      label: 'Získané úspěchy',
      value: '34 ze 104',
    },
  },
  appBlocker: {
    title: 'Zablokuj <accent>aplikace.</accent>',
    subtitle: 'Zůstanou zamčené, dokud časovač nedoběhne.',
    sceneA11y: 'Rušivé aplikace jsou zamčené, dokud běží časovač soustředění',
    focusMode: 'Režim soustředění',
  },
  subjects: {
    title: 'Uč se <accent>cokoli.</accent>',
    subtitle: 'Vyber si jich teď pár, další přidáš kdykoli.',
    addPlaceholder: 'Přidej vlastní',
    addA11y: 'Přidat předmět',
  },
  goal: {
    title: 'Začni <accent>v malém.</accent>',
    subtitle: 'Z malých dnů se skládají velké měsíce.',
    weekly: 'Asi {{hours}} h týdně',
    presetEasy: 'Lehký start',
    presetSteady: 'Stálé tempo',
    presetFocused: 'Naplno',
    presetA11y: '{{label}}, {{goal}} denně',
  },
  notifications: {
    title: 'Uč se <accent>každý den.</accent>',
    subtitle: 'Jednou denně v {{time}}. Nic víc.',
    timerTitle: '⚡ Učení: {{subject}}',
    timerBody: '⏱️ Probíhá relace učení',
    pause: 'Pauza',
    stop: 'Stop',
  },
} as const;

/**
 * Provides the Italian wording for achievements, XP, levels and medals under the same groups and
 * item keys as the Indonesian set. Italian has three plural categories, so counted texts come as
 * `_one`, `_many` and `_other`; `_many` covers numbers such as 1,000,000, and here its wording
 * equals `_other`, so edit both together. A count of 1 gives "Manca 1 giorno" and 5 gives "Mancano
 * 5 giorni", as the verb changes with the noun. `allEarned_one` has no `{{count}}` slot, unlike
 * its siblings. In `progress` the noun follows the goal: "1 di 1 sessione", but "1 di 3 sessioni".
 * Texts containing an apostrophe use double quotes to avoid escaping.
 */
export const achievements = {
  screen: {
    totalsAndNextUp: 'I tuoi totali e i prossimi',
    nextUp: 'Prossimi',
    collections: 'Collezioni',
    levelCostFootnote: 'Ogni livello costa più del precedente.',
    xpHistory: 'Cronologia XP',
    historySubtitle_one: '{{xp}} XP da {{count}} traguardo',
    historySubtitle_many: '{{xp}} XP da {{count}} traguardi',
    historySubtitle_other: '{{xp}} XP da {{count}} traguardi',
  },
  levelCard: {
    aboutLevels: 'Info sui livelli',
    level: 'Livello',
    xpSuffix: ' XP',
    topLevel: 'Livello massimo raggiunto.',
    xpToLevel: '{{xp}} XP al livello {{level}}',
    medalA11y: '{{count}} {{medal}}, vedi tutto',
    earnedOfTotal: '{{earned}} di {{total}} ottenuti',
    xpHistory: 'Cronologia XP',
  },
  levelsSheet: {
    title: 'Livelli',
    subtitle_one: '{{count}} livello · ognuno costa più del precedente',
    subtitle_many: '{{count}} livelli · ognuno costa più del precedente',
    subtitle_other: '{{count}} livelli · ognuno costa più del precedente',
    intro:
      "Ogni traguardo che ottieni ti dà XP, e sono gli XP a stabilire il tuo livello. I livelli dipendono da ciò che completi, mai dal tempo passato nell'app.",
    start: 'Inizio',
    xpAmount: '{{xp}} XP',
    you: 'Tu',
    xpRemaining: '+{{xp}}',
  },
  row: {
    earned: 'Ottenuto · +{{xp}} XP',
    notYet: 'Non ancora · +{{xp}} XP',
    xpGain: '+{{xp}} XP',
  },
  progress: {
    of: '{{done}} di {{goal}}',
    sessions_one: '{{done}} di {{goal}} sessione',
    sessions_many: '{{done}} di {{goal}} sessioni',
    sessions_other: '{{done}} di {{goal}} sessioni',
    days_one: '{{done}} di {{goal}} giorno',
    days_many: '{{done}} di {{goal}} giorni',
    days_other: '{{done}} di {{goal}} giorni',
    subjects_one: '{{done}} di {{goal}} materia',
    subjects_many: '{{done}} di {{goal}} materie',
    subjects_other: '{{done}} di {{goal}} materie',
    weeks_one: '{{done}} di {{goal}} settimana',
    weeks_many: '{{done}} di {{goal}} settimane',
    weeks_other: '{{done}} di {{goal}} settimane',
    months_one: '{{done}} di {{goal}} mese',
    months_many: '{{done}} di {{goal}} mesi',
    months_other: '{{done}} di {{goal}} mesi',
  },
  nextUp: {
    sessionsToGo_one: 'Manca {{count}} sessione',
    sessionsToGo_many: 'Mancano {{count}} sessioni',
    sessionsToGo_other: 'Mancano {{count}} sessioni',
    daysToGo_one: 'Manca {{count}} giorno',
    daysToGo_many: 'Mancano {{count}} giorni',
    daysToGo_other: 'Mancano {{count}} giorni',
    subjectsToGo_one: 'Manca {{count}} materia',
    subjectsToGo_many: 'Mancano {{count}} materie',
    subjectsToGo_other: 'Mancano {{count}} materie',
    minutesToGo_one: 'Manca {{count}} min',
    minutesToGo_many: 'Mancano {{count}} min',
    minutesToGo_other: 'Mancano {{count}} min',
    hoursToGo_one: 'Manca {{count}} ora',
    hoursToGo_many: 'Mancano {{count}} ore',
    hoursToGo_other: 'Mancano {{count}} ore',
  },
  collectionCard: {
    a11y: '{{label}}, {{earned}} di {{total}} ottenuti',
    allEarned_one: 'Tutto ottenuto',
    allEarned_many: 'Tutti ottenuti ({{count}})',
    allEarned_other: 'Tutti ottenuti ({{count}})',
    earnedOf: '{{earned}} di {{total}}',
  },
  collectionSheet: {
    subtitle: '{{earned}} di {{total}} ottenuti · {{blurb}}',
  },
  totals: {
    sessions: 'Sessioni',
    hours_one: 'Ora',
    hours_many: 'Ore',
    hours_other: 'Ore',
    minutes_one: 'Minuto',
    minutes_many: 'Minuti',
    minutes_other: 'Minuti',
    currentStreak: 'Serie attuale',
    daySuffix_one: ' giorno',
    daySuffix_many: ' giorni',
    daySuffix_other: ' giorni',
    activeDays: 'Giorni attivi',
  },
  collections: {
    sessions: {
      label: 'Sessioni',
      blurb: 'Sessioni completate',
    },
    duration: {
      label: 'Ore',
      blurb: 'Tempo di concentrazione',
    },
    streak: {
      label: 'Serie',
      blurb: 'Giorni di fila',
    },
    goal_met: {
      label: 'Obiettivi',
      blurb: 'Obiettivi giornalieri raggiunti',
    },
    subjects: {
      label: 'Materie',
      blurb: 'Materie studiate',
    },
    special: {
      label: 'Speciali',
      blurb: 'Imprese uniche',
    },
  },
  groups: {
    gettingStarted: 'Primi passi',
    deepFocus: 'Concentrazione profonda',
    bigDays: 'Grandi giornate',
    daysStudied: 'Giorni di studio',
    weekends: 'Weekend',
    subjectDepth: 'Profondità per materia',
    earlyBird: 'Mattinieri',
    nightOwl: 'Nottambuli',
    busyDays: 'Giornate piene',
    perfectWeeks: 'Settimane perfette',
    longevity: 'Longevità',
    oneOffs: 'Imprese uniche',
  },
  medals: {
    bronze: 'Bronzo',
    silver: 'Argento',
    gold: 'Oro',
    legendary: 'Leggendario',
  },
  medalBlurbs: {
    bronze: 'gradini di bronzo',
    silver: "gradini d'argento",
    gold: "gradini d'oro",
    legendary: 'i gradini più difficili',
  },
  levels: {
    novice: {
      title: 'Principiante',
      meaning: 'Hai appena iniziato',
    },
    apprentice: {
      title: 'Apprendista',
      meaning: 'Stai imparando le basi',
    },
    student: {
      title: 'Studente',
      meaning: 'Sempre presente, matita temperata',
    },
    scholar: {
      title: 'Studioso',
      meaning: 'Leggi anche le note a piè di pagina',
    },
    adept: {
      title: 'Adepto',
      meaning: 'Sai dove vanno a finire le ore',
    },
    specialist: {
      title: 'Specialista',
      meaning: 'Vai a fondo nelle tue materie',
    },
    expert: {
      title: 'Esperto',
      meaning: 'Fai sembrare facili i capitoli difficili',
    },
    veteran: {
      title: 'Veterano',
      meaning: 'Gli esami non ti fanno più effetto',
    },
    master: {
      title: 'Maestro',
      meaning: 'Studi senza fartelo dire due volte',
    },
    grandmaster: {
      title: 'Gran maestro',
      meaning: 'Pensi con tre capitoli di anticipo',
    },
    champion: {
      title: 'Campione',
      meaning: "Vinci prima che l'esame cominci",
    },
    luminary: {
      title: 'Luminare',
      meaning: 'Illumini tutta la biblioteca',
    },
    virtuoso: {
      title: 'Virtuoso',
      meaning: 'Suoni ogni materia senza spartito',
    },
    sage: {
      title: 'Saggio',
      meaning: 'Rispondi con una domanda migliore',
    },
    paragon: {
      title: 'Modello',
      meaning: 'Tutti vogliono i tuoi appunti',
    },
    titan: {
      title: 'Titano',
      meaning: 'Sollevi interi manuali prima di colazione',
    },
    legend: {
      title: 'Leggenda',
      meaning: 'Nelle aule studio si sussurra il tuo nome',
    },
    myth: {
      title: 'Mito',
      meaning: 'Si dice che gli esami ti divertano',
    },
    immortal: {
      title: 'Immortale',
      meaning: 'I programmi passano, tu resti',
    },
    transcendent: {
      title: 'Trascendente',
      meaning: 'Niente da dimostrare, tutto da imparare',
    },
  },
  items: {
    sessions_1: {
      title: 'Primo passo',
      description: 'Completa la tua prima sessione di studio',
    },
    sessions_3: {
      title: 'Tripletta',
      description: 'Completa 3 sessioni di studio',
    },
    sessions_5: {
      title: 'Batti il cinque',
      description: 'Completa 5 sessioni di studio',
    },
    sessions_10: {
      title: 'Doppia cifra',
      description: 'Completa 10 sessioni di studio',
    },
    sessions_15: {
      title: 'Trovare il ritmo',
      description: 'Completa 15 sessioni di studio',
    },
    sessions_25: {
      title: "La forza dell'abitudine",
      description: 'Completa 25 sessioni di studio',
    },
    sessions_50: {
      title: 'Studio da pro',
      description: 'Completa 50 sessioni di studio',
    },
    sessions_100: {
      title: 'Centurione',
      description: 'Completa 100 sessioni di studio',
    },
    sessions_250: {
      title: 'Ormai sei di casa',
      description: 'Completa 250 sessioni di studio',
    },
    sessions_500: {
      title: 'Partenze a raffica',
      description: 'Completa 500 sessioni di studio',
    },
    sessions_750: {
      title: 'Manchi alla scrivania',
      description: 'Completa 750 sessioni di studio',
    },
    sessions_1000: {
      title: 'Club dei mille',
      description: 'Completa 1.000 sessioni di studio',
    },
    duration_1: {
      title: 'Club di 1 ora',
      description: 'Studia per un totale di 1 ora',
    },
    duration_2: {
      title: 'Due ore fatte',
      description: 'Studia per un totale di 2 ore',
    },
    duration_5: {
      title: 'Club delle 5 ore',
      description: 'Studia per un totale di 5 ore',
    },
    duration_10: {
      title: 'Dieci in cassaforte',
      description: 'Studia per un totale di 10 ore',
    },
    duration_15: {
      title: 'Ci prendi gusto',
      description: 'Studia per un totale di 15 ore',
    },
    duration_25: {
      title: 'Veterano delle 25 ore',
      description: 'Studia per un totale di 25 ore',
    },
    duration_50: {
      title: 'Studioso delle 50 ore',
      description: 'Studia per un totale di 50 ore',
    },
    duration_75: {
      title: 'Pilastro delle 75 ore',
      description: 'Studia per un totale di 75 ore',
    },
    duration_100: {
      title: 'Leggenda delle 100 ore',
      description: 'Studia per un totale di 100 ore',
    },
    duration_150: {
      title: 'Adepto delle 150 ore',
      description: 'Studia per un totale di 150 ore',
    },
    duration_250: {
      title: 'Maestro delle 250 ore',
      description: 'Studia per un totale di 250 ore',
    },
    duration_350: {
      title: 'Virtuoso delle 350 ore',
      description: 'Studia per un totale di 350 ore',
    },
    duration_500: {
      title: 'Saggio delle 500 ore',
      description: 'Studia per un totale di 500 ore',
    },
    duration_750: {
      title: 'Titano delle 750 ore',
      description: 'Studia per un totale di 750 ore',
    },
    duration_1000: {
      title: 'Immortale delle 1.000 ore',
      description: 'Studia per un totale di 1.000 ore',
    },
    duration_1500: {
      title: 'Mito delle 1.500 ore',
      description: 'Studia per un totale di 1.500 ore',
    },
    streak_2: {
      title: 'Di nuovo qui',
      description: 'Studia 2 giorni di fila',
    },
    streak_3: {
      title: "Non c'è due senza tre",
      description: 'Studia 3 giorni di fila',
    },
    streak_5: {
      title: 'Settimana corta',
      description: 'Studia 5 giorni di fila',
    },
    streak_7: {
      title: 'Sette su sette',
      description: 'Studia 7 giorni di fila',
    },
    streak_10: {
      title: 'Dieci di fila',
      description: 'Studia 10 giorni di fila',
    },
    streak_14: {
      title: 'Due settimane di grinta',
      description: 'Studia 14 giorni di fila',
    },
    streak_21: {
      title: 'Zero assenze',
      description: 'Studia 21 giorni di fila',
    },
    streak_30: {
      title: 'Una pagina di calendario',
      description: 'Studia 30 giorni di fila',
    },
    streak_40: {
      title: 'Quaranta e non sentirli',
      description: 'Studia 40 giorni di fila',
    },
    streak_60: {
      title: 'Titano dei due mesi',
      description: 'Studia 60 giorni di fila',
    },
    streak_75: {
      title: "A tre quarti dell'opera",
      description: 'Studia 75 giorni di fila',
    },
    streak_90: {
      title: 'Signore del trimestre',
      description: 'Studia 90 giorni di fila',
    },
    streak_100: {
      title: 'Cento giorni di fuoco',
      description: 'Studia 100 giorni di fila',
    },
    streak_150: {
      title: 'E chi ti ferma più',
      description: 'Studia 150 giorni di fila',
    },
    streak_200: {
      title: 'Duecento tramonti',
      description: 'Studia 200 giorni di fila',
    },
    streak_300: {
      title: "In dirittura d'arrivo",
      description: 'Studia 300 giorni di fila',
    },
    streak_365: {
      title: 'Un giro intorno al Sole',
      description: 'Studia 365 giorni di fila',
    },
    goal_1: {
      title: 'Centro!',
      description: 'Raggiungi il tuo obiettivo di studio giornaliero',
    },
    goal_3: {
      title: 'Non è un caso',
      description: 'Raggiungi il tuo obiettivo giornaliero 3 volte',
    },
    goal_5: {
      title: 'Cinquina',
      description: 'Raggiungi il tuo obiettivo giornaliero 5 volte',
    },
    goal_10: {
      title: 'Dieci e lode',
      description: 'Raggiungi il tuo obiettivo giornaliero 10 volte',
    },
    goal_15: {
      title: 'Obiettivo centrato',
      description: 'Raggiungi il tuo obiettivo giornaliero 15 volte',
    },
    goal_20: {
      title: 'Venti centri',
      description: 'Raggiungi il tuo obiettivo giornaliero 20 volte',
    },
    goal_30: {
      title: 'Una garanzia',
      description: 'Raggiungi il tuo obiettivo giornaliero 30 volte',
    },
    goal_50: {
      title: 'Mano ferma',
      description: 'Raggiungi il tuo obiettivo giornaliero 50 volte',
    },
    goal_75: {
      title: 'Settantacinque centri',
      description: 'Raggiungi il tuo obiettivo giornaliero 75 volte',
    },
    goal_100: {
      title: 'Cento volte a segno',
      description: 'Raggiungi il tuo obiettivo giornaliero 100 volte',
    },
    goal_150: {
      title: 'Non sbagli un colpo',
      description: 'Raggiungi il tuo obiettivo giornaliero 150 volte',
    },
    goal_200: {
      title: 'Il terrore degli obiettivi',
      description: 'Raggiungi il tuo obiettivo giornaliero 200 volte',
    },
    subjects_2: {
      title: 'Nuovi orizzonti',
      description: 'Studia 2 materie diverse',
    },
    subjects_3: {
      title: 'Tre binari',
      description: 'Studia 3 materie diverse',
    },
    subjects_4: {
      title: 'I quattro cantoni',
      description: 'Studia 4 materie diverse',
    },
    subjects_5: {
      title: 'Fritto misto',
      description: 'Studia 5 materie diverse',
    },
    subjects_6: {
      title: 'Zaino pesante',
      description: 'Studia 6 materie diverse',
    },
    subjects_8: {
      title: 'Modalità polpo',
      description: 'Studia 8 materie diverse',
    },
    subjects_10: {
      title: 'Mente rinascimentale',
      description: 'Studia 10 materie diverse',
    },
    subjects_12: {
      title: 'Curiosità senza confini',
      description: 'Studia 12 materie diverse',
    },
    power_hour: {
      title: "Un'ora a tutta forza",
      description: 'Completa una singola sessione di 1 ora',
    },
    deep_work: {
      title: 'Lavoro in profondità',
      description: 'Completa una singola sessione di 2 ore',
    },
    marathoner: {
      title: 'Maratoneta',
      description: 'Completa una singola sessione di 3 ore',
    },
    ultra_focus: {
      title: 'Quali notifiche?',
      description: 'Completa una singola sessione di 4 ore',
    },
    iron_focus: {
      title: "Concentrazione d'acciaio",
      description: 'Completa una singola sessione di 5 ore',
    },
    hyper_focus: {
      title: 'Mezzo turno',
      description: 'Studia 4 ore in un solo giorno',
    },
    big_day_6: {
      title: 'Giornata campale',
      description: 'Studia 6 ore in un solo giorno',
    },
    big_day_8: {
      title: 'Tempo pieno',
      description: 'Studia 8 ore in un solo giorno',
    },
    big_day_10: {
      title: 'Straordinari',
      description: 'Studia 10 ore in un solo giorno',
    },
    days_10: {
      title: 'Un volto noto',
      description: 'Studia in 10 giorni diversi',
    },
    days_25: {
      title: 'Cliente fisso',
      description: 'Studia in 25 giorni diversi',
    },
    days_50: {
      title: 'Cinquanta belle giornate',
      description: 'Studia in 50 giorni diversi',
    },
    days_100: {
      title: 'Cento giorni',
      description: 'Studia in 100 giorni diversi',
    },
    days_200: {
      title: 'Duecento giorni',
      description: 'Studia in 200 giorni diversi',
    },
    days_365: {
      title: 'Un anno, giorno per giorno',
      description: 'Studia in 365 giorni diversi',
    },
    weekend_conqueror: {
      title: 'Conquista del weekend',
      description: 'Studia 3 ore in un solo weekend',
    },
    weekend_10: {
      title: 'Devozione del weekend',
      description: 'Studia 10 ore in un solo weekend',
    },
    weekend_25: {
      title: 'Leggenda del weekend',
      description: 'Studia 25 ore in un solo weekend',
    },
    subject_specialist: {
      title: 'Specialista di materia',
      description: 'Dedica 10 ore a una materia',
    },
    subject_expert: {
      title: 'Esperto di materia',
      description: 'Dedica 25 ore a una materia',
    },
    subject_authority: {
      title: 'Potresti scrivere il manuale',
      description: 'Dedica 50 ore a una materia',
    },
    early_bird: {
      title: 'Allodola',
      description: 'Inizia una sessione prima delle 8:00',
    },
    early_bird_10: {
      title: "Habitué dell'alba",
      description: 'Inizia 10 sessioni prima delle 8:00',
    },
    early_bird_50: {
      title: "Studio all'alba",
      description: 'Inizia 50 sessioni prima delle 8:00',
    },
    night_owl: {
      title: 'Gufo notturno',
      description: 'Inizia una sessione dopo le 21:00',
    },
    night_owl_10: {
      title: 'Habitué di mezzanotte',
      description: 'Inizia 10 sessioni dopo le 21:00',
    },
    night_owl_50: {
      title: 'Studio al chiaro di luna',
      description: 'Inizia 50 sessioni dopo le 21:00',
    },
    busy_3: {
      title: 'Primo, secondo e dolce',
      description: 'Completa 3 sessioni in un giorno',
    },
    busy_5: {
      title: 'Cinque in un giorno',
      description: 'Completa 5 sessioni in un giorno',
    },
    busy_8: {
      title: 'Bis a grande richiesta',
      description: 'Completa 8 sessioni in un giorno',
    },
    perfect_1: {
      title: 'Percorso netto',
      description: "Per una settimana, raggiungi l'obiettivo ogni giorno in cui studi",
    },
    perfect_4: {
      title: 'Un mese senza macchia',
      description: 'Totalizza 4 settimane perfette',
    },
    perfect_12: {
      title: 'Stagione da incorniciare',
      description: 'Totalizza 12 settimane perfette',
    },
    months_3: {
      title: 'Qui per restare',
      description: 'Studia in 3 mesi diversi',
    },
    months_6: {
      title: 'Eroe del semestre',
      description: 'Studia in 6 mesi diversi',
    },
    months_12: {
      title: "Studio tutto l'anno",
      description: 'Studia in 12 mesi diversi',
    },
    welcome: {
      title: 'Si parte!',
      description: 'Apri Marlevo per la prima volta',
    },
    midday_focus: {
      title: 'Cibo per la mente',
      description: 'Studia in qualsiasi momento tra le 12:00 e le 14:00',
    },
    weekend_warrior: {
      title: 'Guerriero del weekend',
      description: 'Studia in entrambi i giorni dello stesso weekend',
    },
  },
} as const;

/**
 * German text for achievements, levels and progress. `_one` and `_other` are chosen by `count`,
 * with 0 taking `_other`. The `progress` strings don't print `count`, so it must be passed beside
 * `done` and `goal`; the noun agrees with the goal, as in "1 von 7 Tagen". Suffixes such as
 * `xpSuffix` start with a space because they are joined straight to a number. Many `items` keys
 * end in a threshold that the description repeats as plain text (`sessions_25`, "25
 * Lernsessions"), so a changed threshold needs both edited. Some titles depend on it too:
 * `duration_250` says ten days, as 250 / 24 is about 10.4.
 */
export const achievements = {
  screen: {
    totalsAndNextUp: 'Deine Bilanz & nächste Erfolge',
    nextUp: 'Als Nächstes',
    collections: 'Sammlungen',
    levelCostFootnote: 'Jedes Level kostet mehr als das vorige.',
    xpHistory: 'XP-Verlauf',
    historySubtitle_one: '{{xp}} XP aus {{count}} Erfolg',
    historySubtitle_other: '{{xp}} XP aus {{count}} Erfolgen',
  },
  levelCard: {
    aboutLevels: 'Infos zu Levels',
    level: 'Level',
    xpSuffix: ' XP',
    topLevel: 'Höchstes Level erreicht.',
    xpToLevel: '{{xp}} XP bis Level {{level}}',
    medalA11y: '{{count}} × {{medal}}, alle ansehen',
    earnedOfTotal: '{{earned}} von {{total}} erhalten',
    xpHistory: 'XP-Verlauf',
  },
  levelsSheet: {
    title: 'Levels',
    subtitle_one: '{{count}} Level · jedes kostet mehr als das vorige',
    subtitle_other: '{{count}} Level · jedes kostet mehr als das vorige',
    intro:
      'Jeder Erfolg bringt dir XP, und deine XP bestimmen dein Level. Du steigst durch das auf, was du schaffst, nie durch bloße Zeit in der App.',
    start: 'Start',
    xpAmount: '{{xp}} XP',
    you: 'Du',
    xpRemaining: '+{{xp}}',
  },
  row: {
    earned: 'Erhalten · +{{xp}} XP',
    notYet: 'Noch nicht · +{{xp}} XP',
    xpGain: '+{{xp}} XP',
  },
  progress: {
    of: '{{done}} von {{goal}}',
    sessions_one: '{{done}} von {{goal}} Session',
    sessions_other: '{{done}} von {{goal}} Sessions',
    days_one: '{{done}} von {{goal}} Tag',
    days_other: '{{done}} von {{goal}} Tagen',
    subjects_one: '{{done}} von {{goal}} Fach',
    subjects_other: '{{done}} von {{goal}} Fächern',
    weeks_one: '{{done}} von {{goal}} Woche',
    weeks_other: '{{done}} von {{goal}} Wochen',
    months_one: '{{done}} von {{goal}} Monat',
    months_other: '{{done}} von {{goal}} Monaten',
  },
  nextUp: {
    sessionsToGo_one: 'Noch {{count}} Session',
    sessionsToGo_other: 'Noch {{count}} Sessions',
    daysToGo_one: 'Noch {{count}} Tag',
    daysToGo_other: 'Noch {{count}} Tage',
    subjectsToGo_one: 'Noch {{count}} Fach',
    subjectsToGo_other: 'Noch {{count}} Fächer',
    minutesToGo_one: 'Noch {{count}} min',
    minutesToGo_other: 'Noch {{count}} min',
    hoursToGo_one: 'Noch {{count}} Stunde',
    hoursToGo_other: 'Noch {{count}} Stunden',
  },
  collectionCard: {
    a11y: '{{label}}, {{earned}} von {{total}} erhalten',
    allEarned_one: 'Alle erhalten',
    allEarned_other: 'Alle {{count}} erhalten',
    earnedOf: '{{earned}} von {{total}}',
  },
  collectionSheet: {
    subtitle: '{{earned}} von {{total}} erhalten · {{blurb}}',
  },
  totals: {
    sessions: 'Sessions',
    hours_one: 'Stunde',
    hours_other: 'Stunden',
    minutes_one: 'Minute',
    minutes_other: 'Minuten',
    currentStreak: 'Aktueller Streak',
    daySuffix_one: ' Tag',
    daySuffix_other: ' Tage',
    activeDays: 'Aktive Tage',
  },
  collections: {
    sessions: {
      label: 'Sessions',
      blurb: 'Abgeschlossene Sessions',
    },
    duration: {
      label: 'Stunden',
      blurb: 'Fokuszeit',
    },
    streak: {
      label: 'Streaks',
      blurb: 'Tage in Folge',
    },
    goal_met: {
      label: 'Ziele',
      blurb: 'Erreichte Tagesziele',
    },
    subjects: {
      label: 'Fächer',
      blurb: 'Gelernte Fächer',
    },
    special: {
      label: 'Spezial',
      blurb: 'Besondere Leistungen',
    },
  },
  groups: {
    gettingStarted: 'Erste Schritte',
    deepFocus: 'Tiefer Fokus',
    bigDays: 'Große Tage',
    daysStudied: 'Lerntage',
    weekends: 'Wochenenden',
    subjectDepth: 'Fachtiefe',
    earlyBird: 'Frühaufsteher',
    nightOwl: 'Nachteule',
    busyDays: 'Volle Tage',
    perfectWeeks: 'Perfekte Wochen',
    longevity: 'Ausdauer',
    oneOffs: 'Einmalig',
  },
  medals: {
    bronze: 'Bronze',
    silver: 'Silber',
    gold: 'Gold',
    legendary: 'Legendär',
  },
  medalBlurbs: {
    bronze: 'Bronzestufen',
    silver: 'Silberstufen',
    gold: 'Goldstufen',
    legendary: 'die schwersten Stufen',
  },
  levels: {
    novice: {
      title: 'Neuling',
      meaning: 'Fängt gerade erst an',
    },
    apprentice: {
      title: 'Lehrling',
      meaning: 'Lernt, wie man lernt',
    },
    student: {
      title: 'Student',
      meaning: 'Kommt mit gespitztem Bleistift',
    },
    scholar: {
      title: 'Gelehrter',
      meaning: 'Liest auch die Fußnoten',
    },
    adept: {
      title: 'Könner',
      meaning: 'Weiß, wo die Stunden bleiben',
    },
    specialist: {
      title: 'Spezialist',
      meaning: 'Taucht tief ein und bleibt dort',
    },
    expert: {
      title: 'Experte',
      meaning: 'Lässt schwere Kapitel leicht aussehen',
    },
    veteran: {
      title: 'Veteran',
      meaning: 'Bleibt in der Prüfungsphase gelassen',
    },
    master: {
      title: 'Meister',
      meaning: 'Lässt sich nicht zweimal bitten',
    },
    grandmaster: {
      title: 'Großmeister',
      meaning: 'Denkt drei Kapitel voraus',
    },
    champion: {
      title: 'Champion',
      meaning: 'Gewinnt, bevor die Prüfung beginnt',
    },
    luminary: {
      title: 'Leuchtturm',
      meaning: 'Erhellt die ganze Bibliothek',
    },
    virtuoso: {
      title: 'Virtuose',
      meaning: 'Kennt alles in- und auswendig',
    },
    sage: {
      title: 'Weiser',
      meaning: 'Antwortet mit einer besseren Frage',
    },
    paragon: {
      title: 'Vorbild',
      meaning: 'Hat die Notizen, die alle wollen',
    },
    titan: {
      title: 'Titan',
      meaning: 'Stemmt Lehrbücher vor dem Frühstück',
    },
    legend: {
      title: 'Legende',
      meaning: 'Sorgt im Lesesaal für Getuschel',
    },
    myth: {
      title: 'Mythos',
      meaning: 'Soll Prüfungswochen sogar mögen',
    },
    immortal: {
      title: 'Unsterblich',
      meaning: 'Hat jeden Lehrplan überlebt',
    },
    transcendent: {
      title: 'Überirdisch',
      meaning: 'Nichts zu beweisen, alles zu lernen',
    },
  },
  items: {
    sessions_1: {
      title: 'Erste Seite',
      description: 'Schließe deine erste Lernsession ab',
    },
    sessions_3: {
      title: 'Hattrick',
      description: 'Schließe 3 Lernsessions ab',
    },
    sessions_5: {
      title: 'Gib mir fünf',
      description: 'Schließe 5 Lernsessions ab',
    },
    sessions_10: {
      title: 'Zweistellig',
      description: 'Schließe 10 Lernsessions ab',
    },
    sessions_15: {
      title: 'Im Rhythmus',
      description: 'Schließe 15 Lernsessions ab',
    },
    sessions_25: {
      title: 'Gewohnheitstier',
      description: 'Schließe 25 Lernsessions ab',
    },
    sessions_50: {
      title: 'Fünfzig frische Starts',
      description: 'Schließe 50 Lernsessions ab',
    },
    sessions_100: {
      title: 'Zenturio',
      description: 'Schließe 100 Lernsessions ab',
    },
    sessions_250: {
      title: 'Gehört zum Inventar',
      description: 'Schließe 250 Lernsessions ab',
    },
    sessions_500: {
      title: 'Serienstarter',
      description: 'Schließe 500 Lernsessions ab',
    },
    sessions_750: {
      title: 'Der Schreibtisch vermisst dich',
      description: 'Schließe 750 Lernsessions ab',
    },
    sessions_1000: {
      title: 'Tausend Anfänge',
      description: 'Schließe 1.000 Lernsessions ab',
    },
    duration_1: {
      title: '1-Stunden-Club',
      description: 'Lerne insgesamt 1 Stunde',
    },
    duration_2: {
      title: 'Doppelstunde',
      description: 'Lerne insgesamt 2 Stunden',
    },
    duration_5: {
      title: 'Sitzfleisch',
      description: 'Lerne insgesamt 5 Stunden',
    },
    duration_10: {
      title: 'Zehn auf dem Konto',
      description: 'Lerne insgesamt 10 Stunden',
    },
    duration_15: {
      title: 'Gut eingelebt',
      description: 'Lerne insgesamt 15 Stunden',
    },
    duration_25: {
      title: 'Ein Tag und ein bisschen',
      description: 'Lerne insgesamt 25 Stunden',
    },
    duration_50: {
      title: 'Zwei Tage abgetaucht',
      description: 'Lerne insgesamt 50 Stunden',
    },
    duration_75: {
      title: 'Drei Tage pur',
      description: 'Lerne insgesamt 75 Stunden',
    },
    duration_100: {
      title: 'Dreistellig',
      description: 'Lerne insgesamt 100 Stunden',
    },
    duration_150: {
      title: 'Sechstagewoche',
      description: 'Lerne insgesamt 150 Stunden',
    },
    duration_250: {
      title: 'Zehn Tage klüger',
      description: 'Lerne insgesamt 250 Stunden',
    },
    duration_350: {
      title: 'Zwei Wochen Fokus',
      description: 'Lerne insgesamt 350 Stunden',
    },
    duration_500: {
      title: 'Ein halbes Tausend',
      description: 'Lerne insgesamt 500 Stunden',
    },
    duration_750: {
      title: 'Ein Monat voller Stunden',
      description: 'Lerne insgesamt 750 Stunden',
    },
    duration_1000: {
      title: '1.000 Stunden unsterblich',
      description: 'Lerne insgesamt 1.000 Stunden',
    },
    duration_1500: {
      title: '1.500-Stunden-Mythos',
      description: 'Lerne insgesamt 1.500 Stunden',
    },
    streak_2: {
      title: 'Lust auf mehr',
      description: 'Lerne 2 Tage in Folge',
    },
    streak_3: {
      title: '3-Tage-Streak',
      description: 'Lerne 3 Tage in Folge',
    },
    streak_5: {
      title: 'Schulwoche',
      description: 'Lerne 5 Tage in Folge',
    },
    streak_7: {
      title: 'Sieben auf einen Streich',
      description: 'Lerne 7 Tage in Folge',
    },
    streak_10: {
      title: 'Läuft bei dir',
      description: 'Lerne 10 Tage in Folge',
    },
    streak_14: {
      title: 'Zweimal durch die Woche',
      description: 'Lerne 14 Tage in Folge',
    },
    streak_21: {
      title: 'Schwänzen? Niemals',
      description: 'Lerne 21 Tage in Folge',
    },
    streak_30: {
      title: 'Volles Kalenderblatt',
      description: 'Lerne 30 Tage in Folge',
    },
    streak_40: {
      title: 'Starke Vierzig',
      description: 'Lerne 40 Tage in Folge',
    },
    streak_60: {
      title: 'Sechzig am Stück',
      description: 'Lerne 60 Tage in Folge',
    },
    streak_75: {
      title: 'Starke Fünfundsiebzig',
      description: 'Lerne 75 Tage in Folge',
    },
    streak_90: {
      title: 'Dauerkarte',
      description: 'Lerne 90 Tage in Folge',
    },
    streak_100: {
      title: 'Dauerbrenner',
      description: 'Lerne 100 Tage in Folge',
    },
    streak_150: {
      title: 'Kaum zu bremsen',
      description: 'Lerne 150 Tage in Folge',
    },
    streak_200: {
      title: 'Zweihundert Sonnenuntergänge',
      description: 'Lerne 200 Tage in Folge',
    },
    streak_300: {
      title: 'Zielgerade',
      description: 'Lerne 300 Tage in Folge',
    },
    streak_365: {
      title: 'Einmal um die Sonne',
      description: 'Lerne 365 Tage in Folge',
    },
    goal_1: {
      title: 'Volltreffer',
      description: 'Erreiche dein tägliches Lernziel',
    },
    goal_3: {
      title: 'Kein Zufall',
      description: 'Erreiche dein Tagesziel 3-mal',
    },
    goal_5: {
      title: 'Eine Handvoll Siege',
      description: 'Erreiche dein Tagesziel 5-mal',
    },
    goal_10: {
      title: 'Zehn von zehn',
      description: 'Erreiche dein Tagesziel 10-mal',
    },
    goal_15: {
      title: 'Zielstrebig',
      description: 'Erreiche dein Tagesziel 15-mal',
    },
    goal_20: {
      title: 'Wort gehalten',
      description: 'Erreiche dein Tagesziel 20-mal',
    },
    goal_30: {
      title: 'Auf dich ist Verlass',
      description: 'Erreiche dein Tagesziel 30-mal',
    },
    goal_50: {
      title: 'Ruhige Hand',
      description: 'Erreiche dein Tagesziel 50-mal',
    },
    goal_75: {
      title: 'Wie ein Uhrwerk',
      description: 'Erreiche dein Tagesziel 75-mal',
    },
    goal_100: {
      title: 'Hundertmal ins Schwarze',
      description: 'Erreiche dein Tagesziel 100-mal',
    },
    goal_150: {
      title: 'Selten daneben',
      description: 'Erreiche dein Tagesziel 150-mal',
    },
    goal_200: {
      title: 'Ziele zittern vor dir',
      description: 'Erreiche dein Tagesziel 200-mal',
    },
    subjects_2: {
      title: 'Zweigleisig',
      description: 'Lerne 2 verschiedene Fächer',
    },
    subjects_3: {
      title: 'Dreikampf',
      description: 'Lerne 3 verschiedene Fächer',
    },
    subjects_4: {
      title: 'Vierblättriges Kleeblatt',
      description: 'Lerne 4 verschiedene Fächer',
    },
    subjects_5: {
      title: 'Bunte Tüte',
      description: 'Lerne 5 verschiedene Fächer',
    },
    subjects_6: {
      title: 'Schwerer Rucksack',
      description: 'Lerne 6 verschiedene Fächer',
    },
    subjects_8: {
      title: 'Krakenmodus',
      description: 'Lerne 8 verschiedene Fächer',
    },
    subjects_10: {
      title: 'Wandelndes Lexikon',
      description: 'Lerne 10 verschiedene Fächer',
    },
    subjects_12: {
      title: 'Neugierig auf alles',
      description: 'Lerne 12 verschiedene Fächer',
    },
    power_hour: {
      title: 'Power-Stunde',
      description: 'Schließe eine Session von 1 Stunde ab',
    },
    deep_work: {
      title: 'Deep Work',
      description: 'Schließe eine Session von 2 Stunden ab',
    },
    marathoner: {
      title: 'Marathon',
      description: 'Schließe eine Session von 3 Stunden ab',
    },
    ultra_focus: {
      title: 'Welches Handy?',
      description: 'Schließe eine Session von 4 Stunden ab',
    },
    iron_focus: {
      title: 'Eiserner Fokus',
      description: 'Schließe eine Session von 5 Stunden ab',
    },
    hyper_focus: {
      title: 'Halbe Schicht',
      description: 'Lerne 4 Stunden an einem Tag',
    },
    big_day_6: {
      title: 'Großer Tag am Schreibtisch',
      description: 'Lerne 6 Stunden an einem Tag',
    },
    big_day_8: {
      title: 'Volle Schicht',
      description: 'Lerne 8 Stunden an einem Tag',
    },
    big_day_10: {
      title: 'Überstunden',
      description: 'Lerne 10 Stunden an einem Tag',
    },
    days_10: {
      title: 'Bekanntes Gesicht',
      description: 'Lerne an 10 verschiedenen Tagen',
    },
    days_25: {
      title: 'Stammgast',
      description: 'Lerne an 25 verschiedenen Tagen',
    },
    days_50: {
      title: 'Fünfzig gute Tage',
      description: 'Lerne an 50 verschiedenen Tagen',
    },
    days_100: {
      title: 'Ehrentafel',
      description: 'Lerne an 100 verschiedenen Tagen',
    },
    days_200: {
      title: 'Eher Regel als Ausnahme',
      description: 'Lerne an 200 verschiedenen Tagen',
    },
    days_365: {
      title: 'Ein Jahr voller Lerntage',
      description: 'Lerne an 365 verschiedenen Tagen',
    },
    weekend_conqueror: {
      title: 'Wochenende gut genutzt',
      description: 'Lerne 3 Stunden an einem Wochenende',
    },
    weekend_10: {
      title: 'Vorgezogener Montag',
      description: 'Lerne 10 Stunden an einem Wochenende',
    },
    weekend_25: {
      title: 'Zwei Tage, ein Schreibtisch',
      description: 'Lerne 25 Stunden an einem Wochenende',
    },
    subject_specialist: {
      title: 'Die Grundlagen sitzen',
      description: 'Verbringe 10 Stunden mit einem Fach',
    },
    subject_expert: {
      title: 'Frag mich, was du willst',
      description: 'Verbringe 25 Stunden mit einem Fach',
    },
    subject_authority: {
      title: 'Reif fürs eigene Lehrbuch',
      description: 'Verbringe 50 Stunden mit einem Fach',
    },
    early_bird: {
      title: 'Frühaufsteher',
      description: 'Starte eine Session vor 8:00 Uhr',
    },
    early_bird_10: {
      title: 'Schneller als der Wecker',
      description: 'Starte 10 Sessions vor 8:00 Uhr',
    },
    early_bird_50: {
      title: 'Weckt die Sonne',
      description: 'Starte 50 Sessions vor 8:00 Uhr',
    },
    night_owl: {
      title: 'Nachteule',
      description: 'Starte eine Session nach 21:00 Uhr',
    },
    night_owl_10: {
      title: 'Nachtschicht',
      description: 'Starte 10 Sessions nach 21:00 Uhr',
    },
    night_owl_50: {
      title: 'Per Du mit dem Mond',
      description: 'Starte 50 Sessions nach 21:00 Uhr',
    },
    busy_3: {
      title: 'Drei-Gänge-Tag',
      description: 'Schließe 3 Sessions an einem Tag ab',
    },
    busy_5: {
      title: 'Stück in fünf Akten',
      description: 'Schließe 5 Sessions an einem Tag ab',
    },
    busy_8: {
      title: 'Zugabe! Zugabe!',
      description: 'Schließe 8 Sessions an einem Tag ab',
    },
    perfect_1: {
      title: 'Weiße Weste',
      description: 'Erreiche eine Woche lang dein Ziel an jedem Tag, an dem du lernst',
    },
    perfect_4: {
      title: 'Makelloser Monat',
      description: 'Schaffe 4 perfekte Wochen',
    },
    perfect_12: {
      title: 'Tadellose Saison',
      description: 'Schaffe 12 perfekte Wochen',
    },
    months_3: {
      title: 'Gekommen, um zu bleiben',
      description: 'Lerne in 3 verschiedenen Monaten',
    },
    months_6: {
      title: 'Ein halbes Jahr dabei',
      description: 'Lerne in 6 verschiedenen Monaten',
    },
    months_12: {
      title: 'Alle zwölf Blätter',
      description: 'Lerne in 12 verschiedenen Monaten',
    },
    welcome: {
      title: 'Willkommen an Bord',
      description: 'Öffne Marlevo zum ersten Mal',
    },
    midday_focus: {
      title: 'Futter fürs Hirn',
      description: 'Lerne irgendwann zwischen 12:00 und 14:00 Uhr',
    },
    weekend_warrior: {
      title: 'Wochenendheld',
      description: 'Lerne an beiden Tagen desselben Wochenendes',
    },
  },
} as const;

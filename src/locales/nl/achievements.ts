/**
 * Supplies the Dutch texts for achievements, levels and medals. Keys ending in _one and _other are
 * plural forms picked by a count, following the i18next convention; progress texts don't print
 * that count, so it must accompany done and goal: 3, 10 and count 10 give "3 van 10 sessies". Hour
 * forms match because "uur" stays unchanged after a number. Leading spaces in xpSuffix and
 * daySuffix separate the unit from the number before it. Thresholds in descriptions are fixed
 * text: sessions_250 says 250, so a new threshold needs new wording. ultra_focus means 4 hours in
 * one session, hyper_focus 4 hours across one day.
 */
export const achievements = {
  screen: {
    totalsAndNextUp: 'Je totalen & wat er nu komt',
    nextUp: 'Hierna',
    collections: 'Collecties',
    levelCostFootnote: 'Elk level kost meer dan het vorige.',
    xpHistory: 'XP-geschiedenis',
    historySubtitle_one: '{{xp}} XP uit {{count}} prestatie',
    historySubtitle_other: '{{xp}} XP uit {{count}} prestaties',
  },
  levelCard: {
    aboutLevels: 'Over levels',
    level: 'Level',
    xpSuffix: ' XP',
    topLevel: 'Hoogste level bereikt.',
    xpToLevel: '{{xp}} XP tot level {{level}}',
    medalA11y: '{{count}} {{medal}}, alles bekijken',
    earnedOfTotal: '{{earned}} van {{total}} behaald',
    xpHistory: 'XP-geschiedenis',
  },
  levelsSheet: {
    title: 'Levels',
    subtitle_one: '{{count}} level · elk level kost meer dan het vorige',
    subtitle_other: '{{count}} levels · elk level kost meer dan het vorige',
    intro:
      'Elke prestatie die je behaalt levert XP op, en je XP bepaalt je level. Levels verdien je met wat je voltooit, nooit met de tijd die je in de app doorbrengt.',
    start: 'Start',
    xpAmount: '{{xp}} XP',
    you: 'Jij',
    xpRemaining: '+{{xp}}',
  },
  row: {
    earned: 'Behaald · +{{xp}} XP',
    notYet: 'Nog niet · +{{xp}} XP',
    xpGain: '+{{xp}} XP',
  },
  progress: {
    of: '{{done}} van {{goal}}',
    sessions_one: '{{done}} van {{goal}} sessie',
    sessions_other: '{{done}} van {{goal}} sessies',
    days_one: '{{done}} van {{goal}} dag',
    days_other: '{{done}} van {{goal}} dagen',
    subjects_one: '{{done}} van {{goal}} vak',
    subjects_other: '{{done}} van {{goal}} vakken',
    weeks_one: '{{done}} van {{goal}} week',
    weeks_other: '{{done}} van {{goal}} weken',
    months_one: '{{done}} van {{goal}} maand',
    months_other: '{{done}} van {{goal}} maanden',
  },
  nextUp: {
    sessionsToGo_one: 'Nog {{count}} sessie',
    sessionsToGo_other: 'Nog {{count}} sessies',
    daysToGo_one: 'Nog {{count}} dag',
    daysToGo_other: 'Nog {{count}} dagen',
    subjectsToGo_one: 'Nog {{count}} vak',
    subjectsToGo_other: 'Nog {{count}} vakken',
    minutesToGo_one: 'Nog {{count}} min',
    minutesToGo_other: 'Nog {{count}} min',
    hoursToGo_one: 'Nog {{count}} uur',
    hoursToGo_other: 'Nog {{count}} uur',
  },
  collectionCard: {
    a11y: '{{label}}, {{earned}} van {{total}} behaald',
    allEarned_one: 'Alle {{count}} behaald',
    allEarned_other: 'Alle {{count}} behaald',
    earnedOf: '{{earned}} van {{total}}',
  },
  collectionSheet: {
    subtitle: '{{earned}} van {{total}} behaald · {{blurb}}',
  },
  totals: {
    sessions: 'Sessies',
    hours_one: 'Uur',
    hours_other: 'Uur',
    minutes_one: 'Minuut',
    minutes_other: 'Minuten',
    currentStreak: 'Huidige reeks',
    daySuffix_one: ' dag',
    daySuffix_other: ' dagen',
    activeDays: 'Actieve dagen',
  },
  collections: {
    sessions: {
      label: 'Sessies',
      blurb: 'Voltooide sessies',
    },
    duration: {
      label: 'Uren',
      blurb: 'Tijd gefocust',
    },
    streak: {
      label: 'Reeksen',
      blurb: 'Dagen achter elkaar',
    },
    goal_met: {
      label: 'Doelen',
      blurb: 'Dagdoelen gehaald',
    },
    subjects: {
      label: 'Vakken',
      blurb: 'Gestudeerde vakken',
    },
    special: {
      label: 'Speciaal',
      blurb: 'Unieke prestaties',
    },
  },
  groups: {
    gettingStarted: 'Op weg',
    deepFocus: 'Diepe focus',
    bigDays: 'Grote dagen',
    daysStudied: 'Studiedagen',
    weekends: 'Weekenden',
    subjectDepth: 'Diepgang per vak',
    earlyBird: 'Vroege vogel',
    nightOwl: 'Nachtuil',
    busyDays: 'Drukke dagen',
    perfectWeeks: 'Perfecte weken',
    longevity: 'Lange adem',
    oneOffs: 'Eenmalig',
  },
  medals: {
    bronze: 'Brons',
    silver: 'Zilver',
    gold: 'Goud',
    legendary: 'Legendarisch',
  },
  medalBlurbs: {
    bronze: 'bronzen treden',
    silver: 'zilveren treden',
    gold: 'gouden treden',
    legendary: 'de zwaarste treden',
  },
  levels: {
    novice: {
      title: 'Beginner',
      meaning: 'Net begonnen',
    },
    apprentice: {
      title: 'Leerling',
      meaning: 'Leert de kneepjes',
    },
    student: {
      title: 'Student',
      meaning: 'Studeert serieus',
    },
    scholar: {
      title: 'Geleerde',
      meaning: 'Neemt leren serieus',
    },
    adept: {
      title: 'Ingewijde',
      meaning: 'Bedreven door oefening',
    },
    specialist: {
      title: 'Specialist',
      meaning: 'Gaat de diepte in met je vakken',
    },
    expert: {
      title: 'Expert',
      meaning: 'Kent het werk door en door',
    },
    veteran: {
      title: 'Veteraan',
      meaning: 'Jaren oefening achter de rug',
    },
    master: {
      title: 'Meester',
      meaning: 'Beheerst de gewoonte volledig',
    },
    grandmaster: {
      title: 'Grootmeester',
      meaning: 'Hoort bij de allerbesten',
    },
    champion: {
      title: 'Kampioen',
      meaning: 'Bewezen aan de top',
    },
    luminary: {
      title: 'Lichtbaken',
      meaning: 'Iemand van wie anderen leren',
    },
    virtuoso: {
      title: 'Virtuoos',
      meaning: 'Briljant door puur vakmanschap',
    },
    sage: {
      title: 'Wijze',
      meaning: 'Wijs door lange studie',
    },
    paragon: {
      title: 'Toonbeeld',
      meaning: 'Het voorbeeld waar iedereen naar wijst',
    },
    titan: {
      title: 'Titaan',
      meaning: 'Werkt op een schaal die weinigen halen',
    },
    legend: {
      title: 'Legende',
      meaning: 'Jaren later nog steeds besproken',
    },
    myth: {
      title: 'Mythe',
      meaning: 'Bijna te mooi om waar te zijn',
    },
    immortal: {
      title: 'Onsterfelijk',
      meaning: 'Een record dat jou overleeft',
    },
    transcendent: {
      title: 'Verheven',
      meaning: 'Voorbij de top van de schaal',
    },
  },
  items: {
    sessions_1: {
      title: 'Eerste stap',
      description: 'Voltooi je eerste studiesessie',
    },
    sessions_3: {
      title: 'Hattrick',
      description: 'Voltooi 3 studiesessies',
    },
    sessions_5: {
      title: 'Op weg',
      description: 'Voltooi 5 studiesessies',
    },
    sessions_10: {
      title: 'Dubbele cijfers',
      description: 'Voltooi 10 studiesessies',
    },
    sessions_15: {
      title: 'Ritme vinden',
      description: 'Voltooi 15 studiesessies',
    },
    sessions_25: {
      title: 'Gewoontedier',
      description: 'Voltooi 25 studiesessies',
    },
    sessions_50: {
      title: 'Vijftig frisse starts',
      description: 'Voltooi 50 studiesessies',
    },
    sessions_100: {
      title: 'Centurion',
      description: 'Voltooi 100 studiesessies',
    },
    sessions_250: {
      title: 'Deel van het meubilair',
      description: 'Voltooi 250 studiesessies',
    },
    sessions_500: {
      title: 'Onstuitbaar',
      description: 'Voltooi 500 studiesessies',
    },
    sessions_750: {
      title: 'Je bureau mist je',
      description: 'Voltooi 750 studiesessies',
    },
    sessions_1000: {
      title: 'Duizendclub',
      description: 'Voltooi 1.000 studiesessies',
    },
    duration_1: {
      title: '1-uursclub',
      description: 'Studeer in totaal 1 uur',
    },
    duration_2: {
      title: 'Twee uur binnen',
      description: 'Studeer in totaal 2 uur',
    },
    duration_5: {
      title: '5-uursclub',
      description: 'Studeer in totaal 5 uur',
    },
    duration_10: {
      title: 'Studiemeester',
      description: 'Studeer in totaal 10 uur',
    },
    duration_15: {
      title: 'Diepgang opbouwen',
      description: 'Studeer in totaal 15 uur',
    },
    duration_25: {
      title: '25-uursveteraan',
      description: 'Studeer in totaal 25 uur',
    },
    duration_50: {
      title: '50-uursgeleerde',
      description: 'Studeer in totaal 50 uur',
    },
    duration_75: {
      title: '75-uurskampioen',
      description: 'Studeer in totaal 75 uur',
    },
    duration_100: {
      title: '100-uurslegende',
      description: 'Studeer in totaal 100 uur',
    },
    duration_150: {
      title: '150-uursexpert',
      description: 'Studeer in totaal 150 uur',
    },
    duration_250: {
      title: '250-uursmeester',
      description: 'Studeer in totaal 250 uur',
    },
    duration_350: {
      title: '350-uursvirtuoos',
      description: 'Studeer in totaal 350 uur',
    },
    duration_500: {
      title: '500-uurswijze',
      description: 'Studeer in totaal 500 uur',
    },
    duration_750: {
      title: '750-uurstitaan',
      description: 'Studeer in totaal 750 uur',
    },
    duration_1000: {
      title: '1.000-uursonsterfelijke',
      description: 'Studeer in totaal 1.000 uur',
    },
    duration_1500: {
      title: '1.500-uursmythe',
      description: 'Studeer in totaal 1.500 uur',
    },
    streak_2: {
      title: 'Weer terug',
      description: 'Studeer 2 dagen achter elkaar',
    },
    streak_3: {
      title: 'Reeks van 3 dagen',
      description: 'Studeer 3 dagen achter elkaar',
    },
    streak_5: {
      title: 'Schoolweek',
      description: 'Studeer 5 dagen achter elkaar',
    },
    streak_7: {
      title: 'Zeven op zeven',
      description: 'Studeer 7 dagen achter elkaar',
    },
    streak_10: {
      title: 'Tien op een rij',
      description: 'Studeer 10 dagen achter elkaar',
    },
    streak_14: {
      title: 'Twee weken knallen',
      description: 'Studeer 14 dagen achter elkaar',
    },
    streak_21: {
      title: 'Drie weken present',
      description: 'Studeer 21 dagen achter elkaar',
    },
    streak_30: {
      title: 'Koning van regelmaat',
      description: 'Studeer 30 dagen achter elkaar',
    },
    streak_40: {
      title: 'Veertig dagen op koers',
      description: 'Studeer 40 dagen achter elkaar',
    },
    streak_60: {
      title: 'Twee-maandentitaan',
      description: 'Studeer 60 dagen achter elkaar',
    },
    streak_75: {
      title: 'Op driekwart',
      description: 'Studeer 75 dagen achter elkaar',
    },
    streak_90: {
      title: 'Kwartaalmeester',
      description: 'Studeer 90 dagen achter elkaar',
    },
    streak_100: {
      title: 'Reeks van honderd',
      description: 'Studeer 100 dagen achter elkaar',
    },
    streak_150: {
      title: 'Niet te stoppen',
      description: 'Studeer 150 dagen achter elkaar',
    },
    streak_200: {
      title: 'Halfjaarheld',
      description: 'Studeer 200 dagen achter elkaar',
    },
    streak_300: {
      title: 'De laatste loodjes',
      description: 'Studeer 300 dagen achter elkaar',
    },
    streak_365: {
      title: 'Een heel jaar',
      description: 'Studeer 365 dagen achter elkaar',
    },
    goal_1: {
      title: 'Doelgericht',
      description: 'Haal je dagelijkse studiedoel',
    },
    goal_3: {
      title: 'Drie keer raak',
      description: 'Haal je dagdoel 3 keer',
    },
    goal_5: {
      title: 'Een handvol zeges',
      description: 'Haal je dagdoel 5 keer',
    },
    goal_10: {
      title: 'Tien met een griffel',
      description: 'Haal je dagdoel 10 keer',
    },
    goal_15: {
      title: 'Doelpuntenmaker',
      description: 'Haal je dagdoel 15 keer',
    },
    goal_20: {
      title: 'Twintig erbij',
      description: 'Haal je dagdoel 20 keer',
    },
    goal_30: {
      title: 'Maand vol doelen',
      description: 'Haal je dagdoel 30 keer',
    },
    goal_50: {
      title: 'Recht op je doel af',
      description: 'Haal je dagdoel 50 keer',
    },
    goal_75: {
      title: 'Doel na doel',
      description: 'Haal je dagdoel 75 keer',
    },
    goal_100: {
      title: 'Honderd keer raak',
      description: 'Haal je dagdoel 100 keer',
    },
    goal_150: {
      title: 'Zelden mis',
      description: 'Haal je dagdoel 150 keer',
    },
    goal_200: {
      title: 'Onsterfelijke doelen',
      description: 'Haal je dagdoel 200 keer',
    },
    subjects_2: {
      title: 'Uitbreiden',
      description: 'Studeer 2 verschillende vakken',
    },
    subjects_3: {
      title: 'Drie sporen',
      description: 'Studeer 3 verschillende vakken',
    },
    subjects_4: {
      title: 'Vakkenverkenner',
      description: 'Studeer 4 verschillende vakken',
    },
    subjects_5: {
      title: 'Van alles wat',
      description: 'Studeer 5 verschillende vakken',
    },
    subjects_6: {
      title: 'Zware rugzak',
      description: 'Studeer 6 verschillende vakken',
    },
    subjects_8: {
      title: 'Duizendpoot',
      description: 'Studeer 8 verschillende vakken',
    },
    subjects_10: {
      title: 'Renaissancegeleerde',
      description: 'Studeer 10 verschillende vakken',
    },
    subjects_12: {
      title: 'Universele geest',
      description: 'Studeer 12 verschillende vakken',
    },
    power_hour: {
      title: 'Power hour',
      description: 'Voltooi één sessie van 1 uur',
    },
    deep_work: {
      title: 'Deep work',
      description: 'Voltooi één sessie van 2 uur',
    },
    marathoner: {
      title: 'Marathonloper',
      description: 'Voltooi één sessie van 3 uur',
    },
    ultra_focus: {
      title: 'Welke meldingen?',
      description: 'Voltooi één sessie van 4 uur',
    },
    iron_focus: {
      title: 'IJzeren focus',
      description: 'Voltooi één sessie van 5 uur',
    },
    hyper_focus: {
      title: 'Hyperfocus',
      description: 'Studeer 4 uur op één dag',
    },
    big_day_6: {
      title: 'Dagje blokken',
      description: 'Studeer 6 uur op één dag',
    },
    big_day_8: {
      title: 'Volle werkdag',
      description: 'Studeer 8 uur op één dag',
    },
    big_day_10: {
      title: 'Monumentale dag',
      description: 'Studeer 10 uur op één dag',
    },
    days_10: {
      title: 'Bekend gezicht',
      description: 'Studeer op 10 verschillende dagen',
    },
    days_25: {
      title: 'Stamgast',
      description: 'Studeer op 25 verschillende dagen',
    },
    days_50: {
      title: 'Vijftig goede dagen',
      description: 'Studeer op 50 verschillende dagen',
    },
    days_100: {
      title: 'Op de erelijst',
      description: 'Studeer op 100 verschillende dagen',
    },
    days_200: {
      title: 'Vaker wel dan niet',
      description: 'Studeer op 200 verschillende dagen',
    },
    days_365: {
      title: 'Een jaar aan dagen',
      description: 'Studeer op 365 verschillende dagen',
    },
    weekend_conqueror: {
      title: 'Weekendveroveraar',
      description: 'Studeer 3 uur in één weekend',
    },
    weekend_10: {
      title: 'Maandag kwam vroeg',
      description: 'Studeer 10 uur in één weekend',
    },
    weekend_25: {
      title: 'Twee dagen, één bureau',
      description: 'Studeer 25 uur in één weekend',
    },
    subject_specialist: {
      title: 'De basis voorbij',
      description: 'Besteed 10 uur aan één vak',
    },
    subject_expert: {
      title: 'Vraag maar raak',
      description: 'Besteed 25 uur aan één vak',
    },
    subject_authority: {
      title: 'Schrijf het boek zelf maar',
      description: 'Besteed 50 uur aan één vak',
    },
    early_bird: {
      title: 'Vroege vogel',
      description: 'Start een sessie vóór 8:00',
    },
    early_bird_10: {
      title: 'Vaste gast bij dageraad',
      description: 'Start 10 sessies vóór 8:00',
    },
    early_bird_50: {
      title: 'Jij wekt de zon',
      description: 'Start 50 sessies vóór 8:00',
    },
    night_owl: {
      title: 'Nachtuil',
      description: 'Start een sessie na 21:00',
    },
    night_owl_10: {
      title: 'Vaste gast om middernacht',
      description: 'Start 10 sessies na 21:00',
    },
    night_owl_50: {
      title: 'Maanlichtgeleerde',
      description: 'Start 50 sessies na 21:00',
    },
    busy_3: {
      title: 'Driegangendag',
      description: 'Voltooi 3 sessies op één dag',
    },
    busy_5: {
      title: 'In vijf bedrijven',
      description: 'Voltooi 5 sessies op één dag',
    },
    busy_8: {
      title: 'Nog een toegift!',
      description: 'Voltooi 8 sessies op één dag',
    },
    perfect_1: {
      title: 'Alles raak',
      description: 'Haal je doel op elke dag dat je studeerde in één week',
    },
    perfect_4: {
      title: 'Vlekkeloze maand',
      description: 'Haal 4 perfecte weken',
    },
    perfect_12: {
      title: 'Foutloos kwartaal',
      description: 'Haal 12 perfecte weken',
    },
    months_3: {
      title: 'Een blijvertje',
      description: 'Studeer in 3 verschillende maanden',
    },
    months_6: {
      title: 'Een halfjaar verder',
      description: 'Studeer in 6 verschillende maanden',
    },
    months_12: {
      title: 'De kalender rond',
      description: 'Studeer in 12 verschillende maanden',
    },
    welcome: {
      title: 'Welkom aan boord',
      description: 'Open Marlevo voor het eerst',
    },
    midday_focus: {
      title: 'Middagmomentum',
      description: 'Studeer ergens tussen 12:00 en 14:00',
    },
    weekend_warrior: {
      title: 'Weekendstrijder',
      description: 'Studeer op beide dagen van hetzelfde weekend',
    },
  },
} as const;

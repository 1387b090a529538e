/**
 * Holds the Czech texts for achievements, levels, medals and XP. Counted texts need four forms:
 * one for 1, few for 2 to 4, many for fractions such as 1,5, and other for 0 and from 5 up. In
 * `progress` the noun follows {{goal}} in the genitive, so 2 of 3 reads "2 z 3 relací" and the
 * form must be chosen by the goal, not by {{done}}. Suffixes such as ' XP' and ' den' carry their
 * own leading blank. Thresholds are written into `items` as plain text, so a changed limit needs
 * its description edited too.
 */
export const achievements = {
  screen: {
    totalsAndNextUp: 'Tvoje součty a co dál',
    nextUp: 'Co dál',
    collections: 'Sbírky',
    levelCostFootnote: 'Každá úroveň stojí víc než ta předchozí.',
    xpHistory: 'Historie XP',
    historySubtitle_one: '{{xp}} XP za {{count}} úspěch',
    historySubtitle_few: '{{xp}} XP za {{count}} úspěchy',
    historySubtitle_many: '{{xp}} XP za {{count}} úspěchu',
    historySubtitle_other: '{{xp}} XP za {{count}} úspěchů',
  },
  levelCard: {
    aboutLevels: 'O úrovních',
    level: 'Úroveň',
    xpSuffix: ' XP',
    topLevel: 'Máš nejvyšší úroveň.',
    xpToLevel: '{{xp}} XP do úrovně {{level}}',
    medalA11y: '{{count}}× {{medal}}, zobrazit vše',
    earnedOfTotal: 'Získáno {{earned}} z {{total}}',
    xpHistory: 'Historie XP',
  },
  levelsSheet: {
    title: 'Úrovně',
    subtitle_one: '{{count}} úroveň · každá stojí víc než ta předchozí',
    subtitle_few: '{{count}} úrovně · každá stojí víc než ta předchozí',
    subtitle_many: '{{count}} úrovně · každá stojí víc než ta předchozí',
    subtitle_other: '{{count}} úrovní · každá stojí víc než ta předchozí',
    intro:
      'Každý získaný úspěch ti přidá XP a XP určují tvou úroveň. Úrovně dostáváš za to, co dokončíš, nikdy za čas strávený v aplikaci.',
    start: 'Start',
    xpAmount: '{{xp}} XP',
    you: 'Ty',
    xpRemaining: '+{{xp}}',
  },
  row: {
    earned: 'Získáno · +{{xp}} XP',
    notYet: 'Zatím ne · +{{xp}} XP',
    xpGain: '+{{xp}} XP',
  },
  progress: {
    of: '{{done}} z {{goal}}',
    sessions_one: '{{done}} z {{goal}} relace',
    sessions_few: '{{done}} z {{goal}} relací',
    sessions_many: '{{done}} z {{goal}} relace',
    sessions_other: '{{done}} z {{goal}} relací',
    days_one: '{{done}} z {{goal}} dne',
    days_few: '{{done}} z {{goal}} dnů',
    days_many: '{{done}} z {{goal}} dne',
    days_other: '{{done}} z {{goal}} dnů',
    subjects_one: '{{done}} z {{goal}} předmětu',
    subjects_few: '{{done}} z {{goal}} předmětů',
    subjects_many: '{{done}} z {{goal}} předmětu',
    subjects_other: '{{done}} z {{goal}} předmětů',
    weeks_one: '{{done}} z {{goal}} týdne',
    weeks_few: '{{done}} z {{goal}} týdnů',
    weeks_many: '{{done}} z {{goal}} týdne',
    weeks_other: '{{done}} z {{goal}} týdnů',
    months_one: '{{done}} z {{goal}} měsíce',
    months_few: '{{done}} z {{goal}} měsíců',
    months_many: '{{done}} z {{goal}} měsíce',
    months_other: '{{done}} z {{goal}} měsíců',
  },
  nextUp: {
    sessionsToGo_one: 'Ještě {{count}} relace',
    sessionsToGo_few: 'Ještě {{count}} relace',
    sessionsToGo_many: 'Ještě {{count}} relace',
    sessionsToGo_other: 'Ještě {{count}} relací',
    daysToGo_one: 'Ještě {{count}} den',
    daysToGo_few: 'Ještě {{count}} dny',
    daysToGo_many: 'Ještě {{count}} dne',
    daysToGo_other: 'Ještě {{count}} dní',
    subjectsToGo_one: 'Ještě {{count}} předmět',
    subjectsToGo_few: 'Ještě {{count}} předměty',
    subjectsToGo_many: 'Ještě {{count}} předmětu',
    subjectsToGo_other: 'Ještě {{count}} předmětů',
    minutesToGo_one: 'Ještě {{count}} min',
    minutesToGo_few: 'Ještě {{count}} min',
    minutesToGo_many: 'Ještě {{count}} min',
    minutesToGo_other: 'Ještě {{count}} min',
    hoursToGo_one: 'Ještě {{count}} hodina',
    hoursToGo_few: 'Ještě {{count}} hodiny',
    hoursToGo_many: 'Ještě {{count}} hodiny',
    hoursToGo_other: 'Ještě {{count}} hodin',
  },
  collectionCard: {
    a11y: '{{label}}, získáno {{earned}} z {{total}}',
    allEarned_one: 'Vše získáno ({{count}})',
    allEarned_few: 'Vše získáno ({{count}})',
    allEarned_many: 'Vše získáno ({{count}})',
    allEarned_other: 'Vše získáno ({{count}})',
    earnedOf: '{{earned}} z {{total}}',
  },
  collectionSheet: {
    subtitle: 'Získáno {{earned}} z {{total}} · {{blurb}}',
  },
  totals: {
    sessions: 'Relace',
    hours_one: 'Hodina',
    hours_few: 'Hodiny',
    hours_many: 'Hodiny',
    hours_other: 'Hodin',
    minutes_one: 'Minuta',
    minutes_few: 'Minuty',
    minutes_many: 'Minuty',
    minutes_other: 'Minut',
    currentStreak: 'Aktuální série',
    daySuffix_one: ' den',
    daySuffix_few: ' dny',
    daySuffix_many: ' dne',
    daySuffix_other: ' dní',
    activeDays: 'Aktivní dny',
  },
  collections: {
    sessions: {
      label: 'Relace',
      blurb: 'Dokončené relace',
    },
    duration: {
      label: 'Hodiny',
      blurb: 'Čas soustředění',
    },
    streak: {
      label: 'Série',
      blurb: 'Dny v kuse',
    },
    goal_met: {
      label: 'Cíle',
      blurb: 'Splněné denní cíle',
    },
    subjects: {
      label: 'Předměty',
      blurb: 'Studované předměty',
    },
    special: {
      label: 'Speciální',
      blurb: 'Jednorázové výkony',
    },
  },
  groups: {
    gettingStarted: 'Začátky',
    deepFocus: 'Hluboké soustředění',
    bigDays: 'Velké dny',
    daysStudied: 'Dny učení',
    weekends: 'Víkendy',
    subjectDepth: 'Předmět do hloubky',
    earlyBird: 'Ranní ptáče',
    nightOwl: 'Noční sova',
    busyDays: 'Nabité dny',
    perfectWeeks: 'Dokonalé týdny',
    longevity: 'Výdrž',
    oneOffs: 'Jednorázové',
  },
  medals: {
    bronze: 'Bronz',
    silver: 'Stříbro',
    gold: 'Zlato',
    legendary: 'Legendární',
  },
  medalBlurbs: {
    bronze: 'bronzové příčky',
    silver: 'stříbrné příčky',
    gold: 'zlaté příčky',
    legendary: 'nejtěžší příčky',
  },
  levels: {
    novice: {
      title: 'Nováček',
      meaning: 'Teprve začíná',
    },
    apprentice: {
      title: 'Učeň',
      meaning: 'Učí se, jak se učit',
    },
    student: {
      title: 'Student',
      meaning: 'Chodí včas a s ořezanou tužkou',
    },
    scholar: {
      title: 'Učenec',
      meaning: 'Čte i poznámky pod čarou',
    },
    adept: {
      title: 'Adept',
      meaning: 'Ví, kam mizí hodiny',
    },
    specialist: {
      title: 'Specialista',
      meaning: 'Jde do hloubky a zůstává tam',
    },
    expert: {
      title: 'Expert',
      meaning: 'Těžké kapitoly zvládá levou zadní',
    },
    veteran: {
      title: 'Veterán',
      meaning: 'Zkouškové ho nerozhodí',
    },
    master: {
      title: 'Mistr',
      meaning: 'Učí se bez pobízení',
    },
    grandmaster: {
      title: 'Velmistr',
      meaning: 'Myslí tři kapitoly dopředu',
    },
    champion: {
      title: 'Šampion',
      meaning: 'Vyhrává ještě před zkouškou',
    },
    luminary: {
      title: 'Osobnost',
      meaning: 'Rozzáří celou knihovnu',
    },
    virtuoso: {
      title: 'Virtuos',
      meaning: 'Každý předmět hraje zpaměti',
    },
    sage: {
      title: 'Mudrc',
      meaning: 'Odpovídá lepší otázkou',
    },
    paragon: {
      title: 'Vzor',
      meaning: 'Jeho zápisky si půjčují všichni',
    },
    titan: {
      title: 'Titán',
      meaning: 'Před snídaní vzpírá učebnice',
    },
    legend: {
      title: 'Legenda',
      meaning: 'Ve studovnách se o ní šeptá',
    },
    myth: {
      title: 'Mýtus',
      meaning: 'Prý si zkouškové užívá',
    },
    immortal: {
      title: 'Nesmrtelný',
      meaning: 'Přežije všechny tvoje osnovy',
    },
    transcendent: {
      title: 'Transcendentní',
      meaning: 'Nic nedokazuje, všemu se učí',
    },
  },
  items: {
    sessions_1: {
      title: 'První stránka',
      description: 'Dokonči svou první relaci učení',
    },
    sessions_3: {
      title: 'Hattrick',
      description: 'Dokonči 3 relace učení',
    },
    sessions_5: {
      title: 'Plácni si',
      description: 'Dokonči 5 relací učení',
    },
    sessions_10: {
      title: 'Dvě cifry',
      description: 'Dokonči 10 relací učení',
    },
    sessions_15: {
      title: 'V rytmu',
      description: 'Dokonči 15 relací učení',
    },
    sessions_25: {
      title: 'Železná košile',
      description: 'Dokonči 25 relací učení',
    },
    sessions_50: {
      title: 'Padesát nových začátků',
      description: 'Dokonči 50 relací učení',
    },
    sessions_100: {
      title: 'Setník',
      description: 'Dokonči 100 relací učení',
    },
    sessions_250: {
      title: 'Součást inventáře',
      description: 'Dokonči 250 relací učení',
    },
    sessions_500: {
      title: 'Sériový startér',
      description: 'Dokonči 500 relací učení',
    },
    sessions_750: {
      title: 'Stolu se stýská',
      description: 'Dokonči 750 relací učení',
    },
    sessions_1000: {
      title: 'Tisíc začátků',
      description: 'Dokonči 1 000 relací učení',
    },
    duration_1: {
      title: 'Hodina číslo 1',
      description: 'Uč se celkem 1 hodinu',
    },
    duration_2: {
      title: 'Dvojprogram',
      description: 'Uč se celkem 2 hodiny',
    },
    duration_5: {
      title: '5 hodin na židli',
      description: 'Uč se celkem 5 hodin',
    },
    duration_10: {
      title: 'Desítka v kapse',
      description: 'Uč se celkem 10 hodin',
    },
    duration_15: {
      title: 'Jako doma',
      description: 'Uč se celkem 15 hodin',
    },
    duration_25: {
      title: 'Veterán 25 hodin',
      description: 'Uč se celkem 25 hodin',
    },
    duration_50: {
      title: 'Učenec 50 hodin',
      description: 'Uč se celkem 50 hodin',
    },
    duration_75: {
      title: '75 hodin čistého času',
      description: 'Uč se celkem 75 hodin',
    },
    duration_100: {
      title: 'Legenda 100 hodin',
      description: 'Uč se celkem 100 hodin',
    },
    duration_150: {
      title: 'Adept 150 hodin',
      description: 'Uč se celkem 150 hodin',
    },
    duration_250: {
      title: 'Mistr 250 hodin',
      description: 'Uč se celkem 250 hodin',
    },
    duration_350: {
      title: 'Virtuos 350 hodin',
      description: 'Uč se celkem 350 hodin',
    },
    duration_500: {
      title: 'Mudrc 500 hodin',
      description: 'Uč se celkem 500 hodin',
    },
    duration_750: {
      title: 'Titán 750 hodin',
      description: 'Uč se celkem 750 hodin',
    },
    duration_1000: {
      title: 'Nesmrtelný 1 000 hodin',
      description: 'Uč se celkem 1 000 hodin',
    },
    duration_1500: {
      title: 'Mýtus 1 500 hodin',
      description: 'Uč se celkem 1 500 hodin',
    },
    streak_2: {
      title: 'Nášup',
      description: 'Uč se 2 dny v kuse',
    },
    streak_3: {
      title: '3denní série',
      description: 'Uč se 3 dny v kuse',
    },
    streak_5: {
      title: 'Školní týden',
      description: 'Uč se 5 dní v kuse',
    },
    streak_7: {
      title: 'Sedm ze sedmi',
      description: 'Uč se 7 dní v kuse',
    },
    streak_10: {
      title: 'Na vlně',
      description: 'Uč se 10 dní v kuse',
    },
    streak_14: {
      title: 'Dvakrát kolem týdne',
      description: 'Uč se 14 dní v kuse',
    },
    streak_21: {
      title: 'Bez absence',
      description: 'Uč se 21 dní v kuse',
    },
    streak_30: {
      title: 'Celý list kalendáře',
      description: 'Uč se 30 dní v kuse',
    },
    streak_40: {
      title: 'Čtyřicet dní plavby',
      description: 'Uč se 40 dní v kuse',
    },
    streak_60: {
      title: 'Dvouměsíční titán',
      description: 'Uč se 60 dní v kuse',
    },
    streak_75: {
      title: 'Tři čtvrtiny cesty',
      description: 'Uč se 75 dní v kuse',
    },
    streak_90: {
      title: 'Permanentka',
      description: 'Uč se 90 dní v kuse',
    },
    streak_100: {
      title: 'Stodenní plamen',
      description: 'Uč se 100 dní v kuse',
    },
    streak_150: {
      title: 'K nezastavení',
      description: 'Uč se 150 dní v kuse',
    },
    streak_200: {
      title: 'Dvě stě soumraků',
      description: 'Uč se 200 dní v kuse',
    },
    streak_300: {
      title: 'Cílová rovinka',
      description: 'Uč se 300 dní v kuse',
    },
    streak_365: {
      title: 'Jednou kolem Slunce',
      description: 'Uč se 365 dní v kuse',
    },
    goal_1: {
      title: 'Trefa do černého',
      description: 'Splň svůj denní cíl učení',
    },
    goal_3: {
      title: 'Žádná náhoda',
      description: 'Splň denní cíl 3krát',
    },
    goal_5: {
      title: 'Hrst výher',
      description: 'Splň denní cíl 5krát',
    },
    goal_10: {
      title: 'Deset z deseti',
      description: 'Splň denní cíl 10krát',
    },
    goal_15: {
      title: 'Lovec cílů',
      description: 'Splň denní cíl 15krát',
    },
    goal_20: {
      title: 'Dvacítka',
      description: 'Splň denní cíl 20krát',
    },
    goal_30: {
      title: 'Sázka na jistotu',
      description: 'Splň denní cíl 30krát',
    },
    goal_50: {
      title: 'Šampion s pevnou rukou',
      description: 'Splň denní cíl 50krát',
    },
    goal_75: {
      title: 'Jako hodinky',
      description: 'Splň denní cíl 75krát',
    },
    goal_100: {
      title: 'Stokrát do černého',
      description: 'Splň denní cíl 100krát',
    },
    goal_150: {
      title: 'Málokdy vedle',
      description: 'Splň denní cíl 150krát',
    },
    goal_200: {
      title: 'Nesmrtelný postrach cílů',
      description: 'Splň denní cíl 200krát',
    },
    subjects_2: {
      title: 'Na dvou kolejích',
      description: 'Uč se 2 různé předměty',
    },
    subjects_3: {
      title: 'Trojboj',
      description: 'Uč se 3 různé předměty',
    },
    subjects_4: {
      title: 'Čtyři světové strany',
      description: 'Uč se 4 různé předměty',
    },
    subjects_5: {
      title: 'Od každého něco',
      description: 'Uč se 5 různých předmětů',
    },
    subjects_6: {
      title: 'Těžký batoh',
      description: 'Uč se 6 různých předmětů',
    },
    subjects_8: {
      title: 'Režim chobotnice',
      description: 'Uč se 8 různých předmětů',
    },
    subjects_10: {
      title: 'Chodící knihovna',
      description: 'Uč se 10 různých předmětů',
    },
    subjects_12: {
      title: 'Zvědavost bez hranic',
      description: 'Uč se 12 různých předmětů',
    },
    power_hour: {
      title: 'Hodina naplno',
      description: 'Dokonči jednu relaci dlouhou 1 hodinu',
    },
    deep_work: {
      title: 'Hluboký ponor',
      description: 'Dokonči jednu relaci dlouhou 2 hodiny',
    },
    marathoner: {
      title: 'Maratonec',
      description: 'Dokonči jednu relaci dlouhou 3 hodiny',
    },
    ultra_focus: {
      title: 'Jaká oznámení?',
      description: 'Dokonči jednu relaci dlouhou 4 hodiny',
    },
    iron_focus: {
      title: 'Železné soustředění',
      description: 'Dokonči jednu relaci dlouhou 5 hodin',
    },
    hyper_focus: {
      title: 'Půl směny',
      description: 'Uč se 4 hodiny za jeden den',
    },
    big_day_6: {
      title: 'Velký den u stolu',
      description: 'Uč se 6 hodin za jeden den',
    },
    big_day_8: {
      title: 'Celá směna',
      description: 'Uč se 8 hodin za jeden den',
    },
    big_day_10: {
      title: 'Přesčas',
      description: 'Uč se 10 hodin za jeden den',
    },
    days_10: {
      title: 'Známá tvář',
      description: 'Uč se v 10 různých dnech',
    },
    days_25: {
      title: 'Štamgast',
      description: 'Uč se ve 25 různých dnech',
    },
    days_50: {
      title: 'Padesát dobrých dnů',
      description: 'Uč se v 50 různých dnech',
    },
    days_100: {
      title: 'S vyznamenáním',
      description: 'Uč se ve 100 různých dnech',
    },
    days_200: {
      title: 'Většina roku',
      description: 'Uč se ve 200 různých dnech',
    },
    days_365: {
      title: 'Rok po dnech',
      description: 'Uč se ve 365 různých dnech',
    },
    weekend_conqueror: {
      title: 'Dobře strávený víkend',
      description: 'Uč se 3 hodiny za jeden víkend',
    },
    weekend_10: {
      title: 'Pondělí přišlo dřív',
      description: 'Uč se 10 hodin za jeden víkend',
    },
    weekend_25: {
      title: 'Dva dny, jeden stůl',
      description: 'Uč se 25 hodin za jeden víkend',
    },
    subject_specialist: {
      title: 'Specialista v oboru',
      description: 'Věnuj 10 hodin jednomu předmětu',
    },
    subject_expert: {
      title: 'Expert na každou otázku',
      description: 'Věnuj 25 hodin jednomu předmětu',
    },
    subject_authority: {
      title: 'Autor učebnice',
      description: 'Věnuj 50 hodin jednomu předmětu',
    },
    early_bird: {
      title: 'Ranní ptáče',
      description: 'Zahaj relaci před 8:00',
    },
    early_bird_10: {
      title: 'Dřív než budík',
      description: 'Zahaj 10 relací před 8:00',
    },
    early_bird_50: {
      title: 'Budíček pro slunce',
      description: 'Zahaj 50 relací před 8:00',
    },
    night_owl: {
      title: 'Noční sova',
      description: 'Zahaj relaci po 21:00',
    },
    night_owl_10: {
      title: 'Noční směna',
      description: 'Zahaj 10 relací po 21:00',
    },
    night_owl_50: {
      title: 'Měsíc tě zná',
      description: 'Zahaj 50 relací po 21:00',
    },
    busy_3: {
      title: 'Den o třech chodech',
      description: 'Dokonči 3 relace za jeden den',
    },
    busy_5: {
      title: 'Hra o pěti dějstvích',
      description: 'Dokonči 5 relací za jeden den',
    },
    busy_8: {
      title: 'Přídavek za přídavkem',
      description: 'Dokonči 8 relací za jeden den',
    },
    perfect_1: {
      title: 'Čisté konto',
      description: 'Během jednoho týdne splň cíl každý den, kdy se učíš',
    },
    perfect_4: {
      title: 'Měsíc bez poskvrny',
      description: 'Měj 4 dokonalé týdny',
    },
    perfect_12: {
      title: 'Bezchybná sezona',
      description: 'Měj 12 dokonalých týdnů',
    },
    months_3: {
      title: 'Tady zůstávám',
      description: 'Uč se ve 3 různých měsících',
    },
    months_6: {
      title: 'Půlrok za námi',
      description: 'Uč se v 6 různých měsících',
    },
    months_12: {
      title: 'Všech dvanáct listů',
      description: 'Uč se ve 12 různých měsících',
    },
    welcome: {
      title: 'Vítej na palubě',
      description: 'Poprvé otevři Marlevo',
    },
    midday_focus: {
      title: 'Potrava pro mozek',
      description: 'Uč se kdykoli mezi 12:00 a 14:00',
    },
    weekend_warrior: {
      title: 'Víkendový bojovník',
      description: 'Uč se oba dny téhož víkendu',
    },
  },
} as const;

/**
 * Contains the Spanish text for achievements, levels, medals and progress. Plural suffixes follow
 * the Spanish plural categories: 1 takes `_one`, 5 takes `_other`, and `_many` serves cases such
 * as an exact million. Verbs agree too, so 1 gives 'Falta 1 día' and 5 gives 'Faltan 5 días'.
 * Progress lines print done and goal, so the count that picks the form is a separate input.
 * `xpSuffix` and `daySuffix` begin with a space because they are joined straight onto a number.
 * Numbers in item keys reappear in the descriptions as plain text, as with `streak_21` and '21
 * días', so a changed threshold means editing the wording as well.
 */
export const achievements = {
  screen: {
    totalsAndNextUp: 'Tus totales y lo siguiente',
    nextUp: 'Lo siguiente',
    collections: 'Colecciones',
    levelCostFootnote: 'Cada nivel cuesta más que el anterior.',
    xpHistory: 'Historial de XP',
    historySubtitle_one: '{{xp}} XP de {{count}} logro',
    historySubtitle_many: '{{xp}} XP de {{count}} logros',
    historySubtitle_other: '{{xp}} XP de {{count}} logros',
  },
  levelCard: {
    aboutLevels: 'Sobre los niveles',
    level: 'Nivel',
    xpSuffix: ' XP',
    topLevel: 'Llegaste al nivel máximo.',
    xpToLevel: '{{xp}} XP para el nivel {{level}}',
    medalA11y: '{{count}} {{medal}}, ver todas',
    earnedOfTotal: '{{earned}} de {{total}} conseguidos',
    xpHistory: 'Historial de XP',
  },
  levelsSheet: {
    title: 'Niveles',
    subtitle_one: '{{count}} nivel · cada uno cuesta más que el anterior',
    subtitle_many: '{{count}} niveles · cada uno cuesta más que el anterior',
    subtitle_other: '{{count}} niveles · cada uno cuesta más que el anterior',
    intro:
      'Cada logro que consigues suma XP, y tu XP determina tu nivel. Los niveles dependen de lo que completas, nunca del tiempo que pasas en la app.',
    start: 'Inicio',
    xpAmount: '{{xp}} XP',
    you: 'Tú',
    xpRemaining: '+{{xp}}',
  },
  row: {
    earned: 'Conseguido · +{{xp}} XP',
    notYet: 'Aún no · +{{xp}} XP',
    xpGain: '+{{xp}} XP',
  },
  progress: {
    of: '{{done}} de {{goal}}',
    sessions_one: '{{done}} de {{goal}} sesión',
    sessions_many: '{{done}} de {{goal}} sesiones',
    sessions_other: '{{done}} de {{goal}} sesiones',
    days_one: '{{done}} de {{goal}} día',
    days_many: '{{done}} de {{goal}} días',
    days_other: '{{done}} de {{goal}} días',
    subjects_one: '{{done}} de {{goal}} materia',
    subjects_many: '{{done}} de {{goal}} materias',
    subjects_other: '{{done}} de {{goal}} materias',
    weeks_one: '{{done}} de {{goal}} semana',
    weeks_many: '{{done}} de {{goal}} semanas',
    weeks_other: '{{done}} de {{goal}} semanas',
    months_one: '{{done}} de {{goal}} mes',
    months_many: '{{done}} de {{goal}} meses',
    months_other: '{{done}} de {{goal}} meses',
  },
  nextUp: {
    sessionsToGo_one: 'Falta {{count}} sesión',
    sessionsToGo_many: 'Faltan {{count}} sesiones',
    sessionsToGo_other: 'Faltan {{count}} sesiones',
    daysToGo_one: 'Falta {{count}} día',
    daysToGo_many: 'Faltan {{count}} días',
    daysToGo_other: 'Faltan {{count}} días',
    subjectsToGo_one: 'Falta {{count}} materia',
    subjectsToGo_many: 'Faltan {{count}} materias',
    subjectsToGo_other: 'Faltan {{count}} materias',
    minutesToGo_one: 'Falta {{count}} min',
    minutesToGo_many: 'Faltan {{count}} min',
    minutesToGo_other: 'Faltan {{count}} min',
    hoursToGo_one: 'Falta {{count}} hora',
    hoursToGo_many: 'Faltan {{count}} horas',
    hoursToGo_other: 'Faltan {{count}} horas',
  },
  collectionCard: {
    a11y: '{{label}}, {{earned}} de {{total}} conseguidos',
    allEarned_one: 'Conseguido {{count}} de {{count}}',
    allEarned_many: 'Conseguidos los {{count}}',
    allEarned_other: 'Conseguidos los {{count}}',
    earnedOf: '{{earned}} de {{total}}',
  },
  collectionSheet: {
    subtitle: '{{earned}} de {{total}} conseguidos · {{blurb}}',
  },
  totals: {
    sessions: 'Sesiones',
    hours_one: 'Hora',
    hours_many: 'Horas',
    hours_other: 'Horas',
    minutes_one: 'Minuto',
    minutes_many: 'Minutos',
    minutes_other: 'Minutos',
    currentStreak: 'Racha actual',
    daySuffix_one: ' día',
    daySuffix_many: ' días',
    daySuffix_other: ' días',
    activeDays: 'Días activos',
  },
  collections: {
    sessions: {
      label: 'Sesiones',
      blurb: 'Sesiones completadas',
    },
    duration: {
      label: 'Horas',
      blurb: 'Tiempo concentrado',
    },
    streak: {
      label: 'Rachas',
      blurb: 'Días seguidos',
    },
    goal_met: {
      label: 'Metas',
      blurb: 'Metas diarias cumplidas',
    },
    subjects: {
      label: 'Materias',
      blurb: 'Materias estudiadas',
    },
    special: {
      label: 'Especiales',
      blurb: 'Hazañas únicas',
    },
  },
  groups: {
    gettingStarted: 'Primeros pasos',
    deepFocus: 'Concentración profunda',
    bigDays: 'Grandes días',
    daysStudied: 'Días estudiados',
    weekends: 'Fines de semana',
    subjectDepth: 'Dominio de materias',
    earlyBird: 'Madrugador',
    nightOwl: 'Búho nocturno',
    busyDays: 'Días intensos',
    perfectWeeks: 'Semanas perfectas',
    longevity: 'Constancia a largo plazo',
    oneOffs: 'Únicos',
  },
  medals: {
    bronze: 'Bronce',
    silver: 'Plata',
    gold: 'Oro',
    legendary: 'Legendario',
  },
  medalBlurbs: {
    bronze: 'niveles de bronce',
    silver: 'niveles de plata',
    gold: 'niveles de oro',
    legendary: 'los niveles más difíciles',
  },
  levels: {
    novice: {
      title: 'Novato',
      meaning: 'Apenas empezando',
    },
    apprentice: {
      title: 'Aprendiz',
      meaning: 'Aprendiendo lo básico',
    },
    student: {
      title: 'Estudiante',
      meaning: 'Estudiando en serio',
    },
    scholar: {
      title: 'Erudito',
      meaning: 'Toma en serio el aprendizaje',
    },
    adept: {
      title: 'Adepto',
      meaning: 'Hábil gracias a la práctica',
    },
    specialist: {
      title: 'Especialista',
      meaning: 'A fondo en tus materias',
    },
    expert: {
      title: 'Experto',
      meaning: 'Conoce el trabajo de memoria',
    },
    veteran: {
      title: 'Veterano',
      meaning: 'Años de práctica a tus espaldas',
    },
    master: {
      title: 'Maestro',
      meaning: 'Dominio total del hábito',
    },
    grandmaster: {
      title: 'Gran maestro',
      meaning: 'Entre los mejores de todos',
    },
    champion: {
      title: 'Campeón',
      meaning: 'Probado en la cima',
    },
    luminary: {
      title: 'Lumbrera',
      meaning: 'Alguien de quien otros aprenden',
    },
    virtuoso: {
      title: 'Virtuoso',
      meaning: 'Brillante por puro oficio',
    },
    sage: {
      title: 'Sabio',
      meaning: 'Sabiduría de largo estudio',
    },
    paragon: {
      title: 'Modelo',
      meaning: 'El ejemplo que todos señalan',
    },
    titan: {
      title: 'Titán',
      meaning: 'A una escala que pocos alcanzan',
    },
    legend: {
      title: 'Leyenda',
      meaning: 'Se sigue hablando de ti años después',
    },
    myth: {
      title: 'Mito',
      meaning: 'Casi demasiado para creerlo',
    },
    immortal: {
      title: 'Inmortal',
      meaning: 'Un récord que te sobrevive',
    },
    transcendent: {
      title: 'Trascendente',
      meaning: 'Más allá de la escala',
    },
  },
  items: {
    sessions_1: {
      title: 'Primera página',
      description: 'Completa tu primera sesión de estudio',
    },
    sessions_3: {
      title: 'Triplete',
      description: 'Completa 3 sesiones de estudio',
    },
    sessions_5: {
      title: 'Choca esos cinco',
      description: 'Completa 5 sesiones de estudio',
    },
    sessions_10: {
      title: 'Dos cifras',
      description: 'Completa 10 sesiones de estudio',
    },
    sessions_15: {
      title: 'Dedicación',
      description: 'Completa 15 sesiones de estudio',
    },
    sessions_25: {
      title: 'Compromiso',
      description: 'Completa 25 sesiones de estudio',
    },
    sessions_50: {
      title: 'Estudiante pro',
      description: 'Completa 50 sesiones de estudio',
    },
    sessions_100: {
      title: 'Centurión de élite',
      description: 'Completa 100 sesiones de estudio',
    },
    sessions_250: {
      title: 'Parte del mobiliario',
      description: 'Completa 250 sesiones de estudio',
    },
    sessions_500: {
      title: 'Estudiante en serie',
      description: 'Completa 500 sesiones de estudio',
    },
    sessions_750: {
      title: 'El escritorio te extraña',
      description: 'Completa 750 sesiones de estudio',
    },
    sessions_1000: {
      title: 'Club de los mil',
      description: 'Completa 1000 sesiones de estudio',
    },
    duration_1: {
      title: 'Club de 1 hora',
      description: 'Estudia un total de 1 hora',
    },
    duration_2: {
      title: 'Dos horas dentro',
      description: 'Estudia un total de 2 horas',
    },
    duration_5: {
      title: 'Club de 5 horas',
      description: 'Estudia un total de 5 horas',
    },
    duration_10: {
      title: 'Diez horas en el bolsillo',
      description: 'Estudia un total de 10 horas',
    },
    duration_15: {
      title: 'Ya estás dentro',
      description: 'Estudia un total de 15 horas',
    },
    duration_25: {
      title: 'Veterano de 25 horas',
      description: 'Estudia un total de 25 horas',
    },
    duration_50: {
      title: 'Erudito de 50 horas',
      description: 'Estudia un total de 50 horas',
    },
    duration_75: {
      title: 'Incondicional de 75 horas',
      description: 'Estudia un total de 75 horas',
    },
    duration_100: {
      title: 'Leyenda de 100 horas',
      description: 'Estudia un total de 100 horas',
    },
    duration_150: {
      title: 'Campeón de 150 horas',
      description: 'Estudia un total de 150 horas',
    },
    duration_250: {
      title: 'Maestro de 250 horas',
      description: 'Estudia un total de 250 horas',
    },
    duration_350: {
      title: 'Virtuoso de 350 horas',
      description: 'Estudia un total de 350 horas',
    },
    duration_500: {
      title: 'Sabio de 500 horas',
      description: 'Estudia un total de 500 horas',
    },
    duration_750: {
      title: 'Titán de 750 horas',
      description: 'Estudia un total de 750 horas',
    },
    duration_1000: {
      title: 'Inmortal de 1000 horas',
      description: 'Estudia un total de 1000 horas',
    },
    duration_1500: {
      title: 'Mito de 1500 horas',
      description: 'Estudia un total de 1500 horas',
    },
    streak_2: {
      title: 'Con ganas de más',
      description: 'Estudia 2 días seguidos',
    },
    streak_3: {
      title: 'Racha de 3 días',
      description: 'Estudia 3 días seguidos',
    },
    streak_5: {
      title: 'Cinco días de enfoque',
      description: 'Estudia 5 días seguidos',
    },
    streak_7: {
      title: 'Siete de siete',
      description: 'Estudia 7 días seguidos',
    },
    streak_10: {
      title: 'Diez seguidos',
      description: 'Estudia 10 días seguidos',
    },
    streak_14: {
      title: 'Dos semanas sin parar',
      description: 'Estudia 14 días seguidos',
    },
    streak_21: {
      title: 'Ni una falta',
      description: 'Estudia 21 días seguidos',
    },
    streak_30: {
      title: 'Un mes de corrido',
      description: 'Estudia 30 días seguidos',
    },
    streak_40: {
      title: 'Cuarenta fuerte',
      description: 'Estudia 40 días seguidos',
    },
    streak_60: {
      title: 'Sesenta a paso firme',
      description: 'Estudia 60 días seguidos',
    },
    streak_75: {
      title: 'Setenta y cinco fuerte',
      description: 'Estudia 75 días seguidos',
    },
    streak_90: {
      title: 'Amo del trimestre',
      description: 'Estudia 90 días seguidos',
    },
    streak_100: {
      title: 'Cien días en llamas',
      description: 'Estudia 100 días seguidos',
    },
    streak_150: {
      title: 'Imparable',
      description: 'Estudia 150 días seguidos',
    },
    streak_200: {
      title: 'Doscientos atardeceres',
      description: 'Estudia 200 días seguidos',
    },
    streak_300: {
      title: 'Recta final',
      description: 'Estudia 300 días seguidos',
    },
    streak_365: {
      title: 'Una vuelta al sol',
      description: 'Estudia 365 días seguidos',
    },
    goal_1: {
      title: 'A por la meta',
      description: 'Cumple tu meta diaria de estudio',
    },
    goal_3: {
      title: 'No fue suerte',
      description: 'Cumple tu meta diaria 3 veces',
    },
    goal_5: {
      title: 'Un puñado de triunfos',
      description: 'Cumple tu meta diaria 5 veces',
    },
    goal_10: {
      title: 'Diez de diez',
      description: 'Cumple tu meta diaria 10 veces',
    },
    goal_15: {
      title: 'Cazametas',
      description: 'Cumple tu meta diaria 15 veces',
    },
    goal_20: {
      title: 'Veinte arriba',
      description: 'Cumple tu meta diaria 20 veces',
    },
    goal_30: {
      title: 'Llueva o truene',
      description: 'Cumple tu meta diaria 30 veces',
    },
    goal_50: {
      title: 'Buena puntería',
      description: 'Cumple tu meta diaria 50 veces',
    },
    goal_75: {
      title: 'Como un reloj',
      description: 'Cumple tu meta diaria 75 veces',
    },
    goal_100: {
      title: 'Cien en el blanco',
      description: 'Cumple tu meta diaria 100 veces',
    },
    goal_150: {
      title: 'Casi infalible',
      description: 'Cumple tu meta diaria 150 veces',
    },
    goal_200: {
      title: 'Las metas te temen',
      description: 'Cumple tu meta diaria 200 veces',
    },
    subjects_2: {
      title: 'A dos bandas',
      description: 'Estudia 2 materias distintas',
    },
    subjects_3: {
      title: 'Trío de ases',
      description: 'Estudia 3 materias distintas',
    },
    subjects_4: {
      title: 'Cuatro esquinas',
      description: 'Estudia 4 materias distintas',
    },
    subjects_5: {
      title: 'Un poco de todo',
      description: 'Estudia 5 materias distintas',
    },
    subjects_6: {
      title: 'Mochila cargada',
      description: 'Estudia 6 materias distintas',
    },
    subjects_8: {
      title: 'Modo pulpo',
      description: 'Estudia 8 materias distintas',
    },
    subjects_10: {
      title: 'Biblioteca andante',
      description: 'Estudia 10 materias distintas',
    },
    subjects_12: {
      title: 'Curiosidad sin límites',
      description: 'Estudia 12 materias distintas',
    },
    power_hour: {
      title: 'Hora de poder',
      description: 'Completa una sola sesión de 1 hora',
    },
    deep_work: {
      title: 'Concentración profunda',
      description: 'Completa una sola sesión de 2 horas',
    },
    marathoner: {
      title: 'Maratonista',
      description: 'Completa una sola sesión de 3 horas',
    },
    ultra_focus: {
      title: 'Ultraconcentración',
      description: 'Completa una sola sesión de 4 horas',
    },
    iron_focus: {
      title: 'Concentración de hierro',
      description: 'Completa una sola sesión de 5 horas',
    },
    hyper_focus: {
      title: 'Hiperconcentración',
      description: 'Estudia 4 horas en un solo día',
    },
    big_day_6: {
      title: 'Todo el día dentro',
      description: 'Estudia 6 horas en un solo día',
    },
    big_day_8: {
      title: 'Jornada completa',
      description: 'Estudia 8 horas en un solo día',
    },
    big_day_10: {
      title: 'Horas extra',
      description: 'Estudia 10 horas en un solo día',
    },
    days_10: {
      title: 'Diez días dentro',
      description: 'Estudia en 10 días distintos',
    },
    days_25: {
      title: 'Ya eres de la casa',
      description: 'Estudia en 25 días distintos',
    },
    days_50: {
      title: 'Cincuenta días buenos',
      description: 'Estudia en 50 días distintos',
    },
    days_100: {
      title: 'Cuadro de honor',
      description: 'Estudia en 100 días distintos',
    },
    days_200: {
      title: 'Doscientos días',
      description: 'Estudia en 200 días distintos',
    },
    days_365: {
      title: 'Un año, día a día',
      description: 'Estudia en 365 días distintos',
    },
    weekend_conqueror: {
      title: 'Finde bien aprovechado',
      description: 'Estudia 3 horas en un mismo fin de semana',
    },
    weekend_10: {
      title: 'El lunes se adelantó',
      description: 'Estudia 10 horas en un mismo fin de semana',
    },
    weekend_25: {
      title: 'Dos días, un escritorio',
      description: 'Estudia 25 horas en un mismo fin de semana',
    },
    subject_specialist: {
      title: 'Más allá de lo básico',
      description: 'Dedica 10 horas a una materia',
    },
    subject_expert: {
      title: 'Pregúntame lo que sea',
      description: 'Dedica 25 horas a una materia',
    },
    subject_authority: {
      title: 'Podrías escribir el libro',
      description: 'Dedica 50 horas a una materia',
    },
    early_bird: {
      title: 'Madrugador',
      description: 'Empieza una sesión antes de las 8:00 a. m.',
    },
    early_bird_10: {
      title: 'Antes que el despertador',
      description: 'Empieza 10 sesiones antes de las 8:00 a. m.',
    },
    early_bird_50: {
      title: 'Tú despiertas al sol',
      description: 'Empieza 50 sesiones antes de las 8:00 a. m.',
    },
    night_owl: {
      title: 'Búho nocturno',
      description: 'Empieza una sesión después de las 9:00 p. m.',
    },
    night_owl_10: {
      title: 'A la luz de la luna',
      description: 'Empieza 10 sesiones después de las 9:00 p. m.',
    },
    night_owl_50: {
      title: 'La luna te conoce',
      description: 'Empieza 50 sesiones después de las 9:00 p. m.',
    },
    busy_3: {
      title: 'Menú de tres platos',
      description: 'Completa 3 sesiones en un día',
    },
    busy_5: {
      title: 'Obra en cinco actos',
      description: 'Completa 5 sesiones en un día',
    },
    busy_8: {
      title: 'Otra y otra más',
      description: 'Completa 8 sesiones en un día',
    },
    perfect_1: {
      title: 'Semana perfecta',
      description: 'Cumple tu meta todos los días que estudiaste en una semana',
    },
    perfect_4: {
      title: 'Mes impecable',
      description: 'Logra 4 semanas perfectas',
    },
    perfect_12: {
      title: 'Temporada invicta',
      description: 'Logra 12 semanas perfectas',
    },
    months_3: {
      title: 'Llegaste para quedarte',
      description: 'Estudia en 3 meses distintos',
    },
    months_6: {
      title: 'Medio año dentro',
      description: 'Estudia en 6 meses distintos',
    },
    months_12: {
      title: 'El calendario entero',
      description: 'Estudia en 12 meses distintos',
    },
    welcome: {
      title: 'Ya estás a bordo',
      description: 'Abre Marlevo por primera vez',
    },
    midday_focus: {
      title: 'Hambre de saber',
      description: 'Estudia en cualquier momento entre las 12:00 p. m. y las 2:00 p. m.',
    },
    weekend_warrior: {
      title: 'Guerrero del finde',
      description: 'Estudia los dos días de un mismo fin de semana',
    },
  },
} as const;

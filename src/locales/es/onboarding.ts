/**
 * Holds the Spanish texts of the first-run steps, from the welcome to the notification request.
 * The accent tags mark the part of a title to be styled; each must be closed and hold no other
 * tag, or ownFaults reports it. The values under metrics are fixed samples, not calculated
 * figures, so their times and units are written out here in Spanish style, as in "9 a. m.". Emoji
 * in the timer texts must equal the English ones down to the invisible variation selector, because
 * traitFaults compares the whole sequence. With "Constante" and "2 h", presetA11y reads
 * "Constante, 2 h al día".
 */
export const onboarding = {
  goBack: 'Volver',
  stepOf: 'Paso {{step}} de {{total}}',
  fallbackSubject: 'Estudio',
  getStarted: 'Empezar',
  allowNotifications: 'Permitir notificaciones',
  continue: 'Continuar',
  notNow: 'Ahora no',
  notNowA11y: 'Ahora no, no activar notificaciones',
  welcome: {
    title: 'Te damos la bienvenida a <accent>Marlevo</accent>',
    subtitle: 'Crea un hábito de estudio\nque de verdad disfrutes.',
  },
  groups: {
    title: 'Estudia <accent>en grupo.</accent>',
    subtitle: 'Únete a grupos y sube en la clasificación semanal.',
    sampleGroup: 'Equipo de estudio',
    sceneA11y: 'La clasificación semanal de un grupo de estudio, con amigos estudiando ahora',
  },
  metricsStep: {
    title: 'Mide <accent>todo.</accent>',
    subtitle: 'Rachas, horas, materias: todo automático.',
  },
  metrics: {
    currentStreak: {
      label: 'Racha actual',
      value: '12 días',
    },
    timeFocused: {
      label: 'Tiempo concentrado',
      value: '1 h 40 min',
    },
    bestDay: {
      label: 'Mejor día',
      value: '3 h 20 min',
    },
    momentum: {
      label: 'Impulso',
      value: '1.4x',
    },
    longestSession: {
      label: 'Sesión más larga',
      value: '2 h 15 min',
    },
    goldenHours: {
      label: 'Horas de oro',
      value: 'Mié 9 a. m.',
    },
    topSubject: {
      label: 'Materia principal',
      value: 'Matemáticas',
    },
    focusPunchCard: {
      label: 'Tarjeta de concentración',
      value: 'Pico 9 a. m.',
    },
    activeDays: {
      label: 'Días activos',
      value: '21 de 30',
    },
    sessionDepth: {
      label: 'Duración de sesiones',
      value: '45 min de mediana',
    },
    personalRecords: {
      label: 'Récords personales',
      value: 'Histórico',
    },
    subjectDeepDive: {
      label: 'Análisis por materia',
      value: '6 materias',
    },
    peakHour: {
      label: 'Hora pico',
      value: '2 p. m.',
    },
    activityCalendar: {
      label: 'Calendario de actividad',
      value: '128 sesiones',
    },
    weeklyProgress: {
      label: 'Progreso semanal',
      value: '12 h 30 min',
    },
    subjectEvolution: {
      label: 'Evolución por materia',
      value: '+2.4 h',
    },
    goalsHit: {
      label: 'Metas cumplidas',
      value: '18 veces',
    },
    dailyAverage: {
      label: 'Promedio diario',
      value: '2 h 16 min',
    },
    averageSession: {
      label: 'Sesión promedio',
      value: '38 min',
    },
    achievementsEarned: {
      label: 'Logros obtenidos',
      value: '34 de 104',
    },
  },
  appBlocker: {
    title: 'Bloquea las <accent>apps.</accent>',
    subtitle: 'Siguen bloqueadas hasta que termine tu temporizador.',
    sceneA11y: 'Las apps que te distraen se bloquean mientras tu temporizador está en marcha',
    focusMode: 'Modo concentración',
  },
  subjects: {
    title: 'Estudia <accent>lo que sea.</accent>',
    subtitle: 'Elige algunas ahora y agrega más cuando quieras.',
    addPlaceholder: 'Agrega la tuya',
    addA11y: 'Agregar materia',
  },
  goal: {
    title: 'Empieza <accent>poco a poco.</accent>',
    subtitle: 'Los días pequeños suman meses enormes.',
    weekly: 'Unas {{hours}} h por semana',
    presetEasy: 'Inicio suave',
    presetSteady: 'Constante',
    presetFocused: 'Intenso',
    presetA11y: '{{label}}, {{goal}} al día',
  },
  notifications: {
    title: 'Preséntate <accent>cada día.</accent>',
    subtitle: 'Una vez al día a las {{time}}. Nada más.',
    timerTitle: '⚡ Estudiando: {{subject}}',
    timerBody: '⏱️ Sesión de estudio en curso',
    pause: 'Pausar',
    stop: 'Detener',
  },
} as const;

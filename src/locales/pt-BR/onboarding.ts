/**
 * Holds the Brazilian Portuguese text for the first-run steps, from the welcome through subjects
 * and goal to notifications. Titles wrap part of their words in <accent> tags, which must stay
 * paired and keep that name when the wording changes, since they are markup inside the string. The
 * metrics entries are label and value pairs whose values are fixed sample text with no slots,
 * already in local style: "1,4x" has a decimal comma. Other lines do take values, so hours 7 in
 * the weekly goal gives "Cerca de 7h por semana". The welcome subtitle has a line break inside it.
 */
export const onboarding = {
  goBack: 'Voltar',
  stepOf: 'Etapa {{step}} de {{total}}',
  fallbackSubject: 'Estudo',
  getStarted: 'Começar',
  allowNotifications: 'Permitir notificações',
  continue: 'Continuar',
  notNow: 'Agora não',
  notNowA11y: 'Agora não, não ativar notificações',
  welcome: {
    title: 'Boas-vindas ao <accent>Marlevo</accent>',
    subtitle: 'Crie um hábito de estudo focado\nque você vai curtir de verdade.',
  },
  groups: {
    title: 'Estude <accent>junto.</accent>',
    subtitle: 'Entre em grupos e suba no ranking semanal.',
    sampleGroup: 'Galera do estudo',
    sceneA11y: 'O ranking semanal de um grupo de estudos, com amigos estudando agora',
  },
  metricsStep: {
    title: 'Acompanhe <accent>tudo.</accent>',
    subtitle: 'Sequências, horas, matérias — tudo automático.',
  },
  metrics: {
    currentStreak: {
      label: 'Sequência atual',
      value: '12 dias',
    },
    timeFocused: {
      label: 'Tempo focado',
      value: '1h 40min',
    },
    bestDay: {
      label: 'Melhor dia',
      value: '3h 20min',
    },
    momentum: {
      label: 'Ritmo',
      value: '1,4x',
    },
    longestSession: {
      label: 'Sessão mais longa',
      value: '2h 15min',
    },
    goldenHours: {
      label: 'Horas de ouro',
      value: 'Qua 9h',
    },
    topSubject: {
      label: 'Matéria principal',
      value: 'Matemática',
    },
    focusPunchCard: {
      label: 'Cartão de foco',
      value: 'Pico às 9h',
    },
    activeDays: {
      label: 'Dias ativos',
      value: '21 de 30',
    },
    sessionDepth: {
      label: 'Profundidade das sessões',
      value: 'Mediana de 45min',
    },
    personalRecords: {
      label: 'Recordes pessoais',
      value: 'Desde sempre',
    },
    subjectDeepDive: {
      label: 'Análise por matéria',
      value: '6 matérias',
    },
    peakHour: {
      label: 'Horário de pico',
      value: '14h',
    },
    activityCalendar: {
      label: 'Calendário de atividade',
      value: '128 sessões',
    },
    weeklyProgress: {
      label: 'Progresso semanal',
      value: '12h 30min',
    },
    subjectEvolution: {
      label: 'Evolução das matérias',
      value: '+2,4h',
    },
    goalsHit: {
      label: 'Metas batidas',
      value: '18 vezes',
    },
    dailyAverage: {
      label: 'Média diária',
      value: '2h 16min',
    },
    averageSession: {
      label: 'Sessão média',
      value: '38min',
    },
    achievementsEarned: {
      label: 'Conquistas obtidas',
      value: '34 de 104',
    },
  },
  appBlocker: {
    title: 'Bloqueie os <accent>apps.</accent>',
    subtitle: 'Eles ficam bloqueados até o seu timer acabar.',
    sceneA11y: 'Os apps que distraem ficam bloqueados enquanto seu timer de foco roda',
    focusMode: 'Modo foco',
  },
  subjects: {
    title: 'Estude <accent>qualquer coisa.</accent>',
    subtitle: 'Escolha algumas agora e adicione mais quando quiser.',
    addPlaceholder: 'Adicione a sua',
    addA11y: 'Adicionar matéria',
  },
  goal: {
    title: 'Comece <accent>pequeno.</accent>',
    subtitle: 'Dias pequenos viram meses grandes.',
    weekly: 'Cerca de {{hours}}h por semana',
    presetEasy: 'Começo leve',
    presetSteady: 'Constante',
    presetFocused: 'Focado',
    presetA11y: '{{label}}, {{goal}} por dia',
  },
  notifications: {
    title: 'Apareça <accent>todo dia.</accent>',
    subtitle: 'Uma vez por dia às {{time}}. Só isso.',
    timerTitle: '⚡ Estudando: {{subject}}',
    timerBody: '⏱️ Sessão de estudo em andamento',
    pause: 'Pausar',
    stop: 'Parar',
  },
} as const;

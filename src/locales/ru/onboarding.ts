/**
 * Provides the Russian copy for the first-run flow, from the welcome page through groups, metrics,
 * app blocking, subjects and the daily goal to the notification request. Titles wrap the
 * highlighted words in an `accent` tag pair, which is markup for the renderer and not text to
 * translate; both halves have to stay, although the words inside may move. Step position is built
 * from two numbers, so step 2 of 5 reads "Шаг 2 из 5". The line breaks written as `\n` are part of
 * the layout of the strings that have them.
 */
export const onboarding = {
  goBack: 'Назад',
  stepOf: 'Шаг {{step}} из {{total}}',
  fallbackSubject: 'Учёба',
  getStarted: 'Начать',
  allowNotifications: 'Разрешить уведомления',
  continue: 'Продолжить',
  notNow: 'Не сейчас',
  notNowA11y: 'Не сейчас, не включать уведомления',
  welcome: {
    title: 'Добро пожаловать в <accent>Marlevo</accent>',
    subtitle: 'Выработай привычку учиться,\nкоторая будет в радость.',
  },
  groups: {
    title: 'Учитесь <accent>вместе.</accent>',
    subtitle: 'Вступайте в группы и поднимайтесь в рейтинге недели.',
    sampleGroup: 'Учебная команда',
    sceneA11y: 'Недельный рейтинг учебной группы с друзьями, которые учатся прямо сейчас',
  },
  metricsStep: {
    title: 'Отслеживай <accent>всё.</accent>',
    subtitle: 'Серии, часы, предметы — всё автоматически.',
  },
  metrics: {
    currentStreak: {
      label: 'Текущая серия',
      value: '12 дней',
    },
    timeFocused: {
      label: 'Время в фокусе',
      value: '1 ч 40 мин',
    },
    bestDay: {
      label: 'Лучший день',
      value: '3 ч 20 мин',
    },
    momentum: {
      label: 'Темп',
      value: '1,4x',
    },
    longestSession: {
      label: 'Самая долгая сессия',
      value: '2 ч 15 мин',
    },
    goldenHours: {
      label: 'Золотые часы',
      value: 'Ср 9:00',
    },
    topSubject: {
      label: 'Главный предмет',
      value: 'Математика',
    },
    focusPunchCard: {
      label: 'Карта фокуса',
      value: 'Пик в 9:00',
    },
    activeDays: {
      label: 'Активные дни',
      value: '21 из 30',
    },
    sessionDepth: {
      label: 'Глубина сессий',
      value: 'медиана 45 мин',
    },
    personalRecords: {
      label: 'Личные рекорды',
      value: 'За всё время',
    },
    subjectDeepDive: {
      label: 'Разбор предметов',
      value: '6 предметов',
    },
    peakHour: {
      label: 'Пиковый час',
      value: '14:00',
    },
    activityCalendar: {
      label: 'Календарь активности',
      value: '128 сессий',
    },
    weeklyProgress: {
      label: 'Прогресс за неделю',
      value: '12 ч 30 мин',
    },
    subjectEvolution: {
      label: 'Динамика предметов',
      value: '+2,4 ч',
    },
    goalsHit: {
      label: 'Цели выполнены',
      value: '18 раз',
    },
    dailyAverage: {
      label: 'В среднем за день',
      value: '2 ч 16 мин',
    },
    averageSession: {
      label: 'Средняя сессия',
      value: '38 мин',
    },
    achievementsEarned: {
      label: 'Получено достижений',
      value: '34 из 104',
    },
  },
  appBlocker: {
    title: 'Заблокируй <accent>приложения.</accent>',
    subtitle: 'Они не откроются, пока не закончится таймер.',
    sceneA11y: 'Отвлекающие приложения блокируются, пока идёт таймер фокуса',
    focusMode: 'Режим фокуса',
  },
  subjects: {
    title: 'Изучай <accent>что угодно.</accent>',
    subtitle: 'Выбери несколько предметов, остальные добавишь потом.',
    addPlaceholder: 'Добавь свой',
    addA11y: 'Добавить предмет',
  },
  goal: {
    title: 'Начни <accent>с малого.</accent>',
    subtitle: 'Из маленьких дней складываются большие месяцы.',
    weekly: 'Около {{hours}} ч в неделю',
    presetEasy: 'Лёгкий старт',
    presetSteady: 'Стабильно',
    presetFocused: 'Серьёзно',
    presetA11y: '{{label}}, {{goal}} в день',
  },
  notifications: {
    title: 'Занимайся <accent>каждый день.</accent>',
    subtitle: 'Раз в день в {{time}}. И больше ничего.',
    timerTitle: '⚡ Учёба: {{subject}}',
    timerBody: '⏱️ Идёт учебная сессия',
    pause: 'Пауза',
    stop: 'Стоп',
  },
} as const;

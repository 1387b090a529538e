/**
 * Holds the Russian text for the focus timer: session controls, goal progress, clock style names,
 * the sound button and the sheet where a background sound is picked. Callers reach a string by its
 * key path and fill the double-brace placeholders at run time, so key names and placeholder names
 * are a contract while the Russian words are free to change. Style and sound names sit in nested
 * objects keyed by identifier, which lets a screen build the path from the selected item. The `as
 * const` at the end keeps each value as a readonly literal, so a mistyped path can be caught by
 * the type checker.
 */
export const focus = {
  paused: 'Пауза',
  goalProgress: '{{duration}} / {{hours}} ч',
  goalRestDay: '{{duration}} · день отдыха',
  showQuotes: 'Показывать цитаты',
  quotes: 'Цитаты',
  pauseSession: 'Приостановить сессию',
  resumeSession: 'Продолжить сессию',
  clockStyle: 'Стиль часов',
  quoted: '«{{quote}}»',
  clockStyles: {
    flip: 'Перекидные',
    odometer: 'Одометр',
    minimal: 'Минимал',
    editorial: 'Журнал',
    outline: 'Контур',
    bauhaus: 'Баухаус',
    aurora: 'Сияние',
    levels: 'Уровни',
    analog: 'Стрелочные',
    dial: 'Циферблат',
    orbit: 'Орбита',
    bloom: 'Цветок',
    binary: 'Двоичные',
    matrix: 'Матрица',
    retro: 'Ретро',
    terminal: 'Терминал',
    nixie: 'Nixie',
    neon: 'Неон',
  },
  editorialUnits: {
    hours: 'ЧАСЫ',
    minutes: 'МИНУТЫ',
    seconds: 'СЕКУНДЫ',
  },
  soundButton: {
    focusSound: 'Звук фокуса',
    downloading: 'Загрузка…',
    downloadingA11y: 'Звук фокуса загружается. Открывает список звуков',
    chooseA11y: 'Выбрать звук фокуса для сессии',
    playA11y: 'Включить: {{sound}}',
    pauseA11y: 'Пауза: {{sound}}',
    changeA11y: 'Сменить звук фокуса',
  },
  sheet: {
    title: 'Звуки фокуса',
    subtitle: 'Спокойный фон, который звучит во время сессии',
    downloading: 'Загрузка… {{percent}}%',
    downloadFailed: 'Не удалось загрузить. Проверь подключение и нажми, чтобы повторить.',
    withSize: '{{description}} · {{size}}',
    megabytes: '{{value}} МБ',
    stop: 'Выключить звук',
    stopSubtitle: 'Тишина и сброс выбора',
  },
  soundGroups: {
    rainWater: 'Дождь и вода',
    forest: 'Лес',
    indoors: 'В помещении',
    meditative: 'Медитация',
    noise: 'Шумы и частоты',
  },
  sounds: {
    rain: {
      name: 'Дождь',
      description: 'Тихий дождь в парке',
    },
    stream: {
      name: 'Ручей',
      description: 'Вода бежит по камням',
    },
    ocean: {
      name: 'Морские волны',
      description: 'Неторопливые волны у тихого берега',
    },
    rain_window: {
      name: 'Дождь за окном',
      description: 'Капли мерно стучат по стеклу',
    },
    thunderstorm: {
      name: 'Далёкий гром',
      description: 'Ливень и раскаты грома вдали',
    },
    forest: {
      name: 'Лесные птицы',
      description: 'Пение птиц среди деревьев',
    },
    forest_rain: {
      name: 'Дождь в лесу',
      description: 'Ночной дождь шумит в листве',
    },
    forest_creek: {
      name: 'Лесной ручей',
      description: 'Ручеёк в чаще и редкие голоса птиц',
    },
    rainforest: {
      name: 'Тропический лес',
      description: 'Туманный горный лес на Гавайях',
    },
    night_forest: {
      name: 'Ночной лес',
      description: 'Сверчки под деревьями после заката',
    },
    wind: {
      name: 'Ветер в деревьях',
      description: 'Шелест листвы на лёгком ветру',
    },
    library: {
      name: 'Тихая библиотека',
      description: 'Шорох страниц, скрип ручек и тишина',
    },
    fireplace: {
      name: 'Камин',
      description: 'Тихое, уютное потрескивание дров',
    },
    cafe: {
      name: 'Кафе',
      description: 'Приглушённый гул маленького кафе',
    },
    train: {
      name: 'Поезд',
      description: 'Мерный стук колёс',
    },
    singing_bowl: {
      name: 'Поющая чаша',
      description: 'Один долгий, ровный медитативный тон',
    },
    brown_noise: {
      name: 'Коричневый шум',
      description: 'Низкий мягкий гул',
    },
    pink_noise: {
      name: 'Розовый шум',
      description: 'Ровный шелест, похожий на лёгкий дождь',
    },
    white_noise: {
      name: 'Белый шум',
      description: 'Ровное яркое шипение, заглушающее разговоры',
    },
    gamma_40hz: {
      name: 'Гамма 40 Гц',
      description: 'Бинауральный ритм 40 Гц · в наушниках',
    },
    beta_14hz: {
      name: 'Бета 14 Гц',
      description: 'Бинауральный ритм 14 Гц · в наушниках',
    },
    alpha_10hz: {
      name: 'Альфа 10 Гц',
      description: 'Медленный бинауральный ритм 10 Гц · в наушниках',
    },
    isochronic_40hz: {
      name: 'Пульс 40 Гц',
      description: 'Мягкий тон 400 Гц, пульсирующий 40 раз в секунду · подходит для динамиков',
    },
  },
} as const;

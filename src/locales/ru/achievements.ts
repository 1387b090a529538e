/**
 * Holds the Russian text for achievements, levels, medals and progress, addressing the user
 * informally. Plural keys follow the Russian categories: 1 and 21 take one, 2 to 4 take few, 5 to
 * 20 take many, and fractions take other. In progress the noun agrees with the goal, not with
 * done: "3 из 21 дня" but "3 из 5 дней", so the goal must choose the form. Suffixes such as " XP"
 * start with a space because they follow a number directly. Item descriptions spell out their
 * number with a matching noun, so a changed threshold needs new wording, not just a new digit.
 */
export const achievements = {
  screen: {
    totalsAndNextUp: 'Итоги и что дальше',
    nextUp: 'Дальше',
    collections: 'Коллекции',
    levelCostFootnote: 'Каждый следующий уровень дороже предыдущего.',
    xpHistory: 'История XP',
    historySubtitle_one: '{{xp}} XP за {{count}} достижение',
    historySubtitle_few: '{{xp}} XP за {{count}} достижения',
    historySubtitle_many: '{{xp}} XP за {{count}} достижений',
    historySubtitle_other: '{{xp}} XP за {{count}} достижения',
  },
  levelCard: {
    aboutLevels: 'Об уровнях',
    level: 'Уровень',
    xpSuffix: ' XP',
    topLevel: 'Достигнут высший уровень.',
    xpToLevel: '{{xp}} XP до уровня {{level}}',
    medalA11y: '{{medal}}: {{count}}, показать все',
    earnedOfTotal: 'Получено {{earned}} из {{total}}',
    xpHistory: 'История XP',
  },
  levelsSheet: {
    title: 'Уровни',
    subtitle_one: '{{count}} уровень · каждый дороже предыдущего',
    subtitle_few: '{{count}} уровня · каждый дороже предыдущего',
    subtitle_many: '{{count}} уровней · каждый дороже предыдущего',
    subtitle_other: '{{count}} уровня · каждый дороже предыдущего',
    intro:
      'Каждое достижение приносит XP, а от XP зависит твой уровень. Уровни даются за сделанное, а не за время в приложении.',
    start: 'Старт',
    xpAmount: '{{xp}} XP',
    you: 'Ты',
    xpRemaining: '+{{xp}}',
  },
  row: {
    earned: 'Получено · +{{xp}} XP',
    notYet: 'Пока нет · +{{xp}} XP',
    xpGain: '+{{xp}} XP',
  },
  progress: {
    of: '{{done}} из {{goal}}',
    sessions_one: '{{done}} из {{goal}} сессии',
    sessions_few: '{{done}} из {{goal}} сессий',
    sessions_many: '{{done}} из {{goal}} сессий',
    sessions_other: '{{done}} из {{goal}} сессии',
    days_one: '{{done}} из {{goal}} дня',
    days_few: '{{done}} из {{goal}} дней',
    days_many: '{{done}} из {{goal}} дней',
    days_other: '{{done}} из {{goal}} дня',
    subjects_one: '{{done}} из {{goal}} предмета',
    subjects_few: '{{done}} из {{goal}} предметов',
    subjects_many: '{{done}} из {{goal}} предметов',
    subjects_other: '{{done}} из {{goal}} предмета',
    weeks_one: '{{done}} из {{goal}} недели',
    weeks_few: '{{done}} из {{goal}} недель',
    weeks_many: '{{done}} из {{goal}} недель',
    weeks_other: '{{done}} из {{goal}} недели',
    months_one: '{{done}} из {{goal}} месяца',
    months_few: '{{done}} из {{goal}} месяцев',
    months_many: '{{done}} из {{goal}} месяцев',
    months_other: '{{done}} из {{goal}} месяца',
  },
  nextUp: {
    sessionsToGo_one: 'Ещё {{count}} сессия',
    sessionsToGo_few: 'Ещё {{count}} сессии',
    sessionsToGo_many: 'Ещё {{count}} сессий',
    sessionsToGo_other: 'Ещё {{count}} сессии',
    daysToGo_one: 'Ещё {{count}} день',
    daysToGo_few: 'Ещё {{count}} дня',
    daysToGo_many: 'Ещё {{count}} дней',
    daysToGo_other: 'Ещё {{count}} дня',
    subjectsToGo_one: 'Ещё {{count}} предмет',
    subjectsToGo_few: 'Ещё {{count}} предмета',
    subjectsToGo_many: 'Ещё {{count}} предметов',
    subjectsToGo_other: 'Ещё {{count}} предмета',
    minutesToGo_one: 'Ещё {{count}} мин',
    minutesToGo_few: 'Ещё {{count}} мин',
    minutesToGo_many: 'Ещё {{count}} мин',
    minutesToGo_other: 'Ещё {{count}} мин',
    hoursToGo_one: 'Ещё {{count}} час',
    hoursToGo_few: 'Ещё {{count}} часа',
    hoursToGo_many: 'Ещё {{count}} часов',
    hoursToGo_other: 'Ещё {{count}} часа',
  },
  collectionCard: {
    a11y: '{{label}}, получено {{earned}} из {{total}}',
    allEarned_one: 'Получено: все {{count}}',
    allEarned_few: 'Получено: все {{count}}',
    allEarned_many: 'Получено: все {{count}}',
    allEarned_other: 'Получено: все {{count}}',
    earnedOf: '{{earned}} из {{total}}',
  },
  collectionSheet: {
    subtitle: 'Получено {{earned}} из {{total}} · {{blurb}}',
  },
  totals: {
    sessions: 'Сессии',
    hours_one: 'Час',
    hours_few: 'Часа',
    hours_many: 'Часов',
    hours_other: 'Часа',
    minutes_one: 'Минута',
    minutes_few: 'Минуты',
    minutes_many: 'Минут',
    minutes_other: 'Минуты',
    currentStreak: 'Текущая серия',
    daySuffix_one: ' день',
    daySuffix_few: ' дня',
    daySuffix_many: ' дней',
    daySuffix_other: ' дня',
    activeDays: 'Активные дни',
  },
  collections: {
    sessions: {
      label: 'Сессии',
      blurb: 'Завершённые сессии',
    },
    duration: {
      label: 'Часы',
      blurb: 'Время в фокусе',
    },
    streak: {
      label: 'Серии',
      blurb: 'Дни подряд',
    },
    goal_met: {
      label: 'Цели',
      blurb: 'Выполненные дневные цели',
    },
    subjects: {
      label: 'Предметы',
      blurb: 'Изученные предметы',
    },
    special: {
      label: 'Особые',
      blurb: 'Разовые подвиги',
    },
  },
  groups: {
    gettingStarted: 'Начало',
    deepFocus: 'Глубокий фокус',
    bigDays: 'Большие дни',
    daysStudied: 'Дни учёбы',
    weekends: 'Выходные',
    subjectDepth: 'Глубина предмета',
    earlyBird: 'Ранняя пташка',
    nightOwl: 'Ночная сова',
    busyDays: 'Насыщенные дни',
    perfectWeeks: 'Идеальные недели',
    longevity: 'Долгий путь',
    oneOffs: 'Разовые',
  },
  medals: {
    bronze: 'Бронза',
    silver: 'Серебро',
    gold: 'Золото',
    legendary: 'Легенда',
  },
  medalBlurbs: {
    bronze: 'бронзовые ступени',
    silver: 'серебряные ступени',
    gold: 'золотые ступени',
    legendary: 'самые трудные ступени',
  },
  levels: {
    novice: {
      title: 'Новичок',
      meaning: 'Только начинает',
    },
    apprentice: {
      title: 'Ученик',
      meaning: 'Осваивает азы',
    },
    student: {
      title: 'Студент',
      meaning: 'Учится всерьёз',
    },
    scholar: {
      title: 'Знаток',
      meaning: 'Серьёзный подход к знаниям',
    },
    adept: {
      title: 'Адепт',
      meaning: 'Мастерство через практику',
    },
    specialist: {
      title: 'Специалист',
      meaning: 'Глубоко в своих предметах',
    },
    expert: {
      title: 'Эксперт',
      meaning: 'Знает всё от и до',
    },
    veteran: {
      title: 'Ветеран',
      meaning: 'За плечами годы практики',
    },
    master: {
      title: 'Мастер',
      meaning: 'Привычка под полным контролем',
    },
    grandmaster: {
      title: 'Гроссмейстер',
      meaning: 'Среди самых лучших',
    },
    champion: {
      title: 'Чемпион',
      meaning: 'Класс, подтверждённый на вершине',
    },
    luminary: {
      title: 'Светило',
      meaning: 'Тот, у кого учатся другие',
    },
    virtuoso: {
      title: 'Виртуоз',
      meaning: 'Блестящее мастерство',
    },
    sage: {
      title: 'Мудрец',
      meaning: 'Мудрость долгой учёбы',
    },
    paragon: {
      title: 'Эталон',
      meaning: 'Пример для всех',
    },
    titan: {
      title: 'Титан',
      meaning: 'Масштаб, доступный немногим',
    },
    legend: {
      title: 'Легенда',
      meaning: 'О таком говорят годами',
    },
    myth: {
      title: 'Миф',
      meaning: 'Почти невозможно поверить',
    },
    immortal: {
      title: 'Бессмертный',
      meaning: 'Рекорд, который переживёт тебя',
    },
    transcendent: {
      title: 'Запредельный',
      meaning: 'За пределами шкалы',
    },
  },
  items: {
    sessions_1: {
      title: 'Первая страница',
      description: 'Заверши первую учебную сессию',
    },
    sessions_3: {
      title: 'Хет-трик',
      description: 'Заверши 3 учебные сессии',
    },
    sessions_5: {
      title: 'Хорошее начало',
      description: 'Заверши 5 учебных сессий',
    },
    sessions_10: {
      title: 'Первый десяток',
      description: 'Заверши 10 учебных сессий',
    },
    sessions_15: {
      title: 'Вхожу в ритм',
      description: 'Заверши 15 учебных сессий',
    },
    sessions_25: {
      title: 'Привычка сложилась',
      description: 'Заверши 25 учебных сессий',
    },
    sessions_50: {
      title: 'Пятьдесят стартов',
      description: 'Заверши 50 учебных сессий',
    },
    sessions_100: {
      title: 'Элитная сотня',
      description: 'Заверши 100 учебных сессий',
    },
    sessions_250: {
      title: 'Часть интерьера',
      description: 'Заверши 250 учебных сессий',
    },
    sessions_500: {
      title: 'Снова и снова',
      description: 'Заверши 500 учебных сессий',
    },
    sessions_750: {
      title: 'Стол уже скучает',
      description: 'Заверши 750 учебных сессий',
    },
    sessions_1000: {
      title: 'Тысяча начал',
      description: 'Заверши 1000 учебных сессий',
    },
    duration_1: {
      title: 'Клуб 1 часа',
      description: 'Учись в сумме 1 час',
    },
    duration_2: {
      title: 'Двойной сеанс',
      description: 'Учись в сумме 2 часа',
    },
    duration_5: {
      title: 'Клуб 5 часов',
      description: 'Учись в сумме 5 часов',
    },
    duration_10: {
      title: 'Десять в копилке',
      description: 'Учись в сумме 10 часов',
    },
    duration_15: {
      title: 'Обживаюсь',
      description: 'Учись в сумме 15 часов',
    },
    duration_25: {
      title: 'Ветеран 25 часов',
      description: 'Учись в сумме 25 часов',
    },
    duration_50: {
      title: 'Знаток 50 часов',
      description: 'Учись в сумме 50 часов',
    },
    duration_75: {
      title: 'Стойкость 75 часов',
      description: 'Учись в сумме 75 часов',
    },
    duration_100: {
      title: 'Легенда 100 часов',
      description: 'Учись в сумме 100 часов',
    },
    duration_150: {
      title: 'Адепт 150 часов',
      description: 'Учись в сумме 150 часов',
    },
    duration_250: {
      title: 'Мастер 250 часов',
      description: 'Учись в сумме 250 часов',
    },
    duration_350: {
      title: 'Виртуоз 350 часов',
      description: 'Учись в сумме 350 часов',
    },
    duration_500: {
      title: 'Мудрец 500 часов',
      description: 'Учись в сумме 500 часов',
    },
    duration_750: {
      title: 'Титан 750 часов',
      description: 'Учись в сумме 750 часов',
    },
    duration_1000: {
      title: 'Бессмертный 1000 часов',
      description: 'Учись в сумме 1000 часов',
    },
    duration_1500: {
      title: 'Миф 1500 часов',
      description: 'Учись в сумме 1500 часов',
    },
    streak_2: {
      title: 'Снова здесь',
      description: 'Учись 2 дня подряд',
    },
    streak_3: {
      title: 'Серия 3 дня',
      description: 'Учись 3 дня подряд',
    },
    streak_5: {
      title: 'Пять дней фокуса',
      description: 'Учись 5 дней подряд',
    },
    streak_7: {
      title: 'Семь из семи',
      description: 'Учись 7 дней подряд',
    },
    streak_10: {
      title: 'Десять подряд',
      description: 'Учись 10 дней подряд',
    },
    streak_14: {
      title: 'Второй круг',
      description: 'Учись 14 дней подряд',
    },
    streak_21: {
      title: 'Без прогулов',
      description: 'Учись 21 день подряд',
    },
    streak_30: {
      title: 'Целый лист календаря',
      description: 'Учись 30 дней подряд',
    },
    streak_40: {
      title: 'Сорок дней подряд',
      description: 'Учись 40 дней подряд',
    },
    streak_60: {
      title: 'Шестьдесят без сбоев',
      description: 'Учись 60 дней подряд',
    },
    streak_75: {
      title: 'Семьдесят пять',
      description: 'Учись 75 дней подряд',
    },
    streak_90: {
      title: 'Квартал без пропусков',
      description: 'Учись 90 дней подряд',
    },
    streak_100: {
      title: 'Сотня подряд',
      description: 'Учись 100 дней подряд',
    },
    streak_150: {
      title: 'Не остановить',
      description: 'Учись 150 дней подряд',
    },
    streak_200: {
      title: 'Двести дней',
      description: 'Учись 200 дней подряд',
    },
    streak_300: {
      title: 'Финишная прямая',
      description: 'Учись 300 дней подряд',
    },
    streak_365: {
      title: 'Виток вокруг Солнца',
      description: 'Учись 365 дней подряд',
    },
    goal_1: {
      title: 'В яблочко',
      description: 'Выполни дневную цель',
    },
    goal_3: {
      title: 'Не случайность',
      description: 'Выполни дневную цель 3 раза',
    },
    goal_5: {
      title: 'Пятёрка побед',
      description: 'Выполни дневную цель 5 раз',
    },
    goal_10: {
      title: 'Десять из десяти',
      description: 'Выполни дневную цель 10 раз',
    },
    goal_15: {
      title: 'Цель взята',
      description: 'Выполни дневную цель 15 раз',
    },
    goal_20: {
      title: 'Человек слова',
      description: 'Выполни дневную цель 20 раз',
    },
    goal_30: {
      title: 'Сама надёжность',
      description: 'Выполни дневную цель 30 раз',
    },
    goal_50: {
      title: 'Твёрдая рука',
      description: 'Выполни дневную цель 50 раз',
    },
    goal_75: {
      title: 'Как часы',
      description: 'Выполни дневную цель 75 раз',
    },
    goal_100: {
      title: 'Сто попаданий',
      description: 'Выполни дневную цель 100 раз',
    },
    goal_150: {
      title: 'Почти без промаха',
      description: 'Выполни дневную цель 150 раз',
    },
    goal_200: {
      title: 'Гроза целей',
      description: 'Выполни дневную цель 200 раз',
    },
    subjects_2: {
      title: 'На два фронта',
      description: 'Изучи 2 разных предмета',
    },
    subjects_3: {
      title: 'Три кита',
      description: 'Изучи 3 разных предмета',
    },
    subjects_4: {
      title: 'Четыре стороны света',
      description: 'Изучи 4 разных предмета',
    },
    subjects_5: {
      title: 'Ассорти',
      description: 'Изучи 5 разных предметов',
    },
    subjects_6: {
      title: 'Тяжёлый рюкзак',
      description: 'Изучи 6 разных предметов',
    },
    subjects_8: {
      title: 'Режим осьминога',
      description: 'Изучи 8 разных предметов',
    },
    subjects_10: {
      title: 'Ходячая энциклопедия',
      description: 'Изучи 10 разных предметов',
    },
    subjects_12: {
      title: 'Хочу всё знать',
      description: 'Изучи 12 разных предметов',
    },
    power_hour: {
      title: 'Ударный час',
      description: 'Проведи одну сессию длиной 1 час',
    },
    deep_work: {
      title: 'Глубокое погружение',
      description: 'Проведи одну сессию длиной 2 часа',
    },
    marathoner: {
      title: 'Марафонец',
      description: 'Проведи одну сессию длиной 3 часа',
    },
    ultra_focus: {
      title: 'Какие уведомления?',
      description: 'Проведи одну сессию длиной 4 часа',
    },
    iron_focus: {
      title: 'Железный фокус',
      description: 'Проведи одну сессию длиной 5 часов',
    },
    hyper_focus: {
      title: 'Полсмены',
      description: 'Учись 4 часа за один день',
    },
    big_day_6: {
      title: 'День за книгами',
      description: 'Учись 6 часов за один день',
    },
    big_day_8: {
      title: 'Полная смена',
      description: 'Учись 8 часов за один день',
    },
    big_day_10: {
      title: 'Сверхурочные',
      description: 'Учись 10 часов за один день',
    },
    days_10: {
      title: 'Знакомое лицо',
      description: 'Позанимайся в 10 разных дней',
    },
    days_25: {
      title: 'Завсегдатай',
      description: 'Позанимайся в 25 разных дней',
    },
    days_50: {
      title: 'Полсотни хороших дней',
      description: 'Позанимайся в 50 разных дней',
    },
    days_100: {
      title: 'Доска почёта',
      description: 'Позанимайся в 100 разных дней',
    },
    days_200: {
      title: 'Большая часть года',
      description: 'Позанимайся в 200 разных дней',
    },
    days_365: {
      title: 'Целый год учёбы',
      description: 'Позанимайся в 365 разных дней',
    },
    weekend_conqueror: {
      title: 'Выходные с пользой',
      description: 'Учись 3 часа за одни выходные',
    },
    weekend_10: {
      title: 'Досрочный понедельник',
      description: 'Учись 10 часов за одни выходные',
    },
    weekend_25: {
      title: 'Выходные за партой',
      description: 'Учись 25 часов за одни выходные',
    },
    subject_specialist: {
      title: 'Азы позади',
      description: 'Удели одному предмету 10 часов',
    },
    subject_expert: {
      title: 'Спрашивай что угодно',
      description: 'Удели одному предмету 25 часов',
    },
    subject_authority: {
      title: 'Хоть учебник пиши',
      description: 'Удели одному предмету 50 часов',
    },
    early_bird: {
      title: 'Ранняя пташка',
      description: 'Начни сессию до 8:00',
    },
    early_bird_10: {
      title: 'Раньше будильника',
      description: 'Начни 10 сессий до 8:00',
    },
    early_bird_50: {
      title: 'Бужу солнце',
      description: 'Начни 50 сессий до 8:00',
    },
    night_owl: {
      title: 'Ночная сова',
      description: 'Начни сессию после 21:00',
    },
    night_owl_10: {
      title: 'Полуночник',
      description: 'Начни 10 сессий после 21:00',
    },
    night_owl_50: {
      title: 'Дружба с луной',
      description: 'Начни 50 сессий после 21:00',
    },
    busy_3: {
      title: 'Первое, второе, компот',
      description: 'Заверши 3 сессии за один день',
    },
    busy_5: {
      title: 'Пять актов',
      description: 'Заверши 5 сессий за один день',
    },
    busy_8: {
      title: 'На бис!',
      description: 'Заверши 8 сессий за один день',
    },
    perfect_1: {
      title: 'Чистая победа',
      description: 'Выполни цель в каждый учебный день за неделю',
    },
    perfect_4: {
      title: 'Месяц без помарок',
      description: 'Набери 4 идеальные недели',
    },
    perfect_12: {
      title: 'Безупречный сезон',
      description: 'Набери 12 идеальных недель',
    },
    months_3: {
      title: 'Всерьёз и надолго',
      description: 'Позанимайся в 3 разных месяцах',
    },
    months_6: {
      title: 'Полгода в деле',
      description: 'Позанимайся в 6 разных месяцах',
    },
    months_12: {
      title: 'Двенадцать месяцев',
      description: 'Позанимайся в 12 разных месяцах',
    },
    welcome: {
      title: 'Добро пожаловать',
      description: 'Открой Marlevo впервые',
    },
    midday_focus: {
      title: 'Пища для ума',
      description: 'Позанимайся в любое время с 12:00 до 14:00',
    },
    weekend_warrior: {
      title: 'Герой выходных',
      description: 'Позанимайся в оба дня одних выходных',
    },
  },
} as const;

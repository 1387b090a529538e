/**
 * Supplies Russian text for pieces that belong to no single feature: navigation labels, screen
 * titles, the crash fallback, update prompts and the rating dialog. Update messages come in pairs,
 * and the `Version` variant is for when a version is known, since an empty value would leave bare
 * parentheses in the sentence. The star label has four plural forms because Russian needs them: 1
 * takes `_one` (звезда), 2 to 4 take `_few` (звезды), 5 takes `_many` (звёзд), and fractions take
 * `_other`. Those suffixes are the standard plural category names that i18next looks up from
 * `count`, so they must not be renamed.
 */
export const misc = {
  close: 'Закрыть',
  closeMenu: 'Закрыть меню',
  goBack: 'Назад',
  segments: {
    daily: 'День',
    weekly: 'Неделя',
    monthly: 'Месяц',
    advanced: 'Подробно',
  },
  screens: {
    logSession: 'Добавить сессию',
    feedback: 'Отзыв',
    sessionDetail: 'Детали сессии',
    widgets: 'Виджеты',
    focusAlarm: 'Будильник фокуса',
    appBlocker: 'Блокировщик приложений',
    allSessions: 'Все сессии',
    shareRecap: 'Поделиться прогрессом',
    dailyGoals: 'Цель на каждый день',
    rearrangeSubjects: 'Порядок предметов',
  },
  errorBoundary: {
    title: 'Что-то пошло не так',
    message:
      'Сохранённые сессии в порядке. Попробуй ещё раз, а если ошибка повторится, перезапусти приложение.',
    tryAgain: 'Ещё раз',
  },
  update: {
    requiredTitle: 'Нужно обновление',
    requiredMessage:
      'Чтобы продолжить, нужна новая версия Marlevo. В ней есть экспорт/импорт, автосинхронизация на нескольких устройствах и важные улучшения.',
    requiredMessageVersion:
      'Чтобы продолжить, нужна новая версия Marlevo ({{version}}). В ней есть экспорт/импорт, автосинхронизация на нескольких устройствах и важные улучшения.',
    availableTitle: 'Доступно обновление',
    availableMessage:
      'Вышла новая версия Marlevo: экспорт/импорт, автосинхронизация на нескольких устройствах и другие улучшения.',
    availableMessageVersion:
      'Вышла новая версия Marlevo ({{version}}): экспорт/импорт, автосинхронизация на нескольких устройствах и другие улучшения.',
    updateNow: 'Обновить',
    later: 'Позже',
  },
  rating: {
    idleBody: 'Мы стараемся делать приложение лучше.\nБудем очень благодарны за твою оценку.',
    lowTitle: 'Ой, нет!',
    lowBody: 'Расскажи нам, что не так.',
    highTitle: 'Мы тебя тоже любим!',
    highBody: 'Спасибо за отзыв.',
    starA11y_one: '{{count}} звезда',
    starA11y_few: '{{count}} звезды',
    starA11y_many: '{{count}} звёзд',
    starA11y_other: '{{count}} звезды',
    bestHint: 'Лучше не бывает :)',
    rateOnPlay: 'Оценить в Google Play',
    rate: 'Оценить',
  },
} as const;

/**
 * Russian captions for the main sections of the app, one per tab key.
 */
export const tabs = {
  home: 'Главная',
  stats: 'Статистика',
  friends: 'Друзья',
  achievements: 'Достижения',
  settings: 'Настройки',
} as const;

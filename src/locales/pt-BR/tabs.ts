/**
 * Names the five main tabs in Brazilian Portuguese, as read-only literals.
 */
export const tabs = {
  home: 'Início',
  stats: 'Estatísticas',
  friends: 'Amigos',
  achievements: 'Conquistas',
  settings: 'Ajustes',
} as const;

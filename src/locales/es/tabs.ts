/**
 * Spanish names of the tabs, from home to settings.
 */
export const tabs = {
  home: 'Inicio',
  stats: 'Estadísticas',
  friends: 'Amigos',
  achievements: 'Logros',
  settings: 'Ajustes',
} as const;

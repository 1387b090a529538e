/**
 * Names the five main sections of the app in Italian.
 */
export const tabs = {
  home: 'Home',
  stats: 'Statistiche',
  friends: 'Amici',
  achievements: 'Traguardi',
  settings: 'Impostazioni',
} as const;

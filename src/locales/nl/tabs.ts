/**
 * Dutch names for the app's main sections, kept short as labels.
 */
export const tabs = {
  home: 'Home',
  stats: 'Statistieken',
  friends: 'Vrienden',
  achievements: 'Prestaties',
  settings: 'Instellingen',
} as const;

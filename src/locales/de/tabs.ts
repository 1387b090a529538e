/**
 * Maps five tab keys to their German labels, read-only for the type checker.
 */
export const tabs = {
  home: 'Start',
  stats: 'Statistik',
  friends: 'Freunde',
  achievements: 'Erfolge',
  settings: 'Einstellungen',
} as const;

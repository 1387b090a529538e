/**
 * Azerbaijani captions for the five main tabs, kept to a single word each.
 */
export const tabs = {
  home: 'Əsas',
  stats: 'Statistika',
  friends: 'Dostlar',
  achievements: 'Nailiyyətlər',
  settings: 'Ayarlar',
} as const;

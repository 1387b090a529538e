/**
 * Hebrew names for the five main tabs, kept to a word each.
 */
export const tabs = {
  home: 'בית',
  stats: 'סטטיסטיקה',
  friends: 'חברים',
  achievements: 'הישגים',
  settings: 'הגדרות',
} as const;

/**
 * Czech names of the five main sections, looked up by language-neutral keys that must stay
 * unchanged when a label is reworded.
 */
export const tabs = {
  home: 'Domů',
  stats: 'Statistiky',
  friends: 'Přátelé',
  achievements: 'Úspěchy',
  settings: 'Nastavení',
} as const;

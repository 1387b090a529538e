/**
 * Names the five tabs in French, each a single word.
 */
export const tabs = {
  home: 'Accueil',
  stats: 'Stats',
  friends: 'Amis',
  achievements: 'Succès',
  settings: 'Paramètres',
} as const;

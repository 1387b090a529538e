/**
 * Names the five tabs in English; the keys are identifiers, so only the values are wording.
 */
export const tabs = {
  home: 'Home',
  stats: 'Stats',
  friends: 'Friends',
  achievements: 'Achievements',
  settings: 'Settings',
} as const;

/**
 * Supplies the Malayalam labels for the five tabs, as readonly literals.
 */
export const tabs = {
  home: 'ഹോം',
  stats: 'സ്റ്റാറ്റ്സ്',
  friends: 'സുഹൃത്തുക്കൾ',
  achievements: 'നേട്ടങ്ങൾ',
  settings: 'ക്രമീകരണം',
} as const;

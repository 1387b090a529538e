/**
 * Holds the Tamil captions for five app sections, keyed by untranslated section names.
 */
export const tabs = {
  home: 'முகப்பு',
  stats: 'புள்ளிவிவரம்',
  friends: 'நண்பர்கள்',
  achievements: 'சாதனைகள்',
  settings: 'அமைப்புகள்',
} as const;

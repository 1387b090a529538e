/**
 * Names the Kannada navigation tabs, kept to one short word each.
 */
export const tabs = {
  home: 'ಹೋಮ್',
  stats: 'ಅಂಕಿಅಂಶ',
  friends: 'ಸ್ನೇಹಿತರು',
  achievements: 'ಸಾಧನೆ',
  settings: 'ಸೆಟ್ಟಿಂಗ್ಸ್',
} as const;

/**
 * Supplies the Marathi labels for the five tabs, as readonly literals.
 */
export const tabs = {
  home: 'होम',
  stats: 'आकडेवारी',
  friends: 'मित्र',
  achievements: 'अचिव्हमेंट्स',
  settings: 'सेटिंग्ज',
} as const;

/**
 * Bengali labels of the five tabs, shown without any placeholder to fill.
 */
export const tabs = {
  home: 'হোম',
  stats: 'পরিসংখ্যান',
  friends: 'বন্ধুরা',
  achievements: 'অর্জন',
  settings: 'সেটিংস',
} as const;

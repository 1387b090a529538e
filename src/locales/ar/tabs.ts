/**
 * Names the five navigation tabs in Arabic, each found by a key that stays the same whatever the
 * wording.
 */
export const tabs = {
  home: 'الرئيسية',
  stats: 'الإحصاءات',
  friends: 'الأصدقاء',
  achievements: 'الإنجازات',
  settings: 'الإعدادات',
} as const;

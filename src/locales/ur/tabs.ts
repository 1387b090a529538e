/**
 * Urdu names for the five main sections; as const keeps each one as a read-only literal type,
 * which is a compile-time check and does not freeze the object.
 */
export const tabs = {
  home: 'ہوم',
  stats: 'شماریات',
  friends: 'دوست',
  achievements: 'کامیابیاں',
  settings: 'ترتیبات',
} as const;

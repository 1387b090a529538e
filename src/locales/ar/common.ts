/**
 * Supplies two short Arabic labels, with `as const` keeping each key and string as a readonly
 * literal type.
 */
export const common = {
  done: 'تم',
  system: 'النظام',
} as const;

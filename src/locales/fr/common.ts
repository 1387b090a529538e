/**
 * Supplies two short French labels as readonly literals through `as const`.
 */
export const common = {
  done: 'OK',
  system: 'Système',
} as const;

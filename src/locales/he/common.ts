/**
 * Supplies two shared Hebrew labels under the same keys as Gujarati.
 */
export const common = {
  done: 'סיום',
  system: 'מערכת',
} as const;

/**
 * Supplies two short German labels as a read-only literal object.
 */
export const common = {
  done: 'Fertig',
  system: 'System',
} as const;

/**
 * Dutch wording for a generic confirmation and a system option.
 */
export const common = {
  done: 'Klaar',
  system: 'Systeem',
} as const;

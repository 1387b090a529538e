/**
 * Holds the two Turkish labels for finishing and for the system choice.
 */
export const common = {
  done: 'Tamam',
  system: 'Sistem',
} as const;

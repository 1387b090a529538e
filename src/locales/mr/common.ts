/**
 * Supplies two short Marathi labels, one for finishing and one for "system".
 */
export const common = {
  done: 'झालं',
  system: 'सिस्टम',
} as const;

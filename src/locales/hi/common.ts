/**
 * Two short Hindi labels, for finishing and for the system option.
 */
export const common = {
  done: 'हो गया',
  system: 'सिस्टम',
} as const;

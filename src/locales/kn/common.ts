/**
 * Holds the Kannada words for finishing and for the system option, as readonly literals.
 */
export const common = {
  done: 'ಮುಗಿಯಿತು',
  system: 'ಸಿಸ್ಟಮ್',
} as const;

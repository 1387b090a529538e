/**
 * Holds the Korean words for finishing and for the system option, as readonly literals.
 */
export const common = {
  done: '완료',
  system: '시스템',
} as const;

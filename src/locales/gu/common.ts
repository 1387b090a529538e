/**
 * Supplies two shared Gujarati labels, frozen to literal types by `as const`.
 */
export const common = {
  done: 'થઈ ગયું',
  system: 'સિસ્ટમ',
} as const;

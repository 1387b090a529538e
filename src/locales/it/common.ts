/**
 * Holds two short Italian labels as read-only literal strings.
 */
export const common = {
  done: 'Fatto',
  system: 'Sistema',
} as const;

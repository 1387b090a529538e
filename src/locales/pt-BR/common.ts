/**
 * Supplies two shared Brazilian Portuguese labels as read-only literals.
 */
export const common = {
  done: 'Concluído',
  system: 'Sistema',
} as const;

/**
 * Spanish button and system labels, kept as literal types by as const.
 */
export const common = {
  done: 'Listo',
  system: 'Sistema',
} as const;

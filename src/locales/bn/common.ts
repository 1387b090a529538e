/**
 * Bengali texts for two general labels, kept as literal types by `as const`.
 */
export const common = {
  done: 'সম্পন্ন',
  system: 'সিস্টেম',
} as const;

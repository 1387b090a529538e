/**
 * Supplies two general Japanese labels as readonly literals, with no placeholders.
 */
export const common = {
  done: '完了',
  system: 'システム',
} as const;

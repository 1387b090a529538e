/**
 * Holds two short Urdu labels, for finishing and for "system".
 */
export const common = {
  done: 'ہو گیا',
  system: 'سسٹم',
} as const;

export function clamp(x: number, low: number, high: number): number {
  'worklet';
  return Math.min(high, Math.max(low, x));
}

export const sum = (values: readonly number[]) => values.reduce((total, value) => total + value, 0);

/** The number that any value is or spells. An object is none, and isn't asked for its value. */
export const numberOf = (value: unknown) => (typeof value === 'object' ? Number.NaN : Number(value));

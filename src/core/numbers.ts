export function clamp(x: number, low: number, high: number): number {
  'worklet';
  return Math.min(high, Math.max(low, x));
}

export const sum = (values: readonly number[]) => values.reduce((total, value) => total + value, 0);

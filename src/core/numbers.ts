export function clamp(x: number, low: number, high: number): number {
  'worklet';
  return Math.min(high, Math.max(low, x));
}

export const sum = (values: readonly number[]) => values.reduce((total, value) => total + value, 0);

/** Like `Number`, but gives NaN for null and for any object, whose `valueOf` isn't called. */
export const numberOf = (value: unknown) => (typeof value === 'object' ? Number.NaN : Number(value));

/** The same number for the same text, on every device. */
export function hashOf(text: string): number {
  let hash = 0;
  for (let at = 0; at < text.length; at++) hash = (hash * 31 + text.charCodeAt(at)) | 0;
  return Math.abs(hash);
}

import { Refusal } from './http';

/**
 * Returns what counts one call of a key, or its cost, and refuses it when the key had its share of the window. A cost that
 * is `spent` already is only counted.
 */
export function rateLimit(now: () => number, share: number, windowMs: number, code = 'rate_limited') {
  // In the order of their ends.
  const windows = new Map<string, { end: number; used: number }>();
  return (key: string, cost = 1, { spent = false } = {}): void => {
    for (const [other, { end }] of windows) {
      if (end > now()) break;
      windows.delete(other);
    }
    const window = windows.get(key) ?? { end: now() + windowMs, used: 0 };
    if (window.used >= share && !spent) throw new Refusal(429, code);
    window.used += cost;
    windows.set(key, window);
  };
}

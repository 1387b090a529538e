import { Refusal } from './http';

/** Returns what counts one call of a key, and refuses it when the key had its share of the window. */
export function rateLimit(now: () => number, calls: number, windowMs: number, code = 'rate_limited') {
  // In the order of their ends.
  const windows = new Map<string, { end: number; calls: number }>();
  return (key: string): void => {
    for (const [other, { end }] of windows) {
      if (end > now()) break;
      windows.delete(other);
    }
    const window = windows.get(key) ?? { end: now() + windowMs, calls: 0 };
    if (window.calls >= calls) throw new Refusal(429, code);
    window.calls += 1;
    windows.set(key, window);
  };
}

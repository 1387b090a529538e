import { isWithin } from '@/core/time';
import { Refusal } from './http';

/**
 * Returns a function that adds up the costs of each key's calls, for example of each account's. It refuses a
 * call if the key has used up its `share` of the window. A cost that is already `spent` is only counted.
 */
export function rateLimit(now: () => number, share: number, windowMs: number, code = 'rate_limited') {
  // In the order in which they began, so the expired ones come first.
  const windows = new Map<string, { since: number; used: number }>();
  const isOpen = ({ since }: { since: number }) => isWithin(windowMs, since, now());
  return (key: string, cost = 1, { spent = false } = {}): void => {
    for (const [other, window] of windows) {
      if (isOpen(window)) break;
      windows.delete(other);
    }
    const known = windows.get(key);
    const window = known && isOpen(known) ? known : { since: now(), used: 0 };
    if (window.used >= share && !spent) throw new Refusal(429, code);
    window.used += cost;
    windows.set(key, window);
  };
}

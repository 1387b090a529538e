/*
 * Reads the setting from a media query. Where `matchMedia` doesn't exist, it reports false and no
 * changes.
 */
import type { MotionSetting } from './motion';

const query = globalThis.matchMedia?.('(prefers-reduced-motion: reduce)');

export const motion: MotionSetting = {
  isReduced: async () => query?.matches ?? false,
  onChange(listener) {
    const tell = (event: MediaQueryListEvent) => listener(event.matches);
    query?.addEventListener('change', tell);
    return () => query?.removeEventListener('change', tell);
  },
};

import { createContext, use } from 'react';
import { c as useCompilerCache } from 'react/compiler-runtime';

/**
 * Changes with what plain functions read from module state: language, locale, week start, clock format, day
 * start, today and time zone.
 */
export const Conventions = createContext('');

const EMPTY = Symbol.for('react.memo_cache_sentinel');

/**
 * React Compiler caches `formatDayLabel(key)` by its argument alone. So the app's compiled components get
 * their cache from here (`metro.config.js`): when the conventions change, they re-render and compute
 * everything again, and keep their state.
 */
function useRenderCache(size: number): unknown[] {
  'use no memo';
  const conventions = use(Conventions);
  const cache = useCompilerCache(size + 1);
  if (cache[size] !== conventions) {
    cache.fill(EMPTY);
    cache[size] = conventions;
  }
  return cache;
}

export { useRenderCache as c };

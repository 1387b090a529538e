import { useEffect } from 'react';
import { createStore, type StoreApi, useStore } from 'zustand';
import { idle } from '@/platform/idle';
import { firstFrame } from './firstFrame';
import { logger } from './logger';

interface Loaded<Exports> {
  loaded?: Exports;
  failed?: boolean;
}

export interface LazyScript<Exports> {
  state: StoreApi<Loaded<Exports>>;
  /** Tries again after a failure. */
  load(): Promise<void>;
}

let prefetched = firstFrame;

/**
 * The code behind an `import()`, fetched in idle time or when it is needed. Without Suspense, which would hold a
 * first use back for 300 ms.
 */
export function lazyScript<Exports>(fetchScript: () => Promise<Exports>): LazyScript<Exports> {
  const state = createStore<Loaded<Exports>>(() => ({}));
  let loading: Promise<void> | undefined;

  function load(): Promise<void> {
    loading ??= fetchScript().then(
      (loaded) => state.setState({ loaded }),
      (error) => {
        logger.error('[script] failed to load:', error);
        loading = undefined;
        state.setState({ failed: true });
      },
    );
    return loading;
  }
  prefetched = prefetched.then(idle).then(load);

  return { state, load };
}

/** Loads the script now; gives its exports once they are there. */
export function useScript<Exports>({ state, load }: LazyScript<Exports>): Loaded<Exports> {
  useEffect(() => void load(), [load]);
  return useStore(state);
}

import { useEffect } from 'react';
import { createStore, type StoreApi, useStore } from 'zustand';
import { idle } from '@/platform/idle';
import { firstFrame } from './firstFrame';
import { logger } from './logger';
import { SECOND_MS } from './time';

const RETRY_MS = 10 * SECOND_MS;

interface Loaded<Exports> {
  loaded?: Exports;
  failed?: boolean;
}

export interface LazyScript<Exports> {
  state: StoreApi<Loaded<Exports>>;
  /** After a failure, a call retries at once instead of waiting for the automatic retry. */
  load(): Promise<void>;
}

let prefetched = firstFrame;

/**
 * Loads the code behind an `import()` when it is needed, or in idle time before. Does without Suspense, which
 * would delay the first use by 300 ms.
 */
export function lazyScript<Exports>(
  fetchScript: () => Promise<Exports>,
  { prefetch = true } = {},
): LazyScript<Exports> {
  const state = createStore<Loaded<Exports>>(() => ({}));
  let loading: Promise<void> | undefined;
  let retry: ReturnType<typeof setTimeout> | undefined;

  function load(): Promise<void> {
    clearTimeout(retry);
    loading ??= fetchScript().then(
      (loaded) => state.setState({ loaded }),
      (error) => {
        logger.error('[script] failed to load:', error);
        loading = undefined;
        retry = setTimeout(load, RETRY_MS);
        state.setState({ failed: true });
      },
    );
    return loading;
  }
  if (prefetch) prefetched = prefetched.then(idle).then(load);

  return { state, load };
}

/** Loads the script now. Returns its exports as `loaded` once they are there, or `failed`. */
export function useScript<Exports>({ state, load }: LazyScript<Exports>): Loaded<Exports> {
  useEffect(() => void load(), [load]);
  return useStore(state);
}

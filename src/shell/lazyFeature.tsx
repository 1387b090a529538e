import { type ComponentType, useEffect } from 'react';
import { createStore, type StoreApi, useStore } from 'zustand';
import { firstFrame } from '@/core/firstFrame';
import { logger } from '@/core/logger';
import { idle } from '@/platform/idle';
import { ReadFailedNotice } from '@/ui';

interface Loaded<Screens> {
  screens?: Screens;
  failed?: boolean;
}

let prefetched = firstFrame;

/**
 * A feature's screens as one script, fetched in idle time or when one of them is opened. Without Suspense, which
 * would hold a first visit back for 300 ms. Returns what makes a route's component of a screen's name.
 */
export function lazyFeature<Screens extends Record<keyof Screens, ComponentType>>(
  fetchScreens: () => Promise<Screens>,
) {
  const state = createStore<Loaded<Screens>>(() => ({}));
  let loading: Promise<void> | undefined;

  function load(): Promise<void> {
    loading ??= fetchScreens().then(
      (screens) => state.setState({ screens }),
      (error) => {
        logger.error('[shell] failed to load screens:', error);
        loading = undefined;
        state.setState({ failed: true });
      },
    );
    return loading;
  }
  prefetched = prefetched.then(idle).then(load);

  return (name: keyof Screens) => () => <LazyScreen state={state} load={load} name={name} />;
}

interface LazyScreenProps<Screens> {
  state: StoreApi<Loaded<Screens>>;
  load: () => Promise<void>;
  name: keyof Screens;
}

function LazyScreen<Screens extends Record<keyof Screens, ComponentType>>(props: LazyScreenProps<Screens>) {
  const { state, load, name } = props;
  const { screens, failed } = useStore(state);
  useEffect(() => void load(), [load]);
  if (!screens) return failed ? <ReadFailedNotice onRetry={load} /> : null;
  const Screen: ComponentType = screens[name];
  return <Screen />;
}

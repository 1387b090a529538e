import type { ComponentType } from 'react';
import { type LazyScript, lazyScript, useScript } from '@/core/lazyScript';
import { ReadFailedNotice } from '@/ui';

/** A feature's screens as one script. Returns what makes a route's component of a screen's name. */
export function lazyFeature<Screens extends Record<keyof Screens, ComponentType>>(
  fetchScreens: () => Promise<Screens>,
) {
  const script = lazyScript(fetchScreens);
  return (name: keyof Screens) => () => <LazyScreen script={script} name={name} />;
}

interface LazyScreenProps<Screens> {
  script: LazyScript<Screens>;
  name: keyof Screens;
}

function LazyScreen<Screens extends Record<keyof Screens, ComponentType>>(props: LazyScreenProps<Screens>) {
  const { script, name } = props;
  const { loaded, failed } = useScript(script);
  if (!loaded) return failed ? <ReadFailedNotice onRetry={script.load} /> : null;
  const Screen: ComponentType = loaded[name];
  return <Screen />;
}

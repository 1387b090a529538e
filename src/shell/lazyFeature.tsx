/*
 * Connects routes to screens whose code is loaded later. The routes of a feature share one script
 * object, and `LazyScreen` shows nothing, a notice or the screen, depending on that script's
 * state.
 */
import { HeaderShownContext } from 'expo-router/react-navigation';
import { type ComponentType, use } from 'react';
import { type LazyScript, lazyScript, useScript } from '@/core/lazyScript';
import { AppHeader, goBack, ReadFailedNotice } from '@/ui';

/**
 * Loads a feature's screens as one script. Returns a function that makes a route's component from a screen's
 * name.
 */
export function lazyFeature<Screens extends Record<keyof Screens, ComponentType>>(
  fetchScreens: () => Promise<Screens>,
) {
  const script = lazyScript(fetchScreens);
  // Call this outside of rendering. Each call makes a new component type, and React would remount
  // the screen if its type changed.
  return (name: keyof Screens) => () => <LazyScreen script={script} name={name} />;
}

interface LazyScreenProps<Screens> {
  script: LazyScript<Screens>;
  name: keyof Screens;
}

function LazyScreen<Screens extends Record<keyof Screens, ComponentType>>(props: LazyScreenProps<Screens>) {
  const { script, name } = props;
  const { loaded, failed } = useScript(script);
  const hasHeader = use(HeaderShownContext);
  // Nothing is drawn while the script loads. After a failure, a header is added only where the
  // navigator shows none, so there is still a way back.
  if (!loaded) {
    if (!failed) return null;
    return (
      <>
        {!hasHeader && <AppHeader title="" onBack={goBack} />}
        <ReadFailedNotice onRetry={script.load} />
      </>
    );
  }
  const Screen: ComponentType = loaded[name];
  return <Screen />;
}

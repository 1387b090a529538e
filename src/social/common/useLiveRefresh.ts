import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import { subscribeTimerStatus } from '@/groups/ownStatus';
import { appState } from '@/platform/appState';
import { createLiveRefresh, type RefreshReason } from './liveRefresh';

/** Refreshes a screen that is in view: every minute, when the app comes back, and when the user's timer changes. */
export function useLiveRefresh(refresh: (reason: RefreshReason) => void, enabled = true): void {
  const [begin] = useState(() => createLiveRefresh({ appState, subscribeTimerStatus }));
  const isFocused = useIsFocused();
  const run = useEffectEvent(refresh);
  useEffect(
    () => (isFocused ? begin((reason) => run(reason), enabled) : undefined),
    [begin, isFocused, enabled],
  );
}

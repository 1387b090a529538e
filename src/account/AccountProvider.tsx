import { useEffect } from 'react';
import { useStore } from 'zustand';
import { firstFrame } from '@/core/firstFrame';
import { lazyScript } from '@/core/lazyScript';

// `AccountBridge` has no script of its own: the code that it shares with the screens would then be loaded
// before the home tab.
const account = lazyScript(() => import('./screens'), { prefetch: false });

/** Mounted next to the app. Loads and starts account, sync and drive backup after the first frame. */
export function AccountProvider() {
  const { loaded } = useStore(account.state);
  useEffect(() => void firstFrame.then(account.load), []);
  return loaded ? <loaded.AccountBridge /> : null;
}

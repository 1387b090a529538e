import { useEffect } from 'react';
import { useStore } from 'zustand';
import { firstFrame } from '@/core/firstFrame';
import { lazyScript } from '@/core/lazyScript';

// In the script of the screens, since what two scripts share is loaded before the home tab.
const account = lazyScript(() => import('./screens'), { prefetch: false });

/** Stands beside the app and, after the first frame, sets account, sync and drive backup to work. */
export function AccountProvider() {
  const { loaded } = useStore(account.state);
  useEffect(() => void firstFrame.then(account.load), []);
  return loaded ? <loaded.AccountBridge /> : null;
}

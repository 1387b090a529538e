import { useStore } from 'zustand';
import { lazyScript } from '@/core/lazyScript';

// In the script of the screens, since what two scripts share is loaded before the home tab.
const social = lazyScript(() => import('@/social/screens'));

/** Mounts what the groups do on no screen, once their script has arrived in idle time. */
export function GroupServices({ hasRoutes }: { hasRoutes: boolean }) {
  const { loaded } = useStore(social.state);
  return loaded ? <loaded.GroupFeedBridge hasRoutes={hasRoutes} /> : null;
}

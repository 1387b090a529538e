import { useStore } from 'zustand';
import { lazyScript } from '@/core/lazyScript';

// `GroupFeedBridge` is in the screens' script: code that two scripts share is loaded before the home tab.
const social = lazyScript(() => import('@/social/screens'));

/** Mounts what the groups do without a screen, once their script has been loaded in idle time. */
export function GroupServices({ hasRoutes }: { hasRoutes: boolean }) {
  const { loaded } = useStore(social.state);
  return loaded ? <loaded.GroupFeedBridge hasRoutes={hasRoutes} /> : null;
}

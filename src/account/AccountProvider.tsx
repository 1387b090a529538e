import { type ComponentType, useEffect, useState } from 'react';
import { firstFrame } from '@/core/firstFrame';
import { logger } from '@/core/logger';
import { SECOND_MS } from '@/core/time';

const RETRY_MS = 10 * SECOND_MS;

/** In the script of the screens, since what two scripts share is loaded before the home tab. */
async function loadBridge(): Promise<ComponentType> {
  try {
    return (await import('./screens')).AccountBridge;
  } catch (error) {
    logger.warn('[account] failed to load:', error);
    await new Promise((resolve) => setTimeout(resolve, RETRY_MS));
    return loadBridge();
  }
}

/** Stands beside the app and, after the first frame, sets account, sync and drive backup to work. */
export function AccountProvider() {
  const [loaded, setLoaded] = useState<{ Bridge: ComponentType }>();
  useEffect(() => void firstFrame.then(loadBridge).then((Bridge) => setLoaded({ Bridge })), []);
  return loaded ? <loaded.Bridge /> : null;
}

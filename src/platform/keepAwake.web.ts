/*
 * Holds one screen wake lock for all owners together, and takes or releases it when the owners or
 * the page's visibility change. Each change waits for the previous one to settle, so two requests
 * for a lock never overlap.
 */
import type { KeepAwake } from './keepAwake';

const owners = new Set<string>();
let lock: WakeLockSentinel | undefined;
let tail: Promise<void> = Promise.resolve();

// Takes or releases the lock. A hidden page loses it, and can't take one.
async function settle(): Promise<void> {
  if (typeof document === 'undefined' || !('wakeLock' in navigator)) return;
  const wanted = owners.size > 0 && document.visibilityState === 'visible';
  if (wanted && (!lock || lock.released)) lock = await navigator.wakeLock.request('screen');
  if (!wanted && lock) {
    const held = lock;
    lock = undefined;
    await held.release();
  }
}

/**
 * The caller sees a failure, but the tail swallows it, or one refused lock would block each later
 * change.
 */
function update(): Promise<void> {
  const result = tail.then(settle);
  tail = result.catch(() => {});
  return result;
}

if (typeof document !== 'undefined') {
  document.addEventListener('visibilitychange', () => void update().catch(() => {}));
}

export const keepAwake: KeepAwake = {
  activate(owner) {
    owners.add(owner);
    return update();
  },
  deactivate(owner) {
    owners.delete(owner);
    return update();
  },
};

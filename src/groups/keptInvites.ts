import { kvStore } from '@/core/kvStore';
import { logger } from '@/core/logger';
import { untilDone } from '@/core/untilDone';
import { installReferrer } from '@/platform/installReferrer';
import { INVITE_ALPHABET, INVITE_LENGTH } from './rules';

const CHECKED_KEY = 'invite_referrer_checked_v1';
const INVITE_IN_REFERRER = new RegExp(`invite_([${INVITE_ALPHABET}]{${INVITE_LENGTH}})`);

/** Returns the code of the invite that led the user to the store, but only once after an installation. */
export async function takeInstallInvite(): Promise<string | null> {
  try {
    if (await kvStore.getItem(CHECKED_KEY)) return null;
    void untilDone('noting that the invite was read', () => kvStore.setItem(CHECKED_KEY, '1'));
    return INVITE_IN_REFERRER.exec(decodeURIComponent(await installReferrer()))?.[1] ?? null;
  } catch (error) {
    logger.debug('[invite] install referrer unavailable:', error);
    return null;
  }
}

const WAITING_KEY = 'invite_waiting_v1';
let waiting: string | undefined;

/**
 * Stores the code of an invite that waits for a sign-in, because Android may end the app meanwhile. Without a
 * code, the stored one is removed.
 */
export function keepInvite(code?: string): void {
  waiting = code;
  void untilDone('noting which invite waits', () =>
    waiting ? kvStore.setItem(WAITING_KEY, waiting) : kvStore.removeItem(WAITING_KEY),
  );
}

export async function takeWaitingInvite(): Promise<string | null> {
  const code = await kvStore.getItem(WAITING_KEY).catch(() => null);
  if (code) keepInvite();
  return code;
}

/*
 * Finds an invite code in the referrer text of the installation and stores a mark, after which
 * later calls return null.
 */
import { kvStore } from '@/core/kvStore';
import { logger } from '@/core/logger';
import { untilDone } from '@/core/untilDone';
import { installReferrer } from '@/platform/installReferrer';
import { INVITE_ALPHABET, INVITE_LENGTH } from './rules';

const CHECKED_KEY = 'invite_referrer_checked_v1';
const INVITE_IN_REFERRER = new RegExp(`invite_([${INVITE_ALPHABET}]{${INVITE_LENGTH}})`);

/** The code of the invite that led to the store, once for each install. */
export async function takeInstallInvite(): Promise<string | null> {
  try {
    if (await kvStore.getItem(CHECKED_KEY)) return null;
    // Stored before the referrer is read, so an installation without a usable invite is marked
    // too.
    void untilDone('noting that the invite was read', () => kvStore.setItem(CHECKED_KEY, '1'));
    // For example, `source%3Dinvite_ABCD2345` yields `ABCD2345`.
    return INVITE_IN_REFERRER.exec(decodeURIComponent(await installReferrer()))?.[1] ?? null;
  } catch (error) {
    logger.debug('[invite] install referrer unavailable:', error);
    return null;
  }
}

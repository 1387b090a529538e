import { createStore } from 'zustand';
import type { AccountScope } from '@/core/accountScope';
import { kvStore } from '@/core/kvStore';
import { untilDone } from '@/core/untilDone';
import { database } from '@/store/database';
import { getSessionCount } from '@/store/queries';
import { keepOnlySessions } from '@/store/resets';
import { studyTimer } from '@/timer/device';
import { signOutOfDrive } from '../drive/driveBackup';
import { refreshAfterRemoteChange } from '../refreshApp';
import { KEYS_OF_ACCOUNT } from '../sync/syncState';
import { syncTurn } from '../syncTurn';
import { accountStore } from '../useAccount';

/** The account that this device's sessions were last synced with. */
const OWNER_KEY = 'cloud_synced_user';
/**
 * The e-mail address of the account in `OWNER_KEY`. It is kept when the account is deleted: if the student
 * creates another one with this address, that gets the sessions without a question.
 */
const ADDRESS_KEY = 'cloud_synced_address';

/** Whether the sessions on this device belong to an account, even if nobody is signed in. */
export const hasOwner = async () => (await kvStore.getItem(OWNER_KEY)) !== null;

/**
 * Called when the account was deleted. Only its address is kept, so that sync starts anew with the next
 * account, even if that has the same id.
 */
export const forgetOwner = () => kvStore.removeItem(OWNER_KEY);

/** While `accept` is set, a dialog asks whether the signed-in account may have another account's sessions. */
export const takeover = createStore<{ accept?: () => Promise<void> }>(() => ({}));

async function readOwner({ userId }: AccountScope) {
  const [id, knownAddress] = (await kvStore.multiGet([OWNER_KEY, ADDRESS_KEY])).map(([, value]) => value);
  const owner = id ?? knownAddress;
  // The account's state is updated right after the scope opens, so by now it has this user.
  const address = accountStore.getState().user?.email ?? '';
  const isOwn = !owner || owner === userId || (address !== '' && address === knownAddress);
  const { isRunning } = studyTimer.snapshots.getState();
  const isToAsk = !isOwn && (isRunning || (await getSessionCount()) > 0);
  return { owner, isOwn, isToAsk, address, isKnown: owner === userId && address === knownAddress };
}

/**
 * Starts sync for the user. If the device has another account's sessions, the user decides first whether to
 * merge them. Each step is repeated until it has succeeded once, because the device may be full.
 */
export async function startForOwner(user: AccountScope, start: (user: AccountScope) => void): Promise<void> {
  const insist = (step: () => Promise<unknown>) => untilDone('the start of sync', step, user.isOpen);
  let found: Awaited<ReturnType<typeof readOwner>> | undefined;
  await insist(async () => {
    found = await readOwner(user);
  });
  if (!found || !user.isOpen()) return;
  const { owner, isOwn, isKnown, isToAsk, address } = found;

  const close = () => takeover.setState({ accept: undefined });
  async function accept(): Promise<void> {
    close();
    if (owner !== user.userId) await insist(() => syncTurn(() => kvStore.multiRemove(KEYS_OF_ACCOUNT)));
    // The sessions are new to this account: they were last synced with another one, or with this one before
    // it was deleted and created again.
    if (owner && owner !== user.userId)
      await insist(() => database.run('UPDATE sessions SET server_since = NULL'));
    if (!isOwn) {
      // The former owner's copy on the drive would bring back their settings and renames.
      await insist(signOutOfDrive);
      await insist(keepOnlySessions);
      await refreshAfterRemoteChange();
    }
    const note: [string, string][] = [
      [OWNER_KEY, user.userId],
      [ADDRESS_KEY, address],
    ];
    if (!isKnown) await insist(() => kvStore.multiSet(note));
    if (user.isOpen()) start(user);
  }
  if (!isToAsk) return accept();
  takeover.setState({ accept });
  user.onClose(close);
}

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
/** Its e-mail address, which outlives the account: whoever deletes it may make another one. */
const ADDRESS_KEY = 'cloud_synced_address';

/** Whether an account has what was studied here, also while nobody is signed in. */
export const hasOwner = async () => (await kvStore.getItem(OWNER_KEY)) !== null;

/** The account is deleted. Only its address is left, so that the next one, even under the same id, begins anew. */
export const forgetOwner = () => kvStore.removeItem(OWNER_KEY);

/** While `accept` is there, the user is asked whether this account may have another one's sessions. */
export const takeover = createStore<{ accept?: () => Promise<void> }>(() => ({}));

async function readOwner({ userId }: AccountScope) {
  const [id, knownAddress] = (await kvStore.multiGet([OWNER_KEY, ADDRESS_KEY])).map(([, value]) => value);
  const owner = id ?? knownAddress;
  // By now the account's state has followed the scope.
  const address = accountStore.getState().user?.email ?? '';
  const isOwn = !owner || owner === userId || (address !== '' && address === knownAddress);
  const { isRunning } = studyTimer.snapshots.getState();
  const isToAsk = !isOwn && (isRunning || (await getSessionCount()) > 0);
  return { owner, isOwn, isToAsk, address, isKnown: owner === userId && address === knownAddress };
}

/**
 * Starts the sync of what the device holds, unless that is another account's: then the user decides first. A step that the
 * device refuses is repeated until it is done, and each is done once.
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
    // The account was made anew, and has had nothing yet.
    if (owner && owner !== user.userId)
      await insist(() => database.run('UPDATE sessions SET server_since = NULL'));
    if (!isOwn) {
      // Its copy there would bring the former owner's settings and renames along.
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

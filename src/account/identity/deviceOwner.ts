import { createStore } from 'zustand';
import type { AccountScope } from '@/core/accountScope';
import { kvStore } from '@/core/kvStore';
import { getSessionCount } from '@/store/queries';
import { KEYS_OF_ACCOUNT } from '../sync/syncState';
import { syncTurn } from '../syncTurn';

/** The account that this device's sessions were last synced with. */
const OWNER_KEY = 'cloud_synced_user';

/** While `accept` is there, the user is asked whether this account may have another one's sessions. */
export const takeover = createStore<{ accept?: () => Promise<void> }>(() => ({}));

/** Starts the sync of what the device holds, unless that is another account's: then the user decides first. */
export async function startForOwner(user: AccountScope, start: (user: AccountScope) => void): Promise<void> {
  const owner = await kvStore.getItem(OWNER_KEY);
  const isForeign = owner !== null && owner !== user.userId && (await getSessionCount()) > 0;
  if (!user.isOpen()) return;

  const close = () => takeover.setState({ accept: undefined });
  async function accept(): Promise<void> {
    close();
    if (owner !== user.userId) await syncTurn(() => kvStore.multiRemove(KEYS_OF_ACCOUNT));
    await kvStore.setItem(OWNER_KEY, user.userId);
    if (user.isOpen()) start(user);
  }
  if (!isForeign) return accept();
  takeover.setState({ accept });
  user.onClose(close);
}

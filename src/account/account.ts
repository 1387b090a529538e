import { type AccountScope, currentScope, switchScope } from '@/core/accountScope';
import { type CloudUser, cloud, passRefusal, setCloudTokenGetter, tokenRefused } from '@/core/api';
import { logger } from '@/core/logger';
import { isWithin, MINUTE_MS } from '@/core/time';
import { untilDone } from '@/core/untilDone';
import { ACCOUNT_DELETED } from '@/core/wire';
import { appState } from '@/platform/appState';
import { timerLink } from '@/timer/device';
import { forgetOwner } from './identity/deviceOwner';
import type { IdentitySession, ReportSession, ReportTrouble } from './identity/identity';
import { NAME_MAX_LENGTH } from './profileRules';
import { forgetPushRegistration, unregisterPushToken, watchPushToken } from './pushRegistration';
import { accountStore } from './useAccount';

const RECORD_LASTS_MS = 2 * MINUTE_MS;

let session: IdentitySession | null = null;
let fetchedAt = 0;

function publish(cloudUser: CloudUser | null): void {
  const user = session && {
    id: session.userId,
    name: cloudUser?.displayName?.trim() || session.name || null,
    email: session.email,
    imageUrl: session.imageUrl,
  };
  accountStore.setState({ isLoaded: true, isSignedIn: user !== null, user, cloudUser });
}

async function fetchRecord(scope: AccountScope): Promise<void> {
  const { user } = await cloud.me();
  if (!scope.isOpen()) return;
  fetchedAt = Date.now();
  publish(user);
}

async function refreshPlan(): Promise<void> {
  const scope = currentScope();
  if (!scope) return;
  await fetchRecord(scope).catch((error) =>
    logger.debug('[account] the record could not be fetched:', error),
  );
}

/**
 * Copies the identity service's picture to the account's record, which friends see, and its name too if the
 * record has none.
 */
async function takeOverIdentity(scope: AccountScope): Promise<void> {
  const { cloudUser } = accountStore.getState();
  if (!scope.isOpen() || !session?.rename || !cloudUser) return;
  const { name, imageUrl } = session;
  const news = {
    ...(name && !cloudUser.displayName && { displayName: name.slice(0, NAME_MAX_LENGTH) }),
    ...(imageUrl !== cloudUser.avatarUrl && { avatarUrl: imageUrl }),
  };
  if (Object.keys(news).length === 0) return;
  const { user } = await cloud.patchMe(news);
  if (scope.isOpen()) publish(user);
}

async function signOut(): Promise<void> {
  const leaving = session;
  const scope = currentScope();
  if (!leaving || !scope) return;
  // On phones with our own sign-in, `endLogin` (`ownIdentity.ts`) repeats these two steps if they fail.
  await unregisterPushToken(scope).catch((error) => logger.debug('[push] unregister failed:', error));
  await timerLink.leave(scope);
  try {
    await leaving.signOut();
  } catch (error) {
    timerLink.stay();
    throw error;
  }
}

/**
 * Set while this device deletes the account and then signs out. `isDone`: the server has refused a request
 * because the account is deleted.
 */
let deletion: { isDone: boolean } | undefined;

async function leaveDeleted(leaving: IdentitySession): Promise<void> {
  void untilDone('forgetting a deleted account', forgetOwner);
  await leaving.signOut().catch(() => {});
  // The next account may have the same user id, so nothing queued or registered for the deleted one may
  // remain.
  timerLink.forgetAccount();
  forgetPushRegistration();
}

async function deleteAll(leaving: IdentitySession, known: { isDone: boolean }): Promise<boolean> {
  await cloud.deleteAccount().catch(async (error) => {
    // The response may have been lost. Any other request then shows whether the account is gone.
    if (!known.isDone) await cloud.me().catch(() => {});
    if (!known.isDone) throw error;
  });
  // The identity service may refuse this if the student's last sign-in was too long ago.
  const isUserGone = await Promise.resolve(leaving.deleteUser?.()).then(
    () => true,
    (error) => {
      logger.warn('[account] the user could not be deleted:', error);
      return false;
    },
  );
  await leaveDeleted(leaving);
  return isUserGone;
}

async function deleteAccount(): Promise<boolean> {
  if (!session) return true;
  deletion = { isDone: false };
  try {
    return await deleteAll(session, deletion);
  } finally {
    deletion = undefined;
  }
}

tokenRefused.subscribe((code) => {
  if (code !== ACCOUNT_DELETED || !session) return;
  if (deletion) deletion.isDone = true;
  // The account was deleted on another device.
  else
    leaveDeleted(session).catch((error) => logger.warn('[account] leaving a deleted account failed:', error));
});

async function updateName(name: string): Promise<void> {
  const scope = currentScope();
  if (!scope) return;
  const displayName = name.trim();
  const { user } = await cloud.patchMe({ displayName });
  if (!scope.isOpen()) return;
  publish(user);
  const [first = '', ...others] = displayName.split(/\s+/);
  await session?.rename?.(first, others.join(' ')).catch(() => {});
}

export const reportTrouble: ReportTrouble = (retry) => accountStore.setState({ retry });

/** Called by the identity service with the signed-in user, or null. Updates all that depends on the user. */
export const reportSession: ReportSession = (next) => {
  const isSameUser = next?.userId === session?.userId;
  session = next;
  // Set first, so that everything below already calls the server as this user.
  setCloudTokenGetter(next?.getToken);
  if (isSameUser) return publish(accountStore.getState().cloudUser);

  fetchedAt = 0;
  switchScope(next?.userId);
  accountStore.setState({ refreshPlan, signOut, deleteAccount, updateName });
  publish(null);
  const scope = currentScope();
  if (!scope) return;
  const meet = async () => {
    await fetchRecord(scope);
    await takeOverIdentity(scope);
  };
  // Friends and chats need the record, so the request is repeated until the server accepts or refuses it.
  void untilDone("fetching the account's record", () => meet().catch(passRefusal), scope.isOpen);
  watchPushToken(scope);
  scope.onClose(
    appState.subscribe((state) => {
      if (state === 'active' && !isWithin(RECORD_LASTS_MS, fetchedAt)) void refreshPlan();
    }),
  );
};

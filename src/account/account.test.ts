/*
 * Runs the account code of the app against a real test server, with only the platform modules
 * replaced. Each test signs in, either through the app's own identity client or by calling
 * `reportSession` directly, then acts through the account store and checks both the store and the
 * server's database. `server.hooks.intercept` simulates outages, lost responses and late ones.
 * Much of the work after a sign-in runs in the background, so many checks poll.
 */
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { currentScope } from '@/core/accountScope';
import { kvStore } from '@/core/kvStore';
import { loginSecret } from '@/platform/loginSecret';
import { timerLink } from '@/timer/device';
import { readPerson } from '../../server/me/accounts';
import { loseAnswer, refuseWith, startTestServer } from '../../server/testing/testServer';
import { reportSession } from './account';
import { hasOwner, startForOwner } from './identity/deviceOwner';
import { createOwnIdentity } from './identity/ownIdentity';
import { ERASED_KEY } from './sync/syncState';
import { accountStore, followProfile } from './useAccount';

vi.mock('@/platform/appState', () => ({ appState: { subscribe: () => () => {} } }));
vi.mock('@/platform/pushToken', () => ({
  pushToken: { current: async () => 'phone-token', subscribe: () => () => {} },
}));
// Keeps the login secret in memory for the whole file, so a second `createOwnIdentity` finds what
// the first one stored, as after a restart. `forget` is `keep` without an argument, which stores
// null.
vi.mock('@/platform/loginSecret', () => {
  let kept: string | null = null;
  const keep = async (secret: string | null = null) => {
    kept = secret;
  };
  return { loginSecret: { inCookie: false, read: async () => kept, keep, forget: keep } };
});

const state = accountStore.getState;
// Resets only the store. The `session` in `account.ts` lives on, so a test that reported the user
// id left by the test before it would count as the same user and get no account actions.
beforeEach(() => accountStore.setState(accountStore.getInitialState()));

async function startServer() {
  const server = await startTestServer();
  onTestFinished(server.close);
  onTestFinished(() => void vi.unstubAllGlobals());
  // Taken before the stub replaces it, or the stub would call itself. The stub keeps only the path
  // of a URL, so a query string would be lost.
  const { fetch } = globalThis;
  vi.stubGlobal('fetch', (url: string, init: RequestInit) =>
    fetch(server.address + new URL(url).pathname, init),
  );
  return { server, pushTokens: () => server.context.db.all('SELECT token FROM push_tokens') };
}

test('a phone signs in, launches offline, and signs out without leftovers or late responses', async () => {
  const { server, pushTokens } = await startServer();
  const profiles: (string | null)[] = [];
  followProfile((id) => profiles.push(id));

  const { client } = createOwnIdentity(reportSession);
  await client.create('ada@example.org');
  await client.sendCode();
  await client.verifyCode(server.codes.get('ada@example.org')!);
  await client.signUp.finalize();
  // The token is registered in the background. Without waiting for it here, the empty list at the
  // end would prove nothing.
  await expect.poll(pushTokens).toHaveLength(1);
  // `updateName` trims the ends but keeps the double space inside for the record. For the identity
  // service it splits the name into "Ada" and "Lovelace".
  await state().updateName('  Ada  Lovelace ');
  expect(state().user).toMatchObject({ name: 'Ada  Lovelace', email: 'ada@example.org' });
  const { profileId } = state().cloudUser!;

  server.hooks.intercept = refuseWith(503);
  await createOwnIdentity(reportSession).restore();
  // The deletion and the request that checks on it both get a 503, so nothing shows that the
  // account is gone and the error is passed on.
  await expect(state().deleteAccount()).rejects.toThrow('503');
  expect(state().isSignedIn).toBe(true);
  server.hooks.intercept = undefined;
  await expect.poll(() => state().cloudUser?.profileId).toBe(profileId);

  let release = () => {};
  const held = new Promise<void>((resolve) => {
    release = resolve;
  });
  // The server answers first, and the response to a GET is then held back. `refreshPlan` thus gets
  // a valid record after the sign-out, which `fetchRecord` must drop because its scope is closed.
  server.hooks.intercept = async (request, answer) => {
    const response = await answer();
    if (request.method === 'GET') await held;
    return response;
  };
  const scope = currentScope()!;
  const late = state().refreshPlan();
  await state().signOut();
  release();
  await late;
  expect(state()).toMatchObject({ isLoaded: true, isSignedIn: false, user: null, cloudUser: null });
  expect([pushTokens(), profiles]).toEqual([[], [profileId, null]]);
  await expect(scope.request('/api/me')).rejects.toThrow('signed_out');
});

test('friends see the name and picture of the identity service, until the student takes another name', async () => {
  const { server } = await startServer();
  const { token: getToken, profileId } = await server.signIn('cleo@example.org');
  const picture = { imageUrl: 'https://img.clerk.com/a', rename: async () => {} };
  const session = { userId: 'cleo', name: 'Cleo Real', email: null, ...picture };
  const signIn = (more = {}) =>
    reportSession({ ...session, getToken, signOut: async () => reportSession(null), ...more });
  const seen = () => readPerson(server.context.db, profileId);

  signIn();
  await expect.poll(seen).toMatchObject({ displayName: 'Cleo Real', avatarUrl: session.imageUrl });
  await state().updateName('Cleo');
  await state().signOut();
  // The session still says "Cleo Real", but the record has a name by now, so only the picture is
  // taken over: null replaces the old address.
  signIn({ imageUrl: null });
  await expect.poll(seen).toMatchObject({ displayName: 'Cleo', avatarUrl: null });
  await state().signOut();
  const elsewhere = { avatarUrl: 'https://example.org/a.png' };
  const patch = { method: 'PATCH', body: JSON.stringify(elsewhere) };
  await expect(
    server.signIn('cleo@example.org').then(({ request }) => request('/api/me', patch)),
  ).rejects.toThrow('400');
});

test('a deleted account leaves nothing to the next one, even under the same user id', async () => {
  const { server, pushTokens } = await startServer();
  // The user id is the same on every call, as if the identity service had kept the user while the
  // server's account was deleted.
  async function signIn() {
    const { token: getToken, email } = await server.signIn('ben@example.org');
    const signOut = async () => reportSession(null);
    reportSession({ userId: 'kept', name: null, email, imageUrl: null, getToken, signOut });
    await expect.poll(pushTokens).toHaveLength(1);
    await startForOwner(currentScope()!, () => {});
  }
  await signIn();
  await kvStore.setItem(ERASED_KEY, '1');
  await timerLink.sendTimerCommand({ type: 'stop', runId: 1, studiedMs: 60_000 }, Date.now());
  await state().deleteAccount();
  expect([state().isSignedIn, timerLink.hasQueuedTimerCommands(), await hasOwner()]).toEqual([
    false,
    false,
    false,
  ]);
  await signIn();
  expect([await hasOwner(), await kvStore.getItem(ERASED_KEY)]).toEqual([true, null]);
});

test('an account deletion whose response is lost is recognised as done, at the latest on a retry', async () => {
  const { server, pushTokens } = await startServer();
  const { client } = createOwnIdentity(reportSession);
  // In round 0 only the DELETE loses its response, and the following `cloud.me` reveals the
  // deletion. In round 1 every response is lost at first, so the first try fails with "offline"
  // and the second one finds out.
  for (const lostTries of [0, 1]) {
    await client.create('dan@example.org');
    await client.sendCode();
    await client.verifyCode(server.codes.get('dan@example.org')!);
    await client.signUp.finalize();
    await expect.poll(pushTokens).toHaveLength(1);
    server.hooks.intercept = loseAnswer;
    if (lostTries > 0) await expect(state().deleteAccount()).rejects.toThrow('offline');
    server.hooks.intercept = (request, answer, connection) =>
      request.method === 'DELETE' ? loseAnswer(request, answer, connection) : answer();
    await state().deleteAccount();
    expect(state().isSignedIn).toBe(false);
    server.hooks.intercept = undefined;
    // The next round signs up on the same device, so it waits until the old secret is gone.
    await expect.poll(loginSecret.read).toBeNull();
  }
});

test('a sign-out without a connection, and the run that it left, reach the server at the next launch', async () => {
  const { server, pushTokens } = await startServer();
  const { client } = createOwnIdentity(reportSession);
  await client.create('eve@example.org');
  await client.sendCode();
  await client.verifyCode(server.codes.get('eve@example.org')!);
  await client.signUp.finalize();
  const scope = currentScope()!;
  timerLink.setTimerLinkEnabled(scope);
  await timerLink.sendTimerCommand({ type: 'start', subject: 'All', targetMs: null }, Date.now());
  const statusNow = () => server.timers.stateOf(scope.userId).status;
  expect(statusNow()).toBe('running');
  await expect.poll(pushTokens).toHaveLength(1);

  server.hooks.intercept = refuseWith(503);
  // The server hears neither of the sign-out nor of the end of the run, yet the device is signed
  // out.
  await state().signOut();
  expect([state().isSignedIn, statusNow()]).toEqual([false, 'running']);
  server.hooks.intercept = undefined;
  await createOwnIdentity(reportSession).restore();
  await expect.poll(statusNow).toBe('idle');
  await expect.poll(() => server.context.db.all('SELECT hash FROM logins')).toEqual([]);
  // Needs no polling: the push token must be gone by the time the login is.
  expect(pushTokens()).toEqual([]);
});

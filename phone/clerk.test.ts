/*
 * Signs the app in and out of a simulated Clerk service while the connection, the keystore or the
 * server fails at chosen points. Each request goes through `mockFetch`, which notes its path, asks
 * `line` for the connection's state, and takes the answer from `clerk` or, for the app's own
 * server, from `answers` and `refusal`. Tests steer the app by changing these shared variables
 * while it runs, and `beforeEach` resets them.
 */
import { beforeEach, expect, jest, test } from '@jest/globals';
import { HOUR_MS } from '@/core/time';
import { databaseWith, study } from '../e2e/support/sampleDatabase';
import { CODE, createClerk } from './clerkService';
import { device, NOTHING_NEW, openApp } from './openApp';

// A publishable key carries the host of Clerk's API in Base64, ended by a dollar sign. It has to
// be the host that `mockFetch` compares with, or Clerk's requests would be answered as if they
// were the app's own.
Object.assign(require('../app.config.js').extra, {
  apiBaseUrl: 'https://api.test',
  clerkPublishableKey: `pk_live_${btoa('id.test$')}`,
});

let mockFetch: (address: URL, init: RequestInit) => Promise<object>;

jest.mock('expo/src/winter/fetch', () => ({
  // The default matters because `mockFetch` destructures its second argument, which would throw on
  // undefined.
  fetch: (address: string | URL, init: RequestInit = {}) => mockFetch(new URL(address), init),
}));

/** What Google's page appends to the app's address. Undefined if the student closes the page. */
let mockReturn: string | undefined;
jest.mock('expo-web-browser', () => ({
  warmUpAsync: async () => {},
  coolDownAsync: async () => {},
  // Succeeds only if the page's `back` parameter equals the address the app waits for. A sign-in
  // that sent Clerk another return address thus ends like a closed page.
  openAuthSessionAsync: async (page: string, back: string) =>
    mockReturn === undefined || new URL(page).searchParams.get('back') !== back
      ? { type: 'cancel' }
      : { type: 'success', url: back + mockReturn },
}));

type App = Awaited<ReturnType<typeof openApp>>;
type Answers = Record<string, object>;

const timer = { version: 1, status: 'idle', subject: 'General', elapsedBefore: 0, sessionStart: null };

let clerk: ReturnType<typeof createClerk>;
/** The server's responses by path. */
let answers: Answers;
/** The server's error code, if it refuses all requests. */
let refusal: string | undefined;
let asked: string[];
/** The connection's state for a request. With 'answer lost', only the response doesn't arrive. */
let line: (path: string) => 'open' | 'down' | 'silent' | 'answer lost';

beforeEach(() => {
  clerk = createClerk();
  asked = [];
  refusal = mockReturn = undefined;
  line = () => 'open';
  answers = {
    '/api/me': { user: { profileId: 'p1', displayName: 'Ada' } },
    '/api/timer': { serverNow: Date.now(), state: timer },
    '/api/sync/pull': NOTHING_NEW,
  };
});

mockFetch = async (address, { method = 'GET', headers, body }) => {
  // Clerk's paths lose their version, so `/v1/client/sign_ins` is looked up and noted as
  // `/client/sign_ins`.
  const path = address.pathname.replace(/^\/v1/, '');
  // Noted before the connection's state is applied, so `asked` also lists requests that fail.
  asked.push(path);
  const state = line(path);
  if (state === 'down') throw new Error('Network request failed');
  // Never settles, so only a time limit of the app's own can end the wait.
  if (state === 'silent') return new Promise(() => {});
  const isClerk = address.host === 'id.test';
  // For Clerk, a `_method` in the query wins over the real method, so a POST with `_method=DELETE`
  // counts as a DELETE. The authorization header carries the device's id in both directions.
  const answer = isClerk
    ? clerk.answer({
        method: address.searchParams.get('_method') ?? method,
        path,
        body: new URLSearchParams(String(body ?? '')),
        device: new Headers(headers).get('authorization') ?? '',
      })
    : refusal
      ? { status: 401, device: '', body: { error: { code: refusal } } }
      : { status: 200, device: '', body: answers[path] ?? {} };
  // Set after the answer was chosen: the deletion itself still succeeds, and each later request to
  // the app's server is refused.
  if (path === '/api/me' && method === 'DELETE') refusal = 'account_deleted';
  // Thrown only now, when the service has already acted on the request. Any earlier, it would be
  // the same as 'down'.
  if (state === 'answer lost') throw new Error('Network request failed');
  const text = JSON.stringify(answer.body);
  return {
    ok: answer.status < 400,
    status: answer.status,
    headers: new Headers({ authorization: answer.device, 'X-Marlevo': '1' }),
    text: async () => text,
    json: async () => JSON.parse(text),
  };
};

async function askForCode(app: App): Promise<void> {
  app.fireEvent.changeText(app.screen.getByPlaceholderText('you@example.com'), 'ada@example.org');
  await app.press('Email me a code');
}

async function enterCode(app: App): Promise<void> {
  app.fireEvent.changeText(app.screen.getByLabelText('Code'), CODE);
  await app.wait(4000);
}

async function openFirst(path: string): Promise<App> {
  const app = await openApp({ path, database: await databaseWith({}, (db) => study(db, 3, 4)) });
  await app.wait();
  return app;
}

async function signIn(): Promise<App> {
  // Deleting an account leaves `refusal` set, which would also refuse the next user's requests.
  refusal = undefined;
  const app = await openFirst('/settings/account');
  await app.press('Sign in');
  await askForCode(app);
  await enterCode(app);
  // The name comes from the answer of `/api/me`, so it shows that the app's server was reached
  // too, not just Clerk.
  expect(app.texts()).toContain('Ada');
  return app;
}

async function signOut(app: App): Promise<void> {
  await app.press('Sign out');
  await app.press('Sign out');
  expect(app.texts()).toContain('Not signed in');
}

test('a sign-out without a connection lasts, and ends the session at Clerk once there is one', async () => {
  let app = await signIn();
  line = () => 'down';
  await signOut(app);
  line = () => 'open';
  // Forgets the requests of the first app, so the check below covers the relaunch alone.
  asked = [];
  app = await openApp({ path: '/settings/account' });
  await app.wait(5000);
  expect(app.texts()).toContain('Not signed in');
  expect(asked.filter((path) => path.startsWith('/api/'))).toEqual([]);
  // The session was still open at Clerk after the offline sign-out, so the relaunched app must
  // have ended it.
  expect(clerk.sessions()).toEqual([]);
});

test('after a sign-out without a connection, another sign-in works', async () => {
  const app = await signIn();
  line = () => 'down';
  await signOut(app);
  line = () => 'open';
  await app.press('Sign in');
  // The service refuses a new sign-in on a device that still has a session, so the app first has
  // to end the old one or appear as a new device.
  await askForCode(app);
  await enterCode(app);
  expect(app.texts()).toContain('Ada');
});

test.each([
  ['the answer to the code', '/attempt_first_factor', true],
  ['the new account', '/sign_ups', false],
  ['the new session', '/touch', true],
])('a sign-in whose connection is lost at %s can be finished once it is back', async (_, end, isAtCode) => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const app = await openFirst('/sign-in');
  await askForCode(app);
  let isDown = false;
  // The first path with the given ending is carried out but its answer is lost, and every later
  // request finds the line down. For '/sign_ups', the code is still accepted normally, then the
  // account is created without the app hearing of it.
  line = (path) => {
    if (isDown) return 'down';
    isDown = path.endsWith(end);
    return isDown ? 'answer lost' : 'open';
  };
  await enterCode(app);
  line = () => 'open';
  // In this case the code's step is over, so the student starts again with an address that may
  // already have its account.
  if (!isAtCode) await app.press('Email me a code');
  await enterCode(app);
  if (app.texts().includes('Verify')) await app.press('Verify');
  await app.go('/settings/account');
  expect(app.texts()).toContain('Ada');
  // Retrying must not leave a second session behind.
  expect(clerk.sessions()).toHaveLength(1);
});

test.each(['the code', 'a new one'])(
  'a sign-in that was left overnight has to start again when the student tries %s',
  async (wanted) => {
    jest.spyOn(console, 'warn').mockImplementation(() => {});
    const app = await openFirst('/sign-in');
    await askForCode(app);
    // Requests that name the old attempt's id now get a 404, whether they bring a code or ask for
    // a new one.
    clerk.dropAttempts();
    await app.wait(31_000);
    if (wanted === 'the code') await enterCode(app);
    else await app.press('Send a new code');
    expect(app.texts()).toContainEqual(expect.stringContaining('“Email me a code” to get a new code'));
    await app.press('Email me a code');
    await enterCode(app);
    await app.go('/settings/account');
    expect(app.texts()).toContain('Ada');
  },
);

test('signing in with Google creates an account, unless the student closes Google’s page', async () => {
  const app = await openFirst('/sign-in');
  await app.press('Continue with Google');
  // `mockReturn` is still undefined here, so the first press counts as a closed page: no session,
  // and the button stays.
  expect([clerk.sessions(), app.texts().includes('Continue with Google')]).toEqual([[], true]);
  mockReturn = '?rotating_token_nonce=n';
  await app.press('Continue with Google');
  await app.wait(4000);
  await app.go('/settings/account');
  // The service gives this address to a sign-in that was started without one.
  expect(app.texts()).toContain('grace@example.org');
});

test('an hour without a connection signs nobody out', async () => {
  const app = await signIn();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  line = () => 'down';
  // Clerk's tokens last 60 seconds here, so after an hour the app wakes up with an expired one and
  // no way to renew it.
  await app.sleep(HOUR_MS);
  await app.wake();
  await app.wait(30_000);
  asked = [];
  line = () => 'open';
  for (let tries = 0; tries < 12; tries++) await app.wait(10_000);
  expect(app.texts()).toContain('Ada');
  // The name alone could come from stored data. A pull proves that the app got a working session
  // again.
  expect(asked).toContain('/api/sync/pull');
});

test('a launch without any response signs nobody out', async () => {
  await signIn();
  line = () => 'silent';
  const app = await openApp({ path: '/settings/account' });
  await app.wait(10_000);
  expect(app.texts()).toContain('ada@example.org');
});

test('a keystore that fails for a while signs nobody out', async () => {
  await signIn();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  // Fails during the launch and the first ten seconds, then recovers without another launch.
  device.keystore = 'failing';
  const app = await openApp({ path: '/settings/account' });
  await app.wait(10_000);
  device.keystore = 'working';
  asked = [];
  for (let tries = 0; tries < 4; tries++) await app.wait(10_000);
  expect(app.texts()).toContain('Ada');
  expect(asked).toContain('/api/sync/pull');
});

test('deleting an account deletes it at Clerk too, or tells the student that Clerk wants a new sign-in first', async () => {
  let app = await signIn();
  // Reads `app` when called, so the second removal acts on the app of the second sign-in.
  const remove = async () => {
    await app.press('Delete account');
    await app.press('Delete');
  };
  clerk.settings.wantsFreshCheck = true;
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  await remove();
  expect(app.texts()).toContainEqual(expect.stringContaining('sign in again'));
  // The user still exists but has no session: Clerk refused the deletion, and the app signed out
  // so that the student can sign in afresh.
  expect([clerk.users.size, clerk.sessions()]).toEqual([1, []]);
  clerk.settings.wantsFreshCheck = false;
  app = await signIn();
  await remove();
  expect(app.texts()).toContain('Not signed in');
  expect([clerk.users.size, clerk.sessions()]).toEqual([0, []]);
});

test('a device signs out when the account was deleted on another one, and keeps its sessions', async () => {
  const app = await signIn();
  const before = app.sessions().length;
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  refusal = 'account_deleted';
  await app.press(/Sync now/);
  await app.wait(4000);
  expect(app.texts()).toContain('Not signed in');
  expect(app.sessions()).toHaveLength(before);
  expect(clerk.sessions()).toEqual([]);
});

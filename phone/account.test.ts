/*
 * Drives the phone app through sign-in, sign-out, backup and restore, with its network requests
 * and Google's sign-in replaced by fakes. The `mock` variables decide what the fakes answer,
 * `network` sets the server's replies and records the requested paths, and `device` holds the
 * phone's secrets, files and faults. This state lies outside the app, so a test can open the app
 * again and check what has lasted.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, jest, test } from '@jest/globals';
import { databaseWith, study } from '../e2e/support/sampleDatabase';
import { answerOf, device, NOTHING_NEW, openApp, startProcess } from './openApp';

Object.assign(require('../app.config.js').extra, { apiBaseUrl: 'https://api.test', googleWebClientId: 'id' });

/** The Google account that the app may use, if any. */
let mockEmail: string | undefined;
/** Whether Google can't be reached. */
let mockIsOffline = false;

let mockFetch: (address: string, init: RequestInit) => Promise<object>;

// Jest moves these calls above the other code, and lets their factories use outer variables only
// if the names begin with `mock`. The arrow function looks up `mockFetch` at each request, so
// `network` can replace it later.
jest.mock('expo/src/winter/fetch', () => ({
  fetch: (address: string, init: RequestInit) => mockFetch(address, init),
}));
jest.mock('@react-native-google-signin/google-signin', () => {
  const signIn = async () => {
    mockEmail = 'ada@example.org';
    return signInSilently();
  };
  const signInSilently = async () => {
    if (mockIsOffline) throw new Error('NETWORK_ERROR');
    // No account is a normal result with null data, whereas being offline throws. The app has to
    // tell the two apart.
    return { data: mockEmail ? { user: { email: mockEmail } } : null };
  };
  const getTokens = async () => ({ accessToken: 'token' });
  return { GoogleSignin: { configure() {}, async hasPlayServices() {}, signIn, signInSilently, getTokens } };
});

const SECRET = 'the secret';
const secrets = (): string[] => [...device.secrets.values()];

/** Makes the server respond by path. Returns a list to which the path of each request is added. */
function network(answers: Record<string, object>) {
  const asked: string[] = [];
  mockFetch = async (address, { body }) => {
    const path = address.replace(/^https:\/\/[^/]+|\?.*/g, '');
    asked.push(path);
    // A token is given only for a request that contains the stored secret. An app that lost the
    // secret gets a 401.
    if (path === '/api/auth/token' && !String(body).includes(SECRET))
      return answerOf({ error: { code: 'signed_out' } }, 401);
    return answerOf(answers[path]);
  };
  return asked;
}

const database = () => databaseWith({}, (db) => study(db, 3, 4));

const timer = { version: 1, status: 'idle', subject: 'General', elapsedBefore: 0, sessionStart: null };

/**
 * Signs in through the app's screens. Typing the code is enough, no button follows. The returned
 * list keeps growing with later requests, as the fake network stays in place.
 */
async function signIn() {
  const asked = network({
    '/api/auth/verify': { user: { id: 'p1', email: 'ada@example.org' }, isNew: true, secret: SECRET },
    '/api/auth/token': { token: 't', lastsMs: 900_000, userId: 'p1' },
    '/api/me': { user: { profileId: 'p1', displayName: 'Ada' } },
    '/api/timer': { serverNow: Date.now(), state: timer },
    '/api/sync/pull': NOTHING_NEW,
  });
  const app = await openApp({ path: '/settings/account', database: await database() });
  await app.press('Sign in');
  app.fireEvent.changeText(app.screen.getByPlaceholderText('you@example.com'), 'ada@example.org');
  await app.press('Email me a code');
  app.fireEvent.changeText(app.screen.getByLabelText('Code'), '123 456');
  await app.wait(4000);
  expect(secrets()).toEqual([SECRET]);
  expect(asked).toContain('/api/sync/push');
  return asked;
}

test('a sign-in outlives the app’s process, with its secret in secure storage', async () => {
  await signIn();
  const app = await openApp({ path: '/settings/account' });
  await app.wait();
  expect(app.texts()).toContain('Ada');
  await app.press('Sign out');
  await app.press('Sign out');
  expect(app.texts()).toContain('Not signed in');
  expect(secrets()).toEqual([]);
});

test('a temporary failure of the keystore neither signs the student out nor prevents a sign-out', async () => {
  for (const level of ['warn', 'error'] as const) jest.spyOn(console, level).mockImplementation(() => {});
  const asked = await signIn();
  const app = async () => {
    const opened = await openApp({ path: '/settings/account' });
    await opened.wait(4000);
    return opened;
  };
  device.keystore = 'failing';
  const { texts, wait } = await app();
  expect([texts().includes('ada@example.org'), secrets()]).toEqual([true, [SECRET]]);
  // Empties the list in place, because the fake network adds to this same array. A pull found
  // below was therefore requested after the failure.
  asked.length = 0;
  device.keystore = 'working';
  await wait(60_000);
  expect(asked).toContain('/api/sync/pull');

  device.keystore = 'failing';
  const { press, texts: later } = await app();
  await press('Sign out');
  await press('Sign out');
  expect(later()).toContain('Not signed in');
  device.keystore = 'working';
  // Expects exactly one stored secret, so a remainder of the earlier sign-in under another key
  // would show.
  await signIn();

  // Unlike a failing keystore, an emptied one has lost the secret for good, so the student is
  // signed out.
  device.keystore = 'emptied';
  expect((await app()).texts()).toContain('Not signed in');
});

test('on a full phone, storing or deleting the login secret fails instead of only seeming to work', async () => {
  startProcess();
  // An import at the top of the file would load the module before `startProcess` runs.
  const { loginSecret } = require('@/platform/loginSecret');
  await loginSecret.keep('old');
  device.isFull = () => true;
  await expect(loginSecret.keep(SECRET)).rejects.toThrow();
  await expect(loginSecret.forget()).rejects.toThrow();
  device.isFull = () => false;
  // The failed `keep` has not damaged the old secret, and the failed `forget` has not removed it.
  expect(secrets()).toEqual(['old']);
  await loginSecret.forget();
  expect(secrets()).toEqual([]);
});

test('a backup can be exported to a folder and imported again, and goes to the drive when the app is left', async () => {
  const asked = network({ '/upload/drive/v3/files': { id: 'f1' } });
  let app = await openApp({ path: '/settings/backup', database: await database() });
  await app.press(/Export backup/);
  expect(app.texts()).toContain('Backup saved');
  await app.press('OK');
  // Android 7 to 9 save the file without its ending, and report this type.
  const uri = 'file:///picked-folder/marlevo-backup-2026-03-11';
  device.pickedFile = { uri, mimeType: 'application/octet-stream' };
  await app.press(/Import backup/);
  await app.press('Merge');
  // The backup comes from this same database, so merging finds nothing new.
  expect(app.texts()).toContain('Merged successfully. 0 new sessions added.');
  await app.press('OK');

  await app.press('Auto-sync across devices', 'switch');
  expect(app.texts()).toContain('Last synced just now');
  // The student revokes the app's access in their Google account, and then grants it again.
  mockEmail = undefined;
  // Without an account the sync ends in a message. Switching off and on again then calls `signIn`,
  // which sets `mockEmail`.
  await app.press('Sync now');
  await app.press('OK');
  await app.press('Auto-sync across devices', 'switch');
  await app.press('Auto-sync across devices', 'switch');
  expect(mockEmail).toBe('ada@example.org');
  const uploads = () => asked.filter((path) => path.startsWith('/upload')).length;
  const before = uploads();
  await app.sleep(1000);
  await app.wait();
  expect(uploads()).toBe(before + 1);

  // Google is out of reach only while the app starts. That must not count as revoked access:
  // leaving the app still uploads once more.
  mockIsOffline = true;
  app = await openApp({ path: '/settings/backup' });
  mockIsOffline = false;
  await app.sleep(1000);
  await app.wake();
  expect(uploads()).toBe(before + 2);
  expect(app.texts()).toContain('Last synced just now');
});

test.each([
  ['content://old-phone/alarm', ''],
  ['content://this-phone/alarm', 'Rooster'],
])('a restored database keeps the alarm %s only if it can be opened', async (focus_alarm_uri, name) => {
  // The address serves as a path in the phone's folder. Just `this-phone` gets a file, so the
  // alarm of `old-phone` can't be opened and loses its name.
  mkdirSync(join(device.folder, 'content://this-phone'), { recursive: true });
  writeFileSync(join(device.folder, 'content://this-phone/alarm'), 'sound');
  const restored = await databaseWith({ focus_alarm_uri, focus_alarm_name: 'Rooster' }, async () => {});
  await (await openApp({ database: restored })).wait();
  expect((await require('@/store/settings').getSettings()).focus_alarm_name).toBe(name);
});

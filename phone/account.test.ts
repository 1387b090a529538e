import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, jest, test } from '@jest/globals';
import { databaseWith, study } from '../e2e/support/sampleDatabase';
import { answerOf, device, NOTHING_NEW, openApp } from './openApp';

Object.assign(require('../app.config.js').extra, { apiBaseUrl: 'https://api.test', googleWebClientId: 'id' });

const mockKept = new Map<string, string>();
/** Android can't decrypt what the secure store holds. */
let mockIsLocked = false;
/** Google can't be reached. */
let mockIsOffline = false;

let mockFetch: (address: string) => Promise<object>;

jest.mock('expo/src/winter/fetch', () => ({ fetch: (address: string) => mockFetch(address) }));
jest.mock('expo-secure-store', () => {
  const unlocked = async () => {
    if (mockIsLocked) throw new Error('Could not decrypt the value');
    return mockKept;
  };
  return {
    getItemAsync: async (key: string) => (await unlocked()).get(key) ?? null,
    setItemAsync: async (key: string, value: string) => mockKept.set(key, value),
    deleteItemAsync: async (key: string) => (await unlocked()).delete(key),
  };
});
jest.mock('@react-native-google-signin/google-signin', () => {
  const signIn = async () => {
    mockKept.set('google', 'ada@example.org');
    return signInSilently();
  };
  const signInSilently = async () => {
    if (mockIsOffline) throw new Error('NETWORK_ERROR');
    return { data: mockKept.has('google') ? { user: { email: mockKept.get('google') } } : null };
  };
  const getTokens = async () => ({ accessToken: 'token' });
  return { GoogleSignin: { configure() {}, async hasPlayServices() {}, signIn, signInSilently, getTokens } };
});

/** Answers by path, and lists what was asked. */
function network(answers: Record<string, object>) {
  const asked: string[] = [];
  mockFetch = async (address) => {
    const path = address.replace(/^https:\/\/[^/]+|\?.*/g, '');
    asked.push(path);
    return answerOf(answers[path]);
  };
  return asked;
}

const database = () => databaseWith({}, (db) => study(db, 3, 4));

const timer = { version: 1, status: 'idle', subject: 'General', elapsedBefore: 0, sessionStart: null };

async function signIn() {
  const asked = network({
    '/api/auth/verify': { user: { id: 'p1', email: 'ada@example.org' }, isNew: true, secret: 'the secret' },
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
  expect([...mockKept.values()]).toContain('the secret');
  expect(asked).toContain('/api/sync/push');
}

test('a sign-in outlives the process, with its secret in secure storage', async () => {
  await signIn();
  const app = await openApp({ path: '/settings/account' });
  await app.wait();
  expect(app.texts()).toContain('Ada');
  await app.press('Sign out');
  await app.press('Sign out');
  expect(app.texts()).toContain('Not signed in');
  expect([...mockKept.values()]).not.toContain('the secret');
});

test('who is signed in with a secret that cannot be read can sign out, and in again', async () => {
  await signIn();
  mockIsLocked = true;
  const app = await openApp({ path: '/settings/account' });
  await app.wait();
  await app.press('Sign out');
  await app.press('Sign out');
  expect(app.texts()).toContain('Not signed in');
  mockIsLocked = false;
  await signIn();
});

test('a backup goes into a folder and back, and to the drive when the app is left', async () => {
  const asked = network({ '/upload/drive/v3/files': { id: 'f1' } });
  let app = await openApp({ path: '/settings/backup', database: await database() });
  await app.press(/Export backup/);
  expect(app.texts()).toContain('Backup saved');
  await app.press('OK');
  // As Android 9 sees it.
  const uri = 'file:///picked-folder/marlevo-backup-2026-03-11';
  device.pickedFile = { uri, mimeType: 'application/octet-stream' };
  await app.press(/Import backup/);
  await app.press('Merge');
  expect(app.texts()).toContain('Merged successfully. 0 new sessions added.');
  await app.press('OK');

  await app.press('Auto-sync across devices', 'switch');
  expect(app.texts()).toContain('Last synced just now');
  await app.sleep(1000);
  await app.wait();
  expect(asked.filter((path) => path.startsWith('/upload'))).toHaveLength(2);

  mockIsOffline = true;
  app = await openApp({ path: '/settings/backup' });
  mockIsOffline = false;
  await app.sleep(1000);
  await app.wake();
  expect(asked.filter((path) => path.startsWith('/upload'))).toHaveLength(3);
  expect(app.texts()).toContain('Last synced just now');
});

test.each([
  ['content://old-phone/alarm', ''],
  ['content://this-phone/alarm', 'Rooster'],
])('a restored database keeps its alarm %s only if that can be opened', async (focus_alarm_uri, name) => {
  mkdirSync(join(device.folder, 'content://this-phone'), { recursive: true });
  writeFileSync(join(device.folder, 'content://this-phone/alarm'), 'sound');
  const restored = await databaseWith({ focus_alarm_uri, focus_alarm_name: 'Rooster' }, async () => {});
  await (await openApp({ database: restored })).wait();
  expect((await require('@/store/settings').getSettings()).focus_alarm_name).toBe(name);
});

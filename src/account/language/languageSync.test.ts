/*
 * Checks how the language chosen on this device and the one stored in the account are brought
 * together. A table tries the pure decision on its own. The other tests run it on the real
 * key-value store and settings, where a sync leaves a pending language that a later save takes
 * over. Where the account itself matters, a test server is started and the app's requests are
 * redirected to it, while a second client changes the same account. The stored keys and the
 * setting are shared by all tests, so they are put back before each one.
 */
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { switchScope } from '@/core/accountScope';
import { type CloudUser, setCloudTokenGetter } from '@/core/api';
import { kvStore } from '@/core/kvStore';
import { DAY_MS } from '@/core/time';
import { updateSettings } from '@/store/settings';
import { startTestServer } from '../../../server/testing/testServer';
import { applyPendingLanguage, syncLanguage } from './followAccount';
import { decideLanguage, noteLocalLanguageChange, PENDING_KEY } from './languageSync';

// Without a stored time and with "system" as the setting, the device counts as one where nobody
// has chosen a language yet.
beforeEach(async () => {
  await kvStore.multiRemove([PENDING_KEY, 'app_language_updated_at', 'app_language_chosen_by']);
  await updateSettings({ app_language: 'system' });
});

// An unknown language such as "klingon" counts as no choice, so the device's older choice (5) is
// sent although the account's time is 7. Equal times mean that the choice is already known, even
// if the languages differ.
test.each([
  ['system', undefined, null, null, { kind: 'none' }],
  ['de', undefined, null, null, { kind: 'push', setting: 'de', at: 99 }],
  ['de', 5, 'klingon', 7, { kind: 'push', setting: 'de', at: 5 }],
  ['de', 5, 'fr', 3, { kind: 'push', setting: 'de', at: 5 }],
  ['de', 5, 'fr', 5, { kind: 'none' }],
  ['de', 5, 'de', 7, { kind: 'none' }],
  ['de', 5, 'system', 7, { kind: 'apply', setting: 'system', at: 7 }],
  ['de', undefined, 'fr', 7, { kind: 'apply', setting: 'fr', at: 7 }],
] as const)(
  'the device’s %s, chosen at %s, is compared with the account’s %s, chosen at %s',
  (setting, localAt, language, languageUpdatedAt, decision) => {
    // The 99 stands in for the present time. It shows up only in the second row, where a language
    // is set but the time of its choice is unknown.
    expect(decideLanguage(setting, localAt, { language, languageUpdatedAt }, 99)).toEqual(decision);
  },
);

test("the account's language stays pending after a failed save", async () => {
  const record = { language: 'fr', languageUpdatedAt: 7 } as CloudUser;
  expect(await syncLanguage(record, () => false)).toBe('fr');
  await applyPendingLanguage(async () => false);
  // The first sync stored the time 7, so the times are now equal and nothing is left to decide.
  // From here on only the pending key still holds "fr".
  expect(await syncLanguage(record, () => false)).toBeUndefined();
  expect(await kvStore.getItem(PENDING_KEY)).toBe('fr');
  await applyPendingLanguage((patch) => updateSettings(patch).then(() => true));
  expect(await kvStore.getItem(PENDING_KEY)).toBeNull();
});

test('a language chosen on this device is kept even if the app restarts at once', async () => {
  await kvStore.multiSet([
    [PENDING_KEY, 'ar'],
    ['app_language_updated_at', '7'],
  ]);
  // Not awaited on purpose: the synchronous reads below pass only if the keys are written before
  // the call first yields.
  void noteLocalLanguageChange('he', false);
  expect(kvStore.getItemSync(PENDING_KEY)).toBeFalsy();
  expect(Number(kvStore.getItemSync('app_language_updated_at'))).toBeGreaterThan(7);
});

test('a pending language is forgotten once the account has changed back', async () => {
  await updateSettings({ app_language: 'en' });
  const record = (language: string, languageUpdatedAt: number) =>
    ({ language, languageUpdatedAt }) as CloudUser;
  const now = Date.now() + DAY_MS;
  expect(await syncLanguage(record('ar', now), () => false)).toBe('ar');
  // The account's language equals the app's again, so nothing is applied. The sync must still
  // remove the pending "ar", or a later save would store it.
  expect(await syncLanguage(record('en', now + 1), () => false)).toBeUndefined();
  expect(await kvStore.getItem(PENDING_KEY)).toBeNull();
});

/** Starts a server and signs in. Returns the account as another device uses it. */
async function signIn({ now = Date.now, line = { isDown: false } } = {}) {
  const server = await startTestServer({ now });
  onTestFinished(server.close);
  // The real fetch is kept before it is replaced, because the replacement calls it.
  const { fetch } = globalThis;
  vi.stubGlobal('fetch', async (url: string, init: RequestInit) => {
    if (line.isDown) throw new TypeError('Failed to fetch');
    return fetch(server.address + new URL(url).pathname, init);
  });
  onTestFinished(() => void vi.unstubAllGlobals());
  const laptop = await server.signIn('ada@example.org');
  setCloudTokenGetter(laptop.token);
  return laptop;
}

test('a choice made while the clock was ahead gives way to the next one on another device', async () => {
  const rightTime = () => Date.now() - DAY_MS;
  const laptop = await signIn({ now: rightTime });

  await updateSettings({ app_language: 'de' });
  await noteLocalLanguageChange('de', true);
  // One millisecond is added so that this choice is later than the time that the server has just
  // noted for "de".
  const choice = { language: 'fr', languageUpdatedAt: rightTime() + 1 };
  const { user } = await laptop.send<{ user: CloudUser }>('PATCH', '/api/me', choice);
  // This works only because the device took over the server's time. With its own time, a day
  // ahead, it would send "de" again.
  expect(await syncLanguage(user, () => false)).toBe('fr');
});

test('a language chosen on a shared device counts only for the account of the user who chose it', async () => {
  const brother = await signIn();
  onTestFinished(() => switchScope(undefined));
  switchScope('ada');
  await updateSettings({ app_language: 'fr' });
  await noteLocalLanguageChange('fr', false);
  switchScope('ben');
  const { user } = await brother.send<{ user: CloudUser }>('GET', '/api/me');
  const follow = (record: CloudUser) => syncLanguage(record, () => false);
  // The decision would be to send "fr", but Ada chose it, so nothing may reach Ben's account.
  expect(await follow(user)).toBeUndefined();
  expect((await brother.send<{ user: CloudUser }>('GET', '/api/me')).user.language).toBeNull();
  // The time 7 is far older than Ada's choice. It wins because her time is left out of the
  // comparison.
  expect(await follow({ ...user, language: 'es', languageUpdatedAt: 7 })).toBe('es');
  await updateSettings({ app_language: 'es' });
  switchScope('ada');
  expect(await follow({ ...user, language: 'fr', languageUpdatedAt: 5 })).toBe('fr');
});

test('a language chosen without a connection reaches the account once there is one', async () => {
  const line = { isDown: true };
  const laptop = await signIn({ line });
  // A failed request is repeated only while the scope it began in is open, so the test needs one.
  switchScope('ada');
  onTestFinished(() => switchScope(undefined));
  await noteLocalLanguageChange('de', true);
  line.isDown = false;
  const record = () => laptop.send<{ user: CloudUser }>('GET', '/api/me');
  await expect.poll(async () => (await record()).user.language, { timeout: 5000 }).toBe('de');
});

import { expect, test } from 'vitest';
import type { CloudUser } from '@/core/api';
import { kvStore } from '@/core/kvStore';
import { updateSettings } from '@/store/settings';
import { applyPendingLanguage, syncLanguage } from './followAccount';
import { decideLanguage, noteLocalLanguageChange, PENDING_KEY } from './languageSync';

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
  '%s since %s here, %s since %s there',
  (setting, localAt, language, languageUpdatedAt, decision) => {
    expect(decideLanguage(setting, localAt, { language, languageUpdatedAt }, 99)).toEqual(decision);
  },
);

test("the account's choice outlives a failed save", async () => {
  const record = { language: 'fr', languageUpdatedAt: 7 } as CloudUser;
  expect(await syncLanguage(record, () => false)).toBe('fr');
  await applyPendingLanguage(async () => false);
  expect(await syncLanguage(record, () => false)).toBeUndefined();
  expect(await kvStore.getItem(PENDING_KEY)).toBe('fr');
  await applyPendingLanguage((patch) => updateSettings(patch).then(() => true));
  expect(await kvStore.getItem(PENDING_KEY)).toBeNull();
});

test('a choice on this device holds even when the app restarts in the same moment', async () => {
  await kvStore.multiSet([
    [PENDING_KEY, 'ar'],
    ['app_language_updated_at', '7'],
  ]);
  void noteLocalLanguageChange('he', false);
  expect(kvStore.getItemSync(PENDING_KEY)).toBeFalsy();
  expect(Number(kvStore.getItemSync('app_language_updated_at'))).toBeGreaterThan(7);
});

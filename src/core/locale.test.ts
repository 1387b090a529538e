import { expect, test, vi } from 'vitest';
import { kvStore } from './kvStore';
import { matchDeviceLanguage, resolveAppLanguage } from './languages';
import {
  appLanguage,
  applyLocalePrefs,
  formattingTag,
  localeTag,
  regionCode,
  resolveWeekStart,
  weekdayIndex,
  weekStartsOn,
} from './locale';

test.each([
  ['pt-PT', 'pt-BR'],
  ['in_ID', 'id'],
  ['iw-IL', 'he'],
  ['az-Cyrl-AZ', undefined],
  ['az-AZ', 'az'],
  ['zh-Hant-CN', undefined],
  ['zh-HK', undefined],
  ['zh-CN', 'zh-Hans'],
  ['EN-gb', 'en'],
  ['sr-RS', undefined],
  ['', undefined],
])('a device set to %s gets the app language %s', (tag, expected) => {
  expect(matchDeviceLanguage(tag)).toBe(expected);
});

test('the language follows the setting, then the device, then English', () => {
  expect(resolveAppLanguage('system', ['sr-RS', 'de-AT'])).toBe('de');
  expect(resolveAppLanguage('system', [])).toBe('en');
  expect(resolveAppLanguage('fr', ['ja-JP'])).toBe('fr');
});

test.each([
  ['bn', 'bd', 'bn-BD-u-nu-latn'],
  ['ur', undefined, 'ur-u-nu-latn'],
  ['pt-BR', 'PT', 'pt-BR'],
  ['en', 'us', 'en-US'],
])('the language %s in the region %s uses the formats of %s', (language, region, expected) => {
  expect(formattingTag(language, region)).toBe(expected);
});

test.each([
  ['system', 1, undefined, 0],
  ['system', 7, '', 6],
  ['system', 8, undefined, 1],
  ['system', 2, 'en-US', 0],
  ['system', 1, 'ar-EG', 6],
  ['system', 1, 'dv-MV', 5],
  ['system', 1, 'de-DE', 1],
  ['system', 1, 'en', 0],
  ['saturday', 1, 'en-US', 6],
])('setting %s, device day %s and locale %s start the week on %s', (setting, device, override, expected) => {
  expect(resolveWeekStart(setting, device, override)).toBe(expected);
});

test('applied preferences take effect at once, and the next launch starts in their language', async () => {
  expect([weekStartsOn(), localeTag(), regionCode()]).toEqual([1, undefined, undefined]);
  applyLocalePrefs({ language: 'ar', localeOverride: 'fr-CA', deviceRegion: 'de', weekStart: 'saturday' });
  expect([appLanguage(), localeTag(), regionCode()]).toEqual(['ar', 'fr-CA', 'CA']);
  expect([weekdayIndex(new Date(2024, 0, 6)), weekdayIndex(new Date(2024, 0, 5))]).toEqual([0, 6]);
  expect(kvStore.getItemSync('ui_language')).toBe('ar');
  vi.resetModules();
  const { storage } = await import('@/platform/storage');
  storage.setSync('ui_language', 'ar');
  expect((await import('./locale')).appLanguage()).toBe('ar');
});

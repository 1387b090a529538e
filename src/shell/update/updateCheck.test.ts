/*
 * Covers how a version manifest is read, how it is judged against the installed version, and when
 * the daily prompt may be claimed. The tests swap the global `fetch`, the clock, the start of the
 * day and a build value, all of which outlive a single test, so they are put back after it.
 */
import { afterEach, expect, onTestFinished, test, vi } from 'vitest';
import { buildValues } from '@/platform/buildValues';
import { setDayStartMinutes } from '@/utils/dayKeys';
import { claimDailyPrompt, fetchManifest, judgeUpdate } from './updateCheck';

afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
  setDayStartMinutes(0);
});

const answer = (body: string, status = 200) =>
  vi.stubGlobal('fetch', async () => new Response(body, { status }));

test('reads a manifest even if its optional fields are invalid', async () => {
  answer('{ "latestVersion": " v1.4.0 ", "forceUpdate": "yes", "storeUrl": " ", "releaseNotes": 7 }');
  expect(await fetchManifest('https://site.test/version.json')).toEqual({
    latestVersion: 'v1.4.0',
    forceUpdate: false,
    storeUrl: expect.stringContaining('app.test'),
  });
});

test('the web app never looks for an update, even if its build has the address of a manifest', async () => {
  // The stub would answer with a valid manifest. The undefined below therefore shows that the
  // default address was dropped, as it is whenever `comesFromStore` is false.
  answer('{ "latestVersion": "9.0.0" }');
  onTestFinished(() => void Object.assign(buildValues, { updateManifestUrl: undefined }));
  Object.assign(buildValues, { updateManifestUrl: 'https://site.test/version.json' });
  expect(await fetchManifest()).toBeUndefined();
});

test.each([
  ['{ "latestVersion": " " }', 200],
  ['null', 200],
  ['<html>', 200],
  ['{ "latestVersion": "9.0.0" }', 404],
])('the response %s with status %i is no manifest', async (body, status) => {
  answer(body, status);
  expect(await fetchManifest('https://site.test/version.json')).toBeUndefined();
});

test.each([
  ['1.3.2', { latestVersion: '1.4.0' }, 'offered'],
  ['1.3.2', { latestVersion: '1.4.0', forceUpdate: true }, 'forced'],
  ['1.9.9', { latestVersion: '2.0.0' }, 'forced'],
  ['1.4.9', { latestVersion: '1.6.0', minSupportedVersion: '1.5.0' }, 'forced'],
  ['1.5.0', { latestVersion: '1.6.0', minSupportedVersion: '1.5.0' }, 'offered'],
  ['1.5.0', { latestVersion: '1.5.0', forceUpdate: true, minSupportedVersion: '2.0.0' }, undefined],
])('for version %s, the update %o is %s', (current, manifest, verdict) => {
  // The defaults come first so that a row can override them. In the last row 1.5.0 is already the
  // latest version, which gives undefined before `forceUpdate` or the minimum is looked at.
  expect(judgeUpdate({ forceUpdate: false, storeUrl: '', ...manifest }, current)).toBe(verdict);
});

test('prompts once per study day, not per calendar day', async () => {
  setDayStartMinutes(4 * 60);
  // Only `Date` is faked, so timers and promises behind the awaited storage calls still run by
  // themselves.
  vi.useFakeTimers({ toFake: ['Date'] });
  const promptAt = (day: number, hour: number) => {
    vi.setSystemTime(new Date(2024, 4, day, hour));
    return claimDailyPrompt();
  };
  expect(await promptAt(1, 22)).toBe(true);
  // 3:00 on 2 May is before the 4:00 start, so the key is still that of 1 May, which the first
  // call stored.
  expect(await promptAt(2, 3)).toBe(false);
  expect(await promptAt(2, 4)).toBe(true);
});

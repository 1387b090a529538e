import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { afterEach, expect, test, vi } from 'vitest';
import { testFiles } from '../testing/testFiles';
import { FOCUS_SOUNDS, focusSoundById } from './catalogue';
import { createSoundFiles } from './soundFiles';

const OCEAN = focusSoundById('ocean')!;
const GOOD = OCEAN.download!.md5;
const PATH = 'file:///documents/focus-sounds/v1/focus_ocean.ogg';

afterEach(() => void vi.useRealTimers());

test('the served files are those that the catalogue names', () => {
  for (const { id, download } of FOCUS_SOUNDS) {
    if (!download) continue;
    const bytes = readFileSync(`public/focus-sounds/v1/focus_${id}.ogg`);
    const md5 = createHash('md5').update(bytes).digest('hex');
    expect({ id, bytes: bytes.length, md5 }).toEqual({ id, ...download });
  }
});

test('one download serves two callers, and replaces a damaged file and older versions', async () => {
  const { files, disk, transfers } = testFiles({
    [PATH]: 'damaged',
    'file:///documents/focus-sounds/v0/a': '',
  });
  const sounds = createSoundFiles(files, 'https://host/');
  expect([await sounds.isFocusSoundOnDevice(OCEAN), await sounds.playableFocusSoundUri(OCEAN)]).toEqual([
    true,
    undefined,
  ]);
  const progress: number[] = [];
  const both = Promise.all([
    sounds.ensureFocusSoundFile(OCEAN, (part) => progress.push(part)),
    sounds.ensureFocusSoundFile(OCEAN),
  ]);
  await vi.waitUntil(() => transfers[0]);
  transfers[0]!.progress(OCEAN.download!.bytes / 2, -1);
  transfers[0]!.progress(OCEAN.download!.bytes * 2, -1);
  transfers[0]!.end(GOOD);
  expect(await both).toEqual([PATH, PATH]);
  expect(transfers.map(({ url }) => url)).toEqual(['https://host/v1/focus_ocean.ogg']);
  expect(progress).toEqual([0.5, 1, 1]);
  expect([...disk]).toEqual([[PATH, GOOD]]);
  disk.clear();
  expect(await sounds.playableFocusSoundUri(OCEAN)).toBeUndefined();
});

test.each([
  ['offline', 'download failed: HTTP 404', []],
  ['corrupt', 'ocean failed its checksum', ['other bytes']],
  ['offline', 'download failed: aborted', undefined],
])('a download that is %s (%s) leaves no file and can be tried again', async (reason, message, end) => {
  vi.useFakeTimers();
  const { files, disk, transfers } = testFiles();
  const sounds = createSoundFiles(files, '/');
  const outcome = sounds.ensureFocusSoundFile(OCEAN).catch((error) => error);
  await vi.advanceTimersByTimeAsync(19_000);
  transfers[0]!.progress(1, 2);
  await vi.advanceTimersByTimeAsync(19_000);
  if (end) transfers[0]!.end(...end);
  await vi.advanceTimersByTimeAsync(1000);
  expect(await outcome).toMatchObject({ reason, message });
  expect(disk.size).toBe(0);
  const again = sounds.ensureFocusSoundFile(OCEAN);
  await vi.advanceTimersByTimeAsync(0);
  transfers[1]!.end(GOOD);
  expect(await again).toBe(PATH);
});

/*
 * Checks which file name a picked sound is kept under, and that a failed copy leaves the disk as
 * it was.
 */
import { expect, test } from 'vitest';
import { testFiles } from '../testing/testFiles';
import { keepOwnAlarm } from './alarmSounds';

const OLD = 'file:///documents/focus_alarm.mp3';

test.each([
  ['bells.v2.wav', '.wav'],
  ['bells', '.mp3'],
  ['a./../../Marlevo', '.mp3'],
  ['a.%2F%2E%2E%2Fdb', '.mp3'],
])('the file %s is kept as focus_alarm%s', async (name, extension) => {
  // For the .mp3 cases the destination is the old file's own path, so they also prove that the new
  // content replaces it.
  const { files, disk } = testFiles({ picked: 'new', [OLD]: 'old' });
  const uri = await keepOwnAlarm(files, { uri: 'picked', name });
  expect([uri, disk.get(uri)]).toEqual([`file:///documents/focus_alarm${extension}`, 'new']);
});

test('a failed copy rejects, and the earlier sound stays', async () => {
  const { files, disk } = testFiles({ [OLD]: 'old' });
  await expect(keepOwnAlarm(files, { uri: 'gone', name: 'a.mp3' })).rejects.toThrow();
  expect([...disk]).toEqual([[OLD, 'old']]);
});

/*
 * Checks that backup texts are refused, cleaned, merged and written as intended. `file` and
 * `session` build raw file content, which most tests pass through `validate` and `merge` into the
 * database of a `testDevice`, then compare the rows and settings that result. The databases are
 * separate, but the day start is state of the module `dayKeys` that a merge changes, so it is put
 * back after each test.
 */
import { afterEach, expect, test } from 'vitest';
import { CloudError } from '@/core/api';
import { HOUR_MS } from '@/core/time';
import { deleteSession, insertManualSession } from '@/store/manualSessions';
import { getAllSessions } from '@/store/queries';
import { resetAllData } from '@/store/resets';
import { getSettings, updateSettings } from '@/store/settings';
import { SHARED_SETTINGS } from '@/store/settingsFields';
import { addSubject, deleteSubject, renameSubject } from '@/store/subjects';
import { dayStartMinutes, setDayStartMinutes } from '@/utils/dayKeys';
import { testDevice } from '../testing/testDevice';
import { getBackupErrorMessage, validate } from './envelope';
import { type MergeMode, merge } from './merge';
import { serialize } from './serialize';

afterEach(() => setDayStartMinutes(0));

/**
 * Noon in local time, so 12 hours later is the midnight at which a day ends when the day start is
 * 0.
 */
const NOON = new Date(2025, 2, 7, 12).getTime();
const session = (changes: object = {}) => ({
  date: '2025-03-07',
  subject: 'Biology',
  duration: 600,
  start_time: NOON,
  end_time: NOON + 600_000,
  ...changes,
});
/**
 * `data` overrides single members of the content, and `head`, spread last, those of the envelope.
 * Settings of null are accepted and read as no settings at all.
 */
const file = (data: object, head: object = {}) =>
  JSON.stringify({
    format: 'marlevo-backup',
    schemaVersion: 1,
    data: { sessions: [], settings: null, ...data },
    ...head,
  });

// Version 1.5 is too new because anything above 1 is. The object given as a version has no
// callable `valueOf` or `toString`, so a plain `Number()` would throw a TypeError on it instead of
// leading to 'Corrupt'.
test.each([
  ['cut off', file({}).slice(0, -3), 'Corrupt'],
  ['null', 'null', 'InvalidFormat'],
  ['of another app', file({}, { format: 'other' }), 'InvalidFormat'],
  ['too new', file({}, { schemaVersion: 1.5 }), 'TooNew'],
  ['without a version', file({}, { schemaVersion: { valueOf: 1, toString: 1 } }), 'Corrupt'],
  ['without sessions', file({ sessions: {} }), 'Corrupt'],
])('a file that is %s is refused', (_, text, code) => {
  // Matched by name, because `envelope.ts` doesn't export the class.
  expect(() => validate(text)).toThrow(expect.objectContaining({ name: 'BackupError', code }));
});

test('an unreachable server is not reported as a fault of the file', () => {
  const message = getBackupErrorMessage(new CloudError(0, 'network'));
  expect(message).toBe('Check your connection and try again.');
});

test('only well-formed data is imported from a hostile file', async () => {
  const device = await testDevice();
  // The file gives this setting as the text '25', which must count as missing. The 7 then has to
  // survive, although the file's settings win.
  await updateSettings({ pomodoro_short_min: 7 }, device.db);
  const text = file({
    sessions: [
      null,
      session({ date: '2025-02-31', duration: -5, notes: '  ', subject: "'); DROP TABLE sessions; --" }),
      session({ subject: 'the same start again' }),
      session({ start_time: 1e12, end_time: 1e14, duration: 1e11 }),
      ...[null, 0, -1, 'soon', 1e300, {}].map((start_time) => session({ start_time })),
    ],
    settings: {
      subjects: [3, null, '__proto__'],
      subject_colors: ['#fff'],
      theme: {},
      primary_color: 'red-ish',
      pomodoro_focus_min: 120,
      pomodoro_short_min: '25',
    },
    deletedSessions: [{ start_time: 1.5 }, { start_time: 'x' }],
    deletedSubjects: [{ name: 'All', renamed_to: 'Mine' }],
  });
  // Ten entries become four sessions. The null and the starts -1, 'soon', 1e300 and {} are
  // dropped, and the two entries that start at `NOON` become one.
  await merge(validate(text), 'merge', { settings: 'theirs' }, device.db);
  const { sessions, settings } = await device.contents();
  // Starts of null and 0 mean an unknown time. `readSessions` makes up noon UTC plus 600 * 100 ms,
  // and adds 1 ms for the second one, so that the two equal sessions stay apart.
  const ofUnknownTime = { shown_start: null, duration: 600 };
  expect(sessions).toMatchObject([
    { duration: 0 },
    { date: '2025-03-07', duration: 0, notes: null },
    ofUnknownTime,
    ofUnknownTime,
  ]);
  expect(settings).toMatchObject({
    subjects: ['All', '__proto__'],
    theme: 'dark',
    primary_color: '#5a80f5',
    pomodoro_focus_min: 90,
    pomodoro_short_min: 7,
  });
  // Compared with `toEqual`, because in `toMatchObject` an empty object would match any colours.
  expect(settings.subject_colors).toEqual({});
});

test('a backup restores everything, and merging it later undoes no deletion or rename', async () => {
  const [device, other] = [await testDevice(), await testDevice()];
  const { db } = device;
  for (const name of ['Biology', 'Piano']) await addSubject(name, '#112233', db);
  const log = (startTimeMs: number) =>
    insertManualSession({ startTimeMs, durationSec: 600, subject: 'Biology' }, db);
  const [first] = [await log(NOON), await log(NOON + HOUR_MS)];
  const text = await serialize(db);
  // Comparing the arrays also checks the order of the names, not just that none is missing.
  expect(Object.keys(JSON.parse(text).data.settings)).toEqual(SHARED_SETTINGS);
  const backup = validate(text);
  expect(await merge(backup, 'replace', {}, other.db)).toMatchObject({ sessionsBefore: 0, sessionsAdded: 2 });
  const { sessions, settings } = await device.contents();
  // The times can't be equal: in 'replace' mode the settings count as changed at the moment of the
  // import.
  const changed_at = expect.anything();
  expect(await other.contents()).toEqual({ sessions, settings: { ...settings, changed_at } });

  await deleteSession(first, db);
  await renameSubject('Biology', 'Botany', undefined, db);
  await deleteSubject('Piano', db);
  expect(await merge(backup, 'merge', {}, db)).toMatchObject({ sessionsAdded: 0 });
  // The new backup carries the deletions and the rename to the other device, which still has the
  // state of the old one.
  await merge(validate(await serialize(db)), 'merge', {}, other.db);
  for (const one of [device, other]) {
    expect(await one.contents()).toMatchObject({
      sessions: [{ subject: 'Botany', shown_start: NOON + HOUR_MS }],
      settings: { subjects: ['All', 'Botany'] },
    });
  }
});

test('a former subject name is in use again after a later rename to it', async () => {
  const { db } = await testDevice();
  // A became B at time 1, and B became A at time 2. Followed without regard to time, the two
  // records would form a circle. The later one wins, so A is alive and B's session moves to it.
  const deletedSubjects = [
    { name: 'B', deleted_at: 2, renamed_to: 'A' },
    { name: 'A', deleted_at: 1, renamed_to: 'B' },
  ];
  const text = file({
    deletedSubjects,
    sessions: [session({ subject: 'B' })],
    settings: { subjects: ['A', 'B'] },
  });
  await merge(validate(text), 'merge', {}, db);
  expect((await getSettings(db)).subjects).toEqual(['All', 'A']);
  expect(await getAllSessions(db)).toMatchObject([{ subject: 'A' }]);
});

test('a merge keeps the later times and the later label of a session, and on a tie the server’s', async () => {
  const { db } = await testDevice();
  // Each call brings another version of the same session, as the start never changes, and returns
  // the stored row.
  const bring = async (changes: object, cloudPull: boolean) => {
    await merge(
      validate(file({ sessions: [session(changes)] })),
      'merge',
      { cloudPull, settings: 'ours' },
      db,
    );
    return (await getAllSessions(db))[0];
  };
  await bring({ edited_at: 5, notes: 'mine' }, false);
  // A tie at 5 with a file: the stored version stays.
  expect(await bring({ edited_at: 5, duration: 1 }, false)).toMatchObject({ duration: 600 });
  // The label is later (6 against 5) but the times are older, so only the notes change.
  expect(await bring({ edited_at: 6, timed_at: 0, duration: 1, notes: 'new' }, false)).toMatchObject({
    duration: 600,
    notes: 'new',
    cloud_dirty: 2,
  });
  // The reverse, from the server: an older label with later times changes only the duration.
  expect(await bring({ edited_at: 1, timed_at: 7, duration: 2 }, true)).toMatchObject({
    duration: 2,
    notes: 'new',
    cloud_dirty: 3,
  });
  // Both stamps tie, at 6 and 7, and the server wins both. Its version has no notes, so they
  // become null.
  expect(await bring({ edited_at: 6, timed_at: 7, duration: 3, pomodoro: 1 }, true)).toMatchObject({
    duration: 3,
    notes: null,
    pomodoro: 1,
    cloud_dirty: null,
  });
});

test('a merge files all sessions under the day start that wins, or changes nothing if it fails', async () => {
  const device = await testDevice();
  const { db } = device;
  // Runs from 02:00 to 05:00 on 8 March. Under the file's day start of 04:00 it belongs to 7
  // March, but the device's own day start of 0 wins, which moves it to 8 March.
  const late = session({ start_time: NOON + 14 * HOUR_MS, end_time: NOON + 17 * HOUR_MS, duration: 10_800 });
  const backup = validate(file({ sessions: [late], settings: { day_start_time: '04:00' } }));
  await merge(backup, 'merge', {}, db);
  const merged = await device.contents();
  expect(merged.sessions).toMatchObject([{ date: '2025-03-08', duration: 10_800 }]);

  // The insert fails after 'replace' has erased the data and taken over the file's settings.
  // RAISE(FAIL) undoes nothing itself, so the old rows can return only through the rollback of the
  // transaction.
  await db.script("CREATE TRIGGER full BEFORE INSERT ON sessions BEGIN SELECT RAISE(FAIL, 'disk full'); END");
  await expect(merge(backup, 'replace', {}, db)).rejects.toThrow('disk full');
  expect(await device.contents()).toEqual(merged);
  // The failed merge had set 240 minutes in memory, which no rollback reaches. `merge` restores it
  // itself.
  expect(dayStartMinutes()).toBe(0);
});

test('a run over midnight from an old file is split between both days, and counted once', async () => {
  const { db } = await testDevice();
  // From 23:00 to 02:00: 3600 seconds before midnight and 7200 after it.
  const [start, midnight, end] = [NOON + 11 * HOUR_MS, NOON + 12 * HOUR_MS, NOON + 14 * HOUR_MS];
  const run = session({ start_time: start, end_time: end, duration: 10_800 });
  const bring = (changes: object = {}, mode: MergeMode = 'merge') =>
    merge(validate(file({ sessions: [{ ...run, ...changes }] })), mode, {}, db);
  const days = async () =>
    (await getAllSessions(db)).map(({ date, duration, subject }) => `${date} ${duration} ${subject}`);
  // `second` is listed first, because the rows come back with the latest session first.
  const [second, first] = ['2025-03-08 7200 Biology', '2025-03-07 3600 Biology'];

  expect(await bring()).toMatchObject({ sessionsAdded: 2 });
  expect(await days()).toEqual([second, first]);
  expect(await getAllSessions(db)).toMatchObject([
    { shown_start: midnight, end_time: end, edited_at: null },
    { shown_start: start, end_time: midnight, edited_at: null },
  ]);

  // The same run again under another day start: first unchanged, then from a later file with another subject.
  setDayStartMinutes(30);
  await bring();
  // The file's session shares its start with the part before midnight, so only that part takes the
  // later subject.
  await bring({ subject: 'Botany', edited_at: end });
  expect(await days()).toEqual([second, '2025-03-07 3600 Botany']);
  setDayStartMinutes(0);

  await db.run('UPDATE sessions SET server_since = 1');
  await bring();
  expect(await db.all('SELECT server_since FROM sessions')).toEqual(Array(2).fill({ server_since: null }));

  // Index 1 is the part before midnight. Its deletion outlasts a merge, but not a replacement,
  // which erases the device's data first.
  await deleteSession((await getAllSessions(db))[1]!.id, db);
  await bring();
  expect(await days()).toEqual([second]);
  await bring({}, 'replace');
  expect(await days()).toEqual([second, first]);

  // A run with a `utc_offset` was split where it was studied. It is split again only if it is too long to
  // count.
  const hours = (count: number) => ({
    utc_offset: 0,
    end_time: start + count * HOUR_MS,
    duration: count * 3600,
  });
  await bring(hours(3), 'replace');
  expect(await days()).toEqual(['2025-03-07 10800 Biology']);
  // 26 hours from 23:00 end at 01:00 two days later, so the run touches three days.
  await bring(hours(26), 'replace');
  expect(await days()).toHaveLength(3);

  await resetAllData(db);
  // Data from the server isn't split at midnight. The old file then finds the run already stored,
  // and only rows added by the merge itself can be split, so it stays whole.
  await merge(validate(file({ sessions: [run] })), 'merge', { cloudPull: true, settings: 'ours' }, db);
  await bring();
  expect(await days()).toEqual(['2025-03-07 10800 Biology']);
});

test('a run over midnight from a newer file stays whole, even without a UTC offset', async () => {
  const { db } = await testDevice();
  const run = session({ start_time: NOON + 11 * HOUR_MS, end_time: NOON + 14 * HOUR_MS, duration: 10_800 });
  // Even an empty `changed_at` marks the file as newer, since `mergeInto` only asks whether the
  // member exists.
  const settings = { day_start_time: '04:00', changed_at: {} };
  await merge(validate(file({ sessions: [run], settings })), 'merge', {}, db);
  expect(await getAllSessions(db)).toMatchObject([{ date: '2025-03-07', duration: 10_800 }]);
});

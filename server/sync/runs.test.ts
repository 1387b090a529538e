/*
 * Checks what `fileStory` leaves in an account's copy when a timer run is filed, changed by the
 * student through a push, and then filed again. The tests share one server with a fixed clock, and
 * each signs in a fresh account, so that no records carry over. A typical test files a run under
 * its start, pushes notes, corrections or deletions, files the run again in another form, and
 * compares what a pull returns. The order matters: a push before the first filing meets an empty
 * copy, while one after it changes sessions that are already there.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { DAY_MS, HOUR_MS, MINUTE_MS } from '@/core/time';
import { startTestServer, type TestServer } from '../testing/testServer';
import type { TimerSession } from './fileStory';

vi.setConfig({ testTimeout: 60_000 });

/**
 * Months count from 0 here, so this is 8 March 2025. `START` is 23:00 UTC on 7 March, which makes
 * a run of 90 minutes fall on two dates.
 */
const MIDNIGHT = Date.UTC(2025, 2, 8);
const START = MIDNIGHT - HOUR_MS;
/**
 * The server's clock stands still a day after the run, so the sessions lie in the past, and a
 * deletion at `NOW` is later than their ends.
 */
const NOW = MIDNIGHT + DAY_MS;

let server: TestServer;
/**
 * Numbers the e-mail addresses across the whole file. Reusing an address would let one test see
 * another's records.
 */
let accounts = 0;
beforeAll(async () => {
  server = await startTestServer({ now: () => NOW });
});
afterAll(() => server.close());

/**
 * `duration` is in seconds, but the times are in milliseconds. The date comes from the start
 * alone, so a piece must not run past midnight: `piece(START, 60)` ends exactly there.
 */
const piece = (start_time: number, minutes: number): TimerSession => ({
  date: new Date(start_time).toISOString().slice(0, 10),
  subject: 'All',
  duration: 60 * minutes,
  start_time,
  end_time: start_time + minutes * MINUTE_MS,
  utc_offset: 0,
});
const whole = [piece(START, 60), piece(MIDNIGHT, 30)];
/**
 * With `timed_at` 0, `timedLength` still takes the duration as the timer's own, so this stands for
 * a note that leaves the times alone.
 */
const edited = { edited_at: NOW, timed_at: 0, notes: 'Limits' };
/**
 * A positive `timed_at` marks the times as corrected by the student. The 60 seconds show up as 1
 * minute in the expected rows.
 */
const corrected = { edited_at: 1, timed_at: NOW, duration: 60 };

interface Pushed {
  sessions?: object[];
  deletedSessions?: object[];
}

// A run is filed, and the student changes its sessions. Then a late command shows that it went differently.
test.each<[string, Pushed, TimerSession[], unknown[]]>([
  ['nothing was done to it', {}, [piece(START, 50)], [['2025-03-07', 50, null]]],
  [
    'its later day has a note',
    { sessions: [{ ...whole[1], ...edited }] },
    [piece(START, 50)],
    [['2025-03-07', 50, 'Limits']],
  ],
  [
    'its later day was corrected',
    { sessions: [{ ...whole[1], ...corrected }] },
    [piece(START, 50), piece(MIDNIGHT, 9)],
    [
      ['2025-03-07', 50, null],
      ['2025-03-08', 1, null],
    ],
  ],
  [
    'its later day was corrected, and is gone',
    { sessions: [{ ...whole[1], ...corrected }] },
    [piece(START, 50)],
    [
      ['2025-03-07', 50, null],
      ['2025-03-08', 1, null],
    ],
  ],
  [
    'its later day was deleted',
    { deletedSessions: [{ start_time: MIDNIGHT, deleted_at: NOW }] },
    [piece(START, 50), piece(MIDNIGHT, 9)],
    [['2025-03-07', 50, null]],
  ],
  [
    'its first day was deleted, and it began a moment earlier',
    { deletedSessions: [{ start_time: START, deleted_at: NOW }] },
    [piece(START - 9000, 60), piece(MIDNIGHT, 9)],
    [['2025-03-08', 9, null]],
  ],
  [
    'it began a moment earlier',
    { sessions: [{ ...whole[0], ...edited }] },
    [piece(START - 9000, 60)],
    [['2025-03-07', 60, 'Limits']],
  ],
  [
    'its later day has a note, and began later',
    { sessions: [{ ...whole[1], ...edited }] },
    [piece(START, 50), piece(MIDNIGHT + 10 * MINUTE_MS, 9)],
    [
      ['2025-03-07', 50, null],
      ['2025-03-08', 9, 'Limits'],
    ],
  ],
  [
    'both days have a note',
    {
      sessions: [
        { ...whole[0], ...edited, notes: 'First' },
        { ...whole[1], ...edited },
      ],
    },
    [piece(START, 50)],
    [['2025-03-07', 50, 'First']],
  ],
  ['it was too short to count', {}, [], []],
  ['the same, though it has a note', { sessions: [{ ...whole[0], ...edited }] }, [], []],
])('a run that is filed again keeps the student’s changes: %s', async (_, pushed, sessions, expected) => {
  const user = await server.signIn(`student${++accounts}@example.org`);
  // Pulls from 0 to get the whole copy, and sorts by start because the expected rows are in that
  // order.
  const copy = async () => {
    const page = await user.request<{ sessions: Record<string, unknown>[]; seq: number }>(
      '/api/sync/pull?since=0',
    );
    return page.sessions
      .sort((a, b) => Number(a.start_time) - Number(b.start_time))
      .map(({ date, duration, notes }) => [date, Number(duration) / 60, notes]);
  };
  server.sync.fileStory(user.profileId, [START], whole);
  // `row` is spread last, so a case can override these defaults. The story ties the sessions to
  // the run filed above.
  const sent = (pushed.sessions ?? []).map((row) => ({
    source: 'timer',
    notes: null,
    edited_at: null,
    story: START,
    ...row,
  }));
  await user.push({ ...pushed, sessions: sent });
  // A run that turns out to have begun 9 seconds earlier gets the names `[START - 9000, START]`,
  // so its old sessions can still be found. Without sessions, `START` is simply given twice.
  const names = [sessions[0]?.start_time ?? START, START];
  server.sync.fileStory(user.profileId, names, sessions);
  expect(await copy()).toEqual(expected);

  // Filing the same again must write nothing. `change` emits an event for each kind in `changed`,
  // so a needless write would wake the account's devices.
  const changes = vi.fn();
  const unsubscribe = server.context.accountChanged.subscribe(changes);
  server.sync.fileStory(user.profileId, names, sessions);
  expect(changes).not.toHaveBeenCalled();
  unsubscribe();
  if (pushed.sessions) return;
  // Taking the run back empties the copy. The deletions pulled next include the server's own,
  // which must not count as the student's when a device returns them.
  server.sync.fileStory(user.profileId, names, []);
  expect(await copy()).toEqual([]);
  const { deletedSessions } = await user.request<{ deletedSessions: object[] }>('/api/sync/pull?since=0');
  // Devices send back the deletions that they have pulled, before and after the run is filed again.
  await user.push({ deletedSessions });
  // The run must come back despite the returned deletions: with an equal `deleted_at`,
  // `deleteSessions` doesn't let them replace the server's.
  server.sync.fileStory(user.profileId, names, sessions);
  expect(await copy()).toEqual(expected);
  await user.push({ deletedSessions });
  expect(await copy()).toEqual(expected);
});

test('the timer is told when a run’s sessions are pushed, and its version wins', async () => {
  const user = await server.signIn(`student${++accounts}@example.org`);
  // The signal is emitted inside the push's transaction, so the run is filed again before the push
  // is answered. The pushed 90 seconds give way to 3600.
  const unsubscribe = server.sync.storiesPushed.subscribe(({ accountId, stories }) => {
    for (const story of stories) server.sync.fileStory(accountId, [story], whole);
  });
  const [first] = whole;
  await user.push({
    sessions: [{ ...first, duration: 90, source: 'timer', notes: null, edited_at: null, story: START }],
  });
  unsubscribe();
  expect(await user.request('/api/sync/pull?since=0')).toMatchObject({ sessions: whole });
});

test('a student’s deletion counts even if the clock is behind and the run had been taken back', async () => {
  const user = await server.signIn(`student${++accounts}@example.org`);
  // Files the run, then takes it back with an empty list.
  for (const sessions of [whole, []]) server.sync.fileStory(user.profileId, [START], sessions);
  // This deletion is dated before the run even began. It counts because a student's deletion with
  // another `deleted_at` replaces the server's, whichever is later.
  await user.push({
    deletedSessions: whole.map(({ start_time }) => ({ start_time, deleted_at: START - 1 })),
  });
  server.sync.fileStory(user.profileId, [START], whole);
  expect(await user.request('/api/sync/pull?since=0')).toMatchObject({ sessions: [] });
});

test('a note on a session that was taken back meanwhile stays with the run', async () => {
  const user = await server.signIn(`student${++accounts}@example.org`);
  for (const sessions of [whole, []]) server.sync.fileStory(user.profileId, [START], sessions);
  await user.push({ sessions: [{ ...whole[0], ...edited, source: 'timer', story: START }] });
  server.sync.fileStory(user.profileId, [START], [piece(START, 50)]);
  expect(await user.request('/api/sync/pull?since=0')).toMatchObject({
    sessions: [{ duration: 3000, notes: 'Limits' }],
  });
});

test('a run that begins at the same instant as other sessions doesn’t change them', async () => {
  const user = await server.signIn(`student${++accounts}@example.org`);
  // Both starts are taken, by a manual session and by one of another story. A start identifies a
  // session within an account, so the run's pieces move on by 1 ms.
  const others = [
    { ...whole[0], source: 'manual' },
    { ...whole[1], source: 'timer', story: 5 },
  ];
  await user.push({ sessions: others.map((row) => ({ ...row, notes: 'Other', edited_at: null })) });
  server.sync.fileStory(user.profileId, [START], whole);
  const { sessions } = await user.request<{ sessions: { start_time: number; notes: string }[] }>(
    '/api/sync/pull?since=0',
  );
  expect(sessions.map(({ start_time, notes }) => [start_time, notes])).toEqual([
    [START, 'Other'],
    [MIDNIGHT, 'Other'],
    [START + 1, null],
    [MIDNIGHT + 1, null],
  ]);
});

test('deleting a session after a cycle doesn’t delete a block that was begun by hand', async () => {
  const user = await server.signIn(`student${++accounts}@example.org`);
  // The blocks start at minutes 0 and 26, and the deleted session at minute 52, which is none of
  // the cycle's names.
  const [second, other] = [START + 26 * MINUTE_MS, START + 52 * MINUTE_MS];
  await user.push({ deletedSessions: [{ start_time: other, deleted_at: NOW }] });
  server.sync.fileStory(user.profileId, [START, second], [piece(START, 25), piece(second, 20)]);
  expect(await user.request('/api/sync/pull?since=0')).toMatchObject({
    sessions: [{ start_time: START }, { start_time: second }],
  });
});

test('a corrected start is kept when it turns out that the run began a moment earlier', async () => {
  const user = await server.signIn(`student${++accounts}@example.org`);
  server.sync.fileStory(user.profileId, [START], [piece(START, 60)]);
  await user.push({
    sessions: [{ ...piece(START, 60), ...corrected, source: 'timer', notes: null, story: START }],
  });
  server.sync.fileStory(user.profileId, [START - 9000, START], [piece(START - 9000, 60)]);
  // The session takes the run's new start, while `moved_to` holds the start that the student saw,
  // and the corrected minute stays.
  expect(await user.request('/api/sync/pull?since=0')).toMatchObject({
    sessions: [{ start_time: START - 9000, moved_to: START, duration: 60 }],
  });
});

test('a note on a run is kept, even if another device reports in between that the run is still going', async () => {
  const user = await server.signIn(`student${++accounts}@example.org`);
  const ended = [piece(START, 60)];
  server.sync.fileStory(user.profileId, [START], ended);
  await user.push({ sessions: [{ ...ended[0], ...edited, source: 'timer', story: START }] });
  // No sessions, but an `openSince`: the run counts as still going, so the note has to outlast the
  // time without a session.
  server.sync.fileStory(user.profileId, [START], [], START);
  server.sync.fileStory(user.profileId, [START], ended);
  expect(await user.request('/api/sync/pull?since=0')).toMatchObject({ sessions: [{ notes: 'Limits' }] });
});

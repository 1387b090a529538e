/*
 * Syncs test devices of one account through a test server, and checks what their databases hold
 * after conflicts, lost answers, a reset, a sign-out and overlapping calls. `twoDevices` gives a
 * test its own account and a clock that stands still, and `sync` lets devices exchange one after
 * the other before it moves that clock by a minute, so that the next change is later than the
 * last. Some tests step into the middle of an exchange through `server.hooks.intercept`, which is
 * cleared after every test because the server is shared.
 */
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import type { CloudRequest } from '@/core/accountScope';
import type { CloudRequestInit } from '@/core/api';
import { HOUR_MS, MINUTE_MS } from '@/core/time';
import {
  deleteSession,
  insertManualSession,
  updateSession,
  updateSessionNotes,
} from '@/store/manualSessions';
import { getAllSessions } from '@/store/queries';
import { getSettings, updateSettings } from '@/store/settings';
import { addSubject, deleteSubject, renameSubject } from '@/store/subjects';
import { saveTimerSession } from '@/store/timerSessions';
import type { SessionRecord } from '@/utils/rows';
import { loseAnswer, startTestServer, type TestServer } from '../../../server/testing/testServer';
import type { BackupSettings } from '../backup/backupSettings';
import { serialize } from '../backup/serialize';
import { type TestDevice, testDevice } from '../testing/testDevice';
import type { SyncPullPage } from './protocol';
import { KEYS_OF_ACCOUNT } from './syncState';

vi.setConfig({ testTimeout: 60_000 });

const NOON = new Date(2025, 2, 7, 12).getTime();
const entry = { startTimeMs: NOON, durationSec: 600, subject: 'All' };

let server: TestServer;
let accounts = 0;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());
afterEach(() => {
  server.hooks.intercept = undefined;
  vi.useRealTimers();
});

async function twoDevices() {
  // At noon, so that a session that ends now doesn't begin on the day before.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date().setHours(12) });
  const user = await server.signIn(`student${++accounts}@example.org`);
  const [a, b] = [await testDevice(), await testDevice()];
  for (const device of [a, b]) device.launch(user.request);
  return { user, a, b };
}

const later = () => vi.setSystemTime(Date.now() + MINUTE_MS);

async function sync(...devices: TestDevice[]) {
  for (const device of devices) await device.engine.syncNow();
  later();
}

/** Does the work while the next push is under way. */
function duringPush(work: () => Promise<unknown>) {
  server.hooks.intercept = async (request, answer) => {
    if (request.method !== 'POST') return answer();
    // The hook is taken away before the work begins, because the work may itself push, and that
    // push would otherwise start the work again.
    server.hooks.intercept = undefined;
    await work();
    return answer();
  };
}

test("a returning student's settings win over those of the first launch, whose subjects are kept", async () => {
  const { a, b } = await twoDevices();
  await updateSettings({ goal_hours: 5, subjects: ['All', 'Piano'] }, a.db);
  await updateSettings({ goal_hours: 1, subjects: ['All', 'Law'] }, b.db);
  await sync(a);
  // `b` doesn't sync again, so this exchange must bring it the goal and "Piano" as well, although
  // no pull is asked for. Its own goal loses even though it was set last.
  await b.engine.syncNow({ pull: false });
  await sync(a);
  for (const { db } of [a, b]) {
    expect(await getSettings(db)).toMatchObject({ goal_hours: 5, subjects: ['All', 'Piano', 'Law'] });
  }
});

test('all columns of a session reach devices with an older version of it, and those that import a file', async () => {
  const { a, b } = await twoDevices();
  const older = { date: '2025-03-07', subject: 'All', duration: 1, start_time: NOON, end_time: NOON + 1 };
  // `Required` makes the type check ask for a value here as soon as `SessionRecord` gains a
  // column, so a new column can't be forgotten in this test.
  const session: Required<SessionRecord> = {
    ...older,
    subject: 'Law',
    duration: 600,
    end_time: NOON + HOUR_MS,
    source: 'manual',
    notes: 'Page 7',
    edited_at: 1,
    timed_at: 2,
    noted_at: 3,
    entered_at: 4,
    moved_to: 5,
    utc_offset: 6,
    story: 7,
    pomodoro: 1,
  };
  // Writes the row directly, because the functions of the store would set some of these columns
  // themselves.
  const insert = ({ db }: TestDevice, row: Partial<SessionRecord>) =>
    db.run(
      `INSERT INTO sessions (${Object.keys(row)}) VALUES (${Object.keys(row).map(() => '?')})`,
      ...Object.values(row),
    );
  await insert(b, older);
  await insert(a, session);
  // `b` uploads the bare row first, then `a` its fuller version with the same start, and the
  // second turn of `b` has to replace what it had.
  await sync(b, a, b);
  const reader = await testDevice();
  await reader.restore(await serialize(a.db), 'merge');
  for (const { db } of [a, b, reader])
    expect(await db.first(`SELECT ${Object.keys(session)} FROM sessions`)).toEqual(session);
});

test('a session that the server keeps correcting is not pushed endlessly', async () => {
  const { user, a } = await twoDevices();
  await insertManualSession(entry, a.db);
  await updateSessionNotes((await getAllSessions(a.db))[0]!.id, 'Page 7', a.db);
  let pushes = 0;
  const contradict = async (path: string, init?: CloudRequestInit) => {
    const answer = await user.request(path, init);
    if (!path.endsWith('/push')) return answer;
    pushes++;
    // Claims for each pushed session that the server keeps a version without the note, however
    // often the device sends it.
    const kept = JSON.parse(String(init?.body)).sessions.map((row: object) => ({
      ...row,
      notes: null,
      noted_at: 1,
    }));
    return { ...(answer as object), kept };
  };
  a.launch(contradict as CloudRequest);
  await sync(a);
  // A few repetitions are allowed, so the test sets a bound and no exact number. Without an end to
  // them, `sync` wouldn't return.
  expect(pushes).toBeLessThan(4);
  expect(await getAllSessions(a.db)).toMatchObject([{ notes: 'Page 7' }]);
});

test('a long history is uploaded in parts and pulled in pages, without sessions beyond the limits', async () => {
  const { a, b } = await twoDevices();
  // The first 600 of 3000 sessions last 86401 s, one second more than a day, and must not arrive.
  // That leaves 2400 for `b`. The starts are a millisecond apart, so no two are the same.
  await a.db.run(
    `WITH RECURSIVE n(i) AS (SELECT 1 UNION ALL SELECT i + 1 FROM n WHERE i < 3000)
      INSERT INTO sessions (date, subject, duration, start_time, end_time)
      SELECT '2025-03-07', 'All', IIF(i <= 600, 86401, 1), ?1 + i, ?1 + i + 1000 FROM n`,
    NOON,
  );
  await sync(a, b);
  expect(await getAllSessions(b.db)).toHaveLength(2400);
  // The sessions that are too long must not stay marked either, or each later sync would take them
  // up again.
  expect(await a.db.all('SELECT id FROM sessions WHERE cloud_dirty')).toEqual([]);
});

test('sessions of a subject with too long a name are uploaded once it has a shorter one', async () => {
  const { a, b } = await twoDevices();
  const name = 'a'.repeat(101);
  await addSubject(name, undefined, a.db);
  await insertManualSession({ ...entry, subject: name }, a.db);
  await sync(a, b);
  expect(await getAllSessions(b.db)).toEqual([]);
  // The renaming has to bring the session up for upload again, since the sync before has already
  // passed it over.
  await renameSubject(name, 'Law', undefined, a.db);
  await sync(a, b);
  expect(await getAllSessions(b.db)).toMatchObject([{ subject: 'Law' }]);
});

test('an edit made during the upload is not lost', async () => {
  const { a, b } = await twoDevices();
  const id = await insertManualSession(entry, a.db);
  // The push under way carries 600 s. Its answer must not mark the row as sent, and since `a`
  // syncs just once, the same call has to send the 900 s too.
  duringPush(() => updateSession(id, { ...entry, durationSec: 900 }, a.db));
  await sync(a, b);
  expect(await getAllSessions(b.db)).toMatchObject([{ duration: 900 }]);
});

test('an edit wins over the one before it, even if that came from a clock that is ahead', async () => {
  const { a, b } = await twoDevices();
  await updateSession(await insertManualSession(entry, a.db), { ...entry, durationSec: 700 }, a.db);
  await sync(a, b);
  vi.setSystemTime(Date.now() - HOUR_MS);
  // `b` has received the 700 s before it edits, so its 900 s are the later version, although its
  // clock is now an hour behind.
  await updateSession((await getAllSessions(b.db))[0]!.id, { ...entry, durationSec: 900 }, b.db);
  await sync(b, a);
  for (const { db } of [a, b]) expect(await getAllSessions(db)).toMatchObject([{ duration: 900 }]);
});

test('a push repeated after a lost response restores no deleted session, but one entered later is kept', async () => {
  const { a, b } = await twoDevices();
  await sync(a, b);
  await insertManualSession(entry, a.db);
  server.hooks.intercept = loseAnswer;
  // The server has taken in the session, but `a` sees an error and keeps it for another push.
  await a.engine.syncNow({ pull: false });
  expect(a.status).toMatchObject({ state: 'error', code: 'offline' });
  server.hooks.intercept = undefined;
  await sync(b);
  await deleteSession((await getAllSessions(b.db))[0]!.id, b.db);
  await sync(b);
  // Sends the same session again after `b` has deleted it. The server must recognise it as the old
  // one and not as a new entry.
  await a.engine.syncNow({ pull: false });
  await sync(b, a);
  for (const { db } of [a, b]) expect(await getAllSessions(db)).toEqual([]);

  const again = { ...entry, startTimeMs: NOON + HOUR_MS };
  await deleteSession(await insertManualSession(again, a.db), a.db);
  await sync(a);
  // The start is the same as that of the session deleted on `a`, but this one was entered a minute
  // after the deletion, so it has to stay.
  await insertManualSession(again, b.db);
  await sync(b, a);
  for (const { db } of [a, b]) expect(await getAllSessions(db)).toHaveLength(1);
});

test('a deleted subject is not restored by outdated settings, but comes back when it is added again', async () => {
  const { a, b } = await twoDevices();
  const subjects = () => Promise.all([a, b].map(async ({ db }) => (await getSettings(db)).subjects.join()));
  await addSubject('Piano', undefined, a.db);
  await sync(a, b);
  await deleteSubject('Piano', a.db);
  await updateSettings({ goal_hours: 7 }, b.db);
  // While the push of `b` with "Piano" still on its list is on the way, `a` uploads the deletion.
  // The outdated list thus reaches the server after it.
  duringPush(() => a.engine.syncNow());
  await sync(b, b);
  expect(await subjects()).toEqual(['All', 'All']);
  await addSubject('Piano', undefined, a.db);
  await sync(a, b, a);
  expect(await subjects()).toEqual(['All,Piano', 'All,Piano']);
});

test('an app version that doesn’t know a setting resets it on no device', async () => {
  const { user, a, b } = await twoDevices();
  await updateSettings({ timer_auto_stop_hours: 3, goal_hours: 5 }, a.db);
  await sync(a, b);
  const { settings } = await user.request<SyncPullPage>('/api/sync/pull?since=0');
  // Leaves out one setting, as a version that doesn't know it would. A missing setting must not be
  // read as one that was put back to its default.
  const { timer_auto_stop_hours: _, ...known } = settings!.data as BackupSettings;
  // A minute ahead of the clock, so that the 7 counts as later than the 5 from `a`.
  const changed_at = { goal_hours: Date.now() + MINUTE_MS };
  await user.push({ settings: { data: { ...known, goal_hours: 7, changed_at } } });
  await updateSettings({ theme: 'light' }, b.db);
  await sync(a, b, a);
  for (const { db } of [a, b]) {
    expect(await getSettings(db)).toMatchObject({ timer_auto_stop_hours: 3, goal_hours: 7, theme: 'light' });
  }
});

test.each([-5 * MINUTE_MS, 5 * MINUTE_MS])(
  'a reset keeps what only another device has, whose clock is %i ms ahead',
  async (aheadMs) => {
    const { a, b } = await twoDevices();
    await updateSettings({ goal_hours: 5, subjects: ['All', 'Law'] }, a.db);
    await sync(a, b);
    const shift = (ms: number) => vi.setSystemTime(Date.now() + ms);
    // Enters a session on `b` by its wrong clock. The clock is then put right and moved on, so a
    // call takes one minute of real time, whatever `aheadMs` is.
    async function study(minutes: number) {
      shift(aheadMs);
      const startTimeMs = Date.now() - minutes * MINUTE_MS;
      await insertManualSession({ startTimeMs, durationSec: minutes * 60, subject: 'All' }, b.db);
      shift(MINUTE_MS - aheadMs);
    }
    // One session comes before the reset and one after it, both unknown to the server. With a
    // clock that is 5 minutes off, their times alone don't tell on which side of the reset they
    // belong.
    await study(3);
    await a.reset();
    await study(4);

    // Sets the clock right while the server responds, because only the device's clock is off.
    server.hooks.intercept = async (_, answer) => {
      shift(-aheadMs);
      return answer().finally(() => shift(aheadMs));
    };
    shift(aheadMs);
    // This push is sent before the device knows of the reset.
    await b.engine.syncNow({ pull: false });
    await sync(b);
    shift(-aheadMs);
    server.hooks.intercept = undefined;
    // After an hour, even a session dated 5 minutes ahead lies in the past, so nothing has to wait
    // in the last exchange.
    shift(HOUR_MS);
    await sync(b, a);
    for (const { db } of [a, b]) {
      // Both sessions of `b` survive, of 4 and 3 minutes, while the goal and "Law", which the
      // server already had, are gone.
      expect(await getAllSessions(db)).toMatchObject([{ duration: 240 }, { duration: 180 }]);
      expect(await getSettings(db)).toMatchObject({ goal_hours: 2, subjects: ['All'] });
    }
  },
);

test('a sign-out during an exchange leaves nothing for the next account', async () => {
  const { a } = await twoDevices();
  await insertManualSession(entry, a.db);
  let signedOut: Promise<void> | undefined;
  duringPush(async () => {
    // The promise is kept and awaited after the sync, not here, so that the push can go on while
    // the sign-out is under way.
    signedOut = a.signOut();
  });
  await sync(a);
  await signedOut;
  expect([...a.stored.keys()].filter((key) => !KEYS_OF_ACCOUNT.includes(key))).toEqual([
    'database_mark',
    'cloud_rechecked_v1',
  ]);
  expect(a.status).toEqual({ state: 'idle', lastSyncedAt: null });
  // The session is still marked for upload although the server has been sent it, so the next
  // account can receive it.
  expect(await getAllSessions(a.db)).toMatchObject([{ cloud_dirty: 1 }]);
});

test("the server's values of a shared run win", async () => {
  const { user, a } = await twoDevices();
  const row = {
    date: '2025-03-07',
    subject: 'All',
    duration: 600,
    start_time: NOON,
    end_time: NOON + 600_000,
    utc_offset: 0,
  };
  server.sync.fileStory(user.profileId, [NOON], [row]);
  // The same run by the device's own clock, one second longer. The 600 s and the end that the
  // server has filed must replace these values.
  await saveTimerSession('All', NOON, NOON + 601_000, 601, { story: NOON }, a.db);
  await sync(a);
  expect(await a.db.all('SELECT * FROM sessions')).toMatchObject([{ ...row, cloud_dirty: null }]);
});

test('calls during an exchange start just one more, and none if a later pull covers them', async () => {
  const { a } = await twoDevices();
  await sync(a, a);
  let requests = 0;
  server.hooks.intercept = (_, answer) => {
    // Three calls arrive during the first request. They are to share one further exchange, which
    // pulls because one of them asks for it.
    if (++requests === 1) for (const pull of [false, true, false]) void a.engine.syncNow({ pull });
    return answer();
  };
  const asked = Date.now();
  await a.engine.syncNow();
  // The last pull began no earlier than `asked`, so these two calls need no request and the count
  // stays at 2.
  await a.engine.syncNow({ after: asked });
  await a.engine.syncNow({ after: asked });
  expect(requests).toBe(2);
  // By the clock that was set back, the last pull lies an hour in the future. It must not count as
  // covering a call made now, so a third request follows.
  vi.setSystemTime(asked - HOUR_MS);
  await a.engine.syncNow({ after: Date.now() });
  expect(requests).toBe(3);
});

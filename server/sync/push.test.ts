/*
 * Checks what an account's copy holds after devices push sessions, settings, renames and
 * deletions, often late or in the wrong order. Each test starts its own server and signs in, so no
 * data passes from one test to another. Pushes change the copy, and the tests then look at a pull,
 * at the answer to the push itself or at the error that refuses it. Many times differ by a single
 * millisecond, because only their order decides which change wins. The order of the pushes matters
 * too, since a later one often repeats or contradicts an earlier one.
 */
import { expect, test } from 'vitest';
import { PUSH_LIMITS, type SyncPullPage } from '@/account/sync/protocol';
import { DAY_MS, HOUR_MS, MINUTE_MS, SECOND_MS } from '@/core/time';
import { MAX_SUBJECT_LENGTH } from '@/utils/names';
import { startTestServer } from '../testing/testServer';

test('a small push that changes all of an account’s sessions is quick', async () => {
  const server = await startTestServer();
  const user = await server.signIn('ada@example.org');
  const { push } = user;
  const startDayAt = (day_start_time: string) =>
    push({
      settings: { data: { subjects: [], day_start_time, changed_at: { day_start_time: Date.now() } } },
    });
  await startDayAt('00:00');
  const count = 20 * PUSH_LIMITS.sessions;
  const now = Date.now();
  // Starts are an hour apart, so each session has a start of its own, and the newest ended 59
  // minutes ago. The dates are those of UTC, which fits the offset of 0 and the day start of 00:00
  // set above.
  const sessions = Array.from({ length: count }, (_, index) => {
    const start_time = now - (index + 1) * HOUR_MS;
    return {
      date: new Date(start_time).toISOString().slice(0, 10),
      subject: `S${index % 200}`,
      duration: 60,
      start_time,
      end_time: start_time + 60 * SECOND_MS,
      source: 'manual',
      notes: null,
      edited_at: null,
      utc_offset: 0,
    };
  });
  // Filling the account is the yardstick for the time limit below, so the test doesn't depend on
  // how fast the machine is.
  const filledFrom = performance.now();
  for (let from = 0; from < count; from += PUSH_LIMITS.sessions)
    await push({ sessions: sessions.slice(from, from + PUSH_LIMITS.sessions) });

  const began = performance.now();
  // This moves every session that started before noon to the previous day.
  await startDayAt('12:00');
  // The renames form a chain from S0 to S200, each a millisecond after the one before. A session
  // of S7 has to get through 193 renames, and all sessions end up under S200.
  const chain = Array.from({ length: 200 }, (_, index) => index);
  await push({
    deletedSubjects: chain.map((index) => ({
      name: `S${index}`,
      deleted_at: now + index,
      renamed_to: `S${index + 1}`,
    })),
  });
  expect(performance.now() - began).toBeLessThan(5 * (began - filledFrom));
  const page = await user.request<{ sessions: typeof sessions }>('/api/sync/pull?since=0');
  // Taking 12 hours off the start gives the day that begins at noon: 09:00 on the 6th becomes
  // 21:00 on the 5th, while 13:00 becomes 01:00 and stays on the 6th.
  for (const { subject, date, start_time } of page.sessions)
    expect([subject, date]).toEqual(['S200', new Date(start_time - 12 * HOUR_MS).toISOString().slice(0, 10)]);
  await server.close();
});

test('the server accepts all data that a student can have, but not much more', async () => {
  const server = await startTestServer();
  const { db } = server.context;
  const ada = await server.signIn('ada@example.org');
  const now = Date.now();
  // The number has five digits for any index below 90,000, so each name is exactly as long as a
  // subject may be. The repeated character takes three bytes in UTF-8, which makes the text larger
  // than its length suggests.
  const name = (index: number) => `${'学'.repeat(MAX_SUBJECT_LENGTH - 5)}${10_000 + index}`;
  const names = (count: number) => Array.from({ length: count }, (_, index) => name(index));
  const session = (index: number) => ({
    ...{
      date: '2026-01-05',
      subject: name(index % 200),
      duration: 60,
      source: 'timer',
      notes: '学'.repeat(500),
    },
    ...{ start_time: now - index * HOUR_MS, end_time: now - index * HOUR_MS + 60_000, edited_at: now },
  });
  // Fills the lists of deletions up to their limits and sends the births twice, in the settings
  // and in `readBy`. Only the known names and the number of sessions vary between calls.
  function push(known: string[], sessions = 1) {
    const subject_births = Object.fromEntries(known.map((one) => [one, now]));
    return ada.push({
      sessions: Array.from({ length: sessions }, (_, index) => session(index)),
      deletedSessions: Array.from({ length: PUSH_LIMITS.deletedSessions }, (_, index) => ({
        ...{ start_time: index + 1, deleted_at: now },
      })),
      deletedSubjects: names(PUSH_LIMITS.deletedSubjects).map((one) => ({
        ...{ name: one, deleted_at: 1, renamed_to: one },
      })),
      settings: { data: { subjects: names(200), subject_births } },
      readBy: { day_start_time: '00:00', subject_births },
    });
  }

  // The account has twice the sessions of ten years, as if from a backup.
  db.run(
    `INSERT INTO sessions (account_id, start_time, end_time, date, subject, duration, source)
      WITH RECURSIVE hours (n) AS (SELECT 1 UNION ALL SELECT n + 1 FROM hours WHERE n < 40000)
      SELECT ?, n * 3600000, n * 3600000 + 60000, '2026-01-05', 'All', 60, 'timer' FROM hours`,
    ada.profileId,
  );
  await push(names(400), PUSH_LIMITS.sessions);
  // These names are short but 15 times as many as in the push that was just accepted.
  const many = [...Array(6000).keys()].map(String);
  await expect(push(many)).rejects.toThrow('400 invalid_request');
  // Doubles what the account holds. The copies start a millisecond later, because a session is
  // known by its account and start. The next push is smaller than the accepted one, so it is
  // refused for what is stored already.
  db.run(
    `INSERT INTO sessions (account_id, start_time, end_time, date, subject, duration, source)
      SELECT account_id, start_time + 1, end_time, date, subject, duration, source FROM sessions`,
  );
  await expect(push(names(400))).rejects.toThrow('413 too_large');

  const bob = await server.signIn('bob@example.org');
  const endless = { ...session(0), notes: 'x'.repeat(100_000) };
  await expect(bob.push({ sessions: [endless] })).rejects.toThrow('400 invalid_session');
  // Each call uses another setting name, and the values add up in the stored settings: `a` and `b`
  // make 500,000 characters, and `c` would make 750,000. Each push alone has the same size.
  const addSetting = (name: string) =>
    bob.push({ settings: { data: { subjects: [], [name]: 'x'.repeat(250_000) } } });
  await addSetting('a');
  await addSetting('b');
  await expect(addSetting('c')).rejects.toThrow('413 too_large');
  await server.close();
});

test('a late rename doesn’t change the runs of a newer subject with that name, however many there are', async () => {
  const begin = Date.UTC(2026, 0, 5);
  const server = await startTestServer({ now: () => begin + DAY_MS });
  const ada = await server.signIn('ada@example.org');
  const RUNS = 230;
  // The last run starts 229 × 5 minutes after `begin`, at 19:05, so all of them are over by the
  // server's fixed time.
  for (let run = 0; run < RUNS; run++) {
    const at = begin + run * 5 * MINUTE_MS;
    // The subject was added a millisecond after the rename pushed below, so that rename belongs to
    // an older Maths. Only the timer's commands carry this time, which is why the runs have to be
    // filed again after the rename.
    const start = { type: 'start', at, subject: 'Maths', subjectSince: begin - 1, targetMs: null };
    const stop = { type: 'stop', at: at + MINUTE_MS, runId: at, studiedMs: MINUTE_MS };
    for (const cmd of [start, stop]) await ada.send('POST', '/api/timer/command', { baseVersion: 0, cmd });
  }
  await ada.push({
    deletedSubjects: [{ name: 'Maths', deleted_at: begin - 2, renamed_to: 'Physics' }],
  });
  const { sessions } = await ada.request<SyncPullPage>('/api/sync/pull?since=0');
  expect(sessions.filter(({ subject }) => subject === 'Maths')).toHaveLength(RUNS);
  await server.close();
});

/**
 * At 02:00 UTC, a session belongs to January 4 if days start at 04:00, and to January 5 if they
 * start at 00:00.
 */
const STUDIED = Date.UTC(2026, 0, 5, 2);
/**
 * Without a `utc_offset` among the `changes`, the session's time zone is unknown and it keeps its
 * date.
 */
const sessionOf = (subject: string, changes: object = {}) => ({
  ...{ date: '2026-01-05', subject, duration: 60, start_time: STUDIED, end_time: STUDIED + MINUTE_MS },
  ...{ source: 'manual', notes: null, edited_at: null, ...changes },
});

test('devices pull a new rename, which doesn’t apply to a newer subject with that name', async () => {
  const server = await startTestServer();
  const { push, request } = await server.signIn('ada@example.org');
  const pull = (since: number) => request<SyncPullPage>(`/api/sync/pull?since=${since}`);
  const subject_births = { Maths: 1, Law: STUDIED };
  await push({
    sessions: [sessionOf('Maths'), sessionOf('Law', { start_time: STUDIED + 1 })],
    settings: { data: { subjects: ['Maths', 'Law'], subject_births } },
    readBy: { day_start_time: '00:00', subject_births },
  });
  const { seq } = await pull(0);
  // Law was renamed a millisecond before the present Law was added, so its session keeps the name.
  // Maths was added long before its rename, so its session becomes Algebra.
  const deletedSubjects = [
    { name: 'Law', deleted_at: STUDIED - 1, renamed_to: 'Art' },
    { name: 'Maths', deleted_at: STUDIED + 1, renamed_to: 'Algebra' },
  ];
  await push({ deletedSubjects });
  const { sessions, ...page } = await pull(seq);
  expect(page).toMatchObject({ deletedSubjects });
  // Law is pulled again although its name is the same: the device that sent the rename has changed
  // it, and needs the right name back.
  expect(sessions.map(({ subject }) => subject)).toEqual(['Algebra', 'Law']);
  const deletion = { name: 'Piano', deleted_at: STUDIED, renamed_to: null };
  await push({ deletedSubjects: [deletion] });
  // Only the new deletion comes, because the two renames have a lower `seq` than the page before.
  expect((await pull(page.seq)).deletedSubjects).toEqual([deletion]);
  // This push comes from a device that doesn't know these changes yet.
  await push({ settings: { data: { subjects: ['Maths', 'Law', 'Piano', 'Art'] } } });
  expect((await pull(seq)).settings?.data.subjects).toEqual(['Law', 'Art']);
  // The first response got lost, so the device sends the renames again, but Maths is a new subject by now.
  // Piano was deleted, but a device without signal still used it.
  const births = { ...subject_births, Maths: STUDIED + 2 };
  await push({
    sessions: [
      sessionOf('Maths', { start_time: STUDIED + 2 }),
      sessionOf('Piano', { start_time: STUDIED + 3 }),
    ],
    settings: { data: { subjects: ['Maths'], subject_births: births } },
    readBy: { day_start_time: '00:00', subject_births: births },
  });
  // The server has these renames already and ignores them, so they don't touch the sessions of the
  // new Maths.
  await push({ deletedSubjects });
  expect((await pull(0)).sessions.map(({ subject }) => subject)).toEqual([
    'Algebra',
    'Law',
    'Maths',
    'Piano',
  ]);
  await server.close();
});

test('a list that was changed later keeps the subject that another device renamed', async () => {
  const server = await startTestServer();
  const { push, request } = await server.signIn('ada@example.org');
  const list = (subjects: string[], at: number) => ({
    data: { subjects, subject_births: { Algebra: 2 }, changed_at: { subjects: at } },
  });
  await push({ settings: list(['Maths', 'Law'], 3) });
  const deletedSubjects = [{ name: 'Maths', deleted_at: 1, renamed_to: 'Algebra' }];
  // The stored list is the later one (3 against 2) but lacks Algebra. Joining both gives Maths,
  // Law and Algebra, and the rename then removes Maths.
  await push({ deletedSubjects, settings: list(['Algebra'], 2) });
  const { settings } = await request<SyncPullPage>('/api/sync/pull?since=0');
  expect(settings?.data.subjects).toEqual(['Law', 'Algebra']);
  await server.close();
});

test('the later version of a session wins, with the account’s day start, and the sender of an older one is told', async () => {
  const server = await startTestServer();
  const { push, request } = await server.signIn('ada@example.org');
  const startDayAt = (day_start_time: string, at: number) =>
    push({ settings: { data: { subjects: [], day_start_time, changed_at: { day_start_time: at } } } });
  await startDayAt('04:00', STUDIED);
  const { seq } = await request<SyncPullPage>('/api/sync/pull?since=0');
  // This change is older and loses. The settings still get a new `seq`, so that the sender pulls
  // the 04:00 that won.
  await startDayAt('00:00', STUDIED - 1);
  expect(await request(`/api/sync/pull?since=${seq}`)).toMatchObject({
    settings: { data: { day_start_time: '04:00' } },
  });
  const send = (changes: object) => push({ sessions: [sessionOf('All', changes)] });
  const late = { notes: 'late', edited_at: STUDIED + 2, noted_at: STUDIED + 2 };
  expect(await send(late)).toMatchObject({ kept: [] });
  const early = { notes: 'early', edited_at: STUDIED + 1, noted_at: STUDIED + 1 };
  expect(await send(early)).toMatchObject({ kept: [{ ...late, date: '2026-01-05' }] });
  const elsewhere = { start_time: STUDIED + 1, utc_offset: 0 };
  // The session starts just after 02:00, before the day start of 04:00, so the server files it
  // under the day before and returns it because its date differs from the one sent.
  expect(await send(elsewhere)).toMatchObject({ kept: [{ date: '2026-01-04' }] });
  // A session whose time of day is unknown stays on its day.
  await send({ start_time: STUDIED + 2, moved_to: 0, utc_offset: 0 });
  // Of the three sessions, only the second moves, back to January 5. The first has no known time
  // zone, and the third has a `moved_to` of 0, which `refile` skips.
  await startDayAt('00:00', STUDIED + 1);
  const { sessions } = await request<SyncPullPage>('/api/sync/pull?since=0');
  expect(sessions.map(({ date }) => date)).toEqual(Array(3).fill('2026-01-05'));
  await server.close();
});

test('the last deletion of a session counts, in whatever order devices report it', async () => {
  const server = await startTestServer();
  const { push, request } = await server.signIn('ada@example.org');
  // The oldest deletion is reported again at the end. If it replaced the one at +3, the session
  // entered at +2 would count as later and come back.
  for (const deleted_at of [STUDIED + 1, STUDIED + 3, STUDIED + 1])
    await push({ deletedSessions: [{ start_time: STUDIED, deleted_at }] });
  await push({ sessions: [sessionOf('All', { entered_at: STUDIED + 2 })] });
  expect(await request('/api/sync/pull?since=0')).toMatchObject({ sessions: [] });
  await server.close();
});

test('a reset that only devices remember erases data once, and nothing that came later', async () => {
  // The clock stands still, so the two resets at the end of the test fall on the same instant.
  const server = await startTestServer({ now: () => STUDIED + HOUR_MS });
  const { push, request, send } = await server.signIn('ada@example.org');
  const erase = (query = '') => send<{ erased_at: number }>('DELETE', `/api/sync/data${query}`);
  const remembered = `?erased_at=${STUDIED - 1}`;
  expect(await erase(remembered)).toEqual({ erased_at: STUDIED - 1 });
  // The session `tomorrow` is dated by a clock that is ahead, so the server leaves it out. The device sends
  // it again once it has begun.
  const tomorrow = { start_time: STUDIED + DAY_MS, end_time: STUDIED + DAY_MS + MINUTE_MS };
  await push({ sessions: [sessionOf('All'), sessionOf('Law', tomorrow)] });
  // The account knows this reset already, so repeating it must not erase the session that was
  // pushed since.
  await erase(remembered);
  expect(await request('/api/sync/pull?since=0')).toMatchObject({
    erased_at: STUDIED - 1,
    sessions: [{ subject: 'All' }],
  });
  // A device that knows only an older reset than the account's may still hold erased data, so its
  // push is refused.
  await expect(push({ erased_at: STUDIED - 2 })).rejects.toThrow('409 data_erased');
  // Two resets in the same instant get different times.
  expect((await erase()).erased_at).toBeLessThan((await erase()).erased_at);
  await server.close();
});

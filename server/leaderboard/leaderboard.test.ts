/*
 * Checks the global board and its fair-play reviews through a running test server, mostly with the
 * same requests that a device sends. Tests move time by changing `now`, send study as sessions or
 * daily totals, and then compare the seconds, ranks and names that the board returns. The last two
 * tests keep the database in a file, because the reviewer's commands open it by its path.
 */
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join as pathOf } from 'node:path';
import { afterEach, beforeEach, expect, onTestFinished, test } from 'vitest';
import { DAY_MS, HOUR_MS, MINUTE_MS, SECOND_MS } from '@/core/time';
import type { GlobalBoardPage } from '@/groups/records';
import { ymd } from '@/utils/dayKeys';
import { review } from '../review';
import { fillChat } from '../testing/testChat';
import { groupOf, join, publicGroupOf, SHARE_ALL, student, syncStudy } from '../testing/testGroups';
import { startTestServer, type TestServer, type TestUser } from '../testing/testServer';
import { setReview } from './fairPlay';
import { boardDay } from './routes';

let server: TestServer;
let now: number;

// The server gets a function rather than a fixed time, so a test that changes `now` later also
// moves the server's clock. Months count from 0 here: this is 11 March 2026, 10:00 UTC.
beforeEach(async () => {
  now = Date.UTC(2026, 2, 11, 10);
  server = await startTestServer({ now: () => now });
});
afterEach(() => server.close());

/**
 * Seven days of equal study, going back from `from` days ago. `week(2, 7)` is the week before the
 * current one, 7 to 13 days ago.
 */
const week = (hours: number, from = 0) =>
  Array.from({ length: 7 }, (_, day) => ({ hours, daysAgo: from + day }));

/**
 * A given `query` replaces the default completely, so it has to name the period itself.
 */
async function boardOf(user: TestUser, query = 'period=week') {
  await server.leaderboard.catchUp();
  return user.request<GlobalBoardPage>(`/api/leaderboard?${query}`);
}

test('the global board lists only those who opted in, the older account first in a tie, and follows the day', async () => {
  const [ada, ben] = [await student(server, 'ada'), await student(server, 'ben')];
  const cleo = await student(server, 'cleo', { showOnGlobal: false });
  await ada.send('PATCH', '/api/me', { displayName: 'Ada Real' });
  await syncStudy(ben, now, { hours: 2 });
  await syncStudy(ada, now, { hours: 2, daysAgo: 6 });
  await syncStudy(cleo, now, { hours: 9 });
  const names = async (query?: string) => (await boardOf(cleo, query)).rows.map(({ username }) => username);

  // Both have 7200 seconds, and Ada wins the tie because her account was created first. The limit
  // cuts Ben from the rows, but `me` still tells him his rank.
  expect(await boardOf(ben, 'period=week&limit=1')).toMatchObject({
    rows: [{ rank: 1, username: 'ada', displayName: null, seconds: 7200 }],
    me: { rank: 2, optedIn: true },
    nextOffset: 1,
  });
  now += DAY_MS;
  // On 12 March the week begins on 6 March, which leaves out Ada's study of 5 March. The month
  // still has it.
  expect([await names(), await names('period=month')]).toEqual([['ben'], ['ada', 'ben']]);
  await ben.send('PUT', '/api/me/sharing/global', { on: false });
  await cleo.send('PUT', '/api/me/sharing/global', { on: true });
  // Cleo's 9 hours from before she opted in count at once. Ada still shares, but has nothing in
  // this week.
  expect(await names()).toEqual(['cleo']);
});

test('a student who joined only the global board is listed with totals, but without name and photo', async () => {
  const ada = await server.signIn('ada@example.org');
  const avatarUrl = 'https://img.clerk.com/ada';
  await ada.send('PATCH', '/api/me', { displayName: 'Ada Real', avatarUrl });
  // A function, because the same report is sent twice: it is refused before she opts in and
  // accepted afterwards.
  const report = () =>
    ada.send('POST', '/api/totals', { days: [{ date: '2026-03-11', timerSeconds: 60, totalSeconds: 90 }] });
  await expect(report()).rejects.toMatchObject({ code: 'consent_required' });
  await ada.send('PUT', '/api/me/sharing/global', { on: true });
  await report();
  // The board takes the 60 timer seconds, not the 90 of the total. Name and photo stay null
  // although both were set above.
  expect(await boardOf(ada)).toMatchObject({
    rows: [{ username: null, displayName: null, avatarUrl: null }],
    me: { rank: 1, seconds: 60 },
  });
});

test('a date that doesn’t exist is refused, so it can’t get around the daily limit', async () => {
  // JavaScript's `Date` would roll these dates over to 2 March and 28 February. Both are within
  // the week that ends on 3 March, so wrongly accepted time would show on the board.
  now = Date.UTC(2026, 2, 3, 10);
  const ada = await student(server, 'ada');
  const days = ['2026-02-30', '2026-03-00'].map((date) => ({ date, timerSeconds: 60, totalSeconds: 60 }));
  await expect(ada.send('POST', '/api/totals', { days })).rejects.toMatchObject({ status: 400 });
  expect((await boardOf(ada)).rows).toEqual([]);
});

/**
 * Takes milliseconds, but `duration` is in seconds. `changes` comes last, so a test can make any
 * field contradict the others.
 */
const sessionAt = (start: number, length: number, changes: object = {}) => ({
  ...{ subject: 'All', source: 'timer', notes: null, edited_at: null, date: ymd(new Date(start)) },
  ...{ start_time: start, end_time: start + length, duration: length / SECOND_MS, ...changes },
});

/**
 * `sentAt` is the time on the device's clock when it sends. Left out or undefined, it agrees with
 * the server's; 0 is kept, and stands for a clock in 1970.
 */
const pushSessions = (user: TestUser, sessions: object[], sentAt = now) => user.push({ sessions, sentAt });

test('a session counts only the time between its start and end, and only on a date that it can have had', async () => {
  const ada = await student(server, 'ada');
  const dates = ['2026-03-10', '2026-03-09', '2026-03-07', '2026-03-12', '1001-01-01'];
  // Five separate sessions of 10 minutes on 10 March, each claiming 13 hours. At those times it
  // was 10 March or, far enough west, still 9 March, but none of the other three dates anywhere.
  // Two sessions of 10 minutes make the expected 20.
  const claim = (date: string, index: number) =>
    sessionAt(now - DAY_MS - index * HOUR_MS, 10 * MINUTE_MS, { date, duration: 13 * 3600 });
  await pushSessions(ada, dates.map(claim));
  expect(Math.floor((await boardOf(ada)).me!.seconds! / 60)).toBe(20);
});

const NOON = Date.UTC(2026, 2, 11, 12);
const TEN = [...Array(10).keys()];
/**
 * Ten sessions from 10:00 to 11:00, each starting a millisecond after the one before. Together
 * they cover one hour and 9 ms, which the rounding in the assertion ignores.
 */
const SAME_HOUR = TEN.map((index) => sessionAt(NOON - 2 * HOUR_MS + index, HOUR_MS));
/**
 * Ends at noon whatever its date says, so the date alone can be ahead of the time studied.
 */
const dated = (date: string, hours: number) => [sessionAt(NOON - hours * HOUR_MS, hours * HOUR_MS, { date })];

// The last two columns are the hours expected at noon and 16 hours later. In the sixth row the
// device's clock is 16 hours ahead, so its session really ended at noon. At first 12 hours count,
// all that 11 March has had by then, and later the full 16.
test.each([
  ['a session that begins now', [sessionAt(NOON, 16 * HOUR_MS)], undefined, 0, 16],
  ['one by a clock that is ahead', [sessionAt(NOON - HOUR_MS, 1.5 * HOUR_MS)], undefined, 1, 1.5],
  ['one hour for ten sessions', SAME_HOUR, undefined, 1, 1],
  ['the same by a clock from 1970', SAME_HOUR, 0, 0, 0],
  ['16 hours by a clock from 1970', [sessionAt(NOON, 16 * HOUR_MS)], 0, 0, 0],
  ['16 hours by a clock that is as much ahead', [sessionAt(NOON, 16 * HOUR_MS)], NOON + 16 * HOUR_MS, 12, 16],
  ['more than the day has had', dated('2026-03-11', 15.5), undefined, 12, 15.5],
  ['a day that has not begun', dated('2026-03-12', 2), undefined, 0, 2],
])(
  'a board counts time only after it has passed, and each instant once: %s',
  async (_, sessions, sentAt, soon, later) => {
    now = NOON;
    const ada = await student(server, 'ada');
    // Tells the server the time zone before any session arrives. The rows about days rely on UTC,
    // where 11 March is 12 hours old at noon.
    await ada.request('/api/sync/pull?since=0&tz=UTC');
    // Each session goes in its own request, so overlaps must also be found with sessions that were
    // stored earlier.
    for (const session of sessions) await pushSessions(ada, [session], sentAt);
    const hours = async () => (await boardOf(ada)).me!.seconds! / 3600;
    expect(await hours()).toBeCloseTo(soon, 2);
    now += 16 * HOUR_MS;
    expect(await hours()).toBeCloseTo(later, 2);
  },
);

test('study on two devices counts to the second, also after a correction', async () => {
  const ada = await student(server, 'ada');
  const from = now - 5 * HOUR_MS;
  // The first session was paused while the second ran.
  const paused = sessionAt(from, 3 * HOUR_MS, { duration: 2 * 3600 });
  const within = sessionAt(from + HOUR_MS, HOUR_MS);
  const last = sessionAt(from + 3 * HOUR_MS, HOUR_MS);
  await pushSessions(ada, [paused, within, last]);
  const seconds = async () => (await boardOf(ada)).me!.seconds;
  // Two hours of the paused session, one within its pause and one after it make 4. Adding up the
  // spans from start to end would give 5.
  expect(await seconds()).toBe(4 * 3600);
  // Moves the last hour from 08:00 to 06:00, where `within` already lies. The total must not
  // shrink because of the overlap.
  const moved = { moved_to: from + HOUR_MS, end_time: from + 2 * HOUR_MS, timed_at: now, edited_at: 1 };
  await pushSessions(ada, [{ ...last, ...moved }]);
  expect(await seconds()).toBe(4 * 3600);
});

test('no time is lost if a clock is ahead, and is set back during the next session', async () => {
  const ada = await student(server, 'ada');
  const ahead = 4 * MINUTE_MS;
  const seconds = async () => (await boardOf(ada)).me!.seconds;
  // By the device's clock this session ran from 09:04 to 10:04. Stored like that, it would overlap
  // the next one, from 10:00 to 11:00, and 4 minutes would be lost: 6960 seconds instead of 7200.
  await pushSessions(ada, [sessionAt(now - HOUR_MS + ahead, HOUR_MS)], now + ahead);
  expect(await seconds()).toBe(3600);
  now += HOUR_MS;
  await pushSessions(ada, [sessionAt(now - HOUR_MS, HOUR_MS)], now);
  expect(await seconds()).toBe(7200);
  // The times of a shared run are by the server's clock, whatever the sender's clock shows.
  now += HOUR_MS;
  // Here the correction itself would do harm: moved back by 4 minutes, the session would begin at
  // 10:56, within the previous one.
  await pushSessions(ada, [sessionAt(now - HOUR_MS, HOUR_MS, { story: now - HOUR_MS })], now + ahead);
  expect(await seconds()).toBe(10_800);
});

test('a reported day counts only the hours that it has had so far, in any time zone', async () => {
  const ada = await student(server, 'ada');
  const report = async (tz: string, hours: number) => {
    const seconds = hours * 3600;
    const days = [{ date: '2026-03-11', timerSeconds: seconds, totalSeconds: seconds }];
    await ada.send('POST', '/api/totals', { tz, days });
    return (await boardOf(ada)).me!.seconds! / 3600;
  };
  now = Date.UTC(2026, 2, 11, 6);
  // At 06:00 UTC the day is 6 hours old, so 6 of the 16 hours count. In Tokyo it is already 15:00,
  // which leaves room for all 14.
  expect(await report('UTC', 16)).toBe(6);
  // The student travels from Tokyo to Honolulu, where the same day has only begun.
  expect(await report('Asia/Tokyo', 14)).toBe(14);
  now += 5 * HOUR_MS;
  // In Honolulu it is 01:00 on the same date. The 14 hours already counted stay, but a report of
  // 15 adds nothing.
  expect(await report('Pacific/Honolulu', 14)).toBe(14);
  expect(await report('Pacific/Honolulu', 15)).toBe(14);
});

// The limits are inclusive: three days of exactly 14 hours are enough. The third row has 56 hours
// after a week of 14, more than three times as much. The fourth has no earlier week to compare
// with, and the fifth grows from 1 hour to 14, still below the 40 from which a jump counts.
test.each([
  ['three days of 14 hours', week(14).slice(0, 3), true],
  ['two of them', week(14).slice(0, 2), false],
  ['a week far above the usual', [...week(8), ...week(2, 7)], true],
  ['a hard first week', week(8), false],
  ['a small jump', [...week(2), { hours: 1, daysAgo: 9 }], false],
])('with %s, the place on the board is paused until it is approved: %s', async (_, sessions, held) => {
  const ada = await student(server, 'ada');
  await syncStudy(ada, now, ...sessions);
  expect((await boardOf(ada)).me).toMatchObject({ held, rank: held ? null : 1 });
  // Approved days count as zero in the next check, so the hour added a day later is judged alone
  // and doesn't pause the account again.
  setReview(server.context.db, ada.profileId, 'approved', boardDay(now));
  now += DAY_MS;
  await syncStudy(ada, now, { hours: 1 });
  expect((await boardOf(ada)).me).toMatchObject({ held: false, rank: 1 });
});

test('a reviewer sees reported and paused accounts, and settles them while the server is running', async () => {
  const folder = mkdtempSync(pathOf(tmpdir(), 'marlevo-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const databaseFile = pathOf(folder, 'server.db');
  const open = await startTestServer({ databaseFile, now: () => now });
  onTestFinished(() => open.close());
  const [ada, ben] = [await student(open, 'ada'), await student(open, 'ben')];
  await syncStudy(ada, now, ...week(15));
  await ben.send('POST', `/api/groups/${(await groupOf(ada, ben)).id}/report/${ada.profileId}`, {
    note: 'Never sleeps',
  });
  await boardOf(ada);

  // Seven days of 15 hours make 105. The report had a note but no reason, and is listed under
  // "other".
  expect((await review(databaseFile)).accounts).toMatchObject([
    { username: 'ada', state: 'held', weekHours: 105, reports: 'other: Never sleeps' },
  ]);
  // A decision takes the account off the reviewer's list, while its owner learns from `me` that it
  // is kept off.
  expect((await review(databaseFile, 'keep-off', ada.profileId)).accounts).toEqual([]);
  expect(await boardOf(ada)).toMatchObject({ rows: [], me: { keptOff: true } });
  const group = await publicGroupOf(ada, ben);
  fillChat(open, group.id, [ben], 1);

  await review(databaseFile, 'ban', ada.profileId);
  // The ban removes Ada from the public group she was in, hence the 404, and also keeps her from
  // joining again.
  await expect(ada.request(`/api/groups/${group.id}`)).rejects.toThrow('404');
  await expect(join(ada, group)).rejects.toThrow('403 forbidden');
  // Runs twice to show that clearing a name that is already cleared does no harm.
  for (let time = 0; time < 2; time++) await review(databaseFile, 'clear-name', ben.profileId);
  expect(await ben.request(`/api/groups/${group.id}`)).toMatchObject({
    members: [{ profileId: ben.profileId, username: null }],
  });
  await expect(ben.send('PATCH', '/api/me', { username: 'ben' })).rejects.toThrow('username_invalid');
  // Devices that loaded the chat earlier get the change too.
  expect(await ben.request(`/api/groups/${group.id}/chat/sync?since=1`)).toMatchObject({
    profiles: { [ben.profileId]: { username: null } },
  });
  await review(databaseFile, 'approve', ada.profileId);
  await join(ada, group);
  await expect(review(databaseFile, 'approve', 'nobody')).rejects.toThrow('No account has the id "nobody".');
});

test('a banned student can’t come back with a new account until a reviewer lifts the ban', async () => {
  const folder = mkdtempSync(pathOf(tmpdir(), 'marlevo-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const databaseFile = pathOf(folder, 'server.db');
  async function whileOpen<Result>(work: (server: TestServer) => Promise<Result>): Promise<Result> {
    const open = await startTestServer({ databaseFile, now: () => now });
    // Closes the server even if `work` fails. The reviews and the reading of the file below thus
    // happen while no server has it open.
    return work(open).finally(open.close);
  }
  /** Joins with a new account for each address, and deletes it again. */
  const tryToJoin = (...emails: string[]) =>
    whileOpen(async (open) => {
      const outcomes: string[] = [];
      for (const email of emails) {
        const user = await open.signIn(email);
        await user.send('PATCH', '/api/me', { username: 'somebody' });
        await user.send('PUT', '/api/me/sharing', SHARE_ALL);
        // Turns a refusal into its text, so one list can hold successes and errors in the order of
        // the addresses.
        outcomes.push(await publicGroupOf(user).then(() => 'in', String));
        await user.send('DELETE', '/api/me');
      }
      return outcomes;
    });
  const { ada, eve } = await whileOpen(async (open) => {
    const [ada, ben, eve] = [
      await student(open, 'ada'),
      await student(open, 'ben'),
      await student(open, 'eve'),
    ];
    const { id } = await publicGroupOf(ada, ben, eve);
    for (const { profileId } of [ada, eve])
      await ben.send('POST', `/api/groups/${id}/report/${profileId}`, {});
    // Eve deletes her account before anyone has looked at the report.
    await eve.send('DELETE', '/api/me');
    return { ada, eve };
  });
  expect((await review(databaseFile, 'ban', ada.profileId)).accounts).toHaveLength(1);
  // Eve's account is gone, but her report was kept with its id. She was therefore the one account
  // left after Ada's ban, and can still be banned.
  expect((await review(databaseFile, 'ban', eve.profileId)).accounts).toEqual([]);

  const OUT = expect.stringContaining('403 forbidden');
  // The address with "+2" leads to Ada's mailbox, so her ban covers it. Cleo shows that others can
  // still join.
  const again = ['ada@example.org', 'ada+2@example.org', 'eve@example.org'];
  expect(await tryToJoin(...again, 'cleo@example.org')).toEqual([OUT, OUT, OUT, 'in']);
  // Each attempt above also deleted its account. The second round shows that a ban outlasts this.
  expect(await tryToJoin(...again)).toEqual([OUT, OUT, OUT]);
  // Latin-1 turns each byte into one character, so the binary file can be searched as text. The
  // bans work although the addresses of the deleted accounts can't be read in it.
  const bytes = readFileSync(databaseFile, 'latin1');
  for (const trace of ['ada@', 'eve@', 'cleo']) expect(bytes).not.toContain(trace);

  // The ids belong to deleted accounts, which the review still finds by their kept records. One
  // approval for each owner is enough, whatever number of accounts they tried since.
  for (const { profileId } of [ada, eve]) await review(databaseFile, 'approve', profileId);
  expect((await review(databaseFile)).accounts).toEqual([]);
  expect(await tryToJoin(...again)).toEqual(['in', 'in', 'in']);
});

/*
 * Plays random days of three group members and, after each step, compares the server's leaderboard
 * with figures worked out from the sessions on each member's device. The seed fixes the random
 * choices, so a failing run can be repeated. `trueNow` is the server's clock, and a device's clock
 * is that plus `aheadMs`. All devices live in one process, so `hold` has to switch zone, clock and
 * day start to a member before that member does anything.
 */
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { sum } from '@/core/numbers';
import { DAY_MS, HOUR_MS, MINUTE_MS, SECOND_MS } from '@/core/time';
import type { BoardPeriod, LeaderboardPage } from '@/groups/records';
import { PERIOD_DAYS } from '@/groups/rules';
import { saveDayStart } from '@/store/dayStart';
import { ManualSessionError } from '@/store/manualSessionError';
import { deleteSession, insertManualSession, updateSession } from '@/store/manualSessions';
import { getStreak } from '@/store/queries';
import { getSettings } from '@/store/settings';
import { saveTimerSession } from '@/store/timerSessions';
import { createChance } from '@/timer/testing/testChance';
import {
  dayKeysBetween,
  dayStartMinutes,
  getTodayKey,
  minutesFromHHMM,
  setDayStartMinutes,
  shiftDay,
} from '@/utils/dayKeys';
import type { SessionRecord } from '@/utils/rows';
import { inZone } from '@/utils/testing/fixtures';
import { commandTimer, groupOf, join, student } from '../../../server/testing/testGroups';
import { startTestServer, type TestServer } from '../../../server/testing/testServer';
import { testDevice } from '../testing/testDevice';
import { latestStart } from './protocol';

/**
 * `SEEDS=1 FIRST_SEED=7` runs seed 7 alone. Without them, seeds 1 to 4 run.
 */
const SEEDS = Number(process.env.SEEDS ?? 4);
const FIRST_SEED = Number(process.env.FIRST_SEED ?? 1);
const STEPS = 40;
/**
 * The members are often on different dates: at the beginning, it is still 18 October in New York,
 * but already the 19th in Berlin and Tokyo.
 */
const HOMES = { ada: 'America/New_York', ben: 'Europe/Berlin', cleo: 'Asia/Tokyo' };
const ZONES = Object.values(HOMES);
const DAY_STARTS = ['00:00', '04:00', '05:30', '12:00'];
/** Daylight saving time ends a week later in Berlin, and two weeks later in New York. */
const BEGINNING = Date.UTC(2026, 9, 18, 23, 30);
/**
 * Caps each day before the days are summed: 17 hours on one day count as 57,600 seconds.
 */
const DAY_LIMIT = 16 * 3600;

let server: TestServer;
let trueNow = BEGINNING;
beforeAll(async () => {
  server = await startTestServer({ now: () => trueNow });
});
afterAll(() => server.close());
// Zone and day start belong to the process, so the last member's would carry over into the next
// seed.
afterEach(() => {
  vi.useRealTimers();
  inZone('UTC');
  setDayStartMinutes(0);
});

type Row = SessionRecord & { id: number };

const seeds = Array.from({ length: SEEDS }, (_, index) => FIRST_SEED + index);

test.each(seeds)('the board shows the same times as each member’s own app (seed %i)', async (seed) => {
  const { between, happens, pick } = createChance(seed);
  // Weighs all items equally. For an empty list the result can be undefined in spite of its type,
  // so `correct` and `remove` check it.
  const any = <Item>(items: readonly Item[]) => pick(items.map((item) => [1, item] as const))?.[1] as Item;
  const minutes = (least: number, most: number) => Math.floor(between(least, most)) * MINUTE_MS;
  // Starts up to two weeks in, so that seeds differ in which of the clock changes they live
  // through.
  trueNow = BEGINNING + minutes(0, 14 * 24 * 60);
  vi.useFakeTimers({ toFake: ['Date', 'setTimeout'], now: trueNow });
  const log: string[] = [];

  async function createMember(name: keyof typeof HOMES) {
    const user = await student(server, `${name}${seed}`);
    const device = await testDevice();
    const { db } = device;
    const member = {
      user,
      zone: HOMES[name],
      /** How far the device's clock is ahead. */
      aheadMs: 0,
      /** The seconds that the timer gave each session, as far as the server knows them. */
      timed: new Map<number, number>(),
      isBehind: false,

      /** Gives the process the device's time zone, clock and day start. */
      async hold(): Promise<void> {
        inZone(member.zone);
        vi.setSystemTime(trueNow + member.aheadMs);
        setDayStartMinutes(minutesFromHHMM((await getSettings(db)).day_start_time));
      },
      rows: () => db.all<Row>('SELECT * FROM sessions ORDER BY start_time DESC'),
      async noteTimed(sharedRun?: number): Promise<void> {
        for (const { start_time, duration, source, timed_at, story } of await member.rows()) {
          // Without an argument, takes the sessions that start early enough to be uploaded now;
          // with one, only those of that shared run.
          const isSeen = sharedRun === undefined ? start_time <= latestStart(trueNow) : story === sharedRun;
          if (isSeen && source === 'timer' && !timed_at) member.timed.set(start_time, duration);
        }
      },
      async sync(): Promise<void> {
        // Comes before the sync, to note the durations that the device has when it uploads.
        await member.noteTimed();
        await device.engine.syncNow();
        expect(device.status?.state).toBe('idle');
        // Sessions that begin in the server's future aren't uploaded yet.
        member.isBehind = (await member.rows()).some(
          ({ start_time }) => (start_time ?? 0) > latestStart(trueNow),
        );
      },
      signIn: () => device.launch(user.request),

      async run(lengthMs: number, isShared: boolean): Promise<void> {
        // Changes the clock only once all sessions are uploaded: afterwards, the server couldn't tell how far
        // the clock was off when these were timed.
        if (!isShared && !member.isBehind) member.aheadMs = minutes(-4, 5);
        // A shared run goes by the server's clock, and any other by the device's. If that is 3
        // minutes ahead, a run from 12:00 to 13:00 is saved as 12:03 to 13:03.
        const clock = () => (isShared ? trueNow : trueNow + member.aheadMs);
        const [start, seconds] = [clock(), Math.floor(lengthMs / SECOND_MS)];
        if (isShared) {
          const began = { at: start, subject: 'All', targetMs: null, tz: member.zone };
          // Reads the day start from the process, so the caller must have called `hold` for this
          // member.
          await commandTimer(user, { type: 'start', ...began, dayStart: dayStartMinutes() });
        }
        trueNow += lengthMs;
        // Needed again, because `trueNow` has moved on by the length of the run.
        await member.hold();
        // The start time doubles as the run's id. The saved session carries it as its `story`, by
        // which `noteTimed` finds it.
        if (isShared)
          await commandTimer(user, { type: 'stop', at: trueNow, runId: start, studiedMs: lengthMs });
        await saveTimerSession('All', start, clock(), seconds, isShared ? { story: start } : {}, db);
        // Noted at once, because the stop command has told the server the length, even if this
        // device doesn't sync after the step.
        if (isShared) await member.noteTimed(start);
      },
      log: (lengthMs: number) =>
        insertManualSession(
          { startTimeMs: trueNow - lengthMs, durationSec: lengthMs / SECOND_MS, subject: 'All' },
          db,
        ),
      async correct(): Promise<void> {
        // The rows are sorted by start, latest first, so this picks one of the five latest.
        const row = any((await member.rows()).slice(0, 5));
        if (!row) return;
        const start = row.moved_to ?? row.start_time;
        // Three in ten corrections also move the start, always back, by at most ten hours.
        const startTimeMs = happens(0.3) ? start - minutes(1, 600) : start;
        const durationSec = any([600, 3600, 12 * 3600]);
        await updateSession(row.id, { startTimeMs, durationSec, subject: 'All' }, db);
      },
      async remove(): Promise<void> {
        const row = any((await member.rows()).slice(0, 5));
        if (row) await deleteSession(row.id, db);
      },
      setDayStart: (time: string) => saveDayStart(time, db),

      /**
       * Returns what the board should show of the member, from the sessions on their device: the streak, and
       * the time that the timer counted.
       */
      async figures() {
        await member.hold();
        // Replaces the device's clock with the true time but keeps the member's zone and day
        // start, since the board's today doesn't depend on how far a device's clock is off.
        vi.setSystemTime(trueNow);
        const [today, rows] = [getTodayKey(), await member.rows()];
        // A correction can lower what a timed session counts, but not raise it: one timed at 3600
        // seconds counts 600 when corrected to 600, and still 3600 when corrected to 43,200.
        function secondsOn(day: string): number {
          const timed = rows.filter(({ date, source }) => date === day && source === 'timer');
          // The board counts at most the time since midnight. On a device whose clock is ahead, the day
          // begins too early and may have more.
          const east = Math.max(...timed.map(({ utc_offset }) => utc_offset!));
          // `Date.parse` gives midnight in UTC, and the offset turns that into local midnight. At
          // 10:00 in Berlin in winter, 9 hours have passed since the former, and 60 minutes more
          // make 10. Without timed sessions, `east` is -Infinity, and the inner `Math.max` turns
          // the limit into 0.
          return Math.min(
            Math.max(0, trueNow - Date.parse(day) + east * MINUTE_MS) / SECOND_MS,
            sum(timed.map((row) => Math.min(row.duration, member.timed.get(row.start_time) ?? row.duration))),
          );
        }
        // Counts today as one of the days, so 7 days begin six days ago.
        const days = (count: number) => dayKeysBetween(shiftDay(today, 1 - count), today);
        return {
          today,
          username: `${name}${seed}`,
          streak: await getStreak([], db),
          secondsIn: (period: BoardPeriod) =>
            sum(days(PERIOD_DAYS[period]).map((day) => Math.min(DAY_LIMIT, secondsOn(day)))),
        };
      },
    };
    return member;
  }
  const members = [await createMember('ada'), await createMember('ben'), await createMember('cleo')];
  const group = await groupOf(members[0]!.user);

  /** Compares the board with the apps of all members, except those with changes that aren't uploaded yet. */
  async function compare(all: typeof members): Promise<void> {
    const joined = all.filter(({ isBehind }) => !isBehind);
    if (joined.length === 0) return;
    const own: Awaited<ReturnType<(typeof joined)[number]['figures']>>[] = [];
    // Runs one after the other, because each call switches the whole process to its member's zone
    // and day start.
    for (const member of joined) own.push(await member.figures());
    const viewer = any(joined);
    for (const period of ['today', 'week', 'month'] as const) {
      const board = await viewer.user.request<LeaderboardPage>(
        `/api/groups/${group.id}/leaderboard?period=${period}`,
      );
      // Drops members who are behind, but keeps the server's order, so the ranking is checked as
      // well as the numbers.
      const rows = board.rows
        .filter((row) => own.some(({ username }) => username === row.username))
        .map(({ username, seconds, streak }) => ({ username, seconds, streak }));
      const expected = own
        .map(({ username, secondsIn, streak }) => ({ username, seconds: secondsIn(period), streak }))
        .sort((a, b) => b.seconds - a.seconds);
      expect(rows, `${period}\n${log.join('\n')}`).toEqual(expected);
      // The board's date has to be the viewer's own, which can differ from that of the other
      // members.
      expect(board.today).toBe(own[joined.indexOf(viewer)]!.today);
    }
  }

  // Each member has studied before signing in.
  for (const [index, member] of members.entries()) {
    await member.hold();
    await member.run(minutes(10, 200), false);
    member.signIn();
    await member.sync();
    // The first member already belongs to the group, which was made with their account.
    if (index > 0) await join(member.user, group);
    log.push(`${new Date(trueNow).toISOString()} joined from ${member.zone}`);
    await compare(members.slice(0, index + 1));
  }

  for (let step = 0; step < STEPS; step++) {
    trueNow += minutes(1, 8 * 60);
    const member = any(members);
    await member.hold();
    // The weights add up to 16, so a plain run comes up in about a quarter of the steps. 'look'
    // has no branch below: time passes, and the boards are compared.
    const [, deed] = pick([
      [4, 'run'],
      [3, 'shared run'],
      [1, 'log'],
      [2, 'correct'],
      [1, 'remove'],
      [2, 'dayStart'],
      [2, 'fly'],
      [1, 'look'],
    ] as const);
    log.push(`${new Date(trueNow).toISOString()} ${member.user.email} in ${member.zone}: ${deed}`);
    try {
      if (deed === 'run' || deed === 'shared run') await member.run(minutes(10, 400), deed !== 'run');
      else if (deed === 'log') await member.log(minutes(1, 300));
      else if (deed === 'correct') await member.correct();
      else if (deed === 'remove') await member.remove();
      else if (deed === 'dayStart') await member.setDayStart(any(DAY_STARTS));
      else if (deed === 'fly') {
        // The flight takes nine hours, and may land in the zone that it left.
        trueNow += 9 * HOUR_MS;
        member.zone = any(ZONES);
        await member.hold();
      }
    } catch (error) {
      // Some sessions can't be entered, because they would cross the start of a day.
      if (!(error instanceof ManualSessionError)) throw error;
    }
    // In a quarter of the steps the member doesn't sync. Until a later sync clears the mark,
    // `compare` skips them and `run` leaves their clock alone.
    if (happens(0.25)) member.isBehind = true;
    else await member.sync();
    await compare(members);
  }
  expect(trueNow - BEGINNING).toBeGreaterThan(3 * DAY_MS);
});

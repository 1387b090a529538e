/*
 * Checks that the daily totals do not depend on when commands reach the server. For each seed, one
 * random list of commands from three devices is delivered to four accounts, each with its own
 * random delays but the same original times. The clock moves from one arrival to the next, so a
 * command can reach the server long after the tap it stands for. After a final wait, every
 * account's sessions are pulled and summed by date, and all sums have to equal those of the first
 * account, which got its commands without delay. The seed fixes both the commands and the delays,
 * so a failing case can be repeated.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { HOUR_MS, MINUTE_MS, SECOND_MS } from '@/core/time';
import type { TimerCommand } from '@/timer/link/protocol';
import { createChance } from '@/timer/testing/testChance';
import { createTestTime } from '@/timer/testing/testTime';
import { CLASSIC } from '@/utils/pomodoro';
import { startTestServer } from '../../../../server/testing/testServer';
import type { SyncPullPage } from '../protocol';

/**
 * Devices are plain numbers from 0 to 2. They index the array of last arrivals and are sent to the
 * server as strings.
 */
const DEVICES = 3;
const ORDERS = 4;
/**
 * Every start carries this as its stopAfterMs. It is also the upper bound of the random studiedMs,
 * and the final wait before the pull is three times as long.
 */
const CAP_MS = 16 * HOUR_MS;

interface Sent {
  readonly device: number;
  /**
   * The time of the tap. It never changes with the delivery, and for a start it doubles as the id
   * of the run.
   */
  readonly at: number;
  readonly command: TimerCommand;
  /** The start command of the same run, which has to reach the server first. */
  readonly after?: Sent;
}

/** Returns the commands of three devices for some runs. In the end, each run is stopped. */
function someCommands(seed: number, from: number): Sent[] {
  // All randomness comes from the seed, so the order of the calls below matters: one more or one
  // fewer draw changes everything that follows for the same seed.
  const { between, happens, pick } = createChance(seed);
  const sent: Sent[] = [];
  // The starts are also kept on their own, so that later commands can pick a run to act on. The
  // same objects are in both lists, which lets a start serve as a Map key when arrivals are worked
  // out.
  const starts: Sent[] = [];
  let at = from;
  const someDevice = () => between(0, DEVICES - 1);

  function start(device: number, minutes: number, isCycle: boolean): void {
    // Zero minutes become null, which means a run without a target: 0 * MINUTE_MS is 0, and ||
    // turns that into null. A cycle ignores the minutes and takes the length of its focus block.
    const targetMs = isCycle ? CLASSIC.focusMs : minutes * MINUTE_MS || null;
    const pomo = isCycle ? CLASSIC : undefined;
    const asked = { subject: 'General', targetMs, tz: 'UTC', stopAfterMs: CAP_MS, pomo };
    starts.push({ device, at, command: { type: 'start', ...asked } });
    sent.push(starts.at(-1)!);
  }

  function act(device: number, after: Sent, type: 'pause' | 'resume' | 'stop' | 'skip'): void {
    // A run is named by the time of its start, so no ids have to be handed out by the server
    // before other devices can refer to it.
    const { at: runId, command: begun } = after;
    const isCycle = begun.type === 'start' && begun.pomo !== undefined;
    // Only a cycle has something to skip. For another run nothing is added, and the loop below
    // simply takes another turn with the clock moved on.
    if (type === 'skip' && !isCycle) return;
    // A cycle is addressed by pomoId and any other run by runId, both holding the time of the
    // start. A stop names the runId in either case, next to the pomoId of a cycle.
    const meant = isCycle ? { pomoId: runId } : { runId };
    const command =
      type === 'stop' ? { type, ...meant, runId, studiedMs: between(1, CAP_MS) } : { type, ...meant };
    // The studiedMs of a stop is drawn at random and has nothing to do with the time since the
    // start, so the accounts have to agree even on odd claims. The cast is needed because the
    // object is put together from parts that TypeScript does not match to one member of the union.
    sent.push({ device, at, command: command as TimerCommand, after });
  }

  // Ends with 12 commands, or with 13 when two starts are added at a count of 11. The closing
  // stops come on top of that.
  while (sent.length < 12) {
    // Steps last from 90 seconds to an hour, and in one of five turns up to ten hours, so that
    // some lists run over midnight or past the cap of a run.
    at += between(90, happens(0.2) ? 36_000 : 3_600) * SECOND_MS;
    // The first turn has to start a run, since the other branch needs one to act on.
    if (starts.length === 0 || happens(0.2)) {
      const isCycle = happens(0.4);
      const minutes = happens(0.5) ? between(5, 90) : 0;
      const device = someDevice();
      start(device, minutes, isCycle);
      // Half of the starts are repeated 10 to 40 seconds later on the next device with the same
      // settings, as if two devices had begun the same run. The device number wraps around, so
      // device 2 is followed by device 0. The gap stays below the 90 seconds that separate two
      // turns.
      at += between(10, 40) * SECOND_MS;
      if (happens(0.5)) start((device + 1) % DEVICES, minutes, isCycle);
    } else {
      const [, type] = pick([
        [2, 'pause'],
        [2, 'resume'],
        [1, 'stop'],
        [1, 'skip'],
      ] as const);
      // Acts on one of the last three runs, each equally likely, from a device that need not be
      // the one that started it. The run may already be stopped or paused, so pointless and
      // repeated commands occur too.
      act(someDevice(), pick(starts.slice(-3).map((one) => [1, one] as const))[1], type);
    }
  }
  at += MINUTE_MS;
  // One stop for each start, all from device 0 and at the same instant, even for runs that were
  // stopped before. No run is left open whose end would depend on something other than the
  // commands.
  for (const known of starts) act(0, known, 'stop');
  return sent;
}

let server: Awaited<ReturnType<typeof startTestServer>>;

afterEach(async () => {
  await server.close();
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

/**
 * The environment variable SEEDS sets how many seeds are tried, 30 if it is unset. Seeds count
 * from 1, which also keeps the seed and its negative, used below for the delays, apart.
 */
const seeds = Array.from({ length: Number(process.env.SEEDS ?? 30) }, (_, index) => index + 1);

test.each(seeds)('commands make the same sessions in whatever order they arrive (seed %i)', async (seed) => {
  // Only Date and performance are faked. Timers such as setTimeout stay real, so code that waits
  // on them is not frozen. The month counts from zero, so 2 means March.
  vi.useFakeTimers({ now: Date.UTC(2026, 2, 4, 8), toFake: ['Date', 'performance'] });
  const time = createTestTime();
  server = await startTestServer();
  const sent = someCommands(seed, Date.now());
  // The delays have a random source of their own, so a change to how they are drawn leaves the
  // commands of a seed as they are.
  const { between, pick } = createChance(-seed);

  const posts: { due: number; user: number; sent: Sent }[] = [];
  for (let user = 0; user < ORDERS; user++) {
    const arrivals = new Map<Sent, number>();
    // Holds when the latest command of each device reached this account, so that a device's
    // commands cannot overtake each other.
    const reached = Array<number>(DEVICES).fill(0);
    for (const one of sent) {
      // The first account gets every command at once.
      const [, delay] = pick([
        [2, 0],
        [1, 10 * MINUTE_MS],
        [1, 5 * HOUR_MS],
        [1, 50 * HOUR_MS],
      ]);
      // The upper bound of the delay is picked first, then the delay itself. With weights of 2, 1,
      // 1 and 1, two of five commands are not held up at all.
      const late = one.at + (user === 0 ? 0 : between(0, delay));
      // A command arrives no earlier than its own delay allows, than the device's previous
      // command, and than the start of its run. If a pause from 10:00 arrives at 15:00, a stop
      // tapped at 11:00 on the same device without any delay is still due at 15:00. A start has no
      // predecessor in its run, and so counts with 0.
      const due = Math.max(late, reached[one.device]!, (one.after && arrivals.get(one.after)) ?? 0);
      reached[one.device] = due;
      arrivals.set(one, due);
      posts.push({ due, user, sent: one });
    }
  }
  // The sort is stable, so commands due at the same instant keep the order in which they were
  // tapped. Without that, a stop could be posted before a start that shares its due time.
  posts.sort((a, b) => a.due - b.due);

  const users = await Promise.all(
    Array.from({ length: ORDERS }, (_, user) => server.signIn(`${user}@example.org`)),
  );
  const ask = (user: number, path: string, body?: object) =>
    time.ask(async () => {
      // The token is asked for again on every request, since days can pass on the clock between
      // two of them.
      const headers = {
        'Content-Type': 'application/json',
        Authorization: `Bearer ${await users[user]!.token()}`,
      };
      // A body makes it a POST, and without one the request is a plain GET, as for the pull at the
      // end.
      const init = body ? { method: 'POST', headers, body: JSON.stringify(body) } : { headers };
      return (await server.ask(path, init)).json();
    });
  for (const [index, { due, user, sent: one }] of posts.entries()) {
    // Clamped at zero, because several commands can share a due time and the clock may already
    // stand at or beyond it.
    await time.pass(Math.max(0, due - Date.now()));
    // Tells the server whether this device has further commands to hand over at the same instant,
    // as after a time without a connection. Commands due later do not count, even if they were
    // tapped long ago.
    const more = posts
      .slice(index + 1)
      .some((next) => next.due === due && next.user === user && next.sent.device === one.device);
    // The command carries the time of its tap, and the delay shows only in the clock at which the
    // request is made.
    await ask(user, '/api/timer/command', {
      baseVersion: 0,
      cmd: { ...one.command, at: one.at },
      device: String(one.device),
      since: one.at,
      more,
    });
  }
  // 48 hours, so that the sessions are read well after the last command has arrived.
  await time.pass(3 * CAP_MS);

  // The list of commands in readable form. It is the message of the assertion below, so a failure
  // shows what was tapped, when and on which device.
  const story = sent.map(
    ({ device, at, command }) => `${new Date(at).toISOString()} ${device} ${JSON.stringify(command)}`,
  );
  const results = [];
  for (let user = 0; user < ORDERS; user++) {
    const { sessions } = (await ask(user, '/api/sync/pull?since=0')) as SyncPullPage;
    const days: Record<string, number> = {};
    // Durations are summed by date, so accounts may cut the same time into different rows and
    // still agree. Subjects need no comparison, since every start uses the same one.
    for (const { date, duration } of sessions) days[date] = (days[date] ?? 0) + duration;
    results.push(days);
  }
  // The first account is the yardstick, as its commands arrived at the times of their taps.
  for (const result of results) expect(result, story.join('\n')).toEqual(results[0]);
});

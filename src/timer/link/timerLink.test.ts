import { afterEach, expect, test, vi } from 'vitest';
import { CloudError } from '@/core/api';
import { HOUR_MS, MINUTE_MS, SECOND_MS } from '@/core/time';
import type { WidgetBridge } from '@/modules/marlevo-widget';
import { CLASSIC, startCycle } from '@/utils/pomodoro';
import { createLine, IDLE } from '../testing/testLine';
import type { ServerTimerState, TimerCommand } from './protocol';
import { createTimerLink } from './timerLink';

afterEach(() => void vi.useRealTimers());

/**
 * The async variant lets promise callbacks run between timers, which the link needs: a response
 * that arrives by timer is handled in promise steps.
 */
const pass = (ms: number) => vi.advanceTimersByTimeAsync(ms);

async function setUp({ cloudTimerAvailable = true } = {}) {
  // `Date` and `performance` are simulated together, so passing time moves both clocks equally.
  // Their distance changes only when a test sets `phone.aheadMs`.
  vi.useFakeTimers({
    toFake: ['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval', 'Date', 'performance'],
  });
  const line = createLine();
  const disk = new Map<string, string>();
  // `aheadMs` shifts only the wall clock, which looks to the link like a sleep or a changed clock.
  // `offset` starts as NaN, so that a value the link never passed on can't be mistaken for 0.
  const phone = { key: '', offset: Number.NaN, aheadMs: 0, isFull: false };
  // `Object.assign` returns the phone object, so the result is true for every change, and the
  // bridge's methods report success.
  const write = (changes: Partial<typeof phone>) => Boolean(Object.assign(phone, changes));
  const native: Partial<WidgetBridge> = {
    cloudTimerAvailable,
    cloudTimerKey: () => phone.key,
    setCloudTimerAuth: (_, key) => write({ key }),
    clearCloudTimerAuth: () => write({ key: '' }),
    setCloudTimerOffset: (offset) => write({ offset }),
  };
  // Each call creates a link with empty memory over the same disk and phone, so a second call acts
  // as a restart of the app.
  const launch = () =>
    createTimerLink({
      now: () => Date.now() + phone.aheadMs,
      // Not shifted by `aheadMs`: a steady clock neither follows a changed wall clock nor counts
      // sleep.
      steady: () => performance.now(),
      values: {
        getItemSync: (key) => disk.get(key) ?? null,
        setItemSync(...pair) {
          if (phone.isFull) throw new Error('The disk is full.');
          disk.set(...pair);
        },
      },
      native: native as WidgetBridge,
      baseUrl: 'http://test',
      deviceId: 'test',
      openSocket: line.openSocket,
    });
  const link = launch();
  const heard: string[] = [];
  // Subscribes before the sign-in, so that anything the first connection emits is recorded too.
  link.subscribeTimerLinkChanges((kind) => heard.push(kind));
  const user = await line.signIn(link);
  const count = (call: string) => line.calls.filter((other) => other === call).length;
  return { line, link, launch, phone, disk, heard, user, count };
}

test('reconnects wait longer each time, until a connection has lasted', async () => {
  const { line, heard } = await setUp();
  expect(heard).toEqual([]);
  // Goes from timer to timer instead of by fixed steps, so the clock stands at the very instant at
  // which the new socket appears. The socket count has to be taken before the cut.
  async function secondsToReconnect(): Promise<number> {
    const [before, from] = [line.sockets.length, Date.now()];
    line.cut();
    while (line.sockets.length === before) await vi.advanceTimersToNextTimerAsync();
    return (Date.now() - from) / SECOND_MS;
  }
  const waits = [];
  for (let round = 0; round < 7; round++) waits.push(await secondsToReconnect());
  // Thirty seconds of open connection reset the wait: the eighth cut is followed by a reconnect
  // after 1 s, not 30 s. Each of the eight lost sockets makes the link emit "sessions", as changes
  // may have been missed meanwhile.
  await pass(30 * SECOND_MS);
  expect([...waits, await secondsToReconnect()]).toEqual([1, 2, 4, 8, 16, 30, 30, 1]);
  expect(heard).toEqual(Array(8).fill('sessions'));
});

test('a socket that is lost in the background stays closed', async () => {
  const { line, link } = await setUp();
  link.setTimerLinkActive(false);
  line.cut();
  await pass(MINUTE_MS);
  expect(line.sockets).toHaveLength(1);
});

test('a socket that neither opens nor fails is given up within a minute', async () => {
  const { line, link } = await setUp();
  line.opensSockets = false;
  line.cut();
  // The second socket is created 1 s after the cut and hangs. It is still the latest at 20 s, and
  // by 40 s a third one has replaced it.
  await pass(20 * SECOND_MS);
  expect([line.sockets.length, link.isTimerLinkOpen()]).toEqual([2, false]);
  line.opensSockets = true;
  await pass(20 * SECOND_MS);
  expect([line.sockets.length, link.isTimerLinkOpen()]).toEqual([3, true]);
});

test('a phone gets no more updates a minute after the app was left, and reconnects when it is opened', async () => {
  const { line, link, phone } = await setUp();
  let told = 0;
  link.subscribeTimerLink(() => told++);
  /** Lets time pass without running timers, as on a phone in the background. */
  function sleep(ms: number): void {
    // Only the clocks jump here, and no timeout fires, so the link can't rely on a timer to end
    // the connection. The server's clock moves along, which keeps its messages fresh.
    link.setTimerLinkActive(false);
    phone.aheadMs += ms;
    line.aheadMs = phone.aheadMs;
  }
  const heard = [];
  for (const ms of [MINUTE_MS - 1, MINUTE_MS]) {
    sleep(ms);
    await line.push({});
    heard.push([told, link.isTimerLinkOpen()]);
  }
  expect(heard).toEqual([
    [1, true],
    [1, false],
  ]);

  // The first socket was closed above, so returning at once opens the second. An absence of a
  // minute less 1 ms keeps that one, and a full minute leads to the third.
  const sockets = [];
  for (const ms of [0, MINUTE_MS - 1, MINUTE_MS]) {
    sleep(ms);
    link.setTimerLinkActive(true);
    await pass(0);
    sockets.push(line.sockets.length);
  }
  expect(sockets).toEqual([2, 2, 3]);
});

// The columns are the seconds away, whether the server answers pings, the sockets opened in total,
// and the kinds emitted. Only a connection that was lost unexpectedly emits "sessions"; one closed
// after a minute away is replaced without it.
test.each([
  ['a socket that answers is kept', 59, true, 1, []],
  ['a silent one is replaced, and sync is told', 59, false, 2, ['sessions']],
  ['one closed for idleness is opened quietly', 60, true, 2, []],
])('back in the foreground, %s', async (_, awaySec, answersPings, sockets, kinds) => {
  const { line, link, heard } = await setUp();
  link.setTimerLinkActive(false);
  await pass(awaySec * SECOND_MS);
  line.answersPings = answersPings;
  link.setTimerLinkActive(true);
  await pass(5 * SECOND_MS);
  expect([line.sockets.length, heard, link.isTimerLinkOpen()]).toEqual([sockets, kinds, true]);
});

// A command is dropped only if the server refused the command itself. 401 and 429 concern the
// session or the rate, so they count as temporary, like a missing network.
test.each([
  [0, 'offline', true],
  [401, 'signed_out', true],
  [429, 'rate_limited', true],
  [503, 'unknown', true],
  [400, 'invalid', false],
  [409, 'conflict', false],
])('after %i %s, the command is kept: %s', async (status, code, isKept) => {
  const { line, link } = await setUp();
  const sources: string[] = [];
  link.subscribeTimerLink(({ source }) => sources.push(source));
  line.failures.set('command', new CloudError(status, code));
  // Resolves after the first attempt, because retries run separately. The queue can therefore be
  // inspected before the second attempt, which follows within the next 5 s.
  await link.sendTimerCommand({ type: 'pause' }, Date.now());
  // Only the 409 leads to a read, which reaches listeners as "conflict". A `pause` refused with
  // 400 is removed without telling them.
  expect([link.hasQueuedTimerCommands(), sources]).toEqual([isKept, status === 409 ? ['conflict'] : []]);
  line.failures.clear();
  await pass(5 * SECOND_MS);
  expect([link.hasQueuedTimerCommands(), line.commands.length]).toEqual([false, isKept ? 2 : 1]);
});

test('queued commands are dropped when the server goes back to an older copy of its data, but not at first contact', async () => {
  const { line, link } = await setUp();
  line.failures.set('command', new CloudError(0, 'offline'));
  await link.sendTimerCommand({ type: 'pause' }, Date.now());
  const areKept = [];
  // The loop assigns straight to `line.epoch`. The first value is merely stored, as none was
  // known, and the second differs from it, which clears the queue.
  for (line.epoch of ['first', 'second']) {
    await link.readServerTimer();
    areKept.push(link.hasQueuedTimerCommands());
  }
  expect(areKept).toEqual([true, false]);
});

test('commands that waited for days are sent', async () => {
  const { line, link } = await setUp();
  const at = Date.now() - 50 * HOUR_MS;
  // Not awaited, so that both commands are queued before the deferred flush begins. They arrive in
  // order, with their original instants.
  void link.sendTimerCommand({ type: 'pause' }, at);
  await link.sendTimerCommand({ type: 'stop', runId: 1, studiedMs: 2 }, at);
  expect(line.commands).toEqual([
    { type: 'pause', at },
    { type: 'stop', runId: 1, studiedMs: 2, at },
  ]);
});

test('the response to a command that was dropped meanwhile removes no later one from the queue', async () => {
  const { line, link } = await setUp();
  line.tripMs = 800;
  void link.sendTimerCommand({ type: 'pause' }, Date.now());
  // Half of the 800 ms trip: the `pause` is on its way when the queue is cleared. Its response
  // then finds `resume` at the head, and must leave it there, or it would never be sent.
  await pass(400);
  link.clearTimerQueue();
  void link.sendTimerCommand({ type: 'resume' }, Date.now());
  await pass(SECOND_MS);
  expect(line.commands).toMatchObject([{ type: 'pause' }, { type: 'resume' }]);
});

test.each([
  ['ada', 1],
  ['bob', 0],
])('what was queued while signed out goes only to its own account (%s)', async (userId, sent) => {
  const { line, link, user } = await setUp();
  // Closing the scope without `leave` keeps the queue and adds no `return`. The next sign-in
  // compares the user with the stored owner, and sends the queue or clears it.
  user.close();
  await link.sendTimerCommand({ type: 'pause' }, Date.now());
  await line.signIn(link, userId);
  expect([line.commands.length, link.hasQueuedTimerCommands()]).toEqual([sent, false]);
});

test('an older state doesn’t replace a newer one, and a malformed one is ignored', async () => {
  const { line, link } = await setUp();
  const versions: number[] = [];
  const reasons: unknown[] = [];
  link.subscribeTimerLink(({ state, reason }) => {
    versions.push(state.version);
    reasons.push(reason);
  });
  // Version 4 arrives after 5, so `adopt` emits the held state 5 again, without the reason that
  // came with the older one.
  for (const version of [5, 4, 6]) await line.push({ version }, 'cap');
  expect(reasons).toEqual(['cap', undefined, 'cap']);
  const pomo = startCycle(CLASSIC, 1);
  const faults: object[] = [
    { status: 'lost' },
    { status: 'running' },
    { subject: null },
    { elapsedBefore: -1 },
    { elapsedBefore: '1' },
    { targetMs: -1 },
    { utcOffset: 0.5 },
    { resumes: { flat: 1 } },
    { pomo: { ...pomo, phase: 'lost' } },
    { pomo: { ...pomo, done: -1 } },
    { pomo: { ...pomo, config: {} } },
  ];
  // Version 7 is newer than the held 6, so a fault that slipped through would show up in
  // `versions`.
  const sound = { ...IDLE, resumes: [], utcOffset: 0, pomo: null, version: 7 };
  for (const fault of faults) await line.push({ ...sound, ...fault });
  // A push also changes the state that the server returns, so this read meets the last malformed
  // one and fails.
  expect(await link.readServerTimer()).toBe(false);
  expect(versions).toEqual([5, 5, 6]);
  // The same state without a fault is accepted, which shows that the faults alone caused the
  // rejections.
  await line.push({ ...sound, pomo });
  expect(versions).toEqual([5, 5, 6, 7]);
});

test('what another device did while a command was being sent is followed after the response', async () => {
  const { line, link } = await setUp();
  let status = '';
  link.subscribeTimerLink(({ state }) => {
    if (!link.hasQueuedTimerCommands()) status = state.status;
  });
  const answer = { ...line.state, version: 5, status: 'running' as const, sessionStart: 1, runStartedAt: 1 };
  line.tripMs = 800;
  void link.sendTimerCommand({ type: 'resume' }, Date.now());
  await pass(400);
  // The listener ignores this state, because the `resume` is still queued. The response then
  // brings version 5, which is older than the held 6, so `adopt` emits version 6 after the command
  // has left the queue.
  await line.push({ ...answer, version: 6, status: 'paused', runStartedAt: null });
  line.state = answer;
  await pass(SECOND_MS);
  expect(status).toBe('paused');
});

test('the offset comes from the quickest recent response, and follows clocks that are set back', async () => {
  const { line, link, phone } = await setUp();
  async function measure(aheadMs: number, tripMs: number): Promise<number[]> {
    Object.assign(line, { aheadMs, tripMs });
    // After a slow response, the link sends the request once more.
    await Promise.all([link.readServerTimer(), pass(2 * tripMs)]);
    return [link.serverOffset(), phone.offset];
  }
  expect(await measure(900, 100)).toEqual([0, 0]);
  await pass(10 * MINUTE_MS);
  expect(await measure(900, 12 * SECOND_MS)).toEqual([0, 0]);
  expect(await measure(900, 100)).toEqual([900, 900]);
  // The link's own offset follows the change of 200 ms, while the native module keeps 900.
  expect(await measure(1100, 100)).toEqual([1100, 900]);
  phone.aheadMs = -MINUTE_MS;
  // No request is made in between: the link notices by the steady clock that the wall clock fell
  // back by a minute, and adds 60,000 ms to 1100.
  expect(link.serverOffset()).toBe(MINUTE_MS + 1100);
  expect(await measure(0, 400)).toEqual([MINUTE_MS, MINUTE_MS]);
  expect(await measure(-HOUR_MS, 800)).toEqual([MINUTE_MS - HOUR_MS, MINUTE_MS - HOUR_MS]);
});

test.each([
  ['as it was', 0, 900],
  ['set back by an hour', -HOUR_MS, HOUR_MS + 900],
  ['lost', -Date.now(), 900],
])('a launch without a network uses the last offset, with the clock %s', async (_, aheadMs, offset) => {
  const { line, link, launch, phone } = await setUp();
  line.aheadMs = 900;
  await pass(10 * MINUTE_MS);
  await link.readServerTimer();
  phone.aheadMs = aheadMs;
  // The new link isn't signed in, so it has only what the first one stored.
  expect(launch().serverOffset()).toBe(offset);
});

test('when a device that slept with the app open wakes, the app counts as just opened', async () => {
  const { link, phone } = await setUp();
  const since = Date.now();
  await pass(HOUR_MS);
  // A sign-in calls this, even if the app is in the foreground already.
  link.setTimerLinkActive(true);
  expect(link.frontSince()).toBe(since);
  // The wall clock gains eight hours on the steady one, far beyond the minute that `frontSince`
  // tolerates, so the opening instant is set anew. The hour before moved both clocks and changed
  // nothing.
  phone.aheadMs = 8 * HOUR_MS;
  expect(link.frontSince()).toBe(Date.now() + phone.aheadMs);
  await pass(HOUR_MS);
  expect(link.frontSince()).toBe(Date.now() + phone.aheadMs - HOUR_MS);
});

test('a state that took too long to arrive is requested once more', async () => {
  const { line, link, count } = await setUp();
  const sources: string[] = [];
  link.subscribeTimerLink(({ source }) => sources.push(source));
  line.tripMs = 12 * SECOND_MS;
  await Promise.all([link.readServerTimer(), pass(MINUTE_MS)]);
  // One request comes from the sign-in, one is the stale response, and one its repeat, which is
  // accepted although it is just as slow. Listeners hear of the repeat only.
  expect([count('GET timer'), sources]).toEqual([3, ['read']]);
  await Promise.all([link.sendTimerCommand({ type: 'pause' }, Date.now()), pass(MINUTE_MS)]);
  line.tripMs = 0;
  await link.readServerTimer();
  // The pushed state now looks 12 s old, so the link reads the timer instead of adopting it. That
  // is the fourth "read"; no "socket" appears.
  line.aheadMs = -12 * SECOND_MS;
  await line.push({ version: 2 });
  expect(sources).toEqual(['read', 'read', 'read', 'read']);
});

test('listeners are told of a refused start', async () => {
  const { line, link } = await setUp();
  const refused: unknown[] = [];
  link.subscribeTimerLink((update) => refused.push(update.refused?.type));
  // For a `start`, even a 400 leads to a read that names the refused command. Other commands do
  // this only after a 409.
  line.failures.set('command', new CloudError(400, 'invalid'));
  await link.sendTimerCommand({ type: 'start', subject: 'Maths', targetMs: null }, Date.now());
  expect(refused).toEqual(['start']);
});

test('commands are kept in memory while the disk is full, and stored once there is space', async () => {
  const { line, link, launch, phone } = await setUp();
  line.failures.set('command', new CloudError(0, 'offline'));
  phone.isFull = true;
  await link.sendTimerCommand({ type: 'pause' }, Date.now());
  expect([link.hasQueuedTimerCommands(), launch().hasQueuedTimerCommands()]).toEqual([true, false]);
  phone.isFull = false;
  // The order matters: asking the first link makes it write what it holds in memory, and only then
  // can the new link find it on the disk.
  expect([link.hasQueuedTimerCommands(), launch().hasQueuedTimerCommands()]).toEqual([true, true]);
});

test('listeners are told of a new status or subject, but not of the first one', async () => {
  const { line, launch } = await setUp();
  // A new link holds no state yet, so the state from its sign-in is the first one for this
  // listener.
  const link = launch();
  let told = 0;
  link.subscribeTimerStatus(() => told++);
  await line.signIn(link);
  const counts = [];
  for (const changes of [
    { version: 2 },
    { subject: 'Maths' },
    { status: 'paused' as const },
    { version: 3 },
  ]) {
    await line.push(changes);
    counts.push(told);
  }
  expect(counts).toEqual([0, 1, 2, 2]);
});

/**
 * The device name equals the `deviceId` in `setUp`, which makes this the link's own run. Its
 * `sessionStart`, 5, serves as the run's id.
 */
const RUNNING = { status: 'running', sessionStart: 5, runStartedAt: 5, device: 'test' } as const;
const ELSEWHERE = { ...RUNNING, device: 'other' };
/**
 * Without a `sessionStart`, the id of the cycle, 7, names what is being left.
 */
const BREAK = { pomo: { ...startCycle(CLASSIC, 7), phase: 'short', breakEnd: 9 } } as const;
const BEGIN = { type: 'start', subject: 'Maths', targetMs: null } as const;

// The columns are the server's state, the commands queued offline, and what the account receives.
// A queued command ends mere following, so pausing another device's run adds a `leave`. A run
// begun offline is named by the instant of its `start`, here 1000.
test.each<[string, Partial<ServerTimerState>, TimerCommand[], object[]]>([
  ['nothing', {}, [], []],
  ['its own run', RUNNING, [], [{ type: 'leave', runId: 5 }]],
  ['a break', BREAK, [], [{ type: 'leave', runId: 7 }]],
  ['another device’s run', ELSEWHERE, [], []],
  [
    'a pause of another device’s run without signal',
    ELSEWHERE,
    [{ type: 'pause' }],
    [{ type: 'pause' }, { type: 'leave', runId: 5 }],
  ],
  [
    'a run begun without signal',
    {},
    [BEGIN, { type: 'pause' }],
    [{ type: 'start' }, { type: 'pause' }, { type: 'leave', runId: 1000 }],
  ],
])('signing out with %s sends the account what it lacks', async (_, state, unsent, told) => {
  const { line, link, user } = await setUp();
  // Both calls fail during the new sign-in, so the link holds no state until it reads the one set
  // below.
  line.failures.set('timer', new CloudError(0, 'offline')).set('command', new CloudError(0, 'offline'));
  user.close();
  const { scope } = await line.signIn(link);
  line.failures.delete('timer');
  line.state = { ...line.state, ...state };
  for (const [index, command] of unsent.entries()) void link.sendTimerCommand(command, 1000 * (index + 1));
  await link.leave(scope);
  // Discards the attempts that failed during `leave`. Its farewell queue still holds the commands,
  // and `sayFarewell` sends them again.
  line.commands.length = 0;
  // A refused command doesn't hold up the next ones.
  line.failures.set('command', new CloudError(409, 'conflict'));
  await link.sayFarewell(scope);
  expect(line.commands).toMatchObject(told);
  expect(line.commands).toHaveLength(told.length);
});

test('a sign-out during a run that only the server knows is undone by its instant', async () => {
  const { line, link, user } = await setUp();
  user.close();
  for (const call of ['timer', 'command']) line.failures.set(call, new CloudError(0, 'offline'));
  const next = await line.signIn(link);
  // No state is held and no `start` is queued, so there is no id to name. `leave` uses its own
  // instant for the `return`, and since no time passes, that is this value.
  const at = Date.now();
  await link.leave(next.scope);
  next.close();
  line.failures.clear();
  line.commands.length = 0;
  await line.signIn(link);
  // Signing in as the same user clears the farewell queue, so the unsent `leave` never follows and
  // only the `return` arrives.
  expect(line.commands).toEqual([{ type: 'return', runId: at, at }]);
});

test.each([
  ['its own run go on', RUNNING, []],
  ['another device’s run go', ELSEWHERE, ['idle']],
])('a device whose sync is switched off lets %s', async (_, state, shown) => {
  const { line, link, user } = await setUp();
  await line.push({ version: 2, ...state });
  const heard: string[] = [];
  link.subscribeTimerLink(({ state: { status } }) => heard.push(status));
  user.close();
  expect(heard).toEqual(shown);
});

test('a sign-out also ends an attempt to connect', async () => {
  const { line, user } = await setUp();
  line.cut();
  line.tripMs = 800;
  // The reconnect starts after 1 s and takes 800 ms, so the scope closes in the middle of the
  // attempt. A timer left over would try to connect for a user who is gone.
  await pass(1200);
  user.close();
  await pass(MINUTE_MS);
  expect(vi.getTimerCount()).toBe(0);
});

test('the device key is requested once, stored only by the module, and deleted when signing out', async () => {
  const { line, link, phone, disk, user, count } = await setUp();
  line.cut();
  await pass(SECOND_MS);
  // The reconnect runs the catch-up again, which asks for the key a second time without causing
  // another request.
  expect([phone.key, count('POST device-key')]).toEqual(['secret', 1]);
  expect([...disk.values()].join()).not.toContain('secret');
  await link.leave(user.scope);
  expect([phone.key, count('DELETE device-key')]).toEqual(['', 1]);
});

test('a device that has lost its name requests a key under the new one', async () => {
  const { line, disk, count } = await setUp();
  // The module still holds its key, so having one isn't enough to prevent a request: this stored
  // entry has to be there too.
  disk.delete('timer_cloud_key_device_v1');
  line.cut();
  await pass(SECOND_MS);
  expect(count('POST device-key')).toBe(2);
});

test('without the native module, no device key is requested', async () => {
  const { count } = await setUp({ cloudTimerAvailable: false });
  expect(count('POST device-key')).toBe(0);
});

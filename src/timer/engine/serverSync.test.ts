/*
 * Checks how the phone's run and focus cycle keep in step with the server's, which other devices
 * change too. A simulated line plays the server: `push` delivers its state, `failures` makes
 * requests fail, and `commands` holds what the app sent. `setUp` launches the app with that line,
 * `following` also signs in and adopts a run, and `afterUpdate` launches it with the keys of an
 * older version. The two clocks differ throughout, so each expected time belongs to one side:
 * server time in commands and shared runs, local time in the app's state.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { CloudError } from '@/core/api';
import { HOUR_MS, MINUTE_MS, SECOND_MS } from '@/core/time';
import { renameSubject } from '@/store/subjects';
import { createLine, IDLE } from '../testing/testLine';
import { createPhone } from '../testing/testPhone';

/**
 * How far the server's clock is ahead of the phone's. As it isn't 0, an exact comparison fails
 * wherever one clock's time is used in place of the other's.
 */
const AHEAD_MS = 137;

afterEach(() => void vi.useRealTimers());

const serverNow = () => Date.now() + AHEAD_MS;
/**
 * A run in its first segment: it has had no pause, so its start is also the segment's start and no
 * earlier time is added.
 */
const runningFrom = (start: number) =>
  ({ status: 'running', sessionStart: start, runStartedAt: start, elapsedBefore: 0 }) as const;

async function setUp() {
  const phone = await createPhone();
  // Gives the line the same lead that `serverNow` uses; the two must agree, or the expected times
  // would be off.
  const line = Object.assign(createLine(), { aheadMs: AHEAD_MS });
  const app = await phone.launch(line.openSocket);
  const rows = () => phone.db.all('SELECT start_time, duration FROM sessions ORDER BY start_time');
  return { phone, line, app, rows };
}

/** A phone that has followed the server's run for this long. */
async function following(ms: number) {
  const world = await setUp();
  // Taken before signing in, so the run's id is its start in server time, and `ms` is how long it
  // lasts by the time the test goes on.
  const runId = serverNow();
  await world.line.signIn(world.app.link);
  await world.line.push(runningFrom(runId));
  await world.phone.pass(ms);
  return { ...world, runId };
}

test('a run is adopted without sending anything, and ends unsaved when it is stopped elsewhere', async () => {
  const { line, app, rows } = await following(MINUTE_MS);
  expect(app.state()).toMatchObject({ isRunning: true, elapsedMs: MINUTE_MS });
  await line.push(IDLE);
  const { isRunning, todayTotal } = app.state();
  // The minute stays in today's total although this phone stores no session and sends nothing: a
  // run that ends elsewhere is saved by the server.
  expect([isRunning, todayTotal, await rows(), line.commands]).toEqual([false, MINUTE_MS, [], []]);
});

test('one look is sent for a run that appears long after its start', async () => {
  const { phone, line, app } = await setUp();
  await line.signIn(app.link);
  await phone.pass(10 * MINUTE_MS);
  const runId = serverNow() - 20 * MINUTE_MS;
  await line.push({ ...runningFrom(runId), targetMs: 25 * MINUTE_MS });
  await phone.pass(2 * MINUTE_MS);
  await line.push(runningFrom(runId));
  app.link.setTimerLinkActive(false);
  await line.push(runningFrom(runId));
  // The run is 20 of its 25 minutes old when it appears, so 5 are left. Arrays must match in
  // length here, so a second look, after the later pushes or with the link inactive, would fail
  // the test.
  expect(line.commands).toMatchObject([{ type: 'look', runId, leftMs: 5 * MINUTE_MS }]);
});

test('another device’s run counts for the streak on each of its days as soon as it appears', async () => {
  const { phone, line, app } = await setUp();
  // Moves the clock from noon to 00:10. The run pushed next began at 23:50, and the streak takes
  // it as one day although midnight lies in between.
  await phone.sleep(12 * HOUR_MS + 10 * MINUTE_MS);
  await line.signIn(app.link);
  await line.push(runningFrom(serverNow() - 20 * MINUTE_MS));
  expect(app.state()).toMatchObject({ isRunning: true, streak: 1 });
  // An hour of study on each of the last two evenings, with a pause in between.
  await line.push({
    ...runningFrom(serverNow() - 30 * HOUR_MS),
    ...{ status: 'paused', runStartedAt: null, elapsedBefore: 2 * HOUR_MS },
    resumes: [[24 * HOUR_MS, HOUR_MS]],
  });
  // Thirty hours before 00:10 is 18:10. The run was studied from then for an hour, and again for
  // an hour from its resume 24 hours later, which makes two days. Without `resumes`, the second
  // hour couldn't be placed on its evening.
  expect(app.state()).toMatchObject({ isPaused: true, streak: 2 });
});

test('a look at what the server hasn’t confirmed is sent with the next tap', async () => {
  const { phone, line, app } = await following(MINUTE_MS);
  app.link.setTimerLinkActive(false);
  line.failures.set('timer', new CloudError(0, 'offline'));
  await phone.pass(2 * MINUTE_MS);
  app.link.setTimerLinkActive(true);
  // The look must carry this moment, when the app was opened, although it is sent only with the
  // pause a minute later.
  const openedAt = serverNow();
  await phone.pass(MINUTE_MS);
  expect(line.commands).toEqual([]);
  await app.state().pauseTimer();
  expect(line.commands).toMatchObject([{ type: 'look', at: openedAt }, { type: 'pause' }]);
});

test('a run that the server doesn’t know is sent once, with its pause', async () => {
  const { phone, line, app } = await setUp();
  const at = serverNow();
  await app.state().startTimer();
  await phone.pass(MINUTE_MS);
  await app.state().pauseTimer();
  // The server refuses the commands, which must not make the app send them again.
  line.failures.set('command', new CloudError(409, 'conflict'));
  await line.signIn(app.link);
  await line.push(IDLE);
  // Both commands carry the times at which the student acted, not the time of signing in.
  expect(line.commands).toMatchObject([
    { type: 'start', at },
    { type: 'pause', at: at + MINUTE_MS },
  ]);
  // Neither the refusal nor the server's idle state ends a run that the server never had.
  expect(app.state().isRunning).toBe(true);
});

test.each([
  ['idle', () => IDLE],
  ['another run', () => runningFrom(serverNow())],
])('while a command is queued, the server’s state (%s) changes nothing', async (_, state) => {
  const { line, app } = await following(2 * MINUTE_MS);
  // The pause can't be delivered and stays queued. Until it is, the server's state is older than
  // what was done here; following it would end or replace the run.
  line.failures.set('command', new CloudError(503, 'unknown'));
  await app.state().pauseTimer();
  await line.push(state());
  expect(app.state()).toMatchObject({ isRunning: true, isPaused: true, elapsedMs: 2 * MINUTE_MS });
});

test('a run is replaced by another device’s, and only the server saves it', async () => {
  const { line, app, rows } = await following(MINUTE_MS);
  await line.push({ ...runningFrom(serverNow() - 5 * MINUTE_MS), subject: 'Latin' });
  expect(app.state()).toMatchObject({ isRunning: true, elapsedMs: 5 * MINUTE_MS, currentSubject: 'Latin' });
  // The replaced run's minute isn't stored here. The one look is for the new run, which was
  // already 5 minutes old when it appeared.
  expect([await rows(), line.commands]).toMatchObject([[], [{ type: 'look' }]]);
});

// Small differences in the studied time are left alone, so the display doesn't jump. With 2.5 s
// more, the run has lasted 62.5 s and the state shows 62 whole seconds; with 1.5 s more, it stays
// at 60.
test.each([
  ['1.5 s more is ignored', (id: number) => ({ runStartedAt: id - 1500 }), { elapsedMs: MINUTE_MS }],
  ['2.5 s more is followed', (id: number) => ({ runStartedAt: id - 2500 }), { elapsedMs: 62_000 }],
  ['a subject is followed', () => ({ subject: 'Latin' }), { currentSubject: 'Latin' }],
  [
    'a pause is followed',
    () => ({ status: 'paused' as const, runStartedAt: null, elapsedBefore: 50_000 }),
    { isPaused: true, elapsedMs: 50_000 },
  ],
])('in the same run, %s', async (_, changes, shown) => {
  const { line, app, rows, runId } = await following(MINUTE_MS);
  await line.push(changes(runId));
  expect(app.state()).toMatchObject(shown);
  expect(await rows()).toEqual([]);
});

test.each(['here', 'on another device'])('a run keeps its subject when that is renamed %s', async (where) => {
  const { phone, line, app } = await following(MINUTE_MS);
  await app.state().addSubject('Maths');
  await line.push({ subject: 'Maths' });
  if (where === 'here') await app.state().renameSubject('Maths', 'Algebra');
  else
    await renameSubject('Maths', 'Algebra', undefined, phone.db).then(app.state().refreshAfterRemoteChange);
  expect(app.state().currentSubject).toBe('Algebra');
  // A new subject gets the old name.
  await app.state().addSubject('Maths');
  // The server still knows the run by its old name, which now belongs to a different subject. The
  // pause in the same state must be followed, but the name must not move the run to the new
  // subject.
  await line.push({ subject: 'Maths', status: 'paused', runStartedAt: null, elapsedBefore: MINUTE_MS });
  expect(app.state()).toMatchObject({ isPaused: true, currentSubject: 'Algebra' });
  await app.state().stopTimer();
  await phone.settle();
  expect(await phone.db.all('SELECT subject FROM sessions')).toEqual([{ subject: 'Algebra' }]);
});

/**
 * Launches the app with a run that an older version stored: 50 minutes of study, 10 of pause, and one more of
 * study.
 */
async function afterUpdate({ isLinked }: { isLinked: boolean }) {
  const phone = await createPhone();
  const runId = serverNow();
  await phone.sleep(61 * MINUTE_MS);
  // The key of the first start is missing, which makes `parse` hand the run to `completeOld`. An
  // unshared run's id is in local time, hence the subtraction, and only a shared run has the key
  // that names it as known to the server.
  const keys = {
    timer_start_time_v2: Date.now() - MINUTE_MS,
    timer_session_start_v2: isLinked ? runId : runId - AHEAD_MS,
    timer_base_elapsed_v2: 50 * MINUTE_MS,
    timer_paused_v2: false,
    timer_subject_v2: 'General',
    ...(isLinked && { timer_cloud_run_v1: runId }),
  };
  for (const [key, value] of Object.entries(keys)) phone.disk.set(key, String(value));
  const line = Object.assign(createLine(), { aheadMs: AHEAD_MS });
  return { phone, line, runId, app: await phone.launch(line.openSocket) };
}

test.each([
  ['goes on as one', { ...runningFrom(0), elapsedBefore: 50 * MINUTE_MS }, [3060]],
  ['is over when it ended elsewhere', IDLE, []],
])('a shared run that an older version left %s', async (_, state, seconds) => {
  const { phone, line, runId, app } = await afterUpdate({ isLinked: true });
  const isRunning = state.status === 'running';
  const times = { sessionStart: runId, runStartedAt: serverNow() - MINUTE_MS };
  // The table is built before the run's id is known, so its zero times are replaced here; `times`
  // must come last to win. The state is in place before signing in, as the app's first view of the
  // server.
  line.state = { ...IDLE, ...state, ...(isRunning && times) };
  await line.signIn(app.link);
  expect([app.state().isRunning, line.commands]).toMatchObject([
    isRunning,
    isRunning ? [{ type: 'look' }] : [],
  ]);
  await app.state().stopTimer();
  await phone.settle();
  const rows = await phone.db.all('SELECT start_time, duration FROM sessions');
  // The 50 minutes before the pause and the one after it make 3060 seconds, saved under the
  // server's start. A run that ended elsewhere leaves nothing for `stopTimer` to save.
  expect(rows).toEqual(seconds.map((duration) => ({ start_time: runId, duration })));
});

test('an unshared run that an older version left keeps its first start', async () => {
  const { phone, runId, app } = await afterUpdate({ isLinked: false });
  await app.state().stopTimer();
  await phone.settle();
  const rows = await phone.db.all('SELECT start_time, duration FROM sessions');
  // The segment began 60 minutes after the id, with 50 minutes studied before it. The 10 minutes
  // between them are less than a day, so `completeOld` takes them as a pause and the id as the
  // first start. The end minus the studied time would give a start 10 minutes too late.
  expect(rows).toEqual([{ start_time: runId - AHEAD_MS, duration: 3060 }]);
});

test('a run that a widget began without a connection is sent by the app', async () => {
  const { phone, line, app } = await setUp();
  await line.signIn(app.link);
  // The module's memory is JSON on the phone's disk, so it is changed there before the widget
  // starts the run.
  const memory = JSON.parse(phone.disk.get('native_module') ?? '');
  memory.state.cloudKey = 'secret';
  phone.disk.set('native_module', JSON.stringify(memory));
  const at = serverNow();
  phone.widget()?.start();
  await phone.settle();
  expect(line.commands).toMatchObject([{ type: 'start', at }]);
});

/** A cycle whose first break has just begun. */
function inBreak() {
  const config = { focusMs: 25 * MINUTE_MS, shortMs: 5 * MINUTE_MS, longMs: 15 * MINUTE_MS, every: 4 };
  const since = serverNow();
  // The id is the cycle's start, one focus block before the break. As `autoStart` is off, a test
  // that needs the next block to begin by itself has to switch it on.
  return {
    id: since - config.focusMs,
    config: { ...config, autoStart: false },
    phase: 'short' as const,
    done: 1,
    seq: 1,
    since,
    breakEnd: since + config.shortMs,
    pausedLeftMs: null,
  };
}

// The limit lies between these two values: a smaller shift is ignored, and from 3 seconds on the
// break takes over the server's end in full.
test.each([
  [2900, 0],
  [3000, 3000],
])('a break whose end is %i ms off moves by %i ms', async (offMs, movedMs) => {
  const { line, app } = await setUp();
  await line.signIn(app.link);
  const pomo = inBreak();
  await line.push({ pomo });
  await line.push({ pomo: { ...pomo, breakEnd: pomo.breakEnd + offMs } });
  // The break's end is kept in local time, so the server's lead must be gone from it.
  expect(app.state().pomo?.breakEnd).toBe(Date.now() + pomo.config.shortMs + movedMs);
  await line.push({ pomo: null });
  expect(app.state().pomo).toBeNull();
});

test('a block that has just begun here continues, although the server is a moment behind', async () => {
  const { phone, line, app } = await setUp();
  await line.signIn(app.link);
  const pomo = inBreak();
  await line.push({ pomo: { ...pomo, config: { ...pomo.config, autoStart: true } } });
  await phone.pass(pomo.config.shortMs + SECOND_MS);
  expect(app.state().isRunning).toBe(true);
  // Sends the server's state again, unchanged: it still shows the break that ended here a second
  // ago. The block must go on counting, to 2 seconds after the next one.
  await line.push({});
  await phone.pass(SECOND_MS);
  expect(app.state()).toMatchObject({ isRunning: true, elapsedMs: 2 * SECOND_MS });
});

test('a cycle is replaced by another without sending anything, even in the same break', async () => {
  const { phone, line, app } = await setUp();
  await line.signIn(app.link);
  const pomo = inBreak();
  await line.push({ pomo });
  // Only the id differs, as the break's times are the same; the app must tell the cycles apart by
  // it.
  const other = { ...pomo, id: pomo.id - 2 * MINUTE_MS };
  await line.push({ pomo: other });
  // Leaves time for a command that the app might send late, before checking that there is none.
  await phone.pass(SECOND_MS);
  expect(app.state().pomo?.id).toBe(other.id - AHEAD_MS);
  expect(line.commands).toEqual([]);
});

test('a shared cycle continues even if its break can’t be read from the module', async () => {
  const { phone, line, app } = await setUp();
  await line.signIn(app.link);
  const pomo = inBreak();
  await line.push({ pomo: { ...pomo, config: { ...pomo.config, autoStart: true } } });
  await app.show('background');
  phone.trouble.calls.set('pomodoro', 2);
  await app.show('active');
  await phone.pass(SECOND_MS);
  // The count has to reach 0, which shows that the app did run into both failures. Only then does
  // the empty list mean that it told the server nothing, such as an end of the cycle.
  expect([phone.trouble.calls.get('pomodoro'), line.commands]).toEqual([0, []]);
});

/*
 * Checks that studied time is neither lost, doubled nor stretched when storage, the native module
 * or the clock fails. The tests drive a simulated phone: they start a run, let time go by, switch
 * on faults in `phone.trouble`, and often kill and relaunch the app. What counts at the end is
 * mostly the stored time, which `studied` gives in seconds, while the timer's state holds
 * milliseconds. Faults stay on until a test clears them, so the order of fault, action and waiting
 * decides what each test proves.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { HOUR_MS, MINUTE_MS, SECOND_MS } from '@/core/time';
import { createPhone, type ModuleKind } from '../testing/testPhone';

// Runs after a failed test as well, so faked timers can't leak into the next one.
afterEach(() => void vi.useRealTimers());

const minutes = (count: number) => count * MINUTE_MS;

/** A phone on which a stopwatch has just been started. */
async function studying(kind?: ModuleKind) {
  const phone = await createPhone({ kind });
  const app = await phone.launch();
  // Resolves only after `keys.written()`, so a test may kill the app straight afterwards.
  await app.state().startTimer();
  /** Kills the app, and starts it on a device that works again. */
  async function restartAfter(ms: number) {
    phone.kill();
    await phone.sleep(ms);
    // Clears these three faults only. Reading faults and the counts in `calls` outlast the
    // restart, which later tests rely on.
    Object.assign(phone.trouble, { writing: false, journalWriting: false, moduleWriting: false });
    return phone.launch();
  }
  return { phone, app, restartAfter };
}

test.each(['module', 'stand-in', 'none'] as const)(
  'a run stopped on a full device survives when the app is closed (%s)',
  async (kind) => {
    const { phone, app, restartAfter } = await studying(kind);
    await phone.sleep(minutes(20));
    await app.state().pauseTimer();
    await app.state().resumeTimer();
    await phone.sleep(minutes(30));
    Object.assign(phone.trouble, { writing: true, journalWriting: true, moduleWriting: true });
    await app.state().pauseTimer();
    await app.state().resumeTimer();
    await app.state().stopTimer();
    await phone.settle();
    expect(app.state().hasUnsavedRun).toBe(true);
    const next = await restartAfter(3 * HOUR_MS);
    // 20 + 30 minutes. The pauses take no time, and the three hours while the app was closed must
    // not count.
    expect(next.state()).toMatchObject({ isRunning: false, hasUnsavedRun: false, todayTotal: minutes(50) });
    expect(await phone.studied()).toBe(3000);
  },
);

test('a run that waits to be saved is renamed with its subject, even if the old name is used again', async () => {
  const { phone, app, restartAfter } = await studying();
  await app.state().addSubject('Maths');
  app.state().setCurrentSubject('Maths');
  await phone.sleep(minutes(50));
  phone.trouble.writing = true;
  await app.state().stopTimer();
  await phone.settle();
  phone.trouble.writing = false;
  await app.state().renameSubject('Maths', 'Algebra');
  // The second Maths is newer than the waiting run, so the name alone no longer tells which
  // subject was studied; `nameOf` compares `begunAt` with the subject's birth for this.
  await app.state().addSubject('Maths');
  await restartAfter(minutes(1));
  await phone.settle();
  expect(await phone.db.all('SELECT subject FROM sessions')).toEqual([{ subject: 'Algebra' }]);
});

// The first retry waits 2 s, so 3 s are enough. After an hour of refusals the wait has doubled up
// to its limit of 30 s.
test.each([
  ['as soon as', 0, 3 * SECOND_MS],
  ['soon after', HOUR_MS, 30 * SECOND_MS],
])('a run stopped on a full device is saved %s there is space', async (_, fullMs, withinMs) => {
  const { phone, app } = await studying();
  await phone.sleep(minutes(50));
  Object.assign(phone.trouble, { writing: true, journalWriting: true });
  await app.state().stopTimer();
  await phone.settle();
  await phone.pass(fullMs);
  // Retrying every 2 s would make 1800 attempts in the hour; with waits of 30 s there are about
  // 120.
  expect(phone.trouble.refusals).toBeLessThan(1000);
  phone.trouble.writing = false;
  await phone.pass(withinMs);
  expect([app.state().hasUnsavedRun, await phone.studied()]).toEqual([false, 3000]);
});

test.each([
  ['start', 0, 4800],
  ['pause', 1, 1200],
  ['resume', 2, 4800],
])('if the widget state can’t be written at a %s, the run’s keys count', async (_, step, seconds) => {
  const phone = await createPhone();
  const app = await phone.launch();
  const { startTimer, pauseTimer, resumeTimer } = app.state();
  for (const [index, act] of [startTimer, pauseTimer, resumeTimer].slice(0, step + 1).entries()) {
    // Fails for the last act only, so the widget state stays one step behind. After a failed pause
    // it still shows a going run, which would give 4800 seconds instead of 1200.
    phone.trouble.moduleWriting = index === step;
    await act();
    if (index === 0) await phone.sleep(minutes(20));
  }
  phone.kill();
  phone.trouble.moduleWriting = false;
  await phone.sleep(HOUR_MS);
  await (await phone.launch()).state().stopTimer();
  await phone.settle();
  expect(await phone.studied()).toBe(seconds);
});

test('a widget state that could not be written is written again', async () => {
  const { phone, app } = await studying();
  await phone.sleep(minutes(20));
  phone.trouble.calls.set('setState', 1);
  await app.state().pauseTimer();
  await phone.pass(minutes(10));
  phone.widget()?.stop();
  await phone.settle();
  // Had the pause never reached the widget state, the stop would count 30 minutes, 1800 seconds.
  expect(await phone.studied()).toBe(1200);
});

test.each([
  ['peekPendingStops', 1],
  ['peekPendingStops', 6],
  ['getState', 6],
])('a stop on a widget counts even if %s fails %i times', async (call, times) => {
  const { phone, restartAfter } = await studying();
  phone.kill();
  await phone.sleep(minutes(30));
  phone.widget()?.stop();
  phone.trouble.calls.set(call, times);
  const next = await restartAfter(9 * HOUR_MS);
  await phone.pass(20 * SECOND_MS);
  expect([next.state().isRunning, await phone.studied()]).toEqual([false, 1800]);
});

test('a run that the native side ended without queuing a stop counts for as long as the app saw it', async () => {
  const { phone, restartAfter } = await studying();
  await phone.pass(minutes(30));
  phone.kill();
  phone.widget()?.stop();
  const memory = JSON.parse(phone.disk.get('native_module') ?? '');
  // Removes the queued stop, so nothing tells when the run ended. What remains is `seenMs`, 30
  // minutes here, and the nine hours are left out.
  phone.disk.set('native_module', JSON.stringify({ ...memory, stops: [] }));
  await restartAfter(9 * HOUR_MS);
  expect(await phone.studied()).toBe(1800);
});

test.each(['journalReading', 'keys'] as const)(
  'stored data that can’t be read isn’t overwritten: %s',
  async (what) => {
    const { phone, app, restartAfter } = await studying('none');
    await phone.sleep(minutes(50));
    phone.trouble.writing = true;
    await app.state().stopTimer();
    await app.state().startTimer();
    phone.trouble[what] = true;
    const next = await restartAfter(minutes(10));
    void next.state().startTimer();
    await phone.pass(10 * SECOND_MS);
    expect(next.state().loadFailed).toBe(true);
    phone.trouble[what] = false;
    await next.state().retryLoad();
    await next.state().stopTimer();
    await phone.settle();
    // 3000 seconds from the first run, plus 600 while closed and 10 during the failed start-up for
    // the second. Overwriting either stored run would lower the sum.
    expect(await phone.studied()).toBe(3610);
  },
);

test('a run that is in both the journal and the database counts once today', async () => {
  const { phone, app } = await studying();
  await phone.sleep(minutes(50));
  void app.state().stopTimer();
  // Must follow the stop without an `await`: the journal has the run by then, but can't drop it
  // once the database has it, too.
  phone.trouble.journalWriting = true;
  await phone.settle();
  phone.trouble.writing = true;
  expect((await phone.launch()).state().todayTotal).toBe(minutes(50));
});

test.each([
  ['closed', 'module'],
  ['closed', 'stand-in'],
  ['closed', 'none'],
  ['open', 'module'],
  ['open', 'none'],
] as const)('a clock that had lost the time makes no run longer (app: %s, module: %s)', async (app, kind) => {
  const phone = await createPhone({ kind });
  // Sets the phone's clock to one hour after the start of 1970.
  phone.clock.aheadMs = HOUR_MS - Date.now();
  let open = await phone.launch();
  await open.state().startTimer();
  await phone.pass(minutes(30));
  if (app === 'closed') {
    phone.kill();
    await phone.sleep(HOUR_MS);
  }
  phone.clock.aheadMs = 0;
  if (app === 'closed') open = await phone.launch();
  await phone.pass(SECOND_MS);
  await open.state().stopTimer();
  await phone.settle();
  // The default makes an empty result fail the comparison below instead of throwing here.
  const [[day, seconds] = []] = await phone.studiedByDay();
  expect([day, Math.round(Number(seconds) / 60)]).toEqual(['2026-03-03', 30]);
});

test('after a lost clock is set, a run doesn’t go through all the days since 1970', async () => {
  const phone = await createPhone();
  phone.clock.aheadMs = HOUR_MS - Date.now();
  const app = await phone.launch();
  await app.state().startTimer();
  await phone.pass(minutes(30));
  await app.state().pauseTimer();
  // The clock jumps during the pause, so over 20,000 days lie between the run's two parts.
  phone.clock.aheadMs = 0;
  await app.state().resumeTimer();
  await phone.pass(minutes(1));
  expect(app.state().openDays).toEqual([]);
});

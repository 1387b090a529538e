/*
 * Checks that a stopped run isn't brought back when the phone's key storage has fallen back to a
 * moment before the stop, and that the next run is counted normally.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { HOUR_MS, MINUTE_MS } from '@/core/time';
import { createPhone } from '../testing/testPhone';

afterEach(() => void vi.useRealTimers());

// A browser that is killed may lose the last minute of everything but the database.
test.each([
  ['stopwatch', 'stand-in'],
  ['countdown', 'stand-in'],
  ['pomodoro', 'stand-in'],
  ['stopwatch', 'none'],
  ['countdown', 'none'],
  ['stopwatch', 'module'],
] as const)('a stopped %s stays stopped even if only the database still has it (%s)', async (what, kind) => {
  for (const closedMs of [0, 9 * HOUR_MS]) {
    const phone = await createPhone({ kind });
    const app = await phone.launch();
    if (what === 'countdown') await app.state().setTargetMs(25 * MINUTE_MS);
    if (what === 'pomodoro') await app.state().startPomodoro();
    else await app.state().startTimer();
    await phone.pass(10 * MINUTE_MS);
    // Copied while the run is still going. Writing it back later undoes what the stop wrote to the
    // disk, but not the session in the database.
    const old = new Map(phone.disk);
    await app.state().stopTimer();
    await phone.settle();
    phone.kill();
    phone.disk.clear();
    for (const [key, value] of old) phone.disk.set(key, value);
    await phone.sleep(closedMs);
    const next = await phone.launch();
    await phone.settle();
    // Ten minutes are 600 seconds: not counted twice, and not continued over the nine closed
    // hours.
    expect([next.state().isRunning, next.state().pomo, await phone.studied()]).toEqual([false, null, 600]);
    await next.state().startTimer();
    await phone.pass(5 * MINUTE_MS);
    await next.state().stopTimer();
    await phone.settle();
    // The new run adds its own 300 seconds, so it isn't mistaken for the finished one.
    expect(await phone.studied()).toBe(900);
  }
});

import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';

/** Loads the module anew, as a restarted app does. `events` records what happens. */
async function newScript() {
  vi.resetModules();
  const { createStoreQueue, restart, restartUnderWay } = await import('./restart');
  const events: string[] = [];
  const turn = createStoreQueue();
  const other = createStoreQueue();
  const task = (name: string, ms: number) => async () => {
    await new Promise((resolve) => setTimeout(resolve, ms));
    events.push(name);
  };
  const pass = (ms: number) => vi.advanceTimersByTimeAsync(ms);
  return { restart, restartUnderWay, events, turn, other, task, pass };
}

beforeEach(() => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
});

test('the app restarts once, after all tasks that had begun, and holds back new ones', async () => {
  const { restart, events, turn, other, task, pass } = await newScript();
  const ask = async () => events.push('restart') > 0;
  void turn(task('first', 10));
  void turn(() => other(task('within', 10)));
  restart(ask);
  restart(ask);
  // The caller begins another write a moment after `restart`, and that write must still come first.
  await undefined;
  void other(task('at once', 50));
  await pass(100);
  void turn(task('late', 0));
  await pass(1000);
  expect(events).toEqual(['first', 'at once', 'within', 'restart']);
});

test.each([
  ['is refused', async () => false, 0],
  ['is asked for and stays away', async () => true, 3000],
])('waiting tasks run in order when a restart %s', async (_, ask, ms) => {
  const { restart, restartUnderWay, events, turn, task, pass } = await newScript();
  restart(ask);
  const over = restartUnderWay().then(() => events.push('over'));
  await pass(0);
  void turn(task('one', 5));
  void turn(task('two', 0));
  if (ms > 0) {
    await pass(ms - 1);
    expect(events).toEqual([]);
  }
  await pass(10);
  await over;
  expect(events).toEqual(['over', 'one', 'two']);
});

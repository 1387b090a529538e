import { AsyncLocalStorage } from 'node:async_hooks';
import { vi } from 'vitest';
import { SECOND_MS } from '@/core/time';

interface Timer extends Pick<NodeJS.Timeout, 'unref'> {
  readonly task: () => void;
  readonly every?: number;
  due: number;
}

type Task = (...args: unknown[]) => void;

/**
 * One clock for several processes in a test, such as phones and their server. Each process has its own
 * timers, which stand still while it sleeps, and end with it.
 */
export function createTestTime() {
  const current = new AsyncLocalStorage<Process>();
  const processes = new Set<Process>();
  /** The process of everything that runs in no other one, such as the server. */
  const rest = createProcess();
  let requests = 0;

  const now = () => performance.now();

  function createProcess() {
    const timers = new Set<Timer>();
    const process = {
      timers,
      isAwake: true,
      isCurrent: () => current.getStore() === process,
      run: <Result>(work: () => Result): Result => current.run(process, work),

      /** Returns the same object, but its functions run in this process. */
      inside: <Target extends object>(target: Target): Target =>
        new Proxy(target, {
          get(_, name) {
            const value: unknown = Reflect.get(target, name);
            return typeof value === 'function'
              ? (...args: unknown[]) => process.run(() => value(...args))
              : value;
          },
        }),

      end(): void {
        timers.clear();
        processes.delete(process);
      },
    };
    processes.add(process);
    return process;
  }
  type Process = ReturnType<typeof createProcess>;

  function setTimer(task: Task, ms: number, args: unknown[], every?: number): Timer {
    const owner = current.getStore() ?? rest;
    const timer: Timer = {
      task: () => task(...args),
      due: now() + ms,
      every,
      // Drops the timer: only upkeep uses `unref`, and no test waits for that.
      unref() {
        owner.timers.delete(timer);
        return timer as never;
      },
    };
    if (processes.has(owner)) owner.timers.add(timer);
    return timer;
  }

  function clearTimer(timer: Timer): void {
    for (const { timers } of processes) timers.delete(timer);
  }

  /** Runs the timer that is due first, if it is due by `end`. Returns whether there was one. */
  function runNext(end: number): boolean {
    let first: { timer: Timer; owner: Process } | undefined;
    for (const owner of processes) {
      if (!owner.isAwake) continue;
      for (const timer of owner.timers)
        if (timer.due < (first?.timer.due ?? end + 1)) first = { timer, owner };
    }
    if (!first) return false;
    const { timer, owner } = first;
    vi.advanceTimersByTime(Math.max(0, timer.due - now()));
    if (timer.every === undefined) owner.timers.delete(timer);
    else timer.due = now() + timer.every;
    owner.run(timer.task);
    return true;
  }

  /** Lets everything happen that doesn't wait for a timer. */
  async function settle(): Promise<void> {
    for (let turn = 0; turn < 2 || requests > 0; turn++) await new Promise(setImmediate);
  }

  const wait = (ms: unknown) => Math.max(0, Math.ceil(Number(ms)) || 0);
  vi.stubGlobal('setTimeout', (task: Task, ms?: number, ...args: unknown[]) =>
    setTimer(task, wait(ms), args),
  );
  vi.stubGlobal('setInterval', (task: Task, ms?: number, ...args: unknown[]) =>
    setTimer(task, wait(ms), args, Math.max(1, wait(ms))),
  );
  vi.stubGlobal('clearTimeout', clearTimer);
  vi.stubGlobal('clearInterval', clearTimer);

  async function pass(ms: number): Promise<void> {
    const end = now() + ms;
    await settle();
    while (runNext(end)) await settle();
    vi.advanceTimersByTime(end - now());
  }

  return {
    createProcess,
    /** The process whose code is running; undefined for the test itself. */
    currentProcess: () => current.getStore(),

    /** Returns a listener that ignores what happens in processes other than the present one. */
    ofThisProcess<Args extends unknown[]>(listener: (...args: Args) => void) {
      const owner = current.getStore();
      return (...args: Args) => void (current.getStore() === owner && listener(...args));
    },

    /** Does the work in the server's process, and in no phone's. Time stands still until it is done. */
    async ask<Answer>(work: () => Answer | Promise<Answer>): Promise<Answer> {
      requests += 1;
      try {
        return await current.run(rest, work);
      } finally {
        requests -= 1;
      }
    },
    settle,

    pass,

    /** Lets time pass, second by second, until the work is done. */
    async passUntil(work: Promise<unknown>): Promise<void> {
      let isDone = false;
      const end = work.finally(() => {
        isDone = true;
      });
      while (!isDone) await pass(SECOND_MS);
      await end;
    },
  };
}

export type TestTime = ReturnType<typeof createTestTime>;
export type Process = ReturnType<TestTime['createProcess']>;

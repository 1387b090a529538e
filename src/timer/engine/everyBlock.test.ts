/*
 * Plays random pomodoro cycles on a simulated phone and in a small model of the student, and
 * compares the two after every step. The model knows only the phase, the time left and the seconds
 * studied, so it can't share a mistake with the engine. Each event acts on both sides; then the
 * model is moved on by the time that passed on the phone's clock. A seed fixes all random choices,
 * so a failure can be replayed from its message.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { HOUR_MS, MINUTE_MS, SECOND_MS } from '@/core/time';
import { createChance } from '../testing/testChance';
import { createPhone, type ModuleKind } from '../testing/testPhone';

afterEach(() => void vi.useRealTimers());

/**
 * `ready` is the wait for the student to start the next block. Outside a cycle the phase is
 * undefined.
 */
type Phase = 'focus' | 'short' | 'long' | 'ready';

interface Plan {
  readonly lengths: Readonly<Record<Phase, number>>;
  readonly every: number;
  readonly autoStart: boolean;
}

/** Simulates a student's pomodoro cycles without the app's code, to compare the app with them. */
function createStudent({ lengths, every, autoStart }: Plan) {
  const student = { phase: undefined as Phase | undefined, left: 0, done: 0, isPaused: false, seconds: 0 };

  function enter(phase: Phase | undefined): void {
    student.phase = phase;
    student.left = phase ? lengths[phase] : 0;
  }

  // Leaving a focus block also counts it, so call this exactly once for each phase that ends. With
  // `every` at 2, the first block leads to a short break and the second to a long one.
  function next(): Phase | undefined {
    if (student.phase === 'short') return autoStart ? 'focus' : 'ready';
    if (student.phase === 'long') return 'ready';
    // A wait that nobody answers ends the cycle.
    if (student.phase === 'ready') return undefined;
    student.seconds += lengths.focus / SECOND_MS;
    student.done += 1;
    return student.done < every ? 'short' : 'long';
  }

  // Adds the methods to the same object that `enter` and `next` change, so callers read the
  // current state from it.
  return Object.assign(student, {
    begin(): void {
      // Starting from a break or a wait keeps the count, unless the cycle was complete.
      if (!student.phase || student.done === every) student.done = 0;
      enter('focus');
    },
    stop(): void {
      const studied = student.phase === 'focus' ? lengths.focus - student.left : 0;
      // A block stopped before 5 s counts nothing. After that, whole seconds count: 61,700 ms add
      // 61.
      if (studied >= 5 * SECOND_MS) student.seconds += Math.floor(studied / SECOND_MS);
      student.isPaused = false;
      enter(undefined);
    },
    pass(ms: number): void {
      // One long sleep may cross several phases. With a block of 25 minutes, a break of 5 and
      // automatic starts, 35 minutes are used up in steps of 25, 5 and 5.
      for (let rest = ms; rest > 0 && student.phase && !student.isPaused; ) {
        const step = Math.min(rest, student.left);
        rest -= step;
        student.left -= step;
        if (student.left === 0) enter(next());
      }
    },
  });
}

async function play(seed: number, kind: ModuleKind): Promise<void> {
  const { between, happens, pick } = createChance(seed);
  const minutes = { focus: between(5, 30), short: between(1, 10), long: between(5, 20) };
  const [every, autoStart] = [between(2, 4), happens(0.7)];
  const student = createStudent({
    lengths: {
      focus: minutes.focus * MINUTE_MS,
      short: minutes.short * MINUTE_MS,
      long: minutes.long * MINUTE_MS,
      ready: 2 * HOUR_MS,
    },
    every,
    autoStart,
  });
  const phone = await createPhone({ kind });
  let app = await phone.launch();
  await app.state().saveSettings({
    timer_mode: 'pomodoro',
    pomodoro_focus_min: minutes.focus,
    pomodoro_short_min: minutes.short,
    pomodoro_long_min: minutes.long,
    pomodoro_every: every,
    pomodoro_auto_start: autoStart,
  });
  const log: string[] = [];

  async function restart() {
    phone.kill();
    if (happens(0.6)) await phone.sleep(between(1, 2 * HOUR_MS));
    app = await phone.launch();
  }

  async function sleep(most: number) {
    await phone.sleep(between(1, most));
    await app.show('active');
  }

  async function start() {
    await app.state().startTimer();
    student.begin();
  }

  async function pauseOrResume() {
    const { pauseTimer, resumeTimer } = app.state();
    const widget = happens(0.4) && phone.widget();
    if (student.isPaused) await (widget ? widget.resume() : resumeTimer());
    else await (widget ? widget.pause() : pauseTimer());
    student.isPaused = !student.isPaused;
  }

  async function stop() {
    const widget = student.left < minutes.focus * MINUTE_MS - 5 * SECOND_MS && happens(0.4) && phone.widget();
    await (widget ? widget.stop() : app.state().stopTimer());
    student.stop();
  }

  /** Kills the app while it still writes the run that was stopped. */
  async function crash() {
    void app.state().stopTimer();
    student.stop();
    // Lets a random number of promise callbacks run before the kill, so that it hits the stop at
    // different points of its writing. The model has stopped already: the block must be stored
    // however early the kill comes.
    for (let turns = between(0, 40); turns > 0; turns--) await Promise.resolve();
    await restart();
  }

  type Event = [weight: number, name: string, play: () => unknown];
  const always: Event[] = [
    [3, 'wait', () => phone.pass(between(1, 3 * SECOND_MS))],
    [6, 'sleep', () => sleep(40 * MINUTE_MS)],
    [1, 'sleep long', () => sleep(5 * HOUR_MS)],
    [3, 'restart', restart],
  ];
  const focusing: Event[] = [
    ...always,
    [3, 'pause or resume', pauseOrResume],
    [1, 'stop', stop],
    [1, 'crash', crash],
  ];
  const resting: Event[] = [
    ...always,
    [3, 'start', start],
    [
      1,
      'end',
      () => {
        app.state().endPomodoro();
        student.stop();
      },
    ],
  ];

  for (let step = 0; step < 80; step++) {
    const [, name, happen] = pick(
      student.phase ? (student.phase === 'focus' ? focusing : resting) : [[1, 'start', start] as Event],
    );
    let before = Date.now();
    // Time is applied to the model after the event. An event that changes the student must
    // therefore do so before it lets time pass, as `crash` does before its restart.
    const catchUp = () => {
      student.pass(Date.now() - before);
      before = Date.now();
    };
    await happen();
    catchUp();
    // No user taps faster than this.
    await phone.pass(between(20, 300));
    catchUp();
    const { pomo, isRunning, isPaused, remainingMs } = app.state();
    log.push(`${new Date().toISOString()} ${name}: ${student.phase}, ${student.left} ms left`);
    expect(
      { phase: pomo?.phase, isRunning, isPaused, studied: await phone.studied() },
      `seed ${seed}\n${log.slice(-20).join('\n')}`,
    ).toEqual({
      phase: student.phase,
      isRunning: student.phase === 'focus',
      isPaused: student.isPaused,
      studied: student.seconds,
    });
    // The studied seconds must match exactly, but the time shown may be up to 1.5 s off.
    if (isRunning) expect(Math.abs(remainingMs - student.left)).toBeLessThan(1500);
  }
}

test.each(['module', 'stand-in'] as const)(
  'every focus block of a pomodoro cycle is stored once (%s)',
  async (kind) => {
    // With 80 steps for each seed, this makes 2,400 steps for each kind of phone.
    for (let seed = 1; seed <= 30; seed++) await play(seed, kind);
  },
  180_000,
);

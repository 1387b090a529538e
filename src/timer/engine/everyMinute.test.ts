/*
 * Lets a simulated student start, pause and stop runs at random while the app is killed, writes
 * fail and the clock is changed, and then checks that the stored time is the time studied. `study`
 * is the model of the present run and is measured by the phone's clock alone. `ended` closes it
 * when the app reports the end or a launch finds no run, and adds its time to the expected sums.
 * The outer loop compares these sums with the database after each run.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { HOUR_MS, MINUTE_MS, SECOND_MS } from '@/core/time';
import { dayKeyFor, getTodayKey } from '@/utils/dayKeys';
import { splitAtDayBoundaries } from '@/utils/dayPieces';
import { createChance } from '../testing/testChance';
import { createPhone, type ModuleKind } from '../testing/testPhone';

/**
 * A stopwatch has no length of its own, so the model ends it at this limit.
 */
const CAP = 16 * HOUR_MS;

afterEach(() => void vi.useRealTimers());

/** What the student really studied in a run, by a clock that is always right. */
interface Study {
  readonly length: number;
  readonly day: string;
  studied: number;
  /** When the present stretch began. Missing during a pause. */
  since?: number;
  /** When each earlier stretch began, and how long it lasted. */
  readonly stretches: [number, number][];
}

/** Lets a student study at random, and compares the stored sessions with the time really studied. */
async function play(seed: number, runs: number, kind: ModuleKind): Promise<void> {
  const { between, happens, pick } = createChance(seed);
  const phone = await createPhone({ kind });
  const log: string[] = [];
  const fail = (problem: string) =>
    expect.fail(`${problem} (seed ${seed}, ${kind})\n${log.slice(-30).join('\n')}`);
  const hasModule = kind !== 'none';

  let study: Study | undefined;
  // Tells `ended` that the user asked for the end. Otherwise a run may end only at its full length
  // or after its study day.
  let isStopping = false;
  let expected = 0;
  const expectedByDay = new Map<string, number>();

  function studied(): number {
    if (!study) return 0;
    // The present stretch counts up to now, but never beyond the length: a 25-minute countdown
    // that is slept through for 40 minutes gives 25.
    return Math.min(study.length, study.studied + (study.since === undefined ? 0 : Date.now() - study.since));
  }

  function ended(): void {
    if (!study) return;
    const isDue = studied() === study.length || study.day !== getTodayKey();
    if (!isStopping && !isDue) fail('A run ended for no reason');
    log.push(`    ${studied()} ms studied`);
    if (study.since !== undefined) study.stretches.push([study.since, studied() - study.studied]);
    // Holds the days of the latest run only, while `expected` grows over all runs. After a run of
    // less than 5 s it stays empty.
    expectedByDay.clear();
    if (studied() >= 5 * SECOND_MS) {
      // Rounded once for the whole run: two stretches of 10.6 s add 21 s, not 20.
      expected += Math.floor(studied() / SECOND_MS);
      for (const [from, ms] of study.stretches) {
        for (const { date, durationSec } of splitAtDayBoundaries(from, from + ms, ms / SECOND_MS)) {
          expectedByDay.set(date, (expectedByDay.get(date) ?? 0) + durationSec);
        }
      }
    }
    // Ends the inner loop below, and makes a second report of the same end do nothing.
    study = undefined;
  }

  async function launch() {
    const opened = await phone.launch();
    opened.subscribe((now, before) => {
      if (before.isRunning && !now.isRunning) ended();
    });
    // The run may have ended while the app was closed, when no subscriber could see it.
    if (!opened.state().isRunning) ended();
    return opened;
  }
  let app = await launch();
  await app.state().saveSettings({ keep_screen_awake: true });

  const begin = (length: number) => {
    study = {
      length: length || CAP,
      day: dayKeyFor(Date.now()),
      studied: 0,
      since: Date.now(),
      stretches: [],
    };
  };

  async function start() {
    const length = happens(0.5) ? 0 : between(1, 90) * MINUTE_MS;
    await app.state().setTargetMs(length);
    begin(length);
    await app.state().startTimer();
  }

  async function pauseOrResume(pause: () => unknown, resume: () => unknown) {
    if (!study) return;
    if (study.since === undefined) {
      study.since = Date.now();
      await resume();
    } else {
      // The order of these three lines matters. After 10 earlier minutes and 5 present ones,
      // `studied()` is 15 and the stretch is 15 - 10 = 5. With `studied` updated first it would be
      // 0, and with `since` cleared first the 5 minutes would be lost.
      study.stretches.push([study.since, studied() - study.studied]);
      study.studied = studied();
      study.since = undefined;
      await pause();
    }
  }

  async function stop(how: () => unknown) {
    isStopping = true;
    await how();
    // A stop on the widget may reach the app only after the tap returns, so the flag stays up
    // until everything has settled.
    await phone.settle();
    isStopping = false;
  }

  async function restart() {
    phone.kill();
    if (happens(0.5)) await phone.sleep(between(1, 3 * HOUR_MS));
    const widget = phone.widget();
    if (widget && happens(0.3)) await pauseOrResume(widget.pause, widget.resume);
    if (happens(0.5)) await phone.sleep(between(1, HOUR_MS));
    app = await launch();
  }

  /** Kills the app while it still writes what the user did last. */
  async function crash() {
    if (!hasModule || happens(0.5)) {
      isStopping = true;
      void app.state().stopTimer();
      // The flag falls without waiting, so `stopTimer` has to report the end of the run before it
      // first waits for anything.
      isStopping = false;
    } else {
      void pauseOrResume(app.state().pauseTimer, app.state().resumeTimer);
    }
    for (let turns = between(0, 40); turns > 0; turns--) await Promise.resolve();
    await restart();
  }

  /** Sets the clock wrong and then right again, by too little to end a run or a study day. */
  async function setClock() {
    const by = between(-20 * MINUTE_MS, 20 * MINUTE_MS);
    const isNearEnd = !study || study.length - studied() < Math.abs(by) + MINUTE_MS;
    // The clock runs on while it is wrong, so a minute later must also lie on the same study day.
    if (isNearEnd || [by, by + MINUTE_MS].some((ms) => dayKeyFor(Date.now() + ms) !== getTodayKey())) return;
    vi.setSystemTime(Date.now() + by);
    await phone.pass(1100);
    // The two shifts cancel out. The model's `since` is right again afterwards, and only the 2.2 s
    // that really passed are counted.
    vi.setSystemTime(Date.now() - by);
    await phone.pass(1100);
  }

  /** Makes a write fail while the user stops, pauses or resumes the run. Soon after, writes work again. */
  async function refuse() {
    const [, what] = pick([
      [1, 'keysWriting'],
      [1, 'journalWriting'],
      [1, 'moduleWriting'],
    ] as const);
    phone.trouble[what] = true;
    if (happens(0.5)) await stop(app.state().stopTimer);
    else await pauseOrResume(app.state().pauseTimer, app.state().resumeTimer);
    await phone.settle();
    phone.trouble[what] = false;
    // Relaunches or retries at once: otherwise the native side would continue without knowing the new state.
    if (happens(0.5) && (hasModule || what !== 'keysWriting')) app = await launch();
    else await phone.pass(2 * SECOND_MS);
  }

  // The higher the weight, the more often an event comes up. The actions read `app` when they run,
  // because a restart replaces it. `trouble` leaves writes failing through later events until it
  // comes up again or the run is over.
  const events: [weight: number, name: string, play: () => unknown][] = [
    [4, 'wait', () => phone.pass(between(1, 4 * SECOND_MS))],
    [4, 'sleep', () => phone.sleep(between(1, 40 * MINUTE_MS))],
    [1, 'sleep long', () => phone.sleep(between(1, 50 * HOUR_MS))],
    [
      5,
      'pause or resume',
      () =>
        pauseOrResume(
          () => app.state().pauseTimer(),
          () => app.state().resumeTimer(),
        ),
    ],
    [5, 'stop', () => stop(() => app.state().stopTimer())],
    [1, 'leave', () => app.show('background')],
    [1, 'open', () => app.show('active')],
    [3, 'restart', restart],
    [2, 'crash', crash],
    [1, 'set the clock', setClock],
    [2, 'refuse', refuse],
    [1, 'trouble', () => Object.assign(phone.trouble, { writing: !phone.trouble.writing })],
  ];
  if (hasModule) {
    events.push([
      1,
      'fail a read',
      () => phone.trouble.calls.set(happens(0.5) ? 'getState' : 'peekPendingStops', 1),
    ]);
  }
  if (phone.widget()) {
    events.push(
      [
        2,
        'pause or resume on a widget',
        () =>
          // Once the run is over, a widget shows neither button.
          study &&
          studied() < study.length &&
          pauseOrResume(
            () => phone.widget()?.pause(),
            () => phone.widget()?.resume(),
          ),
      ],
      [1, 'stop on a widget', () => studied() >= 5 * SECOND_MS && stop(() => phone.widget()?.stop())],
    );
  }

  for (let run = 0; run < runs; run++) {
    log.push(`${new Date().toISOString()} start`);
    // Earlier runs may have filled the same days, so each day is judged by what this run added.
    const before = await phone.studiedByDay();
    await start();
    while (study) {
      const [, name, happen] = pick(events);
      log.push(`${new Date().toISOString()} ${name}`);
      await happen();
      // No user taps faster than this.
      await phone.pass(between(20, 300));
      if (Boolean(study) !== app.state().isRunning) fail('The run is not as it should be');
      // The screen must be kept on exactly while the student studies: not during a pause, and not
      // after the run.
      if (phone.held.has('screen') !== (study?.since !== undefined))
        fail('The screen is not as it should be');
      if (!study && phone.held.size > 0) fail(`Left behind: ${[...phone.held]}`);
    }
    if (phone.trouble.writing) {
      phone.trouble.writing = false;
      // Gives the app a minute to repeat the writes that failed before the sums are compared.
      await phone.pass(MINUTE_MS);
    }
    const stored = await phone.studied();
    if (stored !== expected) fail(`${stored} s are stored, not ${expected}`);
    const after = await phone.studiedByDay();
    for (const [day, seconds] of expectedByDay) {
      const added = (after.get(day) ?? 0) - (before.get(day) ?? 0);
      // Each stretch is rounded down to whole seconds.
      if (Math.abs(added - seconds) > 20) fail(`${added} s were added to ${day}, not ${seconds}`);
    }
  }
}

test.each([
  ['a phone', 'module'],
  ['a phone with the stand-in', 'stand-in'],
  ['a device without a native module', 'none'],
] as const)(
  'on %s every studied minute is stored once',
  async (_, kind) => {
    // Each seed plays 100 runs on one phone, so leftovers of a run can show up in the ones after
    // it.
    for (let seed = 1; seed <= 8; seed++) await play(seed, 100, kind);
  },
  180_000,
);

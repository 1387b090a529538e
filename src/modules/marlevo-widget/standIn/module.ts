/*
 * Keeps a run or pomodoro cycle going by storing times rather than counting: whatever is due is
 * worked out from the stored start whenever something asks. Calls from the app change the memory,
 * `plan` then schedules the coming ends with the herald and sets one timer for the nearest, and
 * `settle` records what has ended. Reads of the state and the stops settle first, so they are
 * right even after a long sleep. Ends and starts go through `act`, which stores before it reports.
 * The alarm and the focus sound have their own parts, whose calls are merged into the module.
 */
import { logger } from '@/core/logger';
import { clamp } from '@/core/numbers';
import { MINUTE_MS } from '@/core/time';
import type { KeyValueStorage } from '@/platform/storage';
import {
  catchUp,
  isFullBlock,
  nextChangeAt,
  type PomoState,
  parsePomo,
  pauseBreak,
  resumeBreak,
  skipToFocus,
  startCycle,
} from '@/utils/pomodoro';
import { DEFAULT_SUBJECT } from '@/utils/subjectLabel';
import type { PendingStop, PomodoroCommands, WidgetAction, WidgetModule, WidgetModuleEvents } from '../types';
import { type Clock, createStandInAlarm } from './alarm';
import { alarmUriOf, type Ending, endingOfRun, endingsOfCycle, subjectOf } from './endings';
import { createFocusSound } from './focusSound';
import { createHerald, type Outlets } from './herald';
import { createStandInMemory, type Memory, type Run, type StateChanges } from './memory';

export interface StandInParts {
  readonly storage: Pick<KeyValueStorage, 'getSync' | 'setSync'>;
  readonly clock: Clock;
  readonly outlets: Outlets;
  readonly reload?: () => unknown;
}

/** No alarm rings for an end longer ago than this. A hidden page's timers may run a minute late. */
const RING_WITHIN_MS = 2 * MINUTE_MS;
/**
 * `setTimeout` fires at once if the delay exceeds 32 bits. A wait cut to this length, almost 25
 * days, ends early, finds nothing due, and is planned again.
 */
const MAX_TIMER_MS = 2 ** 31 - 1;

/**
 * Merged into the state, so the subject and the alarm settings survive the end of a run; `ringFor`
 * reads them afterwards.
 */
const IDLE: StateChanges = {
  isRunning: false,
  paused: false,
  view: 'idle',
  startEpochMs: 0,
  baseElapsedMs: 0,
  targetMs: 0,
};

const running = (start: number, targetMs: number): StateChanges => ({
  isRunning: true,
  paused: false,
  view: 'running',
  startEpochMs: start,
  baseElapsedMs: 0,
  targetMs,
});

/**
 * A start of 0 means that no time is being counted, even if the run isn't marked as paused.
 */
const counts = (run: Run | undefined): run is Run => run !== undefined && !run.paused && run.start > 0;

/**
 * With 10 minutes as the base and a resume 5 minutes ago, this is 15 minutes. If the clock was set
 * back behind the start, only the base counts.
 */
const elapsed = (run: Run, now: number) => run.base + (counts(run) ? Math.max(0, now - run.start) : 0);

/**
 * Does the native module's work in JavaScript: keeps the widget state, ends runs on time, and runs the
 * pomodoro cycle. What ended while the app was closed or asleep is recorded later, with its own time. On a
 * phone, the user already knows of it, because each coming end is scheduled as a notification.
 */
export function createStandIn({ storage, clock, outlets, reload }: StandInParts) {
  const memory = createStandInMemory(storage);
  const listeners = new Map<keyof WidgetModuleEvents, Set<(payload: never) => void>>();
  let cancelTimer = () => {};

  function emit<Name extends keyof WidgetModuleEvents>(event: Name, payload: WidgetModuleEvents[Name]): void {
    // Waits for a microtask, so that no listener runs in the middle of a change. The copy lets
    // listeners add or remove others while they are called.
    void Promise.resolve().then(() => {
      const present = [...(listeners.get(event) ?? [])] as ((payload: WidgetModuleEvents[Name]) => void)[];
      for (const listener of present) listener(payload);
    });
  }

  const herald = createHerald(outlets);
  const focusSound = createFocusSound(
    outlets.openSound,
    (state) => emit('onFocusSoundState', state),
    // Called every second while the sound plays. Without the permission for notifications, nothing else wakes
    // the script at the end of a run.
    settleInTime,
  );
  const alarm = createStandInAlarm(herald, clock, {
    ringing: (ringing) => emit('onAlarmState', { ringing }),
    previewing: (playing) => emit('onPreviewState', { playing }),
  });

  /** Changes the memory, and reports the action to the app, which follows it. */
  function act(action: WidgetAction, changes: StateChanges = {}, others: Partial<Memory> = {}): void {
    // The order matters: `plan` works from the stored state, and the app may read the state or the
    // stops as soon as it hears of the action.
    memory.change(changes, others);
    plan();
    emit('onWidgetAction', { ...action, origin: 'app' });
  }

  const stopOf = (startMs: number, endMs: number, studiedMs: number, block?: PomoState): PendingStop => ({
    subject: memory.read().state.subject || DEFAULT_SUBJECT,
    startMs,
    endMs,
    durationSec: Math.floor(studiedMs / 1000),
    pomodoro: block && isFullBlock(block, studiedMs) ? 1 : 0,
    pomoBlock: block !== undefined,
  });

  function endRun(stops: readonly PendingStop[], pomo: PomoState | null = null): void {
    // New stops join those that the app hasn't cleared yet. They are written together with the
    // idle state, so a run can't be stored as ended without its stop, or be recorded twice.
    act({ action: 'stop' }, IDLE, { stops: [...memory.read().stops, ...stops], pomo, endAfterMs: 0 });
    focusSound.sendFocusSoundCommand('stop');
  }

  function ringFor(endMs: number): void {
    const { state } = memory.read();
    const uri = alarmUriOf(state);
    if (uri === undefined || clock.now() - endMs > RING_WITHIN_MS) return;
    // If the app was asleep, the system has been ringing since `endMs`.
    alarm.ring({ at: outlets.staysAwake ? clock.now() : endMs, uri, subject: subjectOf(state) });
  }

  // The first that isn't 0 wins: the target, then the automatic stop, then the time that the app
  // scheduled.
  const lengthOf = (run: Run) => run.target || memory.number('autoStopMs') || memory.read().endAfterMs;

  /** When a run outside a pomodoro cycle ends by itself. */
  function endOfRun(): number | undefined {
    const run = memory.run();
    // A target alone doesn't end a run: the app must also have scheduled an end.
    if (!counts(run) || memory.read().endAfterMs === 0) return undefined;
    // A run of 25 minutes that resumed at minute 20 with 10 studied ends at minute 35. One that is
    // already over its length ends at the moment it resumed.
    return run.start + Math.max(0, lengthOf(run) - run.base);
  }

  function settleRun(): void {
    const endMs = endOfRun();
    const run = memory.run();
    if (!run || endMs === undefined || endMs > clock.now()) return;
    // The duration is the planned length, not the time until now, so a run that is noticed hours
    // late gets no extra study time. Built before `endRun`, which clears the first start and the
    // scheduled end.
    const stop = stopOf(memory.read().firstStart, endMs, lengthOf(run));
    endRun([herald.hasAnnounced(endMs) ? { ...stop, announced: true } : stop]);
    // A stopwatch that stops automatically rings no alarm.
    if (run.target > 0) ringFor(endMs);
  }

  function beginBlock(
    pomo: PomoState,
    startEpochMs: number,
    pomoCause?: WidgetAction['pomoCause'],
    changes: StateChanges = {},
  ): void {
    const targetMs = pomo.config.focusMs;
    const subject = String(changes.subject ?? memory.read().state.subject ?? '');
    // `endAfterMs` stays 0 in a cycle, whose blocks end by the length in its config.
    act(
      { action: 'start', startEpochMs, subject, targetMs, pomoCause },
      { ...running(startEpochMs, targetMs), ...changes },
      { pomo, endAfterMs: 0 },
    );
  }

  function settleCycle(pomo: PomoState): void {
    const run = memory.run();
    const inFocus = pomo.phase === 'focus';
    // The run was ended, or another one started, without regard to the cycle, which is therefore over.
    if (inFocus !== (run !== undefined)) {
      // Only the cycle is dropped, without an action, and the run that replaced it goes on.
      memory.write({ pomo: null });
      return;
    }
    // A paused block holds up the whole cycle.
    if (run && !counts(run)) return;
    // Subtracting the base moves the start forward by the pauses. A block that resumed at minute
    // 20 with 10 studied counts as begun at minute 10, and so ends at 35.
    const { state, finished, runningFrom } = catchUp(pomo, clock.now(), run && run.start - run.base);
    // The same object means that nothing was due.
    if (state === pomo) return;
    const last = finished.at(-1);
    if (last) {
      // Read before `endRun` resets it to 0.
      const { firstStart } = memory.read();
      // Only the first finished block can have been paused, so only it needs its real start. After
      // a break `firstStart` is 0, and the computed start is used.
      const stops = finished.map(({ startMs, endMs }, index) =>
        stopOf((index === 0 && firstStart) || startMs, endMs, pomo.config.focusMs, pomo),
      );
      endRun(stops, state);
      // However many blocks ended during a long absence, only the last can ring.
      ringFor(last.endMs);
    }
    // Follows `endRun`, so the app hears of the stop before the next start.
    if (state && runningFrom !== undefined) beginBlock(state, runningFrom, 'auto');
    else if (!last) {
      act({ action: 'pomo', ...(!state && { pomoCause: 'end' }) }, {}, { pomo: state ?? null });
    }
  }

  function nextDue(): number | undefined {
    const { pomo } = memory.read();
    if (!pomo) return endOfRun();
    if (pomo.phase !== 'focus') return nextChangeAt(pomo);
    const run = memory.run();
    // The same shifted start as in `settleCycle`, so the timer and the catching up agree on the
    // end.
    return counts(run) ? run.start - run.base + pomo.config.focusMs : undefined;
  }

  function endingsFrom(due: number): Ending[] {
    const { state, pomo } = memory.read();
    const run = memory.run();
    if (pomo) return endingsOfCycle(state, due, pomo);
    return run ? [endingOfRun(state, due, lengthOf(run))] : [];
  }

  function plan(): void {
    // Leaves at most one timer, whichever call changed the plan.
    cancelTimer();
    const due = nextDue();
    herald.announce(due === undefined ? [] : endingsFrom(due));
    cancelTimer =
      due === undefined ? () => {} : clock.after(clamp(due - clock.now(), 0, MAX_TIMER_MS), settleInTime);
  }

  function settleInTime(): void {
    try {
      settle();
    } catch (error) {
      // The storage is full: the app's next read tries again.
      logger.error('[widget] Failed to settle:', error);
    }
  }

  /** Ends every run, block and break that is due by now. */
  function settle(): void {
    // The cycle goes first: while there is one, its blocks are ended by its own rules, and
    // `endOfRun` isn't asked.
    const { pomo } = memory.read();
    if (pomo) settleCycle(pomo);
    else settleRun();
    plan();
  }

  outlets.wakeUps.listen((what, at) => {
    // Settling first makes sure that the alarm of this end has begun before an answer may stop it.
    // The comparison keeps an answer to an older notification from silencing a newer alarm.
    settle();
    if (what === 'answered' && at === alarm.ringsSince()) alarm.calls.stopAlarm();
  });

  function changeBreak(rule: typeof pauseBreak): void {
    const { pomo } = memory.read();
    const next = pomo && rule(pomo, clock.now());
    // Without a cycle, or if the rule returns it unchanged, nothing is stored or reported.
    if (next !== pomo) act({ action: 'pomo' }, {}, { pomo: next });
  }

  function skip(): void {
    const { pomo } = memory.read();
    // A block in progress can't be skipped, only a break or the wait for the next block.
    if (!pomo || pomo.phase === 'focus') return;
    const next = skipToFocus(pomo, clock.now());
    beginBlock(next, next.since, 'skip');
  }

  const commands: { [Command in keyof PomodoroCommands]: (argument: string) => void } = {
    state() {},
    start(argument) {
      const { config, subject, subjectColor }: PomodoroCommands['start'] = JSON.parse(argument);
      const pomo = startCycle(config, clock.now());
      beginBlock(pomo, pomo.id, undefined, { subject, subjectColor });
    },
    adopt: (argument) => memory.write({ pomo: parsePomo(argument) ?? null }),
    advance: settle,
    skip,
    end() {
      const { pomo } = memory.read();
      if (!pomo || pomo.phase === 'focus') return;
      act({ action: 'pomo', pomoCause: 'end' }, {}, { pomo: null });
    },
    // A run that is still going continues, but no longer ends by itself until the app schedules an
    // end again.
    clear: () => memory.write({ pomo: null, endAfterMs: 0 }),
    // Nothing to do, because `pomodoro` schedules the next change after every command.
    rearm() {},
    notify() {},
    pauseBreak: () => changeBreak(pauseBreak),
    resumeBreak: () => changeBreak(resumeBreak),
  };

  const module: WidgetModule = {
    isStandIn: true,
    setState(json) {
      memory.change(JSON.parse(json));
      plan();
    },
    getState() {
      settle();
      // Whether the alarm rings is known only to this page, so it replaces what the storage holds.
      return JSON.stringify({
        ...memory.read().state,
        alarmRinging: String(alarm.ringsSince() !== undefined),
      });
    },
    pomodoro(command, argument) {
      // Checking for an own key keeps inherited names such as `toString` from being called as
      // commands.
      if (Object.hasOwn(commands, command)) commands[command as keyof PomodoroCommands](argument);
      plan();
      const { pomo } = memory.read();
      return pomo ? JSON.stringify(pomo) : '';
    },
    // Leaves the stops stored until `clearPendingStops`, so none is lost if the app closes before
    // it has saved them.
    peekPendingStops() {
      settle();
      return JSON.stringify(memory.read().stops);
    },
    clearPendingStops: () => memory.write({ stops: [] }),
    drainPendingEvents() {
      const { events } = memory.read();
      if (events.length > 0) memory.write({ events: [] });
      return JSON.stringify(events);
    },
    scheduleWidgetCountdownDone(ms) {
      const run = memory.run();
      // Turns the time left into studied time: 5 minutes left after 20 studied gives 25. At least
      // 1, because 0 means that no end is set.
      memory.write({ endAfterMs: Math.max(1, ms + (run ? elapsed(run, clock.now()) : 0)) });
      plan();
    },
    cancelWidgetCountdownDone() {
      memory.write({ endAfterMs: 0 });
      plan();
    },
    ...alarm.calls,
    ...focusSound,
    // Schedules the notifications again, with texts in the new language.
    setAppLanguage: plan,
    reloadApp: () => reload?.(),
    addListener(event, listener) {
      // A set holds a listener once, so adding it twice still calls it once, and one `remove` is
      // enough.
      const present = listeners.get(event) ?? new Set();
      listeners.set(event, present.add(listener));
      return { remove: () => void present.delete(listener) };
    },
  };

  return { module, emit };
}

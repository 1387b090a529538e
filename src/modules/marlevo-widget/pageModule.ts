/*
 * Keeps one `Memory` record in storage and works out from it the current run, the studied time and
 * the next instant at which something is due. Calls change the record through `remember` or
 * `change`, tell the app through `act` and `emit`, and have `plan` set a timer for that instant.
 * When it fires, or when the app reads the state, `settle` plays what has ended since: through the
 * pomodoro cycle if there is one, otherwise as a plain run.
 */
import type { KeyValueStorage } from '@/platform/storage';
import {
  afterBreak,
  catchUp,
  isBreak,
  isFullBlock,
  nextChangeAt,
  type PomoState,
  parsePomo,
  pauseBreak,
  resumeBreak,
  skipToFocus,
  startCycle,
} from '@/utils/pomodoro';
import { createFocusSound, type SoundPlayer } from './focusSound';
import type {
  PendingStop,
  PomodoroCommands,
  WidgetAction,
  WidgetEvent,
  WidgetModule,
  WidgetModuleEvents,
  WidgetState,
} from './types';

export interface PageClock {
  now(): number;
  /** Runs the task once after so many ms; the returned function calls it off. */
  after(ms: number, task: () => void): () => void;
}

/** A sound that goes on until it is stopped. */
export interface AlarmTone {
  start(): void;
  stop(): void;
}

export interface PageModuleParts {
  readonly storage: Pick<KeyValueStorage, 'getSync' | 'setSync'>;
  readonly clock: PageClock;
  readonly tone?: AlarmTone;
  readonly player?: SoundPlayer;
  readonly reload?: () => void;
}

/** What the module keeps while the page is closed. */
interface Memory {
  readonly state: WidgetState;
  readonly stops: readonly PendingStop[];
  readonly events: readonly WidgetEvent[];
  readonly pomo: PomoState | null;
  /** When the run began; its `startEpochMs` moves with every resume. */
  readonly firstStart: number;
  /** The studied time at which the app wants the run ended; 0 for none. */
  readonly endAfterMs: number;
}

interface Run {
  readonly paused: boolean;
  /** When the running segment began. */
  readonly start: number;
  readonly base: number;
  readonly target: number;
}

type StateChanges = { readonly [Key in keyof WidgetState]?: string | number | boolean };

const KEY = 'marlevo_widget';
const EMPTY: Memory = { state: {}, stops: [], events: [], pomo: null, firstStart: 0, endAfterMs: 0 };
/** An alarm that comes later than this is none. A hidden page's timers may run a minute late. */
const RING_WITHIN_MS = 120_000;
const PREVIEW_MS = 6000;
/**
 * Browser timers keep their delay in a signed 32-bit number, and a longer one would fire at once.
 * This is about 24.8 days.
 */
const MAX_TIMER_MS = 2 ** 31 - 1;

const IDLE: StateChanges = {
  isRunning: false,
  paused: false,
  view: 'idle',
  startEpochMs: 0,
  sessionStartEpochMs: 0,
  baseElapsedMs: 0,
  targetMs: 0,
};

/**
 * The state holds its values as text, so `true` becomes 'true' and 12.6 becomes '13'. Flags are
 * therefore compared with 'true'.
 */
const asText = (value: unknown) => String(typeof value === 'number' ? Math.round(value) : value);

function load(storage: PageModuleParts['storage']): Memory {
  try {
    return { ...EMPTY, ...JSON.parse(storage.getSync(KEY) ?? '{}') };
  } catch {
    return EMPTY;
  }
}

/**
 * The native module's work, done by a page: it keeps the widgets' record, ends runs in time and leads the
 * pomodoro cycle. What fell due while the page was closed or asleep is settled as of its own instant.
 */
export function createPageModule({ storage, clock, tone, player, reload }: PageModuleParts) {
  let memory = load(storage);
  const listeners = new Map<keyof WidgetModuleEvents, Set<(payload: never) => void>>();
  let cancelTimer = () => {};
  let cancelPreview: (() => void) | undefined;

  function remember(changes: Partial<Memory>): void {
    memory = { ...memory, ...changes };
    storage.setSync(KEY, JSON.stringify(memory));
  }

  // Listeners are picked at the time of the call but run in a microtask, after the current
  // synchronous work. One that calls back into the module thus meets the finished state, not one
  // halfway through a change.
  function emit<Name extends keyof WidgetModuleEvents>(event: Name, payload: WidgetModuleEvents[Name]): void {
    const present = [...(listeners.get(event) ?? [])] as ((payload: WidgetModuleEvents[Name]) => void)[];
    void Promise.resolve().then(() => {
      for (const listener of present) listener(payload);
    });
  }

  const numberOf = (key: keyof WidgetState) => Number(memory.state[key] ?? 0) || 0;

  function currentRun(): Run | undefined {
    if (memory.state.isRunning !== 'true') return undefined;
    return {
      paused: memory.state.paused === 'true',
      start: numberOf('startEpochMs'),
      base: numberOf('baseElapsedMs'),
      target: numberOf('targetMs'),
    };
  }

  // With base 60,000, start 100,000 and now 130,000, this gives 90,000, or 60,000 when paused. The
  // inner `Math.max` keeps a clock that was set back from taking away studied time.
  const elapsed = ({ paused, start, base }: Run, now: number) =>
    base + (paused || start === 0 ? 0 : Math.max(0, now - start));

  // Expects `memory.state` to hold the changes already. A resumed run keeps the stored first
  // start; if there is none, it is worked out as if there had been no pauses, so start 500,000
  // with base 200,000 gives 300,000.
  function firstStartAfter(changes: StateChanges): number {
    const run = currentRun();
    if (!run) return 0;
    if (Number(changes.sessionStartEpochMs) > 0) return Number(changes.sessionStartEpochMs);
    if (run.base === 0) return run.start;
    return memory.firstStart || run.start - run.base;
  }

  // Merges in memory first, because `firstStartAfter` must see the merged state, and leaves the
  // single write to `remember`. Fields set on `memory` just before the call, as in `endRun`, are
  // saved by the same write.
  function change(changes: StateChanges): void {
    const texts = Object.entries(changes).map(([key, value]) => [key, asText(value)]);
    // Only a phone's module can speak to the server by itself, and the app would wait for it to.
    memory = { ...memory, state: { ...memory.state, ...Object.fromEntries(texts), cloudKey: '' } };
    remember({ firstStart: firstStartAfter(changes) });
  }

  function act(action: WidgetAction): void {
    change({ pendingActionSeq: numberOf('pendingActionSeq') + 1 });
    emit('onWidgetAction', action);
  }

  function begin(start: number, target: number, others: StateChanges = {}): void {
    change({
      ...others,
      isRunning: true,
      paused: false,
      view: 'running',
      startEpochMs: start,
      sessionStartEpochMs: start,
      baseElapsedMs: 0,
      targetMs: target,
    });
  }

  // Rounds down to whole seconds, so 1,999 ms count as 1. `block` is passed for focus blocks only,
  // and earns a pomodoro if `isFullBlock` accepts the studied time.
  const stopOf = (startMs: number, endMs: number, studiedMs: number, block?: PomoState): PendingStop => ({
    subject: memory.state.subject || 'All',
    startMs,
    endMs,
    durationSec: Math.floor(studiedMs / 1000),
    pomodoro: block && isFullBlock(block, studiedMs) ? 1 : 0,
    pomoBlock: block !== undefined,
  });

  // Stops and idle state are stored in one write, so the record never shows a run as both ended
  // and still going. Callers work out the stops beforehand, since this clears the run and its
  // first start.
  function endRun(stops: readonly PendingStop[]): void {
    memory = { ...memory, stops: [...memory.stops, ...stops], endAfterMs: 0 };
    change(IDLE);
  }

  function startAlarm(): void {
    stopPreview();
    tone?.start();
    change({ alarmRinging: true });
    emit('onAlarmState', { ringing: true });
  }

  function stopAlarm(): void {
    if (memory.state.alarmRinging !== 'true') return;
    tone?.stop();
    change({ alarmRinging: false });
    emit('onAlarmState', { ringing: false });
  }

  function stopPreview(): void {
    if (!cancelPreview) return;
    cancelPreview();
    cancelPreview = undefined;
    tone?.stop();
    emit('onPreviewState', { playing: false });
  }

  function ringFor(endMs: number): void {
    if (memory.state.alarmEnabled === 'true' && clock.now() - endMs < RING_WITHIN_MS) startAlarm();
  }

  /** When a run outside a pomodoro cycle is over by itself. */
  function endOfRun(): number | undefined {
    const run = currentRun();
    if (!run || run.paused || run.start === 0 || memory.endAfterMs === 0) return undefined;
    // For a run resumed at 1,000,000 with 600,000 studied of 1,500,000, the end is 1,900,000. If
    // the length is already used up, the end is the start of the segment.
    return run.start + Math.max(0, lengthOf(run) - run.base);
  }

  // A countdown's own target comes first, then the automatic stop, and only then the time the app
  // asked for. Even so, `endOfRun` gives no end unless `endAfterMs` is set.
  const lengthOf = (run: Run) => run.target || numberOf('autoStopMs') || memory.endAfterMs;

  function settleRun(): void {
    const endMs = endOfRun();
    const run = currentRun();
    if (!run || endMs === undefined || endMs > clock.now()) return;
    // Uses the due instant and the planned length instead of the current time, so a page that
    // wakes an hour late adds no hour of study.
    endRun([stopOf(memory.firstStart, endMs, lengthOf(run))]);
    act({ action: 'stop' });
    if (run.target > 0) ringFor(endMs);
  }

  function settleCycle(pomo: PomoState, origin: 'app' | 'widget'): void {
    const run = currentRun();
    const inFocus = pomo.phase === 'focus';
    // A focus block can't outlive its run, so once the run is gone, the cycle goes with it.
    if (inFocus && !run) {
      remember({ pomo: null });
      return;
    }
    if (inFocus && run && (run.paused || run.start === 0)) return;
    // During focus, the third argument is when the block would have begun without pauses: a
    // segment from 1,000,000 with 300,000 studied gives 700,000.
    const { state, finished, runningFrom } = catchUp(
      pomo,
      clock.now(),
      inFocus && run ? run.start - run.base : undefined,
    );
    if (state === pomo) return;
    // A break can't end into a focus block while another run goes.
    const isBusy = !inFocus && run !== undefined;
    remember({ pomo: isBusy && isBreak(pomo) ? { ...afterBreak(pomo), phase: 'ready' } : (state ?? null) });
    if (isBusy) return;

    const last = finished.at(-1);
    if (last) {
      const { focusMs } = pomo.config;
      // Only the first finished block can be the current run, perhaps with pauses, so only that
      // one takes the remembered first start. Later blocks use the times from `catchUp`.
      const firstStart = inFocus ? memory.firstStart : undefined;
      // The old run must end before `begin` below, since `endRun` would reset the new one.
      endRun(
        finished.map(({ startMs, endMs }, index) =>
          stopOf((index === 0 && firstStart) || startMs, endMs, focusMs, pomo),
        ),
      );
      // The app that asked for this reads the outcome itself.
      if (origin === 'widget') act({ action: 'stop' });
      ringFor(last.endMs);
    }
    if (runningFrom !== undefined) {
      begin(runningFrom, pomo.config.focusMs);
      announceBlock(runningFrom, 'auto', origin);
    } else if (!last) {
      // Reached when no block ended and none began, as after a break that leads to waiting.
      // Without a `state`, the cycle is over.
      act({ action: 'pomo', origin, ...(!state && { pomoCause: 'end' }) });
    }
  }

  // Reads the subject and target from the state, so `begin` must have run first.
  function announceBlock(
    startEpochMs: number,
    pomoCause: 'skip' | 'auto' | undefined,
    origin: 'app' | 'widget',
  ) {
    const { subject } = memory.state;
    act({ action: 'start', startEpochMs, subject, targetMs: numberOf('targetMs'), origin, pomoCause });
  }

  function nextDue(): number | undefined {
    const { pomo } = memory;
    const run = currentRun();
    if (!pomo) return endOfRun();
    if (pomo.phase !== 'focus') return nextChangeAt(pomo);
    return run && !run.paused && run.start > 0 ? run.start - run.base + pomo.config.focusMs : undefined;
  }

  // Keeps one timer at most, by cancelling the last before it sets another. A due instant in the
  // past gives a delay of 0. One beyond the limit wakes `settle` early, which finds nothing due
  // and plans again.
  function plan(): void {
    cancelTimer();
    const due = nextDue();
    if (due === undefined) cancelTimer = () => {};
    else cancelTimer = clock.after(Math.min(Math.max(0, due - clock.now()), MAX_TIMER_MS), settle);
  }

  /** Plays all that fell due by now. */
  function settle(origin: 'app' | 'widget' = 'widget'): void {
    if (memory.pomo) settleCycle(memory.pomo, origin);
    else settleRun();
    plan();
  }

  const commands: { [Command in keyof PomodoroCommands]: (argument: string) => void } = {
    // Settles as 'widget', so a finished block is also announced as a stop; `advance` settles as
    // 'app' and leaves that out.
    state: () => settle(),
    start(argument) {
      const { config, subject, subjectColor }: PomodoroCommands['start'] = JSON.parse(argument);
      const pomo = startCycle(config, clock.now());
      remember({ pomo, endAfterMs: 0 });
      begin(pomo.id, config.focusMs, { subject, subjectColor });
      announceBlock(pomo.id, undefined, 'app');
    },
    adopt: (argument) => remember({ pomo: parsePomo(argument) ?? null }),
    advance: () => settle('app'),
    skip() {
      if (!memory.pomo || memory.pomo.phase === 'focus') return;
      const pomo = skipToFocus(memory.pomo, clock.now());
      remember({ pomo, endAfterMs: 0 });
      begin(pomo.since, pomo.config.focusMs);
      announceBlock(pomo.since, 'skip', 'app');
    },
    end() {
      if (!memory.pomo || memory.pomo.phase === 'focus') return;
      remember({ pomo: null });
      act({ action: 'pomo', origin: 'app', pomoCause: 'end' });
    },
    clear: () => remember({ pomo: null }),
    rearm() {},
    notify() {},
    pauseBreak: () => changeBreak(pauseBreak, 'pause'),
    resumeBreak: () => changeBreak(resumeBreak, 'resume'),
  };

  // A rule that returns the same object has changed nothing, so nothing is stored or announced.
  function changeBreak(rule: typeof pauseBreak, pomoCause: 'pause' | 'resume'): void {
    const { pomo } = memory;
    if (!pomo) return;
    const next = rule(pomo, clock.now());
    if (next === pomo) return;
    remember({ pomo: next });
    act({ action: 'pomo', origin: 'app', pomoCause });
  }

  const focusSound = createFocusSound(player, (state) => emit('onFocusSoundState', state));

  const module: WidgetModule = {
    setState(json) {
      change(JSON.parse(json));
      plan();
    },
    getState() {
      settle();
      return JSON.stringify(memory.state);
    },
    requestWidgetUpdate() {},
    getWidgetCount: () => 0,
    requestPinWidget: () => false,
    pomodoro(command, argument) {
      // `hasOwn` keeps inherited names such as 'toString' from being called as commands.
      if (Object.hasOwn(commands, command)) commands[command as keyof PomodoroCommands](argument);
      plan();
      return memory.pomo ? JSON.stringify(memory.pomo) : '';
    },
    // Leaves the stops in place until `clearPendingStops`, so an app that closes between the two
    // calls finds them again. `drainPendingEvents`, in contrast, reads and clears in one go.
    peekPendingStops() {
      settle();
      return JSON.stringify(memory.stops);
    },
    clearPendingStops: () => remember({ stops: [] }),
    drainPendingEvents() {
      const { events } = memory;
      if (events.length > 0) remember({ events: [] });
      return JSON.stringify(events);
    },
    scheduleWidgetCountdownDone(ms) {
      const run = currentRun();
      // `ms` counts from now, but the limit is kept as studied time, so that pauses don't use it
      // up: 600,000 with 300,000 already studied gives 900,000. It is at least 1, because 0 means
      // no limit.
      remember({ endAfterMs: Math.max(1, ms + (run ? elapsed(run, clock.now()) : 0)) });
      plan();
    },
    cancelWidgetCountdownDone() {
      remember({ endAfterMs: 0 });
      plan();
    },
    startAlarm,
    stopAlarm,
    previewAlarm() {
      if (cancelPreview || memory.state.alarmRinging === 'true') return;
      tone?.start();
      cancelPreview = clock.after(PREVIEW_MS, stopPreview);
      emit('onPreviewState', { playing: true });
    },
    stopPreview,
    pickAlarmSound: async () => null,
    ...focusSound,
    setAppLanguage() {},
    reloadApp: () => reload?.(),
    addListener(event, listener) {
      const present = listeners.get(event) ?? new Set();
      listeners.set(event, present.add(listener));
      return { remove: () => void present.delete(listener) };
    },
  };

  /** What the user does on a home-screen widget. A page has none, but the app must follow all the same. */
  const widget = {
    start({ subject = memory.state.subject || 'All', targetMs = 0 } = {}): void {
      settle();
      if (currentRun()) return;
      const startEpochMs = clock.now();
      const name = targetMs > 0 ? 'manual_timer_started_widget' : 'session_started_widget';
      const event = { name, at: startEpochMs, minutes: Math.round(targetMs / 60_000) };
      remember({ events: [...memory.events, event], endAfterMs: targetMs || numberOf('autoStopMs') });
      begin(startEpochMs, targetMs, { subject });
      act({ action: 'start', startEpochMs, subject, targetMs, origin: 'widget' });
      plan();
    },
    pause(): void {
      settle();
      const run = currentRun();
      if (!run || run.paused) return;
      // Must be worked out before `paused` is set, since a paused run adds nothing to its base.
      const baseElapsedMs = elapsed(run, clock.now());
      change({ paused: true, baseElapsedMs });
      act({ action: 'pause', baseElapsedMs, origin: 'widget' });
      plan();
    },
    resume(): void {
      const run = currentRun();
      if (!run?.paused) return;
      const startEpochMs = clock.now();
      change({ paused: false, startEpochMs });
      act({ action: 'resume', startEpochMs, targetMs: run.target, origin: 'widget' });
      plan();
    },
    stop(): void {
      settle();
      const run = currentRun();
      if (!run) return;
      const now = clock.now();
      // Stopping during a focus block also drops the cycle. Its state is held here first, because
      // `stopOf` still needs it to judge whether the block was full.
      const block = memory.pomo?.phase === 'focus' ? memory.pomo : undefined;
      if (block) remember({ pomo: null });
      endRun([stopOf(memory.firstStart, now, elapsed(run, now), block)]);
      act({ action: 'stop' });
      plan();
    },
  };

  // A new page plays no tone yet, so a ringing alarm left in the record is only a stale flag.
  if (memory.state.alarmRinging === 'true') change({ alarmRinging: false });
  settle();

  return { module, widget };
}

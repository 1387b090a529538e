/*
 * Simulates the native module and the home-screen widget over one stored text, so that both sides
 * see each other's changes at once. Nothing but the listeners is held in memory, and no timer
 * runs: an end that is due takes effect at the next call that checks for it, dated back to when it
 * was due. Taps on `widget` first settle what is due, then change the state, may tell the server,
 * and finally report to the app through `tell`. Calls to `module` change the state without such a
 * report.
 */
import {
  catchUp,
  isFullBlock,
  type PomoState,
  parsePomo,
  pauseBreak,
  resumeBreak,
  skipToFocus,
  startCycle,
} from '@/utils/pomodoro';
import type { PendingStop, WidgetAction, WidgetEvent, WidgetModule, WidgetModuleEvents } from '../types';

interface Memory {
  /**
   * Every value is text, so flags are compared with 'true', and numbers are converted on reading.
   */
  readonly state: { readonly [key: string]: string };
  readonly stops: readonly PendingStop[];
  readonly events: readonly WidgetEvent[];
  readonly pomo: PomoState | null;
  /**
   * When the run began. Resuming doesn't move it, unlike `startEpochMs`.
   */
  readonly firstStart: number;
  /** The studied time at which the run, or the cycle's next block, ends by itself; 0 if none is set. */
  readonly endAfterMs: number;
}

export interface PlainModuleParts {
  readonly disk: { get(): string | undefined; set(text: string): void };
  readonly now: () => number;
  /** Sends a command to the server. False if it can't be reached. Without this, the app sends everything. */
  readonly tellServer?: (key: string, command: object) => boolean;
}

const EMPTY: Memory = { state: {}, stops: [], events: [], pomo: null, firstStart: 0, endAfterMs: 0 };

/**
 * A native module that does only what the app may rely on: only taps on widgets are reported and raise
 * `pendingActionSeq`, an ended run's times stay in the widget state, and there is one alarm for runs and
 * cycles, until the app cancels it.
 */
export function createPlainModule({ disk, now, tellServer }: PlainModuleParts) {
  const listeners = new Map<keyof WidgetModuleEvents, Set<(payload: never) => void>>();
  const read = (): Memory => ({ ...EMPTY, ...JSON.parse(disk.get() ?? '{}') });
  // Replaces whole fields: whoever adds a stop has to pass the earlier ones too.
  const write = (changes: Partial<Memory>) => disk.set(JSON.stringify({ ...read(), ...changes }));
  const number = (key: string) => Number(read().state[key] ?? 0);
  const isRunning = () => read().state.isRunning === 'true';
  const counts = () => isRunning() && read().state.paused !== 'true';

  function emit<Name extends keyof WidgetModuleEvents>(event: Name, payload: WidgetModuleEvents[Name]): void {
    for (const listener of listeners.get(event) ?? []) {
      // Queued one by one, so a caller finishes its change before any listener runs.
      queueMicrotask(() => (listener as (payload: WidgetModuleEvents[Name]) => void)(payload));
    }
  }

  function change(changes: object): void {
    const before = read();
    const texts = Object.entries(changes).map(([key, value]) => [key, String(value)]);
    const state = { ...before.state, ...Object.fromEntries(texts) };
    // Only the step from not running to running sets `firstStart`. Both times must be in the state
    // by then, or the result isn't a number.
    const isNew = state.isRunning === 'true' && before.state.isRunning !== 'true';
    const firstStart = isNew ? Number(state.startEpochMs) - Number(state.baseElapsedMs) : before.firstStart;
    write({ state, firstStart });
  }

  const elapsed = () =>
    number('baseElapsedMs') + (counts() ? Math.max(0, now() - number('startEpochMs')) : 0);

  function begin(startEpochMs: number, targetMs: number, subject = read().state.subject ?? 'All'): void {
    change({ isRunning: true, paused: false, startEpochMs, baseElapsedMs: 0, targetMs, subject });
  }

  function end(startMs: number, endMs: number, studiedMs: number, block?: PomoState): void {
    // The server's id for the run is added only if it belongs to this one, which is recognised by
    // its local start.
    const { cloudRun, cloudRunLocal } = read().state;
    const stop = {
      subject: read().state.subject ?? 'All',
      startMs,
      endMs,
      durationSec: Math.floor(studiedMs / 1000),
      pomodoro: Number(block !== undefined && isFullBlock(block, studiedMs)),
      pomoBlock: block !== undefined,
      ...(Number(cloudRunLocal) === startMs && { cloudRun: Number(cloudRun) }),
    };
    write({ stops: [...read().stops, stop], endAfterMs: 0 });
    // Clears the flag alone. The start, base and target remain, and `endInTime` still reads the
    // target afterwards.
    change({ isRunning: false });
  }

  function ring(isRinging: boolean): void {
    change({ alarmRinging: isRinging });
    emit('onAlarmState', { ringing: isRinging });
  }

  /** Ends the run, block or break if it is due, like a system alarm, which works while the phone sleeps. */
  function endInTime(): void {
    const { endAfterMs, firstStart, state, pomo, stops } = read();
    // A break ends by the clock, a run by its studied time, so a paused run is never due.
    const isDue = pomo?.breakEnd ? now() >= pomo.breakEnd : counts() && elapsed() >= endAfterMs;
    if (endAfterMs === 0 || !isDue) return;
    // Dates the end back: if it is noticed at minute 40 with 30 studied of a planned 25, the run
    // ended at minute 35.
    if (pomo) advance();
    else end(firstStart, now() - elapsed() + endAfterMs, endAfterMs);
    const rings = state.alarmEnabled === 'true' && (pomo !== null || number('targetMs') > 0);
    // A new stop is the sign that a run or block has ended. The end of a break alone adds none,
    // and so doesn't ring.
    if (rings && read().stops.length > stops.length) ring(true);
  }

  function advance(): void {
    const { pomo, firstStart } = read();
    // A paused block holds up the cycle.
    if (!pomo || (isRunning() && !counts())) return;
    // The start moved by the pauses, as if the block had run without a break. Undefined between
    // blocks.
    const from = isRunning() ? number('startEpochMs') - number('baseElapsedMs') : undefined;
    const { state, finished, runningFrom } = catchUp(pomo, now(), from);
    for (const [index, { startMs, endMs }] of finished.entries()) {
      // The first block gets its real start if it was running. `end` clears the running flag, so
      // this has to be asked before.
      end(index === 0 && isRunning() ? firstStart : startMs, endMs, pomo.config.focusMs, pomo);
    }
    // `end` has set `endAfterMs` to 0, so the next block needs its length again. If nothing
    // changed, the old value is kept.
    write({ pomo: state ?? null, ...(state !== pomo && { endAfterMs: pomo.config.focusMs }) });
    if (state && runningFrom !== undefined && !isRunning()) begin(runningFrom, state.config.focusMs);
  }

  function beginBlock(pomo: PomoState, subject?: string): void {
    write({ pomo, endAfterMs: pomo.config.focusMs });
    begin(pomo.since, pomo.config.focusMs, subject);
  }

  // Makes a command that does nothing without a cycle or during a focus block.
  const ofCycle = (step: (pomo: PomoState) => void) => () => {
    const { pomo } = read();
    if (pomo && pomo.phase !== 'focus') step(pomo);
  };

  const commands: { readonly [name: string]: (argument: string) => void } = {
    start(argument) {
      const { config, subject } = JSON.parse(argument);
      beginBlock(startCycle(config, now()), subject);
    },
    adopt: (argument) => write({ pomo: parsePomo(argument) ?? null }),
    advance,
    skip: ofCycle((pomo) => beginBlock(skipToFocus(pomo, now()))),
    end: ofCycle(() => write({ pomo: null })),
    clear: () => write({ pomo: null }),
    // Sets the end again from the target of the run in the state, for instance after it was
    // cancelled.
    rearm: () => write({ endAfterMs: number('targetMs') }),
    pauseBreak: ofCycle((pomo) => write({ pomo: pauseBreak(pomo, now()) })),
    resumeBreak: ofCycle((pomo) => write({ pomo: resumeBreak(pomo, now()) })),
  };

  const nothing = () => {};

  const module: WidgetModule = {
    isStandIn: tellServer ? undefined : true,
    setState: (json) => change(JSON.parse(json)),
    getState() {
      endInTime();
      return JSON.stringify(read().state);
    },
    pomodoro(command, argument) {
      // Comes first, so that the command meets the phase that is current now, not one that is
      // already over.
      endInTime();
      commands[command]?.(argument);
      const { pomo } = read();
      return pomo ? JSON.stringify(pomo) : '';
    },
    peekPendingStops() {
      endInTime();
      return JSON.stringify(read().stops);
    },
    clearPendingStops: () => write({ stops: [] }),
    drainPendingEvents() {
      const { events } = read();
      write({ events: [] });
      return JSON.stringify(events);
    },
    // The app gives the time left, but the memory holds studied time: 15 minutes left after 10
    // gives 25. At least 1, as 0 would mean no end.
    scheduleWidgetCountdownDone: (ms) => write({ endAfterMs: Math.max(1, elapsed() + ms) }),
    cancelWidgetCountdownDone: () => write({ endAfterMs: 0 }),
    startAlarm: () => ring(true),
    // Stays quiet if nothing rings, so the app gets no needless event.
    stopAlarm: () => read().state.alarmRinging === 'true' && ring(false),
    previewAlarm: nothing,
    stopPreview: nothing,
    setAppLanguage: nothing,
    reloadApp: nothing,
    addListener(event, listener) {
      const present = listeners.get(event) ?? new Set();
      listeners.set(event, present.add(listener));
      return { remove: () => void present.delete(listener) };
    },
  };

  /** Sends a command, and returns its time on the server's clock, or 0 if the server didn't get it. */
  function send(command: object): number {
    const key = read().state.cloudKey;
    const at = now() + number('cloudOffsetMs');
    return key && tellServer?.(key, { ...command, at }) ? at : 0;
  }

  function tell(action: WidgetAction): void {
    // Raised after the tap's own changes are stored, so an app that sees a new number also finds
    // the state that belongs to it.
    change({ pendingActionSeq: number('pendingActionSeq') + 1 });
    emit('onWidgetAction', { ...action, origin: 'widget' });
  }

  function changeBreak(command: 'pauseBreak' | 'resumeBreak'): void {
    if (!read().pomo) return;
    commands[command]?.('');
    tell({ action: 'pomo' });
  }

  /** The home-screen widget, as the user sees and taps it. */
  const widget = {
    /** Returns the run and the cycle as they are now. */
    shows() {
      // Has to precede `advance`, which would record a finished block without ringing for it.
      endInTime();
      advance();
      const { pomo, state } = read();
      const isPaused = isRunning() && !counts();
      const currentSubject = state.subject ?? 'All';
      return { isRunning: isRunning(), isPaused, elapsedMs: elapsed(), pomo, currentSubject };
    },
    choose(subject: string): void {
      // Settling first gives blocks that are already over the subject they were studied under.
      endInTime();
      advance();
      change({ subject });
      tell({ action: 'cycle', subject });
    },
    pomodoro(): void {
      endInTime();
      advance();
      if (isRunning() || read().pomo) return;
      // Needs `pomoConfig` in the state, since `JSON.parse` throws without it.
      beginBlock(startCycle(JSON.parse(read().state.pomoConfig ?? ''), now()));
      tell({ action: 'start', startEpochMs: number('startEpochMs'), targetMs: number('targetMs') });
    },
    start(targetMs = 0): void {
      endInTime();
      advance();
      if (isRunning()) return;
      // Between two blocks, a tap on start begins the next block of the cycle and not a separate
      // run.
      if (read().pomo) commands.skip?.('');
      else {
        begin(now(), targetMs);
        // Without a target this is 0, and the run goes on until someone stops it.
        write({ endAfterMs: targetMs });
        const subject = read().state.subject ?? 'All';
        const cloudRun = send({ type: 'start', subject, targetMs: targetMs || null });
        // Keeps the server's time of the start beside the local one, by which `end` later finds
        // that both mean the same run.
        if (cloudRun) change({ cloudRun, cloudRunLocal: now() });
      }
      tell({ action: 'start', startEpochMs: number('startEpochMs'), targetMs: number('targetMs') });
    },
    pause(): void {
      endInTime();
      advance();
      // With no run, the tap is meant for the break of a cycle, and the next line then returns.
      if (!isRunning()) changeBreak('pauseBreak');
      if (!counts()) return;
      // Taken before the change: once the run is paused, `elapsed` leaves out the time since the
      // last start.
      const baseElapsedMs = elapsed();
      change({ paused: true, baseElapsedMs, startEpochMs: 0 });
      send({ type: 'pause' });
      tell({ action: 'pause', baseElapsedMs });
    },
    resume(): void {
      advance();
      if (!isRunning()) changeBreak('resumeBreak');
      if (!isRunning() || counts()) return;
      change({ paused: false, startEpochMs: now() });
      send({ type: 'resume' });
      tell({ action: 'resume', startEpochMs: now() });
    },
    stop(): void {
      endInTime();
      advance();
      const { pomo, firstStart } = read();
      // Decided before `end` clears the running flag, which would turn every stop into 'pomo'.
      const action = isRunning() ? 'stop' : 'pomo';
      if (isRunning()) {
        // The run is named by its start on the server's clock, hence the offset. Sent before
        // `end`, while the elapsed time still counts.
        send({ type: 'stop', runId: firstStart + number('cloudOffsetMs'), studiedMs: elapsed() });
        end(firstStart, now(), elapsed(), pomo ?? undefined);
      }
      // Stopping a block by hand ends the whole cycle with it, so no break follows.
      write({ pomo: null });
      tell(action === 'stop' ? { action } : { action, pomoCause: 'end' });
    },
  };

  return { module, widget };
}

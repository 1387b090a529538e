import { logger } from '@/core/logger';
import { wait } from '@/core/time';
import type { WidgetState } from '@/modules/marlevo-widget';
import type { SessionCelebration } from './celebration';
import type { Countdown } from './countdown';
import type { Deadlines } from './deadlines';
import type { NativeSync } from './nativeSync';
import { savedStart, type TimerRun, wasClockSet } from './run';
import type { RunControl } from './runControl';
import type { Stored, StoredRun } from './runKeys';
import type { ServerSync } from './serverSync';
import type { SessionBook } from './sessionBook';
import type { SettingsControl } from './settingsControl';
import type { TimerCore } from './timerCore';

const RETRIES_MS = [300, 1000];

/** Retries a failed read twice: a busy database may respond a moment later. */
async function insist<Value>(read: () => Promise<Value>): Promise<Value> {
  for (const pause of RETRIES_MS) {
    try {
      return await read();
    } catch {
      await wait(pause);
    }
  }
  return read();
}

/** Whether the widget state holds a later pause or resume than the run. */
function isFurther({ isRunning, paused, baseElapsedMs, startEpochMs }: WidgetState, run: TimerRun): boolean {
  const ahead = Number(baseElapsedMs) - run.baseElapsed || Number(startEpochMs) - run.segmentStart;
  return isRunning === 'true' && (ahead > 0 || (ahead === 0 && paused === 'true'));
}

interface Parts {
  readonly book: SessionBook;
  readonly celebration: SessionCelebration;
  readonly control: RunControl;
  readonly countdown: Countdown;
  readonly nativeSync: NativeSync;
  readonly serverSync: ServerSync;
  readonly settings: SettingsControl;
  readonly deadlines: Deadlines;
}

/** Returns the function that starts the timer. It works once, and again only after a failed start. */
export function createStartUp(core: TimerCore, parts: Parts): () => Promise<void> {
  const { book, celebration, control, countdown, nativeSync, serverSync, settings, deadlines } = parts;
  const { run, facts, plans, keys, clock, finished, changed, services } = core;
  const { native, store, link, notifications } = services;
  let starting: Promise<void> | undefined;

  function goOnWith(stored: StoredRun): void {
    const widget = native.getWidgetState();
    Object.assign(run, stored.run);
    if (wasClockSet(run.segmentStart, services.now())) {
      run.baseElapsed = Math.max(run.baseElapsed, stored.seenMs);
    }
    run.runId ||= run.firstStart + link.serverOffset();
    clock.beginSegment(run.segmentStart);
    plans.seenMs = stored.seenMs;
    if (widget.alarmEnabled) plans.sessionAlarm = widget.alarmEnabled === 'true';
    // The keys or the widget state may lack the app's last write. If the widget state is further,
    // `handledActionSeq` stays unknown, so that the sync takes over the run from there. Otherwise the keys
    // are right, unless this counter shows that the module has acted since.
    if (!isFurther(widget, run)) plans.handledActionSeq = stored.actionSeq;
  }

  /**
   * Brings back the run that was going when the app was closed, with what the native module did to it since.
   */
  function restoreRun({ going, ended }: Stored): void {
    if (ended && !finished.isOver(ended.startMs)) book.close([ended.startMs], ended);
    if (going && !finished.isOver(going.run.firstStart)) goOnWith(going);
    nativeSync.sync();
    // Between two focus blocks, only the widget state has the next block's subject.
    if (facts.pomo && !run.running) run.subject = native.getWidgetState().subject || run.subject;
    if (run.running) control.showNotice();
    // The app may have been killed before it could remove the last run's notifications.
    else void notifications.endSessionNotifications();
  }

  /** From now on, the timer reacts to widgets and to the server. Handles what they did before. */
  function getReady(): void {
    plans.ready = true;
    nativeSync.sync();
    serverSync.catchUp();
  }

  const steps: ((stored: Stored) => unknown)[] = [
    async () => {
      if ((await store.splitOverrunSessionsOnce()) > 0) await book.notifySessionsChanged();
    },
    book.refreshTodayTotal,
    countdown.load,
    restoreRun,
    getReady,
    // The streak may depend on the run's earlier days.
    () => facts.openDays.length > 0 && book.refreshTodayTotal(),
    deadlines.checkDayRollover,
    celebration.load,
  ];

  /**
   * Checks in the database whether the run is over: a browser that was killed may have lost the last writes
   * to the journal, the keys and the module's memory.
   */
  async function checkEnd({ going }: Stored): Promise<void> {
    // A run with saved time may have been resumed after it was saved.
    if (!going || going.run.savedMs > 0 || finished.isOver(going.run.firstStart)) return;
    if (!(await store.isRunSaved(savedStart(going.run, 0, services.now())))) return;
    finished.add([going.run.segmentStart, going.run.firstStart, going.run.runId]);
    native.pomodoroCommand('clear');
  }

  /**
   * Reads all that is stored. If a read fails, the start-up fails: otherwise the timer would later overwrite
   * what it doesn't know.
   */
  async function readAll(): Promise<Stored> {
    // First, because in a browser this waits until no other tab holds the database.
    await insist(settings.read);
    await insist(async () => finished.load());
    book.resume();
    const stored = await insist(keys.read);
    await insist(() => checkEnd(stored));
    return stored;
  }

  async function startUp(): Promise<void> {
    let stored: Stored;
    facts.isInitialized = false;
    try {
      stored = await readAll();
    } catch (error) {
      logger.error('Error loading settings:', error);
      facts.settingsLoaded = false;
      facts.loadFailed = true;
      facts.isInitialized = true;
      changed();
      return;
    }
    // When one step fails, the others still do their work.
    for (const step of steps) {
      try {
        await step(stored);
      } catch (error) {
        logger.error('[CRITICAL] Timer initialization failed:', error);
      }
    }
    facts.isInitialized = true;
    facts.isAlarmRinging = native.getWidgetState().alarmRinging === 'true';
    changed();
    void book.saveFinishedRuns();
  }

  return () => {
    starting ??= startUp().finally(() => {
      if (!plans.ready) starting = undefined;
    });
    return starting;
  };
}

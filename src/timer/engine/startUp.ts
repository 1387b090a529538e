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

/** A busy database may answer a moment later. */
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

/** Makes the function that starts the timer up. It works once, and again after a failed start. */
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
    // The keys or the widget state may lack the app's last write. The keys are right unless the module has acted since.
    // Then the counter stays unknown, so that the sync takes over what the widget state says.
    if (!isFurther(widget, run)) plans.handledActionSeq = stored.actionSeq;
  }

  /** Brings back the run that was going when the app was closed, with what the native module did to it since. */
  function restoreRun({ going, ended }: Stored): void {
    if (ended && !finished.isOver(ended.startMs)) book.close([ended.startMs], ended);
    if (going && !finished.isOver(going.run.firstStart)) goOnWith(going);
    nativeSync.sync();
    // Between two focus blocks only the widget state knows what the next one is for.
    if (facts.pomo && !run.running) run.subject = native.getWidgetState().subject || run.subject;
    if (run.running) control.showNotice();
    // The app may have been killed before it could take the last ones away.
    else void notifications.endSessionNotifications();
  }

  /** From here on, the timer reacts to widgets and to the server. What came before is handled now. */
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
    // The streak may rest on the run.
    () => facts.openDays.length > 0 && book.refreshTodayTotal(),
    deadlines.checkDayRollover,
    celebration.load,
  ];

  /**
   * Asks the database, too, whether the run is over: a browser that was ended may have taken back what was written last
   * into the journal, the keys and the module's memory.
   */
  async function checkEnd({ going }: Stored): Promise<void> {
    // One with saved time went on after it was saved.
    if (!going || going.run.savedMs > 0 || finished.isOver(going.run.firstStart)) return;
    if (!(await store.isRunSaved(savedStart(going.run, 0, services.now())))) return;
    finished.add([going.run.segmentStart, going.run.firstStart, going.run.runId]);
    native.pomodoroCommand('clear');
  }

  /** All of these have to be read, or the timer would later write over what it doesn't know. */
  async function readAll(): Promise<Stored> {
    // First, for in a browser it waits until no other tab leads the app.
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

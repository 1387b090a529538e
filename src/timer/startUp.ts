import { logger } from '@/core/logger';
import type { SessionCelebration } from './celebration';
import type { Countdown } from './countdown';
import type { NativeSync } from './nativeSync';
import type { RunControl } from './runControl';
import type { SessionBook } from './sessionBook';
import type { SettingsControl } from './settingsControl';
import type { TimerCore } from './timerCore';

const LOAD_RETRIES_MS = [300, 1000];

const wait = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

interface Parts {
  readonly book: SessionBook;
  readonly celebration: SessionCelebration;
  readonly control: RunControl;
  readonly countdown: Countdown;
  readonly nativeSync: NativeSync;
  readonly settings: SettingsControl;
  readonly checkDay: () => Promise<void>;
}

/** Gives the function that starts the timer up, once; after a failed start again. */
export function createStartUp(core: TimerCore, parts: Parts): () => Promise<void> {
  const { book, celebration, control, countdown, nativeSync, settings, checkDay } = parts;
  const { run, facts, plans, keys, clock, ended, changed, services } = core;
  const { native, store, link } = services;
  let starting: Promise<void> | undefined;

  async function loadSettings(): Promise<boolean> {
    for (const pause of LOAD_RETRIES_MS) {
      if (await settings.load()) return true;
      await wait(pause);
    }
    return settings.load();
  }

  /** Brings the run back that was going when the app was closed. */
  async function restoreRun(): Promise<void> {
    const stored = await keys.read();
    const widget = native.getWidgetState();
    if (stored && !ended.has(stored.firstStart)) {
      Object.assign(run, stored);
      run.runId ||= run.firstStart + link.serverOffset();
      clock.beginSegment(run.segmentStart);
      plans.sessionAlarm = widget.alarmEnabled === 'true';
      nativeSync.takeStops(widget);
      // Ended there, and its minutes came with the stop.
      if (run.running && widget.isRunning === 'false') control.forget();
      if (run.running) nativeSync.sync();
    }
    control.showNotice();
  }

  const steps: (() => unknown)[] = [
    () => book.finished.load(),
    async () => {
      if ((await store.splitOverrunSessionsOnce()) > 0) await book.notifySessionsChanged();
    },
    book.refreshTodayTotal,
    () => native.pomodoroCommand('advance'),
    countdown.load,
    restoreRun,
    checkDay,
    () => nativeSync.sync(),
    celebration.load,
  ];

  async function startUp(): Promise<void> {
    if (await loadSettings()) {
      // One that fails keeps none of the others from its work.
      for (const step of steps) {
        try {
          await step();
        } catch (error) {
          logger.error('[CRITICAL] Timer initialization failed:', error);
        }
      }
      plans.ready = true;
      facts.isAlarmRinging = native.getWidgetState().alarmRinging === 'true';
      // From here on it is followed at every action; until now none was heard.
      nativeSync.sync();
      void book.saveFinishedRuns();
    } else {
      facts.loadFailed = true;
    }
    facts.isInitialized = true;
    changed();
  }

  return () => {
    starting ??= startUp().finally(() => {
      if (!plans.ready) starting = undefined;
    });
    return starting;
  };
}

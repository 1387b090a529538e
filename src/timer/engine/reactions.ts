import { logger } from '@/core/logger';
import { SECOND_MS } from '@/core/time';
import { breakLeftMs } from '@/utils/pomodoro';
import { reminderSettings } from '../notifications/reminders';
import type { TimerCore } from './timerCore';

// What has to follow each change of the run. Each function here makes a follower for `TimerCore`.

const KEEP_AWAKE_OWNER = 'study-timer';

/** Moves the shown clocks on while the app is open, and ends what is due. */
export function tickEachSecond(
  { run, facts, clock, changed, services }: TimerCore,
  endWhatIsDue: () => void,
): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;

  /** How long the shown second has lasted; undefined while no clock moves. */
  function phase(): number | undefined {
    if (services.appState.current() !== 'active') return undefined;
    if (run.running) return run.paused ? undefined : clock.elapsed() % SECOND_MS;
    if (!facts.pomo?.breakEnd) return undefined;
    return (SECOND_MS - (breakLeftMs(facts.pomo, services.now()) % SECOND_MS)) % SECOND_MS;
  }

  function tick(): void {
    endWhatIsDue();
    changed();
  }

  return () => {
    clearTimeout(timer);
    const lasted = phase();
    if (lasted !== undefined) timer = setTimeout(tick, SECOND_MS - lasted);
  };
}

export function keepScreenAwake({ run, facts, services: { keepAwake } }: TimerCore): () => void {
  let isHeld = false;
  return () => {
    const wanted = run.running && !run.paused && facts.settings.keep_screen_awake;
    if (wanted === isHeld) return;
    isHeld = wanted;
    const change = wanted ? keepAwake.activate : keepAwake.deactivate;
    change(KEEP_AWAKE_OWNER).catch((error) => logger.error('[TIMER] Failed to change keep awake:', error));
  };
}

/** Asks the native side to end the run in time while the app sleeps. Focus blocks are ended by the pomodoro engine. */
export function planEnd({ run, clock, services, ...core }: TimerCore): () => void {
  const { native } = services;
  let planned: string | undefined = '';
  return () => {
    const length = run.target || core.stopwatchCapMs();
    const counts = run.running && !run.paused && !core.isFocusBlock();
    const wanted = counts ? [run.segmentStart, run.baseElapsed, length].join() : '';
    if (wanted === planned) return;
    const leftMs = length - clock.elapsed();
    // The app ends an overdue run by itself, since the native side would count it up to now.
    const isTaken =
      counts && leftMs > 0 ? native.scheduleWidgetCountdownDone(leftMs) : native.cancelWidgetCountdownDone();
    planned = isTaken ? wanted : undefined;
    if (!isTaken) core.retrySoon();
  };
}

/** While a run goes, nothing reminds the user to study. */
export function holdReminders({ run, facts, plans, services, ...core }: TimerCore): () => void {
  const { notifications, reminders } = services;
  let heldUntil = 0;
  return () => {
    if (!plans.ready) return;
    notifications.setSessionNotificationsSuppressed(run.running);
    const length = (!facts.pomo && run.target) || core.stopwatchCapMs();
    const until = run.running && !run.paused ? run.segmentStart + length - run.baseElapsed : 0;
    if (until === heldUntil) return;
    heldUntil = until;
    void reminders.setStudying(until);
    void reminders.syncDailyStudyReminders(reminderSettings(facts.settings, facts.streak));
  };
}

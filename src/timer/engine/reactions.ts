import { i18nLanguage } from '@/core/i18n';
import { logger } from '@/core/logger';
import { SECOND_MS } from '@/core/time';
import type { AppVisibility } from '@/platform/appState';
import { dayEndMs, getTodayKey } from '@/utils/dayKeys';
import { breakLeftMs, changesAhead } from '@/utils/pomodoro';
import type { DayKey } from '@/utils/rows';
import { studiedOnDay } from './run';
import type { TimerCore } from './timerCore';

// What has to follow each change of the timer. Each exported function returns a follower for `core.follow`.

const KEEP_AWAKE_OWNER = 'study-timer';

/** Updates the shown clocks each second while the app is open, and ends what is due. */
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

/** Asks the native side to end the run in time while the app sleeps. */
export function planEnd({ run, facts, plans, clock, services, ...core }: TimerCore): () => void {
  const { native } = services;
  // Unknown at first, because an earlier launch may have planned the end of another run.
  let planned: string | undefined;
  return () => {
    // Between two blocks, the pomodoro engine has planned what comes next.
    if (!plans.ready || (facts.pomo && !run.running)) return;
    const length = run.target || core.stopwatchCapMs();
    const counts = run.running && !run.paused;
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

/** Returns a function that calls `act` only if the value or the occasion differs from the last call's. */
function whenNew<Value>(act: (value: Value) => unknown) {
  let last: string | undefined;
  return (value: Value, ...occasion: unknown[]): void => {
    const next = JSON.stringify([value, ...occasion]);
    if (next === last) return;
    last = next;
    act(value);
  };
}

/**
 * Schedules the notifications that remind the user to study, and reschedules them whenever their text or time
 * would change: the app may be closed by the time they show.
 */
export function planReminders({ run, facts, plans, services, ...core }: TimerCore): () => void {
  const { notifications, reminders, appState } = services;
  const planDaily = whenNew(reminders.syncDailyStudyReminders);
  const planSaver = whenNew((streak: number) =>
    streak > 0 ? reminders.scheduleStreakSaverReminder(streak) : reminders.cancelStreakSaverReminder(),
  );
  const planComebacks = whenNew((isAway: boolean) =>
    isAway ? reminders.scheduleReEngagementReminders() : reminders.cancelReEngagementReminders(),
  );
  let seen: { visibility?: AppVisibility; on?: DayKey } = {};

  /**
   * Returns until when the user will be busy with the run or cycle if they change nothing. For a cycle, this
   * includes the focus block that they may begin after its last automatic change. 0 if they aren't studying.
   */
  function busyUntil(isOfToday: boolean): number {
    const { pomo } = facts;
    // A run that was paused today may be resumed at any time today.
    if (run.paused) return isOfToday ? dayEndMs(getTodayKey()) : 0;
    const endsAt = run.running
      ? run.segmentStart - run.baseElapsed + (run.target || core.stopwatchCapMs())
      : 0;
    const phaseEnd = endsAt || pomo?.breakEnd;
    const last = pomo && phaseEnd && [...changesAhead(pomo, phaseEnd)].at(-1);
    return last ? last.at + pomo.config.focusMs : endsAt;
  }

  return () => {
    if (!plans.ready) return;
    notifications.setSessionNotificationsSuppressed(run.running);
    const { settings, streak, todayTotal, timeZone, unjudgedSince } = facts;
    const visibility = appState.current();
    const today = getTodayKey();
    if (visibility !== seen.visibility) seen = { visibility, on: today };
    // A run that was paused on an earlier day may still be open, but doesn't count as studied today.
    const isOfToday = run.running && (!run.paused || studiedOnDay(run, run.baseElapsed, services.now()) > 0);
    const hasStudied = todayTotal > 0 || isOfToday || unjudgedSince !== null;
    planDaily(
      {
        enabled: settings.reminders_enabled,
        time: settings.reminder_time,
        days: settings.reminder_days,
        studyDays: settings.study_days,
        // Today's run is not in the streak yet.
        streak: streak + Number(isOfToday && todayTotal === 0),
        hasStudied,
        heldUntil: busyUntil(isOfToday),
      },
      ...[i18nLanguage(), timeZone, visibility],
    );
    const isAtRisk = settings.streak_protection_enabled && !hasStudied && seen.on === today;
    if (!isAtRisk) planSaver(0);
    else if (visibility === 'background') planSaver(streak, today, timeZone);
    planComebacks(settings.comeback_nudges_enabled && visibility === 'background');
  };
}

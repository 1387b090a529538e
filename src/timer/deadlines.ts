import type { NativeSync } from './nativeSync';
import type { PomodoroControl } from './pomodoroControl';
import type { RunControl } from './runControl';
import type { TimerCore } from './timerCore';

/** How long the native side may take to end a countdown that is its own. */
const NATIVE_GRACE_MS = 5000;
/** Without a native side, a countdown that ended earlier than this was made known by a notice. */
const FRESH_MS = 2000;

/** Gives the function that ends the run or the break whose time is up. */
export function createDeadlines(
  core: TimerCore,
  control: RunControl,
  { sync }: NativeSync,
  pomodoro: PomodoroControl,
): () => void {
  const { run, facts, plans, clock, services } = core;
  const { native, notifications } = services;

  function endCountdown(): void {
    if (plans.sessionAlarm) {
      native.startAlarm(facts.settings.focus_alarm_uri, run.subject);
      facts.isAlarmRinging = true;
    }
    control.stop({ notice: native.widgetAvailable || overrunMs() < FRESH_MS, dialog: true });
  }

  function endStopwatch(): void {
    control.stop({ notice: true, dialog: false });
    void notifications.notifyAutoStopped(Math.round(core.stopwatchCapMs() / 3_600_000));
  }

  const overrunMs = () =>
    run.running && !run.paused ? clock.elapsed() - (run.target || core.stopwatchCapMs()) : -1;

  return () => {
    const breakEnd = facts.pomo?.breakEnd;
    const isBlockOver = core.isFocusBlock() && overrunMs() >= 0;
    if (isBlockOver || (breakEnd && services.now() >= breakEnd)) return pomodoro.advance();
    if (overrunMs() < 0) return;
    // The native side may have ended it by now.
    sync();
    if (overrunMs() < (run.nativeOwned ? NATIVE_GRACE_MS : 0)) return;
    if (run.target > 0) endCountdown();
    else endStopwatch();
  };
}

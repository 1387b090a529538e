/*
 * Brings the timer, its notices and its stored sessions up to date as the app is opened or left.
 * Both handlers await the day rollover check before saving finished runs, so if the check rejects,
 * the save doesn't start.
 */
import { flushAnalytics } from '@/core/analytics';
import type { Deadlines } from './deadlines';
import type { NativeSync } from './nativeSync';
import type { RunControl } from './runControl';
import type { SessionBook } from './sessionBook';
import type { SettingsControl } from './settingsControl';
import type { TimerCore } from './timerCore';

/** What the timer does when the app is opened and left. */
export function createVisibilityReactions(
  core: TimerCore,
  book: SessionBook,
  control: RunControl,
  nativeSync: NativeSync,
  settings: SettingsControl,
  { endWhatIsDue, checkDayRollover }: Deadlines,
) {
  const { run, facts, changed, services } = core;
  const { native, notifications } = services;

  return {
    async opened(): Promise<void> {
      // The widget state holds this flag as text, so a missing value counts as not ringing.
      facts.isAlarmRinging = native.getWidgetState().alarmRinging === 'true';
      nativeSync.sync();
      endWhatIsDue();
      // Not awaited, so the steps below don't wait for the notification to go.
      void notifications.cancelTimerNotification();
      await settings.followDevice();
      await checkDayRollover();
      await book.saveFinishedRuns();
    },

    async left(): Promise<void> {
      changed();
      control.showNotice();
      // Between two focus blocks, a cycle is set but no run is going.
      if (!run.running && facts.pomo) native.pomodoroCommand('notify');
      flushAnalytics();
      await checkDayRollover();
      await book.saveFinishedRuns();
    },
  };
}

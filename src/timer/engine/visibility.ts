import { flushAnalytics } from '@/core/analytics';
import { getTodayKey } from '@/utils/dayKeys';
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
  { endWhatIsDue, checkDay }: Deadlines,
) {
  const { run, facts, changed, services } = core;
  const { native, notifications, reminders, store } = services;

  async function protectStreak(): Promise<void> {
    const streak = await store.getStreak();
    const studied = await store.getTotalDurationByDate(getTodayKey());
    if (studied === 0 && streak > 0) await reminders.scheduleStreakSaverReminder(streak);
    else await reminders.cancelStreakSaverReminder();
  }

  return {
    async opened(): Promise<void> {
      facts.isAlarmRinging = native.getWidgetState().alarmRinging === 'true';
      nativeSync.sync();
      endWhatIsDue();
      void notifications.cancelTimerNotification();
      void reminders.cancelReEngagementReminders();
      await settings.followDevice();
      await checkDay();
      await book.saveFinishedRuns();
    },

    async left(): Promise<void> {
      changed();
      control.showNotice();
      if (!run.running && facts.pomo) native.pomodoroCommand('notify');
      flushAnalytics();
      const { comeback_nudges_enabled, streak_protection_enabled } = facts.settings;
      if (comeback_nudges_enabled) void reminders.scheduleReEngagementReminders();
      await book.saveFinishedRuns();
      if (streak_protection_enabled && !run.running) await protectStreak();
    },
  };
}

import { useEffect, useEffectEvent } from 'react';
import { firstFrame } from '@/core/firstFrame';
import { useTranslation } from '@/core/i18n';
import { appState } from '@/platform/appState';
import { getStreak } from '@/store/queries';
import { useStudyTimer } from '../useStudyTimer';
import { notifications } from './notifications';
import { reminderSettings, reminders } from './reminders';

/** Writes the daily reminders anew when what they say or when they come may have changed. */
export function useStudyReminders(): void {
  const { language } = useTranslation();
  const loaded = useStudyTimer((state) => state.settingsLoaded);
  // Reminders name the streak, which a wipe or a restore may end or bring.
  const hasStreak = useStudyTimer((state) => state.streak > 0);
  const settings = useStudyTimer((state) => state.settings);
  const { reminders_enabled, reminder_time, reminder_days, study_days } = settings;

  const syncReminders = useEffectEvent((streak: number) =>
    reminders.syncDailyStudyReminders(reminderSettings(settings, streak)),
  );
  useEffect(() => {
    if (!loaded) return;
    let isLatest = true;
    const sync = async () => {
      await firstFrame;
      await notifications.ensureNotificationChannels();
      await notifications.ensureNotificationCategories();
      const streak = reminders_enabled ? await getStreak().catch(() => 0) : 0;
      if (!isLatest) return;
      await syncReminders(streak);
    };
    const syncQuietly = () => void sync().catch(() => {});
    syncQuietly();
    const unsubscribe = appState.subscribe((state) => {
      if (state === 'active' && reminders_enabled) syncQuietly();
    });
    return () => {
      isLatest = false;
      unsubscribe();
    };
  }, [loaded, reminders_enabled, reminder_time, reminder_days, study_days, language, hasStreak]);
}

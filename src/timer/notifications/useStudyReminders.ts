/*
 * Keeps the scheduled study reminders in step with the settings, streak, language and time zone.
 * Once the settings are loaded, an effect waits for the first frame, prepares the notification
 * channels and categories, and then writes the reminders. It does so again when a dependency
 * changes, or when the app becomes active with reminders enabled.
 */
import { useEffect, useEffectEvent } from 'react';
import { firstFrame } from '@/core/firstFrame';
import { useTranslation } from '@/core/i18n';
import { appState } from '@/platform/appState';
import { useStudyTimer } from '../useStudyTimer';
import { notifications } from './notifications';
import { reminderSettings, reminders } from './reminders';

/** Writes the daily reminders anew when what they say or when they come may have changed. */
export function useStudyReminders(): void {
  const { language } = useTranslation();
  const loaded = useStudyTimer((state) => state.settingsLoaded);
  const streak = useStudyTimer((state) => state.streak);
  const timeZone = useStudyTimer((state) => state.timeZone);
  const settings = useStudyTimer((state) => state.settings);
  const { reminders_enabled, reminder_time, reminder_days, study_days } = settings;

  const syncReminders = useEffectEvent(() =>
    reminders.syncDailyStudyReminders(reminderSettings(settings, streak)),
  );
  useEffect(() => {
    if (!loaded) return;
    // The cleanup clears this, so a sync still waiting for the frame or the channels writes
    // nothing once its effect has been replaced or unmounted.
    let isLatest = true;
    const sync = async () => {
      await firstFrame;
      await notifications.ensureNotificationChannels();
      await notifications.ensureNotificationCategories();
      if (isLatest) await syncReminders();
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
  }, [loaded, reminders_enabled, reminder_time, reminder_days, study_days, language, streak, timeZone]);
}

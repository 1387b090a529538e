/*
 * Sets up the notification channels and categories once settings have loaded, and again whenever
 * the language changes.
 */
import { useEffect } from 'react';
import { firstFrame } from '@/core/firstFrame';
import { useTranslation } from '@/core/i18n';
import { useStudyTimer } from '../useStudyTimer';
import { notifications } from './notifications';

/** Names the notifications' channels and buttons in the user's language. */
export function useNotificationWords(): void {
  const { language } = useTranslation();
  const loaded = useStudyTimer((state) => state.settingsLoaded);

  useEffect(() => {
    if (!loaded) return;
    // Waits for the first frame, then sets channels before categories. Both catch their own
    // failures, so the chain goes on.
    void firstFrame
      .then(notifications.ensureNotificationChannels)
      .then(notifications.ensureNotificationCategories);
  }, [loaded, language]);
}

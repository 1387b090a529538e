import { useEffect, useRef, useState } from 'react';
import { t } from '@/core/i18n';
import { appState } from '@/platform/appState';
import { openAppSettings } from '@/platform/open';
import type { NotificationPermission } from '@/timer/notifications/notificationPermission';
import { notifications } from '@/timer/notifications/notifications';
import { showAlert } from '@/ui';

const openSystemSettings = () => void openAppSettings?.().catch(() => {});

/** The permission to notify as the page knows it, and the two ways in which it asks. */
export function usePermission() {
  const [permission, setPermission] = useState<NotificationPermission>();
  const [triedInVain, setTriedInVain] = useState(false);
  // The system's dialog ends with a return to the foreground, whose read must not outrun the answer.
  const asking = useRef(false);

  useEffect(() => {
    const read = () => {
      if (!asking.current) void notifications.getNotificationPermission().then(setPermission);
    };
    read();
    return appState.subscribe((state) => state === 'active' && read());
  }, []);

  async function askFromCard() {
    asking.current = true;
    const { state, dialogShown } = await notifications
      .requestNotificationPermissionFromUser('settings_banner')
      .finally(() => {
        asking.current = false;
      });
    setPermission(state);
    if (state === 'granted' || dialogShown) return;
    setTriedInVain(true);
    openSystemSettings();
  }

  async function askForReminders() {
    const state = await notifications.primeNotifications('settings_reminders');
    setPermission(state);
    if (state !== 'blocked') return;
    showAlert({
      title: t('settings.notifications.blockedTitle'),
      ...(openAppSettings && {
        message: t('settings.notifications.blockedMessage'),
        buttons: [
          { label: t('settings.notifications.notNow'), variant: 'secondary' },
          { label: t('settings.notifications.openSettings'), onPress: openSystemSettings },
        ],
      }),
    });
  }

  return {
    isMissing: permission === 'askable' || permission === 'blocked',
    /** Only the system's settings can help. */
    isBlocked: permission === 'blocked' && triedInVain,
    /** Missing where a press could lead nowhere. */
    askFromCard: permission === 'blocked' && !openAppSettings ? undefined : askFromCard,
    askForReminders,
  };
}

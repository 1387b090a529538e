import { useEffect, useRef, useState } from 'react';
import { appState } from '@/platform/appState';
import { openAppSettings } from '@/platform/open';
import { openSystemSettings } from './askToNotify';
import type { NotificationPermission } from './notificationPermission';
import { notifications } from './notifications';

/** The permission to notify, and the function with which a page's `PermissionCard` asks for it. */
export function usePermission() {
  const [permission, setPermission] = useState<NotificationPermission>();
  const [triedInVain, setTriedInVain] = useState(false);
  // Whether the system is asking. Its dialog ends with a return to the foreground, where a read might
  // overtake the answer.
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

  return {
    isMissing: permission === 'askable' || permission === 'blocked',
    /** Whether only the system's settings can help. */
    isBlocked: permission === 'blocked' && triedInVain,
    /** Missing if notifications are blocked and the app can't open the settings: a press would do nothing. */
    askFromCard: permission === 'blocked' && !openAppSettings ? undefined : askFromCard,
    setPermission,
  };
}

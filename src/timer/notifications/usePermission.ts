import { useEffect, useRef, useState } from 'react';
import { appState } from '@/platform/appState';
import { openAppSettings } from '@/platform/open';
import { openSystemSettings } from './askToNotify';
import type { NotificationPermission } from './notificationPermission';
import { notifications } from './notifications';

/** The permission to notify as the page knows it, and the way in which its card asks for it. */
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

  return {
    isMissing: permission === 'askable' || permission === 'blocked',
    /** Only the system's settings can help. */
    isBlocked: permission === 'blocked' && triedInVain,
    /** Missing where a press could lead nowhere. */
    askFromCard: permission === 'blocked' && !openAppSettings ? undefined : askFromCard,
    setPermission,
  };
}

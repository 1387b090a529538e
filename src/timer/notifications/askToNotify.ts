import { t } from '@/core/i18n';
import { openAppSettings } from '@/platform/open';
import { showAlert } from '@/ui';
import type { NotificationPermission, PermissionSource } from './notificationPermission';
import { notifications } from './notifications';

export const openSystemSettings = () => void openAppSettings?.().catch(() => {});

/**
 * Asks for the permission when the user turns on something that needs it. If the system no longer shows its
 * request, a dialog says what won't work, and leads to the system's settings. In a browser, it only says
 * where to allow notifications.
 */
export async function askToNotify(
  source: PermissionSource,
  consequence: string,
): Promise<NotificationPermission> {
  const permission = await notifications.primeNotifications(source);
  if (permission === 'blocked') {
    showAlert({
      title: t('settings.notifications.blockedTitle'),
      ...(openAppSettings
        ? {
            message: consequence,
            buttons: [
              { label: t('settings.notifications.notNow'), variant: 'secondary' },
              { label: t('settings.notifications.openSettings'), onPress: openSystemSettings },
            ],
          }
        : { message: t('settings.notifications.permissionCardBrowser') }),
    });
  }
  return permission;
}

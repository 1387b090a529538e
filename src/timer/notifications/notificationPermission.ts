import { AnalyticsEvents, type track } from '@/core/analytics';
import { logger } from '@/core/logger';
import type { NotificationDevice, PermissionAnswer } from '@/platform/notifications';

/** Whether notifications are allowed and, if not, whether the system can still ask the user. */
export type NotificationPermission = 'granted' | 'askable' | 'blocked';

export type PermissionSource =
  'timer_start' | 'settings_reminders' | 'settings_banner' | 'focus_alarm' | 'onboarding';

interface Parts {
  readonly device: Pick<NotificationDevice, 'getPermission' | 'requestPermission'>;
  readonly track: typeof track;
  readonly now: () => number;
}

// The system answers a request faster than this when it shows no dialog.
const DIALOG_MIN_MS = 800;

const permissionFromResponse = ({ status, canAskAgain }: PermissionAnswer): NotificationPermission => {
  if (status === 'granted') return 'granted';
  return canAskAgain ? 'askable' : 'blocked';
};

/** Reads and requests the permission to show notifications. None of these calls rejects. */
export function createNotificationPermission({ device, track: report, now }: Parts) {
  let granted = false;
  let blockedReported = false;

  const reportPermission = (outcome: 'granted' | 'denied' | 'blocked', source: PermissionSource) =>
    report(AnalyticsEvents.notificationPermissionAsked, { outcome, source });

  function noted(answer: PermissionAnswer): NotificationPermission {
    const permission = permissionFromResponse(answer);
    if (permission === 'granted') granted = true;
    return permission;
  }

  async function getNotificationPermission(): Promise<NotificationPermission> {
    if (granted) return 'granted';
    try {
      return noted(await device.getPermission());
    } catch {
      return 'blocked';
    }
  }

  /** Asks the user only when the system would really show its request. */
  async function primeNotifications(source: PermissionSource): Promise<NotificationPermission> {
    const permission = await getNotificationPermission();
    if (permission === 'blocked' && !blockedReported) {
      blockedReported = true;
      reportPermission('blocked', source);
    }
    if (permission !== 'askable') return permission;
    try {
      const answer = noted(await device.requestPermission());
      reportPermission(answer === 'granted' ? 'granted' : 'denied', source);
      return answer;
    } catch {
      return 'blocked';
    }
  }

  /**
   * Requests the permission even if the system says that it can't ask any more. If no dialog shows, only the
   * system's settings can help.
   */
  async function requestNotificationPermissionFromUser(
    source: PermissionSource,
  ): Promise<{ state: NotificationPermission; dialogShown: boolean }> {
    if ((await getNotificationPermission()) === 'granted') return { state: 'granted', dialogShown: false };
    try {
      const askedAt = now();
      const answer = await device.requestPermission();
      const took = now() - askedAt;
      const dialogShown = took > DIALOG_MIN_MS;
      logger.debug(
        `[NOTIF] permission request: ${answer.status} canAskAgain=${answer.canAskAgain} ${took}ms dialogShown=${dialogShown}`,
      );
      const permission = noted(answer);
      const refusal = dialogShown ? 'denied' : 'blocked';
      reportPermission(permission === 'granted' ? 'granted' : refusal, source);
      return { state: permission === 'granted' || dialogShown ? permission : 'blocked', dialogShown };
    } catch (error) {
      logger.debug('[NOTIF] permission request failed:', error);
      return { state: 'blocked', dialogShown: false };
    }
  }

  return { getNotificationPermission, primeNotifications, requestNotificationPermissionFromUser };
}

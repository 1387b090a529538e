import { t } from '@/core/i18n';
import { widgetBridge } from '@/modules/marlevo-widget';
import { reachesClosedApp } from '@/platform/wakeUps';
import { askToNotify } from '@/timer/notifications/askToNotify';

/** Whether a notification plays the alarm sound, because the phone has no native module that can. */
export const ringsByNotification = reachesClosedApp && !widgetBridge.ringtonePickerAvailable;

/** Asks for the permission to notify if the alarm needs it. Call this when the user switches the alarm on. */
export const askForAlarm = async () =>
  ringsByNotification ? askToNotify('focus_alarm', t('settings.focusAlarm.needsNotifications')) : undefined;

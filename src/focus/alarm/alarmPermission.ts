import { t } from '@/core/i18n';
import { widgetBridge } from '@/modules/marlevo-widget';
import { reachesClosedApp } from '@/platform/wakeUps';
import { askToNotify } from '@/timer/notifications/askToNotify';

/** Only the native module rings by itself. */
export const ringsByNotification = reachesClosedApp && !widgetBridge.ringtonePickerAvailable;

/** For when the user switches the alarm on. */
export const askForAlarm = async () =>
  ringsByNotification ? askToNotify('focus_alarm', t('settings.focusAlarm.needsNotifications')) : undefined;

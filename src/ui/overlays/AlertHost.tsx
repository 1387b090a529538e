import { useSyncExternalStore } from 'react';
import { useTranslation } from '@/core/i18n';
import { AppDialog } from './AppDialog';
import { closeAlert, currentAlert, subscribeToAlerts } from './alert';

/** Draws what `showAlert` was given. */
export function AlertHost() {
  const { t } = useTranslation();
  const alert = useSyncExternalStore(subscribeToAlerts, currentAlert, currentAlert);
  if (!alert) return null;
  const { id, title, message, buttons = [{ label: t('settings.account.ok') }] } = alert;
  return (
    <AppDialog
      key={id}
      visible
      title={title}
      message={message}
      onRequestClose={() => closeAlert(id)}
      buttons={buttons.map((button) => ({
        ...button,
        onPress() {
          closeAlert(id);
          button.onPress?.();
        },
      }))}
    />
  );
}

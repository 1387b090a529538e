/*
 * Turns each current alert into an `AppDialog`, and calls `closeAlert` with its id on a dismissal
 * or a button press.
 */
import { useSyncExternalStore } from 'react';
import { useTranslation } from '@/core/i18n';
import { AppDialog } from './AppDialog';
import { closeAlert, currentAlerts, subscribeToAlerts } from './alert';

/** Shows the alerts that were passed to `showAlert`. */
export function AlertHost() {
  const { t } = useTranslation();
  const alerts = useSyncExternalStore(subscribeToAlerts, currentAlerts, currentAlerts);
  return alerts.map(({ id, buttons = [{ label: t('settings.account.ok') }], ...alert }) => (
    <AppDialog
      key={id}
      visible
      {...alert}
      onRequestClose={() => closeAlert(id)}
      buttons={buttons.map((button) => ({
        ...button,
        // Closes first, so that the alert is dismissed even if the button's own handler throws.
        onPress() {
          closeAlert(id);
          button.onPress?.();
        },
      }))}
    />
  ));
}

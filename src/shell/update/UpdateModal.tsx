/*
 * Shows the update dialog for as long as the context's `updateAvailable` is true. It has no state
 * of its own, and each way out of it calls `dismissUpdate`.
 */
import { useEffect } from 'react';
import { AnalyticsEvents, track } from '@/core/analytics';
import { useTranslation } from '@/core/i18n';
import { AppDialog } from '@/ui';
import { useUpdate } from './useUpdate';
import { useUpdateMessage } from './useUpdateMessage';

/** The update prompt that can be postponed. */
export function UpdateModal() {
  const { t } = useTranslation();
  const { updateAvailable, dismissUpdate, openStore } = useUpdate();
  const message = useUpdateMessage('available');
  // The component stays mounted while the dialog is closed, so the event depends on the flag and
  // not on mounting.
  useEffect(() => {
    if (updateAvailable) track(AnalyticsEvents.appUpdatePromptShown, { type: 'soft' });
  }, [updateAvailable]);

  // Doesn't wait for the store, so the dialog closes even if opening the store fails.
  function update() {
    openStore();
    dismissUpdate();
  }
  return (
    <AppDialog
      visible={updateAvailable}
      icon="rocket-launch-outline"
      title={t('misc.update.availableTitle')}
      message={message}
      onRequestClose={dismissUpdate}
      buttons={[
        { label: t('misc.update.updateNow'), onPress: update },
        { label: t('misc.update.later'), variant: 'secondary', onPress: dismissUpdate },
      ]}
    />
  );
}

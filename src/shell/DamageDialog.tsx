/*
 * Waits for `isResetAsked` in the shared `damage` store, asks for confirmation, then replaces the
 * database, reads the data in again and starts a sync, in that order.
 */
import { useState } from 'react';
import { useStore } from 'zustand';
import { recoverDatabase } from '@/account/startAfresh';
import { cloudSyncStore } from '@/account/useCloudSync';
import { damage } from '@/core/damage';
import { useTranslation } from '@/core/i18n';
import { logger } from '@/core/logger';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { ConfirmModal, showSaveFailed } from '@/ui';

/** Opened from an error page. Replaces a damaged database with a new one, after a confirmation. */
export function DamageDialog() {
  const { t } = useTranslation();
  const { isResetAsked } = useStore(damage);
  // A load that failed is repeated as a whole. Otherwise the state that is already loaded is
  // refreshed.
  const readIn = useStudyTimer((state) =>
    state.loadFailed ? state.retryLoad : state.refreshAfterRemoteChange,
  );
  // While this is true, cancelling does nothing, so the dialog stays until the reset ends.
  const [isRunning, setRunning] = useState(false);

  const close = () => damage.setState({ isResetAsked: false });
  async function reset(): Promise<void> {
    setRunning(true);
    try {
      await recoverDatabase();
      damage.setState({ isFound: false });
      await readIn();
      // Not awaited, so the dialog closes without waiting for the sync.
      void cloudSyncStore.getState().syncNow();
    } catch (error) {
      logger.error('[reset] the damaged database could not be replaced:', error);
      showSaveFailed();
    }
    // Also reached after a failure, since the error was caught above.
    setRunning(false);
    close();
  }

  return (
    <ConfirmModal
      isDanger
      visible={isResetAsked}
      title={t('settings.about.resetTitle')}
      message={t('misc.errorBoundary.resetMessage')}
      confirming={isRunning}
      onCancel={() => isRunning || close()}
      onConfirm={reset}
    />
  );
}

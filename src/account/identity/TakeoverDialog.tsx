/*
 * Shows a confirmation while the `takeover` store holds an `accept` function, which
 * `startForOwner` puts there before sync starts. Confirming runs that function, which clears the
 * store first, so the dialog disappears before the remaining steps are done.
 */
import { useStore } from 'zustand';
import { useTranslation } from '@/core/i18n';
import { logger } from '@/core/logger';
import { ConfirmModal } from '@/ui';
import { useAccount } from '../useAccount';
import { takeover } from './deviceOwner';

/** Asks before an account gets sessions that this device synced with another account. Declining signs out. */
export function TakeoverDialog() {
  const { t } = useTranslation();
  const { signOut } = useAccount();
  // Declining leaves the store alone: `startForOwner` clears it when the account's scope closes.
  const { accept } = useStore(takeover);
  return (
    <ConfirmModal
      visible={accept !== undefined}
      title={t('settings.account.otherAccountTitle')}
      message={t('settings.account.otherAccountMessage')}
      confirmLabel={t('settings.backup.merge')}
      cancelLabel={t('settings.account.signOut')}
      onConfirm={() => void accept?.()}
      onCancel={() => signOut().catch((error) => logger.warn('[account] signOut failed:', error))}
    />
  );
}

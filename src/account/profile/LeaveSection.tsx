/*
 * Lets the user sign out or delete the account, each after a confirmation. A row sets the action
 * and opens the dialog, confirming runs the action, and the result either closes the dialog or
 * swaps it for a second one that explains the failure. Both actions share one dialog and one
 * sequence of steps.
 */
import { useState } from 'react';
import { useTranslation } from '@/core/i18n';
import { logger } from '@/core/logger';
import { ConfirmModal, SettingsRow, SettingsSection } from '@/ui';
import { useAccount } from '../useAccount';

/** Rows to sign out and to delete the account. Both ask for confirmation. */
export function LeaveSection() {
  const { t } = useTranslation();
  const { isSignedIn, signOut, deleteAccount } = useAccount();
  // Kept apart from the step, so that the dialog keeps its texts when the step goes back to
  // "closed".
  const [action, setAction] = useState<'signOut' | 'delete'>('signOut');
  const [step, setStep] = useState<'closed' | 'asking' | 'running' | 'failed'>('closed');
  const [isUserLeft, setIsUserLeft] = useState(false);
  const isDelete = action === 'delete';

  function ask(next: typeof action): void {
    setAction(next);
    // Clears the result of an earlier attempt, which would otherwise choose the wrong failure
    // message if the next one rejects.
    setIsUserLeft(false);
    setStep('asking');
  }
  function confirm(): void {
    setStep('running');
    (isDelete ? deleteAccount() : signOut()).then(
      (isAllGone) => {
        // Only an explicit `false` means that the user is left over. A result of `undefined`
        // counts as success.
        const isLeft = isAllGone === false;
        setIsUserLeft(isLeft);
        setStep(isLeft ? 'failed' : 'closed');
      },
      (error) => {
        logger.warn(`[account] ${action} failed:`, error);
        // The texts of the failure dialog are about deleting, so a sign-out that fails is only
        // logged.
        setStep(isDelete ? 'failed' : 'closed');
      },
    );
  }
  // While the action runs, the dialog can't be dismissed, so its result isn't missed.
  const close = () => step !== 'running' && setStep('closed');

  // The dialogs stand outside the check for being signed in: the failure message can still be
  // shown when the rows are gone.
  return (
    <>
      {isSignedIn && (
        <SettingsSection title={t('settings.account.accountSection')} variant="rows">
          <SettingsRow
            divider
            icon="logout"
            label={t('settings.account.signOut')}
            onPress={() => ask('signOut')}
          />
          <SettingsRow
            destructive
            icon="delete-outline"
            label={t('settings.account.delete')}
            onPress={() => ask('delete')}
          />
        </SettingsSection>
      )}
      <ConfirmModal
        visible={step === 'asking' || step === 'running'}
        isDanger={isDelete}
        title={t(`settings.account.${action}Title`)}
        message={t(`settings.account.${action}Message`)}
        confirmLabel={t(isDelete ? 'settings.account.deleteConfirm' : 'settings.account.signOut')}
        cancelLabel={t('settings.account.cancel')}
        confirming={step === 'running'}
        onConfirm={confirm}
        onCancel={close}
      />
      <ConfirmModal
        visible={step === 'failed'}
        title={t('settings.account.deleteFailedTitle')}
        message={t(`settings.account.${isUserLeft ? 'deleteUserLeft' : 'deleteFailedMessage'}`)}
        confirmLabel={t('settings.account.ok')}
        onConfirm={close}
        onCancel={close}
      />
    </>
  );
}

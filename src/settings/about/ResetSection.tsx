/*
 * Walks through a reset of the user's data as a small state machine: closed, asking, running, then
 * closed again or failed. `ask` gathers what the dialog must say before it opens, and `reset`
 * hands the work to `resetData`, whose returned text key decides the last step.
 */
import { useState } from 'react';
import { reachesOtherDevices } from '@/account/startAfresh';
import { useCloudSync } from '@/account/useCloudSync';
import { dirIcon } from '@/core/direction';
import { type PlainTextKey, useTranslation } from '@/core/i18n';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { ConfirmModal, Icon, SettingsRow, SettingsSection } from '@/ui';
import { resetData } from './resetData';

/** Erases all of the user's data, after a confirmation. */
export function ResetSection() {
  const { t } = useTranslation();
  const wipeData = useStudyTimer((state) => state.wipeData);
  const { enabled } = useCloudSync();
  // Whether sync was on when the question was asked. The warning and the reset both use this copy,
  // so the reset does what the user agreed to even if sync changes meanwhile.
  const [onServer, setOnServer] = useState(false);
  const [isGoneEverywhere, setGoneEverywhere] = useState(false);
  const [step, setStep] = useState<'closed' | 'asking' | 'running' | 'failed'>('closed');
  const [failure, setFailure] = useState<PlainTextKey>('misc.errorBoundary.message');

  async function ask() {
    setOnServer(enabled);
    // Awaited before the dialog opens, so its message doesn't change under the reader.
    setGoneEverywhere(await reachesOtherDevices(enabled));
    setStep('asking');
  }
  async function reset() {
    setStep('running');
    const problem = await resetData(onServer, wipeData);
    // Set only on failure; a success returns undefined.
    if (problem) setFailure(problem);
    setStep(problem ? 'failed' : 'closed');
  }
  // Closes either dialog, but does nothing during a reset, which can't be called off midway.
  const close = () => step !== 'running' && setStep('closed');
  return (
    <>
      <SettingsSection title={t('settings.about.dangerZone')} variant="rows">
        <SettingsRow
          destructive
          icon="delete-outline"
          label={t('settings.about.resetRow')}
          right={<Icon name={dirIcon('chevron-right')} size={22} color="danger" />}
          onPress={ask}
        />
      </SettingsSection>
      <ConfirmModal
        isDanger
        visible={step === 'asking' || step === 'running'}
        title={t('settings.about.resetTitle')}
        message={[
          t(onServer ? 'settings.about.resetMessageCloud' : 'settings.about.resetMessage'),
          t(isGoneEverywhere ? 'settings.about.resetElsewhere' : 'settings.about.resetSignedOut'),
        ].join('\n\n')}
        confirming={step === 'running'}
        onCancel={close}
        onConfirm={reset}
      />
      <ConfirmModal
        visible={step === 'failed'}
        title={t('settings.account.deleteFailedTitle')}
        message={t(failure)}
        confirmLabel={t('settings.account.ok')}
        onCancel={close}
        onConfirm={close}
      />
    </>
  );
}

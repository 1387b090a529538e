/*
 * Draws the three rows that save, share and import a backup, and reports the outcome in the dialog
 * handed in by the parent. Export and share go straight from the tap to `run`, while import first
 * asks for a mode, and for a replacement asks a second time, before `runImport` opens the file
 * picker. `run` owns the one piece of state, `running`, which locks the rows until the work has
 * settled.
 */
import { useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { AnalyticsEvents, track } from '@/core/analytics';
import { useTranslation } from '@/core/i18n';
import { logger } from '@/core/logger';
import { useTheme } from '@/core/theme';
import { wait } from '@/core/time';
import { Divider, ListRow, MODAL_DISMISS_MS } from '@/ui';
import { reachesOtherDevices } from '../startAfresh';
import { cloudSyncStore } from '../useCloudSync';
import { exportBackup, importBackup, shareBackup } from './backupFiles';
import { getBackupErrorMessage } from './envelope';
import type { MergeMode } from './merge';
import { ALERT_RED, type CardDialog } from './useCardDialog';

/**
 * The names are also parts of translation keys: `row` turns 'export' into
 * `settings.backup.exportRow` and `settings.backup.exportRowDesc`, so a new action needs both
 * texts.
 */
type Action = 'export' | 'drive' | 'import';

/** Rows to export, share and import a backup file. Only one of these actions can run at a time. */
export function FileRows({ dialog }: { dialog: CardDialog }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const [running, setRunning] = useState<Action>();

  // `work` must be async, so that an error thrown anywhere in it arrives as a rejection. `finally`
  // comes after `catch`, which unlocks the rows after a failure too.
  function run(action: Action, work: () => Promise<void>, failed: (error: unknown) => void): void {
    setRunning(action);
    work()
      .catch((error) => {
        logger.warn(`[Backup] ${action} failed:`, error);
        failed(error);
      })
      .finally(() => setRunning(undefined));
  }

  function handleExport(): void {
    track(AnalyticsEvents.backupExportTapped);
    run(
      'export',
      async () => {
        // A cancelled save is no error and ends without a message. Real failures reject and reach
        // the callback below.
        if ((await exportBackup()) !== 'saved') return;
        dialog.showSuccess(t('settings.backup.savedTitle'), t('settings.backup.savedMessage'));
      },
      () =>
        dialog.showError(t('settings.backup.exportFailedTitle'), t('settings.backup.exportFailedMessage')),
    );
  }

  function handleSaveToDrive(): void {
    track(AnalyticsEvents.backupDriveTapped);
    run(
      'drive',
      async () => {
        // Only a missing share sheet needs a message here: false is a normal result, not a
        // rejection.
        if (await shareBackup()) return;
        dialog.showError(
          t('settings.backup.sharingUnavailableTitle'),
          t('settings.backup.sharingUnavailableMessage'),
        );
      },
      () => dialog.showError(t('settings.backup.saveFailedTitle'), t('settings.backup.saveFailedMessage')),
    );
  }

  function runImport(mode: MergeMode): void {
    dialog.close();
    // The wait for the closing dialog is part of the work, so the rows are already locked while it
    // fades out.
    run(
      'import',
      async () => {
        // A file picker that opens while the dialog fades out would leave the dialog stuck on the screen.
        await wait(MODAL_DISMISS_MS);
        const result = await importBackup(mode);
        // No file was picked, so nothing has changed and there is nothing to report.
        if (!result) return;
        dialog.showSuccess(
          t('settings.backup.importCompleteTitle'),
          mode === 'replace'
            ? t('settings.backup.importRestored')
            : t('settings.backup.importMerged', { count: result.sessionsAdded }),
        );
      },
      (error) => dialog.showError(t('settings.backup.importFailedTitle'), getBackupErrorMessage(error)),
    );
  }

  const cancel = { label: t('settings.shared.cancel'), variant: 'secondary', onPress: dialog.close } as const;

  async function confirmReplace(): Promise<void> {
    // Awaited before the dialog is shown, because the answer decides whether the message gets its
    // second paragraph.
    const isGoneEverywhere = await reachesOtherDevices(cloudSyncStore.getState().enabled);
    dialog.show({
      icon: 'alert-octagon',
      iconColor: ALERT_RED,
      title: t('settings.backup.replaceTitle'),
      message: [
        t('settings.backup.replaceMessage'),
        ...(isGoneEverywhere ? [t('settings.about.resetElsewhere')] : []),
      ].join('\n\n'),
      buttons: [
        {
          label: t('settings.backup.replaceEverything'),
          variant: 'destructive',
          onPress: () => runImport('replace'),
        },
        cancel,
      ],
    });
  }

  function handleImport(): void {
    track(AnalyticsEvents.backupImportTapped);
    // The mode is chosen before any file is read. Merging starts from here, but replacing leads to
    // `confirmReplace` first.
    dialog.show({
      icon: 'tray-arrow-down',
      iconColor: 'primary',
      title: t('settings.backup.importTitle'),
      message: t('settings.backup.importMessage'),
      buttons: [
        { label: t('settings.backup.merge'), onPress: () => runImport('merge') },
        { label: t('settings.backup.replace'), variant: 'destructive', onPress: confirmReplace },
        cancel,
      ],
    });
  }

  // Any running action disables all three rows, but only its own row shows the spinner.
  const row = (action: Action) =>
    ({
      title: t(`settings.backup.${action}Row`),
      subtitle: t(`settings.backup.${action}RowDesc`),
      minHeight: 64,
      haptic: 'light',
      disabled: running !== undefined,
      trailing: running === action ? <ActivityIndicator size="small" color={colors.primary} /> : undefined,
    }) as const;

  return (
    <>
      <ListRow {...row('export')} icon="tray-arrow-up" onPress={handleExport} />
      <Divider inset="text" />
      <ListRow {...row('drive')} icon="cloud-upload-outline" onPress={handleSaveToDrive} />
      <Divider inset="text" />
      <ListRow {...row('import')} icon="tray-arrow-down" onPress={handleImport} />
    </>
  );
}

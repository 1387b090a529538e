import { AnalyticsEvents, track } from '@/core/analytics';
import { t } from '@/core/i18n';
import { documents } from '@/platform/documents';
import { dataChanged } from '@/timer/signals';
import { ymd } from '@/utils/dayKeys';
import { deleteCloudData } from '../deleteCloudData';
import { refreshAfterRemoteChange } from '../refreshApp';
import { startAfresh } from '../startAfresh';
import { cloudSyncStore } from '../useCloudSync';
import { type BackupEnvelope, validate } from './envelope';
import { type MergeMode, type MergeResult, merge } from './merge';
import { serialize } from './serialize';

const fileName = () => `marlevo-backup-${ymd(new Date())}`;

export async function exportBackup() {
  const outcome = await documents.save(fileName(), await serialize());
  if (outcome !== 'cancelled') track(AnalyticsEvents.backupExported, { channel: 'file' });
  return outcome;
}

/** Resolves to whether the device has a share sheet. */
export async function shareBackup(): Promise<boolean> {
  const isShared = await documents.share(
    fileName(),
    await serialize(),
    t('settings.backup.shareDialogTitle'),
  );
  if (isShared) track(AnalyticsEvents.backupExported, { channel: 'share' });
  return isShared;
}

const replaceWith = (envelope: BackupEnvelope) =>
  startAfresh(async () => {
    // Or the next full pull would bring back what the backup lacks.
    if (cloudSyncStore.getState().enabled) await deleteCloudData();
    return merge(envelope, 'replace');
  });

/** Null when the user picked no file. Nothing is touched before the file was read and found sound. */
export async function importBackup(mode: MergeMode): Promise<MergeResult | null> {
  const text = await documents.pick();
  if (text === null) return null;
  const envelope = validate(text);
  const result = await (mode === 'replace' ? replaceWith(envelope) : merge(envelope, mode));
  await refreshAfterRemoteChange();
  // What a file brought is news to the server and the drive.
  dataChanged.emit();
  track(AnalyticsEvents.backupImported, { mode, sessions_added: result.sessionsAdded });
  return result;
}

import { AnalyticsEvents, track } from '@/core/analytics';
import { CloudError } from '@/core/api';
import { t } from '@/core/i18n';
import { whyRefused } from '@/core/refusal';
import { documents } from '@/platform/documents';
import { dataChanged } from '@/timer/signals';
import { ymd } from '@/utils/dayKeys';
import { refreshAfterRemoteChange } from '../refreshApp';
import { startAfresh } from '../startAfresh';
import { cloudSyncStore } from '../useCloudSync';
import { RefusedBackup, validate } from './envelope';
import { type MergeMode, type MergeResult, merge } from './merge';
import { serialize } from './serialize';

const fileName = () => `marlevo-backup-${ymd(new Date())}`;

export async function exportBackup() {
  const outcome = await documents.save(fileName(), await serialize());
  if (outcome !== 'cancelled') track(AnalyticsEvents.backupExported, { channel: 'file' });
  return outcome;
}

/** Resolves to false if the device has no share sheet. */
export async function shareBackup(): Promise<boolean> {
  const isShared = await documents.share(
    fileName(),
    await serialize(),
    t('settings.backup.shareDialogTitle'),
  );
  if (isShared) track(AnalyticsEvents.backupExported, { channel: 'share' });
  return isShared;
}

/** Returns null if the user picked no file. Changes nothing before the file has been read and validated. */
export async function importBackup(mode: MergeMode): Promise<MergeResult | null> {
  const text = await documents.pick();
  if (text === null) return null;
  const envelope = validate(text);
  const bringIn = () => merge(envelope, mode);
  const { enabled } = cloudSyncStore.getState();
  const result = await (mode === 'replace' ? startAfresh(enabled, bringIn) : bringIn()).catch(
    async (error) => {
      if (error instanceof CloudError) throw error;
      throw new RefusedBackup(error, await whyRefused('chat.errors.generic'));
    },
  );
  await refreshAfterRemoteChange();
  // Starts sync and backup, because the server and the drive don't have the file's data yet.
  dataChanged.emit();
  track(AnalyticsEvents.backupImported, { mode, sessions_added: result.sessionsAdded });
  return result;
}

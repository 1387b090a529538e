import { useTranslation } from '@/core/i18n';
import { useSetting } from '@/timer/useSetting';
import { SettingsRow } from '@/ui';
import { MAX_SUBJECT_LENGTH } from '@/utils/names';
import { lastSyncedLine } from '../lastSyncedLine';
import { useCloudSync } from '../useCloudSync';

/** Shows the status of server sync. A press syncs now. */
export function CloudSyncRow() {
  const { t } = useTranslation();
  const { status, syncNow } = useCloudSync();
  const isSyncing = status.state === 'syncing';
  const failed = status.state === 'error';
  // The server refuses such long names, so sessions of this subject stay on this device.
  const tooLong = useSetting('subjects').find((name) => name.length > MAX_SUBJECT_LENGTH);
  const excess = tooLong && t('chat.tooLong', { count: tooLong.length - MAX_SUBJECT_LENGTH });
  return (
    <SettingsRow
      icon={failed || excess ? 'cloud-alert' : 'cloud-sync-outline'}
      label={t(isSyncing ? 'settings.backup.syncing' : 'settings.backup.syncNow')}
      sublabel={
        failed
          ? t('settings.account.syncError')
          : excess
            ? `${excess}: ${tooLong}`
            : lastSyncedLine(status.lastSyncedAt, t)
      }
      disabled={isSyncing}
      onPress={() => void syncNow()}
    />
  );
}

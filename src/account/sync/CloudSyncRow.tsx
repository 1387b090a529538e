import { useTranslation } from '@/core/i18n';
import { SettingsRow } from '@/ui';
import { lastSyncedLine } from '../lastSyncedLine';
import { useCloudSync } from '../useCloudSync';

/** How server sync stands; a press runs it. */
export function CloudSyncRow() {
  const { t } = useTranslation();
  const { status, syncNow } = useCloudSync();
  const isSyncing = status.state === 'syncing';
  const failed = status.state === 'error';
  return (
    <SettingsRow
      icon={failed ? 'cloud-alert' : 'cloud-sync-outline'}
      label={t(isSyncing ? 'settings.backup.syncing' : 'settings.backup.syncNow')}
      sublabel={failed ? t('settings.account.syncError') : lastSyncedLine(status.lastSyncedAt, t)}
      disabled={isSyncing}
      onPress={() => void syncNow()}
    />
  );
}

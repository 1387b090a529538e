import { useTranslation } from '@/core/i18n';
import { space } from '@/core/tokens';
import { googleAccount } from '@/platform/googleAccount';
import { AppDialog, Divider, SettingsSection } from '@/ui';
import { AutoSyncRows } from '../drive/AutoSyncRows';
import { FileRows } from './FileRows';
import { useCardDialog } from './useCardDialog';

/** Rows for backup files and for the copy on the drive. `cloudOn`: the page shows server sync above them. */
export function BackupSyncCard({ cloudOn = false }: { cloudOn?: boolean }) {
  const { t } = useTranslation();
  const dialog = useCardDialog();
  return (
    <SettingsSection
      first={!cloudOn}
      variant="rows"
      title={t(cloudOn ? 'settings.backup.driveSection' : 'settings.backup.section')}
    >
      <FileRows dialog={dialog} />
      {googleAccount.isOffered && (
        <>
          <Divider inset="row" spacing={space.md} />
          <AutoSyncRows dialog={dialog} />
        </>
      )}
      <AppDialog {...dialog.props} />
    </SettingsSection>
  );
}

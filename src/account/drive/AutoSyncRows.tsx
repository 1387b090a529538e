/*
 * Draws the settings rows for automatic Drive backup and passes taps on to the Drive store. The
 * account, the switch's position, the sync status and the last sync time come from that store, so
 * the rows also follow syncs that start elsewhere. Only the wait for a toggle is local state.
 * Signing out clears the account and turns the switch off in the store, which removes the status
 * and buttons.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { AnalyticsEvents, track } from '@/core/analytics';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { space, stroke } from '@/core/tokens';
import { AppSwitch, Button, SettingsRow, showSaveFailed, Text } from '@/ui';
import type { CardDialog } from '../backup/useCardDialog';
import { lastSyncedLine } from '../lastSyncedLine';
import { signOutOfDrive, syncDriveNow, toggleAutoSync, useDrive } from './driveBackup';

/**
 * The switch for automatic backup. While backup is on and a Google account is known, also shows the backup's
 * status and buttons.
 */
export function AutoSyncRows({ dialog }: { dialog: CardDialog }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { account, autoSyncEnabled, driveConfigured, isSyncing, lastSyncedAt } = useDrive();
  const [toggling, setToggling] = useState(false);

  // The switch shows the store's value, not the tapped one. So it stays off if the build has no
  // Drive backup, or if signing in yields no account, in which case `toggleAutoSync` returns
  // without an error.
  async function toggle(enabling: boolean) {
    track(AnalyticsEvents.autoSyncTapped, { enabling });
    if (!driveConfigured) {
      return dialog.showError(
        t('settings.backup.notAvailableTitle'),
        t('settings.backup.notAvailableMessage'),
      );
    }
    // The spinner takes the switch's place, so it can't be tapped again meanwhile. When turning
    // on, that lasts through the sign-in and the first sync, because `toggleAutoSync` awaits both.
    setToggling(true);
    // The error is handled here, so the next line runs after a failure too and the switch comes
    // back.
    await toggleAutoSync(enabling).catch(() => showSaveFailed());
    setToggling(false);
  }

  async function syncNow() {
    // A failed sync gives null, which also returns here, so the dialog appears only if the sync
    // reports that nobody is signed in.
    if ((await syncDriveNow())?.status !== 'not_signed_in') return;
    dialog.showError(t('settings.backup.notSignedInTitle'), t('settings.backup.notSignedInMessage'));
  }

  const title = t('settings.backup.autoSync');
  return (
    <>
      <SettingsRow
        icon="sync"
        label={title}
        sublabel={
          account
            ? t('settings.backup.signedInAs', { email: account.email })
            : t('settings.backup.autoSyncDesc')
        }
        right={
          toggling ? (
            <ActivityIndicator size="small" color={colors.primary} style={styles.toggling} />
          ) : (
            <AppSwitch value={autoSyncEnabled} onValueChange={toggle} accessibilityLabel={title} />
          )
        }
      />
      {autoSyncEnabled && account && (
        <View style={[styles.footer, { borderColor: colors.border }]}>
          <View style={styles.status}>
            {isSyncing ? (
              <ActivityIndicator size="small" color={colors.primary} />
            ) : (
              <View style={[styles.dot, { backgroundColor: colors.success }]} />
            )}
            <Text variant="meta" color="textSecondary" numberOfLines={1} style={styles.line}>
              {isSyncing ? t('settings.backup.syncing') : lastSyncedLine(lastSyncedAt, t)}
            </Text>
          </View>
          <View style={styles.buttons}>
            <Button
              share
              variant="ghost"
              size="sm"
              icon="sync"
              label={t('settings.backup.syncNow')}
              loading={isSyncing}
              onPress={syncNow}
            />
            <Button
              share
              variant="secondary"
              size="sm"
              icon="logout"
              label={t('settings.backup.signOut')}
              onPress={() => signOutOfDrive().catch(() => showSaveFailed())}
            />
          </View>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  toggling: { marginHorizontal: space.md },
  footer: { borderTopWidth: stroke.thin, marginTop: space.md, padding: space.lg, paddingTop: space.md },
  status: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  dot: { width: 8, height: 8, borderRadius: 4 },
  line: { flex: 1 },
  buttons: { flexDirection: 'row', gap: 10, marginTop: space.md },
});

/*
 * Shows the account settings as sections that come and go with two separate conditions: a
 * signed-in user and enabled cloud sync. Both are read from hooks on each render, so the screen
 * follows a sign-in or sign-out without any code of its own. The only state it keeps is whether
 * the name dialog is open; the rows either open that dialog, navigate, or open the web app.
 */
import { router } from 'expo-router';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { WEB_APP_URL } from '@/core/config';
import { useTranslation } from '@/core/i18n';
import { logger } from '@/core/logger';
import { useContentPadding } from '@/core/useScreenMetrics';
import { openInAppBrowser } from '@/platform/open';
import { SettingsRow, SettingsSection } from '@/ui';
import { IdentityCard } from './profile/IdentityCard';
import { LeaveSection } from './profile/LeaveSection';
import { NameDialog } from './profile/NameDialog';
import { CloudSyncRow } from './sync/CloudSyncRow';
import { useAccount } from './useAccount';
import { useCloudSync } from './useCloudSync';

/**
 * The row's `onPress` doesn't wait for this promise, so a failure has to be caught here. Otherwise
 * it would become an unhandled rejection.
 */
const openWebApp = () =>
  openInAppBrowser(WEB_APP_URL).catch((error) => logger.warn('[account] failed to open page:', error));

export function AccountScreen() {
  const { t } = useTranslation();
  // `user` is null while nobody is signed in. `publish` in `account.ts` also turns an empty name
  // into null, which is why `??` is enough for the name row to offer adding one.
  const { user } = useAccount();
  const { enabled } = useCloudSync();
  const padding = useContentPadding();
  // The dialog stays mounted and is only switched by `visible`, so `onClose` has to set this back
  // to false before the row can open it again.
  const [isNaming, setIsNaming] = useState(false);
  return (
    <ScrollView contentContainerStyle={padding} showsVerticalScrollIndicator={false}>
      <IdentityCard />
      {user && (
        <SettingsSection title={t('settings.account.profileSection')} variant="rows">
          <SettingsRow
            icon="account-edit-outline"
            label={t('settings.account.nameRow')}
            sublabel={user.name ?? t('settings.account.nameAdd')}
            onPress={() => setIsNaming(true)}
          />
        </SettingsSection>
      )}
      {enabled && (
        <SettingsSection title={t('settings.account.syncSection')} variant="rows">
          <CloudSyncRow />
        </SettingsSection>
      )}
      {user && (
        <>
          <SettingsSection title={t('social.groups.privacyRow')} variant="rows">
            <SettingsRow
              divider
              icon="account-group-outline"
              label={t('social.screens.groups')}
              onPress={() => router.navigate('/friends')}
            />
            <SettingsRow
              icon="shield-account-outline"
              label={t('social.groups.privacyRow')}
              sublabel={t('social.groups.privacyRowSub')}
              onPress={() => router.navigate('/groups/privacy')}
            />
          </SettingsSection>
          {WEB_APP_URL !== '' && (
            <SettingsSection title={t('settings.account.webSection')} variant="rows">
              <SettingsRow
                icon="laptop"
                label={t('settings.account.webRow')}
                sublabel={t('settings.account.webRowSubtitle', {
                  url: WEB_APP_URL.replace(/^https?:\/\//, ''),
                })}
                onPress={openWebApp}
              />
            </SettingsSection>
          )}
        </>
      )}
      <LeaveSection />
      <NameDialog visible={isNaming} onClose={() => setIsNaming(false)} />
    </ScrollView>
  );
}

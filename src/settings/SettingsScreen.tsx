/*
 * Shows a scrolling page with a single support section, whose one row pushes the about page onto
 * the navigation stack. The padding comes from `useContentPadding`, so this page does without the
 * `SettingsPage` frame and sets up its own scroll view.
 */
import { router } from 'expo-router';
import { ScrollView } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { layout } from '@/core/tokens';
import { useContentPadding } from '@/core/useScreenMetrics';
import { SettingsRow, SettingsSection } from '@/ui';

export function SettingsScreen() {
  const { t } = useTranslation();
  const padding = useContentPadding(layout.headerGap);
  return (
    <ScrollView contentContainerStyle={padding} showsVerticalScrollIndicator={false}>
      <SettingsSection first title={t('settings.hub.support')} variant="rows">
        <SettingsRow
          icon="information-outline"
          label={t('settings.hub.about')}
          sublabel={t('settings.hub.aboutSubtitle')}
          onPress={() => router.push('/settings/about')}
        />
      </SettingsSection>
    </ScrollView>
  );
}

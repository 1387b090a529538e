import { useState } from 'react';
import { Image } from 'react-native';
import { isAnalyticsEnabled, setAnalyticsEnabled } from '@/core/analytics';
import { STORE_URL, SUPPORT_EMAIL, WEBSITE_URL } from '@/core/config';
import { type PlainTextKey, useTranslation } from '@/core/i18n';
import { logger } from '@/core/logger';
import { openFeedbackEmail, openStoreListing, shareApp } from '@/feedback/outreach';
import { openInAppBrowser } from '@/platform/open';
import { AppSwitch, Card, type GlyphName, SettingsRow, SettingsSection, Text } from '@/ui';
import { CURRENT_VERSION } from '@/utils/version';
import { ResetSection } from './about/ResetSection';
import { SettingsPage } from './page/SettingsPage';
import { settingsStyles } from './page/settingsStyles';

type Row = [icon: GlyphName, label: PlainTextKey, onPress: () => void];

const openPage = (path: string) => () =>
  openInAppBrowser(`${WEBSITE_URL}${path}`).catch((error) =>
    logger.warn('[about] failed to open page:', error),
  );

const WEBSITE_ROWS: Row[] = [
  ['shield-check-outline', 'settings.about.privacyPolicy', openPage('/privacy')],
  ['file-document-outline', 'settings.about.terms', openPage('/terms')],
  ['web', 'settings.about.website', openPage('')],
];
const RATING_ROW: Row = ['star-outline', 'settings.about.rateUs', () => openStoreListing('settings_rate')];
const FEEDBACK_ROW: Row = [
  'email-outline',
  'settings.about.feedback',
  () => openFeedbackEmail('settings_about'),
];
const ROWS: Row[] = [
  ...(WEBSITE_URL ? WEBSITE_ROWS : []),
  ...(STORE_URL ? [RATING_ROW] : []),
  ['share-variant-outline', 'settings.about.share', () => shareApp('settings')],
  ...(SUPPORT_EMAIL ? [FEEDBACK_ROW] : []),
];

export function AboutScreen() {
  const { t } = useTranslation();
  return (
    <SettingsPage>
      <SettingsSection first title={t('settings.about.general')} variant="rows">
        {ROWS.map(([icon, label, onPress], i) => (
          <SettingsRow
            key={label}
            icon={icon}
            label={t(label)}
            onPress={onPress}
            divider={i < ROWS.length - 1}
          />
        ))}
      </SettingsSection>
      <SettingsSection title={t('settings.about.privacy')} variant="rows">
        <AnalyticsRow />
      </SettingsSection>
      <ResetSection />
      <Card style={settingsStyles.appInfoCard}>
        <Image
          source={require('../../assets/icon.png')}
          resizeMode="contain"
          accessible={false}
          style={settingsStyles.appInfoLogo}
        />
        <Text variant="cardTitle">Marlevo</Text>
        <Text variant="meta" color="textSecondary" style={settingsStyles.appInfoVersion}>
          {t('settings.about.version', { version: CURRENT_VERSION })}
        </Text>
        <Text variant="meta" color="textSecondary" style={settingsStyles.appInfoTagline}>
          {t('settings.about.tagline')}
        </Text>
      </Card>
    </SettingsPage>
  );
}

function AnalyticsRow() {
  const { t } = useTranslation();
  const [on, setOn] = useState(isAnalyticsEnabled);
  const title = t('settings.about.analytics');
  return (
    <SettingsRow
      icon="chart-box-outline"
      label={title}
      sublabel={t('settings.about.analyticsSubtitle')}
      right={
        <AppSwitch
          value={on}
          onValueChange={(value) => {
            setOn(value);
            setAnalyticsEnabled(value);
          }}
          accessibilityLabel={title}
        />
      }
    />
  );
}

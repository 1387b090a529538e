/*
 * Draws the about page: links and actions, the analytics switch, the reset section and a card with
 * the app's name and version. The links come from a constant table, and pressing a row runs the
 * handler stored with it. The only state kept here is the position of the analytics switch.
 */
import { useState } from 'react';
import { Image } from 'react-native';
import { isAnalyticsEnabled, setAnalyticsEnabled } from '@/core/analytics';
import { PRIVACY_POLICY_URL, TERMS_URL, WEBSITE_URL } from '@/core/config';
import { type PlainTextKey, useTranslation } from '@/core/i18n';
import { logger } from '@/core/logger';
import { openFeedbackEmail, openStoreListing, shareApp } from '@/feedback/outreach';
import { openInAppBrowser } from '@/platform/open';
import { AppSwitch, Card, type GlyphName, SettingsRow, SettingsSection, Text } from '@/ui';
import { CURRENT_VERSION } from '@/utils/version';
import { ResetSection } from './about/ResetSection';
import { SettingsPage } from './page/SettingsPage';
import { settingsStyles } from './page/settingsStyles';

/**
 * Returns a handler instead of opening the page, so that building the table at load time opens
 * nothing. A failure is caught here and only logged, because the row does not wait for the result.
 */
const openPage = (address: string) => () =>
  openInAppBrowser(address).catch((error) => logger.warn('[about] failed to open page:', error));

/**
 * Rows appear in this order. The labels are translation keys, looked up at each render because no
 * language can be fixed when the module loads. Each key also identifies its row to React, so it
 * must occur only once.
 */
const ROWS: [icon: GlyphName, label: PlainTextKey, onPress: () => void][] = [
  ['shield-check-outline', 'settings.about.privacyPolicy', openPage(PRIVACY_POLICY_URL)],
  ['file-document-outline', 'settings.about.terms', openPage(TERMS_URL)],
  ['web', 'settings.about.website', openPage(WEBSITE_URL)],
  ['star-outline', 'settings.about.rateUs', () => openStoreListing('settings_rate')],
  ['share-variant-outline', 'settings.about.share', () => shareApp('settings')],
  ['email-outline', 'settings.about.feedback', () => openFeedbackEmail('settings_about')],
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
  // The function itself is passed, so React calls it once, for the first render. After that the
  // switch follows its own state and would not notice a change made elsewhere.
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
            // The local state moves the switch, and the next call passes the same value on to
            // analytics. Both are needed: without the first the switch would spring back, and
            // without the second the choice would have no effect.
            setOn(value);
            setAnalyticsEnabled(value);
          }}
          accessibilityLabel={title}
        />
      }
    />
  );
}

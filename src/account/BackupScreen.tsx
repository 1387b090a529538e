/*
 * Lists what a backup contains and shows the controls for it. `useCloudSync` decides two things at
 * once: whether the cloud section appears at the top, and what `BackupSyncCard` is told through
 * `cloudOn`. The card and the list of contents are shown in both cases.
 */
import { Fragment } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { type PlainTextKey, useTranslation } from '@/core/i18n';
import { space } from '@/core/tokens';
import { useContentPadding } from '@/core/useScreenMetrics';
import { Divider, type GlyphName, Icon, SettingsRow, SettingsSection, Text } from '@/ui';
import { BackupSyncCard } from './backup/BackupSyncCard';
import { CloudSyncRow } from './sync/CloudSyncRow';
import { useCloudSync } from './useCloudSync';

/**
 * The order here is the order on the screen. Each label is also the React key of its row, so it
 * must occur only once. The first row gets no divider above it: three entries make two dividers.
 */
const CONTENTS: [icon: GlyphName, label: PlainTextKey][] = [
  ['timer-outline', 'settings.backup.itemSessions'],
  ['book-open-variant', 'settings.backup.itemSubjects'],
  ['target', 'settings.backup.itemGoal'],
];

export function BackupScreen() {
  const { t } = useTranslation();
  const { enabled } = useCloudSync();
  const padding = useContentPadding();
  return (
    <ScrollView contentContainerStyle={padding} showsVerticalScrollIndicator={false}>
      {enabled && (
        <SettingsSection first title={t('settings.backup.cloudSection')} variant="rows">
          <Text variant="meta" color="textSecondary" style={styles.line}>
            {t('settings.backup.cloudOn')}
          </Text>
          <CloudSyncRow />
        </SettingsSection>
      )}
      <BackupSyncCard cloudOn={enabled} />
      <SettingsSection title={t('settings.backup.whatsBackedUp')} variant="rows">
        {CONTENTS.map(([icon, label], index) => (
          <Fragment key={label}>
            {index > 0 && <Divider inset="text" />}
            <SettingsRow
              icon={icon}
              label={t(label)}
              right={<Icon name="check-circle" size={20} color="primary" />}
            />
          </Fragment>
        ))}
        <Text variant="meta" color="textSecondary" style={[styles.line, styles.last]}>
          {t('settings.backup.restoreHint')}
        </Text>
      </SettingsSection>
    </ScrollView>
  );
}

/**
 * `last` is applied on top of `line`, and adds the space below the section's closing text.
 */
const styles = StyleSheet.create({
  line: { paddingHorizontal: space.lg, paddingTop: space.md },
  last: { paddingBottom: space.lg },
});

/*
 * Explains the global leaderboard in a scrolling page of cards, each with an icon, a heading and
 * one or more paragraphs. The content is a local list of tuples, and one loop renders it, so a new
 * card needs just another entry.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { space } from '@/core/tokens';
import { useContentPadding } from '@/core/useScreenMetrics';
import { Card, type GlyphName, Icon, Text } from '@/ui';

export function LeaderboardInfoScreen() {
  const { t } = useTranslation();
  const padding = useContentPadding();
  // The first two items of a tuple are the icon and the title, and the rest are paragraphs, as
  // many as the card needs. Two of the texts take in the label of a setting or row, under the same
  // translation key that ShowMeCard and GroupsScreen use, so the wording here matches what the
  // user sees there.
  const cards: [icon: GlyphName, title: string, ...lines: string[]][] = [
    [
      'account-group-outline',
      t('social.globalInfo.whoTitle'),
      t('social.globalInfo.whoBody', { showMe: t('social.privacy.showOnGlobal') }),
    ],
    ['timer-outline', t('social.globalInfo.countsTitle'), t('social.globalInfo.countsBody')],
    ['calendar-range', t('social.globalInfo.periodsTitle'), t('social.globalInfo.periodsBody')],
    ['refresh', t('social.globalInfo.updatesTitle'), t('social.globalInfo.updatesBody')],
    [
      'shield-check-outline',
      t('social.globalInfo.fairTitle'),
      t('social.globalInfo.fairBody1'),
      t('social.globalInfo.fairBody2'),
      t('social.globalInfo.fairBody3'),
    ],
    [
      'lock-outline',
      t('social.globalInfo.privacyTitle'),
      t('social.globalInfo.privacyBody', { place: t('social.groups.privacyRow') }),
    ],
  ];
  // The icon is the React key of a card and the text is the key of a paragraph. So two cards must
  // not share an icon, and the paragraphs within a card must differ.
  return (
    <ScrollView contentContainerStyle={[padding, styles.page]}>
      <Text color="textSecondary">{t('social.globalInfo.intro')}</Text>
      {cards.map(([icon, title, ...lines]) => (
        <Card key={icon} style={styles.card}>
          <View style={styles.heading}>
            <Icon name={icon} size={22} color="accent" />
            <Text variant="cardTitle" role="heading" aria-level={2} style={styles.title}>
              {title}
            </Text>
          </View>
          {lines.map((line) => (
            <Text key={line} variant="bodySm" color="textSecondary">
              {line}
            </Text>
          ))}
        </Card>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.lg },
  card: { gap: space.sm },
  heading: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  title: { flex: 1 },
});

/*
 * Shows one collection as a pressable card with its icon, name, blurb and a bar for the share
 * earned. The figures arrive ready-made in a `CollectionSummary`, so the card counts nothing
 * itself. Completion changes its background, adds a check mark and rewords the count.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { radius, space } from '@/core/tokens';
import { Card, FitText, Icon, Text } from '@/ui';
import { ProgressBar } from '../ProgressBar';
import type { CollectionSummary } from '../rules/collections';

export function CollectionCard({
  collection,
  onPress,
}: {
  collection: CollectionSummary;
  onPress: () => void;
}) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { icon, label, blurb, earnedCount: earned, total, progress } = collection;
  // An exact comparison is enough, because `progress` is a quotient of two counts: 12 of 12 gives
  // exactly 1, and 11 of 12 about 0.92. An empty collection has progress 0, so it doesn't look
  // complete.
  const isComplete = progress === 1;
  return (
    <Card
      padding="none"
      onPress={onPress}
      accessibilityLabel={t('achievements.collectionCard.a11y', { label, earned, total })}
      accessibilityHint={blurb}
      style={[
        styles.card,
        isComplete && { backgroundColor: colors.accentWash, borderColor: colors.accentBorder },
      ]}
    >
      <View style={styles.block}>
        <View style={styles.row}>
          <View style={[styles.tile, { backgroundColor: colors.accentTint }]}>
            <Icon name={icon} size={18} color="accent" />
          </View>
          <FitText variant="bodySmStrong" minScale={0.7} style={styles.fill}>
            {label}
          </FitText>
          {isComplete && <Icon name="check-decagram" size={16} color="accent" />}
        </View>
        <FitText variant="caption" color="textTertiary" minScale={0.75}>
          {blurb}
        </FitText>
      </View>
      <View style={styles.block}>
        <Text variant="metaStrong" color={isComplete ? 'accent' : 'text'} numberOfLines={1}>
          {isComplete
            ? t('achievements.collectionCard.allEarned', { count: total })
            : t('achievements.collectionCard.earnedOf', { earned, total })}
        </Text>
        <ProgressBar progress={progress} height={6} duration={700} />
      </View>
    </Card>
  );
}

/**
 * `space-between` keeps the count and bar at the bottom edge when the card is taller than its
 * content, so that the bars of equally tall neighbours line up.
 */
const styles = StyleSheet.create({
  card: { flex: 1, minHeight: 128, justifyContent: 'space-between', gap: space.md, padding: space.md },
  block: { gap: space.sm },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  fill: { flex: 1 },
  tile: { width: 32, height: 32, borderRadius: radius.sm, alignItems: 'center', justifyContent: 'center' },
});

/*
 * Shows how a period compares with the one before it, as an icon alone or as a tinted chip with
 * text. `trendOfRatio` reduces the ratio to a trend, and `TRENDS` gives that trend its icon and
 * colour, so both forms look the same.
 */
import { StyleSheet, View } from 'react-native';
import { withAlpha } from '@/core/color';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { radius, space } from '@/core/tokens';
import { Icon, Text } from '@/ui';
import { formatMultiplier } from '@/utils/format';
import { type Trend, trendOfRatio } from './comparison';

/**
 * The colours are theme names, because `Icon` takes the name while `DeltaChip` looks up the actual
 * colour to tint its background.
 */
const TRENDS = {
  flat: { icon: 'minus', color: 'textSecondary' },
  up: { icon: 'trending-up', color: 'success' },
  down: { icon: 'trending-down', color: 'danger' },
} as const;

export const TrendIcon = ({ trend }: { trend: Trend }) => (
  <Icon name={TRENDS[trend].icon} size={14} color={TRENDS[trend].color} />
);

/** Shows a period's time as a multiple of the previous period's. `ratio` is null if that one had no time. */
export function DeltaChip({ ratio, compact = false }: { ratio: number | null; compact?: boolean }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Only null means that there is nothing to compare with. A ratio of 0 goes on and gets a chip.
  if (ratio === null) {
    return compact ? null : (
      <Text variant="caption" color="textTertiary">
        {t('stats.advanced.deltaNone')}
      </Text>
    );
  }
  const trend = trendOfRatio(ratio);
  const color = colors[TRENDS[trend].color];
  const mult = formatMultiplier(ratio);
  // The full sentence leaves out the multiple when the trend is flat; the compact chip shows it
  // even then.
  const sentence = trend === 'flat' ? t('stats.advanced.deltaSameAs') : t('stats.advanced.deltaVs', { mult });
  return (
    <View style={[styles.chip, { backgroundColor: withAlpha(color, 0.12) }]}>
      <TrendIcon trend={trend} />
      <Text variant="metaStrong" color={color}>
        {compact ? mult : sentence}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    paddingVertical: space.xs,
    paddingHorizontal: space.sm,
    borderRadius: radius.pill,
  },
});

import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { space, stroke } from '@/core/tokens';
import { FitText, Icon, Text } from '@/ui';
import { formatMultiplier } from '@/utils/format';

export interface KpiItem {
  value: string;
  label: string;
  /** A line under the figure. */
  sub?: string;
  trend?: 'up' | 'down';
  /** Lets a long figure shrink before it is truncated. */
  fit?: boolean;
}

/**
 * Returns a key figure: a period's time as a multiple of the previous period's. `ratio` is null if the
 * previous period had no time.
 */
export const multiplierItem = (label: string, ratio: number | null): KpiItem =>
  ratio === null
    ? { label, value: t('stats.weekly.noData'), fit: true }
    : { label, value: formatMultiplier(ratio), trend: ratio >= 1 ? 'up' : 'down' };

/** Key figures side by side, each over its caption. */
export function KpiRow({ items }: { items: readonly KpiItem[] }) {
  const { colors } = useTheme();
  return (
    <View style={styles.row}>
      {items.map(({ value, label, sub, trend, fit }, index) => (
        <View
          key={index}
          accessible
          style={[styles.cell, index > 0 && styles.ruled, { borderColor: colors.border }]}
        >
          <View style={styles.figure}>
            {trend && (
              <Icon name={`trending-${trend}`} size={14} color={trend === 'up' ? 'success' : 'danger'} />
            )}
            <FitText variant="cardTitle" minScale={fit ? 0.7 : 1} style={styles.value}>
              {value}
            </FitText>
          </View>
          {sub ? (
            <Text variant="meta" color="textSecondary" numberOfLines={1}>
              {sub}
            </Text>
          ) : null}
          <FitText
            variant="micro"
            color="textSecondary"
            numberOfLines={3}
            minScale={0.7}
            style={styles.label}
          >
            {label}
          </FitText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  cell: { flex: 1, alignItems: 'center', paddingHorizontal: space.xs },
  ruled: { borderStartWidth: stroke.thin },
  figure: { flexDirection: 'row', alignItems: 'center', gap: space.xs, maxWidth: '100%' },
  value: { flexShrink: 1, textAlign: 'center' },
  label: { marginTop: space.xs, maxWidth: '100%', textAlign: 'center' },
});

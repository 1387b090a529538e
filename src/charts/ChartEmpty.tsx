/*
 * Centres an icon in a tinted circle above two lines of text, for charts that have no data to
 * show. The caller may change the icon, the first line and the height, while the second line is
 * fixed.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { radius, space } from '@/core/tokens';
import { type GlyphName, Icon, Text } from '@/ui';

const CHART_EMPTY_HEIGHT = 180;

interface ChartEmptyProps {
  icon?: GlyphName;
  /**
   * Without it, the translated "no data" text is shown. An empty string is not replaced, because
   * only null and undefined fall through.
   */
  message?: string;
  height?: number;
}

/** Takes the place of a chart that has nothing to draw. */
export function ChartEmpty({
  icon = 'chart-box-outline',
  message,
  height = CHART_EMPTY_HEIGHT,
}: ChartEmptyProps) {
  // Both hooks supply text and colours alone, so the placeholder keeps no state of its own.
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <View style={[styles.box, { height }]}>
      <View style={[styles.well, { backgroundColor: colors.accentWash }]}>
        <Icon name={icon} size={28} color="primary" />
      </View>
      <Text variant="buttonSm" style={styles.message}>
        {message ?? t('stats.charts.noData')}
      </Text>
      <Text variant="caption" color="textSecondary" style={styles.hint}>
        {t('stats.charts.startSession')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%', alignItems: 'center', justifyContent: 'center' },
  well: { width: 56, height: 56, borderRadius: radius.pill, alignItems: 'center', justifyContent: 'center' },
  message: { marginTop: space.md, textAlign: 'center' },
  hint: { marginTop: 3, textAlign: 'center' },
});

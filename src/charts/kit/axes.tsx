import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { useTheme } from '@/core/theme';
import { lh, space, stroke } from '@/core/tokens';
import { Text } from '@/ui';
import type { TextProps } from '@/ui/Text';
import { intensityFill } from './intensity';

/** Makes a drawing a single element for the screen reader, which reads out these figures. */
export const figureProps = (...figures: string[]): ViewProps => ({
  accessible: true,
  role: 'img',
  'aria-label': figures.join(', '),
});

/** The small text of axes and legends. */
export const AxisText = ({ style, ...rest }: TextProps) => (
  <Text
    variant="tab"
    color="textSecondary"
    numberOfLines={1}
    {...rest}
    style={[{ lineHeight: lh(14), textAlign: 'left' }, style]}
  />
);

/** The labels of an axis, spread from edge to edge. */
export const AxisRow = ({ labels, style }: { labels: readonly string[]; style?: StyleProp<ViewStyle> }) => (
  <View aria-hidden style={[styles.axis, style]}>
    {labels.map((label, index) => label !== '' && <AxisText key={index}>{label}</AxisText>)}
  </View>
);

interface IntensityLegendProps {
  from: string;
  to: string;
  levels?: readonly number[];
  swatch?: StyleProp<ViewStyle>;
}

/** The legend of a heat map: its shades, between a label for the lowest and one for the highest. */
export function IntensityLegend({ from, to, levels = [0, 1, 2, 3, 4], swatch }: IntensityLegendProps) {
  const { colors } = useTheme();
  return (
    <View aria-hidden style={styles.legend}>
      <AxisText>{from}</AxisText>
      {levels.map((level) => (
        <View
          key={level}
          style={[
            styles.swatch,
            { backgroundColor: intensityFill(level, colors), borderColor: colors.border },
            level === 0 && styles.empty,
            swatch,
          ]}
        />
      ))}
      <AxisText>{to}</AxisText>
    </View>
  );
}

const styles = StyleSheet.create({
  axis: { flexDirection: 'row', justifyContent: 'space-between' },
  legend: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  swatch: { width: 10, height: 10 },
  empty: { borderWidth: stroke.hairline },
});

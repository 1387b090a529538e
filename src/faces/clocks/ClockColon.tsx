import { View, type ViewStyle } from 'react-native';
import { disc, layout } from '../shapes/layout';

/** Two dots, one above the other, with `gap` between their edges. */
export const Dots = ({ dot, gap }: { dot: ViewStyle; gap: number }) => (
  <View style={{ gap }}>
    <View style={dot} />
    <View style={dot} />
  </View>
);

interface ClockColonProps {
  /** The text size of the digits next to the colon. The measures in ems are multiples of it. */
  size: number;
  lineHeight: number;
  color: string;
  dotEms?: number;
  /** The distance between the centres of the two dots. */
  gapEms?: number;
  widthEms?: number;
}

/** The colon between two groups of digits, for clocks whose digits are text. */
export function ClockColon(props: ClockColonProps) {
  const { size, lineHeight, color, dotEms = 0.1, gapEms = 0.33, widthEms = 0.28 } = props;
  return (
    <View style={[layout.centred, { width: size * widthEms, height: lineHeight }]}>
      <Dots dot={disc(size * dotEms, color)} gap={Math.max(0, size * (gapEms - dotEms))} />
    </View>
  );
}

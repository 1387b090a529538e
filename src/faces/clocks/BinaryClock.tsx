import { StyleSheet, View } from 'react-native';
import { withAlpha } from '@/core/color';
import { LTR } from '@/core/direction';
import { font } from '@/core/tokens';
import { disc, layout } from '../shapes/layout';
import { ClockText } from './ClockText';
import type { ClockFaceProps } from './clock';
import { PairRow } from './rows';

const BITS = [8, 4, 2, 1];

/** Each digit as a column of four bits. */
export function BinaryClock({ time, accent, colors, longEdge, shortEdge }: ClockFaceProps) {
  const dot = Math.max(7, Math.min((0.74 * longEdge) / 15.3, (0.62 * shortEdge) / 8));
  const gap = 0.7 * dot;
  return (
    <View style={[LTR, styles.face, { gap }]}>
      <View style={[styles.legend, { gap }]}>
        {BITS.map((bit) => (
          <ClockText
            key={bit}
            family={font.semibold}
            size={Math.max(8, 0.5 * dot)}
            color={withAlpha(colors.text, 0.38)}
            style={{ height: dot, lineHeight: dot }}
          >
            {bit}
          </ClockText>
        ))}
      </View>
      <PairRow
        time={time}
        gap={1.9 * dot}
        cellGap={0.95 * dot}
        cell={(digit) => <Column digit={digit} dot={dot} gap={gap} accent={accent} ink={colors.text} />}
      />
    </View>
  );
}

interface ColumnProps {
  digit: number;
  dot: number;
  gap: number;
  accent: string;
  ink: string;
}

function Column({ digit, dot, gap, accent, ink }: ColumnProps) {
  const set = disc(dot, accent);
  const clear = { ...disc(dot), borderWidth: Math.max(1, 0.09 * dot), borderColor: withAlpha(accent, 0.3) };
  return (
    <View style={[layout.centred, { gap }]}>
      {BITS.map((bit) => (
        <View key={bit} style={digit & bit ? set : clear} />
      ))}
      <ClockText
        family={font.bold}
        size={0.82 * dot}
        leading={1.16}
        color={ink}
        style={{ marginTop: 0.6 * gap }}
      >
        {digit}
      </ClockText>
    </View>
  );
}

const styles = StyleSheet.create({
  face: { flexDirection: 'row', alignItems: 'flex-start' },
  legend: { alignItems: 'flex-end' },
});

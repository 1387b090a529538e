/*
 * Draws one column per entry of `bars`: a slot for the value, a track with the bar, and a label
 * below. Bar heights are percentages of the highest value, so they adapt when the chart is given
 * less room than `height`.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { hoursLabel } from '@/charts/kit/labels';
import { LTR } from '@/core/direction';
import { lh } from '@/core/tokens';
import { CardText } from './CardText';
import type { ShareCardData } from './cardFigures';

/** Shows a card's hours as bars. The highest are highlighted, and the first of them shows its hours. */
export function CardBars({
  data: { bars, barLabels, theme },
  height,
}: {
  data: ShareCardData;
  height: number;
}) {
  // The columns share the card's inner width of 278. Twelve columns get about 23 each, too little
  // for a track of 28.
  const track = { width: bars.length > 7 ? 16 : 28, backgroundColor: theme.track };
  // The floor of 0.1 prevents a division by zero when all hours are 0. No bar then equals `max`,
  // so none is highlighted. A peak of 0.05 fills half its track, also without highlight or value.
  const max = Math.max(0.1, ...bars);
  return (
    <View style={[styles.chart, { height }, LTR]}>
      {bars.map((hours, index) => (
        <View key={index} style={styles.column}>
          <View style={[styles.value, { height: lh(12) + 3 }]}>
            {index === bars.indexOf(max) && (
              <CardText size={11} line={12} color={theme.ink} style={styles.centred}>
                {hoursLabel(hours, hours >= 100 ? 0 : 1)}
              </CardText>
            )}
          </View>
          <View style={[styles.track, track]}>
            {hours === max ? (
              <LinearGradient colors={theme.barFill} style={[styles.bar, styles.full]} />
            ) : (
              hours > 0 && (
                <View
                  style={[styles.bar, { height: `${(100 * hours) / max}%`, backgroundColor: theme.barIdle }]}
                />
              )
            )}
          </View>
          <CardText size={10} line={11} shrinkTo={0.7} color={hours === max ? theme.ink : theme.inkFaint}>
            {barLabels[index] ?? ''}
          </CardText>
        </View>
      ))}
    </View>
  );
}

/**
 * The value slot is wider than a column, so a long number can extend over its neighbours.
 * `minHeight` keeps very short study visible.
 */
const styles = StyleSheet.create({
  // Shrinks when the taller lines of some scripts fill the card.
  chart: { flexDirection: 'row', flexShrink: 1 },
  column: { flex: 1, alignItems: 'center' },
  value: { width: 56 },
  centred: { textAlign: 'center' },
  track: { flex: 1, justifyContent: 'flex-end', marginBottom: 6, borderRadius: 8, overflow: 'hidden' },
  bar: { minHeight: 4, borderRadius: 8 },
  full: { flex: 1 },
});

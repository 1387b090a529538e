/*
 * Draws a face of text only: the status, the clock and an optional second line, stacked and
 * centred in a square of the ring's size. It still asks ringGeometry for the inner diameter and
 * the scale, because the text sizes derive from them.
 */
import { StyleSheet, Text, View } from 'react-native';
import { font, MAX_FONT_SCALE, typeface } from '@/core/tokens';
import { useTextFit } from '@/platform/textFit';
import { layout, square } from '../shapes/layout';
import { RingTime, ringTimeSize } from './RingTime';
import { type RingProps, ringGeometry, statusColor } from './ring';
import { StatusLine } from './StatusLine';

/** No ring and no progress: just the clock between two lines of text. */
export function StackRing(props: RingProps) {
  const { size, strokeWidth, displayTime, statusText, subStatusText, colors } = props;
  const { innerD, scale } = ringGeometry(size, strokeWidth);
  const maxWidth = 0.88 * size;
  // Sets both the second line's text size and the height of its slot: a scale of 1 gives 12 and a
  // slot of 19.2, while 0.7 would give 8.4 and is raised to 10, with a slot of 16.
  const fontSize = Math.max(10, 12 * scale);
  // Runs even without a second line, because hooks must be called in the same order on every
  // render.
  const fit = useTextFit(subStatusText ?? '', 0.8, fontSize);
  return (
    <View style={[layout.centred, square(size)]}>
      <StatusLine
        text={statusText}
        color={statusColor(props)}
        scale={scale}
        style={{ maxWidth, marginBottom: 0.035 * size }}
      />
      <RingTime displayTime={displayTime} fontSize={ringTimeSize(innerD, 0.86)} color={colors.text} />
      {/* Keeps its height when empty, so that the clock stays in its place. */}
      <View style={[layout.centred, { height: 1.6 * fontSize, marginTop: 0.02 * size }]}>
        {subStatusText ? (
          <Text
            {...fit}
            numberOfLines={1}
            maxFontSizeMultiplier={MAX_FONT_SCALE}
            style={[styles.second, fit.style, { maxWidth, color: colors.textSecondary }]}
          >
            {subStatusText}
          </Text>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  second: { flexShrink: 0, ...typeface(font.medium), textAlign: 'center' },
});

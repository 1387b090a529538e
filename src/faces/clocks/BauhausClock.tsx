import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { withAlpha } from '@/core/color';
import { accentInk } from '../shapes/colors';
import { disc, layout } from '../shapes/layout';
import { Dots } from './ClockColon';
import type { ClockFaceProps } from './clock';
import { DigitRow } from './rows';

// The glyphs are drawn in a box 100 wide and 200 high.
const RADIUS = 41;

const line = (x1: number, y1: number, x2: number, y2: number) => `M${x1} ${y1}L${x2} ${y2}`;

/** Returns the path of a clockwise arc. 0° points right. */
function arc(cx: number, cy: number, from: number, to: number) {
  const [start, end] = [from, to].map((degrees) => {
    const angle = (degrees * Math.PI) / 180;
    return `${Math.round(cx + RADIUS * Math.cos(angle))} ${Math.round(cy + RADIUS * Math.sin(angle))}`;
  });
  return `M${start}A${RADIUS} ${RADIUS} 0 ${to - from > 180 ? 1 : 0} 1 ${end}`;
}

const circle = (cx: number, cy: number) => arc(cx, cy, 0, 180) + arc(cx, cy, 180, 360);

const GLYPHS = [
  [arc(50, 50, 180, 360), arc(50, 150, 0, 180), line(9, 50, 9, 150), line(91, 50, 91, 150)],
  [line(50, 9, 50, 191), arc(50, 50, 180, 270)],
  [arc(50, 50, 180, 360), line(91, 50, 9, 191), line(9, 191, 91, 191)],
  [arc(32, 50, 270, 450), arc(32, 150, 270, 450)],
  [line(68, 9, 68, 191), line(68, 9, 9, 132), line(9, 132, 91, 132)],
  [line(9, 9, 91, 9), line(9, 9, 9, 109), line(9, 109, 50, 109), arc(50, 150, 270, 540)],
  [arc(50, 50, 180, 270), line(9, 50, 9, 150), circle(50, 150)],
  [line(9, 9, 91, 9), line(91, 9, 32, 191)],
  [circle(50, 50), circle(50, 150)],
  [arc(50, 150, 0, 90), line(91, 50, 91, 150), circle(50, 50)],
].map((strokes) => strokes.join(''));

/** Digits of circles and straight strokes, on a faint band. */
export function BauhausClock({ time, accent, colors, longEdge, shortEdge }: ClockFaceProps) {
  const width = Math.max(18, Math.min((0.86 * longEdge) / 8.96, 0.29 * shortEdge));
  const gap = 0.28 * width;
  const band = {
    start: 0,
    end: 0,
    height: 0.92 * width,
    borderRadius: 0.12 * width,
    backgroundColor: withAlpha(accent, 0.1),
  };
  return (
    <View style={layout.centred}>
      <View style={[layout.layer, band]} />
      <View style={{ marginHorizontal: 2 * gap }}>
        <DigitRow
          time={time}
          gap={gap}
          colon={<Dots dot={disc(0.19 * width, accent)} gap={0.4 * width} />}
          cell={(digit) => <Glyph digit={digit} width={width} color={accentInk(accent, colors)} />}
        />
      </View>
    </View>
  );
}

const Glyph = ({ digit, width, color }: { digit: number; width: number; color: string }) => (
  <Svg aria-hidden width={width} height={2 * width} viewBox="0 0 100 200">
    <Path d={GLYPHS[digit]} fill="none" stroke={color} strokeWidth={18} strokeLinecap="round" />
  </Svg>
);

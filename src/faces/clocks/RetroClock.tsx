/*
 * Draws the time as seven-segment digits. `RetroClock` sizes a digit from the two edges and gives
 * `DigitRow` a function that turns each digit into a `Digit`. That one paints the unlit segments
 * faintly and the lit ones in full colour, both from the same table of corners.
 */
import Svg, { Path } from 'react-native-svg';
import { withAlpha } from '@/core/color';
import { square } from '../shapes/layout';
import { Dots } from './ClockColon';
import type { ClockFaceProps } from './clock';
import { DigitRow } from './rows';

// The box that a digit is drawn in: its width, height and middle, the segments' thickness, and their bevel.
const W = 100;
const H = 180;
const M = H / 2;
const T = 17;
/**
 * Neighbouring bevels run in parallel, `E * √2` apart, so the slit between them is 0.14 × 17 =
 * 2.38 units wide.
 */
const E = (0.14 * T) / Math.SQRT2;

/** The corners of each segment, under its usual letter. */
const SEGMENTS = Object.entries({
  a: [E, 0, W - E, 0, W - E - T, T, E + T, T],
  b: [W, E, W, M - E, W - T, M - E - T, W - T, E + T],
  c: [W, M + E, W, H - E, W - T, H - E - T, W - T, M + E + T],
  d: [E + T, H - T, W - E - T, H - T, W - E, H, E, H],
  e: [0, M + E, T, M + E + T, T, H - E - T, 0, H - E],
  f: [0, E, T, E + T, T, M - E - T, 0, M - E],
  g: [
    E,
    M,
    E + T / 2,
    M - T / 2,
    W - E - T / 2,
    M - T / 2,
    W - E,
    M,
    W - E - T / 2,
    M + T / 2,
    E + T / 2,
    M + T / 2,
  ],
});

const SEGMENT_MAP = ['abcdef', 'bc', 'abged', 'abgcd', 'fgbc', 'afgcd', 'afgedc', 'abc', 'abcdefg', 'abcdfg'];

/**
 * For 1, the lit path has b and c and the unlit one the other five. For 8, the unlit path is
 * empty.
 */
const segmentsOf = (digit: number, lit: boolean) =>
  SEGMENTS.filter(([letter]) => SEGMENT_MAP[digit]!.includes(letter) === lit)
    .map(([, corners]) => `M${corners.join(' ')}Z`)
    .join('');

/** A seven-segment display. */
export function RetroClock({ time, accent, longEdge, shortEdge }: ClockFaceProps) {
  // Whichever edge is tighter decides, but never below 22. Edges of 800 and 400 allow 84.4 and
  // 124.4, so the width is 84.4.
  const width = Math.max(22, Math.min((0.88 * longEdge) / 8.34, (0.56 * shortEdge) / 1.8));
  const height = 1.8 * width;
  return (
    <DigitRow
      time={time}
      gap={0.22 * width}
      colon={<Dots dot={{ ...square(0.17 * width), backgroundColor: accent }} gap={0.18 * height} />}
      cell={(digit) => <Digit digit={digit} width={width} height={height} color={accent} />}
    />
  );
}

const Digit = ({
  digit,
  width,
  height,
  color,
}: {
  digit: number;
  width: number;
  height: number;
  color: string;
}) => (
  <Svg aria-hidden width={width} height={height} viewBox={`0 0 ${W} ${H}`}>
    <Path d={segmentsOf(digit, false)} fill={withAlpha(color, 0.075)} />
    <Path d={segmentsOf(digit, true)} fill={color} />
  </Svg>
);

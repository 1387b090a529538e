/*
 * Draws each digit as an SVG with one path for its lit dots and a faint one for the unlit ones.
 * The colon and the gaps are measured in the same dot size, so the colon's dots match those of the
 * digits.
 */
import Svg, { Path } from 'react-native-svg';
import { withAlpha } from '@/core/color';
import { disc } from '../shapes/layout';
import { Dots } from './ClockColon';
import type { ClockFaceProps } from './clock';
import { DigitRow } from './rows';

/** Seven rows of five dots for each digit. */
const MATRIX_GLYPHS = [
  '01110 10001 10011 10101 11001 10001 01110',
  '00100 01100 00100 00100 00100 00100 01110',
  '01110 10001 00001 00010 00100 01000 11111',
  '11111 00010 00100 00010 00001 10001 01110',
  '00010 00110 01010 10010 11111 00010 00010',
  '11111 10000 11110 00001 00001 10001 01110',
  '00110 01000 10000 11110 10001 10001 01110',
  '11111 00001 00010 00100 01000 01000 01000',
  '01110 10001 10001 01110 10001 10001 01110',
  '01110 10001 10001 01111 00001 00010 01100',
];

/** The path of a digit's lit or unlit dots, each 20 across and 10 from the next. */
const dotsOf = (digit: number, state: '0' | '1') =>
  MATRIX_GLYPHS[digit]!.split(' ')
    .flatMap((row, y) =>
      [...row].map((dot, x) =>
        dot === state ? `M${30 * x} ${30 * y + 10}a10 10 0 0 1 20 0a10 10 0 0 1 -20 0` : '',
      ),
    )
    .join('');

/** A dot-matrix display. */
export function MatrixClock({ time, accent, longEdge, shortEdge }: ClockFaceProps) {
  // The 54.5 dots are six digits of 7, two colons of 1 and seven gaps of 1.5. On a face of 800 by
  // 400 the limits are 13.2 and 20, so a dot is 13.2 across.
  const dot = Math.max(3, Math.min((0.9 * longEdge) / 54.5, 0.05 * shortEdge));
  return (
    <DigitRow
      time={time}
      gap={1.5 * dot}
      colon={<Dots dot={disc(dot, accent)} gap={3 * dot} />}
      cell={(digit) => <Digit digit={digit} dot={dot} color={accent} />}
    />
  );
}

/**
 * In the view box 20 units make one dot: five columns take 4 * 30 + 20 = 140, and seven rows 6 *
 * 30 + 20 = 200.
 */
const Digit = ({ digit, dot, color }: { digit: number; dot: number; color: string }) => (
  <Svg aria-hidden width={7 * dot} height={10 * dot} viewBox="0 0 140 200">
    <Path d={dotsOf(digit, '0')} fill={withAlpha(color, 0.1)} />
    <Path d={dotsOf(digit, '1')} fill={color} />
  </Svg>
);

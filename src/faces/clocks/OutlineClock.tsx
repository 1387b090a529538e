import Svg, { Circle, Defs, G, Mask, Rect, Text } from 'react-native-svg';
import { LTR } from '@/core/direction';
import { clockFont } from '@/core/tokens';
import { accentInk, WHITE } from '../shapes/colors';
import { usePaint } from '../shapes/usePaint';
import { type ClockFaceProps, groupsOf } from './clock';

/** Leaves room for the line around a digit, so that neighbours don't touch. */
const DIGIT_SCALE = 0.92;

const emsOf = (characters: string[]) =>
  characters.reduce((sum, character) => sum + (character === ':' ? 0.35 : 0.68), 0);

/** Poster digits and colons, in outline only. */
export function OutlineClock({ time, accent, colors, longEdge, shortEdge }: ClockFaceProps) {
  const mask = usePaint();
  const size = Math.min((0.86 * longEdge) / 4.78, 0.4 * shortEdge);
  const line = Math.max(1.5, 0.028 * size);
  const canvas = { width: longEdge, height: 1.25 * size + 2 * line };
  const characters = [...groupsOf(time).join(':')];
  const start = (longEdge - emsOf(characters) * size) / 2;
  return (
    <Svg aria-hidden {...canvas} style={LTR}>
      <Defs>
        <Mask id={mask.id} maskUnits="userSpaceOnUse" x={0} y={0} {...canvas}>
          {characters.map((character, place) => {
            const x = start + (emsOf(characters.slice(0, place)) + emsOf([character]) / 2) * size;
            const box = { x, y: canvas.height / 2, size, line };
            return character === ':' ? (
              <Colon key={place} {...box} />
            ) : (
              <Digit key={place} digit={character} {...box} />
            );
          })}
        </Mask>
      </Defs>
      <Rect {...canvas} fill={accentInk(accent, colors)} mask={mask.paint} />
    </Svg>
  );
}

interface GlyphProps {
  /** The glyph's centre. */
  x: number;
  y: number;
  size: number;
  line: number;
}

const Colon = ({ x, y, size, line }: GlyphProps) => (
  <G fill="none" stroke={WHITE} strokeWidth={line}>
    <Circle cx={x} cy={y - 0.165 * size} r={0.06 * size} />
    <Circle cx={x} cy={y + 0.165 * size} r={0.06 * size} />
  </G>
);

/**
 * The font makes a digit like 4 of shapes that overlap, and a plain stroke would show each of them. So the line
 * is drawn twice as wide, and the digit is cut out of it.
 */
function Digit({ digit, x, y, size, line }: GlyphProps & { digit: string }) {
  const text = {
    x,
    y: y + 0.35 * DIGIT_SCALE * size,
    textAnchor: 'middle',
    fontFamily: clockFont.poster,
    fontSize: DIGIT_SCALE * size,
    children: digit,
  } as const;
  return (
    <>
      <Text {...text} fill="none" stroke={WHITE} strokeWidth={2 * line} strokeLinejoin="round" />
      <Text {...text} fill="#000000" />
    </>
  );
}

import Svg, { Circle, G, Text } from 'react-native-svg';
import { LTR } from '@/core/direction';
import { clockFont } from '@/core/tokens';
import { type ClockFaceProps, groupsOf } from './clock';

const emsOf = (characters: string[]) =>
  characters.reduce((sum, character) => sum + (character === ':' ? 0.35 : 0.68), 0);

/** Poster digits and colons, in outline only. */
export function OutlineClock({ time, accent, longEdge, shortEdge }: ClockFaceProps) {
  const size = Math.min((0.86 * longEdge) / 4.78, 0.4 * shortEdge);
  const strokeWidth = Math.max(1.5, 0.028 * size);
  const height = 1.25 * size + 2 * strokeWidth;
  const characters = [...groupsOf(time).join(':')];
  const start = (longEdge - emsOf(characters) * size) / 2;
  return (
    <Svg width={longEdge} height={height} style={LTR}>
      <G fill="none" stroke={accent} strokeWidth={strokeWidth} strokeLinejoin="round">
        {characters.map((character, place) => {
          const x = start + (emsOf(characters.slice(0, place)) + emsOf([character]) / 2) * size;
          return <Glyph key={place} character={character} x={x} y={height / 2} size={size} />;
        })}
      </G>
    </Svg>
  );
}

function Glyph({ character, x, y, size }: { character: string; x: number; y: number; size: number }) {
  if (character === ':') {
    return [-1, 1].map((side) => <Circle key={side} cx={x} cy={y + side * 0.165 * size} r={0.06 * size} />);
  }
  return (
    <Text x={x} y={y + 0.35 * size} textAnchor="middle" fontFamily={clockFont.poster} fontSize={size}>
      {character}
    </Text>
  );
}

/*
 * Draws a round glow that fills a square of the given side, by painting one circle with a radial
 * gradient of a single colour in varying opacity.
 */
import Svg, { Circle, Defs, RadialGradient, Stop } from 'react-native-svg';
import { usePaint } from './usePaint';

interface GlowDiscProps {
  side: number;
  color: string;
  /** From the centre outwards. */
  stops: readonly (readonly [offset: number, opacity: number])[];
}

/**
 * Offsets also serve as React keys, so no two stops may share one.
 */
export function GlowDisc({ side, color, stops }: GlowDiscProps) {
  const { id, paint } = usePaint();
  const circle = { cx: side / 2, cy: side / 2, r: side / 2 };
  return (
    <Svg aria-hidden width={side} height={side}>
      <Defs>
        <RadialGradient id={id} {...circle} gradientUnits="userSpaceOnUse">
          {stops.map(([offset, opacity]) => (
            <Stop key={offset} offset={offset} stopColor={color} stopOpacity={opacity} />
          ))}
        </RadialGradient>
      </Defs>
      <Circle {...circle} fill={paint} />
    </Svg>
  );
}

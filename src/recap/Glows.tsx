import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, RadialGradient, Stop } from 'react-native-svg';
import { LTR } from '@/core/direction';

export interface Glow {
  x: number;
  y: number;
  radius: number;
  color: string;
  /** How it fades, from offset 0 at its centre to 1 at its rim. */
  stops: readonly (readonly [offset: number, opacity: number])[];
}

/** Soft discs of light behind what follows in their parent, which has this size. */
export function Glows({ width, height, glows }: { width: number; height: number; glows: readonly Glow[] }) {
  // In a browser all drawings share their gradients' names.
  const id = useId();
  return (
    <View aria-hidden pointerEvents="none" style={[StyleSheet.absoluteFill, LTR]}>
      <Svg aria-hidden width={width} height={height}>
        <Defs>
          {glows.map(({ color, stops }, index) => (
            <RadialGradient key={index} id={`${id}${index}`} cx="50%" cy="50%" r="50%">
              {stops.map(([offset, opacity]) => (
                <Stop key={offset} offset={offset} stopColor={color} stopOpacity={opacity} />
              ))}
            </RadialGradient>
          ))}
        </Defs>
        {glows.map(({ x, y, radius }, index) => (
          <Circle key={index} cx={x} cy={y} r={radius} fill={`url(#${id}${index})`} />
        ))}
      </Svg>
    </View>
  );
}

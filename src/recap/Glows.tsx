import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, RadialGradient, Stop } from 'react-native-svg';
import { LTR } from '@/core/direction';

export interface Glow {
  x: number;
  y: number;
  radius: number;
  color: string;
  /** The opacities from the centre, at offset 0, to the edge, at offset 1. */
  stops: readonly (readonly [offset: number, opacity: number])[];
}

/** Draws soft discs of light behind what follows in the same parent, which must have this size. */
export function Glows({ width, height, glows }: { width: number; height: number; glows: readonly Glow[] }) {
  // In a browser, all drawings share their gradients' ids, so these must be unique.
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

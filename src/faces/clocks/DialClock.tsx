/*
 * Draws the dial with its hour and minute hands in one SVG and lays the second hand over it as a
 * view of its own, so that only that hand moves by a transition. The hand's angle is kept in state
 * and brought up to date during render, before React shows the result. A disc drawn last covers
 * the point the hands turn around.
 */
import { useState } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import Svg from 'react-native-svg';
import { DialPlate, Spokes } from '../shapes/DialPlate';
import { disc, layout, square } from '../shapes/layout';
import { Hand, pivot } from '../shapes/Pivot';
import { spoke } from '../shapes/polar';
import { type ClockFaceProps, handAngles, roundFace, turnedTo } from './clock';

/** The smallest dial that has room for the minutes' ticks. */
const DENSE = 220;
/**
 * Linear and a second long, so that with one update a second each move runs straight into the
 * next.
 */
const SWEEP = {
  transitionProperty: 'transform',
  transitionDuration: 1000,
  transitionTimingFunction: 'linear',
} as const;

/** A watch with a sweeping second hand. */
export function DialClock({ time, accent, colors, longEdge, shortEdge, still }: ClockFaceProps) {
  const { side, centre, radius } = roundFace(longEdge, shortEdge);
  const { hour, minute, second } = handAngles(time);
  // The second hand's angle isn't limited to one turn, so that the hand passes 12 o'clock instead of swinging
  // all the way back.
  const [angle, setAngle] = useState(second);
  // Setting state during render makes React render again at once. That ends only if `turnedTo`
  // returns `angle` unchanged when it already points at `second`.
  const target = still ? second : turnedTo(angle, second);
  if (target !== angle) setAngle(target);
  return (
    <View style={[layout.centred, square(side)]}>
      <Svg aria-hidden width={side} height={side}>
        <DialPlate
          centre={centre}
          radius={radius}
          accent={accent}
          rim={{ alpha: 0.2, width: Math.max(1, 0.006 * side) }}
          outer={0.96}
          major={{ count: 12, inner: 0.84, width: 0.014 * side }}
          minor={side >= DENSE ? { count: 60, inner: 0.91, width: 0.006 * side, alpha: 0.35 } : undefined}
        />
        <Spokes path={spoke(centre, hour, 0, 0.52 * radius)} color={colors.text} width={0.026 * side} />
        <Spokes path={spoke(centre, minute, 0, 0.76 * radius)} color={colors.text} width={0.017 * side} />
      </Svg>
      <Animated.View style={[pivot, { transform: [{ rotate: `${target}deg` }] }, !still && SWEEP]}>
        <Hand length={0.86 * radius} tail={0.14 * radius} width={0.009 * side} color={accent} />
      </Animated.View>
      <View style={[layout.layer, disc(0.048 * side, accent)]} />
    </View>
  );
}

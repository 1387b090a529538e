import { useEffect } from 'react';
import Animated, { Easing, useAnimatedProps, useSharedValue } from 'react-native-reanimated';
import Svg, { G } from 'react-native-svg';
import { withAlpha } from '@/core/color';
import { Spokes } from '../shapes/DialPlate';
import { tween } from '../shapes/motion';
import { range, spoke } from '../shapes/polar';
import { type ClockFaceProps, fieldsOf, roundFace } from './clock';

const AnimatedGroup = Animated.createAnimatedComponent(G);

const PETALS = 60;

/** Seconds and minutes as two rings of petals that light up one by one. */
export function BloomClock({ time, accent, longEdge, shortEdge, still }: ClockFaceProps) {
  const { side, centre, radius } = roundFace(longEdge, shortEdge);
  const { minutes, seconds } = fieldsOf(time);
  const ring = { centre, width: Math.max(1.5, 0.014 * side), color: accent, still };
  return (
    <Svg aria-hidden width={side} height={side}>
      <PetalRing {...ring} value={seconds} inner={0.74 * radius} outer={radius} litAlpha={1} head />
      <PetalRing {...ring} value={minutes} inner={0.44 * radius} outer={0.62 * radius} litAlpha={0.55} />
    </Svg>
  );
}

interface PetalRingProps {
  value: number;
  centre: number;
  inner: number;
  outer: number;
  width: number;
  color: string;
  litAlpha: number;
  /** Lengthens the current petal. */
  head?: boolean;
  still?: boolean;
}

function PetalRing({ value, centre, inner, outer, width, color, litAlpha, head, still }: PetalRingProps) {
  // The opacity of lit copies of the unlit petals. They fade out when a full ring starts over, so that it
  // dissolves instead of vanishing.
  const ghost = useSharedValue(0);
  const isFull = value === PETALS - 1;
  useEffect(() => {
    if (still) ghost.set(0);
    else ghost.set(isFull ? 1 : tween(0, 700, Easing.inOut(Easing.quad)));
  }, [isFull, still, ghost]);
  const fade = useAnimatedProps(() => ({ opacity: ghost.get() }));

  const petals = range(0, PETALS).map((place) => spoke(centre, 6 * place, inner, outer));
  const extra = head ? width : 0;
  const lit = petals.slice(0, value).join('') + spoke(centre, 6 * value, inner - extra, outer + extra);
  const unlit = petals.slice(value + 1).join('');
  const litColor = withAlpha(color, litAlpha);
  return (
    <>
      <AnimatedGroup animatedProps={fade}>
        <Spokes path={unlit} color={litColor} width={width} />
      </AnimatedGroup>
      <Spokes path={unlit} color={withAlpha(color, 0.1)} width={width} />
      <Spokes path={lit} color={litColor} width={width} />
    </>
  );
}

import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
} from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';
import { withAlpha } from '@/core/color';
import { font } from '@/core/tokens';
import { Arc, circleOf } from '../shapes/Arc';
import { layout, square } from '../shapes/layout';
import { ALWAYS, tween } from '../shapes/motion';
import { Bead, Pivot } from '../shapes/Pivot';
import { ClockText } from './ClockText';
import { type ClockFaceProps, fullTime, handAngles } from './clock';

/** A step too small to be seen, like the minutes' in a second, which needs no animation. */
const UNSEEN = 0.0003;

/** Seconds, minutes and hours as three rings around the time. */
export function OrbitClock({ time, accent, colors, longEdge, shortEdge, still }: ClockFaceProps) {
  const side = Math.min(0.84 * shortEdge, 0.4 * longEdge);
  const width = Math.max(3, 0.042 * side);
  const outer = side / 2 - width;
  const inner = 0.56 * outer;
  const { hour, minute, second } = handAngles(time);
  const ring = { width, color: accent, still };
  return (
    <View style={[layout.centred, square(side)]}>
      {/* Aims at the end of the running second. */}
      <Ring {...ring} radius={outer} fraction={(second + 6) / 360} />
      <Ring {...ring} radius={0.78 * outer} fraction={minute / 360} />
      <Ring {...ring} radius={inner} fraction={hour / 360} />
      <ClockText
        family={font.semibold}
        size={Math.max(11, ((inner - width) * 1.7) / 4.3)}
        leading={1.2}
        color={colors.text}
      >
        {fullTime(time)}
      </ClockText>
    </View>
  );
}

function useOrbit(fraction: number, still?: boolean) {
  const fill = useSharedValue(fraction);
  const opacity = useSharedValue(1);
  const last = useRef(fraction);
  useEffect(() => {
    const step = fraction - last.current;
    last.current = fraction;
    const easeOut = Easing.out(Easing.quad);
    if (still) {
      fill.set(fraction);
      opacity.set(1);
    } else if (step < 0) {
      // The ring is emptied while it can't be seen.
      const fadeIn = withDelay(80, tween(1, 200, easeOut), ALWAYS);
      opacity.set(withSequence(ALWAYS, tween(0, 200, Easing.in(Easing.quad)), fadeIn));
      fill.set(withSequence(ALWAYS, withDelay(240, tween(0, 0), ALWAYS), tween(fraction, 760)));
    } else {
      opacity.set(tween(1, 120, easeOut));
      fill.set(Math.abs(fraction - fill.get()) < UNSEEN ? fraction : tween(fraction, 1000));
    }
  }, [fraction, still, fill, opacity]);
  return { fill, fade: useAnimatedStyle(() => ({ opacity: opacity.get() })) };
}

interface RingProps {
  fraction: number;
  radius: number;
  width: number;
  color: string;
  still?: boolean;
}

function Ring({ fraction, radius, width, color, still }: RingProps) {
  const { fill, fade } = useOrbit(fraction, still);
  const side = 2 * (radius + width);
  const circle = circleOf(side / 2, radius);
  return (
    <>
      <Svg width={side} height={side} style={layout.layer}>
        <Circle {...circle} stroke={withAlpha(color, 0.13)} strokeWidth={width} />
      </Svg>
      <Animated.View style={[layout.layer, layout.centred, fade]}>
        <Svg width={side} height={side}>
          <Arc progress={fill} circle={circle}>
            <Circle {...circle} stroke={color} strokeWidth={width} />
          </Arc>
        </Svg>
        <Pivot progress={fill}>
          <Bead distance={radius} radius={0.72 * width} color={color} />
        </Pivot>
      </Animated.View>
    </>
  );
}

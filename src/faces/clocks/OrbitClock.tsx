/*
 * Turns the time into three fractions of a turn and draws each as a ring around the digits. `Ring`
 * remembers its last fraction and decides from the change whether the arc sweeps on, jumps or
 * starts a new lap, and `Lap` draws the arc and its head. On a new lap the old `Lap` stays mounted
 * to fade out while a fresh one fades in, so the delays and durations of both have to fit
 * together.
 */
import { useEffect, useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import Animated, { type CSSStyle, cubicBezier } from 'react-native-reanimated';
import Svg, { Circle, type CircleProps, G } from 'react-native-svg';
import { withAlpha } from '@/core/color';
import { font } from '@/core/tokens';
import { circleOf } from '../shapes/Arc';
import { layout, square } from '../shapes/layout';
import { UNSEEN } from '../shapes/motion';
import { Bead, pivot } from '../shapes/Pivot';
import { ClockText } from './ClockText';
import { type ClockFaceProps, fullTime, handAngles } from './clock';

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

// When a ring passes 12 o'clock, its old lap fades out and a new one fades in, which fills up from empty
// unless time runs backwards. Both easings are quadratic.
const FADE_OUT: CSSStyle<ViewStyle> = {
  opacity: 0,
  animationName: { from: { opacity: 1 } },
  animationDuration: 200,
  animationTimingFunction: cubicBezier(1 / 3, 0, 2 / 3, 1 / 3),
};
/**
 * Filling backwards keeps the new lap hidden during the delay, which outlasts the fade-out of 200
 * ms.
 */
const FADE_IN: CSSStyle<ViewStyle> = {
  animationName: { from: { opacity: 0 } },
  animationDelay: 280,
  animationDuration: 200,
  animationFillMode: 'backwards',
  animationTimingFunction: cubicBezier(1 / 3, 2 / 3, 2 / 3, 1),
};
/**
 * How long a refilling arc stays empty. Its sweep is shortened by the same time, to 1000 - 240 =
 * 760 ms, so that it still ends a second after the change.
 */
const EMPTY_MS = 240;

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
      {/* The ring takes a second to move, so it aims at where the current second ends. */}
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

interface RingProps {
  /**
   * The part of a full turn. At an angle of 354 the seconds give (354 + 6) / 360 = 1, and at 0
   * they give 1 / 60.
   */
  fraction: number;
  radius: number;
  width: number;
  color: string;
  still?: boolean;
}

/** Whether a ring passes 12 o'clock when its fraction changes by `step`. */
const leadsRound = (step: number) => Math.abs(step) > 0.5;

function Ring({ fraction, still, ...ring }: RingProps) {
  const { radius, width, color } = ring;
  const [last, setLast] = useState({ fraction, step: 0, laps: 0, lapEnd: 0 });
  const { step, laps, lapEnd } = last;
  // Runs during render, so React renders again at once, and storing `fraction` ends the
  // repetition. Only a step past 12 o'clock counts a lap and keeps the old fraction as `lapEnd`.
  if (fraction !== last.fraction) {
    const change = fraction - last.fraction;
    const lap = leadsRound(change) && { laps: laps + 1, lapEnd: last.fraction };
    setLast({ ...last, ...lap, fraction, step: change });
  }
  const isNewLap = !still && leadsRound(step);
  // From 1 to 1 / 60 the step is -0.98: time ran forwards, and the new lap refills. A step above
  // 0.5 means that it ran backwards, and the new lap appears in place without a sweep.
  const refills = isNewLap && step < 0;
  const sweeps = !still && !isNewLap && Math.abs(step) >= UNSEEN;
  const side = 2 * (radius + width);
  // The fading lap has the key `laps - 1`, which it already had as the current one, so React keeps
  // its instance. The new key mounts a fresh `Lap`.
  return (
    <>
      <Svg aria-hidden width={side} height={side} style={layout.layer}>
        <Circle {...circleOf(side / 2, radius)} stroke={withAlpha(color, 0.13)} strokeWidth={width} />
      </Svg>
      {isNewLap && (
        <Animated.View key={laps - 1} style={[layout.layer, layout.centred, FADE_OUT]}>
          <Lap {...ring} fraction={lapEnd} />
        </Animated.View>
      )}
      <Animated.View key={laps} style={[layout.layer, layout.centred, isNewLap && FADE_IN]}>
        <Lap {...ring} fraction={fraction} refills={refills} sweepMs={refills || sweeps ? 1000 : 0} />
      </Animated.View>
    </>
  );
}

/** The arc and its head. They move by transitions, so that no script runs between two seconds. */
function Lap({
  fraction,
  radius,
  width,
  color,
  sweepMs = 0,
  refills,
}: RingProps & { sweepMs?: number; refills?: boolean }) {
  // The initial value counts only on mount, so an arc starts empty at most once per lap.
  const [isEmpty, setEmpty] = useState(refills);
  useEffect(() => {
    if (!isEmpty) return;
    const timer = setTimeout(() => setEmpty(false), EMPTY_MS);
    return () => clearTimeout(timer);
  }, [isEmpty]);

  const fill = isEmpty ? 0 : fraction;
  const centre = radius + width;
  const circumference = 2 * Math.PI * radius;
  const sweep = {
    transitionDuration: refills ? sweepMs - EMPTY_MS : sweepMs,
    transitionTimingFunction: 'linear',
  } as const;
  // The dash is as long as the circle, and the offset hides the unfilled part: 471 of 628 for a
  // radius of 100 and a fill of 0.25. The gap of two circumferences keeps the next dash off the
  // ring.
  const arc: CSSStyle<CircleProps> = {
    ...sweep,
    transitionProperty: 'strokeDashoffset',
    strokeDashoffset: circumference * (1 - fill),
  };
  // Shares `sweep` with the arc, so that the head stays at the arc's end.
  const head: CSSStyle<ViewStyle> = {
    ...sweep,
    transitionProperty: 'transform',
    transform: [{ rotate: `${360 * fill}deg` }],
  };
  return (
    <>
      <Svg aria-hidden width={2 * centre} height={2 * centre}>
        <G
          stroke={color}
          strokeWidth={width}
          strokeLinecap="round"
          transform={`rotate(-90 ${centre} ${centre})`}
        >
          <AnimatedCircle
            {...circleOf(centre, radius)}
            strokeDasharray={[circumference, 2 * circumference]}
            animatedProps={arc}
          />
        </G>
      </Svg>
      <Animated.View style={[pivot, head]}>
        <Bead distance={radius} radius={0.72 * width} color={color} />
      </Animated.View>
    </>
  );
}

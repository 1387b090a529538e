/*
 * Draws a cheering figure and five stars as separate layers of equal size and animates the layers,
 * not the shapes. The figure springs in once and then sways; each star twinkles at its own pace.
 * The spring and the sway sit on nested views, because both set a transform and on one view the
 * later would replace the earlier. Positions are given in drawing units and turned into pixels by
 * one factor.
 */
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import Svg, { Circle, Ellipse, G, Path } from 'react-native-svg';
import { useLoop } from '@/ui';

/** The size of the drawing, in its own units. */
const WIDTH = 200;
/**
 * With WIDTH this sets the aspect ratio, the viewBox and the percentages in SWAY, while the
 * coordinates of the shapes are written for 200 by 140 and don't follow a change.
 */
const HEIGHT = 140;

/** The centre (x, y) and the radius of each star. */
const SPARKLES = [
  [46, 26, 7],
  [154, 30, 8],
  [100, 12, 6],
  [30, 64, 5],
  [172, 66, 6],
] as const;

/**
 * Builds a four-pointed star clockwise from its top. The control points lie 0.32 r from the centre
 * on both axes, which pulls the sides inwards. For (100, 12) and r = 6 the waist is 1.92, so the
 * first curve goes from (100, 6) past (101.92, 10.08) to (106, 12).
 */
const sparklePath = (x: number, y: number, r: number) => {
  const waist = 0.32 * r;
  return [
    `M${x} ${y - r}`,
    `Q${x + waist} ${y - waist} ${x + r} ${y}`,
    `Q${x + waist} ${y + waist} ${x} ${y + r}`,
    `Q${x - waist} ${y + waist} ${x - r} ${y}`,
    `Q${x - waist} ${y - waist} ${x} ${y - r}Z`,
  ].join('');
};

/**
 * A percentage in translateY refers to the layer's own height, so 100 / HEIGHT is one drawing unit
 * down and -300 / HEIGHT three units up, at any size. Alternating directions avoids a jump at the
 * end of each 900 ms.
 */
const SWAY = {
  animationName: {
    from: { transform: [{ translateY: `${100 / HEIGHT}%` }, { rotate: '-1.5deg' }] },
    to: { transform: [{ translateY: `${-300 / HEIGHT}%` }, { rotate: '1.5deg' }] },
  },
  animationDuration: 900,
  animationDirection: 'alternate',
  animationTimingFunction: 'ease-in-out',
} as const;

/**
 * Serves as the resting style as well as the first and last keyframe: a star stays faint during
 * its delay, and a repeat starts where the last one ended.
 */
const FAINT = { opacity: 0.15, transform: [{ scale: 0.4 }] };
/**
 * Durations and delays grow with the index, so the stars drift out of step: the first takes 1400
 * ms at once, the fifth 1880 ms after 880 ms.
 */
const TWINKLES = SPARKLES.map(
  (_, index) =>
    ({
      ...FAINT,
      animationName: {
        '0%': { ...FAINT, animationTimingFunction: 'ease-in' },
        '50%': { opacity: 1, transform: [{ scale: 1 }], animationTimingFunction: 'ease-out' },
        '100%': FAINT,
      },
      animationDuration: 1400 + 120 * index,
      animationDelay: 220 * index,
    }) as const,
);

/**
 * The damping ratio is about 0.41, so the figure overshoots its full size before it settles.
 * Without ReduceMotion.Never, the spring would jump to its end when the system asks for reduced
 * motion.
 */
const POP = { damping: 9, stiffness: 170, mass: 0.7, reduceMotion: ReduceMotion.Never };

interface CelebratingStudentProps {
  accent: string;
  isDark: boolean;
  size?: number;
}

/** The mascot cheering with both arms up, among twinkling stars. */
export function CelebratingStudent({ accent, isDark, size = 180 }: CelebratingStudentProps) {
  const loop = useLoop();
  // Pixels per drawing unit: the default size of 180 gives 0.9, and so a height of 126.
  const unit = size / WIDTH;
  const height = HEIGHT * unit;
  const scale = useSharedValue(0);
  // Runs on mount, since the shared value keeps its identity; playing the entrance again takes a
  // new mount.
  useEffect(() => scale.set(withSpring(1, POP)), [scale]);
  // The figure is opaque from a scale of 0.6 on; at 0.3 its opacity is 0.5. The minimum caps the
  // opacity while the spring overshoots.
  const pop = useAnimatedStyle(() => ({
    opacity: Math.min(1, scale.get() / 0.6),
    transform: [{ scale: scale.get() }],
  }));
  /** The style of a layer that rotates and scales around this point of the drawing. */
  const about = (x: number, y: number) => [
    StyleSheet.absoluteFill,
    { transformOrigin: [x * unit, y * unit, 0] },
  ];
  // Each layer gets a full-size Svg with the same viewBox, so shapes keep their place in the
  // common drawing and the pivot from `about` falls on the same point as in the paths.
  const draw = (shapes: ReactNode) => (
    <Svg aria-hidden width={size} height={height} viewBox={`0 0 ${WIDTH} ${HEIGHT}`}>
      {shapes}
    </Svg>
  );

  return (
    <View aria-hidden pointerEvents="none" style={{ width: size, height, alignSelf: 'center' }}>
      <Animated.View style={[about(100, 120), pop]}>
        <Animated.View style={[about(100, 120), SWAY, loop]}>
          {draw(<Student accent={accent} isDark={isDark} />)}
        </Animated.View>
      </Animated.View>
      {SPARKLES.map(([x, y, r], index) => (
        <Animated.View key={index} style={[about(x, y), TWINKLES[index], loop]}>
          {draw(<Path d={sparklePath(x, y, r)} fill={accent} />)}
        </Animated.View>
      ))}
    </View>
  );
}

const TORSO = 'M80 136Q73 136 74 129C75 104 83 86 100 86C117 86 125 104 126 129Q127 136 120 136Z';
const ARMS = 'M86 98Q66 74 60 32M114 98Q134 74 140 32';
const LINE = 2.4;

/**
 * The order of the shapes matters, as later ones cover earlier ones. The arms are stroked in ink
 * at 13.8 and again in the accent at 9, which leaves a rim of 2.4 on either side. The torso's
 * stroke of 4.8 is centred on its edge; the accent fill hides the inner half, so its rim is 2.4
 * too. Drawing both inks before both fills keeps a line from appearing at the shoulders.
 */
function Student({ accent, isDark }: { accent: string; isDark: boolean }) {
  const ink = isDark ? '#E8EAF2' : '#2B3245';
  const paper = isDark ? '#151C2B' : '#FFFFFF';
  return (
    <G fill={paper} stroke={ink} strokeWidth={LINE} strokeLinecap="round" strokeLinejoin="round">
      {/* Arms and torso share one outline. */}
      <Path d={ARMS} fill="none" strokeWidth={9 + 2 * LINE} />
      <Path d={TORSO} strokeWidth={2 * LINE} />
      <Path d={ARMS} fill="none" stroke={accent} strokeWidth={9} />
      <Path d={TORSO} fill={accent} stroke="none" />
      <Path d="M92 76V86Q92 94 100 94Q108 94 108 86V76" />
      <Circle cx={60} cy={30} r={6} />
      <Circle cx={140} cy={30} r={6} />
      <Ellipse cx={78} cy={56} rx={3.5} ry={5} />
      <Ellipse cx={122} cy={56} rx={3.5} ry={5} />
      <Ellipse cx={100} cy={54} rx={23} ry={25} />
      <Path d="M77 51C74 32 85 24 101 24C117 24 127 34 123 54Q121 43 112 37Q97 47 77 51Z" />
      <G fill={accent} fillOpacity={0.45} stroke="none">
        <Circle cx={84} cy={60} r={3.4} />
        <Circle cx={116} cy={60} r={3.4} />
      </G>
      <Path d="M87 55.5Q91 50.5 95 55.5M105 55.5Q109 50.5 113 55.5" fill="none" />
      <Path d="M90 61Q100 64 110 61Q107 71 100 71Q93 71 90 61Z" fill={ink} />
    </G>
  );
}

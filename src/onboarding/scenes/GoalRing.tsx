/*
 * Shows a goal as a ring that fills in whole segments, with the number and its unit in the middle.
 * A change of goal becomes a new target fraction, an effect eases the shared value towards it, and
 * the animated props turn that value into a dash offset without rendering again. Lines in the
 * background colour, painted last, cut the ring into segments.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedProps, useSharedValue, withTiming } from 'react-native-reanimated';
import Svg, { Circle, G, Line } from 'react-native-svg';
import { useTheme } from '@/core/theme';
import { stroke } from '@/core/tokens';
import { Text } from '@/ui';
import { GOAL_STEP, goalNumeral, goalUnitLabel } from '@/utils/goal';
import { DURATION } from '../motion';
import { share } from '../sizes';

/** The number of segments in the ring. Each is one `GOAL_STEP` of the goal. */
export const RING_SEGMENTS = 12;

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

export function GoalRing({ goal, size }: { goal: number; size: number }) {
  const { colors } = useTheme();
  const band = share(size, 0.08, 9, 14);
  const centre = size / 2;
  // A stroke extends half its width to each side of the path. With a size of 160 and a band of 12,
  // the radius is 74 and the outer edge lands exactly on 80.
  const r = (size - band) / 2;
  const length = 2 * Math.PI * r;
  const ring = { cx: centre, cy: centre, r, strokeWidth: band, fill: 'none' };

  // Goals beyond twelve steps show a full ring. Rounding makes the fill end at a cut, so five
  // steps give 5/12.
  const target = Math.min(RING_SEGMENTS, Math.round(goal / GOAL_STEP)) / RING_SEGMENTS;
  // Starts at the target, so the ring doesn't fill up from empty on mount.
  const fill = useSharedValue(target);
  useEffect(
    () => fill.set(withTiming(target, { duration: DURATION, easing: Easing.out(Easing.cubic) })),
    [target, fill],
  );
  // The single dash is as long as the circle, and the offset hides its unfilled part. A fill of
  // 0.25 shifts it by three quarters and leaves a quarter visible. The circle starts at three
  // o'clock, hence the group's rotation by -90 degrees to begin at the top.
  const sweep = useAnimatedProps(() => ({ strokeDashoffset: length * (1 - fill.get()) }));

  return (
    <View style={[styles.ring, { width: size, height: size }]}>
      <Svg aria-hidden width={size} height={size} style={StyleSheet.absoluteFill}>
        <Circle {...ring} stroke={colors.surfaceAlt} />
        <G transform={`rotate(-90 ${centre} ${centre})`}>
          <AnimatedCircle
            {...ring}
            stroke={colors.accent}
            strokeDasharray={[length, length]}
            animatedProps={sweep}
          />
        </G>
        {Array.from({ length: RING_SEGMENTS }, (_, cut) => (
          <Line
            key={cut}
            x1={centre}
            x2={centre}
            y1={0}
            y2={band}
            transform={`rotate(${(360 * cut) / RING_SEGMENTS} ${centre} ${centre})`}
            stroke={colors.background}
            strokeWidth={stroke.thick}
          />
        ))}
      </Svg>
      <Text variant={size >= 150 ? 'statLg' : 'statMd'} allowFontScaling={false}>
        {goalNumeral(goal)}
      </Text>
      <Text variant="meta" color="textSecondary" allowFontScaling={false} style={styles.unit}>
        {goalUnitLabel(goal)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { alignItems: 'center', justifyContent: 'center' },
  unit: { maxWidth: '75%', textAlign: 'center' },
});

/*
 * Draws two circles of the same geometry, a plain track and above it an arc that is one dash as
 * long as the circumference. Shifting that dash hides the part not yet reached, and `useTween`
 * supplies the value that moves it.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedProps } from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { Text, useTween } from '@/ui';

const SIZE = 104;
const STROKE = 9;
/**
 * SVG centres a stroke on its path, so half of it lies outside the radius. 47.5 plus 4.5 is 52,
 * exactly half of `SIZE`, and nothing is cut off.
 */
const RADIUS = (SIZE - STROKE) / 2;
const LENGTH = 2 * Math.PI * RADIUS;
const RING = { cx: SIZE / 2, cy: SIZE / 2, r: RADIUS, strokeWidth: STROKE, fill: 'none' };

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

/** The level, in a ring that shows the progress to the next one. */
export function LevelRing({ level, progress }: { level: number; progress: number }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const drawn = useTween(progress, 900);
  // A progress of 0 shifts the dash by the whole circumference, and 1 by nothing. At 0.25 the
  // offset is about 224 of 298, which leaves a quarter visible.
  const arc = useAnimatedProps(() => ({ strokeDashoffset: LENGTH * (1 - drawn.get()) }));
  return (
    <View accessible style={styles.ring}>
      <View aria-hidden style={styles.fromTop}>
        <Svg aria-hidden width={SIZE} height={SIZE}>
          <Circle {...RING} stroke={colors.surfaceAlt} />
          <AnimatedCircle
            {...RING}
            stroke={colors.accent}
            strokeLinecap="round"
            strokeDasharray={[LENGTH, LENGTH]}
            animatedProps={arc}
          />
        </Svg>
      </View>
      <Text variant="statLg" allowFontScaling={false} style={styles.number}>
        {level}
      </Text>
      <Text variant="micro" color="textSecondary" allowFontScaling={false}>
        {t('achievements.levelCard.level')}
      </Text>
    </View>
  );
}

/**
 * SVG circles start at three o'clock, so `fromTop` turns the drawing back by 90 degrees. The texts
 * are outside that view and stay upright.
 */
const styles = StyleSheet.create({
  ring: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  fromTop: { ...StyleSheet.absoluteFill, transform: [{ rotate: '-90deg' }] },
  // The same line height in every language, because digits need no taller one in any script.
  number: { lineHeight: 38 },
});

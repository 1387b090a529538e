/*
 * Draws one tappable star of a rating: a gold star laid over an outline, with one shared value for
 * the gold layer's opacity and one for the scale of both. The parent owns the state through
 * `filled`, and a press just calls `onPress`. When `filled` changes, an effect starts the
 * animations, and the animated styles carry the values to the views.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { useTranslation } from '@/core/i18n';
import { radius } from '@/core/tokens';
import { Icon, Touchable } from '@/ui';
import { RATING_GOLD } from './stars';

const easing = Easing.out(Easing.cubic);

interface StarProps {
  index: number;
  filled: boolean;
  /** How long the star waits before it fills, in ms. */
  delay: number;
  reduceMotion: boolean;
  onPress: () => void;
}

export function Star({ index, filled, delay, reduceMotion, onPress }: StarProps) {
  const { t } = useTranslation();
  const gold = useSharedValue(filled ? 1 : 0);
  const scale = useSharedValue(1);
  const turn = useEffectEvent((on: boolean) => {
    const fade = withTiming(on ? 1 : 0, { duration: 180, easing });
    // Emptying ignores `delay`, so the star clears at once. With reduced motion a star fades in
    // either direction, without the wait or the pop.
    if (!on || reduceMotion) return gold.set(fade);
    gold.set(withDelay(delay, fade));
    const pop = withSequence(withTiming(1.1, { duration: 120, easing }), withTiming(1, { duration: 180 }));
    scale.set(withDelay(delay, pop));
  });
  // `turn` is an effect event, so it reads the current `delay` and `reduceMotion`, yet a change of
  // those alone doesn't replay the animation.
  useEffect(() => turn(filled), [filled]);
  const grown = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  const shown = useAnimatedStyle(() => ({ opacity: gold.get() }));

  return (
    <Touchable
      dim={1}
      aria-label={t('misc.rating.starA11y', { count: index })}
      aria-selected={filled}
      onPress={onPress}
      style={styles.target}
    >
      <Animated.View style={grown}>
        <Icon name="star-outline" size={40} color="textSecondary" />
        <Animated.View style={[StyleSheet.absoluteFill, shown]}>
          <Icon name="star" size={40} color={RATING_GOLD} />
        </Animated.View>
      </Animated.View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  target: { width: 56, height: 56, borderRadius: radius.md, alignItems: 'center', justifyContent: 'center' },
});

/*
 * Folds a section's body open and shut under a header that can be pressed. A press flips
 * `expanded`, an effect then animates `progress` towards 1 or 0, and both animated styles derive
 * from that one value, so body and chevron move in step. The children are rendered in either
 * state; closing only clips them to no height and tells `hiddenProps`.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { space } from '@/core/tokens';
import { hiddenProps } from '@/platform/control';
import { type GlyphName, Icon } from './Icon';
import { Text } from './Text';
import { Touchable } from './Touchable';

interface DisclosureProps {
  label: string;
  icon: GlyphName;
  /** What the folded body holds, in short. */
  summary?: string;
  accessibilityLabel?: string;
  children?: ReactNode;
}

const TIMING = { duration: 220, easing: Easing.bezier(0.4, 0, 0.2, 1) };
/**
 * Limits the body as long as `bodyHeight` is still 0, which is its value before the first layout.
 * Without it, such a body would stay at no height even when open.
 */
const UNMEASURED_HEIGHT = 900;

/** A section that folds its body away; the body stays alive while it is closed. */
export function Disclosure({ label, icon, summary, accessibilityLabel, children }: DisclosureProps) {
  const [expanded, setExpanded] = useState(false);
  const progress = useSharedValue(0);
  const bodyHeight = useSharedValue(0);
  useEffect(() => {
    progress.set(withTiming(expanded ? 1 : 0, TIMING));
  }, [expanded, progress]);

  // Halfway through, a body measured at 300 gets a `maxHeight` of 150, an opacity of 0.5 and a
  // shift of 4 upwards. The height comes from the inner view, not from the clipped one, whose own
  // height changes with the animation.
  const body = useAnimatedStyle(() => ({
    maxHeight: progress.get() * (bodyHeight.get() || UNMEASURED_HEIGHT),
    opacity: progress.get(),
    transform: [{ translateY: -8 * (1 - progress.get()) }],
  }));
  const chevron = useAnimatedStyle(() => ({ transform: [{ rotate: `${progress.get() * 180}deg` }] }));
  return (
    <View>
      <Touchable
        onPress={() => setExpanded(!expanded)}
        aria-label={accessibilityLabel ?? label}
        aria-expanded={expanded}
        style={styles.header}
      >
        <Icon name={icon} size={20} color="textSecondary" />
        <Text variant="label" style={styles.title}>
          {label}
        </Text>
        {summary ? (
          <Text variant="caption" color="textSecondary">
            {summary}
          </Text>
        ) : null}
        <Animated.View style={chevron}>
          <Icon name="chevron-down" size={24} color="textSecondary" />
        </Animated.View>
      </Touchable>
      <Animated.View {...hiddenProps(!expanded)} style={[styles.clip, body]}>
        <View onLayout={(event) => bodyHeight.set(event.nativeEvent.layout.height)}>{children}</View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: space.sm, paddingVertical: space.md },
  title: { flex: 1 },
  clip: { overflow: 'hidden' },
});

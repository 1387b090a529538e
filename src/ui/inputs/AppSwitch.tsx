/*
 * Draws a controlled switch whose knob and colours follow one shared value, `progress`, running
 * from 0 for off to 1 for on. A press hands the negated `value` to the caller. Only when the
 * caller renders with a new `value` does the effect animate `progress`, and the two animated
 * styles then move the knob and blend both colours in step. If the caller keeps the old value,
 * nothing moves.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { ensureContrast, whiteOn } from '@/core/color';
import { rtlSign } from '@/core/direction';
import { useTheme } from '@/core/theme';
import { radius } from '@/core/tokens';
import { Touchable } from '../Touchable';

interface AppSwitchProps {
  value: boolean;
  onValueChange?: (value: boolean) => void;
  disabled?: boolean;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

export const SWITCH_WIDTH = 48;
const HEIGHT = 28;
const KNOB = 22;
const GAP = (HEIGHT - KNOB) / 2;
/**
 * What is left for the knob to travel: 48 - 22 - 2 * 3 = 20.
 */
const WAY = SWITCH_WIDTH - KNOB - 2 * GAP;

/** An on/off switch. A press only calls `onValueChange`; the switch moves when `value` changes. */
export function AppSwitch(props: AppSwitchProps) {
  const { value, onValueChange, disabled, accessibilityLabel, accessibilityHint } = props;
  const { colors } = useTheme();
  const on = colors.primary;
  const off = ensureContrast(colors.surfaceAlt, colors.card, 3);
  const knobs = [whiteOn(off), whiteOn(on)];
  // `translateX` isn't mirrored with the layout, so the direction's sign goes into the distance.
  const way = WAY * rtlSign();

  // Starts at the current value, so a switch that is on doesn't slide there when it first appears.
  const progress = useSharedValue(value ? 1 : 0);
  useEffect(() => {
    progress.set(withTiming(value ? 1 : 0, { duration: 180 }));
  }, [value, progress]);
  const track = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], [off, on]),
  }));
  const knob = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], knobs),
    transform: [{ translateX: progress.get() * way }],
  }));
  return (
    <Touchable
      role="switch"
      dim={0.85}
      disabled={disabled}
      aria-checked={value}
      aria-label={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      hitSlop={8}
      onPress={() => onValueChange?.(!value)}
      style={[styles.switch, disabled && styles.disabled]}
    >
      <Animated.View style={[styles.track, track]}>
        <Animated.View style={[styles.knob, knob]} />
      </Animated.View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  switch: { width: SWITCH_WIDTH, height: HEIGHT, borderRadius: radius.pill },
  disabled: { opacity: 0.4 },
  track: { flex: 1, borderRadius: radius.pill, padding: GAP },
  knob: { width: KNOB, height: KNOB, borderRadius: radius.pill },
});

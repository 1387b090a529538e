import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useTheme } from '@/core/theme';
import { radius } from '@/core/tokens';
import { useTween } from '@/ui';

interface ProgressBarProps {
  /** From 0 to 1. */
  progress: number;
  height: number;
  /** How long the bar takes to fill up to `progress`, in ms. */
  duration: number;
  /** Set this on a sheet, where the usual track would be invisible. */
  onElevated?: boolean;
}

export function ProgressBar({ progress, height, duration, onElevated }: ProgressBarProps) {
  const { colors } = useTheme();
  const drawn = useTween(progress, duration);
  const fill = useAnimatedStyle(() => ({ width: `${Math.round(drawn.get() * 100)}%` }));
  return (
    <View style={[styles.bar, { backgroundColor: onElevated ? colors.dividerElevated : colors.surfaceAlt }]}>
      <Animated.View style={[styles.bar, { height, backgroundColor: colors.accent }, fill]} />
    </View>
  );
}

const styles = StyleSheet.create({ bar: { borderRadius: radius.pill, overflow: 'hidden' } });

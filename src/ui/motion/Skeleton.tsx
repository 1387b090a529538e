import { useIsFocused } from 'expo-router';
import { type ReactNode, useEffect } from 'react';
import { type DimensionValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  makeMutable,
  ReduceMotion,
  useAnimatedStyle,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { useTheme } from '@/core/theme';
import { card } from '@/core/tokens';

const REST = 0.5;
const BEAT = { duration: 800, easing: Easing.inOut(Easing.quad), reduceMotion: ReduceMotion.Never };

// One pulse for the whole app, so that all placeholders beat together.
const pulse = makeMutable(REST);
let shown = 0;

function joinPulse() {
  shown += 1;
  if (shown === 1) pulse.set(withRepeat(withTiming(1, BEAT), -1, true, undefined, ReduceMotion.Never));
  return () => {
    shown -= 1;
    if (shown > 0) return;
    cancelAnimation(pulse);
    pulse.set(REST);
  };
}

function usePulse() {
  const isInFront = useIsFocused();
  useEffect(() => (isInFront ? joinPulse() : undefined), [isInFront]);
  return useAnimatedStyle(() => ({ opacity: 0.4 + 0.5 * pulse.get() }));
}

interface BoxProps {
  width?: DimensionValue;
  height?: DimensionValue;
  radius?: number;
  style?: StyleProp<ViewStyle>;
}

function useBox({ width = '100%', height = 16, radius = 12 }: BoxProps) {
  return { width, height, borderRadius: radius, backgroundColor: useTheme().colors.border };
}

/** A placeholder that pulses by itself. */
export function Skeleton(props: BoxProps) {
  return <Animated.View style={[useBox(props), usePulse(), props.style]} />;
}

/** A placeholder that doesn't pulse by itself, for use in a `SkeletonGroup`. */
export function SkeletonBox(props: BoxProps) {
  return <View style={[useBox(props), props.style]} />;
}

interface GroupProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Makes all the `SkeletonBox`es in it pulse as one. */
export function SkeletonGroup({ children, style }: GroupProps) {
  return <Animated.View style={[style, usePulse()]}>{children}</Animated.View>;
}

/** The frame of a card whose content is still loading. */
export function SkeletonCard({ children, height, style }: GroupProps & { height?: DimensionValue }) {
  const { colors } = useTheme();
  return (
    <View style={[styles.card, { backgroundColor: colors.card, borderColor: colors.border, height }, style]}>
      {children}
    </View>
  );
}

/** The skeleton of three key figures in a row. */
export function SkeletonKpiRow() {
  return (
    <View style={styles.kpiRow}>
      {[0, 1, 2].map((column) => (
        <View key={column} style={styles.kpi}>
          <Skeleton width={44} height={16} radius={6} />
          <Skeleton width={54} height={9} radius={5} />
        </View>
      ))}
    </View>
  );
}

export const SkeletonDivider = () => <Skeleton height={1} radius={0} />;

const styles = StyleSheet.create({
  card,
  kpiRow: { flexDirection: 'row', justifyContent: 'space-around' },
  kpi: { alignItems: 'center', gap: 6 },
});

import { View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { GlowDisc } from '../shapes/GlowDisc';
import { layout, square } from '../shapes/layout';
import { RingLabels, RingOverlay } from './RingLabels';
import { RingTime, ringTimeSize } from './RingTime';
import { type RingProps, ringGeometry, statusColor } from './ring';
import { useBreath } from './useBreath';
import { useRingProgress } from './useRingProgress';

const STOPS = [
  [0, 0.5],
  [0.4, 0.22],
  [0.72, 0.07],
  [1, 0],
] as const;

/** No ring, but a light that grows and brightens with the progress. */
export function HaloRing(props: RingProps) {
  const { progress, size, strokeWidth, isRunning, displayTime, statusText, accent, colors } = props;
  const { innerD, scale } = ringGeometry(size, strokeWidth);
  const shown = useRingProgress(progress);
  const breath = useBreath(isRunning, 3800, 500);
  const halo = useAnimatedStyle(() => ({
    opacity: 0.4 + 0.45 * shown.get() + 0.12 * breath.get(),
    transform: [{ scale: (0.34 + 0.66 * shown.get()) * (0.94 + 0.12 * breath.get()) }],
  }));
  return (
    <View style={[layout.centred, square(size)]}>
      <Animated.View pointerEvents="none" style={[layout.layer, halo]}>
        <GlowDisc side={1.35 * size} color={accent} stops={STOPS} />
      </Animated.View>
      <RingTime displayTime={displayTime} fontSize={ringTimeSize(innerD, 0.78)} color={colors.text} />
      <RingOverlay size={size}>
        <RingLabels size={size} scale={scale} text={statusText} color={statusColor(props)} />
      </RingOverlay>
    </View>
  );
}

/*
 * Shows the progress as a glow behind the time. Two nested views each set opacity and scale, and
 * the results multiply: the outer one follows the progress, the inner one breathes between two
 * states. Keeping them apart lets the light grow without restarting the breath.
 */
import { View } from 'react-native';
import Animated, { type CSSStyle, useAnimatedStyle } from 'react-native-reanimated';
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

const BREATH_OPACITY = 0.12;

/** Returns the opacity when the pulsing light is at its brightest. */
function brightest(progress: number) {
  'worklet';
  // Runs from 0.52 to 0.97, and so stays below full opacity. It is a worklet because `grown` calls
  // it on the UI thread, while `breath` calls it during rendering.
  return 0.4 + 0.45 * progress + BREATH_OPACITY;
}

/** No ring, but a light that grows and brightens with the progress. */
export function HaloRing(props: RingProps) {
  const { progress, size, strokeWidth, isRunning, displayTime, statusText, accent, colors } = props;
  const { innerD, scale } = ringGeometry(size, strokeWidth);
  const shown = useRingProgress(progress);
  const { isIn, transition } = useBreath(isRunning, 3800, 500);
  const grown = useAnimatedStyle(() => ({
    opacity: brightest(shown.get()),
    transform: [{ scale: 0.34 + 0.66 * shown.get() }],
  }));
  // Dividing by the outer opacity makes the dip about 0.12 at any progress. At 0.5, the outer
  // opacity is 0.745 and the inner one falls to 0.84, which together give 0.626.
  const breath = {
    ...transition,
    transitionProperty: ['opacity', 'transform'],
    // Rounded, or the progress of each second would restart the transition.
    opacity: isIn ? 1 : 1 - Math.round((50 * BREATH_OPACITY) / brightest(progress)) / 50,
    transform: [{ scale: isIn ? 1.06 : 0.94 }],
  } satisfies CSSStyle;
  return (
    <View style={[layout.centred, square(size)]}>
      <Animated.View pointerEvents="none" style={[layout.layer, grown]}>
        <Animated.View style={breath}>
          <GlowDisc side={1.35 * size} color={accent} stops={STOPS} />
        </Animated.View>
      </Animated.View>
      <RingTime displayTime={displayTime} fontSize={ringTimeSize(innerD, 0.78)} color={colors.text} />
      <RingOverlay size={size}>
        <RingLabels size={size} scale={scale} text={statusText} color={statusColor(props)} />
      </RingOverlay>
    </View>
  );
}

/*
 * Draws a disc of light in the middle of its parent and lets it swell and brighten in a loop. The
 * timer's state decides whether the loop plays, and touches pass through the layer.
 */
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { GlowDisc } from '@/faces/shapes/GlowDisc';
import { useWindowSize } from '@/platform/windowSize';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { useLoop } from '@/ui';

const STOPS = [
  [0, 0.45],
  [0.35, 0.2],
  [0.7, 0.06],
  [1, 0],
] as const;

/**
 * Both the first keyframe and the style outside the animation, so the glow starts to pulse without
 * a jump.
 */
const FAINT = { opacity: 0.16, transform: [{ scale: 0.96 }] };
const FULL = { opacity: 0.34, transform: [{ scale: 1.08 }] };
/**
 * `alternate` plays every second pass backwards, so a full breath takes 7600 ms.
 */
const BREATH = {
  animationName: { from: FAINT, to: FULL },
  animationDuration: 3800,
  animationDirection: 'alternate',
  animationTimingFunction: 'ease-in-out',
} as const;

/** A light behind the clock that pulses during the run, and stands still while it is paused. */
export function FocusGlow({ color, hidden }: { color: string; hidden?: boolean }) {
  // The disc is sized by the shorter edge: a window of 400 by 800 gives 1.25 * 400 = 500.
  const { width, height } = useWindowSize();
  const breathes = useStudyTimer((state) => state.isRunning && !state.isPaused);
  return (
    <View pointerEvents="none" style={[styles.layer, { opacity: hidden ? 0 : 1 }]}>
      <Animated.View style={[FAINT, BREATH, useLoop(breathes)]}>
        <GlowDisc side={1.25 * Math.min(width, height)} color={color} stops={STOPS} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});

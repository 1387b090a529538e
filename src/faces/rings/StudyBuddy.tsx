import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import Svg from 'react-native-svg';
import { isDarkTheme, useTheme } from '@/core/theme';
import { useLoop } from '@/ui';
import { buddyArt } from './buddyArt';
import { HEIGHT, LOOPS, moodLayer, WIDTH } from './buddyMotion';

interface StudyBuddyProps {
  /** The figure reads during a run, paused or not, and rests otherwise. */
  isRunning: boolean;
  accent: string;
  /** The figure's width; the bottle and the mug stand partly outside it. */
  size?: number;
}

interface DrawingProps {
  /** How large one unit of the drawing is on the screen. */
  unit: number;
  width?: number;
  children: ReactNode;
}

/** A component of its own, so that it doesn't re-render when its layer starts or stops moving. */
const Drawing = ({ unit, width = WIDTH, children }: DrawingProps) => (
  <Svg
    aria-hidden
    width={width * unit}
    height={HEIGHT * unit}
    viewBox={`0 0 ${width} ${HEIGHT}`}
    style={styles.canvas}
  >
    {children}
  </Svg>
);

/** The mascot: a student at a desk, who reads along. */
export function StudyBuddy({ isRunning, accent, size = WIDTH }: StudyBuddyProps) {
  const { theme } = useTheme();
  const loop = useLoop();
  const unit = size / WIDTH;
  const art = buddyArt(accent, isDarkTheme(theme));
  const reading = [StyleSheet.absoluteFill, moodLayer(isRunning)];
  const resting = [StyleSheet.absoluteFill, moodLayer(!isRunning)];
  /** The style of a layer that rotates and scales around this point of the drawing. */
  const about = (x: number, y: number) => [
    StyleSheet.absoluteFill,
    { transformOrigin: [x * unit, y * unit, 0] },
  ];
  const head = (
    <>
      <Drawing unit={unit}>{art.head}</Drawing>
      <Animated.View style={[about(28, 18), LOOPS.blink, loop]}>
        <Drawing unit={unit}>{art.eyes}</Drawing>
      </Animated.View>
    </>
  );

  return (
    <View aria-hidden style={{ width: size, height: HEIGHT * unit }}>
      <Animated.View style={[StyleSheet.absoluteFill, LOOPS.breath, loop]}>
        <Drawing unit={unit}>{art.shirt}</Drawing>
        <Animated.View style={reading}>
          <Animated.View style={[about(28, 28), LOOPS.read, loop]}>{head}</Animated.View>
          <Drawing unit={unit}>{art.openBook}</Drawing>
          <Animated.View style={[about(28, 42), LOOPS.pageTurn, loop]}>
            <Drawing unit={unit}>{art.turningPage}</Drawing>
          </Animated.View>
        </Animated.View>
        <Animated.View style={resting}>
          <Animated.View style={[about(28, 28), LOOPS.lookAround, loop]}>{head}</Animated.View>
          <Drawing unit={unit}>{art.closedBook}</Drawing>
        </Animated.View>
      </Animated.View>

      <View style={[styles.beside, { start: -16 * unit, width: 28 * unit }]}>
        <Drawing unit={unit} width={28}>
          {art.bottle}
        </Drawing>
      </View>
      <View style={[styles.beside, { start: 38 * unit, width: 30 * unit }]}>
        <Drawing unit={unit} width={30}>
          {art.mug}
        </Drawing>
        <Animated.View style={[about(15, 41), LOOPS.steam, loop]}>
          <Drawing unit={unit} width={30}>
            {art.steam}
          </Drawing>
        </Animated.View>
      </View>

      <Animated.View style={reading}>
        <Animated.View style={[about(45, 12), LOOPS.sparkle, loop]}>
          <Drawing unit={unit}>{art.sparkle}</Drawing>
        </Animated.View>
        <Animated.View style={[about(12, 13), LOOPS.exclamation, loop]}>
          <Drawing unit={unit}>{art.exclamation}</Drawing>
        </Animated.View>
      </Animated.View>
      <Animated.View style={resting}>
        <Animated.View style={[about(45, 12), LOOPS.question, loop]}>
          <Drawing unit={unit}>{art.question}</Drawing>
        </Animated.View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  canvas: { position: 'absolute', top: 0, start: 0 },
  beside: { position: 'absolute', top: 0, bottom: 0 },
});

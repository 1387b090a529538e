import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import Svg from 'react-native-svg';
import { isDarkTheme, useTheme } from '@/core/theme';
import { useLoop } from '@/ui';
import { buddyArt } from './buddyArt';
import { HEIGHT, LOOPS, moodLayer, WIDTH } from './buddyMotion';

interface StudyBuddyProps {
  /** Reads while a run goes, paused or not, and rests otherwise. */
  isRunning: boolean;
  accent: string;
  /** The figure's width; the bottle and the mug stand partly outside it. */
  size?: number;
}

/** The mascot: a student at a desk, who reads along. */
export function StudyBuddy({ isRunning, accent, size = WIDTH }: StudyBuddyProps) {
  const { theme } = useTheme();
  const loop = useLoop();
  const unit = size / WIDTH;
  const art = buddyArt(accent, isDarkTheme(theme));
  const reading = [StyleSheet.absoluteFill, moodLayer(isRunning)];
  const resting = [StyleSheet.absoluteFill, moodLayer(!isRunning)];
  /** A layer that turns and grows about a point of the drawing. */
  const about = (x: number, y: number) => [
    StyleSheet.absoluteFill,
    { transformOrigin: [x * unit, y * unit, 0] },
  ];
  const draw = (shapes: ReactNode, width = WIDTH) => (
    <Svg
      aria-hidden
      width={width * unit}
      height={HEIGHT * unit}
      viewBox={`0 0 ${width} ${HEIGHT}`}
      style={styles.canvas}
    >
      {shapes}
    </Svg>
  );
  const head = (
    <>
      {draw(art.head)}
      <Animated.View style={[about(28, 18), LOOPS.blink, loop]}>{draw(art.eyes)}</Animated.View>
    </>
  );

  return (
    <View aria-hidden style={{ width: size, height: HEIGHT * unit }}>
      <Animated.View style={[StyleSheet.absoluteFill, LOOPS.breath, loop]}>
        {draw(art.shirt)}
        <Animated.View style={reading}>
          <Animated.View style={[about(28, 28), LOOPS.read, loop]}>{head}</Animated.View>
          {draw(art.openBook)}
          <Animated.View style={[about(28, 42), LOOPS.pageTurn, loop]}>{draw(art.turningPage)}</Animated.View>
        </Animated.View>
        <Animated.View style={resting}>
          <Animated.View style={[about(28, 28), LOOPS.lookAround, loop]}>{head}</Animated.View>
          {draw(art.closedBook)}
        </Animated.View>
      </Animated.View>

      <View style={[styles.beside, { start: -16 * unit, width: 28 * unit }]}>{draw(art.bottle, 28)}</View>
      <View style={[styles.beside, { start: 38 * unit, width: 30 * unit }]}>
        {draw(art.mug, 30)}
        <Animated.View style={[about(15, 41), LOOPS.steam, loop]}>{draw(art.steam, 30)}</Animated.View>
      </View>

      <Animated.View style={reading}>
        <Animated.View style={[about(45, 12), LOOPS.sparkle, loop]}>{draw(art.sparkle)}</Animated.View>
        <Animated.View style={[about(12, 13), LOOPS.exclamation, loop]}>
          {draw(art.exclamation)}
        </Animated.View>
      </Animated.View>
      <Animated.View style={resting}>
        <Animated.View style={[about(45, 12), LOOPS.question, loop]}>{draw(art.question)}</Animated.View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  canvas: { position: 'absolute', top: 0, start: 0 },
  beside: { position: 'absolute', top: 0, bottom: 0 },
});

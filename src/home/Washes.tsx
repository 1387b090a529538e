/*
 * Lays two gradients over each other, one in the theme's accent and one in the subject's colour,
 * and lets the timer's isRunning give one of them opacity 1 and the other 0. Both stay mounted, so
 * starting or stopping a run fades one out while the other fades in.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { withAlpha } from '@/core/color';
import { useTheme } from '@/core/theme';
import { useWindowSize } from '@/platform/windowSize';
import { useRunColors } from '@/subjects/useRunColors';
import { useStudyTimer } from '@/timer/useStudyTimer';

/**
 * The transition covers opacity alone; a new height or colour applies at once.
 */
const CROSSFADE = { transitionProperty: 'opacity', transitionDuration: 500 } as const;

/** Tints the upper half of the page slightly: in the accent colour or, during a run, in the subject's. */
export function Washes() {
  const { colors } = useTheme();
  const { subject } = useRunColors();
  const isRunning = useStudyTimer((state) => state.isRunning);
  return (
    <>
      <Wash color={colors.accent} shown={!isRunning} />
      <Wash color={subject} shown={isRunning} />
    </>
  );
}

/**
 * Runs from 15% of the colour to the background colour at alpha 0, so that no edge shows where the
 * wash ends at half the window's height.
 */
function Wash({ color, shown }: { color: string; shown: boolean }) {
  const { colors } = useTheme();
  const { height } = useWindowSize();
  return (
    <Animated.View
      pointerEvents="none"
      style={[styles.wash, CROSSFADE, { height: height / 2, opacity: shown ? 1 : 0 }]}
    >
      <LinearGradient
        colors={[withAlpha(color, 0.15), withAlpha(colors.background, 0)]}
        style={styles.fill}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  wash: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
  },
  fill: { flex: 1 },
});

/*
 * Turns drags, taps and accessibility steps into goals in hours. The parent owns the value, and
 * the thumb normally stands where that value puts it. During a touch, `held` takes over, so the
 * thumb follows the finger smoothly while only whole goal steps are reported. On release the thumb
 * glides to the chosen goal, and `held` then gives way to the parent's value again. The gesture
 * code runs as worklets and shares its state with the styles through shared values.
 */
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { LTR } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { clamp } from '@/core/numbers';
import { useTheme } from '@/core/theme';
import { sliderProps, TAP_MS, Text, useMeantTouch } from '@/ui';
import { formatGoal, GOAL_MAX, GOAL_MIN, GOAL_STEP, goalFromX, goalToX } from '@/utils/goal';

interface GoalSliderProps {
  /** In hours, like `min` and `max`. */
  value: number;
  /**
   * Called during a drag for each new goal, not just at its end.
   */
  onValueChange: (hours: number) => void;
  min?: number;
  max?: number;
}

const THUMB = 26;
/** How far the thumb reaches over an end of the track. */
const OVERHANG = THUMB / 2;
/**
 * Lies outside the fractions from 0 to 1 that `held` can take, so it can't be mistaken for a place
 * on the track.
 */
const UNTOUCHED = -1;

/** The slider for a daily goal, as wide as its parent. The smallest goal is on the left in every layout. */
export function GoalSlider({ value, onValueChange, min = GOAL_MIN, max = GOAL_MAX }: GoalSliderProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // The value's place as a fraction of the track, since the width passed is 1.
  const place = goalToX(value, 1, min, max);
  // Starts at 1 rather than 0, because touches are divided by it and the real width is known only
  // after layout.
  const width = useSharedValue(1);
  /** Where a finger holds the thumb, as a fraction of the track. */
  const held = useSharedValue(UNTOUCHED);
  /** The last goal that the present touch has chosen. */
  const chosen = useSharedValue(UNTOUCHED);
  const { isMeant, judge } = useMeantTouch();

  // The x of a touch counts from the padded touch area, so the padding of 13 comes off first: x =
  // 113 is 100 along the track. A goal is reported only if it differs from the touch's last one.
  function goalAt(x: number) {
    'worklet';
    const goal = goalFromX(x - OVERHANG, width.get(), min, max);
    if (goal !== chosen.get()) scheduleOnRN(onValueChange, goal);
    chosen.set(goal);
    return goal;
  }
  // Ends a touch. Clearing `chosen` lets the next touch report the same goal again, which matters
  // if the value has changed in between.
  function settleAt(x: number) {
    'worklet';
    if (!isMeant.get()) return;
    const goal = goalAt(x);
    chosen.set(UNTOUCHED);
    // A tap never set `held`, so the glide has to start from the thumb's present place instead of
    // from -1.
    if (held.get() === UNTOUCHED) held.set(place);
    held.set(
      withTiming(goalToX(goal, 1, min, max), { duration: 160 }, (finished) => {
        // An interrupted glide leaves `held` alone, because a new touch may already be using it.
        if (finished) held.set(UNTOUCHED);
      }),
    );
  }
  const drag = Gesture.Pan()
    .activeOffsetX([-8, 8])
    .onBegin(judge)
    .onUpdate(({ x }) => {
      if (!isMeant.get()) return;
      held.set(clamp((x - OVERHANG) / width.get(), 0, 1));
      goalAt(x);
    })
    .onEnd(({ x }) => settleAt(x));
  const tap = Gesture.Tap()
    .maxDuration(TAP_MS)
    .onBegin(judge)
    .onEnd(({ x }) => settleAt(x));

  // The fill and the thumb's carriage are both as long as the track, and are shifted back from its full end.
  const shift = useAnimatedStyle(() => {
    // At a quarter of the track the shift is (0.25 - 1) * 100 = -75%, which leaves a quarter of
    // the fill visible.
    const at = held.get() === UNTOUCHED ? place : held.get();
    return { transform: [{ translateX: `${(at - 1) * 100}%` }] };
  });
  return (
    <View style={[styles.block, LTR]}>
      <GestureDetector gesture={Gesture.Race(drag, tap)} touchAction="pan-y">
        <View
          {...sliderProps({
            label: t('home.goalModal.title'),
            value,
            min,
            max,
            text: formatGoal(value),
            onStep: (steps) => onValueChange(clamp(value + steps * GOAL_STEP, min, max)),
          })}
          style={[styles.touchArea, { outlineColor: colors.accent }]}
        >
          <View
            onLayout={({ nativeEvent }) => width.set(nativeEvent.layout.width)}
            style={[styles.track, { backgroundColor: colors.border }]}
          >
            <Animated.View style={[styles.fill, { backgroundColor: colors.accent }, shift]} />
          </View>
          <Animated.View style={[styles.carriage, shift]}>
            <View style={[styles.thumb, { backgroundColor: colors.accent }]} />
          </Animated.View>
        </View>
      </GestureDetector>
      <View style={styles.ends}>
        {[min, max].map((end) => (
          <Text key={end} variant="meta" color="textSecondary">
            {formatGoal(end)}
          </Text>
        ))}
      </View>
    </View>
  );
}

/**
 * The thumb sits at the carriage's end and is moved on by half its width, so that its centre, not
 * its edge, marks the goal.
 */
const styles = StyleSheet.create({
  block: { marginTop: 8 },
  touchArea: {
    height: 36,
    justifyContent: 'center',
    paddingHorizontal: OVERHANG,
    overflow: 'hidden',
    borderRadius: 18,
    cursor: 'pointer',
  },
  track: { height: 12, borderRadius: 6, overflow: 'hidden' },
  fill: { width: '100%', height: '100%', borderRadius: 6 },
  carriage: { position: 'absolute', start: OVERHANG, end: OVERHANG, alignItems: 'flex-end' },
  thumb: {
    width: THUMB,
    height: THUMB,
    borderRadius: OVERHANG,
    transform: [{ translateX: OVERHANG }],
    borderWidth: 4,
    borderColor: '#FFFFFF',
    shadowColor: '#000000',
    shadowOpacity: 0.15,
    shadowOffset: { width: 0, height: 2 },
    shadowRadius: 4,
    elevation: 4,
  },
  ends: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: 4,
    marginHorizontal: OVERHANG + 2,
  },
});

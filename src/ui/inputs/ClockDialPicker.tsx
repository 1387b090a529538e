/*
 * Turns touches on a round dial into a duration in minutes, which the parent owns and gets back
 * through `onChange`. `hand` decides whether the positions around the dial stand for hours or
 * minutes. A drag is computed on the UI thread: `touch` works out the next duration, keeps it in
 * `touched` so that the hand turns at once, and schedules `change` on the React Native thread.
 * Labels and figures follow when the parent renders with the new `minutes`. Steps from the slider
 * props also go through `moveHand` and `change`, but without `touched`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { withAlpha } from '@/core/color';
import { dirIcon, LTR } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { font, size as fontSize, ls, radius, space, stroke, typeface } from '@/core/tokens';
import { pad } from '@/utils/dayKeys';
import { formatMinutes } from '@/utils/format';
import { selectionAsync } from '../haptics';
import { Icon } from '../Icon';
import { Text } from '../Text';
import { Touchable } from '../Touchable';
import { dialPoint, type Hand, handPosition, moveHand, positionAt } from './clockDial';
import { sliderProps } from './sliderProps';
import { useMeantTouch } from './useMeantTouch';

interface ClockDialPickerProps {
  minutes: number;
  onChange: (minutes: number) => void;
  minMinutes: number;
  maxMinutes: number;
  size?: number;
}

/**
 * The knob's radius: its box is 2 * 19 = 38 wide.
 */
const KNOB = 19;
/** A label that is closer than this to the hand's tip is covered by its knob. */
const UNDER_KNOB = 0.6 * KNOB;
/**
 * Negative, so that a touched duration of 0 minutes still differs from no touch.
 */
const UNTOUCHED = -1;

/** A clock face for setting a duration, with one hand for the hours and then one for the minutes. */
export function ClockDialPicker(props: ClockDialPickerProps) {
  const { minutes, onChange, minMinutes, maxMinutes, size = 220 } = props;
  const { t } = useTranslation();
  const { colors } = useTheme();
  const [hand, setHand] = useState<Hand>('hours');
  /** The duration at which the finger points. `minutes` only has it after the next render. */
  const touched = useSharedValue(UNTOUCHED);
  const { isMeant, judge } = useMeantTouch();

  const isHours = hand === 'hours';
  // Hours include 0, hence the 1: a maximum of 150 minutes gives three positions, 0 to 2.
  const count = isHours ? Math.floor(maxMinutes / 60) + 1 : 60;
  // At the default size, 220 / 2 - 28 = 82 from the centre to the labels and the hand's tip.
  const reach = size / 2 - 28;
  // A duration that is too long for the dial is shown at its end.
  const tip = dialPoint(Math.min(handPosition(hand, minutes), count - 1), count, reach);

  function switchTo(next: Hand) {
    if (next === hand) return;
    selectionAsync();
    setHand(next);
  }

  // Runs on the React Native thread, where the parent's callback has to be called. Both callers
  // first make sure that the duration differs.
  function change(next: number) {
    selectionAsync();
    onChange(next);
  }

  function touch({ x, y }: { x: number; y: number }) {
    'worklet';
    // `onBegin` has to call `judge` before `touch`, so that this reflects the current touch and
    // not an earlier one.
    if (!isMeant.get()) return;
    // Several updates can arrive before `minutes` is rendered anew, so each continues from the
    // last touched duration.
    const from = touched.get() === UNTOUCHED ? minutes : touched.get();
    const next = moveHand(hand, positionAt(x, y, size, count), from, minMinutes, maxMinutes);
    touched.set(next);
    // An update that leaves the duration as it was schedules nothing, so the haptic plays once per
    // change and not on each movement.
    if (next !== from) scheduleOnRN(change, next);
  }
  const drag = Gesture.Pan()
    .minDistance(0)
    .onBegin((event) => {
      judge(event);
      touch(event);
    })
    .onUpdate(touch)
    // Keeps the last duration until the picker has re-rendered with it.
    .onFinalize(() => touched.set(withDelay(100, withTiming(UNTOUCHED, { duration: 0 }))));

  // Prefers `touched`, so that the hand doesn't wait for a render. With 60 positions, 15 gives 15
  // / 60 * 360 = 90 degrees.
  const turn = useAnimatedStyle(() => {
    const shown = touched.get() === UNTOUCHED ? minutes : touched.get();
    const position = Math.min(handPosition(hand, shown), count - 1);
    return { transform: [{ rotate: `${(position / count) * 360}deg` }] };
  });

  // The minute dial has 60 positions but labels just each fifth, 0 to 55.
  const labels = Array.from({ length: isHours ? count : 12 }, (_, index) => {
    const position = isHours ? index : index * 5;
    const { x, y } = dialPoint(position, count, reach);
    const underKnob = Math.hypot(x - tip.x, y - tip.y) < UNDER_KNOB;
    // For the minute hand, the duration that this label stands for within the current hour: at 95
    // minutes, label 50 gives 95 - 35 + 50 = 110, which is greyed out if the maximum is 100.
    const value = minutes - (minutes % 60) + position;
    const enabled = isHours || (value >= minMinutes && value <= maxMinutes);
    return (
      <Text
        key={position}
        allowFontScaling={false}
        color={underKnob ? 'onAccent' : enabled ? 'text' : 'textSecondary'}
        style={[
          styles.label,
          { transform: [{ translateX: x }, { translateY: y }] },
          !underKnob && !enabled && styles.disabled,
        ]}
      >
        {isHours ? position : pad(position)}
      </Text>
    );
  });

  return (
    <View style={styles.picker}>
      <View style={[styles.readOut, LTR]}>
        {(['hours', 'minutes'] as const).map((each) => {
          const value = handPosition(each, minutes);
          return (
            <Touchable
              key={each}
              hitSlop={8}
              aria-selected={each === hand}
              onPress={() => switchTo(each)}
              style={styles.figure}
            >
              <Text variant="statLg" color={each === hand ? 'accent' : 'textSecondary'}>
                {each === 'hours' ? value : pad(value)}
                <Text style={styles.unit}>
                  {t(each === 'hours' ? 'timer.dial.hourUnit' : 'timer.dial.minuteUnit')}
                </Text>
              </Text>
            </Touchable>
          );
        })}
      </View>
      <Text variant="micro" color="textSecondary" style={[styles.caption, { letterSpacing: ls(0.8) }]}>
        {t(isHours ? 'timer.dial.dragHours' : 'timer.dial.dragMinutes')}
      </Text>
      <GestureDetector gesture={drag}>
        <View
          {...sliderProps({
            label: t(isHours ? 'timer.stepper.hour' : 'timer.stepper.min'),
            value: handPosition(hand, minutes),
            min: 0,
            max: count - 1,
            text: formatMinutes(minutes),
            // Starts from the rendered `minutes`, and plays and reports nothing when the duration
            // stays the same.
            onStep(steps) {
              const position = handPosition(hand, minutes) + steps;
              const next = moveHand(hand, position, minutes, minMinutes, maxMinutes);
              if (next !== minutes) change(next);
            },
          })}
          style={[styles.dial, { width: size, height: size, outlineColor: colors.accent }]}
        >
          <View
            style={[
              styles.face,
              { backgroundColor: withAlpha(colors.accent, 0.05), borderColor: colors.border },
            ]}
          />
          <Animated.View style={[styles.hand, turn]}>
            <View
              style={[
                styles.rod,
                { height: reach, marginTop: size / 2 - reach, backgroundColor: colors.accent },
              ]}
            />
            <View style={[styles.knob, { top: size / 2 - reach - KNOB, backgroundColor: colors.accent }]} />
          </Animated.View>
          <View style={[styles.hub, { backgroundColor: colors.accent }]} />
          {labels}
        </View>
      </GestureDetector>
      <View style={styles.next}>
        {isHours && (
          <Touchable hitSlop={8} onPress={() => switchTo('minutes')} style={styles.nextLink}>
            <Text variant="buttonSm" color="accent">
              {t('timer.dial.nextMinutes')}
            </Text>
            <Icon name={dirIcon('arrow-right')} size={16} color="accent" />
          </Touchable>
        )}
      </View>
    </View>
  );
}

/**
 * Labels and hub have no offsets of their own, so the dial's centring puts them in the middle,
 * from where `dialPoint` counts. The hand fills the dial and so rotates about its centre. At size
 * 220 the rod begins at 110 - 82 = 28 and the knob at 28 - 19 = 9, which centres the knob on the
 * rod's tip.
 */
const styles = StyleSheet.create({
  picker: { alignItems: 'center' },
  readOut: { flexDirection: 'row', gap: space.sm },
  figure: { borderRadius: radius.sm, paddingHorizontal: space.xs },
  unit: { fontSize: fontSize.xxl },
  caption: { ...typeface(font.extrabold), marginBottom: space.md },
  dial: { alignItems: 'center', justifyContent: 'center', borderRadius: radius.pill, cursor: 'pointer' },
  face: { ...StyleSheet.absoluteFill, margin: 2, borderRadius: radius.pill, borderWidth: stroke.thin },
  hand: { ...StyleSheet.absoluteFill, alignItems: 'center' },
  rod: { width: 2.5, borderRadius: radius.pill },
  knob: { position: 'absolute', width: 2 * KNOB, height: 2 * KNOB, borderRadius: KNOB },
  hub: { position: 'absolute', width: 9, height: 9, borderRadius: radius.pill },
  label: { position: 'absolute', ...typeface(font.bold), fontSize: 14 },
  disabled: { opacity: 0.3 },
  // Keeps its height without the link, so that nothing below moves.
  next: { height: 36, justifyContent: 'flex-end' },
  nextLink: { flexDirection: 'row', alignItems: 'center', gap: space.xs, borderRadius: radius.sm },
});

/*
 * Lets the user pick a time of day with up and down buttons for hour and minute, an AM/PM choice
 * and a row of preset times. The picker keeps no time of its own: it draws `value`, and a press
 * builds a new time and hands it to `onChange`, so nothing moves until the parent passes that time
 * back. Stepped times and half-day switches go through `change`, which wraps them into the
 * optional window, while a preset reaches `onChange` exactly as given.
 */
import { StyleSheet, View } from 'react-native';
import { LTR } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { chip, space, stroke } from '@/core/tokens';
import { pad } from '@/utils/dayKeys';
import { selectionAsync } from '../haptics';
import { Icon } from '../Icon';
import { Live } from '../Live';
import { Text } from '../Text';
import { Touchable } from '../Touchable';
import { useTimeFormat } from '../timeFormat';
import { type ClockTime, clockTo24h, fitIntoWindow, sameTime, stepHour, stepMinute } from './clockTime';

/**
 * Added to the current minute without rounding to a multiple of 5, so 9:02 steps down to 9:57. The
 * hour stays the same when the minutes wrap, unless a window then moves the time.
 */
const MINUTE_STEP = 5;

/**
 * These aren't filtered by the window, so a caller that sets a narrower one has to pass its own
 * presets. An empty list removes the row.
 */
const DEFAULT_PRESETS: readonly ClockTime[] = [
  { h: 8, m: 0, ampm: 'AM' },
  { h: 12, m: 0, ampm: 'PM' },
  { h: 6, m: 0, ampm: 'PM' },
  { h: 9, m: 0, ampm: 'PM' },
];

interface TimeStepperProps {
  value: ClockTime;
  onChange: (time: ClockTime) => void;
  /** Must lie between `minMinutes` and `maxMinutes`, if these are set. */
  presets?: readonly ClockTime[];
  /** The first and last minute of the day that can be chosen. Set both or neither. */
  minMinutes?: number;
  maxMinutes?: number;
}

function todayAt(time: ClockTime): number {
  // Only the time of day matters here. The date is today's because `formatTime` is given a
  // timestamp.
  const { hours, minutes } = clockTo24h(time);
  return new Date().setHours(hours, minutes, 0, 0);
}

/** The picker for a time of day. */
export function TimeStepper(props: TimeStepperProps) {
  const { value, onChange, presets = DEFAULT_PRESETS, minMinutes, maxMinutes } = props;
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { use24h, formatTime } = useTimeFormat();

  // With just one bound set there is no window, and stepped times aren't limited at all.
  const window =
    minMinutes !== undefined && maxMinutes !== undefined ? { min: minMinutes, max: maxMinutes } : undefined;
  // Decides whether an hour step may cross noon. If not, 11:30 AM steps up to 12:30 AM and the
  // half is changed with its own buttons. A window needs the crossing, since those buttons may be
  // hidden.
  const wholeDay = use24h || window !== undefined;
  // 720 is noon in minutes. The AM/PM buttons appear only if the window has minutes on both sides
  // of it: 360 to 600 hides them, while 360 to 720 shows them, because 12:00 PM itself can be
  // chosen.
  const choosesHalf = !use24h && (!window || (window.min < 720 && window.max >= 720));
  const halves = { AM: t('timer.stepper.am'), PM: t('timer.stepper.pm') };

  function change(time: ClockTime) {
    selectionAsync();
    // Wraps instead of stopping at the end. In a window of 360 to 600, a step from 10:00 AM gives
    // 605, which is 5 past the end and becomes 364, or 6:04 AM.
    onChange(fitIntoWindow(time, window));
  }

  return (
    <View>
      <Text variant="statHero" style={[styles.preview, LTR]}>
        {use24h ? formatTime(todayAt(value)) : `${value.h}:${pad(value.m)}`}
        {!use24h && (
          <Text variant="sectionTitle" color="primary">
            {`  ${halves[value.ampm]}`}
          </Text>
        )}
      </Text>
      <View style={[styles.steppers, LTR]}>
        <Column
          figure={pad(use24h ? clockTo24h(value).hours : value.h)}
          label={t('timer.stepper.hour')}
          increase={t('timer.stepper.increaseHour')}
          decrease={t('timer.stepper.decreaseHour')}
          onStep={(step) => change(stepHour(value, step, wholeDay))}
        />
        <Text aria-hidden variant="statMd" color="textSecondary" style={styles.colon}>
          :
        </Text>
        <Column
          figure={pad(value.m)}
          label={t('timer.stepper.min')}
          increase={t('timer.stepper.increaseMinutes')}
          decrease={t('timer.stepper.decreaseMinutes')}
          onStep={(step) => change(stepMinute(value, step * MINUTE_STEP))}
        />
        {choosesHalf && (
          <View style={styles.halves}>
            {(['AM', 'PM'] as const).map((ampm) => {
              const selected = value.ampm === ampm;
              return (
                <Touchable
                  key={ampm}
                  aria-selected={selected}
                  onPress={() => change({ ...value, ampm })}
                  style={[
                    styles.half,
                    {
                      backgroundColor: selected ? colors.primary : colors.card,
                      borderColor: selected ? colors.primary : colors.border,
                    },
                  ]}
                >
                  <Text variant="buttonSm" color={selected ? 'onAccent' : 'text'}>
                    {halves[ampm]}
                  </Text>
                </Touchable>
              );
            })}
          </View>
        )}
      </View>
      {presets.length > 0 && (
        <View style={styles.presets}>
          {presets.map((preset) => {
            const selected = sameTime(preset, value);
            // All three parts go into the key, so two equal presets would clash.
            const { h, m, ampm } = preset;
            return (
              <Touchable
                key={`${h}:${m} ${ampm}`}
                aria-selected={selected}
                haptic="selection"
                onPress={() => onChange(preset)}
                style={[
                  chip.action,
                  {
                    backgroundColor: selected ? colors.accentTint : colors.card,
                    borderColor: selected ? colors.primary : colors.border,
                  },
                ]}
              >
                <Text variant="buttonSm" color={selected ? 'primary' : 'textSecondary'}>
                  {formatTime(todayAt(preset))}
                </Text>
              </Touchable>
            );
          })}
        </View>
      )}
    </View>
  );
}

interface ColumnProps {
  figure: string;
  label: string;
  increase: string;
  decrease: string;
  /**
   * Gets only the direction. The parent turns it into one hour or `MINUTE_STEP` minutes.
   */
  onStep: (step: 1 | -1) => void;
}

function Column({ figure, label, increase, decrease, onStep }: ColumnProps) {
  const { colors } = useTheme();
  const button = [styles.step, { backgroundColor: colors.card, borderColor: colors.border }];
  return (
    <View style={styles.column}>
      <Touchable aria-label={increase} onPress={() => onStep(1)} style={button}>
        <Icon name="chevron-up" size={26} />
      </Touchable>
      <Live>
        <Text variant="statSm" style={styles.figure}>
          {figure}
        </Text>
      </Live>
      <Touchable aria-label={decrease} onPress={() => onStep(-1)} style={button}>
        <Icon name="chevron-down" size={26} />
      </Touchable>
      <Text variant="micro" color="textSecondary" style={styles.columnLabel}>
        {label}
      </Text>
    </View>
  );
}

/**
 * The row aligns its children at the top, so the colon needs a margin of 44 to get past the 42
 * high upper button and sit beside the figures.
 */
const styles = StyleSheet.create({
  preview: { textAlign: 'center', marginTop: 4, marginBottom: 20 },
  steppers: { flexDirection: 'row', justifyContent: 'center', alignItems: 'flex-start', gap: 10 },
  column: { alignItems: 'center' },
  step: {
    width: 58,
    height: 42,
    borderRadius: 13,
    borderWidth: stroke.thin,
    alignItems: 'center',
    justifyContent: 'center',
  },
  figure: { minWidth: 46, textAlign: 'center', marginVertical: space.sm },
  columnLabel: { marginTop: space.sm },
  colon: { marginTop: 44 },
  halves: { marginLeft: 8, marginTop: 1, gap: 8 },
  half: { width: 56, paddingVertical: 13, borderRadius: 14, borderWidth: stroke.thin, alignItems: 'center' },
  presets: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8, marginTop: 22 },
});

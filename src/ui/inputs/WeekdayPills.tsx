/*
 * Draws a week of on/off pills from a mask string and reports the pressed weekday. The order on
 * screen depends on `startsOn`, but the mask and `onToggle` always count from Sunday, so each
 * position is converted first. The parent owns the mask and has to pass a new one for a pill to
 * change.
 */
import { StyleSheet, View } from 'react-native';
import { clamp } from '@/core/numbers';
import { useTheme } from '@/core/theme';
import { font, radius, space, stroke, typeface } from '@/core/tokens';
import { useWindowSize } from '@/platform/windowSize';
import { getWeekdayNames } from '@/utils/format';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

interface WeekdayPillsProps {
  /** Seven characters, Sunday first: 1 for a day that is on. */
  mask: string;
  /** Called with the weekday pressed, 0 = Sunday. */
  onToggle: (weekday: number) => void;
  /** The weekday shown first. */
  startsOn: number;
  /** Returns a pill's label for screen readers. By default that is the name of the day. */
  accessibilityFor?: (day: string, on: boolean) => string;
}

/** The week as seven round switches. */
export function WeekdayPills({ mask, onToggle, startsOn, accessibilityFor }: WeekdayPillsProps) {
  const { colors } = useTheme();
  const { width } = useWindowSize();
  // Shares the window's width, less 112, among seven pills. A width of 320 gives 29, and from 378
  // on the limit of 38 applies.
  const size = clamp(Math.floor((width - 112) / 7), 26, 38);
  // Must use the same `startsOn` as the narrow names below, since `position` indexes both lists.
  const days = getWeekdayNames('long', startsOn);
  return (
    <View style={styles.row}>
      {getWeekdayNames('narrow', startsOn).map((letter, position) => {
        // With `startsOn` 1, position 0 is Monday (1) and position 6 wraps to Sunday (0).
        const weekday = (startsOn + position) % 7;
        const day = days[position] ?? '';
        // A mask that is too short leaves the remaining days off.
        const on = mask[weekday] === '1';
        return (
          <Touchable
            key={weekday}
            role="switch"
            aria-checked={on}
            aria-label={accessibilityFor?.(day, on) ?? day}
            onPress={() => onToggle(weekday)}
            style={[
              styles.pill,
              { width: size },
              on
                ? { backgroundColor: colors.accent, borderColor: colors.accent }
                : { borderColor: colors.border },
            ]}
          >
            <Text
              color={on ? 'onAccent' : 'textSecondary'}
              style={{ ...typeface(font.semibold), fontSize: Math.min(14, 0.45 * size) }}
            >
              {letter}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: space.xs },
  pill: {
    flexShrink: 1,
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
    borderWidth: stroke.thin,
  },
});

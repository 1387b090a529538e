/*
 * Draws one column for each entry in `dots`, with a mark above the day's short label. The marks
 * are exposed as checkboxes that can't be changed, so a screen reader can tell the day and whether
 * it counts for the streak. All states come from the flags of `WeekDot`, and nothing here compares
 * dates.
 */
import { StyleSheet, View } from 'react-native';
import { Dot } from '@/charts/kit/subjects';
import { useTheme } from '@/core/theme';
import { font, radius, typeface } from '@/core/tokens';
import { Icon, Text } from '@/ui';
import { formatDayLabel } from '@/utils/format';
import type { WeekDot } from './overview';

/** Marks the days of this week that keep the streak. */
export const WeekDots = ({ dots }: { dots: readonly WeekDot[] }) => (
  <View style={styles.week}>
    {dots.map((dot) => (
      <View
        key={dot.key}
        accessible
        role="checkbox"
        aria-checked={dot.logged}
        aria-disabled
        tabIndex={-1}
        aria-label={formatDayLabel(dot.key)}
        style={styles.day}
      >
        <Mark dot={dot} />
        <Text
          variant="micro"
          color={dot.isToday ? 'primary' : 'textSecondary'}
          style={[!dot.isToday && styles.plain, dot.isFuture && { opacity: 0.5 }]}
        >
          {dot.label}
        </Text>
      </View>
    ))}
  </View>
);

/**
 * `logged` is also true for a repaired day, so `repaired` has to be checked to tell the two apart.
 * A studied day is filled with a check, and a repaired one is hollow with a bandage.
 */
function Mark({ dot: { repaired, logged, isToday, isFuture } }: { dot: WeekDot }) {
  const { colors } = useTheme();
  // Today without study or repair gets a thicker border and a small dot. As this needs `logged` to
  // be false, the dot can't appear together with another icon.
  const isOpenToday = isToday && !logged;
  const look = {
    backgroundColor: logged && !repaired ? colors.primary : colors.card,
    borderColor: logged || isToday ? colors.primary : colors.border,
    borderWidth: isOpenToday ? 2 : 1.5,
    opacity: isFuture ? 0.45 : 1,
  };
  return (
    <View style={[styles.mark, look]}>
      {repaired && <Icon name="bandage" size={13} color="primary" />}
      {logged && !repaired && <Icon name="check-bold" size={14} color="onAccent" />}
      {isOpenToday && <Dot color={colors.primary} size={7} />}
    </View>
  );
}

const styles = StyleSheet.create({
  week: { flexDirection: 'row' },
  day: { flex: 1, alignItems: 'center', gap: 7 },
  mark: { width: 28, height: 28, borderRadius: radius.pill, alignItems: 'center', justifyContent: 'center' },
  plain: typeface(font.regular),
});

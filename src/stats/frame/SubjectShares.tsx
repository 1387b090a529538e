/*
 * Draws the slices as a donut and then as one row each, in the order in which they are given. Both
 * parts use the same `lookOf`, so a row's dot matches its slice. Durations come in seconds and are
 * turned into milliseconds for formatting.
 */
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { DonutChart, type DonutSlice } from '@/charts/DonutChart';
import { shareOf } from '@/charts/kit/geometry';
import { entrance } from '@/charts/kit/motion';
import { Dot } from '@/charts/kit/subjects';
import { sum } from '@/core/numbers';
import { useTheme } from '@/core/theme';
import { SECOND_MS } from '@/core/time';
import { space, stroke } from '@/core/tokens';
import { Text } from '@/ui';
import { formatDuration, formatFixed } from '@/utils/format';
import { useSubjectLook } from '../useSubjectLook';

/** A donut chart of a day's or week's subjects, with a list of their times and shares below it. */
export function SubjectShares({ slices, label }: { slices: readonly DonutSlice[]; label: string }) {
  const { colors } = useTheme();
  const lookOf = useSubjectLook();
  // Shares are relative to the slices shown: 5400 s and 1800 s add up to 7200 s, which makes 75%
  // and 25%, written with one decimal.
  const total = sum(slices.map(({ duration }) => duration));
  // The name is the key, so it may occur only once in `slices`. Rows enter one after another, the
  // third one 200 ms after the first, and the first row has no rule above it.
  return (
    <>
      <DonutChart data={slices} lookOf={lookOf} label={label} />
      {slices.map(({ name, duration }, index) => (
        <Animated.View
          key={name}
          accessible
          style={[
            styles.row,
            index > 0 && styles.ruled,
            { borderColor: colors.divider },
            entrance(300, { delay: index * 100 }),
          ]}
        >
          <Dot color={lookOf(name).color} size={10} />
          <Text variant="bodySmStrong" numberOfLines={1} style={styles.name}>
            {lookOf(name).label}
          </Text>
          <View style={styles.figures}>
            <Text variant="buttonSm" style={styles.time}>
              {formatDuration(duration * SECOND_MS).display}
            </Text>
            <Text
              variant="caption"
              color="textSecondary"
            >{`${formatFixed(shareOf(duration, total) * 100, 1)}%`}</Text>
          </View>
        </Animated.View>
      ))}
    </>
  );
}

/**
 * Digits of equal width keep the right-aligned times in line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.md, paddingVertical: 10 },
  ruled: { borderTopWidth: stroke.hairline },
  name: { flex: 1 },
  figures: { alignItems: 'flex-end', gap: 2 },
  time: { fontVariant: ['tabular-nums'] },
});

/*
 * Lays out four tiles in two rows that fade in one after the other. Three figures come from the
 * `stats` prop, while the streak is read live from the timer store.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { FadeInDown } from 'react-native-reanimated';
import { useTranslation } from '@/core/i18n';
import { space } from '@/core/tokens';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { TotalTile, type TotalTileData } from '@/ui';
import { durationParts, roundTo } from '@/utils/format';
import type { AchievementStats } from '../rules/stats';

/** Shows three all-time totals and the current streak. The longest one is what earns achievements. */
export function TotalsGrid({ stats }: { stats: AchievementStats }) {
  const { t } = useTranslation();
  // `stats.streak` can't be used here, because `readAchievementStats` fills it with the longest
  // streak.
  const streak = useStudyTimer((state) => state.streak);
  // The unit depends on the length of the time, and with an "s" added it picks the label's
  // translation key. The label's count is rounded like the figure shown, so a value of 1.04 with
  // one decimal takes the word form for 1.
  const { value, decimals, unit } = durationParts(stats.totalDurationMs);
  const rows: TotalTileData[][] = [
    [
      { label: t('achievements.totals.sessions'), value: stats.totalSessions },
      { label: t(`achievements.totals.${unit}s`, { count: roundTo(value, decimals) }), value, decimals },
    ],
    [
      {
        label: t('achievements.totals.currentStreak'),
        value: streak,
        suffix: t('achievements.totals.daySuffix', { count: streak }),
      },
      { label: t('achievements.totals.activeDays'), value: stats.distinctDays },
    ],
  ];
  return (
    <View style={styles.grid}>
      {rows.map((tiles, row) => (
        <Animated.View key={row} entering={FadeInDown.duration(320).delay(row * 60)} style={styles.row}>
          {tiles.map((tile, column) => (
            <TotalTile key={column} tile={tile} />
          ))}
        </Animated.View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ grid: { gap: space.md }, row: { flexDirection: 'row', gap: space.md } });

/*
 * Shows a row of chips for choosing a leaderboard period. It holds no selection itself: the caller
 * passes the selected period and changes it in onSelect.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { space } from '@/core/tokens';
import type { BoardPeriod } from '@/groups/records';
import { Chip } from '@/ui';

interface PeriodChipsProps<Period> {
  periods: readonly Period[];
  selected: Period;
  onSelect: (period: Period) => void;
}

/**
 * Generic so that a caller with fewer periods, such as the global board with its week and month,
 * gets a callback typed to just those.
 */
export function PeriodChips<Period extends BoardPeriod>({
  periods,
  selected,
  onSelect,
}: PeriodChipsProps<Period>) {
  const { t } = useTranslation();
  // The period is part of the translation key: "week" reads social.group.week. A new period
  // therefore needs a text under its own name.
  const labelOf = (period: BoardPeriod) => t(`social.group.${period}`);
  return (
    <View style={styles.chips}>
      {periods.map((period) => (
        <Chip
          key={period}
          label={labelOf(period)}
          selected={period === selected}
          onPress={() => onSelect(period)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // Takes all the room, since Android's rounding can wrap a row that is as wide as its content.
  chips: { flexDirection: 'row', flexWrap: 'wrap', flexGrow: 1, flexShrink: 1, gap: space.sm },
});

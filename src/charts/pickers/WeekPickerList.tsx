/*
 * Shows a scrolling list of weeks in which each row stands for a number of weeks back from now, 0
 * being the present week. The list asks pickerRules how many weeks there are and turns that count
 * into row numbers. A row's number gives it its title, its date range and the value reported when
 * it is tapped. The choice itself lives with the parent, which hands it back as `selected`.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { radius, space, stroke } from '@/core/tokens';
import { Icon, Text, Touchable } from '@/ui';
import { formatWeekRange } from '@/utils/format';
import type { DayKey } from '@/utils/rows';
import { weeksAvailable } from './pickerRules';

interface WeekPickerListProps {
  /** How many weeks ago the chosen week was; 0 for the present week. */
  selected: number;
  onSelect: (weeksBack: number) => void;
  /** The day of the first session. */
  earliestDate?: DayKey | null;
  maxHeight?: number;
}

/** Lists the weeks from the present one back to that of the first session. */
export function WeekPickerList({ selected, onSelect, earliestDate, maxHeight = 380 }: WeekPickerListProps) {
  // Row numbers count up from 0, so a count of 3 gives [0, 1, 2], with the present week on top.
  // Without a usable `earliestDate` the count is 1, which leaves just the present week.
  const weeks = Array.from({ length: weeksAvailable(earliestDate) }, (_, weeksBack) => weeksBack);
  return (
    <FlatList
      data={weeks}
      keyExtractor={String}
      extraData={selected}
      renderItem={({ item }) => <Week weeksBack={item} selected={item === selected} onPress={onSelect} />}
      ItemSeparatorComponent={Gap}
      showsVerticalScrollIndicator={false}
      style={[styles.list, { maxHeight }]}
    />
  );
}

const Gap = () => <View style={styles.gap} />;

interface WeekProps {
  weeksBack: number;
  selected: boolean;
  onPress: (weeksBack: number) => void;
}

function Week({ weeksBack, selected, onPress }: WeekProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Weeks 0 and 1 have wordings of their own, so the counted text starts at 2.
  const title =
    weeksBack === 0
      ? t('sessions.picker.thisWeek')
      : weeksBack === 1
        ? t('sessions.picker.lastWeek')
        : t('sessions.picker.weeksAgo', { count: weeksBack });
  return (
    <Touchable
      aria-selected={selected}
      onPress={() => onPress(weeksBack)}
      style={[
        styles.week,
        selected
          ? { backgroundColor: colors.accentTint, borderColor: colors.primary }
          : { backgroundColor: colors.card, borderColor: colors.border },
      ]}
    >
      <View style={styles.texts}>
        <Text variant="label" color={selected ? 'primary' : 'text'}>
          {title}
        </Text>
        <Text variant="caption" color="textSecondary">
          {formatWeekRange(weeksBack)}
        </Text>
      </View>
      {selected && <Icon name="check-circle" size={20} color="primary" />}
    </Touchable>
  );
}

/**
 * `flexGrow: 0` lets a short list end after its last row. A longer one scrolls within `maxHeight`.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 0 },
  gap: { height: space.sm },
  week: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: space.md,
    paddingHorizontal: 14,
    borderRadius: radius.md,
    borderWidth: stroke.thin,
  },
  texts: { flexShrink: 1, gap: 2 },
});

/*
 * Shows a row that leads to the goals per weekday, but leaves the navigation to the caller's
 * `onPress`. The arrow's icon is chosen for the layout's direction.
 */
import { StyleSheet } from 'react-native';
import { dirIcon } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { space } from '@/core/tokens';
import { Icon, Text, Touchable } from '@/ui';

/** The link to the page with a goal for each weekday. */
export function PerDayGoalLink({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <Touchable role="link" onPress={onPress} hitSlop={6} style={styles.row}>
      <Icon name="calendar-edit" size={20} color="accent" />
      <Text variant="label" color="accent" style={styles.text}>
        {t('home.goalSchedule.link')}
      </Text>
      <Icon name={dirIcon('chevron-right')} size={20} color="accent" />
    </Touchable>
  );
}

/**
 * The text takes all the free width, which pushes the arrow to the end of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.sm, paddingVertical: space.sm },
  text: { flex: 1 },
});

/*
 * Draws the studied minutes as a grid of weekdays and hours, with a short list of the best hours
 * below it. One call of `computePunchCard` supplies the grid, its peak and the list, so all three
 * describe the same rows.
 */
import { StyleSheet, View } from 'react-native';
import { PunchCard } from '@/charts/PunchCard';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { MINUTE_MS } from '@/core/time';
import { radius, space } from '@/core/tokens';
import { FadeInView, Icon, Text, useTimeFormat } from '@/ui';
import { computePunchCard } from '@/utils/activity';
import { dayStartHour } from '@/utils/dayKeys';
import { formatDurationShort, getWeekdayNames } from '@/utils/format';
import { StatsCard } from '../frame/StatsCard';
import type { Rows } from '../sums';

/** Shows how much was studied in each hour of the week, and names the three hours with the most time. */
export function FocusHoursCard({ rows }: { rows: Rows }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { formatHour } = useTimeFormat();
  // `top` is expected with the best hour first, since the place in the list decides which one gets
  // the filled star. It may hold fewer than three cells, and when it is empty the whole box is
  // left out.
  const { minutes, peak, top } = computePunchCard(rows);
  // The same names label the rows of the grid and the entries of the list, where `cell.row` is the
  // index into them. Changing their order here without changing the rows would put the wrong day
  // on the hours.
  const weekdays = getWeekdayNames('short');
  return (
    <StatsCard title={t('stats.advanced.punchTitle')} hint={t('stats.advanced.punchHint')}>
      <PunchCard minutes={minutes} peak={peak} rowLabels={weekdays} startHour={dayStartHour()} />
      {top.length > 0 && (
        <FadeInView duration={200} style={[styles.golden, { backgroundColor: colors.surfaceAlt }]}>
          <Text variant="micro" color="textSecondary">
            {t('stats.advanced.goldenHours')}
          </Text>
          {top.map((cell, place) => (
            <View key={place} style={styles.hour}>
              <Icon name={place === 0 ? 'star' : 'star-outline'} size={14} color="warning" />
              <Text variant="metaStrong">
                {t('stats.advanced.goldenHour', {
                  day: weekdays[cell.row] ?? '',
                  hour: formatHour(cell.hour),
                  // Rounded, because a sum of fractions may be slightly less than the whole minute.
                  duration: formatDurationShort(Math.round(cell.minutes * MINUTE_MS)),
                })}
              </Text>
            </View>
          ))}
        </FadeInView>
      )}
    </StatsCard>
  );
}

const styles = StyleSheet.create({
  golden: { marginTop: space.md, padding: space.md, gap: space.sm, borderRadius: radius.md },
  hour: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
});

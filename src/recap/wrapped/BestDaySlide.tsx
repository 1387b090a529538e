/*
 * Shows the month's best day in large type, and below it a bar chart of the hours on each weekday.
 * The detail line also compares the day with the average active day if the difference is notable.
 * The parts appear from top to bottom through growing delays, and the columns follow one after the
 * other.
 */
import { StyleSheet, View } from 'react-native';
import { hoursLabel } from '@/charts/kit/labels';
import { LTR } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { formatFixed, getWeekdayNames, roundTo } from '@/utils/format';
import { WHITE, white } from '../share/themes';
import { Center, Detail, GrowBar, INK, Kicker, Reveal, type SlideProps, SlideText } from './kit';

/** If the best day has at least this many times the average hours, the slide says how many times. */
const NOTABLE_RATIO = 1.2;
/**
 * Both the height of the track and the height of the fullest bar, so a peak fills its track
 * exactly.
 */
const TRACK_HEIGHT = 100;

export function BestDaySlide({
  data: { bestDay, weekdayHours, totalHours, activeDays },
  accent,
}: SlideProps) {
  const { t } = useTranslation();
  // Stays below the hook, because React needs the same hooks to run on every render.
  if (!bestDay) return null;
  // The floor of 0.1 prevents a division by zero when all weekdays are empty. No weekday then
  // equals the peak, so none is highlighted.
  const peak = Math.max(0.1, ...weekdayHours);
  // The best day divided by the average, totalHours / activeDays. With 6 hours on the best day and
  // 25 hours over 5 days this is 6 * 5 / 25 = 1.2, just enough to be mentioned. Rounding keeps a
  // tiny floating-point error from pushing such a value below the limit.
  const ratio = roundTo((bestDay.hours * activeDays) / totalHours, 6);
  const names = getWeekdayNames('narrow', 0);
  return (
    <Center>
      <Kicker>{t('wrapped.bestDay.kicker')}</Kicker>
      <Reveal delay={160} style={styles.hours}>
        <SlideText size={64} spacing={-2}>
          {hoursLabel(bestDay.hours)}
        </SlideText>
      </Reveal>
      <Detail delay={300}>
        {ratio >= NOTABLE_RATIO
          ? t('wrapped.bestDay.detailRatio', { day: bestDay.label, ratio: formatFixed(ratio, 1) })
          : bestDay.label}
      </Detail>
      <View aria-hidden style={[styles.chart, LTR]}>
        {weekdayHours.map((hours, day) => {
          // Weekdays that tie for the peak are all highlighted. The others keep their hours as
          // transparent text, so that the columns stay equally high. Any time above zero gets a
          // bar of at least 6: a tenth of an hour against a peak of 8 would otherwise be 1.25
          // high.
          const isTop = hours === peak;
          return (
            <Reveal key={day} delay={520 + day * 70} y={6} style={styles.column}>
              <View style={styles.value}>
                <SlideText size={11} color={isTop ? WHITE : 'transparent'} numberOfLines={1}>
                  {hoursLabel(hours)}
                </SlideText>
              </View>
              <View style={[styles.bar, styles.track]}>
                <GrowBar
                  dimension="height"
                  to={hours > 0 ? Math.max(6, (hours / peak) * TRACK_HEIGHT) : 0}
                  duration={700}
                  delay={560 + day * 70}
                  style={[styles.bar, { backgroundColor: isTop ? accent : white(0.32) }]}
                />
              </View>
              <SlideText size={11} color={isTop ? WHITE : INK.faint}>
                {names[day]}
              </SlideText>
            </Reveal>
          );
        })}
      </View>
    </Center>
  );
}

const styles = StyleSheet.create({
  hours: { marginTop: 14, marginBottom: 4 },
  chart: { flexDirection: 'row', alignItems: 'flex-end', gap: 10, marginTop: 28 },
  // All columns have the same width, however long their hours are written.
  column: { width: 30, alignItems: 'center', gap: 6 },
  value: { width: 72 },
  bar: { width: 24, borderRadius: 8 },
  track: { height: TRACK_HEIGHT, justifyContent: 'flex-end', backgroundColor: INK.track },
});

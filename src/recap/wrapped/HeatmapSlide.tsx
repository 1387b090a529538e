/*
 * Shows on how many days of the month the user studied, with a calendar of squares that grow more
 * opaque with the hours. `weeksOf` cuts the month's list of days into rows of seven, and the slide
 * draws each row below the weekday names. Rows appear one after the other.
 */
import { StyleSheet, View } from 'react-native';
import { LTR } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { weekdayIndex } from '@/core/locale';
import { clamp } from '@/core/numbers';
import { useWindowSize } from '@/platform/windowSize';
import { getWeekdayNames, roundTo } from '@/utils/format';
import type { WrappedMonth } from '../recaps';
import { white } from '../share/themes';
import { Center, Detail, GLASS, INK, Kicker, Reveal, type SlideProps, SlideText } from './kit';

/** Returns the hours of each day, week by week; undefined for days outside the month. */
function weeksOf({ year, month, dayHeat }: WrappedMonth) {
  // The number of blank cells before the 1st. January 2026 starts on a Thursday, so with weeks
  // from Monday it is 3, and (3 + 31) / 7 rounds up to 5 rows. The weekday names above must start
  // on the same day, or the columns would be mislabelled.
  const lead = weekdayIndex(new Date(year, month, 1));
  // Indexes before the 1st are negative and those after the last day are too large. Both read as
  // undefined, which marks the blank cells.
  return Array.from({ length: Math.ceil((lead + dayHeat.length) / 7) }, (_, week) =>
    Array.from({ length: 7 }, (_, day) => dayHeat[7 * week + day - lead]),
  );
}

export function HeatmapSlide({ data, accent }: SlideProps) {
  const { t } = useTranslation();
  // A window 320 wide gives 220 / 7, so squares of 31; at 390 the result of 41 is cut to 32. The
  // 100 must cover at least the six gaps of 6 and the card's padding of 14 on both sides.
  const side = clamp(Math.floor((useWindowSize().width - 100) / 7), 22, 32);
  const { activeDays, dayHeat } = data;
  // At least 0.1, so that the opacity never divides by zero. With a peak of 8 hours, a day of 2
  // hours gets 0.35 + 0.65 * 2 / 8, about 0.51, and the peak itself gets 1.
  const peak = Math.max(0.1, ...dayHeat);
  const pct = roundTo((activeDays / dayHeat.length) * 100);
  return (
    <Center>
      <Kicker>{t('wrapped.heatmap.kicker')}</Kicker>
      <Reveal delay={160} style={styles.days}>
        <SlideText size={56} spacing={-1.5}>
          {t('wrapped.dayCount', { count: activeDays })}
        </SlideText>
      </Reveal>
      <Detail delay={300}>
        {t('wrapped.heatmap.detail', { count: dayHeat.length, active: activeDays, pct })}
      </Detail>
      <View aria-hidden style={[styles.card, LTR]}>
        <Reveal delay={420} y={6} style={styles.row}>
          {getWeekdayNames('narrow').map((name, day) => (
            <SlideText key={day} size={11} color={INK.faint} style={{ width: side }}>
              {name}
            </SlideText>
          ))}
        </Reveal>
        {weeksOf(data).map((week, row) => (
          <Reveal key={row} delay={480 + row * 110} y={8} style={styles.row}>
            {week.map((hours, day) => (
              <View
                key={day}
                style={[
                  { width: side, height: side, borderRadius: 8 },
                  hours === 0 && styles.idle,
                  hours ? { backgroundColor: accent, opacity: 0.35 + (0.65 * hours) / peak } : null,
                ]}
              />
            ))}
          </Reveal>
        ))}
      </View>
    </Center>
  );
}

/**
 * A day without study gets the `idle` outline and a day with study a fill. Cells outside the month
 * get neither, but still take up their space and keep the columns aligned.
 */
const styles = StyleSheet.create({
  days: { marginTop: 14, marginBottom: 4 },
  card: { ...GLASS, marginTop: 22, gap: 6, padding: 14, borderRadius: 22 },
  row: { flexDirection: 'row', gap: 6 },
  idle: { borderWidth: 1, borderColor: white(0.14) },
});

/*
 * Sums up a draft below the duration picker as a line with start, end and length. The times come
 * from spanOf, the same source that saving uses, and are then adjusted for display. A second line
 * appears only when the start's calendar date differs from the study day.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { font, space, typeface } from '@/core/tokens';
import { Icon, Text, useTimeFormat } from '@/ui';
import { parseYmd, shiftDay, ymd } from '@/utils/dayKeys';
import { formatDateParts, formatDayLabel, formatMinutes } from '@/utils/format';
import { getAdjustedSession } from '@/utils/periods';
import type { DayKey } from '@/utils/rows';
import { type SessionDraft, spanOf } from './sessionDraft';

/**
 * Shows the session's start, end and duration. If its calendar date is the day after its study day, also says
 * for which day it counts.
 */
export function SpanSummary({ draft, today }: { draft: SessionDraft; today: DayKey }) {
  const { t } = useTranslation();
  const { formatTime } = useTimeFormat();
  const { day } = draft;
  const span = spanOf(draft);
  // Brings a session from another time zone to the clock time that was read there, as draftOf does
  // when it fills the form. A null offset stands for this device's own zone.
  const { shown_start: start, end_time: end } = getAdjustedSession({
    date: day,
    shown_start: span.start,
    end_time: span.end,
    utc_offset: span.utcOffset ?? null,
  });

  let rolled: string | undefined;
  // With a day start of 04:00, 02:30 on study day 6 May is really 7 May, so the dates differ and
  // the note appears. At 04:00 or later they are equal.
  if (ymd(new Date(start)) !== day) {
    const clockDate = formatDateParts(new Date(start), { weekday: 'short', month: 'short', day: 'numeric' });
    // Today and yesterday have their own wording; any other study day is named in the text.
    if (day === today) rolled = t('sessions.log.rollsToNextDayToday', { clockDate });
    else if (day === shiftDay(today, -1)) rolled = t('sessions.log.rollsToNextDayYesterday', { clockDate });
    else rolled = t('sessions.log.rollsToNextDay', { clockDate, day: formatDayLabel(day, parseYmd(today)) });
  }
  return (
    <View style={styles.summary}>
      <View style={styles.span}>
        <Icon name="timeline-clock-outline" size={18} color="textSecondary" />
        <Text variant="bodySm" color="textSecondary" style={styles.times}>
          {t('sessions.detail.timeRange', { start: formatTime(start), end: formatTime(end) })}
          {' · '}
          <Text color="text" style={styles.length}>
            {formatMinutes(draft.minutes)}
          </Text>
        </Text>
      </View>
      {rolled && (
        <Text variant="caption" color="textSecondary" style={styles.rolled}>
          {rolled}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { gap: space.xs, marginTop: space.lg },
  span: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: space.sm },
  times: { flexShrink: 1 },
  length: typeface(font.bold),
  rolled: { textAlign: 'center' },
});

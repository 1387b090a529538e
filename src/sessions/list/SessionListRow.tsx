/*
 * Draws one session as a card that can be pressed, with its subject, times, optional note and
 * duration. The texts are worked out first, because the visible parts and the accessibility label
 * and hint share them. The list gives the row a fixed height, so the subject, times and note are
 * each held to one line. Nothing is stored here; a press hands the session back to the list.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { dirIcon } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { chip, radius, space } from '@/core/tokens';
import { useSubjectLabel } from '@/subjects/useSubjectLabel';
import { Card, Icon, Text, useTimeFormat } from '@/ui';
import { formatDurationShort } from '@/utils/format';
import type { SessionRow } from '@/utils/rows';
import { pausedMs } from './listRules';

interface SessionListRowProps {
  session: SessionRow;
  /** The subject's colour. If it is undefined, the accent is used. */
  color: string | undefined;
  /**
   * Receives the session as an argument, so the list can pass one function to all rows and `memo`
   * can see that it has not changed.
   */
  onPress: (session: SessionRow) => void;
}

/** A card with one session, which opens the session's page. */
// The list creates its rows in a callback, where the React Compiler memoises nothing. Only `memo` keeps
// unchanged rows from re-rendering.
export const SessionListRow = memo(({ session, color = 'accent', onPress }: SessionListRowProps) => {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { formatTime } = useTimeFormat();
  const subject = useSubjectLabel()(session.subject);
  const { shown_start, end_time, notes } = session;
  // The flag is stored as a number; anything other than 1 counts as an ordinary session.
  const isPomodoro = session.pomodoro === 1;
  // A timer session from 10:00 to 11:00 with a duration of 3000 seconds has 600,000 ms left over,
  // shown as a break of 10 minutes. For a manual session, or one without a start or end, this is
  // 0.
  const paused = pausedMs(session);

  const label = t('sessions.row.viewDetails', { subject });
  // Both ends are needed for a range. If either is missing, the line says that the times were not
  // recorded.
  const times =
    shown_start && end_time
      ? t('time.timeRange', { start: formatTime(shown_start), end: formatTime(end_time) })
      : t('sessions.detail.notRecorded');
  // Empty when there was no pause, so that it can be appended to the times without a check.
  const pause = paused ? ` · ${t('sessions.row.break', { duration: formatDurationShort(paused) })}` : '';
  const duration = formatDurationShort(session.duration * 1000);
  // The tomato is hidden from screen readers, so the label names the Pomodoro in words. The hint
  // joins the times, duration and note, and leaves out a note that is empty or null.
  return (
    <Card
      padding="none"
      onPress={() => onPress(session)}
      accessibilityLabel={isPomodoro ? `${label}, ${t('timer.headerPomodoro')}` : label}
      accessibilityHint={[times + pause, duration, notes].filter(Boolean).join(', ')}
      style={styles.card}
    >
      <View style={styles.main}>
        <View style={styles.line}>
          <Icon name="circle" size={10} color={color} />
          <Text variant="bodyStrong" numberOfLines={1} style={styles.shrink}>
            {subject}
          </Text>
          {isPomodoro && (
            <Text aria-hidden allowFontScaling={false} style={styles.tomato}>
              🍅
            </Text>
          )}
          {session.source === 'manual' && (
            <View style={[styles.tag, { backgroundColor: colors.divider }]}>
              <Text variant="caption" color="textSecondary">
                {t('sessions.row.manual')}
              </Text>
            </View>
          )}
        </View>
        <Text variant="meta" color="textSecondary" numberOfLines={1}>
          {times + pause}
        </Text>
        {notes ? (
          <View style={styles.line}>
            <Icon name="note-text-outline" size={13} color="textTertiary" />
            <Text variant="meta" color="textTertiary" numberOfLines={1} style={styles.shrink}>
              {notes}
            </Text>
          </View>
        ) : null}
      </View>
      <View style={[styles.duration, { backgroundColor: colors.accentWash }]}>
        <Text variant="buttonSm" color="primary">
          {duration}
        </Text>
      </View>
      <Icon name={dirIcon('chevron-right')} size={20} color="textTertiary" />
    </Card>
  );
});

/**
 * `card` stretches to fill the height that the list sets, less the space below. The `gap` of
 * `main` is part of the height computed in `useItemHeight`, so the two must change together.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    paddingStart: space.lg,
    paddingEnd: space.md,
    // Draws the focus ring inside the card, away from the sticky header of the day above.
    outlineOffset: -2,
  },
  main: { flex: 1, gap: space.xs },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.xs + 2 },
  shrink: { flexShrink: 1 },
  tomato: { fontSize: 13, lineHeight: 18 },
  tag: { ...chip.tag, paddingVertical: 1, paddingHorizontal: space.xs + 2 },
  duration: { borderRadius: radius.pill, paddingVertical: space.xs, paddingHorizontal: space.sm + 2 },
});

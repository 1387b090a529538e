/*
 * Draws three stacked parts: the subject with an accent dot, a goal row, and a status line. The
 * timer store feeds most of it through selectors, while the end time comes from its own hook, and
 * all colours come from the look that the caller passes in. The whole summary ignores touches, so
 * taps pass through to whatever lies behind it.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { font, radius, space, typeface } from '@/core/tokens';
import { disc } from '@/faces/shapes/layout';
import { useSessionEndsAt } from '@/faces/useSessionEndsAt';
import { useSubjectLabel } from '@/subjects/useSubjectLabel';
import { goalFraction, isRestDayToday, studiedToday, todaysGoalHours } from '@/timer/selectors';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { Text } from '@/ui';
import { formatDurationShort } from '@/utils/format';
import type { FocusLook } from './useFocusLook';

/**
 * The dashes share the track's width equally through flex, so a different number here changes
 * their size, not the length of the track.
 */
const REST_DASHES = 12;

/** Shows the run's subject, the progress of today's goal, and when the run ends or that it is paused. */
export function RunSummary({ look }: { look: FocusLook }) {
  const { t } = useTranslation();
  const label = useSubjectLabel();
  const subject = useStudyTimer((state) => state.currentSubject);
  const isPaused = useStudyTimer((state) => state.isPaused);
  const endsAt = useSessionEndsAt();
  // The paused text wins over the end time. When the timer runs and there is no end time, the
  // status is falsy and its line is left out.
  const status = isPaused ? t('focus.paused') : endsAt;
  return (
    <View pointerEvents="none" style={styles.summary}>
      <View style={styles.subjectLine}>
        <View style={disc(10, look.accent)} />
        <Text color={look.text} numberOfLines={1} style={styles.subject}>
          {label(subject)}
        </Text>
      </View>
      <GoalRow look={look} />
      {status ? (
        <Text
          variant="caption"
          color={isPaused ? look.ink : look.dim}
          numberOfLines={1}
          style={styles.status}
        >
          {status}
        </Text>
      ) : null}
    </View>
  );
}

function GoalRow({ look }: { look: FocusLook }) {
  const { t } = useTranslation();
  const hours = useStudyTimer(todaysGoalHours);
  const isRest = useStudyTimer(isRestDayToday);
  // This selector and the next return a finished text and a whole number, so their results stay
  // equal while the state changes by less than the row can show.
  const duration = useStudyTimer((state) => formatDurationShort(studiedToday(state)));
  // A fraction of 0.375 gives 37.5, rounds to 38, and fills 57 of the track's 150 points.
  const percent = useStudyTimer((state) => Math.round(100 * goalFraction(state)));
  return (
    <View style={styles.goal}>
      <View style={[styles.track, !isRest && { backgroundColor: look.line }]}>
        {isRest ? (
          Array.from({ length: REST_DASHES }, (_, index) => (
            <View key={index} style={[styles.dash, { backgroundColor: look.line }]} />
          ))
        ) : (
          <View style={[styles.fill, { width: `${percent}%`, backgroundColor: look.accent }]} />
        )}
      </View>
      <Text variant="caption" color={look.dim} style={styles.goalText}>
        {isRest ? t('focus.goalRestDay', { duration }) : t('focus.goalProgress', { duration, hours })}
      </Text>
    </View>
  );
}

/**
 * The fill sets no height because the track is a row, which stretches its children to its own 6
 * points. The track hides overflow, so its rounded ends also clip the fill.
 */
const styles = StyleSheet.create({
  summary: { flexGrow: 1, flexShrink: 1, flexBasis: 260, alignItems: 'flex-start' },
  subjectLine: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  subject: { maxWidth: 220, ...typeface(font.extrabold), fontSize: 18 },
  status: { marginTop: 6, ...typeface(font.bold) },
  goal: { flexDirection: 'row', alignItems: 'center', gap: 10, maxWidth: '100%', marginTop: space.sm },
  goalText: { flexShrink: 1, ...typeface(font.bold) },
  track: {
    flexDirection: 'row',
    gap: space.xs,
    width: 150,
    height: 6,
    borderRadius: radius.pill,
    overflow: 'hidden',
  },
  dash: { flex: 1, borderRadius: radius.pill },
  fill: { borderRadius: radius.pill },
});

/*
 * Turns the completed session in the timer store into a modal, once the figures of the week have
 * been read. A streak milestone outranks a reached goal, and that outranks a plain session; this
 * order decides the headline, the sharing and the source reported. Each way out calls
 * clearCompletedSession and then does its own next step, which mostly waits until the modal has
 * had time to close. Adding a note is handed to the parent through onAddNote.
 */
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { ratingMoment } from '@/core/ratingMoment';
import { isDarkTheme, useTheme } from '@/core/theme';
import { modal, radius, space, stroke } from '@/core/tokens';
import { shareApp } from '@/feedback/outreach';
import { useWindowSize } from '@/platform/windowSize';
import { getSessionById, getSessionIdByStartTime } from '@/store/queries';
import { useRunColors } from '@/subjects/useRunColors';
import { goalFraction, isRestDayToday, todaysGoalHours } from '@/timer/selectors';
import { useStudyTimer } from '@/timer/useStudyTimer';
import {
  AppModal,
  Button,
  ConfettiBurst,
  DialogBody,
  DialogTitle,
  type GlyphName,
  Icon,
  MODAL_DISMISS_MS,
  Text,
  Touchable,
} from '@/ui';
import { formatDuration, formatDurationShort } from '@/utils/format';
import type { SessionRow } from '@/utils/rows';
import { CelebratingStudent } from './CelebratingStudent';
import { useStudyThisWeek } from './useStudyThisWeek';

/**
 * Nothing cancels this timeout, so `next` also runs if the component has been unmounted by then
 * and must not depend on it.
 */
const afterClosing = (next: () => void) => setTimeout(next, MODAL_DISMISS_MS);

/** Shown when a run was saved, until the user closes it. */
export function Celebration({ onAddNote }: { onAddNote: (session: SessionRow) => void }) {
  const { t } = useTranslation();
  const { colors, theme } = useTheme();
  // The card takes 88% of this, such as 352 of 400, until modal.maxWidth caps it.
  const { width } = useWindowSize();
  // Colours the mascot, while the confetti takes the theme's accent.
  const accent = useRunColors().subject;
  const duration = useStudyTimer((state) => state.completedSessionDuration);
  const start = useStudyTimer((state) => state.completedSessionStart);
  // A duration of 0 means there is no run to celebrate, and null is passed instead of a key.
  // Otherwise the start time sets this run apart, so figures read for an earlier run don't count
  // as read and the modal doesn't open with them.
  const { sessionsToday, weekHasTime, isRead } = useStudyThisWeek(duration > 0 ? `run ${start}` : null);
  const milestone = useStudyTimer((state) => state.lastStreakMilestone);
  const streak = useStudyTimer((state) => state.streak);
  const isRestDay = useStudyTimer(isRestDayToday);
  const day = useStudyTimer((state) => formatDurationShort(state.todayTotal));
  const hours = useStudyTimer(todaysGoalHours);
  // Rounded for display: a fraction of 0.996 shows as 100, whereas isGoalMet below asks for
  // exactly 1.
  const percent = useStudyTimer((state) => Math.round(100 * goalFraction(state)));
  // The goal may have been raised since it was reached.
  const isGoalMet = useStudyTimer((state) => state.goalJustReached && goalFraction(state) === 1);
  // On a rest day the headline doesn't mention the goal, even if the store has marked it as
  // reached; the summary has a wording of its own for such days.
  const goalReached = isGoalMet && !isRestDay;
  // The confetti is held back while the alarm rings and is mounted once that stops.
  const isAlarmRinging = useStudyTimer((state) => state.isAlarmRinging);
  const clear = useStudyTimer((state) => state.clearCompletedSession);

  // Besides allowing the week to be shared, this gives the headline the accent colour.
  const isSpecial = milestone > 0 || goalReached;
  // Chooses between two ways of sharing: a wide button for the week, or the small one in the
  // corner for this session. If the week couldn't be read, weekHasTime is false and the corner
  // button stays. The wide button also makes the closing button secondary, so that one action
  // stands out.
  const sharesWeek = isSpecial && weekHasTime;
  const studied = formatDuration(duration);

  // Emits the rating moment after the delay, so that whatever answers it doesn't meet the closing
  // modal. `milestone` is the value from this render, so the reason stays right even though the
  // session has been cleared by then.
  function close() {
    void clear();
    afterClosing(() => ratingMoment.emit(milestone > 0 ? 'streak_milestone' : 'session_complete'));
  }

  // The source is worked out from this render's milestone, which counts first when a goal was
  // reached by the same run.
  function shareWeek() {
    void clear();
    const source = milestone > 0 ? 'streak_milestone' : 'goal_complete';
    afterClosing(() => router.navigate(`/share?period=week&source=${source}`));
  }

  // Finds the row in two steps, from start time to id and from id to session. If either finds
  // nothing, it returns before clearing, and the celebration stays open. Clearing comes after both
  // reads for that reason.
  async function addNote() {
    const id = await getSessionIdByStartTime(start);
    const session = id === null ? undefined : await getSessionById(id);
    if (!session) return;
    void clear();
    // Without `afterClosing`, or the first words would be typed into the page between the two dialogs.
    onAddNote(session);
  }

  // Stands in for addNote when the start is 0, as there is then no start time to look up the row
  // with. Like addNote it emits no rating moment.
  function viewStats() {
    void clear();
    router.navigate('/stats');
  }

  return (
    <AppModal
      visible={duration > 0 && isRead}
      onClose={close}
      everywhere
      springs
      cardStyle={[styles.card, { width: 0.88 * width }]}
      over={!isAlarmRinging && <ConfettiBurst accent={colors.accent} />}
    >
      {!sharesWeek && (
        <Touchable
          aria-label={t('home.celebration.shareProgress')}
          hitSlop={6}
          onPress={() =>
            shareApp('session_complete', { hours: studied.hours, minutes: studied.minutes, streak })
          }
          style={[styles.share, { backgroundColor: colors.accentTint }]}
        >
          <Icon name="share-variant" size={18} color="accent" />
        </Touchable>
      )}
      <DialogBody>
        <CelebratingStudent accent={accent} isDark={isDarkTheme(theme)} />
        <DialogTitle
          variant="sectionLabel"
          color={isSpecial ? 'accent' : 'textSecondary'}
          style={[styles.centred, styles.headline]}
        >
          {milestone > 0
            ? t('home.celebration.streakHeadline', { count: milestone })
            : t(goalReached ? 'home.celebration.goalHeadline' : 'home.celebration.sessionHeadline')}
        </DialogTitle>
        <Text variant="statLg" style={styles.centred}>
          {studied.display}
        </Text>
        <View style={[styles.summary, { backgroundColor: colors.surfaceAlt, borderColor: colors.border }]}>
          {/* A run that was paused yesterday and only stopped today is not one of today's sessions. */}
          {sessionsToday > 0 && (
            <SummaryRow icon="history" tint={colors.infoTint}>
              {sessionsToday === 1
                ? t('home.celebration.firstSessionToday')
                : t('home.celebration.sessionsToday', { count: sessionsToday })}
            </SummaryRow>
          )}
          <SummaryRow icon="target" tint={colors.accentTint}>
            {isRestDay
              ? t('home.celebration.restDaySummary', { duration: day })
              : t('home.celebration.goalSummary', { duration: day, hours, percent })}
          </SummaryRow>
        </View>
      </DialogBody>
      <View style={styles.buttons}>
        {sharesWeek && (
          <Button full icon="share-variant" label={t('home.celebration.shareMyWeek')} onPress={shareWeek} />
        )}
        <View style={styles.actions}>
          <Button
            variant="secondary"
            label={t(start > 0 ? 'home.celebration.addNote' : 'home.celebration.viewStats')}
            onPress={start > 0 ? addNote : viewStats}
            share
          />
          <Button
            variant={sharesWeek ? 'secondary' : 'primary'}
            label={t('home.celebration.awesome')}
            onPress={close}
            share
          />
        </View>
      </View>
    </AppModal>
  );
}

interface SummaryRowProps {
  icon: GlyphName;
  tint: string;
  children: string;
}

/**
 * The text takes the width that the tile leaves, so a long translation wraps beside the icon.
 */
const SummaryRow = ({ icon, tint, children }: SummaryRowProps) => (
  <View style={styles.row}>
    <View style={[styles.tile, { backgroundColor: tint }]}>
      <Icon name={icon} size={18} color="accent" />
    </View>
    <Text variant="label" style={styles.rowText}>
      {children}
    </Text>
  </View>
);

/**
 * The share button comes before the body in the tree, so its zIndex keeps it on top and tappable
 * where they overlap.
 */
const styles = StyleSheet.create({
  card: { alignSelf: 'center', maxWidth: modal.maxWidth },
  share: {
    position: 'absolute',
    top: space.md,
    end: space.md,
    zIndex: 1,
    width: 36,
    height: 36,
    borderRadius: radius.pill,
    alignItems: 'center',
    justifyContent: 'center',
  },
  centred: { textAlign: 'center' },
  headline: { marginTop: space.md },
  summary: {
    gap: space.md,
    marginTop: space.lg,
    padding: space.md,
    borderRadius: radius.md,
    borderWidth: stroke.thin,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.md },
  tile: {
    width: 34,
    height: 34,
    borderRadius: radius.sm,
    alignItems: 'center',
    justifyContent: 'center',
  },
  rowText: { flex: 1 },
  buttons: { gap: modal.actionGap, marginTop: modal.padding },
  actions: { flexDirection: 'row', gap: modal.actionGap },
});

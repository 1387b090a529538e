/*
 * Lets the user log a past session or correct a stored one, with `session` deciding which.
 * Subject, day, clock and duration live together in one `draft`, from which the span, the fault
 * and the refusal are worked out on each render; the note is kept apart. Pressing save first looks
 * for an overlapping session and stops with a warning if it finds one; a second press on the
 * unchanged draft saves anyway. `store` then writes the session and records the event, after which
 * `notifySessionsChanged` runs and the page is left.
 */
import { useNavigation } from 'expo-router';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnalyticsEvents, track } from '@/core/analytics';
import { useTranslation } from '@/core/i18n';
import { logger } from '@/core/logger';
import { useTheme } from '@/core/theme';
import { layout, space, stroke } from '@/core/tokens';
import { insertManualSession, updateSession } from '@/store/manualSessions';
import { getSessionsByDate } from '@/store/queries';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { useSubjectLabel } from '@/timer/useSubjectLabel';
import { Button } from '@/ui/Button';
import { DurationPicker } from '@/ui/DurationPicker';
import { notificationAsync, selectionAsync } from '@/ui/haptics';
import { SettingsSection } from '@/ui/SettingsSection';
import { Text } from '@/ui/Text';
import { TimeStepper } from '@/ui/TimeStepper';
import { useTimeFormat } from '@/ui/timeFormat';
import { dayKeyFor, daysBetween, getTodayKey, minutesFromHHMM } from '@/utils/dayKeys';
import { hhmmToEpoch } from '@/utils/format';
import type { SessionRow } from '@/utils/records';
import { Banner } from './Banner';
import { DayChooser, RecordedDay } from './DayChooser';
import { NoteSheet } from './NoteSheet';
import { problemOf } from './problemOf';
import { NoteRow, SpanSummary, SubjectChips } from './SessionFormParts';
import { faultOf, findOverlap, type SessionDraft, spanOf, toInput } from './sessionDraft';
import { leavePage } from './useStoredSession';

const PRESETS = [15, 30, 45, 60, 90, 120];
/**
 * In minutes, like the presets: 12 hours at most.
 */
const MAX_MINUTES = 720;
const CLOCK_CHECK_MS = 10_000;

/** The current time, looked at often enough to notice that a session is over. */
function useNow(): number {
  const [now, setNow] = useState(() => Date.now());
  useEffect(() => {
    const ticker = setInterval(() => setNow(Date.now()), CLOCK_CHECK_MS);
    return () => clearInterval(ticker);
  }, []);
  return now;
}

/** Another session at the same time. When the check fails, saving goes on without it. */
async function overlapOf(draft: SessionDraft, editedId?: number): Promise<SessionRow | undefined> {
  const span = spanOf(draft);
  try {
    // Looks only at the sessions of the day key in which the draft starts. The await sits inside
    // the `try`, so a failed read lands in the `catch` instead of stopping the save.
    return findOverlap(await getSessionsByDate(dayKeyFor(span.start)), span, editedId);
  } catch (error) {
    logger.debug('[logSession] overlap check failed:', error);
    return undefined;
  }
}

async function store(draft: SessionDraft, note: string | null, edited?: SessionRow): Promise<void> {
  const input = toInput(draft, note);
  if (edited) await updateSession(edited.id, input);
  else await insertManualSession(input);
  // Comes after the awaited write, so a write that throws records nothing. For a new session
  // `edited` is undefined, and spreading that adds no `source`.
  track(edited ? AnalyticsEvents.manualSessionEdited : AnalyticsEvents.manualSessionAdded, {
    duration_minutes: draft.minutes,
    days_back: daysBetween(dayKeyFor(input.startTimeMs), getTodayKey()),
    ...(edited && { source: edited.source }),
  });
}

interface SessionFormProps {
  /**
   * Only the starting value: later changes of this prop don't reach the draft.
   */
  initial: SessionDraft;
  /** The session to correct. */
  session?: SessionRow;
}

export function SessionForm({ initial, session }: SessionFormProps) {
  const { t } = useTranslation();
  const label = useSubjectLabel();
  const { formatTime } = useTimeFormat();
  const notifySessionsChanged = useStudyTimer((state) => state.notifySessionsChanged);
  const navigation = useNavigation();
  const { colors } = useTheme();
  const { bottom } = useSafeAreaInsets();
  // Each tick renders the form again with a fresh `now`. A draft from 14:00 for 60 minutes,
  // refused as in the future at 14:59, can thus become savable shortly after 15:00 without a
  // touch.
  const now = useNow();
  const today = dayKeyFor(now);

  const [draft, setDraft] = useState(initial);
  const [note, setNote] = useState(session?.notes ?? null);
  const [writesNote, setWritesNote] = useState(false);
  const [error, setError] = useState<string>();
  const [saving, setSaving] = useState(false);
  // A ref, because it changes at once: with a state, a second press before the next render would
  // still see the old value.
  const handling = useRef(false);
  // A warning is about the draft it was found for; any change but to the note leaves it behind.
  const [warning, setWarning] = useState<{ draft: SessionDraft; overlap: SessionRow }>();
  // Compared by identity. `change` makes a new object each time, so setting a field back to its
  // earlier value doesn't revive the warning.
  const overlap = warning?.draft === draft ? warning.overlap : undefined;

  const change = (part: Partial<SessionDraft>) => setDraft((current) => ({ ...current, ...part }));

  const dayStart = useStudyTimer((state) => state.settings.day_start_time);
  const fault = faultOf(spanOf(draft), now);
  // A future span is reported as such. For other faults the wording depends on when the day
  // starts: '00:00' gives 0 minutes and the text speaks of midnight, while '04:00' gives 240 and
  // the text names that time.
  let refusal: string | undefined;
  if (fault === 'future') refusal = t('sessions.log.inFuture');
  else if (fault && minutesFromHHMM(dayStart) === 0) refusal = t('sessions.log.crossesMidnight');
  else if (fault) refusal = t('sessions.log.crossesDayStart', { time: formatTime(hhmmToEpoch(dayStart)) });
  // A refusal goes first, as it also disables the button; the error of a failed save shows only
  // when there is none.
  const problem = refusal ?? error;

  async function save() {
    if (handling.current) return;
    handling.current = true;
    setError(undefined);
    // With a warning in view the check is skipped: this press is the user's answer to it.
    const found = overlap ? undefined : await overlapOf(draft, session?.id);
    if (found) {
      // Carries the draft that was checked. If the user changed the form during the check, the
      // current draft is a different object and the warning stays hidden.
      setWarning({ draft, overlap: found });
    } else {
      setSaving(true);
      const work = () => store(draft, note, session);
      const failure = await problemOf(work, '[logSession] save', t('sessions.log.saveFailed'));
      if (!failure) {
        notificationAsync();
        await notifySessionsChanged();
        // Leaves only from the front, since the user may have gone to another page during the
        // awaits.
        if (navigation.isFocused()) leavePage();
        // `handling` and `saving` stay true here, so the same session can't be stored again while
        // the page closes.
        return;
      }
      setError(failure);
      setSaving(false);
    }
    // Reached after a warning or a failure, where the user must be able to press again.
    handling.current = false;
  }

  const saveLabel = session ? t('sessions.log.saveChanges') : t('sessions.log.logSession');
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.form} showsVerticalScrollIndicator={false}>
        <SettingsSection first title={t('sessions.log.subjectSection')}>
          <SubjectChips selected={draft.subject} onSelect={(subject) => change({ subject })} />
        </SettingsSection>
        <SettingsSection title={t('sessions.log.whenSection')}>
          {session?.source === 'timer' ? (
            <RecordedDay day={draft.day} />
          ) : (
            <DayChooser day={draft.day} today={today} onChange={(day) => change({ day })} />
          )}
          <Text variant="micro" color="textSecondary" style={styles.startedAt}>
            {t('sessions.log.startedAt')}
          </Text>
          <TimeStepper value={draft.clock} onChange={(clock) => change({ clock })} presets={[]} />
        </SettingsSection>
        <SettingsSection title={t('sessions.log.durationSection')}>
          <DurationPicker
            minutes={draft.minutes}
            onChange={(minutes) => change({ minutes })}
            presets={PRESETS}
            minMinutes={1}
            maxMinutes={MAX_MINUTES}
          />
          <SpanSummary draft={draft} today={today} />
        </SettingsSection>
        <SettingsSection title={t('sessions.detail.notesSection')} variant="rows">
          <NoteRow
            note={note}
            onPress={() => {
              selectionAsync();
              setWritesNote(true);
            }}
          />
        </SettingsSection>
      </ScrollView>
      <View style={[styles.footer, { paddingBottom: bottom + space.md, borderTopColor: colors.divider }]}>
        {problem !== undefined && <Banner text={problem} />}
        {problem === undefined && overlap && (
          <Banner
            tone="warn"
            text={t('sessions.log.overlapWarning', {
              start: formatTime(overlap.start_time ?? 0),
              end: formatTime(overlap.end_time ?? 0),
              subject: label(overlap.subject),
            })}
          />
        )}
        <Button
          full
          label={overlap ? t('sessions.log.saveAnyway') : saveLabel}
          disabled={refusal !== undefined}
          loading={saving}
          onPress={save}
        />
      </View>
      <NoteSheet
        visible={writesNote}
        initialValue={note}
        subject={draft.subject}
        onClose={() => setWritesNote(false)}
        onSave={(text) => {
          // The text goes no further than the form's state here; it is stored with the rest of the
          // session in `save`.
          setNote(text);
          setWritesNote(false);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  form: { padding: layout.gutter, paddingBottom: space.xxl },
  startedAt: { textAlign: 'center', marginTop: space.md },
  footer: {
    gap: space.md,
    paddingTop: space.md,
    paddingHorizontal: layout.gutter,
    borderTopWidth: stroke.hairline,
  },
});

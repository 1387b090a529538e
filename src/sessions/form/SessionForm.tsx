/*
 * Edits a draft of a study session and saves it as a new session or as a correction. The controls
 * replace parts of the draft, and on each render the draft is checked against the current time,
 * which may disable the save button. Pressing save first looks for an overlapping session; if
 * there is one, the form warns and waits for a second press. The note is kept apart from the draft
 * and joins it only when saving. After a successful save the form goes on to another page, and
 * otherwise it shows the error in its footer.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { layout, space, stroke } from '@/core/tokens';
import { useContentPadding } from '@/core/useScreenMetrics';
import { useSubjectLabel } from '@/subjects/useSubjectLabel';
import { useSetting } from '@/timer/useSetting';
import {
  Button,
  DurationPicker,
  ListRow,
  PageScroller,
  SettingsSection,
  Text,
  TimeStepper,
  useGoOn,
  useTimeFormat,
} from '@/ui';
import { dayKeyFor, minutesFromHHMM } from '@/utils/dayKeys';
import { hhmmToEpoch } from '@/utils/format';
import type { SessionRow } from '@/utils/rows';
import { Banner } from '../Banner';
import { NoteSheet } from '../NoteSheet';
import { useSessionChange } from '../useSessionChange';
import { DayChooser, RecordedDay } from './DayChooser';
import { SpanSummary } from './SpanSummary';
import { SubjectChoice } from './SubjectChoice';
import { overlapOf, saveSession } from './saveSession';
import { faultOf, keepsTimes, type SessionDraft, spanOf } from './sessionDraft';

const PRESETS = [15, 30, 45, 60, 90, 120];
const MAX_MINUTES = 720;
/**
 * After a session's end has come close enough to the present, the save button may stay disabled
 * for up to these ten seconds.
 */
const CLOCK_CHECK_MS = 10_000;

/**
 * Returns the current time. It is updated often enough to notice when a session's end is no longer in the
 * future.
 */
function useNow(): number {
  const [now, setNow] = useState(() => Date.now());
  useEffect(() => {
    const ticker = setInterval(() => setNow(Date.now()), CLOCK_CHECK_MS);
    // Without this, the interval would go on setting state after the form has closed.
    return () => clearInterval(ticker);
  }, []);
  return now;
}

/** Returns the reason why the draft can't be saved as it is, as a text for the user. */
function useRefusal(draft: SessionDraft, now: number): string | undefined {
  const { t } = useTranslation();
  const { formatTime } = useTimeFormat();
  const dayStart = useSetting('day_start_time');
  // Unchanged times of a stored session aren't judged, so its subject or note can be corrected
  // even if those times would be refused in a new session.
  const fault = !keepsTimes(draft) && faultOf(spanOf(draft), now);
  if (!fault) return undefined;
  if (fault === 'future') return t('sessions.log.inFuture');
  // When the study day starts at 00:00, its limit is simply midnight, so the text needs no time.
  if (minutesFromHHMM(dayStart) === 0) return t('sessions.log.crossesMidnight');
  return t('sessions.log.crossesDayStart', { time: formatTime(hhmmToEpoch(dayStart)) });
}

interface SessionFormProps {
  /**
   * Read on the first render only; a later value doesn't replace what the user has entered.
   */
  initial: SessionDraft;
  /** The session to correct. */
  session?: SessionRow;
}

/**
 * For a correction, initial must be drafted from the same session. The session prop supplies the
 * note, the labels and the id that the overlap check skips, but saveSession decides by
 * draft.stored whether and which session to update.
 */
export function SessionForm({ initial, session }: SessionFormProps) {
  const { t } = useTranslation();
  const labelOf = useSubjectLabel();
  const { formatTime } = useTimeFormat();
  const changeSessions = useSessionChange();
  const goOn = useGoOn();
  const { colors } = useTheme();
  const { paddingHorizontal } = useContentPadding();
  const { bottom } = useSafeAreaInsets();
  const now = useNow();
  // This is the study day, not always the calendar date: with a day start of 04:00, it is still 6
  // May at 02:30 on 7 May. It moves on while the form is open, because now does.
  const today = dayKeyFor(now);

  const [draft, setDraft] = useState(initial);
  const [note, setNote] = useState(session?.notes ?? null);
  const [writesNote, setWritesNote] = useState(false);
  const [failure, setFailure] = useState<string>();
  const [saving, setSaving] = useState(false);
  // A ref changes at once, whereas state would still look unset to a second press that comes
  // before the next render.
  const handling = useRef(false);
  // A warning belongs to the draft for which it was found, so it disappears with any change except one to the
  // note.
  const [warning, setWarning] = useState<{ draft: SessionDraft; overlap: SessionRow }>();
  // Compares the objects themselves. Since change builds a new draft each time, even choosing the
  // same value again drops the warning, and the next press repeats the check.
  const overlap = warning?.draft === draft ? warning.overlap : undefined;

  const refusal = useRefusal(draft, now);
  // A failed save is shown before a refusal, and stays until the next save begins.
  const problem = failure ?? refusal;

  const change = (part: Partial<SessionDraft>) => setDraft((current) => ({ ...current, ...part }));

  // The first press may end with a warning. A second press with the same draft finds overlap set,
  // skips the check and saves.
  async function save() {
    if (handling.current) return;
    handling.current = true;
    setFailure(undefined);
    const found = overlap ? undefined : await overlapOf(draft, session?.id);
    if (found) {
      // Stores the draft that was checked. If the user edited the form during the check, the
      // current draft is another object and this warning doesn't appear.
      setWarning({ draft, overlap: found });
    } else {
      setSaving(true);
      const work = () => saveSession(draft, note);
      const message = await changeSessions(work, '[logSession] save', t('sessions.log.saveFailed'));
      if (!message) {
        goOn();
        // Leaves handling and saving set, so that further presses can't store the session again
        // while the page is closing.
        return;
      }
      setFailure(message);
      setSaving(false);
    }
    // Reached after a warning or a failure, when the user must be able to press again.
    handling.current = false;
  }

  const warningText =
    overlap &&
    t('sessions.log.overlapWarning', {
      start: formatTime(overlap.shown_start ?? 0),
      end: formatTime(overlap.end_time ?? 0),
      subject: labelOf(overlap.subject),
    });
  const saveLabel = session ? t('sessions.log.saveChanges') : t('sessions.log.logSession');
  return (
    <View style={styles.page}>
      <PageScroller contentContainerStyle={[styles.form, { paddingHorizontal }]}>
        <SettingsSection first title={t('sessions.log.subjectSection')}>
          <SubjectChoice chosen={draft.subject} onChange={(subject) => change({ subject })} />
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
          <ListRow
            icon={note ? 'note-text-outline' : 'note-plus-outline'}
            iconBare
            title={note ?? t('sessions.detail.addNoteHint')}
            titleColor={note ? undefined : colors.textSecondary}
            titleLines={2}
            accessibilityLabel={t(note ? 'sessions.detail.editNote' : 'sessions.detail.addNote')}
            haptic="selection"
            onPress={() => setWritesNote(true)}
          />
        </SettingsSection>
      </PageScroller>
      <View
        style={[
          styles.footer,
          { paddingHorizontal, paddingBottom: bottom + space.md, borderTopColor: colors.divider },
        ]}
      >
        <Banner tone={problem ? 'error' : 'warn'} text={problem ?? warningText} />
        <Button
          full
          label={overlap ? t('sessions.log.saveAnyway') : saveLabel}
          disabled={refusal !== undefined}
          loading={saving}
          purpose={overlap ? 'saveAnyway' : 'save'}
          onPress={save}
        />
      </View>
      <NoteSheet
        visible={writesNote}
        initialValue={note}
        subject={draft.subject}
        onClose={() => setWritesNote(false)}
        onSave={(text) => {
          // Changes only the form; the note is stored with the session by save. The draft stays
          // the same object, so an overlap warning remains valid.
          setNote(text);
          setWritesNote(false);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  form: { paddingTop: layout.gutter, paddingBottom: space.xxl },
  startedAt: { textAlign: 'center' },
  footer: {
    gap: space.md,
    paddingTop: space.md,
    borderTopWidth: stroke.hairline,
  },
});

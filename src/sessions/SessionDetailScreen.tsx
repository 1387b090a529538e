/*
 * Shows one stored session and lets the user change its note, open it for correction or delete it.
 * The screen turns the route's `id` into a number and leaves the reading to `SessionPage`, which
 * calls back with the session once there is one. `SessionDetail` then holds the page's state:
 * which dialog is open, whether a change is running, the last failure and a note that could not be
 * saved. Note saves and deletions both go through `change`, which locks the buttons and fills the
 * banner, while corrections are made on another route.
 */
import { router, useIsFocused, useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AnalyticsEvents, track } from '@/core/analytics';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { wait } from '@/core/time';
import { layout, radius, row, space } from '@/core/tokens';
import { useContentPadding } from '@/core/useScreenMetrics';
import { deleteSession, updateSessionNotes } from '@/store/manualSessions';
import { useSubjectColors } from '@/subjects/useSubjectColors';
import { useSubjectLabel } from '@/subjects/useSubjectLabel';
import { ConfirmModal, MODAL_DISMISS_MS, SettingsSection, selectionAsync, Text, useTimeFormat } from '@/ui';
import { parseYmd } from '@/utils/dayKeys';
import { formatDateParts, formatDurationShort } from '@/utils/format';
import { getAdjustedSession } from '@/utils/periods';
import type { SessionRow } from '@/utils/rows';
import { Banner, DANGER } from './Banner';
import { ActionRow, DetailRow } from './detail/DetailRows';
import { SessionPage } from './detail/SessionPage';
import { NoteSheet } from './NoteSheet';
import { useSessionChange } from './useSessionChange';

/**
 * Stored durations are in seconds and the formatter takes milliseconds, so 5400 goes in as
 * 5,400,000.
 */
const durationLabel = (seconds: number) => formatDurationShort(seconds * 1000);

/** The page of a stored session, with its details, its note, and the buttons to correct or delete it. */
export function SessionDetailScreen() {
  const { id } = useLocalSearchParams<{ id?: string }>();
  // Focus drives the read: coming back from the edit form turns `active` true again, so the page
  // picks up the corrected values.
  const isFocused = useIsFocused();
  // `Number('')` would be 0, a finite id, so `id || undefined` turns an empty parameter into NaN,
  // just like an absent one. `SessionPage` treats NaN as a missing session.
  return (
    <SessionPage id={Number(id || undefined)} active={isFocused}>
      {(session) => <SessionDetail session={session} />}
    </SessionPage>
  );
}

function SessionDetail({ session }: { session: SessionRow }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const label = useSubjectLabel();
  const subjectColor = useSubjectColors().get(session.subject) ?? colors.accent;
  const changeSessions = useSessionChange();
  const padding = useContentPadding();
  // One value for both dialogs, so the note sheet and the delete question can't be open together.
  const [dialog, setDialog] = useState<'note' | 'delete'>();
  const [busy, setBusy] = useState(false);
  const [error, setError] = useState<string>();
  // Undefined means nothing is waiting, a string is text whose save failed, and null is a failed
  // attempt to save no note. A test for truthiness would lose that last case.
  const [unsavedNote, setUnsavedNote] = useState<string | null>();
  const close = () => setDialog(undefined);

  /** Changes the session, and shows a message if that fails. Returns whether it worked. */
  async function change(work: () => Promise<void>, name: string, failure: string): Promise<boolean> {
    // Locks the action rows until the work has settled. `changeSessions` has to resolve with the
    // failure message rather than reject, because the unlocking comes after the await; a falsy
    // result counts as success.
    setBusy(true);
    setError(undefined);
    const problem = await changeSessions(work, `[sessionDetail] ${name}`, failure);
    setError(problem);
    setBusy(false);
    return !problem;
  }

  // The sheet closes whether or not the save worked, because the failure message appears in the
  // page's banner. After a failure the text stays as the draft for the sheet's next opening; after
  // a success the draft is dropped.
  async function saveNote(note: string | null) {
    const save = () => updateSessionNotes(session.id, note);
    const isSaved = await change(save, 'note save', t('sessions.detail.noteSaveFailed'));
    setUnsavedNote(isSaved ? undefined : note);
    close();
  }

  // Closes the question first and gives it time to go away before the deletion starts. `busy` is
  // set ahead of the wait, since `change` sets it only afterwards and the buttons would work in
  // between.
  async function confirmDelete() {
    close();
    setBusy(true);
    await wait(MODAL_DISMISS_MS);
    const { source, duration } = session;
    const remove = async () => {
      await deleteSession(session.id);
      // Reached only when the deletion went through, so a failed one isn't counted. Seconds become
      // whole minutes: 5400 gives 90, and 100 gives 2.
      track(AnalyticsEvents.sessionDeleted, { source, duration_minutes: Math.round(duration / 60) });
    };
    await change(remove, 'delete', t('sessions.detail.deleteFailed'));
  }

  function edit() {
    selectionAsync();
    // An old failure message shouldn't greet the user on return from the form.
    setError(undefined);
    router.navigate({ pathname: '/log-session', params: { id: session.id } });
  }

  function askToDelete() {
    selectionAsync();
    setError(undefined);
    setDialog('delete');
  }

  const byHand = session.source === 'manual';
  const duration = durationLabel(session.duration);
  return (
    <>
      <ScrollView contentContainerStyle={padding} showsVerticalScrollIndicator={false}>
        <View style={styles.head}>
          <View style={[styles.dot, { backgroundColor: subjectColor }]} />
          <Text variant="sectionTitle" role="heading" numberOfLines={1} style={styles.subject}>
            {label(session.subject)}
          </Text>
          <Text variant="sectionTitle" color={subjectColor}>
            {duration}
          </Text>
        </View>
        <SettingsSection title={t('sessions.detail.detailsSection')} variant="rows">
          <Facts session={session} />
        </SettingsSection>
        <SettingsSection title={t('sessions.detail.notesSection')} variant="rows">
          {session.notes ? (
            <Text variant="bodySm" selectable style={styles.note}>
              {session.notes}
            </Text>
          ) : null}
          <ActionRow
            icon={session.notes ? 'pencil-outline' : 'note-plus-outline'}
            label={t(session.notes ? 'sessions.detail.editNote' : 'sessions.detail.addNote')}
            hint={t(session.notes ? 'sessions.detail.editNoteHint' : 'sessions.detail.addNoteHint')}
            color={colors.accent}
            onPress={() => setDialog('note')}
            disabled={busy}
            last
          />
        </SettingsSection>
        <View style={error && styles.error}>
          <Banner text={error} />
        </View>
        <SettingsSection title={t('sessions.detail.fixSection')} variant="rows">
          <ActionRow
            icon="pencil-outline"
            label={t('sessions.detail.editSession')}
            hint={t(
              byHand ? 'sessions.detail.editSessionHintManual' : 'sessions.detail.editSessionHintTimer',
            )}
            color={colors.accent}
            onPress={edit}
            disabled={busy}
          />
          <ActionRow
            icon="trash-can-outline"
            label={t('sessions.detail.deleteSession')}
            hint={t('sessions.detail.deleteSessionHint')}
            color={DANGER}
            onPress={askToDelete}
            disabled={busy}
            last
          />
        </SettingsSection>
      </ScrollView>
      <ConfirmModal
        visible={dialog === 'delete'}
        isDanger
        title={t('sessions.detail.deleteConfirmTitle')}
        message={t('sessions.detail.deleteConfirmMessage', { duration, subject: label(session.subject) })}
        onCancel={close}
        onConfirm={confirmDelete}
      />
      <NoteSheet
        visible={dialog === 'note'}
        initialValue={session.notes}
        draft={unsavedNote}
        subject={session.subject}
        onClose={close}
        onSave={saveNote}
      />
    </>
  );
}

/** When the session was, and how it was recorded. */
function Facts({ session }: { session: SessionRow }) {
  const { t } = useTranslation();
  const { formatTime } = useTimeFormat();
  // A range needs both ends; if either is null or 0, the time row says that it was not recorded.
  const { shown_start: start, end_time: end } = getAdjustedSession(session);
  const byHand = session.source === 'manual';
  // Null and 0 both count as never edited.
  const isEdited = (session.edited_at ?? 0) > 0;
  const recorded = byHand
    ? t(isEdited ? 'sessions.detail.byHandEdited' : 'sessions.detail.byHand')
    : t(isEdited ? 'sessions.detail.byTimerEdited' : 'sessions.detail.byTimer');
  return (
    <>
      <DetailRow
        icon="calendar-blank-outline"
        label={t('sessions.detail.date')}
        value={formatDateParts(parseYmd(session.date), {
          weekday: 'long',
          day: 'numeric',
          month: 'long',
          year: 'numeric',
        })}
      />
      <DetailRow
        icon="clock-outline"
        label={t('sessions.detail.time')}
        value={
          start && end
            ? t('sessions.detail.timeRange', { start: formatTime(start), end: formatTime(end) })
            : t('sessions.detail.notRecorded')
        }
      />
      <DetailRow
        icon={byHand ? 'pencil-outline' : 'timer-outline'}
        label={t('sessions.detail.recorded')}
        value={recorded}
        last
      />
    </>
  );
}

/**
 * The `error` margin is applied only while there is a message, so it takes no room when there is
 * nothing to report.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: space.md, paddingVertical: space.sm },
  dot: { width: 12, height: 12, borderRadius: radius.pill },
  subject: { flex: 1 },
  note: { paddingHorizontal: row.paddingHorizontal, paddingTop: layout.gutter, paddingBottom: space.xs },
  error: { marginTop: layout.groupGap },
});

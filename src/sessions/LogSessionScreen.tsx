/*
 * Decides from the route's parameters whether the form starts empty or with a stored session, and
 * sets the title to match. A stored session is first obtained through `SessionPage`, which hands
 * it to the form.
 */
import { Stack, useLocalSearchParams } from 'expo-router';
import { useTranslation } from '@/core/i18n';
import { useSetting } from '@/timer/useSetting';
import { getTodayKey } from '@/utils/dayKeys';
import { DEFAULT_SUBJECT } from '@/utils/subjectLabel';
import { SessionPage } from './detail/SessionPage';
import { SessionForm } from './form/SessionForm';
import { draftOf, newDraft, openingDay } from './form/sessionDraft';

/** The form for entering a session by hand. Opened with an `id`, it corrects a stored session. */
export function LogSessionScreen() {
  const { t } = useTranslation();
  const { id, date } = useLocalSearchParams<{ id?: string; date?: string }>();
  // `Number('')` would be 0 and pass for a session, so an empty `id` becomes undefined and then
  // NaN. '42' edits session 42, while 'abc' or no `id` opens a new one.
  const editing = Number(id || undefined);
  const isNew = !Number.isFinite(editing);
  return (
    <>
      <Stack.Screen options={{ title: t(isNew ? 'sessions.log.titleCreate' : 'sessions.log.titleEdit') }} />
      {isNew ? (
        <NewSession date={date} />
      ) : (
        <SessionPage id={editing}>
          {(session) => <SessionForm initial={draftOf(session)} session={session} />}
        </SessionPage>
      )}
    </>
  );
}

function NewSession({ date }: { date?: string }) {
  // The first subject in the setting, or the default if the list is empty.
  const subject = useSetting('subjects')[0] ?? DEFAULT_SUBJECT;
  return <SessionForm initial={newDraft(subject, openingDay(date, getTodayKey()))} />;
}

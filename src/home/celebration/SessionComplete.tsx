import { useState } from 'react';
import { useTranslation } from '@/core/i18n';
import { NoteSheet } from '@/sessions/NoteSheet';
import { useSessionChange } from '@/sessions/useSessionChange';
import { updateSessionNotes } from '@/store/manualSessions';
import { getSessionById } from '@/store/queries';
import { useSessionQuery } from '@/timer/useSessionQuery';
import { showAlert } from '@/ui';
import type { SessionRow } from '@/utils/rows';
import { Celebration } from './Celebration';

/** Celebrates a saved run, and lets the student add a note to it. */
export function SessionComplete() {
  const { t } = useTranslation();
  const [noteFor, setNoteFor] = useState<SessionRow>();
  const changeSessions = useSessionChange();
  // A query, because another device may add a note while the sheet is open.
  const { data } = useSessionQuery(
    noteFor ? `the note of ${noteFor.id}` : null,
    async () => noteFor && getSessionById(noteFor.id),
  );
  const session = data && data.id === noteFor?.id ? data : noteFor;

  async function saveNote(note: string | null) {
    if (!noteFor) return;
    const save = () => updateSessionNotes(noteFor.id, note);
    const problem = await changeSessions(save, '[home] note save', t('sessions.detail.noteSaveFailed'));
    // After a failure, the sheet stays open, so that the text isn't lost.
    if (problem) showAlert({ title: problem });
    else setNoteFor(undefined);
  }

  return (
    <>
      <Celebration onAddNote={setNoteFor} />
      <NoteSheet
        visible={noteFor !== undefined}
        initialValue={session?.notes}
        subject={session?.subject}
        onClose={() => setNoteFor(undefined)}
        onSave={saveNote}
      />
    </>
  );
}

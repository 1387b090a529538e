import { useState } from 'react';
import { useTranslation } from '@/core/i18n';
import { NoteSheet } from '@/sessions/NoteSheet';
import { useSessionChange } from '@/sessions/useSessionChange';
import { updateSessionNotes } from '@/store/manualSessions';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { showAlert } from '@/ui';
import { Celebration } from './Celebration';

/** Celebrates a saved run, and takes a note on it. */
export function SessionComplete() {
  const { t } = useTranslation();
  const [noteFor, setNoteFor] = useState<number>();
  const subject = useStudyTimer((state) => state.currentSubject);
  const changeSessions = useSessionChange();

  async function saveNote(note: string | null) {
    if (noteFor === undefined) return;
    const save = () => updateSessionNotes(noteFor, note);
    const problem = await changeSessions(save, '[home] note save', t('sessions.detail.noteSaveFailed'));
    // The sheet stays open, so that nothing written is lost.
    if (problem) showAlert({ title: problem });
    else setNoteFor(undefined);
  }

  return (
    <>
      <Celebration onAddNote={setNoteFor} />
      <NoteSheet
        visible={noteFor !== undefined}
        subject={subject}
        onClose={() => setNoteFor(undefined)}
        onSave={saveNote}
      />
    </>
  );
}

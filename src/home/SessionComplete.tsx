/*
 * Joins the celebration to the note sheet through one number: the celebration sets it, which opens
 * the sheet, and clearing it closes the sheet. Saving writes the note first, then closes, then
 * announces the change.
 */
import { useState } from 'react';
import { useTranslation } from '@/core/i18n';
import { logger } from '@/core/logger';
import { NoteSheet } from '@/sessions/NoteSheet';
import { updateSessionNotes } from '@/store/manualSessions';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { showAlert } from '@/ui/alert';
import { Celebration } from './Celebration';

/** Celebrates a saved run, and takes a note on it. */
export function SessionComplete() {
  const { t } = useTranslation();
  const [noteFor, setNoteFor] = useState<number>();
  const subject = useStudyTimer((state) => state.currentSubject);
  const notifySessionsChanged = useStudyTimer((state) => state.notifySessionsChanged);

  async function saveNote(note: string | null) {
    // Compares with undefined, so that 0 would count as a session too.
    if (noteFor === undefined) return;
    try {
      await updateSessionNotes(noteFor, note);
    } catch (error) {
      logger.error('[home] failed to save session note:', error);
      // The sheet stays open, so that nothing written is lost.
      showAlert({ title: t('sessions.detail.noteSaveFailed') });
      // Skips the closing and the notification, as nothing was stored.
      return;
    }
    // Closes before the notification is awaited, so the sheet doesn't linger.
    setNoteFor(undefined);
    await notifySessionsChanged();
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

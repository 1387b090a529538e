/*
 * Checks and saves a new subject entered in `SubjectDialog`. The draft belongs to the parent, and
 * typing, errors and the final reset all go back to it through `onChange`. Confirming tests the
 * name, then the colour, then saves. A failure at one of these steps puts a message into the draft
 * and leaves the dialog open.
 */
import type { Dispatch, SetStateAction } from 'react';
import { useTranslation } from '@/core/i18n';
import { useSetting } from '@/timer/useSetting';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { SAVE_FAILED } from '@/ui';
import { trimName } from '@/utils/names';
import { conflictingSubject, duplicateColorMessage, freeSubjectColors } from '@/utils/subjectColors';
import { SubjectDialog, type SubjectDraft } from './SubjectDialog';
import { useSubjectLabel } from './useSubjectLabel';
import { useSubjectSuggestions } from './useSubjectSuggestions';

export const EMPTY_DRAFT: SubjectDraft = { name: '', color: '', error: '' };

interface AddSubjectDialogProps {
  visible: boolean;
  draft: SubjectDraft;
  onChange: Dispatch<SetStateAction<SubjectDraft>>;
  onClose: () => void;
}

export function AddSubjectDialog({ visible, draft, onChange, onClose }: AddSubjectDialogProps) {
  const { t } = useTranslation();
  const label = useSubjectLabel();
  const { suggestions, placeholder } = useSubjectSuggestions();
  const subjects = useSetting('subjects');
  const stored = useSetting('subject_colors');
  const addSubject = useStudyTimer((state) => state.addSubject);

  // Holds the stored names and the labels shown for them, in lower case, so "maths" is refused
  // beside "Maths".
  const taken = new Set(subjects.flatMap((name) => [name, label(name)]).map((name) => name.toLowerCase()));
  const isTaken = (name: string) => taken.has(name.toLowerCase());
  // Any change clears the last error, unless it brings one itself, because `change` is spread
  // last. It builds on the latest draft, which matters after the wait for the save.
  const edit = (change: Partial<SubjectDraft>) => onChange((before) => ({ ...before, error: '', ...change }));

  const add = async () => {
    const name = trimName(draft.name);
    // A blank name is ignored without a message.
    if (!name) return;
    if (isTaken(name)) return edit({ error: t('home.subjectExists') });
    const rival = conflictingSubject(draft.color, stored, subjects);
    if (rival !== null) return edit({ error: duplicateColorMessage(label(rival)) });
    // The name and colour stay in the draft, so the student can try again.
    if (!(await addSubject(name, draft.color))) return edit({ error: t(SAVE_FAILED) });
    onChange(EMPTY_DRAFT);
    onClose();
  };

  return (
    <SubjectDialog
      visible={visible}
      icon="book-plus"
      texts={{
        title: t('home.addSubject.title'),
        placeholder,
        cancel: t('home.addSubject.cancel'),
        confirm: t('home.addSubject.add'),
        customColor: t('home.addSubject.customColor'),
      }}
      draft={draft}
      suggestions={suggestions.filter((name) => !isTaken(name))}
      colors={freeSubjectColors(stored, subjects)}
      onChange={edit}
      onConfirm={add}
      onClose={onClose}
    />
  );
}

/*
 * Provides the dialogs that add, edit and remove a subject. Adding and editing share a draft, in
 * which the user's entries lie over defaults taken from the settings, and failures of a change are
 * written into that same draft. Both close only when their change reports success. Removing has no
 * draft: it asks for confirmation, waits for the deletion and then closes.
 */
import { useState } from 'react';
import { useTranslation } from '@/core/i18n';
import { SubjectDialog, type SubjectDraft } from '@/subjects/SubjectDialog';
import { useSubjectSuggestions } from '@/subjects/useSubjectSuggestions';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { ConfirmModal, Icon, reported, Touchable } from '@/ui';
import { freeSubjectColors } from '@/utils/subjectColors';
import { DEFAULT_SUBJECT, subjectLabel } from '@/utils/subjectLabel';
import { proposedColor } from './subjectRules';
import { useSubjectChanges } from './useSubjectChanges';

// Each of these dialogs is mounted anew whenever it opens.

/** Keeps what was entered in a dialog, and returns what adding and editing a subject have in common. */
function useDraft(name: string, subject?: string) {
  const { t } = useTranslation();
  const settings = useStudyTimer((state) => state.settings);
  // Has no colour until one is chosen in the dialog: the page or another device may still change the proposed
  // one.
  const [taken, setTaken] = useState<Partial<SubjectDraft>>();
  // Later parts win. If only a colour was chosen, `taken` replaces the proposed colour, while the
  // name still comes from the argument and the error stays empty.
  const draft = { name, color: proposedColor(settings, subject), error: '', ...taken };
  // Merges into the latest state, because an error can arrive after an await and must not undo
  // what was entered meanwhile. A new colour clears the error, but `change` is spread last, so an
  // error passed along with the colour would remain.
  const onChange = (change: Partial<SubjectDraft>) =>
    setTaken((before) => ({ ...before, ...('color' in change && { error: '' }), ...change }));
  // `dialog` is spread straight into `SubjectDialog`, so its keys must match that component's
  // props.
  return {
    changes: useSubjectChanges((error) => onChange({ error })),
    texts: { cancel: t('settings.shared.cancel'), customColor: t('settings.study.customSubjectColor') },
    dialog: {
      draft,
      onChange,
      colors: freeSubjectColors(settings.subject_colors, settings.subjects, subject),
    },
  };
}

interface NewSubjectDialogProps {
  /** What was typed before the dialog was last closed. */
  name: string;
  /**
   * Gets the text to keep for the next opening: an empty string after a subject was added, the
   * typed name if the dialog was merely closed.
   */
  onClose: (name: string) => void;
}

export function NewSubjectDialog({ name, onClose }: NewSubjectDialogProps) {
  const { t } = useTranslation();
  const { suggestions, placeholder } = useSubjectSuggestions();
  // In lower case, like the suggestions it is compared with, so that a listed 'Maths' also removes
  // the suggestion 'maths'.
  const listed = useStudyTimer((state) => state.settings.subjects).map((subject) => subject.toLowerCase());
  const { changes, texts, dialog } = useDraft(name);
  return (
    <SubjectDialog
      {...dialog}
      visible
      icon="book-plus"
      texts={{ ...texts, title: t('settings.study.addTitle'), placeholder, confirm: t('settings.study.add') }}
      suggestions={suggestions.filter((suggestion) => !listed.includes(suggestion.toLowerCase()))}
      onConfirm={async () => (await changes.add(dialog.draft)) && onClose('')}
      onClose={() => onClose(dialog.draft.name)}
    />
  );
}

interface SubjectProps {
  /**
   * The name under which the subject is stored, which for the default subject can differ from the
   * label shown.
   */
  subject: string;
  onClose: () => void;
}

/**
 * The delete button only calls `onRemove`; the deletion itself is not done here. The default
 * subject has no such button and shows a note instead.
 */
export function EditSubjectDialog({ subject, onClose, onRemove }: SubjectProps & { onRemove: () => void }) {
  const { t } = useTranslation();
  const customLabel = useStudyTimer((state) => state.settings.default_subject_label);
  // The draft starts from the shown label, not the stored name. `edit` therefore gets both: the
  // stored name to find the subject, and the draft with the new values.
  const { changes, texts, dialog } = useDraft(subjectLabel(subject, customLabel), subject);
  const isDefault = subject === DEFAULT_SUBJECT;
  return (
    <SubjectDialog
      {...dialog}
      visible
      icon="pencil"
      texts={{
        ...texts,
        title: t('settings.study.editTitle'),
        note: isDefault ? t('settings.study.defaultSubjectNote') : undefined,
        placeholder: t(isDefault ? 'home.defaultSubject' : 'settings.study.subjectNamePlaceholder'),
        confirm: t('settings.study.save'),
      }}
      action={
        !isDefault && (
          <Touchable
            aria-label={t('settings.study.deleteA11y', { name: subject })}
            hitSlop={10}
            onPress={onRemove}
          >
            <Icon name="delete-outline" color="danger" />
          </Touchable>
        )
      }
      onConfirm={async () => (await changes.edit(subject, dialog.draft)) && onClose()}
      onClose={onClose}
    />
  );
}

export function RemoveSubjectDialog({ subject, onClose }: SubjectProps) {
  const { t } = useTranslation();
  const deleteSubject = useStudyTimer((state) => state.deleteSubject);
  // Passed to the modal as `confirming` from the press until the dialog closes.
  const [running, setRunning] = useState(false);
  async function remove() {
    setRunning(true);
    // Awaited before closing, so the dialog stays up while the deletion runs.
    await reported(deleteSubject(subject));
    onClose();
  }
  return (
    <ConfirmModal
      visible
      isDanger
      title={t('settings.study.removeTitle')}
      message={t('settings.study.removeMessage', { name: subject })}
      confirming={running}
      onConfirm={remove}
      onCancel={onClose}
    />
  );
}

/*
 * Checks what was entered in the subject dialogs and stores it through the timer's store. `add`
 * and `edit` trim the name first, then look for a clash of names, then for one of colours, and
 * write only if both pass. The default subject takes its own path through `editDefault`. A false
 * result keeps the dialog open.
 */
import { AnalyticsEvents, track } from '@/core/analytics';
import { type PlainTextKey, t } from '@/core/i18n';
import type { SubjectDraft } from '@/subjects/SubjectDialog';
import { useSave } from '@/timer/saving';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { reported, showAlert } from '@/ui';
import { trimName } from '@/utils/names';
import { conflictingSubject, duplicateColorMessage } from '@/utils/subjectColors';
import { DEFAULT_SUBJECT } from '@/utils/subjectLabel';
import { isNameTaken } from './subjectRules';

function refuse(message: PlainTextKey): false {
  showAlert({ title: t('settings.study.error'), message: t(message) });
  return false;
}

/**
 * Returns functions that check and store the input of the subject dialogs. Each resolves to whether its
 * dialog can close.
 */
export function useSubjectChanges(showError: (error: string) => void) {
  const settings = useStudyTimer((state) => state.settings);
  const addSubject = useStudyTimer((state) => state.addSubject);
  const renameSubject = useStudyTimer((state) => state.renameSubject);
  const save = useSave();
  const { subjects, subject_colors } = settings;
  // Copies the map, so that the one in the store's state isn't changed in place.
  const colorsWith = (subject: string, color: string) => new Map(subject_colors).set(subject, color);

  function accepts(name: string, color: string, edited?: string): boolean {
    // An unchanged name skips the check. Otherwise a subject whose name equals the default
    // subject's label could no longer get a new colour.
    if (name !== edited && isNameTaken(name, settings, edited)) return refuse('settings.study.subjectExists');
    const rival = conflictingSubject(color, subject_colors, subjects, edited);
    // Unlike a taken name, which opens an alert, a taken colour is reported through the caller's
    // `showError`.
    if (rival !== null) showError(duplicateColorMessage(rival));
    return rival === null;
  }

  /**
   * The default subject keeps its stored name, and only gets a label. It may have the same colour as another
   * subject.
   */
  async function editDefault(typed: string, color: string): Promise<boolean> {
    // Typing the default subject's stored name, in upper or lower case, removes the label instead
    // of storing a copy of the name.
    const label = typed.toLowerCase() === DEFAULT_SUBJECT.toLowerCase() ? '' : typed;
    if (label && isNameTaken(label, settings, DEFAULT_SUBJECT)) return refuse('settings.study.nameTaken');
    const renamed = label !== settings.default_subject_label;
    const color_changed = color !== '' && color !== subject_colors.get(DEFAULT_SUBJECT);
    const saved = await save({
      default_subject_label: label,
      subject_colors: color ? colorsWith(DEFAULT_SUBJECT, color) : undefined,
    });
    // Tracked only after a successful save that changed something, so closing the dialog with the
    // same input counts as no edit.
    if (saved && (renamed || color_changed))
      track(AnalyticsEvents.defaultSubjectEdited, { renamed, color_changed });
    return saved;
  }

  return {
    async add({ name: typed, color }: SubjectDraft): Promise<boolean> {
      const name = trimName(typed);
      return name !== '' && accepts(name, color) && reported(addSubject(name, color));
    },

    async edit(subject: string, { name: typed, color }: SubjectDraft): Promise<boolean> {
      const name = trimName(typed);
      // Must come before the check for an empty name: here an empty name is valid and clears the
      // label.
      if (subject === DEFAULT_SUBJECT) return editDefault(name, color);
      // For other subjects, an emptied name closes the dialog and stores nothing, not even a new
      // colour.
      if (!name) return true;
      if (!accepts(name, color, subject)) return false;
      // This also renames the timer's current subject, even during a run.
      if (name !== subject) return reported(renameSubject(subject, name, color));
      return save({ subject_colors: colorsWith(subject, color) });
    },
  };
}

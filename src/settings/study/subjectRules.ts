import { normalizeHex } from '@/core/color';
import type { AppSettings } from '@/store/settings';
import { freeSubjectColors, paletteColorAt, type StoredColors } from '@/utils/subjectColors';
import { DEFAULT_SUBJECT, subjectLabel } from '@/utils/subjectLabel';

type Subjects = Pick<AppSettings, 'subjects' | 'subject_colors' | 'default_subject_label'>;

/** Whether another listed subject goes by this name, as its stored name or its label. */
export const isNameTaken = (name: string, { subjects, default_subject_label }: Subjects, except?: string) =>
  subjects
    .filter((subject) => subject !== except)
    .flatMap((subject) => [subject, subjectLabel(subject, default_subject_label)])
    .some((taken) => taken.toLowerCase() === name.toLowerCase());

/** The colour that the dialog for a subject, or for a new one, opens with; '' for none. */
export function proposedColor({ subjects, subject_colors }: Subjects, subject?: string): string {
  const stored = subject === undefined ? undefined : subject_colors.get(subject);
  if (stored && normalizeHex(stored)) return stored;
  if (subject === DEFAULT_SUBJECT) return '';
  return freeSubjectColors(subject_colors, subjects, subject)[0] ?? paletteColorAt(0);
}

/**
 * Adds a random free colour for each subject that has none, except "All". Returns undefined if all have one.
 */
export function withMissingColors(
  subjects: readonly string[],
  stored: StoredColors,
): StoredColors | undefined {
  const missing = subjects.filter((name) => name !== DEFAULT_SUBJECT && !stored.get(name));
  if (missing.length === 0) return undefined;
  const colors = new Map(stored);
  for (const name of missing) {
    const free = freeSubjectColors(colors, subjects);
    const offer = free.length > 0 ? free : freeSubjectColors(undefined, []);
    colors.set(name, offer[Math.floor(Math.random() * offer.length)] ?? '');
  }
  return colors;
}

import { colorDistance, MIN_COLOR_DISTANCE, normalizeHex } from '@/core/color';
import { t } from '@/core/i18n';
import { APP_COLORS, subjectColorFor } from '@/core/theme';
import { DEFAULT_SUBJECT } from './subjectLabel';

/** Chosen colours by subject name, as the settings store them. */
export type StoredColors = ReadonlyMap<string, string>;

/** The colour to show for each subject. A subject without an entry has the accent colour. */
export type SubjectColorMap = ReadonlyMap<string, string>;

const PALETTE = APP_COLORS.map((color) => color.primary);

/** Returns the colour of a subject for which none was chosen, by its position in the list. */
export const paletteColorAt = (position: number) => PALETTE[position % PALETTE.length] ?? '';

export function subjectColorMap(
  subjects: readonly string[],
  stored: StoredColors,
  theme: string,
): SubjectColorMap {
  const colors = new Map<string, string>();
  for (const [name, color] of stored) colors.set(name, subjectColorFor(color, theme));
  subjects.forEach((name, position) => {
    colors.set(name, subjectColorFor(stored.get(name) || paletteColorAt(position), theme));
  });
  return colors;
}

/** Returns the subjects from whose chosen colours a new or edited subject's colour has to differ. */
const takenColors = (stored: StoredColors | undefined, subjects: readonly string[], editing?: string) =>
  [...(stored ?? [])].filter(
    ([name]) => name !== DEFAULT_SUBJECT && name !== editing && subjects.includes(name),
  );

/** Returns another subject whose colour is too similar. */
export const conflictingSubject = (
  color: string,
  stored: StoredColors | undefined,
  subjects: readonly string[],
  editing?: string,
): string | null =>
  takenColors(stored, subjects, editing).find(
    ([, taken]) => colorDistance(taken, color) < MIN_COLOR_DISTANCE,
  )?.[0] ?? null;

export const duplicateColorMessage = (subject: string) => t('settings.shared.colorTooClose', { subject });

/** Returns the palette colours that are free for a new subject, or for the one being edited. */
export function freeSubjectColors(
  stored: StoredColors | undefined,
  subjects: readonly string[],
  editing?: string,
): string[] {
  if (editing === DEFAULT_SUBJECT) return PALETTE;
  const taken = takenColors(stored, subjects, editing).map(([, color]) => color.toLowerCase());
  return PALETTE.filter((color) => !taken.includes(color.toLowerCase()));
}

/** Whether a colour was mixed by the user rather than taken from the palette. */
export function isCustomColor(color: string): boolean {
  const normal = normalizeHex(color);
  return normal !== undefined && !PALETTE.some((entry) => entry.toUpperCase() === normal);
}

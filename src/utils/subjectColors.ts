import { colorDistance, MIN_COLOR_DISTANCE, normalizeHex } from '@/core/color';
import { t } from '@/core/i18n';
import { APP_COLORS, subjectColorFor } from '@/core/theme';
import { DEFAULT_SUBJECT } from './subjectLabel';

/** Chosen colours by subject name, as the settings store them. */
export type StoredColors = ReadonlyMap<string, string>;

/** The colour drawn for each subject; one without an entry takes the accent colour. */
export type SubjectColorMap = ReadonlyMap<string, string>;

const PALETTE = APP_COLORS.map((color) => color.primary);

/** The colour of a subject that has none of its own, by its place in the list. */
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

/** The stored colours that another subject may not come near. */
const takenColors = (stored: StoredColors | undefined, subjects: readonly string[], editing?: string) =>
  [...(stored ?? [])].filter(
    ([name]) => name !== DEFAULT_SUBJECT && name !== editing && subjects.includes(name),
  );

/** The subject whose colour is nearly the candidate's. */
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

/** The palette colours still free for a new subject or the one being edited. */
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

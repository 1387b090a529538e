import { MAX_SUBJECT_LENGTH } from '@/utils/names';
import { paletteColorAt } from '@/utils/subjectColors';
import { type Database, database } from './database';
import { getSettings, nextSubjectStamp, updateSettings } from './settings';

async function recordDeletion(tx: Database, name: string, renamedTo: string | null): Promise<void> {
  const { subject_births } = await getSettings(tx);
  await tx.run(
    'INSERT INTO deleted_subjects (name, deleted_at, renamed_to) VALUES (?, ?, ?)',
    name,
    await nextSubjectStamp(tx, subject_births),
    renamedTo,
  );
}

/** Adds a subject at the end of the list. One that is listed already stays as it is. */
export async function addSubject(name: string, color?: string, db: Database = database): Promise<void> {
  await db.transaction(async (tx) => {
    const { subjects, subject_colors } = await getSettings(tx);
    if (subjects.includes(name)) return;
    await updateSettings(
      {
        subjects: [...subjects, name],
        subject_colors: color ? new Map(subject_colors).set(name, color) : undefined,
      },
      tx,
    );
  });
}

/** Takes the subject off the list. Its sessions and its colour stay. */
export async function deleteSubject(name: string, db: Database = database): Promise<void> {
  await db.transaction(async (tx) => {
    await recordDeletion(tx, name, null);
    const { subjects } = await getSettings(tx);
    await updateSettings({ subjects: subjects.filter((subject) => subject !== name) }, tx);
  });
}

/** Renames the subject and relabels its sessions. The new name must not be listed already. */
export async function renameSubject(
  oldName: string,
  newName: string,
  color?: string,
  db: Database = database,
): Promise<void> {
  if (oldName === newName) return;
  await db.transaction(async (tx) => {
    // Other devices apply the rename from its record, so these sessions need no upload, unless the old name
    // was too long to be uploaded.
    const isNew = oldName.length > MAX_SUBJECT_LENGTH;
    await tx.run(
      `UPDATE sessions SET subject = ?${isNew ? ', cloud_dirty = 1' : ''} WHERE subject = ?`,
      newName,
      oldName,
    );
    await recordDeletion(tx, oldName, newName);
    const { subjects, subject_colors } = await getSettings(tx);
    const colors = new Map(subject_colors);
    const newColor = color || colors.get(oldName);
    colors.delete(oldName);
    if (newColor) colors.set(newName, newColor);
    await updateSettings(
      {
        subjects: subjects.map((subject) => (subject === oldName ? newName : subject)),
        subject_colors: colors,
      },
      tx,
    );
  });
}

/** Puts the named subjects first, in this order. The others follow in their present order. */
export async function reorderSubjects(names: readonly string[], db: Database = database): Promise<void> {
  await db.transaction(async (tx) => {
    const { subjects, subject_colors } = await getSettings(tx);
    const named = new Set(names.filter((name) => subjects.includes(name)));
    const reordered = [...named, ...subjects.filter((subject) => !named.has(subject))];
    if (reordered.every((subject, index) => subject === subjects[index])) return;
    // A subject without a chosen colour shows one by its position. It keeps the colour that it had before the
    // move.
    const colors = new Map(subject_colors);
    for (const [index, subject] of subjects.entries()) {
      if (!colors.get(subject)) colors.set(subject, paletteColorAt(index));
    }
    await updateSettings({ subjects: reordered, subject_colors: colors }, tx);
  });
}

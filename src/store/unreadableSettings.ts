import { logger } from '@/core/logger';
import type { Database } from './database';

/** The settings that can't be read unless they are JSON, each with the SQL of its replacement. */
export const REBUILT = {
  subjects: `SELECT json_group_array(subject) FROM (
    SELECT subject FROM (SELECT 'All' AS subject, 0 AS id UNION ALL SELECT subject, id FROM sessions)
      WHERE subject NOT IN (SELECT name FROM deleted_subjects) GROUP BY subject ORDER BY MIN(id))`,
  subject_colors: `'{}'`,
  subject_births: `'{}'`,
  changed_at: `'{}'`,
};

/**
 * Replaces damaged settings, which would otherwise lock the student out. The damaged text is kept in
 * `unreadable_settings`, and the list of subjects is rebuilt from the sessions.
 */
export async function rebuildUnreadableSettings(db: Database): Promise<void> {
  const names = Object.keys(REBUILT) as (keyof typeof REBUILT)[];
  const isDamaged = await db.first<Record<string, number | null>>(
    `SELECT ${names.map((name) => `${name} != '' AND NOT json_valid(${name}) AS ${name}`)} FROM settings`,
  );
  for (const name of names.filter((name) => isDamaged?.[name])) {
    logger.warn(`The setting "${name}" is unreadable and is rebuilt`);
    await db.transaction((tx) =>
      tx.script(`INSERT INTO unreadable_settings SELECT '${name}', ${name} FROM settings;
        UPDATE settings SET ${name} = (${REBUILT[name]});`),
    );
  }
}

import type { SqlValue } from '@/platform/databaseFile';
import { database, replaceDatabase } from './database';
import { getSettings, updateSettings } from './settings';

const TABLES = ['sessions', 'deleted_sessions', 'deleted_subjects'];

/** The rows of a table; none where a part of it can't be read. An index may be all that is damaged. */
const rowsOf = (table: string) =>
  database.all<Record<string, SqlValue>>(`SELECT * FROM ${table} NOT INDEXED`).catch(() => []);

/** Goes on with a new file in place of the damaged one, and takes over each table that can still be read. */
export async function replaceDamagedDatabase(): Promise<void> {
  const settings = await getSettings().catch(() => undefined);
  const tables = await Promise.all(TABLES.map(rowsOf));
  await replaceDatabase();
  await database.transaction(async (tx) => {
    if (settings) await updateSettings(settings, tx);
    for (const [index, rows] of tables.entries()) {
      for (const row of rows) {
        const sql = `INSERT INTO ${TABLES[index]} (${Object.keys(row)}) VALUES (${Object.keys(row).map(() => '?')})`;
        // A row may have suffered, too.
        await tx.run(sql, ...Object.values(row)).catch(() => {});
      }
    }
  });
}

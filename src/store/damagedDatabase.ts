import type { SqlValue } from '@/platform/databaseFile';
import { type Database, database, replaceDatabase } from './database';
import { getSettings, updateSettings } from './settings';

type Rows = Record<string, SqlValue>[];

const RECORDS = ['deleted_sessions', 'deleted_subjects'];
const TABLES = ['sessions', ...RECORDS];

/** The rows of a table, or none. An index may be all that is damaged. */
const rowsOf = (db: Database, table: string): Promise<Rows> =>
  db.all<Rows[number]>(`SELECT * FROM ${table} NOT INDEXED`).catch(() => []);

/** One bad page spoils the reading of a whole table, so sessions are read in ever smaller ranges around it. */
async function sessionsBetween(db: Database, from: number, to: number): Promise<Rows> {
  try {
    return await db.all('SELECT * FROM sessions NOT INDEXED WHERE id BETWEEN ? AND ?', from, to);
  } catch {
    if (from >= to) return [];
    const middle = Math.floor((from + to) / 2);
    return [...(await sessionsBetween(db, from, middle)), ...(await sessionsBetween(db, middle + 1, to))];
  }
}

async function readAll(db: Database) {
  const settings = await getSettings(db).catch(() => undefined);
  const last = await db
    .first<{ seq: number }>("SELECT seq FROM sqlite_sequence WHERE name = 'sessions'")
    .catch(() => null);
  const sessions = last ? await sessionsBetween(db, 1, last.seq) : [];
  return { settings, tables: [sessions, ...(await Promise.all(RECORDS.map((table) => rowsOf(db, table))))] };
}

/** Goes on with a new file in place of the damaged one, and takes over whatever can still be read. */
export async function replaceDamagedDatabase(): Promise<void> {
  const { settings, tables } = await replaceDatabase(readAll);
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

import { writeFileSync } from 'node:fs';
import { openFile } from '@/platform/database.node';
import { withDatabaseFile } from './sampleDatabase';

const PAGE_BYTES = 4096;

/** Returns the same database, in which the first page of this table can't be read. */
export const withBadPage = (database: Uint8Array, table: string) =>
  withDatabaseFile(async (path) => {
    writeFileSync(path, database);
    const file = openFile(path);
    const sql = 'SELECT rootpage AS page FROM sqlite_master WHERE name = ?';
    const { page } = (await file.first<{ page: number }>(sql, [table]))!;
    await file.close();
    return Uint8Array.from(database).fill(0xee, (page - 1) * PAGE_BYTES, page * PAGE_BYTES);
  });

/** Returns the same database, in which the last page with this text can't be read. */
export function withBadText(database: Uint8Array, text: string): Uint8Array {
  const page = Math.floor(Buffer.from(database).lastIndexOf(text) / PAGE_BYTES) * PAGE_BYTES;
  return Uint8Array.from(database).fill(0xee, page, page + PAGE_BYTES);
}

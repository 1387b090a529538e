import { readFileSync, writeFileSync } from 'node:fs';
import { openFile } from '@/platform/database.node';
import { connect } from '@/store/database';
import { withDatabaseFile } from './sampleDatabase';

/** Returns the same database, which now refuses to store settings that meet an SQL condition on `NEW`. */
export const refusingSettings = (database: Uint8Array, condition: string) =>
  withDatabaseFile(async (path) => {
    writeFileSync(path, database);
    const file = openFile(path);
    await connect(file).script(
      `CREATE TRIGGER refusing BEFORE UPDATE ON settings WHEN ${condition} BEGIN SELECT RAISE(ABORT, 'no'); END`,
    );
    await file.close();
    return readFileSync(path);
  });

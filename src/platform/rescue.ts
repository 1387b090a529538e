import type { SqlValue } from './databaseFile';

export type Row = Record<string, SqlValue>;

interface Query {
  readonly sql: string;
  readonly values: SqlValue[];
}

/** Whether the error reports a damaged file. False proves nothing: some bindings omit SQLite's message. */
export const isDamage = (error: unknown) =>
  /malformed|not a database|unsupported file format/.test(String(error));

const BATCH = 1000;
const LAST_ID = Number.MAX_SAFE_INTEGER;

/**
 * Reads the readable rows of a damaged table, up from its first row and, if some can't be read, also down
 * from its last. The caller runs each query, and passes back its rows, or undefined if it failed.
 */
export function* readableRows(table: string): Generator<Query, Row[], Row[] | undefined> {
  const found = new Map<number, Row>();
  let top = 0;
  let hasEnd = false;
  let isWhole = true;

  for (const [order, step] of [
    ['ASC', 1],
    ['DESC', -1],
  ] as const) {
    // If the upward pass never reached the end, nothing above `top` can be read, so start there.
    let from: number = step > 0 ? 0 : hasEnd ? LAST_ID : top;
    let size = BATCH;
    let leap = 1;
    while (leap < LAST_ID) {
      const rows = yield {
        sql: `SELECT rowid AS "#", * FROM ${table} NOT INDEXED WHERE rowid ${step > 0 ? '>=' : '<='} ?
          ORDER BY rowid ${order} LIMIT ${size}`,
        values: [from],
      };
      const last = Number(rows?.at(-1)?.['#'] ?? from);
      // Rows in the wrong order could make this loop forever, so they count as a failure.
      if (rows && last * step >= from * step) {
        for (const { '#': id, ...row } of rows) found.set(Number(id), row);
        hasEnd ||= rows.length < size;
        if (rows.length < size) break;
        from = last + step;
        top = Math.max(top, from);
        size = BATCH;
        leap = 1;
      } else if (size > 1) {
        size = Math.ceil(size / 10);
      } else {
        isWhole = false;
        from += step * Math.floor(leap);
        // Grows slowly at first, or it would skip readable pages between long damaged stretches. Doubles later,
        // because the search ends only at the highest possible id.
        leap *= leap < BATCH ? 1.02 : 2;
      }
    }
    if (isWhole) break;
  }
  return [...found].sort(([a], [b]) => a - b).map(([, row]) => row);
}

/** Returns one statement that inserts all rows except those that the table rejects. */
export function insertion(table: string, rows: readonly Row[]): Query {
  const columns = Object.keys(rows[0] ?? {});
  return {
    sql: `INSERT OR IGNORE INTO ${table} (${columns}) SELECT ${columns.map((_, index) => `value ->> ${index}`)}
      FROM json_each(?)`,
    values: [JSON.stringify(rows.map((row) => Object.values(row)))],
  };
}

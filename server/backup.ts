import { closeSync, existsSync, fsyncSync, openSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { backup, DatabaseSync } from 'node:sqlite';

const PAGES_AT_ONCE = 1000;
const REST_MS = 30;

/**
 * Copies the database while the server works with it. The copy is written in small steps with pauses, because
 * each change that the server makes has to wait for the disk too.
 */
export async function backUp(databaseFile: string, target: string): Promise<void> {
  if (!existsSync(databaseFile)) throw new Error('The server has no data yet.');
  const unfinished = `${target}.new`;
  rmSync(unfinished, { force: true });
  try {
    // No other user of this machine may read students' data, whatever folder the copy is in.
    writeFileSync(unfinished, '', { mode: 0o600 });
    await copyTo(unfinished, databaseFile);
    renameSync(unfinished, target);
  } finally {
    // A failed copy, for example on a full disk, must not take up the server's space.
    rmSync(unfinished, { force: true });
  }
}

async function copyTo(target: string, databaseFile: string): Promise<void> {
  const source = new DatabaseSync(databaseFile, { readOnly: true });
  // Reads one fixed state of the data. Otherwise each change by the server would restart the copy.
  source.exec('BEGIN; SELECT * FROM sqlite_master');
  const clock = new Int32Array(new SharedArrayBuffer(4));
  let copy: number | undefined;
  try {
    await backup(source, target, {
      rate: PAGES_AT_ONCE,
      progress() {
        // Keep the file open until the end: closing it would release SQLite's own lock.
        copy ??= openSync(target, 'r+');
        fsyncSync(copy);
        Atomics.wait(clock, 0, 0, REST_MS);
      },
    });
  } finally {
    if (copy !== undefined) closeSync(copy);
    source.close();
  }
}

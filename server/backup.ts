import { closeSync, existsSync, fsyncSync, openSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { backup, DatabaseSync } from 'node:sqlite';

const PAGES_AT_ONCE = 1000;
const REST_MS = 30;

/**
 * Copies the data while the server works with it. That waits for the disk at each change, so the copy goes there in small
 * steps, and rests between them.
 */
export async function backUp(databaseFile: string, target: string): Promise<void> {
  if (!existsSync(databaseFile)) throw new Error('The server has no data yet.');
  const unfinished = `${target}.new`;
  rmSync(unfinished, { force: true });
  try {
    // Students' data is for no other user of this machine, wherever the copy goes.
    writeFileSync(unfinished, '', { mode: 0o600 });
    await copyTo(unfinished, databaseFile);
    renameSync(unfinished, target);
  } finally {
    // One that failed, as on a full disk, must not take the server's room.
    rmSync(unfinished, { force: true });
  }
}

async function copyTo(target: string, databaseFile: string): Promise<void> {
  const source = new DatabaseSync(databaseFile, { readOnly: true });
  // Holds on to one state of the data: else each change by the server would begin the copy anew.
  source.exec('BEGIN; SELECT * FROM sqlite_master');
  const clock = new Int32Array(new SharedArrayBuffer(4));
  let copy: number | undefined;
  try {
    await backup(source, target, {
      rate: PAGES_AT_ONCE,
      progress() {
        // Stays open until the end: closing it would take SQLite's own lock away.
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

import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { existsSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { openDatabase, type ServerDatabase } from './database';

const BASE = 'CREATE TABLE IF NOT EXISTS notes (text TEXT)';
const ADD = "ALTER TABLE notes ADD COLUMN mood TEXT DEFAULT 'fine'";
const SHOUT = 'UPDATE notes SET text = upper(text)';

function folderWithFile() {
  const folder = mkdtempSync(join(tmpdir(), 'marlevo-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  return join(folder, 'server.db');
}

// Elsewhere any living process counts.
test.runIf(existsSync('/proc/self/fd'))('a file is taken only while its server lives', async () => {
  const file = folderWithFile();
  openDatabase(file).close();
  const script = `require('fs').openSync(${JSON.stringify(file)}); console.log(); setInterval(() => {}, 1e6)`;
  const server = spawn(process.execPath, ['-e', script]);
  onTestFinished(() => void server.kill());
  await once(server.stdout, 'data');
  writeFileSync(`${file}.pid`, String(server.pid));
  expect(() => openDatabase(file)).toThrow('Another server is using');
  // After a hard stop, when another program has got the number.
  writeFileSync(`${file}.pid`, String(process.ppid));
  openDatabase(file).close();
});

test('a damaged file is named, with what to do', () => {
  const file = folderWithFile();
  writeFileSync(file, 'x'.repeat(9000));
  expect(() => openDatabase(file)).toThrow(`${file} is damaged. Stop the server`);
});

test('a file runs each step once, whole or not at all, and keeps its rows until they are deleted', () => {
  const file = folderWithFile();
  const open = (work: (db: ServerDatabase) => void) => {
    const db = openDatabase(file);
    try {
      work(db);
      return db.all('SELECT * FROM notes');
    } finally {
      db.close();
    }
  };

  // As a file looks that is older than all steps.
  open((db) => db.script(`DROP TABLE schema_steps; ${BASE}; INSERT INTO notes VALUES ('kept')`));
  expect(open((db) => db.upgrade('notes', BASE, SHOUT))).toEqual([{ text: 'KEPT' }]);
  open((db) => {
    db.run("UPDATE notes SET text = 'quiet'");
    expect(() => db.upgrade('notes', BASE, SHOUT, ADD, 'nonsense')).toThrow('nonsense');
  });
  for (const _ of [1, 2]) {
    expect(open((db) => db.upgrade('notes', BASE, SHOUT, ADD))).toEqual([{ text: 'quiet', mood: 'fine' }]);
  }
  expect(() => open((db) => db.upgrade('notes', BASE))).toThrow('newer version');

  open((db) => db.run('DELETE FROM notes'));
  expect(readFileSync(file, 'latin1')).not.toContain('quiet');
});

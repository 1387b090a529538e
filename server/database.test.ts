import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { openDatabase, type ServerDatabase } from './database';

const BASE = 'CREATE TABLE IF NOT EXISTS notes (text TEXT)';
const ADD = "ALTER TABLE notes ADD COLUMN mood TEXT DEFAULT 'fine'";
const SHOUT = 'UPDATE notes SET text = upper(text)';

test('a file runs each step once, whole or not at all, and keeps its rows until they are deleted', () => {
  const folder = mkdtempSync(join(tmpdir(), 'marlevo-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const open = (work: (db: ServerDatabase) => void) => {
    const db = openDatabase(join(folder, 'server.db'));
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
  expect(readFileSync(join(folder, 'server.db'), 'latin1')).not.toContain('quiet');
});

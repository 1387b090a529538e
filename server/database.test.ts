/*
 * Tests the database layer on real files in temporary folders: who may open a file, how its errors
 * read, how upgrades run, and what is left on the disk after a deletion or a backup. A second
 * process plays the rival server where one has to die without closing its file. Other tests open
 * the same file through `openSqlite`, which stands for any program that reads it without being a
 * server.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import {
  chmodSync,
  existsSync,
  mkdirSync,
  mkdtempSync,
  readFileSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { expect, onTestFinished, test } from 'vitest';
import { openSqlite } from '@/platform/nodeSqlite';
import { backUp } from './backup';
import { openDatabase, type ServerDatabase } from './database';

const BASE = 'CREATE TABLE notes (text TEXT)';
/**
 * The default fills rows that exist already, so a later comparison shows whether this step ran.
 */
const ADD = "ALTER TABLE notes ADD COLUMN mood TEXT DEFAULT 'fine'";
/**
 * Running this a second time would show, because it would change text that was written in small
 * letters since.
 */
const SHOUT = 'UPDATE notes SET text = upper(text)';

function folderWithFile() {
  const folder = mkdtempSync(join(tmpdir(), 'marlevo-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  return join(folder, 'server.db');
}

/** Starts another process that opens the file like a server, and adds a note at each `write`. */
async function startWriter(file: string) {
  // Each write prints the result of `run`, so a line on the output means that the note was stored.
  // The word "ready" means the same for the opened file and its table.
  const script = `import { importTypeScript } from '${pathToFileURL('scripts/setup.mjs')}';
    const { openDatabase } = await importTypeScript('server/database.ts');
    const db = openDatabase(${JSON.stringify(file)});
    db.script('CREATE TABLE notes (text TEXT)');
    process.stdin.on('data', () => console.log(db.run("INSERT INTO notes VALUES ('kept')")));
    console.log('ready');`;
  const writer = spawn(process.execPath, ['--input-type=module', '-e', script], {
    stdio: ['pipe', 'pipe', 'inherit'],
  });
  onTestFinished(() => void writer.kill('SIGKILL'));
  // Until this line arrives the file may not be open yet, and a test could get hold of it first.
  await once(writer.stdout, 'data');
  return {
    async write() {
      writer.stdin.write('\n');
      await once(writer.stdout, 'data');
    },
    async kill() {
      // SIGKILL gives the process no chance to close the database or to tidy up. The wait for
      // "exit" matters, because the file counts as in use until the process is gone.
      writer.kill('SIGKILL');
      await once(writer, 'exit');
    },
  };
}

test('a second server is refused until the first has ended, and another program that reads the file loses no data', async () => {
  const file = folderWithFile();
  const { write, kill } = await startWriter(file);
  await write();
  expect(() => openDatabase(file)).toThrow('Another server is using');
  const other = openSqlite(file);
  const count = 'SELECT count(*) AS notes FROM notes';
  expect(other.first(count)).toEqual({ notes: 1 });
  other.close();
  // Written after the other program has closed the file, to show that its closing took away
  // nothing that the writer still needs.
  await write();
  await kill();
  // The killed server left its file as it was, yet the next one must open it and find both notes.
  const db = openDatabase(file);
  expect(db.first(count)).toEqual({ notes: 2 });
  db.close();
});

test('other users of the machine can’t read the folder, even if they could before', () => {
  const file = folderWithFile();
  // `mkdtempSync` makes folders that are private already, so the test has to open this one up
  // first. The mask 0o077 below picks the rights of the group and of all others.
  chmodSync(dirname(file), 0o755);
  openDatabase(file).close();
  expect(statSync(dirname(file)).mode & 0o077).toBe(0);
});

// SQLite's header takes up the first 100 bytes. From 0 on the file no longer looks like a database
// at all; from 100 on the header is intact and the damage lies in the content behind it.
test.each([0, 100])('a file damaged from byte %i on is named in the error, with advice', (from) => {
  const file = folderWithFile();
  openDatabase(file).close();
  writeFileSync(file, readFileSync(file).fill('x', from));
  expect(() => openDatabase(file)).toThrow(`${file} is damaged. Stop the server`);
});

test('the errors for a full disk, and for a folder in place of the file, name the path', () => {
  const file = folderWithFile();
  const db = openDatabase(file);
  onTestFinished(db.close);
  // Stands in for a full disk: a million random bytes don't fit into ten pages, even at SQLite's
  // largest page size of 65,536 bytes.
  db.script('PRAGMA max_page_count = 10');
  const fill = () => db.script('CREATE TABLE notes AS SELECT randomblob(1e6)');
  expect(fill).toThrow(`${file} can't be used: the disk is full`);
  const other = `${file}.d`;
  mkdirSync(other);
  expect(() => openDatabase(other)).toThrow(`${other} can't be used: unable to open`);
});

test('a file from before the first release is refused, with what to do', () => {
  const file = folderWithFile();
  const old = openSqlite(file);
  // These two tables are what marks the file as an old one here; they need no rows.
  old.script('CREATE TABLE schema_steps (family, done); CREATE TABLE accounts (id)');
  old.close();
  expect(() => openDatabase(file)).toThrow(`Move the folder ${dirname(file)} away: the server begins anew`);
});

test('each upgrade step runs once, completely or not at all, and only deleted rows leave the file', () => {
  const file = folderWithFile();
  // Each call acts as one run of the server. The file is closed even if `work` throws, because the
  // next call would otherwise be refused as a second server.
  const open = (work: (db: ServerDatabase) => void) => {
    const db = openDatabase(file);
    try {
      work(db);
      return db.all('SELECT * FROM notes');
    } finally {
      db.close();
    }
  };

  open((db) => {
    db.upgrade('notes', BASE);
    db.run("INSERT INTO notes VALUES ('kept')");
  });
  // "KEPT" shows that the new step ran on the existing row. The first step can't have run again,
  // as its table exists already.
  expect(open((db) => db.upgrade('notes', BASE, SHOUT))).toEqual([{ text: 'KEPT' }]);
  open((db) => {
    db.run("UPDATE notes SET text = 'quiet'");
    // The column is added before "nonsense" fails, and has to disappear again with it. If it
    // stayed, the same step would fail below with a duplicate column.
    expect(() => db.upgrade('notes', BASE, SHOUT, ADD, 'nonsense')).toThrow('nonsense');
  });
  // The first pass adds the column, the second finds all three steps done. The text stays in small
  // letters, so `SHOUT` wasn't repeated.
  for (const _ of [1, 2]) {
    expect(open((db) => db.upgrade('notes', BASE, SHOUT, ADD))).toEqual([{ text: 'quiet', mood: 'fine' }]);
  }
  // The file has had three steps and this server knows one, so it is older than the data and must
  // not go on.
  expect(() => open((db) => db.upgrade('notes', BASE))).toThrow('Start that one');

  open((db) => db.run('DELETE FROM notes'));
  // Latin-1 turns each byte into one letter, so the search covers the whole file, including space
  // that SQLite has freed.
  expect(readFileSync(file, 'latin1')).not.toContain('quiet');
});

test('a backup has one state of the data, even if the data changes during the copy', async () => {
  const file = folderWithFile();
  const db = openDatabase(file);
  onTestFinished(db.close);
  const numbers = 'WITH RECURSIVE numbers(n) AS (SELECT 1 UNION ALL SELECT n + 1 FROM numbers LIMIT 5000)';
  // 5000 rows of 3000 bytes make about 15 MB, so that the copy takes long enough for writes to
  // fall into it.
  db.script(`CREATE TABLE notes AS ${numbers} SELECT randomblob(3000) AS text FROM numbers`);
  const writing = setInterval(() => db.run("INSERT INTO notes VALUES ('late')"), 1);
  // The timer stops even if the backup fails, or it would go on writing into a closed database.
  await backUp(file, `${file}.copy`).finally(() => clearInterval(writing));
  expect(statSync(`${file}.copy`).mode & 0o077).toBe(0);
  const copy = openSqlite(`${file}.copy`);
  expect(copy.first('PRAGMA integrity_check')).toEqual({ integrity_check: 'ok' });
  // Exactly the rows from before the copy began: none of the "late" ones may be in it.
  expect(copy.first('SELECT count(*) AS notes FROM notes')).toEqual({ notes: 5000 });
  copy.close();
  // A backup that fails, for example on a full disk, leaves no file behind.
  await expect(backUp(file, dirname(file))).rejects.toThrow();
  expect(existsSync(`${dirname(file)}.new`)).toBe(false);
});

test('a deletion doesn’t wait for another program that reads, and leaves the log once that has finished', async () => {
  const file = folderWithFile();
  const db = openDatabase(file);
  onTestFinished(db.close);
  const log = () => readFileSync(`${file}-wal`, 'latin1');
  db.script(`${BASE}; INSERT INTO notes VALUES ('private')`);
  const backup = openSqlite(file);
  // The open transaction keeps reading the state from before the deletion, so SQLite can't clear
  // the log while it lasts.
  backup.script('BEGIN; SELECT * FROM notes');
  db.run('DELETE FROM notes');
  const start = Date.now();
  db.emptyLog();
  // The call has to give up on the log at once instead of holding up the server until the reader
  // is done.
  expect(Date.now() - start).toBeLessThan(1000);
  expect(log()).toContain('private');
  backup.close();
  // `emptyLog` isn't called a second time, so the database has to try again by itself after the
  // reader has closed.
  await expect.poll(log, { timeout: 5000 }).not.toContain('private');
});

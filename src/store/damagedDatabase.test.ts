/*
 * Checks the rescue on files with real damage: sessions are stored in a temporary database file,
 * some of its pages are overwritten, and what can still be read is taken over into a fresh
 * database. The tests share one path, so a damaged file has to be closed before the next one is
 * written there. The last test needs no broken pages, only settings with a broken value.
 */
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, test } from 'vitest';
import { openFile } from '@/platform/database.node';
import type { SessionRecord } from '@/utils/rows';
import { joined } from '@/utils/sessionVersions';
import { takeOver, takeOverAll } from './damagedDatabase';
import { connect, initDatabase } from './database';
import { testDatabase } from './testing/testDatabase';

/**
 * Has to equal the page size of the file, or `damage` would hit other bytes than those of the
 * pages that `dbstat` reports.
 */
const PAGE_BYTES = 4096;
const all = 'SELECT * FROM sessions';
const folder = mkdtempSync(join(tmpdir(), 'marlevo-'));
afterAll(() => rmSync(folder, { recursive: true }));

/** Stores `count` sessions. Each call of `damage` overwrites `pages` of the sound file, and opens the result. */
async function storedSessions(count: number) {
  const path = join(folder, 'Marlevo.db');
  rmSync(path, { force: true });
  const file = openFile(path);
  const db = connect(file);
  await initDatabase(db);
  // Start times are 2.5 hours apart, so each identifies one session. The first gets 2026-03-02, 61
  // seconds, a start of 9000000 and an end of 9061000. The end must be exactly start plus
  // duration, because the rescue from the indexes computes it that way.
  await db.run(
    `WITH RECURSIVE n(i) AS (SELECT 1 UNION ALL SELECT i + 1 FROM n WHERE i < ${count})
      INSERT INTO sessions (date, subject, duration, start_time, end_time, notes)
      SELECT '2026-03-0' || (1 + i % 7), 'Law', 60 + i, i * 9000000, i * 9000000 + (60 + i) * 1000, 'A note of some length' FROM n`,
  );
  const sessions = await db.all<SessionRecord>(all);
  const found = await db.all<{ page: number }>("SELECT pageno AS page FROM dbstat WHERE name = 'sessions'");
  await file.close();
  const sound = readFileSync(path);
  function damage(pages: readonly number[]) {
    const bytes = Uint8Array.from(sound);
    // Page numbers begin at 1, so page 3 covers the bytes from 8192 up to, but not including,
    // 12288.
    for (const page of pages) bytes.fill(0xee, (page - 1) * PAGE_BYTES, page * PAGE_BYTES);
    writeFileSync(path, bytes);
    return openFile(path);
  }
  return { sessions, pages: found.map(({ page }) => page), damage };
}

test('all sessions are rescued, whichever of their pages is damaged', async () => {
  const { sessions, pages, damage } = await storedSessions(425);
  expect(pages.length).toBeGreaterThan(5);
  for (const page of pages) {
    const damaged = damage([page]);
    const fresh = await testDatabase();
    await takeOverAll(connect(damaged), fresh);
    await damaged.close();
    const rescued = await fresh.all<SessionRecord>(all);
    const known = new Map(sessions.map((session) => [session.start_time, session]));
    // Compares only what the indexes can restore. Subject and notes are gone for sessions on the
    // damaged page.
    const times = ({ date, duration, start_time, end_time }: SessionRecord) =>
      [date, duration, start_time, end_time].join();
    expect(rescued.map(times).sort(), `page ${page}`).toEqual(sessions.map(times).sort());
    // A backup may still have the subjects and notes that are lost here, so its sessions must win over
    // rescued ones.
    const whole = rescued.map((session) => joined(session, known.get(session.start_time)!));
    expect(new Set(whole.map(({ subject, notes }) => `${subject}: ${notes}`)).size, `page ${page}`).toBe(1);
  }
});

test('sessions on readable pages are rescued whole, even if nine of ten pages are damaged', async () => {
  const { sessions, pages, damage } = await storedSessions(5000);
  // The first page is the root, without which none of the others is found.
  const damaged = damage(pages.filter((_, index) => index % 10 > 0));
  const [db, fresh] = [connect(damaged), await testDatabase()];
  const readable: SessionRecord[] = [];
  for (let id = 1; id <= sessions.length; id++) {
    // Reads each row by itself and from the table, not an index, so that an unreadable page costs
    // just its own rows. This gives the expected result independently of `readableRows`.
    readable.push(...(await db.all<SessionRecord>(`${all} NOT INDEXED WHERE id = ?`, id).catch(() => [])));
  }
  // Calls `takeOver` alone, because `takeOverAll` would also add sessions from the indexes,
  // without their subjects and notes.
  await takeOver('sessions', db, fresh);
  await damaged.close();
  expect(readable.length).toBeGreaterThan(400);
  expect(await fresh.all(all)).toEqual(readable);
});

test.each(['["All","Law"]', '["All","La'])(
  'the drive’s last reset is still known after a rescue, with the subjects %s',
  async (subjects) => {
    const [damaged, fresh] = [await testDatabase(), await testDatabase()];
    await damaged.run('UPDATE settings SET drive_erased_at = 7, subjects = ?', subjects);
    await takeOverAll(damaged, fresh);
    expect(await fresh.first('SELECT drive_erased_at FROM settings')).toEqual({ drive_erased_at: 7 });
  },
);

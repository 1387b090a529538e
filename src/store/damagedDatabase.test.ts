import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, test } from 'vitest';
import { openFile } from '@/platform/database.node';
import type { SessionRecord } from '@/utils/rows';
import { joined } from '@/utils/sessionVersions';
import { takeOverAll } from './damagedDatabase';
import { connect, initDatabase } from './database';
import { testDatabase } from './testing/testDatabase';

const PAGE_BYTES = 4096;
const SESSIONS = 425;
const folder = mkdtempSync(join(tmpdir(), 'marlevo-'));
afterAll(() => rmSync(folder, { recursive: true }));

test('all sessions are rescued, whichever of their pages is damaged', async () => {
  const path = join(folder, 'Marlevo.db');
  const file = openFile(path);
  const db = connect(file);
  await initDatabase(db);
  await db.run(
    `WITH RECURSIVE n(i) AS (SELECT 1 UNION ALL SELECT i + 1 FROM n WHERE i < ${SESSIONS})
      INSERT INTO sessions (date, subject, duration, start_time, end_time, notes)
      SELECT '2026-03-0' || (1 + i % 7), 'Law', 60 + i, i * 9000000, i * 9000000 + (60 + i) * 1000, 'A note of some length' FROM n`,
  );
  const all = 'SELECT * FROM sessions';
  const sessions = await db.all<SessionRecord>(all);
  const pages = await db.all<{ page: number }>("SELECT pageno AS page FROM dbstat WHERE name = 'sessions'");
  await file.close();
  const sound = readFileSync(path);
  expect(pages.length).toBeGreaterThan(5);
  for (const { page } of pages) {
    writeFileSync(path, Uint8Array.from(sound).fill(0xee, (page - 1) * PAGE_BYTES, page * PAGE_BYTES));
    const damaged = openFile(path);
    const fresh = await testDatabase();
    await takeOverAll(connect(damaged), fresh);
    await damaged.close();
    const rescued = await fresh.all<SessionRecord>(all);
    const known = new Map(sessions.map((session) => [session.start_time, session]));
    const times = ({ date, duration, start_time, end_time }: SessionRecord) =>
      [date, duration, start_time, end_time].join();
    expect(rescued.map(times).sort(), `page ${page}`).toEqual(sessions.map(times).sort());
    // A backup may still have the subjects and notes that are lost here, so its sessions must win over
    // rescued ones.
    const whole = rescued.map((session) => joined(session, known.get(session.start_time)!));
    expect(new Set(whole.map(({ subject, notes }) => `${subject}: ${notes}`)).size, `page ${page}`).toBe(1);
  }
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

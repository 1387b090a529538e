import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { MINUTE_MS } from '@/core/time';
import { openFile } from '@/platform/database.node';
import { connect, type Database, initDatabase } from '@/store/database';
import { updateSettings } from '@/store/settings';
import type { AppSettings } from '@/store/settingsFields';
import { addSubject } from '@/store/subjects';
import { saveTimerSession } from '@/store/timerSessions';

const SUBJECTS = ['Mathematics', 'Biology', 'Spanish', 'History', 'Piano'];
const NOTES = [
  'Chain rule, exercises 12 to 20',
  'Cell division: drew all the phases from memory',
  'Subjunctive. Slowly it makes sense!',
  'Read the chapter on the printing press',
  'Left hand alone, then both, slowly',
];

/** Returns a generator of random numbers from 0 to 1, always the same ones for a seed. */
function dice(seed: number) {
  let state = seed;
  return () => {
    state = (state * 1_103_515_245 + 12_345) % 2_147_483_648;
    return state / 2_147_483_648;
  };
}

/** Fills a database with the sessions of a keen student up to now. */
export async function study(db: Database, days: number, sessionsADay: number, now = Date.now()) {
  const roll = dice(7);
  const today = new Date(now);
  await db.transaction(async (tx) => {
    for (const subject of SUBJECTS) await addSubject(subject, undefined, tx);
    for (let back = days - 1; back >= 0; back--) {
      for (let nth = 0; nth < sessionsADay; nth++) {
        const hour = 6 + (nth * 16) / sessionsADay;
        const at = new Date(today.getFullYear(), today.getMonth(), today.getDate() - back, hour, roll() * 50);
        const minutes = Math.round(20 + roll() * 50);
        const end = at.getTime() + minutes * MINUTE_MS;
        const skipped = roll() < 0.15;
        const which = Math.floor(roll() * SUBJECTS.length);
        if (skipped || end > now) continue;
        await saveTimerSession(SUBJECTS[which]!, at.getTime(), end, minutes * 60, {}, tx);
        if (roll() < 0.3) {
          await tx.run('UPDATE sessions SET notes = ? WHERE start_time = ?', NOTES[which]!, at.getTime());
        }
      }
    }
  });
}

/** Calls `work` with the path for a database file, and deletes the file afterwards. */
export async function withDatabaseFile<Result>(work: (path: string) => Promise<Result>): Promise<Result> {
  const folder = mkdtempSync(join(tmpdir(), 'marlevo-'));
  try {
    return await work(join(folder, 'Marlevo.db'));
  } finally {
    rmSync(folder, { recursive: true });
  }
}

/** Returns the bytes of a database with these settings and with what `fill` adds. */
export const databaseWith = (settings: Partial<AppSettings>, fill: (db: Database) => Promise<unknown>) =>
  withDatabaseFile(async (path) => {
    const file = openFile(path);
    const db = connect(file);
    await initDatabase(db);
    await updateSettings({ onboarding_complete: true, has_rated: true, ...settings }, db);
    await fill(db);
    await file.close();
    return readFileSync(path);
  });

/** Returns the bytes of a database with four months of study. */
export const sampleDatabase = (settings: Partial<AppSettings> = {}, now?: number) =>
  databaseWith(settings, (db) => study(db, 120, 4, now));

import { t } from '@/core/i18n';
import { dayKeyFor, dayStartMinutes } from '@/utils/dayKeys';
import { trimName } from '@/utils/names';
import { type DayKey, MAX_SESSION_SECONDS, type SessionRow } from '@/utils/rows';
import { type Database, database } from './database';
import { ManualSessionError } from './manualSessionError';
import { normalizeNotes } from './notes';
import { freeStart, giveUpStart, NUDGE_MS } from './sessionStarts';

/** Later than the edit that it replaces, even if that came from a clock that is ahead: only the newer one syncs. */
const EDITED = 'edited_at = MAX(?, IFNULL(edited_at, 0) + 1)';

/** How far in the future a session entered by hand may end. */
export const FUTURE_TOLERANCE_MS = 60_000;

export interface ManualSessionInput {
  startTimeMs: number;
  durationSec: number;
  subject: string;
  notes?: string | null;
}

interface Times {
  date: DayKey;
  start: number;
  end: number;
  /** Whole seconds. */
  duration: number;
}

function validateSubject(subject: string): void {
  if (!trimName(subject)) throw new ManualSessionError(t('sessions.errors.needsSubject'));
}

/** Checks what the user entered. */
function validateManualSession({ startTimeMs, durationSec, subject }: ManualSessionInput): Times {
  if (!Number.isFinite(startTimeMs) || startTimeMs <= 0) {
    throw new ManualSessionError(t('sessions.errors.invalidStart'));
  }
  if (!Number.isFinite(durationSec) || durationSec <= 0) {
    throw new ManualSessionError(t('sessions.errors.needsDuration'));
  }
  if (durationSec > MAX_SESSION_SECONDS) throw new ManualSessionError(t('sessions.errors.tooLong'));
  validateSubject(subject);
  const start = Math.round(startTimeMs);
  const duration = Math.round(durationSec);
  const end = start + duration * 1000;
  if (end > Date.now() + FUTURE_TOLERANCE_MS) throw new ManualSessionError(t('sessions.errors.inFuture'));
  const date = dayKeyFor(start);
  if (dayKeyFor(end - 1) > date) {
    throw new ManualSessionError(
      t(dayStartMinutes() === 0 ? 'sessions.errors.crossesMidnight' : 'sessions.errors.crossesDayStart'),
    );
  }
  return { date, start, end, duration };
}

async function resolveFreeStartTime(db: Database, from: number, exceptId?: number): Promise<number> {
  const start = await freeStart(db, from, exceptId);
  if (start === undefined) throw new ManualSessionError(t('sessions.errors.duplicateTime'));
  return start;
}

/** Reads a session that is about to change. */
async function findSession(tx: Database, id: number): Promise<SessionRow> {
  const session = await tx.first<SessionRow>('SELECT * FROM sessions WHERE id = ?', id);
  if (!session) throw new ManualSessionError(t('sessions.errors.notFound'));
  return session;
}

/** Stores a session entered by hand and returns its id. */
export async function insertManualSession(
  input: ManualSessionInput,
  db: Database = database,
): Promise<number> {
  const { date, start: wanted, end, duration } = validateManualSession(input);
  return db.transaction(async (tx) => {
    const start = await resolveFreeStartTime(tx, wanted);
    const { lastInsertRowId } = await tx.run(
      `INSERT INTO sessions (date, subject, duration, start_time, end_time, source, notes, entered_at)
        VALUES (?, ?, ?, ?, ?, 'manual', ?, ?)`,
      date,
      input.subject,
      duration,
      start,
      end + start - wanted,
      normalizeNotes(input.notes),
      Date.now(),
    );
    return lastInsertRowId;
  });
}

/** Corrects a session. Its source stays, and its start moves a little when it is taken. */
export async function updateSession(
  id: number,
  input: ManualSessionInput,
  db: Database = database,
): Promise<void> {
  const { date, start: wanted, end, duration } = validateManualSession(input);
  await db.transaction(async (tx) => {
    const old = await findSession(tx, id);
    const start = await resolveFreeStartTime(tx, wanted, id);
    await tx.run(
      `UPDATE sessions SET date = ?, subject = ?, duration = ?, start_time = ?, end_time = ?, notes = ?,
        ${EDITED}, cloud_dirty = IFNULL(cloud_dirty, 0) + 1 WHERE id = ?`,
      date,
      input.subject,
      duration,
      start,
      end + start - wanted,
      normalizeNotes(input.notes),
      Date.now(),
      id,
    );
    if (start === old.start_time) return;
    await giveUpStart(tx, old.start_time);
    // A start that was only nudged is no new choice.
    if (Math.abs(start - (old.start_time ?? 0)) > NUDGE_MS) {
      await tx.run('UPDATE sessions SET entered_at = edited_at WHERE id = ?', id);
    }
  });
}

/** Changes a session's subject and note, and leaves its times as they are, with any break between them. */
export async function relabelSession(
  id: number,
  { subject, notes }: Pick<ManualSessionInput, 'subject' | 'notes'>,
  db: Database = database,
): Promise<void> {
  validateSubject(subject);
  await db.transaction(async (tx) => {
    await findSession(tx, id);
    await tx.run(
      `UPDATE sessions SET subject = ?, notes = ?, ${EDITED}, cloud_dirty = IFNULL(cloud_dirty, 0) + 1
        WHERE id = ?`,
      subject,
      normalizeNotes(notes),
      Date.now(),
      id,
    );
  });
}

/**
 * The start that a session takes with a new note, so that other devices see another session: the next free
 * one, or the old one when the next belongs to another study day.
 */
async function nudgedStart(tx: Database, { id, date, start_time }: SessionRow): Promise<number | null> {
  if (!start_time) return start_time;
  const next = await resolveFreeStartTime(tx, start_time + 1, id);
  return dayKeyFor(next) === date ? next : start_time;
}

/** Changes the note. The session's start moves by some milliseconds: hold on to its id, not its start. */
export async function updateSessionNotes(
  id: number,
  notes: string | null,
  db: Database = database,
): Promise<void> {
  const note = normalizeNotes(notes);
  await db.transaction(async (tx) => {
    const old = await findSession(tx, id);
    if (normalizeNotes(old.notes) === note) return;
    const start = await nudgedStart(tx, old);
    const shift = (start ?? 0) - (old.start_time ?? 0);
    await tx.run(
      `UPDATE sessions SET notes = ?, start_time = ?, end_time = ?, ${EDITED},
        cloud_dirty = IFNULL(cloud_dirty, 0) + 1 WHERE id = ?`,
      note,
      start,
      old.end_time ? old.end_time + shift : old.end_time,
      Date.now(),
      id,
    );
    if (start !== old.start_time) await giveUpStart(tx, old.start_time);
  });
}

export async function deleteSession(id: number, db: Database = database): Promise<void> {
  await db.transaction(async (tx) => {
    const { start_time } = await findSession(tx, id);
    await tx.run('DELETE FROM sessions WHERE id = ?', id);
    await giveUpStart(tx, start_time);
  });
}

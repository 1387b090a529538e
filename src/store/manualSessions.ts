import { t } from '@/core/i18n';
import { hashOf } from '@/core/numbers';
import { MINUTE_MS } from '@/core/time';
import { dayKeyFor, dayKeyIn, dayStartMinutes, utcOffsetAt } from '@/utils/dayKeys';
import { trimName } from '@/utils/names';
import { type DayKey, MAX_SESSION_SECONDS, type SessionRecord } from '@/utils/rows';
import { changed, nextStamp, type SessionChange, STAMPS } from '@/utils/sessionVersions';
import { type Database, database } from './database';
import { ManualSessionError } from './manualSessionError';
import { normalizeNotes } from './notes';
import { freeStart } from './sessionStarts';

/** How far in the future an entered or corrected session may end. */
export const FUTURE_TOLERANCE_MS = 60_000;

export interface ManualSessionInput {
  startTimeMs: number;
  durationSec: number;
  subject: string;
  notes?: string | null;
  /** Minutes east of UTC where a corrected session was studied, if not where the device is now. */
  utcOffset?: number;
}

interface Times {
  date: DayKey;
  start: number;
  end: number;
  /** Whole seconds. */
  duration: number;
}

function validateSubject(subject?: string): void {
  if (subject !== undefined && !trimName(subject))
    throw new ManualSessionError(t('sessions.errors.needsSubject'));
}

function wholeSeconds(durationSec: number): number {
  if (!Number.isFinite(durationSec) || durationSec <= 0) {
    throw new ManualSessionError(t('sessions.errors.needsDuration'));
  }
  if (durationSec > MAX_SESSION_SECONDS) throw new ManualSessionError(t('sessions.errors.tooLong'));
  return Math.round(durationSec);
}

/** Checks what the user entered. `dayOf` finds study days by the clocks where the session was studied. */
function validateManualSession(
  { startTimeMs, durationSec, subject }: { startTimeMs: number; durationSec: number; subject?: string },
  dayOf: (instant: number) => DayKey = dayKeyFor,
): Times {
  if (!Number.isFinite(startTimeMs) || startTimeMs <= 0) {
    throw new ManualSessionError(t('sessions.errors.invalidStart'));
  }
  const duration = wholeSeconds(durationSec);
  validateSubject(subject);
  const start = Math.round(startTimeMs);
  const end = start + duration * 1000;
  if (end > Date.now() + FUTURE_TOLERANCE_MS) throw new ManualSessionError(t('sessions.errors.inFuture'));
  const date = dayOf(start);
  if (dayOf(end - 1) > date) {
    throw new ManualSessionError(
      t(dayStartMinutes() === 0 ? 'sessions.errors.crossesMidnight' : 'sessions.errors.crossesDayStart'),
    );
  }
  return { date, start, end, duration };
}

/**
 * Returns the instant that identifies a new session. Sessions are identified by their start on all devices,
 * but the form suggests the same start everywhere. So the instant is one in the minute after the start that
 * depends on the duration and subject: "Maths 60" and "History 45", entered on two devices, are two sessions,
 * and "Maths 60" on both is one.
 */
const identityOf = (start: number, subject: string, duration: number) =>
  start + (hashOf(`${duration} ${subject}`) % MINUTE_MS);

/** Stores a session entered by hand and returns its id. */
export async function insertManualSession(
  input: ManualSessionInput,
  db: Database = database,
): Promise<number> {
  const { date, start, end, duration } = validateManualSession(input);
  const wanted = identityOf(start, input.subject, duration);
  return db.transaction(async (tx) => {
    const free = await freeStart(tx, wanted);
    if (free === undefined) throw new ManualSessionError(t('sessions.errors.duplicateTime'));
    const { lastInsertRowId } = await tx.run(
      `INSERT INTO sessions (date, subject, duration, start_time, moved_to, end_time, source, notes, entered_at, utc_offset)
        VALUES (?, ?, ?, ?, ?, ?, 'manual', ?, ?, ?)`,
      date,
      input.subject,
      duration,
      free,
      start + free - wanted,
      end + free - wanted,
      normalizeNotes(input.notes),
      Date.now(),
      utcOffsetAt(start),
    );
    return lastInsertRowId;
  });
}

type StoredSession = SessionRecord & { id: number };

async function findSession(tx: Database, id: number): Promise<StoredSession> {
  const session = await tx.first<StoredSession>('SELECT * FROM sessions WHERE id = ?', id);
  if (!session) throw new ManualSessionError(t('sessions.errors.notFound'));
  return session;
}

async function change(tx: Database, old: StoredSession, changes: SessionChange): Promise<void> {
  const session = changed(old, changes, Date.now());
  if (!session) return;
  const names = [...(Object.keys(changes) as (keyof SessionChange)[]), ...STAMPS];
  await tx.run(
    `UPDATE sessions SET ${names.map((name) => `${name} = ?`)}, cloud_dirty = IFNULL(cloud_dirty, 0) + 1
      WHERE id = ?`,
    ...names.map((name) => session[name] ?? null),
    old.id,
  );
}

/**
 * Returns the corrected times of a session. If its start stays the same, so do its UTC offset and its day.
 */
function timesOf(
  old: StoredSession,
  {
    startTimeMs = old.moved_to ?? old.start_time,
    durationSec = old.duration,
    utcOffset,
  }: Partial<ManualSessionInput>,
): SessionChange {
  // The time of day is unknown, so only the duration can change.
  if (startTimeMs === 0 && old.moved_to === 0) return { duration: wholeSeconds(durationSec) };
  const start = Math.round(startTimeMs);
  const isMoved = start !== (old.moved_to ?? old.start_time);
  const utc_offset = isMoved ? (utcOffset ?? utcOffsetAt(start)) : old.utc_offset;
  const { date, end, duration } = validateManualSession({ startTimeMs, durationSec }, (instant) =>
    dayKeyIn({ shown_start: start, utc_offset }, instant),
  );
  return {
    date: isMoved ? date : old.date,
    duration,
    end_time: end,
    moved_to: start === old.start_time ? null : start,
    utc_offset,
  };
}

/**
 * Corrects only the given fields of a session, because others may have changed meanwhile. The source stays
 * the same.
 */
export async function updateSession(
  id: number,
  given: Partial<ManualSessionInput>,
  db: Database = database,
): Promise<void> {
  const { startTimeMs, durationSec, subject, notes } = given;
  validateSubject(subject);
  await db.transaction(async (tx) => {
    const old = await findSession(tx, id);
    const isRetimed = startTimeMs !== undefined || durationSec !== undefined;
    await change(tx, old, {
      ...(isRetimed && timesOf(old, given)),
      ...(subject !== undefined && { subject }),
      ...(notes !== undefined && { notes: normalizeNotes(notes) }),
    });
  });
}

export const updateSessionNotes = (id: number, notes: string | null, db: Database = database) =>
  updateSession(id, { notes }, db);

/** Also leaves a record, so that sync and backups don't bring the session back. */
export async function deleteSession(id: number, db: Database = database): Promise<void> {
  await db.transaction(async (tx) => {
    const old = await findSession(tx, id);
    await tx.run('DELETE FROM sessions WHERE id = ?', id);
    if (!old.start_time) return;
    await tx.run(
      'INSERT OR REPLACE INTO deleted_sessions (start_time, deleted_at) VALUES (?, ?)',
      old.start_time,
      nextStamp(Date.now(), old),
    );
  });
}

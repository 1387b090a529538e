import type { BackupSession } from '@/account/backup/records';
import { nameAfter } from '@/utils/renames';
import { isSameVersion, joined } from '@/utils/sessionVersions';
import { createSameness, delaysOf } from './corrections';
import type { CopyRecords } from './records';

/** A session of a shared run, as the timer knows it. */
export type TimerSession = Pick<
  BackupSession,
  'date' | 'subject' | 'duration' | 'start_time' | 'end_time' | 'utc_offset'
> &
  Partial<Pick<BackupSession, 'pomodoro' | 'moved_to'>> & {
    /**
     * When `subject` was added to the list of the device that chose it: an older subject may have had that
     * name.
     */
    subjectSince?: number;
  };

type Starts = readonly number[];
type Deletions = ReturnType<CopyRecords['deletionsAt']>;
type IsSame = ReturnType<typeof createSameness>;
type Rule = (session: BackupSession, old: BackupSession) => boolean;

const startOf = ({ start_time }: BackupSession) => start_time;

const isEdited = ({ edited_at }: BackupSession) => (edited_at ?? 0) > 0;

/** Whether a reset has erased the session. It stays erased, however late a device reports its run. */
const isErased = ({ erasedAt }: CopyRecords, { end_time }: Pick<BackupSession, 'end_time'>) =>
  (end_time ?? 0) <= erasedAt;

/**
 * Returns the start under which to file a run's session: `start`, or the next free one if a session from
 * outside the run has that already.
 */
function freeStart(records: CopyRecords, start: number, names: Starts): number {
  const taken = records.sessionsAt([start]).get(start);
  const isOwn = taken?.source === 'timer' && names.includes(taken.story ?? start);
  return taken && !isOwn ? freeStart(records, start + 1, names) : start;
}

/**
 * Returns the run's sessions as records, without those that a reset erased. They don't count as edited, so
 * any change by the student wins over them.
 */
function toRecords(records: CopyRecords, names: Starts, given: readonly TimerSession[]): BackupSession[] {
  const log = records.subjectLog();
  return given
    .filter((session) => !isErased(records, session))
    .map(({ subjectSince, ...session }) => ({
      pomodoro: null,
      moved_to: null,
      ...session,
      start_time: freeStart(records, session.start_time, names),
      subject: nameAfter(log, session.subject, subjectSince),
      source: 'timer',
      notes: null,
      edited_at: null,
      entered_at: null,
      timed_at: null,
      noted_at: null,
      story: names[0] ?? 0,
    }));
}

/**
 * Reads the run's sessions from the copy. Leaves out those that the student edited in the part of the run
 * that is still going, and those that a backup brought back from before a reset. Sessions that start where a
 * new one does (`own`) are read even if they end before the reset, because the student may have moved them to
 * an earlier time.
 */
function readHeld(records: CopyRecords, names: Starts, own: Starts, openSince: number): BackupSession[] {
  return records
    .readSessions(
      // With OR instead of UNION, SQLite would read all of the account's sessions.
      `account_id = ?1 AND source = 'timer' AND start_time IN (
        SELECT start_time FROM sessions WHERE account_id = ?1 AND story IN (SELECT value FROM json_each(?2))
        UNION ALL SELECT value FROM json_each(?3))`,
      JSON.stringify(names),
      JSON.stringify([...names, ...own]),
    )
    .filter((row) => own.includes(row.start_time) || !isErased(records, row))
    .filter((row) => row.start_time < openSince || !isEdited(row));
}

/**
 * Matches each new session with the edited one in `old` whose edits it gets: the one with the same start, or
 * else of the same day, or else any that is left. So a note on a run's second day moves to the first day if a
 * late command shows that the run ended on the first. A session with corrected times is matched only by its
 * start.
 */
function partnersOf(sessions: readonly BackupSession[], old: readonly BackupSession[], isSame: IsSame) {
  const partners = new Map<BackupSession, BackupSession>();
  const left = new Set(old);
  const hasSameStart: Rule = (session, one) => isSame(session.start_time, one.start_time);
  const mayFollow: Rule = (_, one) => !one.timed_at;
  const isSameDay: Rule = (session, one) => session.date === one.date && mayFollow(session, one);
  for (const rule of [hasSameStart, isSameDay, mayFollow]) {
    for (const session of sessions) {
      const partner = partners.has(session) ? undefined : [...left].find((one) => rule(session, one));
      if (!partner) continue;
      partners.set(session, partner);
      left.delete(partner);
    }
  }
  return { partners, left };
}

/** Returns the session with the student's edits of its partner, if it has one. */
function withCorrections(
  given: BackupSession,
  old: BackupSession | undefined,
  partner: BackupSession | undefined,
  deletions: Deletions,
): BackupSession {
  const { start_time, story } = given;
  // Devices may still have the deletion of a session that was taken back, and send it again. So a session
  // that is filed again counts as entered after its deletion.
  const takenBackAt = deletions.get(start_time)?.deleted_at;
  const session = { ...given, entered_at: takenBackAt ? takenBackAt + 1 : (old?.entered_at ?? null) };
  if (!partner) return session;
  const moved_to = partner.moved_to ?? (partner.start_time === start_time ? null : partner.start_time);
  return { ...joined(session, { ...partner, moved_to }), start_time, story };
}

/** Deletes stored sessions that the run no longer has. */
function takeBack(records: CopyRecords, gone: readonly BackupSession[]): void {
  if (gone.length === 0) return;
  records.deleteSessions(
    // These deletions are dated as early as possible, so that one by the student counts as later.
    gone.map(({ start_time, entered_at }) => ({ start_time, deleted_at: entered_at ?? start_time })),
    1,
  );
}

/**
 * Replaces the stored sessions of a run or cycle with these. Stored sessions belong to it if their start or
 * `story` is one of the `names`. The first name becomes the `story` of the new sessions.
 *
 * What the student did stays: deleted sessions stay deleted, and corrected times, subjects and notes are
 * kept. Edited sessions that start at `openSince` or later, in the part that is still going, are left alone
 * until that part has ended: the student may have ended it on a device that hasn't reported this yet.
 */
export function fileStory(
  records: CopyRecords,
  names: Starts,
  given: readonly TimerSession[],
  openSince = Number.POSITIVE_INFINITY,
): void {
  const sessions = toRecords(records, names, given);
  const own = sessions.map(startOf);
  const isSame = createSameness(names, own);

  const starts = delaysOf(names).flatMap((delay) => own.map((start) => start + delay));
  const deletions = records.deletionsAt([...names, ...starts]);
  const deleted = [...deletions.values()].filter(({ by_server }) => !by_server);
  const due = sessions.filter(
    ({ start_time }) => !deleted.some((record) => isSame(start_time, record.start_time)),
  );

  const held = readHeld(records, names, own, openSince);
  const stored = new Map(held.map((row) => [row.start_time, row]));
  const { partners, left } = partnersOf(due, held.filter(isEdited), isSame);
  const filed = due.map((session) =>
    withCorrections(session, stored.get(session.start_time), partners.get(session), deletions),
  );

  // Sessions whose times the student corrected stay, even when the run no longer has them.
  const standing = [...left].filter(({ timed_at }) => timed_at);
  const kept = new Set([...filed, ...standing].map(startOf));
  takeBack(
    records,
    held.filter(({ start_time }) => !kept.has(start_time)),
  );
  records.writeSessions(
    filed.filter((row) => {
      const old = stored.get(row.start_time);
      return !old || !isSameVersion(old, row);
    }),
  );
  records.noteTimed(due);
}

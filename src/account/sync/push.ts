import { logger } from '@/core/logger';
import type { Database } from '@/store/database';
import { getSettings } from '@/store/settings';
import { MAX_SUBJECT_LENGTH } from '@/utils/names';
import type { SessionRecord, SessionTombstone, SubjectTombstone } from '@/utils/rows';
import { type BackupSettings, settingsText, toBackupSettings } from '../backup/backupSettings';
import { membersOf, sessionJson } from '../backup/records';
import type { Exchange } from './exchange';
import {
  isUploadable,
  latestStart,
  PUSH_LIMITS,
  type PushedSession,
  type SyncPushAnswer,
  type SyncPushRequest,
} from './protocol';
import { mergePage } from './pull';
import { ERASED_KEY, SNAPSHOT_KEY } from './syncState';

const MAX_PASSES = 40;
/** The most characters in the notes of one push. Other data isn't counted, because it compresses well. */
const MOST_LETTERS = 50_000;

type StoredSession = SessionRecord & { id: number; cloud_dirty: number | null };

const fitsServer = ({ name, renamed_to }: SubjectTombstone) =>
  [name, renamed_to ?? ''].every((text) => text.length <= MAX_SUBJECT_LENGTH && !text.includes('\0'));

/** Reads all lists in one statement, so that they show the same moment. */
async function readChanges(db: Database, now: number) {
  const changed = (table: string, row: string, rest = '') =>
    `(SELECT json_group_array(${row}) FROM (SELECT * FROM ${table} WHERE cloud_dirty IS NOT NULL ${rest})) AS ${table}`;
  const { day_start_time, subject_births } = toBackupSettings(await getSettings(db));
  const lists = (await db.first<Record<'sessions' | 'deleted_sessions' | 'deleted_subjects', string>>(
    `SELECT ${changed('sessions', sessionJson('id', 'cloud_dirty'), `AND IFNULL(start_time, 0) <= ?1 ORDER BY id LIMIT ${MAX_PASSES * PUSH_LIMITS.sessions}`)},
      ${changed('deleted_sessions', membersOf(['start_time', 'deleted_at', 'cloud_dirty']), `LIMIT ${PUSH_LIMITS.deletedSessions}`)},
      ${changed('deleted_subjects', membersOf(['name', 'deleted_at', 'renamed_to', 'cloud_dirty']))}`,
    latestStart(now),
  ))!;
  return {
    readBy: { day_start_time, subject_births },
    sessions: JSON.parse(lists.sessions) as StoredSession[],
    deletedSessions: JSON.parse(lists.deleted_sessions) as SessionTombstone[],
    deletedSubjects: (JSON.parse(lists.deleted_subjects) as SubjectTombstone[])
      .filter(fitsServer)
      .slice(0, PUSH_LIMITS.deletedSubjects),
  };
}

type Changes = Awaited<ReturnType<typeof readChanges>>;

/** Clears the change counters of sent rows, unless they were edited meanwhile: those are sent again. */
async function markSent<Row extends { cloud_dirty: number | null }>(
  tx: Database,
  table: string,
  rows: readonly Row[],
  ...identity: (keyof Row & string)[]
): Promise<void> {
  if (rows.length === 0) return;
  const columns = [...identity, 'cloud_dirty' as const];
  await tx.run(
    `UPDATE ${table} SET cloud_dirty = NULL FROM json_each(?) AS sent
      WHERE ${columns.map((name, index) => `${table}.${name} = sent.value ->> ${index}`).join(' AND ')}`,
    JSON.stringify(rows.map((row) => columns.map((name) => row[name]))),
  );
}

/** Like `markSent`, for sessions. Also stores since when the server has had them, by its clock (`sentAt`). */
async function markSessions(
  tx: Database,
  rows: readonly (StoredSession & { sentAt: number | null })[],
): Promise<void> {
  if (rows.length === 0) return;
  await tx.run(
    `UPDATE sessions SET server_since = IFNULL(server_since, sent.value ->> 2),
        cloud_dirty = NULLIF(cloud_dirty, sent.value ->> 1)
      FROM json_each(?) AS sent WHERE sessions.id = sent.value ->> 0`,
    JSON.stringify(rows.map(({ id, cloud_dirty, sentAt }) => [id, cloud_dirty, sentAt])),
  );
}

/** Returns as many sessions as one push may have, and as a slow connection can upload before a timeout. */
function firstPart(sessions: StoredSession[]): StoredSession[] {
  let letters = 0;
  const end = sessions.findIndex(({ notes }, index) => {
    const isFull = index === PUSH_LIMITS.sessions || letters > MOST_LETTERS;
    letters += notes?.length ?? 0;
    return isFull;
  });
  return end < 0 ? sessions : sessions.slice(0, end);
}

const withoutCounter = <Row extends { cloud_dirty: unknown }>({ cloud_dirty: _, ...row }: Row) => row;

const toPushed = ({ id: _, pomodoro, ...row }: StoredSession) =>
  ({
    ...withoutCounter(row),
    source: row.source === 'manual' ? 'manual' : 'timer',
    pomodoro: pomodoro === 1 ? 1 : undefined,
  }) as PushedSession;

async function send(
  exchange: Exchange,
  changes: Changes,
  settings?: BackupSettings,
): Promise<SyncPushAnswer> {
  const body: SyncPushRequest = {
    sessions: changes.sessions.map(toPushed),
    deletedSessions: changes.deletedSessions.map(withoutCounter),
    deletedSubjects: changes.deletedSubjects.map(withoutCounter),
    settings: settings && { data: settings, updatedAt: Date.now() },
    readBy: changes.readBy,
    sentAt: Date.now(),
    erased_at: Number(await exchange.values.getItem(ERASED_KEY)),
  };
  const isJudged = !exchange.hasQueuedTimerCommands?.();
  exchange.isJudged &&= isJudged;
  const init = { method: 'POST', body: JSON.stringify(body) };
  const answer = await exchange.request<SyncPushAnswer | undefined>('/api/sync/push', init);
  return { ...answer, ...(!isJudged && { deletedSessions: [] }) };
}

/**
 * Sends unsent settings and the rows with a change counter. Returns false if there were too many rows for one
 * call.
 */
export async function push(exchange: Exchange, unsentSettings: BackupSettings | undefined): Promise<boolean> {
  /** How far this device's clock is ahead of the server's. Sessions that begin in the server's future wait. */
  let aheadMs = 0;
  const now = () => Date.now() - aheadMs;
  let last: Changes | undefined;
  /** The changes last sent, as text, if the server corrected any of them. */
  let disputed: string | undefined;
  async function nextChanges(): Promise<Changes> {
    const read = last?.sessions.length
      ? { ...last, deletedSessions: [], deletedSubjects: [] }
      : await readChanges(exchange.db, now());
    const sessions = firstPart(read.sessions);
    last = { ...read, sessions: read.sessions.slice(sessions.length) };
    return { ...read, sessions };
  }

  const done: Parameters<typeof markSessions>[1][number][] = [];
  const markDone = (db: Database) => markSessions(db, done.splice(0));
  let isMarking = false;
  // Clears the change counters of sent sessions in the background: a commit to the database takes longer than
  // a request, and would hold up a long upload.
  function markMeanwhile(): void {
    if (isMarking) return;
    isMarking = true;
    void markDone(exchange.db)
      .catch((error) => logger.warn('[cloud] sent sessions will be sent again:', error))
      .finally(() => {
        isMarking = false;
      });
  }

  try {
    for (let pass = 0; pass < MAX_PASSES; pass++) {
      const settings = pass === 0 ? unsentSettings : undefined;
      const changes = await nextChanges();
      const sessions = changes.sessions.filter((row) => isUploadable(row, now()));
      const outside = changes.sessions.length - sessions.length;
      const records = changes.deletedSessions.length + changes.deletedSubjects.length;
      const hasNews = settings !== undefined || sessions.length + records > 0;
      if (!hasNews && outside === 0) return true;
      // If merging the corrections marked the same rows as changed again, they wait for the next exchange.
      if (disputed && disputed === JSON.stringify(changes)) return true;

      const answer = hasNews ? await send(exchange, { ...changes, sessions }, settings) : {};
      const { kept = [], deletedSessions = [], readBy } = answer;
      const isCorrected = kept.length + deletedSessions.length > 0;
      disputed = isCorrected ? JSON.stringify(changes) : undefined;
      if (answer.now) aheadMs = Date.now() - answer.now;
      // Sessions outside the limits are marked as sent too. Otherwise they would be read again without end.
      const uploaded = new Set(sessions);
      done.push(
        ...changes.sessions
          .filter(({ start_time }) => (start_time ?? 0) <= latestStart(now()))
          .map((row) => ({ ...row, sentAt: uploaded.has(row) ? (answer.now ?? 0) : null })),
      );
      if (last?.sessions.length === 0 || records > 0 || isCorrected) {
        await exchange.db.transaction(async (tx) => {
          await markDone(tx);
          // Counters restart when a record is written again, so `deleted_at` is compared too.
          await markSent(tx, 'deleted_sessions', changes.deletedSessions, 'start_time', 'deleted_at');
          await markSent(tx, 'deleted_subjects', changes.deletedSubjects, 'name', 'deleted_at');
          if (isCorrected) await mergePage(exchange, { sessions: kept, deletedSessions, readBy }, tx);
        });
      } else {
        markMeanwhile();
      }
      if (outside > 0) logger.warn(`[cloud] ${outside} session(s) kept local: outside the server's limits`);
      if (settings) await exchange.values.setItem(SNAPSHOT_KEY, settingsText(settings));
    }
    return false;
  } finally {
    await markDone(exchange.db);
  }
}

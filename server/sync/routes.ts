import * as v from 'valibot';
import type { BackupSession } from '@/account/backup/records';
import { ERASED, isUploadable, latestStart, PUSH_LIMITS, type SyncedSettings } from '@/account/sync/protocol';
import { createWorkSignal } from '@/core/signal';
import { MAX_SUBJECT_LENGTH } from '@/utils/names';
import type { ServerContext } from '../context';
import { checked, digits, Refusal, readBody, text, whole } from '../http';
import { readClock, setZone } from '../me/accounts';
import {
  copyOf,
  eraseCopy,
  LAST_MARK,
  MAX_SESSIONS,
  nextMark,
  readByOf,
  readPage,
  SYNC_SCHEMA,
  settingsOf,
} from './copy';
import { fileStory, type TimerSession } from './fileStory';
import { moveBack } from './moveBack';
import { correctionsTo, createPush, dayStartOf } from './push';
import { type CopyRecords, openRecords } from './records';

/** How many deleted subjects or stories a push handles before other requests may run. */
const SUBJECTS_AT_ONCE = 20;
const STORIES_AT_ONCE = 10;
const MAX_PUSH_BYTES = 2 * 1024 * 1024;
const MAX_SETTINGS_LENGTH = 256 * 1024;
const MAX_SETTINGS = 1000;
const MAX_BIRTHS = 5000;
const MAX_RECORDS = { sessions: MAX_SESSIONS, deleted_sessions: MAX_SESSIONS, deleted_subjects: 5000 };

/** `tz` is the device's time zone, sent only when it has changed. */
const PullQuery = v.object({ since: digits, tz: v.optional(text(1, 64)) });

const Amount = v.pipe(v.number(), v.finite());
/** Node.js can't read larger numbers back from the database. */
const Stored = v.pipe(v.number(), v.minValue(Number.MIN_SAFE_INTEGER), v.maxValue(Number.MAX_SAFE_INTEGER));
const IfSet = v.nullish(Stored, null);
const Subject = text(1, MAX_SUBJECT_LENGTH);
// `v.record` would drop a subject called "constructor".
const Births = v.custom<Record<string, number>>((given) => {
  const births = typeof given === 'object' && given !== null && Object.values(given);
  return births && births.length <= MAX_BIRTHS && births.every(Number.isFinite);
});
const SettingsShape = v.object({ subjects: v.array(v.string()), subject_births: v.optional(Births) });

const isSettings = (data: unknown) =>
  v.is(SettingsShape, data) &&
  Object.keys(data).length <= MAX_SETTINGS &&
  JSON.stringify(data).length <= MAX_SETTINGS_LENGTH;

const upTo = <Item extends v.GenericSchema>(limit: number, item: Item) =>
  v.pipe(v.array(item), v.maxLength(limit));

const Push = v.object({
  sessions: upTo(
    PUSH_LIMITS.sessions,
    v.object({
      date: v.string(),
      subject: v.string(),
      duration: Amount,
      start_time: Amount,
      end_time: Amount,
      source: v.picklist(['timer', 'manual']),
      notes: v.nullable(v.string()),
      edited_at: v.nullable(Stored),
      pomodoro: v.optional(v.literal(1)),
      moved_to: IfSet,
      utc_offset: IfSet,
      entered_at: IfSet,
      timed_at: IfSet,
      noted_at: IfSet,
      story: IfSet,
    }),
  ),
  deletedSessions: upTo(PUSH_LIMITS.deletedSessions, v.object({ start_time: Stored, deleted_at: Stored })),
  deletedSubjects: upTo(
    PUSH_LIMITS.deletedSubjects,
    v.object({ name: Subject, deleted_at: Stored, renamed_to: v.nullable(Subject) }),
  ),
  // The check returns the settings as they were sent, because devices compare them as text, including the
  // order of fields.
  settings: v.optional(v.object({ data: v.custom<SyncedSettings>(isSettings) })),
  sentAt: whole(),
  readBy: v.object({ day_start_time: v.string(), subject_births: v.optional(Births) }),
  erased_at: whole(),
});

export function syncRoutes({ db, api, now, accountChanged }: ServerContext) {
  db.upgrade('sync', SYNC_SCHEMA, LAST_MARK);
  const storiesPushed = createWorkSignal<{ accountId: string; stories: number[] }>();
  const erased = createWorkSignal<string>();

  /** Changes an account's copy, and informs the account's devices, except the one that sent the change. */
  function change(accountId: string, work: (records: CopyRecords) => void, deviceId?: string): void {
    const kinds = db.transaction(() => {
      const records = openRecords(db, accountId);
      work(records);
      return records.end();
    });
    for (const kind of kinds) accountChanged.emit({ accountId, kind, deviceId });
  }

  function demandRoom(accountId: string): void {
    const hasMore = (table: string, most: number) =>
      db.first(`SELECT 1 FROM ${table} WHERE account_id = ? LIMIT 1 OFFSET ${most}`, accountId);
    const isFull = Object.entries(MAX_RECORDS).some(([table, most]) => hasMore(table, most));
    const settings = settingsOf(db, accountId);
    if (isFull || (settings && settings.text.length > 2 * MAX_SETTINGS_LENGTH))
      throw new Refusal(413, 'too_large');
  }

  api.get('/sync/pull', (c) => {
    const { accountId } = c.var;
    const { since, tz } = checked(PullQuery, c.req.query());
    if (tz) setZone(db, accountId, tz);
    return c.json(readPage(db, accountId, since));
  });

  api.post('/sync/push', async (c) => {
    const { settings, readBy, sentAt, erased_at, ...records } = await readBody(c, Push, MAX_PUSH_BYTES);
    const known = copyOf(db, c.var.accountId);
    if (erased_at < known.erased_at) throw new Refusal(409, ERASED);
    const mark = nextMark(known, now());
    const sessions = records.sessions
      .filter(({ start_time }) => start_time <= latestStart(mark))
      .map((row) => ({ ...row, pomodoro: row.pomodoro ?? null }));
    if (!sessions.every((row) => isUploadable(row, mark))) throw new Refusal(400, 'invalid_session');
    const aheadMs = readClock(db, c.var.accountId, sentAt - now());
    /**
     * Does a part of the push. `work` adds the stories that it affects to the given set, and the timer then
     * files them again. If there are many, other requests run in between.
     */
    async function take(
      work: (push: ReturnType<typeof createPush>, copy: CopyRecords, stories: Set<number>) => void,
    ): Promise<void> {
      const { accountId } = c.var;
      let stories: number[] = [];
      const fileSome = () => {
        const some = stories.splice(0, STORIES_AT_ONCE);
        if (some.length > 0) storiesPushed.emit({ accountId, stories: some });
      };
      db.transaction(() => {
        const concerned = new Set<number>();
        change(
          accountId,
          (copy) => work(createPush(db, accountId, copy), copy, concerned),
          c.req.header('X-Device-Id'),
        );
        demandRoom(accountId);
        // Stories that follow each other are filed together, because each depends on those next to it.
        stories = [...concerned].sort((a, b) => a - b);
        fileSome();
      });
      while (stories.length > 0) {
        await c.var.turn.pause();
        db.transaction(fileSome);
      }
    }
    // In steps, because each rename goes through all sessions of the account.
    for (let from = 0; from < records.deletedSubjects.length; from += SUBJECTS_AT_ONCE) {
      const some = records.deletedSubjects.slice(from, from + SUBJECTS_AT_ONCE);
      await take((push, _, stories) => {
        for (const story of push.deleteSubjects(some)) stories.add(story);
      });
      await c.var.turn.pause();
    }
    let unsettled: BackupSession[] = [];
    await take((push, copy, stories) => {
      const deleted = copy.storiesNear(records.deletedSessions.map(({ start_time }) => start_time));
      for (const { story } of [...sessions, ...deleted]) if (story) stories.add(story);
      copy.deleteSessions(records.deletedSessions);
      if (settings) push.saveSettings(settings.data);
      unsettled = push.saveSessions(sessions, aheadMs, readBy);
      db.run('UPDATE sync_copies SET marked_at = ? WHERE account_id = ?', mark, c.var.accountId);
    });
    return c.json({
      ...correctionsTo(unsettled, openRecords(db, c.var.accountId)),
      readBy: readByOf(settingsOf(db, c.var.accountId)?.data),
      now: mark,
    });
  });

  api.delete('/sync/data', (c) => {
    const known = copyOf(db, c.var.accountId);
    // `erased_at` is sent for a reset that only devices remember, because the server went back to an older
    // copy of its data.
    const past = c.req.query('erased_at');
    const erased_at = past === undefined ? nextMark(known, now()) : checked(digits, past);
    if (erased_at > known.erased_at) eraseCopy(db, c.var.accountId, erased_at);
    erased.emit(c.var.accountId);
    accountChanged.emit({ accountId: c.var.accountId, kind: 'sessions' });
    return c.json({ erased_at });
  });

  return {
    /**
     * Emits, inside a transaction, the stories whose sessions a push brought, deleted or renamed. The timer
     * counts them again.
     */
    storiesPushed,

    /** Emits an account when its student has erased its copy. */
    erased,

    /**
     * Returns the epoch of the account's copy. A new one means that the server went back to an older copy of
     * its data.
     */
    epochOf: (accountId: string) => copyOf(db, accountId).epoch,

    /** Files all sessions of a shared run or cycle: see `fileStory.ts`. */
    fileStory(
      accountId: string,
      names: readonly number[],
      sessions: readonly TimerSession[],
      openSince?: number,
    ): void {
      change(accountId, (records) => fileStory(records, names, sessions, openSince));
    },

    moveBack(accountId: string, early: Parameters<typeof moveBack>[1]): void {
      const dayStart = dayStartOf(settingsOf(db, accountId)?.data);
      change(accountId, (records) => moveBack(records, early, dayStart));
    },
  };
}

export type SyncService = ReturnType<typeof syncRoutes>;

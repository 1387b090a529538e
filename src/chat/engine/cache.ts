import { logger } from '@/core/logger';
import { createQueue } from '@/core/queue';
import { takeOver } from '@/store/damagedDatabase';
import { type Database, selfMending } from '@/store/database';
import type { ChatMessage, ChatProfile, ChatProfileMap } from '../records';
import { KEEP_LOCAL } from '../rules';
import type { ChatCursor, ChatOutboxItem } from './types';

const SCHEMA = `
  PRAGMA journal_mode = TRUNCATE;
  CREATE TABLE IF NOT EXISTS messages (
    group_id TEXT NOT NULL, seq INTEGER NOT NULL, rev INTEGER NOT NULL, body TEXT NOT NULL,
    PRIMARY KEY (group_id, seq)
  );
  CREATE TABLE IF NOT EXISTS cursors (
    group_id TEXT PRIMARY KEY, rev INTEGER NOT NULL, oldest_seq INTEGER NOT NULL, more INTEGER NOT NULL, me TEXT
  );
  CREATE TABLE IF NOT EXISTS outbox (
    client_id TEXT PRIMARY KEY, group_id TEXT NOT NULL, text TEXT NOT NULL, reply_to INTEGER,
    created_at INTEGER NOT NULL, status TEXT NOT NULL, error TEXT
  );
  CREATE TABLE IF NOT EXISTS read_marks (group_id TEXT PRIMARY KEY, seq INTEGER NOT NULL);
  CREATE TABLE IF NOT EXISTS profiles (profile_id TEXT PRIMARY KEY, body TEXT NOT NULL);
  CREATE TABLE IF NOT EXISTS meta (k TEXT PRIMARY KEY, v TEXT NOT NULL)`;

async function prepare(db: Database): Promise<void> {
  await db.script(SCHEMA);
  const columns = await db.all<{ name: string }>('PRAGMA table_info(outbox)');
  if (!columns.some(({ name }) => name === 'image')) await db.run('ALTER TABLE outbox ADD COLUMN image TEXT');
}

export const openChatDatabase = () =>
  selfMending('Chat.db', prepare, async (damaged, fresh) => {
    for (const table of ['meta', 'outbox', 'read_marks', 'profiles', 'messages'])
      await takeOver(table, damaged, fresh);
    // A single row with invalid JSON would make every read that includes it fail.
    await fresh.script(`DELETE FROM messages WHERE NOT json_valid(body);
      DELETE FROM profiles WHERE NOT json_valid(body)`);
    // A cursor says that the cache has all messages since `oldest_seq`, so keep the cursors only if no
    // message was lost. A group without a cursor is loaded again.
    const sql = `PRAGMA integrity_check('messages')`;
    const found = await damaged.first<{ integrity_check: string }>(sql).catch(() => null);
    if (found?.integrity_check === 'ok') await takeOver('cursors', damaged, fresh);
  });

export interface CacheOwner {
  profileId: string;
  /** The user's id at the identity service, which is known even offline. */
  userId: string;
}

type Stored<Record, Field extends keyof Record> = Omit<Record, Field> & { [Name in Field]: string | null };

const parsed = (json: string | null) => (json ? JSON.parse(json) : null);
const jsonOf = (value: object | null) => value && JSON.stringify(value);

/**
 * Operations run in the order of their calls, awaited or not. Those on the outbox and the read marks,
 * `belongsTo` and a sign-out reject if they fail, because the student relies on them. All others, even
 * `forgetGroup`, only log the error: at worst, something has to be loaded or deleted again.
 */
export function createChatCache(db: Database) {
  const inTurn = createQueue();
  /**
   * A change of owner that failed. The next operation finishes it first, so that nothing is read or written
   * for the wrong user.
   */
  let due: { owner: CacheOwner | null } | undefined;
  /**
   * Groups for which writing or deleting messages has failed. Their cursors are no longer updated, so that
   * the next launch loads the missing messages.
   */
  const behind = new Set<string>();

  const meta = async (key: string) =>
    (await db.first<{ v: string }>('SELECT v FROM meta WHERE k = ?', key))?.v ?? null;

  async function settleOwner(owner: CacheOwner | null): Promise<boolean> {
    due = { owner };
    const isChange = (await meta('owner')) !== (owner?.profileId ?? null);
    if (isChange) {
      await db.transaction(async (tx) => {
        for (const table of ['messages', 'cursors', 'outbox', 'read_marks', 'profiles', 'meta']) {
          await tx.run(`DELETE FROM ${table}`);
        }
        if (!owner) return;
        await tx.run(`INSERT INTO meta VALUES ('owner', ?), ('user', ?)`, owner.profileId, owner.userId);
      });
    }
    due = undefined;
    return isChange;
  }

  const surely = <Result>(work: () => Promise<Result>) =>
    inTurn(async () => {
      if (due) await settleOwner(due.owner);
      return work();
    });

  const safely = <Result>(fallback: Result, work: () => Promise<Result>) =>
    surely(work).catch((error) => {
      logger.debug('[chat] cache:', error);
      return fallback;
    });

  const write = (work: () => Promise<unknown>) => safely<unknown>(undefined, work);

  const deleteGroup = (groupId: string, tables: string[]) =>
    write(async () => {
      behind.add(groupId);
      await db.transaction(async (tx) => {
        for (const table of tables) await tx.run(`DELETE FROM ${table} WHERE group_id = ?`, groupId);
      });
      behind.delete(groupId);
    });

  return {
    /** Wipes the cache unless it already belongs to this owner. Returns whether it was wiped. */
    setCacheOwner: (owner: CacheOwner | null) =>
      inTurn(() => settleOwner(owner)).catch((error) => {
        // Only a sign-out rejects, because no other operation follows that would finish it (see `due`).
        if (!owner) throw error;
        logger.debug('[chat] cache:', error);
        return false;
      }),

    belongsTo: (userId: string) => surely(async () => (await meta('user')) === userId),

    readCursor: (groupId: string) =>
      safely<ChatCursor | null>(null, async () => {
        const row = await db.first<Stored<ChatCursor, 'me'>>(
          'SELECT rev, oldest_seq AS oldestSeq, more, me FROM cursors WHERE group_id = ?',
          groupId,
        );
        return row && { ...row, more: Boolean(row.more), me: parsed(row.me) };
      }),

    writeCursor: (groupId: string, { rev, oldestSeq, more, me }: ChatCursor) =>
      write(async () => {
        if (behind.has(groupId)) return;
        const values = [groupId, rev, oldestSeq, Number(more), jsonOf(me)];
        await db.run('INSERT OR REPLACE INTO cursors VALUES (?, ?, ?, ?, ?)', ...values);
      }),

    /** Newest first. */
    readMessages: (groupId: string, beforeSeq: number | null, limit: number) =>
      safely<ChatMessage[]>([], async () => {
        const rows = await db.all<{ body: string }>(
          'SELECT body FROM messages WHERE group_id = ?1 AND (?2 IS NULL OR seq < ?2) ORDER BY seq DESC LIMIT ?3',
          groupId,
          beforeSeq,
          limit,
        );
        return rows.map(({ body }) => JSON.parse(body));
      }),

    /**
     * Saves messages, but never an older copy over a newer one. Beyond `KEEP_LOCAL` messages, the oldest are
     * deleted: all with a `seq` below `trimmedBelow`.
     */
    saveMessages: (groupId: string, messages: readonly ChatMessage[]) =>
      safely<{ trimmedBelow: number | null }>({ trimmedBelow: null }, async () => {
        if (messages.length === 0) return { trimmedBelow: null };
        const wasBehind = behind.has(groupId);
        behind.add(groupId);
        await db.run(
          `INSERT INTO messages SELECT ?, value ->> 'seq', value ->> 'rev', value FROM json_each(?) WHERE true
            ON CONFLICT DO UPDATE SET rev = excluded.rev, body = excluded.body WHERE excluded.rev >= rev`,
          groupId,
          JSON.stringify(messages),
        );
        if (!wasBehind) behind.delete(groupId);
        const edge = await db.first<{ seq: number }>(
          'SELECT seq FROM messages WHERE group_id = ? ORDER BY seq DESC LIMIT 1 OFFSET ?',
          groupId,
          KEEP_LOCAL,
        );
        if (edge) await db.run('DELETE FROM messages WHERE group_id = ? AND seq <= ?', groupId, edge.seq);
        return { trimmedBelow: edge && edge.seq + 1 };
      }),

    /** Deletes a group's chat, except for the outbox and the read mark. */
    dropGroup: (groupId: string) => deleteGroup(groupId, ['messages', 'cursors']),
    forgetGroup: (groupId: string) => deleteGroup(groupId, ['messages', 'cursors', 'outbox', 'read_marks']),

    readProfiles: (profileIds: readonly string[]) =>
      safely<ChatProfileMap>({}, async () => {
        const rows = await db.all<{ body: string }>(
          'SELECT body FROM profiles WHERE profile_id IN (SELECT value FROM json_each(?))',
          JSON.stringify(profileIds),
        );
        const profiles = rows.map(({ body }): ChatProfile => JSON.parse(body));
        return Object.fromEntries(profiles.map((profile) => [profile.profileId, profile]));
      }),

    saveProfiles: (profiles: ChatProfileMap) =>
      write(() =>
        db.run(
          `INSERT OR REPLACE INTO profiles SELECT value ->> 'profileId', value FROM json_each(?)`,
          JSON.stringify(Object.values(profiles)),
        ),
      ),

    /** Returns the unsent messages of one group or of all, oldest first. */
    readOutbox: (groupId?: string) =>
      surely(async (): Promise<ChatOutboxItem[]> => {
        const rows = await db.all<Stored<ChatOutboxItem, 'image'>>(
          `SELECT client_id AS clientId, group_id AS groupId, text, reply_to AS replyTo, image,
            created_at AS createdAt, iif(status = 'failed', status, 'sending') AS status, error
            FROM outbox WHERE group_id = coalesce(?, group_id) ORDER BY created_at`,
          groupId ?? null,
        );
        return rows.map((row) => ({ ...row, image: parsed(row.image) }));
      }),

    putOutgoing: (item: ChatOutboxItem) =>
      surely(() =>
        db.run(
          `INSERT INTO outbox VALUES (?, ?, ?, ?, ?, ?, ?, ?) ON CONFLICT DO UPDATE
            SET status = excluded.status, error = excluded.error, image = excluded.image`,
          ...[item.clientId, item.groupId, item.text, item.replyTo, item.createdAt, item.status, item.error],
          jsonOf(item.image),
        ),
      ),

    dropOutgoing: (clientId: string) =>
      surely(() => db.run('DELETE FROM outbox WHERE client_id = ?', clientId)),

    /** Returns the `seq` up to which the group was read, or 0 if the server already knows it. */
    readMark: (groupId: string) =>
      surely(async () => {
        const row = await db.first<{ seq: number }>('SELECT seq FROM read_marks WHERE group_id = ?', groupId);
        return row?.seq ?? 0;
      }),

    putMark: (groupId: string, seq: number) =>
      surely(() => db.run('INSERT OR REPLACE INTO read_marks VALUES (?, ?)', groupId, seq)),

    dropMark: (groupId: string) => surely(() => db.run('DELETE FROM read_marks WHERE group_id = ?', groupId)),

    /** Returns the groups with messages or read marks that are still to be sent. */
    waitingGroups: () =>
      surely(async () => {
        const rows = await db.all<{ id: string }>(
          `SELECT group_id AS id FROM outbox WHERE status <> 'failed' UNION SELECT group_id FROM read_marks`,
        );
        return rows.map(({ id }) => id);
      }),
  };
}

export type ChatCache = ReturnType<typeof createChatCache>;

/*
 * Stores what each account shares and which notices it wants, and serves these choices to its
 * owner. An account without a row gets the proposed choices. A save merges its change over what
 * `readSharing` returns and replaces the whole row, so the first save also stores the proposals
 * for everything it doesn't mention.
 */
import * as v from 'valibot';
import type { SharingSettings } from '@/groups/records';
import type { ServerContext } from '../context';
import type { ServerDatabase } from '../database';
import { readBody } from '../http';

/**
 * `saveSharing` inserts by position, so the order of these columns must match its values.
 */
const SCHEMA = `
  CREATE TABLE sharing (
    account_id TEXT PRIMARY KEY REFERENCES accounts ON DELETE CASCADE,
    consented INTEGER NOT NULL,
    share_times INTEGER NOT NULL,
    share_subjects INTEGER NOT NULL,
    share_live INTEGER NOT NULL,
    show_on_global INTEGER NOT NULL,
    notify_joins INTEGER NOT NULL,
    notify_chat TEXT NOT NULL
  )`;

/**
 * Without `notifyJoins`, the stored choice stays. The same holds for `notifyChat`, which isn't
 * read from this request.
 */
const Choices = v.object({
  shareTimes: v.boolean(),
  shareSubjects: v.boolean(),
  shareLive: v.boolean(),
  showOnGlobal: v.boolean(),
  notifyJoins: v.optional(v.boolean()),
});

export type Sharing = Required<SharingSettings>;

/** The choices that are proposed to students who haven't made any yet. */
const PROPOSED: Sharing = {
  consented: false,
  shareTimes: true,
  shareSubjects: true,
  shareLive: true,
  showOnGlobal: false,
  notifyJoins: true,
  notifyChat: 'all',
};

export function readSharing(db: ServerDatabase, accountId: string): Sharing {
  const row = db.first<Record<string, unknown>>('SELECT * FROM sharing WHERE account_id = ?', accountId);
  // This is the shared object itself, so callers must copy it before they change anything, as
  // `saveSharing` does.
  if (!row) return PROPOSED;
  return {
    consented: row.consented === 1,
    shareTimes: row.share_times === 1,
    shareSubjects: row.share_subjects === 1,
    shareLive: row.share_live === 1,
    showOnGlobal: row.show_on_global === 1,
    notifyJoins: row.notify_joins === 1,
    notifyChat: row.notify_chat as Sharing['notifyChat'],
  };
}

export function saveSharing(db: ServerDatabase, accountId: string, change: Partial<Sharing>): Sharing {
  const next = { ...readSharing(db, accountId), ...change };
  const { consented, shareTimes, shareSubjects, shareLive, showOnGlobal, notifyJoins } = next;
  // SQLite has no booleans, so they are stored as 1 and 0. If an account without a row turns on
  // only the global board, its row gets 0, 1, 1, 1, 1, 1 and 'all': the board is on, but there is
  // no consent.
  db.run(
    'INSERT OR REPLACE INTO sharing VALUES (?, ?, ?, ?, ?, ?, ?, ?)',
    accountId,
    ...[consented, shareTimes, shareSubjects, shareLive, showOnGlobal, notifyJoins].map(Number),
    next.notifyChat,
  );
  return next;
}

export function sharingRoutes({ db, api }: ServerContext): void {
  db.upgrade('sharing', SCHEMA);

  api.get('/me/sharing', (c) => c.json(readSharing(db, c.var.accountId)));

  // Storing the choices is the consent.
  api.put('/me/sharing', async (c) =>
    c.json(saveSharing(db, c.var.accountId, { ...(await readBody(c, Choices)), consented: true })),
  );

  // The global board has its own switch, which is no consent to share anything with groups.
  api.put('/me/sharing/global', async (c) => {
    const { on } = await readBody(c, v.object({ on: v.boolean() }));
    return c.json(saveSharing(db, c.var.accountId, { showOnGlobal: on }));
  });
}

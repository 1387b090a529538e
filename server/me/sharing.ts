import * as v from 'valibot';
import type { ServerContext } from '../context';
import type { ServerDatabase } from '../database';
import { Refusal, readBody } from '../http';

const SCHEMA = `
  CREATE TABLE IF NOT EXISTS sharing (
    account_id TEXT PRIMARY KEY REFERENCES accounts ON DELETE CASCADE,
    share_times INTEGER NOT NULL,
    share_subjects INTEGER NOT NULL,
    share_live INTEGER NOT NULL,
    show_on_global INTEGER NOT NULL,
    notify_joins INTEGER NOT NULL,
    notify_chat TEXT NOT NULL
  )`;

const Choices = v.object({
  shareTimes: v.boolean(),
  shareSubjects: v.boolean(),
  shareLive: v.boolean(),
  showOnGlobal: v.boolean(),
  notifyJoins: v.optional(v.boolean()),
  notifyChat: v.optional(v.picklist(['all', 'mentions', 'off'])),
});

export type Sharing = Required<v.InferOutput<typeof Choices>> & { consented: boolean };

/** What is proposed to someone who hasn't consented yet, and so has no row. */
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
  if (!row) return PROPOSED;
  return {
    consented: true,
    shareTimes: row.share_times === 1,
    shareSubjects: row.share_subjects === 1,
    shareLive: row.share_live === 1,
    showOnGlobal: row.show_on_global === 1,
    notifyJoins: row.notify_joins === 1,
    notifyChat: row.notify_chat as Sharing['notifyChat'],
  };
}

export function sharingRoutes({ db, api }: ServerContext): void {
  db.script(SCHEMA);

  function save(accountId: string, choices: Partial<Sharing>): Sharing {
    const next = { ...readSharing(db, accountId), ...choices };
    const flags = [next.shareTimes, next.shareSubjects, next.shareLive, next.showOnGlobal, next.notifyJoins];
    db.run(
      'INSERT OR REPLACE INTO sharing VALUES (?, ?, ?, ?, ?, ?, ?)',
      accountId,
      ...flags.map(Number),
      next.notifyChat,
    );
    return readSharing(db, accountId);
  }

  api.get('/me/sharing', (c) => c.json(readSharing(db, c.var.accountId)));

  // Storing the choices is the consent.
  api.put('/me/sharing', async (c) => c.json(save(c.var.accountId, await readBody(c, Choices))));

  api.put('/me/sharing/global', async (c) => {
    const { on } = await readBody(c, v.object({ on: v.boolean() }));
    if (!readSharing(db, c.var.accountId).consented) throw new Refusal(403, 'consent_required');
    return c.json(save(c.var.accountId, { showOnGlobal: on }));
  });
}

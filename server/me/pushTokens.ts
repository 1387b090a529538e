import * as v from 'valibot';
import type { ServerContext } from '../context';
import { readBody, text } from '../http';

const SCHEMA = `
  CREATE TABLE push_tokens (
    token TEXT PRIMARY KEY,
    account_id TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE,
    locale TEXT NOT NULL
  )`;

/** An account keeps only its latest tokens. */
const MOST_TOKENS = 20;

const Token = text(1, 4096);
const Registration = v.object({ token: Token, locale: text(1, 35), platform: v.literal('android') });

/** Tokens are only stored: this server has no push service to send them to. */
export function pushTokenRoutes({ db, api }: ServerContext): void {
  db.upgrade('push tokens', SCHEMA);

  api.put('/me/push-token', async (c) => {
    const { token, locale } = await readBody(c, Registration);
    // A phone belongs to the account that last signed in on it.
    db.run('INSERT OR REPLACE INTO push_tokens VALUES (?, ?, ?)', token, c.var.accountId, locale);
    db.run(
      `DELETE FROM push_tokens WHERE rowid IN (SELECT rowid FROM push_tokens
        WHERE account_id = ? ORDER BY rowid DESC LIMIT -1 OFFSET ${MOST_TOKENS})`,
      c.var.accountId,
    );
    return c.body(null, 204);
  });

  api.delete('/me/push-token', async (c) => {
    const { token } = await readBody(c, v.object({ token: Token }));
    db.run('DELETE FROM push_tokens WHERE token = ? AND account_id = ?', token, c.var.accountId);
    return c.body(null, 204);
  });
}

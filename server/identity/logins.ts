import { MINUTE_MS } from '@/core/time';
import type { Caller, ServerContext } from '../context';
import { hashOf, newSecret } from '../secrets';

const TOKEN_MS = 15 * MINUTE_MS;

const SCHEMA = `
  CREATE TABLE IF NOT EXISTS logins (
    hash TEXT PRIMARY KEY,
    account_id TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE
  );
  CREATE TABLE IF NOT EXISTS login_tokens (
    hash TEXT PRIMARY KEY,
    login TEXT NOT NULL REFERENCES logins ON DELETE CASCADE,
    expires_at INTEGER NOT NULL
  )`;

/** A signed-in device holds a lasting secret, and trades it for the short-lived tokens that requests carry. */
export function createLogins({ db, now, loginEnded }: ServerContext) {
  db.upgrade('logins', SCHEMA);
  return {
    begin(accountId: string): string {
      const secret = newSecret();
      db.run('INSERT INTO logins VALUES (?, ?)', hashOf(secret), accountId);
      return secret;
    },

    end(secret: string): void {
      const login = hashOf(secret);
      if (db.run('DELETE FROM logins WHERE hash = ?', login)) loginEnded.emit(login);
    },

    tokenFor(secret: string) {
      const login = db.first<{ account_id: string }>('SELECT * FROM logins WHERE hash = ?', hashOf(secret));
      if (!login) return undefined;
      const token = newSecret();
      db.run('DELETE FROM login_tokens WHERE expires_at <= ?', now());
      db.run('INSERT INTO login_tokens VALUES (?, ?, ?)', hashOf(token), hashOf(secret), now() + TOKEN_MS);
      return { token, lastsMs: TOKEN_MS, userId: login.account_id };
    },

    callerOf: (token: string) =>
      db.first<Caller>(
        `SELECT account_id AS accountId, login FROM login_tokens JOIN logins ON logins.hash = login
          WHERE login_tokens.hash = ? AND expires_at > ?`,
        hashOf(token),
        now(),
      ),
  };
}

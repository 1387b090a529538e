/*
 * Signs devices in with two kinds of credentials, of which the database holds just the hashes: a
 * device's secret and the expiring tokens issued for it. The secret's hash links the two, as the
 * key of a login and as the `login` stored with its tokens. A request's token thus leads through
 * its login to an account.
 */
import { MINUTE_MS } from '@/core/time';
import { ACCOUNT_DELETED } from '@/core/wire';
import type { Caller, ServerContext } from '../context';
import { Refusal } from '../http';
import { hashOf, newSecret } from '../secrets';

const TOKEN_MS = 15 * MINUTE_MS;
/** The most tokens of one login: each browser tab has its own. */
const MOST_TOKENS = 100;

const SCHEMA = `
  CREATE TABLE logins (
    hash TEXT PRIMARY KEY,
    account_id TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE
  );
  CREATE TABLE login_tokens (
    hash TEXT PRIMARY KEY,
    login TEXT NOT NULL REFERENCES logins ON DELETE CASCADE,
    expires_at INTEGER NOT NULL
  );
  CREATE INDEX login_tokens_by_end ON login_tokens (expires_at);
  CREATE INDEX login_tokens_by_login ON login_tokens (login)`;

/**
 * Tokens outlive their account until they expire. So its devices, or a repeated request to delete it, learn
 * that it is gone.
 */
const LASTING_TOKENS = `
  DROP TABLE login_tokens;
  CREATE TABLE login_tokens (
    hash TEXT PRIMARY KEY,
    login TEXT NOT NULL,
    expires_at INTEGER NOT NULL
  );
  CREATE INDEX login_tokens_by_end ON login_tokens (expires_at);
  CREATE INDEX login_tokens_by_login ON login_tokens (login)`;

/**
 * A signed-in device keeps a lasting secret, and exchanges it for the short-lived tokens that requests carry.
 */
export function createLogins({ db, now, loginEnded }: ServerContext) {
  db.upgrade('logins', SCHEMA, LASTING_TOKENS);
  return {
    begin(accountId: string): string {
      const secret = newSecret();
      db.run('INSERT INTO logins VALUES (?, ?)', hashOf(secret), accountId);
      return secret;
    },

    end(secret: string): void {
      const login = hashOf(secret);
      db.run('DELETE FROM login_tokens WHERE login = ?', login);
      // The tokens were deleted separately, as `LASTING_TOKENS` took away the reference that would
      // cascade. Listeners hear of a login just when its row was there to delete.
      if (db.run('DELETE FROM logins WHERE hash = ?', login)) loginEnded.emit(login);
    },

    accountOf: (secret: string) =>
      db.first<{ id: string }>('SELECT account_id AS id FROM logins WHERE hash = ?', hashOf(secret))?.id,

    newToken(secret: string): { token: string; lastsMs: number } {
      const token = newSecret();
      // The new token is inserted before the trim, so it is among the 100 newest that `OFFSET`
      // skips. With 100 unexpired tokens, the 101st pushes out the oldest; `LIMIT -1` means no
      // limit.
      db.quickTransaction(() => {
        db.run('DELETE FROM login_tokens WHERE expires_at <= ?', now());
        db.run('INSERT INTO login_tokens VALUES (?, ?, ?)', hashOf(token), hashOf(secret), now() + TOKEN_MS);
        db.run(
          `DELETE FROM login_tokens WHERE rowid IN (SELECT rowid FROM login_tokens
            WHERE login = ? ORDER BY rowid DESC LIMIT -1 OFFSET ${MOST_TOKENS})`,
          hashOf(secret),
        );
      });
      return { token, lastsMs: TOKEN_MS };
    },

    callerOf(token: string): Caller | undefined {
      const found = db.first<{ accountId: string | null; login: string }>(
        `SELECT account_id AS accountId, login FROM login_tokens LEFT JOIN logins ON logins.hash = login
          WHERE login_tokens.hash = ? AND expires_at > ?`,
        hashOf(token),
        now(),
      );
      if (!found) return undefined;
      const { accountId, login } = found;
      // Deleting an account removes its logins but not their tokens, so the left join finds a
      // token without an account. A signed-out device gets `undefined` instead, because `end`
      // deletes its tokens as well.
      if (!accountId) throw new Refusal(401, ACCOUNT_DELETED);
      return { accountId, login };
    },
  };
}

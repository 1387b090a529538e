import { randomInt } from 'node:crypto';
import { CODE_LENGTH } from '@/account/profileRules';
import { HOUR_MS, MINUTE_MS } from '@/core/time';
import type { ServerContext } from '../context';
import { Refusal } from '../http';
import { rateLimit } from '../rateLimit';
import { hashOf, newSecret } from '../secrets';

export const CODE_MS = 10 * MINUTE_MS;
const TRIES = 5;
/**
 * Limits for one e-mail address. Those for a single caller are lower, so that strangers who ask for codes or
 * guess them can't lock the owner out.
 */
const CODES_IN_A_ROW = { byCaller: 10, byAll: 40 };
const TRIES_AN_HOUR = { byCaller: 20, byAll: 100 };

const SCHEMA = `
  CREATE TABLE sign_in_codes (
    email TEXT NOT NULL,
    caller TEXT NOT NULL,
    hash TEXT NOT NULL,
    expires_at INTEGER NOT NULL,
    tries INTEGER NOT NULL,
    PRIMARY KEY (email, caller)
  )`;

/** One-time codes by which someone shows that an address is theirs. */
export function createEmailCodes({ db, now, accountDeleting }: ServerContext) {
  db.upgrade('sign-in codes', SCHEMA, 'ALTER TABLE sign_in_codes DROP COLUMN tries');
  const countCode = rateLimit(now, CODES_IN_A_ROW.byCaller, CODE_MS, 'too_many_requests');
  const countAllCodes = rateLimit(now, CODES_IN_A_ROW.byAll, CODE_MS, 'too_many_requests');
  const countGuess = rateLimit(now, TRIES, CODE_MS, 'verification_failed');
  const countTry = rateLimit(now, TRIES_AN_HOUR.byCaller, HOUR_MS, 'verification_failed');
  const countAllTries = rateLimit(now, TRIES_AN_HOUR.byAll, HOUR_MS, 'verification_failed');
  // Six digits are quickly guessed from their hash, unless hashing needs a key that isn't in the database.
  const key = newSecret();
  db.run('DELETE FROM sign_in_codes');
  accountDeleting.subscribe((accountId) => {
    db.run('DELETE FROM sign_in_codes WHERE email = (SELECT login FROM accounts WHERE id = ?)', accountId);
  });

  return {
    /** Returns a new code, which replaces the caller's earlier one. */
    issue(email: string, from: string): string {
      const caller = hashOf(key + from);
      countCode(email + caller);
      countAllCodes(email);
      const code = String(randomInt(10 ** CODE_LENGTH)).padStart(CODE_LENGTH, '0');
      db.run('DELETE FROM sign_in_codes WHERE expires_at <= ?', now());
      db.run(
        'REPLACE INTO sign_in_codes VALUES (?, ?, ?, ?)',
        ...[email, caller, hashOf(key + code), now() + CODE_MS],
      );
      return code;
    },

    redeem(email: string, code: string, from: string): void {
      const caller = hashOf(key + from);
      const sent = db.all<{ caller: string; hash: string }>(
        'SELECT * FROM sign_in_codes WHERE email = ? AND expires_at > ? ORDER BY expires_at DESC, rowid DESC',
        ...[email, now()],
      );
      if (sent.length === 0) throw new Refusal(400, 'verification_expired');
      const own = sent.find((one) => one.caller === caller);
      if (own) countGuess(email + caller + own.hash);
      countTry(email + caller);
      countAllTries(email);
      // The latest code is accepted too, because a phone may have changed its network since it asked.
      if (![own, sent[0]].some((one) => one?.hash === hashOf(key + code)))
        throw new Refusal(400, 'form_code_incorrect');
      db.run('DELETE FROM sign_in_codes WHERE email = ?', email);
    },
  };
}

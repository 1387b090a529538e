import { randomInt } from 'node:crypto';
import { CODE_LENGTH } from '@/account/profileRules';
import { HOUR_MS, MINUTE_MS } from '@/core/time';
import type { ServerContext } from '../context';
import { Refusal } from '../http';
import { rateLimit } from '../rateLimit';
import { hashOf, newSecret } from '../secrets';

const CODE_MS = 10 * MINUTE_MS;
const TRIES = 5;
const CODES_IN_A_ROW = 10;
/** Of one address, with however many codes. */
const TRIES_AN_HOUR = 20;

const SCHEMA = `
  CREATE TABLE IF NOT EXISTS sign_in_codes (
    email TEXT PRIMARY KEY,
    hash TEXT NOT NULL,
    expires_at INTEGER NOT NULL,
    tries INTEGER NOT NULL
  )`;

/** One-time codes by which someone shows that an address is theirs. */
export function createEmailCodes({ db, now, accountDeleting }: ServerContext) {
  db.upgrade('sign-in codes', SCHEMA);
  const countCode = rateLimit(now, CODES_IN_A_ROW, CODE_MS, 'too_many_requests');
  const countTry = rateLimit(now, TRIES_AN_HOUR, HOUR_MS, 'verification_failed');
  // Six digits are soon guessed from their hash, unless it takes a key that the file lacks.
  const key = newSecret();
  db.run('DELETE FROM sign_in_codes');
  accountDeleting.subscribe((accountId) => {
    db.run('DELETE FROM sign_in_codes WHERE email = (SELECT login FROM accounts WHERE id = ?)', accountId);
  });

  return {
    /** A new code, which takes the place of the address's earlier one. */
    issue(email: string): string {
      countCode(email);
      const code = String(randomInt(10 ** CODE_LENGTH)).padStart(CODE_LENGTH, '0');
      db.run('DELETE FROM sign_in_codes WHERE expires_at <= ?', now());
      db.run('REPLACE INTO sign_in_codes VALUES (?, ?, ?, 0)', email, hashOf(key + code), now() + CODE_MS);
      return code;
    },

    redeem(email: string, code: string): void {
      const sent = db.first<{ hash: string; tries: number }>(
        'SELECT hash, tries FROM sign_in_codes WHERE email = ? AND expires_at > ?',
        email,
        now(),
      );
      if (!sent) throw new Refusal(400, 'verification_expired');
      if (sent.tries >= TRIES) throw new Refusal(429, 'verification_failed');
      countTry(email);
      if (sent.hash !== hashOf(key + code)) {
        db.run('UPDATE sign_in_codes SET tries = tries + 1 WHERE email = ?', email);
        throw new Refusal(400, 'form_code_incorrect');
      }
      db.run('DELETE FROM sign_in_codes WHERE email = ?', email);
    },
  };
}

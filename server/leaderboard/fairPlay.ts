import { sum } from '@/core/numbers';
import { dayKeysBetween, shiftDay } from '@/utils/dayKeys';
import type { DayKey } from '@/utils/rows';
import type { ServerDatabase } from '../database';

const HOUR = 3600;
const LONG_DAY = 14 * HOUR;
const LONG_DAYS_IN_A_ROW = 3;
const JUMP_FACTOR = 3;
/**
 * A smaller total is never a jump: going from one hour a week to four only means that someone began to study.
 */
const JUMP_FROM = 40 * HOUR;
const USUAL_WEEKS = 4;

/**
 * `former_accounts` has deleted accounts that were kept off or banned, or that a person still had to check.
 */
export const REVIEWS_SCHEMA = `
  CREATE TABLE board_reviews (
    owner TEXT PRIMARY KEY,
    state TEXT NOT NULL,
    approved_through TEXT NOT NULL
  );
  CREATE TABLE former_accounts (id TEXT PRIMARY KEY, owner TEXT NOT NULL)`;

const OWNER =
  '(SELECT owner FROM former_accounts WHERE id = ?1 UNION ALL SELECT owner FROM accounts WHERE id = ?1)';

/** Returns the account's owner, also for one of the `former_accounts`. */
export const ownerOf = (db: ServerDatabase, accountId: string) =>
  db.first<{ owner: string | null }>(`SELECT ${OWNER} AS owner`, accountId)!.owner;

/** A banned account is kept off the global board and out of the public groups. */
export type ReviewState = 'held' | 'approved' | 'kept_off' | 'banned';

function isUnusual(seconds: ReadonlyMap<DayKey, number>, today: DayKey, approvedThrough: DayKey): boolean {
  const days = dayKeysBetween(shiftDay(today, 1 - 7 * (USUAL_WEEKS + 1)), today);
  const unchecked = days.map((day) => (day > approvedThrough ? (seconds.get(day) ?? 0) : 0));

  let inARow = 0;
  for (const day of unchecked) {
    inARow = day >= LONG_DAY ? inARow + 1 : 0;
    if (inARow === LONG_DAYS_IN_A_ROW) return true;
  }

  const weeks = Array.from({ length: USUAL_WEEKS }, (_, week) =>
    sum(days.slice(7 * week, 7 * week + 7).map((day) => seconds.get(day) ?? 0)),
  ).filter(Boolean);
  const lastWeek = sum(unchecked.slice(-7));
  return weeks.length > 0 && lastWeek >= JUMP_FROM && lastWeek > (JUMP_FACTOR * sum(weeks)) / weeks.length;
}

export const reviewOf = (db: ServerDatabase, accountId: string) =>
  db.first<{ state: ReviewState; approved_through: DayKey }>(
    `SELECT state, approved_through FROM board_reviews WHERE owner = ${OWNER}`,
    accountId,
  );

/** An approval covers the days up to `today`. */
export function setReview(db: ServerDatabase, accountId: string, state: ReviewState, today: DayKey): void {
  const approvedThrough = state === 'approved' ? today : (reviewOf(db, accountId)?.approved_through ?? '');
  db.run(`REPLACE INTO board_reviews VALUES (${OWNER}, ?2, ?3)`, accountId, state, approvedThrough);
}

/** Deletes the owner's review, unless it is a ban or still concerns one of their accounts. */
export function dropReview(db: ServerDatabase, owner: string): void {
  db.run(
    `DELETE FROM board_reviews WHERE owner = ? AND state != 'banned'
      AND owner NOT IN (SELECT owner FROM accounts UNION ALL SELECT owner FROM former_accounts)`,
    owner,
  );
}

/**
 * Stores the account's new owner, after its e-mail address became known or has changed. A ban of the earlier
 * owner stays, and applies to the new one too.
 */
export function changeOwner(db: ServerDatabase, accountId: string, owner: string): void {
  const before = ownerOf(db, accountId);
  if (!before || before === owner) return;
  db.transaction(() => {
    db.run(
      `INSERT INTO board_reviews SELECT ?, state, approved_through FROM board_reviews WHERE owner = ?
        ON CONFLICT DO UPDATE SET state = excluded.state WHERE excluded.state = 'banned'`,
      ...[owner, before],
    );
    db.run('UPDATE accounts SET owner = ? WHERE id = ?', owner, accountId);
    dropReview(db, before);
  });
}

/** Called when a person has approved the owner: deletes the records of all their former accounts. */
export function forgetFormer(db: ServerDatabase, accountId: string): void {
  db.run(`DELETE FROM former_accounts WHERE owner = ${OWNER}`, accountId);
  db.run("DELETE FROM board_reviews WHERE state = 'approved' AND owner NOT IN (SELECT owner FROM accounts)");
}

/** Records an account that was reported, held, kept off or banned. Call this before deleting the account. */
export function keepReview(db: ServerDatabase, accountId: string): void {
  db.run(
    `INSERT INTO former_accounts SELECT id, owner FROM accounts LEFT JOIN board_reviews USING (owner)
      WHERE id = ?1 AND (state != 'approved' OR EXISTS (SELECT 1 FROM member_reports WHERE account_id = ?1))`,
    accountId,
  );
  db.run(`DELETE FROM board_reviews WHERE owner = ${OWNER} AND state = 'approved'`, accountId);
}

/**
 * Pauses the account's place on the global board until a person has checked it, if the account had several
 * very long days in a row, or a week far above its usual.
 */
export function holdIfUnusual(db: ServerDatabase, accountId: string, today: DayKey): void {
  const review = reviewOf(db, accountId);
  if (review && review.state !== 'approved') return;
  const days = db.all<{ date: DayKey; counted: number }>(
    'SELECT date, counted FROM study_days WHERE account_id = ? AND date > ?',
    accountId,
    shiftDay(today, -7 * (USUAL_WEEKS + 1)),
  );
  const seconds = new Map(days.map(({ date, counted }) => [date, counted]));
  // Days ahead of `today` are checked too: if a device sent them early, there may be no later check.
  const last = [today, ...seconds.keys()].sort().at(-1)!;
  const approvedThrough = review?.approved_through ?? '';
  if ([today, last].some((day) => isUnusual(seconds, day, approvedThrough)))
    setReview(db, accountId, 'held', today);
}

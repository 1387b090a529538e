import { existsSync } from 'node:fs';
import { openDatabase, type ServerDatabase } from '../database';
import { type ReviewState, setReview } from './fairPlay';
import { boardDay } from './routes';

const VERDICTS = new Map<string, ReviewState>([
  ['approve', 'approved'],
  ['keep-off', 'kept_off'],
]);

function settle(db: ServerDatabase, verdict: string, accountId: string): void {
  const state = VERDICTS.get(verdict);
  if (!state) throw new Error(`Say "approve" or "keep-off", not "${verdict}".`);
  if (!db.first('SELECT 1 FROM accounts WHERE id = ?', accountId))
    throw new Error(`No account has the id "${accountId}".`);
  setReview(db, accountId, state, boardDay(Date.now()));
  db.run('DELETE FROM member_reports WHERE account_id = ?', accountId);
}

/** Settles one account when given a verdict. Returns those that are reported, paused or kept off the board. */
export function review(databaseFile: string, verdict?: string, accountId = '') {
  if (!existsSync(databaseFile)) throw new Error('The server has no data yet.');
  const db = openDatabase(databaseFile);
  try {
    if (verdict) settle(db, verdict, accountId);
    return db.all(
      `SELECT id, username, state, round(week / 3600.0, 1) AS weekHours, round(month / 3600.0, 1) AS monthHours,
        (SELECT group_concat(concat_ws(': ', reason, note), '; ') FROM member_reports WHERE account_id = id) AS reports
        FROM accounts LEFT JOIN board_reviews ON board_reviews.account_id = id
        LEFT JOIN standings ON standings.account_id = id
        WHERE state != 'approved' OR reports IS NOT NULL`,
    );
  } finally {
    db.close();
  }
}

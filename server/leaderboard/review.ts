import type { ServerDatabase } from '../database';
import { type ReviewState, setReview } from './fairPlay';
import { boardDay } from './routes';

/** Those that are reported, paused or kept off the board. */
export const accountsToCheck = (db: ServerDatabase) =>
  db.all(
    `SELECT id, username, state, round(week / 3600.0, 1) AS weekHours, round(month / 3600.0, 1) AS monthHours,
      (SELECT group_concat(concat_ws(': ', reason, note), '; ') FROM member_reports WHERE account_id = id) AS reports
      FROM accounts LEFT JOIN board_reviews ON board_reviews.account_id = id
      LEFT JOIN standings ON standings.account_id = id
      WHERE state != 'approved' OR reports IS NOT NULL`,
  );

export const settleAccount = (state: ReviewState) => (db: ServerDatabase, id: string) => {
  if (!db.first('SELECT 1 FROM accounts WHERE id = ?', id)) throw new Error(`No account has the id "${id}".`);
  setReview(db, id, state, boardDay(Date.now()));
  db.run('DELETE FROM member_reports WHERE account_id = ?', id);
};

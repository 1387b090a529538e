/*
 * Lets a reviewer settle accounts that were reported or held off the global board. One query lists
 * the open cases, and the functions after it each carry out one decision for an account id. Each
 * decision first clears the account's reports, which also stops it when the id has no owner.
 * Reviews belong to the owner and not to the account, so they can apply to several accounts and
 * outlast a deleted one.
 */
import type { ServerContext } from '../context';
import type { ServerDatabase } from '../database';
import type { Groups } from '../groups/groups';
import { membershipsOf } from '../groups/store';
import { isAccount } from '../me/accounts';
import type { Me } from '../me/routes';
import { dropReview, forgetFormer, ownerOf, type ReviewState, setReview } from './fairPlay';
import { boardDay } from './routes';

/** Returns the accounts that were reported or paused, and that nobody has checked yet. */
export const accountsToCheck = (db: ServerDatabase) =>
  db.all(
    `SELECT id, username, display_name AS name, state, round(week / 3600.0, 1) AS weekHours, round(month / 3600.0, 1) AS monthHours,
      (SELECT group_concat(concat_ws(': ', reason, note), '; ') FROM member_reports WHERE account_id = id) AS reports
      FROM accounts LEFT JOIN board_reviews USING (owner)
      LEFT JOIN standings ON standings.account_id = id
      WHERE state = 'held' OR reports IS NOT NULL
      UNION ALL SELECT id, NULL, '(deleted)', state, NULL, NULL, NULL
        FROM former_accounts LEFT JOIN board_reviews USING (owner) WHERE coalesce(state, 'held') = 'held'`,
  );

/**
 * Call this before any other write: it throws for an id without an owner, so a mistyped id changes
 * nothing.
 */
function settleReports(db: ServerDatabase, id: string): void {
  if (!ownerOf(db, id)) throw new Error(`No account has the id "${id}".`);
  db.run('DELETE FROM member_reports WHERE account_id = ?', id);
}

export const settleAccount = (state: ReviewState) => (db: ServerDatabase, id: string) => {
  settleReports(db, id);
  setReview(db, id, state, boardDay(Date.now()));
  if (state === 'approved') forgetFormer(db, id);
};

export function banAccount(db: ServerDatabase, id: string, { groups }: { groups: Groups }): void {
  settleAccount('banned')(db, id);
  const accounts = db.all<{ id: string }>('SELECT id FROM accounts WHERE owner = ?', ownerOf(db, id)!);
  for (const { group, accountId } of accounts.flatMap((one) => membershipsOf(db, one.id))) {
    if (group.isPublic) groups.removeMember(group.id, accountId);
  }
}

/**
 * Deletes an account whose owner can't sign in, or the records of one that is already deleted. Only a ban
 * stays, as a keyed hash.
 */
export function eraseAccount(db: ServerDatabase, id: string, { me }: { me: Me }): void {
  settleReports(db, id);
  // Read this before the deletion, which takes the owner off the account's row.
  const owner = ownerOf(db, id)!;
  if (isAccount(db, id)) me.deleteAccount(id);
  db.run('DELETE FROM former_accounts WHERE id = ?', id);
  // The records go last, because `deleteAccount` runs `keepReview` through `accountDeleting`.
  dropReview(db, owner);
}

/** Removes the account's names and photo. It can't join groups until it has a new username. */
export function clearName(db: ServerDatabase, id: string, { context }: { context: ServerContext }): void {
  settleReports(db, id);
  // SQLite computes all new values from the old row, so the names still reach `cleared` in the
  // statement that removes them. `UNION` drops duplicates, and missing values are left out.
  // `wasCleared` later refuses what is listed.
  db.run(
    `UPDATE accounts SET display_name = NULL, username = NULL, avatar_url = NULL, cleared =
        (SELECT json_group_array(value) FROM (SELECT value FROM json_each(cleared)
          UNION VALUES (display_name), (username), (avatar_url)) WHERE value NOT NULL)
      WHERE id = ?`,
    id,
  );
  context.personChanged.emit(id);
  context.accountChanged.emit({ accountId: id, kind: 'settings' });
}

import { randomUUID } from 'node:crypto';
import { domainToASCII } from 'node:url';
import { PUSH_WAIT_MS } from '@/account/sync/protocol';
import type { CloudUser } from '@/core/api';
import type { Person } from '@/groups/records';
import type { ServerContext } from '../context';
import type { ServerDatabase } from '../database';
import { Refusal } from '../http';
import { hashOf, keyBeside } from '../secrets';

/** Tables with account data need `REFERENCES accounts ON DELETE CASCADE`, or code that deletes the rows. */
export const ACCOUNTS_SCHEMA = `
  CREATE TABLE accounts (
    id TEXT PRIMARY KEY,
    login TEXT NOT NULL UNIQUE,
    display_name TEXT,
    username TEXT UNIQUE,
    avatar_url TEXT,
    avatar_emoji TEXT,
    language TEXT,
    language_updated_at INTEGER,
    time_zone TEXT,
    -- The names and the picture that a review took away, as a list.
    cleared TEXT,
    -- The owner, as a keyed hash: what a review has decided about them outlives the account.
    owner TEXT NOT NULL,
    -- How far the device's clock was ahead at the account's last push.
    clock_off INTEGER NOT NULL DEFAULT 0
  );
  CREATE INDEX accounts_by_owner ON accounts (owner)`;

/** Returns the same text for all ways to write the address of one mailbox. A user id stays as it is. */
function mailboxOf(login: string): string {
  const at = login.lastIndexOf('@');
  if (at < 0) return login;
  const written = login.slice(at + 1).replace(/\.$/, '');
  const host = (domainToASCII(written) || written).replace(/^googlemail\.com$/, 'gmail.com');
  const name = login
    .slice(0, at)
    .toLowerCase()
    .normalize('NFKC')
    .replace(/(?<=.)\+.*$/, '');
  return `${host === 'gmail.com' ? name.replaceAll('.', '') : name}@${host}`;
}

/** Returns a function that gives the keyed hash of a login's owner. */
export function createOwners(db: ServerDatabase): (login: string) => string {
  const key = keyBeside(db);
  return (login) => hashOf(key + mailboxOf(login));
}

/** Returns the account of an e-mail address or a user id. The first sign-in creates it. */
export function accountFor(
  { db, ownerOf }: Pick<ServerContext, 'db' | 'ownerOf'>,
  login: string,
): { id: string; isNew: boolean } {
  const known = db.first<{ id: string }>('SELECT id FROM accounts WHERE login = ?', login);
  if (known) return { id: known.id, isNew: false };
  const id = randomUUID();
  db.run('INSERT INTO accounts (id, login, owner) VALUES (?, ?, ?)', id, login, ownerOf(login));
  return { id, isNew: true };
}

/** A deleted account has no owner. Its row stays only until all of its data is erased. */
const HAS_ENDED = "owner = ''";

export const isAccount = (db: ServerDatabase, accountId: string) =>
  db.first(`SELECT 1 FROM accounts WHERE id = ? AND NOT ${HAS_ENDED}`, accountId) !== undefined;

export const endedAccounts = (db: ServerDatabase) =>
  db.all<{ id: string }>(`SELECT id FROM accounts WHERE ${HAS_ENDED}`);

/** Frees the account's login and names at once, and deletes its rows from all tables but those in `later`. */
export function endAccount(db: ServerDatabase, accountId: string, later: readonly string[]): void {
  const references = db.all<{ name: string; column: string }>(
    `SELECT tables.name, keys."from" AS column FROM sqlite_master AS tables
      JOIN pragma_foreign_key_list(tables.name) AS keys ON keys."table" = 'accounts'`,
  );
  for (const { name, column } of references) {
    if (!later.includes(name)) db.run(`DELETE FROM ${name} WHERE ${column} = ?`, accountId);
  }
  db.run(
    `UPDATE accounts SET login = id, owner = '', display_name = NULL, username = NULL, avatar_url = NULL,
      avatar_emoji = NULL, cleared = NULL WHERE id = ?`,
    accountId,
  );
}

/**
 * Whether a review removed this name or photo. It must not come back, although devices send the name and
 * photo of the identity service again at each sign-in.
 */
export const wasCleared = (db: ServerDatabase, accountId: string, value: string) =>
  db.first(
    'SELECT 1 FROM accounts, json_each(cleared) WHERE accounts.id = ? AND value = ?',
    accountId,
    value,
  );

/** Stores the time zone that one of the account's devices reports. */
export const setZone = (db: ServerDatabase, accountId: string, zone: string) =>
  db.run('UPDATE accounts SET time_zone = ? WHERE id = ?', zone, accountId);

/**
 * Stores and returns how far the sender's clock is ahead. The stored offset stays if the time that the push
 * took to arrive can explain the difference.
 */
export function readClock(db: ServerDatabase, accountId: string, aheadMs: number): number {
  db.run(
    `UPDATE accounts SET clock_off = ?1 WHERE id = ?2 AND clock_off NOT BETWEEN ?1 AND ?1 + ${PUSH_WAIT_MS}`,
    aheadMs,
    accountId,
  );
  return db.first<{ clock_off: number }>('SELECT clock_off FROM accounts WHERE id = ?', accountId)!.clock_off;
}

export function readUser(db: ServerDatabase, accountId: string): CloudUser {
  const user = db.first<CloudUser>(
    `SELECT id AS profileId, display_name AS displayName, username, avatar_url AS avatarUrl,
      avatar_emoji AS avatarEmoji, language, language_updated_at AS languageUpdatedAt
      FROM accounts WHERE id = ?`,
    accountId,
  );
  if (!user) throw new Refusal(401, 'signed_out');
  return user;
}

/** All that others may ever see of an account's profile, as the columns of a `Person`. */
export const PERSON = `accounts.id AS profileId, display_name AS displayName, username,
  avatar_url AS avatarUrl, avatar_emoji AS avatarEmoji`;

export const readPerson = (db: ServerDatabase, accountId: string) =>
  db.first<Person>(`SELECT ${PERSON} FROM accounts WHERE id = ?`, accountId)!;

/** Strangers see the username and the emoji, if there are any, instead of the name and the photo. */
export const inPublic = <Who extends Person>(person: Who): Who => ({
  ...person,
  displayName: person.username ? null : person.displayName,
  avatarUrl: person.avatarEmoji ? null : person.avatarUrl,
});

/*
 * Keeps groups, memberships and member reports in SQL tables, and reads the first two back as
 * objects. Reads go through `readGroups` and `readMemberships`, which take a condition and its
 * values; each membership carries its whole group. Member counts are counted on each read and
 * stored nowhere, so they can't drift from the rows. `createGroupTables` must run before the other
 * functions, as they expect the tables.
 */
import { randomInt, randomUUID } from 'node:crypto';
import type { GroupRole, GroupSummary, Person } from '@/groups/records';
import { INVITE_ALPHABET, INVITE_LENGTH } from '@/groups/rules';
import type { ServerDatabase, SqlValue } from '../database';
import { Refusal } from '../http';
import { PERSON } from '../me/accounts';

/**
 * The limit is copied into the group's row when it is created, so a change here affects new groups
 * only.
 */
const MAX_PRIVATE_MEMBERS = 50;
const MAX_PUBLIC_MEMBERS = 500;

/**
 * Every table with data of a group needs `REFERENCES groups ON DELETE CASCADE`. The `id` of `group_members`
 * keeps the order of joining.
 */
const SCHEMA = `
  CREATE TABLE groups (
    id TEXT PRIMARY KEY,
    name TEXT NOT NULL,
    emoji TEXT,
    description TEXT,
    is_public INTEGER NOT NULL,
    max_members INTEGER NOT NULL,
    invite_code TEXT NOT NULL UNIQUE
  );
  CREATE TABLE group_members (
    id INTEGER PRIMARY KEY,
    group_id TEXT NOT NULL REFERENCES groups ON DELETE CASCADE,
    account_id TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE,
    role TEXT NOT NULL,
    joined_at INTEGER NOT NULL,
    UNIQUE (group_id, account_id)
  );
  CREATE TABLE member_reports (
    reporter_id TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE,
    account_id TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE,
    reason TEXT NOT NULL,
    note TEXT,
    reported_at INTEGER NOT NULL,
    PRIMARY KEY (account_id, reporter_id, reason)
  );
  CREATE INDEX group_members_by_account ON group_members (account_id);
  CREATE INDEX public_groups ON groups (is_public) WHERE is_public`;

/** The public groups of a new server. They have no owner, and remain when they are empty. */
const PUBLIC_GROUPS = [
  {
    emoji: '🌅',
    name: 'Early Birds',
    description: 'The first hours of the day, before anything else gets them.',
  },
  { emoji: '🦉', name: 'Night Owls', description: 'Company for everyone whose desk lamp burns late.' },
  { emoji: '🎯', name: 'Exam Season', description: 'An exam ahead? Put in the hours together.' },
  { emoji: '🌱', name: 'An Hour a Day', description: 'Small and steady: show up every day.' },
];

/**
 * What is the same for every viewer. The fields left out depend on the account that asks or on the
 * moment.
 */
export type Group = Omit<GroupSummary, 'role' | 'studyingNow' | 'chat'>;

export interface Membership {
  group: Group;
  accountId: string;
  role: GroupRole;
  joinedAt: number;
}

/**
 * A private group with 50 of 50 members is full; with 49 it has room for one more.
 */
export const isFull = (group: Group) => group.memberCount >= group.maxMembers;

/**
 * `where` becomes part of the SQL text, so it must be a fixed string from this code. Anything from
 * a request goes into `values`, which fill the question marks in order.
 */
function readGroups(db: ServerDatabase, where: string, ...values: SqlValue[]): Group[] {
  const rows = db.all<Group>(
    `SELECT id, name, emoji, description, is_public AS isPublic, max_members AS maxMembers,
      invite_code AS inviteCode, (SELECT count(*) FROM group_members WHERE group_id = groups.id) AS memberCount
      FROM groups WHERE ${where} ORDER BY rowid`,
    ...values,
  );
  // The database holds 0 or 1 here, whatever the row's type says, and JSON would pass that number
  // on to clients.
  return rows.map((row) => ({ ...row, isPublic: Boolean(row.isPublic) }));
}

export const groupByCode = (db: ServerDatabase, code: string) =>
  readGroups(db, 'invite_code = ?', code).at(0);

/**
 * Just for ids known to exist, such as the one in a membership row, whose foreign key points to a
 * group. The result is not checked.
 */
export const groupById = (db: ServerDatabase, id: string) => readGroups(db, 'id = ?', id)[0]!;

export const publicGroups = (db: ServerDatabase) => readGroups(db, 'is_public');

/**
 * Runs one query for the memberships and one more for each group: an account in 3 groups takes 4.
 * The order is that of joining.
 */
function readMemberships(db: ServerDatabase, where: string, ...values: SqlValue[]): Membership[] {
  return db
    .all<Omit<Membership, 'group'> & { groupId: string }>(
      `SELECT group_id AS groupId, account_id AS accountId, role, joined_at AS joinedAt FROM group_members WHERE ${where} ORDER BY id`,
      ...values,
    )
    .map(({ groupId, ...own }) => ({ ...own, group: groupById(db, groupId) }));
}

export const membershipsOf = (db: ServerDatabase, accountId: string) =>
  readMemberships(db, 'account_id = ?', accountId);

export const findMembership = (db: ServerDatabase, groupId: string, accountId: string) =>
  readMemberships(db, 'group_id = ? AND account_id = ?', groupId, accountId).at(0);

/** Returns the membership. For a stranger, the group seems not to exist. */
export function requireMember(db: ServerDatabase, groupId: string, accountId: string): Membership {
  // The same answer for a missing group and for one without this account, so an id can't be tested
  // for existence.
  const membership = findMembership(db, groupId, accountId);
  if (!membership) throw new Refusal(404, 'not_found');
  return membership;
}

/** The owner, the admins, then the others; each in the order of joining. */
export const membersOf = (db: ServerDatabase, groupId: string) =>
  db.all<Person & { role: GroupRole }>(
    `SELECT ${PERSON}, role FROM group_members JOIN accounts ON accounts.id = account_id
      WHERE group_id = ? ORDER BY role != 'owner', role != 'admin', group_members.id`,
    groupId,
  );

/**
 * Draws again until no group has the code, since the column is unique and an insert with a taken
 * code would fail. `randomInt` leaves out its upper bound, so the index stays within the alphabet.
 */
export function newInviteCode(db: ServerDatabase): string {
  const letter = () => INVITE_ALPHABET[randomInt(INVITE_ALPHABET.length)];
  const code = Array.from({ length: INVITE_LENGTH }, letter).join('');
  return groupByCode(db, code) ? newInviteCode(db) : code;
}

/** Returns the new group's id. */
export function insertGroup(
  db: ServerDatabase,
  group: Pick<Group, 'name' | 'emoji' | 'description' | 'isPublic'>,
) {
  const id = randomUUID();
  // The values follow the order of the columns in `SCHEMA`, because the statement names none. A
  // new or moved column must be matched here.
  db.run(
    'INSERT INTO groups VALUES (?, ?, ?, ?, ?, ?, ?)',
    id,
    group.name,
    group.emoji,
    group.description,
    Number(group.isPublic),
    group.isPublic ? MAX_PUBLIC_MEMBERS : MAX_PRIVATE_MEMBERS,
    newInviteCode(db),
  );
  return id;
}

export function createGroupTables(db: ServerDatabase): void {
  db.upgrade('groups', SCHEMA);
  // Keeps a restart from adding the groups again. One that was deleted stays away as long as
  // another public group is left.
  if (publicGroups(db).length > 0) return;
  // All or none: after a partial insert, the check above would find a public group at the next
  // start and never add the rest.
  db.transaction(() => {
    for (const group of PUBLIC_GROUPS) insertGroup(db, { ...group, isPublic: true });
  });
}

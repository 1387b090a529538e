/*
 * Keeps each member's own side of a chat: how far they have read, until when it is muted, whom
 * they block and whether they accepted the rules. memberRoutes creates the tables, follows members
 * joining and leaving, and gives the groups code its unread counts. The unread count, the read
 * route and selfOf all take the read mark from marksOf, so they agree on it. Routes under a group
 * check membership through callerOf, while those under /me act on the caller's account in all
 * groups.
 */
import type { Context } from 'hono';
import * as v from 'valibot';
import { type ChatMessage, type ChatProfileMap, type ChatSelf, profileIdsOf } from '@/chat/records';
import { CHAT_MAX_PRIVATE, CHAT_MAX_PUBLIC, KEEP_LOCAL } from '@/chat/rules';
import type { Person } from '@/groups/records';
import { fold } from '@/utils/search';
import type { ServerContext, SignedInEnv } from '../context';
import type { ServerDatabase } from '../database';
import type { Groups } from '../groups/groups';
import { type Group, type Membership, membersOf, requireMember } from '../groups/store';
import { readBody, whole } from '../http';
import { inPublic, PERSON } from '../me/accounts';
import { saveSharing } from '../me/sharing';
import { messagesOf } from './messages';

/**
 * Caps the answer to a member search, also when the query is empty and matches everyone.
 */
const MAX_SUGGESTIONS = 20;

/**
 * A row in chat_members is optional and may have just one of its marks, so readers must cope with
 * a missing row and with nulls. Blocks and accepted rules belong to the account and not to a
 * group. A block goes when either of its two accounts is deleted.
 */
const SCHEMA = `
  CREATE TABLE chat_members (
    group_id TEXT NOT NULL REFERENCES groups ON DELETE CASCADE,
    account_id TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE,
    read_seq INTEGER,
    muted_until INTEGER,
    PRIMARY KEY (group_id, account_id)
  );
  CREATE TABLE chat_rules_accepted (
    account_id TEXT PRIMARY KEY REFERENCES accounts ON DELETE CASCADE
  );
  CREATE TABLE chat_blocks (
    account_id TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE,
    blocked_id TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE,
    PRIMARY KEY (account_id, blocked_id)
  )`;

/** Marks the messages from before a member joined as read. */
const READ_AT_JOINING = `
  INSERT INTO chat_members (group_id, account_id, read_seq)
    SELECT group_id, account_id, (SELECT seq FROM chat_messages AS message
      WHERE message.group_id = member.group_id AND created_at < joined_at
        AND seq > (SELECT max(seq) FROM chat_messages WHERE group_id = member.group_id) - ${KEEP_LOCAL}
      ORDER BY seq DESC LIMIT 1)
    FROM group_members AS member WHERE true
    ON CONFLICT DO UPDATE SET read_seq = ifnull(read_seq, excluded.read_seq)`;

/**
 * The parameter has to be called id, because callerOf reads it by that name.
 */
export const CHAT = '/groups/:id/chat';

/** Returns the caller's membership. Call this after the body is read: the caller may be removed until then. */
export const callerOf = (db: ServerDatabase, c: Context<SignedInEnv>) =>
  requireMember(db, c.req.param('id') ?? '', c.var.accountId);

export const maxLengthIn = (group: Group) => (group.isPublic ? CHAT_MAX_PUBLIC : CHAT_MAX_PRIVATE);

/**
 * The row's existence is the whole record; there is no flag to read.
 */
export const hasAcceptedRules = (db: ServerDatabase, accountId: string) =>
  db.first('SELECT 1 FROM chat_rules_accepted WHERE account_id = ?', accountId) !== undefined;

/**
 * Copies just these five fields, so other columns that a query returns for a person don't reach
 * clients. In a public group the result also passes through inPublic.
 */
function profileOf(group: Group, { profileId, displayName, username, avatarUrl, avatarEmoji }: Person) {
  const person = { profileId, displayName, username, avatarUrl, avatarEmoji };
  return group.isPublic ? inPublic(person) : person;
}

/** Returns everyone who appears in these messages, as this group may see them. */
export function profilesIn(db: ServerDatabase, group: Group, messages: ChatMessage[]): ChatProfileMap {
  // The ids travel as one JSON array, so the SQL is the same for any number of them. An id without
  // an account, such as the empty sender of an erased message, gives no entry in the map.
  const people = db.all<Person>(
    `SELECT ${PERSON} FROM accounts WHERE id IN (SELECT value FROM json_each(?))`,
    JSON.stringify(profileIdsOf(messages)),
  );
  return Object.fromEntries(people.map((person) => [person.profileId, profileOf(group, person)]));
}

/**
 * Reads the marks with defaults: without a row, nothing is read and nothing is muted. The read
 * mark has a floor that rises with the chat. If KEEP_LOCAL were 500 and the newest seq 800, the
 * mark would be at least 300, whatever is stored.
 */
function marksOf(db: ServerDatabase, { group, accountId }: Membership) {
  const row = db.first<{ readSeq: number | null; mutedUntil: number | null }>(
    'SELECT read_seq AS readSeq, muted_until AS mutedUntil FROM chat_members WHERE group_id = ? AND account_id = ?',
    group.id,
    accountId,
  );
  // Messages that no device keeps any more don't count as unread. There may be very many.
  const forgotten = Math.max(0, messagesOf(db, group.id).newestSeq() - KEEP_LOCAL);
  return { readSeq: Math.max(forgotten, row?.readSeq ?? 0), mutedUntil: row?.mutedUntil ?? null };
}

/**
 * Builds the member's full state from the database at each call. live.ts sends it in its hello
 * event, so a new field here reaches open sockets too.
 */
export function selfOf(db: ServerDatabase, member: Membership): ChatSelf {
  const { group, accountId, role } = member;
  const blocks = db.all<{ id: string }>(
    'SELECT blocked_id AS id FROM chat_blocks WHERE account_id = ? ORDER BY rowid',
    accountId,
  );
  return {
    ...marksOf(db, member),
    profileId: accountId,
    role,
    isPublic: group.isPublic,
    group: { name: group.name, emoji: group.emoji },
    maxLength: maxLengthIn(group),
    imagesAllowed: !group.isPublic,
    rulesAccepted: hasAcceptedRules(db, accountId),
    blocked: blocks.map(({ id }) => id),
  };
}

/**
 * Adds the routes for each member's read mark, muting, blocks and accepted rules, and for finding members.
 */
export function memberRoutes({ db, api }: ServerContext, groups: Groups): void {
  // READ_AT_JOINING reads chat_messages and group_members, so both tables must exist by the time
  // it runs.
  db.upgrade('chat members', SCHEMA, READ_AT_JOINING);

  // Writes one mark and leaves the other alone, so muting doesn't touch the read mark. The column
  // name becomes part of the SQL, so it must stay one of these two literals. The value replaces
  // the old one even if it is lower.
  const setMark = (
    { group, accountId }: Membership,
    column: 'read_seq' | 'muted_until',
    value: number | null,
  ) =>
    db.run(
      `INSERT INTO chat_members (group_id, account_id, ${column}) VALUES (?, ?, ?)
        ON CONFLICT DO UPDATE SET ${column} = excluded.${column}`,
      ...[group.id, accountId, value],
    );

  // Counts normal messages after the read mark, without the member's own and those of people they
  // block. Erased messages have another state, so their empty sender never matters here. An
  // account outside the group is refused by requireMember.
  groups.setChatSource((groupId, accountId) => {
    const { readSeq, mutedUntil } = marksOf(db, requireMember(db, groupId, accountId));
    const { unread } = db.first<{ unread: number }>(
      `SELECT count(*) AS unread FROM chat_messages WHERE group_id = ?1 AND seq > ?2 AND state = 0
        AND sender != ?3 AND sender NOT IN (SELECT blocked_id FROM chat_blocks WHERE account_id = ?3)`,
      ...[groupId, readSeq, accountId],
    )!;
    return { unread, mutedUntil };
  });

  // Everything sent before someone joins counts as read, so a new member starts with no unread
  // messages.
  groups.memberJoined.subscribe((member) => {
    setMark(member, 'read_seq', messagesOf(db, member.group.id).newestSeq());
  });
  // Someone who comes back later starts without the old mute. Their blocks stay, as these belong
  // to the account.
  groups.memberLeft.subscribe(({ groupId, accountId }) => {
    db.run('DELETE FROM chat_members WHERE group_id = ? AND account_id = ?', groupId, accountId);
  });

  api.put(`${CHAT}/read`, async (c) => {
    const { seq } = await readBody(c, v.object({ seq: whole() }));
    const member = callerOf(db, c);
    // Held to the newest message, or a mark set too high would make later messages count as read.
    // The next line keeps it from going back. With the newest at 40 and the mark at 30, a seq of
    // 99 gives 40 and a seq of 10 gives 30.
    const read = Math.min(seq, messagesOf(db, member.group.id).newestSeq());
    setMark(member, 'read_seq', Math.max(read, marksOf(db, member).readSeq));
    return c.body(null, 204);
  });

  // A null ends the muting. The time isn't compared with the clock here, so a time in the past is
  // stored too.
  api.put(`${CHAT}/mute`, async (c) => {
    const { until } = await readBody(c, v.object({ until: v.nullable(whole()) }));
    setMark(callerOf(db, c), 'muted_until', until);
    return c.body(null, 204);
  });

  api.get(`${CHAT}/members`, (c) => {
    const { group, accountId } = callerOf(db, c);
    const query = fold(c.req.query('q') ?? '');
    // Compares the start of each word, so 'lov' finds Ada Lovelace but 'lace' doesn't. Both sides
    // are folded in the same way. An empty query matches everybody.
    const matches = ({ username, displayName }: Person) =>
      `${username ?? ''} ${displayName ?? ''}`.split(' ').some((word) => fold(word).startsWith(query));
    // Profiles are reduced to what the group may see before they are matched. In the other order,
    // a search in a public group could confirm a name that the answer leaves out.
    const members = membersOf(db, group.id)
      .map((person) => profileOf(group, person))
      .filter((person) => person.profileId !== accountId && matches(person));
    return c.json({ members: members.slice(0, MAX_SUGGESTIONS) });
  });

  // Accepting twice changes nothing. This route and those below lie under /me/chat/, the path that
  // live.ts watches in order to send the caller's open sockets their new state.
  api.post('/me/chat/rules', (c) => {
    db.run('INSERT OR IGNORE INTO chat_rules_accepted VALUES (?)', c.var.accountId);
    return c.body(null, 204);
  });

  // The setting is saved once for the account, unlike muting, which is for one group.
  api.put('/me/chat/notify', async (c) => {
    const { notify } = await readBody(c, v.object({ notify: v.picklist(['all', 'mentions', 'off']) }));
    saveSharing(db, c.var.accountId, { notifyChat: notify });
    return c.body(null, 204);
  });

  // Selecting from accounts means that an unknown id or the caller's own inserts no row. The
  // answer is 204 either way, as it is for a repeated block.
  api.put('/me/chat/blocks/:pid', (c) => {
    db.run(
      'INSERT OR IGNORE INTO chat_blocks SELECT ?1, id FROM accounts WHERE id = ?2 AND id != ?1',
      ...[c.var.accountId, c.req.param('pid')],
    );
    return c.body(null, 204);
  });

  // Lifting a block that doesn't exist deletes nothing and still succeeds, so a client can repeat
  // the call.
  api.delete('/me/chat/blocks/:pid', (c) => {
    db.run(
      'DELETE FROM chat_blocks WHERE account_id = ? AND blocked_id = ?',
      c.var.accountId,
      c.req.param('pid'),
    );
    return c.body(null, 204);
  });
}

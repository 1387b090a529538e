import { MessageState } from '@/chat/records';
import type { ServerDatabase } from '../database';
import { EMPTIED } from './messages';

const MESSAGES_AT_ONCE = 1000;
const PHOTOS_AT_ONCE = 5;

/** Deletes the chat of a group that has ended. Yields between its steps. */
export function* eraseChat(db: ServerDatabase, groupId: string): Generator<void> {
  for (const [table, atOnce] of [
    ['chat_photos', PHOTOS_AT_ONCE],
    ['chat_messages', MESSAGES_AT_ONCE],
  ] as const) {
    const some = `SELECT rowid FROM ${table} WHERE group_id = ? LIMIT ${atOnce}`;
    while (db.run(`DELETE FROM ${table} WHERE rowid IN (${some})`, groupId)) yield;
  }
}

/**
 * Erases an account's messages, photos, mentions and reactions from all chats, even in groups that it had
 * left. Its messages remain as deleted ones without a sender. Returns the groups whose chats changed. Yields
 * between its steps but not after the last one, or a new message could mention the account again.
 */
export function* eraseFromChats(db: ServerDatabase, accountId: string): Generator<void, Set<string>> {
  const photos = `DELETE FROM chat_photos WHERE name IN
    (SELECT name FROM chat_photos WHERE uploader = ? LIMIT ${PHOTOS_AT_ONCE})`;
  while (db.run(photos, accountId)) yield;
  const changed = new Set<string>();
  const newest = () => db.first<{ id: number | null }>('SELECT max(rowid) AS id FROM chat_messages')?.id ?? 0;
  for (let from = 0; from < newest(); from += MESSAGES_AT_ONCE) {
    if (from > 0) yield;
    for (const id of db.transaction(() => eraseAmong(db, accountId, from))) changed.add(id);
  }
  return changed;
}

function eraseAmong(db: ServerDatabase, accountId: string, from: number): string[] {
  const here = 'chat_messages.rowid > ?2 AND chat_messages.rowid <= ?3';
  const values = [accountId, from, from + MESSAGES_AT_ONCE] as const;
  db.run(
    `DELETE FROM chat_reports WHERE (group_id, seq) IN
      (SELECT group_id, seq FROM chat_messages WHERE ${here} AND sender = ?1)`,
    ...values,
  );
  // Replies to these messages change too, because devices store each reply with the text that it quotes.
  const changed = db.all<{ group_id: string }>(
    `UPDATE chat_messages AS message SET
        rev = changed.rev,
        mentions = (SELECT json_group_array(value) FROM json_each(mentions) WHERE value != ?1),
        reactions = (SELECT json_group_object(emoji, json(ids)) FROM (
          SELECT key AS emoji, (SELECT json_group_array(value) FROM json_each(given.value) WHERE value != ?1) AS ids
          FROM json_each(reactions) AS given
        ) WHERE ids != '[]')
      FROM (
        SELECT group_id, seq, row_number() OVER (PARTITION BY group_id ORDER BY seq)
          + (SELECT max(rev) FROM chat_messages WHERE group_id = one.group_id) AS rev
        FROM chat_messages AS one WHERE rowid IN (
          SELECT rowid FROM chat_messages WHERE ${here} AND (sender = ?1 OR instr(mentions || reactions, ?1))
          UNION SELECT reply.rowid FROM chat_messages CROSS JOIN chat_messages AS reply
            ON reply.group_id = chat_messages.group_id AND reply.reply_to = chat_messages.seq
            WHERE ${here} AND chat_messages.sender = ?1
        )
      ) AS changed
      WHERE message.group_id = changed.group_id AND message.seq = changed.seq
      RETURNING group_id`,
    ...values,
  );
  db.run(
    `UPDATE chat_messages SET sender = '', client_id = seq, ${EMPTIED}, state = ?4
      WHERE ${here} AND sender = ?1`,
    ...values,
    MessageState.deleted,
  );
  return changed.map(({ group_id }) => group_id);
}

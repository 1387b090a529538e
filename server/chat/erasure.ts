import { MessageState } from '@/chat/records';
import type { ServerDatabase } from '../database';

/**
 * Takes what an account has said, shown and answered out of all chats, also of groups that it had left. Its
 * messages remain as deleted ones of nobody. Returns the groups whose chats changed.
 */
export function eraseFromChats(db: ServerDatabase, accountId: string): Set<string> {
  db.run(
    `DELETE FROM chat_reports WHERE (group_id, seq) IN
      (SELECT group_id, seq FROM chat_messages WHERE sender = ?)`,
    accountId,
  );
  db.run('DELETE FROM chat_photos WHERE uploader = ?', accountId);
  // The replies change too, for saved chats hold the text that they quote.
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
        FROM chat_messages AS one
        WHERE sender = ?1 OR instr(mentions || reactions, ?1)
          OR (group_id, reply_to) IN (SELECT group_id, seq FROM chat_messages WHERE sender = ?1)
      ) AS changed
      WHERE message.group_id = changed.group_id AND message.seq = changed.seq
      RETURNING group_id`,
    accountId,
  );
  db.run(
    `UPDATE chat_messages SET sender = '', client_id = seq, text = '', image = 'null', mentions = '[]',
      reactions = '{}', state = ? WHERE sender = ?`,
    MessageState.deleted,
    accountId,
  );
  return new Set(changed.map(({ group_id }) => group_id));
}

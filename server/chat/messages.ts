import { type ChatContent, type ChatMessage, MessageState } from '@/chat/records';
import { KEEP_LOCAL } from '@/chat/rules';
import type { ServerDatabase, SqlValue } from '../database';
import { Refusal } from '../http';

/** `sender` references no table, because the messages of a deleted account remain, without its id. */
export const MESSAGES_SCHEMA = `
  CREATE TABLE chat_messages (
    group_id TEXT NOT NULL REFERENCES groups ON DELETE CASCADE,
    seq INTEGER NOT NULL,
    rev INTEGER NOT NULL,
    client_id TEXT NOT NULL,
    sender TEXT NOT NULL,
    text TEXT NOT NULL,
    reply_to INTEGER,
    image TEXT NOT NULL,
    mentions TEXT NOT NULL,
    reactions TEXT NOT NULL,
    created_at INTEGER NOT NULL,
    state INTEGER NOT NULL,
    PRIMARY KEY (group_id, seq),
    UNIQUE (group_id, rev),
    UNIQUE (group_id, sender, client_id)
  );
  CREATE INDEX chat_messages_by_sender ON chat_messages (sender, created_at);
  CREATE INDEX chat_replies ON chat_messages (group_id, reply_to) WHERE reply_to NOT NULL`;

type Row = Omit<ChatMessage, keyof ChatContent | 'reply'> & Record<keyof ChatContent | 'reply', string>;

/**
 * What a message shows once it is deleted or hidden. The keys are the columns that have a message's content.
 */
export const NO_CONTENT: ChatContent = { text: '', image: null, mentions: [], reactions: {} };
const CONTENT = Object.keys(NO_CONTENT) as (keyof ChatContent)[];

/** A text is stored as it is, and all other content as JSON. */
const isText = (name: keyof ChatContent) => typeof NO_CONTENT[name] === 'string';
const stored = (content: ChatContent) =>
  CONTENT.map((name) => (isText(name) ? String(content[name]) : JSON.stringify(content[name])));

/** The SQL that removes the content from a row. */
export const EMPTIED = stored(NO_CONTENT).map((value, index) => `${CONTENT[index]} = '${value}'`);

function messageOf(row: Row): ChatMessage {
  if (row.state !== MessageState.normal) return { ...row, ...NO_CONTENT, reply: null };
  const content = CONTENT.map((name) => [name, isText(name) ? row[name] : JSON.parse(row[name])]);
  return { ...row, ...Object.fromEntries(content), reply: JSON.parse(row.reply) };
}

/** One group's messages. `seq` counts the messages, `rev` every change. */
export function messagesOf(db: ServerDatabase, groupId: string) {
  const select = (clauses: string, ...values: SqlValue[]) =>
    db
      .all<Row>(
        `SELECT seq, rev, client_id AS clientId, sender, reply_to AS replyTo, created_at AS createdAt, state, ${CONTENT},
          (SELECT json_object('seq', seq, 'sender', sender, 'text', iif(state = 0, text, ''), 'state', state)
            FROM chat_messages WHERE group_id = m.group_id AND seq = m.reply_to) AS reply
          FROM chat_messages AS m WHERE group_id = ? AND ${clauses}`,
        groupId,
        ...values,
      )
      .map(messageOf);

  const highest = (column: 'seq' | 'rev') =>
    db.first<{ n: number | null }>(
      `SELECT max(${column}) AS n FROM chat_messages WHERE group_id = ?`,
      groupId,
    )?.n ?? 0;

  const find = (seq: number) => select('seq = ?', seq).at(0);

  function get(seq: number): ChatMessage {
    const message = find(seq);
    // Not 404, which tells the app that the whole group is gone.
    if (!message) throw new Refusal(400, 'unknown_message');
    return message;
  }

  /** Stores the message as it is given, under the next change number. */
  function update(message: ChatMessage): ChatMessage {
    db.run(
      `UPDATE chat_messages SET rev = ?, state = ?, ${CONTENT.map((name) => `${name} = ?`)}
          WHERE group_id = ? AND seq = ?`,
      ...[highest('rev') + 1, message.state, ...stored(message), groupId, message.seq],
    );
    return get(message.seq);
  }

  return {
    find,
    get,
    rev: () => highest('rev'),
    newestSeq: () => highest('seq'),
    before: (seq: number, limit: number) => select('seq < ? ORDER BY seq DESC LIMIT ?', seq, limit),
    changedSince: (rev: number) => select('rev > ? ORDER BY rev', rev),
    sentAs: (sender: string, clientId: string) =>
      select('sender = ? AND client_id = ?', sender, clientId).at(0),

    add(message: Omit<ChatMessage, 'seq' | 'rev' | 'reply' | 'reactions' | 'state'>): ChatMessage {
      const { clientId, sender, replyTo, createdAt } = message;
      const seq = highest('seq') + 1;
      db.run(
        `INSERT INTO chat_messages (group_id, seq, rev, client_id, sender, reply_to, created_at, state, ${CONTENT})
          VALUES (?, ?, ?, ?, ?, ?, ?, 0, ${CONTENT.map(() => '?')})`,
        ...[groupId, seq, highest('rev') + 1, clientId, sender, replyTo, createdAt],
        ...stored({ ...NO_CONTENT, ...message }),
      );
      return get(seq);
    },

    update,

    /**
     * Marks as changed the newest message in which the account appears, so that devices load the account's
     * name and picture again. Looks only at messages that devices still keep.
     */
    renew(accountId: string): ChatMessage | undefined {
      const found = db.first<{ seq: number }>(
        `SELECT seq FROM (SELECT seq, sender, mentions || reactions AS others FROM chat_messages
            WHERE group_id = ?1 ORDER BY seq DESC LIMIT ${KEEP_LOCAL})
          WHERE sender = ?2 OR instr(others, ?2) ORDER BY seq DESC LIMIT 1`,
        groupId,
        accountId,
      );
      if (!found) return undefined;
      const next = highest('rev') + 1;
      db.run('UPDATE chat_messages SET rev = ? WHERE group_id = ? AND seq = ?', next, groupId, found.seq);
      return get(found.seq);
    },

    /**
     * Stores the message, and marks the replies to it as changed, because devices store each reply with the
     * text that it quotes.
     */
    updateQuoted(message: ChatMessage): ChatMessage[] {
      const { seq } = message;
      return [message, ...select('seq > ? AND reply_to = ? AND state = 0', seq, seq)].map(update);
    },
  };
}

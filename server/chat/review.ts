/*
 * Lets whoever runs the server look through reported messages and decide on them.
 * `reportedMessages` lists the open cases and puts their photos into a folder, which
 * `dropGonePhotos` later brings in line with the database. The listed ids are what
 * `restoreMessage` and `removeMessage` take to close a case. Both tell open chats about it, unless
 * the message itself stayed as it was.
 */
import { existsSync, mkdirSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { MessageState } from '@/chat/records';
import type { ServerDatabase } from '../database';
import type { Groups } from '../groups/groups';
import { messagesOf, NO_CONTENT } from './messages';
import { erasePhoto } from './photos';

interface Reported {
  id: number;
  group: string;
  sender: string | null;
  state: string;
  text: string;
  reports: string;
  /** The file to which the photo was written. */
  photo?: string;
}

/**
 * Returns the reported messages that nobody has checked yet, and all hidden ones, even if the accounts that
 * reported them are gone. Writes their photos into the folder, and deletes everything else there.
 */
export function reportedMessages(db: ServerDatabase, photoFolder: string): Reported[] {
  // Emptied before anything else, so that photos of closed cases don't stay on the disk. If no
  // listed message has a photo, the folder stays away.
  rmSync(photoFolder, { recursive: true, force: true });
  // Settled reports are dropped before the join, so a message that has no others is listed only
  // while it is hidden. It then shows its own text and "no reason", because there is no report to
  // take them from.
  const rows = db.all<Reported & { name: string | null; bytes: Uint8Array | null }>(
    `SELECT message.rowid AS id, groups.name AS "group", username AS sender,
      CASE message.state WHEN 0 THEN 'shown' WHEN 2 THEN 'hidden' ELSE 'deleted' END AS state,
      coalesce(report.text, message.text) AS text,
      group_concat(coalesce(reason, 'no reason'), '; ') AS reports, photo.name, bytes
      FROM chat_messages AS message JOIN groups ON groups.id = group_id
      LEFT JOIN (SELECT * FROM chat_reports WHERE NOT settled) AS report USING (group_id, seq)
      LEFT JOIN accounts ON accounts.id = sender LEFT JOIN chat_photos AS photo USING (group_id, seq)
      WHERE report.text NOT NULL OR message.state = 2 GROUP BY message.rowid`,
  );
  return rows.map(({ name, bytes, ...row }) => {
    // The message has no photo, or `erasePhoto` has emptied its row.
    if (!name || !bytes) return row;
    mkdirSync(photoFolder, { recursive: true, mode: 0o700 });
    const photo = join(photoFolder, name);
    writeFileSync(photo, bytes);
    return { ...row, photo };
  });
}

/** Deletes the files of photos that were deleted from the chat since `reportedMessages` wrote them. */
export function dropGonePhotos(db: ServerDatabase, photoFolder: string): void {
  if (!existsSync(photoFolder)) return;
  const written = readdirSync(photoFolder);
  // A row alone doesn't keep a file: the name of an erased photo is still in the table, but its
  // bytes are null.
  const kept = db.all<{ name: string }>(
    'SELECT name FROM chat_photos WHERE bytes NOT NULL AND name IN (SELECT value FROM json_each(?))',
    JSON.stringify(written),
  );
  const names = new Set(kept.map(({ name }) => name));
  for (const name of written) if (!names.has(name)) rmSync(join(photoFolder, name), { force: true });
}

/** `groups.changed` informs the members who have the chat open. */
interface Open {
  groups: Groups;
}

function find(db: ServerDatabase, id: string) {
  const sql = 'SELECT group_id AS groupId, seq, state FROM chat_messages WHERE rowid = ?';
  const found = db.first<{ groupId: string; seq: number; state: MessageState }>(sql, id);
  if (!found) throw new Error(`No message has the id "${id}".`);
  return found;
}

export function restoreMessage(db: ServerDatabase, id: string, { groups }: Open): void {
  const { groupId, seq, state } = find(db, id);
  // The rows stay, without the saved text, because a reporter's row is what stops the same person
  // from reporting the message again.
  db.run("UPDATE chat_reports SET settled = 1, text = '' WHERE group_id = ? AND seq = ?", groupId, seq);
  if (state !== MessageState.hidden) return;
  db.run('UPDATE chat_messages SET state = 0 WHERE rowid = ?', id);
  // The message is read after its state was written, so that `updateQuoted` gets the shown version
  // and not the hidden one.
  const messages = messagesOf(db, groupId);
  messages.updateQuoted(messages.get(seq));
  groups.changed.emit(groupId);
}

export function removeMessage(db: ServerDatabase, id: string, { groups }: Open): void {
  const { groupId, seq, state } = find(db, id);
  // Comes before the return below, because a message that its sender has deleted can still have
  // reports that hold its text.
  db.run('DELETE FROM chat_reports WHERE group_id = ? AND seq = ?', groupId, seq);
  if (state === MessageState.deleted) return;
  erasePhoto(db, groupId, seq);
  const messages = messagesOf(db, groupId);
  messages.updateQuoted({ ...messages.get(seq), ...NO_CONTENT, state: MessageState.removed });
  groups.changed.emit(groupId);
}

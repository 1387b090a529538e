/*
 * Keeps chat photos in the database and serves them to the chat. An upload leaves a row without a
 * `seq`; `claim` later ties that row to a message, and from then on the photo can be fetched for
 * as long as its message is shown. `erasePhoto` empties the bytes but leaves the row, which is why
 * `quotaOf` counts rows and not what is still stored.
 */
import { randomBytes } from 'node:crypto';
import { CHAT_IMAGE_MAX_BYTES, CHAT_IMAGES_PER_DAY, quotaResetAt } from '@/chat/rules';
import { DAY_MS } from '@/core/time';
import type { ServerContext } from '../context';
import type { ServerDatabase } from '../database';
import type { Membership } from '../groups/store';
import { Refusal, readBytes } from '../http';
import { isJpegWithin } from './jpeg';
import { CHAT, callerOf, hasAcceptedRules } from './members';

/** How long an uploaded photo can wait for its message. */
const UNSENT_LASTS_MS = 30 * DAY_MS;

/** The app sends 1600 pixels at most. */
const MAX_SIDE = 4096;

/** A deleted photo's row stays, without the bytes, because it still counts towards the daily quota. */
const SCHEMA = `
  CREATE TABLE chat_photos (
    name TEXT PRIMARY KEY,
    group_id TEXT NOT NULL REFERENCES groups ON DELETE CASCADE,
    uploader TEXT NOT NULL,
    uploaded_at INTEGER NOT NULL,
    seq INTEGER,
    bytes BLOB
  );
  CREATE INDEX chat_photos_by_uploader ON chat_photos (uploader, uploaded_at);
  CREATE INDEX chat_photos_by_message ON chat_photos (group_id, seq)`;

export function erasePhoto(db: ServerDatabase, groupId: string, seq: number): void {
  db.run('UPDATE chat_photos SET bytes = NULL WHERE group_id = ? AND seq = ?', groupId, seq);
}

export function photoRoutes({ db, api, now, once }: ServerContext) {
  db.upgrade('chat photos', SCHEMA);

  // Counts the uploads of the day that ends at `resetAt`, whether they were sent or not. With a
  // limit of 10 and 12 rows found, `left` is 0, not -2.
  function quotaOf(accountId: string) {
    const resetAt = quotaResetAt(now());
    const { used } = db.first<{ used: number }>(
      'SELECT count(*) AS used FROM chat_photos WHERE uploader = ? AND uploaded_at >= ?',
      ...[accountId, resetAt - DAY_MS],
    )!;
    return { left: Math.max(0, CHAT_IMAGES_PER_DAY - used), resetAt };
  }

  api.post(`${CHAT}/images`, async (c) => {
    const bytes = await readBytes(c, CHAT_IMAGE_MAX_BYTES).catch((error) => {
      throw error instanceof Refusal && error.status === 413 ? new Refusal(413, 'image_too_large') : error;
    });
    // Looked up once the body has arrived, since a membership may end during a slow upload.
    // Nothing below waits, so no other request comes between these checks and the insert.
    const { group, accountId } = callerOf(db, c);
    if (group.isPublic) throw new Refusal(403, 'images_not_allowed');
    if (!hasAcceptedRules(db, accountId)) throw new Refusal(403, 'rules_required');
    if (!isJpegWithin(bytes, MAX_SIDE, MAX_SIDE)) throw new Refusal(400, 'invalid_image');
    // The quota is checked inside `once`, so that repeating the upload that took the last place
    // returns its name instead of a refusal.
    const name = once(c, () => {
      if (quotaOf(accountId).left === 0) throw new Refusal(429, 'image_quota');
      // These rows are far older than the one day that `quotaOf` looks at, so deleting them gives
      // nobody more uploads.
      db.run(
        'DELETE FROM chat_photos WHERE group_id = ? AND seq IS NULL AND uploaded_at < ?',
        ...[group.id, now() - UNSENT_LASTS_MS],
      );
      const fresh = `${randomBytes(16).toString('hex')}.jpg`;
      const row = [fresh, group.id, accountId, now(), bytes];
      db.run('INSERT INTO chat_photos VALUES (?, ?, ?, ?, NULL, ?)', ...row);
      return fresh;
    });
    return c.json({ name, ...quotaOf(accountId) });
  });

  api.get(`${CHAT}/images/:name`, (c) => {
    // The join finds nothing while `seq` is null, so an unsent photo gives a 404 even to its
    // uploader, as does one whose message is hidden or deleted.
    const photo = db.first<{ bytes: Uint8Array<ArrayBuffer> }>(
      `SELECT bytes FROM chat_photos JOIN chat_messages USING (group_id, seq)
        WHERE group_id = ? AND name = ? AND state = 0`,
      ...[callerOf(db, c).group.id, c.req.param('name')],
    );
    if (!photo) throw new Refusal(404, 'not_found');
    return c.body(photo.bytes, 200, {
      'Content-Type': 'image/jpeg',
      'Cache-Control': 'no-store',
    });
  });

  return {
    quotaOf,

    /** Attaches one of the member's own photos to a message, once only. Returns the photo's size in bytes. */
    claim({ group, accountId }: Membership, name: string, seq: number): number {
      // The check and the claim are one statement, so a photo that is unknown, someone else's or
      // already sent changes no row and returns none.
      const photo = db.first<{ size: number }>(
        `UPDATE chat_photos SET seq = ? WHERE name = ? AND group_id = ? AND uploader = ? AND seq IS NULL
          RETURNING length(bytes) AS size`,
        ...[seq, name, group.id, accountId],
      );
      if (!photo) throw new Refusal(400, 'invalid_image');
      return photo.size;
    },
  };
}

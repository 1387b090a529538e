import { createCipheriv, createHash } from 'node:crypto';
import type { Context } from 'hono';
import { DAY_MS } from '@/core/time';
import { REQUEST_ID } from '@/core/wire';
import type { ServerContext } from './context';
import { hashOf } from './secrets';

const SCHEMA = `
  CREATE TABLE answers (hash TEXT PRIMARY KEY, sealed BLOB NOT NULL, expires_at INTEGER NOT NULL);
  CREATE INDEX answers_by_end ON answers (expires_at)`;

export interface OnceRules<Result> {
  lastsMs?: number;
  /**
   * Whether the earlier result still holds. If not, the work is done again: a member who left a group may
   * have come back, and now leaves again.
   */
  holds?(result: Result): boolean;
}

/** Encrypts or decrypts. The fixed IV is enough, because each key has only one stored result. */
const seal = (key: string, bytes: Uint8Array) =>
  createCipheriv('aes-256-ctr', createHash('sha256').update(key).digest(), Buffer.alloc(16)).update(bytes);

/**
 * Creates `context.once`: if the app repeats a request because the response got lost, it gets the first
 * result again. The stored result is encrypted with the request's id, which only the app knows.
 */
export function doOnce({ db, now }: Pick<ServerContext, 'db' | 'now'>) {
  db.upgrade('answers', SCHEMA);
  return <Result>(
    c: Context,
    work: () => Result,
    { lastsMs = DAY_MS, holds }: OnceRules<Result> = {},
  ): Result => {
    const id = c.req.header(REQUEST_ID);
    if (!id) return work();
    db.run('DELETE FROM answers WHERE expires_at <= ?', now());
    const key = [id, c.req.method, c.req.path, c.get('accountId')].join(' ');
    const known = db.first<{ sealed: Uint8Array }>('SELECT sealed FROM answers WHERE hash = ?', hashOf(key));
    const before = known && (JSON.parse(seal(key, known.sealed).toString()) as { result: Result });
    if (before && (!holds || holds(before.result))) return before.result;
    // In one transaction: if the server stops or the disk is full, neither changes nor a result are stored.
    return db.transaction(() => {
      const result = work();
      const sealed = seal(key, Buffer.from(JSON.stringify({ result })));
      db.run('REPLACE INTO answers VALUES (?, ?, ?)', hashOf(key), sealed, now() + lastsMs);
      return result;
    });
  };
}

/*
 * Serves the signed-in account's profile and deletes accounts in two stages. A profile change is
 * checked, merged over the stored values, written in one update and announced to subscribers. A
 * deletion first ends the account in a short transaction; `leftovers` then runs the `erasures` in
 * small steps and removes the row itself at the end. The ids of deleted accounts also go to a
 * file, from which `deleteAgain` repeats the deletions after a backup was restored.
 */
import { appendFileSync, existsSync, readFileSync } from 'node:fs';
import * as v from 'valibot';
import { NAME_MAX_LENGTH, USERNAME_RE } from '@/account/profileRules';
import { isAppLanguageSetting } from '@/core/languages';
import { MINUTE_MS } from '@/core/time';
import { trimName } from '@/utils/names';
import type { ServerContext } from '../context';
import { checked, emoji, line, Refusal, readBody, text, whole } from '../http';
import { rateLimit } from '../rateLimit';
import { endAccount, endedAccounts, isAccount, readUser, wasCleared } from './accounts';
import { pushTokenRoutes } from './pushTokens';
import { sharingRoutes } from './sharing';

const CHANGES_A_MINUTE = 30;
/**
 * Limits the rows whose keys are picked for one step. More rows may go, since all that share a
 * picked key are deleted with it.
 */
const ROWS_AT_ONCE = 2000;
/** Tables with many rows per account. Rows with the same value in the named column are deleted together. */
const LONG_TABLES = [
  ['timer_commands', 'story'],
  ['packed_commands', 'until'],
  ['sessions', 'start_time'],
  ['deleted_sessions', 'start_time'],
  ['erased_lengths', 'start_time'],
] as const;

/**
 * A change to one of these also emits `personChanged`; a change of language doesn't.
 */
const SEEN_BY_OTHERS = ['displayName', 'username', 'avatarUrl', 'avatarEmoji'] as const;

const Name = v.pipe(
  line(NAME_MAX_LENGTH),
  v.check((name) => trimName(name) !== ''),
);
/**
 * Only this host is allowed: everyone who sees the account loads the picture, and another host could track
 * them. The characters are limited because browsers put the address into a style.
 */
const Picture = v.pipe(text(1, 2048), v.regex(/^https:\/\/img\.clerk\.com\/[\w.~:/?#[\]@!$&'()*+,;=%-]*$/));

/**
 * The names are plain strings here, so that the route can refuse them with codes of their own. The
 * language and its time must come together, because the time decides which choice wins.
 */
const Patch = v.pipe(
  v.partial(
    v.object({
      displayName: v.string(),
      username: v.string(),
      avatarUrl: v.nullable(Picture),
      avatarEmoji: v.nullable(emoji),
      language: v.custom<string>(isAppLanguageSetting),
      languageUpdatedAt: whole(1),
    }),
  ),
  v.check((patch) => 'language' in patch === 'languageUpdatedAt' in patch),
);

export function meRoutes(context: ServerContext) {
  const { db, api, now, accountChanged, personChanged, accountDeleting, erasures, leftovers } = context;
  const countChange = rateLimit(now, CHANGES_A_MINUTE, MINUTE_MS);

  // A name that a review removed counts as invalid, and the account's own present name is never
  // taken.
  function usernameFault(name: string, accountId: string): 'invalid' | 'taken' | undefined {
    if (!USERNAME_RE.test(name) || wasCleared(db, accountId, name)) return 'invalid';
    return db.first('SELECT 1 FROM accounts WHERE username = ? AND id != ?', name, accountId)
      ? 'taken'
      : undefined;
  }

  api.get('/me', (c) => c.json({ user: readUser(db, c.var.accountId) }));

  api.patch('/me', async (c) => {
    const { accountId } = c.var;
    const patch = await readBody(c, Patch);
    countChange(accountId);
    // Nothing waits between this read and the update, so no other request can change the row in
    // between.
    const old = readUser(db, accountId);
    const next = { ...old, ...patch };
    if ('displayName' in patch) next.displayName = checked(Name, patch.displayName, 'name_invalid');
    // Checks the merged values, not only those in the patch. `usernameFault` does the same for a
    // new username.
    if ([next.displayName, next.avatarUrl].some((value) => value && wasCleared(db, accountId, value)))
      throw new Refusal(400, 'name_invalid');
    const fault = patch.username !== undefined && usernameFault(patch.username, accountId);
    if (fault) throw new Refusal(fault === 'taken' ? 409 : 400, `username_${fault}`);
    // A clock that is ahead must not make this choice win over later ones.
    if (patch.languageUpdatedAt) next.languageUpdatedAt = Math.min(patch.languageUpdatedAt, now());
    // The newest choice of a language wins, whichever arrives last.
    const chosen = (next.languageUpdatedAt ?? 0) >= (old.languageUpdatedAt ?? 0) ? next : old;
    // Fields that the patch lacks are written back unchanged. The language and its time are chosen
    // as a pair: if 500 is stored and 400 arrives, both stay as they were, while the rest of the
    // patch is still saved. At equal times the patch wins.
    db.run(
      `UPDATE accounts SET display_name = ?, username = ?, avatar_url = ?, avatar_emoji = ?, language = ?,
        language_updated_at = ? WHERE id = ?`,
      next.displayName,
      next.username,
      next.avatarUrl,
      next.avatarEmoji,
      chosen.language,
      chosen.languageUpdatedAt,
      accountId,
    );
    const user = readUser(db, accountId);
    if (SEEN_BY_OTHERS.some((field) => user[field] !== old[field])) personChanged.emit(accountId);
    // Both come from `readUser`, so their fields have the same order and the texts can be
    // compared.
    if (JSON.stringify(user) !== JSON.stringify(old)) {
      accountChanged.emit({ accountId, kind: 'settings', deviceId: c.req.header('X-Device-Id') });
    }
    return c.json({ user });
  });

  erasures.push(function* (accountId) {
    for (const [table, key] of LONG_TABLES) {
      const some = `SELECT ${key} FROM ${table} WHERE account_id = ?1 LIMIT ${ROWS_AT_ONCE}`;
      // Ends when a delete finds no more rows. Each `yield` lets other work run, and lets
      // `leftovers` stop when the server closes.
      while (db.run(`DELETE FROM ${table} WHERE account_id = ?1 AND ${key} IN (${some})`, accountId)) yield;
    }
  });

  // A restored backup brings deleted accounts back, so their ids are also kept in a file of their own.
  const endedFile = db.beside('deleted');

  leftovers.kinds.push(function* () {
    for (const { id } of endedAccounts(db)) {
      // The id is on the disk before any data goes, and the account's row goes last. After a stop
      // halfway, `endedAccounts` still finds the row and the work starts again, which at worst
      // writes the id twice.
      if (endedFile) appendFileSync(endedFile, `${id}\n`, { flush: true, mode: 0o600 });
      for (const erase of erasures) yield* erase(id);
      db.run('DELETE FROM accounts WHERE id = ?', id);
    }
  });

  function deleteAccount(accountId: string): void {
    db.transaction(() => {
      // Subscribers run in the same transaction and still see the account with its owner and rows.
      accountDeleting.emit(accountId);
      endAccount(
        db,
        accountId,
        LONG_TABLES.map(([table]) => table),
      );
    });
    // Must follow the transaction, and isn't awaited, so the request needn't wait for the erasure.
    leftovers.erase();
  }

  api.delete('/me', (c) => {
    deleteAccount(c.var.accountId);
    return c.body(null, 204);
  });

  api.get('/me/username', (c) => {
    const reason = usernameFault(checked(v.string(), c.req.query('name')), c.var.accountId);
    return c.json({ available: !reason, reason });
  });

  pushTokenRoutes(context);
  sharingRoutes(context);

  return {
    deleteAccount,

    /** Deletes the accounts that a restored backup brought back. Call this at the start. */
    deleteAgain(): void {
      const ended = endedFile && existsSync(endedFile) ? readFileSync(endedFile, 'utf8').split('\n') : [];
      // `isAccount` skips ids that are already gone or ended, repeated ids, and the rest after the
      // last line break.
      for (const id of ended) if (isAccount(db, id)) deleteAccount(id);
    },
  };
}

export type Me = ReturnType<typeof meRoutes>;

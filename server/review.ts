import { existsSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { MINUTE_MS, SECOND_MS, wait } from '@/core/time';
import { createApp } from './app';
import { dropGonePhotos, removeMessage, reportedMessages, restoreMessage } from './chat/review';
import { isServed, openDatabase, type ServerDatabase } from './database';
import { accountsToCheck, banAccount, clearName, eraseAccount, settleAccount } from './leaderboard/review';

type App = ReturnType<typeof createApp>;

const VERDICTS = new Map<string, (db: ServerDatabase, id: string, app: App) => void>(
  Object.entries({
    approve: settleAccount('approved'),
    'keep-off': settleAccount('kept_off'),
    ban: banAccount,
    'clear-name': clearName,
    delete: eraseAccount,
    restore: restoreMessage,
    remove: removeMessage,
  }),
);

/** Passes verdicts from `npm run review` to the running server, which informs the devices that are online. */
const SCHEMA = `CREATE TABLE verdicts (
  id INTEGER PRIMARY KEY,
  verdict TEXT NOT NULL,
  subject TEXT NOT NULL,
  -- Null until the verdict is carried out. Then the error, or an empty text.
  trouble TEXT
)`;
const LOOK_MS = SECOND_MS / 2;

export const reportedPhotosBeside = (databaseFile: string) => join(dirname(databaseFile), 'reported-photos');

async function settle(app: App, verdict: string, id: string): Promise<void> {
  const { db, leftovers } = app.context;
  db.transaction(() => VERDICTS.get(verdict)!(db, id, app));
  await leftovers.erase();
}

/** Lets `npm run review` work while the server is running. */
export function attendReviews(app: App, databaseFile: string): void {
  const { db, closing } = app.context;
  db.upgrade('verdicts', SCHEMA);
  let isClosing = false;
  let next: NodeJS.Timeout;

  async function look(): Promise<void> {
    const given = db.first<{ id: number; verdict: string; subject: string }>(
      'SELECT id, verdict, subject FROM verdicts WHERE trouble IS NULL',
    );
    if (given) {
      // Clear the id first. If the verdict deletes the account, the id would be the last trace of it.
      db.run("UPDATE verdicts SET subject = '' WHERE id = ?", given.id);
      const trouble = await settle(app, given.verdict, given.subject).then(
        () => '',
        ({ message }: Error) => message,
      );
      if (!isClosing) db.run('UPDATE verdicts SET trouble = ? WHERE id = ?', trouble, given.id);
    }
    if (!isClosing) dropGonePhotos(db, reportedPhotosBeside(databaseFile));
  }

  function lookSoon(): void {
    next = setTimeout(() => {
      look()
        .catch((error) => console.error('A review could not be attended to:', error))
        .finally(() => isClosing || lookSoon());
    }, LOOK_MS).unref();
  }
  lookSoon();
  closing.subscribe(() => {
    isClosing = true;
    clearTimeout(next);
  });
}

async function hasServerSettle(db: ServerDatabase, verdict: string, id: string): Promise<void> {
  const given = 'INSERT INTO verdicts (verdict, subject) VALUES (?, ?) RETURNING id';
  // Without a transaction, an error such as a full disk would go unnoticed.
  const { id: row } = db.transaction(() => db.first<{ id: number }>(given, verdict, id)!);
  const troubleOf = 'SELECT trouble FROM verdicts WHERE id = ?';
  const end = Date.now() + MINUTE_MS;
  let trouble: string | null | undefined = null;
  while (trouble === null && Date.now() < end) {
    await wait(LOOK_MS / 5);
    trouble = db.first<{ trouble: string | null }>(troubleOf, row)?.trouble;
  }
  db.run('DELETE FROM verdicts WHERE id = ?', row);
  if (trouble !== '') throw new Error(trouble ?? 'The server is too busy. Try again later.');
}

/**
 * Carries out the verdict on an account or message, if one is given. Returns everything that a person still
 * has to check.
 */
export async function review(databaseFile: string, verdict?: string, id = '') {
  if (!existsSync(databaseFile)) throw new Error('The server has no data yet.');
  if (verdict && !VERDICTS.has(verdict))
    throw new Error(`Say ${[...VERDICTS.keys()].join(', ')}, not "${verdict}".`);
  const beside = isServed(databaseFile);
  const db = openDatabase(databaseFile, { beside });
  // `createApp` also creates tables that an older file lacks.
  const app = beside ? undefined : createApp(db, { deliverCode() {} });
  try {
    if (verdict) await (app ? settle(app, verdict, id) : hasServerSettle(db, verdict, id));
    return {
      accounts: accountsToCheck(db),
      messages: reportedMessages(db, reportedPhotosBeside(databaseFile)),
    };
  } finally {
    app?.context.closing.emit();
    db.close();
  }
}

import { existsSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { createApp } from './app';
import { removeMessage, reportedMessages, restoreMessage } from './chat/review';
import { openDatabase } from './database';
import { accountsToCheck, banAccount, clearName, settleAccount } from './leaderboard/review';

const VERDICTS = {
  approve: settleAccount('approved'),
  'keep-off': settleAccount('kept_off'),
  ban: banAccount,
  'clear-name': clearName,
  restore: restoreMessage,
  remove: removeMessage,
};

export const reportedPhotosBeside = (databaseFile: string) => join(dirname(databaseFile), 'reported-photos');

/** Settles one account or message when given a verdict. Returns those that wait for a person's check. */
export function review(databaseFile: string, verdict?: string, id = '') {
  if (!existsSync(databaseFile)) throw new Error('The server has no data yet.');
  const settle = new Map(Object.entries(VERDICTS)).get(verdict ?? '');
  if (verdict && !settle) throw new Error(`Say ${Object.keys(VERDICTS).join(', ')}, not "${verdict}".`);
  const db = openDatabase(databaseFile);
  try {
    // An older file lacks some of the tables.
    const app = createApp(db, { deliverCode() {} });
    app.context.closing.emit();
    db.transaction(() => settle?.(db, id, app));
    return {
      accounts: accountsToCheck(db),
      messages: reportedMessages(db, reportedPhotosBeside(databaseFile)),
    };
  } finally {
    db.close();
  }
}

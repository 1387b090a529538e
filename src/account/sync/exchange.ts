import type { CloudRequest } from '@/core/accountScope';
import type { Database } from '@/store/database';
import { getSettings } from '@/store/settings';
import { settingsText, toBackupSettings } from '../backup/backupSettings';
import { SNAPSHOT_KEY, type Values } from './syncState';

/** One exchange with the server: what its steps work with. */
export interface Exchange {
  readonly db: Database;
  readonly values: Values;
  /** The scope's own: it gives no answer after a sign-out, so nothing more is written. */
  readonly request: CloudRequest;
  /** See `SyncServices`. */
  readonly hasQueuedTimerCommands?: () => boolean;
  /** The time zone that the server was last told. */
  readonly told: { timeZone?: string };
  /** Set by whichever step changes local data. */
  localChanged: boolean;
  /** False once the server was sent sessions of a run that it has yet to hear about. */
  isJudged: boolean;
}

/** The local settings, if they aren't what the server holds. */
export async function unsentSettings({ db, values }: Exchange) {
  const local = toBackupSettings(await getSettings(db));
  return settingsText(local) === (await values.getItem(SNAPSHOT_KEY)) ? undefined : local;
}

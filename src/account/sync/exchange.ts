import type { CloudRequest } from '@/core/accountScope';
import type { Database } from '@/store/database';
import { getSettings } from '@/store/settings';
import { settingsText, toBackupSettings } from '../backup/backupSettings';
import { SNAPSHOT_KEY, type Values } from './syncState';

/** What the steps of one exchange with the server share. */
export interface Exchange {
  readonly db: Database;
  readonly values: Values;
  /**
   * Sync passes the scope's `request`. After a sign-out, that throws even if a response arrives, so nothing
   * more is written.
   */
  readonly request: CloudRequest;
  /** See `SyncServices`. */
  readonly hasQueuedTimerCommands?: () => boolean;
  /** The time zone that was last sent to the server. */
  readonly told: { timeZone?: string };
  localChanged: boolean;
  /**
   * False once a push was sent before the timer's commands, which the server needs to confirm or correct
   * sessions.
   */
  isJudged: boolean;
}

/** Returns the local settings, unless the server has the same. */
export async function unsentSettings({ db, values }: Exchange) {
  const local = toBackupSettings(await getSettings(db));
  return settingsText(local) === (await values.getItem(SNAPSHOT_KEY)) ? undefined : local;
}

import type { CloudRequest } from '@/core/accountScope';
import type { Database } from '@/store/database';
import { getSettings } from '@/store/settings';
import { settingsText, toBackupSettings } from '../backup/backupSettings';
import { SNAPSHOT_KEY, type Values } from './syncState';

/** What the steps of one sync run work with. */
export interface SyncRun {
  readonly db: Database;
  readonly values: Values;
  /** The scope's: after a sign-out no answer arrives, so the run writes nothing more. */
  readonly request: CloudRequest;
  /** Where the device last said that it is. */
  readonly told: { timeZone?: string };
  /** Set by whichever step changes local data. */
  localChanged: boolean;
}

/** The local settings, if they aren't what the server holds. */
export async function unsentSettings({ db, values }: SyncRun) {
  const local = toBackupSettings(await getSettings(db));
  return settingsText(local) === (await values.getItem(SNAPSHOT_KEY)) ? undefined : local;
}

import type { CloudRequest } from '@/core/accountScope';
import { cloudRequest } from '@/core/api';
import { kvStore } from '@/core/kvStore';
import { type Database, database } from '@/store/database';
import { type Reset, resetAllData } from '@/store/settings';
import type { BackupSettings } from './backup/backupSettings';
import { SYNC_ENABLED_KEY, SYNC_ERASED_KEY, type SYNC_SETTINGS_KEY } from './drive/driveKeys';
import { ERASED_KEY, forgetCloudPosition, type SNAPSHOT_KEY, type Values } from './sync/syncState';

// A reset leaves its moment with the account's copy and in the drive's file. A device that synced with them before
// and sees a later one than it knows follows it, and then takes what they hold.

interface Services {
  readonly db: Database;
  readonly values: Values;
  readonly request: CloudRequest;
}

/** Erases the server's copy of the user's data. Returns the moment, or nothing from an older server. */
export async function deleteCloudData(
  { db, values, request }: Services = { db: database, values: kvStore, request: cloudRequest },
): Promise<number | undefined> {
  // First, for the copy may be gone although no answer says so.
  await forgetCloudPosition(db, values);
  const answer = await request<{ erased_at: number } | undefined>('/api/sync/data', { method: 'DELETE' });
  return answer?.erased_at;
}

/** Once this device is wiped: it has nothing to follow, and what is brought in from now on stays. */
export async function noteReset(erasedAt: number | undefined, values: Values = kvStore): Promise<void> {
  if (erasedAt !== undefined) await values.setItem(ERASED_KEY, String(erasedAt));
  if ((await values.getItem(SYNC_ENABLED_KEY)) !== 'true') return;
  const known = Number(await values.getItem(SYNC_ERASED_KEY));
  await values.setItem(SYNC_ERASED_KEY, String(Math.max(known, erasedAt ?? Math.max(known + 1, Date.now()))));
}

/** `settingsKey` is where this device keeps the settings that the copy held. */
export async function followReset(
  reset: Omit<Reset, 'erased'>,
  settingsKey: typeof SNAPSHOT_KEY | typeof SYNC_SETTINGS_KEY,
  { db, values }: Omit<Services, 'request'>,
): Promise<void> {
  const held: Partial<BackupSettings> = JSON.parse((await values.getItem(settingsKey)) ?? '{}');
  const erased = new Set(
    [held.changed_at, held.subject_births].flatMap((stamps) => Object.values(stamps ?? {})),
  );
  await resetAllData(db, { ...reset, erased });
  await forgetCloudPosition(db, values);
}

import type { Database } from '@/store/database';
import { resetSharedData } from '@/store/resets';
import { birthsOf } from '@/utils/renames';
import type { BackupSettings } from './backup/backupSettings';
import { DRIVE_ENABLED_KEY, DRIVE_LAST_AT_KEY, DRIVE_SETTINGS_KEY } from './drive/driveKeys';
import { forgetCloudPosition, SNAPSHOT_KEY, type Values } from './sync/syncState';

// Devices share two copies of the data: the account's and the drive's. After a reset, each copy stores the
// time up to which everything in it was erased. Devices store since when each copy has had a session
// (`server_since` and `drive_since`). All these times are the copy's own, so the clocks of two devices are
// never compared. After a reset at 12:00, sessions that the copy got at 11:00 are deleted, and those that it
// gets at 13:00 stay.

interface Services {
  readonly db: Database;
  readonly values: Values;
}

/** Where this device stores the settings that it last shared with each copy. */
const KEYS = { server_since: SNAPSHOT_KEY, drive_since: DRIVE_SETTINGS_KEY } as const;

async function stampsIn(values: Values, key: string) {
  const held: Partial<BackupSettings> = JSON.parse((await values.getItem(key)) ?? '{}');
  return (
    held.changed_at && {
      changed_at: new Map(Object.entries(held.changed_at)),
      subject_births: birthsOf(held),
    }
  );
}

/** Makes all settings on this device count as changed since they were last shared. */
export async function forgetSharedSettings(values: Values, keys = Object.values(KEYS)): Promise<void> {
  for (const key of keys) if ((await values.getItem(key)) !== null) await values.setItem(key, '{}');
}

/**
 * Call this before a reset. Notes which version of the drive's copy the reset erases: the next sync
 * overwrites it. Without a connection, that is the last version that this device saw.
 */
export async function noteDriveCopy({ db, values }: Services, exportedAt?: string | null): Promise<void> {
  // With null, the next sync doesn't overwrite the drive's copy. If backup to the drive is off on this device,
  // that copy may be all that the student has.
  const isKept = (await values.getItem(DRIVE_ENABLED_KEY)) === 'true';
  const seenAt = Date.parse(exportedAt ?? (await values.getItem(DRIVE_LAST_AT_KEY)) ?? '');
  await db.run('UPDATE settings SET drive_seen_at = ?', (isKept && seenAt) || null);
}

/**
 * Applies another device's reset of `copy`: deletes here what the copy had up to `until`, and keeps what only
 * this device has. Store `until` after this call, so that a killed app does all of this again.
 */
export async function followReset(
  copy: keyof typeof KEYS,
  until: number,
  { db, values }: Services,
): Promise<void> {
  const stamps = {
    server_since: await stampsIn(values, KEYS.server_since),
    drive_since: await stampsIn(values, KEYS.drive_since),
  };
  await noteDriveCopy({ db, values });
  await resetSharedData(copy, until, stamps, db);
  await forgetCloudPosition(db, values);
  await forgetSharedSettings(values, [KEYS[copy]]);
}

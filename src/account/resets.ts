import type { Database } from '@/store/database';
import { resetSharedData } from '@/store/resets';
import { birthsOf } from '@/utils/renames';
import type { BackupSettings } from './backup/backupSettings';
import { DRIVE_ENABLED_KEY, DRIVE_LAST_AT_KEY, DRIVE_SETTINGS_KEY } from './drive/driveKeys';
import { forgetCloudPosition, SNAPSHOT_KEY, type Values } from './sync/syncState';

// Two copies are shared between devices: the account's and the drive's. Each says until when, by its own time, all that
// it held is gone. A device knows since when each copy has had a session (`store/schema.ts`), so no two clocks meet.
// After a reset at 12:00, what a device sent there at 11:00 goes, and what it sends at 13:00 stays.

interface Services {
  readonly db: Database;
  readonly values: Values;
}

/** Where this device keeps the settings that it last shared with a copy. */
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

/** From now on, all settings that are here count as changed since they were shared. */
export async function forgetSharedSettings(values: Values, keys = Object.values(KEYS)): Promise<void> {
  for (const key of keys) if ((await values.getItem(key)) !== null) await values.setItem(key, '{}');
}

/**
 * To be called before a reset. What the drive's file held by then goes with it: the next sync overwrites it. Without a
 * connection, that is the file as this device last saw it.
 */
export async function noteDriveCopy({ db, values }: Services, exportedAt?: string | null): Promise<void> {
  // A copy that this device doesn't keep up is not its to overwrite: it may be all that the student has.
  const isKept = (await values.getItem(DRIVE_ENABLED_KEY)) === 'true';
  const seenAt = Date.parse(exportedAt ?? (await values.getItem(DRIVE_LAST_AT_KEY)) ?? '');
  await db.run('UPDATE settings SET drive_seen_at = ?', (isKept && seenAt) || null);
}

/**
 * The student has reset all data on another device, and with it this copy. What only this device knows stays. To be noted
 * afterwards, so that after a kill all of this is done again.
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

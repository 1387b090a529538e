import type { Database } from '@/store/database';
import { resetSharedData } from '@/store/settings';
import type { BackupSettings } from './backup/backupSettings';
import {
  DRIVE_ENABLED_KEY,
  DRIVE_ERASED_KEY,
  DRIVE_ERASING_KEY,
  DRIVE_LAST_AT_KEY,
  DRIVE_SETTINGS_KEY,
} from './drive/driveKeys';
import { ERASED_KEY, forgetCloudPosition, SNAPSHOT_KEY, type Values } from './sync/syncState';

// Two copies are shared between devices: the account's and the drive's. Each says until when, by its own time, all that
// it held is gone. A device knows since when each copy has had a session (`store/schema.ts`), so no two clocks meet.

interface Services {
  readonly db: Database;
  readonly values: Values;
}

/** Where this device keeps the settings that it last shared with a copy, and the last reset there that it has followed. */
const KEYS = {
  server_since: { settings: SNAPSHOT_KEY, erased: ERASED_KEY },
  drive_since: { settings: DRIVE_SETTINGS_KEY, erased: DRIVE_ERASED_KEY },
} as const;

/** From now on, all settings that are here count as changed since they were shared. */
export async function forgetSharedSettings(values: Values, keys = Object.values(KEYS)): Promise<void> {
  for (const { settings } of keys) {
    if ((await values.getItem(settings)) !== null) await values.setItem(settings, '{}');
  }
}

/**
 * Until when, by the drive's time, a reset now takes what its file has: the next sync overwrites that. Without a connection,
 * it is the file as this device last saw it.
 */
async function heldOnDrive(values: Values, exportedAt?: string | null): Promise<number | undefined> {
  // A copy that this device doesn't keep up is not its to overwrite: it may be all that the student has.
  if ((await values.getItem(DRIVE_ENABLED_KEY)) !== 'true') return undefined;
  const held = Date.parse(exportedAt ?? (await values.getItem(DRIVE_LAST_AT_KEY)) ?? '');
  const known = Number(await values.getItem(DRIVE_ERASED_KEY));
  return held ? Math.max(held, known + 1) : undefined;
}

/** To be called before a reset. If the wipe fails, the drive may have what this device lacks. */
export async function beginDriveReset({ db, values }: Services, exportedAt?: string | null): Promise<void> {
  const until = await heldOnDrive(values, exportedAt);
  if (!until) return;
  const last = await db.first<{ id: number }>('SELECT IFNULL(MAX(id), 0) AS id FROM sessions');
  await values.setItem(DRIVE_ERASING_KEY, JSON.stringify({ until, lastId: last!.id }));
}

/** To be called after it and, since the app may be killed in between, before each sync with the drive. */
export async function endDriveReset({ db, values }: Services): Promise<void> {
  const begun = await values.getItem(DRIVE_ERASING_KEY);
  if (begun === null) return;
  const { until, lastId } = JSON.parse(begun);
  const isWiped = !(await db.first('SELECT 1 FROM sessions WHERE id <= ?', lastId));
  if (isWiped) await values.setItem(DRIVE_ERASED_KEY, String(until));
  await values.multiRemove([DRIVE_ERASING_KEY]);
}

/** The student has reset all data on another device, and with it this copy. What only this device knows stays. */
export async function followReset(
  copy: keyof typeof KEYS,
  until: number,
  { db, values }: Services,
): Promise<void> {
  const { settings, erased } = KEYS[copy];
  if (copy === 'server_since') {
    // The device that was reset may keep up no copy on the drive, whose file would bring it all back.
    const both = 'SELECT 1 FROM sessions WHERE server_since <= ? AND drive_since NOT NULL LIMIT 1';
    const held = (await db.first(both, until)) && (await heldOnDrive(values));
    if (held) await values.setItem(DRIVE_ERASED_KEY, String(held));
  }
  const held: Partial<BackupSettings> = JSON.parse((await values.getItem(settings)) ?? '{}');
  const shared = held.changed_at && {
    changed_at: new Map(Object.entries(held.changed_at)),
    subject_births: new Map(Object.entries(held.subject_births ?? {})),
  };
  await resetSharedData(copy, until, shared, db);
  await forgetCloudPosition(db, values);
  await forgetSharedSettings(values, [KEYS[copy]]);
  // Last, so that after a kill all of this is done again.
  await values.setItem(erased, String(until));
}

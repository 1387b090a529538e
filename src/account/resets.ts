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
 * To be called before a reset, with one of the sessions that are to go. What the drive's file held by then goes with them:
 * the next sync overwrites it. Without a connection, that is the file as this device last saw it.
 */
export async function beginDriveReset(
  values: Values,
  sessionId: number,
  exportedAt?: string | null,
): Promise<void> {
  // A copy that this device doesn't keep up is not its to overwrite: it may be all that the student has.
  if ((await values.getItem(DRIVE_ENABLED_KEY)) !== 'true') return;
  const held = Date.parse(exportedAt ?? (await values.getItem(DRIVE_LAST_AT_KEY)) ?? '');
  const known = Number(await values.getItem(DRIVE_ERASED_KEY));
  const until = Math.max(held, known + 1);
  if (held) await values.setItem(DRIVE_ERASING_KEY, JSON.stringify({ until, sessionId }));
}

/**
 * To be called after it and, since the app may be killed in between, before each sync with the drive. If the session is
 * still here, the reset failed, and the drive may have what this device lacks.
 */
export async function endDriveReset({ db, values }: Services): Promise<void> {
  const begun = await values.getItem(DRIVE_ERASING_KEY);
  if (begun === null) return;
  const { until, sessionId } = JSON.parse(begun);
  const isDone = !(await db.first('SELECT 1 FROM sessions WHERE id = ?', sessionId));
  if (isDone) await values.setItem(DRIVE_ERASED_KEY, String(until));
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
    const both = 'SELECT id FROM sessions WHERE server_since <= ? AND drive_since NOT NULL LIMIT 1';
    const session = await db.first<{ id: number }>(both, until);
    if (session) await beginDriveReset(values, session.id);
  }
  const held: Partial<BackupSettings> = JSON.parse((await values.getItem(settings)) ?? '{}');
  const shared = held.changed_at && {
    changed_at: new Map(Object.entries(held.changed_at)),
    subject_births: new Map(Object.entries(held.subject_births ?? {})),
  };
  await resetSharedData(copy, until, shared, db);
  await endDriveReset({ db, values });
  await forgetCloudPosition(db, values);
  await forgetSharedSettings(values, [KEYS[copy]]);
  // Last, so that after a kill all of this is done again.
  await values.setItem(erased, String(until));
}

/*
 * Builds a backup envelope and its JSON text. An export first prunes old deletion records, then
 * reads sessions, settings and the remaining records in one transaction, and adds the device id
 * from the key-value store last. Failed pruning or a failing store doesn't stop it, but a failed
 * transaction does.
 */
import { kvStore } from '@/core/kvStore';
import { logger } from '@/core/logger';
import { DAY_MS } from '@/core/time';
import { buildValues } from '@/platform/buildValues';
import { randomUuid } from '@/platform/uuid';
import { type Database, database } from '@/store/database';
import {
  getSessionTombstones,
  getSubjectTombstones,
  pruneSessionTombstones,
  pruneSubjectTombstones,
} from '@/store/queries';
import { getSettings } from '@/store/settings';
import { toBackupSettings } from './backupSettings';
import { BACKUP_FORMAT, CURRENT_SCHEMA_VERSION } from './envelope';
import { type BackupSession, sessionJson } from './records';

const DEVICE_ID_KEY = 'sync_device_id';
const RETENTION_MS = 180 * DAY_MS;

/**
 * If the id can't be stored, the caller still gets one, but the next call may return another.
 */
export async function getDeviceId(values: Pick<typeof kvStore, 'getItem' | 'setItem'> = kvStore) {
  const stored = await values
    .getItem(DEVICE_ID_KEY)
    .catch((error) => logger.warn('[Backup] Failed to read device id:', error));
  if (stored) return stored;
  const id = randomUuid();
  await values
    .setItem(DEVICE_ID_KEY, id)
    .catch((error) => logger.warn('[Backup] Failed to persist device id:', error));
  return id;
}

/** Reads all sessions as one text, which is much faster than value by value. */
async function sessionsIn(tx: Database): Promise<BackupSession[]> {
  // `cloud_dirty` goes in as a further column, so it is written even when null. Without sessions,
  // the aggregate still gives one row with an empty array, so the result of `first` can be used
  // unchecked.
  const sql = `SELECT json_group_array(${sessionJson('cloud_dirty')}) AS list
    FROM (SELECT * FROM sessions ORDER BY date DESC, start_time DESC, id DESC)`;
  return JSON.parse((await tx.first<{ list: string }>(sql))!.list);
}

/** Removes old deletion records, and returns a backup of all data, as it is at one moment. */
export async function exportEnvelope(db: Database = database) {
  // Waits for both to finish, so the transaction below sees their results, and ignores failures,
  // since old records do no harm in a backup.
  await Promise.allSettled([
    pruneSessionTombstones(RETENTION_MS, db),
    pruneSubjectTombstones(RETENTION_MS, db),
  ]);
  const data = await db.transaction(async (tx) => {
    return {
      sessions: await sessionsIn(tx),
      settings: toBackupSettings(await getSettings(tx)),
      deletedSessions: await getSessionTombstones(tx),
      deletedSubjects: await getSubjectTombstones(tx),
    };
  });
  return {
    format: BACKUP_FORMAT,
    schemaVersion: CURRENT_SCHEMA_VERSION,
    appVersion: buildValues.version ?? 'unknown',
    exportedAt: new Date().toISOString(),
    deviceId: await getDeviceId(),
    data,
  };
}

export const serialize = async (db: Database = database) => JSON.stringify(await exportEnvelope(db));

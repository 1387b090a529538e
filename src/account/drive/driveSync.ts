import type { Queue } from '@/core/queue';
import type { Database } from '@/store/database';
import { getSettings } from '@/store/settings';
import { settingsText, toBackupSettings } from '../backup/backupSettings';
import { validate } from '../backup/envelope';
import { merge } from '../backup/merge';
import { exportEnvelope } from '../backup/serialize';
import { checkDatabase } from '../knownDatabase';
import { followReset } from '../resets';
import type { Values } from '../sync/syncState';
import type { DriveClient, DriveRemoteMeta } from './driveClient';
import {
  SYNC_DIRTY_KEY,
  SYNC_ERASED_KEY,
  SYNC_LAST_AT_KEY,
  SYNC_LAST_CHECK_KEY,
  SYNC_OVERWRITE_KEY,
  SYNC_REMOTE_FILE_KEY,
  SYNC_SETTINGS_KEY,
} from './driveKeys';

export interface DriveSyncResult {
  status: 'uploaded' | 'reconciled' | 'downloaded' | 'noop' | 'not_signed_in';
  /** The merge added sessions. */
  localChanged: boolean;
}

interface DriveServices {
  /** See `syncTurn`. */
  turn: Queue;
  drive: DriveClient;
  db: Database;
  values: Values;
  /** After every merge, for settings, deletions and renames may have come even without a session. */
  onMerged(): Promise<void>;
}

const localSettings = async (db: Database) => settingsText(toBackupSettings(await getSettings(db)));

/** Keeps the copy on the drive in step with the database. */
export function createDriveSync({ drive, db, values, turn, onMerged }: DriveServices) {
  let inFlight: Promise<DriveSyncResult> | undefined;
  let changes = 0;

  async function remember(fileId: string, exportedAt: string | null, settings: string): Promise<void> {
    // As text, "null" would sort after every date.
    if (exportedAt) await values.setItem(SYNC_LAST_AT_KEY, exportedAt);
    await values.setItem(SYNC_REMOTE_FILE_KEY, fileId);
    await values.setItem(SYNC_SETTINGS_KEY, settings);
  }

  async function upload(overFile?: string): Promise<void> {
    const erasedAt = await values.getItem(SYNC_OVERWRITE_KEY);
    const envelope = await exportEnvelope(db);
    const erased_at = Number(await values.getItem(SYNC_ERASED_KEY));
    const text = JSON.stringify({ ...envelope, erased_at });
    const fileId = await drive.uploadBackup(text, envelope.exportedAt, overFile);
    await remember(fileId, envelope.exportedAt, settingsText(envelope.data.settings));
    if ((await values.getItem(SYNC_OVERWRITE_KEY)) === erasedAt)
      await values.multiRemove([SYNC_OVERWRITE_KEY]);
  }

  /** Merges the copy, unless the data was erased while it was on its way, or before its writer heard of that. */
  async function adopt({ fileId }: DriveRemoteMeta) {
    const envelope = validate(await drive.downloadBackup(fileId));
    const { erased_at } = envelope;
    const isKnown = (await values.getItem(SYNC_REMOTE_FILE_KEY)) === fileId;
    const known = isKnown ? Number(await values.getItem(SYNC_ERASED_KEY)) : erased_at;
    if (erased_at < known) return undefined;
    if (erased_at > known) {
      await turn(() => followReset({ at: erased_at, aheadMs: 0 }, SYNC_SETTINGS_KEY, { db, values }));
    }
    await values.setItem(SYNC_ERASED_KEY, String(erased_at));
    const agreed = JSON.parse((await values.getItem(SYNC_SETTINGS_KEY)) ?? '{}');
    return db.transaction(async (tx) => {
      if (await values.getItem(SYNC_OVERWRITE_KEY)) return undefined;
      const { sessionsAdded, sessionsAfter } = await merge(envelope, 'merge', { settings: agreed }, tx);
      const settings = await localSettings(tx);
      return {
        localChanged: sessionsAdded > 0,
        isCopyBehind:
          settings !== settingsText(envelope.data.settings) || sessionsAfter > envelope.data.sessions.length,
        settings,
      };
    });
  }

  async function reconcile(): Promise<DriveSyncResult> {
    const copy = await drive.getRemoteMeta();
    const isDirty = (await values.getItem(SYNC_DIRTY_KEY)) === 'true';
    const merged = copy && !(await values.getItem(SYNC_OVERWRITE_KEY)) && (await adopt(copy));
    if (!merged) {
      await upload(copy?.fileId);
      return { status: 'uploaded', localChanged: false };
    }
    await onMerged();
    const { localChanged } = merged;
    if (isDirty || merged.isCopyBehind) {
      await upload(copy.fileId);
      return { status: localChanged ? 'reconciled' : 'uploaded', localChanged };
    }
    await remember(copy.fileId, copy.exportedAt, merged.settings);
    return { status: localChanged ? 'downloaded' : 'noop', localChanged };
  }

  async function syncOnce(): Promise<DriveSyncResult> {
    if (!(await drive.signInSilently())) return { status: 'not_signed_in', localChanged: false };
    const changesBefore = changes;
    await checkDatabase(db, values);
    const result = await reconcile();
    if (changes === changesBefore) await values.setItem(SYNC_DIRTY_KEY, 'false');
    await values.setItem(SYNC_LAST_CHECK_KEY, new Date().toISOString());
    return result;
  }

  return {
    async markDirty(): Promise<void> {
      changes += 1;
      await values.setItem(SYNC_DIRTY_KEY, 'true').catch(() => {});
    },

    /** Calls during a sync share it. */
    syncNow(): Promise<DriveSyncResult> {
      inFlight ??= syncOnce().finally(() => {
        inFlight = undefined;
      });
      return inFlight;
    },
  };
}

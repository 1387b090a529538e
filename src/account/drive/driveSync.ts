import type { Queue } from '@/core/queue';
import { SECOND_MS } from '@/core/time';
import { untilDone } from '@/core/untilDone';
import { withTimeout } from '@/core/withTimeout';
import type { Database } from '@/store/database';
import { getSettings } from '@/store/settings';
import { settingsText, toBackupSettings } from '../backup/backupSettings';
import { readWriters, validate, type Writers } from '../backup/envelope';
import { merge } from '../backup/merge';
import { exportEnvelope, getDeviceId } from '../backup/serialize';
import { checkDatabase } from '../knownDatabase';
import { followReset } from '../resets';
import type { Values } from '../sync/syncState';
import type { DriveClient, DriveRemoteMeta } from './driveClient';
import {
  DRIVE_DIRTY_KEY,
  DRIVE_ENABLED_KEY,
  DRIVE_LAST_AT_KEY,
  DRIVE_LAST_CHECK_KEY,
  DRIVE_OWNER_KEY,
  DRIVE_SETTINGS_KEY,
  DRIVE_WRITERS_KEY,
} from './driveKeys';

/**
 * How long a reset waits for the drive. After that, it assumes that the drive still has the copy that this
 * device last saw.
 */
const ASK_MS = 15 * SECOND_MS;

export interface DriveSyncResult {
  status: 'uploaded' | 'reconciled' | 'downloaded' | 'noop' | 'not_signed_in';
  /** Whether the merge added sessions. */
  localChanged: boolean;
}

interface DriveServices {
  /** See `syncTurn`. */
  turn: Queue;
  drive: DriveClient;
  db: Database;
  values: Values;
  /** Called after every merge: settings, deletions or renames may have come even without a new session. */
  onMerged(): Promise<void>;
  /** Runs server sync, if it is on. */
  syncAccount?(): Promise<void>;
}

const localSettings = async (db: Database) => settingsText(toBackupSettings(await getSettings(db)));

/**
 * Returns those writers in `known` whose last write isn't in the copy, because another device overwrote the
 * copy at the same time.
 */
const lostFrom = (copy: Writers, known: Writers): Writers =>
  Object.fromEntries(Object.entries(known).filter(([device, times]) => times > (copy[device] ?? 0)));

/** Syncs the database with the copy on the drive. */
export function createDriveSync({ drive, db, values, turn, onMerged, syncAccount }: DriveServices) {
  let inFlight: Promise<DriveSyncResult> | undefined;
  let changes = 0;

  const knownWriters = async () => readWriters(JSON.parse((await values.getItem(DRIVE_WRITERS_KEY)) ?? '{}'));

  async function remember(exportedAt: string, settings: object, writers: Writers): Promise<void> {
    await values.setItem(DRIVE_WRITERS_KEY, JSON.stringify(writers));
    await values.setItem(DRIVE_LAST_AT_KEY, exportedAt);
    await values.setItem(DRIVE_SETTINGS_KEY, settingsText(settings));
  }

  /** Returns null if the drive has no copy, and undefined if nobody is signed in to it. */
  async function findCopy(): Promise<DriveRemoteMeta | null | undefined> {
    const account = await drive.signInSilently();
    if (!account) return undefined;
    const owner = await values.getItem(DRIVE_OWNER_KEY);
    if (owner === null) await values.setItem(DRIVE_OWNER_KEY, account.email);
    else if (owner !== account.email) {
      // The stored values refer to the copy of another Google account.
      await db.script('UPDATE sessions SET drive_since = NULL; UPDATE settings SET drive_erased_at = NULL');
      await values.multiRemove([DRIVE_LAST_AT_KEY, DRIVE_SETTINGS_KEY, DRIVE_WRITERS_KEY]);
      await values.setItem(DRIVE_OWNER_KEY, account.email);
    }
    return drive.getRemoteMeta();
  }

  /**
   * Notes that the copy has had all sessions up to `lastId` since `exportedAt`. If a later time is stored, it
   * refers to a file that no longer exists, and is replaced.
   */
  const noteHeld = (exportedAt: number, lastId: number, tx: Database) =>
    tx.run(
      'UPDATE sessions SET drive_since = ?1 WHERE id <= ?2 AND IFNULL(drive_since > ?1, 1)',
      exportedAt,
      lastId,
    );

  const erasedAt = async () =>
    (await db.first<{ drive_erased_at: number | null }>('SELECT drive_erased_at FROM settings'))
      ?.drive_erased_at ?? 0;

  async function upload(copy: DriveRemoteMeta | null): Promise<void> {
    // Read before the export: if the student resets the data meanwhile, this file has to count as older than
    // the reset.
    const erased_at = await erasedAt();
    const last = await db.first<{ id: number }>('SELECT IFNULL(MAX(id), 0) AS id FROM sessions');
    const envelope = await exportEnvelope(db);
    // The copy's time always moves forward, whatever this device's clock says.
    const before = Math.max(erased_at, Date.parse(copy?.exportedAt ?? '') || 0);
    const now = Math.max(Date.parse(envelope.exportedAt), before + 1);
    const exportedAt = new Date(now).toISOString();
    const known = await knownWriters();
    const device = await getDeviceId(values);
    const writers = { ...known, [device]: 1 + (known[device] ?? 0) };
    const text = JSON.stringify({ ...envelope, exportedAt, erased_at, writers });
    await drive.uploadBackup(text, exportedAt, copy?.fileId);
    // Sessions that were added since `last` was read may not be in the file.
    await noteHeld(now, last!.id, db);
    await remember(exportedAt, envelope.data.settings, writers);
  }

  /** Applies a reset that the file's writer knew of, and this device doesn't. */
  async function followWriter(theirs: number): Promise<void> {
    if (theirs <= (await erasedAt())) return;
    await followReset('drive_since', theirs, { db, values });
    await db.run('UPDATE settings SET drive_erased_at = ?', theirs);
  }

  /** Merges the copy, or returns undefined if its writer didn't know of a reset that this device knows of. */
  async function adopt({ fileId }: DriveRemoteMeta) {
    const isDirty = (await values.getItem(DRIVE_DIRTY_KEY)) === 'true';
    const envelope = validate(await drive.downloadBackup(fileId));
    const { sessions, settings } = envelope.data;
    // The reset on another device may have erased the server's copy too, so run server sync first: it deletes
    // the sessions here that were shared only with the server. Otherwise they would be uploaded to the drive,
    // and erased there later.
    if (envelope.erased_at > (await erasedAt())) await syncAccount?.();
    return turn(async () => {
      await followWriter(envelope.erased_at);
      if (envelope.erased_at < (await erasedAt())) return undefined;
      const agreed = JSON.parse((await values.getItem(DRIVE_SETTINGS_KEY)) ?? '{}');
      const lost = lostFrom(envelope.writers, await knownWriters());
      const merged = await db.transaction(async (tx) => {
        const { sessionsAdded, sessionsAfter } = await merge(envelope, 'merge', { settings: agreed }, tx);
        const isCopyBehind =
          isDirty ||
          Object.keys(lost).length > 0 ||
          (await localSettings(tx)) !== settingsText(settings) ||
          sessionsAfter > sessions.length;
        if (!isCopyBehind) await noteHeld(Date.parse(envelope.exportedAt), Number.MAX_SAFE_INTEGER, tx);
        return { localChanged: sessionsAdded > 0, isCopyBehind };
      });
      await remember(envelope.exportedAt, settings, { ...envelope.writers, ...lost });
      return merged;
    });
  }

  async function reconcile(copy: DriveRemoteMeta | null): Promise<DriveSyncResult> {
    const merged = copy && (await adopt(copy));
    if (!merged) {
      await upload(copy);
      return { status: 'uploaded', localChanged: false };
    }
    await onMerged();
    const { localChanged, isCopyBehind } = merged;
    if (isCopyBehind) {
      await upload(copy);
      return { status: localChanged ? 'reconciled' : 'uploaded', localChanged };
    }
    return { status: localChanged ? 'downloaded' : 'noop', localChanged };
  }

  async function syncOnce(): Promise<DriveSyncResult> {
    const copy = await findCopy();
    if (copy === undefined) return { status: 'not_signed_in', localChanged: false };
    const changesBefore = changes;
    await checkDatabase(db, values);
    const result = await reconcile(copy);
    if (changes === changesBefore) await values.setItem(DRIVE_DIRTY_KEY, 'false');
    await values.setItem(DRIVE_LAST_CHECK_KEY, new Date().toISOString());
    return result;
  }

  return {
    async markDirty(): Promise<void> {
      changes += 1;
      const own = changes;
      await untilDone(
        'noting a change for the drive',
        () => values.setItem(DRIVE_DIRTY_KEY, 'true'),
        () => changes === own,
      );
    },

    /** Returns when the copy on the drive was written, if backup is on and the drive responds in time. */
    async askTime(): Promise<string | null | undefined> {
      if ((await values.getItem(DRIVE_ENABLED_KEY)) !== 'true') return undefined;
      const copy = await withTimeout(findCopy(), ASK_MS, 'Drive reset').catch(() => null);
      return copy?.exportedAt;
    },

    /** A call during a sync returns the result of that sync. */
    syncNow(): Promise<DriveSyncResult> {
      inFlight ??= syncOnce().finally(() => {
        inFlight = undefined;
      });
      return inFlight;
    },
  };
}

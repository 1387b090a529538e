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

/** A reset waits no longer for the drive, and goes by the file that this device last saw. */
const ASK_MS = 15 * SECOND_MS;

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
  /** Has the account's copy synced, while somebody is signed in. */
  syncAccount?(): Promise<void>;
}

const localSettings = async (db: Database) => settingsText(toBackupSettings(await getSettings(db)));

/** What this device has read of writers that the copy doesn't know of: another one wrote over it at the same time. */
const lostFrom = (copy: Writers, known: Writers): Writers =>
  Object.fromEntries(Object.entries(known).filter(([device, times]) => times > (copy[device] ?? 0)));

/** Keeps the copy on the drive in step with the database. */
export function createDriveSync({ drive, db, values, turn, onMerged, syncAccount }: DriveServices) {
  let inFlight: Promise<DriveSyncResult> | undefined;
  let changes = 0;

  const knownWriters = async () => readWriters(JSON.parse((await values.getItem(DRIVE_WRITERS_KEY)) ?? '{}'));

  async function remember(exportedAt: string, settings: object, writers: Writers): Promise<void> {
    await values.setItem(DRIVE_WRITERS_KEY, JSON.stringify(writers));
    await values.setItem(DRIVE_LAST_AT_KEY, exportedAt);
    await values.setItem(DRIVE_SETTINGS_KEY, settingsText(settings));
  }

  /** Null where the drive has none, undefined while nobody is signed in. */
  async function findCopy(): Promise<DriveRemoteMeta | null | undefined> {
    const account = await drive.signInSilently();
    if (!account) return undefined;
    const owner = await values.getItem(DRIVE_OWNER_KEY);
    if (owner === null) await values.setItem(DRIVE_OWNER_KEY, account.email);
    else if (owner !== account.email) {
      // Whatever is known is about another account's copy.
      await db.script('UPDATE sessions SET drive_since = NULL; UPDATE settings SET drive_erased_at = NULL');
      await values.multiRemove([DRIVE_LAST_AT_KEY, DRIVE_SETTINGS_KEY, DRIVE_WRITERS_KEY]);
      await values.setItem(DRIVE_OWNER_KEY, account.email);
    }
    return drive.getRemoteMeta();
  }

  /** The copy of that time has all sessions up to this one. A later mark is about a file that is gone. */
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
    // First, for a reset from now on means what is exported here.
    const erased_at = await erasedAt();
    const last = await db.first<{ id: number }>('SELECT IFNULL(MAX(id), 0) AS id FROM sessions');
    const envelope = await exportEnvelope(db);
    // The drive's time goes on, whatever this device's clock says.
    const before = Math.max(erased_at, Date.parse(copy?.exportedAt ?? '') || 0);
    const now = Math.max(Date.parse(envelope.exportedAt), before + 1);
    const exportedAt = new Date(now).toISOString();
    const known = await knownWriters();
    const device = await getDeviceId(values);
    const writers = { ...known, [device]: 1 + (known[device] ?? 0) };
    const text = JSON.stringify({ ...envelope, exportedAt, erased_at, writers });
    await drive.uploadBackup(text, exportedAt, copy?.fileId);
    // What came meanwhile isn't in the file.
    await noteHeld(now, last!.id, db);
    await remember(exportedAt, envelope.data.settings, writers);
  }

  /** Follows a reset that the file's writer knew of and this device doesn't. */
  async function followWriter(theirs: number): Promise<void> {
    if (theirs <= (await erasedAt())) return;
    await followReset('drive_since', theirs, { db, values });
    await db.run('UPDATE settings SET drive_erased_at = ?', theirs);
  }

  /** Merges the copy, unless its writer hadn't heard of a reset that this device knows of. */
  async function adopt({ fileId }: DriveRemoteMeta) {
    const isDirty = (await values.getItem(DRIVE_DIRTY_KEY)) === 'true';
    const envelope = validate(await drive.downloadBackup(fileId));
    const { sessions, settings } = envelope.data;
    // The account's copy was erased before. What only that one held would now go up to the drive, and be erased there later.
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

    /** When the file on the drive was written, if the drive is in use and says so in time. */
    async askTime(): Promise<string | null | undefined> {
      if ((await values.getItem(DRIVE_ENABLED_KEY)) !== 'true') return undefined;
      const copy = await withTimeout(findCopy(), ASK_MS, 'Drive reset').catch(() => null);
      return copy?.exportedAt;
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

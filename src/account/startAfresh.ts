import type { CloudRequest } from '@/core/accountScope';
import { CloudError, cloudRequest } from '@/core/api';
import { kvStore } from '@/core/kvStore';
import { replaceDamagedDatabase } from '@/store/damagedDatabase';
import { type Database, database, isDatabaseDamaged } from '@/store/database';
import { dataChanged } from '@/timer/signals';
import { askDriveTime } from './drive/driveBackup';
import { DRIVE_ENABLED_KEY } from './drive/driveKeys';
import { hasOwner } from './identity/deviceOwner';
import { checkDatabase, forgetDatabase } from './knownDatabase';
import { refreshAfterRemoteChange } from './refreshApp';
import { forgetSharedSettings, noteDriveCopy } from './resets';
import { pull } from './sync/pull';
import { ERASED_KEY, forgetCloudPosition, type Values } from './sync/syncState';
import { syncTurn } from './syncTurn';

interface Services {
  readonly db: Database;
  readonly values: Values;
  /** Left out while server sync is off. */
  readonly request?: CloudRequest;
  askDriveTime(): Promise<string | null | undefined>;
}

/**
 * Erases the account's copy. Before that, this device pulls what it lacks, and treats all its data as if it
 * came from a file: if the response is lost or the app is killed, the student still has everything, and it is
 * uploaded again.
 */
async function deleteCloudData(request: CloudRequest, { db, values }: Services): Promise<void> {
  await checkDatabase(db, values);
  await pull({ db, values, request, told: {}, localChanged: false, isJudged: true });
  await db.run('UPDATE sessions SET server_since = NULL, drive_since = NULL');
  await forgetCloudPosition(db, values);
  await forgetSharedSettings(values);
  const { erased_at } = await request<{ erased_at: number }>('/api/sync/data', { method: 'DELETE' });
  await values.setItem(ERASED_KEY, String(erased_at));
}

/**
 * Erases the account's copy, has the next sync overwrite the drive's, and then calls `wipe`, which wipes or
 * replaces the data on this device. That comes last, so that nothing can fail after it.
 */
export async function eraseCopiesAndWipe<Result>(
  wipe: () => Promise<Result>,
  services: Services,
): Promise<Result> {
  const { request, values } = services;
  if (request) await deleteCloudData(request, services);
  await noteDriveCopy(services, await services.askDriveTime());
  await forgetSharedSettings(values);
  return wipe();
}

/** If the database is too damaged for the work, replaces it and does the work on the new one. */
async function onSoundDatabase<Result>(work: () => Promise<Result>): Promise<Result> {
  try {
    return await work();
  } catch (error) {
    if (error instanceof CloudError || !(await isDatabaseDamaged())) throw error;
    await replaceDamagedDatabase();
    return work();
  }
}

/** Wipes or replaces all data, so that neither server sync nor the drive brings the old data back. */
export const startAfresh = <Result>(isSyncOn: boolean, wipe: () => Promise<Result>) =>
  syncTurn(() =>
    onSoundDatabase(() =>
      eraseCopiesAndWipe(wipe, {
        db: database,
        values: kvStore,
        request: isSyncOn ? cloudRequest : undefined,
        askDriveTime,
      }),
    ).catch(async (error) => {
      // Shows what was pulled before the failure, and starts sync, because the server may have erased its
      // copy.
      await refreshAfterRemoteChange();
      dataChanged.emit();
      throw error;
    }),
  );

/**
 * Whether a reset also deletes the data on the student's other devices. With server sync it does. Through the
 * drive's copy alone, it does only if no account has the data too: a reset while signed out leaves the
 * account's copy, which brings the data back to devices that are signed in.
 */
export const reachesOtherDevices = async (isSyncOn: boolean) =>
  isSyncOn || ((await kvStore.getItem(DRIVE_ENABLED_KEY)) === 'true' && !(await hasOwner()));

/** Replaces a damaged database. The next sync brings back what the server and the drive have. */
export const recoverDatabase = () =>
  syncTurn(async () => {
    // Must come first: a device that still counts as synced wouldn't pull what the new database lacks, and
    // would upload the gaps as changes.
    await forgetDatabase(kvStore);
    await replaceDamagedDatabase();
  });

import { cloudRequest } from '@/core/api';
import { kvStore } from '@/core/kvStore';
import { database } from '@/store/database';
import { forgetCloudPosition } from './sync/syncState';

/** Erases the server's copy of the user's data. Whatever the device still holds at the next sync goes up again. */
export async function deleteCloudData(): Promise<void> {
  // First, for the copy may be gone although no answer says so.
  await forgetCloudPosition(database, kvStore);
  await cloudRequest('/api/sync/data', { method: 'DELETE' });
}

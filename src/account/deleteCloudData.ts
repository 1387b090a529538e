import { cloudRequest } from '@/core/api';
import { kvStore } from '@/core/kvStore';

/** Erases the server's copy of the user's data, and how far it had been synced. */
export async function deleteCloudData(): Promise<void> {
  await cloudRequest('/api/sync/data', { method: 'DELETE' });
  await kvStore.multiRemove(['cloud_last_seq', 'cloud_settings_snapshot']);
}

import { kvStore } from '@/core/kvStore';
import { files } from '@/platform/files';
import { studyTimer } from '@/timer/device';

const CHECKED_KEY = 'alarm_address_checked';

/**
 * Removes an alarm sound that this phone doesn't have. Android's own backup brings the database to a new
 * phone, and with it the address of a sound on the old one. The key-value store stays behind, so this runs
 * once on each phone.
 */
export async function forgetForeignAlarm(): Promise<void> {
  if (await kvStore.getItem(CHECKED_KEY)) return;
  const { settings, saveSettings } = studyTimer.snapshots.getState();
  const uri = settings.focus_alarm_uri;
  const isLost = /^(file|content):/.test(uri) && !(await files.exists(uri).catch(() => false));
  if (isLost && !(await saveSettings({ focus_alarm_uri: '', focus_alarm_name: '' })))
    throw new Error('The alarm could not be changed');
  await kvStore.setItem(CHECKED_KEY, '1');
}

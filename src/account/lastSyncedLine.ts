/*
 * Words the time since the last sync in the largest unit that is full, from minutes to days,
 * rounded down: 119 seconds give 1 minute.
 */
import type { Translate } from '@/core/i18n';
import { DAY_MS, HOUR_MS, MINUTE_MS } from '@/core/time';

/** `at` is epoch milliseconds or an ISO text. */
export function lastSyncedLine(at: string | number | null, t: Translate, now = Date.now()): string {
  // NaN replaces null because `new Date(null)` would be the start of 1970. A text that is no date
  // ends up as NaN too.
  const age = now - new Date(at ?? Number.NaN).getTime();
  if (Number.isNaN(age)) return t('settings.backup.syncedNever');
  // A time in the future gives a negative age and also lands here.
  if (age < MINUTE_MS) return t('settings.backup.syncedJustNow');
  if (age < HOUR_MS) return t('settings.backup.syncedMins', { count: Math.floor(age / MINUTE_MS) });
  if (age < DAY_MS) return t('settings.backup.syncedHours', { count: Math.floor(age / HOUR_MS) });
  return t('settings.backup.syncedDays', { count: Math.floor(age / DAY_MS) });
}

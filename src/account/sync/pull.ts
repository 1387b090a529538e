import { logger } from '@/core/logger';
import { deviceLocale } from '@/platform/deviceLocale';
import type { Database } from '@/store/database';
import { getSettings } from '@/store/settings';
import { settingsText, toBackupSettings } from '../backup/backupSettings';
import { readBackupData } from '../backup/envelope';
import { merge } from '../backup/merge';
import { followReset } from '../resets';
import type { Exchange } from './exchange';
import type { SyncPullPage } from './protocol';
import { EPOCH_KEY, ERASED_KEY, forgetCloudPosition, POSITION_KEY, SNAPSHOT_KEY } from './syncState';

const MAX_PAGES = 100;

/**
 * If this device and the account's copy know of different resets, applies the later one to both and returns
 * true: everything then has to be pulled again.
 */
async function agreeOnReset(exchange: Exchange, { erased_at: theirs }: SyncPullPage) {
  const { db, values, request } = exchange;
  const noted = await values.getItem(ERASED_KEY);
  // Without `ERASED_KEY`, a device is either new to the account and has no reset to apply, or was restored by
  // Android's backup, with old sessions that a reset may have erased since.
  const isNew = !(await db.first('SELECT 1 FROM sessions WHERE server_since NOT NULL LIMIT 1'));
  const ours = Number(noted ?? (isNew ? theirs : 0));
  if (ours > theirs) {
    logger.info('[cloud] the server went back to a copy from before the last reset');
    await request(`/api/sync/data?erased_at=${ours}`, { method: 'DELETE' });
  } else if (theirs > ours) {
    await followReset('server_since', theirs, exchange);
    await values.setItem(ERASED_KEY, String(theirs));
    exchange.localChanged = true;
  } else if (noted === null) await values.setItem(ERASED_KEY, String(theirs));
  return theirs !== ours;
}

/**
 * If the server's copy is a different one than this device knew, prepares to sync everything again, and
 * returns true.
 */
async function adoptEpoch({ db, values }: Exchange, epoch: string): Promise<boolean> {
  const known = await values.getItem(EPOCH_KEY);
  if (known === epoch) return false;
  if (known !== null)
    logger.info('[cloud] the cloud copy was reset on the server; uploading everything again');
  // Needed even if no epoch was known: in a database that Android restored, the rows are marked as uploaded,
  // but this account may lack them.
  await forgetCloudPosition(db, values);
  // Stored last, so that a killed app notices the change again.
  await values.setItem(EPOCH_KEY, epoch);
  return true;
}

export async function mergePage(
  exchange: Exchange,
  page: Partial<SyncPullPage>,
  db: Database,
): Promise<void> {
  const snapshot = await exchange.values.getItem(SNAPSHOT_KEY);
  await db.transaction(async (tx) => {
    const local = toBackupSettings(await getSettings(tx));
    const given = page.settings?.data ?? { ...local, ...page.readBy };
    // When a device first syncs with the account, the account's settings win.
    const agreed = snapshot === null ? 'theirs' : JSON.parse(snapshot);
    await merge(
      { data: readBackupData({ ...page, settings: given }) },
      'merge',
      { cloudPull: true, settings: page.settings ? agreed : 'ours' },
      tx,
    );
  });
  exchange.localChanged = true;
}

async function applyPage(exchange: Exchange, page: SyncPullPage): Promise<void> {
  await mergePage(exchange, page, exchange.db);
  if (page.settings) await exchange.values.setItem(SNAPSHOT_KEY, settingsText(page.settings.data));
}

const carriesAnything = ({ settings, ...lists }: SyncPullPage) =>
  settings !== undefined ||
  [lists.sessions, lists.deletedSessions, lists.deletedSubjects].some((list) => list.length > 0);

/**
 * Requests the next page. Also sends the device's time zone, by which friends' boards find the student's day.
 * Sends it again only once it has changed: otherwise a device that was left at home would keep changing the
 * account's time zone back.
 */
async function ask({ request, told }: Exchange, position: number): Promise<SyncPullPage> {
  const { timeZone } = deviceLocale();
  const place = timeZone && timeZone !== told.timeZone ? `&tz=${encodeURIComponent(timeZone)}` : '';
  const page = await request<SyncPullPage>(`/api/sync/pull?since=${position}${place}`);
  told.timeZone = timeZone;
  return page;
}

/** Merges what has changed on the server. Returns whether that was all of it. */
export async function pull(exchange: Exchange): Promise<boolean> {
  const { values } = exchange;
  let position = Number(await values.getItem(POSITION_KEY)) || 0;
  for (let pages = 0; pages < MAX_PAGES; pages++) {
    const page = await ask(exchange, position);
    if (await agreeOnReset(exchange, page)) {
      position = 0;
      continue;
    }
    if (page.epoch != null && (await adoptEpoch(exchange, String(page.epoch))) && position > 0) {
      position = 0;
      continue;
    }
    if (carriesAnything(page)) await applyPage(exchange, page);
    position = page.seq;
    await values.setItem(POSITION_KEY, String(position));
    if (!page.hasMore) return true;
  }
  return false;
}

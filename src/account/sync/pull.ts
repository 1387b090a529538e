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
 * Makes this device and the account's copy follow the later of the resets that each knows of. Tells whether they knew
 * of different ones: then the copy has to be read anew.
 */
async function agreeOnReset(exchange: Exchange, { erased_at: theirs }: SyncPullPage) {
  const { db, values, request } = exchange;
  const noted = await values.getItem(ERASED_KEY);
  // A device that is new to the account has nothing to follow. But Android's backup brings the database alone.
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

/** Tells whether this is another copy than the one that the device knew. */
async function adoptEpoch({ db, values }: Exchange, epoch: string): Promise<boolean> {
  const known = await values.getItem(EPOCH_KEY);
  if (known === epoch) return false;
  if (known !== null)
    logger.info('[cloud] the cloud copy was reset on the server; uploading everything again');
  // Also at the first epoch: in a database that Android restored, the rows are marked as uploaded.
  await forgetCloudPosition(db, values);
  // Last, so that after a kill the change is noticed again.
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
    // Where they meet for the first time, the account's settings win.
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
 * Asks for the next page, and tells the device's time zone: on friends' boards the student's day begins by that. It is
 * told only when it is new, since a device that was left at home goes on asking.
 */
async function ask({ request, told }: Exchange, position: number): Promise<SyncPullPage> {
  const { timeZone } = deviceLocale();
  const place = timeZone && timeZone !== told.timeZone ? `&tz=${encodeURIComponent(timeZone)}` : '';
  const page = await request<SyncPullPage>(`/api/sync/pull?since=${position}${place}`);
  told.timeZone = timeZone;
  return page;
}

/** Merges what changed on the server. Tells whether that was all of it. */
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

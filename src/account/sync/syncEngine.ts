import type { AccountScope } from '@/core/accountScope';
import { CloudError } from '@/core/api';
import { logger } from '@/core/logger';
import type { Queue } from '@/core/queue';
import { DAY_MS } from '@/core/time';
import { untilDone } from '@/core/untilDone';
import type { Database } from '@/store/database';
import { checkDatabase } from '../knownDatabase';
import type { CloudSyncStatus, SyncRequest } from '../useCloudSync';
import { type Exchange, unsentSettings } from './exchange';
import { ERASED } from './protocol';
import { pull } from './pull';
import { push } from './push';
import {
  EPOCH_KEY,
  forgetCloudPosition,
  LAST_SYNC_KEY,
  POSITION_KEY,
  RECHECKED_KEY,
  type Values,
} from './syncState';

const RECHECK_MS = 7 * DAY_MS;

export interface SyncServices {
  db: Database;
  values: Values;
  /** Exchanges and the reset after a sign-out take their turns in it, so none outlasts a reset. */
  turn: Queue;
  publish(status: CloudSyncStatus): void;
  /** Whether the server has yet to hear what was done to the shared timer here: it can't judge that run's sessions. */
  hasQueuedTimerCommands?(): boolean;
  /** After an exchange that changed local data. It must not announce a local change, or devices sync without end. */
  onRemoteChange(): Promise<void>;
  /** The server has judged what this device has, or can't be reached. */
  onJudged?(): Promise<void>;
}

/** Keeps the database in step with the server, for as long as the user's scope is open. */
export function createSyncEngine(scope: AccountScope, services: SyncServices) {
  const { db, values, turn } = services;
  let inFlight: Promise<void> | undefined;
  let followUp: { pull: boolean } | undefined;
  let lastPullStart = 0;
  /** False once sessions were sent before the timer's part in them was. A pull after that tells what came of them. */
  let isJudged = true;
  const told: Exchange['told'] = {};
  /** Whether a pull has come to its end. Before, the stored position may be another account's. */
  let hasCaughtUp = false;

  const publish = (status: CloudSyncStatus) => scope.isOpen() && services.publish(status);
  const lastSync = async () => Number(await values.getItem(LAST_SYNC_KEY)) || null;

  /** An earlier version may have marked sessions as sent that never arrived, so the latest go up once more. */
  async function recheckRecentOnce(): Promise<void> {
    if (await values.getItem(RECHECKED_KEY)) return;
    await db.run(
      'UPDATE sessions SET cloud_dirty = IFNULL(cloud_dirty, 0) + 1 WHERE start_time >= ?',
      Date.now() - RECHECK_MS,
    );
    await values.setItem(RECHECKED_KEY, '1');
  }

  async function pullAndPush(exchange: Exchange, isPullAsked: boolean): Promise<void> {
    let settings = await unsentSettings(exchange);
    // Settings go up whole, so they must know of the subjects that other devices deleted.
    if (isPullAsked || !hasCaughtUp || settings || (await values.getItem(POSITION_KEY)) === null) {
      lastPullStart = Date.now();
      hasCaughtUp = false;
      const isAllTold = !services.hasQueuedTimerCommands?.();
      hasCaughtUp = await pull(exchange);
      if (!hasCaughtUp) return;
      if (isAllTold) isJudged = true;
      settings = await unsentSettings(exchange);
    }
    await recheckRecentOnce();
    if (!(await push(exchange, settings))) followUp ??= { pull: false };
    isJudged &&= exchange.isJudged;
  }

  /** Tells whether the server has judged all that was sent; undefined when it could not be reached. */
  async function exchangeOnce(isPullAsked: boolean): Promise<boolean | undefined> {
    if (!scope.isOpen()) return undefined;
    const exchange: Exchange = {
      db,
      values,
      request: scope.request,
      hasQueuedTimerCommands: services.hasQueuedTimerCommands,
      told,
      localChanged: false,
      isJudged: true,
    };
    let lastSyncedAt: number | null = null;
    try {
      lastSyncedAt = await lastSync();
      publish({ state: 'syncing', lastSyncedAt });
      await checkDatabase(db, values);
      try {
        await pullAndPush(exchange, isPullAsked);
      } finally {
        // What a failed exchange has merged is to be shown, too.
        if (exchange.localChanged) await services.onRemoteChange();
      }
      const now = Date.now();
      await values.setItem(LAST_SYNC_KEY, String(now));
      publish({ state: 'idle', lastSyncedAt: now });
      return isJudged;
    } catch (error) {
      const code = error instanceof CloudError ? error.code : 'unknown';
      if (code === ERASED) followUp = { pull: true };
      logger.warn('[cloud] sync failed:', code, error);
      publish({ state: 'error', lastSyncedAt, code });
      return undefined;
    }
  }

  /** One exchange at a time; calls meanwhile make one more. Never rejects. */
  function syncNow({ pull = true, after }: SyncRequest = {}): Promise<void> {
    // One that lies ahead began before the clock was set back.
    const hasPulled = after !== undefined && lastPullStart >= after && lastPullStart <= Date.now();
    if (pull && hasPulled) return inFlight ?? Promise.resolve();
    if (inFlight) {
      followUp = { pull: pull || (followUp?.pull ?? false) };
      return inFlight;
    }
    inFlight = turn(() => exchangeOnce(pull)).then((wasJudged) => {
      const next = followUp;
      inFlight = undefined;
      followUp = undefined;
      if (next) void syncNow(next);
      if (wasJudged ?? !next) void services.onJudged?.();
    });
    return inFlight;
  }

  turn(async () => publish({ state: 'idle', lastSyncedAt: await lastSync() })).catch(() => {});

  // After a sign-out the position is forgotten, so that the next account gets the whole history.
  scope.onClose(() => {
    services.publish({ state: 'idle', lastSyncedAt: null });
    const forget = async () => {
      await forgetCloudPosition(db, values);
      await values.multiRemove([LAST_SYNC_KEY, EPOCH_KEY]);
    };
    void untilDone('the reset of the sync state', () => turn(forget));
  });

  return { syncNow };
}

export type SyncEngine = ReturnType<typeof createSyncEngine>;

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
  /** See `syncTurn`. After a sign-out, the sync state is forgotten in this queue too. */
  turn: Queue;
  publish(status: CloudSyncStatus): void;
  /**
   * Whether the timer still has commands to send, which the server needs to judge the sessions of its run.
   */
  hasQueuedTimerCommands?(): boolean;
  /** Called after an exchange changed local data. Must not emit `dataChanged`, or devices sync endlessly. */
  onRemoteChange(): Promise<void>;
  /**
   * Called when the server has confirmed or corrected all sent sessions, or when a sync has failed and isn't
   * repeated at once.
   */
  onJudged?(): Promise<void>;
}

/** Syncs the database with the server until the user's scope closes. */
export function createSyncEngine(scope: AccountScope, services: SyncServices) {
  const { db, values, turn } = services;
  let inFlight: Promise<void> | undefined;
  let followUp: { pull: boolean } | undefined;
  let lastPullStart = 0;
  /**
   * False once a push was sent before the timer's commands. A pull after those commands sets it to true
   * again, because it brings the server's corrections.
   */
  let isJudged = true;
  const told: Exchange['told'] = {};
  /**
   * Whether the last pull was complete. False at first, so that the first exchange pulls: the stored position
   * may be another account's.
   */
  let hasCaughtUp = false;

  const publish = (status: CloudSyncStatus) => scope.isOpen() && services.publish(status);
  const lastSync = async () => Number(await values.getItem(LAST_SYNC_KEY)) || null;

  /** Uploads recent sessions again: earlier versions may have marked some as sent that never arrived. */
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
    // Unsent settings need a pull first: they are uploaded as a whole, so they have to include other devices'
    // changes.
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

  /**
   * Pulls and pushes once. Returns whether the server has judged all that was sent, or undefined if the
   * exchange failed.
   */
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
        // Data that a failed exchange has merged is shown too.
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

  /** Runs one exchange at a time. Calls during an exchange lead to one more after it. Never rejects. */
  function syncNow({ pull = true, after }: SyncRequest = {}): Promise<void> {
    // If `lastPullStart` lies ahead, the clock was set back since, and that pull doesn't count.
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

  // After a sign-out the position is forgotten, so that the next sign-in pulls and uploads everything.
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

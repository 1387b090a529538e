/*
 * Keeps what the server knows of a user in step with the device. A refresh asks the server who can
 * see the data and what is shared, then schedules a run that compares the sessions with a stored
 * ledger and sends the differences. Presence has its own queue and one stored report, which each
 * run also tries to send. What has been sent is noted in the key-value store, so a run after a
 * failure continues from there. Closing the scope stops the feed and removes its entries.
 */
import { createStore } from 'zustand';
import type { AccountScope } from '@/core/accountScope';
import { isRefusal, passRefusal } from '@/core/api';
import { kvStore } from '@/core/kvStore';
import { later } from '@/core/later';
import { logger } from '@/core/logger';
import { createQueue } from '@/core/queue';
import { HOUR_MS, isWithin, MINUTE_MS, SECOND_MS } from '@/core/time';
import { untilDone, whenAnswered } from '@/core/untilDone';
import { dayKeyFor, shiftDay } from '@/utils/dayKeys';
import type { DayKey, SessionRow } from '@/utils/rows';
import { activityOf, capped, signatureOf, totalsOf, WINDOW_DAYS, WINDOW_MS } from './feedReports';
import type { GroupSummary, PresenceReport, SharingSettings } from './records';
import { readStored } from './storedJson';

const STATE_KEY = 'group_feed_state_v1';
const PRESENCE_KEY = 'group_feed_presence_v1';
/**
 * Holds a signature for each item that the server has taken or refused for good, under the item's
 * key.
 */
const SENT_KEY = 'group_feed_sent_v1';
const TOTALS_KEY = 'group_feed_totals_v1';

const STATE_LASTS_MS = 10 * MINUTE_MS;
const PRESENCE_LASTS_MS = 5 * MINUTE_MS;
const TOTALS_LAST_MS = 6 * HOUR_MS;
const RECONCILE_DELAY_MS = 3 * SECOND_MS;
const RETRY_MS = MINUTE_MS / 2;

export interface GroupFeedState {
  /** The user whose state this is. It stays stored if their sign-in ends while the app is closed. */
  userId: string;
  /** Whether anyone can see what this feed sends: a group, or the users of the global leaderboard. */
  active: boolean;
  shareSubjects: boolean;
  shareLive: boolean;
  groups: number;
  checkedAt: number;
}

interface FeedDevice {
  sessionsIn(first: DayKey, last: DayKey): Promise<SessionRow[]>;
  timeZone(): string | undefined;
}

/**
 * Makes a handler that treats a refusal with this status as done and throws everything else again,
 * which ends the caller's loop.
 */
const except = (status: number) => (error: unknown) => {
  if (!isRefusal(error) || error.status !== status) throw error;
};

/**
 * Reports to the server what one user's groups may see, if the account's sync is off. It doesn't follow the
 * timer by itself: `GroupFeedBridge` calls it.
 */
export function createGroupFeed(scope: AccountScope, device: FeedDevice) {
  const state = createStore<GroupFeedState | null>(() => null);
  // State stored by another user is ignored, so the feed then stays inactive until a refresh
  // succeeds.
  const loaded = readStored<GroupFeedState>(STATE_KEY).then((stored) => {
    if (stored?.userId === scope.userId) state.setState(stored, true);
  });
  const inTurn = createQueue();
  let isEnabled = false;
  let cancelReconcile = () => {};
  let running: Promise<void> | undefined;
  let isAskedAgain = false;
  let refreshes = 0;

  const post = (path: string, body: string) => scope.request(path, { method: 'POST', body });
  // Writes nothing once the scope is closed, so that a run which outlasts the sign-out doesn't
  // restore what `resetGroupFeed` removes.
  const store = (key: string, value: object) => scope.isOpen() && kvStore.setItem(key, JSON.stringify(value));

  async function activeState(): Promise<GroupFeedState | null> {
    await loaded;
    return isEnabled && state.getState()?.active ? state.getState() : null;
  }

  /**
   * Stores the given report, if any, and sends the stored one. Calls wait for each other, so that none
   * removes a report that it didn't send.
   */
  async function flushPresence(report?: PresenceReport): Promise<void> {
    // Taken before the wait in the queue, so that the waiting counts towards the report's age.
    const at = Date.now();
    await inTurn(async () => {
      if (report) await store(PRESENCE_KEY, { ...report, at });
      const shared = await activeState();
      const pending = await readStored<PresenceReport & { at: number }>(PRESENCE_KEY);
      if (!shared || !pending) return;
      // A report older than five minutes, or one that no group could see, is removed below without
      // being sent.
      if (shared.groups > 0 && Date.now() - pending.at <= PRESENCE_LASTS_MS) {
        const { status, startedAt, elapsedBefore, subject } = pending;
        const body = {
          status,
          startedAt,
          elapsedBefore: capped(elapsedBefore),
          subject: shared.shareSubjects ? subject : null,
        };
        // Most refusals are final, so the report is removed as if it had been sent. After a 429 or
        // a failure that isn't a refusal it stays stored for the next try.
        await post('/api/presence', JSON.stringify(body)).catch((error) => {
          if (!isRefusal(error) || error.status === 429) throw error;
        });
      }
      if (scope.isOpen()) await kvStore.removeItem(PRESENCE_KEY);
    }).catch((error) => {
      logger.debug('[groups] presence kept:', error);
      scheduleGroupReconcile(RETRY_MS);
    });
  }

  async function sendActivity(sessions: SessionRow[], now: number, shareSubjects: boolean): Promise<void> {
    const items = activityOf(sessions, now, shareSubjects);
    // A missing or damaged ledger counts as empty, so every item in the window is sent again.
    const ledger = new Map(Object.entries((await readStored<Record<string, string>>(SENT_KEY)) ?? {}));
    try {
      for (const [key, item] of items) {
        if (ledger.get(key) === signatureOf(item)) continue;
        // An item refused with 400 enters the ledger too, and is tried again only when its
        // signature changes.
        await post('/api/activity', JSON.stringify(item)).catch(except(400));
        ledger.set(key, signatureOf(item));
      }
      for (const key of [...ledger.keys()].filter((key) => !items.has(key))) {
        // A key is the item's time as text. An item that is gone but still within the window was
        // removed by the user or is no longer reported, so the server must delete it. One that has
        // merely grown too old is just dropped from the ledger.
        if (Number(key) >= now - WINDOW_MS) {
          await scope.request(`/api/activity/${Number(key)}`, { method: 'DELETE' }).catch(except(404));
        }
        ledger.delete(key);
      }
    } finally {
      // Also runs after a failure. If the third of five items fails, the first two are noted and
      // the next run begins with the third.
      await store(SENT_KEY, Object.fromEntries(ledger));
    }
  }

  async function doReconcile(): Promise<void> {
    const shared = await activeState();
    if (!shared) return;
    // Handles its own failures, so an unsent presence doesn't hold up the sessions.
    await flushPresence();
    const now = Date.now();
    const today = dayKeyFor(now);
    const sessions = await device.sessionsIn(shiftDay(today, -WINDOW_DAYS), today);
    // Without groups there is only the global leaderboard, which needs just the totals.
    if (shared.groups > 0) await sendActivity(sessions, now, shared.shareSubjects);

    const body = JSON.stringify(totalsOf(sessions, today, device.timeZone()));
    const sent = await readStored<{ body: string; at: number }>(TOTALS_KEY);
    // Unchanged totals sent at 9:00 are skipped up to 15:00, and the first run after that sends
    // them again.
    if (sent?.body === body && now - sent.at <= TOTALS_LAST_MS) return;
    await post('/api/totals', body);
    await store(TOTALS_KEY, { body, at: now });
  }

  /** Sends sessions and totals that have changed. A call while this is still running makes it run again. */
  function reconcile(): Promise<void> {
    isAskedAgain = true;
    // Callers during a run get its promise, which settles only after the repetition they asked
    // for. No `await` stands between the last check of `isAskedAgain` and the reset of `running`,
    // so no call gets lost there.
    running ??= (async () => {
      while (isAskedAgain) {
        isAskedAgain = false;
        await doReconcile().catch((error) => {
          logger.debug('[groups] reconcile stopped:', error);
          if (!isRefusal(error)) scheduleGroupReconcile(RETRY_MS);
        });
      }
      running = undefined;
    })();
    return running;
  }

  // The latest call replaces the waiting one, even if that was due sooner: a retry in 30 seconds
  // cancels a run due in 3.
  function scheduleGroupReconcile(delay = RECONCILE_DELAY_MS): void {
    if (!isEnabled) return;
    cancelReconcile();
    cancelReconcile = later(delay, () => whenAnswered(reconcile));
  }

  async function fetchState(isLatest: () => boolean): Promise<void> {
    const [{ groups }, sharing] = await Promise.all([
      scope.request<{ groups: GroupSummary[] }>('/api/groups'),
      scope.request<SharingSettings>('/api/me/sharing'),
    ]);
    // The answers are dropped if a later refresh has begun or the user has signed out meanwhile.
    if (!isLatest()) return;
    const { consented, showOnGlobal, shareSubjects, shareLive } = sharing;
    // Groups count only with the user's consent, while the global leaderboard is enough by itself.
    const active = (groups.length > 0 && consented) || showOnGlobal;
    // Must be worked out before the new state is set, since it compares with the old one. Without
    // an old state it is true as well, and everything is sent afresh.
    const isSentVoid = !active || shareSubjects !== state.getState()?.shareSubjects;
    const next = {
      userId: scope.userId,
      active,
      shareSubjects,
      shareLive,
      groups: groups.length,
      checkedAt: Date.now(),
    };
    state.setState(next, true);
    if (isSentVoid) await kvStore.multiRemove([SENT_KEY, TOTALS_KEY]);
    await store(STATE_KEY, next);
    if (active) scheduleGroupReconcile(0);
    else await kvStore.removeItem(PRESENCE_KEY);
  }

  async function refreshGroupFeedState(force = false): Promise<void> {
    await loaded;
    const checkedAt = state.getState()?.checkedAt ?? 0;
    if (!force && isWithin(STATE_LASTS_MS, checkedAt)) return scheduleGroupReconcile(0);
    // If refresh 2 begins while refresh 1 is waiting, `refreshes` is 2 and the first is no longer
    // the latest.
    const refresh = ++refreshes;
    const isLatest = () => scope.isOpen() && refresh === refreshes;
    await untilDone("fetching the groups' state", () => fetchState(isLatest).catch(passRefusal), isLatest);
  }

  scope.onClose(function resetGroupFeed() {
    // Comes first, because a run that fails after this could otherwise schedule another.
    isEnabled = false;
    cancelReconcile();
    state.setState(null, true);
    void untilDone('forgetting the groups', () =>
      kvStore.multiRemove([STATE_KEY, SENT_KEY, TOTALS_KEY, PRESENCE_KEY]),
    );
  });

  return {
    state,
    reconcile,
    scheduleGroupReconcile,
    refreshGroupFeedState,

    async setGroupFeedEnabled(on: boolean): Promise<void> {
      isEnabled = on && scope.isOpen();
      if (isEnabled) await refreshGroupFeedState(true);
    },

    // While the feed is off, a report is dropped rather than stored for later.
    async reportPresence(report: PresenceReport): Promise<void> {
      if (isEnabled) await flushPresence(report);
    },
  };
}

export type GroupFeed = ReturnType<typeof createGroupFeed>;

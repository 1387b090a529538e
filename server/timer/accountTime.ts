import { createSignal } from '@/core/signal';
import { MINUTE_MS, SECOND_MS } from '@/core/time';
import type { ServerContext } from '../context';
import type { SyncService } from '../sync/routes';

// This file matters only when the server's clock is set during a student's run, or soon after it.
//
// Say the clock is an hour fast, and a student begins a run at 9:00: for the server, it begins at 10:00. At
// 9:20 the clock is set right, and the run's start would lie 40 minutes ahead. So the student's account keeps
// its own time, an hour ahead of the machine's. The account's time is now 10:20, and the run has lasted
// 20 minutes. When the run ends at 9:50, its session is moved back to 9:00, and the account's time is the
// machine's again.

/** Smaller changes of the clock are ignored: nobody would notice them in a run. */
const CLOCK_SET_MS = 2 * SECOND_MS;

const IS_OPEN = "(state ->> 'status' != 'idle' OR state ->> 'pomo' NOT NULL)";

/** Keeps each account's time. The table `timers` stores how far it is ahead of the machine's. */
export function createAccountTime(context: ServerContext, sync: SyncService) {
  const { db, closing } = context;
  const clockSet = createSignal();
  let bootedAt: number | undefined;
  /** How far each account's time was behind, according to its devices. Used once the clock is set ahead. */
  const behind = new Map<string, number>();

  /** How far the account's time is ahead of the machine's. Negative if it is behind. */
  const aheadOf = (accountId: string) =>
    db.first<{ ahead: number }>('SELECT ahead FROM timers WHERE account_id = ?', accountId)?.ahead ?? 0;
  const nowOf = (accountId: string) => context.now() + aheadOf(accountId);

  /**
   * Checks whether the machine's clock was set. If so, an account with an open run, or with one that ended
   * later than the clock now shows, gets a time of its own, which doesn't jump. All others follow the clock.
   */
  function followClock(): void {
    const next = context.bootedAt();
    // At the server's start, it is unknown how far the clock was set, because the server may have run on
    // another machine before. So 0 is assumed.
    const setBackMs = bootedAt === undefined ? 0 : bootedAt - next;
    if (bootedAt !== undefined && Math.abs(setBackMs) < CLOCK_SET_MS) return;
    // During a run, the account's time never goes back, so it stays at `settled_at` or later.
    const left = 'max(ahead + ?1, settled_at - ?2)';
    db.run(
      `UPDATE timers SET ahead = ${left}, due_at = due_at + ahead - ${left}
        WHERE ahead != ${left} AND (${IS_OPEN} OR (?1 > 0 AND settled_at > ?2))`,
      ...[setBackMs, context.now()],
    );
    bootedAt = next;
    const told = [...behind];
    behind.clear();
    for (const [accountId, ms] of told) if (aheadOf(accountId) < 0) catchUp(accountId, ms);
    clockSet.emit();
  }

  function setAhead(accountId: string, next: number): void {
    db.run(
      'UPDATE timers SET due_at = due_at + ahead - ?1, ahead = ?1 WHERE account_id = ?2',
      next,
      accountId,
    );
  }

  /**
   * Called when the account's devices are `ms` ahead of its time. The machine's clock may have stood still,
   * as a virtual machine's does while its host sleeps, and only the devices know how much time has really
   * passed. The account's time catches up with them once the machine's clock has been set ahead.
   */
  function catchUp(accountId: string, ms: number): void {
    if (ms < CLOCK_SET_MS) return;
    const ahead = aheadOf(accountId);
    if (ahead < 0) setAhead(accountId, ahead + ms > -CLOCK_SET_MS ? 0 : ahead + ms);
    else behind.set(accountId, ms);
  }

  /**
   * Called when the account's run is over. The account's time is the machine's again, and sessions that were
   * timed ahead of it are moved back.
   */
  function rejoin(accountId: string, settledAt: number, begunAt = settledAt): void {
    const earlyMs = aheadOf(accountId);
    const since = Math.min(begunAt, settledAt - earlyMs);
    if (earlyMs > 0) sync.moveBack(accountId, { earlyMs, since, until: settledAt });
    setAhead(accountId, 0);
  }

  followClock();
  const watch = setInterval(followClock, MINUTE_MS).unref();
  closing.subscribe(() => clearInterval(watch));

  return { aheadOf, nowOf, clockSet, followClock, catchUp, rejoin };
}

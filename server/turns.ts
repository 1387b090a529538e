import { setImmediate as othersTurn } from 'node:timers/promises';
import type { Context } from 'hono';
import { MINUTE_MS } from '@/core/time';
import { Refusal, type Turn } from './http';
import { rateLimit } from './rateLimit';

/** Does long work that yields between its steps, and lets others in there. */
export async function inSteps(work: Iterable<void>): Promise<void> {
  for (const _ of work) await othersTurn();
}

/** Of bodies that are on their way. */
const MAX_BYTES = 16 * 1024 * 1024;

/**
 * Works on the requests of one account one after another, however many it sends at once. In ten minutes they may take
 * so much of the one thread; the first upload of ten years takes a few seconds.
 */
export function takeTurns(now: () => number, workMs = MINUTE_MS) {
  const countWork = rateLimit(now, workMs, 10 * MINUTE_MS);
  const accounts = new Map<string, { requests: number; bytes: number; last: Promise<void> }>();

  return async function inTurn<Result>(c: Context, accountId: string, work: () => Promise<Result>) {
    countWork(accountId, 0);
    const account = accounts.get(accountId) ?? { requests: 0, bytes: 0, last: Promise.resolve() };
    accounts.set(accountId, account);
    account.requests += 1;
    let held = 0;
    let start: NodeJS.CpuUsage | undefined;
    let end = () => {};
    const turn: Turn = {
      hold(bytes) {
        if (account.bytes + bytes > MAX_BYTES) throw new Refusal(429, 'rate_limited');
        account.bytes += bytes;
        held += bytes;
      },
      async begin() {
        if (start) return;
        const { last } = account;
        account.last = new Promise((resolve) => {
          end = resolve;
        });
        await last;
        // Those before it may have used up the share.
        countWork(accountId, 0);
        start = process.cpuUsage();
      },
    };
    c.set('turn', turn);
    try {
      // Others begin once their body is there.
      if (['GET', 'DELETE'].includes(c.req.method) || c.req.raw.bodyUsed) await turn.begin();
      return await work();
    } finally {
      const { user, system } = process.cpuUsage(start);
      if (start) countWork(accountId, (user + system) / 1000);
      account.bytes -= held;
      // What has come meanwhile from others goes first, also before a request that came with this one.
      setImmediate(() => {
        end();
        account.requests -= 1;
        if (account.requests === 0) accounts.delete(accountId);
      });
    }
  };
}

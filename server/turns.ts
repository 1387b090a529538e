import type { ServerResponse } from 'node:http';
import { finished } from 'node:stream';
import { setImmediate as othersTurn } from 'node:timers/promises';
import type { Context } from 'hono';
import { sum } from '@/core/numbers';
import { MINUTE_MS } from '@/core/time';
import { ACCOUNT_DELETED } from '@/core/wire';
import { Refusal, type Turn } from './http';
import { rateLimit } from './rateLimit';

/**
 * Long work that yields after each step. A step that was done for another account yields that account's id,
 * and counts towards its share.
 */
export type Steps = Iterable<void> | Iterable<string>;

/** Does the work, and lets other requests run between its steps. */
export async function inSteps(work: Steps, turn?: Turn): Promise<void> {
  for (const payer of work) await (turn ? turn.pause(payer || undefined) : othersTurn());
}

/**
 * How many requests of one account may wait for their turn, or for the device to read the response. Each
 * device opens only a few connections.
 */
const MAX_REQUESTS = 200;
/** The limit for an account's request bodies in memory, and again for its unread responses. */
const MAX_BYTES = 16 * 1024 * 1024;

/**
 * Handles the requests of each account one after another, however many it sends at once. Within ten minutes
 * they may use `workMs` of the one thread's time. The first upload of ten years of study takes a few seconds.
 */
export function takeTurns(now: () => number, isAccount: (id: string) => boolean, workMs = MINUTE_MS) {
  const countWork = rateLimit(now, workMs, 10 * MINUTE_MS);
  const accounts = new Map<string, { answers: Set<ServerResponse>; bytes: number; last: Promise<void> }>();

  return async function inTurn<Result>(c: Context, accountId: string, work: () => Promise<Result>) {
    const answer: ServerResponse | undefined = c.env.outgoing;
    // Only a request to open a socket lacks `outgoing`, and no route that takes turns opens one.
    if (!answer) throw new Refusal(400, 'invalid_request');
    countWork(accountId, 0);
    const account = accounts.get(accountId) ?? { answers: new Set(), bytes: 0, last: Promise.resolve() };
    if (account.answers.size >= MAX_REQUESTS) throw new Refusal(429, 'rate_limited');
    accounts.set(accountId, account);
    account.answers.add(answer);
    let held = 0;
    let start: NodeJS.CpuUsage | undefined;
    let end = () => {};

    async function begin(): Promise<void> {
      const { last } = account;
      account.last = new Promise((resolve) => {
        end = resolve;
      });
      await last;
      if (!isAccount(accountId)) throw new Refusal(401, ACCOUNT_DELETED);
      // The requests before this one may have used up the share.
      countWork(accountId, 0);
      const unread = sum([...account.answers].map(({ writableLength }) => writableLength));
      if (unread > MAX_BYTES) throw new Refusal(429, 'rate_limited');
      start = process.threadCpuUsage();
    }

    function rest(payer = accountId): void {
      const { user, system } = process.threadCpuUsage(start);
      if (start) countWork(payer, (user + system) / 1000, { spent: true });
      start = undefined;
    }

    const turn: Turn = {
      hold(bytes) {
        if (account.bytes + bytes > MAX_BYTES) throw new Refusal(429, 'rate_limited');
        account.bytes += bytes;
        held += bytes;
      },
      async letOthers(wait) {
        rest();
        end();
        const result = await wait();
        await begin();
        return result;
      },
      async pause(payer) {
        rest(payer);
        await othersTurn();
        start = process.threadCpuUsage();
      },
    };
    c.set('turn', turn);
    try {
      await begin();
      return await work();
    } finally {
      rest();
      account.bytes -= held;
      // Other accounts' requests that arrived meanwhile go before this account's next one, even if that one
      // arrived earlier.
      setImmediate(() => {
        end();
        finished(answer, () => {
          account.answers.delete(answer);
          if (account.answers.size === 0) accounts.delete(accountId);
        });
      });
    }
  };
}

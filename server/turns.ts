import type { ServerResponse } from 'node:http';
import { finished } from 'node:stream';
import { setImmediate as othersTurn } from 'node:timers/promises';
import type { Context } from 'hono';
import { sum } from '@/core/numbers';
import { MINUTE_MS } from '@/core/time';
import { ACCOUNT_DELETED } from '@/core/wire';
import { Refusal, type Turn } from './http';
import { rateLimit } from './rateLimit';

/** Long work that yields after each step. One that was done for another account names it, and is at its cost. */
export type Steps = Iterable<void> | Iterable<string>;

/** Lets others in between the steps. */
export async function inSteps(work: Steps, turn?: Turn): Promise<void> {
  for (const payer of work) await (turn ? turn.pause(payer || undefined) : othersTurn());
}

/** Of one account, that wait for their turn or whose answers nobody reads. Its devices open a few lines each. */
const MAX_REQUESTS = 200;
/** Of bodies that are on their way, and as much of answers that were not read yet. */
const MAX_BYTES = 16 * 1024 * 1024;

/**
 * Works on the requests of one account one after another, however many it sends at once. In ten minutes they may take
 * so much of the one thread; the first upload of ten years takes a few seconds.
 */
export function takeTurns(now: () => number, isAccount: (id: string) => boolean, workMs = MINUTE_MS) {
  const countWork = rateLimit(now, workMs, 10 * MINUTE_MS);
  const accounts = new Map<string, { answers: Set<ServerResponse>; bytes: number; last: Promise<void> }>();

  return async function inTurn<Result>(c: Context, accountId: string, work: () => Promise<Result>) {
    const answer: ServerResponse | undefined = c.env.outgoing;
    // It asks to become a socket, which no route is that takes turns.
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
      // Those before it may have used up the share.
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
      // What has come meanwhile from others goes first, also before a request that came with this one.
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

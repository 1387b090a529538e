import { createQueue, type Queue } from './queue';
import { SECOND_MS, wait } from './time';

/** By then a restart that was asked for has come. */
const PATIENCE_MS = 3 * SECOND_MS;

let underWay = 0;
let tellRest = () => {};
/** While a restart is on its way. */
let held: Promise<unknown> | undefined;
let restarting: Promise<void> | undefined;

/**
 * A queue for the statements of a database, which a restart never cuts off. On a phone the next script runs in the same
 * process as the connections that this one leaves open, and what these have locked stays locked.
 */
export function createStoreQueue(): Queue {
  const turn = createQueue();
  return async (task) => {
    while (held) await held;
    underWay++;
    try {
      return await turn(task);
    } finally {
      underWay--;
      if (underWay === 0) tellRest();
    }
  };
}

type Ask = () => Promise<boolean | null>;

async function outcome(ask: Ask): Promise<void> {
  if (await ask()) await wait(PATIENCE_MS);
}

async function restartAtRest(ask: Ask): Promise<void> {
  // What follows at once from the caller's work belongs to it.
  await wait(0);
  while (underWay > 0) {
    await new Promise<void>((resolve) => {
      tellRest = resolve;
    });
  }
  held = outcome(ask);
  await held;
  held = undefined;
}

/** Asks for a restart once no store is at work, and lets none begin from then on. `ask` tells whether one will come. */
export function restart(ask: Ask): void {
  restarting ??= restartAtRest(ask).finally(() => {
    restarting = undefined;
  });
}

/** Resolves at once when no restart was asked for, and otherwise only if none comes. */
export const restartUnderWay = async () => restarting;

import { createQueue, type Queue } from './queue';
import { SECOND_MS, wait } from './time';

/** A restart that was asked for comes within this time, or never. */
const PATIENCE_MS = 3 * SECOND_MS;

let underWay = 0;
let tellRest = () => {};
/** Set while a restart is expected. */
let held: Promise<unknown> | undefined;
let restarting: Promise<void> | undefined;

/**
 * Creates a queue for a database's statements, which a restart never interrupts. On a phone, the restarted
 * script runs in the same process, where connections that the old one left open would keep their locks.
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
  // Writes that the caller begins right after this call come before the restart.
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

/**
 * Asks for a restart once no store is busy, and from then on holds back new tasks. `ask` tells whether the
 * restart will come.
 */
export function restart(ask: Ask): void {
  restarting ??= restartAtRest(ask).finally(() => {
    restarting = undefined;
  });
}

/**
 * Resolves at once if no restart was asked for. Otherwise waits for the restart, and resolves only if it
 * doesn't happen.
 */
export const restartUnderWay = async () => restarting;

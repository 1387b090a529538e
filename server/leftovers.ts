import { untilDone } from '@/core/untilDone';
import type { ServerContext } from './context';
import { inSteps } from './turns';

/**
 * Whoever deletes much waits only until that is decided, by a row that says so. The rest goes afterwards or, should the
 * server end before, after its next start.
 */
export function createLeftovers({ db, closing }: Pick<ServerContext, 'db' | 'closing'>) {
  const kinds: (() => Iterable<void>)[] = [];
  let isClosing = false;
  closing.subscribe(() => {
    isClosing = true;
  });
  let last: Promise<unknown> = Promise.resolve();

  function* untilClosing(): Generator<void> {
    for (const find of kinds) {
      for (const _ of find()) {
        yield;
        if (isClosing) return;
      }
    }
    db.emptyLog();
  }

  async function eraseAll(): Promise<void> {
    try {
      await inSteps(untilClosing());
    } catch (error) {
      console.error('What was deleted could not be erased yet:', error);
      throw error;
    }
  }

  return {
    /** Each finds by itself what has ended, and yields between its steps. */
    kinds,
    /** After the present transaction. The promise is for those who want to see nothing left. */
    erase(): Promise<unknown> {
      last = last.then(() => untilDone('Erasing', eraseAll, () => !isClosing));
      return last;
    },
  };
}

export type Leftovers = ReturnType<typeof createLeftovers>;

import { untilDone } from '@/core/untilDone';
import type { ServerContext } from './context';
import { inSteps } from './turns';

/**
 * Deleting an account or a group only records that it has ended, so the request is quick. The data is erased
 * afterwards or, if the server stops before that, after its next start.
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
    /** Each function finds ended accounts or groups, erases their data, and yields between its steps. */
    kinds,
    /** Starts after the present transaction. Resolves when everything is erased, or the server closes. */
    erase(): Promise<unknown> {
      last = last.then(() => untilDone('Erasing', eraseAll, () => !isClosing));
      return last;
    },
  };
}

export type Leftovers = ReturnType<typeof createLeftovers>;

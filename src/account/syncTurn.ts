import { createQueue } from '@/core/queue';

/** Server sync runs in turns with whatever erases or replaces the data, so that no late page brings it back. */
export const syncTurn = createQueue();

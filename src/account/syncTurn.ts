import { createQueue } from '@/core/queue';

/**
 * Runs server sync and anything that erases or replaces data one after the other: otherwise a late page from
 * the server could bring erased data back.
 */
export const syncTurn = createQueue();

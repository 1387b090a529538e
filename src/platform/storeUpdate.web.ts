import type { StoreUpdate } from './storeUpdate';

/** No store updates a page. */
export const storeUpdate: StoreUpdate = { start: async () => false };

import type { StoreUpdate } from './storeUpdate';

// No store updates a page. Browser tests put one in its place.
const page = globalThis as { storeUpdate?: StoreUpdate };

export const storeUpdate: StoreUpdate = {
  start: async (immediate) => page.storeUpdate?.start(immediate) ?? false,
};

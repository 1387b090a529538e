import type { StoreUpdate } from './storeUpdate';

export const comesFromStore = false;

export const storeUpdate: StoreUpdate = { start: async () => false };

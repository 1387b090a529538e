import { requireOptionalNativeModule } from 'expo';

export interface StoreUpdate {
  /**
   * Starts the store's own update: `immediate` covers the app until it is done, the other kind loads in the
   * background and then installs itself. False when the store has nothing newer.
   */
  start(immediate: boolean): Promise<boolean>;
}

interface StoreModule {
  readonly FLEXIBLE: number;
  readonly IMMEDIATE: number;
  checkForUpdate(): Promise<{ updateAvailable: boolean }>;
  startUpdate(type: number): Promise<boolean>;
}

/** A page is updated by loading it again. */
export const comesFromStore: boolean = true;

const store = requireOptionalNativeModule<StoreModule>('ExpoInAppUpdates');

export const storeUpdate: StoreUpdate = {
  async start(immediate) {
    if (!store || !(await store.checkForUpdate()).updateAvailable) return false;
    return store.startUpdate(immediate ? store.IMMEDIATE : store.FLEXIBLE);
  },
};

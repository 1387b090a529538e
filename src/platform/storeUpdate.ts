import { requireOptionalNativeModule } from 'expo';

export interface StoreUpdate {
  /**
   * Starts the store's own update. With `immediate`, it covers the app until it is done. Otherwise it
   * downloads in the background, and then installs itself. Resolves to false if the store offers none.
   */
  start(immediate: boolean): Promise<boolean>;
}

interface StoreModule {
  readonly FLEXIBLE: number;
  readonly IMMEDIATE: number;
  checkForUpdate(): Promise<{ updateAvailable: boolean }>;
  startUpdate(type: number): Promise<boolean>;
}

/** False in a browser, where reloading the page updates the app. */
export const comesFromStore: boolean = true;

const store = requireOptionalNativeModule<StoreModule>('ExpoInAppUpdates');

export const storeUpdate: StoreUpdate = {
  async start(immediate) {
    if (!store || !(await store.checkForUpdate()).updateAvailable) return false;
    return store.startUpdate(immediate ? store.IMMEDIATE : store.FLEXIBLE);
  },
};

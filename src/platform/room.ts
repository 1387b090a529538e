import { getFreeDiskStorageAsync } from 'expo-file-system/legacy';

/** What a new database and its journal take. */
const NEEDED_BYTES = 1024 * 1024;

/** Whether the device has no room left for the app's data. `Paths.availableDiskSpace` counts what only the system may use. */
export const isDeviceFull = async (): Promise<boolean> => (await getFreeDiskStorageAsync()) < NEEDED_BYTES;

import { getFreeDiskStorageAsync } from 'expo-file-system/legacy';

/** The size of a new database and its journal. */
const NEEDED_BYTES = 1024 * 1024;

/** Whether the device is full. `Paths.availableDiskSpace` would include space reserved for the system. */
export const isDeviceFull = async (): Promise<boolean> => (await getFreeDiskStorageAsync()) < NEEDED_BYTES;

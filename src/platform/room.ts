import { Paths } from 'expo-file-system';

/** What a new database and its journal take. */
const NEEDED_BYTES = 1024 * 1024;

/** Whether the device has no room left for the app's data. */
export const isDeviceFull = async (): Promise<boolean> => Paths.availableDiskSpace < NEEDED_BYTES;

import { Directory } from 'expo-file-system';

/** Lets the user pick a folder, to which the app keeps its access. Undefined if the user picks none. */
export const pickFolder = (): Promise<Directory | undefined> =>
  Directory.pickDirectoryAsync().catch((error) => {
    if (error.code === 'ERR_PICKER_CANCELLED') return undefined;
    throw error;
  });

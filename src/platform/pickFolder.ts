import { Directory } from 'expo-file-system';

/** A folder of the user's choice, which stays open to the app; nothing when none was chosen. */
export const pickFolder = (): Promise<Directory | undefined> =>
  Directory.pickDirectoryAsync().catch((error) => {
    if (error.code === 'ERR_PICKER_CANCELLED') return undefined;
    throw error;
  });

import { isAvailableAsync, shareAsync } from 'expo-sharing';

export interface SharedFile {
  uri: string;
  /** The file's name in a browser. On a phone, the file keeps its own name. */
  name: string;
  mimeType: string;
}

/** Opens the share sheet with a file. Resolves to false if the device can't share files. */
export async function shareFile({ uri, mimeType }: SharedFile, dialogTitle: string): Promise<boolean> {
  if (!(await isAvailableAsync())) return false;
  await shareAsync(uri, { mimeType, dialogTitle });
  return true;
}

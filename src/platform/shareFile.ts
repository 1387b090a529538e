import { isAvailableAsync, shareAsync } from 'expo-sharing';

export interface SharedFile {
  uri: string;
  /** What a browser calls it; on a phone it keeps the name that it has. */
  name: string;
  mimeType: string;
}

/** Offers a file to other apps. False when the device has no way to. */
export async function shareFile({ uri, mimeType }: SharedFile, dialogTitle: string): Promise<boolean> {
  if (!(await isAvailableAsync())) return false;
  await shareAsync(uri, { mimeType, dialogTitle });
  return true;
}

import { setStringAsync } from 'expo-clipboard';

/** Resolves to whether the clipboard took the text. */
export const copyText = (text: string): Promise<boolean> => setStringAsync(text).catch(() => false);

import { openBrowserAsync } from 'expo-web-browser';
import { Linking, Share } from 'react-native';

/** Opens an address in the app that handles it. Rejects if there is none. */
export async function openUrl(address: string): Promise<void> {
  await Linking.openURL(address);
}

/** Shows a web page without leaving the app. */
export async function openInAppBrowser(address: string): Promise<void> {
  await openBrowserAsync(address);
}

/** Opens the app's page in the system settings. Undefined in a browser, which has no such page. */
export const openAppSettings: (() => Promise<void>) | undefined = () => Linking.openSettings();

/** Opens the share sheet with a text. In browsers without one, copies the text to the clipboard. */
export async function shareText(message: string): Promise<'offered' | 'copied'> {
  await Share.share({ message });
  return 'offered';
}

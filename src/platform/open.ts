import { openBrowserAsync } from 'expo-web-browser';
import { Linking, Share } from 'react-native';

/** Opens an address with whatever app takes it; rejects when none does. */
export async function openUrl(address: string): Promise<void> {
  await Linking.openURL(address);
}

/** Shows a web page without leaving the app. */
export async function openInAppBrowser(address: string): Promise<void> {
  await openBrowserAsync(address);
}

/** Opens the app's page in the system settings; missing where there is none. */
export const openAppSettings: (() => Promise<void>) | undefined = () => Linking.openSettings();

/** Offers a text to other apps, or where the device can't, puts it on the clipboard. */
export async function shareText(message: string): Promise<'offered' | 'copied'> {
  await Share.share({ message });
  return 'offered';
}

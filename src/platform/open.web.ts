import { copyText } from './clipboard';
import type * as native from './open';

const MAIL_APP_WAIT_MS = 1500;

const openTab = (address: string) => void window.open(address, '_blank', 'noopener');

/** Browsers don't report whether a mail app has opened, but if one has, the page has lost the focus. */
async function openMail(address: string): Promise<void> {
  window.location.href = address;
  await new Promise((resolve) => setTimeout(resolve, MAIL_APP_WAIT_MS));
  if (document.hasFocus()) throw new Error('No mail app came up');
}

export const openUrl: typeof native.openUrl = async (address) => {
  const { protocol } = new URL(address);
  if (protocol === 'mailto:') return openMail(address);
  if (protocol !== 'https:' && protocol !== 'http:') throw new Error(`No app takes ${protocol}`);
  openTab(address);
};

export const openInAppBrowser: typeof native.openInAppBrowser = openUrl;

export const openAppSettings: typeof native.openAppSettings = undefined;

export const shareText: typeof native.shareText = async (text) => {
  if (!navigator.share) {
    if (await copyText(text)) return 'copied';
    throw new Error('The clipboard took no text');
  }
  try {
    await navigator.share({ text });
  } catch (error) {
    // Closing the share sheet without a choice is no failure.
    if (!(error instanceof DOMException && error.name === 'AbortError')) throw error;
  }
  return 'offered';
};

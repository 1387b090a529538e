import type * as native from './shareFile';

/** Whether the share sheet came up. A browser refuses it when the user's tap lies too far back. */
async function offer(data: ShareData): Promise<boolean> {
  if (!navigator.canShare?.(data)) return false;
  try {
    await navigator.share(data);
    return true;
  } catch (error) {
    // Closed without a choice.
    return error instanceof DOMException && error.name === 'AbortError';
  }
}

export const download = ({ uri, name }: Pick<native.SharedFile, 'uri' | 'name'>) =>
  Object.assign(document.createElement('a'), { href: uri, download: name }).click();

/** Where the browser can't share the file, it downloads it. */
export const shareFile: typeof native.shareFile = async ({ uri, name, mimeType }, title) => {
  const file = new File([await (await fetch(uri)).blob()], name, { type: mimeType });
  if (!(await offer({ files: [file], title }))) download({ uri, name });
  return true;
};

import type * as native from './shareFile';

/** Resolves to whether the share sheet opened. Browsers refuse if the user's tap was too long ago. */
async function offer(data: ShareData): Promise<boolean> {
  if (!navigator.canShare?.(data)) return false;
  try {
    await navigator.share(data);
    return true;
  } catch (error) {
    // An `AbortError` means that the share sheet opened, and the user closed it without a choice.
    return error instanceof DOMException && error.name === 'AbortError';
  }
}

export const download = ({ uri, name }: Pick<native.SharedFile, 'uri' | 'name'>) =>
  Object.assign(document.createElement('a'), { href: uri, download: name }).click();

export const shareFile: typeof native.shareFile = async ({ uri, name, mimeType }, title) => {
  const file = new File([await (await fetch(uri)).blob()], name, { type: mimeType });
  if (!(await offer({ files: [file], title }))) download({ uri, name });
  return true;
};

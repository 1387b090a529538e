import type { DocumentService } from './documents';

const TYPE = 'application/json';
const DOWNLOAD_MS = 60_000;

const fileOf = (name: string, text: string) => new File([text], `${name}.json`, { type: TYPE });

export const documents: DocumentService = {
  async save(name, text) {
    const file = fileOf(name, text);
    const href = URL.createObjectURL(file);
    Object.assign(document.createElement('a'), { href, download: file.name }).click();
    setTimeout(() => URL.revokeObjectURL(href), DOWNLOAD_MS);
    return 'downloaded';
  },

  async share(name, text, title) {
    const files = [fileOf(name, text)];
    if (!navigator.canShare?.({ files })) return false;
    try {
      await navigator.share({ files, title });
    } catch (error) {
      // Closing the share sheet without a choice is no failure.
      if (!(error instanceof DOMException && error.name === 'AbortError')) throw error;
    }
    return true;
  },

  pick: () =>
    new Promise((resolve) => {
      const input = Object.assign(document.createElement('input'), {
        type: 'file',
        accept: TYPE,
        hidden: true,
      });
      for (const event of ['change', 'cancel']) {
        input.addEventListener(event, () => {
          resolve(input.files?.[0]?.text() ?? null);
          input.remove();
        });
      }
      document.body.append(input);
      input.click();
    }),
};

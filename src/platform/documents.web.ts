/*
 * Exports JSON texts through object URLs of blobs, and imports one through a temporary file input.
 */
import type { DocumentService } from './documents';
import type { SharedFile } from './shareFile';
import { download, shareFile } from './shareFile.web';

const TYPE = 'application/json';
const DOWNLOAD_MS = 60_000;

function fileOf(name: string, text: string): SharedFile {
  const uri = URL.createObjectURL(new Blob([text], { type: TYPE }));
  // An object URL keeps its blob alive until it is revoked. The delay leaves a download or share
  // time to read it.
  setTimeout(() => URL.revokeObjectURL(uri), DOWNLOAD_MS);
  return { uri, name: `${name}.json`, mimeType: TYPE };
}

export const documents: DocumentService = {
  async save(name, text) {
    download(fileOf(name, text));
    return 'downloaded';
  },

  share: (name, text, title) => shareFile(fileOf(name, text), title),

  pick: () =>
    new Promise((resolve) => {
      const input = Object.assign(document.createElement('input'), {
        type: 'file',
        accept: TYPE,
        hidden: true,
      });
      // Closing the dialog without a choice fires only "cancel". Without that event, the promise
      // would stay pending and the input would stay in the page.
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

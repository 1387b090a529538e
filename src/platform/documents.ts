import { getDocumentAsync } from 'expo-document-picker';
import { File, Paths } from 'expo-file-system';
import { pickFolder } from './pickFolder';
import { shareFile } from './shareFile';

/** JSON files that leave the app, or come into it, by the user's choice. Names are without ".json". */
export interface DocumentService {
  /** A browser asks for no folder, and shows the download by itself. */
  save(name: string, text: string): Promise<'saved' | 'downloaded' | 'cancelled'>;
  /** Resolves to whether the device has a share sheet for it. */
  share(name: string, text: string, title: string): Promise<boolean>;
  /** The text of the picked file; null when none was picked. */
  pick(): Promise<string | null>;
}

const TYPE = 'application/json';
/** What Android 7 to 9, which know of no JSON, take such a file for. */
const UNKNOWN_TYPE = 'application/octet-stream';

export const documents: DocumentService = {
  async save(name, text) {
    const folder = await pickFolder();
    if (!folder) return 'cancelled';
    folder.createFile(name, TYPE).write(text);
    return 'saved';
  },

  async share(name, text, dialogTitle) {
    const file = new File(Paths.cache, `${name}.json`);
    file.write(text);
    return shareFile({ uri: file.uri, name: file.name, mimeType: TYPE }, dialogTitle);
  },

  async pick() {
    const { assets } = await getDocumentAsync({ type: [TYPE, UNKNOWN_TYPE], copyToCacheDirectory: true });
    return assets?.[0] ? new File(assets[0].uri).text() : null;
  },
};

import { getDocumentAsync } from 'expo-document-picker';
import { File, Paths } from 'expo-file-system';
import { pickFolder } from './pickFolder';
import { shareFile } from './shareFile';

/** Exports and imports JSON files at the user's request. Names are without ".json". */
export interface DocumentService {
  /** Saves the file in a folder that the user picks. A browser downloads it, and shows that by itself. */
  save(name: string, text: string): Promise<'saved' | 'downloaded' | 'cancelled'>;
  /** Opens the share sheet. Resolves to false if the device has none. */
  share(name: string, text: string, title: string): Promise<boolean>;
  /** Resolves to the text of the picked file, or to null if the user picked none. */
  pick(): Promise<string | null>;
}

const TYPE = 'application/json';
/** The type that Android 7 to 9 give to JSON files, because they don't know JSON. */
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

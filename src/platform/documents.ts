import { getDocumentAsync } from 'expo-document-picker';
import * as FileSystem from 'expo-file-system/legacy';
import { shareFile } from './shareFile';

/** JSON files that leave the app, or come into it, by the user's choice. Names are without ".json". */
export interface DocumentService {
  /** A browser asks for no folder, and shows the download by itself. */
  save(name: string, text: string): Promise<'saved' | 'downloaded' | 'cancelled'>;
  /** Whether other apps take such a file; most browsers pass on none. */
  readonly canShare: boolean;
  /** Resolves to whether the device has a share sheet for it. */
  share(name: string, text: string, title: string): Promise<boolean>;
  /** The text of the picked file; null when none was picked. */
  pick(): Promise<string | null>;
}

const TYPE = 'application/json';

export const documents: DocumentService = {
  async save(name, text) {
    const folder = await FileSystem.StorageAccessFramework.requestDirectoryPermissionsAsync();
    if (!folder.granted) return 'cancelled';
    const uri = await FileSystem.StorageAccessFramework.createFileAsync(folder.directoryUri, name, TYPE);
    await FileSystem.writeAsStringAsync(uri, text);
    return 'saved';
  },

  canShare: true,

  async share(name, text, dialogTitle) {
    if (!FileSystem.cacheDirectory) throw new Error('File system directory unavailable.');
    const uri = `${FileSystem.cacheDirectory}${name}.json`;
    await FileSystem.writeAsStringAsync(uri, text);
    return shareFile({ uri, name: `${name}.json`, mimeType: TYPE }, dialogTitle);
  },

  async pick() {
    const { assets } = await getDocumentAsync({ type: TYPE, copyToCacheDirectory: true });
    return assets?.[0] ? FileSystem.readAsStringAsync(assets[0].uri) : null;
  },
};

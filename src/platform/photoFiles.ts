import * as FileSystem from 'expo-file-system/legacy';
import { createAssetAsync } from 'expo-media-library/legacy';
import { Platform } from 'react-native';
import { storage } from './storage';

/** Photos on the device: picked ones by their address, downloaded ones by their file name. */
export interface PhotoFiles {
  read(uri: string): Promise<ArrayBuffer>;
  /** An address of a picked photo that is still good after a restart. */
  lasting(uri: string): Promise<string>;
  /** The address of a photo that was downloaded before. */
  cached(name: string): Promise<string | undefined>;
  download(name: string, url: string, headers: Record<string, string>): Promise<string>;
  /** Deletes all that was downloaded. */
  clear(): Promise<void>;
  /** Into the gallery; false when the user declined. */
  save(uri: string, fileName: string): Promise<boolean>;
}

const FOLDER = `${FileSystem.cacheDirectory}photos/`;
const SAVE_FOLDER_KEY = 'chat_save_folder_v1';
/** From here on an app may add to the gallery without a permission. */
const FREE_GALLERY_API_LEVEL = 33;
const BASE64 = { encoding: 'base64' } as const;

async function saveToFolder(uri: string, fileName: string): Promise<boolean> {
  const { createFileAsync, requestDirectoryPermissionsAsync } = FileSystem.StorageAccessFramework;
  const [stem = '', extension] = fileName.split('.');
  const type = extension === 'png' || extension === 'webp' ? `image/${extension}` : 'image/jpeg';
  async function writeInto(folder: string): Promise<boolean> {
    const content = await FileSystem.readAsStringAsync(uri, BASE64);
    await FileSystem.writeAsStringAsync(await createFileAsync(folder, stem, type), content, BASE64);
    return true;
  }

  const known = await storage.get(SAVE_FOLDER_KEY).catch(() => null);
  // Its permission may have been taken back.
  if (known && (await writeInto(known).catch(() => false))) return true;
  const chosen = await requestDirectoryPermissionsAsync();
  if (!chosen.granted) return false;
  await storage.set(SAVE_FOLDER_KEY, chosen.directoryUri).catch(() => {});
  return writeInto(chosen.directoryUri);
}

export const photoFiles: PhotoFiles = {
  async read(uri) {
    const text = atob(await FileSystem.readAsStringAsync(uri, BASE64));
    const bytes = new Uint8Array(text.length);
    for (let at = 0; at < text.length; at++) bytes[at] = text.charCodeAt(at);
    return bytes.buffer;
  },
  lasting: async (uri) => uri,
  cached: async (name) => ((await FileSystem.getInfoAsync(FOLDER + name)).exists ? FOLDER + name : undefined),
  async download(name, url, headers) {
    await FileSystem.makeDirectoryAsync(FOLDER, { intermediates: true });
    // Only a whole photo gets the name.
    const part = `${FOLDER}${name}.part`;
    const { status } = await FileSystem.downloadAsync(url, part, { headers });
    if (status !== 200) throw new Error(`HTTP ${status}`);
    await FileSystem.moveAsync({ from: part, to: FOLDER + name });
    return FOLDER + name;
  },
  clear: () => FileSystem.deleteAsync(FOLDER, { idempotent: true }),
  async save(uri, fileName) {
    if (!FileSystem.cacheDirectory) return false;
    const copy = FileSystem.cacheDirectory + fileName;
    await FileSystem.copyAsync({ from: uri, to: copy });
    if (Number(Platform.Version) < FREE_GALLERY_API_LEVEL) return saveToFolder(copy, fileName);
    await createAssetAsync(copy);
    return true;
  },
};

import { Directory, File, Paths } from 'expo-file-system';
import { createAssetAsync } from 'expo-media-library/legacy';
import { Platform } from 'react-native';
import { demandJpeg } from './jpeg';
import { pickFolder } from './pickFolder';
import { storage } from './storage';

/** Photos on the device: picked ones by their address, downloaded ones by their file name. */
export interface PhotoFiles {
  read(uri: string): Promise<ArrayBuffer>;
  /** An address of a picked photo that is good for as long as `keepPicked` names it, also after a restart. */
  lasting(uri: string): Promise<string>;
  /** Deletes all picked photos but these. */
  keepPicked(uris: readonly string[]): Promise<void>;
  /** The address of a photo that was downloaded before. */
  cached(name: string): Promise<string | undefined>;
  download(name: string, url: string, headers: Record<string, string>): Promise<string>;
  /** Deletes all that was picked or downloaded. */
  clear(): Promise<void>;
  /** Into the gallery; false when the user declined. */
  save(uri: string, fileName: string): Promise<boolean>;
}

const folder = new Directory(Paths.cache, 'photos');
/** Android empties the cache when it runs out of room. */
const picked = new Directory(Paths.document, 'picked-photos');
const SAVE_FOLDER_KEY = 'chat_save_folder_v1';
/** From here on an app may add to the gallery without a permission. */
const FREE_GALLERY_API_LEVEL = 33;

async function saveToFolder(photo: File): Promise<boolean> {
  const [stem = '', extension] = photo.name.split('.');
  const type = extension === 'png' || extension === 'webp' ? `image/${extension}` : 'image/jpeg';
  const content = await photo.bytes();
  const writeInto = (folder: Directory) => folder.createFile(stem, type).write(content);

  const known = await storage.get(SAVE_FOLDER_KEY).catch(() => null);
  try {
    if (known) {
      writeInto(new Directory(known));
      return true;
    }
  } catch {
    // The app's permission for it may be gone.
  }
  const chosen = await pickFolder();
  if (!chosen) return false;
  await storage.set(SAVE_FOLDER_KEY, chosen.uri).catch(() => {});
  writeInto(chosen);
  return true;
}

export const photoFiles: PhotoFiles = {
  read: (uri) => new File(uri).arrayBuffer(),
  async lasting(uri) {
    try {
      picked.create({ intermediates: true, idempotent: true });
      const photo = new File(uri);
      await photo.move(new File(picked, photo.name));
      return photo.uri;
    } catch {
      return uri;
    }
  },
  async keepPicked(uris) {
    if (!picked.exists) return;
    const names = uris.map((uri) => new File(uri).name);
    for (const photo of picked.list()) if (!names.includes(photo.name)) photo.delete();
  },
  async cached(name) {
    const photo = new File(folder, name);
    return photo.exists ? photo.uri : undefined;
  },
  async download(name, url, headers) {
    folder.create({ intermediates: true, idempotent: true });
    // Only a whole photo gets the name.
    const part = new File(folder, `${name}.part`);
    await File.downloadFileAsync(url, part, { headers, idempotent: true });
    demandJpeg(await part.bytes());
    const photo = new File(folder, name);
    await part.move(photo, { overwrite: true });
    return photo.uri;
  },
  async clear() {
    for (const each of [folder, picked]) if (each.exists) each.delete();
  },
  async save(uri, fileName) {
    const copy = new File(Paths.cache, fileName);
    await new File(uri).copy(copy, { overwrite: true });
    if (Number(Platform.Version) < FREE_GALLERY_API_LEVEL) return saveToFolder(copy);
    await createAssetAsync(copy.uri);
    return true;
  },
};

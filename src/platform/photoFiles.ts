import { Directory, File, Paths } from 'expo-file-system';
import { createAssetAsync } from 'expo-media-library/legacy';
import { Platform } from 'react-native';
import { demandJpeg } from './jpeg';
import { pickFolder } from './pickFolder';
import { storage } from './storage';

/** Stores photos on the device. Picked ones are identified by URI, downloaded ones by file name. */
export interface PhotoFiles {
  read(uri: string): Promise<ArrayBuffer>;
  /** Gives a picked photo a URI that outlives a restart, until `keepPicked` is called without it. */
  lasting(uri: string): Promise<string>;
  /** Deletes all picked photos but these. */
  keepPicked(uris: readonly string[]): Promise<void>;
  /** Resolves to the URI of a photo that was downloaded before. */
  cached(name: string): Promise<string | undefined>;
  download(name: string, url: string, headers: Record<string, string>): Promise<string>;
  /** Deletes all picked and downloaded photos. */
  clear(): Promise<void>;
  /** Saves a photo to the gallery, before Android 13 to a folder. Resolves to false if the user declined. */
  save(uri: string, fileName: string): Promise<boolean>;
}

const folder = new Directory(Paths.cache, 'photos');
/** Not in the cache, which Android empties when the device runs out of space. */
const picked = new Directory(Paths.document, 'picked-photos');
const SAVE_FOLDER_KEY = 'chat_save_folder_v1';
/** From Android 13 on, an app may add to the gallery without a permission. */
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
    // The app may have lost its permission for the folder.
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
    // Only a complete photo gets the final name.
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

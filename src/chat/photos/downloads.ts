import { cloudAuthHeaders } from '@/core/api';
import { photoFiles } from '@/platform/photoFiles';
import { chatImageUrl } from '../chatApi';

const underWay = new Map<string, Promise<string>>();

export const cachedPhoto = (name: string) => photoFiles.cached(name).catch(() => undefined);

/**
 * Returns the photo's address on the device, after downloading it if needed. Simultaneous calls share a
 * download.
 */
export function fetchPhoto(groupId: string, name: string): Promise<string> {
  const load = async () =>
    (await cachedPhoto(name)) ??
    photoFiles.download(name, chatImageUrl(groupId, name), await cloudAuthHeaders());
  const loading = underWay.get(name) ?? load().finally(() => underWay.delete(name));
  underWay.set(name, loading);
  return loading;
}

/** `name` is the photo's name on the server, or empty if it isn't uploaded yet. */
export function savePhotoToDevice(uri: string, name: string): Promise<boolean> {
  const [stem = '', extension] = (name || 'photo.jpg').split('.');
  return photoFiles.save(uri, `Marlevo-${stem.slice(0, 12)}.${extension}`);
}

import { cloudAuthHeaders } from '@/core/api';
import { photoFiles } from '@/platform/photoFiles';
import { chatImageUrl } from '../chatApi';

const underWay = new Map<string, Promise<string>>();

export const cachedPhoto = (name: string) => photoFiles.cached(name).catch(() => undefined);

/** The photo's address on the device. It is downloaded once, however many ask for it. */
export function fetchPhoto(groupId: string, name: string): Promise<string> {
  const load = async () =>
    (await cachedPhoto(name)) ??
    photoFiles.download(name, chatImageUrl(groupId, name), await cloudAuthHeaders());
  const loading = underWay.get(name) ?? load().finally(() => underWay.delete(name));
  underWay.set(name, loading);
  return loading;
}

/** `name` is the server's, or empty for a photo that hasn't left yet. */
export function savePhotoToDevice(uri: string, name: string): Promise<boolean> {
  const [stem = '', extension] = (name || 'photo.jpg').split('.');
  return photoFiles.save(uri, `Marlevo-${stem.slice(0, 12)}.${extension}`);
}

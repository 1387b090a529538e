/*
 * Keeps downloaded photos in the browser's Cache Storage and hands them out as object URLs.
 * `download` checks the bytes, stores the response and returns an address. `cached` later finds
 * that address in `addresses` or, after a reload, makes a new one from the stored response.
 * `clear` empties both, and the addresses it revokes no longer load.
 */
import { demandJpeg } from './jpeg';
import type { PhotoFiles } from './photoFiles';

const CACHE = 'photos';
/** Enough for a photo on a slow connection. */
const PATIENCE_MS = 2 * 60_000;

const addresses = new Map<string, string>();

const keyOf = (name: string) => `/${CACHE}/${name}`;
const blobAt = async (uri: string) => (await fetch(uri)).blob();

async function addressOf(name: string, response: Response): Promise<string> {
  const address = URL.createObjectURL(await response.blob());
  addresses.set(name, address);
  return address;
}

export const photoFiles: PhotoFiles = {
  read: async (uri) => (await blobAt(uri)).arrayBuffer(),
  // Returns a "data:" URL, which contains the photo itself: a "blob:" URL is only valid until the page
  // closes.
  async lasting(uri) {
    const blob = await blobAt(uri);
    return new Promise((resolve, reject) => {
      const reader = new FileReader();
      reader.onload = () => resolve(String(reader.result));
      reader.onerror = () => reject(reader.error);
      reader.readAsDataURL(blob);
    });
  },
  async keepPicked() {},
  async cached(name) {
    if (addresses.has(name)) return addresses.get(name);
    const response = await caches.match(keyOf(name), { cacheName: CACHE });
    return response && addressOf(name, response);
  },
  async download(name, url, headers) {
    const response = await fetch(url, { headers, signal: AbortSignal.timeout(PATIENCE_MS) });
    if (!response.ok) throw new Error(`HTTP ${response.status}`);
    // Comes before `put`, so if this throws, the bytes never reach the cache. It reads a clone
    // because a body can be read only once, and `addressOf` still needs the original.
    demandJpeg(new Uint8Array(await response.clone().arrayBuffer()));
    // If the disk is full, the photo is still shown.
    await (await caches.open(CACHE)).put(keyOf(name), response.clone()).catch(() => {});
    return addressOf(name, response);
  },
  async clear() {
    // The browser holds a photo's data in memory until its address is revoked or the page closes.
    for (const address of addresses.values()) URL.revokeObjectURL(address);
    addresses.clear();
    await caches.delete(CACHE);
  },
  async save(uri, fileName) {
    Object.assign(document.createElement('a'), { href: uri, download: fileName }).click();
    return true;
  },
};

import type { FileService } from './files';

// "file:///" is the root of the file system that the browser keeps for this origin.
const ROOT = 'file:///';

const namesIn = (uri: string) => uri.slice(ROOT.length).split('/').filter(Boolean);

async function folderAt(names: readonly string[], create = false): Promise<FileSystemDirectoryHandle> {
  let folder = await navigator.storage.getDirectory();
  for (const name of names) folder = await folder.getDirectoryHandle(name, { create });
  return folder;
}

async function placeOf(uri: string, create = false) {
  const names = namesIn(uri);
  return { folder: await folderAt(names.slice(0, -1), create), name: names.at(-1) ?? '' };
}

async function fileAt(uri: string, create = false): Promise<FileSystemFileHandle> {
  const { folder, name } = await placeOf(uri, create);
  return folder.getFileHandle(name, { create });
}

/** Loads the library that computes MD5 checksums. */
export const loadHashes = () => import('@noble/hashes/legacy.js');

/** Returns the content of one of the app's files, or of any other URL that the page can fetch. */
export async function readBytes(uri: string): Promise<ArrayBuffer> {
  if (uri.startsWith(ROOT)) return (await (await fileAt(uri)).getFile()).arrayBuffer();
  // Offline, a URL that was fetched before still comes from the browser's cache.
  const response = await fetch(uri).catch(() => fetch(uri, { cache: 'only-if-cached', mode: 'same-origin' }));
  if (!response.ok) throw new Error(`HTTP ${response.status}`);
  return response.arrayBuffer();
}

async function write(uri: string, content: ArrayBuffer | Blob): Promise<void> {
  // The browser collects the new content separately and puts it in place at `close`, so a write
  // that fails before then leaves an existing file's content as it was.
  const writer = await (await fileAt(uri, true)).createWritable();
  await writer.write(content);
  await writer.close();
}

async function remove(uri: string): Promise<void> {
  try {
    const { folder, name } = await placeOf(uri);
    await folder.removeEntry(name, { recursive: true });
  } catch (error) {
    // A missing parent folder raises this error too, and also means that there is nothing to
    // remove.
    if ((error as Error).name !== 'NotFoundError') throw error;
  }
}

const copy = async (from: string, to: string) => write(to, await readBytes(from));

export const files: FileService = {
  documents: `${ROOT}documents/`,
  // Looking up a folder as a file rejects as well, which gives the false that `FileService`
  // promises.
  exists: (uri) => fileAt(uri).then(Boolean, () => false),
  async md5(uri) {
    const { md5 } = await loadHashes();
    const digest = md5(new Uint8Array(await readBytes(uri)));
    // Without the padding, a byte such as 10 would become "a" instead of "0a" and shorten the
    // checksum.
    return Array.from(digest, (byte) => byte.toString(16).padStart(2, '0')).join('');
  },
  makeFolder: async (uri) => void (await folderAt(namesIn(uri), true)),
  async list(uri) {
    const folder = (await folderAt(namesIn(uri))) as unknown as { keys(): AsyncIterable<string> };
    const names: string[] = [];
    for await (const name of folder.keys()) names.push(name);
    return names;
  },
  remove,
  async move(from, to) {
    // The source is removed last, so a failed copy doesn't lose it.
    await copy(from, to);
    await remove(from);
  },
  copy,
  async download(url, to, onProgress, signal) {
    const response = await fetch(url, { signal, cache: 'no-store' });
    if (!response.ok) throw new Error(`HTTP ${response.status}`);
    // A missing header is null, which becomes 0: the "no length" value of `FileService`.
    const total = Number(response.headers.get('Content-Length'));
    let written = 0;
    const counter = new TransformStream<Uint8Array, Uint8Array>({
      transform(chunk, output) {
        written += chunk.length;
        onProgress(written, total);
        output.enqueue(chunk);
      },
    });
    // The blob is complete before `write` starts, so a broken or aborted download rejects without
    // touching the target.
    await write(to, await new Response(response.body?.pipeThrough(counter)).blob());
  },
};

/*
 * Keeps a file service in memory for tests. One map from URI to content is the whole disk, so a
 * folder exists only as a prefix of keys. A download waits in `transfers` until the test ends it
 * or its signal aborts.
 */
import type { FileService } from '@/platform/files';

interface Transfer {
  readonly url: string;
  progress(written: number, total: number): void;
  /** Ends the download with this content or, without any, with an HTTP 404. */
  end(content?: string): void;
}

/** Returns files in memory, whose checksum is simply their content, and downloads that the test controls. */
export function testFiles(present: Record<string, string> = {}) {
  const disk = new Map(Object.entries(present));
  const transfers: Transfer[] = [];
  // The folder needs its closing slash. Without it, `list` would cut before the slash and return
  // empty names.
  const within = (folder: string) => [...disk.keys()].filter((uri) => uri.startsWith(folder));
  const files: FileService = {
    documents: 'file:///documents/',
    exists: async (uri) => disk.has(uri),
    md5: async (uri) => disk.get(uri),
    async makeFolder() {},
    list: async (folder) => within(folder).map((uri) => uri.slice(folder.length).split('/')[0]!),
    async remove(uri) {
      for (const each of [uri, ...within(`${uri}/`)]) disk.delete(each);
    },
    async copy(from, to) {
      // A missing source leaves 'half' at the target before the error, like a copy that broke off.
      // `move` then fails too, before it deletes anything.
      disk.set(to, disk.get(from) ?? 'half');
      if (!disk.has(from)) throw new Error('unreadable');
    },
    async move(from, to) {
      await files.copy(from, to);
      disk.delete(from);
    },
    download(url, to, progress, signal) {
      // The target exists, empty, from the start, and stays there after a 404 or an abort.
      disk.set(to, '');
      return new Promise((resolve, reject) => {
        signal.addEventListener('abort', () => reject('aborted'));
        function end(content?: string): void {
          if (content === undefined) reject('HTTP 404');
          else resolve(void disk.set(to, content));
        }
        transfers.push({ url, progress, end });
      });
    },
  };
  return { files, disk, transfers };
}

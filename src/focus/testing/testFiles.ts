import type { FileService } from '@/platform/files';

interface Transfer {
  readonly url: string;
  report(written: number, total: number): void;
  end(status: number, content: string): void;
}

/** Files in memory, whose content is their own checksum, and downloads that go on as the test says. */
export function testFiles(present: Record<string, string> = {}) {
  const disk = new Map(Object.entries(present));
  const transfers: Transfer[] = [];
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
      disk.set(to, disk.get(from) ?? 'half');
      if (!disk.has(from)) throw new Error('unreadable');
    },
    async move(from, to) {
      await files.copy(from, to);
      disk.delete(from);
    },
    download(url, to, report) {
      disk.set(to, '');
      let settle = (_status?: number) => {};
      const status = new Promise<number | undefined>((resolve) => {
        settle = resolve;
      });
      function end(code: number, content: string): void {
        disk.set(to, content);
        settle(code);
      }
      transfers.push({ url, report, end });
      return { status, cancel: async () => settle() };
    },
  };
  return { files, disk, transfers };
}

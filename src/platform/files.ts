import { Directory, File, Paths } from 'expo-file-system';

/** Manages the app's own files by their "file://" URIs. The URI of a folder ends with a slash. */
export interface FileService {
  readonly documents: string;
  /** Resolves to false for a folder. */
  exists(uri: string): Promise<boolean>;
  md5(uri: string): Promise<string | undefined>;
  /** Creates missing parents, too. The folder may exist already. */
  makeFolder(uri: string): Promise<void>;
  list(uri: string): Promise<string[]>;
  /** Removes a file, or a folder with its content. It may be gone already. */
  remove(uri: string): Promise<void>;
  /** Replaces an existing file. */
  move(from: string, to: string): Promise<void>;
  /** Also accepts the URI of a picked file as `from`. */
  copy(from: string, to: string): Promise<void>;
  /** Rejects unless the whole file arrives. `total` is 0 or less if the server sends no length. */
  download(
    url: string,
    to: string,
    onProgress: (written: number, total: number) => void,
    signal: AbortSignal,
  ): Promise<void>;
}

export const files: FileService = {
  documents: Paths.document.uri,
  exists: async (uri) => new File(uri).exists,
  md5: async (uri) => new File(uri).md5 ?? undefined,
  makeFolder: async (uri) => new Directory(uri).create({ intermediates: true, idempotent: true }),
  list: async (uri) => new Directory(uri).list().map(({ name }) => name),
  async remove(uri) {
    for (const place of [new File(uri), new Directory(uri)]) if (place.exists) place.delete();
  },
  move: (from, to) => new File(from).move(new File(to), { overwrite: true }),
  copy: (from, to) => new File(from).copy(new File(to), { overwrite: true }),
  async download(url, to, onProgress, signal) {
    await File.downloadFileAsync(url, new File(to), {
      idempotent: true,
      onProgress: ({ bytesWritten, totalBytes }) => onProgress(bytesWritten, totalBytes),
      signal,
    });
  },
};

import { Directory, File, Paths } from 'expo-file-system';

/** The app's own files, by their "file://" addresses. That of a folder ends with a slash. */
export interface FileService {
  readonly documents: string;
  /** Whether there is a file; a folder is none. */
  exists(uri: string): Promise<boolean>;
  md5(uri: string): Promise<string | undefined>;
  /** With all missing parents; it may exist already. */
  makeFolder(uri: string): Promise<void>;
  list(uri: string): Promise<string[]>;
  /** With all that is in it; it may be gone already. */
  remove(uri: string): Promise<void>;
  /** In place of a file that is there. */
  move(from: string, to: string): Promise<void>;
  /** Also from the address of a picked file. */
  copy(from: string, to: string): Promise<void>;
  /** Fails unless it gets the whole file. `total` is not above 0 when the server names no length. */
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

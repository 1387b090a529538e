import * as FileSystem from 'expo-file-system/legacy';

interface Download {
  /** The HTTP status once all is written; none when it was cancelled. */
  readonly status: Promise<number | undefined>;
  cancel(): Promise<void>;
}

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
  /** `total` is not above 0 when the server names no length. */
  download(url: string, to: string, onProgress: (written: number, total: number) => void): Download;
}

export const files: FileService = {
  documents: FileSystem.documentDirectory ?? '',
  async exists(uri) {
    const info = await FileSystem.getInfoAsync(uri);
    return info.exists && !info.isDirectory;
  },
  async md5(uri) {
    const info = await FileSystem.getInfoAsync(uri, { md5: true });
    return info.exists ? info.md5 : undefined;
  },
  makeFolder: (uri) => FileSystem.makeDirectoryAsync(uri, { intermediates: true }),
  list: (uri) => FileSystem.readDirectoryAsync(uri),
  remove: (uri) => FileSystem.deleteAsync(uri, { idempotent: true }),
  move: (from, to) => FileSystem.moveAsync({ from, to }),
  copy: (from, to) => FileSystem.copyAsync({ from, to }),
  download(url, to, onProgress) {
    const task = FileSystem.createDownloadResumable(url, to, {}, (progress) =>
      onProgress(progress.totalBytesWritten, progress.totalBytesExpectedToWrite),
    );
    return {
      status: task.downloadAsync().then((result) => result?.status),
      cancel: () => task.cancelAsync(),
    };
  },
};

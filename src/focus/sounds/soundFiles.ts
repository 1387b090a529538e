import { logger } from '@/core/logger';
import type { FileService } from '@/platform/files';
import type { FocusSound } from './catalogue';

/** The folder of the sound files, on the server and on the device. Rename it when the files change. */
const FOCUS_SOUNDS_VERSION = 'v1';
const STALL_MS = 20_000;

export class FocusSoundDownloadError extends Error {
  override readonly name = 'FocusSoundDownloadError';
  readonly reason: 'offline' | 'corrupt' | 'storage';

  constructor(reason: FocusSoundDownloadError['reason'], message: string) {
    super(message);
    this.reason = reason;
  }
}

/** From 0 to 1. */
type Progress = (fraction: number) => void;

const fileName = ({ id }: FocusSound) => `focus_${id}.ogg`;

const failWith = (reason: FocusSoundDownloadError['reason'], what: string) => (error: unknown) => {
  throw new FocusSoundDownloadError(reason, `${what}: ${error}`);
};

/** Manages the device's sound files. Each is downloaded when first needed, and verified before playback. */
export function createSoundFiles(files: FileService, baseUrl: string) {
  const root = `${files.documents}focus-sounds/`;
  const folder = `${root}${FOCUS_SOUNDS_VERSION}/`;
  const verified = new Set<string>();
  const inFlight = new Map<string, Promise<string>>();
  let isPruned = false;

  const pathOf = (sound: FocusSound) => folder + fileName(sound);
  const exists = (sound: FocusSound) => files.exists(pathOf(sound)).catch(() => false);

  const matchesChecksum = (path: string, { download }: FocusSound) =>
    files.md5(path).then(
      (md5) => md5 !== undefined && md5 === download?.md5,
      () => false,
    );

  async function playableFocusSoundUri(sound: FocusSound): Promise<string | undefined> {
    if (sound.bundledUri) return sound.bundledUri;
    const path = pathOf(sound);
    const isIntact = await (verified.has(sound.id) ? exists(sound) : matchesChecksum(path, sound));
    if (isIntact) verified.add(sound.id);
    else verified.delete(sound.id);
    return isIntact ? path : undefined;
  }

  async function pruneOldVersions(): Promise<void> {
    if (isPruned) return;
    isPruned = true;
    for (const name of await files.list(root)) {
      if (name !== FOCUS_SOUNDS_VERSION) await files.remove(root + name);
    }
  }

  async function transfer(url: string, path: string, bytes: number, onProgress?: Progress): Promise<void> {
    const stalled = new AbortController();
    let stall: ReturnType<typeof setTimeout> | undefined;
    function watch(): void {
      clearTimeout(stall);
      stall = setTimeout(() => stalled.abort(), STALL_MS);
    }
    function show(written: number, total: number): void {
      watch();
      onProgress?.(Math.min(1, written / (total > 0 ? total : bytes)));
    }
    watch();
    await files
      .download(url, path, show, stalled.signal)
      .catch(failWith('offline', 'download failed'))
      .finally(() => clearTimeout(stall));
  }

  async function fetchFile(sound: FocusSound, onProgress?: Progress): Promise<string> {
    const playable = await playableFocusSoundUri(sound);
    if (playable) return playable;
    if (!sound.download) throw new FocusSoundDownloadError('storage', `${sound.id} has no source`);
    const path = pathOf(sound);
    const partial = `${path}.part`;
    await files.makeFolder(folder).catch(failWith('storage', `could not create ${folder}`));
    pruneOldVersions().catch(() => {});
    try {
      const url = `${baseUrl}${FOCUS_SOUNDS_VERSION}/${fileName(sound)}`;
      await transfer(url, partial, sound.download.bytes, onProgress);
      if (!(await matchesChecksum(partial, sound))) {
        throw new FocusSoundDownloadError('corrupt', `${sound.id} failed its checksum`);
      }
    } catch (error) {
      await files.remove(partial).catch(() => {});
      throw error;
    }
    await files
      .remove(path)
      .then(() => files.move(partial, path))
      .catch(failWith('storage', `could not move ${partial} into place`));
    verified.add(sound.id);
    onProgress?.(1);
    logger.info('[focusSound] downloaded', sound.id);
    return path;
  }

  return {
    /** Resolves to undefined if the sound has to be downloaded first. */
    playableFocusSoundUri,

    /** Doesn't verify the checksum, so the file may be damaged. */
    isFocusSoundOnDevice: async (sound: FocusSound) =>
      sound.bundledUri !== undefined || verified.has(sound.id) || exists(sound),

    /** Downloads the file if necessary. A second caller shares a running download, but gets no progress. */
    ensureFocusSoundFile(sound: FocusSound, onProgress?: Progress): Promise<string> {
      const download =
        inFlight.get(sound.id) ?? fetchFile(sound, onProgress).finally(() => inFlight.delete(sound.id));
      inFlight.set(sound.id, download);
      return download;
    },
  };
}

export type SoundFiles = ReturnType<typeof createSoundFiles>;

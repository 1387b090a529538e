/*
 * Exchanges one backup file with the Drive REST API for the signed-in Google account. Requests go
 * through `call`, which limits their time and turns a failed status into an error, and below it
 * through `exchange`, which adds the token and tries once more if it is refused. No state is kept
 * here: `getRemoteMeta` finds the file's id, and the caller passes it on to a download or upload.
 * Without an access token, a request fails before anything is sent.
 */
import { logger } from '@/core/logger';
import { MINUTE_MS, SECOND_MS } from '@/core/time';
import { isTimeoutError, withTimeout } from '@/core/withTimeout';
import type { GoogleAccountService } from '@/platform/googleAccount';

const ORIGIN = 'https://www.googleapis.com';
const FILE_NAME = 'marlevo-backup.json';
const FOLDER = 'appDataFolder';
/**
 * Neither part of an upload may contain this text, because the receiver would take it for the end
 * of the part.
 */
const BOUNDARY = 'marlevo-boundary-7MA4YWxkTrZu0gW';
const SILENT_SIGN_IN_MS = 15 * SECOND_MS;
/** Without this timeout, a request that hangs would hold up every later sync. */
const REQUEST_MS = 5 * MINUTE_MS;

export interface DriveRemoteMeta {
  fileId: string;
  /** The `exportedAt` of the envelope in the file. */
  exportedAt: string | null;
  modifiedTime: string | null;
}

interface DriveFile {
  id: string;
  name: string;
  modifiedTime?: string;
  appProperties?: { exportedAt?: string };
}

const part = (type: string, content: string) =>
  `--${BOUNDARY}\r\nContent-Type: ${type}\r\n\r\n${content}\r\n`;

/** Reads and writes the one backup file in the app's own folder on the user's drive. */
export function createDriveClient(google: GoogleAccountService, send: typeof fetch = fetch) {
  // Reads the body here rather than in `call`, so that the time limit there also covers a body
  // that stops arriving. The second try asks for a token again, which is why the refused one has
  // to be forgotten first. A second 401 is returned like any other failed status.
  async function exchange(path: string, init: RequestInit, isLastTry = false) {
    const token = await google.accessToken();
    if (!token) throw new Error('No Google access token available.');
    // Spreading works for plain header objects only: a `Headers` instance would add nothing.
    const headers = { Authorization: `Bearer ${token}`, ...init.headers };
    const response = await send(ORIGIN + path, { ...init, headers });
    if (response.status === 401 && !isLastTry) {
      await google.forgetToken(token);
      return exchange(path, init, true);
    }
    return { status: response.status, isFine: response.ok, text: await response.text() };
  }

  async function call(what: 'list' | 'download' | 'upload', path: string, init: RequestInit = {}) {
    const { status, isFine, text } = await withTimeout(exchange(path, init), REQUEST_MS, `Drive ${what}`);
    if (isFine) return text;
    throw new Error(`Drive ${what} failed: ${status}${what === 'upload' ? ` ${text}` : ''}`);
  }

  return {
    isConfigured: google.isConfigured,

    signIn: () =>
      google.signIn().catch((error) => {
        logger.error('[Drive] Sign-in failed:', error?.code, error?.message);
        throw error;
      }),

    // A failed or slow attempt resolves to null, the same as having no account.
    signInSilently: () =>
      withTimeout(google.signInSilently(), SILENT_SIGN_IN_MS, 'Drive signInSilently').catch((error) => {
        if (isTimeoutError(error)) logger.debug('[Drive] Silent sign-in timed out — no account this launch');
        return null;
      }),

    signOut: () => google.signOut().catch((error) => logger.warn('[Drive] Sign-out failed:', error)),

    async getRemoteMeta(): Promise<DriveRemoteMeta | null> {
      const query = `spaces=${FOLDER}&fields=files(id,name,modifiedTime,appProperties)&pageSize=10`;
      const { files = [] }: { files?: DriveFile[] } = JSON.parse(
        await call('list', `/drive/v3/files?${query}`),
      );
      const file = files.find(({ name }) => name === FILE_NAME);
      if (!file) return null;
      return {
        fileId: file.id,
        exportedAt: file.appProperties?.exportedAt ?? null,
        modifiedTime: file.modifiedTime ?? null,
      };
    },

    downloadBackup: (fileId: string) =>
      call('download', `/drive/v3/files/${encodeURIComponent(fileId)}?alt=media`),

    /** Replaces the file with this id, or creates one if there is no id. Returns the file's id. */
    async uploadBackup(text: string, exportedAt: string, fileId?: string): Promise<string> {
      // For an existing file, `parents` is undefined and `JSON.stringify` leaves it out, because
      // Drive doesn't accept it in the body of an update.
      const metadata = {
        name: FILE_NAME,
        appProperties: { exportedAt },
        parents: fileId ? undefined : [FOLDER],
      };
      const file = fileId ? `/${encodeURIComponent(fileId)}` : '';
      // Drive expects the metadata in the first part and the content in the second.
      const answer = await call('upload', `/upload/drive/v3/files${file}?uploadType=multipart&fields=id`, {
        method: fileId ? 'PATCH' : 'POST',
        headers: { 'Content-Type': `multipart/related; boundary=${BOUNDARY}` },
        body: `${part('application/json; charset=UTF-8', JSON.stringify(metadata))}${part('application/json', text)}--${BOUNDARY}--`,
      });
      return JSON.parse(answer).id;
    },
  };
}

export type DriveClient = ReturnType<typeof createDriveClient>;

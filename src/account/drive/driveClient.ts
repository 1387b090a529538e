import { logger } from '@/core/logger';
import { MINUTE_MS, SECOND_MS } from '@/core/time';
import type { GoogleAccountService } from '@/platform/googleAccount';
import { isTimeoutError, withTimeout } from './withTimeout';

const ORIGIN = 'https://www.googleapis.com';
const FILE_NAME = 'marlevo-backup.json';
const FOLDER = 'appDataFolder';
const BOUNDARY = 'marlevo-boundary-7MA4YWxkTrZu0gW';
const SILENT_SIGN_IN_MS = 15 * SECOND_MS;
/** A request that hangs would hold up every later sync. */
const REQUEST_MS = 5 * MINUTE_MS;

export interface DriveRemoteMeta {
  fileId: string;
  /** That of the envelope in the file. */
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

/** The one backup file in the app's own folder of the user's drive. */
export function createDriveClient(google: GoogleAccountService, send: typeof fetch = fetch) {
  async function call(what: 'list' | 'download' | 'upload', path: string, init: RequestInit = {}) {
    const token = await google.accessToken();
    if (!token) throw new Error('No Google access token available.');
    const headers = { Authorization: `Bearer ${token}`, ...init.headers };
    const response = await withTimeout(
      send(ORIGIN + path, { ...init, headers }),
      REQUEST_MS,
      `Drive ${what}`,
    );
    if (response.ok) return response;
    const reason = what === 'upload' ? ` ${await response.text().catch(() => '')}` : '';
    throw new Error(`Drive ${what} failed: ${response.status}${reason}`);
  }

  return {
    isConfigured: google.isConfigured,

    signIn: () =>
      google.signIn().catch((error) => {
        logger.error('[Drive] Sign-in failed:', error?.code, error?.message);
        throw error;
      }),

    /** Never rejects. */
    signInSilently: () =>
      withTimeout(google.signInSilently(), SILENT_SIGN_IN_MS, 'Drive signInSilently').catch((error) => {
        if (isTimeoutError(error)) logger.debug('[Drive] Silent sign-in timed out — no account this launch');
        return null;
      }),

    signOut: () => google.signOut().catch((error) => logger.warn('[Drive] Sign-out failed:', error)),

    async getRemoteMeta(): Promise<DriveRemoteMeta | null> {
      const query = `spaces=${FOLDER}&fields=files(id,name,modifiedTime,appProperties)&pageSize=10`;
      const { files = [] }: { files?: DriveFile[] } = await (
        await call('list', `/drive/v3/files?${query}`)
      ).json();
      const file = files.find(({ name }) => name === FILE_NAME);
      if (!file) return null;
      return {
        fileId: file.id,
        exportedAt: file.appProperties?.exportedAt ?? null,
        modifiedTime: file.modifiedTime ?? null,
      };
    },

    downloadBackup: async (fileId: string) =>
      (await call('download', `/drive/v3/files/${encodeURIComponent(fileId)}?alt=media`)).text(),

    /** Replaces the file with this id, or makes one. Returns its id. */
    async uploadBackup(text: string, exportedAt: string, fileId?: string): Promise<string> {
      const metadata = {
        name: FILE_NAME,
        appProperties: { exportedAt },
        parents: fileId ? undefined : [FOLDER],
      };
      const file = fileId ? `/${encodeURIComponent(fileId)}` : '';
      const response = await call('upload', `/upload/drive/v3/files${file}?uploadType=multipart&fields=id`, {
        method: fileId ? 'PATCH' : 'POST',
        headers: { 'Content-Type': `multipart/related; boundary=${BOUNDARY}` },
        body: `${part('application/json; charset=UTF-8', JSON.stringify(metadata))}${part('application/json', text)}--${BOUNDARY}--`,
      });
      return (await response.json()).id;
    },
  };
}

export type DriveClient = ReturnType<typeof createDriveClient>;

import { vi } from 'vitest';
import type { CloudRequest } from '@/core/accountScope';
import { CloudError } from '@/core/api';
import { createQueue } from '@/core/queue';
import { MINUTE_MS } from '@/core/time';
import { getAllSessions } from '@/store/queries';
import { getSettings } from '@/store/settings';
import { saveTimerSession } from '@/store/timerSessions';
import type { TestUser } from '../../../server/testing/testServer';
import type { MergeMode } from '../backup/merge';
import { serialize } from '../backup/serialize';
import type { DriveClient } from '../drive/driveClient';
import { DRIVE_ENABLED_KEY } from '../drive/driveKeys';
import { createDriveSync } from '../drive/driveSync';
import { testDevice } from './testDevice';

/** The one file that all devices keep on the student's drive. */
export interface DriveFile {
  text?: string;
  exportedAt: string;
  id?: string;
  /** The address of the Google account to which the drive belongs. */
  email?: string;
}

export const driveOf = (file: DriveFile, demandConnection = () => {}) =>
  ({
    signInSilently: async () => ({ email: file.email ?? '', name: null, photo: null }),
    async getRemoteMeta() {
      demandConnection();
      return file.text ? { fileId: file.id!, exportedAt: file.exportedAt, modifiedTime: null } : null;
    },
    downloadBackup: async () => file.text!,
    async uploadBackup(text: string, exportedAt: string, id = exportedAt) {
      demandConnection();
      Object.assign(file, { text, exportedAt, id });
      return id;
    },
  }) as unknown as DriveClient;

/** What happens to a reset or a sync. A number says after how many writes the app is killed. */
export type Fate = 'answered' | 'lost' | number;

/** Creates a device that shares its data through an account, the drive, both or neither. */
export async function createSharer(
  user: TestUser | undefined,
  file: DriveFile | undefined,
  time: { now: number },
  aheadMs = 0,
) {
  const device = await testDevice();
  const { db, values } = device;
  const net = { isOnline: true, losesAnswer: false };
  let isSignedIn = false;

  const hold = () => vi.setSystemTime(time.now + aheadMs);
  function demandConnection(): void {
    if (!net.isOnline) throw new CloudError(0, 'offline');
  }
  const request: CloudRequest = async <Answer>(...[path, init]: Parameters<CloudRequest>) => {
    demandConnection();
    const answer = await user!.request<Answer>(path, init);
    if (net.losesAnswer && init?.method === 'DELETE') throw new CloudError(0, 'timeout');
    return answer;
  };
  async function syncAccount(): Promise<void> {
    hold();
    if (isSignedIn) await device.engine.syncNow();
  }
  const drive = createDriveSync({
    drive: driveOf(file ?? { exportedAt: '' }, demandConnection),
    db,
    values,
    turn: createQueue(),
    onMerged: async () => {},
    syncAccount,
  });
  if (file) await values.setItem(DRIVE_ENABLED_KEY, 'true');
  device.askDriveTime = async () => {
    const exportedAt = await drive.askTime();
    // `askTime` treats every error as a lost connection, so a kill is thrown here.
    if (device.writesToLive < 0) throw new Error('killed');
    return exportedAt;
  };

  /** Does the deed with this fate. Returns whether it succeeded. */
  async function suffer(fate: Fate, deed: () => Promise<unknown>): Promise<boolean> {
    hold();
    net.losesAnswer = fate === 'lost';
    if (typeof fate === 'number') device.writesToLive = fate;
    const isDone = await deed().then(
      () => true,
      () => false,
    );
    net.losesAnswer = false;
    device.writesToLive = Number.POSITIVE_INFINITY;
    if (typeof fate === 'number' && isSignedIn) device.launch(request);
    return isDone;
  }

  const sharer = {
    db,
    net,
    file,
    isSignedIn: () => isSignedIn,
    hold,
    markDirty: drive.markDirty,

    signIn(): void {
      if (user) device.launch(request);
      isSignedIn = user !== undefined;
    },
    async signOut(): Promise<void> {
      if (isSignedIn) await device.signOut();
      isSignedIn = false;
    },

    async study(minutes: number, subject = 'All'): Promise<void> {
      hold();
      const now = Date.now();
      await saveTimerSession(subject, now - minutes * MINUTE_MS, now, minutes * 60, {}, db);
      await drive.markDirty();
    },

    syncAccount: (fate: Fate = 'answered') => suffer(fate, syncAccount),

    /** Syncs with the account and the drive, in either order. */
    async sync(isDriveFirst = false): Promise<void> {
      hold();
      const steps = [syncAccount, async () => void (file && (await drive.syncNow().catch(() => {})))];
      for (const step of isDriveFirst ? steps.reverse() : steps) await step();
    },

    /** Moves to a new phone: Android's backup brings the database there, but none of the stored values. */
    async moveToNewPhone(): Promise<void> {
      await sharer.signOut();
      device.stored.clear();
      if (file) await values.setItem(DRIVE_ENABLED_KEY, 'true');
      sharer.signIn();
    },

    reset: (fate: Fate = 'answered') => suffer(fate, () => device.reset()),

    async restore(text: string, mode: MergeMode, fate: Fate = 'answered'): Promise<boolean> {
      const isDone = await suffer(fate, () => device.restore(text, mode));
      await drive.markDirty();
      return isDone;
    },

    async backup(): Promise<string> {
      hold();
      return serialize(db);
    },

    /** Returns the lengths of its sessions, which tell them apart. */
    minutes: async () =>
      (await getAllSessions(db)).map(({ duration }) => duration / 60).sort((a, b) => a - b),
    settings: () => getSettings(db),
  };
  return sharer;
}

export type Sharer = Awaited<ReturnType<typeof createSharer>>;

import { type CloudRequest, createScope } from '@/core/accountScope';
import { createQueue } from '@/core/queue';
import { openFile } from '@/platform/database.node';
import { connect, initDatabase } from '@/store/database';
import { getAllSessions } from '@/store/queries';
import { resetAllData } from '@/store/resets';
import { getSettings } from '@/store/settings';
import { toBackupSettings } from '../backup/backupSettings';
import { validate } from '../backup/envelope';
import { type MergeMode, merge } from '../backup/merge';
import { eraseCopiesAndWipe } from '../startAfresh';
import { createSyncEngine, type SyncEngine } from '../sync/syncEngine';
import type { Values } from '../sync/syncState';
import type { CloudSyncStatus } from '../useCloudSync';

/**
 * Creates a device with its own database and key-value store. It can be killed between any two writes to that
 * store. With the `stored` values of another device, it is that device after it lost its database.
 */
export async function testDevice(stored = new Map<string, string>()) {
  const db = connect(openFile(':memory:'));
  await initDatabase(db);
  const turn = createQueue();
  let running: { engine: SyncEngine; request: CloudRequest; close(): void } | undefined;

  const device = {
    db,
    stored,
    status: undefined as CloudSyncStatus | undefined,
    remoteChanges: 0,
    /** How many more writes to the key-value store succeed before the process dies. */
    writesToLive: Number.POSITIVE_INFINITY,
    values: {
      getItem: async (key) => stored.get(key) ?? null,
      setItem: async (key, value) => write(() => stored.set(key, value)),
      multiRemove: async (keys) => write(() => keys.map((key) => stored.delete(key))),
    } satisfies Values as Values,

    /** Starts the app, signed in. An earlier process counts as killed. */
    launch(request: CloudRequest): void {
      const { scope, close } = createScope('user', request);
      const engine = createSyncEngine(scope, {
        db,
        values: device.values,
        turn,
        publish(status) {
          device.status = status;
        },
        async onRemoteChange() {
          device.remoteChanges += 1;
        },
      });
      running = { engine, request, close };
    },
    get engine() {
      return running!.engine;
    },
    async signOut(): Promise<void> {
      running?.close();
      running = undefined;
      await turn(async () => {});
    },

    /** Erases the shared copies, and then resets the device, or calls `wipe` instead. */
    reset: (wipe: () => Promise<unknown> = () => resetAllData(db)) =>
      eraseCopiesAndWipe(wipe, {
        db,
        values: device.values,
        request: running?.request,
        askDriveTime: device.askDriveTime,
      }),
    askDriveTime: async (): Promise<string | null | undefined> => undefined,

    async restore(text: string, mode: MergeMode): Promise<void> {
      const bringIn = () => merge(validate(text), mode, {}, db);
      await (mode === 'replace' ? device.reset(bringIn) : bringIn());
    },

    /** What must be the same on every device of an account. */
    contents: async () => ({
      sessions: (await getAllSessions(db)).map(({ id: _, cloud_dirty: __, ...row }) => row),
      settings: toBackupSettings(await getSettings(db)),
    }),
  };

  function write(change: () => unknown): void {
    if (--device.writesToLive < 0) throw new Error('killed');
    change();
  }
  return device;
}

export type TestDevice = Awaited<ReturnType<typeof testDevice>>;

/*
 * Checks that three devices of one student end up with the same sessions after changes made apart,
 * whether they share data through an account, a drive file or both. Each scenario plays its
 * changes on fresh devices, once for each combination of way, sync order and signed-out device.
 * Then all devices sync for six rounds, and their lists must match the expected one. Time moves
 * only when the code adds to `time.now`, which is also the server's clock.
 */
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { logger } from '@/core/logger';
import { HOUR_MS, MINUTE_MS } from '@/core/time';
import { insertManualSession, updateSession } from '@/store/manualSessions';
import { getAllSessions } from '@/store/queries';
import { updateSettings } from '@/store/settings';
import { addSubject, renameSubject } from '@/store/subjects';
import { startTestServer, type TestServer } from '../../../server/testing/testServer';
import { createSharer, type DriveFile, type Sharer } from '../testing/testSharer';

const time = { now: 0 };
let server: TestServer;
/**
 * Counts on across all set-ups, because they share one server: each needs an account without
 * sessions from an earlier one.
 */
let accounts = 0;
beforeAll(async () => {
  server = await startTestServer({ now: () => time.now });
});
afterAll(() => server.close());
afterEach(() => void vi.useRealTimers());

const WAYS = ['account', 'drive', 'both'] as const;

async function setUp(way: (typeof WAYS)[number]) {
  for (const level of ['debug', 'info', 'warn'] as const) vi.spyOn(logger, level).mockReturnValue();
  time.now = Date.UTC(2026, 5, 1, 18);
  // Fakes only these two, so that other timers, such as `setImmediate`, still run while the test
  // waits for the server.
  vi.useFakeTimers({ toFake: ['Date', 'setTimeout'], now: time.now });
  const user = way === 'drive' ? undefined : await server.signIn(`student${++accounts}@example.org`);
  // All three devices get this same object, so it stands for the one file on the student's drive.
  const file: DriveFile | undefined = way === 'account' ? undefined : { exportedAt: '' };
  const devices: Sharer[] = [];
  for (const aheadMs of [0, -HOUR_MS, 5 * MINUTE_MS]) {
    devices.push(await createSharer(user, file, time, aheadMs));
  }
  for (const { db, signIn } of devices) {
    await updateSettings({ onboarding_complete: true }, db);
    signIn();
  }
  return devices as [Sharer, Sharer, Sharer];
}

/** Logs a session by hand, at the start that the form suggests. */
async function log(device: Sharer, subject: string, minutes: number): Promise<number> {
  time.now += MINUTE_MS;
  device.hold();
  // The same start for each call, nine hours before the set-up's 18:00, so that sessions logged on
  // different devices clash.
  const startTimeMs = Date.UTC(2026, 5, 1, 9);
  await device.markDirty();
  return insertManualSession({ startTimeMs, durationSec: minutes * 60, subject }, device.db);
}

const correct = async ({ db, hold, markDirty }: Sharer, id: number, change: object): Promise<void> => {
  time.now += MINUTE_MS;
  hold();
  await markDirty();
  await updateSession(id, change, db);
};

/**
 * Leaves out the start times, so devices may differ in those without failing. A Maths session of
 * 3600 seconds becomes 'Maths 60'.
 */
const listOf = async ({ db }: Sharer) =>
  (await getAllSessions(db)).map(({ subject, duration }) => `${subject} ${duration / 60}`).sort();

/**
 * Makes 3 × 2 × 4 = 24 cells. An `away` of 0, 1 or 2 is the index of the device that is signed out
 * before the changes; 3 is past the end of the list, so nobody is away.
 */
const cells = WAYS.flatMap((way) =>
  [false, true].flatMap((isDriveFirst) => [0, 1, 2, 3].map((away) => [way, isDriveFirst, away] as const)),
);

test.each<[string, string[], (...devices: [Sharer, Sharer, Sharer]) => Promise<unknown>]>([
  [
    'two sessions that were entered at the same start on two devices',
    ['History 45', 'Maths 60'],
    async (phone, laptop) => {
      await log(phone, 'Maths', 60);
      await log(laptop, 'History', 45);
    },
  ],
  [
    'two sessions at the same start, one of them twice as long',
    ['History 50', 'Maths 25'],
    async (phone, laptop) => {
      await log(phone, 'Maths', 25);
      await log(laptop, 'History', 50);
    },
  ],
  [
    'four sessions of one subject at the same start, two of them on one device',
    ['Maths 30', 'Maths 45', 'Maths 50', 'Maths 60'],
    async (phone, laptop, tablet) => {
      await log(phone, 'Maths', 60);
      await log(laptop, 'Maths', 45);
      await log(laptop, 'Maths', 50);
      await log(tablet, 'Maths', 30);
    },
  ],
  [
    'two sessions at the same start, one of them corrected before the first sync',
    ['History 50', 'Maths 60'],
    async (phone, laptop) => {
      await log(phone, 'Maths', 60);
      // 3000 seconds are the 50 minutes of 'History 50'. Neither the old subject nor the old
      // length may come back.
      await correct(laptop, await log(laptop, 'Art', 45), { subject: 'History', durationSec: 3000 });
    },
  ],
  [
    'two sessions at the same start, and backup files from before the first sync',
    ['History 45', 'Maths 60'],
    async (phone, laptop, tablet) => {
      await log(phone, 'Maths', 60);
      await log(laptop, 'History', 45);
      // Each file holds its device's session as it was before any sync, so the merges below bring
      // back old copies after the clash has been dealt with.
      const files = [await phone.backup(), await laptop.backup()];
      for (const device of [phone, laptop, phone]) await device.sync();
      for (const device of [phone, laptop, tablet]) {
        for (const file of files) {
          await device.restore(file, 'merge');
          await device.sync();
        }
      }
    },
  ],
  [
    'a session that was entered on two devices, and corrected on one',
    ['Art 60'],
    async (phone, laptop) => {
      // Undoes the sign-out of the cell for these two, because here both entries have to be synced
      // before the correction.
      for (const device of [phone, laptop]) device.signIn();
      const id = await log(phone, 'Maths', 60);
      await phone.sync();
      await log(laptop, 'Maths', 60);
      await laptop.sync();
      // Lets the phone hear of the laptop's equal entry before it corrects its own. Only one
      // session may be left, under the new subject.
      await phone.sync();
      await correct(phone, id, { subject: 'Art' });
    },
  ],
  [
    'a subject that is renamed on two devices',
    ['Arithmetic 60'],
    async (...devices) => {
      const [phone, laptop] = devices;
      for (const device of devices) device.signIn();
      phone.hold();
      await addSubject('Maths', undefined, phone.db);
      await log(phone, 'Maths', 60);
      // The laptop can only rename a subject that it has, so the phone's must reach it first.
      for (const device of [...devices, ...devices]) await device.sync();
      for (const [device, name] of [
        [phone, 'Arithmetic'],
        [laptop, 'Algebra'],
      ] as const) {
        // Two hours are more than the laptop's clock is behind, so the phone's rename is the
        // earlier one by the devices' own clocks too. The expected name is the phone's.
        time.now += 2 * HOUR_MS;
        device.hold();
        await renameSubject('Maths', name, undefined, device.db);
        await device.markDirty();
      }
    },
  ],
])('%s', async (_, expected, play) => {
  for (const [way, isDriveFirst, away] of cells) {
    const devices = await setUp(way);
    if (devices[away]) await devices[away].signOut();
    await play(...devices);
    for (let round = 0; round < 6; round++) {
      // The device that was away misses rounds 0 and 1, and has the four rounds from 2 to 5 to
      // catch up.
      if (round === 2 && devices[away]) devices[away].signIn();
      for (const device of devices) {
        time.now += MINUTE_MS;
        await device.sync(isDriveFirst);
      }
    }
    // The message names the cell, such as 'drive true 2', because one test goes through all 24.
    for (const device of devices)
      expect(await listOf(device), `${way} ${isDriveFirst} ${away}`).toEqual(expected);
  }
});

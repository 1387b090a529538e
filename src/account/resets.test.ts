import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { logger } from '@/core/logger';
import { DAY_MS, HOUR_MS, MINUTE_MS } from '@/core/time';
import { updateSettings } from '@/store/settings';
import { startTestServer, type TestServer } from '../../server/testing/testServer';
import { createSharer, type DriveFile, type Fate, type Sharer } from './testing/testSharer';

vi.setConfig({ testTimeout: 60_000 });

const BEGINNING = Date.UTC(2026, 5, 1, 12);
const time = { now: BEGINNING };
let server: TestServer;
let accounts = 0;
beforeAll(async () => {
  server = await startTestServer({ now: () => time.now });
});
afterAll(() => server.close());
afterEach(() => void vi.useRealTimers());

type Way = 'account' | 'drive' | 'both' | 'files';

async function setUp(way: Way, ...aheadMs: number[]) {
  // Being offline is no news here.
  for (const level of ['debug', 'info', 'warn'] as const) vi.spyOn(logger, level).mockReturnValue();
  time.now = BEGINNING;
  vi.useFakeTimers({ toFake: ['Date'], now: time.now });
  const email = `student${++accounts}@example.org`;
  const user = way === 'account' || way === 'both' ? await server.signIn(email) : undefined;
  const file: DriveFile | undefined = way === 'drive' || way === 'both' ? { exportedAt: '' } : undefined;
  const devices: Sharer[] = [];
  for (const ahead of aheadMs) devices.push(await createSharer(user, file, time, ahead));
  for (const { db, signIn } of devices) {
    await updateSettings({ onboarding_complete: true }, db);
    signIn();
  }
  return devices;
}

/** Everybody is online and signed in, and syncs until nothing is new. */
async function settle(devices: readonly Sharer[], isDriveFirst = false): Promise<void> {
  for (const device of devices) {
    device.net.isOnline = true;
    if (!device.isSignedIn()) device.signIn();
  }
  for (let round = 0; round < 4; round++) {
    for (const device of devices) {
      time.now += MINUTE_MS;
      await device.sync(isDriveFirst);
    }
  }
}

const CHOSEN = {
  goal_hours: 5,
  theme: 'light',
  streak_repairs: ['2026-05-30'],
  subjects: ['All', 'Law'],
} as const;
const RESET = { goal_hours: 2, theme: 'dark', streak_repairs: [], subjects: ['All'] } as const;

const WAYS = ['account', 'drive', 'both'] as const;
const OTHERS = ['online', 'offline', 'signed out', 'three hours behind', 'three hours ahead'] as const;
/** A number of writes after which the app is killed. */
const FATES: Fate[] = ['answered', 'lost', 0, 2, 4, 6, 8, 10];
const DEEDS = ['a reset', 'a file in place of all', 'a reset and a file merged'] as const;

const cells = WAYS.flatMap((way) =>
  OTHERS.flatMap((other) => DEEDS.flatMap((deed) => FATES.map((fate) => [deed, way, other, fate] as const))),
);

test.each(cells)('%s over %s, the other device %s: %s', async (deed, way, other, fate) => {
  const aheadMs = { 'three hours behind': -3 * HOUR_MS, 'three hours ahead': 3 * HOUR_MS }[String(other)];
  const [phone, tablet] = (await setUp(way, 0, aheadMs ?? 0)) as [Sharer, Sharer];
  const choose = (settings: object) => {
    phone.hold();
    return updateSettings(settings, phone.db);
  };
  await choose(CHOSEN);
  await phone.study(1);
  const backup = await phone.backup();
  await choose({ goal_hours: 7, subjects: ['All', 'Law', 'Piano'] });
  await tablet.study(2);
  // What a clock that is ahead has timed goes up later.
  time.now += 4 * HOUR_MS;
  await settle([phone, tablet]);
  const isAway = other === 'offline' || other === 'signed out';
  if (other === 'offline') tablet.net.isOnline = false;
  if (other === 'signed out') await tablet.signOut();
  if (isAway) await tablet.study(3);
  time.now += DAY_MS;

  const isReplacing = deed === 'a file in place of all';
  const isDone = isReplacing ? await phone.restore(backup, 'replace', fate) : await phone.reset(fate);
  const isErased = !(await phone.minutes()).includes(2);
  if (isDone || fate === 'answered') expect(isErased).toBe(true);
  time.now += MINUTE_MS;
  if (deed === 'a reset and a file merged') await phone.restore(backup, 'merge');
  await tablet.study(4);
  time.now += 30 * DAY_MS;
  await phone.study(5);
  await settle([tablet, phone], other === 'signed out');
  const left = [...(deed === 'a reset' ? [] : [1]), ...(isAway ? [3] : []), 4, 5];
  const settings = {
    'a reset': RESET,
    'a file in place of all': CHOSEN,
    'a reset and a file merged': {
      goal_hours: 2,
      subjects: CHOSEN.subjects,
      streak_repairs: CHOSEN.streak_repairs,
    },
  }[deed];
  for (const device of [phone, tablet]) {
    expect(await device.minutes()).toEqual(
      isErased ? left : [1, 2, ...left.filter((minutes) => minutes > 2)],
    );
    expect(await device.settings()).toMatchObject(
      isErased ? settings : { ...CHOSEN, goal_hours: 7, subjects: ['All', 'Law', 'Piano'] },
    );
  }
});

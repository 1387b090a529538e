/*
 * Checks that erasing or replacing all data on one device reaches the others, and removes neither
 * more nor less than it should. Simulated devices share an account on a test server, a drive file,
 * both, or only exported files, and all follow one clock that the tests move by hand. Each session
 * is recognised by its length in minutes, so a list such as [1, 3] says which ones have survived.
 * Most tests prepare devices, let them drift apart, settle them, and then compare their sessions
 * and settings. A table combines the ways, devices and interruptions, single tests cover special
 * cases, and random walks compare the devices with a simple model.
 */
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { logger } from '@/core/logger';
import { DAY_MS, HOUR_MS, MINUTE_MS } from '@/core/time';
import { deleteSession, updateSession, updateSessionNotes } from '@/store/manualSessions';
import { getAllSessions } from '@/store/queries';
import { updateSettings } from '@/store/settings';
import { addSubject, deleteSubject, renameSubject } from '@/store/subjects';
import { startTestServer, type TestServer } from '../../server/testing/testServer';
import { createSharer, type DriveFile, type Fate, type Sharer } from './testing/testSharer';
import { dice } from './testing/testTraveller';

vi.setConfig({ testTimeout: 60_000 });

const BEGINNING = Date.UTC(2026, 5, 1, 12);
/**
 * An object rather than a number, because the server and the devices read the present time from
 * it. Moving `now` moves it for all of them.
 */
const time = { now: BEGINNING };
let server: TestServer;
let accounts = 0;
beforeAll(async () => {
  server = await startTestServer({ now: () => time.now });
});
afterAll(() => server.close());
afterEach(() => void vi.useRealTimers());

type Way = 'account' | 'drive' | 'both' | 'files';

/**
 * Creates one device for each number, which says how far its clock is ahead: `setUp('both', 0, -3
 * * HOUR_MS)` gives a device with the right time and one that is three hours behind.
 */
async function setUp(way: Way, ...aheadMs: number[]) {
  // Mutes the log: being offline is normal in these tests.
  for (const level of ['debug', 'info', 'warn'] as const) vi.spyOn(logger, level).mockReturnValue();
  time.now = BEGINNING;
  // Only these two are faked, so other timers run as usual. A faked timeout fires only when the
  // fake clock is advanced.
  vi.useFakeTimers({ toFake: ['Date', 'setTimeout'], now: time.now });
  // The server lives as long as the file's tests, so each test gets an account of its own.
  const email = `student${++accounts}@example.org`;
  const user = way === 'account' || way === 'both' ? await server.signIn(email) : undefined;
  // All devices get the same object: what one of them writes to the drive, the others find there.
  const file: DriveFile | undefined = way === 'drive' || way === 'both' ? { exportedAt: '' } : undefined;
  const devices: Sharer[] = [];
  for (const ahead of aheadMs) devices.push(await createSharer(user, file, time, ahead));
  for (const { db, signIn } of devices) {
    await updateSettings({ onboarding_complete: true }, db);
    signIn();
  }
  return devices;
}

/** Brings all devices online, signs them in, and syncs until nothing is new. */
async function settle(devices: readonly Sharer[], isDriveFirst = false): Promise<void> {
  for (const device of devices) {
    device.net.isOnline = true;
    if (!device.isSignedIn()) device.signIn();
  }
  // One round isn't enough. What the last device uploads reaches the first one only in the next
  // round, and data may have to pass through both the account and the drive.
  for (let round = 0; round < 5; round++) {
    for (const device of devices) {
      // Each sync gets a later time than the one before. Settling two devices takes ten minutes in
      // all.
      time.now += MINUTE_MS;
      await device.sync(isDriveFirst);
    }
  }
}

/**
 * Settings that differ from those after a reset, so that it shows whether a reset was applied.
 */
const CHOSEN = {
  goal_hours: 5,
  theme: 'light',
  streak_repairs: ['2026-05-30'],
  subjects: ['All', 'Law'],
} as const;
/**
 * What a reset leaves of these settings.
 */
const RESET = { goal_hours: 2, theme: 'dark', streak_repairs: [], subjects: ['All'] } as const;

const WAYS = ['account', 'drive', 'both'] as const;
const OTHERS = ['online', 'offline', 'signed out', 'three hours behind', 'three hours ahead'] as const;
/** A number says after how many writes the app is killed. */
const FATES: Fate[] = ['answered', 'lost', 0, 1, 4, 6, 9];
const DEEDS = ['a reset', 'a file in place of all', 'a reset and a file merged'] as const;

/**
 * Three ways, five states of the other device, three deeds and seven fates make 315 cases.
 */
const cells = WAYS.flatMap((way) =>
  OTHERS.flatMap((other) => DEEDS.flatMap((deed) => FATES.map((fate) => [deed, way, other, fate] as const))),
);

test.each(cells)('both devices agree after %s (%s, other one %s): %s', async (deed, way, other, fate) => {
  // Only the last two states concern the clock. The others find no entry here, and the tablet then
  // gets the right time.
  const aheadMs = { 'three hours behind': -3 * HOUR_MS, 'three hours ahead': 3 * HOUR_MS }[String(other)];
  const [phone, tablet] = (await setUp(way, 0, aheadMs ?? 0)) as [Sharer, Sharer];
  const choose = (settings: object) => {
    phone.hold();
    return updateSettings(settings, phone.db);
  };
  await choose(CHOSEN);
  await phone.study(1);
  const backup = await phone.backup();
  // Changed after the backup was made, so replacing the data has to bring back the 5 hours and
  // drop "Piano".
  await choose({ goal_hours: 7, subjects: ['All', 'Law', 'Piano'] });
  await tablet.study(2);
  // Sessions from a clock that is ahead are uploaded only once their time has come.
  time.now += 4 * HOUR_MS;
  await settle([phone, tablet]);
  // In these two states the tablet's session 3 has reached no copy before the deed, so it must
  // survive it.
  const isAway = other === 'offline' || other === 'signed out';
  if (other === 'offline') tablet.net.isOnline = false;
  if (other === 'signed out') await tablet.signOut();
  if (isAway) await tablet.study(3);
  time.now += DAY_MS;

  const isReplacing = deed === 'a file in place of all';
  const isDone = isReplacing ? await phone.restore(backup, 'replace', fate) : await phone.reset(fate);
  // Session 2 was on both devices and isn't in the backup. If it is missing, the deed took effect,
  // whatever the phone was told before it was interrupted.
  const isErased = !(await phone.minutes()).includes(2);
  // After a lost answer or a killed app, both outcomes are allowed. The checks below then demand
  // that all devices agree on one of them.
  if (isDone || fate === 'answered') expect(isErased).toBe(true);
  time.now += MINUTE_MS;
  if (deed === 'a reset and a file merged') await phone.restore(backup, 'merge');
  // The tablet records this after the deed but before it has heard of it. If its clock is three
  // hours behind, the session even seems to be older than the deed, and still has to stay.
  await tablet.study(4);
  time.now += 30 * DAY_MS;
  await phone.study(5);
  await settle([tablet, phone], other === 'signed out');
  // Session 1 comes back from the backup unless the deed was a plain reset. For a reset and a
  // merged file with the tablet signed out, this gives [1, 3, 4, 5].
  const left = [...(deed === 'a reset' ? [] : [1]), ...(isAway ? [3] : []), 4, 5];
  // Merging brings back subjects and streak repairs but keeps the goal of 2 hours from the reset.
  const settings = {
    'a reset': RESET,
    'a file in place of all': CHOSEN,
    'a reset and a file merged': {
      goal_hours: 2,
      subjects: CHOSEN.subjects,
      streak_repairs: CHOSEN.streak_repairs,
    },
  }[deed];
  // If nothing was erased, everything must still be there. The filter takes out session 1, which
  // `left` may already contain, so that it isn't expected twice.
  for (const device of [phone, tablet]) {
    expect(await device.minutes()).toEqual(
      isErased ? left : [1, 2, ...left.filter((minutes) => minutes > 2)],
    );
    expect(await device.settings()).toMatchObject(
      isErased ? settings : { ...CHOSEN, goal_hours: 7, subjects: ['All', 'Law', 'Piano'] },
    );
  }
});

test.each(['files', ...WAYS] as const)(
  'data replaced with a wrong backup can be restored from the right one (through: %s)',
  async (way) => {
    const [phone, tablet] = (await setUp(way, 0, 0)) as [Sharer, Sharer];
    // Made before anything was studied, so this backup is empty.
    const wrong = await phone.backup();
    await phone.study(1, 'Law');
    const right = await phone.backup();
    await tablet.restore(right, 'merge');
    await settle([phone, tablet]);
    time.now += DAY_MS;
    await tablet.study(2);

    await phone.restore(wrong, 'replace');
    // Merging a file only adds to what the tablet has. Nothing tells it about the replacement, so
    // it keeps session 1.
    if (way === 'files') await tablet.restore(await phone.backup(), 'merge');
    await settle([phone, tablet]);
    // Session 2 hadn't been synced when the phone replaced its data, so the replacement can't
    // remove it.
    expect(await tablet.minutes()).toEqual(way === 'files' ? [1, 2] : [2]);
    // Session 1 was erased everywhere, but bringing it in again counts as newer than that and must
    // not be undone by the next sync.
    await tablet.restore(right, 'merge');
    await settle([phone, tablet]);
    expect(await tablet.minutes()).toEqual([1, 2]);
    // With files only, nothing carries the tablet's sessions back to the phone.
    expect(await phone.minutes()).toEqual(way === 'files' ? [] : [1, 2]);
  },
);

test('a reset without a connection keeps what was uploaded to the drive afterwards', async () => {
  const [phone, tablet] = (await setUp('drive', 0, -3 * HOUR_MS)) as [Sharer, Sharer];
  phone.hold();
  await updateSettings(CHOSEN, phone.db);
  await phone.study(1);
  await tablet.study(2);
  await settle([phone, tablet]);
  // The reset has to wait for a connection. By then the drive also holds session 3, from a tablet
  // whose clock is behind, and only what was there before the reset may go.
  phone.net.isOnline = false;
  await phone.reset();
  time.now += DAY_MS;
  await tablet.study(3);
  await tablet.sync();
  await settle([phone, tablet]);
  for (const device of [phone, tablet]) {
    expect(await device.minutes()).toEqual([3]);
    expect(await device.settings()).toMatchObject(RESET);
  }
});

test('an imported file survives an earlier reset on another device, even if the drive had its sessions', async () => {
  const [phone, tablet] = (await setUp('drive', 0, 0)) as [Sharer, Sharer];
  await phone.study(1);
  const backup = await phone.backup();
  await settle([phone, tablet]);
  await phone.reset();
  // The tablet doesn't know of the reset yet and brings in the very session that the reset erases.
  // The import is the later deed, so the session stays.
  await tablet.restore(backup, 'merge');
  await settle([tablet, phone]);
  for (const device of [phone, tablet]) expect(await device.minutes()).toEqual([1]);
});

test.each([CHOSEN, { subjects: CHOSEN.subjects }])(
  'a reset also resets settings that the drive still has, even without any session: %o',
  async (chosen) => {
    const [phone, tablet] = (await setUp('both', 0, 0)) as [Sharer, Sharer];
    phone.hold();
    await updateSettings(chosen, phone.db);
    await settle([phone, tablet]);
    // Added after the last sync, so the reset on the phone doesn't cover it and "Latin" is
    // expected to remain.
    await addSubject('Latin', undefined, tablet.db);
    await phone.reset();
    await settle([tablet, phone]);
    for (const device of [phone, tablet])
      expect(await device.settings()).toMatchObject({ ...RESET, subjects: ['All', 'Latin'] });
  },
);

test('a reset that a killed app applies twice deletes nothing from the drive’s new copy', async () => {
  const [phone, tablet] = (await setUp('both', 0, 0)) as [Sharer, Sharer];
  phone.hold();
  await updateSettings(CHOSEN, phone.db);
  await settle([phone, tablet]);
  await phone.reset();
  await phone.signOut();
  // The phone is signed out, so this new goal goes to the drive only.
  await updateSettings({ goal_hours: 7 }, phone.db);
  await phone.sync();
  // The tablet is stopped after two writes, in the middle of applying the reset. Its next sync
  // applies it once more and must not take the phone's new goal from the drive.
  await tablet.syncAccount(2);
  await tablet.sync();
  await phone.sync();
  expect((await phone.settings()).goal_hours).toBe(7);
});

/**
 * Makes each deletion of a session fail, as on a device that has no room left, while the app can
 * still read and add sessions.
 */
const FULL = "CREATE TRIGGER full BEFORE DELETE ON sessions BEGIN SELECT RAISE(ABORT, 'full'); END";

test.each(WAYS)('a reset through %s is kept if another device can’t apply it at first', async (way) => {
  const [phone, tablet] = (await setUp(way, 0, 0)) as [Sharer, Sharer];
  await phone.study(1);
  await settle([phone, tablet]);
  await phone.reset();
  await phone.study(2);
  await phone.sync();
  await tablet.db.script(FULL);
  // The failed attempts must not count as applied: the tablet would then keep session 1 and could
  // upload it again.
  for (let tries = 0; tries < 2; tries++) await tablet.sync();
  await tablet.db.script('DROP TRIGGER full');
  await settle([phone, tablet]);
  for (const device of [phone, tablet]) expect(await device.minutes()).toEqual([2]);
});

test('a reset that fails on the device deletes nothing that only the drive has', async () => {
  const [phone, tablet] = (await setUp('drive', 0, 0)) as [Sharer, Sharer];
  await phone.study(1);
  await settle([phone, tablet]);
  await tablet.study(2);
  await tablet.sync();
  // The drive has session 2, which the phone has never seen. Erasing the drive's copy before the
  // phone's own data was gone would lose it.
  await phone.db.script(FULL);
  expect(await phone.reset()).toBe(false);
  await phone.db.script('DROP TRIGGER full');
  await settle([phone, tablet]);
  for (const device of [phone, tablet]) expect(await device.minutes()).toEqual([1, 2]);
});

test('a reset that fails deletes nothing, even if the browser has just deleted the database', async () => {
  const [laptop, phone] = (await setUp('account', 0, 0)) as [Sharer, Sharer];
  await phone.study(1);
  await settle([phone, laptop]);
  // Imitates a database that the browser has deleted and the app has created anew: it has no
  // sessions, and SQLite's application id is back at its default of 0.
  await laptop.db.script('DELETE FROM sessions; PRAGMA application_id = 0');
  expect(await laptop.reset('lost')).toBe(false);
  await settle([phone, laptop]);
  for (const device of [phone, laptop]) expect(await device.minutes()).toEqual([1]);
});

test.each([0, 1, 2, 3, 4])(
  'a reset that is interrupted on a new phone leaves the drive’s copy alone (after %i writes)',
  async (fate) => {
    const [phone, tablet] = (await setUp('drive', 0, 0)) as [Sharer, Sharer];
    await tablet.study(1);
    await tablet.sync();
    // The trigger makes the reset fail when it changes the theme, however many writes it is
    // allowed. The phone has never synced, so nothing may be erased from the drive on its behalf.
    await phone.db.script(
      "CREATE TRIGGER full BEFORE UPDATE OF theme ON settings BEGIN SELECT RAISE(ABORT, 'full'); END",
    );
    expect(await phone.reset(fate)).toBe(false);
    await phone.db.script('DROP TRIGGER full');
    await settle([phone, tablet]);
    for (const device of [phone, tablet]) expect(await device.minutes()).toEqual([1]);
  },
);

test.each(WAYS)(
  'a reset through %s is kept, even if Android’s backup restores the data from before',
  async (way) => {
    const [phone, tablet] = (await setUp(way, 0, 0)) as [Sharer, Sharer];
    phone.hold();
    await updateSettings(CHOSEN, phone.db);
    await phone.study(1, 'Law');
    await settle([phone, tablet]);
    // Session 2 therefore exists on the phone alone when the tablet resets, and has to survive.
    // Session 1 is in both places and has to go, even though the restored data still contains it.
    phone.net.isOnline = false;
    await phone.study(2);
    await tablet.reset();
    await tablet.study(3);
    await tablet.sync();
    await phone.moveToNewPhone();
    await settle([phone, tablet]);
    for (const device of [phone, tablet]) {
      expect(await device.minutes()).toEqual([2, 3]);
      expect(await device.settings()).toMatchObject(RESET);
    }
  },
);

test('what a device deleted before it first used the drive stays deleted, even if the drive was once reset', async () => {
  const [phone, tablet] = (await setUp('drive', 0, 0)) as [Sharer, Sharer];
  await tablet.study(1);
  await tablet.sync();
  await tablet.reset();
  await tablet.study(2);
  await tablet.study(3);
  await tablet.sync();
  await phone.restore(await tablet.backup(), 'merge');
  // Durations are stored in seconds, so 120 is session 2. The phone deletes it before its first
  // sync, while the drive still has it, and must not get it back.
  await deleteSession(
    (await getAllSessions(phone.db)).find(({ duration }) => duration === 120)!.id,
    phone.db,
  );
  await settle([phone, tablet]);
  for (const device of [phone, tablet]) expect(await device.minutes()).toEqual([3]);
});

test.each([0, 9 * HOUR_MS, -9 * HOUR_MS])(
  'a reset is kept after the drive’s file was deleted by hand (the other clock is %i ms ahead)',
  async (aheadMs) => {
    const [phone, tablet] = (await setUp('drive', 0, aheadMs)) as [Sharer, Sharer];
    // The first pass lets the devices create the file again before the reset, the second resets
    // while there is none. Each pass ends with another reset, so that the next one starts empty.
    for (const isRemade of [true, false]) {
      await phone.study(1);
      await tablet.study(2);
      await settle([phone, tablet]);
      // Without its text, the file is as good as deleted, for both devices at once.
      phone.file!.text = undefined;
      if (isRemade) await settle([phone, tablet]);
      await phone.reset();
      await phone.study(3);
      await settle([phone, tablet]);
      for (const device of [phone, tablet]) expect(await device.minutes()).toEqual([3]);
      await phone.reset();
      await settle([phone, tablet]);
    }
  },
);

test('a reset affects the drive of one Google account only', async () => {
  const [phone, tablet] = (await setUp('drive', 0, 0)) as [Sharer, Sharer];
  await phone.study(1);
  await phone.sync();
  await phone.reset();
  await phone.sync();
  // Both devices now find the empty drive of another account. The reset belonged to the first one,
  // so sessions 2 and 3 must stay.
  Object.assign(phone.file!, { email: 'another@example.org', text: undefined });
  await tablet.study(2);
  await tablet.sync();
  await phone.study(3);
  await settle([phone, tablet]);
  for (const device of [phone, tablet]) expect(await device.minutes()).toEqual([2, 3]);
});

test.each(WAYS.flatMap((way) => [false, true].map((isDriveFirst) => [way, isDriveFirst] as const)))(
  'a reset through %s is applied once, and keeps later changes made without signal (drive first: %s)',
  async (way, isDriveFirst) => {
    const [phone, tablet] = (await setUp(way, 0, 0)) as [Sharer, Sharer];
    phone.hold();
    // A reset doesn't change `pomodoro_focus_min`.
    await updateSettings({ ...CHOSEN, pomodoro_focus_min: 50 }, phone.db);
    await phone.study(1, 'Law');
    await settle([phone, tablet]);
    const backup = await phone.backup();
    time.now += DAY_MS;
    // The drive syncs less often than the account, so it doesn't get these changes yet.
    await phone.study(2, 'Law');
    await updateSettings({ goal_hours: 6 }, phone.db);
    // From here on, the account may know session 2 and the goal of 6 hours, while the drive still
    // has the older state. The reset has to cover both.
    for (const device of [phone, tablet]) await device.syncAccount();
    await phone.reset();
    await phone.restore(backup, 'merge');
    for (const subject of ['Maths', 'Art']) await addSubject(subject, undefined, phone.db);
    await phone.study(20, 'Maths');
    await phone.study(30, 'Art');
    await phone.sync();

    // The tablet learns of the reset while the phone, without a connection, goes on changing what
    // it recorded after it. When the phone returns, the reset must not be applied to these
    // changes.
    phone.net.isOnline = false;
    time.now += HOUR_MS;
    await tablet.sync(isDriveFirst);
    phone.hold();
    for (const { id, subject, shown_start } of await getAllSessions(phone.db)) {
      if (subject === 'Maths') await updateSessionNotes(id, 'Limits', phone.db);
      if (subject === 'Art')
        await updateSession(id, { startTimeMs: shown_start!, durationSec: 600, subject }, phone.db);
    }
    await renameSubject('Maths', 'Algebra', undefined, phone.db);
    // Deleting a subject keeps its sessions: below, "Art" is missing from the subjects but still
    // has its session, now 600 seconds or 10 minutes long.
    await deleteSubject('Art', phone.db);
    await updateSettings({ goal_hours: 7, theme: 'oled' }, phone.db);
    await phone.markDirty();
    await tablet.sync(isDriveFirst);
    phone.net.isOnline = true;
    await phone.sync(isDriveFirst);
    await settle([phone, tablet], isDriveFirst);
    for (const device of [phone, tablet]) {
      const { subjects, ...settings } = await device.settings();
      // The reset doesn't touch `pomodoro_focus_min`, so its 50 minutes date from before it. The
      // other two values were set afterwards.
      expect(settings).toMatchObject({ goal_hours: 7, theme: 'oled', pomodoro_focus_min: 50 });
      expect([...subjects].sort()).toEqual(['Algebra', 'All', 'Law']);
      const rows = await getAllSessions(device.db);
      expect(rows.map(({ subject, duration, notes }) => [subject, duration / 60, notes]).sort()).toEqual([
        ['Algebra', 20, 'Limits'],
        ['Art', 10, null],
        ['Law', 1, null],
      ]);
    }
  },
);

test.each(WAYS)('a reset through %s deletes subjects renamed elsewhere without signal', async (way) => {
  const [phone, tablet] = (await setUp(way, 0, 0)) as [Sharer, Sharer];
  // All six are known to both devices before the reset, so it deletes them unless something newer
  // keeps them.
  for (const subject of ['Law', 'Maths', 'Art', 'Physics', 'Piano', 'Drama'])
    await addSubject(subject, undefined, phone.db);
  // Older versions stored no birth for a subject.
  await phone.db.run("UPDATE settings SET subject_births = json_remove(subject_births, '$.Art')");
  await phone.study(1, 'Law');
  await settle([phone, tablet]);
  time.now += DAY_MS;
  tablet.net.isOnline = false;
  tablet.hold();
  const rename = (from: string, to: string) => renameSubject(from, to, undefined, tablet.db);
  // Two renames in a row still lead back to the old "Law", so "Roman law" goes. The "Law" added
  // next is a new subject that only shares the name, and stays.
  await rename('Law', 'Civil law');
  await rename('Civil law', 'Roman law');
  await addSubject('Law', undefined, tablet.db);
  await rename('Art', 'Painting');
  // "Algebra" is an old subject too, but it stays because a session that the reset doesn't cover
  // belongs to it. "Painting" has no such session and goes.
  await rename('Maths', 'Algebra');
  await tablet.study(2, 'Algebra');
  await addSubject('Latin', undefined, tablet.db);
  await rename('Latin', 'Greek');
  // Renamed there and back, it is still the old subject and is deleted.
  await rename('Physics', 'Mechanics');
  await rename('Mechanics', 'Physics');
  // Deleting and adding "Piano" makes it a new subject, so it stays under its later name,
  // "Violin".
  await deleteSubject('Piano', tablet.db);
  await addSubject('Piano', undefined, tablet.db);
  await rename('Piano', 'Violin');
  // A subject's birth is lost when damaged settings are rebuilt.
  await tablet.db.run("UPDATE settings SET subject_births = json_remove(subject_births, '$.Drama')");
  await phone.reset();
  await settle([phone, tablet], true);
  for (const device of [phone, tablet]) {
    expect([...(await device.settings()).subjects].sort()).toEqual([
      'Algebra',
      'All',
      'Greek',
      'Law',
      'Violin',
    ]);
    expect(await device.minutes()).toEqual([2]);
  }
});

/**
 * By default, seeds 1 to 8 run through each of the three ways, which makes 24 walks. To repeat a
 * single failed one, set `SEEDS` to 1 and `FIRST_SEED` to its seed.
 */
const SEEDS = Number(process.env.SEEDS ?? 8);
const FIRST_SEED = Number(process.env.FIRST_SEED ?? 1);
const walks = Array.from({ length: SEEDS }, (_, index) => FIRST_SEED + index).flatMap((seed) =>
  WAYS.map((way) => [way, seed] as const),
);

// Sets of sessions note what is expected: `has` is what a device or a copy has, and `shared` what a device
// has exchanged with each copy.
test.each(walks)('all devices have what nobody has erased (through: %s, seed %i)', async (way, seed) => {
  // Every random choice of a walk comes from these dice, so the same seed repeats the same walk.
  // An extra roll changes all that follow.
  const roll = dice(seed);
  const devices = await setUp(way, 0, -3 * HOUR_MS, 3 * HOUR_MS);
  const names = way === 'both' ? (['account', 'drive'] as const) : ([way] as const);
  const copies = names.map((name) => ({ name, has: new Set<number>() }));
  const known = devices.map((device) => ({
    device,
    has: new Set<number>(),
    shared: copies.map(() => new Set<number>()),
  }));
  type Known = (typeof known)[number];
  const files: string[] = [];
  // Counts up for sessions and for new subjects alike, so no two sessions of a walk have the same
  // length, and a length identifies its session.
  let studied = 0;
  const log: string[] = [];
  const lengthsIn = (text: string): number[] =>
    JSON.parse(text).data.sessions.map(({ duration }: { duration: number }) => duration / 60);
  // The drive needs only a connection, the account also a signed-in user.
  const reaches = ({ device }: Known, { name }: (typeof copies)[number]) =>
    device.net.isOnline && (name === 'drive' || device.isSignedIn());

  async function sync(one: Known): Promise<void> {
    const isDriveFirst = roll(2) === 0;
    await one.device.sync(isDriveFirst);
    const order = [...copies.entries()];
    // `reverse` changes `order` itself, so both passes go the same way, for example drive,
    // account, drive, account. The second pass hands the first copy what the device has just got
    // from the other one.
    for (const [index, copy] of [...(isDriveFirst ? order.reverse() : order), ...order]) {
      if (!reaches(one, copy)) continue;
      one.has = new Set([...copy.has, ...one.has]);
      copy.has = new Set(one.has);
      one.shared[index] = new Set(one.has);
    }
    // The model passes both copies twice, so the real device gets a second sync to take to the
    // account what came from the drive.
    if (copies[1] && reaches(one, copies[0]!)) await one.device.sync();
  }

  // Erasing empties each copy that the device can reach. Every device then loses what it had
  // exchanged with that copy and keeps the rest: with sessions 1 and 2, of which only 1 was
  // shared, it is left with 2. The model does so at once, although a real device hears of it
  // later, because the two are compared only at the end.
  function noteErased(one: Known): void {
    for (const [index, copy] of copies.entries()) {
      if (!reaches(one, copy)) continue;
      copy.has = new Set();
      for (const other of known) {
        other.has = new Set([...other.has].filter((minutes) => !other.shared[index]!.has(minutes)));
        other.shared[index] = new Set();
      }
    }
    // The erasing device loses everything, including what it has never shared.
    one.has = new Set();
  }

  function bringIn({ has, shared }: Known, text: string): void {
    for (const minutes of lengthsIn(text)) {
      has.add(minutes);
      // A session that is brought in again counts as new until the next sync, so an erasure on
      // another device doesn't take it away.
      for (const one of shared) one.delete(minutes);
    }
  }

  /**
   * Erases or replaces all data. A reset that fails or is interrupted must also erase everything or nothing.
   */
  async function erase(one: Known, text?: string): Promise<void> {
    const fate = pickFrom([...FATES, roll(10)]);
    // No copy or file has this session yet, so its absence afterwards proves that the data was
    // erased, even if the call was interrupted or reported a failure.
    const mark = ++studied;
    await one.device.study(mark);
    // Longer than the three hours that a clock may be ahead, so that the sessions recorded so far
    // are due for upload.
    time.now += 4 * HOUR_MS;
    await (text ? one.device.restore(text, 'replace', fate) : one.device.reset(fate));
    const isErased = !(await one.device.minutes()).includes(mark);
    log.push(`${fate} ${isErased}`);
    if (isErased) noteErased(one);
    else one.has.add(mark);
    if (isErased && text) bringIn(one, text);
    // The app also syncs soon after a reset, or at the next launch.
    await sync(one);
  }
  const pickFrom = <Item>(items: readonly Item[]): Item => items[roll(items.length)]!;

  const deeds: Record<string, (one: Known) => unknown> = {
    async study(one) {
      await one.device.study(++studied);
      one.has.add(studied);
    },
    async choose({ device }) {
      device.hold();
      const { subjects } = await device.settings();
      await updateSettings(
        { goal_hours: 1 + roll(9), subjects: [...subjects, `Subject ${++studied}`] },
        device.db,
      );
    },
    sync,
    // Offline, this does nothing. The step still counts and the time still moves on.
    reset: (one) => one.device.net.isOnline && erase(one),
    async export({ device }) {
      // The files are kept for the whole walk, so any device may later bring in an old one with
      // sessions erased since.
      files.push(await device.backup());
    },
    async merge(one) {
      const text = files.length > 0 && pickFrom(files);
      if (!text) return;
      await one.device.restore(text, 'merge');
      bringIn(one, text);
    },
    replace: (one) => files.length > 0 && one.device.net.isOnline && erase(one, pickFrom(files)),
    connect({ device }) {
      device.net.isOnline = !device.net.isOnline;
    },
    signInOrOut: ({ device }) =>
      way === 'account' && (device.isSignedIn() ? device.signOut() : device.signIn()),
  };
  for (let step = 0; step < 60; step++) {
    time.now += DAY_MS;
    const one = pickFrom(known);
    // Studying and syncing are listed twice, so each comes up in about 2 of 11 steps, and there is
    // usually something to erase.
    const [name, deed] = pickFrom([
      ...Object.entries(deeds),
      ['study', deeds.study!],
      ['sync', sync],
    ] as const);
    log.push(`${known.indexOf(one)} ${name}`);
    await deed(one);
  }
  time.now += 4 * HOUR_MS;
  await settle(devices);
  // Settling brings every device online and signs it in, so whatever a device or a copy still has
  // must reach all of them.
  const left = new Set([...copies, ...known].flatMap(({ has }) => [...has]));
  for (const device of devices) {
    // The log of all steps is the message of a failure, since the seed alone doesn't show what
    // happened.
    expect(await device.minutes(), log.join('\n')).toEqual([...left].sort((a, b) => a - b));
    // The model doesn't follow the settings, so they only have to be the same on all devices.
    expect(await device.settings()).toEqual(await devices[0]!.settings());
  }
});

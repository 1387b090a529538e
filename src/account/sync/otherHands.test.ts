/*
 * Checks that sync neither loses, doubles nor mixes up data when a database is deleted, rescued,
 * restored or passed on to another account. Some tests use separate test devices with databases of
 * their own; others use the app's own database, as the phone under test. That database, its owner
 * and the clock carry over from one test to the next, so the order of the tests matters. The clock
 * stands still except where `sync` moves it on.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { createScope } from '@/core/accountScope';
import { kvStore } from '@/core/kvStore';
import { createQueue } from '@/core/queue';
import { HOUR_MS, MINUTE_MS } from '@/core/time';
import { takeOverAll } from '@/store/damagedDatabase';
import { database, initDatabase } from '@/store/database';
import { saveDayStart } from '@/store/dayStart';
import { insertManualSession } from '@/store/manualSessions';
import { getAllSessions } from '@/store/queries';
import { updateSettings } from '@/store/settings';
import { addSubject, deleteSubject, renameSubject } from '@/store/subjects';
import { studyTimer } from '@/timer/device';
import { setDayStartMinutes } from '@/utils/dayKeys';
import { startTestServer, type TestServer, type TestUser } from '../../../server/testing/testServer';
import { validate } from '../backup/envelope';
import { merge } from '../backup/merge';
import { serialize } from '../backup/serialize';
import { startForOwner, takeover } from '../identity/deviceOwner';
import { forgetDatabase } from '../knownDatabase';
import { type TestDevice, testDevice } from '../testing/testDevice';
import { accountStore } from '../useAccount';
import { createSyncEngine, type SyncEngine } from './syncEngine';

vi.setConfig({ testTimeout: 60_000 });

let server: TestServer;
beforeAll(async () => {
  vi.useFakeTimers({ toFake: ['Date', 'setTimeout'] });
  vi.setSystemTime(new Date('2026-06-06T18:00Z'));
  server = await startTestServer();
});
afterAll(() => server.close());

/**
 * Syncs the devices in the given order, a minute apart. A device gets only what those before it
 * have sent, so one that should also see later changes has to be named twice.
 */
async function sync(...devices: TestDevice[]): Promise<void> {
  for (const device of devices) {
    await device.engine.syncNow();
    vi.setSystemTime(Date.now() + MINUTE_MS);
  }
}

/**
 * The session lasts 600 seconds and began an hour before the faked time, so it lies wholly in the
 * past.
 */
const study = ({ db }: Pick<TestDevice, 'db'>, subject = 'All') =>
  insertManualSession({ startTimeMs: Date.now() - HOUR_MS, durationSec: 600, subject }, db);

test('a device whose database was deleted gets everything back, and changes nothing on others', async () => {
  const user = await server.signIn('evicted@example.org');
  const [phone, laptop] = [await testDevice(), await testDevice()];
  for (const device of [phone, laptop]) device.launch(user.request);
  await updateSettings({ goal_hours: 1, subjects: ['All', 'Law'] }, phone.db);
  await study(phone, 'Law');
  await sync(phone, laptop);
  const before = await laptop.contents();

  // Starts with what the phone had stored, but without its database. A pull asks only for what
  // follows the stored position, so keeping that position beside an empty database would bring
  // nothing back.
  const cleared = await testDevice(phone.stored);
  cleared.launch(user.request);
  await sync(cleared, laptop);
  // The laptop is compared too: the empty database must not send its default settings or pass its
  // missing rows off as deletions.
  for (const device of [cleared, laptop]) expect(await device.contents()).toEqual(before);
});

test.each([false, true])(
  'a rescued database keeps what was changed without signal (reset on another device: %s)',
  async (isReset) => {
    const user = await server.signIn(`rescued${isReset}@example.org`);
    const [phone, laptop] = [await testDevice(), await testDevice()];
    for (const device of [phone, laptop]) device.launch(user.request);
    await updateSettings({ goal_hours: 5, theme: 'light' }, phone.db);
    await addSubject('Law', undefined, phone.db);
    await sync(phone, laptop);
    // These two changes are never synced from `phone`, so only its database knows of them. They
    // have to survive even a reset elsewhere, while 'Law' and the goal of 5 hours, which the
    // server already had, go with the reset.
    await updateSettings({ theme: 'oled' }, phone.db);
    await addSubject('Art', undefined, phone.db);

    const rescued = await testDevice(phone.stored);
    await forgetDatabase(rescued.values);
    await takeOverAll(phone.db, rescued.db);
    if (isReset) await laptop.reset();
    rescued.launch(user.request);
    // The second turn of `rescued` fetches whatever `laptop` sent after the first.
    await sync(rescued, laptop, rescued);
    for (const device of [rescued, laptop]) {
      expect((await device.contents()).settings).toMatchObject({
        theme: 'oled',
        goal_hours: isReset ? 2 : 5,
        subjects: isReset ? ['All', 'Art'] : ['All', 'Law', 'Art'],
      });
    }
  },
);

/** Signs in on the phone under test, which has the app's own database. */
async function signInOnPhone(user: TestUser) {
  const { scope, close } = createScope(user.profileId, user.request);
  const turn = createQueue();
  let engine: SyncEngine | undefined;
  // The callback runs only if the phone's data may go to this account. Otherwise `engine` stays
  // undefined, which is how `isAsked` can tell that the user has to agree first.
  const started = startForOwner(scope, () => {
    const silent = { publish() {}, onRemoteChange: async () => {} };
    engine = createSyncEngine(scope, { db: database, values: kvStore, turn, ...silent });
  });
  accountStore.setState({ user: { id: user.profileId, name: null, email: user.email, imageUrl: null } });
  await started;
  return {
    isAsked: engine === undefined,
    // May be called only if `isAsked` is false, as there is no engine otherwise.
    sync: () => engine!.syncNow(),
    async signOut() {
      close();
      // An empty task in the engine's own queue: once it has run, the work queued before it is
      // over and can't overlap with the next sign-in.
      await turn(async () => {});
    },
  };
}

test('another account gets the phone’s current run only if the user agrees', async () => {
  await (await signInOnPhone(await server.signIn('ada@example.org'))).signOut();
  const { startTimer, resetTimer } = studyTimer.snapshots.getState();
  await startTimer();
  const bens = await signInOnPhone(await server.signIn('ben@example.org'));
  expect(bens.isAsked).toBe(true);
  await bens.signOut();
  // The timer belongs to the phone that later tests use as well, so the run must not stay behind.
  await resetTimer();
});

test('another account gets the phone’s sessions, and keeps all its own data', async () => {
  const [ada, ben] = [await server.signIn('ada@example.org'), await server.signIn('ben@example.org')];
  const laptop = await testDevice();
  laptop.launch(ben.request);
  for (const subject of ['Maths', 'Biology']) {
    await addSubject(subject, '#112233', laptop.db);
    await study(laptop, subject);
  }
  await updateSettings({ goal_hours: 5, name: 'Ben' }, laptop.db);
  await sync(laptop);

  const phone = { db: database };
  for (const subject of ['Maths', 'Biology', 'Law', 'Art']) await addSubject(subject, '#445566');
  await study(phone, 'Law');
  const adas = await signInOnPhone(ada);
  await adas.sync();
  // Done after a first sync, so that Ada's account knows the old names. The rename and the
  // deletion are hers alone and must not touch Ben's subjects of the same names.
  await renameSubject('Maths', 'Algebra');
  await deleteSubject('Biology');
  await updateSettings({ goal_hours: 1, name: 'Ada', streak_repairs: ['2026-06-01'] });
  await adas.sync();
  await adas.signOut();

  expect((await signInOnPhone(ben)).isAsked).toBe(true);
  await takeover.getState().accept!();
  // Signs in again, because the sign-in that asked has no engine. `sync` works here only if the
  // accepted owner isn't asked a second time.
  await (await signInOnPhone(ben)).sync();
  await sync(laptop);
  const { sessions, settings } = await laptop.contents();
  expect(sessions.map(({ subject }) => subject).sort()).toEqual(['Biology', 'Law', 'Maths']);
  expect(settings).toMatchObject({ goal_hours: 5, name: 'Ben', streak_repairs: [] });
  // Of Ada's subjects only 'Law' comes along, as it has a session; 'Art' and 'Algebra' have none.
  expect(settings.subjects).toEqual(['All', 'Maths', 'Biology', 'Law']);
});

test('a student who recreates a deleted account gets their own sessions without being asked', async () => {
  const old = await server.signIn('eve@example.org');
  await insertManualSession({ startTimeMs: Date.now() - HOUR_MS, durationSec: 600, subject: 'All' });
  await signInOnPhone(old);
  await takeover.getState().accept?.();
  await old.send('DELETE', '/api/me');
  expect((await signInOnPhone(await server.signIn('eve@example.org'))).isAsked).toBe(false);
  // The counterpart: the same phone does ask when the address is a different one.
  expect((await signInOnPhone(await server.signIn('kim@example.org'))).isAsked).toBe(true);
});

test('sessions without a time of day sync like all others, and are never doubled', async () => {
  const user = await server.signIn('old@example.org');
  const old = await testDevice();
  // Taken while the database is still empty, to serve as the envelope for a backup of the old
  // rows.
  const oldFile = await serialize(old.db);
  // The first two rows are alike on purpose: they are two sessions, and both must survive every
  // step.
  const rows = [
    { date: '2019-05-04', duration: 3600, start_time: null, end_time: null },
    { date: '2019-05-04', duration: 3600, start_time: null, end_time: null },
    { date: '2019-05-05', duration: 1800, start_time: Date.parse('2019-05-05T09:00Z'), end_time: null },
  ];
  for (const { date, duration, start_time } of rows) {
    const sql = 'INSERT INTO sessions (date, duration, start_time, cloud_dirty) VALUES (?, ?, ?, NULL)';
    await old.db.run(sql, date, duration, start_time);
  }
  // Makes `initDatabase` run the later migrations again, this time over the old rows.
  // `isUploadable` refuses a session without a start or an end, so these rows could not reach
  // `next` as they were inserted.
  await old.db.script('DELETE FROM migrations WHERE id > 64; PRAGMA user_version = 0');
  await initDatabase(old.db);

  const envelope = JSON.parse(oldFile);
  // The backup holds the same rows in reverse, so merging must recognise them whatever their order
  // and add none.
  envelope.data.sessions = rows.toReversed();
  await merge(validate(JSON.stringify(envelope)), 'merge', {}, old.db);
  const next = await testDevice();
  for (const device of [old, next]) device.launch(user.request);
  await sync(old, next);
  const restored = await testDevice();
  await merge(validate(await serialize(next.db)), 'replace', {}, restored.db);
  for (const { db } of [old, next, restored]) {
    // A new day start can move sessions to another date. Those without a time of day must keep
    // theirs, and still show no start.
    await saveDayStart('04:00', db);
    const shown = await getAllSessions(db);
    expect(shown.map(({ date, duration, shown_start }) => ({ date, duration, shown_start }))).toEqual([
      { date: '2019-05-05', duration: 1800, shown_start: rows[2]!.start_time },
      { date: '2019-05-04', duration: 3600, shown_start: null },
      { date: '2019-05-04', duration: 3600, shown_start: null },
    ]);
  }
  // `saveDayStart` also changes the day start that the whole module shares, beyond the database it
  // is given.
  setDayStartMinutes(0);
});

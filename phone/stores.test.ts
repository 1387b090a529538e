/*
 * Damages the app's three SQLite files, or fills the phone, and checks what a student still has
 * afterwards. `study` builds one set of files, `restore` puts it back before a test, `use` opens
 * every store so that it is repaired, and `whatIsLeft` opens the app and names what survived.
 * `inProcess` gives each use fresh modules and closes its connections, as if the process had been
 * killed. `refuseAfter` makes writes fail, and `allow` has to undo that before the next step that
 * needs room.
 */
import fs from 'node:fs';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, jest, test } from '@jest/globals';
import { MINUTE_MS } from '@/core/time';
import { sampleDatabase } from '../e2e/support/sampleDatabase';
import { device, openApp, startProcess } from './openApp';

const PAGE_BYTES = 4096;
const WRITES = ['copyFileSync'] as const;
/**
 * Renaming and deleting still work on a full phone, so they fail only where the end of a process
 * is imitated.
 */
const CHANGES = [...WRITES, 'renameSync', 'rmSync'] as const;

/** For each store, a text somewhere in the middle of its file. */
const MIDDLE = { ExpoSQLiteStorage: 'value150:', 'Chat.db': 'value150:', 'Marlevo.db': 'Chain rule' };
type Store = keyof typeof MIDDLE;

/**
 * Built by the first test that needs it and then reused, because `study` is slow. Its buffers must
 * not be changed, so a test damages copies.
 */
let files: ReadonlyMap<string, Buffer> | undefined;
let allow = () => {};

const at = (name: string) => join(device.folder, name);
/**
 * Pads a value to 200 characters, so that 300 of them fill many pages and `value150:` lies well
 * inside the file.
 */
const filled = (nth: number) => `value${nth}:`.padEnd(200);
const message = (clientId: string) => ({
  ...{ clientId, groupId: 'g1', text: 'Hello', replyTo: null, image: null },
  ...{ createdAt: Date.now(), status: 'sending', error: null },
});

/** Runs `work` with the app's modules in a new process, and then kills that process. */
async function inProcess<Result>(
  work: (modules: ReturnType<typeof load>) => Promise<Result>,
): Promise<Result> {
  // The time is kept across the start of the process, so that the clock goes on from where it was.
  const now = Date.now();
  startProcess();
  jest.setSystemTime(now);
  try {
    return await work(load());
  } finally {
    // Also runs when `work` fails. `splice(0)` empties the shared list while closing, so the next
    // process doesn't close these files again.
    for (const file of device.connections.splice(0)) file.close();
  }
}

function load() {
  // The modules are required here and not at the top, so that each process gets its own instances
  // with their own connections.
  const {
    createChatCache,
    openChatDatabase,
  }: typeof import('@/chat/engine/cache') = require('@/chat/engine/cache');
  const { kvStore }: typeof import('@/core/kvStore') = require('@/core/kvStore');
  const main: typeof import('@/store/database') = require('@/store/database');
  const {
    replaceDamagedDatabase,
  }: typeof import('@/store/damagedDatabase') = require('@/store/damagedDatabase');
  return { kvStore, cache: createChatCache(openChatDatabase()), ...main, replaceDamagedDatabase };
}

/**
 * Fills the phone after `count` more uses of databases and `calls`. From then on, databases accept no writes,
 * and these file system calls fail in all modules.
 */
function refuseAfter(count: number, calls: readonly (typeof CHANGES)[number][]): void {
  let left = count;
  // Every question uses up one of the `count`, whether a database or a file system call asks it.
  // With 12, the first 12 answers are false and the 13th is true. The number goes on falling below
  // zero, so the phone stays full until `allow` is called.
  device.isFull = () => left-- <= 0;
  const spies = calls.map((call) => {
    // Taken before the spy replaces it, since calling `fs[call]` inside the mock would call the
    // mock again.
    const usual = fs[call] as (...values: unknown[]) => unknown;
    return jest.spyOn(fs, call).mockImplementation(((...values: unknown[]) => {
      if (!device.isFull()) return usual(...values);
      throw new Error('No space left on device');
    }) as never);
  });
  allow = () => {
    device.isFull = () => false;
    for (const spy of spies) spy.mockRestore();
  };
}

/** Returns the files of a phone with a long history, a run that is going, and a message not yet sent. */
async function study() {
  const app = await openApp({ database: await sampleDatabase() });
  await app.press(/Start studying/i);
  await app.sleep(30 * MINUTE_MS);
  await inProcess(async ({ kvStore, cache }) => {
    await cache.setCacheOwner({ profileId: 'p1', userId: 'u1' });
    await cache.putOutgoing(message('unsent') as never);
    const seqs = Array.from({ length: 300 }, (_, index) => index);
    await cache.saveMessages('g1', seqs.map((seq) => ({ seq, rev: seq, text: filled(seq) })) as never);
    for (const seq of seqs) await kvStore.setItem(`key${seq}`, filled(seq));
  });
  const names = fs.readdirSync(device.folder).filter((name) => fs.statSync(at(name)).isFile());
  return new Map(names.map((name) => [name, fs.readFileSync(at(name))]));
}

/** Gives the phone the files that `study` has returned, or only some of them. */
async function restore(isThere: (name: string) => boolean = () => true) {
  // `??=` runs `study` only the first time.
  files ??= await study();
  // Files that an earlier test left, such as copies made by a repair, would otherwise count as
  // this phone's own.
  for (const name of fs.readdirSync(device.folder)) fs.rmSync(at(name), { recursive: true });
  for (const [name, bytes] of files) if (isThere(name)) fs.writeFileSync(at(name), bytes);
  return files;
}

/** Uses every store, so that the app repairs it. Replaces a damaged main database, as the student would. */
const use = () =>
  inProcess(async ({ kvStore, cache, isDatabaseDamaged, replaceDamagedDatabase }) => {
    await kvStore.getItem('key150');
    await cache.readMessages('g1', null, 300);
    await cache.putOutgoing(message('later') as never);
    if (await isDatabaseDamaged()) await replaceDamagedDatabase();
    // Comes last, so `later` in this store shows that the whole sequence got through. `whatIsLeft`
    // asks for it together with the message written above.
    await kvStore.setItem('later', 'yes');
  });

async function whatIsLeft(): Promise<string> {
  const app = await openApp();
  // The app first retries a failed start by itself.
  await app.wait(3000);
  expect(app.screen.queryByRole('button', { name: 'Try again' })).toBeNull();
  const isRunning = app.screen.queryByRole('button', { name: /^stop$/i }) !== null;
  const { database, cache, kvStore } = load();
  // An outbox that can't be read counts as empty, so the result lacks `message` instead of the
  // test failing here.
  const waiting = await cache.readOutbox().catch(() => []);
  const outbox = waiting.map(({ clientId }) => clientId);
  const sessions = await database.all('SELECT * FROM sessions WHERE duration > 0 AND length(date) = 10');
  // Every row must also satisfy the condition above, so a repair may lose sessions but must not
  // leave broken ones.
  expect(await database.all('SELECT * FROM sessions')).toEqual(sessions);
  // The words stand in a fixed order, which the tables of the tests below have to follow.
  return [
    sessions.length > 300 && 'history',
    isRunning && 'run',
    outbox.includes('unsent') && 'message',
    outbox.includes('later') && (await kvStore.getItem('later')) && 'later',
  ]
    .filter(Boolean)
    .join(' ');
}

beforeEach(() => {
  // The app logs the damage that it finds.
  for (const level of ['error', 'warn', 'debug'] as const) {
    jest.spyOn(console, level).mockImplementation(() => {});
  }
});

afterEach(() => {
  allow();
  device.isReadOnly = false;
});

/**
 * Each fault changes or shortens the bytes it is given. `undefined` stands for a file that doesn't
 * exist. Cutting off 2.5 pages leaves half a page at the end, so the file's size is no longer a
 * whole number of pages.
 */
const FAULTS: Record<string, (bytes: Buffer, page: number) => Buffer | undefined> = {
  missing: () => undefined,
  'a bad header': (bytes) => bytes.fill(0xee, 0, 16),
  'a bad page': (bytes, page) => bytes.fill(0xee, page, page + PAGE_BYTES),
  'its end cut off': (bytes) => bytes.subarray(0, -2.5 * PAGE_BYTES),
};

// The third column shows what depends on which file. Without ExpoSQLiteStorage the run is lost,
// without Chat.db the unsent message, and without the main database both the history and the run.
// A bad page or a missing end must cost none of these.
test.each<[Store | 'Every store', string, string]>([
  ['ExpoSQLiteStorage', 'missing', 'history message later'],
  ['ExpoSQLiteStorage', 'a bad header', 'history message later'],
  ['ExpoSQLiteStorage', 'a bad page', 'history run message later'],
  ['ExpoSQLiteStorage', 'its end cut off', 'history run message later'],
  ['Chat.db', 'missing', 'history run later'],
  ['Chat.db', 'a bad header', 'history run later'],
  ['Chat.db', 'a bad page', 'history run message later'],
  ['Chat.db', 'its end cut off', 'history run message later'],
  ['Marlevo.db', 'missing', 'message later'],
  ['Marlevo.db', 'a bad header', 'message later'],
  ['Marlevo.db', 'a bad page', 'history run message later'],
  ['Marlevo.db', 'its end cut off', 'history run message later'],
  ['Every store', 'a bad page', 'history run message later'],
])('with %s damaged (%s), the app still has: %s', async (store, fault, left) => {
  const whole = await restore();
  const stores = store === 'Every store' ? (Object.keys(MIDDLE) as Store[]) : [store];
  for (const name of stores) {
    const bytes = Buffer.from(whole.get(name)!);
    // Rounds the position of the text down to the start of its page: position 10000 lies in page
    // 2, which starts at 8192.
    const page = Math.floor(bytes.lastIndexOf(MIDDLE[name]) / PAGE_BYTES) * PAGE_BYTES;
    const damaged = FAULTS[fault]!(bytes, page);
    if (damaged) fs.writeFileSync(at(name), damaged);
    else fs.rmSync(at(name));
  }

  // Opens the stores on a phone that is or becomes full, and then in processes that end during the repair.
  if (fault !== 'missing') {
    // A count of 0 is a phone that is full from the start, and 12 one that fills up during the
    // repair. With `CHANGES`, renaming and deleting fail too, so nothing more happens to the files
    // after that point, as when a process ends.
    for (const [count, calls] of [
      [0, WRITES],
      [12, WRITES],
      [3, CHANGES],
      [25, CHANGES],
    ] as const) {
      refuseAfter(count, calls);
      // A repair may fail here. What counts is that it leaves files from which the next one can
      // still save everything.
      await use().catch(() => {});
      allow();
    }
  }
  // Now there is room, so this repair has to finish, whatever the interrupted ones left behind.
  await use();
  expect(await whatIsLeft()).toBe(left);
});

test.each([
  ['full', 'history run message'],
  ['read-only', 'history run message'],
  ['full, restored', 'history'],
  ['full, damaged', 'history run message'],
])('a %s device still shows: %s', async (fault, left) => {
  // Android's backup restores only the main database.
  await restore((name) => fault !== 'full, restored' || name === 'Marlevo.db');
  // Cuts the file down to its first 20 pages. On a full phone it can't be rebuilt, yet the run
  // must still be shown.
  if (fault === 'full, damaged') fs.truncateSync(at('ExpoSQLiteStorage'), 20 * PAGE_BYTES);
  device.isReadOnly = fault === 'read-only';
  refuseAfter(0, WRITES);
  expect(await whatIsLeft()).toBe(left);
});

test('a device without room for a first database says so', async () => {
  refuseAfter(0, WRITES);
  const app = await openApp();
  await app.wait(3000);
  expect(app.texts().join()).toContain('No room is left on this device');
});

test('a pomodoro cycle works on a full device as on any other', async () => {
  let app = await openApp({ database: await sampleDatabase({ timer_mode: 'pomodoro' }) });
  const before = app.sessions().length;
  refuseAfter(0, WRITES);
  await app.press(/Start studying/i);
  await app.press('Pause session');
  // The hour passes while the run is paused, so it must not count towards the session.
  await app.sleep(60 * MINUTE_MS);
  await app.wake();
  await app.press('Resume session');
  // One minute more than a focus phase, so the phase ends while the app is asleep.
  await app.sleep(26 * MINUTE_MS);
  await app.wake();
  allow();
  // Gives the app time to write what it could only keep in memory until now. The app opened next
  // reads it from the files.
  await app.wait(3000);
  app = await openApp();
  // 25 minutes are 1500 seconds: neither the hour of pause nor the extra minute is included.
  expect(app.sessions().slice(before)).toMatchObject([{ duration: 1500 }]);
  expect(app.screen.queryByText(/Short break/i)).not.toBeNull();
});

// Loads every page's module without showing it. Opening a database as a side effect of an import
// would add a connection to the list.
test('no store is opened while the app loads', () => {
  startProcess();
  const routes = join(__dirname, '../src/routes');
  for (const file of fs.readdirSync(routes, { recursive: true, encoding: 'utf8' })) {
    if (file.endsWith('.tsx')) require(join(routes, file));
  }
  expect(device.connections).toEqual([]);
});

test('a full phone warns that a run can’t be saved, and says why the app can’t be reset', async () => {
  const app = await openApp({ path: '/', database: await sampleDatabase() });
  await app.press(/Start studying/i);
  await app.sleep(30 * MINUTE_MS);
  await app.wake();
  device.isFull = () => true;
  // Lets `afterEach` make room again, since this test sets `isFull` itself instead of calling
  // `refuseAfter`.
  allow = () => {
    device.isFull = () => false;
  };
  await app.press(/^stop$/i);
  const warning = 'No room is left on this device. Free some space, then try again.';
  expect(app.texts()).toContain(warning);
  await app.press('OK');
  // The warning has to be gone first, or the same text at the end could be this one and not the
  // answer to the reset.
  expect(app.texts()).not.toContain(warning);
  await app.go('/settings/about');
  await app.press(/^reset app data$/i);
  await app.press('Confirm');
  expect(app.texts()).toContain(warning);
});

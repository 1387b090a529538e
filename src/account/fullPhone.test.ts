/*
 * Runs the app's services on a simulated phone whose writes can be made to fail, against a test
 * server in the same process. `live` takes the app through a list of deeds, launching and killing
 * it on the way, and records the state of the phone and the server after each. The tests compare a
 * life with failed writes to one without, and expect the same records. `phone` holds what outlasts
 * the app, while `time` and `server` are replaced by each life, so lives have to run one after
 * another.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { HOUR_MS, MINUTE_MS, SECOND_MS } from '@/core/time';
import type { DatabaseFile } from '@/platform/databaseFile';
import type { KeyValueStorage } from '@/platform/storage';
import { createTestTime, type TestTime } from '@/timer/testing/testTime';
import { startTestServer, type TestServer } from '../../server/testing/testServer';
import { createSignInFlow } from './signIn/signInFlow';

/** What is still on the phone after the app has ended. */
const phone = vi.hoisted(() => ({
  values: new Map<string, string>(),
  files: new Map<string, DatabaseFile>(),
  secret: null as string | null,
  /** The backup that the student picks. */
  backup: null as string | null,
  /** Called with the name of each write, which fails if this throws. */
  onWrite: (_name: string): void => {},
}));

vi.mock('@/platform/storage', () => {
  const read = (key: string) => phone.values.get(key) ?? null;
  // Reports the whole batch before changing anything, so a refused batch leaves no value half
  // written. Setting `a` and removing `b` together is reported as "a,no b".
  function change(pairs: readonly (readonly [string, string | null])[]): void {
    phone.onWrite(pairs.map(([key, value]) => (value === null ? `no ${key}` : key)).join());
    for (const [key, value] of pairs)
      if (value === null) phone.values.delete(key);
      else phone.values.set(key, value);
  }
  const storage: KeyValueStorage = {
    get: async (key) => read(key),
    set: async (key, value) => change([[key, value]]),
    remove: async (key) => change([[key, null]]),
    multiGet: async (keys) => keys.map((key) => [key, read(key)]),
    multiSet: async (pairs) => change(pairs),
    multiRemove: async (keys) => change(keys.map((key) => [key, null])),
    getSync: read,
    // Throws at once if the write is refused, where the asynchronous methods reject.
    setSync: (key, value) => change([[key, value]]),
  };
  return { storage };
});

vi.mock('@/platform/database', async (original) => {
  const { openFile } = await import('@/platform/database.node');
  // Judges a statement or script by how it begins. BEGIN, COMMIT and ROLLBACK don't match, so they
  // are never refused.
  const isWrite = (sql: string) => /^\s*(INSERT|UPDATE|DELETE|WITH|CREATE|ALTER|PRAGMA app)/.test(sql);
  async function openDatabaseFile(name: string): Promise<DatabaseFile> {
    // A database in memory lasts only as long as its connection, so a relaunched app has to get
    // the same one back. For the same reason, `close` below does nothing.
    const file = phone.files.get(name) ?? openFile(':memory:');
    phone.files.set(name, file);
    const refusable =
      <Values extends unknown[], Result>(work: (sql: string, ...values: Values) => Promise<Result>) =>
      async (sql: string, ...values: Values) => {
        // Names a write by its first three words, such as "UPDATE sessions SET", so statements
        // that differ only later share a name.
        if (isWrite(sql)) phone.onWrite(sql.trim().split(/\s+/).slice(0, 3).join(' '));
        return work(sql, ...values);
      };
    return { ...file, run: refusable(file.run), script: refusable(file.script), close: async () => {} };
  }
  return { ...(await original<object>()), openDatabaseFile };
});

vi.mock('@/platform/documents', () => ({ documents: { pick: async () => phone.backup } }));

vi.mock('@/platform/loginSecret', () => {
  // Also serves as `forget`: without an argument it stores null.
  async function keep(secret: string | null = null): Promise<void> {
    phone.onWrite('the secret');
    phone.secret = secret;
  }
  return { loginSecret: { inCookie: false, read: async () => phone.secret, keep, forget: keep } };
});

let time: TestTime;
let server: TestServer;

beforeEach(() => {
  for (const level of ['debug', 'info', 'warn', 'error'] as const) vi.spyOn(console, level).mockReturnValue();
  vi.useFakeTimers({ toFake: ['Date', 'performance'] });
  // Looks up `time` and `server` at each request, so that this one stub serves every life in a
  // test, although each has a server of its own.
  vi.stubGlobal('fetch', (url: string, init: RequestInit) => {
    const { pathname, search } = new URL(url);
    return time.ask(() => server.ask(pathname + search, init));
  });
  // A socket that never connects.
  vi.stubGlobal(
    'WebSocket',
    class {
      onclose?: (event: object) => void;
      constructor() {
        // The delay gives the app time to set `onclose` after the constructor returns. Code 1006
        // stands for a connection that ended abnormally.
        setTimeout(() => this.onclose?.({ code: 1006 }), SECOND_MS);
      }
      close() {}
    },
  );
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
  vi.useRealTimers();
});

/** Starts the app without its screens, in a process of its own. */
async function launch() {
  const process = time.createProcess();
  // Makes the imports below load new modules, so that nothing the previous process held in memory
  // is carried over. The app has to start from what `phone` has kept.
  vi.resetModules();
  const app = await process.run(async () => {
    const { studyTimer } = await import('@/timer/device');
    const { startServices, signInClient } = await import('./services');
    const { startAfresh } = await import('./startAfresh');
    const { importBackup } = await import('./backup/backupFiles');
    const { serialize } = await import('./backup/serialize');
    const { accountStore } = await import('./useAccount');
    const { cloudSyncStore } = await import('./useCloudSync');
    studyTimer.start();
    startServices();
    return {
      timer: studyTimer.snapshots.getState,
      client: () => signInClient.getState().client!,
      account: accountStore.getState,
      sync: cloudSyncStore.getState,
      reset: () => startAfresh(cloudSyncStore.getState().enabled, studyTimer.snapshots.getState().wipeData),
      replace: () => importBackup('replace'),
      serialize,
    };
  });
  await time.settle();
  return {
    ...app,
    /** Starts a deed, and waits for three seconds, as the student does. */
    async run(deed: () => Promise<unknown>): Promise<void> {
      // Not awaited, because the deed goes on while the simulated clock moves. It may still be
      // unfinished when `run` returns.
      void process.run(deed);
      await time.pass(3 * SECOND_MS);
    },
    async kill(): Promise<void> {
      process.end();
      // The connection outlives the process, so a transaction that was cut off would stay open and
      // block the next launch. If none is open, ROLLBACK fails, which is ignored.
      for (const file of phone.files.values()) await file.script('ROLLBACK').catch(() => {});
    },
  };
}
type App = Awaited<ReturnType<typeof launch>>;
type Deed = (app: App) => Promise<void>;

/**
 * Does nothing more if the phone is already signed in, so it can be repeated whether or not the
 * first attempt worked.
 */
async function signIn({ client, account, run }: App): Promise<void> {
  const flow = createSignInFlow(client);
  flow.setEmail('ada@example.org');
  if (account().isSignedIn) return;
  await run(flow.sendCode);
  await run(() => flow.verifyCode(server.codes.get('ada@example.org')!));
}
/**
 * The timer is stopped 603 seconds after the start: the three that `run` waits, and ten minutes.
 */
async function study({ timer, run }: App): Promise<void> {
  await run(timer().startTimer);
  await time.pass(10 * MINUTE_MS);
  await run(timer().stopTimer);
}
const setGoal: Deed = ({ timer, run }) => run(() => timer().saveSettings({ goal_hours: 5 }));
const nothing: Deed = async () => {};

/** What the student does. `again` repeats it, in case the app has reported a failure. */
type Deeds = readonly (readonly [name: string, deed: Deed, again?: Deed])[];

/**
 * Names are the keys of the recorded states, so they must differ, and those that begin with
 * "launch" restart the app first. Studying has no repeat, as that would add a session that the
 * life without failures lacks. Signing out has none either, so the app has to complete it by
 * itself.
 */
const DEEDS: Deeds = [
  ['launch', nothing],
  ['sign in', signIn, signIn],
  ['study', study],
  ['set a goal', setGoal, setGoal],
  ['launch again', study],
  ['sign out', ({ account, run }) => run(account().signOut)],
  ['launch signed out', nothing],
];

/** Returns the state of the app and of the server. */
async function standing({ account, sync, timer }: App, secret: string | null) {
  const sessions = 'SELECT duration FROM sessions ORDER BY start_time';
  const { db } = server.context;
  const headers = { 'Content-Type': 'application/json' };
  // Shows the secret to the server directly, because the app can consider itself signed out while
  // the server still accepts the login.
  const login = { method: 'POST', headers, body: JSON.stringify({ secret }) };
  return {
    isSignedIn: account().isSignedIn,
    isLoginGood: (await server.ask('/api/auth/token', login)).ok,
    sync: sync().enabled && sync().status.state,
    sessions: await phone.files.get('Marlevo.db')!.all(sessions, []),
    synced: db.all(sessions),
    goal: timer().settings.goal_hours,
    syncedSettings: db
      .first<{ data: string }>('SELECT data FROM settings')
      ?.data.match(/"goal_hours":\d+/)?.[0],
  };
}

/** Does all deeds while some writes fail. Returns the state a minute after each deed. */
async function live(
  refuses: (write: string, deed: string) => boolean,
  endsAfter?: string,
  deeds: Deeds = DEEDS,
) {
  // Each life begins with an empty phone, the same date and a new server, or the recorded states
  // couldn't be compared.
  Object.assign(phone, { secret: null });
  phone.values.clear();
  phone.files.clear();
  vi.setSystemTime(Date.UTC(2026, 2, 3, 12));
  time = createTestTime();
  server = await startTestServer();
  let app: App | undefined;
  let secret: string | null = null;
  const found: Record<string, object> = {};
  for (const [name, deed, again] of deeds) {
    // Set before the app is launched, so that writes during the start can fail too.
    phone.onWrite = (write) => {
      if (refuses(write, name)) throw new Error('database or disk is full');
    };
    if (name.startsWith('launch')) {
      await app?.kill();
      await time.pass(HOUR_MS);
      app = await launch();
    }
    await deed(app!);
    // From here on there is space again, for the repeated deed and for whatever the app makes up
    // for in the following minute.
    phone.onWrite = () => {};
    // Ending the app here discards what it remembers of the failed writes, so it can recover only
    // from what was stored.
    if (name === endsAfter) {
      await app!.kill();
      app = await launch();
    }
    await again?.(app!);
    await time.pass(MINUTE_MS);
    // Keeps the last secret after the phone has forgotten it, so that `standing` can check that
    // signing out has ended the login on the server.
    secret = phone.secret ?? secret;
    found[name] = await standing(app!, secret);
  }
  await app!.kill();
  await server.close();
  return found;
}

test('writes that fail on a full phone are made up for within a minute once there is space', async () => {
  const wanted = await live(() => false);
  expect(wanted).toMatchObject({
    'launch again': { isSignedIn: true, sync: 'idle', synced: [{}, {}] },
    'launch signed out': { isSignedIn: false, isLoginGood: false },
  });

  const met = new Set<string>();
  // The size on the left is read before the name is added. A new name gives 0 < 1 and is refused;
  // the same name later gives 1 < 1 and passes. The deed is part of the name, so each deed has its
  // own first failures.
  const isFirst = (write: string, deed: string) => met.size < met.add(`${deed}: ${write}`).size;
  expect(await live(isFirst), 'each write the first time').toEqual(wanted);
  for (const [deed] of DEEDS) {
    const isMeanwhile = (_: string, now: string) => now === deed;
    expect(await live(isMeanwhile), `${deed} on a full phone`).toEqual(wanted);
    expect(await live(isMeanwhile, deed), `${deed} on a full phone, which ends the app`).toEqual(wanted);
  }
}, 300_000);

const lengths = () => phone.files.get('Marlevo.db')!.all('SELECT duration FROM sessions', []);
const syncedLengths = () => server.context.db.all('SELECT duration FROM sessions');

test.each(['reset', 'replace'] as const)(
  'a %s on a phone that fills up is done completely or not at all, as reported, and in the account too',
  async (way) => {
    let outcome: string | undefined;
    // Checks the app's report against the database. Two sessions exist before: a reset leaves none
    // and a replacement leaves the one in the backup, so fewer sessions mean that it was done.
    // Anything between done and failed would show up as a mismatch here or with the server a
    // minute later.
    const erase: Deed = async (app) => {
      const before = (await lengths()).length;
      await app.run(async () => {
        const work: Promise<unknown> = app[way]();
        outcome = await work.then(
          () => 'done',
          () => 'failed',
        );
      });
      expect((await lengths()).length < before ? 'done' : 'failed').toBe(outcome);
      phone.onWrite = () => {};
      await time.pass(MINUTE_MS);
      expect(syncedLengths(), outcome).toEqual(await lengths());
    };
    // Repeats the deed only after a reported failure, now with enough space, so that both outcomes
    // lead to the same final state.
    const eraseAgain: Deed = async (app) => {
      if (outcome === 'failed') await erase(app);
    };
    // Comes between the two study deeds, so that the backup has one session fewer than the phone
    // when it is restored.
    const exportBackup: Deed = async ({ run, serialize }) => {
      await run(async () => {
        phone.backup = await serialize();
      });
    };
    const deeds: Deeds = [
      ['launch', nothing],
      ['sign in', signIn],
      ['study', study],
      ['export', exportBackup],
      ['study more', study],
      [way, erase, eraseAgain],
      ['study anew', study],
    ];
    const wanted = await live(() => false, undefined, deeds);
    let met = 1;
    // Lets the first `room` writes of the deed through and refuses the rest. With room for 2,
    // `left` is 2, 1 and then 0, so the third write is the first to fail. Writes of other deeds
    // don't count, because the name is compared first. The loop ends with the first life in which
    // nothing was refused, so the deed has then been cut off at each of its writes.
    for (let room = 0; met > 0; room++) {
      let left = room;
      met = 0;
      const refuses = (_: string, deed: string) => deed === way && left-- <= 0 && ++met > 0;
      expect(await live(refuses, undefined, deeds), `room for ${room} writes`).toEqual(wanted);
    }
  },
  300_000,
);

import { AsyncLocalStorage } from 'node:async_hooks';
import { EventEmitter } from 'node:events';
import { vi } from 'vitest';
import { type AccountScope, type CloudRequest, createScope } from '@/core/accountScope';
import { type CloudRequestInit, openRequest } from '@/core/api';
import type { Socket } from '@/core/liveLine';
import { createQueue } from '@/core/queue';
import type { Signal } from '@/core/signal';
import { wait } from '@/core/time';
import { server as known, serverReached } from '@/core/untilDone';
import { getAllSessions } from '@/store/queries';
import { keepOnlySessions } from '@/store/resets';
import { dataChanged, savedOnServer } from '@/timer/signals';
import { createPhone, type ModuleKind } from '@/timer/testing/testPhone';
import type { TestTime } from '@/timer/testing/testTime';
import type { SessionRow } from '@/utils/rows';
import type { TestServer, TestUser } from '../../../server/testing/testServer';
import type { WrongAnswer } from '../../../server/testing/wrongAnswers';
import { validate } from '../backup/envelope';
import { type MergeMode, merge } from '../backup/merge';
import { eraseCopiesAndWipe } from '../startAfresh';
import type { SyncPullPage } from '../sync/protocol';
import { startSync } from '../sync/startSync';
import type { SyncEngine } from '../sync/syncEngine';
import { KEYS_OF_ACCOUNT, type Values } from '../sync/syncState';

type Session = Pick<SessionRow, 'shown_start' | 'end_time' | 'date' | 'subject' | 'duration'>;

const plain = (rows: readonly Session[]): Session[] =>
  rows
    .map(({ shown_start, end_time, date, subject, duration }) => ({
      shown_start,
      end_time,
      date,
      subject,
      duration,
    }))
    .sort((a, b) => Number(a.shown_start) - Number(b.shown_start));

const { fetch } = globalThis;
const reached = { ...serverReached };
/** Carries requests to the server, for the phone whose code is running. */
const lines = new AsyncLocalStorage<(url: string, init: RequestInit) => Promise<Response>>();

interface SignedIn {
  readonly scope: AccountScope;
  readonly engine: SyncEngine;
  close(): void;
}

/** A phone with timer, link and sync. It calls the server's routes directly, so that fake time holds for both. */
export async function createLinkedPhone(
  time: TestTime,
  aheadMs: number,
  kind: ModuleKind | 'linked module' = 'stand-in',
) {
  const deviceId = `device ${aheadMs}`;
  const isLinked = kind === 'linked module';
  const phone = await createPhone({
    kind: isLinked ? 'module' : kind,
    isAlone: false,
    deviceId,
    tellServer: isLinked ? tellServer : undefined,
  });
  phone.clock.aheadMs = aheadMs;
  const net = {
    isOnline: true,
    losesAnswer: false,
    tripMs: 0,
    /** The share of `tripMs` that the response takes. */
    wayBack: 0.5,
    wrong: undefined as WrongAnswer | undefined,
  };
  const { subscribe } = reached;
  vi.spyOn(serverReached, 'subscribe').mockImplementation((listener) =>
    subscribe(time.ofThisProcess(listener)),
  );
  const silences = new Map<unknown, typeof known.silence>();
  Object.defineProperty(known, 'silence', {
    configurable: true,
    get: () => silences.get(time.currentProcess()),
    set: (silence) => silences.set(time.currentProcess(), silence),
  });
  vi.stubGlobal('fetch', (url: string, init: RequestInit) => (lines.getStore() ?? fetch)(url, init));
  let life = createLife();
  life.end();
  let app: Awaited<ReturnType<typeof phone.launch>>;
  let account: { readonly server: TestServer; user: TestUser } | undefined;
  let signedIn: SignedIn | undefined;
  /** The user whose account the phone last synced with. */
  let owner: TestUser | undefined;
  /** The account from which the phone signed out while offline, so that the server doesn't know of it yet. */
  let leaving: typeof account;

  /** Creates what exists from a launch to the end of the process. */
  function createLife() {
    const process = time.createProcess();
    const own = {
      process,
      isAlive: true,
      syncTurn: createQueue(),
      /** Breaks the socket's connection. A phone that sleeps notices this when it wakes. */
      cut() {},
      missed: undefined as (() => void) | undefined,
      end(): void {
        own.cut();
        own.isAlive = false;
        process.end();
      },
    };
    return own;
  }

  function openSocket(url: string): Socket {
    const own = life;
    let isOver = false;
    const tell = (name: 'onopen' | 'onmessage' | 'onclose', event = {}) =>
      own.process.run(() => (socket[name] as ((event: object) => void) | null)?.(event));
    const line = Object.assign(new EventEmitter(), {
      protocol: '',
      send: (data: string) => queueMicrotask(() => isOver || tell('onmessage', { data })),
      close: () => own.cut(),
    });
    function end(): void {
      isOver = true;
      own.cut = () => {};
      void time.ask(() => line.emit('close', 1000, ''));
    }
    own.cut = () => {
      end();
      if (own.process.isAwake) tell('onclose');
      else own.missed = () => tell('onclose');
    };
    const socket: Socket = {
      onopen: null,
      onmessage: null,
      onclose: null,
      send: (text) => void time.ask(() => line.emit('message', text, false)),
      close: end,
    };
    // Stands in for what the server's adapter adds to a request that may become a socket.
    const env = new Proxy({ incoming: {} } as Record<string | symbol, unknown>, {
      get: (target, key) =>
        typeof key === 'string'
          ? target[key]
          : async () => {
              tell('onopen');
              return line;
            },
    });
    const { pathname, search } = new URL(url);
    void time
      .ask(() => account!.server.app.request(pathname + search, { headers: { upgrade: 'websocket' } }, env))
      .then(({ ok }) => ok || own.cut());
    return socket;
  }

  async function request(path: string, init: CloudRequestInit = {}, from = account): Promise<unknown> {
    const own = life;
    const alive = () => (own.isAlive ? undefined : new Promise<never>(() => {}));
    await alive();
    const { server, user } = from!;
    async function travel(url: string, sent: RequestInit): Promise<Response> {
      if (net.isOnline && net.tripMs) await wait(net.tripMs * (1 - net.wayBack));
      if (!net.isOnline) throw new TypeError('No network');
      const ask = () =>
        time.ask(async () => {
          const answer = await server.ask(url.slice(url.indexOf('/api')), { ...sent, signal: null });
          return new Response(answer.status === 204 ? null : await answer.arrayBuffer(), answer);
        });
      const response = await (net.wrong ? net.wrong(ask) : ask());
      if (net.tripMs) await wait(net.tripMs * net.wayBack);
      await alive();
      if (net.isOnline && !(net.losesAnswer && path.endsWith('/command'))) return response;
      net.losesAnswer = false;
      throw new TypeError('No answer');
    }
    const headers = {
      Authorization: `Bearer ${await time.ask(user.token)}`,
      'X-Device-Id': deviceId,
      ...init.headers,
    };
    return lines.run(travel, () => openRequest(path, { ...init, headers }));
  }

  /** Sends a command as the native module does by itself, with nothing but its key. */
  function tellServer(key: string, cmd: object): boolean {
    if (!net.isOnline || !account) return false;
    const headers = { 'Content-Type': 'application/json', 'X-Device-Key': key };
    const body = JSON.stringify({ baseVersion: 0, cmd });
    const { server } = account;
    void time.ask(() => server.ask('/api/timer/command', { method: 'POST', headers, body }));
    return true;
  }

  const { disk, db } = phone;
  const values: Values = {
    getItem: async (key) => disk.get(key) ?? null,
    setItem: async (key, value) => void disk.set(key, value),
    multiRemove: async (keys) => void keys.map((key) => disk.delete(key)),
  };
  /**
   * Sends the timer's last commands to the account in `leaving`. The app also does this before the next
   * sign-in.
   */
  async function finishSignOut(): Promise<void> {
    const former = leaving;
    if (!former || !net.isOnline) return;
    const send = (path: string, init?: CloudRequestInit) => request(path, init, former);
    await life.process.run(() => app.link.sayFarewell({ request: send as CloudRequest }));
    leaving = undefined;
  }

  /** Limits a signal to this phone, because all phones of a test share the app's signals. */
  const ofThisPhone = <T>({ subscribe }: Signal<T>): Pick<Signal<T>, 'subscribe'> => {
    const { process } = life;
    return { subscribe: (listener) => subscribe((value) => process.isCurrent() && listener(value)) };
  };

  /** Erases all data as `startAfresh` does. */
  const eraseAll = (wipe: () => Promise<unknown>) =>
    life.syncTurn(() =>
      eraseCopiesAndWipe(wipe, {
        db,
        values,
        request: signedIn && (request as CloudRequest),
        askDriveTime: async () => undefined,
      }),
    );

  function kill(): void {
    if (life.isAlive && !life.process.isAwake) phone.clock.sleptMs += performance.now();
    life.end();
    phone.kill();
  }

  /** Whether the app is running in the foreground. */
  const isUp = () => life.isAlive && life.process.isAwake;

  const device = {
    ...phone,
    net,
    kill,
    isOpen: () => life.isAlive,
    isUp,
    state: () => life.process.inside(app.state()),
    widget() {
      const widget = phone.widget();
      return widget && life.process.inside(widget);
    },
    sync: async () => life.process.run(() => signedIn?.engine.syncNow()),

    /** Starts the app. The timer link stays off until `signIn`, as it does for a moment at each launch. */
    async launch(): Promise<void> {
      kill();
      life = createLife();
      app = await life.process.run(() => phone.launch(openSocket));
      await time.settle();
    },

    async signIn(server: TestServer, user: TestUser): Promise<void> {
      await finishSignOut().catch(() => {});
      leaving = undefined;
      account ??= { server, user: await server.signIn(user.email) };
      // Does what `startForOwner` does once the user agrees.
      const next = account.user;
      if (owner && owner.email !== next.email) await keepOnlySessions(db);
      if (owner?.profileId !== next.profileId) await values.multiRemove(KEYS_OF_ACCOUNT);
      owner = next;
      life.process.run(() => {
        const { scope, close } = createScope(user.profileId, request as CloudRequest);
        const engine = startSync(scope, {
          db,
          values,
          turn: life.syncTurn,
          publish() {},
          appState: app.appState,
          timer: app.snapshots,
          link: app.link,
          dataChanged: ofThisPhone(dataChanged),
          savedOnServer: ofThisPhone(savedOnServer),
        });
        signedIn = { scope, close, engine };
      });
      await time.settle();
    },

    async signOut(): Promise<void> {
      if (!account || !signedIn) return;
      const { server, user } = account;
      const { scope, close } = signedIn;
      await life.process.run(async () => {
        await app.link.leave(scope);
        close();
      });
      const headers = { 'Content-Type': 'application/json' };
      const end = { method: 'POST', headers, body: JSON.stringify({ secret: user.secret }) };
      if (net.isOnline) await time.ask(() => server.ask('/api/auth/sign-out', end));
      else leaving = account;
      account = signedIn = undefined;
      await time.settle();
    },

    async setOnline(isOnline: boolean): Promise<void> {
      net.isOnline = isOnline;
      if (!isOnline) life.cut();
      // Connects the link at once, as the user's return to the app does.
      else if (isUp()) life.process.run(() => app.link.setTimerLinkActive(true));
      if (isUp()) void finishSignOut().catch(() => {});
      await time.settle();
    },

    /** Puts the phone to sleep, so that no script runs. */
    async putAway(): Promise<void> {
      if (!isUp()) return;
      await life.process.run(() => app.show('background'));
      await time.settle();
      life.process.isAwake = false;
      phone.clock.sleptMs -= performance.now();
      life.cut();
    },

    /** Brings the app to the foreground, and launches it if it was killed. */
    async takeUp(): Promise<void> {
      if (isUp()) return;
      if (life.isAlive) {
        life.process.isAwake = true;
        phone.clock.sleptMs += performance.now();
        life.process.run(() => life.missed?.());
        await life.process.run(() => app.show('active'));
      } else {
        await device.launch();
        if (account) await device.signIn(account.server, account.user);
      }
      await time.settle();
    },

    /** Closes the app and deletes its database, as a browser does that runs out of space. */
    async clearDatabase(): Promise<void> {
      kill();
      await db.script(`DELETE FROM sessions; DELETE FROM deleted_sessions; DELETE FROM deleted_subjects;
        DELETE FROM settings; INSERT INTO settings (id) VALUES (1); PRAGMA application_id = 0`);
    },

    /** Erases all data, as the settings do. */
    async reset(): Promise<void> {
      await life.process.run(() => eraseAll(() => app.state().wipeData()));
      await time.settle();
    },

    /** Imports a backup file, as its screen does. */
    async restore(file: string, mode: MergeMode): Promise<void> {
      await life.process.run(async () => {
        const bringIn = () => merge(validate(file), mode, {}, db);
        await (mode === 'replace' ? eraseAll(bringIn) : bringIn());
        await app.state().refreshAfterRemoteChange();
        dataChanged.emit();
      });
      await time.settle();
    },

    sessions: async () => plain(await getAllSessions(phone.db)),

    async serverSessions() {
      const { sessions } = (await request('/api/sync/pull?since=0')) as SyncPullPage;
      return plain(sessions.map((row) => ({ ...row, shown_start: row.moved_to ?? row.start_time })));
    },
  };
  return device;
}

export type LinkedPhone = Awaited<ReturnType<typeof createLinkedPhone>>;

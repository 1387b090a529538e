/*
 * Simulates a phone for tests by running the chats against a test server. One cache outlives the
 * launches, while each `launch` closes the previous scope, builds new chats on that cache and
 * waits for `resetChats` before handing them out. The `Faults` object sits between the chats and
 * their requests, socket and database. It is read at each use, so a test can change it midway.
 */
import WebSocket from 'ws';
import { type CloudRequest, createScope } from '@/core/accountScope';
import type { Socket } from '@/core/liveLine';
import type { SqlValue } from '@/platform/databaseFile';
import type { Database } from '@/store/database';
import { JPEG } from '../../../server/testing/testChat';
import type { TestServer, TestUser } from '../../../server/testing/testServer';
import { createChatCache, openChatDatabase } from '../engine/cache';
import { createChats } from '../engine/registry';

export interface Faults {
  /** Wraps each request, and may delay it or make it fail. */
  request?: <Answer>(path: string, send: () => Promise<Answer>, method: string) => Promise<Answer>;
  /**
   * Asked once per incoming message. True drops the message before a listener sees it.
   */
  skipsFrame?: () => boolean;
  /** Whether this statement fails because the phone is full. */
  refuses?: (sql: string) => boolean;
}

function withFaults(db: Database, faults: Faults): Database {
  const ask =
    <Answer>(call: (sql: string, ...values: SqlValue[]) => Promise<Answer>) =>
    async (sql: string, ...values: SqlValue[]) => {
      // Thrown inside an async function, so the caller gets a rejected promise, and the statement
      // never reaches the database.
      if (faults.refuses?.(sql)) throw new Error('database or disk is full');
      return call(sql, ...values);
    };
  return {
    ...db,
    run: ask(db.run),
    first: (sql, ...values) => ask(db.first)(sql, ...values) as Promise<never>,
    all: (sql, ...values) => ask(db.all)(sql, ...values) as Promise<never>,
    // The transaction's own handle is wrapped as well, or statements inside it would bypass
    // `refuses`.
    transaction: (work) => db.transaction((tx) => work(withFaults(tx, faults))),
  };
}

/** A phone that keeps its database when the app is launched again. Its timers run a hundred times as fast. */
export function testPhone(server: TestServer, faults: Faults = {}) {
  const cache = createChatCache(withFaults(openChatDatabase(), faults));
  let end = () => {};

  function openSocket(path: string): Socket {
    const socket = new WebSocket(server.address.replace('http', 'ws') + path);
    // Ignored, because the close event follows.
    socket.on('error', () => {});
    const emit = socket.emit.bind(socket);
    socket.emit = (event, ...values) =>
      (event === 'message' && faults.skipsFrame?.()) || emit(event, ...values);
    return socket as unknown as Socket;
  }

  /** Launches the chats for a user, and kills the previous launch. */
  async function launch(user: TestUser) {
    end();
    const request: CloudRequest = (path, init) =>
      (faults.request ?? ((_path, send) => send()))(
        path,
        () => user.request(path, init),
        init?.method ?? 'GET',
      );
    const { scope, close } = createScope(user.profileId, request);
    end = close;
    const chats = createChats({
      cache,
      appState: { current: () => 'active', subscribe: () => () => {} },
      now: () => Date.now(),
      after(ms, run) {
        // A delay of 5,000 ms fires after 50 ms, whereas `now` keeps real time.
        const timer = setTimeout(run, ms / 100);
        return () => clearTimeout(timer);
      },
      openSocket,
      readPhoto: async (uri) => (uri === 'missing' ? Promise.reject(new Error('No such file')) : JPEG),
      keepPicked: async () => {},
      forgetPhotos: async () => {},
    });
    await chats.resetChats({ profileId: user.profileId, scope });
    // `rooms` is looked up at each call. The assertion relies on the `resetChats` above having
    // finished.
    return { chats, room: (groupId: string) => chats.current.getState().rooms!.chatRoom(groupId) };
  }

  // The arrow looks up `end` when called, so it closes the latest launch, or does nothing before
  // the first.
  return { cache, faults, launch, switchOff: () => end() };
}

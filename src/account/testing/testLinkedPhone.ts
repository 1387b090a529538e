import { vi } from 'vitest';
import { type CloudRequest, createScope } from '@/core/accountScope';
import { CloudError } from '@/core/api';
import { createQueue } from '@/core/queue';
import { getAllSessions } from '@/store/queries';
import type { Socket } from '@/timer/link/services';
import { createPhone } from '@/timer/testing/testPhone';
import type { TestServer, TestUser } from '../../../server/testing/testServer';
import { createSyncEngine } from '../sync/syncEngine';

/** Lets all requests on their way be answered, while no time passes. */
export async function quiet(): Promise<void> {
  for (let turn = 0; turn < 12; turn++) await vi.advanceTimersByTimeAsync(0);
}

/** A phone with timer, link and sync. It calls the server's routes directly, so that fake time holds for both. */
export async function createLinkedPhone(aheadMs: number) {
  const phone = await createPhone({ isAlone: false });
  phone.clock.aheadMs = aheadMs;
  const net = { isOnline: true, losesAnswer: false };
  let life = { isAlive: false, cut() {} };
  let app: Awaited<ReturnType<typeof phone.launch>>;
  let signedIn: { syncNow(): Promise<void>; close(): void };
  let account: { server: TestServer; user: TestUser };

  function openSocket(): Socket {
    const { server, user } = account;
    const push = (to: string, message: object) =>
      to === user.profileId && queueMicrotask(() => emit('onmessage', { data: JSON.stringify(message) }));
    const removers = [
      server.timers.settled.subscribe(({ accountId, snapshot }) =>
        push(accountId, { type: 'state', ...snapshot }),
      ),
      server.context.accountChanged.subscribe(({ accountId, kind }) => push(accountId, { kind })),
    ];
    const socket: Socket = {
      onopen: null,
      onmessage: null,
      onclose: null,
      send: () => emit('onmessage', { data: 'pong' }),
      close: () => void removers.map((remove) => remove()),
    };
    const emit = (name: 'onopen' | 'onmessage' | 'onclose', event = {}) =>
      (socket[name] as ((event: object) => void) | null)?.(event);
    life.cut = () => emit('onclose');
    queueMicrotask(() => emit('onopen'));
    return socket;
  }

  function kill(): void {
    life.isAlive = false;
    life.cut();
    phone.kill();
  }

  return {
    ...phone,
    net,
    kill,
    isOpen: () => life.isAlive,
    state: () => app.state(),
    link: () => app.link,
    sync: () => signedIn.syncNow(),
    signOut: () => signedIn.close(),

    /** The link stays off until `signIn`, as it does for a moment at each launch. */
    async launch(): Promise<void> {
      kill();
      life = { isAlive: true, cut() {} };
      app = await phone.launch(openSocket);
    },

    async signIn(server: TestServer, user: TestUser): Promise<void> {
      account = { server, user };
      const own = life;
      const alive = () => (own.isAlive ? undefined : new Promise<never>(() => {}));
      const request: CloudRequest = async (path, init) => {
        await alive();
        if (!net.isOnline) throw new CloudError(0, 'offline');
        const headers = { 'Content-Type': 'application/json', Authorization: `Bearer ${await user.token()}` };
        const response = await server.app.request(path, { ...init, headers });
        const body = await response.json();
        await alive();
        if (net.losesAnswer && path.endsWith('/command')) {
          net.losesAnswer = false;
          throw new CloudError(0, 'timeout');
        }
        if (!response.ok) throw new CloudError(response.status, body.error.code);
        return body;
      };
      const { scope, close } = createScope(user.profileId, request);
      const { disk, db } = phone;
      const engine = createSyncEngine(scope, {
        db,
        values: {
          getItem: async (key) => disk.get(key) ?? null,
          setItem: async (key, value) => void disk.set(key, value),
          multiRemove: async (keys) => void keys.map((key) => disk.delete(key)),
        },
        turn: createQueue(),
        publish() {},
        onRemoteChange: app.state().refreshAfterRemoteChange,
      });
      signedIn = { syncNow: engine.syncNow, close };
      app.link.subscribeTimerLinkChanges(() => void engine.syncNow());
      app.link.subscribeTimerLink(({ saved = [] }) => engine.noteServerSavedSessions(saved));
      app.link.setTimerLinkEnabled(scope);
      app.link.setTimerLinkActive(true);
      await quiet();
    },

    async setOnline(isOnline: boolean): Promise<void> {
      net.isOnline = isOnline;
      if (!isOnline) life.cut();
      // As the user's return to the app does.
      else if (life.isAlive) app.link.setTimerLinkActive(true);
      await quiet();
    },

    sessions: async () =>
      (await getAllSessions(phone.db))
        .map(({ start_time, end_time, date, subject, duration }) => ({
          start_time,
          end_time,
          date,
          subject,
          duration,
        }))
        .sort((a, b) => Number(a.start_time) - Number(b.start_time)),
  };
}

export type LinkedPhone = Awaited<ReturnType<typeof createLinkedPhone>>;

import { upgradeWebSocket } from '@hono/node-server';
import type { WSContext } from 'hono/ws';
import type { TimerSnapshot } from '@/timer/link/protocol';
import type { Caller, ServerContext } from '../context';
import { createTickets } from '../secrets';
import type { Timers } from './timers';

const MOST_SOCKETS = 20;

interface Listener {
  readonly socket: WSContext;
  readonly login: string;
  readonly deviceId?: string;
  /** The version of the last state sent to this socket. */
  version?: number;
}

/** Sends an account's devices each new state of its timer, and tells them when sync has changes to fetch. */
export function timerSockets(context: ServerContext, timers: Timers): void {
  const tickets = createTickets<Caller>(context);
  const byAccount = new Map<string, Listener[]>();
  const listenersOf = (accountId: string) => byAccount.get(accountId) ?? [];

  function tell(listener: Listener, snapshot: TimerSnapshot): void {
    if (listener.version === snapshot.state.version) return;
    listener.version = snapshot.state.version;
    listener.socket.send(JSON.stringify({ type: 'state', ...snapshot }));
  }

  timers.settled.subscribe(({ accountId, snapshot }) => {
    for (const listener of listenersOf(accountId)) tell(listener, snapshot);
  });
  context.accountChanged.subscribe(({ accountId, kind, deviceId }) => {
    for (const listener of listenersOf(accountId)) {
      if (!deviceId || listener.deviceId !== deviceId) listener.socket.send(JSON.stringify({ kind }));
    }
  });
  const closeWhere = (isConcerned: (listener: Listener) => boolean) => {
    for (const listener of [...byAccount.values()].flat()) if (isConcerned(listener)) listener.socket.close();
  };
  context.loginEnded.subscribe((ended) => closeWhere(({ login }) => login === ended));
  // Devices ask for the server's time when they reconnect, so close all sockets after the clock was set.
  timers.clockSet.subscribe(() => closeWhere(() => true));
  context.accountDeleting.subscribe((accountId) => {
    for (const { socket } of listenersOf(accountId)) socket.close();
  });

  context.api.post('/timer/ws-ticket', ({ json, var: { accountId, login } }) =>
    json({ ticket: tickets.issue({ accountId, login }) }),
  );

  context.openApi.get(
    '/timer/ws',
    upgradeWebSocket((c) => {
      const { accountId, login } = tickets.redeem(c.req.query('ticket'));
      let own: Listener | undefined;
      return {
        onOpen(_, socket) {
          own = { socket, login, deviceId: c.req.query('device') };
          const all = [...listenersOf(accountId), own];
          // Close the oldest sockets over the limit: a phone that loses its network leaves its socket open.
          for (const oldest of all.splice(0, all.length - MOST_SOCKETS)) oldest.socket.close();
          byAccount.set(accountId, all);
          // The timer may have changed since the device read it.
          tell(own, timers.snapshotOf(accountId));
        },
        onMessage({ data }, socket) {
          if (data === 'ping') socket.send('pong');
        },
        onClose() {
          const others = listenersOf(accountId).filter((listener) => listener !== own);
          if (others.length > 0) byAccount.set(accountId, others);
          else byAccount.delete(accountId);
        },
      };
    }),
  );
}

import { upgradeWebSocket } from '@hono/node-server';
import type { WSContext } from 'hono/ws';
import { type ChatSocketEvent, CLOSE_FOR_GOOD, CLOSE_NOT_A_MEMBER } from '@/chat/records';
import type { Caller, ServerContext } from '../context';
import type { Groups } from '../groups/groups';
import { findMembership } from '../groups/store';
import { createTickets } from '../secrets';
import { CHAT, callerOf, selfOf } from './members';
import { messagesOf } from './messages';

/**
 * The most sockets of one member in one group. One more closes the oldest, which is most likely a dead
 * connection.
 */
const MAX_SOCKETS = 8;

interface Holder extends Caller {
  groupId: string;
}

/** Adds the routes for members' sockets. Returns a function that sends an event to everyone in a group. */
export function liveRoutes(context: ServerContext, groups: Groups) {
  const { db, api, openApi, loginEnded } = context;
  const tickets = createTickets<Holder>(context);
  const listeners = new Map<string, Map<WSContext, Caller>>();

  const socketsOf = (groupId: string, field: keyof Caller, id: string) =>
    [...(listeners.get(groupId) ?? [])].flatMap(([socket, holder]) => (holder[field] === id ? [socket] : []));

  function forget(groupId: string, socket: WSContext): void {
    const sockets = listeners.get(groupId);
    sockets?.delete(socket);
    if (sockets?.size === 0) listeners.delete(groupId);
  }

  function end(groupId: string, sockets: WSContext[], code: number): void {
    for (const socket of sockets) {
      forget(groupId, socket);
      socket.close(code);
    }
  }

  /** Sends the chat's change number and the member's own state in it, or closes a former member's socket. */
  function greet(groupId: string, socket: WSContext, { accountId }: Caller): void {
    const member = findMembership(db, groupId, accountId);
    if (!member) {
      socket.close(CLOSE_NOT_A_MEMBER);
      return;
    }
    const rev = messagesOf(db, groupId).rev();
    const hello: ChatSocketEvent = { type: 'hello', rev, me: selfOf(db, member) };
    socket.send(JSON.stringify(hello));
  }

  groups.changed.subscribe((groupId) => {
    for (const [socket, holder] of listeners.get(groupId) ?? []) greet(groupId, socket, holder);
  });
  groups.memberLeft.subscribe(({ groupId, accountId }) =>
    end(groupId, socketsOf(groupId, 'accountId', accountId), CLOSE_NOT_A_MEMBER),
  );
  loginEnded.subscribe((login) => {
    for (const groupId of [...listeners.keys()])
      end(groupId, socketsOf(groupId, 'login', login), CLOSE_FOR_GOOD);
  });

  // Sends changes, such as a blocked person, to all of the member's devices that have a chat open.
  api.use('/me/chat/*', async (c, next) => {
    await next();
    for (const groupId of listeners.keys())
      for (const socket of socketsOf(groupId, 'accountId', c.var.accountId)) greet(groupId, socket, c.var);
  });

  api.post(`${CHAT}/ws-ticket`, (c) => {
    const { accountId, login } = c.var;
    return c.json({ ticket: tickets.issue({ accountId, login, groupId: callerOf(db, c).group.id }) });
  });

  openApi.get(
    `${CHAT}/ws`,
    upgradeWebSocket((c) => {
      const holder = tickets.redeem(c.req.query('ticket'));
      const { groupId, accountId } = holder;
      return {
        onOpen(_event, socket) {
          listeners.set(groupId, (listeners.get(groupId) ?? new Map()).set(socket, holder));
          end(groupId, socketsOf(groupId, 'accountId', accountId).slice(0, -MAX_SOCKETS), CLOSE_FOR_GOOD);
          greet(groupId, socket, holder);
        },
        onMessage({ data }, socket) {
          if (data === 'ping') socket.send('pong');
        },
        onClose: (_event, socket) => forget(groupId, socket),
      };
    }),
  );

  return (groupId: string, event: ChatSocketEvent): void => {
    const frame = JSON.stringify(event);
    for (const socket of listeners.get(groupId)?.keys() ?? []) socket.send(frame);
  };
}

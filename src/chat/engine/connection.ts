/*
 * Ties one room to a live line: it fetches a ticket, opens the socket with it, passes incoming
 * events to `history` and mirrors the socket's state in `view.live`. `wasLost` and `isRefused`
 * carry the outcome of the last connection over to the next attempt.
 */
import { createLiveLine } from '@/core/liveLine';
import { SECOND_MS } from '@/core/time';
import { isNotFound } from '@/groups/groupApi';
import { chatSocketPath } from '../chatApi';
import { type ChatSocketEvent, CLOSE_FOR_GOOD, CLOSE_NOT_A_MEMBER } from '../records';
import type { History } from './history';
import { errorCode, type RoomCore } from './roomCore';

/**
 * The room's socket. Open while a screen shows the room and the app is in the foreground, unless the server
 * refuses it.
 */
export function createConnection(core: RoomCore, history: History, onOpen: () => void) {
  const { groupId, world } = core;
  let wasLost = false;
  let isRefused = false;

  const line = createLiveLine({
    pingMs: 25 * SECOND_MS,
    now: world.now,
    after: world.after,
    isWanted: () =>
      core.life.isOpen() &&
      core.attached > 0 &&
      world.appState.current() === 'active' &&
      core.view.status !== 'disabled' &&
      !isRefused,
    async askForTicket() {
      // After a loss or a failure, starts catching up without waiting for the ticket or the
      // socket, which may fail again.
      if (wasLost) void history.refresh();
      return (await core.api.ticket(groupId)).ticket;
    },
    openSocket: (ticket) => world.openSocket(chatSocketPath(groupId, ticket)),
    onOpen() {
      wasLost = false;
      core.set({ live: true });
      if (core.view.error) void history.refresh();
      onOpen();
    },
    onMessage: (event) => history.onEvent(event as ChatSocketEvent),
    onLoss(code) {
      wasLost = true;
      // A refusal keeps `isWanted` false until `connect` is called again. A loss with another code
      // doesn't.
      isRefused = code === CLOSE_FOR_GOOD;
      core.set({ live: false });
      if (code === CLOSE_NOT_A_MEMBER) core.gone();
    },
    onFailure(error) {
      wasLost = true;
      if (isNotFound(error) || errorCode(error) === 'chat_disabled') history.failed(error);
    },
    // A random factor from 0.75 up to just below 1.25.
    spread: () => 0.75 + 0.5 * Math.random(),
  });

  function disconnect(): void {
    line.close();
    if (core.view.live) core.set({ live: false });
  }

  core.life.onClose(disconnect);
  return {
    disconnect,
    connect(): void {
      isRefused = false;
      void line.connect();
    },
  };
}

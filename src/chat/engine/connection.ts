import { SECOND_MS } from '@/core/time';
import { isNotFound } from '@/groups/groupApi';
import { chatSocketPath } from '../chatApi';
import { type ChatSocketEvent, CLOSE_FOR_GOOD, CLOSE_NOT_A_MEMBER } from '../records';
import type { History } from './history';
import { errorCode, type RoomCore } from './roomCore';
import type { ChatSocket } from './types';

const PING_MS = 25 * SECOND_MS;
const LONG_LIVED_MS = 30 * SECOND_MS;
const MAX_BACKOFF_MS = 30 * SECOND_MS;

function parseFrame(data: unknown): ChatSocketEvent | null {
  try {
    return JSON.parse(String(data));
  } catch {
    return null;
  }
}

/** The room's socket, open while a screen shows the room and the app is in the foreground. */
export function createConnection(core: RoomCore, history: History, onOpen: () => void) {
  const { groupId, world } = core;
  const reconnectTimer = core.timer();
  const pingTimer = core.timer();
  let socket: ChatSocket | undefined;
  let openedAt: number | undefined;
  let attempt = 0;

  const isWanted = () =>
    core.life.isOpen() &&
    core.attached > 0 &&
    world.appState.current() === 'active' &&
    core.view.status !== 'disabled';

  function scheduleReconnect(): void {
    if (!isWanted()) return;
    const delay = Math.min(MAX_BACKOFF_MS, SECOND_MS * 2 ** attempt) * (0.75 + 0.5 * Math.random());
    attempt += 1;
    reconnectTimer.start(delay, () => {
      void history.refresh();
      void connect();
    });
  }

  function disconnect(): void {
    reconnectTimer.stop();
    pingTimer.stop();
    const old = socket;
    socket = undefined;
    openedAt = undefined;
    if (old) {
      Object.assign(old, { onopen: null, onmessage: null, onclose: null });
      try {
        old.close(1000, 'closed');
      } catch {
        // It is forgotten either way.
      }
    }
    if (core.view.live) core.set({ live: false });
  }

  function closed(code?: number): void {
    if (openedAt !== undefined && world.now() - openedAt >= LONG_LIVED_MS) attempt = 0;
    disconnect();
    if (code === CLOSE_NOT_A_MEMBER) core.gone();
    else if (code !== CLOSE_FOR_GOOD) scheduleReconnect();
  }

  function listenTo(opening: ChatSocket): void {
    let isAnswered = true;
    // A line that went dead says nothing: a ping without an answer is how that shows.
    function ping() {
      if (!isAnswered) return closed();
      isAnswered = false;
      opening.send('ping');
      pingTimer.start(PING_MS, ping);
    }
    socket = opening;
    opening.onopen = () => {
      openedAt = world.now();
      core.set({ live: true });
      pingTimer.start(PING_MS, ping);
      if (core.view.error) void history.refresh();
      onOpen();
    };
    opening.onmessage = ({ data }) => {
      isAnswered = true;
      const event = parseFrame(data);
      if (event) history.onEvent(event);
    };
    opening.onclose = ({ code }) => closed(code);
    // The close event follows.
    opening.onerror = () => {};
  }

  async function connect(): Promise<void> {
    reconnectTimer.stop();
    if (socket || !isWanted()) return;
    try {
      const { ticket } = await core.api.ticket(groupId);
      if (!socket && isWanted()) listenTo(world.openSocket(chatSocketPath(groupId, ticket)));
    } catch (error) {
      if (isNotFound(error) || errorCode(error) === 'chat_disabled') history.failed(error);
      else scheduleReconnect();
    }
  }

  core.life.onClose(disconnect);
  return { connect, disconnect };
}

import type { AccountScope } from '@/core/accountScope';
import { CloudError } from '@/core/api';
import { logger } from '@/core/logger';
import { MINUTE_MS, SECOND_MS } from '@/core/time';
import type { LinkServices, Socket } from './services';

const PING_MS = 30 * SECOND_MS;
const LONGEST_WAIT_MS = 30 * SECOND_MS;
const STABLE_MS = 30 * SECOND_MS;
const ANSWER_MS = 5 * SECOND_MS;
const IDLE_CLOSE_MS = MINUTE_MS;

interface Events {
  /** Awaited before each attempt. */
  catchUp(): Promise<void>;
  /** The app is back, and the socket is still open. */
  returned(): void;
  opened(wasLost: boolean): void;
  message(message: { type?: unknown; kind?: unknown }): void;
}

type Timer = ReturnType<typeof setTimeout> | undefined;

/** One user's socket: open while the app is in the foreground, and for a minute after. */
export function createConnection(scope: AccountScope, services: LinkServices, events: Events) {
  const { now, baseUrl, deviceId } = services;
  let isActive = false;
  let socket: Socket | undefined;
  let openedAt: number | undefined;
  let attempts = 0;
  let wasLost = false;
  let reconnect: Timer;
  let idleClose: Timer;
  let aliveCheck: Timer;
  let pings: ReturnType<typeof setInterval> | undefined;

  const isWanted = () => scope.isOpen() && isActive && !socket;

  function drop(): void {
    for (const timer of [reconnect, idleClose, aliveCheck]) clearTimeout(timer);
    clearInterval(pings);
    if (socket) Object.assign(socket, { onopen: null, onmessage: null, onclose: null }).close();
    socket = undefined;
    openedAt = undefined;
  }

  function close(): void {
    drop();
    attempts = 0;
  }

  function reconnectLater(): void {
    clearTimeout(reconnect);
    if (!isWanted()) return;
    reconnect = setTimeout(
      () => {
        attempts += 1;
        void open();
      },
      Math.min(SECOND_MS * 2 ** attempts, LONGEST_WAIT_MS),
    );
  }

  function abandon(): void {
    drop();
    wasLost ||= isWanted();
    void open();
  }

  function ping(): void {
    try {
      socket?.send('ping');
    } catch {
      abandon();
    }
  }

  function hold(next: Socket): void {
    socket = next;
    next.onopen = () => {
      openedAt = now();
      pings = setInterval(ping, PING_MS);
      events.opened(wasLost);
      wasLost = false;
    };
    next.onmessage = ({ data }) => {
      clearTimeout(aliveCheck);
      try {
        if (data !== 'pong') events.message(JSON.parse(data));
      } catch (error) {
        logger.debug('[TimerLink] bad message:', error);
      }
    };
    next.onclose = () => {
      if (openedAt !== undefined && now() - openedAt >= STABLE_MS) attempts = 0;
      drop();
      wasLost ||= isWanted();
      reconnectLater();
    };
  }

  async function open(): Promise<void> {
    clearTimeout(reconnect);
    if (!isWanted()) return;
    try {
      await events.catchUp();
      const init = { method: 'POST', body: '{}' };
      const { ticket } = await scope.request<{ ticket: string }>('/api/timer/ws-ticket', init);
      if (!isWanted()) return;
      const query = `ticket=${encodeURIComponent(ticket)}&device=${encodeURIComponent(deviceId)}`;
      hold(services.openSocket(`${baseUrl.replace(/^http/, 'ws')}/api/timer/ws?${query}`));
    } catch (error) {
      if (!scope.isOpen()) return;
      if (!(error instanceof CloudError && error.status === 0))
        logger.debug('[TimerLink] connect failed:', error);
      reconnectLater();
    }
  }

  function checkAlive(): void {
    aliveCheck = setTimeout(abandon, ANSWER_MS);
    ping();
  }

  scope.onClose(close);

  return {
    close,
    isOpen: () => openedAt !== undefined,

    setActive(active: boolean): void {
      isActive = active;
      for (const timer of [reconnect, idleClose, aliveCheck]) clearTimeout(timer);
      if (openedAt === undefined) {
        if (active) void open();
        else close();
      } else if (active) {
        checkAlive();
        events.returned();
      } else {
        idleClose = setTimeout(close, IDLE_CLOSE_MS);
      }
    },
  };
}

export type Connection = ReturnType<typeof createConnection>;

import type { AccountScope } from '@/core/accountScope';
import { CloudError } from '@/core/api';
import { createLiveLine } from '@/core/liveLine';
import { logger } from '@/core/logger';
import { after, isWithin, MINUTE_MS, SECOND_MS } from '@/core/time';
import type { LinkServices } from './services';

const IDLE_CLOSE_MS = MINUTE_MS;

interface Events {
  /** Awaited before each attempt to connect. */
  catchUp(): Promise<void>;
  /** Called when the app is in the foreground again, and the socket is still open. */
  returned(): void;
  opened(wasLost: boolean): void;
  message(message: { type?: unknown; kind?: unknown }): void;
}

/** One user's socket: open while the app is in the foreground, and for a minute after. */
export function createConnection(scope: AccountScope, services: LinkServices, events: Events) {
  const { now, baseUrl, deviceId } = services;
  /** When the app went to the background; undefined while it is in the foreground. */
  let leftAt: number | undefined = 0;
  let wasLost = false;
  const isWanted = () => scope.isOpen() && leftAt === undefined;
  /**
   * Whether the socket should be closed by now. Checked at the next event, because a phone runs no timers in
   * the background.
   */
  const isIdle = () => leftAt !== undefined && !isWithin(IDLE_CLOSE_MS, leftAt, now());

  const line = createLiveLine({
    pingMs: 30 * SECOND_MS,
    now,
    after,
    isWanted,
    async askForTicket() {
      await events.catchUp();
      const init = { method: 'POST', body: '{}' };
      return (await scope.request<{ ticket: string }>('/api/timer/ws-ticket', init)).ticket;
    },
    openSocket(ticket) {
      const query = `ticket=${encodeURIComponent(ticket)}&device=${encodeURIComponent(deviceId)}`;
      return services.openSocket(`${baseUrl.replace(/^http/, 'ws')}/api/timer/ws?${query}`);
    },
    onOpen() {
      events.opened(wasLost);
      wasLost = false;
    },
    onMessage: (message) => (isIdle() ? line.close() : events.message(message as object)),
    onLoss() {
      wasLost ||= isWanted();
    },
    onFailure(error) {
      wasLost ||= isWanted();
      if (scope.isOpen() && !(error instanceof CloudError && error.status === 0))
        logger.debug('[TimerLink] connect failed:', error);
    },
  });

  scope.onClose(line.close);

  return {
    close: line.close,
    isOpen: line.isOpen,

    setActive(active: boolean): void {
      if (isIdle()) line.close();
      const left = active ? undefined : now();
      leftAt = left;
      if (!active) after(IDLE_CLOSE_MS, () => leftAt === left && line.close());
      else if (!line.isOpen()) void line.connect();
      else {
        line.check();
        events.returned();
      }
    },
  };
}

export type Connection = ReturnType<typeof createConnection>;

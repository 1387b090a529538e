import { logger } from './logger';
import { MINUTE_MS, SECOND_MS } from './time';
import { whenAnswered } from './untilDone';

const LONGEST_WAIT_MS = MINUTE_MS / 2;
const STABLE_MS = MINUTE_MS / 2;
const ANSWER_MS = 5 * SECOND_MS;

export type Socket = Pick<WebSocket, 'send' | 'close' | 'onopen' | 'onmessage' | 'onclose'>;

interface Line {
  readonly pingMs: number;
  now(): number;
  /** Returns a function that cancels the timer. */
  after(ms: number, run: () => void): () => void;
  /** Whether the connection is still needed and allowed. Checked before each step. */
  isWanted(): boolean;
  /** Fetches the ticket that tells the server whose socket it is. */
  askForTicket(): Promise<string>;
  openSocket(ticket: string): Socket;
  onOpen(): void;
  /** Gets every message from the server, except replies to pings. */
  onMessage(message: unknown): void;
  /** Called when the connection closes or the server stops responding. */
  onLoss?(code?: number): void;
  onFailure?(error: unknown): void;
  /** A factor that varies the wait before a retry, so that not all devices reconnect at once. */
  spread?(): number;
}

/** A socket to the server that reconnects by itself for as long as it is wanted. */
export function createLiveLine(line: Line) {
  let socket: Socket | undefined;
  let openedAt: number | undefined;
  let attempts = 0;
  let isAnswered = true;
  let cancelRetry = () => {};
  let cancelPing = () => {};

  /** Closes the socket, and ignores whatever it still reports. */
  function drop(): void {
    cancelRetry();
    cancelPing();
    const old = socket;
    socket = openedAt = undefined;
    if (!old) return;
    const close = () => {
      try {
        old.close(1000, 'closed');
      } catch {
        // The socket is no longer used, closed or not.
      }
    };
    // Android closes only a socket that is open, so try again once it is.
    Object.assign(old, { onopen: close, onmessage: null, onclose: null });
    close();
  }

  function retryLater(): void {
    cancelRetry();
    if (!line.isWanted()) return;
    const wait = Math.min(SECOND_MS * 2 ** attempts, LONGEST_WAIT_MS) * (line.spread?.() ?? 1);
    function retry(): void {
      attempts += 1;
      void connect();
    }
    cancelRetry = line.after(wait, () => {
      cancelRetry = whenAnswered(retry);
    });
  }

  function lose(code?: number): void {
    if (openedAt !== undefined && line.now() - openedAt >= STABLE_MS) attempts = 0;
    drop();
    line.onLoss?.(code);
  }

  function comeBack(code?: number): void {
    lose(code);
    retryLater();
  }

  /** Pings the server, because a dead connection only shows by a missing reply. */
  function ping(answerMs: number, onSilence: () => void): void {
    cancelPing();
    isAnswered = false;
    let waitMs = answerMs;
    try {
      socket?.send('ping');
    } catch {
      waitMs = 0;
    }
    cancelPing = line.after(waitMs, () => (isAnswered ? keepAsking() : onSilence()));
  }

  function keepAsking(): void {
    ping(line.pingMs, comeBack);
  }

  function hold(next: Socket): void {
    socket = next;
    // Gives up on a dead network, where the socket would try to connect for minutes.
    cancelPing = line.after(line.pingMs, comeBack);
    next.onopen = () => {
      openedAt = line.now();
      cancelPing();
      cancelPing = line.after(line.pingMs, keepAsking);
      line.onOpen();
    };
    next.onmessage = ({ data }) => {
      isAnswered = true;
      if (data === 'pong') return;
      try {
        line.onMessage(JSON.parse(data));
      } catch (error) {
        logger.debug('[line] bad message:', error);
      }
    };
    next.onclose = ({ code }) => comeBack(code);
  }

  async function connect(): Promise<void> {
    cancelRetry();
    if (socket || !line.isWanted()) return;
    try {
      const ticket = await line.askForTicket();
      if (!socket && line.isWanted()) hold(line.openSocket(ticket));
    } catch (error) {
      line.onFailure?.(error);
      retryLater();
    }
  }

  return {
    connect,
    isOpen: () => openedAt !== undefined,

    close(): void {
      drop();
      attempts = 0;
    },

    /** Pings a socket that may have died while the device slept. Without a reply, it is replaced at once. */
    check(): void {
      ping(ANSWER_MS, () => {
        lose();
        void connect();
      });
    },
  };
}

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
  /** Returns what cancels the timer. */
  after(ms: number, run: () => void): () => void;
  /** Asked before each step: somebody still needs the line, and may have it. */
  isWanted(): boolean;
  /** With it the server knows whose socket it is. */
  askForTicket(): Promise<string>;
  openSocket(ticket: string): Socket;
  onOpen(): void;
  /** What the server says, its answers to pings aside. */
  onMessage(message: unknown): void;
  /** The line is down, by itself or because nobody answers. */
  onLoss?(code?: number): void;
  onFailure?(error: unknown): void;
  /** How much longer or shorter to wait than others do, so that not all come back at once. */
  spread?(): number;
}

/** A socket to the server that comes back by itself for as long as it is wanted. */
export function createLiveLine(line: Line) {
  let socket: Socket | undefined;
  let openedAt: number | undefined;
  let attempts = 0;
  let isAnswered = true;
  let cancelRetry = () => {};
  let cancelPing = () => {};

  /** A socket that is given up says nothing more. */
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
        // It is forgotten either way.
      }
    };
    // Android closes none that is still opening.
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

  /** A line that went dead says nothing: a ping without an answer is how that shows. */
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
    // Where the network went dead meanwhile, it would be opening for minutes.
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

    /** After a sleep the socket may be open in name only. Then there is a new one at once. */
    check(): void {
      ping(ANSWER_MS, () => {
        lose();
        void connect();
      });
    },
  };
}

import { WebSocket, WebSocketServer } from 'ws';
import { HOUR_MS } from '@/core/time';

/** How much the server accepts from one socket, which lasts an hour. An app's pings need a tenth of that. */
const MAX_HEARD_BYTES = 16 * 1024;
/** How much may wait to be sent because the device doesn't read it. */
const MAX_UNREAD_BYTES = 1024 * 1024;

class ReadSocket extends WebSocket {
  override send(data: Parameters<WebSocket['send']>[0], ...rest: unknown[]): void {
    if (this.bufferedAmount > MAX_UNREAD_BYTES) this.terminate();
    else super.send(data, ...(rest as []));
  }
}

/**
 * Creates the WebSocket server, which closes sockets that could hold it up. An app that loses its socket
 * opens a new one.
 */
export function openSockets(): WebSocketServer {
  const sockets = new WebSocketServer({
    noServer: true,
    maxPayload: MAX_HEARD_BYTES,
    WebSocket: ReadSocket,
  });
  sockets.on('connection', (socket, { socket: line }) => {
    // Without a listener, a bad frame would end the process instead of only its own socket.
    socket.on('error', () => {});
    // Close the socket after an hour: an identity service doesn't report when a login has ended, but without
    // a login the app gets no ticket for the next socket.
    const renewal = setTimeout(() => socket.close(), HOUR_MS);
    socket.on('close', () => clearTimeout(renewal));
    let heard = 0;
    // Count bytes, because frames may be empty. Count them before they are parsed, because one chunk may have
    // thousands of frames.
    line.prependListener('data', ({ length }: Buffer) => {
      heard += length;
      if (heard > MAX_HEARD_BYTES) socket.terminate();
    });
  });
  return sockets;
}

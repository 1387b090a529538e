import { WebSocket, WebSocketServer } from 'ws';
import { HOUR_MS } from '@/core/time';

/** All that one may say in its hour. An app's pings come to a tenth of it. */
const MAX_HEARD_BYTES = 16 * 1024;
/** Of what it was sent and hasn't taken. */
const MAX_UNREAD_BYTES = 1024 * 1024;

class ReadSocket extends WebSocket {
  override send(data: Parameters<WebSocket['send']>[0], ...rest: unknown[]): void {
    if (this.bufferedAmount > MAX_UNREAD_BYTES) this.terminate();
    else super.send(data, ...(rest as []));
  }
}

/** Ends the sockets that could hold up the server. An app whose line is lost opens a new one. */
export function openSockets(): WebSocketServer {
  const sockets = new WebSocketServer({
    noServer: true,
    maxPayload: MAX_HEARD_BYTES,
    WebSocket: ReadSocket,
  });
  sockets.on('connection', (socket, { socket: line }) => {
    // A bad frame ends its own socket, not the process.
    socket.on('error', () => {});
    // The next one takes a ticket again: an identity service doesn't tell that a login has ended.
    const renewal = setTimeout(() => socket.close(), HOUR_MS);
    socket.on('close', () => clearTimeout(renewal));
    let heard = 0;
    // In bytes, for frames may be empty. Before they are read, for one piece may hold thousands.
    line.prependListener('data', ({ length }: Buffer) => {
      heard += length;
      if (heard > MAX_HEARD_BYTES) socket.terminate();
    });
  });
  return sockets;
}

/*
 * Checks that the server closes a socket that sends too many bytes or leaves too many unread. Each
 * test signs in on its own server, opens a timer socket with a ticket, and waits for its close.
 */
import { once } from 'node:events';
import { expect, onTestFinished, test } from 'vitest';
import { WebSocket } from 'ws';
import type { ServerTimerState } from '@/timer/link/protocol';
import { startTestServer } from './testing/testServer';

async function setUp() {
  const server = await startTestServer();
  onTestFinished(server.close);
  const ada = await server.signIn('ada@example.org');
  const { ticket } = await ada.send<{ ticket: string }>('POST', '/api/timer/ws-ticket', {});
  const socket = new WebSocket(`${server.address.replace('http', 'ws')}/api/timer/ws?ticket=${ticket}`);
  socket.on('error', () => {});
  await once(socket, 'message');
  // Inside an object, the promise isn't awaited by `setUp` itself.
  return { server, ada, socket, closed: once(socket, 'close') };
}

test.each([
  ['pings', (socket: WebSocket) => socket.send('ping')],
  ['pings of the WebSocket protocol', (socket: WebSocket) => socket.ping()],
  ['empty parts of a message', (socket: WebSocket) => socket.send('', { fin: false })],
])('a socket that sends more than any app does is closed: %s', async (_, say) => {
  const { socket, closed } = await setUp();
  const pongs: unknown[] = [];
  socket.on('message', (pong) => pongs.push(pong));
  // More than an app sends in an hour, even if it is opened every minute.
  for (let count = 0; count < 200; count++) socket.send('ping');
  await expect.poll(() => pongs.length).toBe(200);
  // Even an empty frame takes 6 bytes from a client, so 10,000 make 60,000, well over the 16,384
  // allowed.
  for (let count = 0; count < 10_000; count++) say(socket);
  await closed;
});

test('a socket whose device stops reading is closed before it fills the memory', async () => {
  const { server, ada, socket, closed } = await setUp();
  socket.pause();
  const state = { subject: 'x'.repeat(100_000) } as ServerTimerState;
  // 200 snapshots of 100,000 characters make 20 MB, far over the 1 MiB that may wait unread.
  for (let version = 1; version <= 200; version++) {
    const snapshot = { state: { ...state, version }, serverNow: 0 };
    server.timers.settled.emit({ accountId: ada.profileId, snapshot });
  }
  // A paused client doesn't notice the close until it reads on.
  socket.resume();
  await closed;
});

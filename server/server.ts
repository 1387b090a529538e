import { once } from 'node:events';
import { rmSync } from 'node:fs';
import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { createAdaptorServer, type HttpBindings } from '@hono/node-server';
import { MINUTE_MS } from '@/core/time';
import { type AppOptions, createApp } from './app';
import { IN_MEMORY, openDatabase } from './database';
import { attendReviews, reportedPhotosBeside } from './review';
import { openSockets } from './sockets';

/** Handles each request before the routes do; `answer` passes it on to them. */
export type Interceptor = (
  request: Request,
  answer: () => Promise<Response>,
  connection: HttpBindings,
) => Promise<Response>;

export interface ServerOptions extends AppOptions {
  databaseFile: string;
  /** Any free port by default. */
  port?: number;
  host?: string;
  intercept?: Interceptor;
}

export async function startServer(options: ServerOptions) {
  const { port = 0, host = '127.0.0.1', intercept = (_request, answer) => answer() } = options;
  const sockets = openSockets();
  const http = createAdaptorServer({
    fetch: (request, connection): Promise<Response> =>
      intercept(request, async () => built.app.fetch(request, connection), connection as HttpBindings),
    websocket: { server: sockets },
    overrideGlobalObjects: false,
  }) as Server;
  // Closes a connection on which a request or response has stalled.
  http.timeout = MINUTE_MS;
  // Longer than proxies keep idle connections (Caddy: two minutes), or one may close just as its next request
  // arrives.
  http.keepAliveTimeout = 3 * MINUTE_MS;
  // Node.js accepts few connections at once. The others wait in this queue, and the system refuses those that
  // don't fit.
  await once(http.listen({ port, host, backlog: 4096 }), 'listening');

  // Open the database only after taking the port: a second start must not touch the first server's database.
  const db = openDatabase(options.databaseFile);
  const built = createApp(db, options);
  if (options.databaseFile !== IN_MEMORY) attendReviews(built, options.databaseFile);
  // Delete a review's copies of photos, because from now on the senders may delete the photos from the chat.
  rmSync(reportedPhotosBeside(options.databaseFile), { recursive: true, force: true });

  function dropSockets(): void {
    for (const socket of sockets.clients) socket.terminate();
  }

  return {
    ...built,
    port: (http.address() as AddressInfo).port,
    dropSockets,
    async close(): Promise<void> {
      const ended = Promise.all([http, sockets].map((one) => once(one, 'close')));
      http.close();
      sockets.close();
      dropSockets();
      http.closeAllConnections();
      await ended;
      built.context.closing.emit();
      db.close();
    },
  };
}

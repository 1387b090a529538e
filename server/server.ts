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

/** Stands between the network and the routes; `answer` lets the request through. */
export type Interceptor = (
  request: Request,
  answer: () => Promise<Response>,
  connection: HttpBindings,
) => Promise<Response>;

export interface ServerOptions extends AppOptions {
  databaseFile: string;
  /** Any free one unless given. */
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
  // Ends a connection on which a request or an answer has stalled.
  http.timeout = MINUTE_MS;
  // Longer than a proxy's connections rest (Caddy's two minutes): else one may end just as its next request arrives.
  http.keepAliveTimeout = 3 * MINUTE_MS;
  // Node.js accepts few connections at once. Where more have to wait than fit in here, the system turns them away.
  await once(http.listen({ port, host, backlog: 4096 }), 'listening');

  // Only now that the port is ours: a second start must leave the first one's database alone.
  const db = openDatabase(options.databaseFile);
  const built = createApp(db, options);
  if (options.databaseFile !== IN_MEMORY) attendReviews(built, options.databaseFile);
  // A review left them, and from now on their senders may delete them.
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

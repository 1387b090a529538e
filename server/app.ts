import { isIPv6 } from 'node:net';
import { uptime } from 'node:os';
import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { createWorkSignal } from '@/core/signal';
import { SECOND_MS } from '@/core/time';
import { SERVER_MARK } from '@/core/wire';
import { chatRoutes } from './chat/routes';
import type { OpenEnv, ServerContext, SignedInEnv } from './context';
import type { ServerDatabase } from './database';
import { groupRoutes } from './groups/routes';
import { packAnswers, Refusal } from './http';
import { type IdentityOptions, identityRoutes } from './identity/routes';
import { leaderboardRoutes } from './leaderboard/routes';
import { createLeftovers } from './leftovers';
import { ACCOUNTS_SCHEMA, createOwners, isAccount } from './me/accounts';
import { meRoutes } from './me/routes';
import { doOnce } from './once';
import { studyRoutes } from './study/routes';
import { syncRoutes } from './sync/routes';
import { timerRoutes } from './timer/routes';
import { takeTurns } from './turns';
import { guardPages } from './web/guard';
import { webBuild } from './web/webBuild';

export interface AppOptions extends IdentityOptions {
  /** The folder of the web build; without one only the API is served. */
  webFolder?: string;
  /** The scripts and assets of the previous web build, for pages that were open during an update. */
  formerFolder?: string;
  /** Pages of other origins that may call the API: Metro's, during development. */
  allowedOrigins?: string[];
  /** Whether a proxy forwards all requests. The caller's address is then the last one in X-Forwarded-For. */
  isBehindProxy?: boolean;
  /** The server's host names, besides localhost and IP addresses. */
  ownHosts?: string[];
  /** A test's own clock, in place of the machine's. */
  now?: () => number;
  bootedAt?: () => number;
}

/**
 * Reduces an IPv6 address to its network, the first four groups. Within it, a caller can use any address, and
 * so evade limits for single addresses.
 */
const networkOf = (address: string) =>
  isIPv6(address) && !address.includes('.') ? address.split('::', 1)[0]!.split(':', 4).join(':') : address;

export function createApp(db: ServerDatabase, options: AppOptions) {
  db.upgrade('accounts', ACCOUNTS_SCHEMA);
  const closing = createWorkSignal();
  const { now = Date.now, bootedAt = () => Math.round(now() - uptime() * SECOND_MS) } = options;
  const context: ServerContext = {
    db,
    now,
    bootedAt,
    ownerOf: createOwners(db),
    addressOf: (c) =>
      networkOf(
        // The proxy adds the last entry. The caller may have made up those before it.
        (options.isBehindProxy && c.req.header('X-Forwarded-For')?.split(',').at(-1)?.trim()) ||
          (c.env.incoming.socket.remoteAddress ?? ''),
      ),
    inTurn: takeTurns(now, (accountId) => isAccount(db, accountId)),
    once: doOnce({ db, now }),
    api: new Hono(),
    openApi: new Hono<OpenEnv>(),
    loginEnded: createWorkSignal(),
    accountChanged: createWorkSignal(),
    personChanged: createWorkSignal(),
    accountDeleting: createWorkSignal(),
    erasures: [],
    leftovers: createLeftovers({ db, closing }),
    closing,
  };

  // Each family of routes creates its own tables, and returns what later ones need.
  const authenticate = identityRoutes(context, options);
  const me = meRoutes(context);
  const sync = syncRoutes(context);
  const timers = timerRoutes(context, sync);
  const study = studyRoutes(context, timers);
  const groups = groupRoutes(context, study);
  chatRoutes(context, groups);
  const leaderboard = leaderboardRoutes(context, study);
  me.deleteAgain();
  context.leftovers.erase();

  const app = new Hono<SignedInEnv>();
  app.use(guardPages(options.ownHosts));
  app.use('/api/*', (c, next) => {
    c.header(SERVER_MARK, '1');
    return next();
  });
  app.use('/api/*', packAnswers);
  if (options.allowedOrigins) {
    const rules = { origin: options.allowedOrigins, credentials: true, exposeHeaders: [SERVER_MARK] };
    app.use('/api/*', cors(rules));
  }
  // The app sends this request to find out whether the server can be reached.
  app.get('/api', (c) => c.body(null, 204));
  app.route('/api', context.openApi);
  app.use('/api/*', authenticate);
  app.use('/api/*', (c, next) => context.inTurn(c, c.var.accountId, next));
  app.route('/api', context.api);
  app.all('/api/*', (c) => c.json({ error: { code: 'not_found' } }, 404));
  if (options.webFolder) app.route('/', webBuild(options.webFolder, options.formerFolder));
  app.onError((error, c) => {
    if (error instanceof Refusal) return c.json({ error: { code: error.code } }, error.status);
    console.error(`${c.req.method} ${c.req.path} failed:`, error);
    return c.json({ error: { code: 'server_error' } }, 500);
  });
  return { app, context, groups, leaderboard, me, sync, timers };
}

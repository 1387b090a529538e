import { isIP } from 'node:net';
import type { MiddlewareHandler } from 'hono';
import { Refusal } from '../http';

/**
 * Keeps other sites' pages out. Such a site could let its own host name point to this server, so that
 * browsers take both for one site, or show the app in a frame.
 */
export const guardPages =
  (ownHosts: readonly string[] = []): MiddlewareHandler =>
  async (c, next) => {
    const { hostname } = new URL(c.req.url);
    const isOwn =
      hostname === 'localhost' || isIP(hostname.replace(/[[\]]/g, '')) || ownHosts.includes(hostname);
    if (!isOwn) throw new Refusal(421, 'unknown_host');
    c.header('X-Content-Type-Options', 'nosniff');
    c.header('Content-Security-Policy', "frame-ancestors 'none'");
    await next();
  };

import { statSync } from 'node:fs';
import { extname, join } from 'node:path';
import { serveStatic } from '@hono/node-server/serve-static';
import { type Context, Hono } from 'hono';
import { etag } from 'hono/etag';

const HAS_HASH = /^\/(_expo|assets)\//;

function describe(file: string, c: Context): void {
  const { mtimeMs, size } = statSync(file);
  // `serveStatic` doesn't know this type.
  if (file.endsWith('.ogg')) c.header('Content-Type', 'audio/ogg');
  c.header('ETag', `"${mtimeMs}-${size}"`);
  c.header('Cache-Control', HAS_HASH.test(c.req.path) ? 'public, max-age=31536000, immutable' : 'no-cache');
}

/**
 * Serves the files of the web build, and of the previous one. A path without a file extension opens the app,
 * which routes it.
 */
export function webBuild(folder: string, former = folder) {
  const options = { precompressed: true, onFound: describe };
  const page = serveStatic({ ...options, path: join(folder, 'index.html') });
  return new Hono()
    .use(etag())
    .use(serveStatic({ ...options, root: folder }))
    .use(serveStatic({ ...options, root: former }))
    .use((c, next) => (extname(c.req.path) ? next() : page(c, next)));
}

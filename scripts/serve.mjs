import { createReadStream, existsSync, statSync } from 'node:fs';
import { createServer } from 'node:http';
import { extname, join, normalize } from 'node:path';

const TYPES = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.wasm': 'application/wasm',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.ogg': 'audio/ogg',
};

/** Serves a folder on this machine; a path that is no file opens the app, which routes it. */
export function serve(folder, port = 0) {
  const server = createServer((request, response) => {
    let path;
    try {
      path = normalize(decodeURIComponent(new URL(request.url, 'http://localhost').pathname));
    } catch {
      response.writeHead(400).end();
      return;
    }
    const file = join(folder, path);
    const isFile = existsSync(file) && statSync(file).isFile();
    if (!isFile && extname(path)) {
      response.writeHead(404).end();
      return;
    }
    const hashed = path.startsWith('/_expo/') || path.startsWith('/assets/');
    response.writeHead(200, {
      'Content-Type': TYPES[isFile ? extname(file) : '.html'] ?? 'application/octet-stream',
      'Cache-Control': isFile && hashed ? 'public, max-age=31536000, immutable' : 'no-cache',
    });
    createReadStream(isFile ? file : join(folder, 'index.html')).pipe(response);
  });
  return new Promise((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, '127.0.0.1', () =>
      resolve({ port: server.address().port, close: () => server.close() }),
    );
  });
}

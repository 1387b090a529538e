import { readFile, stat } from 'node:fs/promises';
import { extname, join, normalize } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants } from 'node:zlib';
import type { Handler } from 'hono';

const TYPES: Readonly<Record<string, string>> = {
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
const COMPRESSIBLE = /\.(html|js|css|json|wasm|svg|ttf)$/;

/** Each file is compressed once for as long as it stays the same. */
const compressed = new Map<string, { changedAt: number; bytes: Promise<Buffer> }>();

function brotli(file: string, changedAt: number): Promise<Buffer> {
  const known = compressed.get(file);
  if (known?.changedAt === changedAt) return known.bytes;
  const params = { [constants.BROTLI_PARAM_QUALITY]: 4 };
  const bytes = readFile(file).then((plain) => promisify(brotliCompress)(plain, { params }));
  compressed.set(file, { changedAt, bytes });
  return bytes;
}

async function fileAt(file: string) {
  const found = await stat(file).catch(() => undefined);
  return found?.isFile() ? { file, changedAt: found.mtimeMs } : undefined;
}

/** Serves the web build; a path that is no file opens the app, which routes it. */
export const webBuild =
  (folder: string): Handler =>
  async (c) => {
    let path: string;
    try {
      path = normalize(decodeURIComponent(new URL(c.req.url).pathname));
    } catch {
      return c.body(null, 400);
    }
    const asked = await fileAt(join(folder, path));
    const found = asked ?? (extname(path) ? undefined : await fileAt(join(folder, 'index.html')));
    if (!found) return c.body(null, 404);

    const { file, changedAt } = found;
    const isHashed = asked && /^.(_expo|assets)\b/.test(path);
    const compress = COMPRESSIBLE.test(file) && /\bbr\b/.test(c.req.header('Accept-Encoding') ?? '');
    const bytes = await (compress ? brotli(file, changedAt) : readFile(file));
    return c.body(bytes as Uint8Array<ArrayBuffer>, 200, {
      'Content-Type': TYPES[extname(file)] ?? 'application/octet-stream',
      'Cache-Control': isHashed ? 'public, max-age=31536000, immutable' : 'no-cache',
      Vary: 'Accept-Encoding',
      ...(compress && { 'Content-Encoding': 'br' }),
    });
  };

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

const PIECE_BYTES = 64 * 1024;

/** Each file is loaded once for as long as it stays the same, plain or compressed. */
const loaded = new Map<string, { changedAt: number; bytes: Promise<Buffer> }>();

function load(file: string, changedAt: number, compress: boolean): Promise<Buffer> {
  const key = `${file} ${compress}`;
  const known = loaded.get(key);
  if (known?.changedAt === changedAt) return known.bytes;
  const params = { [constants.BROTLI_PARAM_QUALITY]: 4 };
  const bytes = readFile(file).then((plain) =>
    compress ? promisify(brotliCompress)(plain, { params }) : plain,
  );
  loaded.set(key, { changedAt, bytes });
  bytes.catch(() => loaded.delete(key));
  return bytes;
}

/** As a whole, an answer would hold a copy for as long as its caller takes. */
function inPieces(bytes: Buffer): ReadableStream<Uint8Array> {
  let at = 0;
  return new ReadableStream({
    pull(stream) {
      if (at >= bytes.length) return stream.close();
      stream.enqueue(bytes.subarray(at, at + PIECE_BYTES));
      at += PIECE_BYTES;
    },
  });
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
    const bytes = await load(file, changedAt, compress);
    return c.body(inPieces(bytes), 200, {
      'Content-Length': String(bytes.length),
      'Content-Type': TYPES[extname(file)] ?? 'application/octet-stream',
      'Cache-Control': isHashed ? 'public, max-age=31536000, immutable' : 'no-cache',
      Vary: 'Accept-Encoding',
      ...(compress && { 'Content-Encoding': 'br' }),
    });
  };

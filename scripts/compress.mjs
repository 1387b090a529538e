import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress } from 'node:zlib';
import { root, writeWhole } from './setup.mjs';

const DIST = join(root, 'dist');
const PAGE = 'index.html';

async function compress(name) {
  const file = join(DIST, name);
  const smaller = await promisify(brotliCompress)(readFileSync(file));
  writeWhole(`${file}.br`, (path) => writeFileSync(path, smaller));
}

// Writes compressed copies of the web build's files, that of `index.html` last as a sign that all exist.
const names = readdirSync(DIST, { recursive: true });
await Promise.all(names.filter((name) => /\.(js|json|wasm|ttf|ico)$/.test(name)).map(compress));
await compress(PAGE);

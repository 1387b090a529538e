import { readdirSync, readFileSync } from 'node:fs';
import { posix, sep } from 'node:path';
import { fileURLToPath } from 'node:url';

/** Lowest first; a folder of `src/` may import only from itself and from those before it. */
const LAYERS = [
  ...['platform', 'locales', 'core', 'utils', 'ui', 'store', 'charts', 'modules', 'timer'],
  ...['subjects', 'goals', 'sessions', 'faces', 'focus', 'feedback', 'achievements', 'account', 'recap'],
  ...['stats', 'home', 'groups', 'chat', 'social', 'settings', 'onboarding', 'shell', 'routes'],
];
const IMPORT = /(?:from|import|require)\s*\(?\s*'(@\/[^']+|\.[^']*)'/g;
const IS_FOR_TESTS = /\.test\.|\/testing\//;

const src = fileURLToPath(new URL('../src/', import.meta.url));
const files = readdirSync(src, { recursive: true })
  .map((file) => file.replaceAll(sep, '/'))
  .filter((file) => /\.tsx?$/.test(file));
const layerOf = (path) => LAYERS.indexOf(path.split('/')[0]);

const faults = new Set();
const spellings = new Map();
for (const file of files) {
  if (layerOf(file) < 0) faults.add(`src/${file.split('/')[0]} has no place in scripts/layers.mjs`);

  // On macOS and Windows, names that differ only in case are the same. Extensions don't count, because
  // imports have none.
  const name = file.replace(/\.tsx?$/, '');
  const other = spellings.get(name.toLowerCase()) ?? name;
  if (other !== name) faults.add(`${name} and ${other} differ only in case`);
  spellings.set(name.toLowerCase(), name);

  if (IS_FOR_TESTS.test(file)) continue;
  for (const [, from] of readFileSync(src + file, 'utf8').matchAll(IMPORT)) {
    const target = from.startsWith('@/') ? from.slice(2) : posix.join(posix.dirname(file), from);
    if (layerOf(target) > layerOf(file) || target.startsWith('../server/'))
      faults.add(`${file} reaches up to ${target}`);
  }
}

for (const fault of faults) console.error(fault);
process.exitCode = faults.size ? 1 : 0;

/*
 * Checks how the files under `src/` import each other, and exits with 1 if it finds a fault. It
 * first reads the imports of each file, which gives the faults against the order of `ROOMS` and
 * fills the map `imports`. `walk` then follows that map from file to file to find circles, so it
 * has to run after the map is complete.
 */
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';
import { fileURLToPath } from 'node:url';

/** Lowest first; a room may import only from itself and from those before it. */
const ROOMS = [
  ...['platform', 'locales', 'core', 'utils', 'ui', 'store', 'charts', 'modules', 'timer'],
  ...['sessions', 'faces', 'focus', 'stats', 'achievements', 'account', 'home', 'social'],
  ...['chat', 'settings', 'onboarding', 'shell', 'routes'],
];
/**
 * One match fills just one of the three path groups: static, lazy or bare.
 */
const IMPORT =
  /^\s*(?:import|export)\s+(type\s)?[^'"`;]*?from\s*'([^']+)'|import\(\s*'([^']+)'\s*\)|^import\s+'([^']+)'/gm;

const src = fileURLToPath(new URL('../src', import.meta.url));
const filesIn = (folder) =>
  readdirSync(folder, { withFileTypes: true }).flatMap((entry) =>
    entry.isDirectory()
      ? filesIn(join(folder, entry.name))
      : /\.tsx?$/.test(entry.name)
        ? [join(folder, entry.name)]
        : [],
  );
const roomOf = (file) => relative(src, file).split('/')[0];

function resolve(from, name) {
  const base = name.startsWith('@/') ? join(src, name.slice(2)) : join(dirname(from), name);
  const candidates = [base, `${base}.ts`, `${base}.tsx`, join(base, 'index.ts'), join(base, 'index.tsx')];
  return candidates.find((file) => existsSync(file) && statSync(file).isFile());
}

const imports = new Map();
const faults = [];
for (const file of filesIn(src)) {
  const targets = [];
  for (const [, typeOnly, from, lazy, bare] of readFileSync(file, 'utf8').matchAll(IMPORT)) {
    const name = from ?? lazy ?? bare;
    if (!/^(@\/|\.)/.test(name)) continue;
    const target = resolve(file, name);
    if (!target) continue;
    // With `core` at 2 and `ui` at 4, a file of `core` that imports from `ui` is a fault. Tests
    // may reach up.
    if (ROOMS.indexOf(roomOf(target)) > ROOMS.indexOf(roomOf(file)) && !file.includes('.test.'))
      faults.push(`${relative(src, file)} reaches up to ${relative(src, target)}`);
    // Type imports vanish and lazy ones run later, so neither can close a circle while modules
    // load.
    if (!typeOnly && !lazy) targets.push(target);
  }
  imports.set(file, targets);
}
for (const room of new Set([...imports.keys()].map(roomOf)))
  if (!ROOMS.includes(room)) faults.push(`src/${room} has no place among the rooms of scripts/floors.mjs`);

const done = new Set();
function walk(file, path) {
  const start = path.indexOf(file);
  if (start >= 0) {
    faults.push(`a circle: ${[...path.slice(start), file].map((f) => relative(src, f)).join(' → ')}`);
    return;
  }
  // What lies behind a finished file was already walked. Without this, shared files would be
  // walked again on each path to them.
  if (done.has(file)) return;
  for (const target of imports.get(file) ?? []) walk(target, [...path, file]);
  done.add(file);
}
for (const file of imports.keys()) walk(file, []);

for (const fault of faults) console.error(fault);
process.exitCode = faults.length ? 1 : 0;

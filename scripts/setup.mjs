import { execFile, spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import {
  constants,
  copyFileSync,
  existsSync,
  mkdirSync,
  openSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { createRequire } from 'node:module';
import { delimiter, dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { promisify } from 'node:util';

export const root = fileURLToPath(new URL('..', import.meta.url));
const at = (...path) => join(root, ...path);
const changedAt = (path) => (existsSync(path) ? statSync(path).mtimeMs : 0);

export class Trouble extends Error {}

const SIGNALS = ['SIGINT', 'SIGTERM'];

/** Runs a command and shows its output. If the command fails, throws `trouble`, a plain sentence. */
export async function run(command, args, trouble = `"${command} ${args.join(' ')}" failed.`) {
  const child = spawn(command, args, { cwd: root, stdio: 'inherit' });
  // A signal to this process alone would leave the command running.
  const end = () => {
    child.kill();
    process.exit(1);
  };
  for (const signal of SIGNALS) process.on(signal, end);
  const [status] = await once(child, 'exit');
  for (const signal of SIGNALS) process.off(signal, end);
  if (status !== 0) throw new Trouble(trouble);
}

/** Runs a command with a long output. Returns the output, and shows it only if the command fails. */
async function runQuietly(command, args, trouble) {
  const work = promisify(execFile)(command, args, { cwd: root, maxBuffer: Infinity });
  work.child.stdin.end();
  // After Ctrl+C, npm would keep running for minutes, at the same time as the next command.
  const end = () => {
    work.child.kill('SIGKILL');
    process.exit(1);
  };
  for (const signal of SIGNALS) process.on(signal, end);
  try {
    return (await work).stdout;
  } catch ({ signal, stdout, stderr }) {
    // The closed terminal has ended the command, but not this process.
    if (signal === 'SIGHUP') return runQuietly(command, args, trouble);
    process.stderr.write(stdout + stderr);
    throw new Trouble(trouble);
  } finally {
    for (const signal of SIGNALS) process.off(signal, end);
  }
}

/** Writes a file or folder under another name first, so that it exists only once it is complete. */
export function writeWhole(file, write) {
  const part = `${file}.new`;
  try {
    write(part);
  } catch (error) {
    // What was written so far would keep a full disk full.
    rmSync(part, { recursive: true, force: true });
    throw error;
  }
  renameSync(part, file);
}

const local = (tool) => at('node_modules', '.bin', tool);

export const runLocal = (tool, args, trouble) => run(local(tool), args, trouble);

/**
 * Runs a tool in parallel to the next steps, with its output in a file. `showAll` takes the result. By default
 * the tool has a lower priority than the steps, because browser tests need a machine that responds in time.
 */
export async function runBeside(tool, args, niceness = 10) {
  const command = [tool, ...args].join(' ');
  const log = at('build', `${command.replace(/\W+/g, '-')}.log`);
  mkdirSync(at('build'), { recursive: true });
  const output = openSync(log, 'w');
  const child = spawn('nice', [`-n${niceness}`, local(tool), ...args], {
    cwd: root,
    stdio: ['ignore', output, output],
  });
  process.once('exit', () => child.kill());
  const [status] = await once(child, 'exit');
  return { command, log, status };
}

export function showAll(results) {
  for (const { log } of results) process.stdout.write(readFileSync(log));
  const failed = results.find(({ status }) => status !== 0);
  if (failed) throw new Trouble(`"${failed.command}" failed.`);
}

/** The oldest major version of Node.js that everything runs on. */
const NODE = 24;

/** Copies a file, if possible without taking more space. */
const copyWhole = (file, copy) =>
  writeWhole(copy, (part) => copyFileSync(file, part, constants.COPYFILE_FICLONE));

/** Fetches Node.js from npm's registry. Returns its path, where it stays when npm replaces the packages. */
async function fetchNode() {
  const node = at('build', `node-${NODE}`, 'node');
  if (existsSync(node)) return node;
  const { platform, arch } = process;
  const name = `node${platform === 'darwin' && arch === 'arm64' ? '-bin' : ''}-${platform}-${arch}@${NODE}`;
  console.log(`Fetching Node.js ${NODE} …`);
  const path = await runQuietly(
    'npm',
    ['exec', '--yes', `--package=${name}`, '--', 'node', '-p', 'process.execPath'],
    `Node.js ${NODE} could not be fetched. Is the network there? Else install it, or a newer one.`,
  );
  mkdirSync(dirname(node), { recursive: true });
  copyWhole(path.trim(), node);
  return node;
}

/**
 * Runs this command again with a newer Node.js, because the machine's own is too old. Later commands find the
 * new one in `node_modules/.bin`.
 */
async function goOnWithNewerNode() {
  const node = await fetchNode();
  mkdirSync(at('node_modules', '.bin'), { recursive: true });
  copyWhole(node, local('node'));
  const child = spawn(node, process.argv.slice(1), { stdio: 'inherit' });
  for (const signal of SIGNALS) process.on(signal, () => child.kill(signal));
  const [status] = await once(child, 'exit');
  process.exit(status ?? 1);
}

/** Runs `prepare`, and then `work` with Node.js 24 or newer. Ends the process if either fails. */
export async function main(work, prepare = ensurePackages) {
  try {
    await prepare();
    // Installing the packages deletes the Node.js that an earlier command has put into `node_modules/.bin`.
    const isThere = existsSync(process.execPath);
    if (!isThere || Number.parseInt(process.versions.node, 10) < NODE) await goOnWithNewerNode();
    // Commands that are started from here run on the same Node.js.
    process.env.PATH = dirname(process.execPath) + delimiter + process.env.PATH;
    await work();
  } catch (error) {
    console.error(error instanceof Trouble ? `\n${error.message}` : error);
    process.exit(1);
  }
}

/** Like `main`, but drops the environment's build settings: tests must not reach a release's services. */
export function mainOfTests(work) {
  for (const name of Object.keys(process.env)) if (name.startsWith('MARLEVO_')) delete process.env[name];
  return main(work);
}

/** Whether npm has installed what the lock file names, the tools included. */
function hasPackages() {
  const installed = at('node_modules', '.package-lock.json');
  if (!existsSync(installed)) return false;
  const [wanted, present] = [at('package-lock.json'), installed].map(
    (file) => JSON.parse(readFileSync(file, 'utf8')).packages,
  );
  return Object.entries(wanted).every(([path, { integrity, optional }]) =>
    present[path] ? present[path].integrity === integrity : optional || path === '',
  );
}

export async function ensurePackages() {
  if (hasPackages()) return;
  console.log('Installing packages (about a minute) …');
  await runQuietly(
    'npm',
    ['ci', '--include=dev', '--no-audit', '--no-fund'],
    'The packages could not be installed. Is the network there?',
  );
}

/**
 * Returns when the file, or anything in the folder, last changed. The folder's own time counts too, because
 * old files may have been moved into it.
 */
function newest(path) {
  const inner = statSync(path).isDirectory() ? readdirSync(path) : [];
  return Math.max(changedAt(path), ...inner.map((name) => newest(join(path, name))));
}

const isNewerThan = (result, sources) =>
  changedAt(result) >= Math.max(...sources.map((path) => newest(at(path))));

/** Returns the build's settings, which the server uses too. */
export function readSettings() {
  try {
    return createRequire(import.meta.url)('../app.config.js');
  } catch ({ message }) {
    throw new Trouble(message);
  }
}

const WEB_SOURCES = [
  'src',
  'public',
  'assets',
  'app.config.js',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
];

/** Writes the build's settings to a file, whose own time then shows when something was built. */
export function writeStamp(file) {
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, JSON.stringify(readSettings()));
}

/** Whether `writeStamp` wrote this file with the present settings, and after the last change of a source. */
export const hasNewStamp = (file, sources = [...WEB_SOURCES, 'server']) =>
  existsSync(file) &&
  readFileSync(file, 'utf8') === JSON.stringify(readSettings()) &&
  isNewerThan(file, sources);

/** Builds for the web unless the last build has the same settings and is newer than every source. */
export async function ensureBuild() {
  const lastStamp = at('build', 'settings');
  if (existsSync(at('dist', 'index.html')) && hasNewStamp(lastStamp, WEB_SOURCES)) return;
  console.log('Building the app for the browser (about a minute) …');
  // The file is written again once the build is complete.
  rmSync(lastStamp, { force: true });
  await runQuietly(
    local('expo'),
    ['export', '-p', 'web'],
    'The app could not be built for the browser; the reason stands above.',
  );
  writeStamp(lastStamp);
}

/** Returns the path of the server's bundle, a single file. Bundles it again if a source is newer. */
export async function ensureServer() {
  const bundle = at('build', 'server.mjs');
  if (!isNewerThan(bundle, ['server', 'src', 'package-lock.json'])) {
    await runQuietly(
      local('vite'),
      ['build', '--config', 'server/vite.config.mts'],
      'The server could not be built; the reason stands above.',
    );
    renameSync(at('build', 'server', 'server.mjs'), bundle);
  }
  return bundle;
}

/** Loads a TypeScript file of the project as the unit tests do, `@/` and `.node.ts` files included. */
export async function importTypeScript(path) {
  const { createServer, createServerModuleRunner } = await import('vite');
  const vite = await createServer({
    root,
    configFile: at('vitest.config.mts'),
    server: { middlewareMode: true, ws: false, watch: null },
    optimizeDeps: { noDiscovery: true },
  });
  return createServerModuleRunner(vite.environments.ssr, { hmr: false }).import(at(path));
}

const onPath = (name) =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .map((folder) => join(folder, name))
    .find((file) => existsSync(file));

export const findChromium = () =>
  process.env.CHROMIUM ||
  ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome'].map(onPath).find(Boolean);

const DEBIAN_PACKAGES = [
  'chromium-headless-shell',
  'fonts-noto-core',
  'fonts-noto-cjk',
  'fonts-noto-color-emoji',
];

/**
 * Installs the browser and the fonts that tests and pictures need if they are missing, where that is
 * possible. Throws if there is still no browser. With `prefersSmall`, `chromium-headless-shell` is installed
 * even beside another Chromium, which would take the tests two thirds more processor time.
 */
export async function ensureChromium(prefersSmall = false) {
  const hasFonts = () => spawnSync('fc-list', [':lang=hi']).stdout?.length > 0;
  const isSmall = process.env.CHROMIUM || onPath('chromium-headless-shell');
  if ((prefersSmall ? isSmall : findChromium()) && hasFonts()) return;
  if (process.getuid?.() === 0 && onPath('apt-get')) {
    console.log('Installing Chromium and fonts …');
    try {
      await run('apt-get', ['update', '-qq']);
      await run('apt-get', ['install', '-y', '-qq', ...DEBIAN_PACKAGES]);
    } catch (trouble) {
      if (!hasFonts()) throw trouble;
    }
  }
  if (findChromium()) return;
  throw new Trouble(
    `Chromium is missing. On Debian: sudo apt-get install ${DEBIAN_PACKAGES.join(' ')}. ` +
      'Elsewhere install Chromium or Chrome, or name its path in CHROMIUM.',
  );
}

import {
  copyFileSync,
  cpSync,
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { join } from 'node:path';
import { ensureBuild, ensureServer, hasNewStamp, root, writeStamp, writeWhole } from './setup.mjs';

/** Each build has a numbered folder in here, so a new build leaves the running server's files alone. */
const BUILDS = join(root, 'build', 'served');
/** The stamp of the last build that `npm run build` began, or that failed when the server started. */
const ATTEMPT = join(BUILDS, 'attempt');
/** Has the settings with which the server was last started. */
const SETTINGS = join(BUILDS, 'settings.json');

/** Only logs an error if a file can't be written or deleted: the last build has to be served all the same. */
function tryTo(work) {
  try {
    work();
  } catch (error) {
    console.error(error.message);
  }
}

const folderOf = (number) => join(BUILDS, `${number}`);

const numbers = () =>
  (existsSync(BUILDS) ? readdirSync(BUILDS) : [])
    .map(Number)
    .filter((number) => number > 0)
    .sort((a, b) => a - b);

/** Returns the last build that succeeded, if there is one. */
export function lastBuild() {
  const number = numbers().at(-1);
  if (!number) return;
  const folder = folderOf(number);
  return {
    isNew: hasNewStamp(join(folder, 'settings')),
    parts: {
      bundle: join(folder, 'server.mjs'),
      webFolder: join(folder, 'web'),
      formerFolder: join(folder, 'former'),
    },
    /** Call this once the server runs. Deletes older builds, and stores the settings for `npm run build`. */
    noteServed() {
      // Builds that another user made can't be deleted.
      for (const older of numbers().filter((one) => one < number))
        tryTo(() => rmSync(folderOf(older), { recursive: true }));
      // The settings of the upload key include a password, and the web build doesn't need them.
      const settings = Object.entries(process.env).filter(([name]) => /^MARLEVO_(?!UPLOAD_)/.test(name));
      tryTo(() =>
        writeWhole(SETTINGS, (file) => writeFileSync(file, JSON.stringify(Object.fromEntries(settings)))),
      );
    },
  };
}

/** Sets the environment variables of the server's last start, unless the terminal has set them. */
export function takeLastSettings() {
  const settings = existsSync(SETTINGS) ? JSON.parse(readFileSync(SETTINGS, 'utf8')) : {};
  for (const [name, value] of Object.entries(settings)) process.env[name] ??= value;
}

export const noteAttempt = () => tryTo(() => writeStamp(ATTEMPT));

/** Whether a build of the present source was begun. If `lastBuild` isn't new, it failed or still runs. */
export const wasAttempted = () => hasNewStamp(ATTEMPT);

/** Builds the web app and the server, unless nothing has changed since the last build. */
export async function build() {
  if (lastBuild()?.isNew) return;
  await ensureBuild();
  const web = join(root, 'dist');
  if (!existsSync(join(web, 'index.html.br'))) await import('./compress.mjs');
  const server = await ensureServer();

  const [served] = numbers();
  writeWhole(folderOf((numbers().at(-1) ?? 0) + 1), (folder) => {
    // A build that was ended while it copied leaves its files here.
    rmSync(folder, { recursive: true, force: true });
    cpSync(web, join(folder, 'web'), { recursive: true });
    copyFileSync(server, join(folder, 'server.mjs'));
    const former = join(folder, 'former');
    mkdirSync(former);
    for (const part of served ? ['_expo', 'assets'] : [])
      cpSync(join(folderOf(served), 'web', part), join(former, part), { recursive: true });
    writeStamp(join(folder, 'settings'));
  });
}

import {
  backupDatabaseAsync,
  deleteDatabaseAsync,
  openDatabaseAsync,
  type SQLiteDatabase,
} from 'expo-sqlite';
import { type DatabaseFile, databaseFile, openSqliteFile } from './databaseFile';
import { restoreStorage } from './storage.web';

const LOCK = 'marlevo-databases';
const PATIENCE_MS = 500;
const ASK_EVERY_MS = 1000;
const WORKER = '/databaseWorker';
const WORKER_PATIENCE_MS = 60;
const LOOK_EVERY_MS = 4 * 60_000;
const FOLDER = 'expo-sqlite';

let free: Promise<void> | undefined;
let tellOfWait = (_notice: HTMLElement) => {};

/** Resolves to the page's notice that another tab is open, once the notice is shown. */
export const waitNotice = new Promise<HTMLElement>((resolve) => {
  tellOfWait = resolve;
});

/** Looks up the files' folder. Private windows of Chromium forget files not looked up for ten minutes. */
const lookForFiles = () =>
  navigator.storage
    .getDirectory()
    .then((root) => root.getDirectoryHandle(FOLDER))
    .catch(() => {});

/**
 * Shows an error if SQLite's worker can't be fetched. `expo-sqlite`, which starts the worker, would wait for
 * it forever.
 */
function watchWorker(): void {
  window.Worker = class extends Worker {
    constructor(url: string | URL, options?: WorkerOptions) {
      super(url, options);
      if (!String(url).includes(WORKER)) return;
      const tell = () => document.getElementById('not-loaded')?.removeAttribute('hidden');
      this.addEventListener('error', tell);
      // After its first message the worker has loaded, so later errors have other causes.
      this.addEventListener('message', () => this.removeEventListener('error', tell), { once: true });
    }
  };
}

/** Waits until no other tab holds the databases, and shows a notice meanwhile. */
async function takeDatabases(): Promise<void> {
  if (!isSecureContext) {
    document.getElementById('insecure')?.removeAttribute('hidden');
    return new Promise(() => {});
  }
  const notice = document.getElementById('open-elsewhere');
  // Delayed, because a page that was just reloaded takes a moment to release the lock.
  const patience = setTimeout(() => {
    notice?.removeAttribute('hidden');
    if (notice) tellOfWait(notice);
  }, PATIENCE_MS);
  // When a tab moves to another site, Chromium keeps our page and its lock until a script queries the locks.
  const asking = setInterval(() => navigator.locks.query(), ASK_EVERY_MS);
  await new Promise<void>((resolve) => {
    // The lock is never released by script: the browser does that when the page closes.
    navigator.locks.request(LOCK, () => new Promise(() => resolve()));
  });
  clearTimeout(patience);
  clearInterval(asking);
  notice?.setAttribute('hidden', '');
  setInterval(lookForFiles, LOOK_EVERY_MS);
  watchWorker();
}

/** Resolves once this tab has the databases to itself. */
function databasesFree(): Promise<void> {
  free ??= takeDatabases();
  return free;
}

/**
 * Call this as soon as a database starts to open. Resolves once its worker can continue without the page's
 * thread, and the key-value store can be read.
 */
export async function databaseUnderWay(): Promise<void> {
  await databasesFree();
  const restored = restoreStorage();
  // Waits until the page lists the worker's script as loaded: by then, the page's thread has passed the
  // script on to the worker.
  await new Promise<void>((resolve) => {
    const loads = new PerformanceObserver((list) => {
      if (list.getEntries().some(({ name }) => name.includes(WORKER))) done();
    });
    const done = () => {
      loads.disconnect();
      resolve();
    };
    loads.observe({ type: 'resource', buffered: true });
    setTimeout(done, WORKER_PATIENCE_MS);
  });
  await restored;
}

export async function openDatabaseFile(name: string): Promise<DatabaseFile> {
  await databasesFree();
  const file = await openSqliteFile(name);
  // No other connection has the file open, so SQLite needn't check for changes before each statement. Not
  // awaited, so that the next statement reaches the worker sooner. The worker runs both in order.
  file.script('PRAGMA locking_mode = EXCLUSIVE').catch(() => {});
  return file;
}

/** SQLite's worker puts a header of this size before each file. The header begins with the file's path. */
const HEADER_BYTES = 4096;

/** Copies a file to a folder that SQLite doesn't open. Resolves to a function that deletes the copy. */
async function setAside(name: string): Promise<() => Promise<void>> {
  const root = await navigator.storage.getDirectory();
  const folder = await root.getDirectoryHandle('damaged', { create: true });
  const copyName = `${Date.now()}-${name}`;
  const forget = () => folder.removeEntry(copyName).catch(() => {});
  const kept = await root.getDirectoryHandle(FOLDER);
  for await (const handle of (
    kept as unknown as { values(): AsyncIterable<FileSystemFileHandle> }
  ).values()) {
    const file = await handle.getFile();
    const [path] = (await file.slice(0, HEADER_BYTES).text()).split('\0');
    if (!path?.endsWith(`/${name}`)) continue;
    const copy = await folder.getFileHandle(copyName, { create: true });
    try {
      await file
        .slice(HEADER_BYTES)
        .stream()
        .pipeTo(await copy.createWritable());
    } catch (error) {
      await forget();
      throw error;
    }
  }
  return forget;
}

/** Like `replaceContent` on Android. */
async function putInPlace(name: string, sourceDatabase: SQLiteDatabase): Promise<void> {
  const copyInto = async (destDatabase: SQLiteDatabase) => {
    try {
      await destDatabase.execAsync('PRAGMA writable_schema = ON');
      await backupDatabaseAsync({ sourceDatabase, destDatabase });
    } finally {
      await destDatabase.closeAsync();
    }
  };
  const forgetCopy = await setAside(name);
  try {
    await copyInto(await openDatabaseAsync(name));
  } catch (error) {
    if (!String(error).includes('not a database')) {
      await forgetCopy();
      throw error;
    }
    await deleteDatabaseAsync(name);
    await copyInto(await openDatabaseAsync(name));
  }
}

export async function replaceDatabaseFile(
  name: string,
  fill: (fresh: DatabaseFile) => Promise<unknown>,
): Promise<void> {
  const fresh = await openDatabaseAsync(':memory:', { useNewConnection: true });
  try {
    await fill(databaseFile(fresh));
    await putInPlace(name, fresh);
  } finally {
    await fresh.closeAsync();
  }
}

export const keepDatabases = (): Promise<unknown> => navigator.storage.persist();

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

/** Resolves to the page's notice once it shows that another tab is open. */
export const waitNotice = new Promise<HTMLElement>((resolve) => {
  tellOfWait = resolve;
});

/** A private window of Chromium forgets the files once nobody has looked for them for ten minutes. */
const lookForFiles = () =>
  navigator.storage
    .getDirectory()
    .then((root) => root.getDirectoryHandle(FOLDER))
    .catch(() => {});

/** SQLite's binding makes its worker by itself, and would wait for ever for one that can't be fetched. */
function watchWorker(): void {
  window.Worker = class extends Worker {
    constructor(url: string | URL, options?: WorkerOptions) {
      super(url, options);
      if (!String(url).includes(WORKER)) return;
      const tell = () => document.getElementById('not-loaded')?.removeAttribute('hidden');
      this.addEventListener('error', tell);
      // Once it answers it's there, and what fails in it has other causes.
      this.addEventListener('message', () => this.removeEventListener('error', tell), { once: true });
    }
  };
}

/** While another tab holds the databases, the page says so; it goes on by itself when that tab closes. */
async function takeDatabases(): Promise<void> {
  if (!isSecureContext) {
    document.getElementById('insecure')?.removeAttribute('hidden');
    return new Promise(() => {});
  }
  const notice = document.getElementById('open-elsewhere');
  // A page that was just reloaded frees the lock a moment later.
  const patience = setTimeout(() => {
    notice?.removeAttribute('hidden');
    if (notice) tellOfWait(notice);
  }, PATIENCE_MS);
  // A tab that went to another site keeps its page, and the lock with it, until Chromium is asked who holds that.
  const asking = setInterval(() => navigator.locks.query(), ASK_EVERY_MS);
  await new Promise<void>((resolve) => {
    // Never given back: the browser frees it when the tab closes.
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

/** Resolves when an open that was just asked for goes on without the page's thread, and the storage can be read. */
export async function databaseUnderWay(): Promise<void> {
  await databasesFree();
  const restored = restoreStorage();
  // The page's thread hands the worker its script, and lists that as loaded once it has.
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
  // Nobody else has it open, so SQLite needn't look for others' changes before each statement.
  // Not waited for, so that the worker has its next statement at hand: it keeps their order.
  file.script('PRAGMA locking_mode = EXCLUSIVE').catch(() => {});
  return file;
}

/** SQLite's worker keeps each file behind a header, which begins with the file's path. */
const HEADER_BYTES = 4096;

/** Copies a file to where nothing opens it. Resolves to what takes the copy away again. */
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

import { deleteDatabaseAsync } from 'expo-sqlite';
import { type DatabaseFile, openSqliteFile } from './databaseFile';

const LOCK = 'marlevo-databases';
const PATIENCE_MS = 500;
const WORKER_PATIENCE_MS = 60;

let free: Promise<void> | undefined;

/**
 * Resolves once this tab has the databases to itself. While another one holds them, the page says so; it goes on
 * by itself when that tab closes.
 */
async function databasesFree(): Promise<void> {
  if (!isSecureContext) {
    document.getElementById('insecure')?.removeAttribute('hidden');
    return new Promise(() => {});
  }
  free ??= new Promise((resolve) => {
    navigator.locks.request(LOCK, () => {
      resolve();
      // Never given back: the browser frees it when the tab closes.
      return new Promise(() => {});
    });
  });
  const notice = document.getElementById('open-elsewhere');
  // A page that was just reloaded frees the lock a moment later.
  const patience = setTimeout(() => notice?.removeAttribute('hidden'), PATIENCE_MS);
  await free;
  clearTimeout(patience);
  notice?.setAttribute('hidden', '');
}

/** Resolves when an open that was just asked for goes on without the page's thread. */
export async function databaseUnderWay(): Promise<void> {
  await databasesFree();
  // The page's thread hands the worker its script, and lists that as loaded once it has.
  await new Promise<void>((resolve) => {
    const loads = new PerformanceObserver((list) => {
      if (list.getEntries().some(({ name }) => name.includes('/databaseWorker'))) done();
    });
    const done = () => {
      loads.disconnect();
      resolve();
    };
    loads.observe({ type: 'resource', buffered: true });
    setTimeout(done, WORKER_PATIENCE_MS);
  });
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

export async function setAsideDatabaseFile(name: string): Promise<void> {
  const root = await navigator.storage.getDirectory();
  const kept = await root.getDirectoryHandle('expo-sqlite');
  for await (const handle of (
    kept as unknown as { values(): AsyncIterable<FileSystemFileHandle> }
  ).values()) {
    const file = await handle.getFile();
    const [path] = (await file.slice(0, HEADER_BYTES).text()).split('\0');
    if (!path?.endsWith(`/${name}`)) continue;
    const folder = await root.getDirectoryHandle('damaged', { create: true });
    const copy = await folder.getFileHandle(`${Date.now()}-${name}`, { create: true });
    await file
      .slice(HEADER_BYTES)
      .stream()
      .pipeTo(await copy.createWritable());
  }
  await deleteDatabaseAsync(name);
}

export const keepDatabases = (): Promise<unknown> => navigator.storage.persist();

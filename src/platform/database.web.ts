import { type DatabaseFile, openSqliteFile } from './databaseFile';

const LOCK = 'marlevo-databases';
const PATIENCE_MS = 500;

let free: Promise<void> | undefined;

export async function databaseFree(onHeldElsewhere: () => void = () => {}): Promise<void> {
  free ??= new Promise((resolve) => {
    navigator.locks.request(LOCK, () => {
      resolve();
      // Never given back: the browser frees it when the tab closes.
      return new Promise(() => {});
    });
  });
  // A page that was just reloaded frees the lock a moment later.
  const patience = setTimeout(onHeldElsewhere, PATIENCE_MS);
  await free;
  clearTimeout(patience);
}

export async function openDatabaseFile(name: string): Promise<DatabaseFile> {
  await databaseFree();
  return openSqliteFile(name);
}

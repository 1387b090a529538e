const PATIENCE_MS = 10_000;
const PAUSE_MS = 20;

interface WorkerFile {
  createSyncAccessHandle(): Promise<unknown>;
}

const file = FileSystemFileHandle.prototype as unknown as WorkerFile;
const open = file.createSyncAccessHandle;

/**
 * Retries while a file is locked. SQLite's worker, which this script wraps (`metro.config.js`), opens all
 * files only once, when it starts. After a reload, the old page's lock (`database.web.ts`) is free before its
 * files are, because the old page's worker must end first.
 */
file.createSyncAccessHandle = async function () {
  const start = performance.now();
  for (;;) {
    try {
      return await open.call(this);
    } catch (error) {
      if (performance.now() - start > PATIENCE_MS) throw error;
      await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
    }
  }
};

require('../../node_modules/expo-sqlite/web/worker');

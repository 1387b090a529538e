const PATIENCE_MS = 10_000;
const PAUSE_MS = 20;

interface WorkerFile {
  createSyncAccessHandle(): Promise<unknown>;
}

const file = FileSystemFileHandle.prototype as unknown as WorkerFile;
const open = file.createSyncAccessHandle;

/**
 * SQLite's worker (`metro.config.js`) opens all its files when it starts, and never again. The page before, just
 * left, has freed its lock by then, but the files only once its own worker has ended.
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

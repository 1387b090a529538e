const NEEDED_BYTES = 1024 * 1024;
const PROBE = 'probe';

/** Writes a test file, because browsers' estimates no longer match the real free space. */
export async function isDeviceFull(): Promise<boolean> {
  const folder = await navigator.storage.getDirectory();
  try {
    const writer = await (await folder.getFileHandle(PROBE, { create: true })).createWritable();
    await writer.write(new Uint8Array(NEEDED_BYTES));
    await writer.close();
    return false;
  } catch (error) {
    return (error as Error).name === 'QuotaExceededError';
  } finally {
    await folder.removeEntry(PROBE).catch(() => {});
  }
}

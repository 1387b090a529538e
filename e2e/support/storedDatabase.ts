import type { Page } from '@playwright/test';
import { root } from '../../scripts/setup.mjs';

const BINDING = `${root}node_modules/expo-sqlite/web/wa-sqlite`;

/**
 * Returns what precedes the content in the browser's file: name, flags and checksum. SQLite's own binding
 * writes this header, to a fake disk that takes nothing else.
 */
async function fileHead(): Promise<Uint8Array> {
  const head = new Uint8Array(4096);
  const file = {
    write: ({ buffer }: Uint8Array, { at }: { at: number }) => head.set(new Uint8Array(buffer), at),
    flush() {},
    truncate() {},
  };
  const folder = {
    getFileHandle: async () => ({ createSyncAccessHandle: async () => file }),
    async *[Symbol.asyncIterator]() {},
  };
  Object.assign(navigator, { storage: { getDirectory: async () => folder } });
  const { AccessHandlePoolVFS } = await import(/* @vite-ignore */ `${BINDING}/AccessHandlePoolVFS.js`);
  const flags = await import(/* @vite-ignore */ `${BINDING}/sqlite-constants.js`);
  const disk = await AccessHandlePoolVFS.create('', {});
  const how = flags.SQLITE_OPEN_MAIN_DB | flags.SQLITE_OPEN_CREATE | flags.SQLITE_OPEN_READWRITE;
  disk.jOpen('Marlevo.db', 0, how, new DataView(new ArrayBuffer(4)));
  return head;
}

let head: Promise<Uint8Array> | undefined;

async function writeFiles(contents: string[]): Promise<void> {
  const storage = await navigator.storage.getDirectory();
  const folder = await storage.getDirectoryHandle('expo-sqlite', { create: true });
  for (const [number, content] of contents.entries()) {
    const file = await folder.getFileHandle(`file${number}`, { create: true });
    const writer = await file.createWritable();
    await writer.write(Uint8Array.from(atob(content), (letter) => letter.charCodeAt(0)));
    await writer.close();
  }
}

/** Stores a database where the app finds it at its first start, as if the app had made it. */
export async function storeDatabase(page: Page, database: Uint8Array): Promise<void> {
  head ??= fileHead();
  const file = Buffer.concat([await head, database]).toString('base64');
  // The binding uses the empty files for its journals.
  await page.evaluate(writeFiles, [file, '', '', '', '', '']);
}

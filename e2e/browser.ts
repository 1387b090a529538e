import { type Browser, type BrowserContext, chromium, type Page } from 'playwright-core';
import { serve } from '../scripts/serve.mjs';
import { findChromium, root } from '../scripts/setup.mjs';

export interface Device {
  /** In CSS pixels; a usual phone without it. */
  size?: { width: number; height: number };
  /** Lays the pages out from right to left whatever the language. */
  rtl?: boolean;
  reducedMotion?: boolean;
  /** The bytes of the record that the app finds; without them it starts for the first time. */
  record?: Uint8Array;
}

export interface App {
  page: Page;
  /** Loads a page anew, as a link from outside does, and waits until the app shows it. */
  open(path: string): Promise<void>;
  /** Everything that went wrong in the browser so far. */
  faults: string[];
  close(): Promise<void>;
}

/** Writes the record's bytes over the file that the app made at its first start. */
async function putRecord(bytes: string): Promise<void> {
  const folder = await (await navigator.storage.getDirectory()).getDirectoryHandle('expo-sqlite');
  const HEADER = 4096;
  const data = Uint8Array.from(atob(bytes), (letter) => letter.charCodeAt(0));
  for await (const file of (
    folder as unknown as { values(): AsyncIterable<FileSystemFileHandle> }
  ).values()) {
    const header = new TextDecoder().decode(await (await file.getFile()).slice(0, 512).arrayBuffer());
    if (header.slice(0, header.indexOf('\0')).endsWith('/Marlevo.db')) {
      const writer = await file.createWritable({ keepExistingData: true });
      await writer.write({ type: 'write', position: HEADER, data });
      await writer.truncate(HEADER + data.length);
      await writer.close();
      return;
    }
  }
  throw new Error('The app has made no record yet');
}

const splashIsGone = () => document.getElementById('splash')?.classList.contains('gone') ?? true;

/** Serves the built browser edition and opens it in Chromium, each time on a device of its own. */
export async function startBrowser() {
  const server = await serve(`${root}/dist`);
  const browser: Browser = await chromium.launch({
    executablePath: findChromium(),
    args: ['--disable-background-networking', '--disable-component-update', '--disable-sync'],
  });
  const address = `http://localhost:${server.port}`;

  async function openApp(device: Device = {}): Promise<App> {
    const context: BrowserContext = await browser.newContext({
      baseURL: address,
      viewport: device.size ?? { width: 412, height: 915 },
      reducedMotion: device.reducedMotion ? 'reduce' : 'no-preference',
      locale: 'en-US',
    });
    const page = await context.newPage();
    const faults: string[] = [];
    page.on('pageerror', (error) => faults.push(String(error.stack ?? error)));
    page.on('console', (message) => message.type() === 'error' && faults.push(message.text()));
    if (device.rtl) {
      await page.addInitScript(() => {
        localStorage.setItem('forced_layout_direction', 'rtl');
        // As if the app had just tried to turn the layout back.
        localStorage.setItem('rtl_reload_attempt', `ltr@${Date.now()}`);
      });
    }
    const open = async (path: string) => {
      await page.goto(path);
      await page.waitForFunction(splashIsGone);
    };
    if (device.record) {
      await open('/');
      await page.goto('/favicon.ico');
      await page.evaluate(putRecord, Buffer.from(device.record).toString('base64'));
    }
    return { page, open, faults, close: () => context.close() };
  }

  return {
    openApp,
    async close() {
      await browser.close();
      server.close();
    },
  };
}

import { afterAll } from 'vitest';
import { type App, type Device, startBrowser } from './browser';

let browser: ReturnType<typeof startBrowser> | undefined;
afterAll(async () => (await browser)?.close());

/** Opens the app for a test, in the one browser of the test's file. */
export async function openApp(device?: Device): Promise<App> {
  browser ??= startBrowser();
  return (await browser).openApp(device);
}

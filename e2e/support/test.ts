import { expect as playwrightExpect } from '@playwright/test';
import { afterAll, onTestFinished } from 'vitest';
import { root } from '../../scripts/setup.mjs';
import { type App, type Device, startBrowser } from './browser';

export { test } from 'vitest';

declare module 'vitest' {
  interface TaskMeta {
    /** The screenshots of a failed test. */
    pictures?: string[];
  }
}

const PATIENCE_MS = 30_000;

/** Waits until a locator is as expected. If it never is, the error says what was found. */
export const expect = playwrightExpect.configure({ timeout: PATIENCE_MS });

/** The pause between presses. Without it, two at the same place would count as a double tap. */
const PACE_MS = 300;

let browser: ReturnType<typeof startBrowser> | undefined;
afterAll(async () => (await browser)?.close());

let opened = 0;

interface TestDevice extends Device {
  /** Matches the errors that the test causes on purpose. */
  expectedFaults?: RegExp;
}

/**
 * Sets up a device for one test, and closes it afterwards. Any error in the page but `expectedFaults` fails
 * the test, and a failed test leaves a screenshot in `build/failures/`.
 */
export async function openApp({ expectedFaults, ...device }: TestDevice = {}): Promise<App> {
  // Without this flag, Chromium spends a seventh of the tests' time on optimising SQLite again for each page.
  browser ??= startBrowser(['--js-flags=--liftoff-only']);
  const app = await (await browser).openApp(device);
  const context = app.page.context();
  context.setDefaultTimeout(PATIENCE_MS);
  onTestFinished(async ({ task }) => {
    const faults = app.faults.filter((fault) => !expectedFaults?.test(fault));
    if (task.result?.state === 'fail' || faults.length > 0) {
      const path = `${root}build/failures/${task.name.replace(/\W+/g, '-').slice(0, 80)}-${++opened}.png`;
      const page = context.pages().at(-1);
      const screenshot = await page?.screenshot({ path }).catch(() => {});
      if (screenshot) task.meta.pictures = [...(task.meta.pictures ?? []), path];
    }
    await app.close();
    app.server.hooks.intercept = undefined;
    expect(faults, 'faults of the page').toEqual([]);
  });
  let pause: Promise<unknown> | undefined;
  async function press(name: string | RegExp): Promise<void> {
    await pause;
    await app.press(name);
    // Waits by the page's clock, which may be slow or set by the test. A page that was left needs no pause.
    pause = app.page.evaluate((ms) => new Promise((over) => setTimeout(over, ms)), PACE_MS).catch(() => {});
  }
  return { ...app, press };
}

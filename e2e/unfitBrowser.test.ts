/*
 * Takes storage, scripts or free space away from the browser, and checks that the page explains
 * the problem to the user. The obstacles are in place before the app's page loads. Where errors
 * are part of the test, `expectedFaults` is `/^/`, which matches any text. The language test
 * leaves it out, so an error of the page still fails it.
 */
import type { Route } from '@playwright/test';
import { expect, openApp, test } from './support/test';

/** What the page advises, and a function that takes something away from the browser. */
const LACKS: [advice: RegExp, lack: () => void][] = [
  [
    /Allow it in the browser's settings/,
    () =>
      Object.defineProperty(window, 'localStorage', {
        // A browser that blocks storage throws as soon as the property is read, before any method
        // is called.
        get() {
          throw new DOMException('Access is denied for this document.', 'SecurityError');
        },
      }),
  ],
  [
    /A private window keeps nothing/,
    () => {
      StorageManager.prototype.getDirectory = () =>
        Promise.reject(new DOMException('Security error when calling GetDirectory', 'SecurityError'));
    },
  ],
  [/Update it/, () => Reflect.deleteProperty(window, 'WebAssembly')],
];

test.each(LACKS)('a browser that cannot store anything says so: %s', async (advice, lack) => {
  const { page } = await openApp({ expectedFaults: /^/ });
  await page.addInitScript(lack);
  await page.goto('/');
  const notice = page.getByRole('status').filter({ visible: true });
  await expect(notice.last()).toContainText("can't keep your study time");
  await expect(notice.last().getByText(advice)).toBeVisible();
  // The app's own notices may appear later, and have to stay below this one.
  await page.evaluate(() => document.getElementById('open-elsewhere')?.removeAttribute('hidden'));
  // A trial click presses nothing, but fails if another element covers the notice's centre.
  await notice.last().click({ trial: true });
});

const SCRIPTS = ['__common', 'entry', 'databaseWorker'];
/**
 * Without a status of its own, this is answered with 200, so the request succeeds and just the
 * content is not a script.
 */
const LOGIN = { contentType: 'text/html', body: '<!doctype html><p>Please sign in' };
const WRONG: [string, (route: Route) => Promise<void>][] = [
  ['nothing', (route) => route.abort()],
  ['a login page', (route) => route.fulfill(LOGIN)],
  ["a proxy's 502", (route) => route.fulfill({ ...LOGIN, status: 502 })],
];

test.each(SCRIPTS.flatMap((file) => WRONG.map(([name, answer]) => [file, name, answer] as const)))(
  'a page whose script %s is replaced by %s says that it could not be loaded',
  async (file, _name, answer) => {
    const { page, sees } = await openApp({ expectedFaults: /^/ });
    await page.route(`**/${file}-*.js`, answer);
    // Without `__common`, the app still starts, and soon shows its own error instead.
    await Promise.all([sees('Marlevo could not be loaded'), page.goto('/')]);
  },
);

test('a language tag with an unexpected ending is understood', async () => {
  const { page, open, sees } = await openApp();
  // `de-DE@posix` is not a valid language tag, and `Intl` throws a RangeError for such a tag. The
  // German text must appear all the same.
  await page.addInitScript(() =>
    Object.defineProperty(navigator, 'languages', { get: () => ['de-DE@posix', 'C'] }),
  );
  await open('/');
  await sees(/Los geht|Weiter/);
});

test('a first start without free space says so', async () => {
  const { page, sees } = await openApp({ expectedFaults: /^/ });
  // The quota belongs to an origin, which a blank page doesn't have. This file provides it without
  // starting the app.
  await page.goto('/favicon.ico');
  const browser = await page.context().newCDPSession(page);
  const { origin } = new URL(page.url());
  await browser.send('Storage.overrideQuotaForOrigin', { origin, quotaSize: 20_000 });
  await page.goto('/');
  await sees(/^No room is left on this device/);
});

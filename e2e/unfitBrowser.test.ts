import { expect, openApp, test } from './support/test';

/** What the browser lacks, and what the page then advises. */
const LACKS: [advice: RegExp, lack: () => void][] = [
  [
    /Allow it in the browser's settings/,
    () =>
      Object.defineProperty(window, 'localStorage', {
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

test.each(LACKS)('a browser that can keep nothing says so: %s', async (advice, lack) => {
  const { page } = await openApp({ expectedFaults: /^/ });
  await page.addInitScript(lack);
  await page.goto('/');
  const notice = page.getByRole('status').filter({ visible: true });
  await expect(notice.last()).toContainText("can't keep your study time");
  await expect(notice.last().getByText(advice)).toBeVisible();
  // The app's own notices may come later, and lie below it.
  await page.evaluate(() => document.getElementById('open-elsewhere')?.removeAttribute('hidden'));
  await notice.last().click({ trial: true });
});

test.each(['entry', 'databaseWorker'])(
  'a page whose script could not be fetched says so: %s',
  async (name) => {
    const { page, sees } = await openApp({ expectedFaults: /^/ });
    await page.route(`**/${name}-*.js`, (route) => route.abort());
    await page.goto('/');
    await sees('Marlevo could not be loaded');
  },
);

test('a language tag with more behind it than belongs there is understood', async () => {
  const { page, open, sees } = await openApp();
  await page.addInitScript(() =>
    Object.defineProperty(navigator, 'languages', { get: () => ['de-DE@posix', 'C'] }),
  );
  await open('/');
  await sees(/Los geht|Weiter/);
});

test('a first start without room says that there is none', async () => {
  const { page, sees } = await openApp({ expectedFaults: /^/ });
  await page.goto('/favicon.ico');
  const browser = await page.context().newCDPSession(page);
  const { origin } = new URL(page.url());
  await browser.send('Storage.overrideQuotaForOrigin', { origin, quotaSize: 20_000 });
  await page.goto('/');
  await sees(/^No room is left on this device/);
});

/*
 * Checks how the app starts and recovers: from links, with an unreadable, busy or unusable
 * database, in a second tab, after failed downloads and offline. Most faults are staged inside the
 * page, by patching the worker's messages, occupying the browser's private file system or blocking
 * requests. A test then removes the cause and expects the app to go on, often after "Try again".
 * Arabic, German and Spanish databases show that language and direction are right as well.
 */
import { catalogue as arabic } from '@/locales/ar';
import { sampleDatabase } from './support/sampleDatabase';
import { expect, openApp, test } from './support/test';

test('every page opens from a link, with its title', async () => {
  const { open, page } = await openApp({ database: await sampleDatabase() });
  // The last two addresses carry a date and an invitation code that mean nothing; their pages
  // still have to open.
  const pages = {
    '/stats': 'Stats',
    '/settings/about': 'About',
    '/set-timer': 'Countdown',
    '/sessions': 'All Sessions',
    '/log-session?date=nonsense': 'Log a Session',
    '/join/nonsense0': 'Join a group',
  };
  for (const [path, title] of Object.entries(pages)) {
    await open(path);
    await page.getByRole('heading', { name: title, exact: true }).first().waitFor();
  }
  // An unknown address ends at the home tab instead of an error page.
  await open('/no/such/page');
  await page.getByRole('tab', { name: 'Home', selected: true }).waitFor();
});

test('a database that cannot be read leads to a retry button, not to the onboarding', async () => {
  const { open, page } = await openApp({ database: await sampleDatabase() });
  // An init script runs before the app's own scripts on each navigation, so even the first
  // statement to the database meets the patch.
  await page.addInitScript(() => {
    const { postMessage } = Worker.prototype;
    Object.assign(window, { broken: true });
    Worker.prototype.postMessage = function (message: { type: string }) {
      // The flag is looked up for each message. Deleting it later heals the database without a
      // reload, which would run this script again and break it anew.
      const fails = message.type === 'exec' && 'broken' in window;
      postMessage.call(this, fails ? { ...message, data: {} } : message);
    };
  });
  await open('/');
  const retry = page.getByRole('button', { name: 'Try again' });
  await retry.waitFor();
  await page.evaluate(() => Reflect.deleteProperty(window, 'broken'));
  await retry.click();
  await page.getByRole('tab', { name: 'Home' }).waitFor();
});

test('a reload waits until the previous page has released the database files', async () => {
  const { open, page } = await openApp({ database: await sampleDatabase() });
  await page.goto('/favicon.ico');
  await page.evaluate(async () => {
    type Files = { values(): AsyncIterable<{ createSyncAccessHandle(): Promise<unknown> }> };
    const busy = async () => {
      const folder = await (await navigator.storage.getDirectory()).getDirectoryHandle('expo-sqlite');
      // A sync access handle locks its file exclusively, so the app can't open the database as
      // long as this worker lives.
      for await (const file of (folder as unknown as Files).values()) await file.createSyncAccessHandle();
      postMessage('held');
      // A busy worker outlives its page for two seconds.
      for (;;);
    };
    // The function is turned into source text for the worker, so it can't use anything declared
    // outside itself.
    const worker = new Worker(URL.createObjectURL(new Blob([`(${busy})()`])));
    // Waits until all files are locked; leaving earlier would let the app start without any
    // obstacle.
    await new Promise((held) => worker.addEventListener('message', held));
  });
  await open('/');
  await page.getByRole('tab', { name: 'Home' }).waitFor();
});

test('after setting up the database has failed, a retry sets it up anew', async () => {
  const { open, page, press } = await openApp();
  await page.goto('/favicon.ico');
  await page.evaluate(async () => {
    // Puts a file where the app needs a folder of that name, so the folder can't be opened or
    // created.
    await (await navigator.storage.getDirectory()).getFileHandle('expo-sqlite', { create: true });
  });
  await open('/');
  await page.getByRole('alert').waitFor();
  await page.evaluate(async () => (await navigator.storage.getDirectory()).removeEntry('expo-sqlite'));
  await press('Try again');
  // The onboarding appears because this profile was opened without a database: the retry has built
  // a new one.
  await press('Get started');
});

test('a right-to-left language mirrors the pages after a single restart', async () => {
  const { page } = await openApp({ database: await sampleDatabase({ app_language: 'ar' }) });
  const starts: string[] = [];
  // Counts the documents that get loaded: one for the visit and one for the restart. A third would
  // mean that the app keeps restarting.
  page.on('domcontentloaded', () => starts.push(page.url()));
  await page.goto('/');
  await page.waitForFunction(() => document.documentElement.dir === 'rtl');
  await page.getByRole('tab', { name: arabic.tabs.home }).waitFor();
  expect(starts).toHaveLength(2);
});

test('a second tab waits until the first one closes, and says so in the language of the app', async () => {
  const { open, page } = await openApp({ database: await sampleDatabase({ app_language: 'de' }) });
  await open('/');
  // A page of the same context shares its storage, and therefore competes for the same database.
  const second = await page.context().newPage();
  await second.goto('/');
  await second.getByText('Marlevo ist in einem anderen Tab geöffnet').waitFor();
  await page.close();
  // Nothing reloads the second tab; it has to continue by itself once the first is gone.
  await second.getByRole('tab', { name: 'Start' }).waitFor();
});

test('screens and texts that could not be loaded can be loaded again', async () => {
  const database = await sampleDatabase({ app_language: 'es' });
  const { open, page, press } = await openApp({ database, expectedFaults: /ERR_FAILED/ });
  // Blocks the scripts until a button is pressed, because they are also fetched in idle time.
  await page.addInitScript(() =>
    addEventListener('pointerdown', () => Object.assign(window, { isBack: true })),
  );
  // Requests fail until the first press has set `isBack`. The press on "Try again" does so itself,
  // which is why that attempt gets through.
  await page.route(/\/(screens|index)-\w+\.js/, async (route) =>
    (await page.evaluate(() => 'isBack' in window)) ? route.continue() : route.abort(),
  );
  await open('/sessions');
  await page.getByRole('alert').waitFor();
  await press('Try again');
  await page.getByText('Chain rule').first().waitFor();
});

test('the scripts that were loaded while the home tab was open are enough to use the app offline', async () => {
  const { button, open, page, press, sees } = await openApp({
    database: await sampleDatabase(),
    expectedFaults: /ERR_INTERNET_DISCONNECTED/,
  });
  await open('/');
  const fetched = () => page.evaluate(() => performance.getEntriesByType('resource').map(({ name }) => name));
  // The script with the clock faces is taken as the end of the loading in idle time. Going offline
  // before it has arrived would leave gaps.
  await expect.poll(async () => (await fetched()).join(), 'the last script').toContain('/clockFaces-');
  await page.context().setOffline(true);
  await page.getByRole('tab', { name: 'Stats' }).click();
  await sees('All sessions');
  await page.getByRole('tab', { name: 'Settings' }).click();
  await sees('Appearance');
  await page.getByRole('tab', { name: 'Home' }).click();
  await press('START STUDYING');
  await press(/Choose a focus sound/);
  await press(/^Rain.*park/);
  // The button turns to "Pause Rain" once the sound plays, here without a connection.
  await button('Pause Rain').waitFor();
  await press('More options');
  await press('Share your progress');
  const download = page.waitForEvent('download');
  await press('Share');
  await download;
});

/*
 * Tests focus sounds, the alarm, app blocking and widgets. The sound tests listen inside the page:
 * `listenTo` wraps the method that starts audio sources, which has to happen before `open`, and
 * returns a function that reports the lengths of what is playing. A length such as 48 or 32
 * seconds then tells which recording is on, and an empty list means silence. The last test gives
 * the app a simulated module instead and ends by reading what the page has stored for the widget.
 */
import { readFileSync } from 'node:fs';
import type { App } from './support/browser';
import { sampleDatabase } from './support/sampleDatabase';
import { expect, openApp, test } from './support/test';

/** Returns a function that lists the length in seconds of each sound that the page is playing. */
async function listenTo({ page }: App) {
  // Runs at every page load before the page's own scripts, so each `open` begins with an empty
  // list.
  await page.addInitScript(() => {
    const sources: AudioBufferSourceNode[] = [];
    const { start } = AudioBufferSourceNode.prototype;
    // This has to be a `function`, because `this` must be the source that the app starts.
    AudioBufferSourceNode.prototype.start = function () {
      sources.push(this);
      start.call(this);
    };
    Object.assign(window, { sources });
  });
  // Sources stay in the list once started. One counts as playing while its audio context runs, so
  // a pause empties the result by suspending or closing the context.
  return () =>
    page.evaluate(() =>
      (window as unknown as { sources: AudioBufferSourceNode[] }).sources
        .filter(({ context }) => context.state === 'running')
        .map(({ buffer }) => buffer?.duration),
    );
}

test('a sound is downloaded at the second attempt, pauses and stops with the run, and plays offline', async () => {
  const app = await openApp({ database: await sampleDatabase(), expectedFaults: /404/ });
  const heard = await listenTo(app);
  // Only the first request gets the 404; later ones pass. The first press on "Ocean waves"
  // therefore fails, and the press on the row with the error is the second attempt.
  await app.page.route('**/focus-sounds/**', (route) => route.fulfill({ status: 404 }), { times: 1 });
  await app.page.clock.install();
  await app.open('/');
  await app.press(/Start studying/i);
  await app.press(/Choose a focus sound/);
  await app.press(/^Ocean waves.*0\.4 MB/);
  await app.press(/^Ocean waves.*Couldn't download/);
  await expect.poll(heard).toEqual([48]);
  await app.press('Pause session');
  await expect.poll(heard).toEqual([]);
  await app.press('Play Ocean waves');
  await expect.poll(heard).toEqual([48]);
  // A quicker press would count as a double tap.
  await app.page.clock.fastForward(500);
  await app.press('Resume session');
  await expect.poll(heard).toEqual([48]);

  // From here on, each request for a sound fails, so what plays after the reload has to come from
  // a stored copy.
  await app.page.route('**/focus-sounds/**', (route) => route.abort());
  await app.open('/');
  await app.press('Play Ocean waves');
  await expect.poll(heard).toEqual([48]);
  await app.press(/^stop$/i);
  await expect.poll(heard).toEqual([]);
});

test('the student’s own file can be the alarm, and its preview ends when the alarm is switched off', async () => {
  const app = await openApp({ database: await sampleDatabase() });
  const heard = await listenTo(app);
  await app.open('/focus-alarm');
  await app.page.getByRole('switch').click();
  await app.press('Play Siren');
  await app.button('Stop sound').waitFor();
  // The play button comes back without a press, so the preview has ended by itself.
  await app.button('Play Siren').waitFor();
  await expect(app.button(/From device ringtones/)).toHaveCount(0);

  async function pick(name: string, buffer: Buffer) {
    // Waits for the file chooser before the press that opens it, so that the event cannot be
    // missed.
    const chooser = app.page.waitForEvent('filechooser');
    await app.press(/^From a file/);
    await (await chooser).setFiles({ name, mimeType: 'audio/ogg', buffer });
  }
  // The name and the type pass for a sound, so the file can be refused only for its content.
  await pick('Broken.ogg', Buffer.from('not a sound'));
  await app.sees("This file can't be played.");
  await app.press('OK');
  await pick('Wake up.ogg', readFileSync('public/sounds/focus_rain.ogg'));
  await app.sees('Wake up.ogg');
  await expect.poll(heard).toEqual([32]);
  await app.page.getByRole('switch').click();
  await expect.poll(heard).toEqual([]);
});

test('with a module that offers them, apps are blocked and a widget is placed', async () => {
  const app = await openApp({ database: await sampleDatabase(), simulatedModule: {} });
  const { page } = app;
  await app.open('/');
  await app.press(/Start studying/i);
  await app.press('Set up App Blocker');
  await page.getByRole('switch').click();
  await app.press('Continue');
  await expect(page.getByRole('switch', { name: 'Block apps during focus' })).toBeChecked();
  await app.press('News');
  await app.press('Shop');
  // With a list, the order counts too: both chosen apps have to stand before "Browser", which was
  // not chosen.
  await expect(app.button(/^(Browser|News|Shop)$/)).toHaveText([/Shop/, /News/, /Browser/]);
  await page.goBack();
  await app.sees('2 apps blocked');

  await app.open('/widgets');
  await app.press('Add to Home: Insights');
  await app.button('Add another: Insights').waitFor();
  await app.open('/');
  await expect
    .poll(() => page.evaluate(() => localStorage.getItem('marlevo_widget')))
    .toMatch(/weekDeltaPct/);
});

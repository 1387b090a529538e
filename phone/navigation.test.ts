/*
 * Checks which page is in front, and what lies below it, after the app was opened or moved by a
 * link, a tap or a notification. Notifications arrive either through `device.launchResponse`, when
 * they start the app, or through `respond`, while it runs. The last test takes random walks and
 * compares the app at each step with a simple list of the pages that should be open.
 */
import { expect, test } from '@jest/globals';
import { createChance } from '@/timer/testing/testChance';
import { sampleDatabase } from '../e2e/support/sampleDatabase';
import { device, openApp, pushTap, respond, shownPath } from './openApp';

test('a reminder’s start button leads to the home tab and closes all pages above it', async () => {
  const app = await openApp({ database: await sampleDatabase() });
  const { router } = require('expo-router');
  const response = { actionIdentifier: 'start-session', notification: { request: { content: {} } } };
  for (const path of ['/sessions', '/stats', '/settings/about']) {
    await app.go(path);
    await respond(response);
    await app.wait();
    // `canDismiss` is false only if no page is left above the tabs. The path is included to show
    // which case failed.
    expect([path, app.screen.queryAllByText(/Start studying/i).length, router.canDismiss()]).toEqual([
      path,
      1,
      false,
    ]);
  }
});

test('a tap on a group’s push notification opens its page once, even if the tap started the app', async () => {
  device.launchResponse = pushTap('group_chat', 'g1');
  let app = await openApp({ database: await sampleDatabase() });
  expect(shownPath()).toBe('/groups/chat/g1');
  await app.press('Go back');
  expect(shownPath()).toBe('/');

  // Opened again without a new tap, the app must not return to the chat that the first tap led to.
  app = await openApp();
  expect(shownPath()).toBe('/');
  await respond(pushTap('group_join', 'g2'));
  await app.wait();
  expect(shownPath()).toBe('/groups/g2');
});

test.each([
  ['a push', '/', pushTap('group_join', 'g1'), '/groups/g1'],
  ['an invitation', '/join/ABCD2345', undefined, '/join/ABCD2345'],
])('%s waits for the end of the onboarding', async (_, path, tap, opened) => {
  device.launchResponse = tap;
  const app = await openApp({ path });
  await app.press(/Get started/i);
  while (app.screen.queryByText('Continue')) await app.press('Continue');
  await app.wait();
  expect(shownPath()).toBe(opened);
});

test('the full-screen clock closes at once if a link opens it while there is no run', async () => {
  const app = await openApp({ database: await sampleDatabase() });
  await app.go('/stats');
  await app.wait(3000);
  await app.go('/stats');
  await app.followLink('marlevo://timer-focus');
  expect(shownPath()).toBe('/stats');
});

const PAGES = [
  ...['/join/ABCD2345', '/join/ZZZZ2345', '/groups/g1', '/groups/chat/g1', '/groups/chat/g2'],
  ...['/sessions', '/session-detail', '/share', '/feedback'],
];
const TABS = ['/', '/stats', '/friends', '/settings/about', '/settings/study'];

/** Counts the texts of the page in front, including its back arrow and title. */
const textsInFront = ({ screen }: Awaited<ReturnType<typeof openApp>>): number =>
  screen.UNSAFE_getAllByType('RNSScreenStack')[0].children.at(-1).findAllByType('Text').length;

// `SEEDS=100` tries more random walks.
const seeds = Array.from({ length: Number(process.env.SEEDS ?? 3) }, (_, index) => index + 1);

test.each(seeds)('a page is never open twice, however it is opened: seed %i', async (seed) => {
  // The choices depend only on the seed, so a walk that fails can be repeated.
  const { happens, pick } = createChance(seed);
  const any = (items: string[]) => pick(items.map((item) => [1, item] as const))[1];
  const start = any([...PAGES, ...TABS]);
  const app = await openApp({ database: await sampleDatabase(), path: start });
  const { router } = require('expo-router');
  const walk = [start];
  /** The pages above the tabs, from the bottom up. */
  let open = PAGES.includes(start) ? [start] : [];
  // After 25 steps the walk only goes back, until at most one page is open. That checks every page
  // that was still buried.
  for (let step = 0; step < 25 || open.length > 1; step++) {
    // Goes back only from a second page or higher, so a page always remains in `open` afterwards.
    if (open.length > 1 && (happens(0.3) || step >= 25)) {
      await app.back();
      open.pop();
      walk.push('back');
    } else {
      // Pages are listed twice to come up more often than tabs: 18 of the 23 entries are pages.
      const path = any([...PAGES, ...PAGES, ...TABS]);
      // For `/groups/chat/g1` this gives `chat` and `g1`, and for `/groups/g1` only the group.
      // Other paths don't match, and without a group there is no push to send.
      const [, chat, group] = /^\/groups\/(chat)?\/?(g\d)$/.exec(path) ?? [];
      const way = any(group ? ['link', 'tap', 'push'] : ['link', 'tap']);
      if (way === 'link') await app.followLink(`marlevo:/${path}`);
      else if (way === 'tap') await app.go(path);
      else await respond(pushTap(chat ? 'group_chat' : 'group_join', group!));
      await app.wait();
      // A page that is already open moves to the top: with `/sessions` and `/share` open, going to
      // `/sessions` leaves `/share` below `/sessions`. A tab closes all pages.
      open = PAGES.includes(path) ? [...open.filter((other) => other !== path), path] : [];
      walk.push(`${way} ${path}`);
    }
    // With no page open, the last step led to a tab, and its path is the last word of the entry,
    // as in `tap /stats`.
    const front = open.at(-1) ?? walk.at(-1)!.split(' ').at(-1)!;
    // The walk is on both sides so that a failure prints the steps that led to it. More than two
    // texts means that the page shows more than its back arrow and title.
    expect([walk, shownPath(), textsInFront(app) > 2]).toEqual([walk, front, true]);
    if (open.length === 0 && !front.startsWith('/settings'))
      expect([walk, router.canDismiss()]).toEqual([walk, false]);
  }
});

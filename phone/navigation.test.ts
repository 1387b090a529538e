import { expect, test } from '@jest/globals';
import { createChance } from '@/timer/testing/testChance';
import { sampleDatabase } from '../e2e/support/sampleDatabase';
import { device, openApp, pushTap, respond, shownPath } from './openApp';

test('a reminder’s start action leads to the home tab, with nothing left below it', async () => {
  const app = await openApp({ database: await sampleDatabase() });
  const { router } = require('expo-router');
  const response = { actionIdentifier: 'start-session', notification: { request: { content: {} } } };
  for (const path of ['/sessions', '/stats', '/settings/about']) {
    await app.go(path);
    await respond(response);
    await app.wait();
    expect([path, app.screen.queryAllByText(/Start studying/i).length, router.canDismiss()]).toEqual([
      path,
      1,
      false,
    ]);
  }
});

test('a group’s push opens its page, also when the tap started the app, and only once', async () => {
  device.launchResponse = pushTap('group_chat', 'g1');
  let app = await openApp({ database: await sampleDatabase() });
  expect(shownPath()).toBe('/groups/chat/g1');
  await app.press('Go back');
  expect(shownPath()).toBe('/');

  app = await openApp();
  expect(shownPath()).toBe('/');
  await respond(pushTap('group_join', 'g2'));
  await app.wait();
  expect(shownPath()).toBe('/groups/g2');
});

test.each([
  ['a push', '/', pushTap('group_join', 'g1'), '/groups/g1'],
  ['an invitation', '/join/ABCD2345', undefined, '/join/ABCD2345'],
])('%s waits for the end of the first run', async (_, path, tap, opened) => {
  device.launchResponse = tap;
  const app = await openApp({ path });
  await app.press(/Get started/i);
  while (app.screen.queryByText('Continue')) await app.press('Continue');
  await app.wait();
  expect(shownPath()).toBe(opened);
});

test('a clock that a link opens while nothing runs gives way at once', async () => {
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

/** How many texts the page in front shows, its arrow and its title among them. */
const textsInFront = ({ screen }: Awaited<ReturnType<typeof openApp>>): number =>
  screen.UNSAFE_getAllByType('RNSScreenStack')[0].children.at(-1).findAllByType('Text').length;

// `SEEDS=100` walks further.
const seeds = Array.from({ length: Number(process.env.SEEDS ?? 3) }, (_, index) => index + 1);

test.each(seeds)('a page is open once, whichever way leads to it: seed %i', async (seed) => {
  const { happens, pick } = createChance(seed);
  const any = (items: string[]) => pick(items.map((item) => [1, item] as const))[1];
  const start = any([...PAGES, ...TABS]);
  const app = await openApp({ database: await sampleDatabase(), path: start });
  const { router } = require('expo-router');
  const walk = [start];
  /** What lies over the tabs. */
  let open = PAGES.includes(start) ? [start] : [];
  for (let step = 0; step < 25 || open.length > 1; step++) {
    if (open.length > 1 && (happens(0.3) || step >= 25)) {
      await app.back();
      open.pop();
      walk.push('back');
    } else {
      const path = any([...PAGES, ...PAGES, ...TABS]);
      const [, chat, group] = /^\/groups\/(chat)?\/?(g\d)$/.exec(path) ?? [];
      const way = any(group ? ['link', 'tap', 'push'] : ['link', 'tap']);
      if (way === 'link') await app.followLink(`marlevo:/${path}`);
      else if (way === 'tap') await app.go(path);
      else await respond(pushTap(chat ? 'group_chat' : 'group_join', group!));
      await app.wait();
      open = PAGES.includes(path) ? [...open.filter((other) => other !== path), path] : [];
      walk.push(`${way} ${path}`);
    }
    const front = open.at(-1) ?? walk.at(-1)!.split(' ').at(-1)!;
    expect([walk, shownPath(), textsInFront(app) > 2]).toEqual([walk, front, true]);
    if (open.length === 0 && !front.startsWith('/settings'))
      expect([walk, router.canDismiss()]).toEqual([walk, false]);
  }
});

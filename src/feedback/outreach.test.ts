/*
 * Tests the share text, the store link and the feedback email. `openUrl` is mocked, so a test can
 * decide whether a link opens and then read which addresses were tried.
 */
import { expect, test, vi } from 'vitest';
import { openUrl } from '@/platform/open';
import { currentAlert } from '@/ui/overlays/alert';
import { buildShareMessage, openFeedbackEmail, openStoreListing, type ShareStats } from './outreach';

vi.mock('@/platform/open', () => ({ openUrl: vi.fn(), shareText: vi.fn() }));
const open = vi.mocked(openUrl);

// The rows fix the order of choice: a streak of 2 or more wins, then any focus time, then the
// general pitch. A streak of 1 is passed over, even next to 1h 5m.
test.each<[ShareStats | undefined, string]>([
  [undefined, "Hey! You've gotta check out Marlevo"],
  [{ streak: 1, hours: 0, minutes: 0 }, "Hey! You've gotta check out Marlevo"],
  [{ streak: 2 }, "I'm on a 2-day study streak"],
  [{ streak: 1, hours: 1, minutes: 5 }, 'Just focused for 1h 5m'],
  [{ hours: 2 }, 'Just focused for 2h 0m'],
  [{ minutes: 25 }, 'Just focused for 25m'],
])('shares %o', (stats, text) => {
  const message = buildShareMessage('a b', stats);
  expect(message).toContain(text);
  // The space in 'a b' must arrive as %20, and nothing may follow the link.
  expect(message).toMatch(/\?id=app\.test&referrer=utm_source%3Da%20b$/);
});

test("the link to the store names its source, even if the store's address has no query", async () => {
  // Clears the module cache, so that the import of `outreach` below evaluates it and its imports
  // anew, after `storeUrl` was replaced. An instance loaded earlier would keep what it computed
  // while loading.
  vi.resetModules();
  const { buildValues } = await import('@/platform/buildValues');
  Object.assign(buildValues, { storeUrl: 'https://store.example/app' });
  const { buildShareMessage } = await import('./outreach');
  expect(buildShareMessage('home')).toMatch(/store\.example\/app\?referrer=utm_source%3Dhome$/);
});

test('opens the store page in the browser if there is no store app', async () => {
  open.mockReset().mockRejectedValueOnce(new Error('no store app')).mockResolvedValueOnce();
  await openStoreListing();
  expect(open.mock.calls).toEqual([
    ['market://details?id=app.test'],
    [expect.stringMatching(/^https:.*utm_source%3Drate$/)],
  ]);
});

test('prepares a feedback email, and shows the address if there is no mail app', async () => {
  open.mockReset().mockRejectedValue(new Error('no mail app'));
  expect(await openFeedbackEmail('test', { rating: 4, message: 'Fast & free: 100%?' })).toBe(false);
  // In a mailto URL the address is the path. `searchParams` undoes the encoding, so the `&`, `%`
  // and `?` of the message prove that it came through whole.
  const mail = new URL(open.mock.calls[0]?.[0] ?? '');
  expect(mail.searchParams.get('subject')).toBe('Marlevo Feedback');
  expect(mail.searchParams.get('body')).toBe('App version: 1.0.0\nRating: 4/5\n---\n\nFast & free: 100%?\n');
  expect(currentAlert()?.message).toBe(`Please email us at ${mail.pathname}`);
});

/*
 * Tests the groups, the leaderboard and the invites against a made-up server. Every request of the
 * app's `fetch` goes to `mockFetch`, which notes it in `sent` and answers from `ANSWERS` by its
 * path. Most tests begin with `signedIn`, which goes through the real sign-in form, and then check
 * the texts on the screen or the requests in `sent`. A test may replace an answer, or `mockFetch`
 * as a whole, while the app is running.
 */
import { beforeEach, expect, jest, test } from '@jest/globals';
import { databaseWith, study } from '../e2e/support/sampleDatabase';
import { announced, answerOf, NOTHING_NEW, openApp, repeats } from './openApp';

// Has to happen before a test opens the app, so that it finds a server address in its
// configuration.
Object.assign(require('../app.config.js').extra, { apiBaseUrl: 'https://api.test' });

/**
 * Jest moves `jest.mock` above the other code and lets its factories use outer variables only if
 * their names begin with `mock`. The factories below read these two at each call, so a test can
 * change them at any time.
 */
let mockReferrer = '';
let mockFetch: (address: string, init: RequestInit) => Promise<object>;

jest.mock('expo/src/winter/fetch', () => ({
  fetch: (address: string, init: RequestInit) => mockFetch(address, init),
}));
jest.mock('@/platform/installReferrer', () => ({ installReferrer: async () => mockReferrer }));

const people = ['ada', 'ben', 'cleo'].map((name) => ({ profileId: name, username: name, displayName: null }));
const rows = people.map((person, index) => ({ ...person, rank: index + 1, seconds: 3600, streak: 2 }));
const group = { id: 'g', name: 'Squad', emoji: '🚀', role: 'owner', memberCount: 3, inviteCode: 'ABCD2345' };
const board = { rows, meRow: null, me: 'ada', nextOffset: null };

/**
 * Answers by path, without host or query. A path that isn't listed gives `answerOf` undefined.
 * Only `mockReferrer`, `sent` and `mockFetch` are reset before each test, so an entry that a test
 * adds here stays for the later ones.
 */
const ANSWERS: Record<string, object> = {
  '/api/auth/verify': { user: { id: 'ada', email: 'ada@example.org' }, secret: 'secret' },
  '/api/auth/token': { token: 't', lastsMs: 900_000, userId: 'ada' },
  '/api/me': { user: { ...people[0], avatarEmoji: null, syncEnabled: false } },
  '/api/me/sharing': {
    consented: true,
    shareSubjects: true,
    shareLive: true,
    notifyJoins: true,
    notifyChat: 'all',
  },
  '/api/sync/pull': NOTHING_NEW,
  '/api/leaderboard': { rows, me: { ...rows[0], optedIn: true }, nextOffset: null },
  '/api/invites/ABCD2345': group,
  '/api/groups': { groups: [group] },
  '/api/groups/discover': { groups: [{ ...group, id: 'open', isPublic: true }] },
  '/api/groups/live': { groups: [] },
  '/api/groups/g': { group, members: people.map((person) => ({ ...person, role: 'member' })) },
  '/api/groups/g/leaderboard': board,
  '/api/groups/g/activity': {
    items: [{ ...people[1], date: '2026-03-11', duration: 600, source: 'manual' }],
  },
  '/api/groups/g/presence': {
    members: [
      { ...people[1], status: 'paused', elapsedBefore: 3909 },
      { ...people[2], status: 'studying', startedAt: 0, elapsedBefore: 60 },
    ],
    serverNow: 0,
  },
  '/api/groups/open': { group: { ...group, id: 'open', isPublic: true, role: 'member' } },
  '/api/groups/open/leaderboard': board,
  '/api/groups/open/presence': { studying: ['ben'], serverNow: 0 },
};

let sent: string[];

beforeEach(() => {
  mockReferrer = '';
  sent = [];
  mockFetch = async (address, { body = '' }) => {
    const path = address.replace(/^https:\/\/[^/]+|\?.*/g, '');
    // Noted before the answer is looked up, so requests without an answer are in the list too.
    sent.push(`${path} ${body}`);
    return answerOf(ANSWERS[path]);
  };
});

async function signedIn() {
  const app = await openApp({ path: '/friends', database: await databaseWith({}, (db) => study(db, 2, 1)) });
  await signIn(app);
  return app;
}

async function signIn(app: Awaited<ReturnType<typeof openApp>>) {
  await app.press('Sign in');
  app.fireEvent.changeText(app.screen.getByPlaceholderText('you@example.com'), 'ada@example.org');
  await app.press('Email me a code');
  app.fireEvent.changeText(app.screen.getByLabelText('Code'), '123456');
  // No button is pressed after the code: entering its sixth digit must be enough to sign in.
  await app.wait(4000);
}

test('every groups screen opens for a signed-in user', async () => {
  const app = await signedIn();
  await app.go('/friends');
  const layout = { nativeEvent: { layout: { width: 400, height: 700 } } };
  // Nothing is measured in a test, so the pager has to be told its size.
  app.fireEvent(app.screen.getByTestId('pager'), 'layout', layout);
  await app.wait();
  await app.press('Leaderboard', 'tab');
  expect(app.texts()).toContain("You're #1");
  await app.press('Groups', 'tab');
  app.screen.getByLabelText('Squad, 3 members');
  await app.press('Squad');
  expect(app.texts()).toContain('#1 of 3');
  // Ben's paused run has 3909 seconds, which is 1 hour, 5 minutes and 9 seconds.
  app.screen.getByLabelText('1h 5m');
  expect(await repeats(app, 3)).toBeLessThan(2);
  await app.press('Activity', 'tab');
  expect(app.texts()).toContain('logged');
  await app.press('Members', 'tab');
  await app.press(/@ben/);
  await app.press(/Make admin/);
  expect(sent).toContain('/api/groups/g/members/ben/role {"role":"admin"}');

  await app.go('/groups/open');
  await app.press('More options');
  await app.press(/About this group/);
  await app.press('Close');
  for (const route of ['/groups/edit?id=g', '/groups/privacy']) {
    await app.go(route);
    expect(app.texts()).toContain('Save');
  }
});

test('a taken username is checked again after the next sign-in, since its owner may have freed it', async () => {
  const app = await signedIn();
  // Makes the server give `answer` for the username, types the same new name on the privacy page
  // and returns the line that the page shows about it.
  const line = async (answer: object) => {
    ANSWERS['/api/me/username'] = answer;
    await app.go('/groups/privacy');
    app.fireEvent.changeText(app.screen.getByDisplayValue('ada'), 'ada_l');
    await app.wait();
    return app.texts().find((text) => /taken|available/.test(text));
  };
  expect(await line({ available: false, reason: 'taken' })).toBe('That username is taken.');
  await app.go('/settings/account');
  // The first press asks for confirmation and the second one confirms.
  for (const _ of ['asked', 'sure']) await app.press('Sign out');
  await signIn(app);
  // The name is the same as before, so a remembered answer would still call it taken.
  expect(await line({ available: true })).toBe('@ada_l is available');
});

test('a page that was opened without a connection loads as soon as there is one', async () => {
  const app = await signedIn();
  // Kept so that the connection can come back later in the test.
  const answer = mockFetch;
  mockFetch = async () => {
    throw new Error('No network');
  };
  // The failing requests would otherwise fill the test's output with log lines.
  Object.assign(require('@/core/logger').logger, { debug() {}, warn() {} });
  await app.go('/groups/g');
  await app.wait(20_000);
  expect(app.texts()).toContain('Try again');
  mockFetch = answer;
  // Gives the app 32 seconds to try again on its own. `Try again` is deliberately not pressed.
  for (let step = 0; step < 8; step++) await app.wait(4000);
  expect(app.texts()).toContain('#1 of 3');
});

test('an invite that no longer works says so', async () => {
  // `ANSWERS` has no entry for this code, unlike for `ABCD2345`.
  const app = await openApp({ path: '/join/AAAA', database: await databaseWith({}, async () => {}) });
  await app.wait();
  expect(announced().join()).toContain("This invite doesn't work any more");
});

test('with sync off, the app reports each change of a run to the groups, and nothing in between', async () => {
  const app = await signedIn();
  expect(sent.join()).toMatch(/api\/activity.*api\/totals/);
  expect(sent.join()).not.toContain('/api/sync');
  await app.go('/');
  // Lets requests that are still under way finish, so that they don't end up in the emptied list.
  await app.wait(5000);
  sent = [];
  await app.press(/Start studying/i);
  await app.wait(30_000);
  await app.press(/Pause session/);
  // The comparison covers the whole list, so a request during the 30 seconds of study would fail
  // it. The pattern accepts an elapsed time that begins with 3, such as 30 or 31 seconds.
  expect(sent).toEqual([
    expect.stringMatching(/^\/api\/presence .*"studying"/),
    expect.stringMatching(/^\/api\/presence .*"paused".*"elapsedBefore":3\d/),
  ]);

  // The student leaves the app right after the stop.
  await app.press(/^stop$/i);
  // The app is in the background by now, so the report can't wait until the student returns. The
  // list held only the two presence requests before the stop, so a match must come from after it.
  await app.sleep(1000);
  await app.wait(0);
  expect(sent.join()).toMatch(/api\/activity.*api\/totals/);
});

test('the invite that led to the store opens after the onboarding, and only once', async () => {
  // `%5F` is an encoded underscore, so the app has to decode the value to find `invite_ABCD2345`.
  mockReferrer = 'utm_source=x&utm_content=invite%5FABCD2345';
  let app = await openApp();
  await app.wait(10_000);
  await app.press(/Get started/i);
  while (app.screen.queryByText('Continue')) await app.press('Continue');
  await app.press(/Start studying/i);
  await app.wait(5000);
  expect(app.texts()).toContain('Sign in to join');
  // The referrer is still the same at the second start, so the app itself must remember that it
  // has dealt with the invite.
  app = await openApp();
  await app.wait(5000);
  expect(app.texts()).not.toContain('Sign in to join');
});

/*
 * Checks where the app's pages lie on the navigation stack when links, notifications, slow
 * responses and sign-ins open or close them. The app runs against a fake server: `mockFetch` looks
 * up each request in `ANSWERS`, while `hasAgreed` and `slow` let a test change or delay a
 * response. These variables are shared, so they are reset before each test. The tests then compare
 * the path, the visible dialogs and the system bars, and press Back to see what lies below.
 */
import { beforeEach, expect, jest, test } from '@jest/globals';
import { sampleDatabase } from '../e2e/support/sampleDatabase';
import { answerOf, device, NOTHING_NEW, openApp, pushTap, respond, shownPath } from './openApp';

// Changes the config object in place before any test opens the app. The invitation links below use
// the same host.
Object.assign(require('../app.config.js').extra, { apiBaseUrl: 'https://api.test' });

/**
 * The prefix `mock` is needed: Jest moves `jest.mock` above this line and lets its factory use
 * only outer variables named like this.
 */
let mockFetch: (address: string, init: RequestInit) => Promise<object>;

jest.mock('expo/src/winter/fetch', () => ({
  // Looks up `mockFetch` at the time of the call, so the function that `beforeEach` assigns later
  // is the one used.
  fetch: (address: string, init: RequestInit) => mockFetch(address, init),
}));

type App = Awaited<ReturnType<typeof openApp>>;

const group = (id: string) => ({
  group: { id, name: `Squad ${id}`, emoji: '🚀', role: 'owner', memberCount: 3, inviteCode: 'ZZZZ2345' },
  members: [],
});
const sharing = {
  ...{ shareSubjects: true, shareLive: true, notifyJoins: true, notifyChat: 'all' },
};
const chat = {
  ...{ messages: [], profiles: {}, rev: 1, more: false },
  me: {
    profileId: 'ada',
    maxLength: 1000,
    imagesAllowed: true,
    rulesAccepted: true,
    blocked: [],
    readSeq: 0,
  },
};
/**
 * The first matching pattern wins, and its first capture becomes `id`. The order matters: the last
 * pattern would also match `/groups/live`, which the entry for `live|discover` has to catch before
 * it. For `/groups/g2` only the last one matches, and the answer is the group `g2`.
 */
const ANSWERS: [path: RegExp, answer: (id: string) => object][] = [
  [/auth\/verify$/, () => ({ user: { id: 'ada', email: 'ada@example.org' }, secret: 'secret' })],
  [/auth\/token$/, () => ({ token: 't', lastsMs: 900_000, userId: 'ada' })],
  [/sync\/pull$/, () => NOTHING_NEW],
  [/api\/me$/, () => ({ user: { profileId: 'ada', username: 'ada', syncEnabled: false } })],
  [/me\/sharing$/, () => ({ ...sharing, consented: hasAgreed })],
  [/invites\/\w+$/, () => ({ name: 'Squad', memberCount: 3 })],
  [/invites\/\w+\/join$/, () => group('made')],
  [/groups$/, () => ({ groups: [], ...group('made') })],
  [/groups\/(live|discover)$/, () => ({ groups: [] })],
  [/leaderboard$/, () => ({ rows: [], meRow: null, me: 'ada', nextOffset: null })],
  [/presence$/, () => ({ members: [], serverNow: 0 })],
  [/groups\/\w+\/chat/, () => chat],
  [/groups\/(\w+)$/, (id) => group(id)],
];

/**
 * Read when the response is built, so a test can change it after the app has opened.
 */
let hasAgreed = true;
/** Lets the server respond to the request that `slow` has held back. */
let answer = () => {};
/**
 * Is tested against the method and path, such as `POST /groups`. That text has at least a space in
 * it, so `/^$/` holds back nothing.
 */
let slow = /^$/;

beforeEach(() => {
  hasAgreed = true;
  slow = /^$/;
  mockFetch = async (address, { method }) => {
    const path = address.replace(/^https:\/\/[^/]+|\?.*/g, '');
    // Hands the promise's `resolve` to the test as `answer`. A second held request would replace
    // it, so a test can hold only one at a time.
    if (slow.test(`${method} ${path}`)) await new Promise<void>((resolve) => (answer = resolve));
    // A path without an entry gets an empty object with status 200. The fallback pattern has no
    // capture, so its `id` is empty.
    const [pattern, body] = ANSWERS.find(([known]) => known.test(path)) ?? [/$/, () => ({})];
    return answerOf(body(pattern.exec(path)?.[1] ?? ''));
  };
});

/**
 * Needs a sign-in page in front. No button is pressed after the code, because the page submits it
 * by itself; the wait leaves time for the requests and the navigation that follow.
 */
async function signIn(app: App) {
  app.fireEvent.changeText(app.screen.getByPlaceholderText('you@example.com'), 'ada@example.org');
  await app.press('Email me a code');
  app.fireEvent.changeText(app.screen.getByLabelText('Code'), '123456');
  await app.wait(4000);
}

/**
 * Leaves the app on the home tab. The light theme is fixed because `PLAIN` expects dark icons in
 * the status bar.
 */
async function signedIn() {
  const app = await openApp({ database: await sampleDatabase({ theme: 'light' }) });
  await app.go('/sign-in');
  await signIn(app);
  await app.go('/');
  return app;
}

const bars = () => ({ ...device.statusBar, buttons: device.isBarHidden, awake: device.window.staysAwake });
const PLAIN = { style: 'dark-content', hidden: false, buttons: false, awake: false };

/** Counts the visible dialogs. */
function dialogs(app: App): number {
  const { isHiddenFromAccessibility } = require('@testing-library/react-native/pure');
  // Counts host views only, as a component that passes its `role` on to a view would otherwise be
  // counted twice.
  return app.screen.UNSAFE_root.findAll(
    (node: { type: unknown; props: { role?: string } }) =>
      typeof node.type === 'string' && node.props.role === 'dialog' && !isHiddenFromAccessibility(node),
  ).length;
}

/** Expects the requested page in front, without the dialogs and bar settings of another page. */
function expectInFront(app: App, path: string, own = 0, awake = false) {
  // The path stands in both comparisons so that a failure names the page concerned.
  expect([shownPath(), dialogs(app)]).toEqual([path, own]);
  expect([path, bars()]).toEqual([path, { ...PLAIN, awake }]);
  const { store } = require('expo-router/build/global-state/store');
  const [{ state }] = store.state.routes;
  // The tabs may be on the stack only once: a link to a tab has to return to them and not open a
  // second copy.
  expect(state.routes.filter(({ name }: { name: string }) => name === '(tabs)').length).toBe(1);
}

async function type(app: App) {
  // Pages below stay mounted and keep their fields, so the last field is the one in front.
  app.fireEvent.changeText(app.screen.UNSAFE_getAllByType('TextInput').at(-1), 'Half a sent');
}

/** Pages that have to be as they were left after another page was in front. */
const STATES: { path: string; doing?: (app: App) => Promise<void>; own?: object }[] = [
  {
    path: '/',
    async doing(app) {
      await app.press('+ Add Subject');
      await type(app);
    },
  },
  {
    path: '/log-session',
    async doing(app) {
      await app.press('Add a note');
      await type(app);
    },
  },
  { path: '/groups/new', doing: type },
  { path: '/groups/chat/g1', doing: type },
  { path: '/feedback', doing: type },
  { path: '/timer-focus', own: { hidden: true, buttons: true, awake: true } },
  { path: '/activity-calendar', own: { hidden: true } },
  { path: '/wrapped', own: { style: 'light-content' } },
];

/**
 * These pages open on top of the current one, so Back returns to it. The ways in `WAYS_TO_TABS`
 * end at the tabs instead, and no Back follows them.
 */
const WAYS: [way: (app: App) => Promise<unknown>, path: string][] = [
  [() => respond(pushTap('group_chat', 'g2')), '/groups/chat/g2'],
  [() => respond(pushTap('group_join', 'g2')), '/groups/g2'],
  [(app) => app.followLink('https://api.test/join/abcd2345'), '/join/ABCD2345'],
  [(app) => app.followLink('marlevo://sessions'), '/sessions'],
];

const start = { actionIdentifier: 'start-session', notification: { request: { content: {} } } };
const WAYS_TO_TABS: typeof WAYS = [
  [(app) => app.followLink('marlevo://groups'), '/friends'],
  [(app) => app.followLink('marlevo://nowhere/at/all'), '/'],
  [(app) => app.followLink('marlevo://stats'), '/stats'],
  [(app) => app.followLink('marlevo://settings/about'), '/settings/about'],
  [() => respond(start), '/'],
];

test.each(STATES)('another page opens over $path, which then is found as it was left', async (state) => {
  const app = await signedIn();
  // The clock page needs a run in progress.
  if (state.path === '/timer-focus') await app.press(/Start studying/i);
  // Exactly one field must hold the text: none means that it was lost, two that the page was
  // opened twice.
  const isShown = () => !state.doing || app.screen.queryAllByDisplayValue('Half a sent').length === 1;
  await app.go(state.path);
  await state.doing?.(app);
  await app.wait();
  const own = dialogs(app);
  for (const [way, path] of WAYS) {
    expect([path, bars(), isShown()]).toEqual([path, { ...PLAIN, ...state.own }, true]);
    await way(app);
    await app.wait();
    // The clock keeps the screen awake for as long as it is open.
    expectInFront(app, path, 0, state.path === '/timer-focus');
    await app.back();
    expect([path, shownPath()]).toEqual([path, state.path]);
  }
  for (const [way, path] of WAYS_TO_TABS) {
    await app.go(state.path);
    await way(app);
    await app.wait();
    // A dialog left open on the home tab is still expected where the way leads to that tab itself.
    // On other destinations it must not show.
    expectInFront(app, path, path === state.path ? own : 0);
  }
});

/**
 * The content is 700 high and the view 800, so all of it is visible and counts as read without
 * scrolling.
 */
async function readToEnd(app: App) {
  const page = app.screen.UNSAFE_getAllByType('RCTScrollView').at(-1);
  app.fireEvent(page, 'layout', { nativeEvent: { layout: { height: 800 } } });
  app.fireEvent(page, 'contentSizeChange', 400, 700);
}

/** Buttons whose request is slow. `after` is where Back then leads from a page that was opened meanwhile. */
const SLOW: {
  path: string;
  ready?: (app: App) => Promise<void>;
  press: string[];
  request: RegExp;
  after: string;
}[] = [
  { path: '/join/ABCD2345', press: ['Join Squad'], request: /POST.*join/, after: '/groups/made' },
  { path: '/groups/new', ready: type, press: ['Create'], request: /POST.*groups$/, after: '/groups/made' },
  { path: '/groups/edit?id=g1', ready: type, press: ['Save'], request: /PATCH.*groups/, after: '/' },
  {
    path: '/groups/g1',
    ready: (app) => app.press('Members', 'tab'),
    press: ['Leave group', 'Confirm'],
    request: /POST.*leave/,
    after: '/',
  },
  {
    path: '/groups/privacy?then=join:ABCD2345',
    ready: readToEnd,
    press: ['Agree and continue'],
    request: /PUT.*sharing/,
    after: '/join/ABCD2345',
  },
];

test.each(SLOW)('a slow response to $press on $path moves no page opened meanwhile', async (page) => {
  const app = await signedIn();
  const { act } = require('@testing-library/react-native/pure');
  // In the first round a chat covers the waiting page, and Back shows where the response has led
  // below it. In the second the student has gone home, so the response must change nothing.
  for (const [meanwhile, front, below] of [
    [() => respond(pushTap('group_chat', 'g2')), '/groups/chat/g2', page.after],
    [() => app.go('/'), '/', '/'],
  ] as const) {
    hasAgreed = !page.path.includes('privacy');
    await app.go(page.path);
    await page.ready?.(app);
    // Set only after the page has loaded, so that just the button's request is held back.
    slow = page.request;
    for (const name of page.press) await app.press(name);
    await meanwhile();
    await app.wait();
    expect(shownPath()).toBe(front);
    // Cleared before the response arrives, or requests that follow from it could be held back as
    // well.
    slow = /^$/;
    await act(async () => answer());
    await app.wait();
    expect(shownPath()).toBe(front);
    if (front !== '/') await app.back();
    expect(shownPath()).toBe(below);
    // Closes what is left on the stack, so that the second round starts from the tabs.
    await app.leave();
    await app.wait();
  }
});

test('when a run ends under another page, its clock closes and leaves the system’s bars to that page', async () => {
  const app = await signedIn();
  const { act } = require('@testing-library/react-native/pure');
  await app.press(/Start studying/i);
  await app.wait(60_000);
  await app.go('/timer-focus');
  await respond(pushTap('group_chat', 'g2'));
  await app.wait();
  // Stops the run through the store, since the clock with its controls lies under the chat.
  const { stopTimer } = require('@/timer/device').studyTimer.snapshots.getState();
  await act(async () => void (await stopTimer()));
  await app.wait();
  // The celebration is shown over every page.
  expect([shownPath(), dialogs(app), bars()]).toEqual(['/groups/chat/g2', 1, PLAIN]);
  await app.press('Awesome');
  // A single Back reaches the home tab, which shows that the clock is no longer between it and the
  // chat.
  await app.back();
  expect(shownPath()).toBe('/');
});

test('a chat that is left before its socket has opened leaves no socket open', async () => {
  const app = await signedIn();
  await app.go('/groups/chat/g1');
  // The socket exists but hasn't opened yet; `openSockets` lets it do so only after the page is
  // gone.
  expect(device.sockets.size).toBe(1);
  await app.back();
  device.openSockets();
  expect(device.sockets.size).toBe(0);
});

test('a student who has to agree before joining a group then gets the field for its code', async () => {
  const app = await signedIn();
  hasAgreed = false;
  // Without a code after `join`, agreeing leads to the groups tab with a dialog, not to an
  // invitation.
  await app.go('/groups/privacy?then=join');
  await readToEnd(app);
  await app.press('Agree and continue');
  expect([shownPath(), dialogs(app)]).toEqual(['/friends', 1]);
});

test('the notifications of two chats open two pages, each of which comes back as it was left', async () => {
  const app = await signedIn();
  async function open(id: string) {
    await respond(pushTap('group_chat', id));
    await app.wait();
  }
  await open('g1');
  await type(app);
  // Six more notifications in turn must reuse the two pages, so the way back below has just two
  // chats before the home tab.
  for (const id of ['g2', 'g1', 'g2', 'g1', 'g2', 'g1']) await open(id);
  expect(app.screen.queryAllByDisplayValue('Half a sent').length).toBe(1);
  const way = [shownPath()];
  while (way.at(-1) !== '/') {
    await app.back();
    way.push(shownPath());
  }
  expect(way).toEqual(['/groups/chat/g1', '/groups/chat/g2', '/']);
  // Both chats were closed on the way back and nothing is typed again, so the draft has to outlive
  // its page.
  await open('g1');
  await respond(start);
  await app.wait();
  await open('g1');
  expect(app.screen.queryAllByDisplayValue('Half a sent').length).toBe(1);
  await app.back();
  expect(shownPath()).toBe('/');
});

test('opening the share page again shows the newly requested period', async () => {
  const app = await openApp({ database: await sampleDatabase() });
  await app.go('/share?period=week&source=home_menu');
  // Moves the tab away from the requested period, or the second request would have nothing to
  // change.
  await app.press('Month', 'tab');
  await app.go('/share?period=week&source=goal_complete');
  // `getByRole` throws if no such tab is selected, so this line is the assertion.
  app.screen.getByRole('tab', { name: 'Week', selected: true });
});

test('signing in for an invitation leads back to it, even if a sign-in page was open already', async () => {
  const app = await openApp({ database: await sampleDatabase() });
  await app.go('/sign-in');
  await app.followLink('https://api.test/join/abcd2345');
  await app.press('Sign in to join');
  await signIn(app);
  expect(shownPath()).toBe('/join/ABCD2345');
  // The sign-in page opened first must not be left under the invitation.
  await app.back();
  expect(shownPath()).toBe('/');
});

test('an invitation opens after the sign-in even if Android ended the app in between', async () => {
  let app = await openApp({ database: await sampleDatabase() });
  await app.followLink('https://api.test/join/abcd2345');
  await app.press('Sign in to join');
  // Starts a new process without passing a database, so the files that the first one wrote are
  // still there, with the pending invitation.
  app = await openApp();
  expect(shownPath()).toBe('/');
  await app.go('/sign-in');
  await signIn(app);
  expect(shownPath()).toBe('/join/ABCD2345');
  await app.back();
  expect(shownPath()).toBe('/');
  // A third start checks that the invitation was used up and doesn't open again.
  app = await openApp();
  await app.wait(4000);
  expect(shownPath()).toBe('/');
});

test('a signed-out student who opens a chat is asked to sign in, and then reads it', async () => {
  const app = await openApp({ database: await sampleDatabase() });
  await app.go('/groups/chat/g1');
  await app.press('Sign in');
  await signIn(app);
  expect(shownPath()).toBe('/groups/chat/g1');
  app.screen.getByPlaceholderText('Message');
});

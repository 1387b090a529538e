/*
 * Follows one photo message from an offline chat through a relaunch to its upload and on to the
 * gallery, then checks replies, drafts and signing out. A mocked fetch looks up each path in a
 * table of answers, and the simulated device supplies files, free space and downloads. The test is
 * one long sequence: later steps need the sign-in, messages and draft that earlier ones left, and
 * `app` is replaced at each relaunch.
 */
import { mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, jest, test } from '@jest/globals';
import { databaseWith } from '../e2e/support/sampleDatabase';
import { announced, answerOf, device, liveTexts, NOTHING_NEW, openApp, pushTap, respond } from './openApp';

// Changes the shared config object while the module loads, before the test opens the app. The
// download address in the test has to use the same host.
Object.assign(require('../app.config.js').extra, { apiBaseUrl: 'https://api.test' });

const PHOTO = Buffer.from([0xff, 0xd8, 0xff, 0x80, 0]);
const NAME = `${'c'.repeat(32)}.jpg`;
const CHAT = '/api/groups/g1/chat';

/**
 * Jest lifts `jest.mock` calls above the imports, and lets their factories use a variable of this
 * module if its name starts with `mock`. The factory reads this one at each request, so the test
 * can assign it later.
 */
let mockFetch: (address: string, init: RequestInit) => Promise<object>;
const mockGallery: string[] = [];
/**
 * An alias with the prefix that Jest asks for, so the image mock can look at the free space.
 */
const mockDevice = device;

jest.mock('expo/src/winter/fetch', () => ({
  fetch: (address: string, init: RequestInit) => mockFetch(address, init),
}));
jest.mock('expo-media-library/legacy', () => ({
  createAssetAsync: async (uri: string) => mockGallery.push(uri),
}));
jest.mock('expo-image-picker', () => ({
  launchImageLibraryAsync: async () => ({ assets: [{ uri: 'content://1', width: 4000, height: 3000 }] }),
}));
jest.mock('expo-image-manipulator', () => {
  const image = {
    release() {},
    async saveAsync() {
      // Checked at each save, so the test can fill and empty the storage between two presses.
      if (mockDevice.isFull()) throw new Error('No space left on device');
      return { uri: 'file:///cache/1.jpg', width: 1600, height: 1200, base64: '/9j/' };
    },
  };
  const context = { resize() {}, release() {}, renderAsync: async () => image };
  return { SaveFormat: {}, ImageManipulator: { manipulate: () => context } };
});

/**
 * `more` is spread last and wins over the defaults. The server's answer to a sent message relies
 * on this: it passes an empty text, which the draft's own text replaces.
 */
const message = (seq: number, sender: string, text: string, more = {}) => ({
  ...{ seq, rev: seq, clientId: `c${seq}`, sender, text, replyTo: null, reply: null, image: null },
  ...{ mentions: [], reactions: { '🔥': ['p2'] }, createdAt: Date.now(), state: 0, ...more },
});

test('a photo queued offline is sent after the app was killed, and can be saved to the gallery', async () => {
  const profiles = { p2: { profileId: 'p2', username: 'bob' } };
  const me = {
    profileId: 'p1',
    maxLength: 1000,
    imagesAllowed: true,
    rulesAccepted: true,
    blocked: [],
    readSeq: 1,
  };
  const uploads: Buffer[] = [];
  const answers: Record<string, (body: never) => object> = {
    '/api/auth/verify': () => ({ user: { id: 'p1', email: 'ada@example.org' }, secret: 'the secret' }),
    '/api/auth/token': () => ({ token: 't', lastsMs: 900_000, userId: 'p1' }),
    '/api/me': () => ({ user: { profileId: 'p1', syncEnabled: false } }),
    '/api/sync/pull': () => NOTHING_NEW,
    '/api/groups': () => ({ groups: [] }),
    '/api/groups/g1': () => ({ group: { name: 'Biology' } }),
    [`${CHAT}/sync`]: () => ({ messages: [], profiles, rev: 1 }),
    // `push` returns the new length, so the first upload is answered with `left: 1`. The copy into
    // a Buffer lets the bytes be compared with `PHOTO` later.
    [`${CHAT}/images`]: (bytes) => ({ name: NAME, left: uploads.push(Buffer.from(bytes)) }),
    // One path serves two requests, told apart by the body: with a draft it sends a message,
    // without one it returns the history.
    [`${CHAT}/messages`]: (draft) =>
      draft
        ? { message: message(2, 'p1', '', JSON.parse(draft)), profiles }
        : { messages: [message(1, 'p2', 'Notes, anyone?')], profiles, me, rev: 1, more: false },
  };
  let isOnline = true;
  mockFetch = async (address, { body }) => {
    const path = new URL(address).pathname;
    // Paths ending in 'ticket' fail even while online, so the app has to manage without that
    // answer.
    if (!isOnline || path.endsWith('ticket')) throw new Error('No network');
    // Group g2 gets the answers of g1, so a second chat can open without entries of its own.
    return answerOf(answers[path.replace('/g2', '/g1')]?.(body as never));
  };
  // The mocked image module only names this file and never writes it, so it has to exist
  // beforehand.
  writeFileSync(join(device.folder, 'cache/1.jpg'), PHOTO);
  device.downloads = { [`https://api.test${CHAT}/images/${NAME}`]: PHOTO };

  let app = await openApp({ path: '/settings/account', database: await databaseWith({}, async () => {}) });
  // Reads `app` when called, so the second use signs in on the app that was opened last.
  async function signIn() {
    await app.press('Sign in');
    app.fireEvent.changeText(app.screen.getByPlaceholderText('you@example.com'), 'ada@example.org');
    await app.press('Email me a code');
    app.fireEvent.changeText(app.screen.getByLabelText('Code'), '123456');
    await app.wait(4000);
  }
  await signIn();
  await app.go('/groups/chat/g1');
  isOnline = false;
  // Silences the log: sending the photo is meant to fail, and so is the first attempt to store it.
  Object.assign(require('@/core/logger').logger, { debug() {}, warn() {} });
  // With no space left, saving the picked photo fails and the student has to be told. The next
  // press, with space again, has to work without a restart.
  device.isFull = () => true;
  await app.press('Send a photo');
  expect(app.texts().join()).toContain('No room is left on this device');
  device.isFull = () => false;
  await app.press('Send a photo');
  app.fireEvent.changeText(app.screen.getByPlaceholderText('Message'), 'Here you go');
  // The storage is full again just while Send is pressed. The message must still reach the upload
  // that is checked after the relaunch.
  device.isFull = () => true;
  await app.press('Send');
  device.isFull = () => false;
  await app.wait(2000);
  await app.sleep(1000);
  await app.wake();
  expect(liveTexts(app.screen)).toContain('Offline. Showing saved messages.');

  isOnline = true;
  // Android empties the cache when the phone runs out of space.
  rmSync(join(device.folder, 'cache'), { recursive: true });
  // The folder comes back empty, so the upload can only succeed from a copy kept outside the
  // cache.
  mkdirSync(join(device.folder, 'cache'));
  app = await openApp();
  await app.wait();
  // One entry with the same bytes shows both that the photo survived and that it wasn't uploaded
  // twice.
  expect(uploads).toEqual([PHOTO]);

  await app.go('/groups/chat/g1');
  // The test renderer does no layout, so each list is told its size before its rows are looked
  // for.
  const layout = { x: 0, y: 0, width: 412, height: 800 };
  for (const view of app.screen.UNSAFE_root.findAll((node: never) => isList(node))) {
    app.fireEvent(view, 'layout', { nativeEvent: { layout } });
  }
  await app.wait();
  for (const text of ['Notes, anyone?', 'Here you go'])
    expect(app.screen.queryAllByText(text).length).toBe(1);

  const { act } = require('@testing-library/react-native/pure');
  // One message is the user's own and one is from bob. Only bob's may be announced, which is why
  // his directly follows 'Chat' below.
  const news = [message(3, 'p1', 'Mine, from the tablet'), message(4, 'p2', 'Thanks!')];
  answers[`${CHAT}/sync`] = () => ({ messages: news, profiles, rev: 4 });
  // With larger steps, a response would come after the request's timeout.
  for (let step = 0; step < 15; step++) await app.wait(4000);
  expect(announced().slice(-2)).toEqual(['Chat', 'bob, Thanks!']);

  const list = app.screen.UNSAFE_root.findAll(isList).at(-1);
  expect([false, true].map((meetsKeyboard) => device.dragDown(list, meetsKeyboard))).toEqual([true, false]);

  const reply = { nativeEvent: { actionName: 'reply' } };
  await act(async () => app.fireEvent(app.screen.getByLabelText(/Thanks!/), 'accessibilityAction', reply));
  // Focusing a field that still has the focus wouldn't open the keyboard.
  const { blur, focus } = app.screen.UNSAFE_getByType(require('react-native').TextInput).instance;
  expect([blur, focus].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
  app.fireEvent.changeText(app.screen.getByPlaceholderText('Message'), 'Half a sent');
  // A tap on a notification of the open chat opens nothing, and the same tap may be reported twice.
  for (const group of ['g1', 'g2', 'g2']) await respond(pushTap('group_chat', group));
  await app.wait();
  // The page on top is now g2's chat, where the draft written in g1 must not appear.
  expect(app.screen.queryAllByDisplayValue('Half a sent')).toEqual([]);
  await app.press('Go back');
  // A single step back has to reach g1, which proves that the repeated tap on g2 opened no second
  // page.
  expect(app.screen.queryAllByDisplayValue('Half a sent').length).toBe(1);

  // Calls `onPress` directly: without a real layout the list never counts as ready, and blocks presses.
  await act(async () => app.screen.UNSAFE_getAllByProps({ 'aria-label': 'Photo' })[0].props.onPress());
  await app.press('Save');
  // The file's name keeps twelve of the 32 characters in `NAME`.
  expect(mockGallery).toEqual(['file:///cache/Marlevo-cccccccccccc.jpg']);
  expect(readFileSync(join(device.folder, 'cache/Marlevo-cccccccccccc.jpg'))).toEqual(PHOTO);

  await app.leave();
  // 80 steps of 4 seconds let 320 seconds pass after the chat was left. The draft and the message
  // it replies to must outlast them.
  for (let step = 0; step < 80; step++) await app.wait(4000);
  await app.go('/groups/chat/g1');
  expect(app.screen.queryAllByDisplayValue('Half a sent').length).toBe(1);
  expect(app.texts()).toContain('Replying to bob');

  app = await openApp();
  // Once the photo is delivered, its copy must not go on taking up space.
  expect(readdirSync(join(device.folder, 'documents/picked-photos'))).toEqual([]);

  // The next user who signs in must not see the draft.
  await app.go('/groups/chat/g1');
  app.fireEvent.changeText(app.screen.getByPlaceholderText('Message'), 'Half a sent');
  await app.go('/settings/account');
  // The first press asks for confirmation and the second one gives it.
  for (const _ of ['asked', 'sure']) await app.press('Sign out');
  await signIn();
  await app.go('/groups/chat/g1');
  expect(app.screen.getByPlaceholderText('Message').props.value).toBe('');
  await app.wait(4000);
});

/**
 * Matches the native view by its type name, not the components wrapped around it, so a list isn't
 * found several times. Being a constant below the test is fine, as the test's body runs after the
 * module has loaded.
 */
const isList = ({ type }: { type: unknown }) => type === 'RCTScrollView';

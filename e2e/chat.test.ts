/*
 * Tests the group chat in a real browser together with a test server. A test usually makes members
 * and a group on the server, fills the chat, signs in to the app and opens it, while the other
 * member acts through `chatter` without a browser. What was read is checked on the server by
 * `readSeq`, and what was stored is checked in the browser's files by `isOnDisk`. The app doesn't
 * report when it has written something, so tests wait for `isOnDisk` before they reload the page
 * or go on.
 */
import type { Locator } from '@playwright/test';
import { albumClientId } from '@/chat/rules';
import { chatter, fillChat } from '../server/testing/testChat';
import { groupOf, student } from '../server/testing/testGroups';
import type { App } from './support/browser';
import { paintPhoto } from './support/photos';
import { placeOf } from './support/place';
import { databaseWith } from './support/sampleDatabase';
import { expect, openApp, test } from './support/test';

/**
 * A function, so that each app gets an empty database of its own. The pattern lists errors that
 * the tests cause themselves: an aborted request is logged as ERR_FAILED.
 */
const device = async () => ({
  database: await databaseWith({}, async () => {}),
  expectedFaults: /ERR_FAILED|status of 403/,
});

/**
 * A string matches any part of the name. "Message 5" would also find "Message 50", so where that
 * matters the callers add the comma that follows the text in the name.
 */
const bubble = ({ page }: App, text: string | RegExp) => page.getByRole('article', { name: text });

/**
 * Searches the raw database files, in which SQLite keeps text readable. It tells only that some
 * file contains the text, so the text must not occur anywhere else.
 */
const isOnDisk = ({ page }: App, text: string) =>
  page.evaluate(async (text) => {
    const folder = await (await navigator.storage.getDirectory()).getDirectoryHandle('expo-sqlite');
    for await (const file of (
      folder as unknown as { values(): AsyncIterable<FileSystemFileHandle> }
    ).values()) {
      // A file that changes while it is read causes an error.
      const content = await (await file.getFile()).text().catch(() => '');
      if (content.includes(text)) return true;
    }
    return false;
  }, text);

async function write(app: App, text: string) {
  await app.page.getByRole('textbox').fill(text);
  await app.press('Send');
}

/** Holds a bubble with the mouse, once the list has scrolled it into view: any scroll would end the hold. */
async function hold(app: App, text: string, until = () => app.button('Reply').waitFor()) {
  await expect(bubble(app, text)).toBeInViewport({ ratio: 1 });
  // The text may occur twice in a bubble, for example in a quote, and hovering over more than one
  // match is an error.
  await bubble(app, text).getByText(text).last().hover();
  await app.page.mouse.down();
  // The mouse button stays down until the hold has had its effect. Usually that is the open menu,
  // but a caller can wait for something else.
  await until();
  await app.page.mouse.up();
}

/** Holds a bubble with a finger. Lifting the finger must not press the menu that has opened under it. */
async function holdByTouch({ page, button }: App, target: Locator) {
  const { x, y } = await placeOf(target);
  // The protocol sends the start and the end of a touch separately, which leaves time between them
  // for the menu to open.
  const client = await page.context().newCDPSession(page);
  await client.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x, y }] });
  await button('Reply').waitFor();
  await client.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

async function swipe(app: App, target: Locator) {
  await target.hover();
  const { x, y, width, height } = (await target.boundingBox())!;
  await app.page.mouse.down();
  // `hover` has put the pointer in the middle of the target, so this drags 130 pixels straight to
  // the right. The steps make it a movement rather than a jump.
  await app.page.mouse.move(x + width / 2 + 130, y + height / 2, { steps: 8 });
  await app.page.mouse.up();
  await app.sees(/^Replying to/);
}

async function openPhoto(app: App) {
  await app.press(/^Download photo/);
  // A tap opens the photo only after it was downloaded.
  await app.button('Photo').locator('[src^="blob:"]').waitFor();
  await app.press('Photo');
  // A locator searches anew each time it is used, so callers can also use it to check that the
  // viewer has closed.
  return app.page.getByRole('dialog');
}

test('two members talk, and a photo picked offline arrives after a restart', async () => {
  const [ada, bob] = await Promise.all([
    openApp(await device()),
    // After the group is deleted, bob's app tries to reopen the chat, and gets a 404.
    openApp({ ...(await device()), touch: true, expectedFaults: /ERR_FAILED|status of 40[34]/ }),
  ]);
  // Both apps talk to the same server, so one of them is enough to create the members and the
  // group.
  const group = await groupOf(await student(ada.server, 'ada'), await student(ada.server, 'bob'));
  const path = `/groups/chat/${group.id}`;
  await Promise.all([ada.signIn('ada@example.org'), bob.signIn('bob@example.org')]);
  await Promise.all([ada.open('/friends'), bob.open(path)]);
  await ada.press('Study Squad');
  await ada.press('Open chat');
  await ada.sees('🚀 Study Squad');
  await ada.sees(/^This is the start/);

  const field = ada.page.getByRole('textbox');
  await field.pressSequentially('Hi @b');
  await ada.page.getByRole('menuitem', { name: /bob/ }).click();
  await field.pressSequentially('ready?');
  await ada.press('Send');
  await ada.press('I agree');
  await expect(bubble(bob, 'ada, Hi @bob ready?')).toBeVisible();
  await expect(field).toHaveValue('');

  await bubble(bob, 'ready?').dblclick();
  // The reaction is looked for in the other app, which proves that it went through the server.
  await ada.button(/❤️.*1 person/).waitFor();
  await holdByTouch(bob, bubble(bob, 'ready?').getByText('ready?').last());
  await bob.page.getByRole('menuitem', { name: /👍/ }).click();
  await ada.button(/👍.*1 person/).waitFor();
  await hold(bob, 'ready?');
  await bob.press('Reply');
  await write(bob, 'Almost');
  await bob.press('I agree');
  await expect(bubble(ada, 'Almost')).toContainText('Hi @bob ready?');

  async function pick(file: Awaited<ReturnType<typeof paintPhoto>>['file']) {
    // The wait has to begin before the press, or the event could be missed. It is awaited only
    // afterwards, since the press is what causes it.
    const picker = ada.page.waitForEvent('filechooser');
    await ada.press('Send a photo');
    await (await picker).setFiles(file);
  }
  await pick({ name: 'photo.heic', mimeType: 'image/heic', buffer: Buffer.from('unknown') });
  await ada.sees("This file isn't a photo we can send.");
  await ada.page.route('**/api/**', (route) => route.abort());
  await pick((await paintPhoto(ada.page, 200, 2400, 1800)).file);
  await ada.button('Remove photo').waitFor();
  await write(ada, 'My notes');
  await ada.page.getByRole('img', { name: 'Sending' }).waitFor();
  // The app doesn't wait until the outbox is written, so the test has to.
  await expect.poll(() => isOnDisk(ada, 'My notes')).toBe(true);
  // Loads the app anew while its requests still fail, so the waiting message can only come from
  // the disk.
  await ada.open('/friends');
  await ada.press(/^Study Squad/);
  await ada.page.getByRole('tab', { name: 'Members' }).click();
  await ada.sees('Try again');
  await ada.press(/^Open chat/);
  await expect(bubble(ada, 'My notes')).toHaveAccessibleName(/, Sending$/);
  await expect(bubble(ada, 'Almost')).toBeVisible();
  await ada.page.unrouteAll();
  // Opens the start page and not the chat: the waiting message has to be sent even if nobody opens
  // its chat.
  await ada.open('/');

  const photo = (await openPhoto(bob)).locator('img');
  // The picked photo was 2400 pixels wide, so it was scaled down on its way.
  await expect(photo).toHaveJSProperty('naturalWidth', 1600);
  const download = bob.page.waitForEvent('download');
  await bob.press('Save');
  expect((await download).suggestedFilename()).toMatch(/^Marlevo-[0-9a-f]{12}\.jpg$/);
  await bob.page.keyboard.press('Escape');
  // The message waited through a restart, and still must arrive once, not twice.
  await expect(bubble(bob, 'My notes')).toHaveCount(1);

  // The swipe must not open the photo.
  await swipe(bob, bob.button('Photo'));
  await write(bob, 'shit');
  await bob.sees(/words that aren't allowed.*Tap it/);
  // Holding a refused message removes it instead of opening the menu, so this waits for the bubble
  // to go.
  await hold(bob, 'shit', () => expect(bubble(bob, 'shit')).toHaveCount(0));

  // Deleted directly on the server while bob has the chat open, so his app has to notice it
  // without any action of his.
  ada.server.groups.deleteGroup(group.id);
  await bob.sees(/no longer in this group/);
});

test('a long chat opens at the first unread message, and loads older ones up to its start', async () => {
  const app = await openApp(await device());
  const [cleo, dan] = [await student(app.server, 'cleo'), await student(app.server, 'dan')];
  const { id } = await groupOf(cleo, dan);
  // cleo has read these 120, and the 40 that follow are unread. The chat must open at number 121
  // and leave her read position at 120.
  fillChat(app.server, id, [dan], 120);
  const { api } = await chatter(cleo, id);
  await api.read(id, 120);
  fillChat(app.server, id, [dan], 40);
  await app.signIn(cleo.email);
  await app.open(`/groups/chat/${id}`);
  await expect(app.page.getByText('40 unread messages')).toBeInViewport();
  expect((await api.first(id, 1)).me.readSeq).toBe(120);

  await app.page.mouse.move(200, 400);
  // Older messages are loaded in the course of scrolling, so the number of turns isn't known
  // beforehand. Each attempt turns the wheel once and looks briefly for the start of the chat.
  await expect(async () => {
    await app.page.mouse.wheel(0, -1500);
    await expect(app.page.getByText(/^This is the start/)).toBeInViewport({ timeout: 300 });
  }).toPass({ timeout: 60_000 });
  await app.press('Go to the newest message');
  await expect(bubble(app, 'Message 160')).toBeInViewport();
  await expect.poll(async () => (await api.first(id, 1)).me.readSeq).toBe(160);

  // A message that arrives while the reader is further up stays unread, like all later ones.
  const { say } = await chatter(dan, id);
  await app.page.mouse.wheel(0, -1500);
  await app.button('Go to the newest message').waitFor();
  await say('Anyone?');
  // Makes sure that the message has reached the app while the reader is further up. Otherwise it
  // could count as unread merely because it came after she had left.
  await expect.poll(() => isOnDisk(app, 'Anyone?')).toBe(true);
  await app.open('/friends');
  fillChat(app.server, id, [dan], 40);
  await app.press(/^Study Squad/);
  await app.press(/^Open chat/);
  // "Anyone?" is number 161 and the 40 others end at 201. All 41 are unread, although the app had
  // received the first one while the chat was open.
  await expect(app.page.getByText('41 unread messages')).toBeInViewport();
  await expect(bubble(app, 'Anyone?')).toBeInViewport();
  expect((await api.first(id, 1)).me.readSeq).toBe(160);
  await app.press('Go to the newest message');
  await expect.poll(async () => (await api.first(id, 1)).me.readSeq).toBe(201);
  await say('Still there?');
  await expect(bubble(app, 'Still there?')).toBeInViewport({ ratio: 1 });
  await hold(app, 'Still there?');
  // The newest message is at the bottom edge, where a menu has the least room below it.
  await expect(app.page.getByRole('menu')).toBeInViewport({ ratio: 1 });
});

test('a reader further up comes down to the newest message, even if others wrote meanwhile', async () => {
  const app = await openApp(await device());
  const [cleo, dan] = [await student(app.server, 'cleo'), await student(app.server, 'dan')];
  const { id } = await groupOf(cleo, dan);
  fillChat(app.server, id, [dan], 40);
  const { api } = await chatter(cleo, id);
  await api.read(id, 40);
  const { say } = await chatter(dan, id);
  await app.signIn(cleo.email);
  await app.open(`/groups/chat/${id}`);
  await expect(bubble(app, 'Message 40')).toBeInViewport();
  // Three ways down, each tried after twelve new messages. With the first two, the last of those
  // twelve is the newest; with the third, it's the reader's own answer.
  for (const [way, newest, comeDown] of [
    ['Button', 'Button 12', () => app.press('Go to the newest message')],
    ['Wheel', 'Wheel 12', () => app.page.mouse.wheel(0, 5000)],
    ['Answer', 'Here I am', () => write(app, 'Here I am')],
  ] as const) {
    await app.page.mouse.move(200, 400);
    await app.page.mouse.wheel(0, -1500);
    await app.button('Go to the newest message').waitFor();
    for (let count = 1; count <= 12; count++) await say(`${way} ${count}`);
    // The reader may come down only after the app has all twelve, or the way down would be tested
    // with fewer messages.
    await expect.poll(() => isOnDisk(app, `${way} 12`)).toBe(true);
    await comeDown();
    await expect
      .poll(async () => {
        const { messages, me } = await api.first(id, 1);
        // The server has to have the expected newest message, and the reader must have read up to
        // exactly that one.
        return messages[0]?.text === newest && me.readSeq === messages[0].seq;
      })
      .toBe(true);
    await expect(bubble(app, newest)).toBeInViewport({ ratio: 1 });
  }
});

test('a first message written offline is shown both while it waits and after it was sent', async () => {
  const app = await openApp(await device());
  const [kim, lee] = [await student(app.server, 'kim'), await student(app.server, 'lee')];
  const { id } = await groupOf(kim, lee);
  fillChat(app.server, id, [lee], 4);
  await (await chatter(kim, id)).api.read(id, 4);
  await app.signIn(kim.email);
  await app.open('/friends');
  await app.button('Study Squad').waitFor();
  // Blocks the chat only after the list of groups was loaded, so the group can be opened but its
  // messages can't be fetched.
  await app.page.route('**/chat/**', (route) => route.abort());
  await app.press('Study Squad');
  await app.press(/^Open chat/);
  await write(app, 'Anybody here?');
  await expect(bubble(app, /Anybody here.*Sending/)).toBeInViewport({ ratio: 1 });
  await app.page.unrouteAll();
  // Only the server has this message so far, so its appearance shows that the connection works
  // again.
  await expect(bubble(app, 'Message 4')).toBeVisible();
  await expect(bubble(app, /Anybody here/)).not.toHaveAccessibleName(/Sending/);
  // The waiting copy has to turn into the sent message. Two bubbles would mean that both are
  // shown.
  await expect(bubble(app, /Anybody here/)).toHaveCount(1);
});

test('the list keeps its place for a reader further up while older and missed messages are loaded', async () => {
  const app = await openApp(await device());
  const [cleo, dan] = [await student(app.server, 'cleo'), await student(app.server, 'dan')];
  const { id } = await groupOf(cleo, dan);
  const { api } = await chatter(cleo, id);
  fillChat(app.server, id, [dan], 1);
  await api.read(id, 1);
  // Of the 230 messages only the first is read, so the first unread one is far above those that
  // are loaded at first.
  fillChat(app.server, id, [dan], 229);
  await app.signIn(cleo.email);
  await app.open(`/groups/chat/${id}`);
  // The line above the unread messages moves up with each older page that is loaded.
  await expect.poll(() => isOnDisk(app, 'Message 131')).toBe(true);
  // A fixed pause, because the test is that nothing moves, and there is no event for that.
  await app.page.waitForTimeout(500);
  await expect(bubble(app, 'Message 181,')).toBeInViewport({ ratio: 1 });

  await app.press('Go to the newest message');
  await expect.poll(async () => (await api.first(id, 1)).me.readSeq).toBe(230);
  await app.page.mouse.move(200, 400);
  await app.page.mouse.wheel(0, -200);
  await app.page.waitForTimeout(500);
  const { y } = (await bubble(app, 'Message 220,').boundingBox())!;
  fillChat(app.server, id, [dan], 40);
  // The messages were added before the connection broke. The app has to connect again and fetch
  // what it missed, as after a loss of network.
  app.server.dropSockets();
  await app.button('Go to the newest message').waitFor();
  await app.page.waitForTimeout(500);
  // Even a shift by one pixel fails: 40 messages were added below, and the place of the one being
  // read must be the same.
  expect((await bubble(app, 'Message 220,').boundingBox())!.y).toBe(y);
  expect((await api.first(id, 1)).me.readSeq).toBe(230);

  await app.press('Go to the newest message');
  await expect.poll(async () => (await api.first(id, 1)).me.readSeq).toBe(270);
  // This time the reader is at the bottom with everything read up to 270. The list must stop at
  // the first missed message, 271, and not run on to number 300.
  fillChat(app.server, id, [dan], 30);
  app.server.dropSockets();
  await expect(app.page.getByText('30 unread messages')).toBeInViewport();
  await expect(bubble(app, 'Message 271,')).toBeInViewport({ ratio: 1 });
});

test('a chat whose files were damaged still stores what is written offline', async () => {
  const app = await openApp(await device());
  const [gus, hal] = [await student(app.server, 'gus'), await student(app.server, 'hal')];
  const { id } = await groupOf(gus, hal);
  fillChat(app.server, id, [hal], 3);
  await chatter(gus, id);
  await app.signIn(gus.email);
  const chat = `/groups/chat/${id}`;
  await app.open(chat);
  await expect.poll(() => isOnDisk(app, 'Message 3')).toBe(true);

  // A page of the same origin sees the same storage but doesn't run the app, which could hold the
  // files open.
  await app.page.goto('/favicon.ico');
  await app.page.evaluate(async () => {
    const folder = await (await navigator.storage.getDirectory()).getDirectoryHandle('expo-sqlite');
    for await (const file of (
      folder as unknown as { values(): AsyncIterable<FileSystemFileHandle> }
    ).values()) {
      // A stored file begins with the path of its database, which is how the chat's is told from
      // the others.
      if (!(await (await file.getFile()).text()).startsWith('/Chat.db')) continue;
      const writer = await file.createWritable({ keepExistingData: true });
      // The database itself begins at byte 4096. These 120 bytes cover the whole 100-byte header
      // of SQLite, so it can't be opened as a database any more, while the rest of the file is
      // kept.
      await writer.write({ type: 'write', position: 4096, data: 'damage'.repeat(20) });
      await writer.close();
    }
  });
  await app.open(chat);
  // The server still has the message, so the app can fetch it again. What is written offline below
  // has no such second source.
  await expect(bubble(app, 'Message 3')).toBeVisible();
  await app.page.route('**/api/**', (route) => route.abort());
  await write(app, 'My notes');
  await expect.poll(() => isOnDisk(app, 'My notes')).toBe(true);
  // Requests still fail, so the message in the newly loaded page can only come from the disk.
  await app.open(chat);
  await expect(bubble(app, 'My notes').getByRole('img', { name: 'Sending' })).toBeVisible();
});

test('a member can reply by swipe and use the menu by keyboard, and no unread badge is left behind', async () => {
  const app = await openApp({ ...(await device()), size: { width: 360, height: 640 } });
  const { page } = app;
  const [eve, finn] = [await student(app.server, 'eve'), await student(app.server, 'finn')];
  const { id } = await groupOf(eve, finn);
  fillChat(app.server, id, [eve, finn], 30);
  await (await chatter(eve, id)).api.read(id, 30);
  // This is number 31, and eve has read up to 30, which gives the single unread message that the
  // list must show.
  await (await chatter(finn, id)).say('About that one', { replyTo: 5 });
  await app.signIn(eve.email);
  await app.open('/friends');
  await app.press(/Study Squad.*1 unread/);
  await app.press(/^Open chat/);

  // The button in the bubble is the quote, and leads to the quoted message.
  await bubble(app, 'About that one').getByRole('button').click();
  await expect(bubble(app, 'Message 5,')).toBeInViewport({ ratio: 1 });
  await app.press('Go to the newest message');
  await expect(bubble(app, 'About that one')).toBeInViewport({ ratio: 1 });

  await swipe(app, bubble(app, 'About that one'));
  // The composer shrinks while the list grows, and a double tap on Send leaves the cursor in the composer.
  for (const text of ['One', 'Two\nlines\nmore', 'Three']) {
    // Goes to whatever has the focus. From the second round on, it works only if the cursor stayed
    // in the composer after the message before was sent.
    await page.keyboard.insertText(text);
    await (text === 'Two\nlines\nmore' ? page.keyboard.press('Enter') : app.button('Send').dblclick());
    // The first three letters are enough to tell the messages apart, and avoid the line breaks of
    // the second one.
    await expect(bubble(app, `You, ${text.slice(0, 3)}`)).toBeInViewport({ ratio: 1 });
  }
  // The swipe applies to the first message sent after it, so that one has to carry the quote.
  await expect(bubble(app, 'You, One')).toContainText('About that one');

  await bubble(app, 'finn, About').press('ArrowLeft');
  await expect(page.getByRole('menuitem').first()).toBeFocused();
  await page.keyboard.press('Enter');
  await app.button(/👍.*1 person/).waitFor();
  // After a choice by keyboard the focus must be back on the bubble. The next key press relies on
  // it.
  await expect(bubble(app, 'finn, About')).toBeFocused();
  await page.keyboard.press('ArrowLeft');
  await app.press('More options');
  await app.press(/^Block/);
  await app.press('Block');
  await bubble(app, 'Blocked message').first().waitFor();
  await swipe(app, bubble(app, 'Blocked message').last());
  // The text of a blocked member must be gone everywhere: from the bubble, from the quote in "You,
  // One" and from the reply that the swipe has just begun.
  await expect(page.getByText('About that one')).toHaveCount(0);
  // Pressing the quote shows its hidden text again.
  await bubble(app, 'You, One').getByRole('button').click();
  await expect(bubble(app, 'You, One')).toContainText('About that one');

  await app.press('Go back');
  // The name has to match exactly. Earlier a pattern was needed because the name also held the
  // number of unread messages, so the plain name means that no badge is left.
  await app.button('Open chat').waitFor();
  await app.press('Go back');
  await app.button('Study Squad').waitFor();
});

test('the narrowest phone shows all reactions, and albums whole', async () => {
  const app = await openApp({ ...(await device()), size: { width: 320, height: 568 } });
  const ida = await student(app.server, 'ida');
  const { id } = await groupOf(ida);
  const { api, say } = await chatter(ida, id);
  const { file, ...image } = await paintPhoto(app.page, 20);
  for (const index of [0, 1, 2]) {
    const { name } = await api.uploadImage(id, new Uint8Array(file.buffer).buffer);
    // The ids are made from the same 32 letters and differ only by the index. That makes the three
    // messages one album, shown as one bubble with three buttons.
    await say('', { clientId: albumClientId('b'.repeat(32), index), image: { ...image, name } });
  }
  await say('My notes');
  await app.signIn(ida.email);
  await app.open(`/groups/chat/${id}`);
  const photos = bubble(app, 'You, Photo');
  await expect(photos.getByRole('button')).toHaveCount(3);
  const { x, width } = (await photos.boundingBox())!;
  for (const photo of await photos.getByRole('button').all()) {
    const place = (await photo.boundingBox())!;
    // Compares with the edges of the bubble, as a photo could be cut off there and still lie
    // within the screen.
    expect(place.x).toBeGreaterThan(x);
    expect(place.x + place.width).toBeLessThan(x + width);
  }
  await hold(app, 'My notes');
  const reactions = app.page.getByRole('menuitem');
  await expect(reactions).toHaveCount(8);
  for (const reaction of await reactions.all()) await expect(reaction).toBeInViewport({ ratio: 1 });
});

test('a message deleted for everyone also disappears from the reply and the photo viewer, and an album is saved and reported whole', async () => {
  const app = await openApp(await device());
  const [gus, hal] = [await student(app.server, 'gus'), await student(app.server, 'hal')];
  const { id } = await groupOf(gus, hal);
  const { api, say } = await chatter(hal, id);
  const { file, ...image } = await paintPhoto(app.page, 20);
  // The image has to be uploaded first, since the message refers to it by the name that the server
  // returns.
  const post = async (clientId: string) => {
    const { name } = await api.uploadImage(id, new Uint8Array(file.buffer).buffer);
    return say('', { clientId, image: { ...image, name } });
  };
  const photo = await post('single');
  const secret = await say('My secret');
  await app.signIn(gus.email);
  await app.open(`/groups/chat/${id}`);

  await hold(app, 'My secret');
  await app.press('Reply');
  await app.sees('Replying to hal');
  // Deleted by its writer while gus is replying to it. The text must vanish from the composer as
  // well as from the list.
  await api.remove(id, secret.seq);
  await expect(app.page.getByText('My secret')).toHaveCount(0);

  const viewer = await openPhoto(app);
  await api.remove(id, photo.seq);
  await expect(viewer).toHaveCount(0);

  const album = [];
  for (const index of [0, 1, 2]) album.push(await post(albumClientId('a'.repeat(32), index)));
  const login = { contentType: 'text/html', body: 'Please sign in' };
  // Answers one image request with a web page, as the login page of a public network would, and
  // with status 200. The app has to see that this isn't a photo. Later requests pass through.
  await app.page.route('**/images/**', (route) => route.fulfill(login), { times: 1 });
  await bubble(app, 'hal, Photo').press('ArrowLeft');
  await app.press('Save');
  await app.sees("Couldn't save the photo");
  await bubble(app, 'hal, Photo').press('ArrowLeft');
  await app.press('More options');
  await app.press('Report');
  // The first press chooses the menu item, and this one confirms it.
  await app.press('Report');
  await app.sees("Thanks. We'll review it.");
  const reports = app.server.context.db.all<{ seq: number }>('SELECT seq FROM chat_reports ORDER BY seq');
  // One report in the app has to become one on the server for each of the three photos, and for no
  // other message.
  expect(reports).toEqual(album.map(({ seq }) => ({ seq })));

  await bubble(app, 'hal, Photo').press('ArrowRight');
  await app.sees('Replying to hal');
  await hal.send('DELETE', '/api/me');
  // The name must also disappear from the reply that was just begun, not only from the messages.
  await expect(app.page.getByText(/hal$/)).toHaveCount(0);
  // The single photo, the secret and the three photos of the album: once deleted, the album is no
  // longer joined in one bubble.
  await expect(bubble(app, 'Deleted account, This message was deleted')).toHaveCount(5);
});

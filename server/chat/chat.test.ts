/*
 * Runs the chat API end to end against a real test server, with several signed-in users sharing
 * one group and a stranger outside it. Each test calls setUp for a server and group of its own, so
 * no state passes between tests. Most checks go through a user's API calls and compare refusal
 * codes; some reach into server.context to see the stored rows or to run work that no route
 * offers. Tests about syncing note the chat's rev first, make changes, and then ask for what came
 * after that rev.
 */
import { randomUUID } from 'node:crypto';
import { existsSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { albumClientId, CHAT_IMAGE_MAX_BYTES, KEEP_LOCAL, THUMB_PREFIX } from '@/chat/rules';
import { DAY_MS, MINUTE_MS } from '@/core/time';
import type { GroupDetail } from '@/groups/records';
import { chatter, fillChat, JPEG, jpegOf } from '../testing/testChat';
import { groupOf, publicGroupOf, student } from '../testing/testGroups';
import { startTestServer } from '../testing/testServer';
import { removeMessage, reportedMessages, restoreMessage } from './review';

/**
 * Turns a refusal into a plain value: 'ok' if the call resolves, otherwise the error's code. Tests
 * can then compare whole lists of outcomes without a try block for each.
 */
const outcome = (call: Promise<unknown>) =>
  call.then(
    () => 'ok',
    (error) => error.code,
  );

/**
 * Ada creates the group, so she has rights in it that the other three lack. The stranger gets a
 * chat client for the same group id without ever being added.
 */
async function setUp(makeGroup = groupOf) {
  // The server asks for the time through a function that reads this object, so a test moves time
  // by assigning to clock.now.
  const clock = { now: Date.UTC(2026, 2, 11, 12) };
  const server = await startTestServer({ now: () => clock.now });
  onTestFinished(() => server.close());
  const users = await Promise.all(['ada', 'bob', 'cleo', 'dan'].map((name) => student(server, name)));
  const { id } = await makeGroup(users[0]!, ...users.slice(1));
  const [ada, bob, cleo, dan] = await Promise.all(users.map((user) => chatter(user, id)));
  const stranger = await chatter(await student(server, 'eve'), id);
  return { server, clock, id, ada: ada!, bob: bob!, cleo: cleo!, dan: dan!, stranger };
}

test('a public group refuses links, photos, fast posting and repeats, and shows no real names', async () => {
  const { clock, id, ada } = await setUp(publicGroupOf);
  await ada.send('PATCH', '/api/me', { displayName: 'Ada Lovelace' });
  // Each case has the minutes to move the clock, the text to send, and the outcome. The moves add
  // up: 'hello' is accepted at minutes 10, 11 and 12, and refused at 13 as the fourth in a row.
  // The refused texts at minute 10 don't start slow mode, or the first 'hello' would fail.
  const cases = [
    [0, 'hello', 'new_member_cooldown'],
    [10, 'see notes.io', 'link_not_allowed'],
    [0, 'x'.repeat(501), 'too_long'],
    [0, ' \u200b', 'empty_message'],
    [0, 'hello', 'ok'],
    [0, 'again', 'slow_mode'],
    [1, 'hello', 'ok'],
    [1, 'hello', 'ok'],
    [1, 'hello', 'duplicate_spam'],
    // The server's clock was ahead, and has just been set back.
    [-120, 'hello', 'ok'],
    [0, 'again', 'slow_mode'],
  ] as const;
  for (const [minutes, text, expected] of cases) {
    clock.now += minutes * MINUTE_MS;
    expect(await outcome(ada.say(text)), text).toBe(expected);
  }
  // The cooldown and slow mode can't explain this refusal, because the code is the one for photos.
  expect(await outcome(ada.api.uploadImage(id, JPEG))).toBe('images_not_allowed');
  expect(JSON.stringify(await ada.api.first(id))).not.toContain('Lovelace');
});

test('a text that would take long to process is refused at once', async () => {
  const { ada } = await setUp();
  // CPU time of this thread, in microseconds, so the limit below is 0.1 seconds. Time spent
  // waiting for other processes doesn't count, which keeps the result steady on a busy machine.
  const start = process.threadCpuUsage();
  // These are 30,000 combining marks without a base letter, each pair in the reverse of Unicode's
  // canonical order. Normalising the text would mean sorting them all, so the length has to be
  // checked before that.
  expect(await outcome(ada.say('\u0301\u0323'.repeat(15_000)))).toBe('too_long');
  expect(process.threadCpuUsage(start).user).toBeLessThan(100_000);
});

test('a stranger can do nothing in a group’s chat', async () => {
  const { id, ada, stranger } = await setUp();
  // A real message, so that the calls with a seq can't fail merely because there is nothing to
  // find.
  const { seq } = await ada.say('ours');
  const { api } = stranger;
  const calls = [
    ...[api.first(id), api.sync(id, 0), api.ticket(id), api.members(id, ''), api.uploadImage(id, JPEG)],
    ...[api.react(id, seq, '👍'), api.remove(id, seq), api.report(id, seq), stranger.say('hi')],
  ];
  // The set folds equal outcomes into one, so a single call with another result adds an element
  // and fails the test.
  expect(new Set(await Promise.all(calls.map(outcome)))).toEqual(new Set(['not_found']));
});

test('a photo is checked, belongs to its uploader, is served only to members, and is deleted with its message', async () => {
  const { server, clock, id, ada, bob, stranger } = await setUp();
  const upload = (bytes: ArrayBuffer) => outcome(ada.api.uploadImage(id, bytes));
  expect(await upload(new TextEncoder().encode('<svg onload="">').buffer)).toBe('invalid_image');
  // The buffer isn't a JPEG either, so this code shows that the size is checked before the
  // content.
  expect(await upload(new ArrayBuffer(CHAT_IMAGE_MAX_BYTES + 1))).toBe('image_too_large');

  // 65,535 is the largest number that a two-byte size field in a JPEG header can hold.
  expect(await upload(jpegOf(65_535, 3))).toBe('invalid_image');

  const image = { name: (await ada.api.uploadImage(id, JPEG)).name, w: 4, h: 3 };
  // Bob is a member but didn't upload the photo. His attempt must not use it up, since Ada sends
  // it below.
  expect(await outcome(bob.say('', { image }))).toBe('invalid_image');
  const withThumb = (bytes: ArrayBuffer) => {
    const thumb = THUMB_PREFIX + Buffer.from(bytes).toString('base64');
    return ada.say('', { image: { ...image, thumb } });
  };
  // Browsers go by the bytes, whatever type the data URI names.
  const gif = new TextEncoder().encode('GIF89a').buffer;
  // The first two lie beyond the limits on either side: 49 is refused where 48 passes below, and
  // 16,000 where 800 passes.
  for (const bytes of [jpegOf(49, 3), jpegOf(48, 16_000), gif])
    expect(await outcome(withThumb(bytes))).toBe('invalid_request');
  const { seq } = await withThumb(jpegOf(48, 800));
  // Uses fetch directly, because the checks need the response's headers and status.
  const get = async (user: typeof ada) =>
    fetch(`${server.address}/api/groups/${id}/chat/images/${image.name}`, {
      headers: { Authorization: `Bearer ${await user.token()}` },
    });
  expect(Object.fromEntries((await get(bob)).headers)).toMatchObject({
    'content-type': 'image/jpeg',
    'x-content-type-options': 'nosniff',
  });
  expect((await get(stranger)).status).toBe(404);
  await ada.api.remove(id, seq);
  expect((await get(bob)).status).toBe(404);

  // Together with the photo sent above, this makes 20 accepted uploads, and the next one is
  // refused.
  for (let count = 1; count < 20; count++) await ada.api.uploadImage(id, JPEG);
  expect(await upload(JPEG)).toBe('image_quota');
  // The clock started at noon UTC, so half a day later it is midnight. Uploads work again then,
  // less than 24 hours after the others.
  clock.now += DAY_MS / 2;
  expect(await upload(JPEG)).toBe('ok');
});

test('the text of a deleted or hidden message also disappears from replies that quote it', async () => {
  const { server, id, ada, bob, cleo, dan } = await setUp();
  const [one, two] = [await bob.say('secret one'), await bob.say('secret two')];
  for (const { seq } of [one, two]) await cleo.say(`re ${seq}`, { replyTo: seq });
  // Taken after the replies and before the changes, so the sync below returns the four changed
  // messages and nothing else.
  const { rev } = await ada.api.first(id);

  expect(await outcome(cleo.api.remove(id, one.seq))).toBe('forbidden');
  await ada.api.remove(id, one.seq);
  const hidden = [];
  // Ada reports twice but counts once. The message is hidden at the report of the third different
  // member, Dan.
  for (const { api } of [ada, ada, cleo, dan]) hidden.push((await api.report(id, two.seq)).hidden);
  expect(hidden).toEqual([false, false, false, true]);

  // Changes come in order of rev, so each message is followed by the reply that quotes it. State 1
  // is a deleted message and 2 a hidden one.
  const changes = await dan.api.sync(id, rev);
  expect(changes).toMatchObject({
    messages: [{ state: 1 }, { reply: { state: 1 } }, { state: 2 }, { reply: { state: 2 } }],
  });
  expect(JSON.stringify(changes)).not.toContain('secret');
  // A device that claims a higher rev than the chat has reached can't be brought up to date by a
  // list of changes.
  expect(await dan.api.sync(id, 99)).toEqual({ reset: true });
  // The README's way to restore a backup also raises `rev`.
  server.context.db.run('UPDATE chat_messages SET rev = rev + 1000');
  expect(await dan.api.sync(id, rev)).toEqual({ reset: true });
});

test('a deleted account’s messages, photos and reactions disappear, also from chats saved on devices', async () => {
  const { server, id, ada, bob, cleo } = await setUp();
  const image = { name: (await ada.api.uploadImage(id, JPEG)).name, w: 4, h: 3 };
  const { seq } = await ada.say('secret words', { image });
  const answer = await bob.say('@ada indeed', { replyTo: seq });
  // Has no link to Ada, so the erasure must leave it exactly as it is, including its rev.
  const other = await bob.say('unrelated');
  for (const { api } of [ada, cleo]) await api.react(id, answer.seq, '👍');
  await bob.api.report(id, seq);
  // Ada leaves first, so the erasure has to find her messages in a group that she no longer
  // belongs to.
  await ada.send('POST', `/api/groups/${id}/leave`, {});
  const { rev } = await bob.api.first(id);
  await ada.send('DELETE', '/api/me');
  await server.context.leftovers.erase();

  expect(await bob.api.sync(id, rev)).toMatchObject({
    messages: [
      { seq, state: 1, text: '', image: null },
      {
        seq: answer.seq,
        text: '@ada indeed',
        reply: { text: '', state: 1 },
        reactions: { '👍': [cleo.profileId] },
      },
    ],
  });
  expect((await bob.api.first(id)).messages[0]).toEqual(other);
  expect(await outcome(bob.request(`/api/groups/${id}/chat/images/${image.name}`))).toBe('not_found');
  // Reads the raw rows, because the API would also blank the content of a deleted message that was
  // still stored.
  for (const table of ['chat_messages', 'chat_photos', 'chat_reports']) {
    const rows = JSON.stringify(server.context.db.all(`SELECT * FROM ${table}`));
    expect(rows).not.toMatch(new RegExp(`secret|${ada.profileId}|${image.name}`));
  }
});

test('reporting an album counts as one report, however many photos it has', async () => {
  const { id, ada, bob } = await setUp();
  const albums = Array.from({ length: 3 }, () => randomUUID().replaceAll('-', ''));
  for (const album of albums) {
    for (let index = 0; index < 10; index++) {
      // The client id ties a message to its album, so plain texts can stand in for photos. Bob
      // makes 30 reports for 3 albums, and all must be accepted.
      const { seq } = await ada.say(`${index}`, { clientId: albumClientId(album, index) });
      expect(await outcome(bob.api.report(id, seq))).toBe('ok');
    }
  }
});

test('a reviewer restores or removes reported messages', async () => {
  const { server, id, ada, bob, cleo, dan } = await setUp();
  const { db } = server.context;
  const image = { name: (await ada.api.uploadImage(id, JPEG)).name, w: 4, h: 3 };
  const reported = [await ada.say('fine'), await ada.say('foul', { image })];
  // Three different reporters are enough to hide both messages.
  for (const { api } of [bob, cleo, dan]) for (const { seq } of reported) await api.report(id, seq, 'rude');
  const { rev } = await bob.api.first(id);

  const folder = mkdtempSync(join(tmpdir(), 'marlevo-'));
  onTestFinished(() => rmSync(folder, { recursive: true, force: true }));
  // Listing also writes the reported photos into the folder, which is why the path can be checked
  // below.
  const [fine, foul] = reportedMessages(db, folder);
  expect([fine, foul]).toMatchObject([
    { sender: 'ada', text: 'fine', state: 'hidden', reports: 'rude; rude; rude' },
    { text: 'foul', photo: expect.stringContaining(image.name) },
  ]);
  expect(existsSync(foul!.photo!)).toBe(true);
  restoreMessage(db, String(fine?.id), server);
  removeMessage(db, String(foul?.id), server);
  expect(reportedMessages(db, folder)).toEqual([]);
  expect(existsSync(foul!.photo!)).toBe(false);
  // Once restored, a message stays visible and off the list when someone reports it again.
  expect(await bob.api.report(id, reported[0]!.seq)).toEqual({ hidden: false });
  expect(reportedMessages(db, folder)).toEqual([]);
  expect(await bob.api.sync(id, rev)).toMatchObject({
    messages: [
      { text: 'fine', state: 0 },
      { text: '', image: null, state: 3 },
    ],
  });

  const { seq } = await ada.say('hidden by accounts that are gone');
  for (const { api } of [bob, cleo, dan]) await api.report(id, seq);
  // With all three reporters gone, the message must still be listed, or nobody could restore it.
  for (const { send } of [bob, cleo, dan]) await send('DELETE', '/api/me');
  expect(reportedMessages(db, folder)).toMatchObject([{ text: 'hidden by accounts that are gone' }]);
});

test('the unread count has all messages since the read mark, except the member’s own and those of blocked members', async () => {
  const { server, id, ada, bob, cleo } = await setUp();
  // Names match regardless of case, and Eve isn't a member, so only Ada is mentioned.
  const { seq, mentions } = await bob.say('@Ada @eve look');
  expect(mentions).toEqual([ada.profileId]);
  for (const one of [ada, bob, cleo]) await one.say('more');
  const unread = async () => (await ada.request<GroupDetail>(`/api/groups/${id}`)).chatUnread;
  // Two messages from Bob and one from Cleo; Ada's own is left out.
  expect(await unread()).toBe(3);
  await ada.api.read(id, seq);
  // An older mark, as a second device might send, must not move the read mark back. Bob's 'more'
  // is then the one message left, as Cleo is blocked.
  await ada.api.read(id, 0);
  await ada.api.block(cleo.profileId);
  expect(await unread()).toBe(1);
  // More messages than a device keeps.
  fillChat(server, id, [bob], KEEP_LOCAL + 10);
  // All the added messages are Bob's and unread, so only the cap can keep the count at KEEP_LOCAL.
  expect(await unread()).toBe(KEEP_LOCAL);
});

/*
 * Drives the chat engine of a simulated phone against a running test server, and checks what the
 * view shows, what the cache keeps and what the server received. Most tests get a started room
 * from `setUp` and then steer it through `phone.faults`, where `request` can delay, reject or
 * count requests and `refuses` makes database statements fail. A fault stays in force until it is
 * replaced, even across a launch. Launching the same phone again stands for a restart of the app:
 * the new room has only the cache and the server to build on. Sockets and timers work in the
 * background, so their effects are polled with `soon`.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { CloudError } from '@/core/api';
import { MINUTE_MS, SECOND_MS } from '@/core/time';
import type { GroupSummary } from '@/groups/records';
import { chatter, fillChat, JPEG } from '../../../server/testing/testChat';
import { groupOf, join, publicGroupOf, student } from '../../../server/testing/testGroups';
import { startTestServer } from '../../../server/testing/testServer';
import { KEEP_LOCAL } from '../rules';
import { testPhone } from '../testing/testPhone';
import type { Room } from './room';

const PHOTO = { uri: 'photo', w: 4, h: 3 };

/**
 * Polls until `check` stops throwing, for at most 10 seconds. Use it for effects that no returned
 * promise covers, such as socket events and retries.
 */
const soon = (check: () => unknown) => vi.waitFor(check, { timeout: 10_000, interval: 10 });
const seqsOf = (room: Room) => room.getView().messages.map(({ seq }) => seq);
/**
 * The view lists the newest message first, so `downFrom(150, 50)` is 150 to 101, and `downFrom(3)`
 * is 3, 2, 1.
 */
const downFrom = (top: number, count = top) => Array.from({ length: count }, (_, index) => top - index);
const offline = () => Promise.reject(new CloudError(0, 'offline'));

/**
 * Holds a response back until the test calls `open`. A promise runs its executor at once, so
 * `open` is already the real resolver when the object is returned.
 */
function gate() {
  let open = () => {};
  const opened = new Promise<void>((resolve) => {
    open = resolve;
  });
  return { open, opened };
}

/**
 * Ada is the user of the phone, and Bob writes the `history`, numbered from 1. It exists before
 * the launch, so `room.start()` finds it on the server and not through a socket.
 */
async function setUp(history = 0) {
  const server = await startTestServer();
  const phone = testPhone(server);
  onTestFinished(() => {
    phone.switchOff();
    return server.close();
  });
  const users = [await student(server, 'ada'), await student(server, 'bob')] as const;
  const group = await groupOf(users[1], users[0]);
  const { id } = group;
  const [ada, bob] = [await chatter(users[0], id), await chatter(users[1], id)];
  fillChat(server, id, [bob], history);
  const app = await phone.launch(ada);
  const room = app.room(id);
  await room.start();
  return { server, phone, group, id, ada, bob, app, room };
}

test('a change of an old message leaves no gap in the view or the cache', async () => {
  const { phone, id, ada, bob, room } = await setUp(150);
  // The view holds 150 to 101, so message 20 is older than anything in it. `apply` puts such a
  // change into `core.unheld` instead of the view.
  await bob.api.react(id, 20, '🔥');
  await room.refresh();
  expect(seqsOf(room)).toEqual(downFrom(150, 50));

  // This room starts from the cache. Had message 20 been stored there alone, the numbers between
  // it and 101 could be missing after paging back.
  const next = (await phone.launch(ada)).room(id);
  await next.start();
  while (next.getView().more) await next.loadOlder();
  expect(seqsOf(next)).toEqual(downFrom(150));
  // Index 130 counts down from 150, which is message 20. The reaction must show although it
  // arrived before its message was in the view.
  expect(next.getView().messages[130]?.reactions).toEqual({ '🔥': [bob.profileId] });
});

test('a history longer than the cache loads completely, and its newest part opens offline', async () => {
  const { phone, id, ada, room } = await setUp(KEEP_LOCAL + 120);
  while (room.getView().more) await room.loadOlder();
  expect(seqsOf(room)).toEqual(downFrom(KEEP_LOCAL + 120));

  phone.faults.request = offline;
  const next = (await phone.launch(ada)).room(id);
  await next.start();
  // A fixed number of pages, because `more` stays true while the server's older messages can't be
  // reached. A loop on `more` would never end.
  for (let page = 0; page < 25; page++) await next.loadOlder();
  expect(next.getView()).toMatchObject({ status: 'ready', error: 'offline', more: true });
  expect(seqsOf(next)).toEqual(downFrom(KEEP_LOCAL + 120, KEEP_LOCAL));
});

test('an older page that arrives after a reset is dropped', async () => {
  const { server, phone, id, bob, room } = await setUp(120);
  const page = gate();
  // Only requests for an older page wait. They are sent once the gate opens, so the refresh
  // overtakes them.
  phone.faults.request = (path, send) => (path.includes('before=') ? page.opened.then(send) : send());
  // Not awaited here, because it can't finish before `page.open()`.
  const loading = room.loadOlder();
  fillChat(server, id, [bob], 600);
  await room.refresh();
  page.open();
  await loading;
  // The refresh moved the view to 720 to 671. Adding the late page, which ends at 70, would tear a
  // hole of 600 messages into it.
  expect(seqsOf(room)).toEqual(downFrom(720, 50));
});

test('an older page that failed loads once the server responds again, and the error disappears', async () => {
  const { phone, room } = await setUp(120);
  onTestFinished(room.attach());
  await soon(() => expect(room.getView().live).toBe(true));
  phone.faults.request = offline;
  await room.loadOlder();
  expect(room.getView()).toMatchObject({ error: 'offline', loadingOlder: false, live: true });
  phone.faults.request = undefined;
  // Nobody calls `loadOlder` again, so the second page, 70 to 21, has to come from the room's own
  // retry.
  await soon(() => expect(seqsOf(room)).toEqual(downFrom(120, 100)));
  expect(room.getView()).toMatchObject({ error: null, loadingOlder: false });
});

test('a refusal fails one message, any other error stops the queue, and no photo is uploaded twice', async () => {
  const { phone, id, ada, room } = await setUp();
  const uploads: string[] = [];
  // Photos get through, but posting fails with an error that isn't a refusal. The flush therefore
  // stops with the texts still waiting, while the missing photo has already failed its own
  // message.
  phone.faults.request = (path, send, method) => {
    if (path.endsWith('/images')) uploads.push(path);
    if (method !== 'POST' || !path.endsWith('/messages')) return send();
    return Promise.reject(new CloudError(401, 'signed_out'));
  };
  expect([room.send(' \n\u200b', null), room.send('x'.repeat(1001), null)]).toEqual([
    'empty_message',
    'too_long',
  ]);
  room.send('first', null, PHOTO);
  room.send('shit', null);
  room.send('lost', null, { ...PHOTO, uri: 'missing' });
  room.send('last', null);
  await room.flushOutbox();

  // A second upload would fail now and stop the queue before 'first'. That message can only arrive
  // if the name of its uploaded photo was stored with it.
  phone.faults.request = (path, send) => (path.endsWith('/images') ? offline() : send());
  const app = await phone.launch(ada);
  await app.chats.flushAllChatOutboxes();
  await soon(() => expect(seqsOf(app.room(id))).toHaveLength(2));
  const { messages, pending } = app.room(id).getView();
  expect(messages.map(({ text }) => text)).toEqual(['last', 'first']);
  // Both refused messages stay for the student to see, and neither kept 'last' from being sent.
  // 'lost' still has its error from before the restart.
  expect(pending.map(({ error }) => error)).toEqual(['message_blocked', 'image_missing']);
  expect(uploads).toHaveLength(1);
});

test('messages written offline for a public group are sent as fast as its slow mode allows', async () => {
  const begin = Date.now();
  let ahead = 0;
  // The server's time stands still until it refuses a message, and then runs as fast as the phone's timers.
  let refusedAt = Infinity;
  // Before a refusal, the difference is minus infinity, and `Math.max` turns it into 0.
  // Afterwards, 30 ms of real time move the server's clock by 3 seconds.
  const server = await startTestServer({
    now: () => begin + ahead + 100 * Math.max(0, Date.now() - refusedAt),
  });
  const phone = testPhone(server);
  onTestFinished(() => {
    phone.switchOff();
    return server.close();
  });
  const user = await student(server, 'ada');
  const { id } = await publicGroupOf(user);
  const ada = await chatter(user, id);
  ahead = 10 * MINUTE_MS;
  const offlineRoom = (await phone.launch(ada)).room(id);
  await offlineRoom.start();
  phone.faults.request = offline;
  const texts = ['one', 'two', 'three', 'four', 'five'];
  for (const text of texts) offlineRoom.send(text, null);
  await offlineRoom.flushOutbox();

  let tries = 0;
  // Counts each attempt to post, including refused ones. `Math.min` keeps the time of the first
  // failure, so a later one couldn't set the server's clock back.
  phone.faults.request = (path, send, method) => {
    tries += Number(method === 'POST' && path.endsWith('/messages'));
    return send().catch((error) => {
      refusedAt = Math.min(refusedAt, Date.now());
      throw error;
    });
  };
  // Another device sends a message first, so slow mode refuses the phone's first attempt.
  await ada.say('zero');
  const app = await phone.launch(ada);
  await app.chats.flushAllChatOutboxes();
  const room = app.room(id);
  await soon(() => expect(room.getView().pending).toEqual([]));
  expect(room.getView().messages.map(({ text }) => text)).toEqual(['zero', ...texts].reverse());
  // Five accepted posts and the one refusal caused by 'zero'. After each accepted post the outbox
  // waits by itself, so a higher count means that it sent too early.
  expect(tries).toBe(texts.length + 1);
});

/**
 * Runs once without faults, once for each database write, which then fails, and once on a full phone, where
 * everything fails for 2 seconds.
 */
test('what was read and written offline survives a kill of the app, and arrives once', async () => {
  const server = await startTestServer();
  onTestFinished(() => server.close());
  const bob = await student(server, 'bob');

  // Write number `nth` fails, counted from 1, so 0 lets all of them through. The number also names
  // the user, so each run needs its own.
  async function live(nth: number, fullMs = 0) {
    const user = await student(server, `ada${nth}`);
    const { id } = await groupOf(bob, user);
    const ada = await chatter(user, id);
    const { say } = await chatter(bob, id);
    const phone = testPhone(server);
    onTestFinished(phone.switchOff);
    const room = (await phone.launch(ada)).room(id);
    onTestFinished(room.attach());
    await room.start();
    await say('Read me');
    await soon(() => expect(seqsOf(room)).toEqual([1]));

    let writes = 0;
    let fullUntil = Date.now() + fullMs;
    // While the phone is full, the first condition already decides, and `writes` doesn't count.
    // Otherwise exactly one write fails, because the counter moves past `nth`.
    phone.faults.refuses = (sql) =>
      Date.now() < fullUntil || (/^(INSERT|DELETE)/.test(sql) && ++writes === nth);
    phone.faults.request = offline;
    room.markRead();
    room.send('one', null);
    room.send('two', null, PHOTO);
    // Even with a failed write, both messages and the mark must reach the cache before the app is
    // killed, so the engine has to repeat that write.
    await soon(async () => {
      expect(await phone.cache.readOutbox(id)).toHaveLength(2);
      expect(await phone.cache.readMark(id)).toBe(1);
    });
    const count = writes;
    phone.faults.request = undefined;
    // For the full phone, a second period of failures begins with the launch, so the first
    // attempts to read the outbox fail too.
    fullUntil = Date.now() + fullMs;
    const app = await phone.launch(ada);
    await app.chats.flushAllChatOutboxes();
    await soon(async () => {
      const { messages, me } = await ada.api.first(id, 10);
      expect(messages.map(({ text }) => text)).toEqual(['two', 'one', 'Read me']);
      expect(me.readSeq).toBeGreaterThan(0);
      // Nothing may be left to send, or the next launch would send it again.
      expect(await phone.cache.waitingGroups()).toEqual([]);
    });
    return count;
  }
  // The number of writes before the kill.
  const count = await live(0);
  // If the first run counted 6 writes, these are the runs 1 to 6, each with its own user, group
  // and phone. The full phone then gets number 7.
  await Promise.all(Array.from({ length: count }, (_, index) => live(index + 1)));
  await live(count + 1, 2 * SECOND_MS);
});

test('messages written after the server was restored from an older copy can be marked as read', async () => {
  const { server, bob, room, group, ada } = await setUp(10);
  onTestFinished(room.attach());
  const goBack = server.copy();
  const unread = async () => {
    const { groups } = await ada.request<{ groups: GroupSummary[] }>('/api/groups');
    return groups.find(({ id }) => id === group.id)?.chat?.unread;
  };
  // Waits for the newest message first, because `markRead` marks only up to what the view holds.
  async function readAll(newest: number): Promise<void> {
    await soon(() => expect(seqsOf(room)[0]).toBe(newest));
    room.markRead();
    await soon(async () => expect(await unread()).toBe(0));
  }
  for (const text of ['one', 'two', 'three']) await bob.say(text);
  await readAll(13);
  goBack();
  await room.refresh();
  await bob.say('four');
  // Makes sure that the 0 expected next comes from the new mark. Message 11 is below the 13 told
  // before, so the mark is only sent because `mark` lowers `told` to the server's `readSeq`.
  expect(await unread()).toBeGreaterThan(0);
  await readAll(11);
});

test("a finished upload doesn't bring back a photo over the quota; its text is sent, unless it had failed", async () => {
  const { phone, id, ada, room } = await setUp();
  room.send('Lost', null, { ...PHOTO, uri: 'missing' });
  await room.flushOutbox();
  for (let count = 0; count < 17; count++) await ada.api.uploadImage(id, JPEG);
  const refused = gate();
  room.subscribe(() => room.getView().photoQuota && refused.open());
  // A refusal throws at `send()` and passes at once, while successful uploads wait for the gate.
  // So the quota is hit first, and the finished uploads find their photos withdrawn.
  phone.faults.request = async (_path, send) => {
    const answer = await send();
    await refused.opened;
    return answer;
  };
  // Counts 0 and 4 get a text, and 1 to 3 are photos alone. Without their photos, those three have
  // nothing left to send and are discarded.
  for (let count = 0; count < 5; count++) room.send(count % 4 ? '' : `Look ${count}`, null, PHOTO);
  await room.flushOutbox();
  expect(room.getView()).toMatchObject({
    messages: [4, 0].map((count) => ({ text: `Look ${count}`, image: null })),
    pending: [{ text: 'Lost', image: null, status: 'failed' }],
    me: { imagesLeft: 0 },
  });
  expect(await phone.cache.readOutbox()).toMatchObject([{ text: 'Lost', image: null, status: 'failed' }]);
});

test('a failed reaction is undone, but not a deletion that arrived meanwhile', async () => {
  const { phone, id, bob, room } = await setUp(2);
  const answer = gate();
  phone.faults.request = (path, send) => (path.endsWith('/reaction') ? answer.opened.then(offline) : send());
  // `allSettled` takes both rejections, so neither counts as unhandled while the test goes on.
  const tries = Promise.allSettled([room.react(1, '👍'), room.react(2, '👍')]);
  expect(room.getView().messages[0]?.reactions).toHaveProperty('👍');
  await bob.api.remove(id, 1);
  await room.refresh();
  answer.open();
  expect((await tries).map(({ status }) => status)).toEqual(['rejected', 'rejected']);
  // Message 2 comes first and has lost its reaction. Message 1 keeps state 1 from the deletion, so
  // undoing must not put back the whole message from before the reaction.
  expect(room.getView().messages.map(({ state, reactions }) => [state, reactions])).toEqual([
    [0, {}],
    [1, {}],
  ]);
});

test('another user sees nothing of the previous one, even in an open room', async () => {
  const { phone, id, bob, room } = await setUp(3);
  room.attach();
  // Bob is a member too and could load the history from the server. Offline, anything that he sees
  // would come from Ada's cache.
  phone.faults.request = offline;
  room.send('mine', null);
  const next = (await phone.launch(bob)).room(id);
  await next.start();
  for (const one of [room, next])
    expect(one.getView()).toMatchObject({ messages: [], pending: [], me: null });
});

test('a removed member loses the chat at once, and has it back after joining again', async () => {
  const { server, phone, group, id, ada, app, room } = await setUp(3);
  room.attach();
  await soon(() => expect(room.getView().live).toBe(true));
  server.groups.removeMember(id, ada.profileId);
  await soon(() => expect(room.getView().status).toBe('gone'));
  expect(await phone.cache.readMessages(id, null, 50)).toEqual([]);

  // The old chat's screen is still open below the screens that lead to the new one.
  await join(ada, group);
  // `room` is closed for good after the removal, so the chat has to be asked for again, which
  // creates a new room.
  await app.room(id).start();
  expect(seqsOf(app.room(id))).toEqual([3, 2, 1]);
});

test('changed names and roles show up, even if nobody has written since', async () => {
  const { server, phone, group, id, ada, bob, room } = await setUp(3);
  const cleo = await student(server, 'cleo');
  await join(cleo, group);
  // Cleo never writes, so her name is needed only for her reaction.
  await (await chatter(cleo, id)).api.react(id, 1, '🔥');
  await room.refresh();
  const namesIn = ({ getView }: Room) =>
    [bob, cleo].map(({ profileId }) => getView().profiles[profileId]?.username);
  const rename = (user: typeof cleo, username: string) => user.send('PATCH', '/api/me', { username });
  expect(namesIn(room)).toEqual(['bob', 'cleo']);

  for (const user of [bob, cleo]) await rename(user, `${user.email.slice(0, 3)}_2`);
  const next = (await phone.launch(ada)).room(id);
  await next.start();
  // Renaming changes no message, so a start that only asked for new messages would still show the
  // cached names.
  expect(namesIn(next)).toEqual(['bob_2', 'cle_2']);

  onTestFinished(next.attach());
  await soon(() => expect(next.getView().live).toBe(true));
  for (const user of [cleo, bob]) await rename(user, `${user.email.slice(0, 3)}_3`);
  await bob.send('POST', `/api/groups/${id}/members/${ada.profileId}/role`, { role: 'admin' });
  await bob.send('PATCH', `/api/groups/${id}`, { name: 'Night Shift', emoji: null });
  await soon(() => {
    expect(namesIn(next)).toEqual(['bob_3', 'cle_3']);
    expect(next.getView().me).toMatchObject({ role: 'admin', group: { name: 'Night Shift', emoji: null } });
  });

  // Shows that the changes received through the socket were also stored, because this launch can't
  // ask the server.
  phone.faults.request = offline;
  const last = (await phone.launch(ada)).room(id);
  await last.start();
  expect(last.getView().me).toMatchObject({ role: 'admin', group: { name: 'Night Shift' } });
});

test('a member blocked on one device is also blocked in chats that are open on others', async () => {
  const { ada, bob, room } = await setUp();
  onTestFinished(room.attach());
  await soon(() => expect(room.getView().live).toBe(true));
  // Sent past the room, as another device would do it, so the open room can learn of it only from
  // the server.
  await ada.request(`/api/me/chat/blocks/${bob.profileId}`, { method: 'PUT' });
  await soon(() => expect(room.getView().me?.blocked).toEqual([bob.profileId]));
});

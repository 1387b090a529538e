/*
 * Tests how the host's verdicts reach a running server and what they leave behind. `setUp` starts
 * a server on a database file, with ada and ben in one group and its chat. Since the server is
 * running, `review` hands each verdict over through that file and waits until it is settled. One
 * test watches an open chat, the other searches the raw bytes of the database for traces of a
 * deleted account.
 */
import { existsSync, mkdtempSync, readdirSync, readFileSync, renameSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { testPhone } from '@/chat/testing/testPhone';
import { backUp } from './backup';
import { review } from './review';
import { chatter, JPEG } from './testing/testChat';
import { groupOf, startTimer, student } from './testing/testGroups';
import { startTestServer } from './testing/testServer';

async function setUp() {
  const folder = mkdtempSync(join(tmpdir(), 'marlevo-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const databaseFile = join(folder, 'server.db');
  const server = await startTestServer({ databaseFile });
  // The test may have closed the server itself.
  onTestFinished(() => server.close().catch(() => {}));
  const users = [await student(server, 'ada'), await student(server, 'ben')] as const;
  const { id } = await groupOf(users[1], users[0]);
  const [ada, ben] = [await chatter(users[0], id), await chatter(users[1], id)];
  return { server, folder, databaseFile, id, ada, ben };
}

test('a verdict on a message takes effect at once, also on devices that have the chat open', async () => {
  const { server, databaseFile, id, ada, ben } = await setUp();
  const phone = testPhone(server);
  onTestFinished(phone.switchOff);
  const image = { name: (await ada.api.uploadImage(id, JPEG)).name, w: 4, h: 3 };
  const { seq } = await ada.say('foul', { image });
  await ben.api.report(id, seq);
  const room = (await phone.launch(ben)).room(id);
  onTestFinished(room.attach());
  // If the message were removed before the room is live, its first load could already lack the
  // text, and nothing would show that open chats are informed.
  await expect.poll(() => room.getView().live).toBe(true);

  const { messages } = await review(databaseFile);
  expect(messages).toMatchObject([{ text: 'foul', photo: expect.stringContaining(image.name) }]);
  expect(existsSync(messages[0]!.photo!)).toBe(true);
  // `review` returns only after the server has settled the verdict, so the list needs no polling.
  expect(await review(databaseFile, 'remove', String(messages[0]!.id))).toMatchObject({ messages: [] });
  await expect.poll(() => room.getView().messages[0]).toMatchObject({ text: '', image: null });
  expect(room.getView().live).toBe(true);
});

test('nothing is left of an account that the host deletes, even after going back to a backup', async () => {
  const { server, folder, databaseFile, id, ada, ben } = await setUp();
  const image = { name: (await ada.api.uploadImage(id, JPEG)).name, w: 4, h: 3 };
  await ben.api.report(id, (await ada.say('hello from ada', { image })).seq);
  await ada.api.react(id, (await ben.say('stays')).seq, '👍');
  await startTimer(ada, Date.now());
  const copy = join(folder, 'backup.db');
  // Ada still has her account at this point, so the copy holds all that the verdict erases later.
  await backUp(databaseFile, copy);
  await ben.send('POST', `/api/groups/${id}/report/${ada.profileId}`, {});
  expect((await review(databaseFile)).messages).toHaveLength(1);

  await review(databaseFile, 'delete', ada.profileId);
  await expect(ada.request('/api/me')).rejects.toThrow('401');
  expect(readdirSync(folder)).not.toContain('reported-photos');
  // Recent changes may be in the write-ahead log only, so it is read too. `latin1` turns each byte
  // into one character, which makes binary files searchable.
  const stored = () => ['', '-wal'].map((end) => readFileSync(databaseFile + end, 'latin1')).join('');
  const traces = ['ada@', 'from ada', ada.profileId];
  // Ben's `stays` is the control: if it weren't found, the search itself would be broken.
  const found = () => [...traces, 'stays'].filter((trace) => stored().includes(trace));
  expect(found()).toEqual(['stays']);

  await server.close();
  // A log left over from the replaced database must not be applied to the copy.
  for (const end of ['', '-wal', '-shm']) rmSync(databaseFile + end, { force: true });
  renameSync(copy, databaseFile);
  expect(readFileSync(databaseFile, 'latin1')).toContain('from ada');
  const second = await startTestServer({ databaseFile });
  onTestFinished(second.close);
  await expect.poll(found).toEqual(['stays']);
});

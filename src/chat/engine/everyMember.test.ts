/*
 * Runs random but repeatable chat sessions against a test server, with three seats on faulty
 * connections and a fourth user who swaps in at sign-outs. After 150 steps the faults stop, and
 * the view of each seat must come to equal the server's messages. The log of written texts is then
 * compared with what was stored or failed, to find lost, doubled or reordered messages.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { CloudError } from '@/core/api';
import { messagesOf } from '../../../server/chat/messages';
import { chatter, fillChat } from '../../../server/testing/testChat';
import { groupOf, student } from '../../../server/testing/testGroups';
import { startTestServer, type TestUser } from '../../../server/testing/testServer';
import { REACTIONS } from '../rules';
import { testPhone } from '../testing/testPhone';

const SEEDS = Array.from({ length: Number(process.env.SEEDS ?? 4) }, (_, index) => index + 1);
const STEPS = 150;

/**
 * A multiplicative generator whose products stay below 2^53, so the arithmetic is exact. Seed 1
 * starts at 7919, its next state is 382258049, and `roll(3)` then gives 2, so the third seat moves
 * first.
 */
function seeded(seed: number) {
  let state = seed * 7919;
  return (below: number) => {
    state = (state * 48_271) % 2_147_483_647;
    return state % below;
  };
}

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

test.each(SEEDS)(
  'three members with bad connections end up with the same chat (seed %i)',
  { timeout: 60_000 },
  async (seed) => {
    const roll = seeded(seed);
    const server = await startTestServer();
    onTestFinished(() => server.close());
    const users = await Promise.all(['ada', 'bob', 'cleo', 'dan'].map((name) => student(server, name)));
    const { id } = await groupOf(users[0]!, ...users.slice(1));
    for (const user of users) await chatter(user, id);
    fillChat(server, id, users, 120);

    let isStormy = true;
    let spare = users[3]!;
    const written: { text: string; by: string; mayBeLost: boolean }[] = [];

    /**
     * Network faults have their own random numbers, so that a seed's members always do the same, however fast
     * the test runs.
     */
    async function seat(user: TestUser, place: number) {
      const rollFrame = seeded(seed * 10 + place);
      const rollRequest = seeded(seed * 10 + place + 5);
      const phone = testPhone(server, {
        skipsFrame: () => isStormy && rollFrame(5) === 0,
        async request(_path, send) {
          // Of 12 outcomes, 0 and 1 fail before the server gets the request, 2 loses the answer
          // after the server has acted, so a retry must not store a message twice, and 3 delays
          // the answer. Once the storm is over, -1 matches none of them.
          const fate = isStormy ? rollRequest(12) : -1;
          if (fate === 0) throw new CloudError(0, 'offline');
          if (fate === 1) throw new CloudError(500, 'server_error');
          const answer = await send();
          if (fate === 2) throw new CloudError(0, 'timeout');
          if (fate === 3) await pause(20);
          return answer;
        },
      });
      onTestFinished(phone.switchOff);
      async function open(who: TestUser) {
        const { chats, room } = await phone.launch(who);
        void chats.flushAllChatOutboxes();
        room(id).attach();
        return { user: who, room: room(id) };
      }
      return { open, ...(await open(user)) };
    }
    const seats = await Promise.all(users.slice(0, 3).map(seat));

    for (let step = 0; step < STEPS; step++) {
      const one = seats[roll(3)]!;
      const { room, user } = one;
      // The view is newest first, so this picks a `seq` from 1 to the newest one, or 1 if the view
      // is empty.
      const seq = 1 + roll(room.getView().messages[0]?.seq ?? 1);
      const move = roll(24);
      if (move < 12) {
        const text = `${move === 0 ? 'shit' : 'step'} ${step}`;
        room.send(text, null, move === 1 ? { uri: 'photo', w: 4, h: 3 } : null);
        written.push({ text, by: user.profileId, mayBeLost: false });
      } else if (move < 15) {
        const { api } = await chatter(spare, id);
        await api.react(id, seq, REACTIONS[roll(8)]!);
      } else if (move < 17) {
        room.react(room.getView().messages[0]?.seq ?? 0, REACTIONS[roll(8)]!).catch(() => {});
      } else if (move < 20) {
        void room.loadOlder();
      } else if (move === 20) {
        server.dropSockets();
      } else if (move < 23) {
        // Launches the same user again. `mayBeLost` stays as it was, so texts that weren't sent
        // yet must survive this.
        Object.assign(one, await one.open(user));
      } else {
        // Signing out drops messages that weren't sent yet.
        for (const entry of written) if (entry.by === user.profileId) entry.mayBeLost = true;
        Object.assign(one, await one.open(spare));
        spare = user;
      }
      await pause(roll(6));
    }

    isStormy = false;
    server.dropSockets();
    // Newest first, like the view. The limit of 1000 exceeds the 120 filled messages plus at most
    // 150 sent ones.
    const truth = () => messagesOf(server.context.db, id).before(Number.MAX_SAFE_INTEGER, 1000);
    await vi.waitFor(
      async () => {
        // Each attempt asks for a further older page, because a view must reach back to the first
        // message to equal the server's list.
        for (const { room } of seats) await room.loadOlder();
        for (const { room } of seats) {
          expect(room.getView().pending.filter(({ status }) => status === 'sending')).toEqual([]);
          expect(room.getView().messages).toEqual(truth());
        }
      },
      { timeout: 30_000 },
    );

    // Oldest first, without the 120 messages from `fillChat`.
    const stored = truth().reverse().slice(120);
    const failed = seats.flatMap(({ room }) => room.getView().pending.map(({ text }) => text));
    for (const { text, by, mayBeLost } of written) {
      // The step number makes each text unique, so a single matching sender shows that it was
      // stored once and by the right user.
      const senders = stored.filter((message) => message.text === text).map(({ sender }) => sender);
      if (senders.length > 0) expect(senders, text).toEqual([by]);
      else if (!mayBeLost) expect(failed).toContain(text);
    }
    expect(failed.filter((text) => !text.startsWith('shit'))).toEqual([]);
    for (const { profileId } of users) {
      // Both prefixes take five characters with the space, so `step 42` gives 42. The numbers must
      // rise, as each author's messages have to be stored in the order of writing.
      const own = stored
        .filter(({ sender }) => sender === profileId)
        .map(({ text }) => Number(text.slice(5)));
      expect(own).toEqual([...own].sort((a, b) => a - b));
    }
  },
);

/*
 * Tests that an action takes effect once on the server even if its answers go wrong and it has to
 * be repeated. The app's own client code runs against a test server through a replaced `fetch`,
 * and the shared variable `wrong` decides what happens to each answer. Time is faked, so work that
 * waits on timers has to go through `soon`, which moves the clock. The first test repeats the
 * action by hand, the second leaves the repeating to the chat room.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createOwnIdentity } from '@/account/identity/ownIdentity';
import { testPhone } from '@/chat/testing/testPhone';
import { cloudRequest, setCloudTokenGetter } from '@/core/api';
import { SERVER_MARK } from '@/core/wire';
import { groupApi } from '@/groups/groupApi';
import { groupOf, student } from '../../server/testing/testGroups';
import { startTestServer, type TestServer, type TestUser } from '../../server/testing/testServer';
import { WRONG_ANSWERS, type WrongAnswer } from '../../server/testing/wrongAnswers';

let server: TestServer;
let ada: TestUser;
let ben: TestUser;
let groupId: string;
/**
 * Read at each request, so a test can switch the fault on and off while it runs. Undefined means
 * that answers pass through as they are.
 */
let wrong: WrongAnswer | undefined;

beforeEach(async () => {
  server = await startTestServer();
  [ada, ben] = [await student(server, 'ada'), await student(server, 'ben')];
  groupId = (await groupOf(ada, ben)).id;
  setCloudTokenGetter(ada.token);
  vi.stubGlobal('fetch', (url: string, init: RequestInit) => {
    const { pathname, search } = new URL(url);
    // Without the client's abort signal, a request that the client gives up on still runs to its
    // end on the server.
    const answer = () => server.ask(pathname + search, { ...init, signal: null });
    return wrong ? wrong(answer) : answer();
  });
  // `setImmediate` is left real, since `soon` needs it to let other work proceed while the clock
  // is faked.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'] });
});

afterEach(async () => {
  wrong = undefined;
  setCloudTokenGetter(null);
  vi.useRealTimers();
  vi.unstubAllGlobals();
  await server.close();
});

/** Advances the fake timers until the work is done. */
async function soon<Result>(work: Promise<Result>): Promise<Result> {
  let isDone = false;
  const end = () => {
    isDone = true;
  };
  // Handles both outcomes, so the loop also ends on a failure. The caller still gets that failure
  // from the returned promise.
  work.then(end, end);
  while (!isDone) {
    // Lets pending callbacks run before the clock moves on by 50 ms. A wait of 60,000 ms takes
    // about 1,200 rounds.
    await new Promise(setImmediate);
    vi.advanceTimersByTime(50);
  }
  return work;
}

const EVE = 'eve@example.org';
const { client } = createOwnIdentity(() => {});
/**
 * The sign-in client hands back its error in the result. Throwing it makes these actions fail like
 * the others, as `rejects.toThrow` expects.
 */
const accepted = async (step: Promise<{ error?: unknown }>) => {
  const { error } = await step;
  if (error) throw error;
};
const rowsOf = (table: string) => server.context.db.all(`SELECT * FROM ${table}`).length;
const members = () => rowsOf('group_members');

/** Each action is repeated until it works. By then, the count on the server has to have changed by `more`. */
const presses: Record<string, [press: () => Promise<unknown>, count: () => number, more: number]> = {
  'a new group': [() => groupApi.create('Squad', '🚀'), () => rowsOf('groups'), 1],
  'leaving a group': [() => groupApi.leave(groupId), members, -1],
  'the end of a group': [() => groupApi.deleteGroup(groupId), members, -2],
  'removing a member': [() => groupApi.remove(groupId, ben.profileId), members, -1],
  'a report': [() => groupApi.report(groupId, ben.profileId), () => rowsOf('member_reports'), 1],
  'a sign-in code': [
    () => accepted(client.sendCode()),
    () => vi.mocked(server.codes.set).mock.calls.length,
    1,
  ],
  'a sign-in': [() => accepted(client.verifyCode(server.codes.get(EVE)!)), () => rowsOf('logins'), 1],
};

/**
 * Never calls the server, so a press that meets this answer can't change a count.
 */
const busy: WrongAnswer = async () =>
  Response.json({ error: { code: 'rate_limited' } }, { status: 429, headers: { [SERVER_MARK]: '1' } });

/**
 * Pairs each row with each kind of wrong answer: 7 actions and 3 kinds would give 21 tests.
 */
const each = (rows: object) =>
  Object.keys(rows).flatMap((row) => Object.keys(WRONG_ANSWERS).map((name) => [row, name] as const));

test.each(each(presses))('%s happens only once, despite %s and a busy server', async (row, name) => {
  const [press, count, more] = presses[row]!;
  await client.create(EVE);
  if (row === 'a sign-in') await client.sendCode();
  // Comes after the code that a sign-in needs beforehand, so that one isn't counted, and before
  // the first `count()`, which reads the spy's calls.
  vi.spyOn(server.codes, 'set');
  const before = count();
  // The loop assigns to the shared `wrong`, so each press meets the next fault. All three have to
  // fail for the caller, whatever the server did.
  for (wrong of [WRONG_ANSWERS[name], WRONG_ANSWERS[name], busy])
    await expect(soon(press())).rejects.toThrow();
  wrong = undefined;
  await soon(press());
  expect(count() - before).toBe(more);
});

test.each(Object.keys(WRONG_ANSWERS))(
  'a photo with its text arrives once by itself, after %s',
  async (name) => {
    const phone = testPhone(server);
    await soon(cloudRequest('/api/me/chat/rules', { method: 'POST', body: '{}' }));
    const { room: roomOf } = await phone.launch({ ...ada, request: cloudRequest });
    const room = roomOf(groupId);
    await soon(room.start());
    wrong = WRONG_ANSWERS[name];
    room.send('Look', null, { uri: 'photo', w: 4, h: 3 });
    // The text is sent once, just above. A minute passes with faults and another without, so any
    // repeat comes from the room itself.
    await soon(new Promise((resolve) => setTimeout(resolve, 60_000)));
    wrong = undefined;
    await soon(new Promise((resolve) => setTimeout(resolve, 60_000)));
    expect(room.getView()).toMatchObject({ status: 'ready', pending: [], messages: [{ text: 'Look' }] });
    expect([rowsOf('chat_messages'), rowsOf('chat_photos')]).toEqual([1, 1]);
  },
);

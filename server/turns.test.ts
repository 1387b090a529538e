import { PassThrough, Writable } from 'node:stream';
import { Hono } from 'hono';
import { expect, test } from 'vitest';
import { MINUTE_MS } from '@/core/time';
import { Refusal, readBytes, type Turn } from './http';
import { inSteps, type Steps, takeTurns } from './turns';

function busyFor(ms: number): void {
  const start = process.threadCpuUsage();
  for (let used = 0; used < ms * 1000; ) {
    const { user, system } = process.threadCpuUsage(start);
    used = user + system;
  }
}

function setUp(workMs?: number) {
  const clock = { now: 0 };
  const inTurn = takeTurns(
    () => clock.now,
    () => true,
    workMs,
  );
  const done: string[] = [];
  const app = new Hono<{ Variables: { turn: Turn } }>();
  app.use('/:account/*', (c, next) => inTurn(c, c.req.param('account'), next));
  app.all('/:account/work/:ms', (c) => {
    busyFor(Number(c.req.param('ms')));
    done.push(c.req.param('account'));
    return c.body(null);
  });
  let steps: Steps = [];
  app.all('/:account/steps', async (c) => {
    await inSteps(steps, c.var.turn);
    return c.body(null);
  });
  app.post('/:account/body', async (c) => c.text(String((await readBytes(c, 1e9)).length)));
  const request = (path: string, init?: RequestInit, outgoing: Writable = new Writable().end()) =>
    app.request(path, init, { outgoing });
  app.onError((error, c) => c.text(error.message, error instanceof Refusal ? error.status : 500));
  return {
    clock,
    done,
    work: async (account: string, ms = 0, answer?: Writable, init = {}) =>
      (await request(`/${account}/work/${ms}`, init, answer)).status,
    walk: async (account: string, work: Steps) => {
      steps = work;
      return (await request(`/${account}/steps`)).status;
    },
    send: async (account: string, body: BodyInit) =>
      (await request(`/${account}/body`, { method: 'POST', body, duplex: 'half' } as RequestInit)).status,
  };
}

test('requests of one account let those of others in between, with or without a body', async () => {
  for (const init of [{}, { method: 'POST' }, { method: 'POST', body: '{}' }]) {
    const { done, work } = setUp();
    await Promise.all(['ada', 'ada', 'ada', 'ben'].map((account) => work(account, 0, undefined, init)));
    expect(done).toEqual(['ada', 'ben', 'ada', 'ada']);
  }
});

test('an account that has used up its share of the thread is refused for ten minutes', async () => {
  const { clock, work } = setUp(500);
  expect(await work('ada', 510)).toBe(200);
  expect([await work('ada'), await work('ben')]).toEqual([429, 200]);
  clock.now += 10 * MINUTE_MS;
  expect(await work('ada')).toBe(200);
});

test('requests of others between the steps of long work count towards their own share', async () => {
  const { done, walk, work } = setUp(50);
  function* untilBenIsDone() {
    while (!done.includes('ben')) yield;
  }
  const long = walk('ada', untilBenIsDone());
  await new Promise(setImmediate);
  expect([await work('ben', 60), await long]).toEqual([200, 200]);
  expect([await work('ada'), await work('ben')]).toEqual([200, 429]);
});

test('a step that is done for another account counts towards that one’s share, and is done even beyond it', async () => {
  const { walk, work } = setUp(50);
  function* forBen() {
    for (let step = 0; step < 3; step++) {
      busyFor(60);
      yield 'ben';
    }
  }
  expect(await walk('ada', forBen())).toBe(200);
  expect([await work('ada'), await work('ben')]).toEqual([200, 429]);
});

test('requests that are waiting when the share is used up are refused, and don’t hold up later ones', async () => {
  const { clock, work } = setUp(50);
  expect(await Promise.all([60, 60, 60].map((ms) => work('ada', ms)))).toEqual([200, 429, 429]);
  clock.now += 10 * MINUTE_MS;
  expect(await work('ada')).toBe(200);
});

test('an account’s next request lets others go first, even if it arrives at once', async () => {
  const { done, work } = setUp();
  setImmediate(() => done.push('ben'));
  for (let time = 0; time < 3; time++) await work('ada');
  expect(done).toEqual(['ada', 'ben', 'ada', 'ada']);
});

test('uploads that stall use up only their own account’s memory limit', async () => {
  const { send, work } = setUp();
  const bytes = new Uint8Array(10e6);
  let end = () => {};
  const stalled = send(
    'ada',
    new ReadableStream({
      start(stream) {
        stream.enqueue(bytes);
        end = () => stream.close();
      },
    }),
  );
  expect(await work('ada')).toBe(200);
  expect([await send('ada', bytes), await send('ben', bytes)]).toEqual([429, 200]);
  end();
  expect([await stalled, await send('ada', bytes)]).toEqual([200, 200]);
});

test('only 200 requests of an account can wait at once', async () => {
  const { work } = setUp();
  const outcomes = await Promise.all(Array.from({ length: 250 }, () => work('ada')));
  expect(outcomes.indexOf(429)).toBe(200);
  expect(await work('ben')).toBe(200);
});

test('unread responses use up only their own account’s memory limit', async () => {
  const { work } = setUp();
  const unread = new PassThrough();
  expect(await work('ada', 0, unread)).toBe(200);
  unread.write(new Uint8Array(17 * 1024 * 1024));
  expect([await work('ada'), await work('ben')]).toEqual([429, 200]);
  unread.destroy();
  await new Promise(setImmediate);
  expect(await work('ada')).toBe(200);
});

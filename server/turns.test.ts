import { Hono } from 'hono';
import { expect, test } from 'vitest';
import { MINUTE_MS } from '@/core/time';
import { Refusal, readBytes } from './http';
import { takeTurns } from './turns';

function busyFor(ms: number): void {
  const start = process.cpuUsage();
  for (let used = 0; used < ms * 1000; ) {
    const { user, system } = process.cpuUsage(start);
    used = user + system;
  }
}

test('an account takes its share of the thread and the memory, and no more', async () => {
  let now = 0;
  const inTurn = takeTurns(() => now, 100);
  const done: string[] = [];
  const app = new Hono<{ Variables: { accountId: string } }>();
  app.use('/:account/*', (c, next) => inTurn(c, c.req.param('account'), next));
  app.get('/:account/work/:ms', (c) => {
    busyFor(Number(c.req.param('ms')));
    done.push(c.req.param('account'));
    return c.body(null);
  });
  app.post('/:account/body', async (c) => c.text(String((await readBytes(c, 1e9)).length)));
  app.onError((error, c) => c.text(error.message, error instanceof Refusal ? error.status : 500));
  const statuses = async (...answers: (Response | Promise<Response>)[]) =>
    (await Promise.all(answers)).map(({ status }) => status);
  const work = (account: string, ms = 1) => app.request(`/${account}/work/${ms}`);

  await statuses(work('ada'), work('ada'), work('ada'), work('ben'));
  expect(done).toEqual(['ada', 'ben', 'ada', 'ada']);

  expect(await statuses(work('ada', 110))).toEqual([200]);
  expect(await statuses(work('ada'), work('ben'))).toEqual([429, 200]);
  now += 10 * MINUTE_MS;
  expect(await statuses(work('ada'))).toEqual([200]);

  let end = () => {};
  const stalled = new ReadableStream({
    start(stream) {
      stream.enqueue(new Uint8Array(10e6));
      end = () => stream.close();
    },
  });
  const send = (body: BodyInit, account = 'ada') =>
    app.request(`/${account}/body`, { method: 'POST', body, duplex: 'half' } as RequestInit);
  const first = send(stalled);
  await statuses(work('ada'));
  expect(await statuses(send(new Uint8Array(10e6)), send(new Uint8Array(10e6), 'ben'))).toEqual([429, 200]);
  end();
  await first;
  expect(await statuses(send(new Uint8Array(10e6)))).toEqual([200]);
});

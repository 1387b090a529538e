/*
 * Sends the app's requests to a test server and fails if a route of the server has no example.
 * Stubs for `fetch` and `WebSocket` sit between `sendEverything` and the server. They note each
 * request, with values that the server made up replaced by their paths, and pass the answers to
 * the listener, which learns new values from them. If `RECORD` is set, the requests and the fields
 * of the responses are written to a file named after the app's version.
 */
import { once } from 'node:events';
import { writeFileSync } from 'node:fs';
import { gunzipSync } from 'node:zlib';
import { expect, onTestFinished, test, vi } from 'vitest';
import { createQueue } from '@/core/queue';
import { version } from '../../package.json';
import { startTestServer } from '../testing/testServer';
import { createListener, type Example } from './recording';
import { sendEverything } from './sendEverything';

vi.mock('@/platform/appState', () => ({ appState: { subscribe: () => () => {} } }));
vi.mock('@/platform/pushToken', () => ({
  pushToken: { current: async () => 'push token', subscribe: () => () => {} },
}));
vi.mock('@/platform/uuid', () => {
  // Counting gives the same ids in each run. The space keeps them from matching `MADE_UP`, so they
  // aren't taken for ids of the server.
  let count = 0;
  return { randomUuid: () => `uuid ${++count}` };
});
vi.mock('@/platform/loginSecret', () => {
  let kept: string | null = null;
  // Called without a secret, it stores null, so it also serves as `forget`.
  const keep = async (secret: string | null = null) => {
    kept = secret;
  };
  return { loginSecret: { inCookie: false, read: async () => kept, keep, forget: keep } };
});

/** Removes the server's address. */
const pathOf = (url: string | URL) => String(url).replace(/^\w+:\/\/[^/]+/, '');

function readable(body: RequestInit['body'], isPacked: boolean): unknown {
  if (!body) return undefined;
  if (typeof body === 'string') return JSON.parse(body);
  const bytes = Buffer.from(body as ArrayBuffer);
  // Packed bodies become readable JSON; other bytes, such as a photo, become Base64.
  return isPacked ? JSON.parse(gunzipSync(bytes).toString()) : bytes.toString('base64');
}

// With `RECORD=1`, this test also writes the recording of the present version.
test('sendEverything.ts has an example for each route of the server', async () => {
  const listener = createListener();
  const server = await startTestServer({ deliverCode: listener.deliverCode });
  onTestFinished(server.close);
  onTestFinished(() => void vi.unstubAllGlobals());
  const requests: Example[] = [];
  const closed: Promise<unknown>[] = [];

  function note(example: Example): Example {
    // This is a copy, so callers must set `status` and `messages` on the returned object to have
    // them recorded. Only values heard before this call are replaced.
    const hidden: Example = JSON.parse(listener.hide(JSON.stringify(example)));
    requests.push(hidden);
    return hidden;
  }

  // One after another, so that each recording has the same order.
  const inTurn = createQueue();
  vi.stubGlobal('fetch', (url: string, { method = 'GET', headers, body }: RequestInit = {}) =>
    inTurn(async () => {
      // Each call must pass plain headers: `in` throws if they are missing, and wouldn't find
      // entries of a `Headers` object.
      const sent = headers as Record<string, string>;
      const example = note({
        at: Date.now(),
        request: `${method} ${pathOf(url)}`,
        headers: sent,
        body: readable(body, 'Content-Encoding' in sent),
      });
      const response = await server.ask(pathOf(url), { method, headers, body });
      example.status = response.status;
      // The clone leaves the body unread for the app's code. The queue makes sure that ids from
      // this response are known before the next request is noted.
      listener.hear(example.request, await response.clone().text());
      return response;
    }),
  );
  vi.stubGlobal(
    'WebSocket',
    class extends WebSocket {
      readonly #messages: string[] = [];
      constructor(url: string) {
        // This is still the real `WebSocket`, because the class is created before the stub
        // replaces the global. The replacement turns `http` into `ws`, and `https` into `wss`.
        super(server.address.replace('http', 'ws') + pathOf(url));
        const example = note({ at: Date.now(), request: `GET ${pathOf(url)}` });
        // Set after `note`, whose copy would cut the link to the array that `send` fills later.
        example.messages = this.#messages;
        this.addEventListener('message', ({ data }) => listener.hear(example.request, data));
        closed.push(once(this, 'close'));
      }
      override send(message: string): void {
        this.#messages.push(message);
        super.send(message);
      }
    },
  );

  await sendEverything(() => listener.fill('{code}'));
  // Messages may arrive until a socket has closed, and their fields belong in the recording too.
  await Promise.all(closed);

  const missing = server.app.routes.filter(({ method, path }) => {
    // A route `PUT /x/:id` becomes `^PUT /x/[^/]+(\?|$)`, which matches `PUT /x/{group.id}?a=1`
    // but not `PUT /x/1/y`. Entries for `ALL` methods need no example.
    const route = new RegExp(`^${method} ${path.replace(/:\w+/g, '[^/]+')}(\\?|$)`);
    return method !== 'ALL' && !requests.some(({ request }) => route.test(request));
  });
  expect(missing.map(({ method, path }) => `${method} ${path}`)).toEqual([]);
  // Comes after the check, so an incomplete recording is never written.
  if (!process.env.RECORD) return;
  const lines = requests.map((example) => JSON.stringify(example)).join(',\n');
  const responses = JSON.stringify(listener.responses(), null, 1);
  // "wx" never replaces a file: students may have the version that it was recorded from.
  writeFileSync(
    `${import.meta.dirname}/${version}.json`,
    `{"requests": [\n${lines}\n],\n"responses": ${responses}}\n`,
    { flag: 'wx' },
  );
});

import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { track } from './analytics';
import { CLOUD_DEVICE_ID, cloudAuthHeaders, cloudRequest, isRefusal, setCloudTokenGetter } from './api';
import { HOUR_MS, MINUTE_MS, SECOND_MS } from './time';
import { isServerSilent, serverReached, untilDone } from './untilDone';
import { SERVER_MARK } from './wire';

vi.mock('./analytics', () => ({ track: vi.fn() }));

const fetchMock = vi.fn<(url: string, init: RequestInit) => Promise<Response>>();
const never = <T>() => new Promise<T>(() => {});
const after = <T>(ms: number, make: () => T) =>
  new Promise<T>((resolve) => setTimeout(() => resolve(make()), ms));
const OURS = { headers: { [SERVER_MARK]: '1' } };
const answerKnock = async () => new Response(null, { status: 204, ...OURS });
const knock = vi.fn<() => Promise<Response>>();
const json = (status: number, body: unknown) => new Response(JSON.stringify(body), { status, ...OURS });

/** Runs all timers, and returns the call's value or error. */
async function outcome(call: Promise<unknown>) {
  const result = call.then(
    (value) => ({ value }),
    ({ name, status, code }) => ({ name, status, code }),
  );
  await vi.runAllTimersAsync();
  return result;
}

beforeEach(() => {
  vi.useFakeTimers();
  knock.mockImplementation(answerKnock);
  vi.stubGlobal('fetch', (url: string, init: RequestInit) =>
    url.endsWith('/api') ? knock() : fetchMock(url, init),
  );
  setCloudTokenGetter(async () => 'token');
});

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  fetchMock.mockReset();
  vi.mocked(track).mockClear();
});

const failures: [string, () => Promise<Response>, number, string][] = [
  ['a refusal', async () => json(404, { error: { code: 'not_found' } }), 404, 'not_found'],
  ["another server's JSON", async () => Response.json({ fine: true }), 200, 'unknown'],
  [
    "another server's refusal",
    async () => Response.json({ error: { code: 'not_found' } }, { status: 404 }),
    404,
    'unknown',
  ],
  ['an error page', async () => new Response('<html>', { status: 409 }), 409, 'unknown'],
  ['a success that is not JSON', async () => new Response('<html>', { status: 200 }), 200, 'unknown'],
  ['no network', async () => Promise.reject(new TypeError('failed')), 0, 'offline'],
  ['no answer', never, 0, 'timeout'],
  ['a stalled body', async () => new Response(new ReadableStream(), OURS), 0, 'timeout'],
  [
    'a refusal with a stalled body',
    async () => new Response(new ReadableStream(), { status: 403, ...OURS }),
    0,
    'timeout',
  ],
];

test.each(failures)('%s makes the call fail with a status and a code', async (name, answer, status, code) => {
  fetchMock.mockImplementation(answer);
  const call = cloudRequest('/api/things', { method: 'post', body: '{}' });
  const isSaid = call.catch(isRefusal);
  expect(await outcome(call)).toMatchObject({ status, code });
  expect(await isSaid).toBe(name === 'a refusal');
  expect(fetchMock).toHaveBeenCalledOnce();
});

test('a GET that fails quickly is retried once, with a new token', async () => {
  const tokens = ['first', 'second'];
  setCloudTokenGetter(async () => tokens.shift());
  fetchMock.mockImplementationOnce(() => after(1000, () => json(503, {})));
  fetchMock.mockImplementationOnce(async () => json(200, { fine: true }));
  expect(await outcome(cloudRequest('/api/me'))).toEqual({ value: { fine: true } });
  const sent = fetchMock.mock.calls.map(([, { headers }]) => new Headers(headers).get('Authorization'));
  expect(sent).toEqual(['Bearer first', 'Bearer second']);
});

test('a second failure, a slow failure and a refusal are not retried', async () => {
  fetchMock.mockImplementation(async () => json(503, {}));
  expect(await outcome(cloudRequest('/api/me'))).toMatchObject({ status: 503 });
  expect(fetchMock).toHaveBeenCalledTimes(2);

  fetchMock.mockReset().mockImplementation(() => after(6000, () => json(503, {})));
  await outcome(cloudRequest('/api/me'));
  expect(fetchMock).toHaveBeenCalledTimes(1);

  fetchMock.mockReset().mockImplementation(async () => json(404, {}));
  await outcome(cloudRequest('/api/me'));
  expect(fetchMock).toHaveBeenCalledTimes(1);
});

test('a response has no time limit while data arrives, and a long text is sent compressed', async () => {
  fetchMock.mockImplementation(async (_url, { body }) => {
    const text = await new Response(
      new Response(body).body!.pipeThrough(new DecompressionStream('gzip')),
    ).text();
    const pieces = ['[', String(text.length), ']'].map((piece) => new TextEncoder().encode(piece));
    const slowly = new ReadableStream({
      pull: (stream) => after(10_000, () => (pieces[0] ? stream.enqueue(pieces.shift()) : stream.close())),
    });
    return new Response(slowly, OURS);
  });
  const call = cloudRequest('/api/sync/push', { method: 'POST', body: 'x'.repeat(5000) });
  await vi.waitFor(async () => expect(vi.getTimerCount()).toBeGreaterThan(1));
  expect(await outcome(call)).toEqual({ value: [5000] });
});

test('without a token nothing is sent', async () => {
  const signedOut = { status: 401, code: 'signed_out' };
  setCloudTokenGetter(async () => '');
  expect(await outcome(cloudRequest('/api/me'))).toMatchObject(signedOut);
  setCloudTokenGetter(null);
  expect(await outcome(cloudRequest('/api/me'))).toMatchObject(signedOut);
  expect(fetchMock).not.toHaveBeenCalled();
});

test('a token getter that fails counts as offline, and one that hangs as a timeout', async () => {
  setCloudTokenGetter(async () => Promise.reject(new Error('no session')));
  expect(await outcome(cloudRequest('/api/me'))).toMatchObject({ status: 0, code: 'offline' });
  expect(await outcome(cloudAuthHeaders())).toEqual({ value: {} });

  setCloudTokenGetter(never);
  expect(await outcome(cloudRequest('/api/me'))).toMatchObject({ status: 0, code: 'timeout' });
  expect(await outcome(cloudAuthHeaders())).toEqual({ value: {} });
  expect(fetchMock).not.toHaveBeenCalled();
  expect(track).toHaveBeenCalledExactlyOnceWith(
    'cloud_slow',
    expect.objectContaining({ phase: 'token', outcome: 'timeout', ms: 10_000 }),
  );
});

test.each([
  ['POST', '/api/sync/push?full=1', true],
  ['patch', '/api/me', true],
  ['GET', '/api/me', false],
  ['PUT', '/api/me/push-token', false],
])('%s %s sends the device id: %s', async (method, path, told) => {
  fetchMock.mockImplementation(async () => new Response(null, { status: 204, ...OURS }));
  expect(await outcome(cloudRequest(path, { method }))).toEqual({ value: undefined });
  const [, init] = fetchMock.mock.calls[0]!;
  expect(init.method).toBe(method.toUpperCase());
  expect(new Headers(init.headers).get('X-Device-Id')).toBe(told ? CLOUD_DEVICE_ID : null);
});

test.each([
  ['/api/groups/0b9f3c1e-4a52-4a5e-9a3e-1f2d3c4b5a69/chat?after=12', '/api/groups/:id/chat'],
  ['/api/invites/AB12CD34', '/api/invites/:id'],
  ['/api/feedback/ABCDEFGHI', '/api/feedback/ABCDEFGHI'],
])('a slow call is reported without the ids in its path: %s', async (path, told) => {
  fetchMock.mockImplementation(() => after(5000, () => json(200, {})));
  await outcome(cloudRequest(path));
  expect(track).toHaveBeenCalledExactlyOnceWith('cloud_slow', {
    path: told,
    phase: 'fetch',
    ms: 5000,
    outcome: '200',
  });
});

test('the server stays reachable when the network blocks a single request', async () => {
  const onReached = vi.fn();
  const end = serverReached.subscribe(onReached);
  const sending = vi.fn(() => cloudRequest('/api/large', { method: 'PUT' }));
  fetchMock.mockImplementation(async () => new Response('<html>', { status: 413 }));
  let isWanted = true;
  void untilDone('sending', sending, () => isWanted);
  await vi.advanceTimersByTimeAsync(HOUR_MS);
  expect(sending.mock.calls.length).toBeGreaterThan(100);
  expect(sending.mock.calls.length).toBeLessThan(130);
  expect(onReached).not.toHaveBeenCalled();
  isWanted = false;
  end();
});

test('a server that has responded meanwhile counts as reachable, even if the check times out', async () => {
  knock.mockClear().mockImplementation(never<Response>);
  fetchMock.mockRejectedValueOnce(new TypeError('failed')).mockImplementation(async () => json(200, {}));
  await cloudRequest('/api/things', { method: 'PUT' }).catch(() => {});
  await vi.advanceTimersByTimeAsync(5 * SECOND_MS);
  await cloudRequest('/api/things', { method: 'PUT' });
  await vi.advanceTimersByTimeAsync(12 * SECOND_MS);
  expect([isServerSilent(), knock.mock.calls.length]).toEqual([false, 1]);
});

test.each([
  ['no network', async () => Promise.reject(new TypeError('failed')), 10 * SECOND_MS],
  // A request times out after 15 seconds, and the next one is sent 10 seconds later.
  ['no answer', never<Response>, 25 * SECOND_MS],
])(
  'with %s, one request checks for the server, and all others are sent once it responds',
  async (_, fail, withinMs) => {
    const tokens = vi.fn(async () => 'token');
    setCloudTokenGetter(tokens);
    fetchMock.mockImplementation(fail);
    knock.mockImplementation(fail);
    const ids = [1, 2, 3, 4, 5];
    const waiting = ids.map((id) =>
      untilDone('sending', () => cloudRequest(`/api/${id}`, { method: 'PUT' })),
    );
    await vi.advanceTimersByTimeAsync(MINUTE_MS);
    tokens.mockClear();
    knock.mockClear();
    await vi.advanceTimersByTimeAsync(HOUR_MS);
    expect(tokens).not.toHaveBeenCalled();
    expect(knock.mock.calls.length).toBeCloseTo(HOUR_MS / withinMs, -1);
    fetchMock.mockImplementation(async () => json(200, {}));
    knock.mockImplementation(answerKnock);
    await vi.advanceTimersByTimeAsync(withinMs);
    expect(await Promise.all(waiting)).toEqual(ids.map(() => true));
    expect(tokens).toHaveBeenCalledTimes(ids.length);
  },
);

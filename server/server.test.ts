/*
 * Tests the server as a whole: sign-in and its limits, host names, the end of logins, refused and
 * malformed requests, the deletion of accounts, and the web build. Each test gets a server from
 * `start`, which closes it when the test has finished and adds `auth` for the steps of the
 * sign-in. Tests that look at stored data or files pass paths from `folder`. Where time matters, a
 * test hands in its own clock and moves it, so codes and tokens expire without waiting.
 */
import { once } from 'node:events';
import { existsSync, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { connect } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { brotliCompressSync } from 'node:zlib';
import { expect, onTestFinished, test, vi } from 'vitest';
import { WebSocket } from 'ws';
import { MINUTE_MS } from '@/core/time';
import { endAccount } from './me/accounts';
import { reportedPhotosBeside } from './review';
import { groupOf, SHARE_ALL } from './testing/testGroups';
import { pushOf, startTestServer } from './testing/testServer';

// Some tests send hundreds of requests or try each route, which takes longer than the default
// limit allows.
vi.setConfig({ testTimeout: 60_000 });

async function start(options?: Parameters<typeof startTestServer>[0]) {
  const server = await startTestServer(options);
  onTestFinished(server.close);
  const auth = <Answer>(step: string, body: object) =>
    server.call<Answer>(`/api/auth/${step}`, { method: 'POST', body: JSON.stringify(body) });
  return { ...server, auth };
}

/**
 * Makes a folder that lasts as long as the test. Vitest runs these callbacks in reverse order, so
 * a server that is started after this call is closed before its files are removed.
 */
function folder(): string {
  const path = mkdtempSync(join(tmpdir(), 'marlevo-'));
  onTestFinished(() => rmSync(path, { recursive: true }));
  return path;
}

const email = 'ada@example.org';
/**
 * `duration` is in seconds and the times are in milliseconds: 61_000 - 1000 is 60 seconds.
 */
const session = { date: '2026-01-05', subject: 'All', duration: 60, start_time: 1000, end_time: 61_000 };
/**
 * Builds a push with one valid session. `changes` replaces single fields, so a refusal can only
 * come from those.
 */
const push = (changes: object = {}) =>
  pushOf({ sessions: [{ ...session, source: 'timer', notes: null, edited_at: null, ...changes }] });

test('a sign-in code works once, for ten minutes and a few tries', async () => {
  let now = Date.now();
  const { auth, codes } = await start({ now: () => now });
  // The default is looked up at each call, so it is the code that was sent last.
  const verify = (code = codes.get(email)) => auth('verify', { email, code, inCookie: false });

  await auth('code', { email });
  // Five wrong tries use up the code. After them even the right one fails, and with a different
  // error.
  for (let tries = 0; tries < 5; tries++)
    await expect(verify('wrong!')).rejects.toThrow('form_code_incorrect');
  await expect(verify()).rejects.toThrow('verification_failed');
  await auth('code', { email });
  // The limit itself is already too late: a code is refused at exactly ten minutes.
  now += 10 * MINUTE_MS;
  await expect(verify()).rejects.toThrow('verification_expired');
  // The code is asked for in capitals and verified in small letters, so the case of an address
  // must not matter.
  await auth('code', { email: 'ADA@example.org' });
  expect(await verify()).toMatchObject({ user: { email }, isNew: true });
  // A code that has been used gets the same error as one that has expired.
  await expect(verify()).rejects.toThrow('verification_expired');
});

test('asking for new codes allows no more guesses, and each caller gets only a few codes', async () => {
  const { call, codes } = await start({ isBehindProxy: true });
  // The proxy's entry comes after anything that the caller wrote into the header.
  const auth = (step: string, body: object, caller: string) =>
    call(`/api/auth/${step}`, {
      method: 'POST',
      body: JSON.stringify(body),
      headers: { 'X-Forwarded-For': `${Math.random()}, ${caller}` },
    });
  // Returns the index of the first call that is refused with 429, which equals the number of calls
  // that got through before it. Other errors, such as that of a wrong code, count as getting
  // through.
  const outcomeOf = async (calls: number, work: (index: number) => Promise<unknown>) => {
    for (let index = 0; index < calls; index++) {
      const error = await work(index).catch(String);
      if (String(error).includes('429')) return index;
    }
    return 'all';
  };
  // Each index is a caller of its own, so no limit for a single caller can stop this. A new code
  // is sent before guesses 0, 5, 10 and so on, because five wrong tries use one up.
  const guess = async (index: number) => {
    if (index % 5 === 0) await auth('code', { email }, `${index}`);
    return auth(
      'verify',
      { email, code: codes.get(email) === '111111' ? '222222' : '111111', inCookie: false },
      `${index}`,
    );
  };
  const here = () => auth('verify', { email, code: codes.get(email), inCookie: false }, 'home');
  // A stranger reaches the limits for guesses and for new codes, but the owner can still sign in.
  await auth('code', { email }, 'home');
  const wrong = { email, code: 'wrong!', inCookie: false };
  expect(await outcomeOf(50, () => auth('verify', wrong, 'elsewhere'))).toBe(20);
  const code = codes.get(email);
  expect(await outcomeOf(50, () => auth('code', { email }, 'elsewhere'))).toBe(10);
  // The stranger's requests have replaced the entry in `codes`. This puts back the code that was
  // sent for `home`, which has to work there despite the newer ones.
  codes.set(email, code!);
  expect(await here()).toMatchObject({ isNew: true });
  // Guesses 0 to 78 get through. With the 20 from `elsewhere` and the one sign-in from `home`,
  // that makes 100 tries for this address. Index 79 is no multiple of five, so a guess is refused
  // here and not a request for a code.
  expect(await outcomeOf(200, guess)).toBe(79);
  // Each request names another e-mail address, so only what the caller has used up can stop it.
  const ask = (callerOf: (index: number) => string) =>
    outcomeOf(300, (index) => auth('code', { email: `a${index}@b.org` }, callerOf(index)));
  // These addresses differ only in their last part, and still they share one allowance of 200.
  expect(await ask((index) => `2001:db8:1:2::${index}`)).toBe(200);
  // A code that was sent before the limit was reached still works.
  const sent = { email: 'a0@b.org', code: codes.get('a0@b.org'), inCookie: false };
  expect(await auth('verify', sent, '2001:db8:1:2::1')).toMatchObject({ isNew: true });
  // Two IPv4 callers send 150 requests each, which is below 200. If addresses in this form were
  // grouped like those above, both would count as one and be stopped.
  expect(await ask((index) => `::ffff:1.2.3.${index % 2}`)).toBe('all');
});

test('the server responds only under its own host names, and its pages can’t be shown in a frame', async () => {
  const { app } = await start({ ownHosts: ['study.example'] });
  const answer = (host: string) => app.request(`http://${host}/api/me`);
  for (const host of ['localhost:8081', '192.168.0.7', '[::1]:8081', 'study.example']) {
    // 401 means that the host name was accepted and only the login is missing. A foreign name gets
    // 421 instead.
    expect((await answer(host)).status, host).toBe(401);
  }
  // These begin with a name or address that is accepted, but belong to another domain. Comparing
  // only the beginning would let them through.
  for (const host of ['evil.example', 'localhost.evil.example', '127.0.0.1.evil.example']) {
    expect((await answer(host)).status, host).toBe(421);
  }
  const { headers } = await answer('localhost');
  expect(headers.get('X-Content-Type-Options')).toBe('nosniff');
  expect(headers.get('Content-Security-Policy')).toBe("frame-ancestors 'none'");
});

test('the server keeps idle connections open for longer than a proxy does', async () => {
  const { headers } = await fetch((await start()).address);
  // Without the header this is `NaN`, which is not greater than 120, so the test fails then too.
  expect(Number(headers.get('Keep-Alive')?.match(/timeout=(\d+)/)?.[1])).toBeGreaterThan(120);
});

test('a token ends after its time or at the sign-out, and secrets are stored only as hashes', async () => {
  let now = Date.now();
  const { auth, call, signIn, context } = await start({ now: () => now });
  const ada = await signIn(email);
  const me = (token: string) => call('/api/me', { headers: { Authorization: `Bearer ${token}` } });
  const old = await ada.token();
  expect(await me(old)).toMatchObject({ user: { profileId: ada.profileId } });
  // The `UNION` needs `logins` to have exactly two columns, as many as are chosen from
  // `login_tokens`.
  const stored = JSON.stringify(
    context.db.all('SELECT * FROM logins UNION SELECT hash, login FROM login_tokens'),
  );
  for (const secret of [old, ada.secret]) expect(stored).not.toContain(secret);

  // The token is refused at exactly 15 minutes, but the login goes on and gives out a new one.
  now += 15 * MINUTE_MS;
  await expect(me(old)).rejects.toThrow('401');
  const fresh = await ada.token();
  await auth('sign-out', { secret: ada.secret });
  // `fresh` had its full time left, so only the sign-out can have ended it.
  await expect(me(fresh)).rejects.toThrow('401');
  await expect(ada.token()).rejects.toThrow('401');
});

test('a sign-out ends the sockets, tickets and keys of that login, and no others', async () => {
  const { address, auth, call, signIn } = await start();
  // Both are logins of the same account, so whatever ends for one and not for the other depends on
  // the login.
  const [lost, kept] = [await signIn(email), await signIn(email)];
  await lost.send('PATCH', '/api/me', { username: 'ada' });
  await lost.send('PUT', '/api/me/sharing', SHARE_ALL);
  const chat = `/api/groups/${(await groupOf(lost)).id}/chat`;
  const ticketOf = async (user: typeof lost, path: string) =>
    `${path}/ws?ticket=${(await user.send<{ ticket: string }>('POST', `${path}/ws-ticket`, {})).ticket}`;
  const open = async (path: string) => {
    const socket = new WebSocket(address.replace('http', 'ws') + path);
    await once(socket, 'open');
    return socket;
  };
  const opened = async (user: typeof lost) => {
    const { key } = await user.send<{ key: string }>('POST', '/api/timer/device-key', {
      device: 'phone',
    });
    const sockets = [await open(await ticketOf(user, '/api/timer')), await open(await ticketOf(user, chat))];
    return { key, sockets };
  };
  // The empty body shows how far a command gets: a key that still works leads to 400 for the body,
  // and an ended one already stops at 401.
  const command = (key: string) =>
    call('/api/timer/command', { method: 'POST', headers: { 'X-Device-Key': key }, body: '{}' });
  const [gone, stays] = [await opened(lost), await opened(kept)];
  // These tickets stay unused until after the sign-out. One that had opened a socket would be
  // refused in any case.
  const unused = [await ticketOf(lost, '/api/timer'), await ticketOf(lost, chat)];

  // Listening has to begin before the sign-out. If a socket closed earlier, `once` would miss the
  // event and wait forever.
  const closed = Promise.all(gone.sockets.map((socket) => once(socket, 'close')));
  await auth('sign-out', { secret: lost.secret });
  await closed;
  for (const path of unused) await expect(open(path)).rejects.toThrow('401');
  await expect(command(gone.key)).rejects.toThrow('401');
  await expect(command(stays.key)).rejects.toThrow('400');
  expect(stays.sockets.map(({ readyState }) => readyState)).toEqual([WebSocket.OPEN, WebSocket.OPEN]);
});

test('bad input is refused with a code and changes nothing', async () => {
  // The clock stands still, so that the states before and after can be compared as a whole.
  const time = Date.now();
  const { signIn } = await start({ now: () => time });
  const [ada, bob] = [await signIn(email), await signIn('bob@example.org')];
  await bob.send('PATCH', '/api/me', { username: 'bob' });
  const state = () => Promise.all([ada.request('/api/me'), ada.request('/api/sync/pull?since=0')]);
  const before = await state();
  // An array within an array, 1500 levels deep.
  const deep = { subjects: [], name: JSON.parse('['.repeat(1500) + ']'.repeat(1500)) };
  // Method, path, body and the expected refusal. The third case pairs a valid name with a taken
  // username, so the comparison at the end also shows that no half of a request is stored. A
  // duration of 86_401 is one second more than a day.
  const cases: [string, string, unknown, string][] = [
    ['PATCH', '/api/me', { displayName: 'x'.repeat(41) }, '400 name_invalid'],
    ['PATCH', '/api/me', { displayName: '\u3164\u2800' }, '400 name_invalid'],
    ['PATCH', '/api/me', { displayName: 'Ada', username: 'bob' }, '409 username_taken'],
    ['PATCH', '/api/me', { username: 'A!' }, '400 username_invalid'],
    ['PATCH', '/api/me', { language: 'de' }, '400 invalid_request'],
    ['PATCH', '/api/me', { avatarUrl: 'https://img.clerk.com/a"),url("//b.org' }, '400 invalid_request'],
    ['PATCH', '/api/me', { displayName: 'x'.repeat(70_000) }, '413 too_large'],
    ['PUT', '/api/me/push-token', { token: '' }, '400 invalid_request'],
    ['GET', '/api/sync/pull?since=-1', undefined, '400 invalid_request'],
    ['POST', '/api/sync/push', null, '400 invalid_request'],
    ['POST', '/api/sync/push', push({ duration: 86_401 }), '400 invalid_session'],
    ['POST', '/api/sync/push', push({ end_time: 1e308 }), '400 invalid_session'],
    ['POST', '/api/sync/push', push({ end_time: -1e17 }), '400 invalid_session'],
    ['POST', '/api/sync/push', push({ timed_at: 1e17 }), '400 invalid_request'],
    [
      'POST',
      '/api/sync/push',
      pushOf({ deletedSessions: [{ start_time: 1, deleted_at: 1e17 }] }),
      '400 invalid_request',
    ],
    ['POST', '/api/sync/push', push({ date: '9999-99-99' }), '400 invalid_session'],
    ['POST', '/api/sync/push', { ...push(), settings: { data: deep, updatedAt: 1 } }, '400 invalid_request'],
    ['POST', '/api/sync/push', { ...push(), settings: { data: {} } }, '400 invalid_request'],
    [
      'POST',
      '/api/sync/push',
      { ...push(), settings: { data: { subjects: [], ...Array(1000).fill(1) } } },
      '400 invalid_request',
    ],
    [
      'POST',
      '/api/sync/push',
      { ...push(), settings: { data: { subjects: [], subject_births: { Maths: 'x' } } } },
      '400 invalid_request',
    ],
    [
      'POST',
      '/api/sync/push',
      { ...push(), settings: { data: { subjects: [], subject_births: null } } },
      '400 invalid_request',
    ],
    ['POST', '/api/sync/push', { ...push(), more: Array(60_000).fill([]) }, '400 invalid_request'],
    [
      'POST',
      '/api/sync/push',
      { ...push(), settings: { data: { subjects: ['x'.repeat(300_000)] }, updatedAt: 1 } },
      '400 invalid_request',
    ],
    ['GET', '/api/nothing', undefined, '404 not_found'],
  ];
  for (const [method, path, body, refusal] of cases) {
    await expect(ada.send(method, path, body)).rejects.toThrow(refusal);
  }
  expect(await state()).toEqual(before);
});

test('no malformed request crashes the server', async () => {
  const { app, port, signIn } = await start();
  const socket = 'Connection: Upgrade\r\nUpgrade: websocket\r\n';
  const json = 'Content-Type: application/json\r\n';
  // What follows the request line and the login: an upgrade without a key, a complete upgrade, an
  // upgrade with a body but no key, a body that ends after one of 90 bytes, and a chunk without a
  // valid size.
  const oddities = [
    `${socket}\r\n`,
    `${socket}Sec-WebSocket-Version: 13\r\nSec-WebSocket-Key: dGhlIHNhbXBsZSBub25jZQ==\r\n\r\n`,
    `${socket}${json}Content-Length: 2\r\n\r\n{}`,
    `${json}Content-Length: 90\r\n\r\n{`,
    `${json}Transfer-Encoding: chunked\r\n\r\nnonsense`,
  ];
  // Makes a real request line of each route: `/api/groups/:id` becomes `/api/groups/x`, and `ALL`,
  // which is no HTTP method, becomes `TRACE`. The set drops routes that are registered more than
  // once.
  const ways = new Set(
    app.routes.map(
      ({ method, path }) => `${method.replace('ALL', 'TRACE')} ${path.replace(/:\w+|\*/g, 'x')}`,
    ),
  );
  for (const [index, way] of [...ways].entries()) {
    // A new account for each route, because one of them deletes it.
    const sign = `Host: localhost\r\nAuthorization: Bearer ${await (await signIn(`a${index}@b.org`)).token()}\r\n`;
    for (const oddity of oddities) {
      const line = connect(port, '127.0.0.1');
      line.on('error', () => {}).end(`${way} HTTP/1.1\r\n${sign}${oddity}`);
      // `resume` throws the answer away. If nobody read it, the connection might never report
      // `close`.
      await once(line.resume(), 'close');
    }
  }
  // The server still responds. An error that nothing has handled would fail the test by itself.
  expect(await (await signIn(email)).request('/api/me')).toMatchObject({ user: {} });
});

test('an account’s data is private, survives a restart, and is erased completely with the account', async () => {
  const databaseFile = join(folder(), 'server.db');
  // Started without `start`, because the test closes this server itself.
  const first = await startTestServer({ databaseFile });
  await (await first.signIn(email)).send('POST', '/api/sync/push', push());
  // The server stops before it has erased the rest of this account.
  const cleo = await first.signIn('cleo@example.org');
  await cleo.send('POST', '/api/sync/push', push());
  endAccount(first.context.db, cleo.profileId, ['sessions']);
  await first.close();
  const photos = reportedPhotosBeside(databaseFile);
  // Nothing has been reported, so the next start has to remove this folder.
  mkdirSync(photos);

  const { ask, auth, signIn, context } = await start({ databaseFile });
  expect(existsSync(photos)).toBe(false);
  const [ada, bob] = [await signIn(email), await signIn('bob@example.org')];
  expect(await ada.request('/api/sync/pull?since=0')).toMatchObject({ sessions: [session] });
  expect(await bob.request('/api/sync/pull?since=0')).toMatchObject({ sessions: [] });

  await ada.send('PUT', '/api/me/push-token', { token: 'abc', locale: 'en', platform: 'android' });
  await auth('code', { email });
  let sendRest = () => {};
  // This body stays open until `sendRest` is called. So the push begins while ada has an account,
  // and the rest of it arrives after the deletion.
  const body = new ReadableStream({
    start(stream) {
      sendRest = () => {
        stream.enqueue(Buffer.from(JSON.stringify(push())));
        stream.close();
      };
    },
  });
  const headers = { Authorization: `Bearer ${await ada.token()}`, 'Content-Type': 'application/json' };
  // Node's `fetch` accepts a stream as the body only with `duplex: 'half'`.
  const onItsWay = ask('/api/sync/push', { method: 'POST', headers, body, duplex: 'half' } as RequestInit);
  await ada.send('DELETE', '/api/me');
  sendRest();
  expect((await onItsWay).status).toBe(401);
  // Deleting the account leaves some of the erasing for later. It has to be finished before the
  // files are read.
  await context.leftovers.erase();
  for (const file of [databaseFile, `${databaseFile}-wal`]) {
    // Reads the bytes instead of running a query, because deleted rows can remain in unused parts
    // of the file where no query finds them.
    const bytes = readFileSync(file, 'latin1');
    for (const own of [ada.profileId, email, cleo.profileId]) expect(bytes).not.toContain(own);
  }
});

test('all tables but these delete an account’s rows with the account', async () => {
  const { context } = await start({ databaseFile: join(folder(), 'server.db') });
  // Finds each table without a foreign key to `accounts` that deletes its rows along with the
  // account. The alias `tables` lets the inner query ask for the keys of the table at hand.
  const tables = context.db.all<{ name: string }>(
    `SELECT name FROM sqlite_master AS tables WHERE type = 'table' AND NOT EXISTS
      (SELECT 1 FROM pragma_foreign_key_list(tables.name) WHERE "table" = 'accounts' AND on_delete = 'CASCADE')`,
  );
  const mayStay = {
    ofNobody: ['accounts', 'groups', 'upgrades', 'verdicts'],
    hashesAlone: ['answers', 'clerk_sessions', 'login_tokens'],
    // The chat and the sign-in delete these rows themselves.
    erasedApart: ['chat_messages', 'chat_photos', 'sign_in_codes'],
    reviews: ['board_reviews', 'former_accounts'],
  };
  // Works in both directions: a new table needs such a key or an entry above, and an entry fails
  // once its table has the key or is gone.
  expect(tables.map(({ name }) => name).sort()).toEqual(Object.values(mayStay).flat().sort());
});

test('serves the web build, scripts of the previous one, and the app for every path that is no file', async () => {
  const webFolder = join(folder(), 'dist');
  mkdirSync(join(webFolder, '_expo'), { recursive: true });
  writeFileSync(join(webFolder, 'index.html'), 'app');
  writeFileSync(join(webFolder, 'rain.ogg'), 'rain');
  writeFileSync(join(webFolder, '_expo', 'a.js'), 'script');
  // The compressed file holds a different text, so the answer shows which of the two was served.
  writeFileSync(join(webFolder, '_expo', 'a.js.br'), brotliCompressSync('smaller script'));
  // Lies beside the web folder, not in it. The path with `..%2F` below tries to reach it.
  writeFileSync(join(webFolder, '..', 'secret.json'), 'secret');
  const formerFolder = folder();
  mkdirSync(join(formerFolder, '_expo'));
  writeFileSync(join(formerFolder, '_expo', 'old.js'), 'old script');
  const { address } = await start({ webFolder, formerFolder });
  const get = (path: string, headers = {}) =>
    fetch(address + path, { headers: { 'Accept-Encoding': 'br', ...headers } });

  const script = await get('/_expo/a.js');
  expect(await script.text()).toBe('smaller script');
  expect(script.headers.get('Cache-Control')).toContain('immutable');
  expect(await (await get('/_expo/a.js', { 'Accept-Encoding': 'identity' })).text()).toBe('script');
  expect(await (await get('/_expo/old.js')).text()).toBe('old script');
  const page = await get('/settings/about');
  expect([await page.text(), page.headers.get('Cache-Control')]).toEqual(['app', 'no-cache']);
  // A missing script must not get the app's page, as `/settings/about` does. `fetch` would resolve
  // a plain `../` itself, but it sends the encoded slash as it is.
  for (const path of ['/_expo/b.js', '/..%2Fsecret.json']) expect((await get(path)).status).toBe(404);

  const tag = (await get('/rain.ogg')).headers.get('ETag');
  expect((await get('/rain.ogg', { 'If-None-Match': tag })).status).toBe(304);
  // Positions count from 0 and both ends are included, so bytes 1 to 2 of `rain` are `ai`.
  expect(await (await get('/rain.ogg', { Range: 'bytes=1-2' })).text()).toBe('ai');
});

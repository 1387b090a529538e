/*
 * Tests the reading of session tokens, first alone and then through a whole test server. Tokens
 * are signed with real RSA keys, while a stubbed `fetch` publishes the public halves listed in
 * `published` or answers with `fail`. Before each test, the clock, the published keys and the
 * reader start afresh, so no key is known until the first token makes the reader fetch. The server
 * tests tell devices apart by `sid` and people by `sub`.
 */
import { generateKeyPairSync } from 'node:crypto';
import { sign } from 'hono/jwt';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { HOUR_MS } from '@/core/time';
import { reviewOf, setReview } from '../leaderboard/fairPlay';
import { startTestServer } from '../testing/testServer';
import { clerkTokenReader } from './clerkTokens';

const iss = 'https://id.example.org';
/**
 * The reader takes the host out of this key, so it must match `iss`; otherwise the stub would see
 * another address.
 */
const clerkPublishableKey = `pk_test_${btoa('id.example.org$')}`;
const keyPair = (kid: string) => ({
  ...generateKeyPairSync('rsa', { modulusLength: 2048 }),
  named: { kid, alg: 'RS256' },
});
/**
 * `theirs` has the same key id as `ours` but another key pair. Its tokens get past the lookup by
 * id and fail at the signature. `next` has an id of its own, which forces a fetch.
 */
const [ours, theirs, next] = [keyPair('one'), keyPair('one'), keyPair('two')];

let now: number;
let published: (typeof ours)[] | undefined;
let fail: () => Response;
let read: ReturnType<typeof clerkTokenReader>;

beforeEach(() => {
  now = Date.now();
  published = [ours];
  vi.spyOn(console, 'error').mockReturnValue();
  vi.stubGlobal('fetch', async (url: string) => {
    expect(url).toBe(`${iss}/.well-known/jwks.json`);
    if (!published) return fail();
    return Response.json({
      keys: published.map(({ publicKey, named }) => ({ ...publicKey.export({ format: 'jwk' }), ...named })),
    });
  });
  // The clock is passed as a function, so a test can move `now` after the reader was made.
  read = clerkTokenReader(clerkPublishableKey, () => now);
});

/**
 * The expiry follows the real clock, not `now`. A test can thus let the known keys grow old
 * without its tokens expiring.
 */
function tokenOf(claims: object = {}, { privateKey, named } = ours) {
  const key = { ...privateKey.export({ format: 'jwk' }), ...named };
  return sign({ sub: 'user_1', sid: 'sess_1', iss, exp: Date.now() / 1000 + 60, ...claims }, key, 'RS256');
}
const userOf = async (...of: Parameters<typeof tokenOf>) => (await read(await tokenOf(...of)))?.userId;

test('only unexpired tokens signed with the instance’s own key are accepted, even if its clock is ahead', async () => {
  const inSeconds = (seconds: number) => Math.round(Date.now() / 1000) + seconds;
  expect(await userOf()).toBe('user_1');
  // Five seconds ahead is within the minute that the reader allows; the 600 seconds below are not.
  expect(await userOf({ iat: inSeconds(5), nbf: inSeconds(5) })).toBe('user_1');
  const refused = [
    userOf({}, theirs),
    userOf({ exp: 1 }),
    userOf({ nbf: inSeconds(600) }),
    userOf({ iss: 'https://else.example.org' }),
    read('x'),
  ];
  expect(await Promise.all(refused)).toEqual(refused.map(() => undefined));
});

test('a new key is accepted at once, and known keys still work while the identity service is down', async () => {
  expect(await userOf()).toBe('user_1');
  published = [ours, next];
  // The id `two` is unknown so far, so the reader waits for a fetch before it checks the
  // signature.
  expect(await userOf({}, next)).toBe('user_1');
  published = undefined;
  const failures = [
    () => Response.error(),
    // A response without keys, for example from a proxy.
    () => Response.json({}),
  ];
  // The loop assigns the outer `fail`, which the stub calls while `published` is undefined.
  for (fail of failures) {
    // Two hours are past the one hour after which keys are renewed. For a known id that happens in
    // the background and its failure is ignored; an unknown id has to wait for the fetch and gets
    // the 503.
    now += 2 * HOUR_MS;
    expect([await userOf(), await userOf({}, next)]).toEqual(['user_1', 'user_1']);
    await expect(userOf({}, keyPair('three'))).rejects.toThrow('503');
  }
});

test('a device that was signed in to a deleted account is refused, and a new sign-in creates a new account', async () => {
  const server = await startTestServer({ clerkPublishableKey });
  onTestFinished(server.close);
  // The user stays `user_1` in each call, so another `sid` means another device of the same
  // person.
  async function call(sid: string, method = 'GET', path = '/api/me', body?: object) {
    const headers = { Authorization: `Bearer ${await tokenOf({ sid })}`, 'Content-Type': 'application/json' };
    const response = await server.ask(path, { method, headers, body: JSON.stringify(body) });
    return response.status === 204 ? {} : response.json();
  }
  const { user } = await call('phone');
  expect(await call('tablet')).toEqual({ user });
  expect(await call('tablet', 'POST', '/api/timer/device-key', { device: 'tablet' })).toHaveProperty('key');
  // The default path makes this the deletion of the account.
  await call('phone', 'DELETE');
  const refused = { error: { code: 'account_deleted' } };
  expect([await call('tablet'), await call('phone')]).toEqual([refused, refused]);
  expect((await call('later')).user.profileId).not.toBe(user.profileId);
  // Asked again now that the person has a new account: the old session must not slip into it.
  expect(await call('tablet')).toEqual(refused);
});

test('a ban applies to the mailbox, whatever new accounts its owner creates', async () => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  const server = await startTestServer({ clerkPublishableKey });
  onTestFinished(server.close);
  const { db } = server.context;
  async function signUp(sub: string, email?: string, sid = sub): Promise<string> {
    const headers = { Authorization: `Bearer ${await tokenOf({ sub, sid, email })}` };
    return (await (await server.ask('/api/me', { headers })).json()).user.profileId;
  }
  const ada = await signUp('user_1');
  expect(warn).toHaveBeenCalledOnce();
  // Banned while no address is known, so the ban has to reach the addresses that later tokens
  // bring.
  setReview(db, ada, 'banned', '2026-03-11');
  // From now on, the tokens include the e-mail address.
  expect(await signUp('user_1', 'Ada.Lovelace@gmail.com')).toBe(ada);
  expect(await signUp('user_1', 'ada@example.org')).toBe(ada);
  // The first differs from the earlier Gmail address in case, dots, the part after the plus and
  // the domain, the second just in case. Both are new users, yet both must be banned.
  for (const email of ['adalovelace+new@googlemail.com', 'ADA@example.org'])
    expect(reviewOf(db, await signUp(email, email))?.state).toBe('banned');
  expect(reviewOf(db, await signUp('user_2', 'ben@example.org'))).toBeUndefined();
  // An address may serve to recognise an owner, but must not be stored in readable form, hence the
  // search for an @.
  const stored = db.all<{ owner: string }>(
    'SELECT owner FROM accounts UNION SELECT owner FROM board_reviews',
  );
  expect(stored.filter(({ owner }) => owner.includes('@'))).toEqual([]);
});

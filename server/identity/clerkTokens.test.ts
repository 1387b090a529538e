import { generateKeyPairSync } from 'node:crypto';
import { sign } from 'hono/jwt';
import { expect, test, vi } from 'vitest';
import { clerkTokenReader } from './clerkTokens';

const iss = 'https://id.example.org';
const keyPair = () => generateKeyPairSync('rsa', { modulusLength: 2048 });
const named = { kid: 'one', alg: 'RS256' };

test("takes only unexpired tokens that the instance's own key signed", async () => {
  const [ours, theirs] = [keyPair(), keyPair()];
  vi.stubGlobal('fetch', async (url: string) => {
    expect(url).toBe(`${iss}/.well-known/jwks.json`);
    return Response.json({ keys: [{ ...ours.publicKey.export({ format: 'jwk' }), ...named }] });
  });
  const read = clerkTokenReader(`pk_test_${btoa('id.example.org$')}`, Date.now);
  const userOf = async (claims: object, { privateKey } = ours) => {
    const key = { ...privateKey.export({ format: 'jwk' }), ...named };
    return read(await sign({ sub: 'user_1', iss, exp: Date.now() / 1000 + 60, ...claims }, key, 'RS256'));
  };
  expect(await userOf({})).toBe('user_1');
  const refused = [
    userOf({}, theirs),
    userOf({ exp: 1 }),
    userOf({ iss: 'https://else.example.org' }),
    read('x'),
  ];
  expect(await Promise.all(refused)).toEqual(refused.map(() => undefined));
});

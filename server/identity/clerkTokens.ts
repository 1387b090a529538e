import { verifyWithJwks } from 'hono/jwt';
import { HOUR_MS } from '@/core/time';

type Keys = NonNullable<Parameters<typeof verifyWithJwks>[1]['keys']>;

/** Returns what reads the user's id from a session token of the Clerk instance that the key names. */
export function clerkTokenReader(publishableKey: string, now: () => number) {
  // The key's last part is the instance's host and a "$", in base64.
  const host = Buffer.from(publishableKey.replace(/^pk_[a-z]+_/, ''), 'base64').toString();
  const issuer = `https://${host.replace(/\$$/, '')}`;
  let fetched: { keys: Keys; at: number } | undefined;

  async function signingKeys(): Promise<Keys> {
    if (!fetched || now() - fetched.at > HOUR_MS) {
      const response = await fetch(`${issuer}/.well-known/jwks.json`);
      if (!response.ok) throw new Error(`The identity service's keys could not be read: ${response.status}`);
      fetched = { keys: (await response.json()).keys, at: now() };
    }
    return fetched.keys;
  }

  return async (token: string): Promise<string | undefined> => {
    const claims = await verifyWithJwks(token, {
      keys: await signingKeys(),
      allowedAlgorithms: ['RS256'],
      verification: { iss: issuer },
    }).catch(() => undefined);
    return typeof claims?.sub === 'string' ? claims.sub : undefined;
  };
}

import { decode, verifyWithJwks } from 'hono/jwt';
import { HOUR_MS, isWithin, MINUTE_MS, SECOND_MS } from '@/core/time';
import { Refusal } from '../http';
import { rateLimit } from '../rateLimit';

const ANSWER_MS = 5 * SECOND_MS;
const FETCHES_A_MINUTE = 10;
/** How far the service's clock may be ahead of ours. */
const CLOCKS_APART_MS = MINUTE_MS;

type Keys = NonNullable<Parameters<typeof verifyWithJwks>[1]['keys']>;

function keyIdOf(token: string): unknown {
  try {
    return (decode(token).header as { kid?: unknown }).kid;
  } catch {
    return undefined;
  }
}

export interface ClerkSession {
  readonly id: string;
  readonly userId: string;
  /** Missing unless the Clerk instance adds it to its tokens. */
  readonly email?: string;
}

/** Returns a function that checks and reads session tokens of the Clerk instance with this key. */
export function clerkTokenReader(publishableKey: string, now: () => number) {
  // The key's last part is the instance's host and a "$", in base64.
  const host = Buffer.from(publishableKey.replace(/^pk_[a-z]+_/, ''), 'base64').toString();
  const issuer = `https://${host.replace(/\$$/, '')}`;
  const countFetch = rateLimit(now, FETCHES_A_MINUTE, MINUTE_MS);
  let known: { keys: Keys; at: number } = { keys: [], at: 0 };
  let fetching: Promise<void> | undefined;

  async function fetchKeys(): Promise<void> {
    countFetch(issuer);
    try {
      const signal = AbortSignal.timeout(ANSWER_MS);
      const response = await fetch(`${issuer}/.well-known/jwks.json`, { signal });
      if (!response.ok) throw new Error(`status ${response.status}`);
      const { keys } = await response.json();
      if (!Array.isArray(keys)) throw new Error('no keys in the answer');
      known = { keys, at: now() };
    } catch (error) {
      console.error("The identity service's keys could not be read:", error);
      throw new Refusal(503, 'identity_unreachable');
    }
  }

  function renewKeys(): Promise<void> {
    fetching ??= fetchKeys().finally(() => {
      fetching = undefined;
    });
    return fetching;
  }

  return async (token: string): Promise<ClerkSession | undefined> => {
    const keyId = keyIdOf(token);
    if (!keyId) return undefined;
    if (!known.keys.some(({ kid }) => kid === keyId)) await renewKeys();
    // The known keys stay in use until new ones have arrived.
    else if (!isWithin(HOUR_MS, known.at, now())) renewKeys().catch(() => {});
    const claims = await verifyWithJwks(token, {
      keys: known.keys,
      allowedAlgorithms: ['RS256'],
      verification: { iss: issuer, iat: false, nbf: false },
    }).catch(() => undefined);
    const isEarly = Number(claims?.nbf ?? 0) * SECOND_MS > now() + CLOCKS_APART_MS;
    if (typeof claims?.sub !== 'string' || typeof claims.sid !== 'string' || isEarly) return undefined;
    const { sid: id, sub: userId, email } = claims;
    return { id, userId, ...(typeof email === 'string' && email.includes('@') && { email }) };
  };
}

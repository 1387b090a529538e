import { CloudError, openRequest, tokenRefused } from '@/core/api';
import { kvStore } from '@/core/kvStore';
import { logger } from '@/core/logger';
import { MINUTE_MS } from '@/core/time';
import { loginSecret } from '@/platform/loginSecret';
import { timerLink } from '@/timer/device';
import type { IdentitySession, ReportSession, SignInClient } from './identity';

/** Who is signed in, so that a start without network knows. It grants nothing. */
const USER_KEY = 'signed_in_user';
const RENEW_BEFORE_MS = MINUTE_MS;
const RETRY_MS = MINUTE_MS;

interface User {
  id: string;
  email: string;
}

interface Verified {
  user: User;
  isNew: boolean;
  secret?: string;
}

const auth = <Answer>(step: string, body: object, once?: true) =>
  openRequest<Answer>(`/api/auth/${step}`, {
    method: 'POST',
    credentials: 'include',
    body: JSON.stringify(body),
    once,
  });

const answerOf = (work: Promise<unknown>) =>
  work.then(
    () => ({}),
    (error: unknown) => ({ error }),
  );

/** Signs in with our server's own e-mail codes. */
export function createOwnIdentity(report: ReportSession) {
  let active: IdentitySession | undefined;
  let granted: { token: string; from: number; lastsMs: number } | undefined;

  async function forget(session: IdentitySession): Promise<void> {
    if (active !== session) return;
    active = undefined;
    report(null);
    await kvStore.removeItem(USER_KEY);
  }

  let ending: Promise<void> | undefined;

  /** Ends the login of a secret that no user has any more, once the server has heard what the timer has to tell it. */
  function endLogin(): Promise<void> {
    ending ??= (async () => {
      const secret = await loginSecret.read();
      if (!secret) return;
      try {
        const { token } = await auth<{ token: string }>('token', { secret });
        const headers = { Authorization: `Bearer ${token}` };
        await timerLink.sayFarewell({ request: (path, init) => openRequest(path, { ...init, headers }) });
        await auth('sign-out', { secret });
      } catch (error) {
        if (!(error instanceof CloudError && error.code === 'signed_out')) throw error;
      }
      await loginSecret.forget();
    })().finally(() => {
      ending = undefined;
    });
    return ending;
  }

  /** Without a connection, the sign-out holds on this device alone until there is one. */
  function endLoginSoon(): void {
    if (!active) endLogin().catch(() => setTimeout(endLoginSoon, RETRY_MS));
  }

  async function fetchToken(session: IdentitySession): Promise<string | null> {
    try {
      const answer = await auth<{ token: string; lastsMs: number; userId: string }>('token', {
        secret: await loginSecret.read(),
      });
      if (active === session && answer.userId === session.userId) {
        granted = { ...answer, from: Date.now() };
        return answer.token;
      }
    } catch (error) {
      if (!(error instanceof CloudError && error.code === 'signed_out')) throw error;
    }
    await forget(session);
    await loginSecret.forget();
    return null;
  }

  function begin({ id, email }: User): void {
    let fetching: Promise<string | null> | undefined;
    const session: IdentitySession = {
      userId: id,
      email,
      name: null,
      imageUrl: null,
      async getToken() {
        if (active !== session) return null;
        if (granted && Math.abs(Date.now() - granted.from) < granted.lastsMs - RENEW_BEFORE_MS) {
          return granted.token;
        }
        fetching ??= fetchToken(session).finally(() => {
          fetching = undefined;
        });
        return fetching;
      },
      async signOut() {
        // A cookie would stay good.
        if (loginSecret.inCookie) await auth('sign-out', {});
        await forget(session);
        endLoginSoon();
      },
    };
    active = session;
    granted = undefined;
    report(session);
  }

  // The account may have been deleted on another device: a new token tells.
  tokenRefused.subscribe(() => {
    granted = undefined;
    active?.getToken().catch(() => {});
  });

  let email = '';
  let verified: Verified | undefined;

  async function finalize() {
    if (!verified) return { error: 'client_state_invalid' };
    const { user, secret } = verified;
    if (secret) {
      await endLogin().catch(() => {});
      await loginSecret.keep(secret);
    }
    await kvStore.setItem(USER_KEY, JSON.stringify(user));
    verified = undefined;
    begin(user);
    return {};
  }

  const client: SignInClient = {
    async create(address) {
      email = address;
      verified = undefined;
      return {};
    },
    sendCode: () => answerOf(auth('code', { email }, true)),
    verifyCode: (code) =>
      answerOf(
        auth<Verified>('verify', { email, code, inCookie: loginSecret.inCookie }, true).then((answer) => {
          verified = answer;
        }),
      ),
    status: () => (verified && !verified.isNew ? 'complete' : null),
    isTransferable: () => verified?.isNew === true,
    finalize,
    // The server made the account when it took the code.
    signUp: { transfer: async () => ({ status: 'complete', missingFields: [] }), finalize },
  };

  return {
    client,
    /** Reports the stored sign-in, without asking the server. */
    async restore(): Promise<void> {
      let user: User | null = null;
      try {
        user = JSON.parse((await kvStore.getItem(USER_KEY)) ?? 'null');
      } catch (error) {
        logger.warn('[account] the stored sign-in could not be read:', error);
      }
      if (user) begin(user);
      else {
        report(null);
        endLoginSoon();
      }
    },
  };
}

import { CloudError, openRequest, tokenRefused } from '@/core/api';
import { kvStore } from '@/core/kvStore';
import { logger } from '@/core/logger';
import { MINUTE_MS } from '@/core/time';
import { loginSecret } from '@/platform/loginSecret';
import type { IdentitySession, ReportSession, SignInClient } from './identity';

/** Who is signed in, so that a start without network knows. It grants nothing. */
const USER_KEY = 'signed_in_user';
const RENEW_BEFORE_MS = MINUTE_MS;

interface User {
  id: string;
  email: string;
}

interface Verified {
  user: User;
  isNew: boolean;
  secret?: string;
}

const auth = <Answer>(step: string, body: object) =>
  openRequest<Answer>(`/api/auth/${step}`, {
    method: 'POST',
    credentials: 'include',
    body: JSON.stringify(body),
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
    await Promise.all([kvStore.removeItem(USER_KEY), loginSecret.forget()]);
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
        await auth('sign-out', { secret: await loginSecret.read() }).catch((error) => {
          // A device can destroy its secret by itself; a cookie would stay good.
          if (loginSecret.inCookie) throw error;
        });
        await forget(session);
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
    if (secret) await loginSecret.keep(secret);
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
    sendCode: () => answerOf(auth('code', { email })),
    verifyCode: (code) =>
      answerOf(
        auth<Verified>('verify', { email, code, inCookie: loginSecret.inCookie }).then((answer) => {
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
      else report(null);
    },
  };
}

import type { AccountScope } from '@/core/accountScope';
import { CloudError, openRequest, tokenRefused } from '@/core/api';
import { kvStore } from '@/core/kvStore';
import { lastingValue } from '@/core/lastingValue';
import { logger } from '@/core/logger';
import { MINUTE_MS } from '@/core/time';
import { untilDone } from '@/core/untilDone';
import { loginSecret } from '@/platform/loginSecret';
import { timerLink } from '@/timer/device';
import { unregisterPushToken } from '../pushRegistration';
import type { IdentitySession, ReportSession, SignInClient } from './identity';

/** The signed-in user, for a launch without a connection. This value alone grants no access. */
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

async function readUser(): Promise<User | null> {
  const text = await kvStore.getItem(USER_KEY);
  try {
    return JSON.parse(text ?? 'null');
  } catch (error) {
    logger.warn('[account] the stored sign-in is no JSON:', error);
    return null;
  }
}

/** Creates the identity service that signs in with our own server's e-mail codes. */
export function createOwnIdentity(report: ReportSession) {
  let active: IdentitySession | undefined;
  let granted: { token: string; from: number; lastsMs: number } | undefined;
  const signedIn = lastingValue('who is signed in', readUser, (user: User | null) =>
    user ? kvStore.setItem(USER_KEY, JSON.stringify(user)) : kvStore.removeItem(USER_KEY),
  );
  const login = lastingValue('the login', loginSecret.read, (secret: string | null) =>
    secret === null ? loginSecret.forget() : loginSecret.keep(secret),
  );

  function forget(): void {
    active = undefined;
    report(null);
    void signedIn.set(null);
  }

  let ending: Promise<void> | undefined;

  /**
   * Ends the login of a user who has signed out. Before that, it unregisters the device's notifications and
   * sends the timer's last commands.
   */
  function endLogin(): Promise<void> {
    ending ??= (async () => {
      const secret = await login.get();
      if (!secret) return;
      try {
        const { token } = await auth<{ token: string }>('token', { secret });
        const headers = { Authorization: `Bearer ${token}` };
        const former: Pick<AccountScope, 'request'> = {
          request: (path, init) => openRequest(path, { ...init, headers }),
        };
        await unregisterPushToken(former);
        await timerLink.sayFarewell(former);
        await auth('sign-out', { secret });
      } catch (error) {
        if (!(error instanceof CloudError && error.code === 'signed_out')) throw error;
      }
      void login.set(null);
    })().finally(() => {
      ending = undefined;
    });
    return ending;
  }

  /** Ends the login once there is a connection. Until then, the sign-out holds only on this device. */
  const endLoginSoon = () => void untilDone('ending the last login', endLogin, () => !active);

  async function fetchToken(session: IdentitySession): Promise<string | null> {
    try {
      const answer = await auth<{ token: string; lastsMs: number; userId: string }>('token', {
        secret: await login.get(),
      });
      if (active === session && answer.userId === session.userId) {
        granted = { ...answer, from: Date.now() };
        return answer.token;
      }
    } catch (error) {
      if (!(error instanceof CloudError && error.code === 'signed_out')) throw error;
    }
    if (active === session) {
      forget();
      void login.set(null);
    }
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
        // In a browser, the login is a cookie that no script can delete, so the server has to end it first.
        if (loginSecret.inCookie) await auth('sign-out', {});
        if (active === session) forget();
        endLoginSoon();
      },
    };
    active = session;
    granted = undefined;
    report(session);
  }

  // The account may have been deleted on another device. The request for a new token shows whether it was.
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
      void login.set(secret);
    }
    void signedIn.set(user);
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
    // The server already created the account when it accepted the code.
    signUp: { transfer: async () => ({ status: 'complete', missingFields: [] }), finalize },
  };

  return {
    client,
    /** Reports the stored sign-in, without asking the server. */
    async restore(): Promise<void> {
      let user: User | null = null;
      await untilDone('reading who is signed in', async () => {
        user = await signedIn.get();
      });
      if (user) begin(user);
      else {
        report(null);
        endLoginSoon();
      }
    },
  };
}

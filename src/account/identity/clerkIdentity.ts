import { isClerkAPIResponseError, type useClerk, type useUser } from '@clerk/expo';
import { makeRedirectUri } from 'expo-auth-session';
import { coolDownAsync, openAuthSessionAsync, warmUpAsync } from 'expo-web-browser';
import { kvStore } from '@/core/kvStore';
import { lastingValue } from '@/core/lastingValue';
import { SECOND_MS, wait } from '@/core/time';
import { untilDone } from '@/core/untilDone';
import { withTimeout } from '@/core/withTimeout';
import type { IdentitySession, ReportTrouble, SignInClient } from './identity';

type Clerk = ReturnType<typeof useClerk>;
type User = NonNullable<ReturnType<typeof useUser>['user']>;

/**
 * The id of the Clerk session from which the student signed out, until Clerk has ended it. Clerk would
 * otherwise sign in with it again at the next launch.
 */
const LEFT_KEY = 'clerk_session_left';
const ANSWER_MS = 15 * SECOND_MS;
/** After this time, Clerk's own first attempt to load has ended. */
const LOAD_MS = 45 * SECOND_MS;

const inTime = <Answer>(work: Promise<Answer>) => withTimeout(work, ANSWER_MS, 'Clerk');

const left = lastingValue(
  'the session that was left',
  () => kvStore.getItem(LEFT_KEY),
  (id: string | null) => (id === null ? kvStore.removeItem(LEFT_KEY) : kvStore.setItem(LEFT_KEY, id)),
);
export const leftSession = left.get;

export const endSession = (clerk: Clerk, id: string) =>
  untilDone('ending the session', async () => {
    await inTime(clerk.client!.reload());
    const session = clerk.client!.sessions.find((one) => one.id === id);
    if (session) await inTime(session.remove());
    void left.set(null);
  });

export function createClerkSession(clerk: Clerk, id: string, user: User): IdentitySession {
  return {
    userId: user.id,
    name: user.fullName || user.firstName || null,
    email: user.primaryEmailAddress?.emailAddress ?? null,
    // Leaves out the picture that Clerk generates for users who have none.
    imageUrl: user.hasImage ? user.imageUrl : null,
    getToken: async () => (await clerk.session?.getToken()) ?? null,
    // Does without Clerk's own `signOut`, which waits for the network, and reloads the page in a browser.
    async signOut() {
      void left.set(id);
      await clerk.setActive({ session: null });
      void endSession(clerk, id);
    },
    rename: (firstName, lastName) => user.update({ firstName, lastName }),
    deleteUser: () => inTime(user.delete()),
  };
}

async function loaded(clerk: Clerk, withinMs = ANSWER_MS): Promise<void> {
  for (let waited = 0; !clerk.loaded; waited += SECOND_MS) {
    if (clerk.status === 'error' || waited >= withinMs) throw new Error('Clerk could not be loaded');
    await wait(SECOND_MS);
  }
}

/**
 * Keeps trying to load Clerk, which by itself gives up for good if its script or its first responses don't
 * arrive.
 */
export async function keepLoading(clerk: Clerk, onTrouble: ReportTrouble): Promise<void> {
  let loading: Promise<void> | undefined;
  function retry(): Promise<void> {
    loading ??= (clerk as Clerk & { getEntryChunks(): Promise<void> })
      .getEntryChunks()
      .then(() => loaded(clerk, 0))
      .finally(() => {
        loading = undefined;
      });
    return loading;
  }
  try {
    await loaded(clerk, LOAD_MS);
  } catch {
    onTrouble(retry);
    await untilDone('loading Clerk', retry);
    onTrouble(undefined);
  }
}

export function createClerkSignIn(clerk: Clerk): SignInClient {
  const attempt = () => clerk.client!.signIn;
  const isTransferable = () => attempt().firstFactorVerification.status === 'transferable';
  const newSession = () => clerk.client?.signedInSessions[0]?.id;

  async function begin(): Promise<void> {
    await loaded(clerk);
    const client = clerk.client!;
    // Clerk refuses a sign-in while there is a session. An earlier sign-in that lost its connection may have
    // left one.
    await inTime(client.reload());
    if (client.sessions.length > 0) await inTime(client.removeSessions());
  }

  async function answerOf(work: Promise<unknown>): Promise<{ error?: unknown }> {
    try {
      await inTime(work);
      return {};
    } catch (error) {
      return { error };
    }
  }

  /**
   * Returns the outcome of a sign-in step. If an earlier response was lost, Clerk refuses to repeat the step,
   * and reloading the client shows what came of it. Clerk deletes an unfinished attempt after a day: then the
   * sign-in has to start over.
   */
  async function outcomeOf(work: Promise<unknown>) {
    const answer = await answerOf(work);
    if (isClerkAPIResponseError(answer.error)) await answerOf(clerk.client!.reload());
    if (newSession()) return {};
    return answer.error && !attempt().id ? { error: 'client_state_invalid' } : answer;
  }

  const finalize = () => answerOf(clerk.setActive({ session: newSession() }));

  return {
    create: (identifier) =>
      answerOf(begin().then(() => attempt().create({ identifier, signUpIfMissing: true }))),
    async sendCode() {
      const factor = attempt().supportedFirstFactors?.find(({ strategy }) => strategy === 'email_code');
      if (factor?.strategy !== 'email_code') return { error: 'factor_not_found' };
      return outcomeOf(attempt().prepareFirstFactor(factor));
    },
    verifyCode: (code) => outcomeOf(attempt().attemptFirstFactor({ strategy: 'email_code', code })),
    status: () => (newSession() ? 'complete' : attempt().status),
    isTransferable,
    finalize,
    signUp: {
      async transfer() {
        const signUp = clerk.client!.signUp.create({ transfer: true });
        const { error } = await outcomeOf(signUp);
        if (newSession()) return { status: 'complete', missingFields: [] };
        const { status, missingFields } = error ? clerk.client!.signUp : await signUp;
        return { error, status, missingFields };
      },
      finalize,
    },
    async continueWithGoogle() {
      await begin();
      const redirectUrl = makeRedirectUri({ scheme: 'marlevo', path: 'oauth-native-callback' });
      await inTime(attempt().create({ strategy: 'oauth_google', redirectUrl }));
      const page = attempt().firstFactorVerification.externalVerificationRedirectURL;
      const answer = await openAuthSessionAsync(String(page), redirectUrl);
      if (answer.type !== 'success') return false;
      const rotatingTokenNonce = new URL(answer.url).searchParams.get('rotating_token_nonce') ?? '';
      await inTime(attempt().reload({ rotatingTokenNonce }));
      if (isTransferable()) await outcomeOf(clerk.client!.signUp.create({ transfer: true }));
      const { error } = await finalize();
      if (error) throw error;
      return true;
    },
    warmUp() {
      warmUpAsync().catch(() => {});
      return () => void coolDownAsync().catch(() => {});
    },
  };
}

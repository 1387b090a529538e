/*
 * Drives sign-in by e-mail code or Google: it keeps the screen's state in a store and turns user
 * actions into calls of the identity client. The order for e-mail is `sendCode`, then
 * `verifyCode`, which either finishes the sign-in or, for an address without an account, transfers
 * the attempt to a sign-up. `sentTo` decides the step: it is set once a code is out and cleared to
 * go back. Actions that call the client run through `operate`, one at a time, and a failed call
 * ends as an analytics event and an error text instead of a rejected promise.
 */
import { createStore } from 'zustand';
import { track } from '@/core/analytics';
import { t } from '@/core/i18n';
import { logger } from '@/core/logger';
import { SECOND_MS } from '@/core/time';
import type { SignInClient } from '../identity/identity';
import { CODE_LENGTH, EMAIL_RE } from '../profileRules';

export const RESEND_WAIT_MS = 30 * SECOND_MS;
/**
 * Comes as an error, but means that the code was right and the address has no account yet.
 */
const TRANSFER_CODE = 'sign_up_if_missing_transfer';
const START_OVER_CODES = ['client_state_invalid', 'resource_forbidden'];

type ErrorKey = `error${'Generic' | 'Email' | 'Code' | 'CodeExpired' | 'CodeTooMany' | 'StartOver'}`;
type Operation = 'google' | 'email' | 'resend' | 'code';
type Extra = Record<string, string>;

/**
 * Other codes find nothing here, and the resulting `undefined` makes `fail` use its default, the
 * generic text.
 */
const CODE_ERRORS = new Map<string | undefined, ErrorKey>([
  ['form_code_incorrect', 'errorCode'],
  ['verification_expired', 'errorCodeExpired'],
  ['verification_failed', 'errorCodeTooMany'],
  ['too_many_requests', 'errorCodeTooMany'],
]);

export interface SignInState {
  email: string;
  /** The address to which the code was sent. Undefined in the e-mail step. */
  sentTo?: string;
  code: string;
  busy?: Operation;
  error?: string;
  notice?: string;
  /** Epoch milliseconds; 0 until the first code was sent. */
  resendAt: number;
  /** Increased whenever the code field has to get the focus. */
  focusRequests: number;
}

/**
 * Accepts a plain string, such as a status, an object with a list of errors, or one with its own
 * `code`. The first listed error wins; null gives undefined.
 */
function errorCodeOf(failure: unknown): string | undefined {
  if (typeof failure === 'string') return failure;
  const { errors, code } = (failure ?? {}) as { errors?: { code?: string }[]; code?: string };
  return errors?.[0]?.code ?? code;
}

const errorText = (key: ErrorKey) =>
  key === 'errorStartOver'
    ? t('settings.account.errorStartOver', { button: t('settings.account.sendCode') })
    : t(`settings.account.${key}`);

/**
 * Holds the state and the actions of one visit to the sign-in screen. `client` throws while the identity
 * service isn't ready.
 */
export function createSignInFlow(client: () => SignInClient) {
  const state = createStore<SignInState>(() => ({ email: '', code: '', resendAt: 0, focusRequests: 0 }));
  const { setState: set, getState: get } = state;

  const retypeCode = () => set({ code: '', focusRequests: get().focusRequests + 1 });

  function fail(step: string, failure: unknown, key: ErrorKey = 'errorGeneric', extra?: Extra): void {
    logger.warn(`[sign-in] ${step}`, failure);
    track('account_sign_in_failed', { step, code: errorCodeOf(failure) ?? 'unknown', ...extra });
    set({ notice: undefined, error: errorText(key) });
  }

  // Goes back to the e-mail step but keeps the address, so that one press sends a new code.
  function startOver(step: string, failure: unknown, extra?: Extra): void {
    fail(step, failure, 'errorStartOver', extra);
    set({ code: '', sentTo: undefined });
  }

  function refused(step: string, failure: unknown): void {
    const code = errorCodeOf(failure);
    if (code && START_OVER_CODES.includes(code)) startOver(step, failure);
    else fail(step, failure, CODE_ERRORS.get(code));
  }

  /** Does the work, unless another operation is running. If the work throws, `step` is reported as failed. */
  async function operate(busy: Operation, step: string, work: () => Promise<void>): Promise<void> {
    // Nothing is awaited between this check and the `set` below, so two quick presses can't both
    // pass.
    if (get().busy) return;
    set({ busy, error: undefined, notice: undefined });
    // Caught here so that `busy` is cleared after a failure too; otherwise later operations would
    // return at the check above.
    await work().catch((failure) => fail(step, failure));
    set({ busy: undefined });
  }

  async function finish(attempt: Pick<SignInClient, 'finalize'>, extra?: { new_account: true }) {
    const { error } = await attempt.finalize();
    // Thrown so that a failed `finalize` skips the event below and reaches the `catch` of the
    // running operation.
    if (error) throw error;
    track('account_signed_in', { method: 'email', ...extra });
  }

  async function createAccount(): Promise<void> {
    const { error, status, missingFields } = await client().signUp.transfer();
    if (!error && status === 'complete') return finish(client().signUp, { new_account: true });
    // Also reached without an error, when the sign-up still lacks something: a status of
    // `missing_requirements` is then reported as the failure.
    startOver('signUp', error ?? status, {
      status: status ?? 'unknown',
      missing: missingFields.join() || 'none',
    });
  }

  const isTransfer = (failure: unknown) =>
    client().isTransferable() || errorCodeOf(failure) === TRANSFER_CODE;

  async function check(code: string): Promise<void> {
    // A code works only once. If it was accepted before and a later step failed, it isn't sent again.
    const isAccepted = client().status() === 'complete' || client().isTransferable();
    const { error } = isAccepted ? {} : await client().verifyCode(code);
    const isNew = isTransfer(error);
    if (error && !isNew) {
      retypeCode();
      return refused('verifyCode', error);
    }
    track('account_code_accepted', { new_account: isNew });
    if (client().status() === 'complete') await finish(client());
    else if (isNew) await createAccount();
    else fail('signInStatus', client().status());
  }

  return {
    state,
    setEmail: (email: string) => set({ email, error: undefined }),
    setCode: (code: string) => set({ code, error: undefined }),
    changeEmail: () => set({ sentTo: undefined, code: '', error: undefined, notice: undefined }),

    continueWithGoogle: () =>
      operate('google', 'google', async () => {
        // A falsy result, also from a client without this method, ends the operation with no event
        // and no error.
        if (await client().continueWithGoogle?.()) track('account_signed_in', { method: 'google' });
      }),

    sendCode: () =>
      operate('email', 'sendCode', async () => {
        const address = get().email.trim();
        if (!EMAIL_RE.test(address)) return set({ error: errorText('errorEmail') });
        const created = await client().create(address);
        if (created.error) return fail('create', created.error);
        const sent = await client().sendCode();
        if (sent.error) return fail('sendCode', sent.error);
        set({ code: '', resendAt: Date.now() + RESEND_WAIT_MS, sentTo: address });
      }),

    resendCode: () =>
      operate('resend', 'resendCode', async () => {
        // Uses the attempt that `sendCode` created and makes no new one. If that attempt is dead,
        // `refused` takes the user back to the e-mail step.
        const { error } = await client().sendCode();
        if (error) return refused('resendCode', error);
        retypeCode();
        set({ resendAt: Date.now() + RESEND_WAIT_MS, notice: t('settings.account.codeResent') });
      }),

    async verifyCode(code: string): Promise<void> {
      if (code.length < CODE_LENGTH) return;
      await operate('code', 'verifyCode', () =>
        check(code).catch(async (failure) => {
          // The transfer code may also be thrown instead of returned. A sign-up that threw lands
          // here too while the attempt is still transferable, and is tried once more; if that
          // throws again, the user starts over.
          if (!isTransfer(failure)) return fail('verifyCode', failure, CODE_ERRORS.get(errorCodeOf(failure)));
          await createAccount().catch((again) => startOver('signUp', again));
        }),
      );
    },
  };
}

export type SignInFlow = ReturnType<typeof createSignInFlow>;

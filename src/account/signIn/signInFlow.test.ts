/*
 * Runs the whole e-mail sign-in against a fake client, once per row of a table. Each row replaces
 * some of the client's methods, then states the expected analytics events in order, the error
 * text, and whether the flow ends in the code step. Analytics is mocked so that its calls can be
 * read back.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { track } from '@/core/analytics';
import type { SignInClient } from '../identity/identity';
import { createSignInFlow } from './signInFlow';

vi.mock('@/core/analytics', () => ({ track: vi.fn() }));
beforeEach(() => void vi.mocked(track).mockClear());

const fine = async () => ({});
/**
 * Resolves with an error, unlike the row without a network, whose call rejects. The two take
 * different paths through the flow.
 */
const refuse = (code: string) => async () => ({ error: { errors: [{ code }] } });
const signUp = (status: string) => ({
  transfer: async () => ({ status, missingFields: [] }),
  finalize: fine,
});
/**
 * The refusal itself marks the address as new. With a status of `complete`, the flow would finish
 * a sign-in instead of creating an account.
 */
const newAccount = { verifyCode: refuse('sign_up_if_missing_transfer'), status: () => null };

test.each<[string, Partial<SignInClient>, string[], RegExp, boolean]>([
  ['a known address', {}, ['code_accepted', 'signed_in'], /^$/, true],
  ['a new address', newAccount, ['code_accepted', 'signed_in'], /^$/, true],
  ['a wrong code', { verifyCode: refuse('form_code_incorrect') }, ['sign_in_failed'], /didn't work/, true],
  [
    'a dead attempt',
    { verifyCode: refuse('client_state_invalid') },
    ['sign_in_failed'],
    /Email me a code/,
    false,
  ],
  [
    'an incomplete sign-up',
    { ...newAccount, signUp: signUp('missing_requirements') },
    ['code_accepted', 'sign_in_failed'],
    /Email me a code/,
    false,
  ],
  ['no network', { sendCode: () => Promise.reject(new Error()) }, ['sign_in_failed'], /connection/, false],
])('%s', async (_, changes, events, error, isAtCode) => {
  let isAccepted = false;
  const flow = createSignInFlow(() => ({
    create: fine,
    sendCode: fine,
    async verifyCode() {
      isAccepted = true;
      return {};
    },
    finalize: fine,
    // Complete only after the code was checked: a complete status from the start would make the
    // flow skip `verifyCode`.
    status: () => (isAccepted ? 'complete' : null),
    isTransferable: () => false,
    signUp: signUp('complete'),
    ...changes,
  }));
  flow.setEmail(' ada@example.org ');
  await flow.sendCode();
  if (flow.state.getState().sentTo) await flow.verifyCode('123456');

  const state = flow.state.getState();
  expect(vi.mocked(track).mock.calls.map(([event]) => event.replace('account_', ''))).toEqual(events);
  expect(state.error ?? '').toMatch(error);
  expect([state.sentTo, state.busy]).toEqual([isAtCode ? 'ada@example.org' : undefined, undefined]);
});

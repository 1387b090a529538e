import { createStore } from 'zustand';
import { forEachScope } from '@/core/accountScope';
import { CLERK_PUBLISHABLE_KEY } from '@/core/config';
import { reportSession } from './account';
import type { SignInClient } from './identity/identity';
import { createOwnIdentity } from './identity/ownIdentity';
import { startCloudSync } from './sync/cloudSync';

/** The identity service's side of the sign-in screen, once it is ready. */
export const signInClient = createStore<{ client?: SignInClient }>(() => ({}));

let isStarted = false;

/** Lets the account's machinery work for as long as the app lives. */
export function startServices(): void {
  if (isStarted) return;
  isStarted = true;
  forEachScope(startCloudSync);
  if (CLERK_PUBLISHABLE_KEY) return;
  const { client, restore } = createOwnIdentity(reportSession);
  signInClient.setState({ client });
  void restore();
}

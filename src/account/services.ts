import { createStore } from 'zustand';
import { forEachScope } from '@/core/accountScope';
import { CLERK_PUBLISHABLE_KEY } from '@/core/config';
import { logger } from '@/core/logger';
import { untilDone } from '@/core/untilDone';
import { reportSession } from './account';
import { forgetForeignAlarm } from './backup/foreignAlarm';
import { startDriveBackup } from './drive/driveBackup';
import { startForOwner } from './identity/deviceOwner';
import type { SignInClient } from './identity/identity';
import { createOwnIdentity } from './identity/ownIdentity';
import { startCloudSync } from './sync/cloudSync';

/** The identity service's client for the sign-in screen, once it is ready. */
export const signInClient = createStore<{ client?: SignInClient }>(() => ({}));

export const setSignInClient = (client: SignInClient) => signInClient.setState({ client });

let isStarted = false;

/** Starts sync, drive backup and sign-in, which then run for as long as the app does. */
export function startServices(): void {
  if (isStarted) return;
  isStarted = true;
  forEachScope((user) => void startForOwner(user, startCloudSync));
  startDriveBackup().catch((error) => logger.warn('[Sync] start failed:', error));
  void untilDone('the alarm check', forgetForeignAlarm);
  if (CLERK_PUBLISHABLE_KEY) return;
  const { client, restore } = createOwnIdentity(reportSession);
  setSignInClient(client);
  void restore();
}

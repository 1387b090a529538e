import { lazy, Suspense, useEffect } from 'react';
import { CLERK_PUBLISHABLE_KEY } from '@/core/config';
import { reportSession, reportTrouble } from './account';
import { TakeoverDialog } from './identity/TakeoverDialog';
import { LanguageSyncBridge } from './language/LanguageSyncBridge';
import { setSignInClient, startServices } from './services';

const ClerkBridge = lazy(() => import('./identity/ClerkBridge'));

/** All that the account does on no screen. */
export function AccountBridge() {
  useEffect(startServices, []);
  return (
    <>
      {CLERK_PUBLISHABLE_KEY ? (
        <Suspense>
          <ClerkBridge
            publishableKey={CLERK_PUBLISHABLE_KEY}
            onSession={reportSession}
            onTrouble={reportTrouble}
            onClient={setSignInClient}
          />
        </Suspense>
      ) : null}
      <LanguageSyncBridge />
      <TakeoverDialog />
    </>
  );
}

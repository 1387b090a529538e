/*
 * Mounts the screenless parts of the account and starts its services once. The identity script is
 * fetched and rendered only with a publishable key; it then passes sessions and trouble to
 * `account.ts` and its client to `services`.
 */
import { useEffect } from 'react';
import { CLERK_PUBLISHABLE_KEY } from '@/core/config';
import { lazyScript, useScript } from '@/core/lazyScript';
import { reportSession, reportTrouble } from './account';
import { TakeoverDialog } from './identity/TakeoverDialog';
import { LanguageSyncBridge } from './language/LanguageSyncBridge';
import { setSignInClient, startServices } from './services';

const clerk = lazyScript(() => import('./identity/ClerkBridge'), { prefetch: false });

function Clerk({ publishableKey }: { publishableKey: string }) {
  const { loaded, failed } = useScript(clerk);
  const isMissing = failed && !loaded;
  // A failed load puts the loader itself into the account store as `retry`. Once the script is
  // there, `undefined` takes that offer back.
  useEffect(() => reportTrouble(isMissing ? clerk.load : undefined), [isMissing]);
  if (!loaded) return null;
  return (
    <loaded.default
      publishableKey={publishableKey}
      onSession={reportSession}
      onTrouble={reportTrouble}
      onClient={setSignInClient}
    />
  );
}

/** Runs the parts of the account that belong to no screen. */
export function AccountBridge() {
  useEffect(startServices, []);
  return (
    <>
      {CLERK_PUBLISHABLE_KEY && <Clerk publishableKey={CLERK_PUBLISHABLE_KEY} />}
      <LanguageSyncBridge />
      <TakeoverDialog />
    </>
  );
}

import { ClerkProvider, useAuth, useClerk, useUser } from '@clerk/expo';
import { resourceCache } from '@clerk/expo/resource-cache';
import { tokenCache } from '@clerk/expo/token-cache';
import { getItemAsync } from 'expo-secure-store';
import { useEffect, useState } from 'react';
import { untilDone } from '@/core/untilDone';
import { createClerkSession, createClerkSignIn, endSession, keepLoading, leftSession } from './clerkIdentity';
import type { ReportSession, ReportTrouble, SignInClient } from './identity';

/**
 * Repeats a read of Clerk's store until it succeeds. Android's keystore may fail for a while, and Clerk would
 * then treat the student as signed out and remove their token.
 */
async function readPatiently(read: () => Promise<string | null>): Promise<string | null> {
  let value: string | null = null;
  await untilDone("reading Clerk's store", async () => {
    value = await read();
  });
  return value;
}

const tokens = tokenCache && {
  ...tokenCache,
  getToken: (key: string) => readPatiently(() => getItemAsync(key)),
};

function resources() {
  const cache = resourceCache();
  return { ...cache, get: (key: string) => readPatiently(() => cache.get(key)) };
}

interface ClerkBridgeProps {
  publishableKey: string;
  onSession: ReportSession;
  onTrouble: ReportTrouble;
  onClient(client: SignInClient): void;
}

function Bridge({ onSession, onTrouble, onClient }: Omit<ClerkBridgeProps, 'publishableKey'>) {
  const clerk = useClerk();
  const { isLoaded, sessionId } = useAuth();
  const { user } = useUser();
  /**
   * The id of the Clerk session from which the student signed out, if Clerk may still have it. Null if there
   * is none, undefined until the stored id is read.
   */
  const [left, setLeft] = useState<string | null>();

  useEffect(() => void keepLoading(clerk, onTrouble), [clerk, onTrouble]);
  useEffect(() => onClient(createClerkSignIn(clerk)), [clerk, onClient]);
  useEffect(() => void leftSession().then(setLeft, () => setLeft(null)), []);
  useEffect(() => {
    if (isLoaded && left) void endSession(clerk, left);
  }, [clerk, isLoaded, left]);
  useEffect(() => {
    if (!isLoaded || left === undefined) return;
    if (!sessionId || sessionId === left) onSession(null);
    else if (user) onSession(createClerkSession(clerk, sessionId, user));
  }, [clerk, isLoaded, left, sessionId, user, onSession]);
  return null;
}

/**
 * Connects Clerk as the identity service. It is mounted next to the app, not around it, so that only builds
 * with a key load it.
 */
export default function ClerkBridge({ publishableKey, ...listeners }: ClerkBridgeProps) {
  return (
    // Without the resource cache, Clerk would never finish loading if the app starts offline.
    <ClerkProvider
      publishableKey={publishableKey}
      prefetchUI={false}
      tokenCache={tokens}
      __experimental_resourceCache={resources}
    >
      <Bridge {...listeners} />
    </ClerkProvider>
  );
}

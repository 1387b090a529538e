import { ClerkProvider, useAuth, useSignIn, useSignUp, useSSO, useUser } from '@clerk/expo';
import { resourceCache } from '@clerk/expo/resource-cache';
import { tokenCache } from '@clerk/expo/token-cache';
import { makeRedirectUri } from 'expo-auth-session';
import { coolDownAsync, maybeCompleteAuthSession, warmUpAsync } from 'expo-web-browser';
import { useEffect } from 'react';
import type { ReportSession, SignInClient } from './identity';

maybeCompleteAuthSession();

// It removes a token that it can't read, and fails when it can't do that either.
const tokens = tokenCache && {
  ...tokenCache,
  getToken: (key: string) => tokenCache!.getToken(key).catch(() => null),
};

interface ClerkBridgeProps {
  publishableKey: string;
  onSession: ReportSession;
  onClient(client: SignInClient): void;
}

function warmUp() {
  warmUpAsync().catch(() => {});
  return () => void coolDownAsync().catch(() => {});
}

function Session({ onSession }: Pick<ClerkBridgeProps, 'onSession'>) {
  const { isLoaded, userId, getToken, signOut } = useAuth();
  const { user } = useUser();
  useEffect(() => {
    if (!isLoaded) return;
    if (!userId) return onSession(null);
    onSession({
      userId,
      name: user?.fullName || user?.firstName || null,
      email: user?.primaryEmailAddress?.emailAddress ?? null,
      // Clerk draws one for those who have none.
      imageUrl: user?.hasImage ? user.imageUrl : null,
      getToken: () => getToken(),
      signOut: () => signOut(),
      rename: user ? async (firstName, lastName) => user.update({ firstName, lastName }) : undefined,
    });
  }, [isLoaded, userId, user, getToken, signOut, onSession]);
  return null;
}

function Client({ onClient }: Pick<ClerkBridgeProps, 'onClient'>) {
  const { signIn } = useSignIn();
  const { signUp } = useSignUp();
  const { startSSOFlow } = useSSO();
  useEffect(() => {
    onClient({
      create: (identifier) => signIn.create({ identifier, signUpIfMissing: true }),
      sendCode: () => signIn.emailCode.sendCode(),
      verifyCode: (code) => signIn.emailCode.verifyCode({ code }),
      status: () => signIn.status,
      isTransferable: () => signIn.isTransferable,
      finalize: () => signIn.finalize(),
      signUp: {
        async transfer() {
          const { error } = await signUp.create({ transfer: true });
          return { error, status: signUp.status, missingFields: signUp.missingFields };
        },
        finalize: () => signUp.finalize(),
      },
      async continueWithGoogle() {
        const redirectUrl = makeRedirectUri({ scheme: 'marlevo', path: 'oauth-native-callback' });
        const { createdSessionId, setActive } = await startSSOFlow({ strategy: 'oauth_google', redirectUrl });
        if (!createdSessionId || !setActive) return false;
        await setActive({ session: createdSessionId });
        return true;
      },
      warmUp,
    });
  }, [signIn, signUp, startSSOFlow, onClient]);
  return null;
}

/** Clerk as the identity service. It stands beside the app, so that only a build with a key ever loads it. */
export default function ClerkBridge({ publishableKey, onSession, onClient }: ClerkBridgeProps) {
  return (
    // Without the resource cache, a start without network would never end loading.
    <ClerkProvider
      publishableKey={publishableKey}
      tokenCache={tokens}
      __experimental_resourceCache={resourceCache}
    >
      <Session onSession={onSession} />
      <Client onClient={onClient} />
    </ClerkProvider>
  );
}

import type { ReactNode } from 'react';
import { Fragment } from 'react';
import { ScrollView } from 'react-native';
import { useAccount } from '@/account/useAccount';
import { useContentPadding } from '@/core/useScreenMetrics';
import { SignInCard } from '@/groups/NoticeCard';
import { Centred, LoadFailed, Spinner } from './notices';

/** Shows a page to a signed-in user, and a sign-in card to others. The page remounts for another user. */
export function AccountGate({ children }: { children: (userId: string) => ReactNode }) {
  const { isLoaded, retry, user } = useAccount();
  const padding = useContentPadding();
  if (user) return <Fragment key={user.id}>{children(user.id)}</Fragment>;
  return isLoaded ? (
    <ScrollView contentContainerStyle={padding}>
      <SignInCard />
    </ScrollView>
  ) : (
    <Centred>{retry ? <LoadFailed onRetry={retry} /> : <Spinner />}</Centred>
  );
}

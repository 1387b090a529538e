import { Redirect, useLocalSearchParams } from 'expo-router';

export function GroupsRedirect() {
  const { open } = useLocalSearchParams<{ open?: string }>();
  return <Redirect href={open ? { pathname: '/friends', params: { open } } : '/friends'} />;
}

export const LeaderboardRedirect = () => <Redirect href="/friends?view=leaderboard" />;

/** Where a link leads that no page knows. */
export const HomeRedirect = () => <Redirect href="/" />;

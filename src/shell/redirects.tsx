import { Redirect, useLocalSearchParams } from 'expo-router';

export function GroupsRedirect() {
  const { open } = useLocalSearchParams<{ open?: string }>();
  return <Redirect href={open ? { pathname: '/friends', params: { open } } : '/friends'} />;
}

export const LeaderboardRedirect = () => <Redirect href="/friends?view=leaderboard" />;

/** Opened for a link that leads to no page. */
export const HomeRedirect = () => <Redirect href="/" />;

import { rtlSign } from '@/core/direction';

export type FriendsPage = 'groups' | 'leaderboard';

/** From left to right; the groups stand where reading begins. */
export const PAGES: readonly FriendsPage[] =
  rtlSign() < 0 ? ['leaderboard', 'groups'] : ['groups', 'leaderboard'];

export const isPage = (value: unknown): value is FriendsPage => PAGES.includes(value as FriendsPage);

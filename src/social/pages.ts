import { rtlSign } from '@/core/direction';

export type FriendsPage = 'groups' | 'leaderboard';

/** The pages from left to right. The groups come first in the reading direction. */
export const PAGES: readonly FriendsPage[] =
  rtlSign() < 0 ? ['leaderboard', 'groups'] : ['groups', 'leaderboard'];

export const isPage = (value: unknown): value is FriendsPage => PAGES.includes(value as FriendsPage);

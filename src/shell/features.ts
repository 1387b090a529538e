/*
 * Declares a separate script for each feature, fetched through a dynamic import instead of being
 * part of the start-up code. Each export is a function: given a screen's name, it returns the
 * component for a route, which shows that screen once the script has loaded.
 */
import { lazyFeature } from './lazyFeature';

// The scripts of all screens but `HomeScreen`, in the order in which they are fetched.
export const statsScreen = lazyFeature(() => import('@/stats/screens'));
export const socialScreen = lazyFeature(() => import('@/social/screens'));
export const sessionsScreen = lazyFeature(() => import('@/sessions/screens'));
export const settingsScreen = lazyFeature(() => import('@/settings/screens'));
export const homeScreen = lazyFeature(() => import('@/home/screens'));
export const focusScreen = lazyFeature(() => import('@/focus/screens'));
export const goalsScreen = lazyFeature(() => import('@/goals/screens'));
export const feedbackScreen = lazyFeature(() => import('@/feedback/screens'));
export const subjectsScreen = lazyFeature(() => import('@/subjects/screens'));
export const achievementsScreen = lazyFeature(() => import('@/achievements/screens'));
export const recapScreen = lazyFeature(() => import('@/recap/screens'));
export const accountScreen = lazyFeature(() => import('@/account/screens'));
/**
 * Picks `ChatScreen` alone, as `lazyFeature` accepts only objects whose members are all
 * components.
 */
export const chatScreen = lazyFeature(() =>
  import('@/chat/screens').then(({ ChatScreen }) => ({ ChatScreen })),
);

import { router } from 'expo-router';
import { useEffect } from 'react';
import { createStore, useStore } from 'zustand';
import { useAccount } from '@/account/useAccount';
import { forEachScope } from '@/core/accountScope';
import { appState } from '@/platform/appState';
import { deviceLocale } from '@/platform/deviceLocale';
import { getSessionsInRange } from '@/store/queries';
import { studyTimer } from '@/timer/device';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { presenceOf } from './feedReports';
import { createGroupFeed, type GroupFeed } from './groupFeed';
import { takeInstallInvite, takeWaitingInvite } from './keptInvites';

const INVITE_DELAY_MS = 1500;

const current = createStore<{ feed?: GroupFeed }>(() => ({}));

forEachScope((scope) => {
  const device = { sessionsIn: getSessionsInRange, timeZone: () => deviceLocale().timeZone };
  current.setState({ feed: createGroupFeed(scope, device) });
});

/** Updates what the feed knows of the user's groups and sharing. Call it with `force` after they changed. */
export const refreshGroupFeedState = (force = false) =>
  void current.getState().feed?.refreshGroupFeedState(force);

/**
 * Runs the feed while sync is known to be off. Also opens invites: the one that led to the app's
 * installation, and one that waited for a sign-in.
 */
export function GroupFeedBridge({ hasRoutes = false }) {
  const { cloudUser, isSignedIn } = useAccount();
  const { feed } = useStore(current);

  // Waits until the onboarding is over: the invite can be read only once, and would be lost if the app was
  // closed before that.
  useEffect(() => {
    if (!hasRoutes) return;
    const timer = setTimeout(async () => {
      const code = await takeInstallInvite();
      if (code) router.navigate(`/join/${code}`);
    }, INVITE_DELAY_MS);
    return () => clearTimeout(timer);
  }, [hasRoutes]);

  useEffect(() => {
    if (!hasRoutes || !isSignedIn) return;
    void takeWaitingInvite().then((code) => code && router.navigate(`/join/${code}`));
  }, [hasRoutes, isSignedIn]);

  return feed && cloudUser?.syncEnabled === false ? <RunningFeed feed={feed} /> : null;
}

function RunningFeed({ feed }: { feed: GroupFeed }) {
  // Joined into texts, so that the effects below run only after a real change. The elapsed time is left out,
  // because it changes every second.
  const flags = useStore(feed.state, (state) =>
    [state?.active, state?.groups, state?.shareSubjects, state?.shareLive].join(),
  );
  const status = useStudyTimer((timer) => [timer.isRunning, timer.isPaused, timer.currentSubject].join());
  const sessions = useStudyTimer((timer) => [timer.todayTotal, timer.sessionsVersion].join());

  useEffect(() => {
    void feed.setGroupFeedEnabled(true);
    const unsubscribe = appState.subscribe((state) => state === 'active' && feed.refreshGroupFeedState());
    return () => {
      unsubscribe();
      void feed.setGroupFeedEnabled(false);
    };
  }, [feed]);

  useEffect(() => {
    void feed.reportPresence(presenceOf(studyTimer.snapshots.getState(), Date.now()));
  }, [feed, status, flags]);

  useEffect(() => feed.scheduleGroupReconcile(), [feed, sessions]);

  return null;
}

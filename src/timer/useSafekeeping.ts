/*
 * Runs two independent effects off the timer's state: one checks the session count once settings
 * are loaded and again at each change signal, the other repeats its alert whenever the app becomes
 * active during an unsaved run.
 */
import { useEffect } from 'react';
import { firstFrame } from '@/core/firstFrame';
import { t } from '@/core/i18n';
import { whyRefused } from '@/core/refusal';
import { appState } from '@/platform/appState';
import { keepDatabases } from '@/platform/database';
import { getSessionCount } from '@/store/queries';
import { currentAlert, showAlert } from '@/ui';
import { sessionsChanged } from './signals';
import { useStudyTimer } from './useStudyTimer';

/** Asks the browser to keep the data once there is a session, and warns of a run that can't be stored. */
export function useSafekeeping(): void {
  const loaded = useStudyTimer((state) => state.settingsLoaded);
  const hasUnsavedRun = useStudyTimer((state) => state.hasUnsavedRun);

  useEffect(() => {
    if (!loaded) return;
    const ask = async () => {
      if ((await getSessionCount()) === 0) return;
      // Comes before the request, so later session changes don't ask again; with a count of 0 the
      // subscription stays for the next change.
      unsubscribe();
      await keepDatabases();
    };
    const askQuietly = () => void firstFrame.then(ask).catch(() => {});
    const unsubscribe = sessionsChanged.subscribe(askQuietly);
    askQuietly();
    return unsubscribe;
  }, [loaded]);

  useEffect(() => {
    if (!hasUnsavedRun) return;
    async function warn(): Promise<void> {
      const title = t(await whyRefused('sessions.log.saveFailed'));
      // Looked up after the await, so an alert that opened meanwhile isn't doubled.
      if (!currentAlert()) showAlert({ everywhere: true, title });
    }
    void warn();
    return appState.subscribe((state) => void (state === 'active' && warn()));
  }, [hasUnsavedRun]);
}

/*
 * Looks for a newer version after mounting and settles who asks for the update: the store, the
 * app's dialog or the blocking gate. `found` keeps the result of the check, and `updateAvailable`
 * says whether the dialog is open, which a forced update never sets. Both reach the dialog and the
 * gate through `UpdateContext`, together with the functions that close the dialog and open the
 * store.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { AnalyticsEvents, track } from '@/core/analytics';
import { STORE_URL } from '@/core/config';
import { logger } from '@/core/logger';
import { appState } from '@/platform/appState';
import { openUrl } from '@/platform/open';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { ForceUpdateGate } from './ForceUpdateGate';
import { UpdateModal } from './UpdateModal';
import {
  claimDailyPrompt,
  fetchManifest,
  judgeUpdate,
  startStoreUpdate,
  type UpdateManifest,
} from './updateCheck';
import { UpdateContext } from './useUpdate';

interface Finding {
  readonly manifest: UpdateManifest;
  readonly forced: boolean;
  /** Whether the store asks for the update, so that the app doesn't have to. */
  readonly inStore: boolean;
}

/** Checks once per launch for a newer version of the app, and asks the user to update. */
export function UpdateProvider({ children }: { children: ReactNode }) {
  const settingsLoaded = useStudyTimer((state) => state.settingsLoaded);
  const [found, setFound] = useState<Finding>();
  const [updateAvailable, setUpdateAvailable] = useState(false);
  const forced = found?.forced ?? false;
  // False until the check has ended, and also while the store does the asking.
  const asksItself = found !== undefined && !found.inStore;

  useEffect(() => {
    let mounted = true;
    // Ends without a finding if there is no manifest or no verdict. `found` is set only after the
    // store has answered, so the app's own prompt doesn't appear before it is known whether the
    // store shows one. `mounted` is checked after each wait, as the provider may be gone by then.
    async function look() {
      const manifest = await fetchManifest();
      const verdict = manifest && judgeUpdate(manifest);
      if (!verdict || !mounted) return;
      const immediate = verdict === 'forced';
      const inStore = await startStoreUpdate(immediate);
      if (inStore)
        track(AnalyticsEvents.playUpdatePopupShown, { mode: immediate ? 'immediate' : 'flexible' });
      if (mounted) setFound({ manifest, forced: immediate, inStore });
    }
    void look();
    return () => {
      mounted = false;
    };
  }, []);

  // Runs again when the settings have loaded, if the check was faster. Closing the dialog changes
  // none of the dependencies, so it doesn't open again for the same finding.
  useEffect(() => {
    if (!asksItself || forced || !settingsLoaded) return;
    claimDailyPrompt().then(setUpdateAvailable, (error) => logger.warn('[Update] Check failed:', error));
  }, [asksItself, forced, settingsLoaded]);

  // A user who leaves the store's screen for a forced update finds the app blocked, and gets that screen
  // again.
  useEffect(() => {
    // Setting `inStore` to false makes `asksItself` true, which brings up the gate. `forced` keeps
    // its value, so the subscription stays. The answer of `startStoreUpdate` isn't used here: the
    // gate remains, even if the store's screen opens over it.
    if (!forced) return;
    return appState.subscribe((state) => {
      if (state !== 'active') return;
      setFound((last) => last && { ...last, inStore: false });
      void startStoreUpdate(true);
    });
  }, [forced]);

  // `STORE_URL` is used before anything is found, and when the manifest has no `storeUrl`.
  const { latestVersion, releaseNotes, storeUrl = STORE_URL } = found?.manifest ?? {};
  // `isForceUpdate` stays false while the store itself asks for a forced update, so the gate isn't
  // rendered yet.
  const update = {
    updateAvailable,
    isForceUpdate: asksItself && forced,
    latestVersion,
    releaseNotes,
    storeUrl,
    dismissUpdate: () => setUpdateAvailable(false),
    openStore: () =>
      void openUrl(storeUrl).catch((error) => logger.warn('[Update] Failed to open store URL:', error)),
  };
  return (
    <UpdateContext value={update}>
      {children}
      <UpdateModal />
      {update.isForceUpdate && <ForceUpdateGate />}
    </UpdateContext>
  );
}

/*
 * Applies a pending language when mounted, then follows the account's record each time it changes.
 * A setting that needs no restart is applied at once; otherwise its language becomes `target`,
 * which opens the dialog. Both paths take turns in one queue.
 */
import { useEffect, useState } from 'react';
import type { CloudUser } from '@/core/api';
import { type Translate, translationIn, useTranslation } from '@/core/i18n';
import { type AppLanguage, isAppLanguageSetting } from '@/core/languages';
import { createQueue } from '@/core/queue';
import { untilDone } from '@/core/untilDone';
import { loadCatalogue } from '@/locales';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { ConfirmModal } from '@/ui';
import { useAccount } from '../useAccount';
import { applyPendingLanguage, type Save, syncLanguage } from './followAccount';
import { inBothLanguages, languageName, languageOf, needsRestart } from './languageChoice';

/** Runs one change at a time, so that an older choice is never stored after a newer one. */
const inTurn = createQueue();

/**
 * The throw makes `untilDone` try again. Each attempt takes its own turn, so the queue is not held
 * between attempts.
 */
const applyLanguage = (save: Save) =>
  untilDone("applying the account's language", () =>
    inTurn(async () => {
      if (!(await applyPendingLanguage(save))) throw new Error('The setting could not be stored');
    }),
  );

/** Syncs the app's language with the account's, and asks before a change that needs a restart. */
export function LanguageSyncBridge() {
  const { t } = useTranslation();
  const { cloudUser } = useAccount();
  const saveSettings = useStudyTimer((state) => state.saveSettings);
  const [target, setTarget] = useState<AppLanguage>();

  // Cancelling the dialog applies nothing, so a change put off there is left to this call at a
  // later mount.
  useEffect(() => void applyLanguage(saveSettings), [saveSettings]);

  useEffect(() => {
    if (!cloudUser) return;
    let isCancelled = false;
    async function follow(record: CloudUser): Promise<void> {
      const setting = await syncLanguage(record, () => isCancelled);
      if (!setting) return;
      const toAsk = needsRestart(setting) ? languageOf(setting) : undefined;
      // The catalogue has to be loaded before `target` is set, because rendering then translates
      // into that language. The other branch must not be awaited: it queues behind the job that is
      // running here, so each would wait for the other.
      if (toAsk) await loadCatalogue(toAsk);
      else void applyLanguage(saveSettings);
      // Without a question this is undefined, which also closes a dialog left from an earlier
      // change.
      setTarget(toAsk);
    }
    void untilDone(
      "following the account's language",
      () => inTurn(() => follow(cloudUser)),
      () => !isCancelled,
    );
    // Ends the repeats for an outdated record, so that only the current one is followed.
    return () => {
      isCancelled = true;
    };
  }, [cloudUser, saveSettings]);

  const chosen = cloudUser?.language;
  // Closes the dialog if the account's language has changed again since it opened.
  if (!target || !isAppLanguageSetting(chosen) || languageOf(chosen) !== target) return null;

  function restart(): void {
    setTarget(undefined);
    void applyLanguage(saveSettings);
  }

  const values = { language: languageName(target) };
  const inTarget = translationIn(target);
  // A function of the translator, so that `inBothLanguages` can build the same text in either
  // language.
  const message = (say: Translate) =>
    `${say('settings.language.changedOnWeb', values)} ${say('settings.language.restartMessage', values)}`;
  return (
    <ConfirmModal
      visible
      title={inTarget('settings.language.changedOnWebTitle')}
      message={inBothLanguages(target, message)}
      confirmLabel={inTarget('settings.language.restartConfirm')}
      cancelLabel={t('settings.language.later')}
      onConfirm={restart}
      onCancel={() => setTarget(undefined)}
    />
  );
}

import { useEffect, useState } from 'react';
import { type Translate, translationIn, useTranslation } from '@/core/i18n';
import { type AppLanguage, isAppLanguageSetting } from '@/core/languages';
import { logger } from '@/core/logger';
import { createQueue } from '@/core/queue';
import { loadCatalogue } from '@/locales';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { ConfirmModal } from '@/ui';
import { useAccount } from '../useAccount';
import { applyPendingLanguage, syncLanguage } from './followAccount';
import { inBothLanguages, languageName, languageOf, needsRestart } from './languageChoice';

/** So that an older choice is never stored after a newer one. */
const inTurn = createQueue();

/** Keeps the app's language in step with the account's, and asks before a change that needs a restart. */
export function LanguageSyncBridge() {
  const { t } = useTranslation();
  const { cloudUser } = useAccount();
  const saveSettings = useStudyTimer((state) => state.saveSettings);
  const [target, setTarget] = useState<AppLanguage>();

  useEffect(() => {
    inTurn(() => applyPendingLanguage(saveSettings)).catch((error) =>
      logger.warn('[language] pending apply failed', error),
    );
  }, [saveSettings]);

  useEffect(() => {
    if (!cloudUser) return;
    let isCancelled = false;
    inTurn(async () => {
      const setting = await syncLanguage(cloudUser, () => isCancelled);
      if (!setting) return;
      const toAsk = needsRestart(setting) ? languageOf(setting) : undefined;
      await (toAsk ? loadCatalogue(toAsk) : applyPendingLanguage(saveSettings));
      setTarget(toAsk);
    }).catch((error) => logger.warn('[language] sync failed', error));
    return () => {
      isCancelled = true;
    };
  }, [cloudUser, saveSettings]);

  const chosen = cloudUser?.language;
  // Meanwhile the account may have gone back.
  if (!target || !isAppLanguageSetting(chosen) || languageOf(chosen) !== target) return null;

  function restart(): void {
    setTarget(undefined);
    applyPendingLanguage(saveSettings).catch((error) => logger.warn('[language] sync failed', error));
  }

  const values = { language: languageName(target) };
  const inTarget = translationIn(target);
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

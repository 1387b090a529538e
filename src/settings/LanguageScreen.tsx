/*
 * Lists the languages in groups and carries a tapped one through to the saved setting. `choose`
 * either makes it the `target` at once or, when the switch needs a restart, first puts it in
 * `asked`, which opens a dialog whose confirmation sets the target. A target mounts the cover, and
 * the cover's `onShown` starts `apply`, which loads the texts, saves and later clears the target.
 * The save therefore starts only after the cover has reported that it is shown.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { inBothLanguages, languageName, languageOf, needsRestart } from '@/account/language/languageChoice';
import { noteLocalLanguageChange } from '@/account/language/languageSync';
import { useAccount } from '@/account/useAccount';
import { AnalyticsEvents, track } from '@/core/analytics';
import { translationIn, useTranslation } from '@/core/i18n';
import type { AppLanguageSetting } from '@/core/languages';
import { logger } from '@/core/logger';
import { space } from '@/core/tokens';
import { loadCatalogue } from '@/locales';
import { idle } from '@/platform/idle';
import { useSetting } from '@/timer/useSetting';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { ConfirmModal, ListRow, SettingsSection, showSaveFailed } from '@/ui';
import { LanguageSwitchCover } from './language/LanguageSwitchCover';
import { LANGUAGE_GROUPS } from './language/languageGroups';
import { RowsHint } from './page/rows';
import { SettingsPage } from './page/SettingsPage';

/**
 * Within this time, the app restarts in the other layout direction. If something prevents that, the cover
 * goes.
 */
const RESTART_WAIT_MS = 3000;

export function LanguageScreen() {
  const { t } = useTranslation();
  const { isSignedIn } = useAccount();
  const stored = useSetting('app_language');
  const saveSettings = useStudyTimer((state) => state.saveSettings);
  // The setting that waits for an answer in the restart dialog; undefined keeps the dialog
  // unmounted.
  const [asked, setAsked] = useState<AppLanguageSetting>();
  // The setting being applied. It moves the selection mark ahead of the stored value, and clearing
  // it moves the mark back if the save failed.
  const [target, setTarget] = useState<AppLanguageSetting>();

  async function choose(setting: AppLanguageSetting) {
    // A second tap during a switch is ignored, or two runs of `apply` could overlap.
    if (setting === stored || target) return;
    if (!needsRestart(setting)) return setTarget(setting);
    // The dialog also needs the texts of the new language.
    await loadCatalogue(languageOf(setting));
    setAsked(setting);
  }

  async function apply(setting: AppLanguageSetting) {
    // Worked out before the save and kept for the end, so that the newly stored setting can't
    // change the answer.
    const restarts = needsRestart(setting);
    const uncover = () => setTarget(undefined);
    // The order matters: without its texts, a language is never saved. Either failure removes the
    // cover and shows the same error.
    if (!(await loadCatalogue(languageOf(setting))) || !(await saveSettings({ app_language: setting }))) {
      uncover();
      return showSaveFailed();
    }
    track(AnalyticsEvents.languageChanged, { language: setting });
    // Not awaited: if noting the choice fails, it is logged and the language stays switched.
    noteLocalLanguageChange(setting, isSignedIn).catch((error) =>
      logger.warn('[language] failed to note the choice:', error),
    );
    // Without a restart, the cover goes as soon as `idle` resolves.
    if (restarts) setTimeout(uncover, RESTART_WAIT_MS);
    else void idle().then(uncover);
  }

  return (
    <SettingsPage>
      {LANGUAGE_GROUPS.map(({ titleKey, ids }, group) => (
        <SettingsSection key={titleKey} first={group === 0} title={t(titleKey)} variant="rows">
          {ids.map((id, index) => (
            <ListRow
              key={id}
              title={id === 'system' ? t('settings.language.phone') : languageName(id)}
              selected={id === (target ?? stored)}
              trailing={id === (target ?? stored) ? undefined : null}
              divider={index < ids.length - 1}
              dividerInset="row"
              onPress={() => choose(id)}
            />
          ))}
          {group === 0 && (
            <View style={{ marginTop: space.sm }}>
              <RowsHint>{t('settings.language.phoneHint')}</RowsHint>
            </View>
          )}
        </SettingsSection>
      ))}
      {asked && (
        <RestartPrompt
          setting={asked}
          onCancel={() => setAsked(undefined)}
          onConfirm={() => {
            // Both updates run in one handler, so React renders them together: the dialog leaves
            // as the cover arrives.
            setAsked(undefined);
            setTarget(asked);
          }}
        />
      )}
      {target && <LanguageSwitchCover label={languageName(target)} onShown={() => apply(target)} />}
    </SettingsPage>
  );
}

interface RestartPromptProps {
  setting: AppLanguageSetting;
  onCancel: () => void;
  onConfirm: () => void;
}

/**
 * `answers` holds the two callbacks, which go to the modal unchanged.
 */
function RestartPrompt({ setting, ...answers }: RestartPromptProps) {
  // A setting may be 'system', but texts need an actual language.
  const language = languageOf(setting);
  const inTarget = translationIn(language);
  const name = { language: languageName(language) };
  return (
    <ConfirmModal
      visible
      title={inTarget('settings.language.restartTitle')}
      message={inBothLanguages(language, (t) => t('settings.language.restartMessage', name))}
      confirmLabel={inTarget('settings.language.restartConfirm')}
      {...answers}
    />
  );
}

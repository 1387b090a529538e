/*
 * Draws the appearance page, where the theme, accent, clock style, quotes, vibration and
 * keep-awake settings are changed. Values are read from the settings and saved through the timer's
 * saving hooks. Two changes do more after a successful save: a new theme is tracked, and switching
 * on keep-awake takes effect at once.
 */
import { AnalyticsEvents, track } from '@/core/analytics';
import { useTranslation } from '@/core/i18n';
import { logger } from '@/core/logger';
import type { ThemeName } from '@/core/theme';
import { keepAwake } from '@/platform/keepAwake';
import { studyTimer } from '@/timer/device';
import { useEditedSetting, useSave } from '@/timer/saving';
import { useSetting } from '@/timer/useSetting';
import { SettingsSection } from '@/ui';
import { AccentPicker } from './appearance/AccentPicker';
import { ClockStylePicker } from './appearance/ClockStylePicker';
import { type Option, OptionCards } from './page/OptionCards';
import { SwitchRow } from './page/rows';
import { SettingsPage } from './page/SettingsPage';

/**
 * Each entry holds the stored theme name, the translation key of its label and its icon, in the
 * order shown.
 */
const THEMES: readonly Option<ThemeName>[] = [
  ['light', 'settings.appearance.themeLight', 'weather-sunny'],
  ['dark', 'settings.appearance.themeDark', 'weather-night'],
  ['oled', 'settings.appearance.themeOled', 'brightness-2'],
];

export function AppearanceScreen() {
  const { t } = useTranslation();
  const save = useSave();
  const theme = useSetting('theme');
  const [quotes, setQuotes] = useEditedSetting('focus_quotes_enabled');
  const [haptics, setHaptics] = useEditedSetting('haptics_enabled');

  async function chooseTheme(id: ThemeName) {
    // `save` reports whether it succeeded, so a theme that could not be saved is not tracked.
    if (await save({ theme: id })) track(AnalyticsEvents.themeChanged, { theme: id });
  }

  return (
    <SettingsPage>
      <SettingsSection first title={t('settings.appearance.accentColor')}>
        <AccentPicker />
      </SettingsSection>
      <SettingsSection title={t('settings.appearance.theme')}>
        <OptionCards options={THEMES} chosen={theme} onChoose={chooseTheme} />
      </SettingsSection>
      <SettingsSection title={t('settings.appearance.fullScreenClock')}>
        <ClockStylePicker />
      </SettingsSection>
      <SettingsSection title={t('settings.appearance.focusMode')} variant="rows">
        <SwitchRow
          title={t('settings.appearance.showQuotes')}
          subtitle={t('settings.appearance.showQuotesSubtitle')}
          value={quotes}
          onChange={setQuotes}
        />
      </SettingsSection>
      <SettingsSection title={t('settings.appearance.screenFeedback')} variant="rows">
        <KeepAwakeRow />
        <SwitchRow
          title={t('settings.appearance.vibration')}
          subtitle={t('settings.appearance.vibrationSubtitle')}
          value={haptics}
          onChange={setHaptics}
        />
      </SettingsSection>
    </SettingsPage>
  );
}

/**
 * Keeps the screen awake as soon as the setting is switched on. The timer takes over when the settings or the
 * run next change.
 */
function holdScreenAwake() {
  const failed = (error: unknown) => logger.warn('[appearance] failed to change keep awake:', error);
  // The same tag must be passed when releasing, since it is what ties the two calls together.
  keepAwake.activate('appearance').catch(failed);
  const unsubscribe = studyTimer.snapshots.subscribe((now, before) => {
    const fields = ['settings', 'isRunning', 'isPaused'] as const;
    // Compares by identity. Snapshots that change other fields are ignored, so the hold lasts
    // until one of these three differs.
    if (fields.every((field) => now[field] === before[field])) return;
    // Unsubscribes first, so the release happens only once. `unsubscribe` is assigned when
    // `subscribe` returns, so this relies on the listener not being called during the subscription
    // itself.
    unsubscribe();
    keepAwake.deactivate('appearance').catch(failed);
  });
}

function KeepAwakeRow() {
  const { t } = useTranslation();
  // `setOn` is awaited before the screen is held. A hold that started earlier could take the save
  // itself for the next settings change and end at once. Nothing is held if the save fails or the
  // switch is turned off.
  const [on, setOn] = useEditedSetting('keep_screen_awake');
  return (
    <SwitchRow
      divider
      title={t('settings.appearance.keepAwake')}
      subtitle={t('settings.appearance.keepAwakeSubtitle')}
      value={on}
      onChange={async (value) => (await setOn(value)) && value && holdScreenAwake()}
    />
  );
}

/*
 * Draws the settings hub from the table `HUB_SECTIONS`: a row's subtitle comes from `subtitleOf`
 * and its press goes to `open`. Both turn special markers in the table into live values or actions
 * and treat the rest as translation keys or routes. Scrolling is compared with the measured end of
 * the drawing at the top, which rests once it has left the view.
 */
import { router } from 'expo-router';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { languageName } from '@/account/language/languageChoice';
import { useAccount } from '@/account/useAccount';
import { API_BASE_URL } from '@/core/config';
import { useTranslation } from '@/core/i18n';
import { APP_LANGUAGES } from '@/core/languages';
import { layout } from '@/core/tokens';
import { shareMessage } from '@/feedback/outreach';
import { useSetting } from '@/timer/useSetting';
import { SettingsRow, SettingsSection, useTimeFormat } from '@/ui';
import { hhmmToEpoch } from '@/utils/format';
import { HUB_SECTIONS, type HubRow, WEB_APP } from './hub/hubSections';
import { SettingsHero } from './hub/SettingsHero';
import { SettingsPage } from './page/SettingsPage';

export function SettingsHubScreen() {
  const { t, language } = useTranslation();
  const { formatTime } = useTimeFormat();
  const { isSignedIn } = useAccount();
  const appLanguage = useSetting('app_language');
  const reminds = useSetting('reminders_enabled');
  const reminderTime = useSetting('reminder_time');
  // The lower edge of the drawing within the scrolled content. It is a ref because a new
  // measurement needs no render.
  const heroEnd = useRef(0);
  const [isHeroGone, setHeroGone] = useState(false);

  function subtitleOf({ subtitle }: HubRow) {
    if (subtitle === 'language') {
      // 'system' names no language, so the one in use is shown instead. The count leaves out the
      // named language: with 6 languages, `n` is 5.
      const name = languageName(appLanguage === 'system' ? language : appLanguage);
      return t('settings.language.plusMore', { language: name, n: APP_LANGUAGES.length - 1 });
    }
    // Other than 'language' and 'reminder', a subtitle is itself a translation key.
    if (subtitle !== 'reminder') return t(subtitle);
    return reminds
      ? t('settings.hub.notificationsAt', { time: formatTime(hhmmToEpoch(reminderTime)) })
      : t('settings.hub.notificationsOff');
  }

  function open({ route }: HubRow) {
    // `WEB_APP` stands in place of a route and must be caught before navigating. Signed-in users
    // share the address; others are sent to sign in first.
    if (route !== WEB_APP) router.navigate(route);
    else if (!isSignedIn) router.navigate('/sign-in');
    else void shareMessage(t('settings.hub.webShareMessage', { url: API_BASE_URL }));
  }

  return (
    <SettingsPage
      top={layout.headerGap}
      onScroll={({ nativeEvent }) => setHeroGone(nativeEvent.contentOffset.y > heroEnd.current)}
    >
      <View
        onLayout={({ nativeEvent: { layout } }) => {
          // With a top of 16 and a height of 120, the drawing counts as gone beyond an offset of
          // 136.
          heroEnd.current = layout.y + layout.height;
        }}
      >
        <SettingsHero rests={isHeroGone} />
      </View>
      {HUB_SECTIONS.map(({ titleKey, items }, section) => (
        <SettingsSection key={titleKey} first={section === 0} title={t(titleKey)} variant="rows">
          {items.map((item, index) => (
            <SettingsRow
              key={item.labelKey}
              icon={item.icon}
              label={t(item.labelKey)}
              sublabel={subtitleOf(item)}
              onPress={() => open(item)}
              divider={index < items.length - 1}
            />
          ))}
        </SettingsSection>
      ))}
    </SettingsPage>
  );
}

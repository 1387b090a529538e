import { NavigationBar } from 'expo-navigation-bar';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeOut } from 'react-native-reanimated';
import { useStore } from 'zustand';
import { AccountProvider } from '@/account/AccountProvider';
import { useAccount } from '@/account/useAccount';
import { AnalyticsEvents, track } from '@/core/analytics';
import { announceFirstFrame } from '@/core/firstFrame';
import { i18nLanguage } from '@/core/i18n';
import { lazyScript } from '@/core/lazyScript';
import { localeTag, weekStartsOn } from '@/core/locale';
import { Conventions } from '@/core/renderCache';
import { isDarkTheme, resolveTheme, ThemeProviderCustom } from '@/core/theme';
import { RatingPrompt } from '@/feedback/RatingPrompt';
import { ensureInstallTime } from '@/feedback/ratingRule';
import { AlarmDialog } from '@/home/celebration/AlarmDialog';
import { widgetBridge } from '@/modules/marlevo-widget';
import { painted } from '@/platform/idle';
import { splash } from '@/platform/splash';
import { colorWindow } from '@/platform/windowColor';
import { findDamage } from '@/store/database';
import { studyTimer } from '@/timer/device';
import { useSetting } from '@/timer/useSetting';
import { type StudyTimerState, useStudyTimer } from '@/timer/useStudyTimer';
import { FadeInView, OverlayHost, ReadFailedNotice } from '@/ui';
import { getTimeFormat } from '@/ui/timeFormat';
import { DamageDialog } from './DamageDialog';
import { GroupServices } from './GroupServices';
import { RootStack } from './RootStack';
import { useAppReactions } from './useAppReactions';
import { useFontsReady } from './useFontsReady';

const firstRunScript = lazyScript(() => import('@/onboarding/OnboardingScreen'), { prefetch: false });

const conventionsOf = ({ settings, today, timeZone }: StudyTimerState) =>
  [
    i18nLanguage(),
    localeTag(),
    weekStartsOn(),
    getTimeFormat().use24h,
    settings.day_start_time,
    today,
    timeZone,
  ].join();

/** In a browser, SQLite's worker never repeats a setup that failed, so a second failure reloads the page. */
async function loadAgain() {
  const { getState } = studyTimer.snapshots;
  await getState().retryLoad();
  if (getState().loadFailed) widgetBridge.reloadApp();
}

/** All inside the providers: a blank page while loading, then the onboarding, the app or an error notice. */
export function AppContent() {
  const theme = useSetting('theme');
  const accent = useSetting('primary_color');
  const onboarded = useSetting('onboarding_complete');
  const isInitialized = useStudyTimer((state) => state.isInitialized);
  const settingsLoaded = useStudyTimer((state) => state.settingsLoaded);
  const loadFailed = useStudyTimer((state) => state.loadFailed);
  const conventions = useStudyTimer(conventionsOf);
  const fontsReady = useFontsReady();

  // Decided only once, because the onboarding stays for a while after the settings say that it is complete.
  const [onboarding, setOnboarding] = useState<boolean>();
  const ready = onboarding !== undefined;
  const isPrepared = fontsReady && isInitialized && settingsLoaded;
  const { loaded: firstRun, failed: firstRunFailed } = useStore(firstRunScript.state);
  if (isPrepared && !ready && (onboarded || firstRun)) setOnboarding(!onboarded);
  useEffect(() => {
    if (settingsLoaded && !onboarded) void firstRunScript.load();
  }, [settingsLoaded, onboarded]);

  // If a browser deletes the database, the student may still be signed in. They aren't new, and the server
  // has what the onboarding would save.
  const { isSignedIn } = useAccount();
  const saveSettings = useStudyTimer((state) => state.saveSettings);
  useEffect(() => {
    if (!onboarding || !isSignedIn) return;
    void saveSettings({ onboarding_complete: true }).then(() => setOnboarding(false));
  }, [onboarding, isSignedIn, saveSettings]);

  const reportOpened = useEffectEvent(() =>
    track(AnalyticsEvents.appOpened, { onboarding_complete: onboarded }),
  );
  useEffect(() => {
    if (!ready) return;
    reportOpened();
    ensureInstallTime().catch(() => {});
  }, [ready]);

  useEffect(() => {
    if (loadFailed) void findDamage();
  }, [loadFailed]);

  const showsFailure = !ready && fontsReady && (loadFailed || firstRunFailed);
  useEffect(() => {
    if (!ready && !showsFailure) return;
    // A new window's navigation bar has light buttons. Tell the library, which still remembers the last
    // window's style, and would skip setting the same one.
    NavigationBar.setStyle('light');
    splash.hide();
    void painted().then(announceFirstFrame);
  }, [ready, showsFailure]);

  useAppReactions(ready && !onboarding);

  const colors = resolveTheme(theme, accent);
  const backgroundColor = colors.background;
  // A layout effect, so that it runs before the effect of a screen that wants another colour.
  useLayoutEffect(() => {
    if (settingsLoaded) colorWindow(backgroundColor);
  }, [settingsLoaded, backgroundColor]);
  useEffect(() => {
    if (settingsLoaded) splash.wear(colors);
  }, [settingsLoaded, colors]);

  const background = { backgroundColor };
  if (!ready && !showsFailure) return <View style={[styles.fill, background]} />;

  const barContent = isDarkTheme(theme) ? 'light' : 'dark';
  return (
    <Conventions value={conventions}>
      <ThemeProviderCustom theme={theme} primaryColor={accent}>
        <View style={[styles.fill, background]}>
          {/* Bars that are mounted later override these, such as those of a page. */}
          <StatusBar style={barContent} />
          {/* Without `hidden`, the bar would stay hidden after a screen that hid it. */}
          <NavigationBar style={barContent} hidden={false} />
          <OverlayHost>
            {showsFailure ? (
              <ReadFailedNotice onRetry={loadFailed ? loadAgain : firstRunScript.load} />
            ) : onboarding && firstRun ? (
              <Animated.View
                key="onboarding"
                exiting={FadeOut.duration(280)}
                style={[styles.fill, background]}
              >
                <firstRun.OnboardingScreen onComplete={() => setOnboarding(false)} />
              </Animated.View>
            ) : (
              <FadeInView key="app" duration={450} style={[styles.fill, background]}>
                <RootStack />
                <RatingPrompt />
                <AlarmDialog />
              </FadeInView>
            )}
            <DamageDialog />
            {ready && <AccountProvider />}
            {ready && <GroupServices hasRoutes={!onboarding} />}
          </OverlayHost>
        </View>
      </ThemeProviderCustom>
    </Conventions>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

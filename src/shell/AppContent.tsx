import { NavigationBar } from 'expo-navigation-bar';
import { StatusBar } from 'expo-status-bar';
import { lazy, startTransition, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeOut } from 'react-native-reanimated';
import { AnalyticsEvents, track } from '@/core/analytics';
import { announceFirstFrame } from '@/core/firstFrame';
import { isDarkTheme, resolveTheme, ThemeProviderCustom } from '@/core/theme';
import { splash } from '@/platform/splash';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { FadeInView, OverlayHost, ReadFailedNotice } from '@/ui';
import { RootStack } from './RootStack';
import { useAppReactions } from './useAppReactions';
import { useFontsReady } from './useFontsReady';

const OnboardingScreen = lazy(() => import('@/onboarding/OnboardingScreen'));

/** Everything inside the providers: nothing until the app is ready, then the first run or the app itself. */
export function AppContent() {
  const theme = useStudyTimer((state) => state.settings.theme);
  const accent = useStudyTimer((state) => state.settings.primary_color);
  const onboarded = useStudyTimer((state) => state.settings.onboarding_complete);
  const isInitialized = useStudyTimer((state) => state.isInitialized);
  const settingsLoaded = useStudyTimer((state) => state.settingsLoaded);
  const loadFailed = useStudyTimer((state) => state.loadFailed);
  const retryLoad = useStudyTimer((state) => state.retryLoad);
  const fontsReady = useFontsReady();

  // Decided once: the first run ends by itself, some time after the settings say that it is over.
  const [onboarding, setOnboarding] = useState<boolean>();
  const ready = onboarding !== undefined;
  const isPrepared = fontsReady && isInitialized && settingsLoaded;
  if (isPrepared && onboarded && !ready) setOnboarding(false);
  useEffect(() => {
    // In a transition, since the splash is to stay until the first run's code is there.
    if (isPrepared && !onboarded && !ready) startTransition(() => setOnboarding(true));
  }, [isPrepared]);

  useEffect(() => {
    if (!ready) return;
    track(AnalyticsEvents.appOpened, { onboarding_complete: onboarded });
  }, [ready]);

  const showsFailure = !ready && fontsReady && loadFailed;
  useEffect(() => {
    if (!ready && !showsFailure) return;
    splash.hide();
    announceFirstFrame();
  }, [ready, showsFailure]);

  useAppReactions(ready && !onboarding);

  const background = { backgroundColor: resolveTheme(theme, accent).background };
  if (!ready && !showsFailure) return <View style={[styles.fill, background]} />;

  const barContent = isDarkTheme(theme) ? 'light' : 'dark';
  return (
    <ThemeProviderCustom theme={theme} primaryColor={accent}>
      <View style={[styles.fill, background]}>
        <OverlayHost>
          {showsFailure ? (
            <ReadFailedNotice onRetry={retryLoad} />
          ) : onboarding ? (
            <Animated.View key="onboarding" exiting={FadeOut.duration(280)} style={[styles.fill, background]}>
              <OnboardingScreen onComplete={() => setOnboarding(false)} />
            </Animated.View>
          ) : (
            <FadeInView key="app" duration={450} style={[styles.fill, background]}>
              <RootStack />
            </FadeInView>
          )}
        </OverlayHost>
        <StatusBar style={barContent} />
        <NavigationBar style={barContent} />
      </View>
    </ThemeProviderCustom>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

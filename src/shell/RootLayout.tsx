import { useEffect } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { THEME_COLORS, ThemeProviderCustom } from '@/core/theme';
import { splash } from '@/platform/splash';
import { OverlayHost } from '@/ui/OverlayHost';
import { RootStack } from './RootStack';
import { useFontsReady } from './useFontsReady';

splash.hold();

export default function RootLayout() {
  const ready = useFontsReady();
  useEffect(() => {
    if (ready) splash.hide();
  }, [ready]);
  if (!ready) return null;
  return (
    <GestureHandlerRootView style={{ flex: 1, backgroundColor: THEME_COLORS.dark.background }}>
      <ThemeProviderCustom theme="dark" primaryColor="#5a80f5">
        <OverlayHost>
          <RootStack />
        </OverlayHost>
      </ThemeProviderCustom>
    </GestureHandlerRootView>
  );
}

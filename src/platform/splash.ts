import * as SplashScreen from 'expo-splash-screen';

/** The picture that covers the app until its first frame is ready. Failures do no harm. */
export interface Splash {
  hold(): void;
  hide(): void;
  /** In a browser, sets the colours of the page, and of its splash screen from the next launch on. */
  wear(colors: SplashColors): void;
}

type SplashColors = Record<'background' | 'surfaceAlt' | 'text' | 'textSecondary' | 'primary', string>;

export const splash: Splash = {
  hold: () => void SplashScreen.preventAutoHideAsync().catch(() => {}),
  hide: () => void SplashScreen.hideAsync().catch(() => {}),
  // Android shows the splash screen before any script runs, in colours that are part of the build.
  wear() {},
};

import * as SplashScreen from 'expo-splash-screen';

/** The picture over the app until its first frame is ready. Failures are of no consequence. */
export interface Splash {
  hold(): void;
  hide(): void;
  /** From the next start on, it has these colours. */
  wear(colors: SplashColors): void;
}

type SplashColors = Record<'background' | 'surfaceAlt' | 'text' | 'textSecondary' | 'primary', string>;

export const splash: Splash = {
  hold: () => void SplashScreen.preventAutoHideAsync().catch(() => {}),
  hide: () => void SplashScreen.hideAsync().catch(() => {}),
  // Android shows it before any script runs, and knows only the colours that are built in.
  wear() {},
};

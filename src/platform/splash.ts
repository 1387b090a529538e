import * as SplashScreen from 'expo-splash-screen';

/** The picture over the app until its first frame is ready. Failures are of no consequence. */
export interface Splash {
  hold(): void;
  hide(): void;
}

export const splash: Splash = {
  hold: () => void SplashScreen.preventAutoHideAsync().catch(() => {}),
  hide: () => void SplashScreen.hideAsync().catch(() => {}),
};

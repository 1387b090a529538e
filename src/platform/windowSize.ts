import { useSafeAreaFrame } from 'react-native-safe-area-context';

export interface WindowSize {
  readonly width: number;
  readonly height: number;
}

/** The whole window, with what lies under the system's bars: most phones leave that out of their dimensions. */
export const useWindowSize = (): WindowSize => useSafeAreaFrame();

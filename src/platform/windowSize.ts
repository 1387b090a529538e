import { useSafeAreaFrame } from 'react-native-safe-area-context';

export interface WindowSize {
  readonly width: number;
  readonly height: number;
}

/** The whole window's size. Most phones' `useWindowDimensions` omits the area under the system's bars. */
export const useWindowSize = (): WindowSize => useSafeAreaFrame();

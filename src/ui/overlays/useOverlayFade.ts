import { use, useEffect } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { OverlayContext } from './overlays';

/** Returns the style that fades an overlay in when it is shown, and out while it leaves. Times are in ms. */
export function useOverlayFade(inMs: number, outMs = inMs) {
  const { leaving } = use(OverlayContext);
  const shown = useSharedValue(0);
  useEffect(
    () => shown.set(withTiming(leaving ? 0 : 1, { duration: leaving ? outMs : inMs })),
    [leaving, inMs, outMs, shown],
  );
  return useAnimatedStyle(() => ({ opacity: shown.get() }));
}

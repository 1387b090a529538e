import { useLayoutEffect } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { touchBegan } from '@/platform/control';
import { isMeantTouch } from '../doubleTap';

/** For the gestures of a slider, which leave out the touches that a button would: `judge` is told where each begins. */
export function useMeantTouch() {
  const isMeant = useSharedValue(true);
  const shownAt = useSharedValue(0);
  useLayoutEffect(() => shownAt.set(performance.now()), [shownAt]);
  function judge({ absoluteX, absoluteY }: { absoluteX: number; absoluteY: number }) {
    'worklet';
    isMeant.set(isMeantTouch(absoluteX, absoluteY, touchBegan(), shownAt.get()));
  }
  return { isMeant, judge };
}

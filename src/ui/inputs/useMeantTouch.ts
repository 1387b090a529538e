import { useLayoutEffect } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { touchBegan } from '@/platform/control';
import { isMeantTouch } from '../doubleTap';

/**
 * Lets a slider ignore the accidental touches that a button would ignore. Its gesture calls `judge` when a
 * touch begins, and reads the result from `isMeant`.
 */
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

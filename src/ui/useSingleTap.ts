import { useRef } from 'react';
import { DOUBLE_TAP_MS } from './doubleTap';

/** Takes a double tap as one. For a button that means something else, or the opposite, after the first. */
export function useSingleTap(onPress: () => void): () => void {
  const last = useRef(Number.NEGATIVE_INFINITY);
  return () => {
    const now = performance.now();
    if (now - last.current < DOUBLE_TAP_MS) return;
    last.current = now;
    onPress();
  };
}

import { useRef } from 'react';

const DOUBLE_TAP_MS = 500;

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

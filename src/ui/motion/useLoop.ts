import { useIsFocused } from 'expo-router';

/**
 * Returns the style that repeats a CSS animation endlessly. The animation pauses while `runs` is false, and
 * while another page is in front.
 */
export function useLoop(runs = true) {
  const isInFront = useIsFocused();
  return {
    animationIterationCount: 'infinite',
    animationPlayState: runs && isInFront ? 'running' : 'paused',
  } as const;
}

import { useIsFocused } from 'expo-router';

/** Makes a CSS animation endless. It rests while `runs` is false, and while another page is in front of its own. */
export function useLoop(runs = true) {
  const isInFront = useIsFocused();
  return {
    animationIterationCount: 'infinite',
    animationPlayState: runs && isInFront ? 'running' : 'paused',
  } as const;
}

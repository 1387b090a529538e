import { useIsFocused } from 'expo-router';
import { useEffect, useState } from 'react';

/**
 * Makes a face breathe in and out during a run, `legMs` each way, and settle within `settleMs` when it ends.
 * Returns only where the face moves now (`isIn`) and the transition there, so that no script runs in between.
 */
export function useBreath(isRunning: boolean, legMs: number, settleMs: number) {
  const [isIn, setIn] = useState(false);
  const breathes = useIsFocused() && isRunning;
  useEffect(() => {
    setIn(breathes);
    if (!breathes) return;
    const timer = setInterval(() => setIn((wasIn) => !wasIn), legMs);
    return () => clearInterval(timer);
  }, [breathes, legMs]);
  const transition = {
    transitionDuration: breathes ? legMs : settleMs,
    transitionTimingFunction: 'ease-in-out',
  } as const;
  return { isIn, transition };
}

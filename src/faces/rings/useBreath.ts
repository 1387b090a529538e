import { useIsFocused } from 'expo-router';
import { useEffect, useState } from 'react';

/**
 * Makes a face breathe in and out during a run, `legMs` each way, and settle within `settleMs` after the run.
 * Returns whether the face is breathing in (`isIn`), and the transition, during which no script runs.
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

import { useIsFocused } from 'expo-router';
import { useEffect, useState } from 'react';

/**
 * Breathes in and out while a run goes, `legMs` each way, and settles when it ends. It only names the end of
 * each leg and the transition that leads there, so that no script runs in between.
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

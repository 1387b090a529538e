import { useEffect, useState } from 'react';
import { useStudyTimer } from '@/timer/useStudyTimer';

const HIDE_MS = 3500;

/**
 * A tap or a pause shows the controls. They hide at the next tap, or by themselves after some seconds unless
 * the run is paused or the menu is open.
 */
export function useFocusControls(isMenuOpen: boolean) {
  const isPaused = useStudyTimer((state) => state.isPaused);
  const [shown, setShown] = useState(isPaused);
  const [interactions, setInteractions] = useState(0);
  useEffect(() => {
    if (isPaused) setShown(true);
  }, [isPaused]);
  useEffect(() => {
    if (!shown || isPaused || isMenuOpen) return;
    const timer = setTimeout(() => setShown(false), HIDE_MS);
    return () => clearTimeout(timer);
  }, [shown, interactions, isPaused, isMenuOpen]);
  return {
    shown,
    toggle: () => setShown((before) => !before),
    /** Restarts the seconds after which the controls hide. */
    keep: () => setInteractions((count) => count + 1),
  };
}

import { useEffect, useState } from 'react';
import { useStudyTimer } from '@/timer/useStudyTimer';

const HIDE_MS = 3500;

/** Whether the controls are shown: after a tap for some seconds, and for as long as a pause or the menu lasts. */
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
    /** Starts the seconds anew. */
    keep: () => setInteractions((count) => count + 1),
  };
}

/*
 * Compares the phase of each render with the one before it and, after a change, builds the words
 * from the store's snapshot at that moment.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { t } from '@/core/i18n';
import { screenReader } from '@/platform/screenReader';
import { studyTimer } from './device';
import { cycleText, statusText } from './selectors';
import { useStudyTimer } from './useStudyTimer';

/** Announces to screen readers when a pomodoro cycle enters another phase. */
export function usePhaseWords(): void {
  const phase = useStudyTimer((state) => state.pomo?.phase);
  const before = useRef(phase);
  const sayPhase = useEffectEvent(() => {
    const state = studyTimer.snapshots.getState();
    screenReader.announce((phase === 'focus' && cycleText(state, t)) || statusText(state, t, ''));
  });
  useEffect(() => {
    // Entering or leaving a cycle stays silent, as one side is then undefined.
    if (phase && before.current && phase !== before.current) sayPhase();
    before.current = phase;
  }, [phase]);
}

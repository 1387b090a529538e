import { useState } from 'react';
import { useTranslation } from '@/core/i18n';
import type { StudyTimerState } from '@/timer/state';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { useTimeFormat } from '@/ui/timeFormat';

/** By how much the state's remaining time may lag behind the clock. */
const LAG_MS = 2000;

/**
 * Returns a selector for the instant at which the countdown or focus block ends. The instant stays the same
 * from tick to tick, and is 0 while nothing is counting down.
 */
export function countdownEnd() {
  let end = 0;
  return ({ isRunning, isPaused, targetMs, remainingMs }: StudyTimerState): number => {
    if (!isRunning || isPaused || targetMs <= 0) return 0;
    const current = Date.now() + remainingMs;
    if (Math.abs(current - end) > LAG_MS) end = current;
    return end;
  };
}

/** Returns a text that says when the countdown or focus block ends; undefined while none is counting down. */
export function useSessionEndsAt(): string | undefined {
  const { t } = useTranslation();
  const { formatTime } = useTimeFormat();
  const [selectEnd] = useState(countdownEnd);
  const end = useStudyTimer(selectEnd);
  const isToday = useStudyTimer(() => new Date(end).toDateString() === new Date().toDateString());
  if (!end) return undefined;
  return t(isToday ? 'timer.endsAt' : 'timer.endsAtTomorrow', { time: formatTime(end) });
}

import { studyTimer } from '@/timer/device';

/** Calls the listener whenever the user's own timer changes its status or subject. */
export const subscribeTimerStatus = (listener: () => void) =>
  studyTimer.snapshots.subscribe((now, before) => {
    if ((['isRunning', 'isPaused', 'currentSubject'] as const).some((field) => now[field] !== before[field]))
      listener();
  });

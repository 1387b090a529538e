import { useState } from 'react';
import { kvStore } from '@/core/kvStore';
import { untilDone } from '@/core/untilDone';
import { useStudyTimer } from '@/timer/useStudyTimer';

const SEEN_KEY = 'pomodoro_tip_seen';

export interface PomodoroTip {
  readonly isNews: boolean;
  dismiss(): void;
}

function wasSeen(): boolean {
  try {
    return kvStore.getItemSync(SEEN_KEY) === '1';
  } catch {
    return true;
  }
}

/** `isNews` says whether to show the tip: if the pomodoro timer is available, until the tip is dismissed. */
export function usePomodoroTip(): PomodoroTip {
  const hasPomodoro = useStudyTimer((state) => state.pomodoroAvailable);
  const [seen, setSeen] = useState(wasSeen);
  const isNews = hasPomodoro && !seen;
  return {
    isNews,
    dismiss() {
      if (!isNews) return;
      setSeen(true);
      void untilDone('storing that the tip was read', () => kvStore.setItem(SEEN_KEY, '1'));
    },
  };
}

import { useState } from 'react';
import { kvStore } from '@/core/kvStore';

const SEEN_KEY = 'pomodoro_tip_seen';

function wasSeen(): boolean {
  try {
    return kvStore.getItemSync(SEEN_KEY) === '1';
  } catch {
    return true;
  }
}

/** Whether the pomodoro timer is still news to the student, until dismissed for good. */
export function usePomodoroTip() {
  const [seen, setSeen] = useState(wasSeen);
  return {
    isNews: !seen,
    dismiss() {
      setSeen(true);
      kvStore.setItem(SEEN_KEY, '1').catch(() => {});
    },
  };
}

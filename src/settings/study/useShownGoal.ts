import { useRef, useState } from 'react';
import { useSave } from '@/timer/saving';
import { useSetting } from '@/timer/useSetting';

const SLIDER_SAVE_MS = 500;

/** The daily goal, which runs ahead of the stored one while the slider moves. */
export function useShownGoal() {
  const stored = useSetting('goal_hours');
  const saveSettings = useSave();
  const [ahead, setAhead] = useState<number>();
  // Never cleared on unmount: whoever slides and leaves at once has still chosen.
  const pending = useRef<ReturnType<typeof setTimeout>>(undefined);

  async function save(hours: number): Promise<boolean> {
    clearTimeout(pending.current);
    setAhead(hours);
    const saved = await saveSettings({ goal_hours: hours });
    setAhead((latest) => (latest === hours ? undefined : latest));
    return saved;
  }

  function slide(hours: number): void {
    clearTimeout(pending.current);
    setAhead(hours);
    pending.current = setTimeout(() => save(hours), SLIDER_SAVE_MS);
  }

  return { hours: ahead ?? stored, slide, save };
}

export type ShownGoal = ReturnType<typeof useShownGoal>;

import { useRef, useState } from 'react';
import { later } from '@/core/later';
import { useSave } from '@/timer/saving';
import { useSetting } from '@/timer/useSetting';

const SLIDER_SAVE_MS = 500;

/** The daily goal, which runs ahead of the stored one while the slider moves. */
export function useShownGoal() {
  const stored = useSetting('goal_hours');
  const saveSettings = useSave();
  const [ahead, setAhead] = useState<number>();
  // Never cleared on unmount: whoever slides and leaves at once has still chosen.
  const pending = useRef<{ cancel(): void; hours: number }>(undefined);
  const saving = useRef<Promise<boolean>>(undefined);

  async function save(hours: number): Promise<boolean> {
    pending.current?.cancel();
    pending.current = undefined;
    setAhead(hours);
    saving.current = saveSettings({ goal_hours: hours });
    const saved = await saving.current;
    setAhead((latest) => (latest === hours ? undefined : latest));
    return saved;
  }

  function slide(hours: number): void {
    pending.current?.cancel();
    setAhead(hours);
    pending.current = { cancel: later(SLIDER_SAVE_MS, () => save(hours)), hours };
  }

  /** Before another page reads the goal. */
  async function settle(): Promise<void> {
    await (pending.current ? save(pending.current.hours) : saving.current);
  }

  return { hours: ahead ?? stored, slide, save, settle };
}

export type ShownGoal = ReturnType<typeof useShownGoal>;

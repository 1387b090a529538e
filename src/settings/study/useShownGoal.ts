import { useRef, useState } from 'react';
import { later } from '@/core/later';
import { useSave } from '@/timer/saving';
import { useSetting } from '@/timer/useSetting';

const SLIDER_SAVE_MS = 500;

/**
 * Returns the daily goal. While the slider moves, this is the slider's value, which is stored a moment later.
 */
export function useShownGoal() {
  const stored = useSetting('goal_hours');
  const saveSettings = useSave();
  const [ahead, setAhead] = useState<number>();
  // Not cancelled on unmount: a student who moves the slider and leaves at once has still made a choice.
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

  /** Stores the goal at once. Call this before opening another page that reads it. */
  async function settle(): Promise<void> {
    await (pending.current ? save(pending.current.hours) : saving.current);
  }

  return { hours: ahead ?? stored, slide, save, settle };
}

export type ShownGoal = ReturnType<typeof useShownGoal>;

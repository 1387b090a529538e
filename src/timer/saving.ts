import { useState } from 'react';
import type { AppSettings } from '@/store/settings';
import { reported } from '@/ui';
import { useSetting } from './useSetting';
import { useStudyTimer } from './useStudyTimer';

/** Changes settings that the user has chosen: a failure is told. */
export function useSave() {
  const saveSettings = useStudyTimer((state) => state.saveSettings);
  return (patch: Partial<AppSettings>) => reported(saveSettings(patch));
}

/**
 * A setting for a control that moves at once: the chosen value while it is being saved, else the stored one.
 * A `held` one keeps its value for the visit, whatever is stored from elsewhere.
 */
export function useEditedSetting<Name extends keyof AppSettings>(name: Name, { held = false } = {}) {
  const stored = useSetting(name);
  const save = useSave();
  const [chosen, setChosen] = useState(held ? { value: stored } : undefined);

  async function change(value: AppSettings[Name]): Promise<boolean> {
    const choice = { value };
    setChosen(choice);
    const saved = await save({ [name]: value });
    if (!saved || !held) setChosen((latest) => (latest === choice ? undefined : latest));
    return saved;
  }
  return [chosen ? chosen.value : stored, change] as const;
}

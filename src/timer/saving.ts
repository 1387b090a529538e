import { useState } from 'react';
import type { AppSettings } from '@/store/settings';
import { reported } from '@/ui';
import { useSetting } from './useSetting';
import { useStudyTimer } from './useStudyTimer';

/** Saves settings that the user has changed. If that fails, the user is told. */
export function useSave() {
  const saveSettings = useStudyTimer((state) => state.saveSettings);
  return (patch: Partial<AppSettings>) => reported(saveSettings(patch));
}

/**
 * A setting for a control that reacts at once: the chosen value while that is being saved, otherwise the
 * stored one. With `held`, changes from other devices don't show while the screen is open.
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

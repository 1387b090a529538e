import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

/** Each owner holds the screen awake under a name of its own, so that none lets go for another. */
export interface KeepAwake {
  activate(owner: string): Promise<void>;
  deactivate(owner: string): Promise<void>;
}

export const keepAwake: KeepAwake = { activate: activateKeepAwakeAsync, deactivate: deactivateKeepAwake };

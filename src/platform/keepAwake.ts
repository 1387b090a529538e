import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { appState } from './appState';

/** Each owner holds the screen awake under a name of its own, so that none lets go for another. */
export interface KeepAwake {
  activate(owner: string): Promise<void>;
  deactivate(owner: string): Promise<void>;
}

const owners = new Set<string>();

/** The library tells the window only when it believes that nobody holds the screen awake yet. */
async function tellWindow(): Promise<void> {
  deactivateKeepAwake().catch(() => {});
  await activateKeepAwakeAsync();
}

// Android may have given the app a new window.
appState.subscribe((state) => {
  if (state === 'active' && owners.size > 0) tellWindow().catch(() => {});
});

export const keepAwake: KeepAwake = {
  activate(owner) {
    owners.add(owner);
    return tellWindow();
  },
  async deactivate(owner) {
    owners.delete(owner);
    if (owners.size === 0) await deactivateKeepAwake();
  },
};

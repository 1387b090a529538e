import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { appState } from './appState';

/**
 * Keeps the screen on until each owner has deactivated it. Owners have different names, so that none can end
 * it for another.
 */
export interface KeepAwake {
  activate(owner: string): Promise<void>;
  deactivate(owner: string): Promise<void>;
}

const owners = new Set<string>();

/**
 * Keeps the current window's screen on. Deactivates first: the library does nothing if it believes that the
 * screen is kept on already.
 */
async function tellWindow(): Promise<void> {
  deactivateKeepAwake().catch(() => {});
  await activateKeepAwakeAsync();
}

// Keeps the screen on when the app returns to the foreground: Android may have given it a new window.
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

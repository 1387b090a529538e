import { AppState } from 'react-native';

export type AppVisibility = 'active' | 'background';

export interface AppStateService {
  current(): AppVisibility;
  /** Calls the listener at each change until the returned function is called. */
  subscribe(listener: (state: AppVisibility) => void): () => void;
}

export const appState: AppStateService = {
  current: () => (AppState.currentState === 'background' ? 'background' : 'active'),
  subscribe(listener) {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active' || state === 'background') listener(state);
    });
    return () => subscription.remove();
  },
};

import { AppState } from 'react-native';
import { deviceLocale } from './deviceLocale';

export type AppVisibility = 'active' | 'background';

export interface AppStateService {
  current(): AppVisibility;
  /** Calls the listener at each change until the returned function is called. */
  subscribe(listener: (state: AppVisibility) => void): () => void;
}

// Subscribed first, because it updates the time zone in which all other listeners read dates.
AppState.addEventListener('change', deviceLocale);

export const appState: AppStateService = {
  current: () => (AppState.currentState === 'background' ? 'background' : 'active'),
  subscribe(listener) {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active' || state === 'background') listener(state);
    });
    return () => subscription.remove();
  },
};

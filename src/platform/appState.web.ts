/*
 * Derives the app's state from the page's visibility, and passes it to listeners at each change.
 */
import type { AppStateService } from './appState';

const current = () =>
  typeof document !== 'undefined' && document.visibilityState === 'hidden' ? 'background' : 'active';

export const appState: AppStateService = {
  current,
  subscribe(listener) {
    // Without a document, the state stays "active" and never changes.
    if (typeof document === 'undefined') return () => {};
    const report = () => listener(current());
    document.addEventListener('visibilitychange', report);
    return () => document.removeEventListener('visibilitychange', report);
  },
};

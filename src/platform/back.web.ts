import type { onBackPress as OnBackPress } from './back';

/** Escape is the browser's back button for whatever lies over the page. */
export const onBackPress: typeof OnBackPress = (handler) => {
  const onKeyDown = (event: KeyboardEvent) => {
    if (event.key !== 'Escape' || event.isComposing) return;
    if (handler()) event.preventDefault();
  };
  // On the way down, since a text field keeps its keys to itself.
  document.addEventListener('keydown', onKeyDown, true);
  return () => document.removeEventListener('keydown', onKeyDown, true);
};

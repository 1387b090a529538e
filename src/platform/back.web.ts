import type { onBackPress as OnBackPress } from './back';

/** Escape is the browser's back button for whatever lies over the page. */
export const onBackPress: typeof OnBackPress = (handler) => {
  const onKeyDown = (event: KeyboardEvent) => {
    if (event.key !== 'Escape' || event.isComposing || event.defaultPrevented) return;
    if (handler()) event.preventDefault();
  };
  document.addEventListener('keydown', onKeyDown);
  return () => document.removeEventListener('keydown', onKeyDown);
};

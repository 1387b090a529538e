import type { Splash } from './splash';

const FADE_MS = 200;

// The page itself shows the splash from its first paint on.
export const splash: Splash = {
  hold() {},
  hide() {
    const element = document.getElementById('splash');
    element?.classList.add('gone');
    setTimeout(() => element?.remove(), FADE_MS);
  },
};
